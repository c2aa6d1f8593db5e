/*
 * Checks how notifications reach a signed-in user, where their links lead, and how they share the
 * screen with error messages and sheets. One test lets a second user cause the notification by a
 * like, while the others have the server send one through a control call. The receiving page must
 * be open and signed in before that happens, because the tests look for the banner that appears on
 * it live.
 */
import { fault } from './chats';
import { expect, test } from './fixtures';
import { playUndisturbed, signIn } from './people';

test('notifies an author at once about a like, and links to the story', async ({ page, browser, server }) => {
  // A context has its own cookies and storage, so the author and the reader can be signed in at
  // the same time. The test opened it itself and closes it at the end.
  const away = await browser.newContext({ baseURL: server.url, viewport: { width: 390, height: 844 } });
  const theirs = await away.newPage();
  await playUndisturbed(theirs);
  const { token } = await signIn(theirs, server, 'ada');
  const { _id: _userId } = (await server.call('auth/profile', { token })).body.data;
  // The story belongs to the user who is signed in on the other page, so the like concerns her.
  // Its id is 24 times the letter a, which the address pattern a{24} matches below.
  const story = { _id: 'a'.repeat(24), _userId, title: 'The Salt Road', visibility: 'public', status: 'approved' };
  await server.call('/control/records', { body: { collection: 'storylines', row: story } });
  await theirs.goto('/');
  // The exact name also shows that nothing is unread yet, as the bell's name gains a count later.
  // Waiting here makes sure that the author's page is up before the like is given.
  await expect(theirs.getByRole('button', { name: 'Notifications', exact: true })).toBeVisible();

  await playUndisturbed(page);
  await signIn(page, server, 'bo');
  await page.goto(`/storylines/${story._id}`);
  await page.getByRole('button', { name: /^Like/ }).first().click();

  // The pattern allows for digits after the name, because the username is longer than the name
  // passed to signIn.
  const banner = theirs.getByRole('status').getByRole('button', { name: /@bo\d+ likes The Salt Road/ });
  await expect(banner).toBeVisible();
  const bell = theirs.getByRole('button', { name: 'Notifications, 1 unread' });
  await expect(bell).toBeVisible();
  await banner.click();
  await expect(theirs).toHaveURL(/\/storylines\/a{24}$/);
  await expect(banner).toBeHidden();

  await theirs.goto('/');
  // The bell's locator still asks for one unread, so opening the story from the banner must not
  // have marked the notification as read.
  await bell.click();
  await theirs.getByRole('button', { name: /@bo\d+ likes The Salt Road.*Unread/ }).click();
  await expect(theirs).toHaveURL(/\/storylines\/a{24}$/);
  await theirs.goBack();
  // A name that ends in "ago" no longer has the "Unread" that it had before the click, so opening
  // it from the list has marked it as read.
  await expect(theirs.getByRole('button', { name: /@bo\d+ likes The Salt Road.*ago$/ })).toBeVisible();
  await away.close();
});

test('an error message appears below a visible notification instead of on it', async ({ page, server }) => {
  await page.setViewportSize({ width: 390, height: 844 });
  await playUndisturbed(page);
  const { username } = await signIn(page, server, 'eve');
  await page.goto('/profile');
  await page.getByRole('button', { name: 'Notification Settings' }).click();
  const category = page.getByRole('dialog', { name: 'Notification Settings' }).getByRole('switch').first();
  await expect(category).toBeVisible();
  const notice = { category: 'like', type: 'social', title: 'Bo likes it', body: 'All of it', data: { link: '/help' } };
  await server.call('/control/notices', { body: { username, notice } });
  const banner = page.getByRole('status').filter({ hasText: 'Bo likes it' });
  await expect(banner).toBeVisible();
  // The fault covers every path below notifications, so it is set only after the settings have
  // loaded and the banner is visible. Earlier, it could break those steps instead of the change of
  // the switch.
  await fault(server, 'notifications/*', { status: 500, times: 5, body: { message: 'Not now.' } });
  await category.click();
  // The filter passes over alert elements that hold no text.
  const told = page.getByRole('alert').filter({ hasText: /./ }).first();
  await expect(told).toBeVisible();
  // A bounding box is null for an element that isn't visible, so both elements are awaited first.
  const [above, below] = [(await banner.boundingBox())!, (await told.boundingBox())!];
  // The top of the error must not lie above the bottom of the banner. With a banner at 10 that is
  // 60 high, the error may start at 70 but not at 69.
  expect(below.y).toBeGreaterThanOrEqual(above.y + above.height);
});

test('a notification can be opened while a sheet is open, and the sheet is open again after going back', async ({
  page,
  server,
}) => {
  await playUndisturbed(page);
  const { username } = await signIn(page, server, 'ida');
  await page.goto('/profile');
  await page.getByRole('button', { name: 'Notification Settings' }).click();
  const sheet = page.getByRole('dialog', { name: 'Notification Settings' });
  await expect(sheet).toBeVisible();
  const notice = { category: 'like', type: 'social', title: 'Bo likes it', body: 'All of it', data: { link: '/help' } };
  await server.call('/control/notices', { body: { username, notice } });
  await page
    .getByRole('status')
    .getByRole('button', { name: /Bo likes it/ })
    .click();
  await expect(page).toHaveURL('/help');
  // Opening the link must put the sheet away, and going back must restore it along with the
  // address of the profile.
  await expect(sheet).toBeHidden();
  await page.goBack();
  await expect(page).toHaveURL('/profile');
  await expect(sheet).toBeVisible();
});
