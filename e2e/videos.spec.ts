/*
 * Follows one video in a chat reply through generation, a reload, a second version and a return to
 * the first. It compares what the page shows with the chat as the server saved it.
 */
import { openChat } from './chats';
import { expect, test } from './fixtures';

test.use({ viewport: { width: 390, height: 844 } });

test('a reply’s video is completed after a reload, can be regenerated, and restored to its first version', async ({
  page,
  server,
}) => {
  const { say, saved, retell } = await openChat(page, server);
  await retell('“Hullo,” says Finn.');
  // Collects the scenes of all choices in all messages and takes the first. Before one is saved
  // this gives undefined despite the exclamation mark, hence the optional access in the first
  // poll.
  const video = async () => (await saved()).flatMap(({ choices }) => choices.flatMap(one => one.videoScenes ?? []))[0]!;
  const button = (name: string) => page.getByRole('button', { name, exact: true });

  await server.call('/control/speed', { body: { full: true, held: true } });
  await say('/video');
  await button('Generate').click();
  await expect(page.getByText('Generating video…')).toBeVisible();
  await expect.poll(async () => (await video())?.status).toBe('generating');
  await page.reload();
  await expect(page.getByText('Generating video…')).toBeVisible();
  await server.call('/control/speed', { body: { full: true } });
  await expect(button('Play video')).toBeVisible();
  // Kept to recognise the first version later, after regenerating has replaced it.
  const first = (await video()).beats![0]!._mediaId;

  await button('More options').last().click();
  await page.getByText('Regenerate', { exact: true }).click();
  await button('Regenerate').last().click();
  // Two entries are the first version and the regenerated one.
  await expect.poll(async () => (await video()).beats![0]!.editHistory?.length).toBe(2);
  await expect(button('Play video')).toBeVisible();

  await button('More options').last().click();
  await page.getByText('Beat History').click();
  await page.getByText('Version 1').click();
  await expect.poll(async () => (await video()).beats![0]!._mediaId).toBe(first);
});
