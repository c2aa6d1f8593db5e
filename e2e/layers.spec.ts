/*
 * Drives sheets, dialogs and a menu in a real browser by mouse, keyboard and history, and checks
 * where they stand, where the focus is and which URL remains. The sheet is looked up anew by its
 * dialog role whenever it is used, so nothing has to be refreshed after it closes or changes
 * shape. Tests that drag or resize it first wait in openSheet until it has come to rest, because a
 * position read during the animation is no basis for comparison.
 */
import type { Page } from '@playwright/test';
import { createSampleId } from '../world/ids';
import { expect, test } from './fixtures';

const sheet = (page: Page) => page.getByRole('dialog');
const topOf = async (page: Page) => (await sheet(page).boundingBox())!.y;

async function openSheet(page: Page) {
  await page.goto('/?authMode=login');
  await expect(sheet(page)).toBeVisible();
  // NaN equals nothing, itself included, so the first poll can't report a still sheet; at least
  // two readings are needed.
  let top = Number.NaN;
  // A sheet that doesn't move may not have started its animation yet, so the position is checked too.
  const isUp = async () => {
    const { y, height } = (await sheet(page).boundingBox())!;
    const isStill = y === top;
    top = y;
    // The bottom edge may lie less than one pixel below the window, which allows for fractional
    // layout. With a height of 844, a bottom of 844.5 passes and 845 does not.
    return isStill && y + height < page.viewportSize()!.height + 1;
  };
  await expect.poll(isUp).toBe(true);
  return top;
}

async function startDraggingSheet(page: Page) {
  const y = (await topOf(page)) + 20;
  await page.mouse.move(120, y);
  await page.mouse.down();
  // The distance counts from the point of the press, not from the last move, so pull(60) puts the
  // pointer 60 pixels below the start. The steps send intermediate moves, as a real drag would.
  return (distance: number) => page.mouse.move(120, y + distance, { steps: 12 });
}

/** Pauses before the release, so that the drag doesn't count as a swipe. */
async function letGoAtRest(page: Page) {
  await page.waitForTimeout(150);
  await page.mouse.up();
}

test('a sheet follows a drag, returns after a short one, and closes after a long one', async ({ page }) => {
  const rest = await openSheet(page);
  let pull = await startDraggingSheet(page);
  await pull(60);
  await expect.poll(async () => Math.abs((await topOf(page)) - rest - 60)).toBeLessThan(12);
  await letGoAtRest(page);
  await expect.poll(async () => Math.abs((await topOf(page)) - rest)).toBeLessThan(2);

  pull = await startDraggingSheet(page);
  await pull(220);
  await letGoAtRest(page);
  await expect(sheet(page)).toHaveCount(0);
});

test('the keyboard focus stays in an open sheet, and returns to the opening button after Escape', async ({ page }) => {
  await page.goto('/');
  const opener = page.getByRole('button', { name: 'Notifications' });
  await opener.focus();
  await page.keyboard.press('Enter');
  await expect(sheet(page)).toBeVisible();
  // Three steps forward and one back, repeated three times, make a net advance of six, so both
  // directions are tried from several places.
  for (let i = 0; i < 12; i++) {
    await page.keyboard.press(i % 4 === 3 ? 'Shift+Tab' : 'Tab');
    await expect(sheet(page).locator(':focus')).toHaveCount(1);
  }
  await page.keyboard.press('Escape');
  await expect(sheet(page)).toHaveCount(0);
  await expect(opener).toBeFocused();
});

test('the browser’s back button closes an open sheet before it leaves the page', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('navigation').getByRole('button', { name: 'Creation', exact: true }).click();
  await expect(page).toHaveURL(/\/creation/);
  await page.getByRole('button', { name: 'Notifications' }).click();
  await expect(sheet(page)).toBeVisible();
  await page.goBack();
  await expect(sheet(page)).toHaveCount(0);
  await expect(page).toHaveURL(/\/creation/);
  await page.goBack();
  await expect(page).not.toHaveURL(/\/creation/);
});

test('the browser’s back button closes a sheet that was opened by a double click on a newly loaded page', async ({
  page,
}) => {
  // This entry gives the last step back somewhere to go, and shows whether the double click has
  // left an extra history entry behind.
  await page.goto('/help');
  await page.goto(`/storylines/${createSampleId('storyline', 'amayadori')}`);
  await page.getByRole('button', { name: 'More options' }).first().dblclick();
  await expect(sheet(page)).toBeVisible();
  await page.goBack();
  await expect(sheet(page)).toHaveCount(0);
  await expect(page).toHaveURL(/\/storylines/);
  await page.goBack();
  await expect(page).toHaveURL(/\/help/);
});

test('the second click of a double click on a dialog button does not open a link below the dialog', async ({
  page,
}) => {
  await page.setViewportSize({ width: 390, height: 844 });
  await page.goto('/explore');
  await expect(page.getByRole('link', { name: /Storylines, by/ }).first()).toBeVisible();
  // This part of the confirm button covers a story link, which must not be pressed by the same click.
  const { x, y, width, height } = (await page.getByRole('button', { name: 'Confirm' }).boundingBox())!;
  const [left, top] = [x + width / 4, y + height / 2];
  await page.mouse.click(left, top);
  // The closed dialog has to be gone from this point before the second press, so the poll waits
  // until a link is what the browser finds there.
  const isBare = () => page.evaluate(([x, y]) => document.elementFromPoint(x!, y!)?.closest('a') !== null, [left, top]);
  await expect.poll(isBare).toBe(true);
  await page.mouse.down({ clickCount: 2 });
  await page.mouse.up({ clickCount: 2 });
  // An unwanted navigation would need a moment to show, and the URL check alone would pass at
  // once.
  await page.waitForTimeout(300);
  await expect(page).toHaveURL(/\/explore/);
  // An ordinary click at the same spot does follow the link, which proves that the earlier one was
  // held back and not merely misplaced.
  await page.mouse.click(left, top);
  await expect(page).toHaveURL(/\/storylines/);
});

test('a menu can be opened, navigated and answered by keyboard', async ({ page }) => {
  await page.goto(`/storylines/${createSampleId('storyline', 'amayadori')}/start`);
  // The label itself changes with the language, and the button is looked up again after the
  // choice, so both names must match.
  const opener = page.getByRole('button', { name: /^(Change language|更改语言)$/ });
  await opener.press('Enter');
  const languages = sheet(page).getByRole('radio');
  await expect(languages.first()).toBeVisible();
  await page.keyboard.press('Tab');
  await page.keyboard.press('ArrowUp');
  await expect(languages.last()).toBeFocused();
  await page.keyboard.press('ArrowDown');
  await expect(languages.first()).toBeFocused();
  await page.keyboard.press('ArrowDown');
  await page.keyboard.press('Enter');
  await expect(languages).toHaveCount(0);
  await expect(page.getByRole('heading', { name: '雨宿站失物招领处' })).toBeVisible();
  await expect(opener).toBeFocused();
});

test('a sheet moves above the on-screen keyboard, and keeps the focused field visible', async ({ page }) => {
  await openSheet(page);
  const field = page.getByRole('textbox', { name: 'Password' });
  await field.focus();
  const keyboardTop = 420;
  await page.evaluate(height => {
    // The height is a getter on the prototype, so an own property is defined to hide it. That
    // alone notifies nobody, hence the resize event.
    Object.defineProperty(visualViewport, 'height', { value: height });
    visualViewport?.dispatchEvent(new Event('resize'));
  }, keyboardTop);
  const bottomOf = async (part: typeof field) => {
    const { y, height } = (await part.boundingBox())!;
    return Math.round(y + height);
  };
  await expect.poll(() => bottomOf(sheet(page))).toBe(keyboardTop);
  await expect.poll(() => bottomOf(field)).toBeLessThan(keyboardTop);
});

test('typed text is kept when a sheet becomes a dialog in a wider window', async ({ page }) => {
  await openSheet(page);
  const field = page.getByRole('textbox', { name: 'Email or username' });
  await field.fill('ines');
  await page.setViewportSize({ width: 1440, height: 900 });
  await expect.poll(async () => (await sheet(page).boundingBox())!.width).toBe(440);
  await expect(field).toHaveValue('ines');
});
