/*
 * Takes a player through the model list opened with /model: filter, select, let the new model
 * write a reply, then review another one. The choice is judged by the saved reply, which records
 * the model that wrote it, and not only by what the page shows.
 */
import { openChat, whileFailing } from './chats';
import { expect, expectAccessible, test } from './fixtures';

test('a player can choose another model, which writes the next reply, and can review a model', async ({
  page,
  server,
}) => {
  const { chatId, say, saved } = await openChat(page, server, { messages: 240 });
  const card = (name: string) => page.getByRole('button', { name: `Select Model, ${name}` });
  await page.getByRole('button', { name: 'Later' }).click();
  await say('/model');
  await expect(card('Wayfarer 2')).toHaveAttribute('aria-pressed', 'true');
  await expectAccessible(page);
  await page.getByRole('tab', { name: 'Premium' }).click();
  await expect(card('Wayfarer 2')).toBeHidden();

  const refusal = { method: 'PUT', status: 500, body: { message: 'The lamps are out.' } };
  // A refused change must show the server's message; the same choice is then made again below,
  // when requests succeed.
  await whileFailing(server, `chats/${chatId}`, refusal, async () => {
    await card('Nine Moons').click();
    await expect(page.getByText('The lamps are out.')).toBeVisible();
  });
  await card('Nine Moons').click();
  await say('I wait for the fog to lift.');
  await expect
    .poll(async () => (await saved()).at(-1)!.choices[0]?.llmUsages?.[0]?.llmSnapshot?.name)
    .toBe('Nine Moons');

  await say('/model');
  // The review goes to Wayfarer 2, which was the selected model before the change.
  await page.getByRole('link', { name: 'Reviews, Wayfarer 2' }).click();
  await page.getByRole('button', { name: 'Write a Review' }).click();
  await page.getByRole('radio', { name: '4 stars' }).click();
  await page.getByRole('textbox', { name: 'How does it write?' }).fill('Keeps its promises.');
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Submit Review' }).click();
  // The changed label shows that the page now knows of a review by this player.
  await expect(page.getByRole('button', { name: 'Update Your Review' })).toBeVisible();
  await page.getByRole('radio', { name: 'Recent' }).click();
  await expect(page.getByText('Keeps its promises.')).toBeVisible();
});
