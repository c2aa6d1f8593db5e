// What the dice cost a chat: nothing before the first throw, and no standstill while a die tumbles.
import { openChat } from '../e2e/chats';
import { median, report, withBrowser } from './_browser';

const THROWS = 5;
/** The die is in the air for two seconds before its outcome is told. */
const FALL_MS = 1950;

const main = () =>
  withBrowser(async ({ browser, server }) => {
    const page = await browser.newPage({ baseURL: server.url, viewport: { width: 390, height: 844 } });
    let files = 0;
    page.on('response', async response => {
      const url = response.url();
      const isModel = /\.(glb|xpng|xjpg)/.test(url);
      const isCode = url.endsWith('.js') && (await response.text().catch(() => '')).includes('WebGLRenderer');
      if (isModel || isCode) files++;
    });
    const { say } = await openChat(page, server, { messages: 10 });
    await page.waitForLoadState('networkidle');
    report('Files of the dice in a chat without a throw', files, 0);

    await page.evaluate(watchTasks);
    const longest: number[] = [];
    const goOn = page.getByRole('button', { name: 'Go on' });
    for (let i = 0; i < THROWS; i++) {
      await say('/roll d20');
      await goOn.getByText('Rolling...').waitFor();
      longest.push(await page.evaluate(longestWhileFalling, FALL_MS));
      await goOn.click();
      await goOn.waitFor({ state: 'hidden' });
    }
    const details = `${files} files fetched for the throws, longest ${longest.map(Math.round).join(', ')} ms`;
    report('Longest task while a die tumbles, in tenths of a second', median(longest) / 100, 1, details);
  });

type Watched = Window & { tasks?: PerformanceEntry[] };

/** Runs in the page. */
function watchTasks() {
  const tasks: PerformanceEntry[] = [];
  (window as Watched).tasks = tasks;
  new PerformanceObserver(list => tasks.push(...list.getEntries())).observe({ type: 'longtask' });
}

/** Runs in the page. */
async function longestWhileFalling(fall: number) {
  while (document.body.textContent!.includes('Rolling...')) await new Promise(requestAnimationFrame);
  const end = performance.now();
  await new Promise(resolve => setTimeout(resolve, 300));
  const own = (window as Watched).tasks!.filter(({ startTime }) => startTime > end - fall && startTime < end);
  return Math.max(0, ...own.map(({ duration }) => duration));
}

void main();
