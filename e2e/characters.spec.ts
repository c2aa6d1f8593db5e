/*
 * Follows a reader from a character's page into a story, and checks that a like is stored and that
 * a failed load can be retried. Two routes lead to a character: its own address, and the same path
 * appended to the address of a story, which decides what “Start Now” starts. The small helpers
 * find buttons and the main heading by their accessible names.
 */
import type { Page } from '@playwright/test';
import { createSampleId } from '../world/ids';
import { expect, expectAccessible, test } from './fixtures';
import { signIn } from './people';

const morwenna = `/characters/${createSampleId('character', 'ferrywoman/morwenna')}`;
/**
 * A string matches any part of the name and ignores case, so “Like character” also fits “Unlike
 * character”. The checks after the click therefore use the longer name.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const heading = (page: Page, name: string) => page.getByRole('heading', { level: 1, name });

test('a chat can be started from a character on the explore page', async ({ page, server }) => {
  await page.setViewportSize({ width: 390, height: 844 });
  await signIn(page, server, 'meets');
  await page.goto('/explore?type=character&searchTerm=Morwenna');
  await button(page, 'Confirm').click();
  await page.getByRole('link', { name: /^Morwenna Hale/ }).click();
  await expect(heading(page, 'Morwenna Hale')).toBeVisible();
  await button(page, /^Show loadout, 3/).click();
  await button(page, /^Ashore/).click();
  await expect(button(page, /^Ashore/)).toHaveAttribute('aria-pressed', 'true');
  await expectAccessible(page);

  await button(page, 'Explore Stories').click();
  // The title has a typographic apostrophe; a straight one would not match.
  await page.getByRole('link', { name: /^The Ferrywoman’s Apprentice/ }).click();
  await button(page, 'Start Now').click();
  await expect(page).toHaveURL(/\/chats\//);
});

test('“Start Now” on the page of a story’s character starts that story', async ({ page, server }) => {
  await page.setViewportSize({ width: 390, height: 844 });
  await signIn(page, server, 'follows');
  await page.goto(`/storylines/${createSampleId('storyline', 'ferrywoman')}${morwenna}`);
  await expect(heading(page, 'Morwenna Hale')).toBeVisible();
  await expectAccessible(page);
  await button(page, 'Start Now').click();
  // The story is already known from the address, so the dialog opens without a choice of stories.
  const door = page.getByRole('dialog', { name: 'Who Will You Be?' });
  await expect(door.getByText('The Ferrywoman’s Apprentice')).toBeVisible();
  await expect(door.getByText(/^Morwenna Hale has rowed/)).toBeVisible();
});

test('keeps a user’s like of a character after a reload, and shows why a character failed to load', async ({
  page,
  server,
}) => {
  await signIn(page, server, 'likes');
  await server.call('/control/faults', {
    body: { path: 'characters/*', times: 1, status: 503, body: { message: 'Nobody is in.' } },
  });
  await page.goto(morwenna);
  await expect(page.getByText('Nobody is in.')).toBeVisible();
  await button(page, 'Retry').click();
  await expect(heading(page, 'Morwenna Hale')).toBeVisible();
  await button(page, 'Like character').click();
  await expect(button(page, 'Unlike character')).toBeVisible();
  // The reload clears the page's memory, so the like has to come back from where it was stored.
  await page.reload();
  await expect(button(page, 'Unlike character')).toBeVisible();
  await button(page, 'Back').click();
  await expect(page).toHaveURL(/\/explore\?type=character/);
});
