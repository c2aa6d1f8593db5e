/*
 * Serves the payout accounts of a user, starts payouts and converts earnings to credits. Accounts
 * are looked up through `requireOwner`, so a user reaches only their own. Adding, changing or
 * removing one needs an identity proof, and a payout needs a step-up token that no earlier payout
 * has used. The amounts themselves are judged in the functions called here.
 */
import type { PayoutAnswers } from '@/types/answers/payout';
import type { PayoutAccount } from '@/types/payout';
import { defineApiArea } from '../../kit/area';
import { badRequest, createErrorWithDialogCode } from '../../kit/errors';
import { requireOwner } from '../../kit/lists';
import { fields, number, oneOf, optional, shortText, textUpTo } from '../../kit/shape';
import { findStepUpTokenId, requireIdentityProof } from '../identity/identityConfirmation';
import { requireAccount } from '../users/requireAccount';
import { requireValidPayoutAccount, toPayoutAccount } from './accounts';
import { convertEarningsOfUserToCredits, startPayout } from './payouts';

/**
 * Both are optional in the shape; `requireIdentityProof` judges what was sent.
 */
const proof = { stepUpToken: optional(shortText), currentPassword: optional(shortText) };
/**
 * Only the general shape. `requireValidPayoutAccount` checks the combination and returns the
 * fields that are stored.
 */
const account = {
  accountType: optional(oneOf('crypto', 'wise')),
  accountName: textUpTo(100),
  crypto: optional(
    fields<NonNullable<PayoutAccount['crypto']>>({
      cryptoType: optional(shortText),
      address: optional(shortText),
      destinationTag: optional(shortText),
    }),
  ),
  wise: optional(fields<NonNullable<PayoutAccount['wise']>>({ email: optional(shortText) })),
};

export const payoutRoutes = defineApiArea<PayoutAnswers>(({ get, post, put, delete: remove }) => {
  get('payout-account', ({ user, store }) => ({
    data: store.payoutAccounts.where({ _userId: user._id }).map(toPayoutAccount),
  }));

  get('payout-account/:accountId', ({ params, user, store }) =>
    toPayoutAccount(requireOwner(store.payoutAccounts.need(params.accountId), user)),
  );

  post('payout-account', { body: { ...proof, ...account } }, async ({ body, ...call }) => {
    const { user, store } = call;
    requireAccount(user);
    const wanted = requireValidPayoutAccount(body);
    await requireIdentityProof(call, body);
    return toPayoutAccount(store.payoutAccounts.add({ ...wanted, _userId: user._id }));
  });

  put('payout-account', { body: { ...proof, ...account, _id: shortText } }, async ({ body, ...call }) => {
    const { user, store } = call;
    // A function, because the account is looked up twice: the request waits for the identity proof
    // in between, and the account may be gone by then.
    const find = () => requireOwner(store.payoutAccounts.need(body._id), user);
    const wanted = requireValidPayoutAccount(body);
    if (find().accountType !== wanted.accountType)
      throw badRequest('The type of a payout account can’t be changed. Please add a new account.');
    await requireIdentityProof(call, body);
    return toPayoutAccount(store.payoutAccounts.change(find()._id, wanted));
  });

  remove('payout-account/:accountId', { body: proof }, async ({ body, params, ...call }) => {
    const { user, store } = call;
    const find = () => requireOwner(store.payoutAccounts.need(params.accountId), user);
    // Called only for its errors: an unknown account or one of somebody else is refused before the
    // proof is examined.
    find();
    await requireIdentityProof(call, body);
    store.payoutAccounts.remove(find()._id);
  });

  get('payout/recent', ({ user, store }) => {
    const [last] = store.payouts.where({ _userId: user._id }, { newest: true, limit: 1 });
    // Without earlier payouts `last` is undefined, and so is the id in the answer.
    return { _payoutAccountId: last?._payoutAccountId };
  });

  post(
    'payout',
    { body: { amount: number, _payoutAccountId: shortText, stepUpToken: optional(shortText) } },
    async ({ body, ...call }) => {
      const { user, store, identity } = call;
      requireAccount(user);
      const proof = await findStepUpTokenId(identity, user.uid, body.stepUpToken);
      // A stored payout with this proof means that the confirmation is used up. Keep everything
      // from here to `startPayout` free of `await`, or two requests with the same token could both
      // pass.
      if (!proof || store.payouts.one({ proof })) {
        throw createErrorWithDialogCode(403, 'STEP_UP_REQUIRED', 'Please confirm this with your second factor.');
      }
      const account = requireOwner(store.payoutAccounts.need(body._payoutAccountId), user);
      startPayout(call, user._id, { amount: body.amount, account, proof });
    },
  );

  // Unlike a payout, this asks for no second factor. The minimum and the balance are checked in
  // `convertEarningsOfUserToCredits`.
  post('earnings/convert-to-paid', { body: { amount: number } }, ({ body, user, store }) => {
    requireAccount(user);
    convertEarningsOfUserToCredits(store, user._id, body.amount);
  });
});
