/*
 * Checks that a song is made in two versions, paid for once and kept through lost connections and
 * reloads. The first test walks through the refusals in order, from a missing genre to a missing
 * balance, before a cut connection has to end in two playable songs. The second reloads in the
 * middle of a generation and expects the form and the result to come back.
 */
import type { Page } from '@playwright/test';
import { expect, expectAccessible, test } from './fixtures';
import { signIn } from './people';

test.use({ viewport: { width: 390, height: 844 } });

/**
 * Locators look up their elements on each use, so one studio object stays valid after a reload.
 */
const studioOf = (page: Page) => ({
  button: (name: string | RegExp) => page.getByRole('button', { name }),
  title: page.getByRole('textbox', { name: /^Song Title/ }),
  prompt: page.getByRole('textbox', { name: /^Music Prompt/ }),
});

test('a song is generated in two versions with the user’s lyrics, even if the connection is lost', async ({
  page,
  server,
}) => {
  const { token } = await signIn(page, server, 'singer');
  const data = async (path: string) => (await server.call(path, { token })).body.data;
  const credit = async () => (await data('auth/profile')).freeBalance;
  const { button, title, prompt } = studioOf(page);
  // Taken before the refused attempt, so the comparison at the end would also notice a charge for
  // that one.
  const before = await credit();

  await page.goto('/creation/generate-music');
  await title.fill('Low Water');
  await button(/^Generate,/).click();
  await expect(page.getByText('Please pick at least one genre')).toBeVisible();
  await page.getByText('Folk', { exact: true }).click();
  await prompt.fill('A short shanty with accordion, 20 seconds');
  await page.getByText('Write your own lyrics').click();
  await page.getByRole('textbox', { name: /^Lyrics/ }).fill('Row her home, the tide is low');

  const refused = { message: 'Too little.', data: { insufficientBalance: true, estimated: 9.6, available: 1 } };
  // The refusal applies to one request, so the next press of the same button reaches the real
  // generation.
  await server.call('/control/faults', { body: { path: 'music/generate', times: 1, status: 402, body: refused } });
  await button(/^Generate,/).click();
  await expect(page.getByText(/ Needed$/)).toBeVisible();
  await button('Close').first().click();
  await expect(title).toHaveValue('Low Water');

  // The response breaks off after the server has accepted the song, so the page has to find the
  // result without sending the order again.
  await server.call('/control/faults', { body: { path: 'music/generate', times: 1, cutAfter: 1 } });
  await button(/^Generate,/).click();
  await expect(button('Play: Low Water')).toBeVisible();
  await expect(button('Low Water (2), Ready to play')).toBeVisible();
  await expectAccessible(page);
  await button('Low Water (2), Ready to play').click();
  await button('Play: Low Water (2)').click();
  await expect(button('Pause: Low Water (2)')).toBeVisible();
  // Without a second argument, the difference may be off by less than 0.005. One charge of 0.096
  // passes, and a double charge of 0.192 fails.
  expect(before - (await credit())).toBeCloseTo(0.096);
  const { tracks } = await data('music/tracks/my');
  expect(tracks).toMatchObject([{ lyrics: 'Row her home, the tide is low' }, { songTitle: /^Low Water/ }]);
});

test('song generation continues after a reload, and the form keeps its values', async ({ page, server }) => {
  await signIn(page, server, 'player');
  const { button, title, prompt } = studioOf(page);
  await page.goto('/creation/generate-music');
  await title.fill('Night Drive');
  await page.getByText('Synthwave', { exact: true }).click();
  await page.getByRole('switch', { name: 'Instrumental' }).click();
  await prompt.fill('Dark synthwave at 120 bpm, a minute long');
  await button(/^Generate,/).click();
  // A reload before the id is stored would leave the page with nothing to resume.
  await page.waitForFunction(() => JSON.stringify(localStorage).includes('mediaId'));
  await page.reload();
  await expect(title).toHaveValue('Night Drive');
  await expect(page.getByRole('switch', { name: 'Instrumental' })).toBeChecked();
  await expect(button('Play: Night Drive')).toBeVisible();
  await page.goto('/creation/music-gallery');
  await expect(page.getByText('Night Drive (2)')).toBeVisible();
});
