/*
 * Plays one chat as the same member on a phone and a desktop, and checks that a device with an
 * outdated view neither changes the wrong branch nor loses what the user typed. A shared setup
 * signs both in, creates the chat and returns functions that ask the server directly. The tests
 * change the chat on one device or through a request, act on the other, and compare what the
 * screen shows with what the server has stored.
 */
import type { Browser, Page } from '@playwright/test';
import type { TestServer } from '../server/testing';
import type { ChatInfo } from '../src/types/chat';
import type { Message } from '../src/types/message';
import { createSampleId } from '../world/ids';
import { fault, mend, scrollSettingsAndClick } from './chats';
import { expect, test } from './fixtures';
import { playUndisturbed, signIn, signInAs, withAgreedTerms } from './people';

/**
 * The chat is created, started and, if wanted, filled with messages before either page opens it,
 * so both devices begin with the same view. `first` is the id of the branch that the chat has at
 * its creation.
 */
async function openOnPhoneAndDesktop(phone: Page, browser: Browser, server: TestServer, { messages = 0 } = {}) {
  const viewport = { width: 1440, height: 900 };
  const context = await withAgreedTerms(await browser.newContext({ baseURL: server.url, viewport, locale: 'en-GB' }));
  const desktop = await context.newPage();
  const member = await signIn(phone, server, 'twice');
  await signInAs(desktop, member);
  const request = async <T>(path: string, body?: object, method?: 'PUT'): Promise<T> =>
    (await server.call(path, { body, method, token: member.token })).body.data;
  const { _id, _chatHistoryId: first } = await request<ChatInfo>('chats', {
    _storylineId: createSampleId('storyline', 'ferrywoman'),
  });
  await request(`chats/${_id}/start`, { personaName: 'Mira' });
  if (messages) await server.call('/control/story', { body: { chatId: _id, messages } });
  for (const page of [phone, desktop]) {
    await playUndisturbed(page);
    await page.goto(`/chats/${_id}`);
    await expect(fieldOf(page)).toBeVisible();
  }
  // Puts the oldest message first: the tests take the opening from the front and the newest turn
  // from the end. It covers at most 50 messages.
  const told = async () => (await request<{ data: Message[] }>(`chats/${_id}/messages?pageSize=50`)).data.toReversed();
  return {
    desktop,
    chatPath: `chats/${_id}`,
    first,
    request,
    told,
    said: async () => (await told()).filter(({ role }) => role === 'user').map(({ choices }) => choices[0]?.content),
    // The open branch is stored with the chat and not per device, so opening one on the desktop
    // also changes where the phone's next message would go.
    open: async () => (await request<ChatInfo>(`chats/${_id}`))._chatHistoryId,
  };
}

const fieldOf = (page: Page) => page.getByRole('textbox', { name: 'Message' });

async function say(page: Page, text: string) {
  await fieldOf(page).fill(text);
  await page.getByRole('button', { name: 'Send message' }).click();
}

const answered = async (page: Page, text: string) => {
  await expect(page.getByText(text, { exact: true })).toBeVisible();
  await expect(fieldOf(page)).toBeVisible();
};

test('a message from one device is not added to the branch that another device has opened', async ({
  page: phone,
  browser,
  server,
}) => {
  const { desktop, chatPath, first, request, told, said, open } = await openOnPhoneAndDesktop(phone, browser, server);
  const here = phone.getByText('Play on in this branch');
  await say(phone, 'I go north.');
  await answered(phone, 'I go north.');
  const [opening] = await told();
  // Branches off at the opening through a request, which also makes the new branch the open one.
  // The desktop learns of it by reloading; the phone keeps showing the first branch.
  const { _id: second } = await request<{ _id: string }>(`${chatPath}/branch`, { _messageId: opening!._id });
  await desktop.reload();
  await say(desktop, 'I go south.');
  await answered(desktop, 'I go south.');

  // The phone doesn't know of the new branch, so a dialog asks what to do. If the user closes it, nothing is sent and
  // the text stays.
  await say(phone, 'I climb the stairs.');
  await expect(here).toBeVisible();
  await phone.keyboard.press('Escape');
  await expect(fieldOf(phone)).toHaveValue('I climb the stairs.');
  // The second branch is still open and holds only the desktop's message, so nothing was sent.
  expect([await open(), await said()]).toEqual([second, ['I go south.']]);

  await phone.getByRole('button', { name: 'Send message' }).click();
  await here.click();
  await answered(phone, 'I climb the stairs.');
  await expect.poll(said).toEqual(['I go north.', 'I climb the stairs.']);
  // Choosing to play on here has opened the first branch again, so now the desktop is the one that
  // is behind.
  expect(await open()).toBe(first);

  await say(desktop, 'I swim.');
  await desktop.getByText('Go to the other branch').click();
  await answered(desktop, 'I climb the stairs.');
  await expect(desktop.getByText('I go south.')).toBeHidden();
  // Going to the other branch only keeps the text; the user has to send it again there.
  await expect(fieldOf(desktop)).toHaveValue('I swim.');
  await desktop.getByRole('button', { name: 'Send message' }).click();
  await expect.poll(said).toEqual(['I go north.', 'I climb the stairs.', 'I swim.']);
});

test('a device that has missed the newest turn cannot erase or retry it, and loads it instead', async ({
  page: phone,
  browser,
  server,
}) => {
  const { desktop, said, told, chatPath } = await openOnPhoneAndDesktop(phone, browser, server, { messages: 3 });
  const before = await said();
  // Blocks the regular requests through which the desktop would learn of the change.
  await desktop.route(
    ({ pathname }) => pathname === `/api/${chatPath}`,
    route => (route.request().method() === 'PUT' ? route.abort() : route.continue()),
  );
  const goneOn = desktop.getByText('The story has gone on elsewhere');
  const press = async (name: string) => {
    await desktop.getByRole('button', { name, exact: true }).click();
  };
  await say(phone, 'One.');
  await answered(phone, 'One.');
  // The desktop tries to delete the last reply that it knows, which is no longer the newest.
  await press('Erase');
  await press('Confirm');
  await expect(goneOn).toBeVisible();
  await answered(desktop, 'One.');
  // Three seeded messages plus 'One.' and its reply make 5, so Erase has removed nothing.
  expect([await said(), (await told()).length]).toEqual([[...before, 'One.'], 5]);

  await say(phone, 'Two.');
  await answered(phone, 'Two.');
  await press('Retry');
  await answered(desktop, 'Two.');
  // A single choice means that Retry did not generate another version of a reply that the desktop
  // had not seen.
  expect((await told()).at(-1)?.choices.length).toBe(1);

  await say(phone, 'Three.');
  await answered(phone, 'Three.');
  await say(desktop, 'Four.');
  await answered(desktop, 'Three.');
  // The refused message stays in the field, and the send button further down uses it.
  await expect(fieldOf(desktop)).toHaveValue('Four.');
  expect(await said()).toEqual([...before, 'One.', 'Two.', 'Three.']);

  // A device's own deletion must not block its next message, even if the response is slow or lost.
  await fault(server, 'chats/*/messages/*', { method: 'DELETE', delay: 2000 });
  await press('Erase');
  await press('Confirm');
  await desktop.getByRole('button', { name: 'Send message' }).click();
  // Only user messages are listed. Erase took the reply to 'Three.', so that message stays and
  // 'Four.' follows it.
  await expect.poll(said).toEqual([...before, 'One.', 'Two.', 'Three.', 'Four.']);
  await mend(server);
});

test('custom prompts are saved in the branch that they were written for, and none are lost', async ({
  page: phone,
  browser,
  server,
}) => {
  const { chatPath, first, request, told } = await openOnPhoneAndDesktop(phone, browser, server);
  const prompt = phone.getByRole('textbox', { name: 'Guidance Prompt' });
  const write = async (words: string) => {
    await scrollSettingsAndClick(phone.getByRole('button', { name: 'Edit', exact: true }));
    await prompt.fill(words);
  };
  const save = () => phone.getByRole('button', { name: 'Save', exact: true }).last().click();
  const saved = async () => (await request<ChatInfo>(chatPath)).settings.userPrompt;
  await phone.getByRole('button', { name: 'Settings' }).click();
  await phone.getByRole('button', { name: 'Custom Prompts' }).click();
  await write('Let the fog talk.');
  const [opening] = await told();
  // The prompt is typed but not saved when the second branch opens, so saving has to ask which
  // branch it is meant for.
  const { _id: second } = await request<{ _id: string }>(`${chatPath}/branch`, { _messageId: opening!._id });
  await save();
  await phone.getByText('Play on in this branch').click();
  await expect(phone.getByText('Custom prompts saved')).toBeVisible();
  // `saved` reads the branch that is open, so this also shows that the first one was opened again.
  expect(await saved()).toBe('Let the fog talk.');

  const open = (_chatHistoryId: string) => request(chatPath, { _chatHistoryId }, 'PUT');
  await open(second);
  // The second branch was made before the prompt was saved, and must not have received it.
  expect(await saved()).toBeUndefined();
  await write('Let the river talk.');
  await save();
  await phone.getByText('Go to the other branch').click();
  await phone.getByRole('button', { name: 'Custom Prompts' }).click();
  await phone.getByRole('button', { name: 'Edit', exact: true }).click();
  // The text has moved along as an unsaved draft: the editor shows it, while the server has no
  // prompt for this branch.
  await expect(prompt).toHaveValue('Let the river talk.');
  expect(await saved()).toBeUndefined();
  await open(first);
  // The first branch must still have its own prompt, not the one typed later.
  expect(await saved()).toBe('Let the fog talk.');
  await phone.getByRole('button', { name: 'Cancel', exact: true }).last().click();
  await phone.getByRole('button', { name: 'Back', exact: true }).click();
  await phone.getByRole('button', { name: 'Settings' }).click();
  await expect(phone.getByRole('button', { name: 'Custom Prompts Edited' })).toBeVisible();
  await scrollSettingsAndClick(phone.getByRole('button', { name: /^Memory/ }));
  await expect(phone.getByText('No chapters yet', { exact: false })).toBeVisible();
});
