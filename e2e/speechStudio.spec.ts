/*
 * Checks speech generation with several voices and what can be done with the result afterwards.
 * The first test goes through the refusals, then loses a response and reloads during the
 * generation, and compares the balance and the server's list to show that one order was made and
 * charged. The second uses two tabs of the same user: one makes the speech and adds it to a video,
 * while the other renames, reuses, plays and deletes it.
 */
import type { Page } from '@playwright/test';
import type { AudioGeneration } from '../src/types/voice';
import { expect, expectAccessible, test } from './fixtures';
import { signIn } from './people';

const studioOf = (page: Page) => ({
  button: (name: string | RegExp) => page.getByRole('button', { name }),
  script: page.getByRole('textbox', { name: 'Script' }),
  async choose(...voices: string[]) {
    for (const name of voices) {
      await page
        .getByRole('button', { name: /Select a voice|^Add voice/ })
        .last()
        .click();
      // The buttons continue after the voice's name, as in "Lampblack Low", so only the beginning
      // is compared.
      await page.getByRole('button', { name: new RegExp(`^${name}`) }).click();
    }
  },
});

/**
 * Each number refers to a chosen voice by position, so the script needs three voices.
 */
const LINES = ['@Audio1: Who let the fire go out?', '@Audio2: (whispering) Not me.', '@Audio3: It was like that!'];

test('speech with three voices is generated and charged once, despite a lost response and a reload', async ({
  page,
  server,
}) => {
  const { token } = await signIn(page, server, 'speaker');
  const data = async (path: string) => (await server.call(path, { token })).body.data;
  // A charge may come from the free or the paid balance, so the sum is compared and the split
  // doesn't matter.
  const credit = async () => {
    const { availableFreeBalance, availablePaidBalance } = await data('auth/profile');
    return availableFreeBalance + availablePaidBalance;
  };
  const { button, script, choose } = studioOf(page);
  const before = await credit();

  await page.goto('/voices/generate');
  await button(/^Model/).click();
  await page.getByText('Playhouse').click();
  await button('Apply').click();
  await choose('Hearthside', 'Old Brass', 'Quickstep');
  await button(/^Generate,/).click();
  await expect(page.getByText('Write a script first')).toBeVisible();
  await script.fill('Ich habe das Feuer nicht ausgehen lassen, das war schon so, als wir kamen.');
  await button(/^Generate,/).click();
  await expect(page.getByText(/only speak English/)).toBeVisible();
  await script.fill(LINES.join('\n'));
  const refusal = { message: 'Too little.', data: { insufficientBalance: true, estimated: 35, available: 1 } };
  await server.call('/control/faults', {
    body: { path: 'audio-generations/generate/voice', times: 1, status: 402, body: refusal },
  });
  await button(/^Generate,/).click();
  await expect(page.getByText(/ Needed$/)).toBeVisible();
  await button('Close').first().click();
  await expect(script).toHaveValue(LINES.join('\n'));
  // A refused order must cost nothing, hence the exact comparison.
  expect(await credit()).toBe(before);

  // Held before the order is sent, so that the speech can't be finished before the reload.
  await server.call('/control/speed', { body: { full: true, held: true } });
  await server.call('/control/faults', {
    body: { path: 'audio-generations/generate/voice', times: 1, cutAfter: 1 },
  });
  await button(/^Generate,/).click();
  // The reload must wait for the stored id, which lets the page find the running generation again.
  await page.waitForFunction(() => JSON.stringify(localStorage).includes('mediaId'));
  await page.reload();
  await expect(page.getByRole('status').filter({ hasText: 'Generating audio' })).toBeVisible();
  await expect(script).toHaveValue(LINES.join('\n'));
  await expect(page.getByText('@Audio3', { exact: true })).toBeVisible();
  // Leaving out held lets the generation finish.
  await server.call('/control/speed', { body: { full: true } });
  await button(/^Play: Hearthside/).click();
  await expect(button(/^Pause: Hearthside/)).toBeVisible();
  const { generations, total } = await data('audio-generations/my');
  // A total of one shows that the page picked up the first order after the lost response and
  // didn't place a second.
  expect([total, generations[0].prompt]).toEqual([1, LINES.join('\n')]);
  // With six digits, the result may be off by less than 0.0000005. A second charge would make the
  // difference 0.0432 and fail.
  expect(await credit()).toBeCloseTo(before - 0.0216, 6);
});

test('generated speech can be renamed, reused, added to a video, and deleted while it plays', async ({
  page,
  server,
}) => {
  const { token } = await signIn(page, server, 'author');
  const { button, script, choose } = studioOf(page);
  await page.goto('/voices/generate');
  await choose('Lampblack');
  // Nine repeats of 26 characters and a second paragraph make a script of 247 characters. The
  // check of the reused settings looks for its last sentence, so a shortened copy would be
  // noticed.
  await script.fill(`${'The lamp is lying to you. '.repeat(9)}\n\nPut it out.`);
  await button(/^Generate,/).click();
  await expect(button(/^Play: Lampblack/)).toBeVisible();
  await expect(page.getByRole('textbox', { name: 'Title' })).toHaveValue('');

  // A page in the same context shares the stored sign-in, so this acts as a second tab of the same
  // user.
  const other = await page.context().newPage();
  // Runs before the app's own scripts on every load and remembers the element that was last
  // played. This also reaches audio elements that are not part of the document, which a locator
  // could not find.
  await other.addInitScript(() => {
    const { play } = HTMLMediaElement.prototype;
    HTMLMediaElement.prototype.play = function () {
      Object.assign(window, { sound: this });
      return play.call(this);
    };
  });
  // If nothing has been played since the last load, sound is undefined, and the comparison gives
  // false instead of an error.
  const isHeard = () => other.evaluate(() => (window as { sound?: HTMLMediaElement }).sound?.paused === false);
  await other.goto('/voices?tab=generations');
  await other.getByRole('button', { name: /^More options/ }).click();
  await other.getByRole('menuitem', { name: 'Rename' }).click();
  await other.getByRole('textbox', { name: 'Title' }).fill('The lamp');
  await other.getByRole('button', { name: 'Save' }).click();
  await expect(other.getByRole('button', { name: /^The lamp/ })).toBeVisible();
  await expectAccessible(other);
  await other.getByRole('button', { name: /^More options/ }).click();
  await other.getByRole('menuitem', { name: 'Reuse settings' }).click();
  await expect(other.getByRole('textbox', { name: 'Script' })).toHaveValue(/Put it out/);
  await expect(other.getByRole('button', { name: /^Lampblack Low/ })).toBeVisible();

  await page.goto('/creation/generate-video');
  await button(/^Add audio/).click();
  await page.getByText('Audio library').click();
  // The new name was given in the other tab, so finding it here shows that it was saved on the
  // server.
  await button(/^The lamp/).click();
  await expect(page.getByText('@Audio1 The lamp')).toBeVisible();

  await other.goto('/voices?tab=generations');
  await other.getByRole('button', { name: /^The lamp/ }).click();
  // Playback has to be running before the deletion, or the check for silence below would prove
  // nothing.
  await expect.poll(isHeard).toBe(true);
  await other.getByRole('button', { name: /^More options/ }).click();
  await other.getByRole('menuitem', { name: 'Delete' }).click();
  await other.getByRole('button', { name: 'Delete' }).click();
  await expect(other.getByText('No generations yet')).toBeVisible();
  // The sound must stop by itself within three seconds, because the page is neither reloaded nor
  // left.
  await expect.poll(isHeard, { timeout: 3000 }).toBe(false);
  // The empty list on the page could be a local change, so the server is asked as well.
  const { body } = await server.call('audio-generations/my', { token });
  expect((body.data as { generations: AudioGeneration[] }).generations).toEqual([]);
  await other.close();
});
