/*
 * Covers what happens when the app starts or breaks: unusual addresses, fonts that never arrive,
 * damaged settings, the choice of the heading font by language, and uncaught errors. Most of the
 * setup has to come before the first navigation, because init scripts and routes affect only what
 * loads after them.
 */
import { createSampleId } from '../world/ids';
import { expect, test } from './fixtures';

test('a shared URL with a language prefix and “.html” opens the page', async ({ page }) => {
  // The language prefix and the ending are dropped from the address, while the query stays.
  await page.goto('/ja/storylines/1.html?utm_source=news');
  await expect(page.getByRole('heading').first()).toBeVisible();
  await expect(page).toHaveURL('/storylines/1?utm_source=news');
});

for (const [address, why] of [
  ['/ads', 'belongs to another edition'],
  ['/no/such/page', 'does not exist'],
]) {
  test(`a URL that ${why} opens the home page`, async ({ page }) => {
    await page.goto(address!);
    await expect(page).toHaveURL('/');
    await expect(page.getByLabel('Explore', { exact: true }).first()).toBeVisible();
  });
}

test('the first screen appears even if fonts do not load and the stored settings are unreadable', async ({ page }) => {
  // The stored text is cut off in the middle of an object, so parsing it as JSON throws.
  await page.addInitScript(() => localStorage.setItem('persist:root', '{"setting":'));
  // The handler neither answers nor aborts, so the font requests stay pending. That is why the
  // navigation below waits only for the commit and not for the load event, which pending fonts can
  // hold up.
  await page.route(/\.(ttf|woff2)$/, () => {});
  await page.goto('/', { waitUntil: 'commit' });
  await expect(page.getByLabel('Explore', { exact: true }).first()).toBeVisible();
});

test('headings use Roboto for languages that Poppins does not support, also after a change of language', async ({
  page,
}) => {
  const fetched: string[] = [];
  // Requests for anything else add an empty string, which doesn't disturb the search for a family
  // name.
  page.on('request', request => fetched.push(/(Poppins|Roboto)_/.exec(request.url())?.[1] ?? ''));
  const measureWordWidths = () =>
    page.evaluate(() => {
      const pen = document.createElement('canvas').getContext('2d')!;
      return ['Poppins-Bold', 'Roboto-Bold'].map(family => {
        pen.font = `20px "${family}"`;
        // The text mixes Cyrillic and Vietnamese letters. If both family names lead to the same
        // font, the two widths are equal and a set of them has size 1, otherwise 2.
        return pen.measureText('Сказки Đọc truyện').width;
      });
    });
  // An init script runs on every navigation, so it keeps a language that is already stored and
  // falls back to Russian only at the first start.
  await page.addInitScript(() => localStorage.setItem('@app_language', localStorage.getItem('@app_language') ?? 'ru'));
  await page.goto(`/storylines/${createSampleId('storyline', 'amayadori')}/start`);
  const language = page.getByRole('button', { name: 'Сменить язык' });
  await expect(language).toBeVisible();
  await expect.poll(() => fetched).toContain('Roboto');
  await expect.poll(async () => new Set(await measureWordWidths()).size).toBe(1);
  // This must be checked before the switch to English, which does load Poppins.
  expect(fetched).not.toContain('Poppins');

  await language.click();
  await page.getByRole('radio', { name: 'English' }).click();
  await expect.poll(async () => new Set(await measureWordWidths()).size).toBe(2);
  await expect.poll(() => fetched).toContain('Poppins');
});

test('an uncaught error shows a crash page with a reload button, but a harmless one does not', async ({
  page,
  pageErrors,
}) => {
  const fail = (message: string) =>
    page.evaluate(text => {
      // Thrown from a timer, the error is uncaught in the page. Thrown directly, it would only
      // reject the evaluate call in the test.
      setTimeout(() => {
        throw new Error(text);
      });
    }, message);
  await page.goto('/explore');
  await expect(page.getByLabel('Explore', { exact: true }).first()).toBeVisible();

  await fail('ResizeObserver loop completed with undelivered notifications.');
  // Waiting until the error has been recorded makes sure that the page is checked after the error
  // and not before it.
  await expect.poll(() => pageErrors.length).toBe(1);
  await expect(page.getByLabel('Explore', { exact: true }).first()).toBeVisible();

  await fail('The lantern went out');
  await expect(page.getByText('Crashed on: /explore')).toBeVisible();
  await expect(page.getByText('The lantern went out').first()).toBeVisible();
  await page.getByRole('button', { name: 'Reload App' }).click();
  await expect(page.getByLabel('Explore', { exact: true }).first()).toBeVisible();
  await expect(page).toHaveURL('/explore');
  // Both errors were intended. Setting the length empties the very array that the fixture handed
  // out.
  pageErrors.length = 0;
});
