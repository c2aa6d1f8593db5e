/*
 * Tests that an author's work survives lost responses, slow calls, a second tab and a crashed
 * page. Each story test creates its story through the server, edits it in the browser while
 * something goes wrong, and mostly reads the stored story back to compare. Leaving the address
 * that ends in `edit` is the sign that a save has succeeded. The last test does the same for a
 * font file that can't be loaded.
 */
import type { Page } from '@playwright/test';
import { common } from '../src/locales/en.first.json';
import type { Storyline } from '../src/types/storyline';
import { expect, test } from './fixtures';
import { playUndisturbed, signIn } from './people';

/**
 * A string must match the whole name, so `Done` doesn't find a longer name that contains it; a
 * pattern decides for itself.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: typeof name === 'string' }).first();
/**
 * Unlike `button`, a string here may match just a part of the name, regardless of case.
 */
const field = (page: Page, name: string | RegExp) => page.getByRole('textbox', { name }).first();

/**
 * `make` and `read` share the token of the signed-in author, so a test can create further stories
 * for the same user and read private ones.
 */
async function createAuthorWithStory(
  { page, server }: Pick<Parameters<Parameters<typeof test>[2]>[0], 'page' | 'server'>,
  body: object,
) {
  const { token } = await signIn(page, server, 'author');
  await playUndisturbed(page);
  const make = async (words: object): Promise<string> =>
    (await server.call('storylines', { token, body: { category: 'mystery', ...words } })).body.data._id;
  const read = async (id: string): Promise<Storyline> => (await server.call(`storylines/${id}`, { token })).body.data;
  // The story exists on the server before the test opens any page.
  return { make, read, id: await make(body) };
}

/** `arrives` tells whether the call still reaches the server. */
async function cutConnectionAtCall(page: Page, path: string, { arrives }: { arrives: boolean }) {
  // Stays false until the chosen call comes. From then on the calls to the API fail, as with a
  // line that is down, until `mend` is called.
  let isCut = false;
  await page.route('**/api/**', async route => {
    const request = route.request();
    // Compares the full path, so `storylines` doesn't match a call to `/api/storylines/<id>`, and
    // reading with GET doesn't trigger the cut.
    const isIt = request.method() === 'POST' && new URL(request.url()).pathname === `/api/${path}`;
    // Sends the request to the server but keeps its response from the page. The server has then
    // carried it out, while the page sees a broken connection. Without `arrives`, the server gets
    // nothing.
    if (isIt && arrives && !isCut) await route.fetch();
    // Set before the next line is reached, so the chosen call itself fails too.
    isCut ||= isIt;
    return isCut ? route.abort('connectionreset') : route.continue();
  });
  // Removes the handler, after which requests go to the server as usual.
  return { mend: () => page.unroute('**/api/**') };
}

test('the notes of an attached album’s songs are saved, even if the story is saved immediately', async ({
  page,
  server,
}) => {
  const { id, read } = await createAuthorWithStory({ page, server }, { title: 'The Lantern Post' });
  await page.goto(`/storylines/${id}/edit`);
  await page.getByRole('tab', { name: /^Media/ }).click();
  await button(page, /^Attach/).click();
  await page.getByRole('tab', { name: /^Search/ }).click();
  await page
    .getByRole('checkbox', { name: /tracks/ })
    .first()
    .click();
  // Makes the album's songs arrive 2 seconds late, so that Save is clicked while their notes are
  // still unknown. The delay is set after the album has been chosen, so the search isn't slowed.
  await server.call('/control/faults', { body: { path: 'music/playlists/*', delay: 2000 } });
  await button(page, 'Done').click();
  await button(page, /^Save/).click();
  await expect(page).not.toHaveURL(/edit$/);
  expect((await read(id)).musicTrackNotes).not.toEqual([]);
  await page.goto(`/storylines/${id}/edit`);
  await expect(field(page, 'Title')).toHaveValue('The Lantern Post');
  // The saved story must not leave a draft behind, or the editor would offer old changes as
  // unsaved.
  await expect(page.getByText('Your unsaved changes are back.')).toBeHidden();
});

test('does not show a conflict dialog when a save is retried after a lost response', async ({ page, server }) => {
  const { id, read } = await createAuthorWithStory(
    { page, server },
    { title: 'The Lantern Post', plot: 'A bell rings.' },
  );
  await page.goto(`/storylines/${id}/edit`);
  await field(page, 'Title').fill('The Lamp Post');
  await field(page, /^Plot/).fill('A bell rings at night.');
  // The server stores this save although the page reports no connection, so its version is now
  // newer than the one the editor started from.
  const line = await cutConnectionAtCall(page, 'storylines', { arrives: true });
  await button(page, /^Save/).click();
  await expect(page.getByText(common.noConnection)).toBeVisible();
  await line.mend();
  // A further change makes the retry differ from what the server already holds. The author's own
  // earlier save must still not be taken for somebody else's.
  await field(page, /^Plot/).fill('A bell rings at night, twice.');
  await button(page, /^Save/).click();
  // A conflict dialog would keep the page in the editor, and this check would fail.
  await expect(page).not.toHaveURL(/edit$/);
  expect(await read(id)).toMatchObject({ title: 'The Lamp Post', plot: 'A bell rings at night, twice.' });
});

test('a new character isn’t mixed up with one of the same name from another story', async ({ page, server }) => {
  const { id, make, read } = await createAuthorWithStory({ page, server }, { title: 'The First' });
  const other = await make({ title: 'The Second' });
  // Adds a character called Oskar to each story. By the time of the second one, the user already
  // has an Oskar from the first, so a lookup by name after the failure could pick the wrong one.
  for (const story of [id, other]) {
    await page.goto(`/storylines/${story}/edit`);
    await page.getByRole('tab', { name: /^Cast/ }).click();
    await button(page, /^Add.*Characters/).click();
    await page.getByText('Create Story Character').click();
    await field(page, /^Name/).fill('Oskar');
    if (story === other) {
      // Here the first attempt never reaches the server, so the retry has to create the character
      // and not find an existing one.
      const line = await cutConnectionAtCall(page, 'characters', { arrives: false });
      await button(page, /^Save/).click();
      await expect(page.getByText(common.noConnection)).toBeVisible();
      await line.mend();
    }
    // This saves the character; the second click on Save, after the name has appeared, saves the
    // story.
    await button(page, /^Save/).click();
    await expect(page.getByText('Oskar').first()).toBeVisible();
    await button(page, /^Save/).click();
    await expect(page).not.toHaveURL(/edit$/);
  }
  const [first, second] = await Promise.all([read(id), read(other)]);
  // One character in each story: the failed attempt must neither lose Oskar nor add him twice. The
  // next check makes sure that the two are separate records.
  expect([first, second].map(({ characterSnapshots = [] }) => characterSnapshots.length)).toEqual([1, 1]);
  expect(second.characterSnapshots![0]!._id).not.toBe(first.characterSnapshots![0]!._id);
});

test('“Save mine” replaces the opening that another tab has saved', async ({ page, server, context }) => {
  const { id, read } = await createAuthorWithStory({ page, server }, { title: 'The Two Tabs' });
  const other = await context.newPage();
  const opening = /^First Messages/;
  // Both tabs must load the story before either saves. The second then works from an outdated
  // version, which is what causes the conflict.
  for (const tab of [page, other]) await tab.goto(`/storylines/${id}/edit`);
  await field(page, opening).fill('The bell rings.');
  await field(other, opening).fill('It rains.');
  await button(page, /^Save/).click();
  await expect(page).not.toHaveURL(/edit$/);
  await button(other, /^Save/).click();
  await button(other, 'Save mine').click();
  await expect(other).not.toHaveURL(/edit$/);
  // The list holds just the second tab's opening, so it was replaced and not joined with the
  // other.
  expect((await read(id)).firstMessages).toEqual(['It rains.']);
});

test('an unsaved story draft is restored after a crash, even if localStorage has lost it', async ({
  page,
  server,
  context,
}) => {
  const { id } = await createAuthorWithStory({ page, server }, { title: 'The Lantern Post' });
  // Keeps a page of the same site open outside the editor. It shares the storage with the tab that
  // is closed, so it can remove the entries afterwards without loading the draft itself.
  await page.goto('/terms');
  const killed = await context.newPage();
  await killed.goto(`/storylines/${id}/edit`);
  await field(killed, 'Title').fill('The Lamp Post');
  // Gives the editor time to store the draft, since the title has just been typed.
  await killed.waitForTimeout(1000);
  // Closes the tab without running its `beforeunload` handlers, so the page can't use them to save
  // at the last moment.
  await killed.close({ runBeforeUnload: false });
  // Removes the copies whose keys begin with `edit `, so the title can only come back from
  // somewhere else.
  await page.evaluate(() => {
    for (const key of Object.keys(localStorage)) if (key.startsWith('edit ')) localStorage.removeItem(key);
  });
  await page.goto(`/storylines/${id}/edit`);
  await expect(field(page, 'Title')).toHaveValue('The Lamp Post');
});

test('an icon font that failed to load is requested again until it loads', async ({ page }) => {
  // Blocks the font before the first page is opened, so that its first request fails.
  await page.route('**/assets/Ionicons*', route => route.abort('connectionreset'));
  await page.goto('/');
  // The space character is excluded, because it comes from a system font.
  const getIconFontStates = () =>
    page.evaluate(() =>
      [...document.fonts]
        .filter(({ family, unicodeRange }) => /ionicons/i.test(family) && unicodeRange !== 'U+20')
        .map(({ status }) => status),
    );
  // Makes sure that the font has really failed before the block is lifted; otherwise the test
  // could pass without any second request.
  await expect.poll(getIconFontStates).toContain('error');
  await page.unroute('**/assets/Ionicons*');
  await expect.poll(getIconFontStates).toContain('loaded');
  // The check before is met by a single loaded face, so this one demands that none is left in the
  // failed state.
  await expect.poll(getIconFontStates).not.toContain('error');
});
