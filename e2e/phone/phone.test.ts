/*
 * Plays the built application on a simulated phone against a test server, from a guest's first
 * start to a restart by a link. The tests must run in order, because they share `phone`, `chat`
 * and `stored`: the first one creates the chat, later ones continue it, and the last one starts a
 * new phone with the same storage. Checks compare both what the screen shows and what the server
 * has saved, and collected errors are examined after each test.
 */
import { isClosedOnSite } from '@/config/platform';
import { SCREENS } from '@/constants/screens';
import type { Message } from '@/types/message';
import { openTestServer } from '../../server/testing';
import { createSampleId } from '../../world/ids';
import { type Phone, startPhone } from './device';

const server = openTestServer();
const setting = JSON.stringify({ agreedTerms: true, chatTutorialSeen: true });
const stored = new Map([['persist:root', JSON.stringify({ setting })]]);
let phone: Phone;
let chat: { id: string; token?: string };

async function say(words: string) {
  await phone.write('Message', words);
  await phone.press(/^Send message$/);
  // The words can appear before the reply is complete. The message field is missing during a
  // reply, so its return marks the end.
  await phone.until(() => phone.shows(new RegExp(words)) && phone.has('Message'), `An answer to "${words}"`);
}

async function getSavedMessages() {
  const { body } = await server.call(`chats/${chat.id}/messages?page=1&pageSize=50`, { token: chat.token });
  // The server gives the newest message first; this restores the reading order.
  const messages = (body.data.data as Message[]).toReversed();
  // Some stories have several openings, but every other message must have been saved once.
  return messages.map(({ role, choices }, i) => (i === 0 || choices.length === 1 ? role : '?'));
}
/**
 * The opening comes first, then pairs: `turns(2)` is assistant, user, assistant, user, assistant.
 */
const turns = (count: number) => ['assistant', ...Array(count).fill(['user', 'assistant']).flat()];

/**
 * Empties the list, so that an error doesn't count against the next test too. Other errors, such
 * as a lost connection, are dropped.
 */
const takeProgrammingErrors = () =>
  phone.errors.splice(0).filter(error => /\b(Type|Reference|Range|Syntax)Error\b/.test(error));
afterEach(() => expect([...phone.faults.splice(0), ...takeProgrammingErrors()]).toEqual([]));

test('a guest can start the application and play', async () => {
  phone = startPhone({ server: server.url, stored });
  await phone.see(/Recently Released/);
  await phone.press(/, Storylines, by/);
  await phone.press(/^Start Now$/);
  await phone.press(/^Play as Guest$/);
  // The story's page has a button with the same name, so the test waits for the dialog.
  await phone.see(/^Who Will You Be\?$/);
  await phone.press(/^Start (as |Now$)/);
  // Takes the chat and the token from the phone's own requests; a chat ID is 24 hexadecimal
  // digits.
  const { url, token } = phone.calls.findLast(call => /\/chats\/[0-9a-f]{24}\//.test(call.url))!;
  chat = { id: url.match(/[0-9a-f]{24}/)![0], token };
  await say('I look around.');
  expect(await getSavedMessages()).toEqual(turns(1));
});

test('no messages are lost when the app is in the background during a reply, or for hours', async () => {
  await server.call('/control/speed', { body: { full: false } });
  await phone.write('Message', 'I wait for the bell.');
  await phone.press(/^Send message$/);
  // The reply must still be running when the phone is put away; the missing field shows that it
  // is.
  await phone.until(() => phone.shows(/I wait for the bell/) && !phone.has('Message'), 'The reply');
  phone.putAway();
  // Cuts the open connection, so the phone can't receive the rest of the reply through it.
  phone.setOnline(false);
  await server.call('/control/speed', { body: { full: true } });
  phone.setOnline(true);
  phone.takeUp();
  await phone.until(() => phone.has('Message'), 'The end of the reply');
  expect(await getSavedMessages()).toEqual(turns(2));

  phone.putAway();
  phone.takeUp(5);
  await say('I have been away.');
  expect(await getSavedMessages()).toEqual(turns(3));
});

test('a chat continues when the phone is rotated and its storage is full', async () => {
  phone.turn();
  // Storage stays full for this phone, so the last test relies on what was saved before this line.
  phone.fillUp();
  await say('I hold on to the rail.');
  phone.turn();
  expect(await getSavedMessages()).toEqual(turns(4));
});

test('the back button closes the chat settings, then the chat, then the application', async () => {
  await phone.press(/^Chat settings$/);
  await phone.see(/^Generation Settings$/);
  // False means that the application handled the button itself.
  expect(phone.goBack()).toBe(false);
  await phone.until(() => !phone.shows(/^Generation Settings$/), 'The chat');
  expect(phone.screens()).toEqual(['(tabs)', 'chats/[_chatId]/index']);
  expect(phone.goBack()).toBe(false);
  await phone.until(() => phone.screens().length === 1, 'Home');
  expect(phone.goBack()).toBe(true);
});

test('every screen can be opened by a link and left with the back button', async () => {
  const ids: Record<string, string> = {
    _storylineId: createSampleId('storyline', 'ferrywoman'),
    _characterId: createSampleId('character', 'ferrywoman/morwenna'),
    _creatorId: createSampleId('user', 'inkwell'),
    _userId: createSampleId('user', 'inkwell'),
    _musicId: createSampleId('track', 'nine-minutes'),
    _ttsVoiceId: createSampleId('voice', 'saltlight'),
    _chatId: chat.id,
    genre: 'rock',
    modelGroup: 'candle',
  };
  const leadTo: Record<string, string> = {
    'account/blockedList': 'account/contentPreferences',
    'account/hiddenContent': 'account/contentPreferences',
    // Redirects, because a started chat already has a persona.
    'chats/[_chatId]/custom-persona': 'chats/[_chatId]/index',
    // Redirects, because this user has not written a story.
    'storylines/music-notes': 'creation/my-storylines',
    'music/track/[_musicId]': 'music/playlist/[_musicPlaylistId]',
    // Redirects, because this page is only available to testers.
    'test-libraries': '(tabs)',
  };
  for (const { name, backToEditor } of SCREENS) {
    // `chats/[_chatId]/index` becomes `chats/` and the chat's ID. A parameter without an entry in
    // `ids` gets a sample ID made with `none`.
    const path = name
      .replace(/\/index$/, '')
      .replace(/\[(?:\.{3})?(\w+)\]/g, (_, id) => ids[id] ?? createSampleId('none', id));
    if (name === '(tabs)' || isClosedOnSite(`/${path}`)) continue;
    // Without this, an earlier visit to the same route would count as opening it now.
    phone.opened.clear();
    phone.follow(`veskara:///${path}`);
    // Editors close again at once, because the guest may not change these records.
    const isEditor = backToEditor || /\/(edit|default-chat-settings)$/.test(name);
    const isOpen = () =>
      isEditor && !leadTo[name] ? phone.opened.has(name) : phone.screens().includes(leadTo[name] ?? name);
    await phone.until(isOpen, name);
    // Waits for the requests, so that an error caused by their answers is counted for this screen
    // and not the next.
    await phone.until(() => !phone.isBusy(), `What ${name} shows`);
    // The back button first closes layers above a screen, such as the player.
    await phone.until(() => {
      const isHome = phone.screens().length === 1;
      if (!isHome) phone.goBack();
      return isHome;
    }, `The way back from ${name}`);
    // The name is part of the comparison, so that a failure tells which screen caused it.
    expect([name, ...takeProgrammingErrors()]).toEqual([name]);
  }
});

test('a guest stays signed in when the application is started from a shared link', async () => {
  const link = `https://www.veskara.example/ja/storylines/${createSampleId('storyline', 'ferrywoman')}.html`;
  phone = startPhone({ server: server.url, stored, link });
  await phone.see(/^Start Now$/);
  // This phone has its own list of calls, so the token was sent after the restart. It must still
  // open the chat from the first test.
  const { token } = phone.calls.findLast(call => call.token)!;
  expect((await server.call(`chats/${chat.id}`, { token })).status).toBe(200);
});
