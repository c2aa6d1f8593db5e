/*
 * Changes chat settings through the page and compares the result with what the server has stored,
 * which settings() fetches. One chat goes through all stages: a slow save that the user walks away
 * from, a refused save of custom prompts, and a reset to the user's defaults. The order matters,
 * because the reset at the end must wipe out the prompt saved in the middle.
 */
import { fault, openChat, scrollSettingsAndClick, whileFailing } from './chats';
import { expect, test } from './fixtures';

test('chat settings are saved even if the user leaves at once, and can be reset to the user’s defaults', async ({
  page,
  server,
}) => {
  await page.setViewportSize({ width: 390, height: 844 });
  const { chatId, settings } = await openChat(page, server);
  const toggle = (name: string) => page.getByRole('switch', { name });
  const back = page.getByRole('button', { name: 'Back' }).first();
  const openSettings = async () => {
    await page.getByRole('button', { name: 'Settings' }).click();
    await scrollSettingsAndClick(page.getByRole('button', { name: 'Functions' }));
  };

  await openSettings();
  // Holds the save back for a second, so that Back is clicked while it is still under way. A fast
  // save could finish first, and leaving early would go untested.
  await fault(server, `chats/${chatId}`, { method: 'PUT', delay: 1000 });
  await toggle('Name generator').click();
  await back.click();
  await expect(page.getByRole('textbox', { name: 'Message' })).toBeVisible();
  await openSettings();
  await expect(toggle('Name generator')).toBeChecked();
  // The switch may show a state known only to the page, so the stored settings are polled until
  // the delayed save has arrived.
  await expect.poll(async () => (await settings()).enabledTools).toContain('character-name-generator');

  await page.getByRole('button', { name: 'Custom Prompts' }).click();
  await page.getByRole('button', { name: 'Edit', exact: true }).click();
  await page.getByRole('textbox', { name: 'Guidance Prompt' }).fill('Let the fog talk.');
  const save = page.getByRole('button', { name: 'Save', exact: true }).last();
  const refusal = { method: 'PUT', status: 400, body: { message: 'Not today.' } };
  // The callback must wait for the refusal to appear, because the fault is removed as soon as it
  // returns. The Save after Stay then goes through.
  await whileFailing(server, `chats/${chatId}`, refusal, async () => {
    await save.click();
    await expect(page.getByText('Not today.')).toBeVisible();
  });
  await back.click();
  await page.getByRole('button', { name: 'Stay' }).click();
  await save.click();
  await expect(page.getByText('Custom prompts saved')).toBeVisible();
  expect((await settings()).userPrompt).toBe('Let the fog talk.');

  // The defaults are changed after the chat was created, so the character manager found in the
  // chat further down has to come from the reset.
  await page.goto('/default-chat-settings');
  await page.getByRole('button', { name: 'Functions' }).click();
  await toggle('Character manager').click();
  await toggle('Override creator settings').click();
  await page.reload();
  await expect(toggle('Override creator settings')).toBeChecked();
  await page.goto(`/chats/${chatId}/settings`);
  await page.getByRole('button', { name: 'Reset to Default Settings' }).click();
  await page.getByRole('button', { name: 'Confirm' }).click();
  await expect(page.getByText('Settings reset to defaults.')).toBeVisible();
  const { enabledTools, userPrompt } = await settings();
  expect(enabledTools).toContain('character-manager');
  // The reset removes the prompt altogether, so the setting is undefined rather than an empty
  // text.
  expect(userPrompt).toBeUndefined();
  await page.getByRole('button', { name: 'Generation Settings' }).click();
  await expect(page.getByRole('radio', { name: 'Long', exact: true })).toBeVisible();
});
