/*
 * Checks that paid requests are charged once when two tabs make them together, and charged again
 * when the story has changed in between. The tests share one member, one chat and one reply, which
 * are prepared once. They hold back the server's work through `/control/speed`, send overlapping
 * requests, release them, and compare the number of transactions before and after.
 */
import type { ChatInfo } from '@/types/chat';
import type { Message } from '@/types/message';
import { createSampleId } from '../world/ids';
import { openTestServer } from './testing';

/**
 * This has to come before the `beforeAll` below, whose requests need the server that this call's
 * own hook starts.
 */
const server = openTestServer();
let token: string;
let path: string;
let reply: string;
const request = async <T>(path: string, body?: object) => (await server.call(path, { token, body })).body.data as T;

beforeAll(async () => {
  ({ token } = await server.member('twotabs'));
  const { _id } = await request<ChatInfo>('chats', { _storylineId: createSampleId('storyline', 'orrin-deep') });
  path = `chats/${_id}`;
  await request(`${path}/start`, { personaName: 'Mira' });
  const [message] = (await request<{ data: Message[] }>(`${path}/messages`)).data;
  // The path of the first choice of the chat's first message. The tests overwrite its text and ask
  // for its speech.
  reply = `${path}/messages/${message!._id}/choices/${message!.choices[0]!._id}`;
  await server.call(reply, { method: 'PUT', token, body: { content: '“Hullo,” says Finn.' } });
});
// A test that fails while the work is held back would otherwise leave the server held for the next
// one.
afterEach(() => server.call('/control/speed', { body: { full: true } }));

async function countPayments() {
  // Waits until both balances agree, so a payment still under way isn't missed in the count.
  for (;;) {
    const { freeBalance, availableFreeBalance } = await request<Record<string, number>>('auth/profile');
    if (freeBalance === availableFreeBalance) break;
    await new Promise(resolve => setTimeout(resolve, 50));
  }
  return (await request<{ transactions: unknown[] }>('userTransactions?pageSize=100')).transactions.length;
}

// The paths are functions because the table is built before `beforeAll` has set `reply` and
// `path`. Without a fourth entry, the second tab sends the same body as the first.
test.each<[what: string, path: () => string, body: object | undefined, other?: object]>([
  ['speech', () => `${reply}/stream/tts`, {}],
  ['speech (with an explicit default mode in one tab)', () => `${reply}/stream/tts`, {}, { ttsMode: 'narration' }],
  ['suggestions', () => `${path}/response-options`, undefined],
  ['a recap', () => `${path}/recap`, {}],
])(
  'a request for %s in two tabs at the same time is charged once and answered in both',
  async (_what, path, body, other = body) => {
    const before = await countPayments();
    await server.call('/control/speed', { body: { full: false, held: true } });
    // Changes the text in each round, because an existing narration would be returned without a new payment.
    await server.call(reply, { method: 'PUT', token, body: { content: `“Hullo,” says Finn. “${before} ships.”` } });
    const tab = async (body?: object) => {
      const answer = await server.send(path(), { token, body });
      // Pings are taken out, since their number depends on timing and would make equal answers
      // differ.
      return [answer.status, (await answer.text()).replaceAll('event: ping\ndata: {}\n\n', '')];
    };
    // Both requests are started without waiting, and the pause that follows lets them reach the
    // server before the work is released.
    const tabs = [tab(body), tab(other)];
    await new Promise(resolve => setTimeout(resolve, 300));
    await server.call('/control/speed', { body: { full: true } });
    const [one, same] = await Promise.all(tabs);
    expect(one![0]).toBe(200);
    expect(one![1]).not.toContain('"error":true');
    expect(same).toEqual(one);
    expect((await countPayments()) - before).toBe(1);
  },
);

it('writes another recap if the story has changed while the first one was being written', async () => {
  const before = await countPayments();
  await server.call('/control/speed', { body: { full: false, held: true } });
  const recap = () => request<{ recap: string }>(`${path}/recap`, {});
  // Not awaited, because the recap is held back and the text must change while it is still being
  // written. The second request then concerns another story, hence two payments.
  const early = recap();
  await new Promise(resolve => setTimeout(resolve, 300));
  await server.call(reply, { method: 'PUT', token, body: { content: '“The bridge is down,” says Finn.' } });
  const late = recap();
  await new Promise(resolve => setTimeout(resolve, 300));
  await server.call('/control/speed', { body: { full: true } });
  await Promise.all([early, late]);
  expect((await countPayments()) - before).toBe(2);
});

it('reuses speech that another tab has just requested, without charging again', async () => {
  const read = async () => (await server.send(`${reply}/stream/tts`, { token, body: {} })).text();
  // The first speech is read to its end before counting, so its payment is part of `before` and
  // the second reading must add none.
  const first = await read();
  const before = await countPayments();
  // The last narration path in the stream tells which recording was used; the same one in both
  // answers means it was reused.
  const chunksOf = (text: string) => text.match(/narrations\/[\w-]+/g)?.at(-1);
  expect(chunksOf(await read())).toBe(chunksOf(first));
  expect(await countPayments()).toBe(before);
});
