import { expect, test } from './fixtures';

test('a shared address, with its language and its ending, leads to the page', async ({ page }) => {
  await page.goto('/ja/storylines/1.html?utm_source=news');
  await expect(page.getByRole('heading').first()).toBeVisible();
  await expect(page).toHaveURL('/storylines/1?utm_source=news');
});

for (const [address, why] of [
  ['/ads', 'this edition does not have'],
  ['/no/such/page', 'nobody has'],
]) {
  test(`a page that ${why} leads home`, async ({ page }) => {
    await page.goto(address!);
    await expect(page).toHaveURL('/');
    await expect(page.getByLabel('Explore', { exact: true }).first()).toBeVisible();
  });
}

test('neither late fonts nor unreadable settings keep the first screen away', async ({ page }) => {
  await page.addInitScript(() => localStorage.setItem('persist:root', '{"setting":'));
  await page.route('**/*.ttf', () => {});
  await page.goto('/', { waitUntil: 'commit' });
  await expect(page.getByLabel('Explore', { exact: true }).first()).toBeVisible();
});

test('an error that nobody caught leaves a way back to the page; a harmless one changes nothing', async ({
  page,
  pageErrors,
}) => {
  const fail = (message: string) =>
    page.evaluate(text => {
      setTimeout(() => {
        throw new Error(text);
      });
    }, message);
  await page.goto('/explore');
  await expect(page.getByLabel('Explore', { exact: true }).first()).toBeVisible();

  await fail('ResizeObserver loop completed with undelivered notifications.');
  await expect.poll(() => pageErrors.length).toBe(1);
  await expect(page.getByLabel('Explore', { exact: true }).first()).toBeVisible();

  await fail('The lantern went out');
  await expect(page.getByText('Crashed on: /explore')).toBeVisible();
  await expect(page.getByText('The lantern went out').first()).toBeVisible();
  await page.getByRole('button', { name: 'Reload App' }).click();
  await expect(page.getByLabel('Explore', { exact: true }).first()).toBeVisible();
  await expect(page).toHaveURL('/explore');
  pageErrors.length = 0;
});
