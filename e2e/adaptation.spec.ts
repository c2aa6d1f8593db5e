/*
 * Goes through the play settings of a chat in the browser and then checks what the server has
 * stored. The choices of voice and manga options must arrive in the chat's settings before a
 * message is sent, because the reply is expected to be narrated with them.
 */
import { openChat, scrollSettingsAndClick } from './chats';
import { expect, test } from './fixtures';

test('a player can choose a narrator voice, and the next reply is narrated for the quoted price', async ({
  page,
  server,
}) => {
  const { chatId, say, saved, settings } = await openChat(page, server);
  await page.goto(`/chats/${chatId}/settings?tab=playMode`);
  await page.getByRole('checkbox', { name: 'Narration' }).click();
  await expect(page.getByText('~1.44')).toBeVisible();

  await page.getByRole('button', { name: /^Hearthside/ }).click();
  await page.getByRole('textbox', { name: 'Search voices...' }).fill('railway');
  await expect(page.getByText('1 result')).toBeVisible();
  await page.getByRole('button', { name: 'Play voice preview, Old Brass' }).click();
  // The button changes its name while the preview plays, which shows that the click has started
  // it.
  await expect(page.getByRole('button', { name: 'Stop voice preview, Old Brass' })).toBeVisible();
  await page.getByRole('button', { name: /^Old Brass/ }).click();
  await expect(page.getByRole('button', { name: 'Remove Narrator Voice' })).toBeVisible();
  await expect(page.getByRole('button', { name: /^Old Brass/ })).toBeVisible();

  await scrollSettingsAndClick(page.getByRole('tab', { name: 'Manga' }));
  await page.getByRole('button', { name: /Max Pages per Scene \+1/ }).click();
  await page.getByRole('button', { name: /^Default instructions/ }).click();
  await page.getByRole('textbox', { name: 'Default instructions' }).fill('Only ink.');
  await page.goto(`/chats/${chatId}`);
  // Polls, since the settings may reach the server a little later than the page shows them.
  await expect
    .poll(settings)
    .toMatchObject({ autoGenModes: ['narration'], mangaMaxPages: 3, mangaPromptInstructions: 'Only ink.' });

  await say('I hold the lantern up.');
  // Gives `undefined` as long as the last message has no narration, so the poll below simply tries
  // again.
  const reading = async () => (await saved()).at(-1)?.choices[0]?.ttsUsages?.[0];
  // The price shown above as ~1.44 is stored as 0.0144, a hundredth of it.
  await expect.poll(reading).toMatchObject({ url: expect.any(String), totalCost: 0.0144 });
});
