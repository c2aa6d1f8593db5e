import type { Page } from '@playwright/test';
import type { Member, TestServer } from '../server/kit/testing';

/** Opens every page of this browser signed in as somebody new, without a dialog. Call it before the first `goto`. */
export async function signIn(page: Page, server: TestServer, username: string): Promise<Member> {
  const member = await server.member(username);
  const { uid, email, token, refreshToken } = member;
  const now = String(Date.now());
  const user = {
    uid,
    email,
    emailVerified: true,
    isAnonymous: false,
    providerData: [{ providerId: 'password', uid: email, email }],
    stsTokenManager: { refreshToken, accessToken: token, expirationTime: Date.now() + 3600_000 },
    createdAt: now,
    lastLoginAt: now,
    apiKey: 'local',
    appName: '[DEFAULT]',
  };
  await page.addInitScript(remembered => {
    // Once: after a sign-out the next page has to stay signed out.
    if (localStorage.getItem('signedInByTest')) return;
    localStorage.setItem('signedInByTest', 'yes');
    localStorage.setItem('firebase:authUser:local:[DEFAULT]', JSON.stringify(remembered));
  }, user);
  return member;
}
