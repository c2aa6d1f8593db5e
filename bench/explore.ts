// Measures how smoothly the explore page scrolls while 300 cards load, and whether its memory use grows.
import type { Page } from '@playwright/test';
import type { Storyline } from '@/types/storyline';
import { median, report, webFolder, withBrowserAndServer } from './_browser';
import {
  measureDroppedFramesOfEmptyPage,
  measureDroppedFramesOfList,
  openPageWithScreenSize,
  SCREEN_SIZES,
  SCROLL_PIXELS_PER_FRAME,
  type Size,
} from './_scroll';

const CARDS = 300;
const ROUNDS = 3;

type Server = Parameters<Parameters<typeof withBrowserAndServer>[0]>[0]['server'];

/** Copies the sample stories until there are enough cards for the measurement. */
async function fillWorld(server: Server) {
  const { data } = (await server.call('search?type=storyline&pageSize=50')).body.data as { data: Storyline[] };
  // The search supplies the ids, and the copies are made from each story's own record.
  const stories = await Promise.all(
    data.map(async ({ _id }) => (await server.call(`storylines/${_id}`)).body.data as Storyline),
  );
  // With 12 stories, for example, 288 copies are added, and number 12 copies story 0 again. The
  // `_id` is left out, so a copy doesn't carry the id of its source.
  for (let i = stories.length; i < CARDS; i++) {
    const { _id, ...row } = stories[i % stories.length]!;
    await server.call('/control/records', { body: { collection: 'storylines', row } });
  }
}

const cardsOn = (page: Page) => page.locator('a[href^="/storylines/"]').count();

async function memoryOf(page: Page) {
  const client = await page.context().newCDPSession(page);
  // Collecting garbage first leaves only objects that are still referenced, so two readings can be
  // compared. The result is in megabytes.
  await client.send('HeapProfiler.collectGarbage');
  const { usedSize } = await client.send('Runtime.getHeapUsage');
  await client.detach();
  return usedSize / 1e6;
}

void withBrowserAndServer(
  async ({ browser, server }) => {
    await fillWorld(server);
    for (const size of Object.keys(SCREEN_SIZES) as Size[]) {
      const shares: number[] = [];
      const bare: number[] = [];
      const growth: number[] = [];
      for (let i = 0; i < ROUNDS; i++) {
        // Each round has a fresh context, so the preferences dialog is expected every time.
        const page = await openPageWithScreenSize(browser, size);
        await page.goto(`${server.url}/explore`, { waitUntil: 'networkidle' });
        // Closes the dialog that asks new users about their preferences.
        await page.getByRole('button', { name: 'Confirm' }).click({ timeout: 60_000 });
        await page.locator('a[href^="/storylines/"]').first().waitFor({ timeout: 60_000 });
        // The first pass also loads the remaining cards, so memory is read only after it. The
        // second pass, at 160 pixels per frame, then shows growth from scrolling alone.
        shares.push(await measureDroppedFramesOfList(page));
        const cards = await cardsOn(page);
        // A list that stopped loading early would be shorter and easier to scroll, so its result
        // would mean little.
        if (cards < CARDS) throw new Error(`Only ${cards} cards came.`);
        const before = await memoryOf(page);
        await measureDroppedFramesOfList(page, 10 * SCROLL_PIXELS_PER_FRAME);
        growth.push((await memoryOf(page)) / before);
        // This replaces the content of the page, so it has to be the last measurement of the
        // round.
        bare.push(await measureDroppedFramesOfEmptyPage(page));
        await page.context().close();
      }
      const details = `a page without anything ${median(bare).toFixed(2)}`;
      report(`Frames in a hundred dropped while scrolling through ${CARDS} cards, ${size}`, median(shares), 1, details);
      report(`Memory after scrolling through them again, against before, ${size}`, median(growth), 1.1);
    }
  },
  { webDir: webFolder },
);
