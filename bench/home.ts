// Measures how soon a new user sees the first story with its cover, and how smoothly the home page scrolls.
import type { Browser, Page } from '@playwright/test';
import { median, report, webFolder, withBrowserAndServer } from './_browser';
import { buildEmptyPage } from './_page';
import {
  measureDroppedFramesOfEmptyPage,
  measureDroppedFramesOfList,
  openPageWithScreenSize,
  SCREEN_SIZES,
  type Size,
} from './_scroll';

/**
 * An odd count, so that the sorted timings of a size have one middle value.
 */
const ROUNDS = 7;

/** Milliseconds from opening the URL until `isThere` returns true in the page; checked in every frame. */
async function timeUntil(browser: Browser, size: Size, url: string, isThere: () => boolean) {
  const page = await openPageWithScreenSize(browser, size);
  // The source text of `isThere` is pasted into the script, so it may use nothing but page globals
  // and what it declares itself. The script is installed before `goto`, so it looks from the
  // page's first frames on. `performance.now()` counts from the start of the navigation, which
  // keeps the time for creating the page out of the result.
  await page.addInitScript(`(() => {
    const look = () => ((${isThere})() ? (window.__there = performance.now()) : requestAnimationFrame(look));
    requestAnimationFrame(look);
  })()`);
  // Returns as soon as the navigation is committed. Waiting for the load isn't needed, because the
  // page takes the time itself.
  await page.goto(url, { waitUntil: 'commit' });
  const time = await page.waitForFunction(() => (window as { __there?: number }).__there, null, { timeout: 30_000 });
  const milliseconds = Number(await time.jsonValue());
  // Drops the cache and storage of this visit, so that the next round can't profit from them.
  await page.context().close();
  return milliseconds;
}

const hasText = () => document.getElementById('root')?.textContent.trim() !== '';

/** A story is visible and its image has loaded. */
const hasStory = () =>
  [...document.querySelectorAll('a[href^="/storylines/"]')].some(link => {
    // The cover isn't looked for in the link alone, but in everything below the element three
    // levels above it.
    const card = link.parentElement?.parentElement?.parentElement;
    const { top, width } = link.getBoundingClientRect();
    const pictures = [...(card?.querySelectorAll('img') ?? [])];
    // A hidden link has no width, and one that starts below the window isn't visible yet.
    // `complete` is also true for an image that failed to load, but its `naturalWidth` is then 0.
    return (
      width > 0 && top < window.innerHeight && pictures.some(({ complete, naturalWidth }) => complete && naturalWidth)
    );
  });

async function measureOpening(empty: string) {
  await withBrowserAndServer(
    async ({ browser, server: ours }) =>
      withBrowserAndServer(
        async ({ server: plain }) => {
          for (const size of Object.keys(SCREEN_SIZES) as Size[]) {
            const times: { text: number; story: number }[] = [];
            // Measures the plain page and the application alternately, so that other processes slow down both equally.
            for (let i = 0; i < ROUNDS; i++) {
              times.push({
                text: await timeUntil(browser, size, plain.url, hasText),
                story: await timeUntil(browser, size, ours.url, hasStory),
              });
            }
            // Each median is taken over its own list, so the two may stem from different rounds.
            // With 600 ms for the story and 200 ms for the text, the reported ratio is 3.
            const [text, story] = [median(times.map(one => one.text)), median(times.map(one => one.story))];
            const details = `${Math.round(story)} ms to ${Math.round(text)} ms`;
            report(`First story with its cover against an empty page's text, ${size}`, story / text, 3, details);
          }
        },
        { webDir: empty },
      ),
    { webDir: webFolder },
  );
}

/** Waits until the page has not changed for a second. */
const settled = (page: Page) =>
  page.evaluate(
    () =>
      new Promise<void>(resolve => {
        // Resolves a page that doesn't change at all; without this first timer, only a change
        // could start the countdown. Added or removed nodes restart it, changed attributes don't.
        let timer = setTimeout(resolve, 1000);
        const watch = () => {
          clearTimeout(timer);
          timer = setTimeout(resolve, 1000);
        };
        new MutationObserver(watch).observe(document.body, { subtree: true, childList: true });
      }),
  );

async function openHome(page: Page, url: string) {
  await page.goto(url, { waitUntil: 'networkidle' });
  await page.waitForFunction(hasStory, null, { timeout: 60_000 });
  await settled(page);
}

async function measureScrolling() {
  await withBrowserAndServer(async ({ browser, server }) => {
    for (const size of Object.keys(SCREEN_SIZES) as Size[]) {
      const page = await openPageWithScreenSize(browser, size);
      const loaded: string[] = [];
      // Must listen before the page is opened, or the first covers would be missed.
      page.on('request', request => {
        if (/\/media\/covers\//.test(request.url())) loaded.push(request.url());
      });
      await openHome(page, server.url);
      const shown = await page.evaluate(() =>
        [...document.querySelectorAll('img')]
          .filter(picture => {
            // A picture that is only partly in the window counts as shown. `src` gives the
            // absolute address, which is comparable with the address of a request.
            const { top, left, right, bottom } = picture.getBoundingClientRect();
            return top < window.innerHeight && bottom > 0 && left < window.innerWidth && right > 0;
          })
          .map(({ src }) => src),
      );
      report(`Covers loaded outside the view, ${size}`, loaded.filter(url => !shown.includes(url)).length, 0);

      const shares: number[] = [];
      const bare: number[] = [];
      for (let i = 0; i < ROUNDS; i++) {
        // Each round loads the page anew, because the previous round ended with the measurement of
        // the empty page.
        await openHome(page, server.url);
        shares.push(await measureDroppedFramesOfList(page));
        bare.push(await measureDroppedFramesOfEmptyPage(page));
      }
      const details = `a page without anything ${median(bare).toFixed(2)}`;
      report(`Frames in a hundred dropped while scrolling home, ${size}`, median(shares), 1, details);
      await page.context().close();
    }
  });
}

async function main() {
  // The two measurements run one after the other, so that neither slows down the other.
  await measureOpening(await buildEmptyPage());
  await measureScrolling();
}

void main();
