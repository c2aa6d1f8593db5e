/*
 * Tests the media of a reply from the request to the stored result, with the real generators,
 * controllers and store on top of a fake chat server. The tests play the server by hand: they send
 * frames and events, break connections and answer waiting requests, then compare the reply, the
 * requested routes and the dialogs. The store is shared by the cases, so acceptances given in one
 * can matter to a later one.
 */
import { setChatInfo } from '@/redux/chatSlice';
import { needsIllustrationPriceConsent, setIllustrationsRefused, setMangaWarningAccepted } from '@/redux/settingSlice';
import { store } from '@/redux/store';
import type { ChatInfo } from '@/types/chat';
import type { ChatSettings } from '@/types/chatSettings';
import type { MessageChoice, ToolCall } from '@/types/message';
import { createChatSession } from '../chatSession';
import {
  choice,
  createFakeChatServer,
  fakeAssistantMessage,
  fakeChatScreen,
  fakeUserMessage,
  flushPromises,
} from '../fakeChatServer';
import { createRunningStreamCounter } from '../turn/runningStreams';
import { createAdaptationControllers } from './adaptations';
import { createNarrationController } from './narration';
import { createReplyPictureGenerator } from './replyPictures';
import { createReplySongGenerator } from './replySongs';
import { createReplyVisualNovelGenerator } from './visualNovel';

/**
 * Builds a new session with one reply, 'm1' with choice 'c1', around the shared store. A second
 * call within a test therefore acts like a reloaded page. `settings` go to the chat and `more` to
 * the choice, for example media that exist already.
 */
function setUp(settings: ChatSettings = {}, more: Partial<MessageChoice> = {}) {
  const server = createFakeChatServer();
  const session = createChatSession({ chatId: 'chat', api: server.client, screen: fakeChatScreen });
  session.open();
  store.dispatch(setChatInfo({ _id: 'chat', settings, narratorVoice: { _id: 'voice' } } as ChatInfo));
  const message = fakeAssistantMessage('m1', choice('c1', 'Once', more));
  session.messages.set([message]);
  const streams = createRunningStreamCounter();
  const runs = {
    narration: createNarrationController(session, streams),
    visualNovel: createReplyVisualNovelGenerator(session, streams),
    songs: createReplySongGenerator(session),
    pictures: createReplyPictureGenerator(session),
  };
  const { adaptReply, runAdaptation } = createAdaptationControllers(session, runs);
  return {
    ...runs,
    server,
    desk: session,
    message,
    streams,
    adaptReply,
    runAdaptation,
    // Searches by id at each call, so it still finds the reply after `goOn` has put newer messages
    // before it.
    reply: () => session.messages.find('m1')!.choices[0]!,
    goOn: () => session.messages.set([fakeAssistantMessage('m3'), fakeUserMessage('s2'), ...session.messages.get()]),
    // Drops the six leading parts of the path: "chats/chat/messages/m1/choices/c1/stream/tts"
    // becomes "stream/tts".
    routes: () => server.streams.map(({ path }) => path.split('/').slice(6).join('/')),
  };
}

const snackbar = () => store.getState().app.snackbar.message;
beforeEach(() => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
});

describe('manga', () => {
  it('updates its own reply even after newer messages were added', () => {
    const { server, pictures, message, reply, goOn, desk: session } = setUp();
    pictures.generateManga(message, { instruction: 'In ink' });
    // The placeholder with two pages is there before the server has sent anything.
    expect(reply().mangaScenes).toMatchObject([
      { status: 'generating', pages: [{ pageNumber: 1 }, { pageNumber: 2 }] },
    ]);
    const stream = server.newest();
    expect(stream.options.body).toEqual({ instruction: 'In ink' });
    // From here on the reply is no longer the first message. Updates that went by position instead
    // of id would land in the wrong one.
    goOn();
    stream.send({ message: 'Inking', totalPages: 3 });
    expect(session.state.get().generatingImage).toMatchObject({ status: 'Inking', totalPages: 3, type: 'manga' });
    stream.send({
      mangaScene: { _id: 's', status: 'generating', selected: true, pages: [{ pageNumber: 1 }, { pageNumber: 2 }] },
    });
    // Changes page 2 only. Page 1 must stay as it was sent, which the exact comparison below
    // checks.
    stream.send({ mangaSceneId: 's', pageUpdate: { pageNumber: 2, status: 'completed' } });
    stream.send({ mangaSceneId: 's', status: 'completed' });
    stream.finish();
    // There is one scene, not two: the scene from the server has taken the place of the
    // placeholder.
    expect(reply().mangaScenes).toEqual([
      {
        _id: 's',
        status: 'completed',
        selected: true,
        pages: [{ pageNumber: 1 }, { pageNumber: 2, status: 'completed' }],
      },
    ]);
    expect(session.state.get().generatingImage).toBeNull();
  });

  it('removes its placeholder when generation fails, and allows the next picture', () => {
    const { server, pictures, message, reply, routes } = setUp();
    pictures.generateManga(message);
    // Refused, because only one picture can be generated at a time. The list of routes shows that
    // no request was sent for it.
    pictures.generateLightNovel(message);
    expect([routes(), snackbar()]).toEqual([['generate-manga'], 'Image generation already in progress']);
    server.newest().event('error', { message: 'Out of ink' });
    expect(reply().mangaScenes).toEqual([]);
    // Works again, since the error has ended the first run. With the id of a tool call, the
    // instruction is left out of the body.
    pictures.generateLightNovel(message, { toolCallId: 'call', instruction: 'No' });
    expect([routes().at(-1), server.newest().options.body]).toEqual(['generate-light-novel', { toolCallId: 'call' }]);
  });
});

describe('when the connection breaks', () => {
  // Path from which the reply is loaded again while its media are being looked for.
  const reply = 'message-choices/c1';

  it('loads media that the server has finished, and does not request them again', async () => {
    const { server, songs, pictures, message, reply: shown, desk: session, routes } = setUp();
    const onOver = jest.fn();
    songs.generateMusic(message, undefined, onOver);
    // The server names the song before the connection breaks, and the song found later has the
    // same id.
    server.newest().event('brief', { musicSceneId: 'song' });
    server.newest().breakOff();
    // The first song is still being looked for, so this call must not send a second request. A
    // single 'stream/music' in the routes proves it.
    songs.generateMusic(message);
    pictures.generateLightNovel(message, { onOver });
    server.newest().breakOff();
    const picture = { _id: 'p', url: 'p.webp' };
    // Both searches load the same path, so the order matters: the first answer goes to the song,
    // the second to the picture.
    server.waiting('GET', reply).answer({ musicScenes: [{ _id: 'song', status: 'complete', tracks: [] }] });
    server.waiting('GET', reply).answer({ mediaSnapshots: [picture], imageGenUsages: [{ _id: 'u' }] });
    await flushPromises();
    expect(shown()).toMatchObject({ musicScenes: [{ status: 'complete' }], mediaSnapshots: [picture] });
    // Each `onOver` call reports success although both streams had broken off, because the results
    // were found in the reply.
    expect([onOver.mock.calls, routes()]).toEqual([
      [[true], [true]],
      ['stream/music', 'generate-light-novel'],
    ]);
    expect(session.state.get().generatingImage).toBeNull();
  });

  it('shows an error once the server turns out to have no narration', async () => {
    const { server, narration, message } = setUp();
    const onOver = jest.fn();
    const now = Date.now();
    narration.generateNarration(message, { onOver });
    server.newest().breakOff();
    // Moves the clock ten seconds on, so that the single empty answer ends the search instead of
    // leading to another request.
    jest.spyOn(Date, 'now').mockReturnValue(now + 10_000);
    server.waiting('GET', reply).answer({ ttsUsages: [] });
    await flushPromises();
    // Also removes the silenced console.error, which `beforeEach` sets again for the next test.
    jest.restoreAllMocks();
    expect(onOver.mock.calls).toEqual([[false]]);
    expect(snackbar()).toBe('Network Error');
  });
});

it('removes the placeholder of a video if the server returns no scene', async () => {
  const { server, pictures, message, reply } = setUp();
  const run = pictures.generateVideoScene(message);
  // A video starts with a placeholder too, although it is requested with a plain POST and not with
  // a stream.
  expect(reply().videoScenes).toMatchObject([
    { status: 'generating', beats: [{ beatNumber: 1, aspectRatio: '16:9' }] },
  ]);
  // The request succeeds but contains no scene, which has to count as a failure.
  server.waiting('POST', 'chats/chat/messages/m1/choices/c1/generate-video-scene').answer({});
  await run;
  expect([reply().videoScenes, snackbar()]).toEqual([[], 'No scene returned']);
});

describe('video requested before a page reload', () => {
  afterEach(() => jest.restoreAllMocks());

  // Requests a video that is never answered, then builds a second session for the same chat and
  // resumes there. `after` is the time in milliseconds that seems to have passed between the two.
  async function reload(after = 0) {
    void setUp().pictures.generateVideoScene(fakeAssistantMessage('m1', choice('c1')));
    const now = Date.now() + after;
    // Freezes the clock until `afterEach` restores it, so the age of the request is exactly what
    // the test has chosen.
    jest.spyOn(Date, 'now').mockImplementation(() => now);
    const page = setUp();
    const run = page.pictures.resumeFilm();
    await flushPromises();
    // The reply of the new session was created without videos. This placeholder can only come from
    // what was remembered about the first request.
    expect(page.reply().videoScenes).toMatchObject([{ status: 'generating' }]);
    return { ...page, run, answer: page.server.waiting('GET', 'message-choices/c1').answer };
  }

  it('is loaded from the server', async () => {
    const { run, answer, reply } = await reload();
    answer({ videoScenes: [{ _id: 'film' }] });
    await run;
    expect(reply().videoScenes).toEqual([{ _id: 'film' }]);
  });

  it('is removed with an error message if the server has no such video', async () => {
    // After 31 seconds an empty answer is final, and the search ends with an error.
    const { run, answer, reply, desk: session, pictures } = await reload(31_000);
    answer({});
    await run;
    expect([reply().videoScenes, snackbar()]).toEqual([[], expect.stringContaining('could not be created')]);
    expect(session.state.get().generatingImage).toBeNull();
    // A second attempt must add no placeholder, which shows that the failed request has been
    // forgotten.
    await pictures.resumeFilm();
    expect(reply().videoScenes).toEqual([]);
  });
});

it('adds a new narration after the earlier ones and updates it while it is generated', () => {
  const { server, narration, message, reply, streams } = setUp({}, { ttsUsages: [{ _id: 'a' }, { _id: 'b' }] });
  // The counter tells streams apart by object, so this same object has to be passed to `begin` and
  // `end`.
  const turn = {};
  narration.generateNarration(message, { ttsMode: 'audiobook' });
  expect(store.getState().chat.streaming).toBe(true);
  server.newest().send({ _id: 'c', chunks: [] });
  // Has the id of the frame before and replaces it: `chunks` is gone from the expected result. The
  // two earlier narrations stay in front.
  server.newest().send({ _id: 'c', url: 'sound' });
  // A frame may carry usages of the language model instead. They go to their own field and not
  // into the list of narrations.
  server.newest().send({ llmUsages: [{ _id: 'l' }] });
  expect([reply().ttsUsages, reply().llmUsages]).toEqual([
    [{ _id: 'a' }, { _id: 'b' }, { _id: 'c', url: 'sound' }],
    [{ _id: 'l' }],
  ]);
  // The next turn has started: the end of the narration must not end the new reply.
  streams.begin(turn);
  server.newest().finish();
  expect(store.getState().chat.streaming).toBe(true);
  streams.end(turn);
  expect(store.getState().chat.streaming).toBe(false);
});

it('asks for a narrator before it shows the price of a narration', async () => {
  const { server, runAdaptation, routes } = setUp();
  // Overwrites the chat from `setUp`, this time without a narrator voice.
  store.dispatch(setChatInfo({ _id: 'chat', settings: {} } as ChatInfo));
  runAdaptation('tts');
  // The models are requested even without a narrator, because the search for an existing narration
  // comes first and needs the name of the model.
  server.waiting('GET', '/tts/models').answer([]);
  await flushPromises();
  expect([store.getState().app.confirmation, routes()]).toEqual([null, []]);
  expect(store.getState().app.toast?.message).toMatch('narrator');
});

it('asks to confirm the price of a narration only once, and plays an existing narration again', async () => {
  const { server, desk: session, runAdaptation, routes } = setUp({}, { ttsUsages: [] });
  const set = (settings: ChatSettings) =>
    store.dispatch(setChatInfo({ _id: 'chat', settings, narratorVoice: { _id: 'voice' } } as ChatInfo));
  const question = () => store.getState().app.confirmation;
  const speech = { apiProvider: 'byteplus', outputCostPerSecond: 0.001, audioBookReady: true };
  runAdaptation('tts');
  server.waiting('GET', '/tts/models').answer([{ _id: 'm', name: 'Stage', ...speech }]);
  await flushPromises();
  // The space after the number matters: without it, a price such as ~100 would pass as well.
  expect(question()?.message).toContain('~10 ');
  question()!.onClose!(true);
  await flushPromises();
  const reading = 'narration voice 1 1';
  // The narration carries the name of the model from the list above, which is what the next
  // request compares when it looks for one to play again.
  server.newest().send({ _id: 'one', model: 'Stage', reading, url: 'sound', text: 'Once' });
  server.newest().finish();
  runAdaptation('tts');
  await flushPromises();
  // The models were not requested again and no stream was added. The stored narration is played
  // instead.
  expect([question(), routes(), session.state.get().narrationToHear]).toEqual([null, ['stream/tts'], 'one']);
  set({ ttsMode: 'audiobook' });
  runAdaptation('tts');
  await flushPromises();
  // The mode has changed, so the stored narration doesn't fit and a second one is generated. No
  // question appears, because the price was accepted before.
  expect([question(), routes()]).toEqual([null, ['stream/tts', 'stream/tts']]);
});

it('shows the existing manga, and generates another only after a confirmation', async () => {
  const page = { pageNumber: 1, mediaSnapshot: { _id: 'm', url: 'page' } };
  const made = { mangaScenes: [{ _id: 's', status: 'completed', pages: [page] }] } as Partial<MessageChoice>;
  const { server, desk: session, reply, runAdaptation, routes } = setUp({}, made);
  // Accepted in advance, so the question below can only be due to the existing manga.
  store.dispatch(setMangaWarningAccepted(true));
  const question = () => store.getState().app.confirmation;
  const answer = async (isYes: boolean) => {
    runAdaptation('manga');
    // Only the first round has a request to answer. The list is kept afterwards, even though it is
    // empty.
    if (!isYes) server.waiting('GET', '/image-generation/models').answer([]);
    await flushPromises();
    // The existing manga is shown while the question is still open, whatever the answer will be.
    expect(session.state.get().mediaToSee).toEqual({ choiceId: reply()._id, kind: 'manga' });
    question()!.onClose!(isYes);
    await flushPromises();
    return routes();
  };
  expect(await answer(false)).toEqual([]);
  expect(await answer(true)).toEqual(['generate-manga']);
});

it('asks to confirm the price of a visual novel only once', async () => {
  const { server, runAdaptation, routes } = setUp();
  const question = () => store.getState().app.confirmation;
  const painter = { _id: 'p', visualNovelReady: true, actions: ['generate', 'edit'], costPerImage: 0.04 };
  runAdaptation('visualNovel');
  server.waiting('GET', '/image-generation/models').answer([painter]);
  // Without speech models the price is still shown, as a range.
  server.waiting('GET', '/tts/models').answer([]);
  await flushPromises();
  expect(question()?.message).toContain('~1 - 3 ');
  question()!.onClose!(true);
  await flushPromises();
  // Ends the first visual novel, so that the second isn't started while it is still running.
  server.newest().finish();
  // The settings that go into the price are now different, but the acceptance isn't tied to an
  // amount, so no question follows.
  const settings = { autoCreateBackground: true, autoEditCharacter: true, autoEditCharacterCount: 5 };
  store.dispatch(setChatInfo({ _id: 'chat', settings } as ChatInfo));
  runAdaptation('visualNovel');
  await flushPromises();
  expect([question(), routes()]).toEqual([null, ['stream/visual', 'stream/visual']]);
});

it('updates a song from its brief to its second track, and marks it as failed on an error', () => {
  const { server, songs, message, reply, desk: session } = setUp();
  songs.generateMusic(message);
  const stream = server.newest();
  // Without an instruction the request has no body at all, not an empty object.
  expect(stream.options.body).toBeUndefined();
  // The number 1 is not taken as true: the scene is expected to have `isInstrumental` false.
  stream.event('brief', { songTitle: 'Low Tide', musicSceneId: 'song', isInstrumental: 1 });
  // Index 1 stands for the second track, so its preview goes to `previewUrlAlt`.
  stream.event('preview', { streamUrl: 'b', trackIndex: 1 });
  stream.event('usage', { musicGenUsage: { _id: 'u' } });
  stream.event('complete', { musicId: '1', url: 'one', songTitle: 'Low Tide' });
  // `additional` adds this track after the first instead of replacing it.
  stream.event('complete', { musicId: '2', url: 'two', additional: true });
  expect(reply().musicScenes).toMatchObject([
    {
      _id: 'song',
      status: 'complete',
      isInstrumental: false,
      previewUrlAlt: 'b',
      tracks: [{ audioUrl: 'one' }, { audioUrl: 'two' }],
    },
  ]);
  // An error marks the song as failed even after both tracks have arrived.
  stream.event('error', { message: 'Out of tune' });
  expect(reply().musicScenes).toMatchObject([{ status: 'failed', errorMessage: 'Out of tune' }]);
  songs.generateMusic(message);
  // The messages are gone while a song is still being made. A late event must not bring the list
  // back.
  session.messages.set(null);
  server.newest().event('progress', { message: 'Nobody listens' });
  expect(session.state.get().messages).toBeNull();
});

/**
 * The result says 'queued' whatever the status is, so a test with 'calling' shows that the status
 * alone holds the illustration back.
 */
const commission = (status: ToolCall['status']): Partial<MessageChoice> => ({
  toolCalls: [{ id: 'call', name: 'illustrate_scene', status, result: '{"status":"queued"}' }],
});
it.each([
  [false, []],
  [true, ['generate-light-novel', 'generate-light-novel']],
])('asks only once whether to generate illustrations requested by the storyteller: %s', async (isWanted, expected) => {
  // Clears a refusal left in the store, which would suppress the question. The refusing case runs
  // first and saves no acceptance, so the second case is asked as well.
  store.dispatch(setIllustrationsRefused(false));
  const { server, adaptReply, message, routes } = setUp({}, commission('completed'));
  const question = () => store.getState().app.confirmation;
  adaptReply(message);
  const painter = { _id: 'p', lightNovelReady: true, costPerImage: 0.04 };
  server.waiting('GET', '/image-generation/models').answer([painter]);
  await flushPromises();
  expect(question()?.message).toContain('~4 ');
  question()!.onClose!(isWanted);
  await flushPromises();
  // Frees the way for the next picture. After a refusal there is no stream, hence the optional
  // call.
  server.streams.at(-1)?.finish();
  adaptReply(message);
  await flushPromises();
  // After a yes, both replies are illustrated with one question. After a no, nothing is requested,
  // and the saved refusal keeps the second call silent.
  expect([question(), routes(), needsIllustrationPriceConsent(store.getState())]).toEqual([null, expected, !isWanted]);
});
// The cases cover the priorities: manga and light novel each win over video, a visual novel
// excludes narration, and an illustration whose tool call is still running isn't drawn.
it.each<[ChatSettings['autoGenModes'], Partial<MessageChoice>, string[]]>([
  [['narration', 'music', 'manga', 'video'], {}, ['stream/tts', 'stream/music', 'generate-manga']],
  [['lightnovel', 'video'], {}, ['generate-light-novel']],
  [['visual-novel', 'narration'], {}, ['stream/visual']],
  [['music'], commission('calling'), ['stream/music']],
  [undefined, {}, []],
])('generates media for a reply according to the chat’s automatic modes: %j', async (autoGenModes, more, expected) => {
  const { adaptReply, message, routes } = setUp({ autoGenModes }, more);
  adaptReply(message);
  await flushPromises();
  expect(routes()).toEqual(expected);
});
