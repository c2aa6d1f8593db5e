import { expect, test } from './fixtures';

test('finds stories by what is typed, and shows the lists that other pages ask for', async ({ page, server }) => {
  await page.goto('/explore?type=storyline&category=comedy');
  const stories = page.getByRole('link', { name: /Storylines, by/ });
  await expect(stories.first()).toBeVisible();
  const comedies = await stories.count();
  await page.getByRole('button', { name: 'Remove Comedy' }).click();
  await expect.poll(() => stories.count()).toBeGreaterThan(comedies);

  const field = page.getByRole('textbox');
  await field.pressSequentially('dragon');
  await expect(stories).toHaveCount(1);
  await expect(field).toBeFocused();
  await expect(page).toHaveURL(/searchTerm=dragon/);

  await server.call('/control/faults', { body: { path: 'search', status: 500, body: { message: 'Out of order' } } });
  await field.fill('lamp');
  await page.getByRole('button', { name: 'Retry' }).click();
  await expect(stories.first()).toBeVisible();
});
