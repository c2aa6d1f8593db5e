/*
 * Tests the voice editor in both its ways of making a voice, from a description and from a
 * recording. The first test interrupts paid previews twice, expects the money back, then keeps a
 * complete set across a reload and saves one of them. The second edits a finished voice in one tab
 * while another tab is still cloning. Both read balances or voices from the server, so they check
 * more than the page's messages.
 */
import type { Page } from '@playwright/test';
import { createSpeechSynthesizer } from '../models/voices/speech';
import { encodeWav } from '../models/voices/wav';
import type { TtsVoice } from '../src/types/voice';
import { expect, test } from './fixtures';
import { signIn } from './people';

test.use({ viewport: { width: 390, height: 844 } });

const editorOf = (page: Page) => ({
  button: (name: string | RegExp) => page.getByRole('button', { name }),
  // Names match by substring, so 'Description' would also find 'Voice Description'; passing exact
  // in how tells them apart.
  field: (name: string, how = {}) => page.getByRole('textbox', { name, ...how }),
  previews: page.getByRole('radio', { name: /^Voice \d$/ }),
});

test('paid voice previews are kept after a reload until one is saved as a voice', async ({ page, server }) => {
  const { token } = await signIn(page, server, 'caster');
  const data = async (path: string) => (await server.call(path, { token })).body.data;
  const credit = async () => (await data('auth/profile')).freeBalance as number;
  const { button, field, previews } = editorOf(page);
  await page.goto('/voices/new/edit');
  // This has 23 characters, below the minimum of 30; the longer text filled in next has 45.
  await field('Voice Description').fill('A deep, slow old sailor');
  await button(/^Design Voice/).click();
  await expect(page.getByText('Describe the voice in at least 30 characters.')).toBeVisible();
  await field('Voice Description').fill('A deep, slow old sailor with a gravelly voice');
  await button('Write a script for me').click();
  await expect(field('Sample Script')).toHaveValue(/\w{3}/);

  const before = await credit();
  // Breaks the response off partway. The balance is polled, since the refund may arrive after the
  // message.
  await server.call('/control/faults', { body: { path: 'tts/voices/design', times: 1, cutAfter: 2 } });
  await button(/^Design Voice/).click();
  await expect(page.getByText(/and the previews with it/)).toBeVisible();
  await expect.poll(credit).toBe(before);
  // At less than full speed the previews arrive slowly enough for the reload to fall after the
  // first of three.
  await server.call('/control/speed', { body: { full: false } });
  await button(/^Design Voice/).click();
  await expect(page.getByText(/^Preview 1 of 3/)).toBeVisible();
  await page.reload();
  await expect(page.getByText(/and the previews with it/)).toBeVisible();
  // Full speed lets the abandoned design end soon, and its charge must be returned as well.
  await server.call('/control/speed', { body: { full: true } });
  await expect.poll(credit).toBe(before);

  await button(/^Design Voice/).click();
  await expect(previews).toHaveCount(3);
  const after = await credit();
  expect(after).toBeLessThan(before);
  // Leaves the page in the other mode before reloading, so the previews must come back from
  // storage and not from what the design form still shows.
  await page.getByRole('radio', { name: 'Clone' }).click();
  await expect(field('Voice Description')).toBeHidden();
  await page.reload();
  await page.getByRole('radio', { name: 'Design' }).click();
  await expect(previews).toHaveCount(3);
  await expect(field('Voice Description')).toHaveValue(/old sailor/);

  await previews.first().click();
  await field('Name').fill('Saltbeard');
  await button('Create Voice').click();
  await expect(page.getByText('Voice created!')).toBeVisible();
  await field('Description', { exact: true }).fill('Hoarse from salt.');
  await button('Update Voice').click();
  await expect(page.getByText('Voice updated!')).toBeVisible();
  // The list must hold exactly one voice: the update has to change the created voice, not add
  // another. The test never enters the age group, so senior must have been set along with the
  // design.
  const mine = (await data(`tts/voices?_userId=${(await data('auth/profile'))._id}`)).data as TtsVoice[];
  const told = { name: 'Saltbeard', type: 'design', ageGroup: 'senior', description: 'Hoarse from salt.' };
  expect(mine).toEqual([expect.objectContaining(told)]);
  // The previews were the only expense; creating and updating the voice cost nothing more.
  expect(await credit()).toBe(after);
  await button('Close').click();
  await expect(previews).toHaveCount(0);
});

test('a voice editor shows and saves its own voice while another voice is being cloned', async ({
  page,
  context,
  server,
}) => {
  const { token } = await signIn(page, server, 'twin');
  // Speaks the recording itself, so the upload holds real speech. Four repetitions make it longer.
  const speech = createSpeechSynthesizer();
  const words = 'Good evening. This is how I speak when nobody is listening. '.repeat(4);
  const buffer = encodeWav(await speech.speak(words, { voice: 'awb', pitch: 1, pace: 1 }));
  await speech.close();
  // The page parameter hides the test's own page, so the helper works on whichever tab it is
  // given.
  const clone = async (page: Page, name: string) => {
    const { button, field } = editorOf(page);
    await page.goto('/voices/new/edit');
    await page.getByRole('radio', { name: 'Clone' }).click();
    await field('Name').fill(name);
    const chooser = page.waitForEvent('filechooser');
    await button('Upload, Audio').click();
    await (await chooser).setFiles({ name: 'me.wav', mimeType: 'audio/wav', buffer });
    await button('Save').click();
  };
  await clone(page, 'Ada');
  await expect(page.getByText('Cloned')).toBeVisible();
  const { _id } = (await server.call('auth/profile', { token })).body.data;
  const mine = async () => (await server.call(`tts/voices?_userId=${_id}`, { token })).body.data.data as TtsVoice[];
  // Read while Ada is the only voice, so the first entry is certainly hers.
  const [ada] = await mine();

  // Keeps Bo's cloning unfinished while Ada's editor opens in a second tab, which shares the login
  // through the context.
  await server.call('/control/speed', { body: { full: true, held: true } });
  await clone(page, 'Bo');
  const other = await context.newPage();
  const editor = editorOf(other);
  await other.goto(`/voices/${ada!._id}/edit`);
  await expect(editor.field('Name')).toHaveValue('Ada');
  await server.call('/control/speed', { body: { full: true } });
  await expect(page.getByText('Cloned')).toBeVisible();
  await editor.field('Name').fill('Ada, older');
  await editor.button('Save').click();
  await expect(other.getByText('Edit Voice (v2)')).toBeVisible();
  // Sorted, because the order of the list doesn't matter here. Ada's new name must not have landed
  // on Bo, nor Bo's on her.
  expect((await mine()).map(({ name }) => name).sort()).toEqual(['Ada, older', 'Bo']);
});
