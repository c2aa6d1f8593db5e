/*
 * Tests the gallery and its image viewer with images written straight into the server's media
 * collection. Both tests sign in through createUserWithImages and keep the returned token, with
 * which they create folders and later read the stored result as the same user. Actions go through
 * the page, and the final state of folders and details is read from the server, so a change that
 * is only displayed does not pass. The viewer test makes single requests fail first and then
 * repeats the same action, which must succeed.
 */
import type { Page } from '@playwright/test';
import { expect, expectAccessible, test } from './fixtures';
import { signIn } from './people';

/**
 * Taken from the signature of signIn, so the type follows if that parameter changes.
 */
type Server = Parameters<typeof signIn>[1];

/**
 * All images share one file and one size, so the description is the only thing by which a test can
 * tell them apart.
 */
async function createUserWithImages(page: Page, server: Server, pictures: readonly string[]) {
  const { token } = await signIn(page, server, 'collector');
  // Rows written directly get no owner from a session, so the user's ID is looked up and stored in
  // each of them.
  const { _id: _userId } = (await server.call('auth/profile', { token })).body.data;
  for (const description of pictures) {
    const row = { _userId, type: 'image', url: 'media://covers/ferrywoman.webp', width: 400, height: 600, description };
    // Each insert is awaited before the next, which keeps the order of the list. The viewer test
    // depends on it: from 'A paper boat', the right arrow leads to 'A lighthouse', the one
    // inserted before.
    await server.call('/control/records', { body: { collection: 'media', row } });
  }
  return token;
}

test('gallery images can be searched, filtered and deleted, and gallery folders can be reordered', async ({
  page,
  server,
}) => {
  const token = await createUserWithImages(page, server, ['A red kite', 'A lighthouse', 'A paper boat']);
  for (const name of ['Boats', 'Skies']) await server.call('galleries', { token, body: { name, mediaType: 'image' } });
  // The exact match matters for names that begin alike, such as 'Change the order' and 'Change the
  // order: Skies'.
  const button = (name: string | RegExp) => page.getByRole('button', { name, exact: true });

  await page.goto('/creation/gallery');
  await expect(page.getByRole('tab', { name: 'All (3)' })).toBeVisible();
  await page.getByRole('textbox').fill('nothing like it');
  await expect(page.getByText('Nothing here yet')).toBeVisible();
  // The number in the tab follows the search: 3 images without a term, 0 for this one and 1 for
  // 'paper'.
  await expect(page.getByRole('tab', { name: 'All (0)' })).toBeVisible();
  await page.getByRole('textbox').fill('paper');
  await expect(page.getByRole('tab', { name: 'All (1)' })).toBeVisible();
  await button('Date range: All time').click();
  await page.getByRole('radio', { name: 'Today' }).click();
  await button('Apply').click();
  // One press must undo both the search term and the date range, so the field is empty and all 3
  // images are counted again.
  await button('Clear All').click();
  await expect(page.getByRole('textbox')).toHaveValue('');
  await expect(page.getByRole('tab', { name: 'All (3)' })).toBeVisible();

  await button('Select').click();
  await page.getByRole('checkbox', { name: 'A red kite' }).click();
  await button('Delete (1)').click();
  await button('Confirm').click();
  await expect(page.getByRole('tab', { name: 'All (2)' })).toBeVisible();

  // Two folders were created above. The third is 'My images', which the expected order below also
  // contains.
  await page.getByRole('tab', { name: 'Folders (3)' }).click();
  await button('Change the order').click();
  const handle = button('Change the order: Skies');
  const from = (await handle.boundingBox())!;
  await page.mouse.move(from.x + 20, from.y + 30);
  await page.mouse.down();
  // The drag covers 80 pixels downwards, from 30 to 110 below the top of the handle, in eight
  // small movements instead of one jump.
  await page.mouse.move(from.x + 20, from.y + 60, { steps: 4 });
  await page.mouse.move(from.x + 20, from.y + 110, { steps: 4 });
  await page.mouse.up();
  await button('Done').click();
  // Polls the server because the new order may be stored a moment after Done is pressed.
  await expect
    .poll(async () => (await server.call('galleries', { token })).body.data.map(({ name }: { name: string }) => name))
    .toEqual(['Boats', 'Skies', 'My images']);
});

test('images can be browsed, starred, described, filed and deleted in the image viewer', async ({ page, server }) => {
  const token = await createUserWithImages(page, server, ['A red kite', 'A lighthouse', 'A paper boat']);
  const folder = { name: 'Boats', mediaType: 'image' };
  const { _id: folderId } = (await server.call('galleries', { token, body: folder })).body.data;
  const button = (name: string | RegExp) => page.getByRole('button', { name, exact: true });
  const viewer = (name: string) => page.getByRole('dialog', { name });
  // The fault applies to one request only, so the first attempt fails and an identical second
  // attempt reaches the real server.
  const refuse = (path: string) =>
    server.call('/control/faults', { body: { path, status: 500, body: { message: 'Not now.' }, times: 1 } });

  await page.goto('/creation/gallery');
  await button('A paper boat').click();
  await expect(viewer('A paper boat')).toBeVisible();
  await expectAccessible(page);
  await page.keyboard.press('ArrowRight');
  await expect(viewer('A lighthouse')).toBeVisible();

  await refuse('media/*/star');
  await button('Star').click();
  await expect(page.getByText('The star could not be changed.')).toBeVisible();
  // Finding the button under the name 'Star' again also shows that the failed attempt did not
  // leave the image marked as starred.
  await button('Star').click();
  await expect(button('Remove star')).toBeVisible();

  await button('Show info').click();
  await button('Edit details').click();
  const words = page.getByRole('textbox', { name: 'Description' });
  await words.fill('A lighthouse at night');
  // Escape closes the editor without saving, but the typed words must still be there when it is
  // opened again.
  await page.keyboard.press('Escape');
  await expect(words).toBeHidden();
  await button('Edit details').click();
  await expect(words).toHaveValue('A lighthouse at night');
  await page.getByRole('button', { name: /^Select folder, / }).click();
  await page.getByText('Boats').last().click();
  await refuse('media/info');
  await button('Save').click();
  await expect(page.getByText('The details could not be saved: Not now.')).toBeVisible();
  // Save is pressed again without entering anything, so the editor must stay open with its
  // description and folder after a failure.
  await button('Save').click();
  await expect(viewer('A lighthouse at night')).toBeVisible();
  // Asks for the images of the new folder only. The single expected entry therefore proves the
  // folder, the description and the star at once.
  const filed = (await server.call(`media?type=image&_galleryId=${folderId}`, { token })).body.data.media;
  expect(filed).toMatchObject([{ description: 'A lighthouse at night', starred: true }]);

  await refuse('media/delete');
  await button('Delete').click();
  await button('Confirm').click();
  await expect(page.getByText('Deleting failed: Not now.')).toBeVisible();
  // A failed deletion ends the confirmation too, so the second attempt needs both presses again.
  await button('Delete').click();
  await button('Confirm').click();
  await expect(viewer('A lighthouse at night')).toBeHidden();
  await expect(page.getByRole('tab', { name: 'All (2)' })).toBeVisible();
});
