/*
 * Checks that a chat stays where its reader puts it. Scrolling is done with real wheel, trackpad
 * or touch input, and the position is measured in the page as the distances from the top and to
 * the end of the list. The same tests run for each kind of input, followed by tests for following
 * a reply again, reloading, and switched-off following. Pauses are part of the tests, because an
 * unwanted jump may come only after the input has ended.
 */
import type { Page } from '@playwright/test';
import { openChat } from './chats';
import { expect, test } from './fixtures';
import { playUndisturbed } from './people';
import { swipe } from './touch';

const getScrollDistances = (page: Page, x = 200) =>
  page.evaluate(x => {
    let list = document.elementFromPoint(x, 300)!;
    // Climbs from the element at this point to the nearest one that can scroll. The point has to
    // lie over the chat, since without such an ancestor the loop runs past the document's root and
    // throws.
    while (!/auto|scroll/.test(getComputedStyle(list).overflowY)) list = list.parentElement!;
    // With a content height of 2000, a visible height of 700 and a top of 1300, the distance to
    // the end is 0.
    return { top: list.scrollTop, toEnd: list.scrollHeight - list.clientHeight - list.scrollTop };
  }, x);

/** Scrolls with real input events and natural pauses. Negative steps scroll up. */
const hands = {
  async wheel(page: Page, times: number, step = -100) {
    for (let i = 0; i < times; i++) {
      await page.mouse.wheel(0, step);
      // Repeats pauses of 80, 400 and 200 milliseconds, so that some steps follow quickly and
      // others come after the scrolling has settled.
      await page.waitForTimeout([80, 400, 200][i % 3]!);
    }
  },
  async trackpad(page: Page, times: number) {
    // Five small steps of 20 pixels make up one wheel step of 100, so the same count means about
    // the same distance for both.
    for (let i = 0; i < times * 5; i++) {
      await page.mouse.wheel(0, -20);
      await page.waitForTimeout(16);
    }
  },
  async finger(page: Page, times: number) {
    for (let i = 0; i < times; i++) {
      // The finger moves down by 100 pixels, which pulls the text down and so scrolls up.
      await swipe(page, { x: 200, y: 300 }, { x: 200, y: 400 });
      await page.waitForTimeout(200);
    }
  },
};

/** A slow browser processes the last input events later. */
async function waitUntilScrolled(page: Page) {
  // Is undefined at first, so the first attempt can't succeed. Two equal readings, about 200
  // milliseconds apart, are needed.
  let last: number | undefined;
  await expect(async () => {
    const { top } = await getScrollDistances(page);
    const isStill = top === last;
    last = top;
    expect(isStill).toBe(true);
  }).toPass({ intervals: [200] });
}

for (const hand of ['wheel', 'trackpad', 'finger'] as const) {
  test.describe(hand, () => {
    test.use(hand === 'finger' ? { hasTouch: true, isMobile: true } : {});

    test('a reader can scroll from the end of a chat to its first message, and stays there', async ({
      page,
      server,
    }) => {
      await openChat(page, server, { messages: 30 });
      // Wheel events go to whatever is under the mouse, so it has to be over the list first.
      await page.mouse.move(200, 400);
      await expect.poll(async () => (await getScrollDistances(page)).toEnd).toBeLessThan(3);
      await hands[hand](page, 3);
      await page.waitForTimeout(600);
      const { toEnd } = await getScrollDistances(page);
      // Three steps cover about 300 pixels. More than 150 must be left after the pause, which
      // shows that the chat hasn't pulled the reader back to the end.
      expect(toEnd).toBeGreaterThan(150);
      // Keeps scrolling in groups of ten steps until the top is reached, as the number of steps
      // that the whole chat takes isn't fixed.
      await expect(async () => {
        await hands[hand](page, 10);
        expect((await getScrollDistances(page)).top).toBe(0);
      }).toPass({ timeout: 120_000 });
      await page.waitForTimeout(1000);
      expect((await getScrollDistances(page)).top).toBe(0);
    });

    test('a reply in progress does not move the text for a reader who has scrolled up', async ({ page, server }) => {
      const { say } = await openChat(page, server, { messages: 12 });
      await server.call('/control/speed', { body: { full: false } });
      await say('I look at the river.');
      await expect(page.getByRole('button', { name: 'Stop generating' })).toBeVisible();
      await page.mouse.move(200, 400);
      await hands[hand](page, 3);
      await waitUntilScrolled(page);
      const { top } = await getScrollDistances(page);
      for (let i = 0; i < 10; i++) {
        await page.waitForTimeout(200);
        // Measures ten times over about two seconds, so that a brief jump is noticed too, and not
        // only a wrong final position.
        expect(Math.abs((await getScrollDistances(page)).top - top)).toBeLessThan(5);
      }
      expect((await getScrollDistances(page)).toEnd).toBeGreaterThan(100);
    });
  });
}

test('the chat follows a reply again after the reader has scrolled up and back to the end', async ({
  page,
  server,
}) => {
  const { say } = await openChat(page, server, { messages: 12 });
  await server.call('/control/speed', { body: { full: false } });
  await say('I look at the river.');
  const isTold = page.getByRole('button', { name: 'Stop generating' });
  await expect(isTold).toBeVisible();
  await page.mouse.move(200, 400);
  await hands.wheel(page, 3);
  // Goes down 800 pixels after going up 300, so the end is reached even if the reply has grown by
  // a few hundred pixels meanwhile.
  await hands.wheel(page, 8, 100);
  const { top } = await getScrollDistances(page);
  // No more input is given, so a further 40 pixels can only come from the chat following the
  // reply.
  await expect.poll(async () => (await getScrollDistances(page)).top).toBeGreaterThan(top + 40);
  await expect(isTold).toBeHidden();
  await expect.poll(async () => (await getScrollDistances(page)).toEnd).toBeLessThan(3);
});

test('a chat is at its end after a reload, on a phone and in a wide window', async ({ page, server }) => {
  const { field } = await openChat(page, server, { messages: 12 });
  for (const width of [1440, 390]) {
    await page.setViewportSize({ width, height: 900 });
    await page.reload();
    await expect(field).toBeVisible();
    await page.waitForTimeout(2000);
    // Measures at the left edge of the message field, because in a wide window a fixed x could lie
    // beside the chat.
    const { x } = (await field.boundingBox())!;
    expect((await getScrollDistances(page, x)).toEnd).toBeLessThan(3);
  }
});

test('a reply does not move the text if the reader has switched off following it', async ({ page, server }) => {
  const { field, say } = await openChat(page, server, { messages: 12 });
  await playUndisturbed(page, { autoScrollToBottom: false });
  await page.reload();
  await expect(field).toBeVisible();
  await server.call('/control/speed', { body: { full: false } });
  await say('I look at the river.');
  await expect(page.getByRole('button', { name: 'Stop generating' })).toBeVisible();
  const { top } = await getScrollDistances(page);
  // Waits until more than 40 pixels of new text lie below the view. Without this, the next check
  // could pass merely because the reply hadn't grown yet.
  await expect.poll(async () => (await getScrollDistances(page)).toEnd).toBeGreaterThan(40);
  // A precision of -1 allows a difference of less than 5 pixels.
  expect((await getScrollDistances(page)).top).toBeCloseTo(top, -1);
});
