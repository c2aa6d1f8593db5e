/*
 * The tests measure in the browser whether the floating music player hides anything that a user
 * needs. For the open player, every screen is visited in three sizes, and content counts as
 * covered only if scrolling can't bring it clear. For the collapsed one, no text may begin within
 * the strip at the left edge that it occupies. Both measurements wait until the page is still,
 * since content that is loading would give false positions.
 */
import type { Page } from '@playwright/test';
import { LAYER_Z_INDEXES } from '../src/constants/layers';
import { SCREENS } from '../src/constants/screens';
import { createSampleId } from '../world/ids';
import { openChat } from './chats';
import { expect, stepTo, test } from './fixtures';
import { signIn } from './people';

// The player has a different layout in each size, and must be at the right position directly after a resize.
const SIZES = [
  { width: 390, height: 844 },
  { width: 1440, height: 900 },
  { width: 820, height: 1180 },
];

/**
 * The keys equal the parameter names in the routes, so that an address can be filled in by looking
 * up each name.
 */
const SAMPLE_RECORDS = {
  _storylineId: createSampleId('storyline', 'ferrywoman'),
  _characterId: createSampleId('character', 'ferrywoman/morwenna'),
  _creatorId: createSampleId('user', 'inkwell'),
  _userId: createSampleId('user', 'inkwell'),
  _musicPlaylistId: createSampleId('playlist', 'getaway'),
  _ttsVoiceId: createSampleId('voice', 'saltlight'),
  genre: 'all',
};

test('the music player does not cover text or controls on any page', async ({ page, server }) => {
  test.slow();
  const { chatId } = await openChat(page, server, { messages: 12 });
  const records: Record<string, string> = { ...SAMPLE_RECORDS, _chatId: chatId };
  // A trailing "/index" is dropped and each parameter is replaced by its record: "a/[genre]/index"
  // becomes "/a/all". The dots of "[...name]" are skipped, and a parameter without a record
  // becomes "none".
  const addressOf = (route: string) =>
    `/${route.replace(/\/index$/, '')}`.replace(/\[(?:\.\.\.)?(\w+)\]/g, (_, key) => records[key] ?? 'none');
  const paths = SCREENS.flatMap(({ name }) =>
    name === '(tabs)' ? ['/', '/explore', '/creation', '/chats', '/profile'] : addressOf(name),
  );
  const covered: string[] = [];
  let looks = 0;
  const goThrough = async (tab: Page) => {
    await tab.goto(`/chats/${chatId}`);
    await tab.getByRole('button', { name: 'Expand player' }).click();
    await tab.getByRole('button', { name: 'Play', exact: true }).click();
    // Both tabs take paths from the same array. No path is visited twice, because pop finishes
    // before the other tab's code can run. Every path starts with "/", so only an empty array ends
    // the loop.
    for (let path = paths.pop(); path; path = paths.pop()) {
      await stepTo(tab, path);
      await waitUntilPageIsStill(tab);
      for (const size of SIZES) {
        await tab.setViewportSize(size);
        const found = await findCoveredAtRest(tab);
        // Null means that no player was there to measure, which must not count as a look.
        if (found) looks += 1;
        covered.push(...(found ?? []).map(name => `${path} at ${size.width}: ${name}`));
      }
    }
  };
  const second = await page.context().newPage();
  await Promise.all([goThrough(page), goThrough(second)]);
  await second.close();
  expect(covered).toEqual([]);
  // An empty list of covered items would also result if the player never appeared. Each path gets
  // three looks, so this demands a visible player in roughly a third of them.
  expect(looks).toBeGreaterThan(SCREENS.length);
});

test('the collapsed music button does not cover text on the main screens while nothing plays', async ({
  page,
  server,
}) => {
  await signIn(page, server, 'reader');
  for (const size of SIZES.filter(({ width }) => width < 1000)) {
    await page.setViewportSize(size);
    for (const path of ['/', '/explore', '/creation', '/chats', '/profile']) {
      await page.goto(path);
      // The profile page has another button with this name.
      const ball = page.getByRole('button', { name: 'Music', exact: true }).last();
      await expect(ball).toBeVisible();
      await waitUntilPageIsStill(page);
      // Content scrolls behind the collapsed player, so no line of text may start in the area that it covers.
      const edge = await ball.locator('> *').evaluate(tab => tab.getBoundingClientRect().right);
      // If the button were outside the window, its edge would be near or below zero and the text
      // check would pass without testing anything.
      expect(edge).toBeGreaterThan(7);
      expect(await page.evaluate(findTextLeftOf, edge), `${path} at ${size.width}`).toEqual([]);
    }
  }
});

test('the collapsed music player does not cover the text of a chat on narrow and wide phones', async ({
  page,
  server,
}) => {
  await openChat(page, server, { messages: 12 });
  for (const width of [360, 390, 430]) {
    await page.setViewportSize({ width, height: 844 });
    const tab = page.getByRole('button', { name: 'Expand player' }).locator('> *');
    await expect(tab).toBeVisible();
    await waitUntilPageIsStill(page);
    const edge = await tab.evaluate(one => one.getBoundingClientRect().right);
    // The 4 pixels are the minimum distance between the player and the text.
    expect(await page.evaluate(findTextLeftOf, edge + 4), `at ${width}`).toEqual([]);
  }
});

/** This function runs in the page, so it can't use anything else in this file. */
function findTextLeftOf(edge: number) {
  const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
  // A range gives one box per line of text. The box of the parent element would be wrong here, as
  // it can reach the edge of the window while its text does not.
  const range = document.createRange();
  const found: string[] = [];
  while (texts.nextNode()) {
    const { parentElement: parent, textContent: words } = texts.currentNode;
    // Icons are characters of a font and don't count as text. Slides next to the visible one are cut off.
    if (
      parent?.closest('[inert]') ||
      !words ||
      !/[\p{L}\p{N}]/u.test(words) ||
      !parent?.checkVisibility({ opacityProperty: true, visibilityProperty: true })
    )
      continue;
    range.selectNodeContents(texts.currentNode);
    const boxes = [...range.getClientRects()].filter(({ width, height }) => width > 2 && height > 2);
    // With an edge of 12, a line that starts at 10 is reported and one that starts at 11 is not.
    // Lines that end left of the window are ignored.
    if (boxes.some(({ left, right }) => left < edge - 1 && right > 0)) found.push(words.slice(0, 40));
  }
  return found;
}

const waitUntilPageIsStill = (page: Page) =>
  page.evaluate(async () => {
    let before = '';
    // Two unchanged looks in a row are needed. The first look has nothing to compare with, so the
    // earliest return is after three looks, about 150 ms. Empty text or a visible progress bar
    // starts the count again, and after 40 looks the function returns without an error.
    for (let calm = 0, looks = 0; calm < 2 && looks < 40; looks += 1) {
      await new Promise(resolve => setTimeout(resolve, 50));
      const now = document.body.textContent ?? '';
      const isWaiting = [...document.querySelectorAll('[role=progressbar]')].some(one => one.checkVisibility());
      calm = now === before && now.trim() && !isWaiting ? calm + 1 : 0;
      before = now;
    }
  });

/** Pages move while their content loads, so only what is covered twice in a row counts. */
async function findCoveredAtRest(page: Page) {
  let before: string[] | null = null;
  for (;;) {
    const found: string[] | null = await page.evaluate(findCovered, LAYER_Z_INDEXES.playerBar);
    // A null or empty result is final at once. Otherwise, ["A", "B"] followed by ["B"] and ["B"]
    // returns ["B"], because only the last two looks agree.
    if (!found?.length || String(found) === String(before)) return found;
    before = found;
    await waitUntilPageIsStill(page);
  }
}

/**
 * Returns null if the page has no player. This function runs in the page, so it can't use anything else in this file.
 */
async function findCovered(height: number) {
  await new Promise(requestAnimationFrame);
  const isScroller = (element: Element) =>
    element.scrollHeight > element.clientHeight + 1 && /auto|scroll/.test(getComputedStyle(element).overflowY);
  const isSeen = (element: Element) => element.checkVisibility({ opacityProperty: true, visibilityProperty: true });
  const boxOf = (element: Element) => element.getBoundingClientRect();
  const divs = [...document.querySelectorAll('div')];
  const planes = divs.filter(div => getComputedStyle(div).zIndex === String(height));
  // Only the player's buttons and sliders count as covering something, not the gaps between them.
  const parts = planes.flatMap(plane => [...plane.querySelectorAll('button, [role=slider]')].filter(isSeen));
  if (!parts.length) return null;
  // A player control behind a modal dialog can't cover what the user sees, so it is left out. The
  // element at the centre of the control decides this; if there is none, the control is kept.
  const isOnTop = (part: Element) => {
    const { x, y, width, height } = boxOf(part);
    const top = document.elementFromPoint(x + width / 2, y + height / 2);
    return !top?.closest('[aria-modal=true]') || planes.some(plane => plane.contains(top));
  };
  const player = parts.filter(isOnTop).map(boxOf);
  // Wide navigation in the lower half of the window is a bottom bar, which limits where content
  // can scroll to.
  const tabs = [...document.querySelectorAll('[role=navigation]')]
    .filter(isSeen)
    .map(boxOf)
    .filter(({ top, width, height }) => top > innerHeight / 2 && width > height);

  const found = new Set<string>();
  function check(element: Element, box: DOMRect, name: string, share = 0) {
    const { left, right, top, bottom, width } = box;
    const meets = (other: DOMRect) => left < other.right - 2 && right > other.left + 2;
    const under = player.filter(one => meets(one) && top < one.bottom - 2 && bottom > one.top + 2);
    // The share is the part of the width that may be covered: at 0.1, a button 100 pixels wide is
    // reported only when more than 10 are under one control.
    const isUnder = under.some(one => Math.min(right, one.right) - Math.max(left, one.left) > share * width);
    if (!isUnder || !isSeen(element) || planes.some(plane => plane.contains(element))) return;
    // Content without a scrolling ancestor can't be moved out of the way, so it is reported
    // directly.
    let list: Element | null = element;
    while (list && !isScroller(list)) list = list.parentElement;
    if (list) {
      const frame = boxOf(list);
      const walls = [...player, ...tabs].filter(meets);
      const highest = Math.min(...walls.map(wall => wall.top));
      const lowest = Math.max(...under.map(wall => wall.bottom));
      const floor = Math.min(
        frame.bottom,
        innerHeight,
        ...walls.map(wall => (wall.top >= lowest ? wall.top : innerHeight)),
      );
      const wayUp = list.scrollHeight - list.clientHeight - list.scrollTop;
      // Content is fine if scrolling on can lift it above the obstacles. A line from 700 to 720
      // under a player from 690 to 750 must rise by 30, so with the tolerance at least 28 pixels
      // of scrolling must be left, and its new top at 670 must still be inside the list.
      if (bottom - highest <= wayUp + 2 && highest - (bottom - top) >= Math.max(frame.top, 0)) return;
      // Scrolling back can also free it. The same line must sink by 50 and would then end at 770,
      // so it fits if the floor is at 780 but not at 760.
      if (lowest - top <= list.scrollTop + 2 && lowest + bottom - top <= floor) return;
    }
    found.add(name);
  }

  // At the end of a list there is no way left to scroll on, so this position shows whether the
  // last content can still get clear of the player.
  for (const div of divs) if (isScroller(div)) div.scrollTop = div.scrollHeight;
  // The page gets two frames to react to the scrolling before anything is measured.
  for (let i = 0; i < 2; i += 1) await new Promise(requestAnimationFrame);
  const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
  const range = document.createRange();
  while (texts.nextNode()) {
    const words = texts.currentNode.textContent?.trim();
    if (!words) continue;
    range.selectNodeContents(texts.currentNode);
    for (const line of range.getClientRects()) check(texts.currentNode.parentElement!, line, words.slice(0, 40));
  }
  // Controls are usually pressed on their text, which was checked above, so they may be partly covered.
  for (const control of document.querySelectorAll('button, a, input, textarea, [role=switch], [role=slider]'))
    check(control, boxOf(control), `<${control.getAttribute('aria-label') ?? control.textContent}>`, 0.1);
  return [...found];
}
