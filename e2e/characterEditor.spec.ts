/*
 * Creates a character with three pictures and follows it from the first draft to the saved record.
 * The draft has to survive a reload, then one upload fails, and finally the server creates the
 * record but the browser never gets the answer. The ids collected in `made` show how often a
 * record was created, and the first one is used to open the result.
 */
import { expect, test } from './fixtures';
import { signIn } from './people';

const PICTURES = ['assets/default-girl-1.webp', 'assets/default-girl-2.webp', 'assets/default-girl-3.webp'];

test('a character with three pictures is saved once, despite a reload, a failed upload and a lost response', async ({
  page,
  server,
}) => {
  await signIn(page, server, 'writer');
  const button = (name: string | RegExp) => page.getByRole('button', { name, exact: true });
  const save = () => button('Save').first().click();
  await page.goto('/creation');
  await button('Create Characters').click();
  await page.getByLabel('Name', { exact: true }).fill('Wren Hollis');
  await page.getByLabel('Description', { exact: true }).fill('She keeps the lamp, and {{user}} a secret.');

  await page.getByRole('tab', { name: 'Media' }).click();
  await button('Foreground 0').click();
  await button('Add photo or video').click();
  // The wait starts before the click, because the event would be missed if it fired first.
  const chooser = page.waitForEvent('filechooser');
  await button(/^Upload from device/).click();
  await (await chooser).setFiles(PICTURES);
  await expect(page.getByText('1 / 3')).toBeVisible();
  await button('Move later').click();
  // The picture leaves the foreground group for its own background group, so the counter goes from
  // 1 / 3 to 1 / 1.
  await page.getByRole('radio', { name: 'Background' }).click();
  await expect(page.getByText('1 / 1')).toBeVisible();

  await page.reload();
  await expect(page.getByText('1 / 1')).toBeVisible();
  await button('Close').click();
  await button('Back').click();
  await page.getByRole('tab', { name: 'Publish' }).click();
  await page.getByRole('textbox', { name: 'Tags' }).fill('light');
  await button('Lighthouse').click();

  await server.call('/control/faults', { body: { path: 'upload/signed-url', method: 'POST', status: 500, times: 1 } });
  await save();
  await expect(page.getByText('Could not save: 1 of 3 files could not be uploaded. Please try again.')).toBeVisible();
  // The server saves the record, but its response is lost.
  const made: string[] = [];
  // The pattern ends after `characters`, so requests for a single character are not intercepted.
  await page.route(/\/api\/characters$/, async route => {
    const answer = await route.fetch();
    made.push((await answer.json()).data._id);
    await route.abort('connectionreset');
  });
  await save();
  await expect(page).toHaveURL(/\/creation/);
  // A client that sent the create request again would add a second id here.
  expect(made).toHaveLength(1);

  await page.goto(`/characters/${made[0]}/edit`);
  await page.getByRole('tab', { name: 'Media' }).click();
  // Two foreground pictures and one background picture make up the three uploaded files.
  await expect(button('Foreground 2')).toBeVisible();
  await expect(button('Background 1')).toBeVisible();
  await button('Cancel').click();
  await expect(page).toHaveURL(/\/creation/);
});
