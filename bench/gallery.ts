// Measures scrolling in a gallery with thousands of images, and how many images load without being seen.
import { signIn, withAgreedTerms } from '../e2e/people';
import { measureLongestTaskMs, median, report, withBrowserAndServer } from './_browser';

const ITEMS = 5000;
const SIZES = { phone: [390, 844], desktop: [1440, 900] } as const;
/** Pixels per frame, like a fast swipe. */
const PACE = 60;
const FRAMES = 300;
const ROUNDS = 3;

void withBrowserAndServer(async ({ browser, server }) => {
  for (const [size, [width, height]] of Object.entries(SIZES)) {
    const context = await browser.newContext({ viewport: { width, height } });
    await context.addInitScript('globalThis.__name = named => named');
    const page = await withAgreedTerms(await context.newPage());
    // Each screen size has its own user, so its gallery isn't filled by the other run.
    const { token } = await signIn(page, server, `collector_${size}`);
    const { _id: _userId } = (await server.call('auth/profile', { token })).body.data;
    for (let i = 0; i < ITEMS; i++) {
      // The query makes each address unique, so that requests for the same file can be told apart.
      const url = `media://covers/ferrywoman-small.webp?${i}`;
      // Heights repeat in steps of 60 from 300 to 660; picture 9 gets 300 + 2 * 60 = 420.
      const row = { _userId, type: 'image', url, width: 400, height: 300 + (i % 7) * 60, description: `Number ${i}` };
      await server.call('/control/records', { body: { collection: 'media', row } });
    }
    const asked = new Set<string>();
    // Listening starts before the gallery opens, so that its first requests are recorded too.
    page.on('request', request => {
      if (request.url().includes('ferrywoman-small')) asked.add(request.url());
    });

    await page.goto(`${server.url}/creation/gallery`);
    // The picture added last is expected at the top, and number 0 at the far end.
    await page.getByRole('button', { name: `Number ${ITEMS - 1}` }).waitFor();
    await page.waitForTimeout(1500);
    const seen = await page.evaluate(() =>
      [...document.querySelectorAll('img')]
        .filter(picture => {
          const { top, bottom } = picture.getBoundingClientRect();
          // A picture that is only partly inside the window counts as seen.
          return top < window.innerHeight && bottom > 0;
        })
        .map(({ src }) => src),
    );
    report(`Pictures loaded outside the view, ${size}`, [...asked].filter(url => !seen.includes(url)).length, 0);

    const scrolled = (pace: number, frames: number) =>
      page.evaluate(
        async ([pace, frames]) => {
          // Takes the first wide element in document order whose content is over 500 pixels taller
          // than itself.
          const list = [...document.querySelectorAll<HTMLElement>('#root *')].find(
            ({ scrollHeight, clientHeight, offsetWidth }) => scrollHeight > clientHeight + 500 && offsetWidth > 300,
          )!;
          for (let i = 0; i < frames!; i++) {
            list.scrollTop += pace!;
            await new Promise(requestAnimationFrame);
          }
          return list.scrollTop + list.clientHeight >= list.scrollHeight - 1;
        },
        [pace, frames],
      );
    const first = page.getByRole('button', { name: 'Number 0', exact: true });
    // Scrolls down until the oldest picture is present, so that the timed rounds run on a fully
    // loaded list. The number of tries is limited in case it never appears.
    for (let i = 0; i < ITEMS && !(await first.count()); i++) await scrolled(100_000, 4);
    // Garbage collection may delay one of the rounds, so several are measured.
    const longest: number[] = [];
    for (let round = 0; round < ROUNDS; round++) {
      // The browser clamps the position at 0, so this returns to the top from anywhere. The jump
      // of 100,000 pixels then starts each round at the same place, away from the pictures at the
      // top.
      await scrolled(-10_000_000, 2);
      await page.waitForTimeout(500);
      await scrolled(100_000, 1);
      await page.waitForTimeout(500);
      // 300 frames of 60 pixels cover 18,000 pixels, about five seconds at 60 frames per second.
      longest.push(await measureLongestTaskMs(page, async () => void (await scrolled(PACE, FRAMES)), 300));
    }
    report(
      `Longest task in ms while ${ITEMS} pictures are scrolled, ${size}`,
      median(longest),
      50,
      longest.map(Math.round).join(', '),
    );
    await context.close();
  }
});
