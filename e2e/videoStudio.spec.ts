/*
 * Makes videos on a phone-sized page while the test controls the server's faults and pace. The
 * first test sends one prompt through a refusal, a lost response and a reload, then compares the
 * balance with the cost kept in the video's record. The second starts in a story's editor, passes
 * through the gallery to the studio, and returns with the finished cover.
 */
import { join } from 'node:path';
import type { Page } from '@playwright/test';
import type { MediaRecord } from '../src/types/media';
import { expect, test } from './fixtures';
import { signIn } from './people';

test.use({ viewport: { width: 390, height: 844 } });

/**
 * Locators look up their element at each use, so one set made before a reload still works after
 * it.
 */
const studioOf = (page: Page) => ({
  button: (name: string | RegExp) => page.getByRole('button', { name }),
  prompt: page.getByRole('textbox', { name: 'Prompt' }),
  made: () => expect(page.getByRole('button', { name: 'Play generated video' })).toBeVisible({ timeout: 120_000 }),
});

test('a generated video is saved and charged only once, despite a lost response and a reload', async ({
  page,
  server,
}) => {
  const { token } = await signIn(page, server, 'director');
  const data = async (path: string) => (await server.call(path, { token })).body.data;
  const credit = async () => (await data('auth/profile')).freeBalance;
  const { button, prompt, made } = studioOf(page);
  const before = await credit();

  await page.goto('/creation/generate-video');
  await button(/^Start from/).click();
  await page.getByText('Describe the video in words').click();
  await button('Apply').click();
  await button(/^Generate,/).click();
  await expect(page.getByText('Describe your video first.')).toBeVisible();
  await prompt.fill('A lighthouse in a storm, low angle');
  // Answers the next attempt with 402 and the two amounts. Closing the notice must leave the
  // prompt as it was typed.
  await server.call('/control/faults', {
    body: {
      path: 'video-generation/generate',
      times: 1,
      status: 402,
      body: { message: 'Too little.', data: { insufficientBalance: true, estimated: 35, available: 1 } },
    },
  });
  await button(/^Generate,/).click();
  await expect(page.getByText(/ Needed$/)).toBeVisible();
  await button('Close').first().click();
  await expect(prompt).toHaveValue('A lighthouse in a storm, low angle');

  // Holding the generation keeps it unfinished across the reload; it is released further down,
  // after the page has shown that it is still waiting.
  await server.call('/control/speed', { body: { full: true, held: true } });
  await page.route(
    '**/video-generation/generate',
    async route => {
      // The request reaches the server and takes effect there, but the page sees only a broken
      // connection. If the page then asked for another video, the balance and the list below would
      // show it.
      await route.fetch();
      await route.abort('connectionreset');
    },
    { times: 1 },
  );
  await button(/^Generate,/).click();
  // Reloading before the media id is in storage would test a different case, in which the page has
  // no id to resume from.
  await page.waitForFunction(() => JSON.stringify(localStorage).includes('mediaId'));
  await page.reload();
  await expect(page.getByText('Generating video...').first()).toBeVisible();
  await expect(prompt).toHaveValue('A lighthouse in a storm, low angle');
  await server.call('/control/speed', { body: { full: true } });
  await made();
  await expect(page.getByText('Not in this video: low angle')).toBeVisible();
  const videos: MediaRecord[] = (await data('media?type=video')).media;
  // An array in toMatchObject must also match in length, so a second record would fail here.
  expect(videos).toMatchObject([{ status: 'completed', duration: 5 }]);
  // Without a totalCost the plain cost counts, and without either 0: a cost of 0.3 alone means the
  // balance must have dropped by 0.3.
  const { cost = 0, totalCost = cost } = videos[0]!.videoGenUsageSnapshot!;
  expect(await credit()).toBeCloseTo(before - totalCost, 6);
});

test('an author can generate a video cover for a new story from the gallery', async ({ page, server }) => {
  await signIn(page, server, 'author');
  const { button, prompt, made } = studioOf(page);
  await page.goto('/storylines/new/edit');
  await page.getByRole('textbox').first().fill('The Salt Road');
  await page.getByRole('tab', { name: /media/i }).click();
  await button('No Video Cover').click();
  await button('Pick from gallery').click();
  await button('Generate Video').click();
  await expect(page.getByText('Generating video cover for The Salt Road')).toBeVisible();

  const chooser = page.waitForEvent('filechooser');
  await button(/^Upload, /).click();
  await (await chooser).setFiles(join(__dirname, '../world/media/covers/ninth-log.webp'));
  await button('Generate Prompt for Image').click();
  await button('Generate').last().click();
  await expect(prompt).toHaveValue(/seamless loop/);
  await button(/^Generate,/).click();
  await made();
  await button('Use for The Salt Road').click();
  await expect(page.getByRole('heading', { name: 'Video Cover Set' })).toBeVisible();
  // Back in the editor, the button shows that the choice reached the story and not only the
  // studio's notice.
  await page.goBack();
  await expect(button('Video Cover Set')).toBeVisible();
});
