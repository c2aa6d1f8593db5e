/*
 * Tests what a reader can do with replies in a chat, such as switching, branching, narrating and
 * reporting. Most of the tests prepare the story through the server's API with openStartedChat and
 * only then open the page, so the turns they need are already saved. Actions go through the page,
 * while the saved state is read back from the server; since a change may reach the server some
 * time after the click, such checks poll.
 */
import type { Page } from '@playwright/test';
import type { TestServer } from '../server/testing';
import type { ChatInfo } from '../src/types/chat';
import type { Message } from '../src/types/message';
import { createSampleId } from '../world/ids';
import { fault, openChat, whileFailing } from './chats';
import { expect, expectAccessible, test } from './fixtures';
import { playUndisturbed, signIn } from './people';

/**
 * Signs in as the reader, starts a chat and plays the given turns to their end before returning.
 * The page is not opened yet, so a test can still change the chat or add replies before calling
 * open.
 */
async function openStartedChat(
  page: Page,
  server: TestServer,
  { story = 'orrin-deep', turns = [] as string[], reading = {} } = {},
) {
  const { token } = await signIn(page, server, 'reader');
  await playUndisturbed(page, reading);
  const request = async <T>(path: string, body?: object, method?: 'PUT') =>
    (await server.call(path, { token, body, method })).body?.data as T;
  const chat = await request<ChatInfo>('chats', { _storylineId: createSampleId('storyline', story) });
  const chatPath = `chats/${chat._id}`;
  await request(`${chatPath}/start`, { personaName: 'Mira' });
  // The list is expected with the newest message first. It is fetched on every call, so the result
  // reflects the state at that moment.
  const newest = async () => (await request<{ data: Message[] }>(`${chatPath}/messages`)).data[0]!;
  // Reading the response text waits for the stream to end; otherwise the next turn could start
  // while the reply is still being written.
  const follow = async (path: string, body: object) =>
    void (await (await server.send(`${chatPath}/messages/${(await newest())._id}/${path}`, { token, body })).text());
  for (const content of turns) {
    await request(`${chatPath}/messages`, { type: 'normal', content });
    await follow('stream/start', { mode: 'normal' });
  }
  // Finds a message by the longest piece of its first line without quotes or emphasis marks, which
  // the page may render differently. From "1. *Rain.* The lamps go out." the number is dropped,
  // the split gives "", "Rain." and " The lamps go out.", and the last is searched for after
  // trimming. If two pieces are equally long, the first wins.
  const findFirstLine = (text = '') => {
    const [line = ''] = text.trim().split('\n');
    const pieces = line.replace(/^\d+\. /, '').split(/["“”*_]/);
    return page
      .getByText(pieces.reduce((longest, piece) => (piece.length > longest.length ? piece : longest)).trim())
      .first();
  };
  return { request, chatPath, newest, follow, words: findFirstLine, open: () => page.goto(`/${chatPath}`) };
}

test('shows a reply at the chosen reading speed, faster when tapped, and opens its menu afterwards', async ({
  page,
  server,
}) => {
  const reading = { streamingSpeed: 60 };
  const { open, newest, words } = await openStartedChat(page, server, { turns: ['I take the key.'], reading });
  await open();
  // The reply has to be slow enough to be seen while it is under way, so the speed is lowered
  // before the message is sent.
  await server.call('/control/speed', { body: { full: false } });
  await page.getByRole('textbox').fill('I sit down on the steps.');
  await page.getByRole('button', { name: 'Send message' }).click();
  await expect(page.getByText('I sit down on the steps.')).toBeVisible();
  const told = page.getByRole('article').last();
  // The last article must no longer be the user's own message and must hold at least two words,
  // which shows that the reply has begun.
  await expect(told).toHaveText(/^(?!I sit)\W*\w+ \w+/);
  await server.call('/control/speed', { body: { full: true } });
  await expect.poll(async () => (await newest()).choices[0]?.streaming).toBe(false);
  const lines = (await newest()).choices[0]!.content!.trim().split('\n');
  const last = words(lines.at(-1));
  // The reply has arrived, but its text appears gradually; each tap shows the next line.
  await expect(last).toBeHidden();
  const goOn = page.getByRole('button', { name: 'Continue' });
  await expect(goOn).toHaveCount(0);
  // One tap per line suffices to reach the end. Force skips the wait for a stable element, which
  // text that is still growing may not provide.
  for (const _ of lines) await told.click({ force: true });
  await expect(last).toBeVisible();
  await expect(goOn).toBeVisible();
  const branch = page.getByRole('menuitem', { name: 'Branch' });
  await expect(async () => {
    // The last tap may already have opened the menu.
    if (await branch.isHidden()) await told.click({ timeout: 2000 });
    await expect(branch).toBeVisible({ timeout: 2000 });
  }).toPass();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('menuitem')).toHaveCount(0);
});

test('keeps the chat open when the user creates a branch or switches to another one', async ({ page, server }) => {
  const { request, chatPath, open, newest, words } = await openStartedChat(page, server, {
    turns: ['I take the key.'],
  });
  const first = (await request<ChatInfo>(chatPath))._chatHistoryId;
  const branch = async () => (await request<ChatInfo>(chatPath))._chatHistoryId;
  const isHere = async () => {
    await expect(page.getByRole('textbox', { name: 'Message' })).toBeVisible();
    await expect(words((await newest()).choices[0]!.content)).toBeVisible();
    await expect(page.getByText(/another branch/i)).toHaveCount(0);
    expect(page.url()).toContain(chatPath);
  };
  await open();
  await words((await newest()).choices[0]!.content).click();
  await page.getByRole('menuitem', { name: 'Branch' }).click();
  await page.getByRole('button', { name: 'Confirm' }).click();
  await expect.poll(branch).not.toBe(first);
  await expect(page.getByText('saved to the history')).toBeVisible();
  await isHere();
  await request(`${chatPath}/histories/${first}`, { name: 'The first way' }, 'PUT');
  await page.getByRole('button', { name: 'Settings' }).click();
  await page.getByRole('tab', { name: 'Branches' }).click();
  await page.getByText('The first way').click();
  await expect.poll(branch).toBe(first);
  await isHere();
});

test('switches between alternative replies by button and by scrolling, and saves the choice', async ({
  page,
  server,
}) => {
  const { open, newest, follow, words } = await openStartedChat(page, server, { turns: ['I take the key.'] });
  // Two retries on top of the original reply give three choices, and the last one is selected,
  // hence 3/3.
  await follow('stream/start', { mode: 'retry' });
  await follow('stream/start', { mode: 'retry' });
  const { choices } = await newest();
  await open();
  const counter = page.getByLabel(/^Choice \d\/3$/);
  await expect(counter).toHaveText('3/3');
  await page.getByRole('button', { name: 'Previous choice' }).click();
  await expect(counter).toHaveText('2/3');
  // The list may move rows during layout, which must not change the selected reply.
  await words(choices[1]!.content).evaluate(text => {
    let pager = text as Element;
    while (getComputedStyle(pager).overflowX !== 'auto') pager = pager.parentElement!;
    const row = pager.parentElement!;
    // The row goes back to the place it came from, but taking it out of the document and inserting
    // it again resets the scroll position inside it.
    row.parentElement!.insertBefore(row, row.nextSibling);
  });
  await expect(words(choices[1]!.content)).toBeInViewport();
  await words(choices[1]!.content).hover();
  await page.mouse.wheel(-390, 0);
  await expect(counter).toHaveText('1/3');
  await expect(words(choices[0]!.content)).toBeVisible();
  // Reloading before the choice is saved could bring back the old one.
  await expect.poll(async () => (await newest()).choiceIndex).toBe(0);
  await page.reload();
  await expect(counter).toHaveText('1/3');
});

test('narrates a reply with the spoken text highlighted, and adds and removes an illustration', async ({
  page,
  server,
}) => {
  const turns = ['I count the lamps on the wall.'];
  const { open, request, chatPath, newest, words } = await openStartedChat(page, server, { turns });
  await request(chatPath, { _narratorTTSVoiceId: createSampleId('voice', 'lampblack') }, 'PUT');
  await open();
  const choose = async (what: string, yes: string) => {
    await words((await newest()).choices[0]!.content).click();
    await page.getByRole('menuitem', { name: what }).click();
    await page.getByRole('dialog').getByRole('button', { name: yes }).click();
  };
  await choose('Narrate', 'Narrate');
  // A poll yields no value, so the reply is read again once the narration is there. The array
  // pattern requires exactly one entry.
  const { ttsUsages = [] } = await expect
    .poll(async () => (await newest()).choices[0]!)
    .toMatchObject({ ttsUsages: [{ url: expect.any(String) }] })
    .then(async () => (await newest()).choices[0]!);
  const second = words(ttsUsages[0]!.chunks![1]!.text);
  await expect(second.locator('xpath=descendant-or-self::*').first()).toHaveCSS('background-color', 'rgb(114, 114, 0)');
  await page.getByRole('button', { name: 'Pause' }).click();

  await choose('Illustrate', 'Illustrate');
  await page.getByRole('button', { name: 'Remove', exact: true }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Remove' }).click();
  // Entries without a media type are left out, so the saved list may keep them. A missing list
  // would not pass, since undefined doesn't equal an empty array.
  await expect
    .poll(async () => (await newest()).choices[0]!.mediaSnapshots?.filter(({ mediaType }) => mediaType))
    .toEqual([]);
  await expect(page.getByRole('button', { name: 'Regenerate' })).toBeHidden();
});

test('lets the player choose scenario and functions before the first turn, and undoes a failed change', async ({
  page,
  server,
}) => {
  const { open, request, chatPath, newest, words } = await openStartedChat(page, server);
  await open();
  const { choices } = await newest();
  await page.getByRole('button', { name: 'Next scenario' }).click();
  await expect(words(choices[1]!.content)).toBeVisible();
  await expect.poll(async () => (await newest()).choiceIndex).toBe(1);

  const functions = page.getByRole('switch', { name: /Vovoruv Azuv v2/ });
  await expect(functions).toBeChecked();
  // While saving fails, the switch must return to its earlier state; the same click then succeeds
  // once the failure is lifted.
  await whileFailing(server, chatPath, { method: 'PUT', status: 500 }, async () => {
    await functions.click();
    await expect(page.getByRole('alert')).toBeVisible();
    await expect(functions).toBeChecked();
  });
  await functions.click();
  await expect(functions).not.toBeChecked();
  await expect.poll(async () => (await request<ChatInfo>(chatPath)).settings.useCreatorFunctions).toBe(false);
});

test('reports a reply and removes it from the story', async ({ page, server }) => {
  const { open, newest, words } = await openStartedChat(page, server, { turns: ['I take the key.'] });
  await open();
  const reported = await newest();
  await page
    .getByRole('article')
    .filter({ has: words(reported.choices[0]!.content) })
    .press('Enter');
  await page.getByRole('menuitem', { name: 'Report' }).click();
  const dialog = page.getByRole('dialog', { name: 'Report' });
  const submit = dialog.getByRole('button', { name: 'Submit Report' });
  await expect(submit).toBeDisabled();
  await dialog.getByRole('radio', { name: 'Something else' }).click();
  await dialog.getByRole('textbox').fill('It knows my name.');
  await expectAccessible(page);
  // The fault applies once: the first attempt shows the error and keeps the text, and the second
  // goes through with it.
  await fault(server, '**/report', { status: 500, body: { message: 'Not now.' }, times: 1 });
  await submit.click();
  await expect(page.getByText('Not now.')).toBeVisible();
  await expect(dialog.getByRole('textbox')).toHaveValue('It knows my name.');
  await submit.click();
  await expect(dialog).toBeHidden();
  // The reported reply was the newest message, so its removal shows as a different id in that
  // place.
  await expect.poll(async () => (await newest())._id).not.toBe(reported._id);
});

test('a reply of 20,000 opening brackets is displayed without blocking the page', async ({ page, server }) => {
  const { chatId, retell } = await openChat(page, server);
  // One unbroken run of brackets without a closing one is the hard case, so the later checks get
  // 20 seconds each.
  await retell('「'.repeat(20_000));
  await page.goto(`/chats/${chatId}`);
  await expect(page.getByText('「「「')).toBeVisible({ timeout: 20_000 });
  await expect(page.getByRole('textbox', { name: 'Message' })).toBeVisible({ timeout: 20_000 });
});
