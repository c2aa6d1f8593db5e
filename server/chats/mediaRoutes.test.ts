/*
 * Drives the media routes of a reply on a test server and checks what the reply, the media records
 * and the balance hold afterwards. Each test calls begin for a guest and a chat of its own, and
 * gets helpers bound to them: follow reads an event stream to its end, while reply fetches the
 * stored reply afresh. Tests that act halfway start the work without awaiting it, poll until it
 * shows, and then delete the reply, disconnect or move the clock. The server is shared, so a speed
 * that was changed is set back before the work is awaited.
 */
import { findMatchingNarration } from '@/helpers/story/narrationSettings';
import type { ChatInfo } from '@/types/chat';
import type { Message, MessageChoice } from '@/types/message';
import { createSampleId } from '../../world/ids';
import { openTestServer } from '../testing';

const server = openTestServer();

/**
 * Signs in a new guest, starts a chat and returns helpers that act as this guest on the first
 * choice of its opening message. Two calls give two independent balances, which the test of
 * partial charges uses to compare them.
 */
async function begin() {
  const token = await server.guest();
  const request = async <T>(path: string, body?: object, method?: 'DELETE') =>
    (await server.call(path, { token, body, method })).body?.data as T;
  const chat = await request<ChatInfo>('chats', { _storylineId: createSampleId('storyline', 'orrin-deep') });
  await request(`chats/${chat._id}/start`, { personaName: 'Mira' });
  const opening = async () => (await request<{ data: Message[] }>(`chats/${chat._id}/messages`)).data[0]!;
  const message = await opening();
  const chatPath = `chats/${chat._id}/messages/${message._id}/choices/${message.choices[0]!._id}`;
  // Resolves only when the stream has closed, because it waits for the whole body. Callers that
  // want to act during the work must hold on to the promise instead of awaiting it. Only data
  // lines that carry a JSON object are parsed.
  const follow = async (path: string, body = {}) => {
    const lines = (await (await server.send(`${chatPath}/${path}`, { token, body })).text()).split('\n');
    const data = lines.filter(line => line.startsWith('data: {')).map(line => JSON.parse(line.slice(6)));
    // Pings are ignored: they are only sent when the machine is slow.
    const events = lines.filter(line => line.startsWith('event: ') && !line.endsWith('ping'));
    return { events: events.map(line => line.slice(7)), data };
  };
  // Asks the server again on every call, so two calls around a change can be compared.
  const reply = async () => (await opening()).choices[0] as MessageChoice;
  return { request, chatPath, follow, reply, token };
}

it('streams the narration of a reply in chunks, and stores the whole as one audio file', async () => {
  const { follow, reply } = await begin();
  const { data } = await follow('stream/tts');
  // The first frame is sent after one passage, so a single chunk here shows that frames don't wait
  // for the whole narration.
  expect(data[0].chunks).toHaveLength(1);
  const made = (await reply()).ttsUsages![0]!;
  const { chunks = [], url, durationMs, text } = made;
  expect(findMatchingNarration(await reply(), { reading: made.reading })).toEqual(made);
  expect((await reply()).content).toContain(chunks.at(-1)!.text);
  expect(text).toContain(chunks[0]!.text);
  // A precision of -2 lets the sums differ by less than 50 ms.
  expect(chunks.reduce((sum, chunk) => sum + chunk.durationMs!, 0)).toBeCloseTo(durationMs!, -2);
  // The first 44 bytes are the WAV header, which differs with the length of a file. Without it,
  // the joined samples of the chunks must equal those of the whole byte for byte.
  const soundOf = async (url = '') =>
    Buffer.from(await (await fetch(url.replace('localhost', '127.0.0.1'))).arrayBuffer()).subarray(44);
  expect((await soundOf(url)).equals(Buffer.concat(await Promise.all(chunks.map(({ url }) => soundOf(url)))))).toBe(
    true,
  );
  const sound = await fetch(url!.replace('localhost', '127.0.0.1'));
  expect([sound.headers.get('content-type'), (await sound.arrayBuffer()).byteLength > 10_000]).toEqual([
    'audio/wav',
    true,
  ]);
});

const listGeneratedImages = ({ mediaSnapshots = [] }: MessageChoice) =>
  mediaSnapshots.filter(({ mediaType }) => mediaType === 'light-novel');

it('draws an image for a reply, redraws it with another prompt and deletes it', async () => {
  const { request, chatPath, follow, reply } = await begin();
  await follow('generate-light-novel');
  const [picture] = listGeneratedImages(await reply());
  expect(picture).toMatchObject({ mediaType: 'light-novel', compositionType: 'full' });
  const { media } = await request<{ media: { _id: string; imagePrompt: string } }>(`media/${picture!._id}`);
  expect(media._id).toBe(picture!._id);
  await request(`${chatPath}/media/${picture!._id}/regenerate`, { prompt: 'Snow.' });
  const [other] = listGeneratedImages(await reply());
  expect(other).toMatchObject({ imagePrompt: 'Snow.' });
  // A redraw without a prompt takes over the one of the image it replaces, here 'Snow.'.
  await request(`${chatPath}/media/${other!._id}/regenerate`, {});
  const [again] = listGeneratedImages(await reply());
  expect(again).toMatchObject({ imagePrompt: 'Snow.' });
  await request(`${chatPath}/media/${again!._id}`, undefined, 'DELETE');
  expect(listGeneratedImages(await reply())).toEqual([]);
});

it('lists an image as pending in its reply while it is drawn, and keeps its id when it is done', async () => {
  const { request, follow, reply } = await begin();
  // The drawing is held back until the speed is set again below, which leaves time to look at the
  // placeholder.
  await server.call('/control/speed', { body: { full: true, held: true } });
  const drawing = follow('generate-light-novel');
  // The condition itself awaits a request, so the empty loop still lets the server work between
  // two looks.
  while (!listGeneratedImages(await reply()).length);
  const [awaited] = listGeneratedImages(await reply());
  expect([awaited!.streaming, awaited!.url]).toEqual([true, undefined]);
  expect(await request(`media/${awaited!._id}`)).toMatchObject({ media: { streaming: true } });
  await server.call('/control/speed', { body: { full: true } });
  await drawing;
  expect(listGeneratedImages(await reply())).toMatchObject([{ _id: awaited!._id, streaming: false }]);
  expect(await request(`media/${awaited!._id}`)).toMatchObject({
    media: { streaming: false, url: expect.any(String) },
  });
});

it('redraws an image only once when two clients request it at the same time', async () => {
  const { request, chatPath, follow, reply, token } = await begin();
  await follow('generate-light-novel');
  const [picture] = listGeneratedImages(await reply());
  const balance = async () => (await request<{ freeBalance: number }>('auth/profile')).freeBalance;
  const before = await balance();
  const again = (prompt: string) =>
    server.call(`${chatPath}/media/${picture!._id}/regenerate`, { token, body: { prompt } });
  const answers = await Promise.all(['Snow.', 'Rain.'].map(again));
  // Sorted, because either of the two requests may come first. The later one gets the 409.
  expect(answers.map(({ status }) => status).toSorted()).toEqual([200, 409]);
  const price = before - (await balance());
  // A third redraw must succeed and bring the total to twice the price. This shows both that the
  // refused request cost nothing and that the image is free to be redrawn again.
  await request(`${chatPath}/media/${listGeneratedImages(await reply())[0]!._id}/regenerate`, {});
  expect(before - (await balance())).toBeCloseTo(2 * price);
});

it('creates music for a reply, and streams its progress, previews and finished tracks', async () => {
  const { follow, reply } = await begin();
  const { events } = await follow('stream/music', { musicPrompt: 'Slow strings, 20 seconds.' });
  expect(events).toEqual(['brief', 'usage', 'progress', 'preview', 'preview', 'complete', 'complete']);
  const { musicScenes, musicGenUsages } = await reply();
  expect(musicScenes).toMatchObject([
    { status: 'complete', musicPrompt: expect.stringContaining('Slow strings'), tracks: [{}, {}] },
  ]);
  expect(musicScenes![0]!._musicGenUsageId).toBe(musicGenUsages![0]!._id);
});

it('refunds a narration if its reply is deleted before any audio is ready', async () => {
  const { request, chatPath, follow } = await begin();
  const balance = async () => (await request<{ availableFreeBalance: number }>('auth/profile')).availableFreeBalance;
  const before = await balance();
  await server.call('/control/speed', { body: { full: false } });
  const reading = follow('stream/tts');
  // Waits until the available balance drops, which means that the price is set aside, and deletes
  // the reply only then.
  while ((await balance()) === before);
  await request(chatPath, undefined, 'DELETE');
  await server.call('/control/speed', { body: { full: true } });
  expect((await reading).data.at(-1)).toMatchObject({ error: true });
  expect(await balance()).toBe(before);
});

it('charges only for the part of a narration that was read before its reply was deleted', async () => {
  const { request, chatPath, follow, reply } = await begin();
  // Returns the balance and the part of it that is still available, for this guest unless another
  // one's request is passed.
  const credit = async (at = request) => {
    const { freeBalance, availableFreeBalance } = await at<Record<string, number>>('auth/profile');
    return [freeBalance!, availableFreeBalance!];
  };
  const [before] = await credit();
  // A second guest has the same reply read to the end, so that guest's balance shows what the full
  // price leaves.
  const somebody = await begin();
  await somebody.follow('stream/tts');
  const [whole] = await credit(somebody.request);
  const reading = follow('stream/tts');
  while (!(await reply()).ttsUsages?.[0]?.chunks?.length);
  await request(chatPath, undefined, 'DELETE');
  expect((await reading).data.at(-1)).toMatchObject({ error: true });
  const [after, left] = await credit();
  expect(after).toBeLessThan(before!);
  // Paying for a part leaves less than before, but more than the full price would.
  expect(after).toBeGreaterThan(whole!);
  // Both figures agree again once nothing is set aside any longer.
  expect(left).toBe(after);
});

it('stops a narration when the client disconnects, and charges only for the part that was read', async () => {
  const { request, chatPath, reply, token } = await begin();
  const price = async () => (await request<{ freeBalance: number }>('auth/profile')).freeBalance;
  // The sentence has 57 characters with its space, so a line has 1,710. Twelve of them make a
  // narration long enough to be interrupted.
  const line = 'The miller went down to the river and counted his boats. '.repeat(30);
  await server.call(chatPath, { method: 'PUT', token, body: { content: Array(12).fill(line).join('\n') } });
  const before = await price();
  const gone = new AbortController();
  const headers = { Authorization: token, 'Content-Type': 'application/json' };
  // Sent with fetch directly, because the request needs a signal to be cut off. The abort rejects
  // the promise, and the empty catch keeps that from failing the test.
  fetch(`${server.url}/api/${chatPath}/stream/tts`, { method: 'POST', headers, body: '{}', signal: gone.signal })
    .then(answer => answer.text())
    .catch(() => {});
  const made = async () => (await reply()).ttsUsages?.[0];
  while (!(await made())?.chunks?.length);
  gone.abort();
  // Clients may only have lost the connection, so the work continues for a while.
  await new Promise(resolve => setTimeout(resolve, 100));
  // Moves the clock 16 seconds ahead and holds it there, so the wait for a returning client runs
  // out at once. It is restored only after the url shows that the narration has been closed.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 16_000);
  while (!(await made())?.url);
  clock.mockRestore();
  const { chunks = [], totalCost = 0 } = (await made())!;
  expect(chunks.length).toBeLessThan(12);
  expect(totalCost).toBeGreaterThan(0);
  // The balance must fall by the cost in the record, to within half a millionth.
  expect(before - (await price())).toBeCloseTo(totalCost, 6);
});
