/*
 * Runs the real Firebase Auth client against a test server, to check that the server answers the
 * way the SDK expects and reports errors with the codes that applications rely on. Several tests
 * compare this with what the application's own API says about the same user. All tests share one
 * server and one client; the client signs out before each test, but accounts stay on the server,
 * so the tests use different people.
 */
import { connect } from 'node:net';
import { setTimeout as sleep } from 'node:timers/promises';
import { deleteApp, initializeApp } from 'firebase/app';
import {
  type Auth,
  connectAuthEmulator,
  GoogleAuthProvider,
  getAuth,
  linkWithCredential,
  reauthenticateWithCredential,
  signInAnonymously,
  signInWithCredential,
  signInWithCustomToken,
  signOut,
  unlink,
} from 'firebase/auth';
import { startTestServer, type TestServer } from '../testing';

describe('the identity SDK', () => {
  let server: TestServer;
  let auth: Auth;

  beforeAll(async () => {
    server = await startTestServer();
    auth = getAuth(initializeApp({ apiKey: 'local', projectId: 'veskara-local' }));
    // Must come before the client's first request, because it redirects the SDK from Google's
    // servers to the test server.
    connectAuthEmulator(auth, server.url, { disableWarnings: true });
  });
  afterAll(async () => {
    // The client stops first, so that it can't call a server that is already closed.
    await deleteApp(auth.app);
    await server.close();
  });
  beforeEach(() => signOut(auth));

  // For people outside the sample list, `readSampleCredential` requires a proof signed by this
  // server, so the token has to come from the running instance.
  const google = async (sub: string, email: string) => GoogleAuthProvider.credential(await server.proved(sub, email));

  // Needs a signed-in user. It asks the API instead of the SDK, so a test can compare what both
  // sides know.
  const profile = async () =>
    (await server.call('auth/profile', { token: await auth.currentUser!.getIdToken() })).body.data;

  it('keeps a guest’s account when a provider is linked, and finds it at the next sign-in', async () => {
    const { user } = await signInAnonymously(auth);
    expect(user.isAnonymous).toBe(true);
    const guest = await profile();
    expect(guest).toMatchObject({ uid: user.uid, isAnonymous: true });

    // The address is sent with capital letters and expected back in lower case. The SDK updates
    // `user` in place, so the next check already reads the linked state.
    await linkWithCredential(user, await google('ada', 'Ada@Example.com'));
    const providerData = [expect.objectContaining({ providerId: 'google.com', uid: 'ada' })];
    expect(user).toMatchObject({ isAnonymous: false, email: 'ada@example.com', providerData });
    // The same `_id` before and after shows that linking changed the guest's account and didn't
    // create another one.
    expect(await profile()).toMatchObject({ _id: guest._id, isAnonymous: false });

    await signOut(auth);
    const again = await signInWithCredential(auth, await google('ada', 'ada@example.com'));
    expect(again.user.uid).toBe(user.uid);
    await expect(
      reauthenticateWithCredential(again.user, await google('ada', 'ada@example.com')),
    ).resolves.toBeTruthy();
    // The credential itself is valid but belongs to somebody else, so it must not confirm the
    // current user.
    await expect(
      reauthenticateWithCredential(again.user, await google('stranger', 's@example.com')),
    ).rejects.toMatchObject({
      code: 'auth/user-mismatch',
    });
    await expect(unlink(again.user, 'google.com')).rejects.toMatchObject({ code: 'auth/operation-not-allowed' });
  });

  it('rejects a provider or e-mail address that already belongs to another user', async () => {
    await signInWithCredential(auth, await google('bo', 'bo@example.com'));
    await signOut(auth);
    const { user } = await signInAnonymously(auth);
    await expect(linkWithCredential(user, await google('bo', 'bo@example.com'))).rejects.toMatchObject({
      code: 'auth/credential-already-in-use',
    });
    // `bo2` is a new Google ID with an address that is already taken. The case above collides by
    // ID, this one and the next by address only, and the code also depends on whether a guest
    // links or somebody signs in.
    await expect(linkWithCredential(user, await google('bo2', 'bo@example.com'))).rejects.toMatchObject({
      code: 'auth/email-already-in-use',
    });
    await expect(signInWithCredential(auth, await google('bo2', 'bo@example.com'))).rejects.toMatchObject({
      code: 'auth/account-exists-with-different-credential',
    });
  });

  it('doesn’t log unreadable requests, or uploads that the client has cancelled', async () => {
    const log = jest.spyOn(console, 'error');
    const path = '/identitytoolkit.googleapis.com/v1/accounts:signUp';
    const headers = { 'Content-Type': 'application/json' };
    // An object that breaks off, a string without its end, and 70,000 characters that aren't JSON
    // either.
    for (const body of ['{', '"', 'x'.repeat(70_000)])
      expect((await fetch(server.url + path, { method: 'POST', headers, body })).status).toBe(400);
    const { token } = await server.member('sender');
    const file = { uploadType: 'gallery', fileName: 'a.png', fileType: 'image/png', fileSize: 500_000 };
    const { signedUrl } = (await server.call('upload/signed-url', { token, body: file })).body.data;
    const { port, pathname, search } = new URL(signedUrl);
    // A raw socket can announce 500,000 bytes, send 9,000 and then break off, which leaves the
    // server waiting in the middle of an upload.
    const line = connect(Number(port), '127.0.0.1');
    line.write(`PUT ${pathname}${search} HTTP/1.1\r\nHost: here\r\nContent-Length: 500000\r\n\r\n${'x'.repeat(9000)}`);
    // This pause lets the server start reading; the one after `destroy` gives it time to notice
    // the lost connection before the log is checked.
    await sleep(200);
    line.destroy();
    await sleep(200);
    expect(log).not.toHaveBeenCalled();
    log.mockRestore();
  });

  it('renews a token, and rejects forged tokens and tokens issued for another purpose', async () => {
    const { user } = await signInAnonymously(auth);
    // `true` forces a renewal, although the current token is still valid.
    const renewed = await user.getIdToken(true);
    expect((await server.call('auth/profile', { token: renewed })).status).toBe(200);
    expect((await server.call('auth/profile', { token: user.refreshToken })).status).toBe(401);
    // Keeps the genuine header and signature but replaces the claims between them, so the
    // signature no longer fits.
    const [header, , signature] = renewed.split('.');
    const forged = `${header}.${Buffer.from(JSON.stringify({ sub: user.uid })).toString('base64url')}.${signature}`;
    expect((await server.call('auth/profile', { token: forged })).status).toBe(401);
    // The same token was accepted by the API above; here it fails because it wasn't issued as a
    // custom token.
    await expect(signInWithCustomToken(auth, renewed)).rejects.toMatchObject({ code: 'auth/invalid-custom-token' });
  });
});
