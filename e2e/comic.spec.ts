/*
 * Has a story's opening drawn as a comic, then follows page 1 through zooming, redrawing and
 * restoring. The picture on screen is compared with the media stored in the saved message, so the
 * file and id noted after the first drawing are the reference for all that follows.
 */
import { openChat } from './chats';
import { expect, expectAccessible, test } from './fixtures';

test('draws a reply as a comic, redraws a page, and restores the first version of the page', async ({
  page,
  server,
}) => {
  const { field, saved, retell } = await openChat(page, server);
  await retell('“Hullo,” says Finn.\n\nThe river waits.\n\nThe fog.\n\nThe steps.\n\nA bell.');
  await field.fill('/comic');
  await field.press('Enter');
  await page.getByRole('dialog').getByRole('button', { name: 'Draw Manga' }).click();
  const first = page.getByRole('button', { name: 'Page 1' });
  await expect(page.getByRole('button', { name: 'Page 2' })).toBeVisible();
  // Reads page 1 from the newest saved message. The path has no fallback for a comic that isn't
  // stored yet, so the test waits for 'Page 2' on screen before the first call.
  const drawn = async () => (await saved()).at(-1)!.choices[0]!.mangaScenes![0]!.pages![0]!;
  const { _mediaId, mediaSnapshot } = await drawn();
  // Compares just the file name at the end of the address, so the part in front of it may differ
  // between the page and the stored message.
  const itsFile = new RegExp(`${mediaSnapshot!.url!.split('/').at(-1)}$`);
  const picture = first.locator('img');
  await expect(picture).toHaveAttribute('src', itsFile);
  await expectAccessible(page);

  await first.click();
  await page.getByText('Enlarge').click();
  const large = page.getByRole('dialog', { name: 'Page 1' });
  const box = async () => (await large.getByRole('img').boundingBox())!;
  const [window, whole] = [(await large.boundingBox())!, await box()];
  expect(whole.width).toBeLessThanOrEqual(window.width);
  expect(whole.height).toBeLessThanOrEqual(window.height);
  // The point lies off centre, at 70% of the width and 60% of the height. A zoom that ignored
  // where the click landed would therefore fail the position checks.
  const [x, y] = [whole.x + whole.width * 0.7, whole.y + whole.height * 0.6];
  await page.mouse.click(x, y);
  await expect.poll(async () => (await box()).width).toBeGreaterThan(window.width * 1.5);
  const enlarged = await box();
  // A precision of -1 allows a difference of less than 5 pixels between the clicked point and the
  // middle of the dialog.
  expect(enlarged.x + enlarged.width * 0.7).toBeCloseTo(window.x + window.width / 2, -1);
  expect(enlarged.y + enlarged.height * 0.6).toBeCloseTo(window.y + window.height / 2, -1);
  await large.getByRole('button', { name: 'Close' }).click();

  await first.click();
  // Page 1 has been drawn once so far, so there is no earlier version to offer yet.
  await expect(page.getByText('Earlier versions')).toBeHidden();
  await page.getByText('Regenerate page').click();
  await expect(picture).not.toHaveAttribute('src', itsFile);
  await first.click();
  await page.getByText('Earlier versions').click();
  await page.getByText('Version 1').click();
  // Waits until the server has the first version again, because the reload that follows shows what
  // is stored.
  await expect.poll(async () => (await drawn())._mediaId).toBe(_mediaId);
  await page.reload();
  await expect(picture).toHaveAttribute('src', itsFile);
});
