/*
 * The tests search for stories and check that the list, the controls and the address agree.
 * Several of them slow down or break the search on the server, to create moments in which the user
 * acts before an answer arrives. Stories are recognised by the accessible names of their links,
 * which also serve to compare two lists in order.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { signIn } from './people';

const stories = (page: Page) => page.getByRole('link', { name: /Storylines, by/ });
/**
 * The names are read at once, without waiting for links to appear, so callers first wait for a
 * story or poll. Without a count, slice(0, undefined) keeps all links. The count is passed as an
 * argument because the inner function runs in the page and can't see outer variables.
 */
const names = (page: Page, count?: number) =>
  stories(page).evaluateAll(
    (links, count) =>
      links
        .slice(0, count)
        .map(link => link.getAttribute('aria-label'))
        .join(),
    count,
  );

test('finds stories by category, tag and sort order, and the URL leads to the same results', async ({
  page,
  server,
  context,
}) => {
  await page.goto('/explore?type=storyline&category=comedy');
  await page.getByRole('button', { name: 'Confirm' }).click();
  await expect(stories(page).nth(3)).toBeVisible();
  // Several stories are compared, because the random order can put the same comedy first with and without the filter.
  const comedies = await names(page, 4);
  await page.getByRole('button', { name: 'Remove Comedy category filter' }).click();
  await expect.poll(() => names(page, 4)).not.toBe(comedies);

  await page.getByRole('button', { name: /Tap to open sort and filter options/ }).click();
  await page.getByRole('button', { name: /^Sort by/ }).click();
  await page.getByRole('radio', { name: 'Most Like', exact: true }).click();
  await page.getByRole('button', { name: 'Apply' }).click();

  // The user selects several filters before the server responds; all of them must be applied.
  await server.call('/control/faults', { body: { path: 'search', delay: 700, times: 3 } });
  await page.getByRole('button', { name: 'Open tags filter' }).click();
  const sheet = page.getByRole('dialog', { name: 'Filters' });
  await sheet.getByRole('tab', { name: '#Mood' }).click();
  // Each click toggles a tag: three clicks leave #Cosy selected and two leave #Gentle cleared. A
  // click that is lost or applied to outdated filters would change this outcome.
  for (const tag of ['#Cosy', '#Gentle', '#Cosy', '#Cosy', '#Gentle']) {
    await sheet.getByRole('checkbox', { name: tag }).click();
  }
  await page.keyboard.press('Escape');
  await expect(page.getByRole('main').getByRole('button', { name: 'Remove #Cosy filter' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Remove #Gentle filter' })).toHaveCount(0);
  await expect(stories(page).first()).toBeVisible();
  await expect(page).toHaveURL(/sortType=mostLike.*tags=Cosy/);
  const other = await context.newPage();
  await other.goto(page.url());
  await expect(stories(other).first()).toBeVisible();
  // Both lists may still be loading, so the comparison is repeated until all names match in the
  // same order.
  await expect.poll(async () => (await names(other)) === (await names(page))).toBe(true);
});

test('keeps the focus in the search field during typing, suggests creators, and can retry after an error', async ({
  page,
  server,
}) => {
  await page.goto('/explore');
  await page.getByRole('button', { name: 'Confirm' }).click();
  const field = page.getByRole('textbox');
  await field.pressSequentially('dragon');
  // Waiting for the single result first means that the focus is checked after the list has been
  // redrawn, when it could have been lost.
  await expect(stories(page)).toHaveCount(1);
  await expect(field).toBeFocused();
  await expect(page).toHaveURL(/searchTerm=dragon/);

  await field.fill('@ink');
  await page.getByRole('button', { name: 'inkwell' }).click();
  await expect(page).toHaveURL(/\/creator\//);
  await page.goBack();
  await expect(field).toHaveValue('dragon');
  await expect(stories(page)).toHaveCount(1);

  // Nothing removes this fault before Retry is pressed, so the test needs it to be used up by the
  // failed search.
  await server.call('/control/faults', { body: { path: 'search', status: 500, body: { message: 'Out of order' } } });
  await field.fill('lamp');
  await expect(page.getByText('Out of order')).toBeVisible();
  await page.getByRole('button', { name: 'Retry' }).click();
  await expect(stories(page).first()).toBeVisible();
});

test('still loads the next page of stories if the list was reloaded in the meantime', async ({ page, server }) => {
  await page.setViewportSize({ width: 390, height: 844 });
  // With 1.5 seconds for each search, Confirm is pressed while a request for more stories can
  // still be on its way. A count above six then proves that a further page arrived after all.
  await server.call('/control/faults', { body: { path: 'search', delay: 1500, times: 10 } });
  await page.goto('/explore');
  await expect(stories(page)).toHaveCount(6);
  await page.getByRole('button', { name: 'Confirm' }).click();
  await expect.poll(() => stories(page).count()).toBeGreaterThan(6);
});

test('lists a story under “Saved” until the user removes it there', async ({ page, server }) => {
  const { token } = await signIn(page, server, 'saver');
  const [story] = (await server.call('search?type=storyline&pageSize=1')).body.data.data;
  // The story is saved through the server, so the test starts at the list and covers only the
  // removal.
  await server.call('userActivities', { token, body: { _storylineId: story._id, type: 'collects' } });
  await page.goto('/chats');
  await page.getByRole('button', { name: 'Saved' }).click();
  await stories(page).click();
  await page.getByRole('button', { name: 'Saved', exact: true }).last().click();
  await page.getByRole('button', { name: 'Back' }).first().click();
  await expect(page.getByText(/No Results Found/)).toBeVisible();
  await expect(stories(page)).toHaveCount(0);
});
