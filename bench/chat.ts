// Measures how long a long chat takes to open, and how smoothly a reply streams in it at 50 frames per second.
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import type { Page } from '@playwright/test';
import { signIn } from '../e2e/people';
import { createSampleId } from '../world/ids';
import { median, report, withBrowserAndServer } from './_browser';

/**
 * 300 frames of 20 ms make a reply of about 6 seconds, of which 0.6 * 300 * 20 = 3600 ms are
 * measured.
 */
const FRAMES = 300;
const FRAME_MS = 20;
/** Only the middle of the reply is measured. */
const WATCHED_MS = 0.6 * FRAMES * FRAME_MS;
const SHORT = 10;
const LONG = 1000;
const ROUNDS = 5;
const REPLIES = 3;

/** Simulated language model that streams a reply at a constant speed. */
const storyteller = createServer(async (_request, response) => {
  response.writeHead(200, { 'Content-Type': 'text/event-stream' });
  const send = (choice: object) => response.write(`data: ${JSON.stringify({ choices: [choice] })}\n\n`);
  const start = Date.now();
  for (let i = 1; i <= FRAMES; i++) {
    // Frames 40, 80 and so on up to 280 end a paragraph; the others add a numbered word that the
    // test can wait for.
    send({ delta: { content: i % 40 ? `word${i} ` : 'end.\n\n' } });
    // The delay is counted from the start of the reply, so late timers don't add up. After frame
    // 10 the loop sleeps until 200 ms: for 5 ms if 195 have passed, not at all if 210 have.
    await new Promise(resolve => setTimeout(resolve, Math.max(0, start + i * FRAME_MS - Date.now())));
  }
  send({ delta: {}, finish_reason: 'stop' });
  response.end('data: [DONE]\n\n');
});

async function main() {
  // Port 0 lets the system choose a free port, which is known only once the server listens.
  await new Promise<void>(resolve => storyteller.listen(0, '127.0.0.1', resolve));
  const url = `http://127.0.0.1:${(storyteller.address() as AddressInfo).port}`;
  try {
    await withBrowserAndServer(
      async ({ browser, server }) => {
        const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
        // The compiler adds calls of `__name` to our functions, so it must exist in the page where they run.
        await context.addInitScript('globalThis.__name = named => named');
        // Skips the terms of use, the tutorial and the request for a review.
        const setting = JSON.stringify({ agreedTerms: true, chatTutorialSeen: true, askedForReview: true });
        // `setting` is already a JSON string inside the stored object. The inner call serializes
        // that object, and the outer one turns the result into a quoted literal for the script.
        await context.addInitScript(
          `localStorage.setItem('persist:root', ${JSON.stringify(JSON.stringify({ setting }))})`,
        );
        const page = await context.newPage();
        const { token } = await signIn(page, server, 'reader');
        const chatOf = async (messages: number) => {
          const post = async (path: string, body: object) => (await server.call(path, { body, token })).body.data;
          const story = messages === LONG ? 'ferrywoman' : 'orrin-deep';
          const { _id } = await post('chats', { _storylineId: createSampleId('storyline', story) });
          await post(`chats/${_id}/start`, { personaName: 'Reader' });
          const restore = () => server.call('/control/story', { body: { chatId: _id, messages } });
          await restore();
          return { messages, url: `${server.url}/chats/${_id}`, restore };
        };
        const [short, long] = [await chatOf(SHORT), await chatOf(LONG)];

        const opening = { short: [] as number[], long: [] as number[] };
        // This opening isn't counted, because the first load has to fetch and compile scripts that
        // later ones may find in the cache.
        await timeOpening(page, short);
        // Short and long alternate, so that a slow phase of the machine affects both.
        for (let i = 0; i < ROUNDS; i++) {
          opening.short.push(await timeOpening(page, short));
          opening.long.push(await timeOpening(page, long));
        }
        const [quick, slow] = [median(opening.short), median(opening.long)];
        report(
          `Opening a chat of ${LONG} messages against one of ${SHORT}`,
          slow / quick,
          1.5,
          `${slow} to ${quick} ms`,
        );

        const replies = { short: [] as Followed[], long: [] as Followed[] };
        for (let i = 0; i < REPLIES; i++) {
          replies.short.push(await followReply(page, short));
          replies.long.push(await followReply(page, long));
        }
        const [few, many] = [replies.short, replies.long].map(seen => median(seen.map(({ busy }) => busy)));
        const all = [...replies.short, ...replies.long];
        const details = `${many} to ${few} ms of ${WATCHED_MS}`;
        report('Main thread while a reply streams, long chat against short', many! / few!, 1.2, details);
        // The median of these values is used, because other processes slow down only some of the replies.
        const longest = all.map(seen => seen.longest);
        report('Longest task meanwhile in ms', median(longest), 50, `of each reply: ${longest.join(', ')}`);
        // The maximum is taken here, not the median, so a single change in one reply is enough to
        // show.
        report('Rows drawn beside the newest', Math.max(...all.map(({ otherRows }) => otherRows)), 0);
      },
      { storyteller: { url } },
    );
  } finally {
    storyteller.close();
  }
}

interface Followed {
  busy: number;
  longest: number;
  otherRows: number;
}

interface Chat {
  messages: number;
  url: string;
  restore: () => Promise<unknown>;
}

/**
 * The full stop keeps numbers apart: "night 10." doesn't match "night 100."
 */
const newestOf = (page: Page, { messages }: Chat) => page.getByText(`I wait for night ${messages}.`);

async function timeOpening(page: Page, chat: Chat) {
  // Leaving the app first keeps the unloading of the previous chat out of the measured time.
  await page.goto('about:blank');
  const start = Date.now();
  await page.goto(chat.url);
  await newestOf(page, chat).waitFor();
  return Date.now() - start;
}

/** Loads the whole chat into the list and then streams a reply. */
async function followReply(page: Page, chat: Chat): Promise<Followed> {
  await timeOpening(page, chat);
  // If no dialog appears within two seconds, the click fails and the failure is ignored.
  await page
    .getByRole('dialog')
    .getByRole('button', { name: 'Close' })
    .click({ timeout: 2000 })
    .catch(() => {});
  await readBack(page);
  const session = await page.context().newCDPSession(page);
  await session.send('Performance.enable');
  const busyTime = async () => {
    const { metrics } = await session.send('Performance.getMetrics');
    // `TaskDuration` is a running total in seconds, so callers need the difference of two
    // readings.
    return 1000 * metrics.find(({ name }) => name === 'TaskDuration')!.value;
  };

  await page.getByRole('textbox').fill('Go on.');
  await page.getByRole('button', { name: 'Send message' }).click();
  // Word 9 is sent about 160 ms into the reply. With the pause of 500 ms and the 3600 ms watched,
  // the measurement ends near 4300 ms, while the reply is still streaming.
  await page.getByText('word9 ').first().waitFor();
  await page.waitForTimeout(500);
  // The observers are installed before the first reading of the busy time, so that their setup
  // isn't counted.
  await page.evaluate(watchPage);
  const before = await busyTime();
  await page.waitForTimeout(WATCHED_MS);
  const busy = Math.round((await busyTime()) - before);
  const seen = await page.evaluate(() => (window as unknown as { seen: { longest: number; rows: number } }).seen);
  // The reply must be over before the chat is reset below.
  await page.getByRole('button', { name: 'Stop generating' }).waitFor({ state: 'hidden' });
  // Removes the new messages, so that each round starts with the same chat.
  await chat.restore();
  return { busy, longest: Math.round(seen.longest), otherRows: seen.rows };
}

/** Scrolls up to the first message and back to the end. */
async function readBack(page: Page) {
  await page.evaluate(async () => {
    // Takes the scrollable `div` with the tallest content, which is assumed to be the message
    // list.
    const list = [...document.querySelectorAll('div')]
      .filter(({ scrollHeight, clientHeight }) => clientHeight > 300 && scrollHeight > clientHeight + 50)
      .sort((a, b) => b.scrollHeight - a.scrollHeight)[0]!;
    const isThere = () => /Night 0\./.test(list.textContent ?? '');
    // Each pause gives older messages time to load before the next step up. The loop gives up
    // after 2000 steps, at least 100 seconds.
    for (let i = 0; i < 2000 && !isThere(); i++) {
      list.scrollTop -= 2000;
      await new Promise(resolve => setTimeout(resolve, 50));
    }
    if (!isThere()) throw new Error('The first message never came.');
    for (let i = 0; i < 40; i++) {
      // The height can change while rows are drawn, so the jump to the end is repeated for about
      // two seconds.
      list.scrollTop = list.scrollHeight;
      await new Promise(resolve => setTimeout(resolve, 50));
    }
  });
}

/** Runs in the page: records long tasks, and changes in rows other than the newest. */
function watchPage() {
  const seen = { longest: 0, rows: 0 };
  Object.assign(window, { seen });
  new PerformanceObserver(list => {
    for (const { duration } of list.getEntries()) seen.longest = Math.max(seen.longest, duration);
  }).observe({ entryTypes: ['longtask'] });
  // Only elements without children count, so a wrapper with the same text isn't watched too. The
  // streamed reply has other text and is left out.
  const old = [...document.querySelectorAll('div')].filter(
    element => /^I wait for night \d+\.$/.test(element.textContent ?? '') && element.children.length === 0,
  );
  // Without this check, a page with no matching rows would report zero changes.
  if (!old.length) throw new Error('There are no earlier rows to watch.');
  for (const element of old) {
    new MutationObserver(() => {
      // Counts callbacks, not distinct rows: several changes delivered together add one, and the
      // same row can add more later.
      seen.rows++;
    }).observe(element, { childList: true, characterData: true, subtree: true, attributes: true });
  }
}

void main();
