// Measures opening the settings in a long chat, and typing a long prompt in them.
import { playUndisturbed, signIn } from '../e2e/people';
import { createSampleId } from '../world/ids';
import { measureLongestTaskMs, median, report, withBrowserAndServer } from './_browser';

const MESSAGES = 1000;
const PROMPT_LENGTH = 20_000;
const ROUNDS = 5;
const KEYS = 20;

void withBrowserAndServer(async ({ browser, server }) => {
  const context = await browser.newContext({ viewport: { width: 1440, height: 900 } });
  await context.addInitScript('globalThis.__name = named => named');
  const page = await context.newPage();
  const { token } = await signIn(page, server, 'reader');
  await playUndisturbed(page);
  // Returns the `data` of the answer, which for a new chat contains its `_id`.
  const post = async (path: string, body: object) => (await server.call(path, { body, token })).body.data;
  const { _id } = await post('chats', { _storylineId: createSampleId('storyline', 'ferrywoman') });
  await post(`chats/${_id}/start`, { personaName: 'Reader' });
  await server.call('/control/story', { body: { chatId: _id, messages: MESSAGES } });
  // The sentence has 18 characters with its space. `repeat` drops the fraction of 1,111.1, so the
  // prompt has 19,998 characters.
  const userPrompt = 'Let the fog talk. '.repeat(PROMPT_LENGTH / 18);
  await server.call(`chats/${_id}`, { method: 'PUT', body: { settings: { userPrompt } }, token });

  await page.goto(`${server.url}/chats/${_id}`);
  // This button also tells whether the settings are open: the test waits for it to appear or to be
  // hidden.
  const prompts = page.getByRole('button', { name: 'Custom Prompts' });
  // Closes the suggestion to create chapters, which appears in long chats.
  await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click();
  // The settings are already open when the chat has loaded, so each round below closes them first
  // and then measures opening them again.
  await prompts.waitFor();
  const opened: number[] = [];
  for (let i = 0; i < ROUNDS; i++) {
    // The music player also has a button with this name.
    await page.getByRole('button', { name: 'Close', exact: true }).first().click();
    await prompts.waitFor({ state: 'hidden' });
    // Keeps the work of closing the settings out of the measurement that follows.
    await page.waitForTimeout(500);
    const open = async () => {
      await page.getByRole('button', { name: 'Settings' }).click();
      await prompts.waitFor();
    };
    opened.push(await measureLongestTaskMs(page, open, 500));
  }
  report(`Longest task in ms when the settings open beside ${MESSAGES} messages`, median(opened), 50);

  // The last round has left the settings open, so the prompts can be reached directly.
  await prompts.click();
  await page.getByRole('button', { name: 'Edit', exact: true }).click();
  const field = page.getByRole('textbox', { name: 'Guidance Prompt' });
  // Puts the cursor at the end of the long prompt, so the keys add to it there.
  await field.press('Control+End');
  await page.waitForTimeout(1000);
  const typed: number[] = [];
  // Each key is measured on its own and the slowest one is reported, because a single key that
  // hangs is already noticeable. A median would hide it.
  for (let i = 0; i < KEYS; i++) typed.push(await measureLongestTaskMs(page, () => field.press('a'), 100));
  report(`Longest task in ms at a key in a prompt of ${PROMPT_LENGTH} characters`, Math.max(...typed), 50);
});
