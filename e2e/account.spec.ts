/*
 * Signs in a user, checks the credit on the home page, then has the server create a notification
 * and expects the button's count to follow.
 */
import { expect, test } from './fixtures';
import { signIn } from './people';

test.use({ viewport: { width: 1440, height: 900 } });

test('shows the user’s credit, and updates the number of unread notifications live', async ({ page, server }) => {
  const { username } = await signIn(page, server, 'ada');
  await page.goto('/');
  await expect(page.getByText('1,000', { exact: true }).first()).toBeVisible();
  const notice = { category: 'like', type: 'social', title: 'Bo likes your story', body: 'The Lantern Road' };
  // The page isn't reloaded afterwards, so the new count must reach it while open.
  await server.call('/control/notices', { body: { username, notice } });
  await expect(page.getByRole('button', { name: /Notifications.*1/ })).toBeVisible();
});
