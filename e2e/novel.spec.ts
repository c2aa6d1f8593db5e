/*
 * Follows a visual novel from the chat command that creates it to a shared link that somebody else
 * opens, and then moves around in the sample novel. The first test reads the saved chat from the
 * server as well as the screen, since the novel has to be completed there even though the page is
 * reloaded in between.
 */
import { SAMPLE_VISUAL_NOVEL_ID } from '../src/constants/exampleNovel';
import { openChat } from './chats';
import { expect, test } from './fixtures';
import { withAgreedTerms } from './people';

test.use({ viewport: { width: 390, height: 844 } });

test('a visual novel made from a reply is completed after a reload, and can be shared by link', async ({
  page,
  server,
  browser,
}) => {
  const { say, saved } = await openChat(page, server);
  const button = (name: string, on = page) => on.getByRole('button', { name, exact: true });
  // Flattens the novels of all choices of all saved messages into one list, where a choice without
  // novels adds nothing.
  const novels = async () => (await saved()).flatMap(({ choices }) => choices.flatMap(one => one.visualNovels ?? []));

  await say('/vn');
  await button('Play Visual Novel').click();
  await expect(page.getByText('Morwenna Hale', { exact: true })).toBeVisible();
  await button('Next scene').click();
  await expect(page.getByText(/The steps are green and wet/).last()).toBeVisible();
  await page.reload();
  // The comparison with [false] demands exactly one novel that is no longer streaming. An
  // unfinished one gives [true], and a second one made by the reload would give two values.
  await expect.poll(async () => (await novels()).map(({ streaming }) => streaming)).toEqual([false]);
  await expect(page.getByText('Replay Visual Novel')).toBeVisible();

  await button('Visual novel options').click();
  await page.getByText('Share link').click();
  await button('Make Public and Share').click();
  await expect(page.getByText('Your visual novel is public now.')).toBeVisible();

  // The friend gets a new context without the author's session, so the novel opens only if it is
  // really public.
  const friend = await withAgreedTerms(await (await browser.newContext()).newPage());
  await friend.goto(`${server.url}/visual-novels/${(await novels())[0]!._chatHistoryId}`);
  await friend.getByText(/^Start - /).click();
  await expect(friend.getByText('Morwenna Hale', { exact: true })).toBeVisible();
  await friend.context().close();
});

test('a visual novel lets the user switch chapters and scenes, and returns to its title on Escape', async ({
  page,
}) => {
  // Starting in another chapter makes sure that the text of chapter 4 comes from the choice in the
  // menu and not from the address.
  await page.goto(`/visual-novels/${SAMPLE_VISUAL_NOVEL_ID}?chapter=5&scene=5`);
  await page.getByRole('button', { name: 'Chapters', exact: true }).click();
  await page.getByText('Chapter 4', { exact: true }).click();
  const next = page.getByRole('button', { name: 'Next scene' });
  await expect(page.getByText(/The thaw bell rings/)).toBeVisible();
  await page.getByRole('button', { name: 'Previous scene' }).click();
  await expect(page.getByText(/there is a mark on his palm/)).toBeVisible();
  await page.keyboard.press('Escape');
  // The button for the next scene belongs to the playing view, so its absence shows that Escape
  // has left it. The title then offers to continue.
  await expect(next).toBeHidden();
  await expect(page.getByText('Continue - Experience this world')).toBeVisible();
});
