/*
 * Edits a character's note, picture description and inventory while the server holds a reply
 * unfinished, then checks the finished reply and the next one. The order matters: the reply is
 * held first, the edits are saved through the page, and only then is the reply released. Along the
 * way one save fails, and the sheet is changed on the server behind the open editor.
 */
import type { ChatInfo } from '../src/types/chat';
import { fault, openChat, scrollSettingsAndClick } from './chats';
import { expect, test } from './fixtures';

test('changes to a character during a reply are kept, and used in the next reply', async ({ page, server }) => {
  const { chatId, token, say, saved, story } = await openChat(page, server, { story: 'borrowed-winters' });
  const chat: ChatInfo = (await server.call(`chats/${chatId}`, { token })).body.data;
  // The first snapshot has to be Caelan: the sheet is written by this id, but the page is opened
  // by that name.
  const [lead] = chat.storylineSnapshot!.characterSnapshots!;
  await server.call('/control/speed', { body: { full: true, held: true } });
  await say('I open the door.');
  // Without this wait, the edits could be made before the reply has started.
  await expect.poll(async () => (await story()).at(-1)).toBe('assistant?');

  await page.getByRole('button', { name: 'Chat settings' }).click();
  await scrollSettingsAndClick(page.getByRole('button', { name: /Caelan/ }));
  await page.getByText('Edit Character', { exact: true }).click();
  const edit = page.getByRole('button', { name: 'Edit', exact: true });
  const save = page.getByRole('button', { name: 'Save', exact: true });
  await edit.click();
  const note = page.getByRole('textbox', { name: 'Character Note' });
  await note.fill('Wears a red coat now.');
  const body = { message: 'The server is resting.' };
  await fault(server, 'chats/*/characters/*', { method: 'PUT', status: 503, times: 1, body });
  await save.click();
  await expect(page.getByRole('alert').getByText('The server is resting.').first()).toBeVisible();
  await expect(note).toHaveValue('Wears a red coat now.');
  await save.click();
  await expect(note).toBeHidden();

  const describe = page.getByRole('button', { name: /^Edit: / });
  const words = page.getByRole('textbox', { name: 'Description', exact: true });
  await describe.click();
  await words.fill('In the red coat');
  await page.getByRole('button', { name: 'About this image' }).click();
  // The description is not saved yet, so reopening it must bring back the typed words.
  await page.keyboard.press('Escape');
  await describe.click();
  await expect(words).toHaveValue('In the red coat');
  await save.click();
  await expect(page.getByText('In the red coat')).toBeVisible();

  await page.getByRole('tab', { name: 'Inventory' }).click();
  await edit.click();
  await page.getByRole('button', { name: 'Add Item' }).click();
  await page.getByRole('textbox', { name: 'Item' }).fill('Silver key');
  // This sheet has no silver key, and the open editor has no lantern. The editor must end up with
  // both, its own unsaved item first.
  const theirs = { stats: [], skills: [], inventory: [{ name: 'Lantern', quantity: 1 }], custom: '' };
  await server.call(`chats/${chatId}/characters/${lead!._id}/sheet`, { token, method: 'PUT', body: theirs });
  const items = page.getByRole('textbox', { name: 'Item' });
  await expect(items).toHaveCount(2);
  await expect(items.first()).toHaveValue('Silver key');
  await page.getByRole('tab', { name: 'Stats' }).click();
  await page.getByRole('button', { name: 'Stay' }).click();
  await save.click();
  await expect(page.getByText('Lantern')).toBeVisible();
  await expect(page.getByText('Silver key')).toBeVisible();

  await server.call('/control/speed', { body: { full: true } });
  // The state is read from the reply below, so the reply has to be finished first.
  await expect.poll(async () => (await saved()).at(-1)!.choices[0]!.streaming).toBe(false);
  const told = (await saved()).at(-1)!.choices[0]!;
  // Both sides are in alphabetical order, so the order of the items in the inventory doesn't
  // matter.
  expect(told.characterState![lead!._id]!.inventory!.map(({ name }) => name).sort()).toEqual(['Lantern', 'Silver key']);
  await page.goto(`/chats/${chatId}`);
  await say('I look at Caelan.');
  await expect(page.getByText('Wears a red coat now.')).toBeVisible();
  expect((await saved()).map(({ choices }) => choices[0]!.content)).toContain(told.content);
});
