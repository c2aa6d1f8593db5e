/*
 * Tests the home page: a stable layout while sections load, reloading, the adult content setting,
 * story cards, the intro video and the link to the last story. Several tests hold back requests
 * and release them at a chosen moment, because the faults they look for appear only when answers
 * arrive late or in an unusual order. Layout checks measure the vertical position of a text with
 * topOf and first wait with findRestingPosition until it stops moving. Pauses before a check for
 * absence give a wrong change time to appear.
 */
import type { Page, Route } from '@playwright/test';
import { createSampleId } from '../world/ids';
import { openChat } from './chats';
import { expect, test } from './fixtures';
import { signIn, withAgreedTerms } from './people';
import { swipe } from './touch';

/**
 * Gives the distance from the top of the window in whole pixels, or NaN if the text has no box.
 * NaN fails comparisons with numbers, so polling goes on until the text exists.
 */
const topOf = async (page: Page, text: string) => {
  const box = await page.getByText(text, { exact: true }).first().boundingBox();
  return Math.round(box?.y ?? Number.NaN);
};
const scrollTo = async (page: Page, text: string, top: number) => {
  // The wheel acts on whatever is under the mouse, so the mouse is moved onto the page first.
  await page.mouse.move(200, 500);
  // Scrolls by the remaining distance: a text at 900 that should be at 420 needs 480 pixels.
  await page.mouse.wheel(0, (await topOf(page, text)) - top);
  await expect.poll(() => topOf(page, text)).toBeLessThan(top + 40);
};

/**
 * Reads the position every 600 ms until two readings in a row agree. For 428, 421, 421 the
 * differences are NaN, -7 and 0, so the third reading is returned. The initial NaN makes sure that
 * a single reading is never enough.
 */
async function findRestingPosition(page: Page, text: string) {
  let top = Number.NaN;
  await expect
    .poll(
      async () => {
        const before = top;
        top = await topOf(page, text);
        return top - before;
      },
      { intervals: [600] },
    )
    .toBe(0);
  return top;
}

/**
 * The order of the checks matters: a request with both a category and a sort type counts as
 * 'category'. The sort type is used only if neither of the other two is present.
 */
const shelfOf = (url: string) => {
  const query = new URL(url).searchParams;
  return query.get('featured') ? 'featured' : query.get('category') ? 'category' : query.get('sortType');
};

test('the home page does not jump when sections above the visible one load late or fail', async ({ page }) => {
  const waiting = new Map<string, Route>();
  await page.route('**/api/search?*', async route => {
    const shelf = shelfOf(route.request().url());
    if (shelf === 'featured' || shelf === 'calendarMostMessage' || shelf === 'category') {
      // The current size makes each key unique. Without it, a second category request would
      // replace the first, which would then never be answered.
      waiting.set(`${shelf} ${waiting.size}`, route);
    } else await route.continue();
  });
  await page.goto('/');
  const title = 'Most Liked Today';
  await expect(page.getByText(title)).toBeVisible();
  // All five requests must be held before the position is measured, so that no late section
  // escapes the test.
  await expect.poll(() => waiting.size).toBe(5);
  await scrollTo(page, title, 420);
  const before = await findRestingPosition(page, title);

  // Sections above the visible one load late or fail. The visible section must not move.
  const [featured, ...others] = [...waiting].sort(([a], [b]) => b.localeCompare(a));
  // The descending sort puts 'featured' first, and the loop answers it last. The reversed rest
  // begins with 'calendarMostMessage', followed by the categories. Only the categories get real
  // answers.
  for (const [name, route] of [...others.reverse(), featured!]) {
    if (name.startsWith('category')) await route.continue();
    else await route.fulfill({ status: 500, json: { message: 'Out of order' } });
    // Without the pause, the check could pass before the page has dealt with the answer.
    await page.waitForTimeout(200);
    await expect.poll(() => topOf(page, title)).toBe(before);
  }
  // Sections whose requests failed must disappear with their headings, not stay behind empty.
  await expect(page.getByText('Most Messages Today')).toHaveCount(0);
  await expect(page.getByText('Seen on Ads')).toHaveCount(0);
  await expect.poll(() => topOf(page, title)).toBe(before);

  // Far more than the distance to the top, where scrolling simply stops.
  await page.mouse.wheel(0, -20_000);
  await expect(page.getByText('Live the Story, Feel the Thrill')).toBeInViewport();
  const gap = async () =>
    (await topOf(page, 'Trending Today')) - (await topOf(page, 'Live the Story, Feel the Thrill'));
  // Space still reserved for failed sections would push the two texts further apart than this.
  await expect.poll(gap).toBeLessThan(800);
});

test('the home page reloads when pulled down at the top, or when its tab is pressed again', async ({
  browser,
  baseURL,
}) => {
  // Pulling needs a touchscreen, so the test builds its own context. It therefore has to prepare
  // the agreed terms itself and close the context at the end.
  const context = await browser.newContext({ baseURL, hasTouch: true, viewport: { width: 390, height: 844 } });
  await withAgreedTerms(context);
  const page = await context.newPage();
  let loads = 0;
  // Counts one request per load of the home page: the first page of one particular list. Later
  // pages of that list do not count.
  page.on('request', request => {
    if (request.url().includes('sortType=publishedAt') && request.url().includes('&page=1&')) loads += 1;
  });
  await page.goto('/');
  await expect(page.getByRole('link', { name: /^Open / }).first()).toBeVisible();
  await expect.poll(() => loads).toBe(1);

  await swipe(page, { x: 200, y: 120 }, { x: 200, y: 330 });
  await expect.poll(() => loads).toBe(2);

  // The page is scrolled away from the top first, so that the press on Home has to do both things:
  // reload and return to the headline.
  await scrollTo(page, 'Trending Today', 300);
  await page.waitForTimeout(500);
  await page.getByRole('button', { name: 'Home', exact: true }).click();
  await expect.poll(() => loads).toBe(3);
  await expect(page.getByText('Live the Story, Feel the Thrill')).toBeInViewport();
  await context.close();
});

test('adult content that arrives after it was switched off is not shown', async ({ page, server }) => {
  const { token } = await signIn(page, server, 'careful');
  const allow = (nsfw: boolean) => server.call('auth/profile', { method: 'PUT', body: { nsfw }, token });
  const adult = page.getByText('Do Not Answer Flat Nine');
  let held: Route | undefined;
  // Requests more stories than the page does, because other tests publish stories on the same server.
  const goOn = (route: Route) =>
    route.continue({
      url: route
        .request()
        .url()
        .replace(/pageSize=\d+/, 'pageSize=30'),
    });
  // Holds only the first request for adult stories. Later ones pass, so the last step of the test
  // can receive its answer.
  await page.route(/sortType=publishedAt&nsfw=true/, async route => {
    if (held) await goOn(route);
    else held = route;
  });
  await page.goto('/');
  await expect(page.getByText('Recently Released')).toBeVisible();
  await allow(true);
  // Wait for the request before switching the setting off, or there would be no late answer to
  // test.
  await expect.poll(() => held !== undefined).toBe(true);
  await allow(false);
  await expect(page.getByLabel('Load more storylines')).toBeAttached();
  // The page may have cancelled the held request by now, in which case continuing it fails. That
  // outcome is fine here, so the error is ignored.
  await goOn(held!).catch(() => {});
  await page.waitForTimeout(500);
  await expect(adult).toHaveCount(0);

  // Switching the setting on again shows that the story can be found at all. Without this, the
  // absence above could have a different cause.
  await allow(true);
  await expect(adult.first()).toBeAttached();
});

test('a story card can be opened by keyboard and in a new tab', async ({ page, context }) => {
  await page.goto('/');
  const card = page.getByRole('link', { name: /, Storylines/ }).first();
  await expect(card).toHaveAttribute('href', /^\/storylines\//);
  // The wait begins before the click, because the new tab may open before the click has returned.
  const tab = context.waitForEvent('page');
  await card.click({ modifiers: ['ControlOrMeta'] });
  await (await tab).close();
  await card.focus();
  await page.keyboard.press('Enter');
  await expect(page).toHaveURL(/\/storylines\/[0-9a-f]{24}\?src=home_/);
});

test('when a video on the home page ends, the next one starts', async ({ page }) => {
  await page.goto('/');
  const video = page.locator('video[src*="-intro"]');
  await expect.poll(() => video.evaluate((video: HTMLVideoElement) => video.currentTime)).toBeGreaterThan(0);
  const first = (await video.getAttribute('src')) ?? '';
  await video.evaluate((video: HTMLVideoElement) => {
    // Jumps to 0.2 seconds before the end, so the video ends by itself and the page receives the
    // usual event.
    video.currentTime = video.duration - 0.2;
  });
  await expect(video).not.toHaveAttribute('src', first);
});

test('on a tablet, the home page shows the video beside its text, and a whole row of covers', async ({ page }) => {
  await page.setViewportSize({ width: 820, height: 1180 });
  await page.goto('/');
  const video = await page.locator('video[src*="-intro"]').boundingBox();
  const words = await page
    .getByRole('link', { name: /^Open / })
    .first()
    .boundingBox();
  // The text must begin to the right of the video's right edge.
  expect(words!.x).toBeGreaterThan(video!.x + video!.width);
  const cover = page.getByRole('link', { name: /, Storylines/ }).first();
  const tabs = (await page.getByRole('navigation').boundingBox())!.y;
  // The lower edge of the cover must be above the navigation bar, so the row is fully visible
  // without scrolling. Polling allows for a layout that is still settling.
  await expect.poll(() => cover.boundingBox().then(box => box!.y + box!.height)).toBeLessThan(tabs);
});

test('the home page offers to continue the last story', async ({ page, server }) => {
  const { chatId, token } = await openChat(page, server, { story: 'ferrywoman' });
  // The home page must not offer to continue a chat that was never started, even if it is the newest.
  await server.call('chats', { token, body: { _storylineId: createSampleId('storyline', 'orrin-deep') } });
  for (const width of [390, 1280]) {
    await page.setViewportSize({ width, height: 844 });
    await page.goto('/');
    await page.getByRole('link', { name: 'Continue: The Ferrywoman’s Apprentice' }).click();
    await expect(page).toHaveURL(new RegExp(`/chats/${chatId}$`));
  }

  // The promise runs its callback immediately, so answer already refers to the real resolve
  // function when it is called below.
  let answer = () => {};
  const isAsked = new Promise<void>(resolve => {
    answer = resolve;
  });
  await page.route(/\/chats\?page=1&pageSize=10$/, async route => {
    await isAsked;
    await route.continue();
  });
  await page.goto('/');
  const headline = 'Live the Story, Feel the Thrill';
  await expect(page.getByRole('heading', { name: headline })).toBeVisible();
  // Measured while the list of chats is still held back. Once the link has appeared, the headline
  // must be in the same place.
  const before = await findRestingPosition(page, headline);
  answer();
  await expect(page.getByRole('link', { name: /^Continue: / })).toBeVisible();
  expect(await topOf(page, headline), 'the headline makes way for nothing that comes late').toBe(before);
});
