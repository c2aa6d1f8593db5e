/*
 * Tests the list of chats: its order, its story branches, its behaviour when requests fail or
 * arrive late, and what it shows after a sign-out. Chats are set up by direct server calls with
 * the user's token, and the browser then checks what the list makes of them. Faults and a held
 * server speed create states that would otherwise pass too quickly to be seen.
 */
import type { Page } from '@playwright/test';
import type { TestServer } from '../server/testing';
import type { Message } from '../src/types/message';
import { createSampleId } from '../world/ids';
import { expect, expectAccessible, test } from './fixtures';
import { playUndisturbed, signIn } from './people';

/**
 * Signs in and starts a chat for each story, one after the other. The order counts: the first
 * story becomes the least recently used chat, so with three stories 'ferrywoman' is at the bottom
 * of the list. The returned request function carries the token and unwraps the data of a response.
 */
async function createUserWithChats(page: Page, server: TestServer, stories: string[]) {
  await playUndisturbed(page);
  const { token } = await signIn(page, server, 'player');
  const request = async (path: string, body?: object, method?: 'DELETE' | 'POST') =>
    (await server.call(path, { body, method, token })).body.data;
  const chats: { _id: string; _chatHistoryId: string }[] = [];
  for (const story of stories) {
    const chat = await request('chats', { _storylineId: createSampleId('storyline', story) });
    await request(`chats/${chat._id}/start`, { personaName: 'Mira' });
    chats.push(chat);
  }
  return { request, chats };
}

/**
 * What a test passes is spread last, so it can replace the default target, which is GET on the
 * list of chats.
 */
const fault = (server: TestServer, what: object) =>
  server.call('/control/faults', { body: { path: 'chats', method: 'GET', ...what } });
const cards = (page: Page) => page.getByRole('link', { name: /storyline card$/ });
const card = (page: Page, title: string) => page.getByRole('link', { name: `${title} storyline card` });
const tab = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).first();

test('a chat that is continued from the chats tab moves to the top of the list', async ({ page, server }) => {
  const { request, chats } = await createUserWithChats(page, server, ['ferrywoman', 'orrin-deep', 'used-dragon']);
  await page.goto('/');
  await tab(page, 'Chats').click();
  await expect(cards(page)).toHaveCount(3);
  await expect(cards(page).last()).toHaveAccessibleName(/Ferrywoman/);
  await cards(page).last().click();
  await page.getByRole('textbox', { name: 'Message' }).fill('I ask for the other oar.');
  await page.getByRole('button', { name: 'Send message' }).click();
  // A page size of 1 fetches just the newest message. Waiting for its finishReason to be 'stop'
  // makes sure that the reply is complete before the test goes back to the list.
  const last = async () => (await request(`chats/${chats[0]!._id}/messages?page=1&pageSize=1`)).data[0] as Message;
  await expect.poll(async () => (await last()).choices[0]?.finishReason).toBe('stop');

  await page.getByRole('button', { name: 'Go back' }).click();
  await expect(cards(page).first()).toHaveAccessibleName(/Ferrywoman/);
  await expectAccessible(page);

  // Deletes the second chat's history behind the page's back. Going to Home and back to Chats must
  // then bring the list from three cards to two.
  await request(`chats/${chats[1]!._id}/histories/${chats[1]!._chatHistoryId}`, undefined, 'DELETE');
  await tab(page, 'Home').click();
  await tab(page, 'Chats').click();
  await expect(cards(page)).toHaveCount(2);
});

test('another branch of a story can be opened from its card, even if it must be restored from the archive', async ({
  page,
  server,
}) => {
  const { request, chats } = await createUserWithChats(page, server, ['ferrywoman']);
  const path = `chats/${chats[0]!._id}`;
  await request(`${path}/messages`, { type: 'normal', content: 'I stay ashore.' });
  // Messages arrive newest first, so slice(1) skips the latest one and turn is the message just
  // before it. The branch starts there.
  const [turn] = (await request(`${path}/messages?page=1&pageSize=10`)).data.slice(1) as Message[];
  await request(`${path}/branch`, { _messageId: turn!._id, name: 'Ashore' });
  // Sent after branching, so this message belongs to 'Ashore'. Its absence at the end shows that
  // the other branch was opened.
  await request(`${path}/messages`, { type: 'normal', content: 'I count the gulls.' });
  // Archives the first branch while 'Ashore' is the current one, so opening it later requires a
  // restore.
  await request(`${path}/histories/${chats[0]!._chatHistoryId}/archive`, {});

  await page.goto('/chats');
  await expect(card(page, 'The Ferrywoman’s Apprentice')).toBeVisible();
  await page.getByRole('button', { name: 'Story History' }).click();
  const rows = page.getByRole('dialog').getByRole('button', { name: /messages/ });
  await expect(rows.first()).toHaveText(/Ashore.*Current/);
  await expectAccessible(page);
  // Holding the server keeps the restore unfinished long enough to see 'Restoring'. The next speed
  // call leaves out held and lets it finish.
  await server.call('/control/speed', { body: { full: true, held: true } });
  await rows.last().click();
  await expect(rows.last()).toHaveText(/Restoring/);
  await server.call('/control/speed', { body: { full: true } });
  await expect(rows.last()).toBeEnabled();
  // The first click only started the restore, so a second one is needed to open the branch.
  await rows.last().click();
  await expect(page.getByRole('textbox', { name: 'Message' })).toBeVisible();
  await expect(page.getByText('I stay ashore.')).toBeVisible();
  // A count of 0 would also pass on an empty page, so this check has to follow the wait for 'I
  // stay ashore.'
  await expect(page.getByText('I count the gulls.').filter({ visible: true })).toHaveCount(0);
});

test('the list of chats survives server errors, and a late response does not replace a newer search', async ({
  page,
  server,
}) => {
  await createUserWithChats(page, server, ['ferrywoman', 'orrin-deep']);
  await fault(server, { status: 500, body: { message: 'Not today.' } });
  await page.goto('/chats');
  await page.getByRole('button', { name: 'Retry' }).click();
  await expect(cards(page)).toHaveCount(2);

  await fault(server, { status: 500, body: { message: 'Not today.' } });
  await tab(page, 'Chats').click();
  // Both cards are already on screen and the check below would pass at once, so the failed refresh
  // gets time to arrive first.
  await page.waitForTimeout(500);
  await expect(cards(page)).toHaveCount(2);

  // Delays the answer to 'lamplighters'. The 600 ms pause lets that search go out before 'ferry'
  // replaces it, so the older answer comes in last.
  await fault(server, { delay: 2500 });
  const search = page.getByRole('textbox', { name: 'Search your chats' });
  await search.fill('lamplighters');
  await page.waitForTimeout(600);
  await search.fill('ferry');
  await expect(cards(page)).toHaveCount(1);
  // The slow request left within the first 600 ms and takes 2500 ms, so its answer is due by about
  // 3100 ms. The two pauses together cover that, and the card must still be the one for 'ferry'.
  await page.waitForTimeout(2500);
  await expect(cards(page)).toHaveAccessibleName(/Ferrywoman/);
  await page.getByRole('button', { name: 'Clear search' }).click();
  await expect(search).toHaveValue('');
  await expect(cards(page)).toHaveCount(2);
});

test('a user who was signed out on another device sees why, and not the welcome for new users', async ({
  page,
  server,
}) => {
  const { email, password } = await signIn(page, server, 'player');
  await page.goto('/chats');
  await expect(page.getByText(/No chats yet/)).toBeVisible();
  const path = '/identitytoolkit.googleapis.com/v1/accounts:signInWithPassword';
  // A separate sign-in gets its own token, so the password is changed from a session other than
  // the one in the browser.
  const { idToken: token } = (await server.call(path, { body: { email, password } })).body;
  const body = { currentPassword: password, newPassword: 'open barley' };
  await server.call('auth/password', { method: 'PUT', token, body });
  await page.reload();
  await expect(page.getByText(/Your chats are waiting/)).toBeVisible();
  await expect(page.getByRole('button', { name: 'Dova: –' })).toBeVisible();
  await page.getByRole('alert').getByRole('button', { name: 'Close' }).click();
  await expect(page.getByText(/No chats yet/)).toBeVisible();
});
