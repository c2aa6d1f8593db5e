import type { PayoutAnswers } from '@/types/answers/payout';
import type { PayoutAccount } from '@/types/payout';
import { area } from '../../kit/area';
import { badRequest, gate } from '../../kit/errors';
import { requireOwner } from '../../kit/lists';
import { fields, line, number, oneOf, optional, upTo } from '../../kit/shape';
import { proofIn, requireProof } from '../identity/proofs';
import { requireAccount } from '../users/requireAccount';
import { checkedAccount, shownAccount } from './accounts';
import { beginPayout, convertEarnings } from './payouts';

const proof = { stepUpToken: optional(line), currentPassword: optional(line) };
const account = {
  accountType: optional(oneOf('crypto', 'wise')),
  accountName: upTo(100),
  crypto: optional(
    fields<NonNullable<PayoutAccount['crypto']>>({
      cryptoType: optional(line),
      address: optional(line),
      destinationTag: optional(line),
    }),
  ),
  wise: optional(fields<NonNullable<PayoutAccount['wise']>>({ email: optional(line) })),
};

export const payouts = area<PayoutAnswers>(({ get, post, put, delete: remove }) => {
  get('payout-account', ({ user, store }) => ({
    data: store.payoutAccounts.where({ _userId: user._id }).map(shownAccount),
  }));

  get('payout-account/:accountId', ({ params, user, store }) =>
    shownAccount(requireOwner(store.payoutAccounts.need(params.accountId), user)),
  );

  post('payout-account', { body: { ...proof, ...account } }, async ({ body, ...call }) => {
    const { user, store } = call;
    requireAccount(user);
    const wanted = checkedAccount(body);
    await requireProof(call, body);
    return shownAccount(store.payoutAccounts.add({ ...wanted, _userId: user._id }));
  });

  put('payout-account', { body: { ...proof, ...account, _id: line } }, async ({ body, ...call }) => {
    const { user, store } = call;
    const find = () => requireOwner(store.payoutAccounts.need(body._id), user);
    const wanted = checkedAccount(body);
    if (find().accountType !== wanted.accountType) throw badRequest('Another kind of account is another account.');
    await requireProof(call, body);
    return shownAccount(store.payoutAccounts.change(find()._id, wanted));
  });

  remove('payout-account/:accountId', { body: proof }, async ({ body, params, ...call }) => {
    const { user, store } = call;
    const find = () => requireOwner(store.payoutAccounts.need(params.accountId), user);
    find();
    await requireProof(call, body);
    store.payoutAccounts.remove(find()._id);
  });

  get('payout/recent', ({ user, store }) => {
    const [last] = store.payouts.where({ _userId: user._id }, { newest: true, limit: 1 });
    return { _payoutAccountId: last?._payoutAccountId };
  });

  /** Each payout requires a new confirmation with the second factor. */
  post(
    'payout',
    { body: { amount: number, _payoutAccountId: line, stepUpToken: optional(line) } },
    async ({ body, ...call }) => {
      const { user, store, identity } = call;
      requireAccount(user);
      const proof = await proofIn(identity, user.uid, body.stepUpToken);
      if (!proof || store.payouts.one({ proof })) {
        throw gate(403, 'STEP_UP_REQUIRED', 'Please confirm this with your second factor.');
      }
      const account = requireOwner(store.payoutAccounts.need(body._payoutAccountId), user);
      beginPayout(call, user._id, { amount: body.amount, account, proof });
    },
  );

  post('earnings/convert-to-paid', { body: { amount: number } }, ({ body, user, store }) => {
    requireAccount(user);
    convertEarnings(store, user._id, body.amount);
  });
});
