/*
 * Lets users change how they sign in, and delete their account. Handlers first confirm the
 * caller's identity with awaited checks, then write inside a synchronous `store.together`
 * callback. Other requests can run during those awaits, so conditions that must hold at the moment
 * of writing are tested inside the callback. Account deletion instead runs its steps one after
 * another, with the removal itself last.
 */
import { defineApiArea } from '../../kit/area';
import { badRequest } from '../../kit/errors';
import { optional, shortText } from '../../kit/shape';
import {
  findAccountByEmail,
  findProviderLinkError,
  isGuestAccount,
  link,
  listSignInMethods,
  normalizeEmailAddress,
} from '../identity/account';
import { warnOwnerOfSignInMethodChange } from '../identity/accountRecovery';
import { requireIdentityProof, requirePassword, requireStepUp } from '../identity/identityConfirmation';
import { hashPassword } from '../identity/secrets';
import { createLoginResult } from '../identity/sessions';
import { checkNewPassword, requireUnusedEmail } from '../identity/signInRoutes';
import type { Account } from '../identity/types';
import { listPaidRewardTasks } from '../rewards/tasks';
import { saveTransferredCredits } from '../sister/transferRoutes';
import { hashSignInMethods, saveReceivedRewards } from './oneTimeRewards';
import { removeUser } from './removeUser';
import { requireUnsharedAccount } from './requireAccount';
import { reserveNamesOfDeletedUser } from './reservedNames';

/**
 * Both fields are optional here, so a body with neither passes the shape check;
 * `requireIdentityProof` decides whether what was sent is enough.
 */
const proof = { stepUpToken: optional(shortText), currentPassword: optional(shortText) };

export const account = defineApiArea(({ get, post, put, delete: remove }) => {
  post(
    'auth/linkEmail',
    {
      body: {
        ...proof,
        password: shortText,
        email: optional(shortText),
        code: optional(shortText),
        deviceId: optional(shortText),
      },
    },
    async ({ body, ...call }) => {
      const { store, identity, user, signIn } = call;
      checkNewPassword(body.password);
      requireUnsharedAccount(call);
      const mine = store.accounts.need(user.uid);
      // This route only sets a first password. The check runs here to fail before the slow steps,
      // and again in the transaction.
      checkNoPassword(mine);
      await requireIdentityProof(call, body);
      // An address stored on a guest account doesn't count as known, so a guest must send one and
      // prove it with a code.
      const known = isGuestAccount(mine) ? undefined : mine.email;
      if (!known && !body.email) throw badRequest('Please enter your email address.');
      // Compares normalized forms, so another spelling of the known address is accepted. The
      // stored spelling is kept in that case.
      if (known && body.email && normalizeEmailAddress(body.email) !== normalizeEmailAddress(known))
        throw badRequest(`Set the password for ${known} first. You can change your email address afterwards.`);
      const wanted = { email: body.email ?? '', code: body.code ?? '', deviceId: call.deviceId };
      // Proving the code and using it are separate steps: the returned function is called only in
      // the transaction, after the address has passed its check. A known address needs no code.
      const useCode = known ? undefined : await identity.codes.prove('address', wanted);
      const passwordHash = await hashPassword(body.password);
      const linked = store.together(() => {
        identity.mustBeOpen(signIn);
        // Reads the account again, because a parallel request may have set a password while this
        // one was waiting for the proof or the hash. `mine` would still show the old state.
        checkNoPassword(store.accounts.need(user.uid));
        const email = known ?? requireUnusedEmail(call, wanted.email);
        if (isGuestAccount(store.accounts.need(user.uid))) identity.guestJoins(user.uid, signIn, call.deviceId);
        useCode?.();
        return store.accounts.change(user.uid, { email, passwordHash });
      });
      // Carries the second factor over to the new login result, so it reflects what this sign-in
      // has already proven.
      const { secondFactorProven } = signIn;
      return createLoginResult(call, linked, { deviceId: body.deviceId, secondFactorProven });
    },
  );

  /** Confirms the provider that this sign-in wants to link; does nothing if there is none. */
  put('auth/providers', { body: proof }, async ({ body, ...call }) => {
    const { store, identity, user, signIn } = call;
    const { newLink } = signIn;
    if (!newLink) return;
    requireUnsharedAccount(call);
    await requireIdentityProof(call, body);
    store.together(() => {
      // Tested in the same transaction as `link`, so no other account can take the provider
      // between the test and the write.
      if (findProviderLinkError(store, user.uid, newLink))
        throw badRequest('This sign-in method is already linked to another account.');
      // A guest joins with this link and gets no warning; the owner of an existing account is
      // warned.
      if (isGuestAccount(store.accounts.need(user.uid))) identity.guestJoins(user.uid, signIn, call.deviceId);
      else warnOwnerOfSignInMethodChange(call, 'Your account has a new sign-in method');
      // Clears the pending link, so that confirming again finds nothing to do. The local `newLink`
      // still holds the value for the next line.
      store.signIns.change(signIn._id, { newLink: undefined });
      link(store, user.uid, newLink);
    });
  });

  /**
   * The sign-in methods of an address that a provider has just confirmed for the caller. For any other address, the
   * list is empty.
   */
  get('auth/providers/:email', ({ params, store, identity, user }) => {
    // The key joins the caller's ID and the normalized address, so a confirmation for one user
    // doesn't open the list to another. An address without an account also gives an empty list.
    const isShown = identity.named.get(`${user.uid} ${normalizeEmailAddress(params.email)}`);
    const found = isShown && findAccountByEmail(store, params.email);
    return { providers: found ? listSignInMethods(found).map(({ providerId }) => providerId) : [] };
  });

  post('auth/unlink', { body: { ...proof, providerId: shortText } }, async ({ body, ...call }) => {
    const { store, identity, user, signIn } = call;
    // Reads the account anew on each call, so the second run sees changes made during the identity
    // proof.
    const check = () => {
      identity.mustBeOpen(signIn);
      const methods = listSignInMethods(store.accounts.need(user.uid));
      if (!methods.some(({ providerId }) => providerId === body.providerId))
        throw badRequest('This sign-in method is not linked to your account.');
      // With two methods, one can be unlinked; a second attempt then finds one method and fails.
      // 'custom' is refused even if other methods remain.
      if (methods.length < 2 || body.providerId === 'custom') throw badRequest('You need at least one way to sign in.');
    };
    check();
    await requireIdentityProof(call, body);
    store.together(() => {
      // Checked again, because another provider may have been unlinked in the meantime.
      check();
      store.accounts.change(user.uid, ({ providers }) => ({
        providers: providers.filter(({ providerId }) => providerId !== body.providerId),
      }));
      // Ends all sign-ins that used this provider.
      identity.signOutEverywhere(user.uid, call);
    });
  });

  put(
    'auth/password',
    { body: { currentPassword: shortText, newPassword: shortText, stepUpToken: optional(shortText) } },
    async ({ body, ...call }) => {
      const { store, identity, user } = call;
      checkNewPassword(body.newPassword);
      // Unlike the routes that use `proof`, this one demands both the step-up and the current
      // password.
      await requireStepUp(call, body.stepUpToken);
      await requirePassword(call, body.currentPassword);
      // Hashing is asynchronous, so it must finish before the synchronous transaction starts.
      const passwordHash = await hashPassword(body.newPassword);
      store.together(() => {
        warnOwnerOfSignInMethodChange(call, 'Your password was changed');
        store.accounts.change(user.uid, { passwordHash });
        identity.signOutEverywhere(user.uid, call);
      });
    },
  );

  // Uses the same purpose, 'newAddress', that `auth/email` passes to `prove` with the code and the
  // device ID.
  post('auth/sendEmailChangeVerification', { body: { email: shortText } }, ({ body, identity, deviceId }) =>
    identity.codes.send('newAddress', body.email, deviceId),
  );

  /** Providers with the old address are unlinked. */
  put(
    'auth/email',
    { body: { newEmail: shortText, code: shortText, currentPassword: shortText, stepUpToken: optional(shortText) } },
    async ({ body, ...call }) => {
      const { store, identity, user } = call;
      await requireStepUp(call, body.stepUpToken);
      await requirePassword(call, body.currentPassword);
      const { newEmail: email, code } = body;
      const useCode = await identity.codes.prove('newAddress', { email, code, deviceId: call.deviceId });
      store.together(() => {
        useCode();
        // Checked after the awaits, because another account may have taken the address meanwhile.
        // The returned value, not the outer `email`, is stored.
        const email = requireUnusedEmail(call, body.newEmail);
        // Runs while the account still has its old address, which the next line overwrites.
        warnOwnerOfSignInMethodChange(call, 'The email address of your account was changed');
        // Empties the whole list, which leaves the password confirmed above as a way to sign in.
        store.accounts.change(user.uid, { email, providers: [] });
        identity.signOutEverywhere(user.uid, call);
      });
    },
  );

  remove('auth/profile', { body: proof }, async ({ body, ...call }) => {
    await requireIdentityProof(call, body);
    const { store, identity, user, signIn } = call;
    identity.mustBeOpen(signIn);
    saveTransferredCredits(call);
    const { mark } = identity.safe;
    // The account must be read, and its rewards and names saved, before `removeUser` runs, because
    // these steps need the data that is about to go.
    const leaving = store.accounts.need(user.uid);
    saveReceivedRewards(store, mark, leaving, { tasks: listPaidRewardTasks(store, user._id) });
    reserveNamesOfDeletedUser(store, user, hashSignInMethods(mark, leaving));
    await removeUser(call, call.user);
  });
});

/**
 * A missing hash counts as having no password.
 */
function checkNoPassword({ passwordHash }: Account) {
  if (passwordHash) throw badRequest('Your account already has a password.');
}
