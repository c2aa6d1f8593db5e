/*
 * Moves a finger or the mouse between two points in small timed steps, so that the page sees a
 * gesture and not one jump. `swipe` sends raw touch events through a CDP session, which it opens
 * and detaches itself, while `drag` uses the page's own mouse.
 */
import type { Page } from '@playwright/test';

interface Point {
  x: number;
  y: number;
}

const STEPS = 10;
const FRAME_MS = 16;

/** The browser context needs `hasTouch`. */
export async function swipe(page: Page, from: Point, to: Point) {
  const client = await page.context().newCDPSession(page);
  await client.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [from] });
  for (let step = 1; step <= STEPS; step += 1) {
    // From 100 to 200, step 1 gives 110 and step 10 gives exactly 200.
    const at = (start: number, end: number) => start + ((end - start) * step) / STEPS;
    const touchPoints = [{ x: at(from.x, to.x), y: at(from.y, to.y) }];
    await client.send('Input.dispatchTouchEvent', { type: 'touchMove', touchPoints });
    await page.waitForTimeout(FRAME_MS);
  }
  await client.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  await client.detach();
}

export async function drag(page: Page, from: Point, to: Point) {
  await page.mouse.move(from.x, from.y);
  await page.mouse.down();
  for (let step = 1; step <= STEPS; step += 1) {
    const at = (start: number, end: number) => start + ((end - start) * step) / STEPS;
    await page.mouse.move(at(from.x, to.x), at(from.y, to.y));
    await page.waitForTimeout(FRAME_MS);
  }
  await page.mouse.up();
}
