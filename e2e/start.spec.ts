import { expect, test } from './fixtures';

test('opens signed out with its tabs', async ({ page }) => {
  await page.goto('/');
  await expect(page).toHaveTitle(/VESKARA/);
  await expect(page.getByRole('tab')).toHaveCount(5);
});
