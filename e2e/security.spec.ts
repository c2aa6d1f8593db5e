/*
 * Tests the second factor from setup to removal, with authenticator codes, recovery codes and
 * passkeys, and also what happens to other sessions, after too many wrong codes, and with
 * age-restricted content. The page plays the user, while direct server calls play another device
 * or prepare an answer that is hard to cause otherwise. Where two sessions of one user are
 * involved, the tokens must be kept apart: the page has the one from signing in, and the other
 * comes from a separate login.
 */
import type { Page } from '@playwright/test';
import { expect, expectAccessible, test } from './fixtures';
import { codesOf, enrol, signIn, withAgreedTerms } from './people';

const field = (page: Page, label: string) => page.getByRole('textbox', { name: label, exact: true });
const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).click();

/** The console and the requested URLs must not contain secrets. */
function recordConsoleAndUrls(page: Page) {
  const heard: string[] = [];
  page.on('console', message => heard.push(message.text()));
  page.on('request', request => heard.push(request.url()));
  return () => [...heard, page.url()].join('\n');
}

test('sets up an authenticator app, and accepts each recovery code only once', async ({ page, server, context }) => {
  // Needed because the recovery codes are read back from the clipboard further down.
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  const heard = recordConsoleAndUrls(page);
  const { username, password } = await signIn(page, server, 'nora');
  await page.goto('/account/setting');
  await press(page, 'Two-Factor Authentication Off');
  await expectAccessible(page);
  await press(page, 'Set Up');
  // The password is typed with the keyboard and not filled into a located field, so this also
  // tests that the focus is right at once.
  await expect(field(page, 'Confirm Your Password')).toBeFocused();
  await page.keyboard.type('a guess');
  await page.keyboard.press('Enter');
  await expect(page.getByText('This password is incorrect.')).toBeVisible();
  // The field must be empty and still focused after the refusal. Otherwise the correct password
  // would be added to the wrong one, or go nowhere.
  await expect(field(page, 'Confirm Your Password')).toHaveValue('');
  await page.keyboard.type(password);
  await page.keyboard.press('Enter');

  await expect(page.getByRole('img', { name: /Scan this code/ })).toBeVisible();
  await expect(page.getByText('This password is incorrect.')).toHaveCount(0);
  // The setup key is shown as 32 characters of the Base32 alphabet. It is read from the page, as a
  // user would do who can't scan the image.
  const secret = await page.getByText(/^[A-Z2-7]{32}$/).innerText();
  const code = codesOf(secret);
  await field(page, 'Enter the code the app shows').fill('000000');
  await press(page, 'Turn On');
  await expect(page.getByText('This code is incorrect.')).toBeVisible();
  await expectAccessible(page);
  await field(page, 'Enter the code the app shows').fill(code());
  await page.keyboard.press('Enter');
  await expect(page.getByText('Save Your Recovery Codes')).toBeVisible();
  // Escape must not close this step, since the codes haven't been saved yet. The Copy Codes button
  // used below shows that it is still open.
  await page.keyboard.press('Escape');
  // The listener is set up before the reload is attempted. Dismissing the question keeps the page
  // open, so the codes are still there afterwards.
  const asked = new Promise<string>(resolve => {
    page.once('dialog', dialog => void dialog.dismiss().then(() => resolve(dialog.type())));
  });
  // The timeout lets evaluate return before the reload begins. Called directly, the reload could
  // hold up evaluate with the very question that the test has to answer.
  await page.evaluate(() => void setTimeout(() => location.reload()));
  expect(await asked).toBe('beforeunload');
  await press(page, 'Copy Codes');
  await expect(page.getByText('Codes copied')).toBeVisible();
  const codes = (await page.evaluate(() => navigator.clipboard.readText())).split('\n');
  expect(codes).toHaveLength(10);
  await expectAccessible(page);
  await press(page, 'I Have Saved Them');
  await expect(page.getByText('10 recovery codes left')).toBeVisible();
  await expect(page.getByText(/^Recovery codes lost\?/)).toBeVisible();

  // Uses the same code twice. The first login spends it, so 9 of 10 are left, and the second must
  // be refused.
  for (const [recovery, answer] of [
    [codes[0]!, 'You used a recovery code. 9 are left.'],
    [codes[0]!, 'This code is incorrect.'],
  ] as const) {
    // A page made from the browser gets a context of its own, so it isn't signed in and leaves the
    // first page's session alone. It needs the base URL given here for its relative address.
    const again = await withAgreedTerms(await context.browser()!.newPage({ baseURL: server.url }));
    await again.goto('/?authMode=login');
    await field(again, 'Email or username').fill(username);
    await field(again, 'Password').fill(password);
    await again.keyboard.press('Enter');
    await field(again, 'Enter code').fill(recovery);
    await again.keyboard.press('Enter');
    await expect(again.getByText(answer)).toBeVisible();
    await again.close();
  }

  await press(page, 'Turn Off');
  await field(page, 'Enter code').fill(code(1));
  await press(page, 'Verify');
  await expect(page.getByText('Two-factor authentication is off.')).toBeVisible();
  await press(page, 'Close');
  await expect(page.getByRole('button', { name: 'Two-Factor Authentication Off' })).toBeVisible();
  // Checked at the very end, so that it covers the setup, the copying and the removal. The
  // password, the setup key and all ten codes are looked for one by one.
  for (const secretText of [password, secret, ...codes]) expect(heard()).not.toContain(secretText);
});

test('adds a passkey after it has been tested, and requires it for its removal', async ({ page, server }) => {
  // The virtual authenticator is controlled through the Chrome DevTools Protocol, so this test
  // needs a Chromium browser.
  const browser = await page.context().newCDPSession(page);
  await browser.send('WebAuthn.enable');
  // Simulates a passkey built into the device. It confirms the user's presence by itself, so no
  // system dialog has to be answered, while the user verification can be switched below.
  const { authenticatorId } = await browser.send('WebAuthn.addVirtualAuthenticator', {
    options: {
      protocol: 'ctap2',
      transport: 'internal',
      hasResidentKey: true,
      hasUserVerification: true,
      isUserVerified: true,
      automaticPresenceSimulation: true,
    },
  });
  const { password } = await signIn(page, server, 'paul');
  await page.goto('/account/setting');
  await press(page, 'Two-Factor Authentication Off');
  await press(page, 'Add Passkey');
  await field(page, 'Confirm Your Password').fill(password);
  await press(page, 'Confirm');
  await expect(page.getByText('Try Your Passkey')).toBeVisible();
  await expectAccessible(page);
  const answers = (isUserVerified: boolean) =>
    browser.send('WebAuthn.setUserVerified', { authenticatorId, isUserVerified });
  // Lets the first try fail, as if the user wasn't recognized. The new passkey must not count as
  // tested then, and the same button must work for the second try.
  await answers(false);
  await press(page, 'Use Passkey');
  await expect(page.getByText('The passkey was not used.')).toBeVisible();
  await answers(true);
  await press(page, 'Use Passkey');
  await press(page, 'I Have Saved Them');
  await expect(page.getByText(/^Chrome on \w+$/)).toBeVisible();

  await press(page, 'Remove');
  // Removing the passkey takes one more use of it, which the authenticator answers because
  // verification is switched on again.
  await press(page, 'Use a passkey');
  await expect(page.getByText('Passkey removed')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Remove' })).toHaveCount(0);
});

test('a signed-in user must enter a newly set up second factor, and wrong codes are rate-limited', async ({
  page,
  server,
}) => {
  const mara = await signIn(page, server, 'mara');
  const login = await server.call('auth/login', { body: { usernameOrEmail: mara.email, password: mara.password } });
  const path = '/identitytoolkit.googleapis.com/v1/accounts:signInWithCustomToken';
  // Exchanges the token from the second login for an ID token, which gives the same user another
  // session beside the page's.
  const other = (await server.call(path, { body: { token: login.body.data.token } })).body.idToken;
  // The later token property replaces the one from mara, so the second factor is set up by the
  // other session. The page's session hasn't confirmed it and must be asked.
  const code = await enrol(server, { ...mara, token: other });

  const asked = page.waitForRequest(/auth\/profile/);
  await page.goto('/');
  // Takes the device id from a request of the page itself, so that the guesses sent directly below
  // carry the same id as the page's own attempts.
  const deviceId = (await asked).headers()['x-device-id']!;
  const over = { status: 400, body: { data: 'CHALLENGE_ENDED', message: 'This took too long.' } };
  // Lets the first verification fail because the challenge has ended. Verify is pressed only once,
  // so the page has to recover from this without asking the user again.
  await server.call('/control/faults', { body: { path: 'auth/mfa/verify', ...over } });
  await field(page, 'Enter code').fill(code(1));
  await expectAccessible(page);
  await press(page, 'Verify');
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(page.getByText('1,000', { exact: true }).first()).toBeVisible();

  const step = { token: mara.token, body: {} };
  const { mfaToken } = (await server.call('auth/mfa/step-up', step)).body.data;
  // Four wrong codes are sent directly and a fifth is entered in the page, which is still told
  // that the code is incorrect. The sixth attempt is refused for its number, even though it uses a
  // code from the authenticator.
  for (let guess = 0; guess < 4; guess++) {
    const headers = { 'X-Device-Id': deviceId };
    await server.call('auth/mfa/verify', { body: { mfaToken, code: '000000' }, headers });
  }
  await page.goto('/account/setting');
  await press(page, 'Two-Factor Authentication Authenticator app');
  await press(page, 'Turn Off');
  await field(page, 'Enter code').fill('000000');
  await press(page, 'Verify');
  await expect(page.getByText('This code is incorrect.')).toBeVisible();
  await field(page, 'Enter code').fill(code(1));
  await press(page, 'Verify');
  await expect(page.getByText(/Too many attempts. Please try again in \d+ seconds/)).toBeVisible();
});

test('a user who was signed out on another device sees why, instead of being asked for codes', async ({
  page,
  server,
}) => {
  const kim = await signIn(page, server, 'kim');
  const login = await server.call('auth/login', { body: { usernameOrEmail: kim.email, password: kim.password } });
  const path = '/identitytoolkit.googleapis.com/v1/accounts:signInWithCustomToken';
  const token = (await server.call(path, { body: { token: login.body.data.token } })).body.idToken;
  // Sets up the second factor from the other session, as above, so that the open page is the one
  // that gets asked for a code.
  const code = await enrol(server, { ...kim, token });
  await page.goto('/');
  await expect(field(page, 'Enter code')).toBeVisible();

  // The other session goes through the complete confirmation: a challenge token, then a code, then
  // the step-up token that the password change takes.
  const { mfaToken } = (await server.call('auth/mfa/step-up', { token, body: {} })).body.data;
  const { stepUpToken } = (await server.call('auth/mfa/verify', { body: { mfaToken, code: code() } })).body.data;
  const body = { currentPassword: kim.password, newPassword: 'another one', stepUpToken };
  // The status is checked so that a failed change isn't mistaken for a page that doesn't react.
  expect((await server.call('auth/password', { method: 'PUT', token, body })).status).toBe(200);
  await expect(page.getByText('You have been signed out. Please sign in again.')).toBeVisible();
  // The question for a code must disappear, because no code could bring back a session that has
  // ended.
  await expect(field(page, 'Enter code')).toHaveCount(0);
});

test('a user who refuses to enter the second factor is signed out', async ({ page, server }) => {
  const theo = await signIn(page, server, 'theo');
  await page.goto('/');
  // Waits until the page has really loaded the user's data, before the second factor is added to
  // the account.
  await expect(page.getByText('1,000', { exact: true }).first()).toBeVisible();
  // Prepares a demand for the second factor that the settings page meets when it asks for the
  // status. It is set up before that page is opened, or the request could slip through.
  await server.call('/control/faults', {
    body: { path: 'auth/mfa/status', status: 401, body: { data: 'MFA_REQUIRED', message: 'Again, please.' } },
  });
  await enrol(server, theo);
  await page.goto('/account/setting');
  await expect(page.getByText("Confirm It's You")).toBeVisible();
  // Closing the dialog is the refusal. The settings must then offer a login instead of staying
  // half usable or asking again.
  await press(page, 'Close');
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(page.getByText('Sign in to change your settings.')).toBeVisible();
  await press(page, 'Login');
  await expect(page.getByRole('dialog', { name: /Welcome/ })).toBeVisible();
});

test('shows age-restricted content only after the user’s age has been verified', async ({ page, server }) => {
  // Replaces the answer of a path completely. It is used with status 200 too, to play a successful
  // verification without an outside service.
  const answer = (path: string, status: number, body: object) =>
    server.call('/control/faults', { body: { path, status, body } });
  await signIn(page, server, 'lena');
  await answer('storylines/promoted-hero', 403, { data: 'UK_AGE_VERIFICATION_REQUIRED', message: 'How old are you?' });
  await page.goto('/');
  // Simulates a browser that blocks the new window.
  await page.evaluate(() => Object.assign(window, { open: () => null }));
  // The verification page is replaced by an image on the test server, so that the opened window
  // has an address that can be checked.
  await answer('age-verification/session', 200, { data: { url: `${server.url}/icon.png` } });
  await press(page, 'Verify with a selfie');
  const link = page.getByRole('link', { name: 'Open the verification page' });
  await expect(link).toBeVisible();
  await expectAccessible(page);
  // Set before the link is clicked, so that the page learns of the successful verification when it
  // asks for the status.
  await answer('age-verification/status', 200, { data: { verified: true } });
  const opened = page.waitForEvent('popup');
  await link.click();
  expect((await opened).url()).toBe(`${server.url}/icon.png`);
  await expect(page.getByRole('dialog')).toHaveCount(0);
  // The refused part of the home page has to load after the verification without a reload by the
  // user.
  await expect(page.getByText('Tap for sound').first()).toBeVisible();
});
