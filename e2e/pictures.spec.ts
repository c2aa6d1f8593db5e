/*
 * Follows generated images from the prompt to the place that asked for them: the gallery, a
 * persona form, a new story and a character's loadout. Each test signs in as a user of its own and
 * works through the visible page, while direct server calls prepare data, cause a refusal, control
 * the speed or read the result. Reloads are placed at moments when something would be lost if it
 * lived only in the page's memory.
 */
import { createSampleId } from '../world/ids';
import { expect, test } from './fixtures';
import { signIn } from './people';

test('a generated image is saved and charged only once if the page is reloaded meanwhile', async ({ page, server }) => {
  const { token } = await signIn(page, server, 'painter');
  // Returns the number of saved media and the free balance, both read from the server and not from
  // the page. The order matters, since the final check compares the pair as a whole.
  const mine = async () => {
    const [media, profile] = await Promise.all(['media', 'auth/profile'].map(path => server.call(path, { token })));
    return [media!.body.data.pagination.totalCount, profile!.body.data.freeBalance];
  };
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  const prompt = page.getByRole('textbox').first();
  const [, credit] = await mine();

  await page.goto('/creation/generate-image');
  await prompt.fill('a lighthouse in a storm');
  // Refuses the first attempt for lack of credit. It must cost nothing and keep the prompt, so
  // that the second attempt can be made without typing it again.
  await server.call('/control/faults', {
    body: {
      path: 'image-generation/generate',
      times: 1,
      status: 402,
      body: { message: 'Too little.', data: { insufficientBalance: true, estimated: 2, available: 1 } },
    },
  });
  await button('Generate').click();
  await expect(page.getByText(/ Needed$/)).toBeVisible();
  await button('Close').first().click();
  await expect(page.getByText(/ Needed$/)).toBeHidden();
  await expect(prompt).toHaveValue('a lighthouse in a storm');

  // Keeps the image unfinished until the speed is set again without held. Otherwise it could be
  // ready before the reload, and the test would no longer cover an interrupted generation.
  await server.call('/control/speed', { body: { full: true, held: true } });
  await button('Generate').click();
  // The reload has to wait until the page has stored the media id, as that is the sign that the
  // request was accepted and can be resumed.
  await page.waitForFunction(() => JSON.stringify(localStorage).includes('mediaId'));
  await page.reload();
  await expect(page.getByText('Working the magic...')).toBeVisible();
  await server.call('/control/speed', { body: { full: true } });
  await expect(button('Download')).toBeVisible();
  // One image and one charge of 0.024 are expected. With a balance of 5 the result is 4.976,
  // whereas a second charge would give 4.952 and fail. The comparison allows for rounding, with a
  // difference below 0.0000005.
  expect(await mine()).toEqual([1, expect.closeTo(credit - 0.024, 6)]);
});

test('a generated image is returned to the persona form that requested it, and the form keeps its text', async ({
  page,
  server,
}) => {
  const { token } = await signIn(page, server, 'sitter');
  const story = { _storylineId: createSampleId('storyline', 'borrowed-winters') };
  const { _id } = (await server.call('chats', { token, body: story })).body.data;
  const button = (name: string | RegExp) => page.getByRole('button', { name, exact: true });
  const name = page.getByRole('textbox', { name: 'Name', exact: true });
  const made = () => expect(button('Download')).toBeVisible();

  await page.goto(`/chats/${_id}/custom-persona`);
  await name.fill('Ines Vale');
  await button(/Add a portrait/).click();
  await button(/Generate with AI/).click();
  await page.getByRole('textbox').first().fill('a woman with short black hair');
  await button('Generate').click();
  await made();
  // Editing makes a second image from the first, which is why the gallery later shows two.
  await button('Edit').click();
  await expect(page.getByText('1/4')).toBeVisible();
  await page.getByRole('textbox').last().fill('give her a red coat');
  await button('Edit').last().click();
  await made();
  await button(/Use for/)
    .last()
    .click();
  await expect(button(/^Change: Portrait/)).toBeVisible();
  await expect(name).toHaveValue('Ines Vale');

  await button(/^Change: Portrait/).click();
  await button(/Select from gallery/).click();
  await expect(page.getByRole('tab', { name: 'All (2)' })).toBeVisible();
  // Leaves the gallery without choosing anything, so both the name and the portrait chosen before
  // have to be unchanged.
  await page.goBack();
  await expect(name).toHaveValue('Ines Vale');
  await expect(button(/^Change: Portrait/)).toBeVisible();
});

test('a cover generated for a new story can still be used after the image studio is reloaded', async ({
  page,
  server,
}) => {
  await signIn(page, server, 'newcomer');
  const button = (name: string | RegExp) => page.getByRole('button', { name, exact: true }).first();
  await page.goto('/storylines/new/edit');
  await page.getByRole('textbox', { name: 'Title' }).fill('The Dry Well');
  await page.getByRole('tab', { name: /^Media/ }).click();
  await button('Custom Cover').click();
  await button('Generate with AI').click();
  await page.getByRole('textbox').first().fill('a well in a desert');
  await button('Generate').click();
  await expect(button('Download')).toBeVisible();

  // The studio must still know after the reload which story the image is for, although that story
  // is new and its title was only typed into the form.
  await page.reload();
  await button('Use for The Dry Well').click();
  // This locator has no first(), so it also requires that exactly one text box is on the page at
  // this point.
  await expect(page.getByRole('textbox')).toHaveValue('a well in a desert');
  await button('Close').click();
  await expect(button(/a well in a desert/)).toBeVisible();
  await button('Back').click();
  await expect(page.getByRole('textbox', { name: 'Title' })).toHaveValue('The Dry Well');
});

test('an appearance generated for a character is added to its loadout, even after a reload', async ({
  page,
  server,
}) => {
  const { token } = await signIn(page, server, 'tailor');
  const { _id } = (await server.call('characters', { token, body: { name: 'Wren Hollis', visibility: 'private' } }))
    .body.data;
  const button = (name: string | RegExp) => page.getByRole('button', { name, exact: true });
  await page.goto(`/characters/${_id}/loadout`);
  await button('Add').click();
  await button(/Generate with AI/).click();
  await expect(page).toHaveURL(/generate-image/);
  // Reloads before anything is generated, so the purpose of the image has to survive as well. The
  // request below shows that by still asking for an appearance.
  await page.reload();
  await page.getByRole('textbox').first().fill('a woman in a red coat');
  // Waiting starts before the click, because a request sent before the listener exists would be
  // missed.
  const asked = page.waitForRequest(/image-generation\/generate/);
  await button('Generate').click();
  expect((await asked).postDataJSON()).toMatchObject({ compositionType: 'appearance' });
  await button(/Use for/).click();
  await expect(page).toHaveURL(/\/loadout/);
  await expect(page.getByText('Appearance added — save your character to keep it.')).toBeVisible();
  await expect(button('Set as default')).toBeVisible();
});
