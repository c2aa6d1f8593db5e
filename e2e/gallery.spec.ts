import { expect, test } from './fixtures';
import { signIn } from './people';

test('one’s pictures are found again, put into folders, and the folders into an order', async ({ page, server }) => {
  const { token } = await signIn(page, server, 'collector');
  const { _id: _userId } = (await server.call('auth/profile', { token })).body.data;
  for (const description of ['A red kite', 'A lighthouse', 'A paper boat']) {
    const row = { _userId, type: 'image', url: 'media://covers/ferrywoman.webp', width: 400, height: 600, description };
    await server.call('/control/records', { body: { collection: 'media', row } });
  }
  for (const name of ['Boats', 'Skies']) await server.call('galleries', { token, body: { name, mediaType: 'image' } });
  const button = (name: string | RegExp) => page.getByRole('button', { name, exact: true });

  await page.goto('/creation/gallery');
  await expect(page.getByRole('tab', { name: 'All (3)' })).toBeVisible();
  await page.getByRole('textbox').fill('nothing like it');
  await expect(page.getByText('Nothing here yet')).toBeVisible();
  await expect(page.getByRole('tab', { name: 'All (0)' })).toBeVisible();
  await page.getByRole('textbox').fill('paper');
  await expect(page.getByRole('tab', { name: 'All (1)' })).toBeVisible();
  await button('Date range: All time').click();
  await page.getByRole('radio', { name: 'Today' }).click();
  await button('Apply').click();
  await button('Clear All').click();
  await expect(page.getByRole('textbox')).toHaveValue('');
  await expect(page.getByRole('tab', { name: 'All (3)' })).toBeVisible();

  await button('Select').click();
  await page.getByRole('checkbox', { name: 'A red kite' }).click();
  await button('Delete (1)').click();
  await button('Confirm').click();
  await expect(page.getByRole('tab', { name: 'All (2)' })).toBeVisible();

  await page.getByRole('tab', { name: 'Folders (3)' }).click();
  await button('Change the order').click();
  const handle = button('Change the order: Skies');
  const from = (await handle.boundingBox())!;
  await page.mouse.move(from.x + 20, from.y + 30);
  await page.mouse.down();
  await page.mouse.move(from.x + 20, from.y + 60, { steps: 4 });
  await page.mouse.move(from.x + 20, from.y + 110, { steps: 4 });
  await page.mouse.up();
  await button('Done').click();
  await expect
    .poll(async () => (await server.call('galleries', { token })).body.data.map(({ name }: { name: string }) => name))
    .toEqual(['Boats', 'Skies', 'My images']);
});
