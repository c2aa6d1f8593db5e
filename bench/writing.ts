// Measures typing in a long plot, while the tokens of the plot and of a long codex (the story's reference entries) are
// counted.
import { playUndisturbed, signIn } from '../e2e/people';
import { measureLongestTaskMs, median, report, withBrowserAndServer } from './_browser';

const PLOT_LENGTH = 50_000;
const ENTRIES = 100;
const KEYS = 20;

void withBrowserAndServer(async ({ browser, server }) => {
  const context = await browser.newContext({ viewport: { width: 1440, height: 900 } });
  await context.addInitScript('globalThis.__name = named => named');
  const page = await context.newPage();
  const { token } = await signIn(page, server, 'author');
  await playUndisturbed(page);
  // The sentence has 41 characters with its space, and `repeat` rounds 1,219.5 down, so the plot
  // has 49,979 characters.
  const plot = 'The fog knows every name in the harbour. '.repeat(PLOT_LENGTH / 41);
  // Even entries are quests and odd ones lore. An entry's text is 38 or 39 characters repeated 50
  // times, so the codex has 194,500 characters in all, about four times the plot.
  const codex = Array.from({ length: ENTRIES }, (_, i) => ({
    title: `Lamp ${i}`,
    description: 'Read when somebody lights it',
    category: i % 2 ? 'lore' : 'quest',
    assets: [{ type: 'text', content: `Lamp ${i} burns with whale oil and envy. `.repeat(50) }],
  }));
  const body = {
    title: 'Fog',
    category: 'mystery',
    visibility: 'private',
    advancedMode: true,
    plot,
    promptPlot: plot,
    firstMessages: ['The lamps go out.'],
    toolSettings: [{ toolId: 'codex', mode: 'required', instruction: null }],
    codex,
  };
  const { _id } = (await server.call('storylines', { body, token })).body.data;

  await page.goto(`${server.url}/storylines/${_id}/edit`);
  const field = page.getByRole('textbox', { name: 'Plot (for the AI)' });
  await field.press('Control+End');
  // Leaves time for the editor to finish its first work on the long texts, so that the keys are
  // measured and not the loading.
  await page.waitForTimeout(3000);
  const typed: number[] = [];
  // Presses one key at a time and waits for its measurement before the next, so each value belongs
  // to one key.
  for (let i = 0; i < KEYS; i++) typed.push(await measureLongestTaskMs(page, () => field.press('a'), 150));
  report(
    `Longest task in ms at a key in a plot of ${PLOT_LENGTH} characters beside ${ENTRIES} codex entries`,
    Math.max(...typed),
    50,
    `the middle one ${Math.round(median(typed))}`,
  );
});
