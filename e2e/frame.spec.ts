/*
 * Exercises the frame around the screens: navigation, sidebar, back button, page header and the
 * messages shown when script files cannot be loaded. Window size decides which navigation appears,
 * so most tests set it before the first page.goto. The last two tests intercept requests for
 * script files, and they do so only after the first screen is visible, because that screen needs
 * such files itself. One of them breaks the connection and the other answers 404, and each must
 * lead to its own message and its own way out.
 */
import { createSampleId } from '../world/ids';
import { expect, test } from './fixtures';
import { signIn } from './people';

const windows = {
  phone: { width: 390, height: 844 },
  tablet: { width: 820, height: 1180 },
  desktop: { width: 1440, height: 900 },
};

// Registers one test per window size while the file is being loaded, so a failure names the size
// in which it happened.
for (const [name, viewport] of Object.entries(windows)) {
  test(`each main screen opens with one press on a ${name}`, async ({ page }) => {
    await page.setViewportSize(viewport);
    await page.goto('/');
    await expect(page).toHaveTitle(/VESKARA/);
    // Home comes last because the test starts on '/'. As the first entry, it would pass even if
    // the press did nothing.
    for (const [tab, path] of [
      ['Explore', '/explore'],
      ['Creation', '/creation'],
      ['Chats', '/chats'],
      ['Profile', '/profile'],
      ['Home', '/'],
    ] as const) {
      await page.getByRole('navigation').getByLabel(tab, { exact: true }).click();
      // A string is compared with the whole address after the base URL is added, so '/chats' would
      // not accept '/chats/123'.
      await expect(page).toHaveURL(path);
      // The explore page asks new users for an audience.
      if (tab === 'Explore') await page.getByRole('button', { name: 'Confirm' }).click();
    }
  });
}

test('the sidebar can be collapsed by keyboard, and stays collapsed after a reload', async ({ page }) => {
  await page.setViewportSize(windows.desktop);
  await page.goto('/');
  // The button is focused rather than clicked, so that Enter alone has to operate it.
  await page.getByRole('button', { name: 'Collapse sidebar' }).focus();
  await page.keyboard.press('Enter');
  await expect(page.getByRole('button', { name: 'Expand sidebar' })).toBeVisible();
  // The toggle must keep the focus after collapsing: Explore is expected exactly two Tab stops
  // after it. A new control between them breaks this step.
  await page.keyboard.press('Tab');
  await page.keyboard.press('Tab');
  await page.keyboard.press('Enter');
  await expect(page).toHaveURL('/explore');
  // A reload discards everything held in the page's memory, so the collapsed state has to come
  // from storage that outlives it.
  await page.reload();
  await expect(page.getByRole('button', { name: 'Expand sidebar' })).toBeVisible();
});

test('the back button leads to the home page from a page that was opened by its URL', async ({ page }) => {
  // Opening the address directly leaves no earlier page of the application in the history, so Back
  // needs a destination of its own.
  await page.goto('/account/creatorSettings');
  await page.getByRole('button', { name: 'Back', exact: true }).click();
  await expect(page).toHaveURL('/');
});

test('the sidebar offers to install the application when the browser allows it, until the offer is used', async ({
  page,
}) => {
  await page.setViewportSize(windows.desktop);
  await page.goto('/');
  const invitation = page.getByRole('button', { name: /Install the app/ });
  // The sidebar must be there before the next check, because a count of 0 would also be true of a
  // page that has not rendered yet.
  await expect(page.getByRole('link', { name: 'Explore' })).toBeVisible();
  await expect(invitation).toHaveCount(0);
  // Browsers send this event on their own terms, so the test builds one from a plain Event and
  // adds the two members that belong to an install offer.
  await page.evaluate(() => {
    const offer = Object.assign(new Event('beforeinstallprompt'), {
      prompt: async () => {},
      userChoice: Promise.resolve({ outcome: 'dismissed' }),
    });
    window.dispatchEvent(offer);
  });
  await invitation.click();
  // The simulated answer is 'dismissed', yet the button must disappear: an offer is used up once
  // it has been shown, whatever the user chose.
  await expect(invitation).toHaveCount(0);
});

test('detail pages have a search field, navigation links and notifications that work', async ({ page, server }) => {
  await signIn(page, server, 'nell');
  await page.setViewportSize(windows.desktop);
  const address = `/storylines/${createSampleId('storyline', 'orrin-deep')}`;
  await page.goto(address);
  const search = page.getByRole('textbox', { name: /Search/ });
  // A search term of spaces only must not navigate. The next one, ' dragons ', must arrive in the
  // address without its outer spaces.
  await search.fill('  ');
  await search.press('Enter');
  await expect(page).toHaveURL(address);
  await search.fill(' dragons ');
  await search.press('Enter');
  await expect(page).toHaveURL('/explore?searchTerm=dragons');
  await page.goBack();
  await page.setViewportSize({ width: 768, height: 1024 });
  for (const name of ['Explore', 'Creation', 'Chats', 'Profile']) {
    // A trial click performs the usual checks (visible, stable, not covered) without clicking, so
    // all four links can be tested without leaving the page.
    await page.getByRole('link', { name, exact: true }).click({ trial: true });
  }
  await page.getByRole('button', { name: 'Notifications' }).click();
  await expect(page.getByRole('dialog', { name: 'Notifications' })).toBeVisible();
});

test('a page whose code fails to load shows an error, and opens after a retry', async ({ page }) => {
  await page.setViewportSize(windows.phone);
  await page.goto('/profile');
  const help = page.getByRole('button', { name: 'Help Center' });
  // The profile page must have its own code before requests are blocked. Otherwise the first
  // screen would fail instead of the one behind the button.
  await expect(help).toBeVisible();
  const code = '**/_expo/static/js/**';
  // An aborted request looks like a lost connection to the page, whereas the 404 in the next test
  // means that the server no longer has the file.
  await page.route(code, route => route.abort());
  await help.click();
  await expect(page.getByText('There is no connection. Please try again.')).toBeVisible();
  // Blocking has to end before Retry is pressed, or the second attempt would fail as well.
  await page.unroute(code);
  await page.getByRole('button', { name: 'Retry' }).click();
  await expect(page.getByText('How can we help you?')).toBeVisible();
});

test('if the code of the sign-in dialog is gone after an update, the user can load the newer version', async ({
  page,
}) => {
  await page.setViewportSize({ width: 820, height: 1180 });
  await page.goto('/');
  const bell = page.getByRole('button', { name: 'Notifications' });
  await expect(bell).toBeVisible();
  const code = '**/_expo/static/js/**';
  let asked = 0;
  await page.route(code, route => {
    asked += 1;
    return route.fulfill({ status: 404 });
  });
  await bell.click();
  await expect(page.getByText(/^There is a newer version/)).toBeVisible();
  // Waits until the page sends no more requests: it requests each missing file only twice.
  await expect(async () => {
    // The block passes only if the count stays the same for four seconds. With 3 requests before
    // and 5 after, it fails and runs again; with 5 and 5, it ends.
    const before = asked;
    await page.waitForTimeout(4000);
    expect(asked).toBe(before);
  }).toPass({ timeout: 30_000 });
  // Cancelling must not use up the offer: the next press on the bell has to show it again.
  await page.getByRole('button', { name: 'Cancel' }).click();
  await bell.click();
  await expect(page.getByText(/^There is a newer version/)).toBeVisible();
  await page.unroute(code);
  // The wait for the load event starts together with the click, because a wait started afterwards
  // could miss it. The event also proves that the whole document was loaded anew.
  await Promise.all([page.waitForEvent('load'), page.getByRole('button', { name: 'Load it' }).click()]);
  await bell.click();
  await expect(page.getByText('Sign in to continue your story')).toBeVisible();
});
