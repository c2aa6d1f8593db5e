/*
 * Runs the turn sender and the reply together on a real chat session and the real Redux store,
 * with the server, the screen and a few callbacks faked. A typical test sends a turn, answers the
 * waiting POST by hand, lets promises settle and then plays frames into the newest stream. Results
 * are read from the session's message list and from the streaming state in the store. The store
 * outlives a single test, so the setup resets the modal and the chat info, and the teardown ends
 * the turn and reply that the last setup created.
 */
import { setModal } from '@/redux/appSlice';
import { setChatInfo } from '@/redux/chatSlice';
import { store } from '@/redux/store';
import type { ChatInfo } from '@/types/chat';
import type { MessageType } from '@/types/message';
import { createChatSession } from '../chatSession';
import {
  choice,
  createFakeChatServer,
  fakeAssistantMessage,
  fakeChatScreen,
  fakeUserMessage,
  flushPromises,
} from '../fakeChatServer';
import { createReply } from './reply';
import { createRunningStreamCounter } from './runningStreams';
import { createTurnSender } from './turnSender';

// Empty modules keep the imports from loading audio and the real network client; the session gets
// the fake server's client instead.
jest.mock('@/helpers/media/audioClip', () => ({}));
jest.mock('@/helpers/net/api', () => ({}));

function setUp() {
  const server = createFakeChatServer();
  const session = createChatSession({ chatId: 'chat', api: server.client, screen: fakeChatScreen });
  session.open();
  store.dispatch(setModal(null));
  store.dispatch(setChatInfo({ _id: 'chat', settings: {} } as ChatInfo));
  const opening = fakeAssistantMessage('m1', choice('c1', 'Once'));
  // The list is ordered newest first, so this opening stays last when turns are added.
  session.messages.set([opening]);
  const streams = createRunningStreamCounter();
  const dropped: string[] = [];
  const adapted: string[] = [];
  // Goes through the fake server, so a test can answer or refuse the page request itself.
  const loadNewestPage = async () => {
    const { data } = await server.client.get<{ data: [] }>('page');
    session.messages.set(data.data);
    return data.data;
  };
  const dropMessage = (messageId: string) => {
    dropped.push(messageId);
    session.messages.set(session.messages.get().filter(({ _id }) => _id !== messageId));
  };
  const reply = createReply(session, {
    streams,
    onTold: ({ _id }) => adapted.push(_id),
    onOver: () => {},
    dropMessage,
    reloadNewest: () => loadNewestPage().catch(() => {}),
  });
  const turn = createTurnSender(session, {
    reply,
    streams,
    loadNewestPage,
    // The delivery uses this to find out whether a turn whose request failed was saved after all.
    readNewest: async () => (await server.client.get<{ data: [] }>('page')).data.data,
    flushSettings: async () => {},
    dropMessage,
    eraseNewest: async () => {},
    onSaved: () => {},
    closePopover: () => {},
  });
  // Replaces the teardown of the previous setup, so that afterEach ends the objects of the current
  // test.
  leave = () => {
    turn.stop();
    reply.leave();
  };
  // The turn and the reply are both told to stop, because either may be the one in progress:
  // stopping the turn does nothing unless a message is being sent.
  const stop = (options?: { discard?: boolean }) => {
    turn.stop();
    reply.stop(options);
  };
  // Oldest first, for readable expectations. A message without a selected choice, such as the
  // placeholder for an answer, appears as '…'. toReversed copies, so the session's own list keeps
  // its order.
  const story = () =>
    session.messages
      .get()
      .toReversed()
      .map(({ choices, choiceIndex = 0 }) => choices[choiceIndex]?.content ?? '…');
  /** Sends a turn that the server saves as `said` and `m2`. */
  const say = async (content = 'Hello', type: MessageType = 'normal') => {
    // Not awaited here, since the promise settles only after the POST below is answered. The
    // request is already waiting at that point because sending runs synchronously up to it when no
    // earlier change has to be saved first.
    const result = turn.sendMessage(content, type);
    server.waiting('POST', 'chats/chat/messages').answer([fakeUserMessage('s2', content), fakeAssistantMessage('m2')]);
    await flushPromises();
    return result;
  };
  return { server, desk: session, turn, reply, stop, story, say, opening, dropped, adapted };
}

const live = () => store.getState().chat;
const isIdle = () => {
  const { streaming, streamingMessage, streamingChoice, streamingRunning } = live();
  return !streaming && !streamingMessage && !streamingChoice && !streamingRunning;
};

/**
 * Does nothing until a setup replaces it, so afterEach can call it even if a test fails early.
 */
let leave = () => {};
afterEach(() => leave());
beforeEach(() => {
  // Promises and immediates still settle on their own, while timeouts fire only when a test
  // advances the clock.
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  jest.spyOn(console, 'error').mockImplementation(() => {});
});

it('shows a sent turn at once, then streams the reply and adds it to the messages', async () => {
  const { server, turn, story, desk: session, adapted } = setUp();
  const isSent = turn.sendMessage('Hello', 'normal');
  // Nothing has been answered yet: 'Hello' and the '…' placeholder are the optimistic messages,
  // and the chat already counts as streaming.
  expect([story(), live().streaming]).toEqual([['Once', 'Hello', '…'], true]);
  // The first turn is still being sent, so the second is turned away without a request.
  expect(await turn.sendMessage('Twice', 'normal')).toBe(false);
  const request = server.waiting('POST', 'chats/chat/messages');
  expect(request.body).toEqual({ type: 'normal', content: 'Hello' });
  // The server answers oldest first, and the sender reverses this to match the list.
  request.answer([fakeUserMessage('s2', 'Hello'), fakeAssistantMessage('m2')]);
  expect(await isSent).toBe(true);
  // The server's ids have replaced the random ids of the optimistic messages, leaving no
  // duplicates.
  expect(session.messages.get().map(({ _id }) => _id)).toEqual(['m2', 's2', 'm1']);

  const stream = server.newest();
  expect([stream.path, stream.options.body]).toEqual(['chats/chat/messages/m2/stream/start', { mode: 'normal' }]);
  stream.send(choice('c2', '', { streaming: true }));
  // A frame without text does not yet count as a running reply.
  expect(live().streamingRunning).toBe(false);
  stream.send(choice('c2', 'There', { streaming: true }));
  // Received text is held back for a timer, so the store still has the empty text of the first
  // frame until the clock moves.
  expect(live().streamingChoice?.content).toBe('');
  jest.advanceTimersByTime(500);
  expect([live().streamingChoice?.content, live().streamingRunning]).toEqual(['There', true]);
  stream.send(choice('c2', 'There you are.', { streaming: true }));
  // No time passes between the last frame and the end, so finishing must itself bring the
  // remaining text into the list.
  stream.finish();
  expect([story(), isIdle(), adapted]).toEqual([['Once', 'Hello', 'There you are.'], true, ['m2']]);
  // The frames carried streaming: true; a regular end clears it, which marks the text as complete.
  expect(session.messages.get()[0]!.choices[0]!.streaming).toBe(false);
});

it.each([
  ['the end marker after an error', (stream: FakeStream) => stream.mark()],
  [
    'a frame with an error',
    (stream: FakeStream) => stream.send({ error: true, message: 'No', data: { llmError: true } }),
  ],
  ['a named error', (stream: FakeStream) => stream.event('error', { message: 'No', data: { llmError: true } })],
  [
    'a refusal before the first frame',
    (stream: FakeStream) =>
      stream.breakOff({ type: 'error', status: 502, message: '{"message":"No","data":{"llmError":true}}' }),
  ],
])('ends the reply and stops streaming after %s', async (name, fail) => {
  const { server, say, story, desk: session, reply } = setUp();
  await say();
  fail(server.newest());
  // The message stays in the list without a choice, hence the '…', although nothing is streaming
  // any more.
  expect([story(), isIdle(), reply.isRunning(), server.newest().isOpen()]).toEqual([
    ['Once', 'Hello', '…'],
    true,
    false,
    false,
  ]);
  const { modal } = store.getState().app;
  // The marker row sends no error data, so it is exempt from the dialog check.
  if (!name.includes('marker')) expect(modal).toMatchObject({ name: 'llm-error', _chatId: 'chat', errorMessage: 'No' });
  expect(session.state.get().stopPending).toBe(false);
});

it('keeps the received text of a reply as unfinished when the connection is lost', async () => {
  const { server, say, story, desk: session } = setUp();
  await say();
  server.newest().send(choice('c2', 'There you', { streaming: true }));
  server.newest().breakOff();
  expect([story(), isIdle()]).toEqual([['Once', 'Hello', 'There you'], true]);
  // The flag stays set, unlike after a regular end, and so tells a cut-off text from a complete
  // one.
  expect(session.messages.get()[0]!.choices[0]!.streaming).toBe(true);
});

describe('stopping a reply', () => {
  it('waits for the server to finish, and ends the reply locally after 15 seconds', async () => {
    const { server, say, stop, story, desk: session, adapted } = setUp();
    await say();
    server.newest().send(choice('c2', 'There', { streaming: true }));
    stop();
    const url = 'chats/chat/messages/m2/choices/c2/stream/stop';
    expect(server.waiting('PUT', url).body).toBeUndefined();
    // Text has arrived, so the reply keeps streaming while the server is asked to finish it.
    expect([session.state.get().stopPending, live().streaming]).toEqual([true, true]);
    jest.advanceTimersByTime(15_000);
    server.waiting('PUT', url);
    // With no answer from the server, the text is kept but the message is not reported through
    // onTold, so adapted stays empty.
    expect([story(), isIdle(), adapted, session.state.get().stopPending]).toEqual([
      ['Once', 'Hello', 'There'],
      true,
      [],
      false,
    ]);
    expect(session.messages.get()[0]!.choices[0]!.streaming).toBe(true);
  });

  it('removes the reply at once if it is to be discarded', async () => {
    const { server, say, stop, story } = setUp();
    await say();
    server.newest().send(choice('c2', 'There'));
    stop({ discard: true });
    // The deletion is requested from the server, but the chat is idle without waiting for its
    // answer.
    expect(server.waiting('PUT', 'chats/chat/messages/m2/choices/c2/stream/stop').body).toEqual({ delete: true });
    expect([story(), isIdle(), server.newest().isOpen()]).toEqual([['Once', 'Hello'], true, false]);
  });

  it('removes the empty message if no text has arrived', async () => {
    const { say, stop, story, dropped } = setUp();
    await say();
    stop();
    // Without a frame there is no choice to stop or keep, so the whole message m2 goes and only
    // the player's words remain.
    expect([story(), dropped, isIdle()]).toEqual([['Once', 'Hello'], ['m2'], true]);
  });

  it('cancels a retry without text as soon as the ID of the new reply is known', async () => {
    const { server, turn, stop, story } = setUp();
    // The newest message is already an assistant's, so the reply starts on m1 directly, with no
    // POST to answer, and the content becomes the retry instruction.
    await turn.sendMessage('Louder', 'retry');
    expect(server.newest().options.body).toEqual({ mode: 'retry', retryInstruction: 'Louder' });
    stop();
    expect([story(), isIdle()]).toEqual([['Once'], true]);
    // Before this frame no choice id was known that a stop request could name. The stream
    // therefore had to stay open after the stop, and c9 is deleted as soon as it is told.
    server.newest().send(choice('c9', ''));
    expect(server.waiting('PUT', 'chats/chat/messages/m1/choices/c9/stream/stop').body).toEqual({ delete: true });
    expect([story(), server.newest().isOpen()]).toEqual([['Once'], false]);
  });

  it('requests no reply if the player’s message is still being sent', async () => {
    const { server, turn, stop, story, dropped } = setUp();
    const isSent = turn.sendMessage('Hello', 'normal');
    // This only marks the turn as stopped; its POST goes on. The message is still saved and the
    // result is true, but the empty answer m2 is dropped and no stream is opened.
    stop();
    expect(live().streaming).toBe(false);
    server.waiting('POST', 'chats/chat/messages').answer([fakeUserMessage('s2', 'Hello'), fakeAssistantMessage('m2')]);
    expect(await isSent).toBe(true);
    expect([story(), dropped, server.streams.length]).toEqual([['Once', 'Hello'], ['m2'], 0]);
  });
});

it('ignores late frames of a discarded reply while the next one is streaming', async () => {
  const { server, turn, stop, say } = setUp();
  await say();
  const [old] = server.streams;
  old!.send(choice('c2', 'Old'));
  stop({ discard: true });
  // Cannot be awaited yet, because its POST is held back until the deletion below is answered.
  void turn.sendMessage(null, 'continue');
  // The next turn must wait until the discarded reply is deleted on the server.
  server.waiting('PUT', 'chats/chat/messages/m2/choices/c2/stream/stop').answer(null);
  await flushPromises();
  // A continued story has no player message, so only the assistant's message comes back.
  server.waiting('POST', 'chats/chat/messages').answer([fakeAssistantMessage('m3')]);
  await flushPromises();
  server.newest().send(choice('c3', 'New', { streaming: true }));
  old!.send(choice('c2', 'Old again'));
  old!.finish();
  // Longer than the 15 seconds after which a stopped reply is ended locally, so a timer left over
  // from the old reply would show up here.
  jest.advanceTimersByTime(20_000);
  expect([live().streaming, live().streamingMessage?._id, live().streamingChoice?.content]).toEqual([
    true,
    'm3',
    'New',
  ]);
});

describe('turn whose request fails', () => {
  it('is removed from the story, and opens the balance dialog if credit is lacking', async () => {
    const { server, turn, story } = setUp();
    const isSent = turn.sendMessage('Hello', 'normal');
    server.waiting('POST', 'chats/chat/messages').refuse({ message: 'Poor', data: { insufficientBalance: true } });
    await flushPromises();
    // Even after a refusal the sender reads the newest page to look for the turn. As that read
    // fails too, the turn ends as refused and both optimistic messages are taken out.
    server.waiting('GET', 'page').refuse({ message: 'No' });
    expect([await isSent, story(), isIdle()]).toEqual([false, ['Once'], true]);
    expect(store.getState().app.modal).toMatchObject({ name: 'balance-info', data: { changeModel: true } });
  });

  it('is not sent again when only its response was lost', async () => {
    const { server, turn, story, opening } = setUp();
    const isSent = turn.sendMessage('Hello', 'normal');
    server.waiting('POST', 'chats/chat/messages').refuse({ code: 'ERR_NETWORK', message: 'Network Error' });
    await flushPromises();
    // The page holds two messages newer than m1, which is how the turn is recognised as saved. The
    // reply then starts on m2 without a second POST.
    server
      .waiting('GET', 'page')
      .answer({ data: [fakeAssistantMessage('m2'), fakeUserMessage('s2', 'Hello'), opening] });
    expect([await isSent, story(), server.newest().path]).toEqual([
      true,
      ['Once', 'Hello', '…'],
      'chats/chat/messages/m2/stream/start',
    ]);
  });
});

it('refuses a new message after the story has ended, but allows a retry', async () => {
  const { turn, desk: session } = setUp();
  // The ending is recognised from this tool call in the newest message, not from the text.
  const toolCalls = [{ id: '1', name: 'end_story', result: '{"ended":true}' }];
  session.messages.set([fakeAssistantMessage('m1', choice('c1', 'The end', { toolCalls }))]);
  // A retry is exempt from the ending check, since it replaces the ending itself. It resolves
  // without a server answer because the reply starts directly on m1.
  expect([await turn.sendMessage('Hello', 'normal'), await turn.sendMessage(null, 'retry')]).toEqual([false, true]);
});

it('rolls dice without requesting a reply', async () => {
  const { server, turn } = setUp();
  const isSent = turn.sendMessage('d20', 'roll');
  // A roll expects no answer, so it is not counted as a running stream even while it is being
  // sent.
  expect(live().streaming).toBe(false);
  const roll = fakeUserMessage('s2', 'd20');
  // The sender turns these rolls into a replay for the dice overlay: the 17 ends up in dmReplay,
  // and the id of the message's choice in pendingRollChoiceId.
  roll.choices[0]!.playerRoll = { rolls: [{ roll: 17 }] };
  server.waiting('POST', 'chats/chat/messages').answer([roll]);
  await isSent;
  expect([live().dmReplay?.rolls[0]?.roll, live().pendingRollChoiceId, server.streams]).toEqual([17, 's2-text', []]);
});

type FakeStream = ReturnType<typeof createFakeChatServer>['streams'][number];
