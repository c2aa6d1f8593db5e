/*
 * Drives the sign-in routes through requests to a test server and checks statuses, messages and
 * resulting profiles. The usual path is to request a code by mail, register or log in with it to
 * get a custom token, exchange that token for an ID token, and send the ID token with later
 * requests. Small helpers wrap these steps, and the tests then end sign-ins, change credentials or
 * race requests to see which tokens still work. One server is opened for the whole suite, except
 * that the restart test starts two of its own on a shared data directory. Tests that move the
 * clock mock `Date.now` and restore it at their end.
 */
import { mkdtemp, readFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { openTestServer, startTestServer } from '../testing';
import { normalizeRecoveryCode } from './secrets';
import { computeTotpCode, getTotpTimeStep } from './totp';

describe('sign-in routes', () => {
  const server = openTestServer();

  const post = (path: string, body: object, token?: string) => server.call(path, { body, token });
  // Takes the first message of the mailbox and throws if there is none. Where a test requests a
  // second code for the same address, this works only if the newest message comes first.
  // Verification mails consist of just the code, while callers cut the code of a reset mail off at
  // the first space.
  const mailed = async (to: string) =>
    (await server.call(`/control/mail?to=${encodeURIComponent(to)}`)).body[0].content as string;
  // Gives undefined when the exchange is refused, because the error body has no `idToken`. The
  // cast hides this from the compiler, but several tests rely on it to show that a token no longer
  // works.
  const signInWith = async (token: string) =>
    (await post('/identitytoolkit.googleapis.com/v1/accounts:signInWithCustomToken', { token })).body.idToken as string;
  // Drops the status and returns just the data, so tests that expect a refusal call the route
  // directly.
  const profile = async (token: string) => (await server.call('auth/profile', { token })).body.data;

  // The default password ends with a space on purpose: the login test checks that the same words
  // without the space are refused.
  const register = async (name: string, password = 'open sesame ') => {
    const email = `${name}@example.com`;
    // The code is requested for the address in capitals but read and used with the address in
    // lower case, so registration works here only if the server ignores case in addresses.
    await post('auth/sendEmailVerification', { email: email.toUpperCase() });
    const code = await mailed(email);
    // Because a `deviceId` is sent, the response also holds a device session, which later tests
    // resume or expect to survive.
    const { body } = await post('auth/register', {
      username: name,
      email,
      password,
      code,
      deviceId: `${name}'s phone`,
    });
    // `token` from the response is the custom token and `idToken` the result of exchanging it. The
    // objects from `server.member` differ: their `token` can authorize requests directly.
    return { email, password, code, ...body.data, idToken: await signInWith(body.data.token) };
  };

  it('registers a verified e-mail address only once', async () => {
    const ada = await register('ada');
    expect(await profile(ada.idToken)).toMatchObject({
      username: 'ada',
      email: 'ada@example.com',
      isAnonymous: false,
      providers: [{ providerId: 'custom', email: 'ada@example.com' }],
    });
    // Name and password are new, so the address and the code are the only possible reasons for a
    // refusal.
    const again = { username: 'ada2', email: ada.email, password: 'secret', code: ada.code };
    // The first registration has used up the code. The answer speaks of the code and not of the
    // address, so someone who can't read the mailbox doesn't learn that the address is registered.
    expect((await post('auth/register', again)).body.message).toMatch(/wrong or has expired/);
    await post('auth/sendEmailVerification', { email: ada.email });
    // With a fresh code, the sender has shown that the mailbox is theirs and may be told that the
    // address is taken.
    const taken = await post('auth/register', { ...again, code: await mailed(ada.email) });
    expect(taken.body.message).toMatch(/already in use/);
  });

  it('accepts exactly the typed password, by name or e-mail address, and slows down guesses', async () => {
    await register('bo');
    const login = async (usernameOrEmail: string, password: string) =>
      (await post('auth/login', { usernameOrEmail, password })).status;
    expect(await login('BO@example.com', 'open sesame ')).toBe(200);
    // Lacks the final space of the registered password, so trimming passwords anywhere on the way
    // would make this login succeed.
    expect(await login('bo', 'open sesame')).toBe(400);
    // The guesses are sent at once, because a limit that counted a failure only after checking the
    // password could let more of them through. Four of the eight are still checked and answered
    // with 400; with the wrong password above, that makes five.
    const guesses = await Promise.all(Array.from({ length: 8 }, (_, n) => login('bo', `guess ${n}`)));
    expect(guesses.filter(status => status === 400)).toHaveLength(4);
    // Even the correct password is refused now, since a different answer would tell the guesser
    // that it was right. The pattern accepts a wait of 10 to 19 seconds.
    const refused = await post('auth/login', { usernameOrEmail: 'bo', password: 'open sesame ' });
    expect(refused).toMatchObject({
      status: 429,
      body: { data: 'TOO_MANY_ATTEMPTS', message: expect.stringMatching(/1\d seconds/) },
    });
    // Both sign-in endpoints must share one count, and the space before the address must not start
    // a new one. Otherwise guessing could go on here.
    const direct = { email: ' bo@example.com', password: 'guess' };
    const elsewhere = await post('/identitytoolkit.googleapis.com/v1/accounts:signInWithPassword', direct);
    expect(elsewhere.body.error.message).toMatch(/^TOO_MANY_ATTEMPTS/);
    // Registration named this device, so the owner can still log in from it while guesses from
    // elsewhere are being refused.
    const own = { usernameOrEmail: 'bo', password: 'open sesame ', deviceId: "bo's phone" };
    expect((await post('auth/login', own)).status).toBe(200);
  });

  it('keeps the account of a guest who adds an e-mail address and password', async () => {
    const guest = await server.guest();
    const before = await profile(guest);
    await post('auth/sendEmailVerification', { email: 'cy@example.com' });
    const bind = { email: 'cy@example.com', code: await mailed('cy@example.com'), password: 'secret' };
    const { body } = await post('auth/linkEmail', bind, guest);
    // The same `_id` as before shows that the guest's account was converted and not replaced by a
    // new one.
    expect(await profile(await signInWith(body.data.token))).toMatchObject({ _id: before._id, isAnonymous: false });
    // The guest's earlier token still works after linking. The code has been used by now too, but
    // the existing password is reported first.
    expect((await post('auth/linkEmail', bind, guest)).body.message).toMatch(/already has a password/);
  });

  it('names a guest after the linked Google account, unless the guest has chosen a name', async () => {
    const chosen = await server.guest();
    await server.call('auth/profile', { method: 'PUT', token: chosen, body: { username: 'Moth' } });
    const names = [];
    for (const [who, guest] of [
      ['ned', await server.guest()],
      ['moth', chosen],
    ] as const) {
      await profile(guest);
      names.push((await profile(await server.withGoogle(who, guest))).username);
    }
    // The first guest takes the name that comes with the Google account. The second has set `Moth`
    // through the profile route, and linking must not overwrite it.
    expect(names).toEqual(['Reader ned', 'Moth']);
  });

  it('ends all sessions after a password reset, and doesn’t reveal which accounts exist', async () => {
    const di = await register('di');
    // An unknown address gets the same answer as a known one. The empty mailbox on the next line
    // is the only difference, and the person asking can't see it.
    expect((await post('auth/forgotPassword', { email: 'nobody@example.com' })).body).toEqual({ status: 'success' });
    expect((await server.call('/control/mail?to=nobody@example.com')).body).toEqual([]);
    expect((await post('auth/forgotPassword', { email: 'Di@example.com' })).body).toEqual({ status: 'success' });
    const code = (await mailed(di.email)).split(' ')[0];
    await post('auth/resetPassword', { email: di.email, code, password: 'new password' });
    // The reset ends sign-ins that existed before it, so someone who knew the old password loses
    // access along with it.
    expect((await server.call('auth/profile', { token: di.idToken })).status).toBe(401);
    expect((await post('auth/login', { usernameOrEmail: 'di', password: 'new password' })).status).toBe(200);
  });

  it('resumes a session only on its own device, and not after signing out', async () => {
    const { session, user } = await register('ed');
    const verify = (deviceId: string) => post('auth/session/verify', { sessionId: session.sessionId, deviceId });
    // Knowing the session id isn't enough: it has to come with the device id for which the session
    // was opened.
    expect((await verify('another phone')).status).toBe(401);
    const { body } = await verify("ed's phone");
    expect(body.user).toEqual(user);
    expect((await profile(await signInWith(body.data.firebaseToken))).username).toBe('ed');
    // Fetched before signing out but not exchanged yet, to check below that it doesn't outlive its
    // session.
    const unused = (await verify("ed's phone")).body.data.firebaseToken;
    // The session id itself is enough to sign out, so a device whose ID token is no longer
    // accepted can still end its session.
    await server.call(`auth/session/${session.sessionId}`, { method: 'DELETE', token: 'run out' });
    // `exchangeCustomToken` returns null if the session named in the token is gone from the store,
    // although the token itself hasn't expired.
    expect(await signInWith(unused)).toBeUndefined();
    expect((await verify("ed's phone")).status).toBe(401);
  });

  it('rejects the tokens of a device that has signed out, but accepts those of other devices', async () => {
    const here = await server.member('leaver');
    // Without a `deviceId`, `createLoginResult` opens no device session, so this token isn't tied
    // to one. What happens to it below depends only on the sign-in made from it.
    const { token } = (await post('auth/login', { usernameOrEmail: 'leaver', password: here.password })).body.data;
    // Sends the same custom token each time. The first exchange creates a sign-in and records it
    // under the token's `jti`; later ones look up that record.
    const exchange = () => post('/identitytoolkit.googleapis.com/v1/accounts:signInWithCustomToken', { token });
    const there = (await exchange()).body;
    const renew = (refresh_token: string) =>
      server.call('/securetoken.googleapis.com/v1/token', { body: { grant_type: 'refresh_token', refresh_token } });
    expect((await renew(here.refreshToken)).status).toBe(200);
    await server.call('auth/session/this', { method: 'DELETE', token: here.token });
    // Signing out here must end the refresh token of this sign-in and leave the other device of
    // the same account alone.
    expect([(await renew(here.refreshToken)).status, (await renew(there.refreshToken)).status]).toEqual([400, 200]);
    expect((await server.call('userComments/own', { token: here.token })).status).toBe(401);
    // Repeating the exchange returns the existing sign-in, which helps a client whose first
    // response was lost.
    expect((await exchange()).status).toBe(200);
    await server.call('auth/session/this', { method: 'DELETE', token: there.idToken });
    // The record of the exchange still exists, but its sign-in has ended. The token is therefore
    // refused, where a new sign-in would undo the sign-out.
    expect((await exchange()).status).toBe(400);
  });

  it('rejects sign-in tokens issued before the last server restart', async () => {
    // Both servers use this directory, so the account survives the restart while the `run` value
    // of the first server doesn't. The first is closed before the second opens the same data.
    const dataDir = await mkdtemp(join(tmpdir(), 'runs-'));
    const first = await startTestServer({ dataDir });
    const { email, password } = await first.member('early');
    const login = { usernameOrEmail: email, password };
    const { token } = (await first.call('auth/login', { body: login })).body.data;
    await first.close();
    const next = await startTestServer({ dataDir });
    const path = '/identitytoolkit.googleapis.com/v1/accounts:signInWithCustomToken';
    // The token is far younger than its five minutes, but its `run` claim differs from that of the
    // new server, so `exchangeCustomToken` returns null.
    expect((await next.call(path, { body: { token } })).status).toBe(400);
    // Logging in again works with the same password, which shows that the account was kept and
    // only the old token became useless.
    const again = (await next.call('auth/login', { body: login })).body.data;
    expect((await next.call(path, { body: { token: again.token } })).status).toBe(200);
    await next.close();
  });

  it('ends all sessions derived from a session when the user signs out of it', async () => {
    const { idToken } = await register('lender');
    const open = async (deviceId: string, token: string) =>
      (await post('auth/token', { deviceId }, token)).body.data.session.sessionId as string;
    // Returns undefined if the session can't be resumed. The empty object keeps the destructuring
    // from throwing when a refusal comes without data.
    const resume = async (deviceId: string, sessionId: string) => {
      const { firebaseToken } = (await post('auth/session/verify', { deviceId, sessionId })).body.data ?? {};
      return firebaseToken && signInWith(firebaseToken);
    };
    // Builds a chain in which each link is made from the one before: the first sign-in opens a
    // session, that session is resumed as a second sign-in, and this one opens a session for a
    // third device.
    const copied = await open('a stranger’s', idToken);
    const resumed = await resume('a stranger’s', copied);
    const further = await open('another one', resumed);
    // Signs out of the first link only. The checks below expect the whole chain to end, or a
    // stranger who briefly held the phone could stay signed in through a session opened from it.
    const own = await server.call('auth/session/this', { method: 'DELETE', token: idToken });
    expect(own.status).toBe(200);
    expect((await server.call('auth/profile', { token: resumed })).status).toBe(401);
    expect([await resume('a stranger’s', copied), await resume('another one', further)]).toEqual([
      undefined,
      undefined,
    ]);
  });

  it('asks for the second factor at sign-in and before sensitive changes', async () => {
    const fay = await register('fay');
    // Sends an explicit null for `stepUpToken` unless a test overrides it, so null has to count as
    // no proof.
    const setUp = (proof: object) => post('auth/mfa/totp/setup', { stepUpToken: null, ...proof }, fay.idToken);
    // `hasPassword` tells the client how the user can confirm: by typing the password, or by
    // signing in with the provider again.
    expect((await setUp({})).body).toMatchObject({ data: 'REAUTH_REQUIRED', hasPassword: true });
    expect((await setUp({ currentPassword: 'wrong' })).body.data).toBe('WRONG_PASSWORD');
    const { secret } = (await setUp({ currentPassword: fay.password })).body.data;
    // Computes a code for the current time step, or for one that is `later` steps away.
    const code = (later = 0) => computeTotpCode(secret, getTotpTimeStep() + later);
    const activated = await post(
      'auth/mfa/totp/activate',
      { code: code(), currentPassword: fay.password },
      fay.idToken,
    );
    const { recoveryCodes } = activated.body.data;
    expect(recoveryCodes).toHaveLength(10);
    // Phones offer only a numeric keyboard for this field. Older recovery codes have letters.
    expect(recoveryCodes.join('')).toMatch(/^[\d-]+$/);
    // Without the space there are ten characters, which are put in capitals and split in the
    // middle: `ABCDE` and `FGHJK`. Cutting at half the length also suits the newer codes of twelve
    // digits.
    expect(normalizeRecoveryCode('abcde fghjk')).toBe('ABCDE-FGHJK');

    const login = async () => (await post('auth/login', { usernameOrEmail: 'fay', password: fay.password })).body.data;
    const challenge = await login();
    // `toEqual` allows no further keys, so this also checks that the password alone yields no
    // sign-in token.
    expect(challenge).toEqual({ mfaRequired: true, mfaToken: expect.any(String), methods: ['totp'] });
    const prove = (mfaToken: string, typed: string) => post('auth/mfa/verify', { mfaToken, code: typed });
    // The second entry consists of full-width digits, which some keyboards produce. They must lead
    // to an ordinary refusal and not to a server error. Two wrong entries leave the challenge
    // usable for the correct code below.
    for (const wrong of ['000000', '１２３４５６']) expect((await prove(challenge.mfaToken, wrong)).status).toBe(400);
    const proven = await prove(challenge.mfaToken, code());
    // A new challenge doesn't make a code valid again: each code signs in once, and the message
    // tells the user to wait for the next.
    expect((await prove((await login()).mfaToken, code())).body.message).toMatch(/used.*next/);
    const idToken = await signInWith(proven.body.data.token);
    expect((await profile(idToken)).username).toBe('fay');

    const change = { currentPassword: fay.password, newPassword: 'changed' };
    // The current password is sent along each time, so the step-up token is the only thing that
    // varies.
    const changePassword = (stepUpToken: string | null) =>
      server.call('auth/password', { method: 'PUT', token: idToken, body: { ...change, stepUpToken } });
    // The second factor was given at sign-in, but a sensitive change asks for it again.
    expect((await changePassword(null)).body.data).toBe('STEP_UP_REQUIRED');
    const { mfaToken } = (await post('auth/mfa/step-up', {}, idToken)).body.data;
    // Typed without its hyphen, as on a keyboard that has none. Using one of the ten codes leaves
    // nine.
    const stepUp = (await prove(mfaToken, recoveryCodes[0].replace('-', ''))).body.data;
    expect(stepUp.remainingRecoveryCodes).toBe(9);
    expect((await prove(mfaToken, recoveryCodes[0])).status).toBe(400);
    // Begun before the password change and completed after it. An unused recovery code must not
    // rescue this challenge, because it rests on the old password.
    const begun = await login();
    expect((await changePassword(stepUp.stepUpToken)).status).toBe(200);
    expect((await prove(begun.mfaToken, recoveryCodes[1])).status).toBe(400);
    // The step-up token was used up by the first change. The current password sent here is
    // outdated as well, so the missing step-up is reported before a wrong password.
    expect((await changePassword(stepUp.stepUpToken)).body.data).toBe('STEP_UP_REQUIRED');
  });

  it('blocks a session that skipped the second factor until the user provides it', async () => {
    const gil = await register('gil');
    const { secret } = (await post('auth/mfa/totp/setup', { currentPassword: gil.password }, gil.idToken)).body.data;
    const code = (later: number) => computeTotpCode(secret, getTotpTimeStep() + later);
    await post('auth/mfa/totp/activate', { code: code(0), currentPassword: gil.password }, gil.idToken);
    // This endpoint checks only the password and issues an ID token even though the account has a
    // second factor. The block therefore has to take effect when the token is used.
    const direct = await post('/identitytoolkit.googleapis.com/v1/accounts:signInWithPassword', gil);
    const token = direct.body.idToken;
    expect(await server.call('auth/profile', { token })).toMatchObject({ status: 401, body: { data: 'MFA_REQUIRED' } });
    const { mfaToken } = (await post('auth/mfa/step-up', {}, token)).body.data;
    // `code(1)` belongs to the next time step, so the server has to accept codes from a clock that
    // runs one step ahead.
    const { stepUpToken } = (await post('auth/mfa/verify', { mfaToken, code: code(1) })).body.data;
    // Marks the existing session as proven, after which the same ID token works without a new
    // sign-in.
    await post('auth/mfa/session', { stepUpToken }, token);
    expect((await profile(token)).username).toBe('gil');
  });

  it('requires the password to delete an account, but deletes guests without confirmation', async () => {
    const leave = (token: string, body = {}) => server.call('auth/profile', { method: 'DELETE', token, body });
    const { token, password } = await server.member('ivy');
    expect((await leave(token)).body).toMatchObject({ data: 'REAUTH_REQUIRED', hasPassword: true });
    expect((await leave(token, { currentPassword: 'a guess' })).body.data).toBe('WRONG_PASSWORD');
    expect((await leave(token, { currentPassword: password })).status).toBe(200);
    // The data may be missing or null once the account is gone; both count as no profile.
    expect((await profile(token)) ?? null).toBeNull();

    const guest = await server.guest();
    await profile(guest);
    // Ten minutes later the guest's sign-in is no longer fresh. A guest has no password or
    // provider to confirm with, so asking for confirmation would make deletion impossible.
    const later = Date.now() + 10 * 60_000;
    const clock = jest.spyOn(Date, 'now').mockReturnValue(later);
    expect((await leave(guest)).status).toBe(200);
    clock.mockRestore();
  });

  // Name and provider together make up the person, so the same pair enters the same account again,
  // while one name at two providers gives two people. With an `idToken`, the provider is added to
  // that user; without one, it signs in by itself.
  const enterBy = async (providerId: string, name: string, idToken?: string) => {
    const postBody = await server.credential(`${name} ${providerId}`, `${name}@${providerId}`, providerId);
    return (await post('/identitytoolkit.googleapis.com/v1/accounts:signInWithIdp', { postBody, idToken })).body;
  };

  it('accepts a new provider or a first password only after the owner has confirmed it', async () => {
    const confirm = (token: string, body = {}) => server.call('auth/providers', { method: 'PUT', token, body });
    const { uid, token, password } = await server.member('una');
    // Both providers are added with the same token, as if somebody else had got hold of it. Only
    // the password tells the owner apart from the thief.
    const thief = await enterBy('facebook.com', 'thief', token);
    const own = await enterBy('google.com', 'una', token);
    expect((await confirm(thief.idToken)).body).toMatchObject({ data: 'REAUTH_REQUIRED', hasPassword: true });
    expect((await confirm(own.idToken, { currentPassword: password })).status).toBe(200);
    // The confirmed provider now leads to the owner's account, while the unconfirmed one on the
    // next line ends up in a different account.
    expect((await enterBy('google.com', 'una')).localId).toBe(uid);
    expect((await enterBy('facebook.com', 'thief')).localId).not.toBe(uid);

    const { idToken } = await enterBy('google.com', 'kim');
    const { session } = (await post('auth/token', { deviceId: 'a phone' }, idToken)).body.data;
    const resumed = await post('auth/session/verify', { sessionId: session.sessionId, deviceId: 'a phone' });
    // Comes from a resumed session, so nobody has proven their identity just now. Setting a first
    // password with it would turn a borrowed session into lasting access.
    const stolen = await signInWith(resumed.body.data.firebaseToken);
    const setPassword = (by: string, email?: string) =>
      post('auth/linkEmail', { password: 'a new one', email, code: '1' }, by);
    expect((await setPassword(stolen)).body).toMatchObject({ data: 'REAUTH_REQUIRED', hasPassword: false });
    const kim = await enterBy('google.com', 'kim');
    // A fresh provider sign-in is proof enough, but only for the address the provider reported,
    // which the message names.
    expect((await setPassword(kim.idToken, 'other@example.com')).body.message).toContain('kim@google.com');
    // Without an address, the provider's own is used, and the made-up code doesn't matter because
    // the provider has vouched for the mailbox.
    expect((await setPassword(kim.idToken)).status).toBe(200);
  });

  it('requires the password of a user who has one to unlink a provider', async () => {
    const { token, password } = await server.member('ray');
    const { idToken } = await enterBy('google.com', 'ray', token);
    await server.call('auth/providers', { method: 'PUT', token: idToken, body: { currentPassword: password } });
    const direct = { idToken, deleteProvider: ['google.com'] };
    // The general update endpoint refuses to remove providers, since that would bypass the
    // password that the next route demands.
    expect((await post('/identitytoolkit.googleapis.com/v1/accounts:update', direct)).status).toBe(400);
    expect((await post('auth/unlink', { providerId: 'google.com' }, token)).status).toBe(403);
    // The password and Google both remain, so neither refused request changed anything.
    expect((await profile(token)).providers).toHaveLength(2);
  });

  it('gives the welcome credit once per mailbox, also if users delete their account and register again', async () => {
    const host = (await server.member('host')).token;
    const { referralCode } = (await server.call('users/referral/status', { token: host })).body.data;
    const balances = [];
    // Three spellings of one mailbox: capitals and a `+` suffix must not make it look new.
    for (const [name, email] of [
      ['sue', 'sue@example.com'],
      ['sue2', 'Sue@example.com'],
      ['sue3', 'sue+again@example.com'],
    ] as const) {
      await post('auth/sendEmailVerification', { email });
      const code = await mailed(email);
      const { data } = (await post('auth/register', { username: name, email, password: 'secret', code })).body;
      const token = await signInWith(data.token);
      await post('users/referral', { referralCode }, token);
      const { freeBalance, paidBalance } = await profile(token);
      const { sisterAvailable } = (await server.call('sister-transfer', { token })).body.data;
      // Runs after the balances were read, so it affects only the next round: 250 are available at
      // first, taking 200 leaves 50, and taking those 50 leaves 0.
      if (sisterAvailable) await post('sister-transfer/in', { amount: Math.min(200, sisterAvailable) }, token);
      balances.push([freeBalance, paidBalance, sisterAvailable]);
      // Frees the address for the next round. The server has to remember the credits given to this
      // mailbox beyond the life of the account.
      await server.call('auth/profile', { method: 'DELETE', token, body: { currentPassword: 'secret' } });
    }
    // The 10 free and 5 paid units appear only in the first round; the single free unit comes back
    // with every new account.
    expect(balances).toEqual([
      [10 + 1, 5, 250],
      [1, 0, 50],
      [1, 0, 0],
    ]);
  });

  it('reserves the name of a deleted user for a while', async () => {
    const { token, password } = await server.member('Lea.Marsh');
    await server.call('auth/profile', { method: 'DELETE', token, body: { currentPassword: password } });
    const other = await server.member('Other');
    const rename = { method: 'PUT', token: other.token, body: { username: 'lea.marsh' } } as const;
    expect((await server.call('auth/profile', rename)).body.message).toContain('taken');
    // The same name at another domain is a different person, who is let in but given another name.
    const called = await profile(await server.withGoogle('Lea.Marsh@example.org'));
    expect(called.username).not.toMatch(/^lea.marsh$/i);
    // Registering again as the same member returns the reserved name, so the reservation holds off
    // only others.
    const back = await server.member('Lea.Marsh');
    expect((await profile(back.token)).username).toBe('Lea.Marsh');
    await server.call('auth/profile', { method: 'DELETE', token: back.token, body: { currentPassword: password } });
    // After 31 days the reservation has run out. The other user logs in again under the moved
    // clock, and that custom token is exchanged before the rename.
    const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 31 * 24 * 3600_000);
    const late = {
      ...rename,
      token: (await post('auth/login', { usernameOrEmail: other.email, password })).body.data.token,
    };
    late.token = await signInWith(late.token);
    expect((await server.call('auth/profile', late)).status).toBe(200);
    clock.mockRestore();
  });

  // Names the device from which a request comes, so that the server can spare this device's
  // session when it ends the others.
  const on = (deviceId: string) => ({ 'X-Device-Id': deviceId });

  it('invalidates other sessions, reset codes and upload links when the password is changed', async () => {
    const hal = await register('hal');
    const phone = await signInWith((await post('auth/login', { ...hal, usernameOrEmail: 'hal' })).body.data.token);
    // Left unexchanged, so that the password change has to invalidate a token that has no sign-in
    // yet.
    const fetched = (await post('auth/login', { ...hal, usernameOrEmail: 'hal' })).body.data.token;
    await post('auth/forgotPassword', { email: hal.email });
    const [code] = (await mailed(hal.email)).split(' ');
    const file = { fileType: 'image/png', uploadType: 'gallery' };
    const { signedUrl } = (await server.call('upload/signed-url', { token: phone, body: file })).body.data;
    const change = { currentPassword: hal.password, newPassword: 'another one' };
    const headers = on("hal's phone");
    await server.call('auth/password', { method: 'PUT', token: phone, body: change, headers });

    // Everything obtained under the old password must fail now: the fetched token, the sign-in
    // from registration, the reset code and the upload link.
    expect(await signInWith(fetched)).toBeUndefined();
    expect((await server.call('auth/profile', { token: hal.idToken })).status).toBe(401);
    expect((await post('auth/resetPassword', { email: hal.email, code, password: 'a third' })).status).toBe(400);
    expect((await fetch(signedUrl, { method: 'PUT', body: 'x' })).status).toBe(403);
    // The sign-in that made the change stays, and so does the session of the device named in its
    // header. The user isn't thrown out of the phone in their hand.
    expect((await server.call('auth/profile', { token: phone })).status).toBe(200);
    const own = { sessionId: hal.session.sessionId, deviceId: "hal's phone" };
    expect((await post('auth/session/verify', own)).status).toBe(200);
  });

  it('ends other sessions when a guest links a provider and when a provider is unlinked', async () => {
    const open = async (token: string) => (await server.call('auth/profile', { token })).status;
    // Opens a session for a second device and resumes it there, which gives a sign-in of its own
    // derived from the given one.
    const elsewhere = async (token: string) => {
      const { session } = (await post('auth/token', { deviceId: 'elsewhere' }, token)).body.data;
      const resumed = await post('auth/session/verify', { sessionId: session.sessionId, deviceId: 'elsewhere' });
      return signInWith(resumed.body.data.firebaseToken);
    };
    const guest = await server.guest();
    const first = await elsewhere(guest);
    const { idToken } = await enterBy('google.com', 'ivy', guest);
    // Linking ends the guest's sign-in on the other device but keeps the token that did the
    // linking and the new one it received.
    expect([await open(first), await open(guest), await open(idToken)]).toEqual([401, 200, 200]);

    const { token, password } = await server.member('jan');
    const own = (await enterBy('google.com', 'jan', token)).idToken;
    await server.call('auth/providers', { method: 'PUT', token: own, body: { currentPassword: password } });
    const other = (await enterBy('google.com', 'jan')).idToken;
    expect(await open(other)).toBe(200);
    // Someone may have entered through the provider being removed, so the sign-in made with it
    // ends, while the one that asked for the removal stays.
    await post('auth/unlink', { providerId: 'google.com', currentPassword: password }, own);
    expect([await open(other), await open(own)]).toEqual([401, 200]);
  });

  it('rejects an e-mail address without proof from a provider, except for sample accounts', async () => {
    // Sends a plain JSON object as the `id_token`, so anyone could claim any address in it. The
    // server therefore has to ask for separate proof.
    const enter = async (person: object) => {
      const postBody = String(new URLSearchParams({ providerId: 'google.com', id_token: JSON.stringify(person) }));
      return (await post('/identitytoolkit.googleapis.com/v1/accounts:signInWithIdp', { postBody })).status;
    };
    const email = 'vera@example.com';
    expect(await server.withGoogle(email)).toEqual(expect.any(String));
    expect(await enter({ sub: email, email })).toBe(400);
    expect(await enter({ sub: email, email, proof: 'x' })).toBe(400);
    // The address belongs to a sample account but the `sub` doesn't match it, so the exception for
    // sample accounts must not apply.
    expect(await enter({ sub: email, email: 'ada.winter@example.com' })).toBe(400);
    expect(await enter({ sub: 'ada.winter@example.com', email: 'ada.winter@example.com' })).toBe(200);

    await post('auth/sendEmailVerification', { email });
    const [{ content: code }] = (await server.call(`/control/mail?to=${email}`)).body;
    expect((await post('auth/sampleProof', { email, code: '000000' })).status).toBe(400);
    // The proof is given in return for the mailed code, which shows that the person can read this
    // mailbox.
    const { proof } = (await post('auth/sampleProof', { email, code })).body.data;
    expect(await enter({ sub: email, email, proof })).toBe(200);

    const token = await server.withGoogle(email);
    expect((await post('auth/linkEmail', { password: 'open sesame' }, token)).status).toBe(200);
    const change = { currentPassword: 'open sesame', newPassword: 'open barley' };
    expect((await server.call('auth/password', { method: 'PUT', token, body: change })).status).toBe(200);
    // The proof that worked before is refused after the password change, so an old copy of it no
    // longer opens the account.
    expect(await enter({ sub: email, email, proof })).toBe(400);
    expect(await server.withGoogle(email)).toEqual(expect.any(String));
  });

  it('keeps sample accounts open to all visitors', async () => {
    const idp = async (sub: string, token?: string, postBody?: string) => {
      const person = { providerId: 'google.com', id_token: JSON.stringify({ sub, email: sub }) };
      const body = { postBody: postBody ?? String(new URLSearchParams(person)), idToken: token };
      return (await post('/identitytoolkit.googleapis.com/v1/accounts:signInWithIdp', body)).body;
    };
    const jonas = (await idp('jonas.okoro@example.com')).idToken;
    const other = (await idp('', jonas, await server.credential('thief@example.com'))).idToken;
    // Each of these would let one visitor shut out the rest: by adding a provider, a password or a
    // second factor.
    const locks = [
      server.call('auth/providers', { method: 'PUT', token: other, body: {} }),
      post('auth/linkEmail', { password: 'mine alone' }, jonas),
      post('auth/mfa/totp/setup', {}, jonas),
    ];
    expect((await Promise.all(locks)).map(({ status }) => status)).toEqual([403, 403, 403]);
    // Sample accounts can't be linked. Otherwise, every visitor who chooses one would get into the account that linked
    // it.
    const { token } = await server.member('taker');
    // Tried with a member and with a guest, since linking works differently for the two. The
    // refusal comes in the `errorMessage` of the body.
    for (const own of [token, await server.guest()])
      for (const name of ['marrowby', 'mika.sato'])
        expect((await idp(`${name}@example.com`, own)).errorMessage).toBe('FEDERATED_USER_ID_ALREADY_LINKED');
  });

  it('returns an account’s sign-in methods only to users who have proved its e-mail address', async () => {
    await server.member('uma');
    const token = await server.guest();
    const ask = async () => (await server.call('auth/providers/uma%40example.com', { token })).body.data.providers;
    // An empty list looks the same as for an address without an account, so the answer reveals
    // nothing.
    expect(await ask()).toEqual([]);
    const postBody = await server.credential('uma', 'uma@example.com', 'facebook.com');
    // Linking a provider that vouches for the address is the proof. It counts for this guest only;
    // the other guest below still gets an empty list.
    await post('/identitytoolkit.googleapis.com/v1/accounts:signInWithIdp', { postBody, idToken: token });
    expect(await ask()).toEqual(['custom']);
    const other = await server.call('auth/providers/uma%40example.com', { token: await server.guest() });
    expect(other.body.data.providers).toEqual([]);
  });

  it('accepts only one of several simultaneous requests for a name, and keeps the last sign-in method', async () => {
    const people = await Promise.all(['kay', 'lou', 'max', 'ned'].map(name => server.member(name)));
    const picture = async (token: string) => {
      const file = { fileName: 'me.png', fileType: 'image/png', uploadType: 'userAvatarCover' };
      const { signedUrl, tempPath } = (await server.call('upload/signed-url', { token, body: file })).body.data;
      await fetch(signedUrl, { method: 'PUT', body: await readFile('assets/default-girl-1.webp') });
      return tempPath;
    };
    const covers = await Promise.all(people.map(({ token }) => picture(token)));
    const renamed = await Promise.all(
      people.map(({ token }, i) =>
        server.call('auth/profile', { method: 'PUT', token, body: { username: 'Star', cover: covers[i] } }),
      ),
    );
    // Any of the four may win, so the statuses are sorted before comparing. Checking the name and
    // saving it must not leave a gap in which a second request also finds it free.
    expect(renamed.map(({ status }) => status).sort()).toEqual([200, 400, 400, 400]);

    const emails = ['oz1@example.com', 'oz2@example.com'];
    for (const email of emails) await post('auth/sendEmailVerification', { email });
    const codes = await Promise.all(emails.map(mailed));
    const begin = (i: number) =>
      post('auth/register', { username: 'oz', email: emails[i], password: 'secret', code: codes[i] });
    const begun = await Promise.all([begin(0), begin(1)]);
    // Which of the two registrations loses isn't fixed, so the test looks it up and goes on with
    // that address.
    const late = begun.findIndex(({ status }) => status === 400);
    expect(begun[late]!.body.message).toBe('This username is taken.');
    const again = { username: 'oz2', email: emails[late], password: 'secret', code: codes[late] };
    // A refusal because of the name must not use up the code, or the person would have to request
    // another mail just to choose a different name.
    expect((await post('auth/register', again)).status).toBe(200);

    const providers = ['google.com', 'apple.com'];
    let token = await server.guest();
    // Passes the token on from round to round, so that both providers end up on the same account.
    for (const providerId of providers) {
      token = (await enterBy(providerId, 'pat', token)).idToken;
      await server.call('auth/providers', { method: 'PUT', token });
    }
    // Either removal would be fine alone, but together they would leave the account without any
    // way to sign in. One has to be refused even though both start while two providers are linked.
    const left = await Promise.all(providers.map(providerId => post('auth/unlink', { providerId }, token)));
    expect(left.map(({ status }) => status).sort()).toEqual([200, 400]);
  });
});
