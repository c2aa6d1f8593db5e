// Checks that the dice code loads only with the first roll, and that the animation doesn't block the page.
import { playUndisturbed, signIn } from '../e2e/people';
import { createSampleId } from '../world/ids';
import { median, report, withBrowserAndServer } from './_browser';

const THROWS = 5;
/** Slightly shorter than the animation, which takes two seconds before the result appears. */
const FALL_MS = 1950;

const main = () =>
  withBrowserAndServer(async ({ browser, server }) => {
    const page = await browser.newPage({ baseURL: server.url, viewport: { width: 390, height: 844 } });
    // The compiler adds calls of `__name` to our functions, so it must exist in the page where they run.
    await page.addInitScript('globalThis.__name = named => named');
    let files = 0;
    page.on('response', async response => {
      const url = response.url();
      const isModel = /\.(glb|xpng|xjpg)/.test(url);
      const isCode = url.endsWith('.js') && (await response.text().catch(() => '')).includes('WebGLRenderer');
      if (isModel || isCode) files++;
    });
    const { token } = await signIn(page, server, 'reader');
    await playUndisturbed(page);
    const request = async (path: string, body: object) => (await server.call(path, { body, token })).body.data;
    const { _id } = await request('chats', { _storylineId: createSampleId('storyline', 'ferrywoman') });
    await request(`chats/${_id}/start`, { personaName: 'Reader' });
    await page.goto(`/chats/${_id}`);
    const field = page.getByRole('textbox', { name: 'Message' });
    await field.waitFor();
    // Waits a fixed time, because the connection for notifications stays open and the network never becomes idle.
    await page.waitForTimeout(3000);
    report('Files of the dice in a chat without a throw', files, 0);

    await page.evaluate(watchTasks);
    const longest: number[] = [];
    const goOn = page.getByRole('button', { name: 'Go on' });
    for (let i = 0; i < THROWS; i++) {
      await field.fill('/roll d20');
      await page.getByRole('button', { name: 'Send message' }).click();
      await goOn.getByText('Rolling...').waitFor();
      longest.push(await page.evaluate(longestWhileFalling, FALL_MS));
      await goOn.click();
      await goOn.waitFor({ state: 'hidden' });
    }
    const details = `${files} files fetched for the throws, longest ${longest.map(Math.round).join(', ')} ms`;
    report('Longest task while a die tumbles, in tenths of a second', median(longest) / 100, 1, details);
  });

type Watched = Window & { tasks?: PerformanceEntry[] };

/** Runs in the browser: records long tasks. */
function watchTasks() {
  const tasks: PerformanceEntry[] = [];
  (window as Watched).tasks = tasks;
  new PerformanceObserver(list => tasks.push(...list.getEntries())).observe({ type: 'longtask' });
}

/** Runs in the browser: returns the longest task, in milliseconds, while the dice were falling. */
async function longestWhileFalling(fall: number) {
  while (document.body.textContent!.includes('Rolling...')) await new Promise(requestAnimationFrame);
  const end = performance.now();
  await new Promise(resolve => setTimeout(resolve, 300));
  const own = (window as Watched).tasks!.filter(({ startTime }) => startTime > end - fall && startTime < end);
  return Math.max(0, ...own.map(({ duration }) => duration));
}

void main();
