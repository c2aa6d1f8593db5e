import type { Locator, Page } from '@playwright/test';
import { computeTotpCode, getTotpTimeStep } from '../server/identity/totp';
import type { TestServer, TestUser } from '../server/testing';

let signedIn = 0;

/** Call it before the first `goto`. The user name begins with `name` and is unique, because tests share a server. */
export async function signIn(page: Page, server: TestServer, name: string): Promise<TestUser> {
  const member = await server.member(`${name}${++signedIn}`);
  await signInAs(page, member);
  return member;
}

export const signInAs = (page: Page, member: TestUser) =>
  remember(page, { ...member, providerData: [{ providerId: 'password', uid: member.email, email: member.email }] });

/** Presses a button that closes its own window. Playwright may then report an error for the click, which is ignored. */
export async function pressAndClose(popup: Page, button: Locator) {
  await Promise.all([popup.waitForEvent('close'), button.click().catch(() => {})]);
}

/**
 * Creates the codes that an authenticator app shows for this secret, now or some time steps later. Each code is valid
 * only once.
 */
export const codesOf =
  (secret: string) =>
  (later = 0) =>
    computeTotpCode(secret, getTotpTimeStep() + later);

export async function enrol(server: TestServer, { token, password }: Pick<TestUser, 'token' | 'password'>) {
  const proof = { currentPassword: password };
  const { secret } = (await server.call('auth/mfa/totp/setup', { token, body: proof })).body.data;
  const code = codesOf(secret);
  await server.call('auth/mfa/totp/activate', { token, body: { code: code(), ...proof } });
  return code;
}

export async function signInAsGuest(page: Page, server: TestServer) {
  const path = '/identitytoolkit.googleapis.com/v1/accounts:signUp';
  const { localId: uid, idToken: token, refreshToken } = (await server.call(path, { body: {} })).body;
  await remember(page, { uid, token, refreshToken, isAnonymous: true });
  return { uid, token };
}

export const withAgreedTerms = <Target extends Pick<Page, 'addInitScript'>>(target: Target) => withSettings(target, {});

/**
 * Skips the tutorial and the request for a review. `chat` contains reading settings. Call it before the first `goto`.
 */
export const playUndisturbed = (page: Page, chat = {}) =>
  withSettings(page, { chatTutorialSeen: true, askedForReview: true, chat });

/** The application's own changes are kept when later pages load. */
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
    // Runs only once, so that the user stays signed out after a sign-out.
    if (localStorage.getItem('signedInByTest')) return;
    localStorage.setItem('signedInByTest', 'yes');
    localStorage.setItem('firebase:authUser:local:[DEFAULT]', JSON.stringify(user));
  }, user);
}
