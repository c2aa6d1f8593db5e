/*
 * Tests how the application reacts to mouse, wheel, keys and touch: dragging, undo, scroll
 * positions, new tabs and swipes. The pages scroll inside an element rather than the window, so
 * scrollTop finds that element before it reads a position. Many steps wait for a movement to end
 * before they measure or begin the next gesture, and shortening these pauses changes what is
 * tested.
 */
import type { Page } from '@playwright/test';
import { createSampleId } from '../world/ids';
import { openChat } from './chats';
import { expect, test } from './fixtures';
import { drag, swipe } from './touch';

const STORY = `/storylines/${createSampleId('storyline', 'ferrywoman')}`;
const LONG_STORY = `/storylines/${createSampleId('storyline', 'orrin-deep')}`;
const PHONE = { width: 390, height: 844 };
const DESKTOP = { width: 1440, height: 900 };

/**
 * Dragging across a page can select text by accident. The tests expect an empty string after their
 * drags.
 */
const selectedText = (page: Page) => page.evaluate(() => String(getSelection()));

/**
 * Starts at the element in the middle of the window and climbs to the nearest ancestor with
 * scrolling overflow. The result is 0 if there is none, so a value of 0 alone does not prove that
 * a list was found.
 */
const scrollTop = (page: Page) =>
  page.evaluate(() => {
    let list = document.elementFromPoint(innerWidth / 2, innerHeight / 2);
    while (list && !/auto|scroll/.test(getComputedStyle(list).overflowY)) list = list.parentElement;
    return Math.round(list?.scrollTop ?? 0);
  });

/**
 * Sends single steps of 100 pixels with short pauses, as a real wheel does: 8 notches scroll at
 * most 800 pixels.
 */
async function wheel(page: Page, notches: number) {
  await page.mouse.move(page.viewportSize()!.width / 2, 500);
  for (let i = 0; i < notches; i += 1) {
    await page.mouse.wheel(0, 100);
    await page.waitForTimeout(80);
  }
}

test('a slider follows the mouse even if it leaves the slider during a drag', async ({ page, server }) => {
  await page.setViewportSize(DESKTOP);
  const { chatId } = await openChat(page, server);
  await page.goto(`/chats/${chatId}/settings`);
  await page.getByRole('tab', { name: 'Reader' }).click();
  const slider = page.getByRole('slider', { name: 'Reading speed' });
  const { x, y, width, height } = (await slider.boundingBox())!;
  const middle = y + height / 2;
  // Each pair holds how far the mouse ends below or above the slider's middle, in pixels, and the
  // share of the width at which it ends.
  for (const [drift, target] of [
    [15, 0.2],
    [50, 0.8],
    [-30, 0.4],
  ] as const) {
    await drag(page, { x: x + width / 2, y: middle }, { x: x + width * target, y: middle + drift });
    // A precision of -1 allows a difference of less than 5. For a target of 0.2, values between 15
    // and 25 pass.
    await expect.poll(async () => Number(await slider.getAttribute('aria-valuenow'))).toBeCloseTo(target * 100, -1);
    expect(await selectedText(page)).toBe('');
  }
});

test('undo in the message field removes more than one character at a time', async ({ page, server }) => {
  const { field } = await openChat(page, server);
  // Typing key by key gives the field 18 separate changes. Four undo steps must remove them all,
  // so the steps have to cover several characters each.
  await field.pressSequentially('The lamp goes out.');
  for (let i = 0; i < 4; i += 1) await page.keyboard.press('ControlOrMeta+z');
  await expect(field).toHaveValue('');
});

for (const viewport of [PHONE, DESKTOP]) {
  test(`Back and Forward restore the scroll position in a window of ${viewport.width} pixels`, async ({ page }) => {
    await page.setViewportSize(viewport);
    await page.goto('/');
    await expect(page.getByRole('link', { name: /, Storylines/ }).first()).toBeVisible();
    await wheel(page, 8);
    const home = await scrollTop(page);
    // Makes sure that the page really scrolled, because the check after Back relies on a position
    // beyond 500.
    expect(home).toBeGreaterThan(500);
    await page
      .getByRole('link', { name: /, Storylines/ })
      .nth(4)
      .click();
    await expect(page.getByRole('button', { name: 'Start Now' })).toBeVisible();
    const before = await scrollTop(page);
    // A newly opened page must start at the top and not take over the position of the page before.
    expect(before).toBe(0);
    await wheel(page, 6);
    const story = await scrollTop(page);
    expect(story).toBeGreaterThan(300);
    // The second round checks that positions are also kept for pages that were themselves reached
    // with Back or Forward.
    for (let i = 0; i < 2; i += 1) {
      await page.goBack();
      // Only a lower limit is checked here, because the click on the fifth card may have scrolled
      // the home page a little further.
      await expect.poll(() => scrollTop(page)).toBeGreaterThan(500);
      await page.goForward();
      await expect.poll(async () => Math.abs((await scrollTop(page)) - story)).toBeLessThan(30);
    }
  });

  test(`keys scroll a newly opened page in a window of ${viewport.width} pixels`, async ({ page }) => {
    await page.setViewportSize(viewport);
    await page.goto(LONG_STORY);
    await expect(page.getByRole('button', { name: 'Start Now' })).toBeVisible();
    let before = 0;
    // No click comes before the first key: the new page must accept keys at once. Each key has to
    // scroll more than 100 pixels beyond the last position.
    for (const key of ['Space', 'PageDown', 'End']) {
      await page.keyboard.press(key);
      await expect.poll(() => scrollTop(page)).toBeGreaterThan(before + 100);
      // Lets the scrolling end. A position read halfway would make the next comparison too easy.
      await page.waitForTimeout(500);
      before = await scrollTop(page);
    }
    await page.keyboard.press('Home');
    await expect.poll(() => scrollTop(page)).toBe(0);
  });
}

test('links open in a new tab with a middle click or Ctrl+click', async ({ page, context }) => {
  await page.setViewportSize(DESKTOP);
  await page.goto(STORY);
  for (const [name, address] of [
    ['Chats', /\/chats$/],
    ['Finn', /\/characters\//],
    [/Afterlife tag/, /\/explore\?tags=/],
    [/^@/, /\/creator\//],
  ] as const) {
    const link = page.getByRole('link', { name }).first();
    // Both ways of opening a tab are tried on each link, first the middle button and then the
    // modifier key.
    for (const withKey of [false, true]) {
      const opened = context.waitForEvent('page');
      await link.click(withKey ? { modifiers: ['ControlOrMeta'] } : { button: 'middle' });
      const tab = await opened;
      await expect(tab).toHaveURL(address);
      await tab.close();
    }
  }
  // The first tab must still show the story after all these clicks.
  await expect(page).toHaveURL(new RegExp(`${STORY}$`));
});

test.describe('on a touchscreen', () => {
  test.use({ hasTouch: true, isMobile: true });

  test('a swipe or drag shows the next or previous large picture of a story', async ({ page }) => {
    await page.goto(STORY);
    // Moving from right to left asks for the next picture, and from left to right for the previous
    // one.
    const [left, right] = [
      { x: 100, y: 300 },
      { x: 260, y: 320 },
    ];
    // Finds the picture on display by its place: at the left edge, reaching the top of the window
    // and 390 pixels wide. If several fit, the last one in the document counts.
    const largePicture = () =>
      page.evaluate(() => [...document.images].findLast(({ x, y, width }) => x === 0 && y <= 0 && width === 390)?.src);
    await expect(page.getByRole('button', { name: 'Start Now' })).toBeVisible();
    await swipe(page, right, left);
    await expect.poll(largePicture).toContain('morwenna');
    await drag(page, right, left);
    await expect.poll(largePicture).toContain('finn');
    await swipe(page, left, right);
    await expect.poll(largePicture).toContain('morwenna');
    expect(await selectedText(page)).toBe('');
  });

  test('a swipe down right after scrolling to the top does not reload the explore page', async ({ page }) => {
    let loads = 0;
    page.on('request', request => {
      // The '&' after the number keeps page 10 and higher from being counted as page 1.
      if (/\/search\?.*page=1&/.test(request.url())) loads += 1;
    });
    await page.goto('/explore');
    await page.getByRole('button', { name: 'Confirm' }).click();
    await expect(page.getByRole('link', { name: /, Storylines/ }).first()).toBeVisible();
    const [high, low] = [
      { x: 200, y: 300 },
      { x: 205, y: 620 },
    ];
    // Scrolls the list down a little, so that the next downward swipe has to bring it back to the
    // top first.
    await swipe(page, low, { x: 200, y: 450 });
    await expect.poll(() => scrollTop(page)).toBeGreaterThan(50);
    await page.waitForTimeout(500);
    // Forgets the requests made while the page was opening.
    loads = 0;
    await swipe(page, high, low);
    await expect.poll(() => scrollTop(page)).toBe(0);
    // This swipe starts at the top, but so soon after scrolling that it must still not count as
    // pulling the page down.
    await swipe(page, high, low);
    // The pause has two uses: an unwanted reload would show up in it, and it separates the next
    // swipe, which must reload, from the scrolling.
    await page.waitForTimeout(1200);
    expect(loads).toBe(0);
    await swipe(page, high, low);
    await expect.poll(() => loads).toBe(1);
  });
});
