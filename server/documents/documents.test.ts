/*
 * Tests live documents over real HTTP requests, from opening a channel to reading changes.
 * openChannel plays the browser: a first POST creates the channel, further POSTs send messages,
 * and GET requests read numbered answers. Most tests share one guest and the settings document of
 * that guest, so what one test writes is still there in the next. Tests that need a fresh document
 * or a member's limits create their own account. The last test builds a small server with a fake
 * identity service to count its calls.
 */
import fastify from 'fastify';
import { measureUsedHeapMegabytes } from '../../scripts/memoryUsage';
import { openStore } from '../collections';
import type { IdentityService } from '../identity/identity';
import { computeTotpCode, getTotpTimeStep } from '../identity/totp';
import type { Account, DeviceSignIn } from '../identity/types';
import { openTestServer, type TestServer } from '../testing';
import { createLiveDocumentStore } from './documents';
import { serveLiveDocuments } from './serveLiveDocuments';

const ROAD = '/google.firestore.v1.Firestore';
/**
 * The project id "p" is arbitrary. nameOf('settings/x') gives
 * "projects/p/databases/(default)/documents/settings/x".
 */
const nameOf = (path: string) => `projects/p/databases/(default)/documents/${path}`;

/** Does what the SDK does in a browser: posts messages and reads numbered ones from a response that stays open. */
async function openChannel(server: TestServer, kind: 'Listen' | 'Write', token: string, first: object) {
  // An empty query opens a new channel, and only then is the token sent, as a header line inside
  // the form. Later posts are recognized by their SID. The offset is the number of the message
  // within the channel: 0 for the first one, then counting up.
  const post = (query: string, offset: number, message: object) => {
    const body = new URLSearchParams({ count: '1', ofs: String(offset), req0___data__: JSON.stringify(message) });
    if (!query) body.set('headers', `Authorization:Bearer ${token}\r\n`);
    return fetch(`${server.url}${ROAD}/${kind}/channel?VER=8${query}`, { method: 'POST', body });
  };
  const id = (await post('', 0, first)).headers.get('x-http-session-id');
  // Returns the messages after the number given as AID. Reading stops when isLast accepts the JSON
  // of everything found so far, or when the server ends the response. Returning early cancels the
  // response, so the next read is a reconnection.
  const read = async (after: number, isLast: (message: string) => boolean, query = '') => {
    const { body } = await fetch(`${server.url}${ROAD}/${kind}/channel?VER=8&RID=rpc&SID=${id}&AID=${after}${query}`);
    const found: [number, unknown[]][] = [];
    let text = '';
    for await (const chunk of body!) {
      text += Buffer.from(chunk).toString('utf8');
      // A frame is a length, a line break and that many characters of JSON. For "14\n" followed by
      // [[1,["noop"]]], the prefix has 3 characters and the frame ends at 3 + 14 = 17. One chunk
      // may contain several frames.
      for (let frame = /^(\d+)\n/.exec(text); frame; frame = /^(\d+)\n/.exec(text)) {
        const end = frame[0].length + Number(frame[1]);
        // The rest of this frame comes with a later chunk, so the text is kept until then.
        if (text.length < end) break;
        // One frame can contain several numbered messages.
        found.push(...JSON.parse(text.slice(frame[0].length, end)));
        text = text.slice(end);
      }
      if (isLast(JSON.stringify(found))) return found;
    }
    return found;
  };
  return { read, say: (offset: number, message: object) => post(`&SID=${id}`, offset, message) };
}

describe('live documents', () => {
  const server = openTestServer();
  let token: string;
  let path: string;

  beforeAll(async () => {
    token = await server.guest();
    path = `settings/${(await server.call('auth/profile', { token })).body.data.uid}`;
  });

  // Listens with target id 2. Tests that add targets to such a channel use ids from 3 on.
  const listen = (to: string, as = token) =>
    openChannel(server, 'Listen', as, { addTarget: { targetId: 2, documents: { documents: [nameOf(to)] } } });

  it('sends each change to the owner once, also after a reconnection', async () => {
    const { read } = await listen(path);
    const before = await read(0, text => text.includes('CURRENT'));
    // The new guest has no settings document yet, and the server reports this as a deletion.
    expect(JSON.stringify(before)).toContain('documentDelete');

    const last = before[before.length - 1]![0];
    await server.call('auth/profile', { method: 'PUT', token, body: { nsfw: true } });
    // Waits for the first change but doesn't move last forward, so the server has to send this
    // change again in the read below.
    await read(last, text => text.includes('documentChange'));
    const writer = await openChannel(server, 'Write', token, { database: 'p' });
    // "añ日" has 3 characters but takes 6 bytes in UTF-8. Frame lengths are compared with
    // text.length, so they have to be counted in characters.
    await writer.say(1, { writes: [{ update: { name: nameOf(path), fields: { note: { stringValue: 'añ日' } } } }] });
    const after = await read(last, text => text.includes('añ日'));
    // The repeated read starts directly after last, without a gap, and contains both changes: the
    // one from the profile and the one from the Write channel.
    expect(after[0]![0]).toBe(last + 1);
    expect(JSON.stringify(after).match(/"documentChange"/g)).toHaveLength(2);
  });

  it('delivers changes over networks that forward only completed responses', async () => {
    const { read } = await listen(path);
    const [last] = (await read(0, text => text.includes('CURRENT'))).at(-1)!;
    // isLast never accepts, so this read ends only if the server completes the response by itself,
    // which CI=1 asks for.
    const reading = read(last, () => false, '&CI=1');
    // Gives the request time to reach the server, so that the change happens while the response is
    // waiting.
    await new Promise(resolve => setTimeout(resolve, 50));
    await server.call('auth/profile', { method: 'PUT', token, body: { nsfw: false } });
    const first = await reading;
    // The change and the readTime after it may arrive in two responses, so a second read continues
    // after the last number of the first.
    const rest = await read(first.at(-1)![0], () => false, '&CI=1');
    expect(JSON.stringify([first, rest])).toMatch(/documentChange.*readTime/);
  });

  it('allows only the owner to read a document, and only the server to write notification counters', async () => {
    const stranger = await listen(path, await server.guest());
    // The refusal arrives as a message with a cause, and the document itself must not be sent
    // before it.
    expect(JSON.stringify(await stranger.read(0, text => text.includes('cause')))).not.toContain('documentChange');
    // The document belongs to the same guest, so ownership alone must not be enough to write it.
    const own = path.replace('settings', 'notifications');
    const writer = await openChannel(server, 'Write', token, { database: 'p' });
    await writer.say(1, { writes: [{ update: { name: nameOf(own), fields: {} } }] });
    expect(JSON.stringify(await writer.read(1, text => text.includes('error')))).toContain('PERMISSION_DENIED');
  });

  it('limits the size of documents, more strictly for guests, and rejects additional documents', async () => {
    const { token: hers, uid } = await server.member('settled');
    // Opens a new channel for each write, so the offset is 1 every time. Reading stops at an error
    // or at a commit time, whichever comes.
    const write = async (name: string, length: number, from = hers) => {
      const writer = await openChannel(server, 'Write', from, { database: 'p' });
      const update = { name: nameOf(name), fields: { note: { stringValue: 'n'.repeat(length) } } };
      await writer.say(1, { writes: [{ update }] });
      return JSON.stringify(await writer.read(1, text => /error|commitTime/.test(text)));
    };
    const own = `settings/${uid}`;
    // The limit for members lies between 1,000,000 and 1,100,000 characters, while a guest is
    // already rejected with 10,000.
    expect(await write(own, 1_000_000)).toContain('commitTime');
    expect(await write(own, 1_100_000)).toContain('INVALID_ARGUMENT');
    // A single character is enough here, since the place of the document is refused and not its
    // size.
    expect(await write(`${own}/more/1`, 1)).toContain('PERMISSION_DENIED');
    expect(await write(path, 1000, token)).toContain('commitTime');
    expect(await write(path, 10_000, token)).toContain('INVALID_ARGUMENT');
  });

  it('sends a repeatedly requested document once, and rejects requests of clients that don’t read', async () => {
    const { token: mine } = await server.member('listener1');
    const own = `settings/${(await server.call('auth/profile', { token: mine })).body.data.uid}`;
    const writer = await openChannel(server, 'Write', mine, { database: 'p' });
    const fields = { note: { stringValue: 'n'.repeat(1_000_000) } };
    await writer.say(1, { writes: [{ update: { name: nameOf(own), fields } }] });

    // One target names the same document three times, under two project ids. It must still be sent
    // only once.
    const names = ['a', 'b', 'b'].map(project => nameOf(own).replace('/p/', `/${project}/`));
    const target = (targetId: number) => ({ addTarget: { targetId, documents: { documents: names } } });
    const { read, say } = await openChannel(server, 'Listen', mine, target(1));
    const text = JSON.stringify(await read(0, text => text.includes('readTime')));
    expect(text.match(/"documentChange"/g)).toHaveLength(1);
    const answers: number[] = [];
    // Nobody reads the channel any more, and each new target asks for the document of 1 MB again.
    // The first of these 11 requests is still accepted, but the last one must be rejected.
    for (let i = 1; i < 12; i++) answers.push((await say(i, target(i + 1))).status);
    expect([answers[0], answers.at(-1)]).toEqual([200, 400]);
  });

  it('sends a change once per channel, with the ids of all targets that listen to the document', async () => {
    const { token: mine } = await server.member('listener2');
    const own = `settings/${(await server.call('auth/profile', { token: mine })).body.data.uid}`;
    const { read, say } = await listen(own, mine);
    // Adds 19 targets with the ids 3 to 21. With target 2 from listen, that makes 20.
    for (let i = 1; i < 20; i++)
      await say(i, { addTarget: { targetId: 2 + i, documents: { documents: [nameOf(own)] } } });
    const [last] = (await read(0, text => text.match(/CURRENT/g)?.length === 20)).at(-1)!;
    const writer = await openChannel(server, 'Write', mine, { database: 'p' });
    const update = { name: nameOf(own), fields: { note: { stringValue: 'new' } } };
    await writer.say(1, { writes: [{ update }] });
    // Waits for a readTime after the change, so that a second copy sent before it would be found.
    const text = JSON.stringify(await read(last, text => /documentChange.*readTime/.test(text)));
    expect(text.match(/"documentChange"/g)).toHaveLength(1);
    expect(/"targetIds":\[([\d,]+)\]/.exec(text)![1]!.split(',')).toHaveLength(20);
  });

  it('sends each document with a newer time than the messages before, because the SDK ignores older ones', async () => {
    await server.call('auth/profile', { method: 'PUT', token, body: { nsfw: true } });
    const { read, say } = await listen(path);
    await read(0, text => text.includes('CURRENT'));
    await say(1, { addTarget: { targetId: 3, documents: { documents: [nameOf(path)] } } });
    // Reads from 0 again, so the result contains the messages for both targets, each with its own
    // copy of the document.
    const messages = JSON.stringify(await read(0, text => text.match(/CURRENT/g)?.length === 2));
    const times = [...messages.matchAll(/"(?:updateTime|readTime)":"([^"]+)"/g)].map(([, time]) => time!);
    expect(messages.match(/"documentChange"/g)).toHaveLength(2);
    // The set drops equal times and sort puts them in ascending order. The lists match only if
    // each time is newer than the one before.
    expect(times).toEqual([...new Set(times)].sort());
  });

  it('rejects malformed messages', async () => {
    const target = (documents: unknown) => ({ addTarget: { targetId: 1, documents: { documents } } });
    const { say } = await listen(path);
    // Each entry breaks the format at a different depth, from the message itself down to a single
    // document name.
    const odd = [null, 5, 'x', [], { addTarget: 5 }, target([5]), target({}), { removeTarget: {} }];
    for (const [i, message] of odd.entries())
      expect([i, (await say(i + 1, message as object)).status]).toEqual([i, 400]);
    const writer = await openChannel(server, 'Write', token, { database: 'p' });
    const fields = { a: null, b: { arrayValue: null }, c: { mapValue: 5 }, d: 'x' };
    for (const [i, writes] of [5, [null], [{ update: 5 }], [{ update: { name: 5 } }]].entries())
      expect([i, (await writer.say(i + 1, { writes })).status]).toEqual([i, 400]);
    // The four rejected messages used the offsets 1 to 4. Odd field values, unlike an odd
    // structure, don't make the request fail.
    expect((await writer.say(5, { writes: [{ update: { name: nameOf(path), fields } }] })).status).toBe(200);
  });

  it('doesn’t keep large resume tokens in memory', async () => {
    // The euro sign doesn't fit into one byte, so the engine stores the whole string with two
    // bytes per character, about 1.8 MB. Keeping 12 of them would take about 21 MB, well above the
    // limit of 10.
    const resumeToken = `${'x'.repeat(900_000)}€`;
    const message = { addTarget: { targetId: 1, resumeToken, documents: { documents: [nameOf(path)] } } };
    // The first channel is opened before measuring, so that memory needed only once isn't counted.
    await openChannel(server, 'Listen', token, message);
    const before = measureUsedHeapMegabytes();
    for (let i = 0; i < 12; i++) await openChannel(server, 'Listen', token, message);
    // The memory stays small although each client was sent 2 MB.
    expect(measureUsedHeapMegabytes() - before).toBeLessThan(10);
  });

  const newPassword = (token: string, currentPassword: string) =>
    server.call('auth/password', { method: 'PUT', token, body: { currentPassword, newPassword: 'another one' } });
  // Takes the same arguments as newPassword, so the test below can use either one as protect. The
  // code is computed from the new secret, as an authenticator app would do.
  const secondFactor = async (token: string, currentPassword: string) => {
    const { secret } = (await server.call('auth/mfa/totp/setup', { token, body: { currentPassword } })).body.data;
    const body = { code: computeTotpCode(secret, getTotpTimeStep()), currentPassword };
    await server.call('auth/mfa/totp/activate', { token, body });
  };
  it.each([
    ['ada', 'has a new password since', newPassword],
    ['bo', 'has a second factor since', secondFactor],
  ])('sends no changes to sessions from before a security change: %s %s', async (name, _, protect) => {
    const { token: old, uid, password } = await server.member(name);
    const { read } = await listen(`settings/${uid}`, old);
    const [last] = (await read(0, text => text.includes('CURRENT'))).at(-1)!;
    // Signs in a second time and makes the security change from there. The open channel still
    // belongs to the older session.
    const { body } = await server.call('auth/login', { body: { usernameOrEmail: name, password } });
    const road = '/identitytoolkit.googleapis.com/v1/accounts:signInWithCustomToken';
    const { idToken } = (await server.call(road, { body: { token: body.data.token } })).body;
    await protect(idToken, password);
    await server.call('auth/profile', { method: 'PUT', token: idToken, body: { nsfw: true } });
    // Also stops at a documentChange, so a change that is wrongly delivered fails the checks below
    // instead of leaving the read waiting.
    const text = JSON.stringify(await read(last, text => /cause|documentChange/.test(text)));
    expect(text).toContain('REMOVE');
    expect(text).not.toContain('documentChange');
  });
});

it('verifies a token only a few times for a thousand messages, but checks the session for each one', async () => {
  const app = fastify();
  const store = openStore(null);
  const caller = {
    account: { _id: 'ada', providers: [] as Account['providers'] } as Account,
    signIn: { _id: 's' } as DeviceSignIn,
  };
  // Both functions accept every call, so the test depends only on how often they are called.
  const identity = { callerOfToken: jest.fn(async () => caller), isOpen: jest.fn(() => true) };
  serveLiveDocuments(app, {
    store,
    documents: createLiveDocumentStore(store),
    identity: identity as unknown as IdentityService,
  });
  const target = (targetId: number) => ({ targetId, documents: { documents: [nameOf('settings/ada')] } });
  // All messages go into one POST, as req0 to req999, which matches the count of 1000 in the form.
  const messages = Array.from({ length: 1000 }, (_, i) => [`req${i}___data__`, { addTarget: target(i) }] as const);
  const form = { headers: 'Authorization:Bearer token\r\n', count: '1000', ofs: '0' };
  const body = new URLSearchParams({
    ...form,
    ...Object.fromEntries(messages.map(([name, message]) => [name, JSON.stringify(message)])),
  });
  const url = await app.listen({ port: 0, host: '127.0.0.1' });
  expect((await fetch(`${url}${ROAD}/Listen/channel`, { method: 'POST', body })).status).toBe(200);
  // A session can end between two messages, so it is checked for each of the 1000, while the
  // result of verifying the token has to be reused.
  expect(identity.isOpen).toHaveBeenCalledTimes(1000);
  expect(identity.callerOfToken.mock.calls.length).toBeLessThan(20);
  await app.close();
});
