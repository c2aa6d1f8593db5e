/*
 * Runs the accessibility check on pages whose dialogs, menus or folded sections are open. A table
 * gives each address, the clicks that open something there and a button that proves it is open,
 * and a loop walks through it once for each window width. The chat settings have a test of their
 * own, because they need a chat and must be unfolded first.
 */
import type { Page } from '@playwright/test';
import { createSampleId } from '../world/ids';
import { openChat } from './chats';
import { expect, expectAccessible, test } from './fixtures';
import { signIn } from './people';

const somebody = createSampleId('user', 'inkwell');
const album = `/music/playlist/${createSampleId('playlist', 'getaway')}`;
/**
 * Returns a function that still waits for its page, so the table can list clicks before any test
 * has a page.
 */
const press = (name: string | RegExp) => (page: Page) => page.getByRole('button', { name }).first().click();

const OPENED: [string, readonly ReturnType<typeof press>[], string | RegExp][] = [
  ['/creation', [], /^Create/],
  [`/creator/${somebody}?panel=followers`, [], 'Follow'],
  [album, [press(/^Play: /), press('Show what is playing')], 'Shuffle'],
  ['/creation/generate-image', [], 'Generate'],
  ['/default-chat-settings', [], /Auto/],
];

for (const width of [390, 1440]) {
  test(`dialogs and menus are accessible in a window of ${width}`, async ({ page, server }) => {
    await signIn(page, server, 'opener');
    await page.setViewportSize({ width, height: 900 });
    for (const [path, presses, shown] of OPENED) {
      await page.goto(path);
      for (const go of presses) await go(page);
      // The check looks at the page as it is at that moment, so it must not start before the
      // expected button is there.
      await expect(page.getByRole('button', { name: shown }).first()).toBeVisible();
      await expectAccessible(page);
    }
  });
}

test('the expandable chat settings are accessible', async ({ page, server }) => {
  const { chatId } = await openChat(page, server);
  await page.goto(`/chats/${chatId}/settings?tab=main`);
  const folded = page.locator('[aria-expanded=false]');
  // Counting doesn't wait, so without this line the loop could find nothing on a page that is
  // still loading and end at once.
  await expect(folded.first()).toBeVisible();
  // The locator is evaluated anew each time. A section that opens drops out of the count, and
  // folded ones inside it join in, until none is left.
  while (await folded.count()) await folded.first().click();
  await expectAccessible(page);
  await page.goto(`/chats/${chatId}/settings?tab=playMode`);
  await expect(page.getByRole('tab', { name: 'Manga' })).toBeVisible();
  for (const kind of ['Illustration', 'Manga', 'Visual Novel', 'Music', 'Video']) {
    await page.getByRole('tab', { name: kind }).click();
    await expectAccessible(page);
  }
});
