/*
 * Tests the profile and account settings in a phone-sized window: picture, bio, username,
 * preferences, password and deletion. Changes are made through the page as a user would make them,
 * and several are then confirmed by asking the server directly, so that a page which only looks
 * right doesn't pass. Some requests are refused once on purpose, to show that the message appears
 * and that the same action works when repeated.
 */
import type { Page } from '@playwright/test';
import { expect, expectAccessible, test } from './fixtures';
import { playUndisturbed, signIn, signInAsGuest } from './people';

// Applies to all tests in this file. The last one sets a wider window itself before it opens the
// page.
test.use({ viewport: { width: 390, height: 844 } });

/**
 * A string matches any part of the name and ignores case, so several buttons can match. The last
 * one is taken, which prefers a button that comes later in the document, such as one in a dialog
 * added after the page's content.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last();
const field = (page: Page, label: string) => page.getByRole('textbox', { name: label, exact: true });

const SINGLE_PIXEL_PNG =
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==';

test('a user can change the profile picture, bio, username and content preferences', async ({ page, server }) => {
  const { token, username } = await signIn(page, server, 'ada');
  await playUndisturbed(page);
  // Refuses only the next matching request. It has to be called before the action that should
  // fail, and the attempt after that reaches the server normally.
  const refuse = (method: string, message: string, path = 'auth/profile') =>
    server.call('/control/faults', { body: { path, method, times: 1, status: 400, body: { message } } });
  const own = async () => (await server.call('auth/profile', { token })).body.data;
  await page.goto('/profile');
  await expect(page.getByRole('heading', { name: username })).toBeVisible();
  await expectAccessible(page);

  const photo = { name: 'me.png', mimeType: 'image/png', buffer: Buffer.from(SINGLE_PIXEL_PNG, 'base64') };
  const upload = async () => {
    // The listener has to exist before the click, or the file chooser could open unnoticed. The
    // promise is awaited only after the click, because awaiting it earlier would block the click
    // that fulfils it.
    const chooser = page.waitForEvent('filechooser');
    await button(page, 'Upload a photo').click();
    await (await chooser).setFiles(photo);
  };
  await button(page, 'Change profile picture').click();
  await refuse('PUT', 'This picture is not welcome.');
  await upload();
  await expect(page.getByText(/This picture is not welcome/)).toBeVisible();
  // The single refusal has been used up, so the same file is now accepted.
  await upload();
  await expect(page.getByText('Avatar updated')).toBeVisible();
  expect((await own()).cover.url).toMatch(/^http/);
  await expect(button(page, 'Upload a photo')).toHaveCount(0);

  await button(page, 'Open settings menu').click();
  await page.getByRole('menuitem', { name: 'Account Settings' }).click();
  await button(page, /^Bio/).click();
  await field(page, 'Bio').fill('Reads at night.');
  await refuse('PUT', 'The pen is dry.');
  await button(page, 'Save').click();
  await expect(page.getByText(/The pen is dry/)).toBeVisible();
  // The refused text has to stay in the field, as the next step presses Save again without filling
  // it in.
  await expect(field(page, 'Bio')).toHaveValue('Reads at night.');
  await button(page, 'Save').click();
  await expect(page.getByText('Bio updated')).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);

  await button(page, `Username ${username}`).click();
  await field(page, 'Username').fill('Ada of Orrin');
  await button(page, 'Save').click();
  await expect(button(page, 'Username ada of orrin')).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('heading', { name: 'ada of orrin' })).toBeVisible();
  await expect(page.getByText('Reads at night.')).toBeVisible();

  const mature = page.getByRole('switch', { name: 'Mature Content' });
  await mature.click();
  await button(page, 'Confirm').click();
  await expect(mature).toBeChecked();
  // Reads the setting from the server, because the switch could be on in the page without having
  // been saved.
  expect((await own()).nsfw).toBe(true);

  await button(page, /^Content Preferences/).click();
  await button(page, 'Settings').click();
  await button(page, 'Manage categories & tags').click();
  // Ticks a single category in a dialog. The 1 must then be shown on both pages on the way back,
  // first beside the categories and then beside the content preferences.
  await page.getByRole('dialog').getByRole('checkbox').first().click();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await page.goBack();
  await expect(button(page, 'Categories 1')).toBeVisible();
  await page.goBack();
  await expect(button(page, 'Content Preferences 1')).toBeVisible();
});

test('a changed password replaces the old one, and a deleted account can no longer sign in', async ({
  page,
  server,
}) => {
  const { email, password, username } = await signIn(page, server, 'bo');
  await playUndisturbed(page);
  // Tries a password without touching the page and returns only the status, so it can be used
  // while the page is signed in or out.
  const login = async (typed: string) =>
    (await server.call('auth/login', { body: { usernameOrEmail: email, password: typed } })).status;
  await page.goto('/account/setting');
  await button(page, /^Password/).click();
  // Takes only the current password, since the new one is the same in both attempts. The wrong one
  // comes first, so the change must fail once and leave the old password valid for the second
  // call.
  const fill = async (old: string) => {
    await field(page, 'Current password').fill(old);
    await field(page, 'New password').fill('a lantern, lit');
    await field(page, 'Confirm new password').fill('a lantern, lit');
    await button(page, 'Save').click();
  };
  await fill('something else');
  await expect(page.getByText(/This password is incorrect/)).toBeVisible();
  await fill(password);
  await expect(page.getByText(/Password changed/)).toBeVisible();
  await expect(page).toHaveURL('/');
  // Both passwords are tried one after the other: the old one is refused with 400 and the new one
  // accepted with 200. Checking only the new one wouldn't show that the old one has stopped
  // working.
  expect([await login(password), await login('a lantern, lit')]).toEqual([400, 200]);

  // Changing the password has led away from the account page, so the test signs in again through
  // the form before it goes on to the deletion.
  await page.goto('/profile?authMode=login');
  await field(page, 'Email or username').fill(email);
  await field(page, 'Password').fill('a lantern, lit');
  await page.keyboard.press('Enter');
  await expect(page.getByRole('heading', { name: username })).toBeVisible();
  await page.goto('/account/setting');
  await button(page, 'Danger Zone').click();
  await button(page, 'Delete My Account').click();
  await button(page, 'Cancel').click();
  // Cancelling must leave the account as it was, which a successful login proves before the
  // deletion is really confirmed.
  expect(await login('a lantern, lit')).toBe(200);
  await button(page, 'Delete My Account').click();
  await button(page, 'Confirm').click();
  await field(page, 'Confirm Your Password').fill('a lantern, lit');
  await button(page, 'Confirm').click();
  // Waits for the page to leave the settings before trying the login, which could otherwise still
  // succeed while the deletion is under way.
  await expect(page).toHaveURL('/');
  expect(await login('a lantern, lit')).not.toBe(200);
  await page.goto('/profile');
  await expect(button(page, 'Login / Sign up')).toBeVisible();
});

test('a guest can open the account settings with the gear button in a wide window', async ({ page, server }) => {
  await page.setViewportSize({ width: 1440, height: 900 });
  await signInAsGuest(page, server);
  await playUndisturbed(page);
  await page.goto('/profile');
  await button(page, 'Open settings menu').click();
  await expect(page.getByRole('heading', { name: 'Account Settings' })).toBeVisible();
});
