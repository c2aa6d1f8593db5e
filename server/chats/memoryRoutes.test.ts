/*
 * Plays chats through the routes of a test server and checks how chapters and arcs are created,
 * numbered, protected from deletion and used in replies. The tests share one server, but longChat
 * gives each a new guest and chat, so their messages don't mix. A normal turn saves two messages
 * and the story opens with one, so 20 turns make 41 messages; the chapter sizes and expected
 * positions build on this.
 */
import type { Chapter } from '@/types/chat';
import { createSampleId } from '../../world/ids';
import { openTestServer } from '../testing';

const server = openTestServer();

/**
 * Starts a story and plays the given number of turns one after another, so that the order of the
 * messages is fixed. The replies stay empty, because their generation is a separate request.
 */
async function longChat(turns: number) {
  const token = await server.guest();
  const request = async (path: string, method: 'GET' | 'POST' | 'PUT' | 'DELETE' = 'GET', body?: object) => {
    const { status, body: answer } = await server.call(path, { method, body, token });
    return { status, data: answer?.data };
  };
  const { data: chat } = await request('chats', 'POST', { _storylineId: createSampleId('storyline', 'ferrywoman') });
  const chatPath = `chats/${chat._id}`;
  await request(`${chatPath}/start`, 'POST', { personaName: 'Mira' });
  for (let i = 0; i < turns; i++)
    await request(`${chatPath}/messages`, 'POST', { type: 'normal', content: `Turn ${i}.` });
  const summarise = async (path: string, body: object) => {
    const answer = await server.send(`${chatPath}/${path}`, { method: 'POST', body, token });
    // Takes the JSON after each "data: " of the event stream. Reading the whole text first means
    // that the work is finished when summarise returns.
    const frames = (await answer.text()).match(/(?<=data: )\{.*\}/g) ?? [];
    return frames.map(frame => JSON.parse(frame));
  };
  return { request, chatPath, summarise };
}

it('summarises one chapter after another, and reports when there are no messages left to summarise', async () => {
  const { request, chatPath, summarise } = await longChat(20);
  const frames = await summarise('summarize/stream', { chapterSize: 20 });
  // Keeps a type only where it differs from the one before, because the number of delta frames
  // depends on the length of the summary.
  expect(frames.map(({ type }) => type).filter((type, i, all) => type !== all[i - 1])).toEqual([
    'chapter_start',
    'delta',
    'chapter_done',
    'done',
  ]);
  await summarise('summarize/stream', { chapterSize: 20 });
  // Two chapters cover 40 of the 41 messages, so the third request has too few left.
  const [last] = (await summarise('summarize/stream', { chapterSize: 20 })).slice(-1);
  expect(last).toMatchObject({ chaptersCreated: 0, message: expect.any(String) });
  const chapters: Chapter[] = (await request(`${chatPath}/chapters`)).data.chapters;
  expect(chapters.map(({ messagesFrom, messagesTo }) => [messagesFrom, messagesTo])).toEqual([
    [0, 19],
    [20, 39],
  ]);
  expect((await request(`${chatPath}/chapters/${chapters[0]!._id}`, 'DELETE')).status).toBe(400);
  // Chapter 2 starts at position 20 of 41, which has 20 newer messages. With ten on a page, that
  // is the first entry of page 3.
  expect((await request(`${chatPath}/chapters/2/first-message`)).data).toEqual({ messagesPage: 3, indexInPage: 0 });
});

it('keeps chapters assigned to the same messages when an older message is deleted', async () => {
  const { request, chatPath, summarise } = await longChat(25);
  for (let i = 0; i < 2; i++) await summarise('summarize/stream', { chapterSize: 20 });
  const next = async () => (await request(`${chatPath}/chapters/next?chapterSize=5`)).data.messages[0].content;
  const before = await next();
  // The route returns at most 50 messages, newest first; reversed, the fourth one is near the
  // start of the story and inside the first chapter.
  const oldest = (await request(`${chatPath}/messages?page=1&pageSize=60`)).data.data.toReversed();
  await request(`${chatPath}/messages/${oldest[3]._id}`, 'DELETE');
  const { chapters } = (await request(`${chatPath}/chapters`)).data;
  // The first chapter loses one message, and the second moves down by one without changing its
  // length.
  expect(chapters).toMatchObject([
    { messagesFrom: 0, messagesTo: 18 },
    { messagesFrom: 19, messagesTo: 38 },
  ]);
  expect(await next()).toBe(before);
});

it('groups chapters into an arc, and refuses to delete a chapter of an arc', async () => {
  const { request, chatPath, summarise } = await longChat(50);
  // 50 turns make 101 messages, just enough for five chapters of 20.
  for (let i = 0; i < 5; i++) await summarise('summarize/stream', { chapterSize: 20 });
  const [done] = (await summarise('arcs/summarize/stream', { arcSize: 5 })).slice(-1);
  expect(done.arcs).toMatchObject([{ arcNumber: 1, chaptersFrom: 1, chaptersTo: 5 }]);
  const { chapters } = (await request(`${chatPath}/chapters`)).data;
  expect((await request(`${chatPath}/chapters/${chapters[4]._id}`, 'DELETE')).status).toBe(400);
});

it('writes a chapter only once for parallel requests, and rejects invalid chapter sizes', async () => {
  const { request, chatPath, summarise } = await longChat(10);
  // Only one of the 21 messages is left after the first chapter, so the second request can't
  // create another.
  await Promise.all([1, 2].map(() => summarise('summarize/stream', { chapterSize: 20 })));
  expect((await request(`${chatPath}/chapters`)).data.chapters).toHaveLength(1);
  for (const chapterSize of [0, -5, 2.5, 51]) {
    expect((await request(`${chatPath}/chapters`, 'POST', { title: '', summary: '', chapterSize })).status).toBe(400);
  }
});

it('uses a chapter summary that the player wrote until the player switches it off', async () => {
  const { request, chatPath, summarise } = await longChat(20);
  const own = { title: 'The bell', summary: 'Mira promised the ferrywoman a bell of glass.', chapterSize: 20 };
  const { chapter } = (await request(`${chatPath}/chapters`, 'POST', own)).data;
  const asked = async () => {
    // The answer holds the player's message and then the empty reply, whose id is needed to
    // generate it.
    const [, reply] = (await request(`${chatPath}/messages`, 'POST', { type: 'ooc', content: 'What do you remember?' }))
      .data;
    // Waits for the end of the reply's stream; the newest message then holds the full text.
    await summarise(`messages/${reply._id}/stream/start`, { mode: 'ooc' });
    return (await request(`${chatPath}/messages?page=1`)).data.data[0].choices[0].content;
  };
  expect(await asked()).toContain(own.summary);
  await request(`${chatPath}/chapters/${chapter._id}/toggle`, 'PUT');
  expect(await asked()).not.toContain(own.summary);
});
