import type { Browser, Page } from '@playwright/test';
import { withAgreedTerms } from '../e2e/people';

export const SCREEN_SIZES = { phone: [390, 844], tablet: [820, 1180], desktop: [1440, 900] } as const;
export type Size = keyof typeof SCREEN_SIZES;

/** Pixels per frame, like a user who scrolls slowly and looks at the content. */
export const SCROLL_PIXELS_PER_FRAME = 16;

export async function openPageWithScreenSize(browser: Browser, size: Size) {
  const [width, height] = SCREEN_SIZES[size];
  const context = await browser.newContext({ viewport: { width, height } });
  // The compiler adds calls of `__name` to our functions, so it must exist in the page where they run.
  await context.addInitScript('globalThis.__name = named => named');
  // Video playback would distort the measurement.
  await context.route('**/*.mp4', route => route.abort());
  return withAgreedTerms(await context.newPage());
}

/** Scrolls the page's list from top to bottom at a constant speed; returns the percentage of dropped frames. */
export const measureDroppedFramesOfList = (page: Page, pace = SCROLL_PIXELS_PER_FRAME) =>
  page.evaluate(
    async ({ pace, frame }) => {
      const next = () => new Promise<number>(resolve => requestAnimationFrame(resolve));
      const findList = () =>
        [...document.querySelectorAll<HTMLElement>('#root *')].find(
          element =>
            element.scrollHeight > element.clientHeight + 200 &&
            element.offsetWidth > 300 &&
            /auto|scroll/.test(getComputedStyle(element).overflowY),
        );
      // Waits until the list can be scrolled. On a large screen, this needs the second page of the list.
      const timeoutMs = performance.now() + 30_000;
      let list = findList();
      for (; !list; list = findList()) {
        if (performance.now() > timeoutMs) throw new Error('There is nothing to scroll.');
        await next();
      }
      list.scrollTop = 0;
      const isAtEnd = () => list.scrollTop + list.clientHeight >= list.scrollHeight - 1;
      const start = await next();
      let [last, dropped, frames, atEnd] = [start, 0, 0, 0];
      // Waits at the end, because another page of the list may still be loading.
      while (atEnd < 120) {
        atEnd = isAtEnd() ? atEnd + 1 : 0;
        list.scrollTop += pace;
        const now = await next();
        const late = Math.max(0, Math.round((now - last) / frame) - 1);
        if (!atEnd) {
          dropped += late;
          frames += late + 1;
        }
        last = now;
      }
      return (100 * dropped) / frames;
    },
    { pace, frame: 1000 / 60 },
  );

const BARE =
  '<div id="root"><div style="height:800px;width:390px;overflow:auto"><p style="height:9000px">Hello</p></div></div>';

/** Percentage of frames that an empty page drops on this machine, for comparison. */
export async function measureDroppedFramesOfEmptyPage(page: Page) {
  await page.setContent(BARE);
  return measureDroppedFramesOfList(page);
}
