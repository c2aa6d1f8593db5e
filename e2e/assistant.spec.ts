/*
 * Talks to the assistant on the page for a custom persona, with faults set on the server to make
 * its turns slow or fail. The first turn is answered while the panel is closed, the second is
 * refused and then retried. At the end the persona form must hold what the conversation produced,
 * even after a new chat has been started.
 */
import { createSampleId } from '../world/ids';
import { fault } from './chats';
import { expect, expectAccessible, test } from './fixtures';
import { playUndisturbed, signInAsGuest } from './people';

test('the assistant fills in a persona, continues while its chat is closed, and can retry after an error', async ({
  page,
  server,
}) => {
  const { token } = await signInAsGuest(page, server);
  await playUndisturbed(page);
  const body = { _storylineId: createSampleId('storyline', 'borrowed-winters') };
  const chat = (await server.call('chats', { token, body })).body.data;
  await page.goto(`/chats/${chat._id}/custom-persona`);

  const button = (name: string | RegExp) => page.getByRole('button', { name });
  const panel = page.getByRole('dialog', { name: /Lumari/ });
  const say = async (words: string) => {
    await panel.getByRole('textbox').fill(words);
    await panel.getByRole('button', { name: 'Send' }).click();
  };
  await button(/^Not sure who to be/).click();
  await expect(panel.getByText('Build me a persona that fits this story')).toBeVisible();
  await expectAccessible(page);

  const turns = 'service-agents/renvi/app-turn';
  // The delay keeps the reply pending long enough to close the panel before it arrives.
  await fault(server, turns, { delay: 1500 });
  await say('a shy botanist who talks to moss, 34');
  await panel.getByRole('button', { name: 'Close' }).last().click();
  await expect(button(/still cooking/)).toBeVisible();
  // Clicking the notice of the reply opens the panel again, where the answer is then checked.
  await button(/replied/).click();
  await expect(panel.getByText(/ · .* Dova$/)).toBeVisible();
  await expect(panel.getByText('Build me a persona that fits this story')).toBeHidden();

  // The refusal asks for a sign-up, so a dialog covers the panel and must be closed with Escape
  // before Retry can be clicked. The test relies on the retry no longer meeting this fault.
  await fault(server, turns, { status: 402, body: { message: 'Too little.', data: { signUpRequired: true } } });
  await say('to find my sister');
  await expect(button('Bind with email')).toBeVisible();
  await page.keyboard.press('Escape');
  await panel.getByRole('button', { name: 'Retry' }).click();
  // One line from the first turn and one from the retried turn; the refused attempt must not leave
  // another.
  await expect(panel.getByText(/ · .* Dova$/)).toHaveCount(2);

  // A new chat clears the conversation but must not undo the persona, which the checks on the form
  // below confirm.
  await panel.getByRole('button', { name: 'New chat' }).click();
  await expect(panel.getByText('to find my sister')).toBeHidden();
  await panel.getByRole('button', { name: 'Close' }).last().click();
  await expect(page.getByRole('textbox', { name: 'Short description' })).toHaveValue(/^A shy botanist of 34/);
  await expect(page.getByText(/to find (?:her|his) sister/i)).toBeVisible();
});
