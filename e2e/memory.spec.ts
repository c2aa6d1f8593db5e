/*
 * Plays through the tools for long stories on a phone-sized window: chapter summaries and arcs,
 * message search, and the recycle bin for branches. A test first gets a prepared chat from
 * openChat and uses its id in the addresses it visits later. The dialog locator is resolved at
 * each use, so the same constant serves one dialog after another, and it also tells buttons in the
 * dialog from buttons of the same name on the page.
 */
import { fault, openChat } from './chats';
import { expect, test } from './fixtures';

test.use({ viewport: { width: 390, height: 844 } });

test('a long story can be summarized in chapters, which can be edited and grouped into an arc', async ({
  page,
  server,
}) => {
  const { chatId } = await openChat(page, server, { messages: 120 });
  await page.goto(`/chats/${chatId}/settings?expandSummarization=true`);
  const sheet = page.getByRole('dialog');
  await page.getByRole('button', { name: 'Summarize Story' }).click();
  await expect(sheet).toContainText('All available (5)');
  await expect(sheet).toContainText(/Estimated cost: ~[\d.]+/);
  await sheet.getByRole('button', { name: 'Summarize Story' }).click();

  // With twenty messages to a chapter, 81 to 100 is the fifth one, which agrees with the five
  // offered above.
  await page.getByRole('button', { name: /Messages 81 to 100/ }).click();
  await sheet.getByRole('button', { name: 'Edit' }).click();
  await sheet.getByRole('textbox', { name: 'Title' }).fill('The letter');
  // Only the first save fails. The edit has to survive the error and the attempt to leave, so that
  // the second save can send it unchanged.
  await fault(server, 'chats/*/chapters/*', { method: 'PUT', times: 1, status: 500, body: { message: 'No ink.' } });
  await sheet.getByRole('button', { name: 'Save' }).click();
  await expect(sheet.getByRole('alert')).toContainText('No ink.');
  await page.keyboard.press('Escape');
  await page.getByRole('button', { name: 'Stay' }).click();
  await sheet.getByRole('button', { name: 'Save' }).click();
  await expect(sheet).toContainText('written by you');
  await sheet.getByRole('button', { name: 'Close' }).click();
  await expect(page.getByRole('button', { name: /The letter/ })).toBeVisible();

  await page.getByRole('tab', { name: 'Arcs' }).click();
  await page.getByRole('button', { name: 'Create Arc' }).click();
  await sheet.getByRole('button', { name: 'Create Arc' }).click();
  await expect(page.getByRole('button', { name: /Chapters 1 to 5/ })).toBeVisible();
});

test('the search finds a sentence among a thousand messages, twice in a row and after a reload', async ({
  page,
  server,
}) => {
  const { chatId } = await openChat(page, server, { messages: 1000 });
  await page.getByRole('button', { name: 'Later' }).click();
  for (const night of [806, 236]) {
    await page.getByRole('button', { name: 'Search chat' }).click();
    // The capitals check that the search ignores case, as the message itself says "wait".
    await page.getByRole('textbox', { name: 'Search messages' }).fill(`WAIT for night ${night}`);
    await page.keyboard.press('Enter');
    // Without the exact match, a longer text that merely contains this number would be found as
    // well.
    await page.getByText(`#${night}`, { exact: true }).click();
    await expect(page.getByText(`I wait for night ${night}.`)).toBeInViewport();
  }
  // The plus sign stands for a space in a query string, so the page starts with the search "night
  // 500".
  await page.goto(`/chats/${chatId}/search?q=night+500`);
  await page.getByText('#500', { exact: true }).click();
  await expect(page.getByText('I wait for night 500.')).toBeInViewport();
});

test('a branch can be renamed, deleted, and restored from the recycle bin', async ({ page, server }) => {
  const { chatId } = await openChat(page, server);
  await page.goto(`/chats/${chatId}/settings?tab=history`);
  const choose = async (what: string) => {
    await page.getByRole('button', { name: 'More options' }).click();
    await page.getByRole('menuitem', { name: what }).click();
  };
  const sheet = page.getByRole('dialog');
  await choose('Rename');
  await sheet.getByRole('textbox').fill('The long way');
  await sheet.getByRole('button', { name: 'Save' }).click();
  await expect(page.getByText('The long way')).toBeVisible();
  await choose('Delete');
  await sheet.getByRole('button', { name: 'Delete' }).click();
  // The end anchor matters: the address of the chat also contains /chats, but continues after it.
  await expect(page).toHaveURL(/\/chats$/);
  await page.getByRole('button', { name: 'Recycle Bin' }).click();
  await expect(page.getByText('The long way')).toBeVisible();
  await page.getByRole('button', { name: 'Restore' }).click();
  await expect(page.getByText('The recycle bin is empty.')).toBeVisible();
  await page.goto(`/chats/${chatId}/settings?tab=history`);
  await expect(page.getByText('The long way')).toBeVisible();
});
