/*
 * Drives the sign-in, registration, password reset, guest and account-linking screens in a real
 * browser, and uses the test server to prepare accounts, read mailed codes and check results
 * behind the page. The small helpers at the top find controls by their accessible names, and the
 * Google helpers further down add the popup steps on top of them. Several steps type with the bare
 * keyboard instead of filling a field, so they pass only if the app has moved the focus to the
 * right place. Messages on the page serve as sync points: a test waits for one before it goes on
 * to the step that depends on it.
 */
import type { Page } from '@playwright/test';
import type { TestServer } from '../server/testing';
import { expect, expectAccessible, test } from './fixtures';
import { enrol, pressAndClose, signIn, signInAsGuest } from './people';

/**
 * The exact match matters because a plain string would match part of a name and ignore case:
 * "Password" would then also find "Confirm password", and an action on two matches fails.
 */
const field = (page: Page, label: string) => page.getByRole('textbox', { name: label, exact: true });
/**
 * Unlike field, this matches part of the name in any case, so "Send Code" and "Send code" find the
 * same button. A name that fits two visible buttons makes the click fail.
 */
const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).click();
/**
 * Takes the first mail that the server lists for the address. If none has been sent yet, body[0]
 * is undefined and this throws, so callers first wait for a sign on the page that the mail is out.
 */
const mailed = async (server: TestServer, to: string) => (await server.call(`/control/mail?to=${to}`)).body[0].content;

/**
 * Signs out without using the menus: it drops the stored user and the account hint, then loads the
 * start page so that the app starts again from storage. Local storage belongs to an origin, so the
 * page must already show the app.
 */
async function signOut(page: Page) {
  await page.evaluate(() => {
    for (const key of ['firebase:authUser:local:[DEFAULT]', 'hasAccountHere']) localStorage.removeItem(key);
  });
  await page.goto('/');
}

/**
 * Needs an open login form and submits with Enter instead of the button. It doesn't wait for an
 * answer, so callers must check for the expected message themselves.
 */
async function logIn(page: Page, name: string, password: string) {
  await field(page, 'Email or username').fill(name);
  await field(page, 'Password').fill(password);
  await field(page, 'Password').press('Enter');
}

test('registers with an e-mailed code, then signs in again after a wrong password', async ({ page, server }) => {
  const email = 'ines@example.com';
  await page.goto('/?authMode=login');
  await press(page, 'Register now');
  // The form is still empty here, so this press has to be stopped by the check of the address.
  await press(page, 'Register');
  await expect(page.getByRole('alert').first()).toHaveText('Please enter a valid email address.');
  await field(page, 'Email').fill(email);
  await press(page, 'Send code');
  await expect(page.getByText(`Code sent to ${email} ✓`)).toBeVisible();
  // The code is typed with the bare keyboard below, so it would be lost if the focus were
  // elsewhere.
  await expect(field(page, 'Verification code')).toBeFocused();
  await expectAccessible(page);
  await page.keyboard.type(await mailed(server, email));
  await field(page, 'Username').fill('ines');
  // The outer blanks are part of the password. The confirmation without them must count as a
  // mismatch, which would go unnoticed if the form trimmed both values.
  await field(page, 'Password').fill(' two blanks ');
  await field(page, 'Confirm password').fill('two blanks');
  await press(page, 'Register');
  await expect(page.getByText('The passwords do not match.')).toBeVisible();
  await field(page, 'Confirm password').fill(' two blanks ');
  // The page's HTML contains attributes but not what a user has typed, so this fails if the app
  // copies the password into its markup. Searching without the outer blanks finds both variants.
  expect(await page.content()).not.toContain('two blanks');
  await press(page, 'Register');
  await expect(page.getByText('Welcome, ines! Your account is ready.')).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  // In an address, a blank would appear as %20 or +, so the search is for a single word of the
  // password.
  expect(page.url()).not.toContain('blanks');

  await signOut(page);
  await page.goto('/?authMode=login');
  // Two things differ from the registration: the name is in capitals and the password lacks its
  // blanks. The second attempt changes just the password and succeeds, which shows that case
  // doesn't matter in the name but blanks do in the password.
  await logIn(page, 'INES', 'two blanks');
  await expect(page.getByText('The username or password is incorrect.')).toBeVisible();
  await expect(field(page, 'Email or username')).toHaveValue('INES');
  await field(page, 'Password').fill(' two blanks ');
  await press(page, 'Login');
  await expect(page.getByText('Welcome back, ines!')).toBeVisible();
});

test('asks for the second factor after the password', async ({ page, server }) => {
  const otto = await server.member('otto');
  // enrol resolves to a function, so a code is made at the moment it is needed and not at the
  // start of the test.
  const code = await enrol(server, otto);

  await page.goto('/?authMode=login');
  await logIn(page, 'otto', otto.password);
  await expect(page.getByText("Confirm that it's you.")).toBeVisible();
  await expect(field(page, 'Enter code')).toBeFocused();
  await page.keyboard.type('000000');
  await press(page, 'Verify');
  await expect(page.getByText('This code is incorrect.')).toBeVisible();
  // The refused digits must be gone, so that a user can type the next code without deleting them
  // first.
  await expect(field(page, 'Enter code')).toHaveValue('');
  await expectAccessible(page);
  await field(page, 'Enter code').fill(code(1));
  await page.keyboard.press('Enter');
  await expect(page.getByText('Welcome back, otto!')).toBeVisible();
});

test('accepts a passkey as the second factor, also after a dismissed passkey prompt', async ({ page, server }) => {
  const { token, password: currentPassword } = await server.member('pia');
  // The virtual authenticator is controlled through the DevTools protocol, which ties this test to
  // Chromium.
  const browser = await page.context().newCDPSession(page);
  await browser.send('WebAuthn.enable');
  const options = {
    protocol: 'ctap2',
    transport: 'internal',
    hasResidentKey: true,
    hasUserVerification: true,
  } as const;
  // With automatic presence, the authenticator answers prompts without a touch. The id is kept
  // because the test later changes whether user verification succeeds.
  const { authenticatorId } = await browser.send('WebAuthn.addVirtualAuthenticator', {
    options: { ...options, isUserVerified: true, automaticPresenceSimulation: true },
  });
  // A passkey is bound to the site that creates it, so the page must be on the app's origin before
  // the browser is asked for one.
  await page.goto('/?authMode=login');
  const headers = { Origin: server.url };
  // Registration takes two calls in this order: "options" gets the challenge, and "verify" hands
  // in what the authenticator made of it. Both send the current password along.
  const register = (step: string, body: object) =>
    server.call(`auth/mfa/passkey/register/${step}`, { token, headers, body: { currentPassword, ...body } });
  // Binary buffers don't survive the trip between the test and the page, so the options go in as
  // JSON and are parsed there, and the new credential comes back through toJSON.
  const response = await page.evaluate(
    async json => {
      const publicKey = PublicKeyCredential.parseCreationOptionsFromJSON(json);
      return ((await navigator.credentials.create({ publicKey })) as PublicKeyCredential).toJSON();
    },
    (await register('options', {})).body.data,
  );
  expect((await register('verify', { response, name: 'Key' })).status).toBe(200);

  await logIn(page, 'pia', currentPassword);
  // The authenticator stays connected throughout. What changes is the outcome of user
  // verification, and false makes the prompt fail as if the user had not confirmed it.
  const simulate = (isPresent: boolean) =>
    browser.send('WebAuthn.setUserVerified', { authenticatorId, isUserVerified: isPresent });
  await simulate(false);
  await press(page, 'Use a passkey');
  await expect(page.getByText('The passkey was not used.')).toBeVisible();
  await simulate(true);
  // The same button must work again without a reload or a new password entry.
  await press(page, 'Use a passkey');
  await expect(page.getByText('Welcome back, pia!')).toBeVisible();
});

test('asks users to wait after too many wrong passwords', async ({ page }) => {
  await page.goto('/?authMode=login');
  // This test creates no account of that name, so the limit has to apply to unknown names as well.
  await logIn(page, 'victim', 'guess');
  // On a slow machine, the rate limit may allow another attempt in between, so this is repeated.
  await expect(async () => {
    // The click is part of the repeated block, so a round that merely gets "incorrect" leads to
    // another attempt. The short timeout below ends such a round after a second instead of waiting
    // for the default time.
    await page.getByRole('button', { name: 'Login', exact: true }).click();
    await expect(page.getByText(/Too many attempts. Please try again in \d+ (seconds|minutes)/)).toBeVisible({
      timeout: 1000,
    });
  }).toPass();
  // The button must not lose the focus while the request runs, or keyboard users would have to
  // find their way back to it.
  await expect(page.getByRole('button', { name: 'Login', exact: true })).toBeFocused();
});

test('sets a new password with an e-mailed code', async ({ page, server }) => {
  const { email } = await server.member('vera');
  await page.goto('/?authMode=login');
  await field(page, 'Email or username').fill(email);
  await press(page, 'Forgot password?');
  await expect(field(page, 'Email')).toHaveValue(email);
  await press(page, 'Send Code');
  // Waiting for the address also ensures that the request for the code has been answered before
  // the mail is read.
  await expect(page).toHaveURL(/\/resetPassword\?email=/);
  await expectAccessible(page);
  // This mail holds more than the code, so only the part before the first blank is used. The
  // registration mail is typed as a whole.
  const [code] = (await mailed(server, email)).split(' ');
  await field(page, 'Code').fill(code);
  await field(page, 'New password').fill('a new one');
  await field(page, 'Confirm new password').fill('a new one');
  await press(page, 'Save Password');
  await expect(page.getByText('Your password was changed. You can log in now.')).toBeVisible();
  await page.goto('/?authMode=login');
  // The message alone would not prove that the password was stored, so the test logs in with it.
  await logIn(page, email, 'a new one');
  await expect(page.getByText('Welcome back, vera!')).toBeVisible();
});

test('keeps a guest signed in while the server and the identity service are unavailable', async ({ page, server }) => {
  await signInAsGuest(page, server);
  // This fault ends after two requests, while the route below stays for the rest of the test. The
  // account must therefore load without help from the identity service.
  await server.call('/control/faults', { body: { path: 'auth/profile', status: 503, times: 2 } });
  const service = '**/identitytoolkit.googleapis.com/**';
  const unavailable = { status: 503, json: { error: { code: 503, message: 'UNAVAILABLE' } } };
  await page.route(service, route => route.fulfill(unavailable));
  await page.goto('/?authMode=login');
  await expect(page.getByText('Your account could not be loaded yet. We keep trying.')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Dova: 100' })).toBeVisible();
  // Text is matched in part, so this shorter sentence also covers the longer message above. Once
  // the balance is there, no form of the notice may remain.
  await expect(page.getByText('Your account could not be loaded yet.')).toHaveCount(0);

  await expect(page.getByText(/nothing leads back to them/)).toBeVisible();
  await press(page, 'Sign in instead');
  await expect(field(page, 'Email or username')).toBeVisible();
});

test('keeps a guest’s account when the guest links an e-mail address', async ({ page, server }) => {
  const { uid, token } = await signInAsGuest(page, server);
  // Read before linking, because the profile's _id is compared with the one found after a fresh
  // login.
  const guest = (await server.call('auth/profile', { token })).body.data;
  await page.goto('/account');
  await press(page, 'Link with Email/password');
  await press(page, 'Bind with email');
  const email = 'guest@example.com';
  await field(page, 'Email').fill(email);
  await press(page, 'Send');
  // The button changes to "Resend" once the code has been sent, so the mail can be read from here
  // on.
  await expect(page.getByRole('button', { name: 'Resend' })).toBeVisible();
  await field(page, 'Verification code').fill(await mailed(server, email));
  await field(page, 'Password').fill('keep it all');
  await field(page, 'Confirm password').fill('keep it all');
  await expectAccessible(page);
  await press(page, 'Link Account');
  await expect(page.getByText('Account linked. Your progress is saved.')).toBeVisible();

  // A login from scratch shows which account the address now leads to: the server's token is
  // exchanged for an identity token, and that one fetches the profile.
  const again = await server.call('auth/login', { body: { usernameOrEmail: email, password: 'keep it all' } });
  const path = '/identitytoolkit.googleapis.com/v1/accounts:signInWithCustomToken';
  const { localId, idToken } = (await server.call(path, { body: { token: again.body.data.token } })).body;
  const bound = (await server.call('auth/profile', { token: idToken })).body.data;
  // Both ids must be unchanged and only the anonymous flag may differ. A new account with copied
  // data would fail here.
  expect([localId, bound._id, bound.isAnonymous]).toEqual([uid, guest._id, false]);
});

test('signs in with Google, and shows why a Google sign-in failed', async ({ page, server }) => {
  // A password account with this address must exist first, so that the Google sign-in with the
  // same address runs into a conflict.
  await server.call('auth/sendEmailVerification', { body: { email: 'mika.sato@example.com' } });
  const code = await mailed(server, 'mika.sato@example.com');
  const mika = { username: 'mika', email: 'mika.sato@example.com', password: 'open sesame', code };
  await server.call('auth/register', { body: mika });
  // Picks the account whose button matches, or closes the popup without a choice when given null.
  const choose = async (name: RegExp | null) => {
    // The wait starts before the click, since a popup that opens at once could otherwise be
    // missed.
    const opened = page.waitForEvent('popup');
    await press(page, 'Sign in with Google');
    const popup = await opened;
    if (name) await pressAndClose(popup, popup.getByRole('button', { name }));
    else await popup.close();
    // In test browsers, every page counts as focused, so the focus event is sent manually.
    await page.evaluate(() => window.dispatchEvent(new Event('focus')));
  };

  await page.goto('/?authMode=login');
  await choose(null);
  // Closing the popup is a choice and not an error, so the form becomes usable again and shows no
  // alert.
  await expect(page.getByRole('button', { name: 'Login', exact: true })).toBeEnabled();
  await expect(page.getByRole('alert')).toHaveCount(0);
  await choose(/Mika/);
  await expect(page.getByText(/Could not sign in with Google: An account with this address exists/)).toBeVisible();
  await choose(/Ada/);
  await expect(page.getByText('Signed in with Google.')).toBeVisible();
  // Ada also has an account in the sister edition of this application, so an import is offered.
  await press(page, 'Maybe later');
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

const unlinkButton = (page: Page) => page.getByRole('button', { name: /^Unlink Google: / });

/** For addresses outside the sample accounts, the user must enter a code from an e-mail. */
async function nameAddress(popup: Page, server: TestServer, address: string) {
  // The same button submits the address and later the code. A locator looks up its element on each
  // use, so it also fits the second step.
  const go = popup.getByRole('button', { name: 'Continue' });
  const code = popup.getByLabel('The code that was sent there');
  await popup.getByLabel(/^(?:Another|Your) address/).fill(address);
  await go.click();
  // The focus shows that the second step is open, and thus that the mail can be read.
  await expect(code).toBeFocused();
  await code.fill(await mailed(server, address));
  await pressAndClose(popup, go);
}

/**
 * Returns once the popup is done, but the link isn't complete then: the app still asks for the
 * password or the second factor, which the caller has to enter.
 */
async function linkGoogle(page: Page, server: TestServer, address: string) {
  await page.goto('/account');
  const opened = page.waitForEvent('popup');
  await press(page, 'Link with Google');
  const popup = await opened;
  await nameAddress(popup, server, address);
}

/**
 * Waits for the linked address before leaving the page, because navigating earlier could cut off
 * the request that links it.
 */
async function unlinkGoogle(page: Page, address: string) {
  await expect(page.getByRole('button', { name: `Google: ${address}` })).toBeVisible();
  await page.goto('/account/unlink');
  await unlinkButton(page).click();
}

test('links and unlinks Google after the user has entered the password', async ({ page, server }) => {
  const { password } = await signIn(page, server, 'rosa');
  await linkGoogle(page, server, 'rosa@gmail.example');
  await expect(field(page, 'Confirm Your Password')).toBeFocused();
  await page.keyboard.type('a guess');
  await press(page, 'Confirm');
  await expect(page.getByText('This password is incorrect.')).toBeVisible();
  await expectAccessible(page);
  // Nothing is clicked or cleared here, so the field must have been emptied and focused after the
  // wrong password. Otherwise the text would be appended to "a guess" or go nowhere.
  await page.keyboard.type(password);
  await page.keyboard.press('Enter');
  await unlinkGoogle(page, 'rosa@gmail.example');
  await expect(field(page, 'Confirm Your Password')).toBeFocused();
  await page.keyboard.type(password);
  await page.keyboard.press('Enter');
  await expect(page.getByText('Google unlinked.')).toBeVisible();
  await expect(unlinkButton(page)).toHaveCount(0);
});

test('links and unlinks Google after the user has entered the second factor', async ({ page, server }) => {
  // The sign-in comes before the enrolment, so this session began without a second factor and the
  // prompts below belong to linking and unlinking.
  const code = await enrol(server, await signIn(page, server, 'sol'));
  await linkGoogle(page, server, 'sol@gmail.example');
  await field(page, 'Enter code').fill(code());
  await expectAccessible(page);
  await press(page, 'Verify');
  await unlinkGoogle(page, 'sol@gmail.example');
  await field(page, 'Enter code').fill(code(1));
  await press(page, 'Verify');
  await expect(page.getByText('Google unlinked.')).toBeVisible();
  await expect(unlinkButton(page)).toHaveCount(0);
});

test('sets the first password of a Google account after the user has signed in again', async ({ page, server }) => {
  // Keeps the real clock, because Date.now is replaced further down and has to be restored.
  const { now } = Date;
  const choose = async (name: string) => {
    const opened = page.waitForEvent('popup');
    await press(page, name);
    const popup = await opened;
    // Restored while the popup is open, so the new sign-in gets the real time and counts as
    // recent. During the first call the clock is still unchanged, and this has no effect.
    Date.now = now;
    await nameAddress(popup, server, 'tove@gmail.example');
  };
  await page.goto('/?authMode=login');
  await choose('Sign in with Google');
  await press(page, 'Maybe later');
  await page.goto('/account');
  await field(page, 'Password').fill('open sesame');
  await field(page, 'Confirm password').fill('open sesame');
  // The server runs in this process, so for the server, the sign-in is now an hour old.
  Date.now = () => now() + 3600_000;
  // The password was entered before this popup opens and isn't entered again, so the form must
  // keep it through the new sign-in.
  await choose('Link with Email/password');
  await expect(page.getByRole('button', { name: 'Link with Email/password' })).toBeDisabled();
  const login = { usernameOrEmail: 'tove@gmail.example', password: 'open sesame' };
  expect((await server.call('auth/login', { body: login })).status).toBe(200);
});

test('a sign-in link asks for confirmation before it signs in', async ({ page, server }) => {
  const { username, password } = await server.member('sender');
  const { token } = (await server.call('auth/login', { body: { usernameOrEmail: username, password } })).body.data;
  const question = page.getByText('This link signs you in to an account. Did you ask for it?');
  await page.goto(`/profile?token=${token}`);
  await expect(question).toBeVisible();
  await press(page, 'Cancel');
  await expect(question).toBeHidden();
  // After the refusal, the name must not appear, which shows that opening the link alone signed
  // nobody in.
  await expect(page.getByText(username)).toHaveCount(0);
  // The same token is used again, so cancelling must not use it up.
  await page.goto(`/profile?token=${token}`);
  await press(page, 'Confirm');
  await expect(page.getByText(username).first()).toBeVisible();
});
