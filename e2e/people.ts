import type { Locator, Page } from '@playwright/test';
import { totpCode, totpStep } from '../server/identity/totp';
import type { Member, TestServer } from '../server/testing';

let signedIn = 0;

/**
 * Opens every page of this browser signed in as somebody new, without a dialog. Call it before the first `goto`.
 * Their user name begins with `name`: files that share a server may call people alike.
 */
export async function signIn(page: Page, server: TestServer, name: string): Promise<Member> {
  const member = await server.member(`${name}${++signedIn}`);
  await signInAs(page, member);
  return member;
}

/** Another device of somebody who is known already. */
export const signInAs = (page: Page, member: Member) =>
  remember(page, { ...member, providerData: [{ providerId: 'password', uid: member.email, email: member.email }] });

/** Presses what closes its own window. The press itself may fail then, since its page is gone before it has ended. */
export async function pressAndClose(popup: Page, button: Locator) {
  await Promise.all([popup.waitForEvent('close'), button.click().catch(() => {})]);
}

/** What an authenticator shows for this secret, now or some steps later: each code works once. */
export const codesOf =
  (secret: string) =>
  (later = 0) =>
    totpCode(secret, totpStep() + later);

/** Switches the second factor on; answers the codes of the authenticator. */
export async function enrol(server: TestServer, { token, password }: Pick<Member, 'token' | 'password'>) {
  const proof = { currentPassword: password };
  const { secret } = (await server.call('auth/mfa/totp/setup', { token, body: proof })).body.data;
  const code = codesOf(secret);
  await server.call('auth/mfa/totp/activate', { token, body: { code: code(), ...proof } });
  return code;
}

/** The same as a guest, who has nothing but this browser. */
export async function signInAsGuest(page: Page, server: TestServer) {
  const road = '/identitytoolkit.googleapis.com/v1/accounts:signUp';
  const { localId: uid, idToken: token, refreshToken } = (await server.call(road, { body: {} })).body;
  await remember(page, { uid, token, refreshToken, isAnonymous: true });
  return { uid, token };
}

/** A device whose owner has agreed to the terms. */
export const withAgreedTerms = <Target extends Pick<Page, 'addInitScript'>>(target: Target) => withSettings(target, {});

/** Spares somebody what is asked once in a chat: the way around, and an opinion. `chat` is how they like to read. Call it before the first `goto`. */
export const playUndisturbed = (page: Page, chat = {}) =>
  withSettings(page, { chatTutorialSeen: true, askedForReview: true, chat });

/** What the device remembers from the beginning. Later pages find what the application has made of it. */
async function withSettings<Target extends Pick<Page, 'addInitScript'>>(target: Target, settings: object) {
  await target.addInitScript(settings => {
    const mark = `settings ${JSON.stringify(settings)}`;
    if (localStorage.getItem(mark)) return;
    localStorage.setItem(mark, 'set');
    const root = JSON.parse(localStorage.getItem('persist:root') ?? '{}');
    const setting = { ...JSON.parse(root.setting ?? '{}'), agreedTerms: true, ...settings };
    localStorage.setItem('persist:root', JSON.stringify({ ...root, setting: JSON.stringify(setting) }));
  }, settings);
  return target;
}

interface Remembered {
  uid: string;
  token: string;
  refreshToken: string;
  email?: string;
  isAnonymous?: boolean;
  providerData?: object[];
}

function remember(page: Page, { uid, email, token, refreshToken, isAnonymous = false, providerData = [] }: Remembered) {
  const now = String(Date.now());
  const user = {
    uid,
    email,
    emailVerified: !isAnonymous,
    isAnonymous,
    providerData,
    stsTokenManager: { refreshToken, accessToken: token, expirationTime: Date.now() + 3600_000 },
    createdAt: now,
    lastLoginAt: now,
    apiKey: 'local',
    appName: '[DEFAULT]',
  };
  return page.addInitScript(user => {
    // Once: after a sign-out the next page has to stay signed out.
    if (localStorage.getItem('signedInByTest')) return;
    localStorage.setItem('signedInByTest', 'yes');
    localStorage.setItem('firebase:authUser:local:[DEFAULT]', JSON.stringify(user));
  }, user);
}
