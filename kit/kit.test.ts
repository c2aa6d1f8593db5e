import { once } from 'node:events';
import { mkdtempSync, readdirSync, writeFileSync } from 'node:fs';
import { connect, type Socket } from 'node:net';
import os, { tmpdir } from 'node:os';
import { join } from 'node:path';
import { Readable } from 'node:stream';
import { setTimeout as sleep } from 'node:timers/promises';
import fastify from 'fastify';
import { createAllowance } from './allowance';
import { answer, area, type Reception, registerArea, type Server } from './area';
import { boundArriving } from './arriving';
import { askedBy, GUESTS, hangingUp } from './asker';
import { Collection } from './collection';
import { createCommons } from './commons';
import { Database } from './database';
import { badRequest, gate } from './errors';
import { Expiring } from './expiring';
import { threadOf } from './hands';
import { createLargeTurns } from './large';
import { createQueue, Lines } from './lines';
import { newestFirst } from './lists';
import { createOnce } from './once';
import { boundLines } from './openLines';
import { createPace } from './pace';
import { createProcessors } from './processors';
import type { Row } from './row';
import { settleFirst } from './settling';
import { deltas, stream } from './stream';
import { createThread } from './thread';
import { boundUnread } from './unread';

it('lets nobody take all of what is for many', async () => {
  const queue = createQueue(2, 'line');
  const began: string[] = [];
  let end = () => {};
  const until = new Promise<void>(done => {
    end = done;
  });
  const begin = (name: string) => async () => {
    began.push(name);
    if (name === 'long') await until;
  };
  const long = [1, 2, 3].map(() => askedBy('ada', () => queue(begin('long'))));
  await askedBy('bo', () => queue(begin('short')));
  expect(began).toEqual(['long', 'short']);
  end();
  await Promise.all(long);
  expect(began).toHaveLength(4);
  const broken = () => {
    throw new Error('broken');
  };
  for (const _ of [1, 2, 3]) await expect(queue(broken)).rejects.toThrow('broken');
  await queue(begin('next'));
});

it('lets short work pass long work, and keeps nobody waiting for ever', () => {
  const lines = new Lines<string>();
  for (const who of ['ada', 'bo', 'cy']) for (const _ of [1, 2]) lines.add(who, who, { place: 'here', work: 15 });
  for (const _ of [1, 2, 3, 4]) lines.add('dee', 'dee', { place: 'here', work: 4 });
  lines.add('eve', 'eve', { place: 'there', work: 15 });
  const order = Array.from({ length: 11 }, () => lines.next());
  expect(order).toEqual(['dee', 'dee', 'dee', 'eve', 'ada', 'bo', 'cy', 'dee', 'ada', 'bo', 'cy']);
});

it('comes to those who have hung up after those who wait, and not never', async () => {
  const lines = new Lines<string>();
  const isLeft = () => true;
  for (const about of ['a', 'b']) lines.add('left', 'guests', { about, isLeft });
  lines.add('waits', 'guests', { about: 'c' });
  lines.add('left', 'ada', { isLeft });
  for (const _ of Array(100)) lines.add('waits', 'bo');
  const order = Array.from({ length: 104 }, () => lines.next());
  expect(order.slice(0, 50)).toEqual(Array(50).fill('waits'));
  expect(order.slice(0, 70)).toContain('left');

  // Whoever asks for the same once more waits for what they have hung up on.
  const joined = createOnce<() => boolean>('meanwhile', createPace(), () => new Promise(() => {}));
  const ask = (destroyed: boolean, writableFinished = false) =>
    askedBy('cy', () => joined('a song', async () => hangingUp()), 'cy', 'here', 'here', {
      destroyed,
      writableFinished,
    });
  const isGone = await ask(true);
  expect(isGone()).toBe(true);
  await ask(false);
  expect(isGone()).toBe(false);
  // Nor has anybody left who was answered that it comes later.
  expect(askedBy('cy', hangingUp, 'cy', 'here', 'here', { destroyed: true, writableFinished: true })()).toBe(false);
});

it('has whoever wants something now and then wait for no places that always want more', () => {
  let now = 0;
  const lines = new Lines<string>(10, () => now);
  const busy = ['a', 'b', 'c', 'd', 'e'];
  const order = (turns: number) =>
    Array.from({ length: turns }, () => {
      now += 1;
      const one = lines.next()!;
      // At once they want another.
      if (busy.includes(one)) lines.add(one, one);
      return one;
    });
  for (const one of busy) for (const _ of [1, 2]) lines.add(one, one);
  order(100);
  for (const _ of [1, 2, 3]) lines.add('ada', 'ada');
  expect(order(3)).toEqual(['ada', 'ada', 'ada']);
  order(20);
  for (const _ of [1, 2, 3]) lines.add('ada', 'ada');
  expect(order(3)).toEqual(['ada', 'ada', 'ada']);
  // Whoever goes on for long has a share like everybody.
  for (const _ of Array(50)) lines.add('ada', 'ada');
  expect(order(60).filter(one => one === 'ada').length).toBeLessThan(22);
});

it('lets others have their turn between those who have waited for the same moment', async () => {
  const { wait, hold } = createPace();
  hold(true);
  let turn = 0;
  const timer = setImmediate(function next() {
    turn += 1;
    if (turn < 1000) setImmediate(next);
  });
  const all = [1, 2, 3].map(() => wait(0).then(() => turn));
  hold(false);
  expect(new Set(await Promise.all(all)).size).toBe(3);
  clearImmediate(timer);
});

it('answers whoever has changed something once the disk has it, and nobody else waits', async () => {
  const app = fastify();
  let kept = () => {};
  const until = new Promise<void>(done => {
    kept = done;
  });
  const disk = { age: 0, settled: () => until };
  settleFirst(app, disk);
  app.get('/read', async () => 'read');
  const written = new Promise<void>(done => {
    app.get('/write', async () => {
      disk.age += 1;
      done();
      return 'written';
    });
  });
  const answered: string[] = [];
  const at = await app.listen({ port: 0, host: '127.0.0.1' });
  const ask = async (path: string) => answered.push(await (await fetch(at + path)).text());
  const writing = ask('/write');
  await written;
  await ask('/read');
  expect(answered).toEqual(['read']);
  kept();
  await writing;
  expect(answered).toEqual(['read', 'written']);
  await app.close();
});

it('sends only what changed of a growing record', () => {
  const change = deltas();
  const calls = [{ name: 'roll' }];
  const states = [
    { _id: '1', content: 'The door', toolCalls: [], cost: 1 },
    { _id: '1', content: 'The door opens', toolCalls: [], cost: 1 },
    { _id: '1', content: 'The door opens', toolCalls: calls, cost: 2 },
    { _id: '1', content: 'The door opens', toolCalls: calls, cost: 2 },
    { _id: '1', content: 'A door', toolCalls: calls, cost: 2 },
    { _id: '1', content: 'A door' },
  ];
  expect(states.map(change)).toEqual([
    states[0],
    { d: 1, a: { content: ' opens' } },
    { d: 1, s: { toolCalls: calls, cost: 2 } },
    null,
    { d: 1, s: { content: 'A door' } },
    states[5],
  ]);
});

it('forgets first what was remembered for whoever fills it up', () => {
  let now = 0;
  const kept = new Expiring<number>(1000, () => now, 10);
  const put = (who: string, key: string) => askedBy(who, () => kept.put(key, 1));
  put('ada', 'hers');
  put('bo', 'his');
  for (let n = 0; n < 100; n++) put(`flooder ${n % 2}`, `${n}`);
  expect(['hers', 'his', '99', '98', '91'].map(key => kept.get(key))).toEqual([1, 1, 1, 1, undefined]);
  now = 1000;
  put('ada', 'new');
  expect(['hers', '99', 'new'].map(key => kept.get(key))).toEqual([undefined, undefined, 1]);
});

it('lets each take so much, which grows back', () => {
  let now = 0;
  const take = createAllowance(10, 1000, () => now);
  const both = (amount: number) => [take('ada', amount), take('bo', 1)];
  expect(both(10)).toEqual([true, true]);
  expect(both(1)).toEqual([false, true]);
  now = 300;
  expect([take('ada', 4), take('ada', 3), take('ada', 1)]).toEqual([false, true, false]);
  now = 5000;
  expect([take('ada', 11), take('ada', 10)]).toEqual([false, true]);
});

it('refuses what many have together only to those who have had much of it', () => {
  let now = 0;
  const take = createCommons(1000, 1000, () => now);
  const times = (most: number, work: (n: number) => boolean) =>
    Array.from({ length: most }, (_, n) => work(n)).filter(Boolean).length;
  expect(times(2000, () => take('school', 'hog'))).toBe(1000);
  expect(take('school', 'ada', 200)).toBe(true);
  // Whoever is many people has little more than one.
  expect(times(10_000, n => take('school', `hog ${n}`, 100))).toBeLessThan(20);
  expect([take('school', 'bo', 10), take('home', 'cy', 1000)]).toEqual([true, true]);
  now = 2000;
  expect([take('school', 'hog', 900), take('school', 'hog', 600)]).toEqual([false, true]);
});

it('does heavy work for people by turns, and loses only what a thread died of', async () => {
  const file = join(mkdtempSync(join(tmpdir(), 'thread-')), 'echo.cjs');
  const echo =
    "({ word }) => { if (word === 'die') process.exit(1); if (word !== 'stay') parentPort.postMessage({ result: word }); }";
  writeFileSync(file, `const { parentPort } = require('node:worker_threads');\nparentPort.on('message', ${echo});`);
  const thread = createThread<{ word: string }>(file);
  const order: string[] = [];
  const ask = (who: string, word: string, place = 'here') =>
    askedBy(who, () => thread.ask<string>({ word }), who, place).then(
      answer => order.push(answer),
      () => order.push('lost'),
    );
  const many = ['a1', 'a2', 'die', 'a4', 'a5'].map(word => ask('ada', word));
  await Promise.all([...many, ask('bo', 'b1'), ask('cy', 'c1'), ask('bo', 'b2')]);
  expect(order).toEqual(['a1', 'b1', 'c1', 'a2', 'b2', 'lost', 'a4', 'a5']);

  // However long those of one place take, they leave a hand free for others.
  order.length = 0;
  const left = ['stay', 'd2', 'd3'].map(word => ask(word, word));
  await Promise.all([ask('e', 'e', 'there'), ask('f', 'f', 'elsewhere')]);
  expect(order).toEqual(['e', 'f']);
  await thread.close();
  await Promise.all(left);
});

it('makes somebody with an account wait for no guests, at however many places, and does the work of all', async () => {
  const file = join(mkdtempSync(join(tmpdir(), 'thread-')), 'guests.cjs');
  const echo = "({ ms }) => setTimeout(() => parentPort.postMessage({ result: 'done' }), ms)";
  writeFileSync(file, `const { parentPort } = require('node:worker_threads');\nparentPort.on('message', ${echo});`);
  const thread = createThread<{ ms: number }>(file, undefined, { threads: 2 });
  const order: string[] = [];
  const ask = (who: string, crowd?: string) =>
    askedBy(who, () => thread.ask({ ms: 100 }), who, who, crowd).then(() => order.push(who));
  const guests = Array.from({ length: 20 }, (_, n) => ask(`guest ${n}`, GUESTS));
  await ask('ada');
  await ask('ada');
  expect(order.length).toBeLessThan(12);
  await Promise.all(guests);
  expect(order).toHaveLength(22);
  await thread.close();
});

it('has somebody who waits never wait for what others have hung up on', async () => {
  const file = join(mkdtempSync(join(tmpdir(), 'thread-')), 'left.cjs');
  const echo = "({ ms }) => setTimeout(() => parentPort.postMessage({ result: 'done' }), ms)";
  writeFileSync(file, `const { parentPort } = require('node:worker_threads');\nparentPort.on('message', ${echo});`);
  const thread = createThread<{ ms: number }>(file, undefined, { threads: 2 });
  const ask = (who: string, place: string, ms: number, destroyed: boolean) =>
    askedBy(who, () => thread.ask({ ms }), who, place, place, { destroyed, writableFinished: false });
  const places = ['here', 'here', 'there', 'elsewhere'];
  const left = places.map((place, n) => ask(`left ${n}`, place, 60_000, true).catch(() => 'ended'));
  for (const place of places) expect(await ask('ada', place, 10, false)).toBe('done');
  await thread.close();
  expect(await Promise.all(left)).toEqual(Array(4).fill('ended'));
});

it('ends while an answer is on its way', async () => {
  const file = join(mkdtempSync(join(tmpdir(), 'thread-')), 'late.cjs');
  const echo = "() => parentPort.postMessage({ result: 'done' })";
  writeFileSync(file, `const { parentPort } = require('node:worker_threads');\nparentPort.on('message', ${echo});`);
  const thread = createThread(file);
  expect(await thread.ask({})).toBe('done');
  const late = thread.ask({}).catch(() => 'ended');
  // It is there by then, and nobody has looked.
  Atomics.wait(new Int32Array(new SharedArrayBuffer(4)), 0, 0, 500);
  await thread.close();
  expect(await late).toBe('ended');
});

it('lets a thread finish what it was given before it was ready', async () => {
  const file = join(mkdtempSync(join(tmpdir(), 'thread-')), 'slow.cjs');
  const slow = "() => setTimeout(() => parentPort.postMessage({ result: 'done' }), 500)";
  const ready = 'parentPort.postMessage({ isReady: true });';
  writeFileSync(
    file,
    `const { parentPort } = require('node:worker_threads');\n${ready}\nparentPort.on('message', ${slow});`,
  );
  const thread = createThread(file, undefined, { idle: 100 });
  expect(await thread.ask({})).toBe('done');
  await thread.close();
});

it('keeps one of several threads free for what is short', async () => {
  const file = join(mkdtempSync(join(tmpdir(), 'thread-')), 'stay.cjs');
  const echo = "({ work }) => { if (work === 1) parentPort.postMessage({ result: 'done' }); }";
  writeFileSync(file, `const { parentPort } = require('node:worker_threads');\nparentPort.on('message', ${echo});`);
  const thread = createThread<{ work: number }>(file, undefined, { threads: 2, workOf: ({ work }) => work });
  const ask = (who: string, work: number) => askedBy(who, () => thread.ask<string>({ work }), who, 'here');
  const long = ['ada', 'bo', 'cy'].map(who => ask(who, 60).catch(() => 'ended'));
  expect(await ask('dee', 1)).toBe('done');
  await thread.close();
  expect(await Promise.all(long)).toEqual(['ended', 'ended', 'ended']);
});

it('makes somebody who wants little wait for no places that want much, of whatever kind', async () => {
  const file = join(mkdtempSync(join(tmpdir(), 'thread-')), 'much.cjs');
  const echo = "({ stays }) => { if (!stays) parentPort.postMessage({ result: 'done' }); }";
  writeFileSync(file, `const { parentPort } = require('node:worker_threads');\nparentPort.on('message', ${echo});`);
  const shared = createProcessors(2, 3);
  const [songs, films] = [1, 2].map(() =>
    createThread<{ stays: boolean }>(file, undefined, { threads: 2, shared, isShort: false }),
  );
  const ask = (kind: typeof songs, who: string, stays = false) =>
    askedBy(who, () => kind!.ask<string>({ stays }), who, who);
  const many = Array.from({ length: 100 }, (_, n) => ask([songs, films][n % 2], `${n % 5}`, true).catch(() => 'ended'));
  // However often they come back.
  for (const who of ['ada', 'bo', 'ada', GUESTS, 'bo'])
    expect(await Promise.all([songs, songs, films].map(kind => ask(kind, who)))).toEqual(['done', 'done', 'done']);
  await Promise.all([songs, films].map(one => one!.close()));
  expect(new Set(await Promise.all(many))).toEqual(new Set(['ended']));
});

(process.platform === 'linux' ? it : it.skip)(
  'has one thread leave the processors to others, and none but that',
  async () => {
    const file = join(mkdtempSync(join(tmpdir(), 'thread-')), 'modest.cjs');
    writeFileSync(
      file,
      `const { parentPort } = require('node:worker_threads');
    parentPort.postMessage(require(${JSON.stringify(join(__dirname, 'task.cjs'))}));
    parentPort.on('message', () => parentPort.postMessage({ priority: require('node:os').getPriority() }));`,
    );
    const hands = threadOf(file, undefined);
    const told = () => new Promise<{ priority?: number }>(resolve => hands.on('message', resolve));
    await told();
    const before = os.getPriority();
    hands.giveWay!();
    const answer = told();
    hands.postMessage({});
    expect([(await answer).priority, os.getPriority()]).toEqual([os.constants.priority.PRIORITY_LOW, before]);
    await hands.terminate();
  },
);

it('leaves processors to others, however many kinds of work one place orders', async () => {
  const file = join(mkdtempSync(join(tmpdir(), 'thread-')), 'film.cjs');
  const echo = "({ ms }) => setTimeout(() => parentPort.postMessage({ result: 'done' }), ms)";
  writeFileSync(file, `const { parentPort } = require('node:worker_threads');\nparentPort.on('message', ${echo});`);
  const shared = createProcessors(2);
  const [songs, films, pictures] = [1, 2, 3].map(() =>
    createThread<{ ms: number }>(file, undefined, { shared, isShort: false }),
  );
  let busy = 0;
  let most = 0;
  const begun: unknown[] = [];
  const take = shared.take;
  shared.take = (place, goOn) => {
    most = Math.max(most, ++busy);
    begun.push(goOn);
    const giveBack = take(place, goOn);
    return () => {
      busy--;
      giveBack();
    };
  };
  const ask = (kind: typeof songs, who: string, place = 'here') =>
    askedBy(who, () => kind!.ask({ ms: 50 }), who, place);
  await Promise.all(['ada', 'bo', 'cy'].flatMap(who => [songs, films, pictures].map(kind => ask(kind, who))));
  expect(most).toBe(2);
  // None of them waits for the end of all others.
  expect(new Set(begun.slice(0, 3)).size).toBe(3);

  const left = [songs, films].map(kind => askedBy('ada', () => kind!.ask({ ms: 60_000 }), 'ada', 'here'));
  expect(await ask(pictures, 'dee', 'there')).toBe('done');
  for (const one of left) one.catch(() => {});
  await Promise.all([songs, films, pictures].map(one => one!.close()));
  expect([busy, shared.hasRoom('here')]).toEqual([0, true]);
});

/** Threads that tell that they have begun, and answer nothing. */
function silent() {
  const folder = mkdtempSync(join(tmpdir(), 'thread-'));
  const file = join(folder, 'silent.cjs');
  writeFileSync(
    file,
    `const { threadId, parentPort } = require('node:worker_threads');
    require('node:fs').writeFileSync(\`\${__dirname}/begun-\${threadId}\`, '');
    parentPort.on('message', () => {});`,
  );
  return { file, begun: () => readdirSync(folder).filter(name => name.startsWith('begun')).length };
}

it('has another thread ready for others when one was given up', async () => {
  const { file, begun } = silent();
  const thread = createThread(file, undefined, { patience: 300 });
  thread.wake();
  while (begun() < 2) await new Promise(resolve => setTimeout(resolve, 10));
  await expect(thread.ask({})).rejects.toThrow('given up');
  while (begun() < 3) await new Promise(resolve => setTimeout(resolve, 10));
  await thread.close();
});

it('has a thread ready for whoever comes from elsewhere, as soon as people at one place wait', async () => {
  const { file, begun } = silent();
  const thread = createThread(file, undefined, { threads: 2 });
  const left = ['ada', 'bo', 'cy'].map(who => askedBy(who, () => thread.ask({}), who, 'here').catch(() => 'ended'));
  while (begun() < 3) await new Promise(resolve => setTimeout(resolve, 10));
  await thread.close();
  expect(await Promise.all(left)).toEqual(['ended', 'ended', 'ended']);
});

it('gives back threads that nobody needs, and begins those anew that stay', async () => {
  const file = join(mkdtempSync(join(tmpdir(), 'thread-')), 'who.cjs');
  writeFileSync(
    file,
    `const { threadId, parentPort } = require('node:worker_threads');
    parentPort.on('message', ({ ms }) => setTimeout(() => {
      parentPort.postMessage({ result: threadId });
      if (!ms) parentPort.postMessage({ isFull: true });
    }, ms));`,
  );
  const thread = createThread<{ ms: number }>(file, undefined, { threads: 2, kept: 1, idle: 1500 });
  const both = () =>
    Promise.all(['ada', 'bo'].map(who => askedBy(who, () => thread.ask<number>({ ms: 50 }), who, who)));
  const pause = (ms: number) => new Promise(resolve => setTimeout(resolve, ms));
  const first = await both();
  await pause(50);
  // Whoever comes soon finds them there.
  expect(new Set([...first, ...(await both())]).size).toBe(2);
  await pause(3500);
  const next = await both();
  // One was there already, the other came with them.
  expect([Math.min(...next) > Math.max(...first), Math.max(...next) - Math.max(...first)]).toEqual([true, 2]);

  // Who remembers too much is not asked again.
  const full = await thread.ask<number>({ ms: 0 });
  await pause(100);
  expect(await both()).not.toContain(full);
  await thread.close();
});

it('waits longer for a work where the whole machine has too much to do', async () => {
  const file = join(mkdtempSync(join(tmpdir(), 'thread-')), 'busy.cjs');
  const echo = '() => setTimeout(() => parentPort.postMessage({ result: "done" }), 1200)';
  writeFileSync(file, `const { parentPort } = require('node:worker_threads');\nparentPort.on('message', ${echo});`);
  const load = jest.spyOn(os, 'loadavg');
  const thread = createThread(file, undefined, { patience: 400 });
  load.mockReturnValue([0, 0, 0]);
  await expect(thread.ask({})).rejects.toThrow('given up');
  load.mockReturnValue([20 * os.availableParallelism(), 0, 0]);
  await expect(thread.ask({})).resolves.toBe('done');
  load.mockRestore();
  await thread.close();
});

const reception = {
  senderOf: async () => ({ who: '', line: '' }),
  admit: async () => ({ user: null, signIn: null }),
  together: work => work(),
  nameOf: () => '',
  lineOf: () => '',
  crowdOf: () => '',
  shownTo: (_caller, answer) => answer,
  withAddresses: (_request, text) => text,
  settled: async () => {},
} satisfies Reception;

it.each([
  ['calls one of them has sent', () => 'ada'],
  ['somebody is at one place', (n: number) => `guest ${n}`],
])('answers people by turns, however many %s', async (_how, name) => {
  const app = fastify();
  const senders = [...Array.from({ length: 50 }, (_, n) => name(n)), 'bo', 'cy', 'bo'];
  // Whoever has taken the least time comes first, and a busy machine adds to anybody's.
  let now = 0;
  const clock = jest.spyOn(performance, 'now').mockImplementation(() => ++now);
  const order: unknown[] = [];
  const calls = area(({ get }) => get('work', ({ request }) => void order.push(request.headers.authorization)));
  let missing = senders.length;
  let open = () => {};
  const areAllHere = new Promise<void>(resolve => {
    open = resolve;
  });
  const senderOf: Reception['senderOf'] = async ({ headers }) => {
    missing -= 1;
    if (!missing) open();
    await areAllHere;
    const who = headers.authorization!;
    return { who, line: who.startsWith('guest') ? 'school' : who };
  };
  registerArea(app, {} as Server, { ...reception, senderOf }, calls);
  const url = await app.listen({ port: 0, host: '127.0.0.1' });
  await Promise.all(senders.map(authorization => fetch(`${url}/api/work`, { headers: { authorization } })));
  await app.close();
  clock.mockRestore();
  expect(order).toHaveLength(senders.length);
  expect(order.lastIndexOf('bo')).toBeLessThan(8);
});

it('goes through large calls one after another, and nobody waits for all of another', async () => {
  const app = fastify();
  const largeTurn = createLargeTurns(app, async ({ headers: { authorization = '' } }) => ({
    who: authorization,
    line: authorization,
  }));
  const order: string[] = [];
  let busy = 0;
  let most = 0;
  app.post('/', async request => {
    await largeTurn(request);
    most = Math.max(most, ++busy);
    order.push(request.headers.authorization!);
    await sleep(20);
    busy--;
    return {};
  });
  const url = await app.listen({ port: 0, host: '127.0.0.1' });
  const send = (authorization: string) => fetch(url, { method: 'POST', headers: { authorization } });
  const many = Array.from({ length: 10 }, () => send('ada'));
  await many[0];
  await send('bo');
  expect(order.length).toBeLessThan(6);
  await Promise.all(many);
  await app.close();
  expect(most).toBe(1);
});

it('goes on with the next large call while one is answered slowly', async () => {
  const app = fastify();
  const largeTurn = createLargeTurns(app, async () => ({ who: 'ada', line: 'ada' }));
  let missing = 10;
  let goOn = () => {};
  const areAllHeard = new Promise<void>(resolve => {
    goOn = resolve;
  });
  app.post('/', async request => {
    await largeTurn(request);
    missing -= 1;
    if (!missing) goOn();
    await areAllHeard;
    return {};
  });
  const url = await app.listen({ port: 0, host: '127.0.0.1' });
  const before = performance.now();
  await Promise.all(Array.from({ length: missing }, () => fetch(url, { method: 'POST' })));
  expect(performance.now() - before).toBeLessThan(5000);
  await app.close();
});

it('hears no large call whose sender has hung up while others were heard', async () => {
  const app = fastify();
  const largeTurn = createLargeTurns(app, async () => ({ who: 'ada', line: 'ada' }));
  const heard: string[] = [];
  const leaving = new AbortController();
  app.post('/:name', async () => ({}));
  app.addHook('preHandler', async (request, { raw }) => {
    const { name } = request.params as { name: string };
    const left = new Promise(resolve => raw.once('close', resolve));
    const turn = largeTurn(request);
    if (name === 'second') {
      leaving.abort();
      await left;
    }
    await turn;
    heard.push(name);
    await sleep(100);
  });
  const url = await app.listen({ port: 0, host: '127.0.0.1' });
  const first = fetch(`${url}/first`, { method: 'POST' });
  await sleep(50);
  await expect(fetch(`${url}/second`, { method: 'POST', signal: leaving.signal })).rejects.toThrow();
  await first;
  await fetch(`${url}/third`, { method: 'POST' });
  await app.close();
  expect(heard).toEqual(['first', 'third']);
});

it('ends the larger of what one place has half sent, and what does not move; who is only slow gets through', async () => {
  const app = fastify();
  boundArriving(app, { most: 1000, silence: 600 });
  app.post('/', async ({ body }) => body);
  app.post('/short', { bodyLimit: 400 }, async ({ body }) => body);
  const { port } = new URL(await app.listen({ port: 0, host: '127.0.0.1' }));
  const ended: string[] = [];
  const begin = (name: string, length: number, path = '/') => {
    const line = connect(Number(port), '127.0.0.1');
    line.write(`POST ${path} HTTP/1.1\r\nHost: a\r\nContent-Type: text/plain\r\nContent-Length: ${length}\r\n\r\n`);
    line.on('close', () => ended.push(name)).on('error', () => {});
    return line;
  };
  const slow = begin('slow', 16);
  const answered = once(slow, 'data');
  // What is only announced holds nobody up.
  begin('announced', 5000);
  begin('large', 600).write('a'.repeat(590));
  await sleep(50);
  begin('silent', 500).write('a'.repeat(490));
  for (let part = 0; part < 8; part++) {
    await sleep(150);
    slow.write('ab');
    if (part === 1) expect(ended).toEqual(['large']);
  }
  expect(String(await answered)).toMatch(/^HTTP\/1.1 200 OK.*abababababababab$/s);
  // The others fell silent in the same moment, if the machine was busy.
  const [first, ...others] = ended;
  expect([first, ...others.sort()]).toEqual(['large', 'announced', 'silent']);
  slow.destroy();

  // What was refused for its length is no longer on its way.
  const refused = [begin('long', 500, '/short'), begin('longer', 600, '/short')];
  await Promise.all(refused.map(line => once(line, 'data')));
  const quick = begin('quick', 900);
  quick.write('a'.repeat(900));
  expect(String(await once(quick, 'data'))).toMatch(/^HTTP\/1.1 200 OK/);
  for (const line of [...refused, quick]) line.destroy();
  await app.close();
});

it('ends what many places have half sent and hardly go on with, and lets a large one through that goes on', async () => {
  const app = fastify();
  boundArriving(app, { mostInAll: 500_000, silence: 60_000 });
  app.post('/', async ({ body }) => String(body).length);
  const { port } = new URL(await app.listen({ port: 0, host: '127.0.0.1' }));
  const begin = (localAddress: string, length: number) => {
    const line = connect({ port: Number(port), host: '127.0.0.1', localAddress });
    line.write(`POST / HTTP/1.1\r\nHost: a\r\nContent-Type: text/plain\r\nContent-Length: ${length}\r\n\r\n`);
    return line.on('error', () => {});
  };
  const halves = Array.from({ length: 20 }, (_, n) => begin(`127.0.1.${n + 1}`, 100_000));
  for (const line of halves) line.write('a'.repeat(50_000));
  const trickle = setInterval(() => {
    for (const line of halves) if (!line.destroyed) line.write('a');
  }, 50);
  const large = begin('127.0.0.2', 200_000);
  const answered = once(large, 'data');
  for (let part = 0; part < 20; part++) {
    large.write('a'.repeat(10_000));
    await sleep(60);
  }
  expect(String(await answered)).toMatch(/^HTTP\/1.1 200 OK/);
  clearInterval(trickle);
  const left = halves.filter(line => !line.destroyed).length;
  expect([left > 0, left <= 10]).toEqual([true, true]);
  for (const line of [...halves, large]) line.destroy();
  await app.close();
});

it('ends an old line of a place that has too many', async () => {
  const app = fastify();
  boundLines(app.server, { most: 2 });
  app.get('/', async () => 'here');
  const { port } = new URL(await app.listen({ port: 0, host: '127.0.0.1' }));
  const open = async (localAddress: string) => {
    const line = connect({ port: Number(port), host: '127.0.0.1', localAddress });
    await once(line, 'connect');
    return line;
  };
  const own = await open('127.0.0.2');
  const others = [await open('127.0.0.3'), await open('127.0.0.3')];
  const ended = once(others[0]!, 'close');
  others.push(await open('127.0.0.3'));
  await ended;
  expect([own, ...others].map(line => line.destroyed)).toEqual([false, true, false, false]);

  // One that asks without end ends, and nobody beside it.
  const one = 'GET / HTTP/1.1\r\nHost: a\r\n\r\n';
  const answerTo = async (line: Socket, text = one) => {
    const answered = once(line, 'data');
    line.write(text);
    return String(await Promise.race([answered, once(line, 'close')]));
  };
  const last = others.at(-1)!;
  expect(await answerTo(last)).toMatch(/here$/);
  const cut = once(last, 'close');
  last.write(one.repeat(50));
  await cut;
  others.push(await open('127.0.0.3'));
  for (const line of [own, others[1]!, others.at(-1)!]) expect(await answerTo(line)).toMatch(/here$/);
  for (const line of [own, ...others]) line.destroy();
  await app.close();
});

it('ends a body that comes letter by letter, and reads no other in pieces from there', async () => {
  const app = fastify();
  boundLines(app.server);
  app.post('/', async ({ body }) => `${String(body).length} letters`);
  const { port } = new URL(await app.listen({ port: 0, host: '127.0.0.1' }));
  const send = async (localAddress: string, length: string, body: string) => {
    const line = connect({ port: Number(port), host: '127.0.0.1', localAddress });
    line
      .on('error', () => {})
      .write(`POST / HTTP/1.1\r\nHost: a\r\nContent-Type: text/plain\r\n${length}\r\n\r\n${body}`);
    const [answer] = await Promise.race([once(line, 'data'), once(line, 'close')]);
    line.destroy();
    return answer ? String(answer).split('\n').at(-1) : 'ended';
  };
  const inPieces = (place: string, count: number, size: number) => {
    const piece = `${size.toString(16)}\r\n${'a'.repeat(size)}\r\n`;
    return send(place, 'Transfer-Encoding: chunked', `${piece.repeat(count)}0\r\n\r\n`);
  };
  expect(await inPieces('127.0.0.2', 150, 1)).toBe('150 letters');
  expect(await inPieces('127.0.0.2', 1000, 200)).toBe('200000 letters');
  expect(await inPieces('127.0.0.2', 1000, 1)).toBe('ended');
  expect(await inPieces('127.0.0.2', 1, 200)).toBe('ended');
  expect(await inPieces('127.0.0.3', 1, 200)).toBe('200 letters');
  expect(await send('127.0.0.2', 'Content-Length: 3', 'aaa')).toBe('3 letters');
  await app.close();
});

it('has files left for others, however many places somebody opens lines from and reads nothing', async () => {
  const app = fastify();
  boundLines(app.server, { most: 3, mostInAll: 6 });
  app.get('/', async () => 'here');
  const { port } = new URL(await app.listen({ port: 0, host: '127.0.0.1' }));
  const open = async (localAddress: string) => {
    const line = connect({ port: Number(port), host: '127.0.0.1', localAddress });
    await once(line, 'connect');
    return line;
  };
  const own = await open('127.0.0.2');
  const greedy: Socket[] = [];
  for (const place of ['127.0.0.3', '127.0.0.4', '127.0.0.5'])
    for (const _ of [1, 2, 3]) greedy.push(await open(place));
  const isLeft = () => greedy.filter(line => !line.destroyed).length;
  while (isLeft() > 5) await sleep(5);
  const next = await open('127.0.0.6');
  while (isLeft() > 4) await sleep(5);
  expect([own, next].map(line => line.destroyed)).toEqual([false, false]);
  for (const line of [own, next, ...greedy]) line.destroy();
  await app.close();
});

it('keeps nothing of a call that is refused in the end', async () => {
  const app = fastify();
  const database = new Database(null);
  const notes = new Collection<Row>(database, 'notes', 'This note');
  const calls = area(({ post }) => {
    post('kept', () => notes.add({}) && null);
    post('refused', () => {
      notes.add({});
      throw badRequest('No.');
    });
  });
  registerArea(app, {} as Server, { ...reception, together: work => database.together(work) }, calls);
  const url = await app.listen({ port: 0, host: '127.0.0.1' });
  for (const path of ['refused', 'kept']) await fetch(`${url}/api/${path}`, { method: 'POST' });
  expect(notes.size).toBe(1);
  await app.close();
});

interface NoteAnswers {
  'GET notes': { text: string }[];
  'GET notes/:noteId': { text: string };
  'POST notes/:noteId/read': { told: string };
  'DELETE notes/:noteId': null;
}

const note = { text: 'Buy salt.', isPinned: true };
// Never runs: the compiler has to take the first half and refuse the rest.
area<NoteAnswers>(({ get, post, delete: remove }) => {
  get('notes', () => [note]);
  get('notes', async () => [note]);
  get('notes', { access: 'anyone' }, () => answer({ data: [note], total: 1 }));
  post('notes/:noteId/read', ({ params }) => stream(out => out.update({ told: params.noteId })));
  remove('notes/:noteId', () => {});

  // @ts-expect-error: one note is no list.
  get('notes', () => note);
  // @ts-expect-error: a promise is looked into.
  get('notes', { access: 'anyone' }, async () => [{ text: 1 }]);
  // @ts-expect-error: so is a whole body.
  get('notes', () => answer({ data: note }));
  // @ts-expect-error: this one answers something.
  get('notes/:noteId', () => {});
  // @ts-expect-error: its frames have another member.
  post('notes/:noteId/read', () => stream(out => out.update({ text: '' })));
  // @ts-expect-error: no such path is named.
  get('note', () => note);
  // @ts-expect-error: nor such a method.
  post('notes', () => [note]);
});

describe('event streams', () => {
  const open = async (work: Parameters<typeof stream>[0], headers = {}, cutAfter?: number) => {
    const app = fastify();
    app.get('/', (request, reply) => {
      request.cutAfter = cutAfter;
      const withAddresses = (_request: unknown, text: string) => text.replace('media://', 'http://here/');
      return stream(work).answer({ pace: createPace(), withAddresses, settled: async () => {} }, request, reply);
    });
    const url = await app.listen({ port: 0, host: '127.0.0.1' });
    return { answer: await fetch(url, { headers }), close: () => app.close() };
  };

  it('carries frames, events and deltas to the end marker', async () => {
    const { answer, close } = await open(
      out => {
        out.event('start', { n: 1 });
        out.update({ content: 'a', url: 'media://a' });
        out.update({ content: 'ab', url: 'media://a' });
      },
      { 'X-Stream-Format': 'delta' },
    );
    expect(await answer.text()).toBe(
      'event: start\ndata: {"n":1}\n\ndata: {"content":"a","url":"http://here/a"}\n\ndata: {"d":1,"a":{"content":"b"}}\n\ndata: [DONE]\n\n',
    );
    await close();
  });

  it('tells a failure and ends', async () => {
    const { answer, close } = await open(() => {
      throw gate(403, 'UK_AGE_VERIFICATION_REQUIRED', 'How old are you?');
    });
    expect(await answer.text()).toBe(
      'data: {"error":true,"message":"How old are you?","data":{"data":"UK_AGE_VERIFICATION_REQUIRED"}}\n\ndata: [ERROR]\n\n',
    );
    await close();
  });

  it('knows that whoever has left before it began hears nothing', async () => {
    const app = fastify();
    const leaving = new AbortController();
    const isGone = new Promise<boolean>(resolve => {
      app.get('/', async (request, reply) => {
        const left = new Promise(left => reply.raw.on('close', left));
        leaving.abort();
        await left;
        const server = {
          pace: createPace(),
          withAddresses: (_: unknown, text: string) => text,
          settled: async () => {},
        };
        return stream(out => resolve(out.gone)).answer(server, request, reply);
      });
    });
    const url = await app.listen({ port: 0, host: '127.0.0.1' });
    await expect(fetch(url, { signal: leaving.signal })).rejects.toThrow();
    expect(await isGone).toBe(true);
    await app.close();
  });

  it('finishes its work after the connection broke', async () => {
    const finished = new Promise<string>(resolve => {
      open(
        async out => {
          for (let n = 0; n < 5; n += 1) {
            out.frame({ n });
            await out.pause(5);
          }
          resolve(out.gone ? 'alone' : 'watched');
        },
        {},
        2,
      ).then(async ({ answer, close }) => {
        await expect(answer.text()).rejects.toThrow();
        await close();
      });
    });
    expect(await finished).toBe('alone');
  });
});

it('puts what was added last first, also within one moment', () => {
  const rows = ['2026-01-02', '2026-01-01', '2026-01-02'].map((createdAt, i) => ({ _id: `${i}`, createdAt }));
  expect(newestFirst(rows).map(({ _id }) => _id)).toEqual(['2', '0', '1']);
});

it('makes no answers for a line that has hung up', async () => {
  const app = fastify();
  boundUnread(app);
  const open = new Set<Readable>();
  app.get('/', (_request, reply) => {
    const file = Readable.from(Array(64).fill(Buffer.alloc(64 * 1024)));
    open.add(file);
    file.once('close', () => open.delete(file));
    return reply.send(file);
  });
  const { port } = new URL(await app.listen({ port: 0, host: '127.0.0.1' }));
  const lines = Array.from({ length: 8 }, () => connect(Number(port), '127.0.0.1'));
  for (const line of lines) line.pause().write('GET / HTTP/1.1\r\nHost: here\r\n\r\n'.repeat(30));
  while (open.size < lines.length) await sleep(5);
  for (const line of lines) line.destroy();
  await sleep(300);
  expect(open.size).toBe(0);
  await app.close();
});
