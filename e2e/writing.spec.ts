/*
 * Tests how the story editor keeps an author's work, on a phone-sized page. One test writes a
 * whole story through the page; the others create theirs by a server call and go straight to the
 * case in question. They cover reloads, a refused save, a rejection that arrives during editing, a
 * lost response, and two tabs changing the same story. Results are checked after loading the page
 * again or by reading the story from the server, where it matters that something was really saved.
 */
import type { Page } from '@playwright/test';
import { expect, expectAccessible, test } from './fixtures';
import { playUndisturbed, signIn } from './people';

test.use({ viewport: { width: 390, height: 844 } });

/**
 * A string must match the whole name, while a pattern may match a part of it. Taking the first
 * match avoids Playwright's error for several matches.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: typeof name === 'string' }).first();
const field = (page: Page, name: string | RegExp) => page.getByRole('textbox', { name }).first();

test('a story with functions can be written, restored after a reload, and saved after a refused attempt', async ({
  page,
  server,
}) => {
  await signIn(page, server, 'author');
  await playUndisturbed(page);
  await page.goto('/creation/my-storylines');
  await button(page, /^Create/).click();
  await field(page, 'Title').fill('The Lantern Post');
  await field(page, 'Summary').fill('A post office that delivers letters to the drowned.');
  await field(page, /^Plot/).fill('You are the new clerk. Every night a bell rings under the counter.');
  await field(page, /^First Messages/).fill('The bell rings. A wet hand lays a letter on the counter.');
  await expectAccessible(page);

  // Gives the editor time to store the draft; an immediate reload could come before it is written.
  await page.waitForTimeout(1000);
  await page.reload();
  await expect(field(page, 'Title')).toHaveValue('The Lantern Post');
  await button(page, /^Category/).click();
  await page.getByText('Mystery', { exact: true }).first().click();

  await page.getByRole('tab', { name: /^Publish/ }).click();
  await field(page, 'Tags').click();
  for (const word of ['Night Shift', 'Slow Burn']) {
    await page.keyboard.type(word);
    // Waits until the typed word is offered before pressing Enter. The empty field afterwards
    // shows that the tag was taken, so the next word doesn't run into it.
    await expect(button(page, new RegExp(word))).toBeVisible();
    await page.keyboard.press('Enter');
    await expect(field(page, 'Tags')).toHaveValue('');
  }
  await expect(page.getByRole('button', { name: /^Remove (?:Night Shift|Slow Burn)/ })).toHaveCount(2);
  await page.getByRole('tab', { name: /^Story/ }).click();

  await page.getByRole('switch', { name: /^Advanced/ }).click();
  await page.getByRole('tab', { name: /^AI/ }).click();
  await button(page, 'None configured').click();
  await button(page, 'Example presets').click();
  await button(page, /^5e \(Lite\)/).click();
  await button(page, 'Confirm').click();
  await expectAccessible(page);
  await button(page, /^Stats in the schema: \d+/).click();
  await field(page, 'Stat name').fill('Calling');
  await expectAccessible(page);
  // Several sheets can be open on top of each other, each with its own Apply; the last in the page
  // belongs to the topmost.
  await page.getByRole('button', { name: 'Apply' }).last().click();
  await button(page, /^Codex entries: \d+/).click();
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Apply' }).last().click();
  // The Apply before this one closes the codex, and this one the list of functions beneath it.
  await page.getByRole('button', { name: 'Apply' }).last().click();
  await expect(button(page, /^3 configured/)).toBeVisible();

  // Refuses one attempt to create the story. The message must reach the author, and the second
  // Save must work with the text still in the editor.
  const fault = { path: 'storylines', method: 'POST', status: 400, times: 1, body: { message: 'Not now.' } };
  await server.call('/control/faults', { body: fault });
  await button(page, /^Save/).click();
  await expect(page.getByText('Not now.')).toBeVisible();
  await button(page, /^Save/).click();
  await expect(page.getByText('Saved. You find it under Creation › Storylines.')).toBeVisible();
  await expect(page).not.toHaveURL(/edit$/);
  await page.goto('/creation/my-storylines');
  const card = page.getByRole('link', { name: /The Lantern Post/ });
  // Exactly one card: the refused attempt must not have left a second story.
  await expect(card).toHaveCount(1);
  await card.click();
  await expect(page.getByText('A post office that delivers letters to the drowned.')).toBeVisible();
});

test('the rejection of a story appears in the open editor at once, and the author’s text is kept', async ({
  page,
  server,
}) => {
  const { token } = await signIn(page, server, 'refused');
  await server.call('/control/speed', { body: { full: true, held: true } });
  const body = { title: 'The Dry Well', category: 'mystery', visibility: 'public' };
  const { _id } = (await server.call('storylines', { token, body })).body.data;
  await page.goto(`/storylines/${_id}/edit`);
  // Typed but not saved, so the verdict reaches an editor with unsaved text. The page isn't
  // reloaded: the button must appear by itself, and the summary must stay.
  await field(page, 'Summary').fill('Somebody drinks from it.');
  const verdict = { storylineId: _id, isAccepted: false, reason: 'It has no plot.' };
  await server.call('/control/reviews', { body: verdict });
  await expect(button(page, 'I Fixed It')).toBeVisible();
  await expect(field(page, 'Summary')).toHaveValue('Somebody drinks from it.');
});

test('a new character is in the cast even if the page was closed before the response', async ({
  page,
  server,
  context,
}) => {
  const { token } = await signIn(page, server, 'closed');
  const body = { title: 'The Last Ferry', category: 'mystery' };
  const { _id } = (await server.call('storylines', { token, body })).body.data;
  // Visited while the cast is still empty, so whatever this tab keeps about the story is older
  // than the new character.
  await page.goto('/creation/my-storylines');
  const closing = await context.newPage();
  await closing.goto(`/storylines/${_id}/edit`);
  await closing.getByRole('tab', { name: /^Cast/ }).click();
  await button(closing, /^Add.*Characters/).click();
  await closing.getByText('Create Story Character').click();
  await field(closing, /^Name/).fill('Oskar');
  // The server saves the character, but its response is lost.
  const made = new Promise<void>(resolve => {
    void closing.route('**/api/characters', async route => {
      await route.fetch();
      resolve();
    });
  });
  await button(closing, /^Save/).click();
  await made;
  await closing.close();
  await page.goto(`/storylines/${_id}/edit`);
  await page.getByRole('tab', { name: /^Cast/ }).click();
  await expect(page.getByText('Oskar').first()).toBeVisible();
});

test('stats that were added in two tabs are merged without a conflict dialog', async ({ page, server, context }) => {
  const { token } = await signIn(page, server, 'tabs');
  const statSchema = [{ name: 'Nerve', type: 'number', description: 'Courage' }];
  const toolSettings = [{ toolId: 'stats-manager', mode: 'default-on' }];
  const body = { title: 'The Two Tabs', category: 'mystery', advancedMode: true, statSchema, toolSettings };
  const { _id } = (await server.call('storylines', { token, body })).body.data;
  const other = await context.newPage();
  // Both tabs add their stat before either saves, so each starts from the schema with only Nerve
  // and counts 2 afterwards.
  for (const [tab, name] of [
    [page, 'Luck'],
    [other, 'Gold'],
  ] as const) {
    await tab.goto(`/storylines/${_id}/edit`);
    await tab.getByRole('tab', { name: /^AI/ }).click();
    // The word boundary keeps 1 from matching 10 or 12.
    await button(tab, /^Stats in the schema: 1\b/).click();
    await button(tab, 'Add Stat').click();
    await tab.getByRole('textbox', { name: 'Stat name' }).last().fill(name);
    await tab.getByRole('button', { name: 'Apply' }).last().click();
    await expect(button(tab, /^Stats in the schema: 2\b/)).toBeVisible();
  }
  // The second tab to save doesn't know of the first one's stat. Leaving the edit page shows that
  // no dialog held it up.
  for (const tab of [page, other]) {
    await button(tab, /^Save/).click();
    await expect(tab).not.toHaveURL(/edit$/);
  }
  const { data } = (await server.call(`storylines/${_id}`, { token })).body;
  // One original stat and one from each tab make three; if the later save simply replaced the
  // schema, Luck would be missing.
  expect(data.statSchema.map(({ name }: { name: string }) => name).sort()).toEqual(['Gold', 'Luck', 'Nerve']);
});

test('unsaved changes to a story’s codex survive a reload until the author discards them', async ({ page, server }) => {
  const { token } = await signIn(page, server, 'parts');
  const assets = [{ type: 'text', content: 'It is dry.' }];
  const codex = [{ title: 'The well', description: 'Read it at the well', assets }];
  const body = { title: 'The Dry Well', category: 'mystery', codex };
  const { _id } = (await server.call('storylines', { token, body })).body.data;
  // Looked up anew at each use, so it serves both the story's codex page and the codex opened from
  // the functions.
  const title = field(page, /^Entry title/);
  await page.goto(`/storylines/${_id}/codex`);
  await title.fill('Its bottom');
  await page.reload();
  await expect(title).toHaveValue('Its bottom');
  await button(page, /back/i).click();
  // Leaving discards the draft, so opening the codex again must show the saved title.
  await button(page, 'Leave').click();
  await expect(page).toHaveURL(/edit$/);
  await page.goto(`/storylines/${_id}/codex`);
  await expect(title).toHaveValue('The well');

  await page.goto(`/storylines/${_id}/functions`);
  await button(page, 'Add function').click();
  await button(page, /^Add: Codex/).click();
  // Opens the codex from within the unsaved functions. After the reload, Apply must lead back to a
  // list that still has the added function.
  await button(page, /^Codex entries: 1/).click();
  await page.reload();
  await expect(title).toHaveValue('The well');
  await button(page, 'Apply').click();
  await expect(page.getByText('1 configured')).toBeVisible();
});
