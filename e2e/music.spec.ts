/*
 * Drives the music pages in a browser, first through playing, saving and going back, then through
 * a late response and a failed search. Faults are set by control calls to the test server just
 * before the step that should meet them, so their place among the clicks matters. The helpers
 * return locators, which look the element up again at each use and therefore survive a change of
 * page.
 */
import type { Page } from '@playwright/test';
import { expect, expectAccessible, test } from './fixtures';
import { signIn } from './people';

/**
 * A string must match the whole name, since otherwise "Save" would also find "Saved". For a
 * pattern, exact has no effect.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: typeof name === 'string' });
/**
 * The name of such a link starts with the title and a comma. The title goes into the pattern
 * unescaped, so a title with special characters would need escaping.
 */
const card = (page: Page, name: string) => page.getByRole('link', { name: new RegExp(`^${name}, `) }).first();

test('plays and saves an album, and leads back from an artist’s page to the music page', async ({ page, server }) => {
  await signIn(page, server, 'listener');
  await page.setViewportSize({ width: 390, height: 844 });
  await page.goto('/');
  // A double click must not select text on the page that the first click opens.
  await button(page, 'Music').dblclick();
  await expect(card(page, 'Getaway Music')).toBeVisible();
  // A selection turned into a string is its text, so an empty string means that nothing is
  // selected.
  expect(await page.evaluate(() => String(getSelection()))).toBe('');
  await card(page, 'Getaway Music').click();
  await button(page, 'Play: Getaway Music').click();
  await expect(button(page, 'Pause: Getaway Music')).toBeVisible();
  await button(page, /Up the Old Iron inkwell/).click();
  await expect(button(page, /Up the Old Iron inkwell/)).toHaveAttribute('aria-current', 'true');
  await button(page, 'Save').click();
  await expect(button(page, 'Saved')).toBeVisible();
  await expectAccessible(page);

  await button(page, 'Home').click();
  await card(page, 'Small Hours').click();
  await page.getByRole('link', { name: 'pennyblack', exact: true }).click();
  await expect(page.getByRole('heading', { name: 'Top tracks' })).toBeVisible();
  await expectAccessible(page);
  await page.goBack();
  await expect(page).toHaveURL(/\/music(\?section=home)?$/);

  await button(page, 'Library').click();
  await expect(page.getByRole('heading', { name: 'Saved albums' })).toBeVisible();
  await expect(card(page, 'Getaway Music')).toBeVisible();
});

test('shows the songs of the tab that was chosen last despite a late response, and can retry a search', async ({
  page,
  server,
}) => {
  await page.goto('/music/genre/all');
  // Only the first songs are compared, because the rest renders later.
  const songs = async () => (await page.getByRole('button', { name: /▶/ }).allTextContents()).slice(0, 8);
  // Waiting for a filled list keeps the later comparison from passing on two empty lists.
  await expect.poll(async () => (await songs()).length).toBeGreaterThan(3);
  const hot = await songs();
  // The single delay is meant for the New tab, so that its songs arrive after Hot has been chosen
  // again.
  const slow = { path: 'music/tracks/discover', delay: 900, times: 1 };
  await server.call('/control/faults', { body: slow });
  await page.getByRole('tab', { name: 'New' }).click();
  await page.getByRole('tab', { name: 'Hot' }).click();
  await expect.poll(songs).toEqual(hot);
  // The wait outlasts the delay of 900 ms. Without it, the test could end before the late response
  // had a chance to replace the songs.
  await page.waitForTimeout(1200);
  expect(await songs()).toEqual(hot);

  // No number of times is given, and the Retry below expects real results, so this fault must end
  // after one request.
  await server.call('/control/faults', {
    body: { path: 'music/search', status: 500, body: { message: 'Out of tune' } },
  });
  await page.goto('/music?section=search');
  await page.getByRole('textbox').fill('rain');
  await expect(page.getByText('Out of tune')).toBeVisible();
  await button(page, 'Retry').click();
  await expect(button(page, /^Rain in the Courtyard/)).toBeVisible();
  await page.getByRole('textbox').fill('qqqq');
  await expect(page.getByText('Nothing found for “qqqq”')).toBeVisible();
});
