/*
 * Tests the application as people use it who rely on a keyboard or a screen reader. focusOf
 * describes the focused element as text, and createKeyboardUser builds on it to press keys, count
 * them and tab to a control by its description. The other tests cover what screen readers
 * announce, where the focus goes when a control disappears or a request fails, and whether the
 * focused control can be seen.
 */
import type { Locator, Page } from '@playwright/test';
import { createSampleId } from '../world/ids';
import { fault, mend, openChat } from './chats';
import { expect, test } from './fixtures';
import { playUndisturbed, signIn } from './people';

/**
 * Gives the tag name followed by the label or, without one, the text, as in 'BUTTON Delete'. If
 * the focused element was removed, browsers fall back to the body, which is reported as 'lost'.
 */
const focusOf = (page: Page) =>
  page.evaluate(() => {
    const now = document.activeElement;
    if (!now || now === document.body) return 'lost';
    // If a page or dialog has the focus, its text is ignored, because that would be its whole content.
    const words = now.matches('main, [aria-modal]') ? '' : now.textContent;
    return `${now.tagName} ${now.getAttribute('aria-label') ?? words}`;
  });

/** Waits until the control is enabled, because a disabled control cannot have the focus. */
async function focus(control: Locator) {
  await expect(control).toBeEnabled();
  await control.focus();
}

/**
 * The counter includes the Tab presses made by to(), so the limit in the first test covers the
 * whole way and not just the Enter presses.
 */
function createKeyboardUser(page: Page) {
  let presses = 0;
  const press = async (key: string) => {
    presses += 1;
    await page.keyboard.press(key);
    // Checked after each key, so a press that loses the focus fails right there. Polling gives the
    // page time to move the focus to a new screen.
    await expect.poll(() => focusOf(page)).not.toBe('lost');
  };
  return {
    press,
    count: () => presses,
    async to(name: RegExp) {
      // Presses nothing if the focus is already on a match, and gives up after 20 presses. The
      // check that follows then reports where the focus ended up.
      for (let i = 0; i < 20 && !name.test(await focusOf(page)); i++) await press('Tab');
      expect(await focusOf(page)).toMatch(name);
    },
  };
}

test('a keyboard user gets from the home page to the first reply with fewer than 40 key presses', async ({ page }) => {
  const { press, to, count } = createKeyboardUser(page);
  // The first story on the home page changes daily. In this window size, every opening fits without scrolling.
  await page.setViewportSize({ width: 820, height: 1180 });
  await page.goto('/');
  await expect(page.getByRole('link', { name: /^Open / }).first()).toBeVisible();
  // Screen readers must not read icons, which are characters of a font.
  expect(await page.locator('main').ariaSnapshot()).not.toMatch(/text: \p{Co}/u);
  await to(/Skip to the content/);
  await press('Enter');
  // Tag names are in capitals, so this matches the next link of any name, for example 'A Open …'.
  await to(/^A /);
  await press('Enter');
  await expect(page.getByRole('button', { name: 'Start Now' })).toBeVisible();
  await to(/Start Now/);
  await press('Enter');
  await expect(page.getByRole('button', { name: 'Play as Guest' })).toBeVisible();
  await to(/Play as Guest/);
  await press('Enter');
  await expect(page.getByText('Who Will You Be?')).toBeVisible();
  await to(/Start (as|Now)/);
  await press('Enter');
  await expect(page.getByText(/Shall I show you around/)).toBeVisible();
  await to(/No thanks/);
  await press('Enter');
  await expect(page.getByRole('textbox', { name: 'Message' })).toBeFocused();
  // Typed directly on the page's keyboard, so the letters do not count towards the 40 presses.
  await page.keyboard.type('I look around.');
  await press('Enter');
  // The opening of the story is the first of these two messages, and the reply is the second.
  await expect(page.getByRole('article', { name: 'Storyteller' })).toHaveCount(2);
  expect(count()).toBeLessThan(40);
  await expect.poll(() => focusOf(page)).toMatch(/Message/);
});

test('screen readers announce each reply only once, and read messages in their visual order', async ({
  page,
  server,
}) => {
  // Announcements for screen readers are in a closed shadow root, which the test can't read otherwise.
  await page.addInitScript(() => {
    // The original method is kept and called, so components still get their shadow root. The
    // observer uses the returned root, which stays reachable here even if it is closed.
    const attach = Element.prototype.attachShadow;
    Element.prototype.attachShadow = function (init) {
      const tree = attach.call(this, init);
      const heard: string[] = [];
      // Each new shadow root replaces the list on the window, so the test reads the announcements
      // of the root created last.
      Object.assign(window, { heard });
      new MutationObserver(changes => {
        for (const node of changes.flatMap(({ addedNodes }) => [...addedNodes])) heard.push(node.textContent ?? '');
      }).observe(tree, { childList: true, subtree: true });
      return tree;
    };
  });
  const { field } = await openChat(page, server);
  const turns = page.getByRole('article');
  for (const [i, line] of ['I knock.', 'I knock again.'].entries()) {
    await field.fill(line);
    await field.press('Enter');
    // The opening counts as one message, and each turn adds the user's line and the reply: 1 + 2 =
    // 3, then 5.
    await expect(turns).toHaveCount(3 + 2 * i);
    await expect(field).toBeVisible();
  }
  const heard = await page.evaluate(() => (window as unknown as { heard: string[] }).heard.filter(Boolean));
  // Empty changes are left out. A reply that is announced twice would raise the number above 3.
  expect(heard).toHaveLength(3);
  // Screen readers follow the order of the document. If the vertical positions in that order are
  // already ascending, it matches what is seen.
  const order = () => turns.evaluateAll(all => all.map(one => one.getBoundingClientRect().y));
  await page.reload();
  await expect(turns).toHaveCount(5);
  const places = await order();
  expect(places).toEqual(places.toSorted((a, b) => a - b));
});

test('in a wide window, the message field has the focus after a reply', async ({ page, server }) => {
  await page.setViewportSize({ width: 1440, height: 900 });
  const { field } = await openChat(page, server);
  await field.focus();
  // Typing goes to whatever has the focus, unlike fill, which would focus the field itself and
  // hide a fault.
  await page.keyboard.type('I knock.');
  await page.keyboard.press('Enter');
  await expect(page.getByRole('article')).toHaveCount(3);
  await expect(field).toBeFocused();
});

test('the focus stays in the message field when sending fails, and moves to the notice when a story ends', async ({
  page,
  server,
}) => {
  const { chatId, field, say } = await openChat(page, server);
  await fault(server, `chats/${chatId}/messages`, { status: 500, times: 3 });
  await field.focus();
  await page.keyboard.type('I knock.');
  await page.keyboard.press('Enter');
  await expect(page.getByRole('alert')).toContainText('try again');
  await expect(field).toBeFocused();
  // Typed without touching the field again. The result shows that the unsent text was kept and
  // that the cursor is still at its end.
  await page.keyboard.type(' Twice.');
  await expect(field).toHaveValue('I knock. Twice.');
  await mend(server);

  await say('/end');
  // The message field is no longer the place to continue, so the focus goes to the notice, with
  // its button one Tab away.
  await expect(page.getByRole('group', { name: 'This story has ended.' })).toBeFocused();
  await page.keyboard.press('Tab');
  await expect(page.getByRole('button', { name: 'Revert ending' })).toBeFocused();
});

test('the keyboard focus is not lost after a reward, a deleted comment or an unfinished payment', async ({
  page,
  server,
}) => {
  const { press, to } = createKeyboardUser(page);
  await signIn(page, server, 'hands');
  await playUndisturbed(page);
  await page.goto('/earn-mana');
  await focus(page.getByRole('button', { name: /Daily Check-in.*Claim/ }));
  await press('Enter');
  // The reward can be claimed only once, so the focus must move on to the next offer instead of
  // vanishing with the button.
  await expect(page.getByRole('button', { name: /Offers & Games/ })).toBeFocused();

  await page.goto(`/storylines/${createSampleId('storyline', 'ferrywoman')}?focusComments=true`);
  await focus(page.getByRole('button', { name: 'Join the conversation' }));
  await press('Enter');
  await page.keyboard.type('The ducks are right.');
  await to(/ Comment$/);
  await press('Enter');
  await focus(page.getByRole('button', { name: 'Delete', exact: true }));
  await press('Enter');
  await to(/^BUTTON Delete/);
  await press('Enter');
  await expect(page.getByText('The ducks are right.')).toHaveCount(0);
  // The deleted comment takes its button with it. The focus must land on an element whose
  // description contains a user name with '@'.
  await expect.poll(() => focusOf(page)).toMatch(/ @/);

  await page.goto('/store');
  await focus(page.getByRole('textbox', { name: 'Any Amount' }));
  await page.keyboard.type('1');
  await press('Enter');
  // Enter with this amount must leave the user in the field, where the entry can be corrected.
  await expect(page.getByRole('textbox', { name: 'Any Amount' })).toBeFocused();
  // The dialog's first button is disabled while the payment is open in another window.
  await focus(page.getByRole('button', { name: /\$4\.99/ }));
  await press('Enter');
  await to(/BUTTON Card/);
  await press('Enter');
  await to(/don't want to pay/);
  // Tab goes from the last control of the dialog round to the first one that is enabled. A wrap
  // that aimed at the disabled button would lose the focus.
  await press('Tab');
  await expect(page.getByRole('button', { name: 'Show the payment' })).toBeFocused();
});

test('the control with the keyboard focus is not covered by other elements', async ({ page, server }) => {
  await page.setViewportSize({ width: 1440, height: 900 });
  await signIn(page, server, 'listener');
  // Playing at once brings up the music region, which could cover the lower part of the list.
  await page.goto('/music/radio?autoplay=1');
  await expect(page.getByRole('region', { name: 'Music' })).toBeVisible();
  const songs = page.getByRole('button', { name: /^More options: / });
  // Begins at the sixth song, so that the following Tab presses move through rows further down the
  // list.
  await songs.nth(5).focus();
  for (let i = 0; i < 8; i++) {
    await page.keyboard.press('Tab');
    await expect
      .poll(() =>
        page.evaluate(() => {
          const now = document.activeElement!;
          const { x, y, width, height } = now.getBoundingClientRect();
          // Looks up what is drawn at the centre of the focused control. If a bar lies over it,
          // the bar is found and the result is false; a child such as an icon counts as the
          // control.
          return now.contains(document.elementFromPoint(x + width / 2, y + height / 2));
        }),
      )
      .toBe(true);
  }
});
