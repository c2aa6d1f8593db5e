/*
 * Checks how story music behaves across pages, media keys, speech and video. Sound can't be heard
 * in a test, so scripts added before the page loads record what the page does with the browser's
 * own interfaces: the handlers it sets for media keys, and the audio elements it constructs. The
 * tests then read the media session's title and state, or the volumes of the elements that are
 * playing, and poll because playback changes with a delay.
 */
import type { Page } from '@playwright/test';
import { openChat } from './chats';
import { expect, stepTo, test } from './fixtures';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

/**
 * Joins title and state into one string, such as "Lamps Going Out: playing", so that a single poll
 * checks both at the same moment.
 */
const getMediaControls = (page: Page) =>
  page.evaluate(() => {
    const { metadata, playbackState } = navigator.mediaSession;
    return `${metadata?.title}: ${playbackState}`;
  });

/**
 * Must be called before the page is opened, since an init script runs only in documents that are
 * loaded afterwards.
 */
const recordMediaKeyHandlers = (page: Page) =>
  page.addInitScript(() => {
    const keys: Partial<Record<MediaSessionAction, MediaSessionActionHandler | null>> = {};
    const { setActionHandler } = MediaSession.prototype;
    MediaSession.prototype.setActionHandler = function (action, handler) {
      keys[action] = handler;
      // Passes the handler on to the browser too, with the right this, so that recording doesn't
      // change how the page works.
      setActionHandler.call(this, action, handler);
    };
    Object.assign(window, { keys });
  });
/**
 * Calls the handler that the page set last for this action. If there is none, nothing happens, and
 * the mistake shows only in the check that follows.
 */
const pressKey = (page: Page, action: MediaSessionAction, seekTime?: number) =>
  page.evaluate(
    details =>
      (window as unknown as { keys: Record<string, MediaSessionActionHandler> }).keys[details.action]?.(details),
    { action, seekTime },
  );

test('a story’s music continues on other pages, and can be controlled by media keys', async ({ page, server }) => {
  await recordMediaKeyHandlers(page);
  const { settings } = await openChat(page, server);
  const chat = page.url();
  const ball = button(page, 'Show what is playing');
  const strip = button(page, 'Expand player');
  await strip.click();
  await button(page, 'Play').click();
  await expect.poll(() => getMediaControls(page)).toBe('Lamps Going Out: playing');
  await expect(ball).toBeHidden();

  await button(page, 'Go back').click();
  await ball.hover();
  const { x, y, width, height } = (await ball.boundingBox())!;
  await page.mouse.down();
  // Simulates a fast drag, in which the mouse is always ahead of the player.
  for (let step = 1; step <= 6; step += 1) {
    await page.mouse.move(x + width / 2 + step * 50, y + height / 2 - step * 40);
    // Waits for a frame after each move, so that the player is drawn between the steps instead of
    // receiving them all at once.
    await page.evaluate(() => new Promise(requestAnimationFrame));
  }
  await page.mouse.up();
  const side = async () => Math.round((await ball.boundingBox())!.x);
  // The ball must settle at the opposite side with the margin it had before, in a window 390
  // pixels wide. If it began at x = 14 with a width of 56, it ends at 390 - 70 = 320, which leaves
  // 14 pixels on the right.
  await expect.poll(side).toBe(390 - Math.round(x + width));
  await ball.click();
  await expect(page).toHaveURL(/\/music\/playlist\//);
  await expect(page.locator('[aria-current=true]', { hasText: 'Lamps Going Out' })).toBeVisible();

  await pressKey(page, 'nexttrack');
  await expect.poll(() => getMediaControls(page)).not.toContain('Lamps Going Out');
  // Keeps the whole string of the second song, so that the paused state and the return to this
  // song can be compared without knowing its title.
  const second = await getMediaControls(page);
  expect(second).toMatch(/: playing$/);
  await pressKey(page, 'pause');
  await expect.poll(() => getMediaControls(page)).toBe(second.replace('playing', 'paused'));
  await pressKey(page, 'previoustrack');
  await pressKey(page, 'play');
  await expect.poll(() => getMediaControls(page)).toBe('Lamps Going Out: playing');
  // Seeking to the end works only after the song has loaded. The title is checked first, so that the next song isn't
  // skipped too.
  await expect(async () => {
    if ((await getMediaControls(page)).startsWith('Lamps Going Out')) await pressKey(page, 'seekto', 100_000);
    await expect.poll(() => getMediaControls(page), { timeout: 3000 }).toBe(second);
  }).toPass();

  await page.goto(chat);
  await strip.click();
  await button(page, 'Close').click();
  await expect(strip).toBeHidden();
  // Closing the player is more than hiding it: the choice has to reach the stored settings.
  await expect.poll(async () => (await settings()).disableStoryMusic).toBe(true);
});

test('music gets quieter during speech, and stops when a video is played with sound', async ({ page, server }) => {
  await page.addInitScript(() => {
    const sounds: HTMLAudioElement[] = [];
    // Replaces the constructor, because audio elements made with new Audio() needn't be part of
    // the document and couldn't be found by a selector.
    window.Audio = new Proxy(window.Audio, {
      construct(Kind, given: [string?]) {
        const sound = new Kind(...given);
        sounds.push(sound);
        return sound;
      },
    });
    Object.assign(window, { sounds });
  });
  const getSoundVolumes = () =>
    page.evaluate(() =>
      (window as unknown as { sounds: HTMLAudioElement[] }).sounds
        .filter(({ paused, ended }) => !paused && !ended)
        .map(({ volume }) => volume),
    );
  await openChat(page, server);
  await button(page, 'Expand player').click();
  await button(page, 'Play').click();
  await expect.poll(getSoundVolumes).toEqual([0.4]);
  await stepTo(page, '/voices');
  await page.getByRole('button', { name: /^Play/ }).first().click();
  // Volumes are in the order in which the elements were constructed: first the music, lowered from
  // 0.4 to 0.2, then the speech at 1. When the speech ends, it is filtered out and the music
  // returns to 0.4.
  await expect.poll(getSoundVolumes).toEqual([0.2, 1]);
  await expect.poll(getSoundVolumes).toEqual([0.4]);
  await stepTo(page, '/');
  await page.getByRole('button', { name: 'Tap for sound' }).first().click();
  // The list holds only sounds made with the Audio constructor, so an empty list means that the
  // music has stopped, whatever the video is doing.
  await expect.poll(getSoundVolumes).toEqual([]);
});
