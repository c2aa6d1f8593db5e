/*
 * Clicks each tab from the home page and expects its address; Home comes last, so that its click
 * has to leave another page.
 */
import { expect, test } from './fixtures';

test('opens signed out, and every tab leads somewhere', async ({ page }) => {
  await page.goto('/');
  await expect(page).toHaveTitle(/VESKARA/);
  for (const [name, path] of [
    ['Explore', '/explore'],
    ['Creation', '/creation'],
    ['Chats', '/chats'],
    ['Profile', '/profile'],
    ['Home', '/'],
  ] as const) {
    await page.getByRole('tablist').getByLabel(name, { exact: true }).click();
    await expect(page).toHaveURL(path);
  }
});
