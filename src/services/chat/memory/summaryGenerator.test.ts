/*
 * Runs the summary generator against a fake chat server and checks the run's result, the stored
 * chapters, the snackbar and the progress state. A test starts a run without awaiting it, feeds
 * frames to the newest stream, ends that stream and only then awaits the run. The order matters
 * because a run opens its next stream only after the previous one has ended. The store is shared
 * by the tests, so the setup resets the chapters and the modal.
 */
import { setModal } from '@/redux/appSlice';
import { setChapters, setChatInfo } from '@/redux/chatSlice';
import { store } from '@/redux/store';
import type { Chapter, ChatInfo } from '@/types/chat';
import { createFakeChatServer, flushPromises } from '../fakeChatServer';
import { createSummaryGenerator } from './summaryGenerator';

const open = (_id: string, _chatHistoryId = 'main') =>
  store.dispatch(setChatInfo({ _id, _chatHistoryId, settings: {} } as ChatInfo));
const chapter = (chapterNumber: number, _id = `c${chapterNumber}`) => ({ _id, chapterNumber }) as Chapter;
const held = () => store.getState().chat.chapters.map(({ _id }) => _id);
const said = () => store.getState().app.snackbar.message;
const progress = () => store.getState().app.summarizationProgress;

function setUp() {
  const server = createFakeChatServer();
  open('chat');
  store.dispatch(setChapters([]));
  store.dispatch(setModal(null));
  // Ends one item as the server does: the done frame adds the chapter and the end of the stream
  // resolves the item. The flush lets the run's loop open its next stream; without it, newest()
  // would still return the old one.
  const finish = async (number: number, _id?: string) => {
    server.newest().send({ type: 'chapter_done', chapter: chapter(number, _id) });
    server.newest().finish();
    await flushPromises();
  };
  return { server, finish, ...createSummaryGenerator(server.client) };
}

test('summarization writes chapters one after another and shows their progress', async () => {
  const { server, finish, ...summaries } = setUp();
  // Chapter 2 is already held under another id, so the new chapter 2 has to replace it by number,
  // while chapter 3 must stay.
  store.dispatch(setChapters([chapter(2, 'older'), chapter(3)]));
  const run = summaries.startChapterSummarization({ chatId: 'chat', count: 2, instruction: 'short' });
  expect(server.newest()).toMatchObject({
    path: 'chats/chat/summarize/stream',
    options: { body: { chapterSize: 20, instruction: 'short' } },
  });
  const tell = (frame: object) => server.newest().send({ type: 'delta', chapterNumber: 1, ...frame });
  server.newest().send({ type: 'chapter_start', chapterNumber: 1, messagesTokens: 900 });
  tell({ title: 'Rain', summary: 'It ' });
  tell({ title: 'Rain', summaryAppend: 'rained.', summaryTokens: 3 });
  // messagesTokens came with the start frame and has to survive the deltas, which don't carry it.
  expect(progress()).toMatchObject({ messagesTokens: 900, title: 'Rain', summary: 'It rained.', total: 2, current: 0 });

  await finish(1);
  expect(progress()).toMatchObject({ current: 1, phase: 'generating' });
  await finish(2);
  expect(await run).toEqual({ created: 2, failed: false, stopped: false });
  expect(held()).toEqual(['c1', 'c2', 'c3']);
  expect(store.getState().chat.chatInfo?.chapterCount).toBe(3);
  expect(progress()).toMatchObject({ isRunning: false, chatId: null });
});

test('only one summarization runs at a time, and a stop takes effect after the current chapter', async () => {
  const { server, finish, ...summaries } = setUp();
  const run = summaries.startChapterSummarization({ chatId: 'chat', count: 5 });
  expect(await summaries.startArcSummarization({ chatId: 'other', arcSize: 5 })).toMatchObject({ created: 0 });
  expect(server.streams).toHaveLength(1);
  await finish(1);
  expect([summaries.stopChapterSummarization(), summaries.stopChapterSummarization()]).toEqual([true, false]);
  // A delta after the stop must not set the phase back to generating.
  server.newest().send({ type: 'delta', summary: 'more' });
  expect(progress().phase).toBe('stopping');
  // The stop came during the second of five chapters, so this one is still finished and counted,
  // but no third stream starts.
  await finish(2);
  expect(await run).toEqual({ created: 2, failed: false, stopped: true });

  const last = summaries.startChapterSummarization({ chatId: 'chat' });
  // The only chapter is already being written, so the stop skips nothing and the result is not
  // marked as stopped.
  summaries.stopChapterSummarization();
  await finish(3);
  expect(await last).toMatchObject({ created: 1, stopped: false });
});

test('finished chapter is not added to another chat or branch that was opened meanwhile', async () => {
  const { finish, ...summaries } = setUp();
  for (const go of [() => open('other'), () => open('chat', 'branch')]) {
    open('chat');
    const run = summaries.startChapterSummarization({ chatId: 'chat' });
    go();
    await finish(1);
    // The chapter was created on the server, so it is counted even though it isn't put into the
    // store.
    expect(await run).toMatchObject({ created: 1 });
    expect(held()).toEqual([]);
  }
});

test('summarization ends with the matching message however its stream ends', async () => {
  const { server, ...summaries } = setUp();
  type Stream = ReturnType<typeof server.newest>;
  const ends: [(stream: Stream) => void, string, boolean][] = [
    [stream => stream.finish(), '', false],
    [
      stream => {
        stream.send({ type: 'done', chapters: [], chaptersCreated: 0, message: 'Too few messages.' });
        stream.finish();
      },
      'Too few messages.',
      false,
    ],
    [
      stream => {
        stream.send({ error: true, message: 'No ink left.' });
        stream.mark();
      },
      'No ink left.',
      true,
    ],
    [stream => stream.event('error', { message: 'Named.' }), 'Named.', true],
    [stream => stream.mark(), 'The chapter could not be written. Please try again.', true],
    [
      stream => stream.breakOff(new Error('STREAM_TIMEOUT')),
      'The connection was lost while summarizing. What was finished is kept.',
      true,
    ],
    [
      stream => stream.breakOff(Object.assign(new Error('Elsewhere.'), { data: 'OTHER_BRANCH' })),
      'Another branch is open now. Not written yet: 3 of 3.',
      true,
    ],
  ];
  for (const [end, reason, failed] of ends) {
    // Clears the previous row's message, so that the first row can prove silence and no row passes
    // on an old text.
    store.dispatch({ type: 'app/showSnackbar', payload: { message: '' } });
    const run = summaries.startChapterSummarization({ chatId: 'chat', count: 3 });
    end(server.newest());
    expect(await run).toEqual({ created: 0, failed, stopped: false });
    expect(said()).toBe(reason);
    expect(summaries.isChapterSummarizationRunning()).toBe(false);
  }
  const run = summaries.startChapterSummarization({ chatId: 'chat' });
  // A lack of balance opens a modal; the chat id in it comes from the run, not from the frame.
  server.newest().send({ error: true, insufficientBalance: true, estimated: 3 });
  server.newest().finish();
  await run;
  expect(store.getState().app.modal).toMatchObject({ name: 'balance-info', _chatId: 'chat', data: { estimated: 3 } });
});
