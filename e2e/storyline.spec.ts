/*
 * Follows players from a story's page or start link into a chat, and checks what the story page
 * does when loading is slow, fails or brings a huge text. The tests for new users share an object
 * that performs the steps and counts the clicks, so that the way to the first reply stays short.
 * Others sign in through the server and use its answers to confirm that chats and likes reached
 * the right account.
 */
import type { Locator, Page } from '@playwright/test';
import { creators } from '../world/creators';
import { createSampleId } from '../world/ids';
import { expect, expectAccessible, test } from './fixtures';
import { signIn, signInAsGuest } from './people';

const story = createSampleId('storyline', 'orrin-deep');
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });

/**
 * Only clicks made through `press` are counted. Typing is free, and so is dismissing the tutorial,
 * which a user is not bound to meet at that moment. Each call returns a new counter, so tests do
 * not add to one another's.
 */
function simulateNewUser(page: Page) {
  const way = {
    presses: 0,
    async press(what: Locator) {
      await what.click();
      way.presses += 1;
    },
    async introduce(name: string) {
      const who = page.getByRole('dialog', { name: 'Who Will You Be?' });
      await who.getByRole('textbox').first().fill(name);
      await way.press(who.getByRole('button', { name: /^(Confirm|Start as|Start Now)/ }));
    },
    async hearReply() {
      // On a busy machine, the tutorial may be offered before the message is typed.
      const noThanks = button(page, 'No thanks');
      // The handler covers a tutorial that appears later, while Playwright is about to act on
      // something else. The loop below covers one that is already open.
      await page.addLocatorHandler(noThanks, () => noThanks.click());
      await expect(async () => {
        // The tutorial dialog hides the story from screen readers and from role selectors.
        if (await noThanks.isVisible()) await noThanks.click();
        // Only the opening may be there before the user writes. The short timeout hands control
        // back to the loop, which looks for the tutorial again and keeps trying for up to a
        // minute.
        await expect(page.getByRole('article')).toHaveCount(1, { timeout: 1000 });
      }).toPass({ timeout: 60_000 });
      await page.getByRole('textbox', { name: 'Message' }).fill('I hold the lamp higher.');
      await way.press(button(page, 'Send message'));
      const turns = page.getByRole('article');
      await expect(turns).toHaveCount(3);
      // Three word characters in a row show that real text has arrived; an empty turn or a row of
      // dots would not pass.
      await expect(turns.last()).toContainText(/\w{3}/);
    },
  };
  return way;
}

test('a new user gets from the home page to the first reply in five clicks, and can return to the story', async ({
  page,
}) => {
  await page.setViewportSize({ width: 390, height: 844 });
  const way = simulateNewUser(page);
  await page.goto('/');
  // Other tests create stories without an opening on the same server, so only sample stories are used.
  const authors = creators.map(({ name }) => name).join('|');
  // The creators' names become alternatives in one pattern, and the word boundary keeps a longer
  // name that merely begins with one of them from matching.
  const written = page.getByRole('link', { name: new RegExp(`, Storylines, by (${authors})\\b`) });
  await way.press(written.first());
  await expect(page.getByRole('heading', { level: 1 })).toBeVisible();
  await expectAccessible(page);
  // Drops the query, so that the later visit starts from the story's plain address.
  const address = page.url().replace(/\?.*/, '');

  await way.press(button(page, 'Start Now'));
  await way.press(button(page, 'Play as Guest'));
  await way.introduce('Mira');
  await way.hearReply();
  // The five are the story link, Start Now, Play as Guest, the button that confirms the name, and
  // Send message.
  expect(way.presses).toBeLessThanOrEqual(5);
  const chat = page.url();

  await page.goto(address);
  await button(page, 'Start Now').click();
  await expect(page.getByText(/You already have a story in progress \(\d+ messages\)/)).toBeVisible();
  await expectAccessible(page);
  await button(page, 'Continue').click();
  await expect(page).toHaveURL(chat);
  await expect(page.getByText('I hold the lamp higher.')).toBeVisible();
});

test('a phone shows the beginning of a story without scrolling', async ({ page }) => {
  await page.goto(`/storylines/${story}`);
  const words = await page.getByText('The lamp on the ninth landing is warm when you reach it').first().boundingBox();
  const foot = await button(page, 'Start Now').boundingBox();
  // Compares the lower edge of the text with the upper edge of the button: words at 500 with a
  // height of 40 end at 540, so the button must begin below that.
  expect(words!.y + words!.height).toBeLessThan(foot!.y);
});

test('a shared start link leads to the first reply, under the name that was typed', async ({ page }) => {
  const way = simulateNewUser(page);
  await page.goto(`/storylines/${story}/start?utm_source=news`);
  const name = page.getByRole('textbox', { name: 'Your name' });
  await expect(name).toHaveValue('Wren Tallow');
  await name.fill('Mira');
  // The typed name must replace the suggested one in the preview of the story too, not just in the
  // field.
  await expect(page.getByText(/something below has just said, “Mira\?”/)).toBeVisible();
  await expectAccessible(page);
  await way.press(button(page, 'Start My name is Mira'));
  await way.hearReply();
  expect(way.presses).toBeLessThanOrEqual(5);
});

test('a signed-in player whose profile loads slowly is not treated as a guest', async ({ page, server }) => {
  const { token } = await signIn(page, server, 'slow');
  const own = async () => (await server.call('chats?page=1&pageSize=10', { token })).body.data.data.length;
  const slow = () => server.call('/control/faults', { body: { path: 'auth/profile', times: 1, delay: 2500 } });
  // Set before the page opens, so that its first profile request is the slow one. It applies once,
  // which is why it is set again before the second visit.
  await slow();
  await page.goto(`/storylines/${story}/start`);
  await button(page, /^Start My name is/).click();
  await expect(page.getByRole('textbox', { name: 'Message' })).toBeVisible();
  // The count is read with this player's token, so a chat started as a guest would leave it at 0.
  expect(await own()).toBe(1);

  await slow();
  const other = `storylines/${createSampleId('storyline', 'ferrywoman')}`;
  await page.goto(`/${other}`);
  await button(page, 'Like').last().click();
  await button(page, 'Start Now').click();
  await expect(page).toHaveURL(/\/chats\//);
  expect(await own()).toBe(2);
  // The like was clicked right after the page opened with a slow profile, and must still end up on
  // this account. It is polled because nothing on the page was awaited for it.
  await expect.poll(async () => (await server.call(other, { token })).body.data.liked).toBe(true);
});

test('the language can be changed on a story’s start page without losing the typed name', async ({ page }) => {
  await page.goto(`/storylines/${createSampleId('storyline', 'amayadori')}/start`);
  await expect(page.getByRole('heading', { name: 'Lost Property at Rainfall Station' })).toBeVisible();
  await page.getByRole('textbox').fill('Mira');
  await button(page, 'Change language').click();
  await page.getByRole('radio', { name: '日本語' }).click();
  await expect(page.getByRole('heading', { name: '雨宿り駅の忘れもの係' })).toBeVisible();
  await expect(page.getByText(/日本語/)).toBeVisible();
  // The heading has already changed language, so the name read here has survived the switch.
  await expect(page.getByRole('textbox')).toHaveValue('Mira');
});

test('shows why a story failed to load or start, and lets the user try again', async ({ page, server }) => {
  const fail = (path: string, what: object) => server.call('/control/faults', { body: { path, ...what } });
  await signInAsGuest(page, server);
  await fail('storylines/*', { times: 1, status: 503, body: { message: 'The library is closed.' } });
  await page.goto(`/storylines/${story}`);
  await expect(page.getByText('The library is closed.')).toBeVisible();
  await button(page, 'Retry').click();
  await expect(page.getByRole('heading', { name: 'The Lamplighters of Orrin Deep' })).toBeVisible();

  // Restricted to POST, so that only creating a chat fails and reading the list of chats does not.
  await fail('chats', { method: 'POST', times: 1, status: 500, body: { message: 'No ink left.' } });
  await button(page, 'Start Now').click();
  await expect(page.getByText('No ink left.')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page).toHaveURL(`/storylines/${story}`);

  await page.goto(`/storylines/${createSampleId('storyline', 'none')}/start`);
  await expect(page.getByRole('alert')).toContainText('could not be found');
  await button(page, 'Close').click();
  await expect(page).toHaveURL(/\/explore$/);

  await page.goto(`/storylines/${story}`);
  await button(page, 'Back').click();
  // The address before this visit was plain /explore, so the query shows that Back leads to the
  // list of storylines.
  await expect(page).toHaveURL(/\/explore\?type=storyline/);
});

test('keeps a user’s like and follow after a reload, and lets the user hide a story', async ({ page, server }) => {
  await signIn(page, server, 'fan');
  await page.goto(`/storylines/${story}`);
  await button(page, 'Like').last().click();
  await button(page, 'Follow').click();
  await expect(button(page, 'Liked').last()).toBeVisible();
  await expect(button(page, 'Following')).toBeVisible();
  await page.reload();
  // After a reload nothing is left of the page's memory, so these labels must come from saved
  // state.
  await expect(button(page, 'Liked').last()).toBeVisible();
  await expect(button(page, 'Following')).toBeVisible();
  await expect(page).toHaveTitle(/^The Lamplighters of Orrin Deep - /);

  for (const tab of ['Functions', 'Stats', 'Codex', 'Scenarios']) {
    await page.getByRole('tab', { name: tab }).click();
    await expectAccessible(page);
  }
  await button(page, 'More options').click();
  await page.getByRole('menuitem', { name: 'Hide…' }).click();
  await page.getByRole('menuitem', { name: 'Hide this storyline' }).click();
  await expect(page).toHaveURL('/');
  await expect(page.getByText('Storyline hidden.', { exact: false })).toBeVisible();
});

test('the cover on a story page is positioned so that its main subject is visible', async ({ page }) => {
  await page.goto(`/storylines/${createSampleId('storyline', 'house-count')}`);
  // 50% centres the image sideways, and 8% keeps a part near its top in view when the height is
  // cropped.
  await expect(page.locator('img[src$="covers/house-count.webp"]')).toHaveCSS('object-position', '50% 8%');
});

test('a story with a very long plot in one line does not block its page', async ({ page, server }) => {
  const { token } = await server.member('liner');
  // 35 characters repeated 2,800 times make about 98,000 characters without a single line break.
  const plot = 'كان المصباح القديم لا يقول شيئا ثم '.repeat(2800);
  const body = { title: 'One Line', plot, visibility: 'unlisted' };
  const { _id } = (await server.call('storylines', { token, body })).body.data;
  // Runs before the page's own scripts, so that the observer is in place while the story is first
  // rendered. The durations are kept on `window`, where the test can read them later.
  await page.addInitScript(() => {
    const tasks: number[] = [];
    new PerformanceObserver(list => tasks.push(...list.getEntries().map(({ duration }) => duration))).observe({
      type: 'longtask',
      buffered: true,
    });
    Object.assign(window, { tasks });
  });
  await page.goto(`/storylines/${_id}`);
  await expect(page.getByText('كان المصباح').last()).toBeAttached();
  // The browser reports long tasks only after they have ended.
  await page.waitForTimeout(500);
  // The 0 stands in when no long task was reported, since the maximum of nothing would be
  // -Infinity.
  const longest = await page.evaluate(() => Math.max(0, ...(window as unknown as { tasks: number[] }).tasks));
  expect(longest).toBeLessThan(2000);
});
