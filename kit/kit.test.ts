/*
 * Checks the server kit through real HTTP calls, plain function calls and the type checker. Tests
 * that need a server start their own on a free local port, call it with fetch and close it at the
 * end, so they share no running state. Where the order of concurrent steps matters, promises
 * resolved from inside handlers or work set it, rather than guessed delays.
 */
import fastify from 'fastify';
import {
  type CallHandlingSteps,
  createCompleteResponseBody,
  defineApiArea,
  registerArea,
  type ServerServices,
} from './area';
import { Collection } from './collection';
import { Database } from './database';
import { answerAfterDiskWrite } from './durableAnswers';
import { badRequest, createErrorWithDialogCode } from './errors';
import { sortNewestFirst } from './lists';
import type { Row } from './row';
import { createSimulatedDelays } from './simulatedDelays';
import { createDeltaEncoder, stream } from './stream';

it('lets other tasks run between waits that end at the same time', async () => {
  const { wait, hold } = createSimulatedDelays();
  hold(true);
  let turn = 0;
  const timer = setImmediate(function next() {
    turn += 1;
    if (turn < 1000) setImmediate(next);
  });
  // Each wait notes the round of the event loop in which it went on. Two that resume in the same
  // round would read the same number, say 4, 4 and 5, and leave two values in the set.
  const all = [1, 2, 3].map(() => wait(0).then(() => turn));
  hold(false);
  expect(new Set(await Promise.all(all)).size).toBe(3);
  clearImmediate(timer);
});

it('responds to a write only after it is on disk, without delaying other requests', async () => {
  const app = fastify();
  let kept = () => {};
  const until = new Promise<void>(done => {
    kept = done;
  });
  // A growing age tells of a write, and settled stays pending until kept() is called, so the test
  // decides when the disk is done.
  const disk = { age: 0, settled: () => until };
  answerAfterDiskWrite(app, disk);
  app.get('/read', async () => 'read');
  const written = new Promise<void>(done => {
    app.get('/write', async () => {
      disk.age += 1;
      // Resolves while the handler still runs, so /read is sent after the write was made but
      // before it may be answered.
      done();
      return 'written';
    });
  });
  const answered: string[] = [];
  const at = await app.listen({ port: 0, host: '127.0.0.1' });
  const request = async (path: string) => answered.push(await (await fetch(at + path)).text());
  const writing = request('/write');
  await written;
  await request('/read');
  expect(answered).toEqual(['read']);
  kept();
  await writing;
  expect(answered).toEqual(['read', 'written']);
  await app.close();
});

it('sends only the changed parts of a growing record', () => {
  const change = createDeltaEncoder();
  const calls = [{ name: 'roll' }];
  const states = [
    { _id: '1', content: 'The door', toolCalls: [], cost: 1 },
    { _id: '1', content: 'The door opens', toolCalls: [], cost: 1 },
    { _id: '1', content: 'The door opens', toolCalls: calls, cost: 2 },
    { _id: '1', content: 'The door opens', toolCalls: calls, cost: 2 },
    { _id: '1', content: 'A door', toolCalls: calls, cost: 2 },
    { _id: '1', content: 'A door' },
  ];
  // The first record goes out whole. After that, a holds text to append and s holds members to
  // set: "The door" to "The door opens" appends " opens", while "A door" doesn't continue the old
  // text and is set anew. Equal states give null, and a record that has lost members is sent whole
  // again.
  expect(states.map(change)).toEqual([
    states[0],
    { d: 1, a: { content: ' opens' } },
    { d: 1, s: { toolCalls: calls, cost: 2 } },
    null,
    { d: 1, s: { content: 'A door' } },
    states[5],
  ]);
});

/**
 * Steps that add nothing of their own. The rollback test replaces together with the database's,
 * which is what undoes the changes of failed work.
 */
const reception = {
  admit: async () => ({ user: null, signIn: null }),
  together: work => work(),
  idOf: () => '',
  shownTo: (_caller, answer) => answer,
  withAddresses: (_request, text) => text,
  settled: async () => {},
} satisfies CallHandlingSteps;

it('rolls back the changes of a request that is refused', async () => {
  const app = fastify();
  const database = new Database(null);
  const notes = new Collection<Row>(database, 'notes', 'This note');
  const calls = defineApiArea(({ post }) => {
    post('kept', () => notes.add({}) && null);
    post('refused', () => {
      notes.add({});
      throw badRequest('No.');
    });
  });
  registerArea(app, {} as ServerServices, { ...reception, together: work => database.together(work) }, calls);
  const url = await app.listen({ port: 0, host: '127.0.0.1' });
  // Both requests add a note, so a size of 2 would mean that the refused one's stayed, and 0 that
  // the kept one's was lost.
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

/**
 * Has a member more than NoteAnswers names. That is accepted because it comes from a variable: in
 * a literal written in place, TypeScript would reject it.
 */
const note = { text: 'Buy salt.', isPinned: true };
// Never runs: the type check must accept the first half and reject the rest.
defineApiArea<NoteAnswers>(({ get, post, delete: remove }) => {
  // An answer may be a value, a promise, a whole body or a stream, and nothing at all where null
  // is declared.
  get('notes', () => [note]);
  get('notes', async () => [note]);
  get('notes', { access: 'anyone' }, () => createCompleteResponseBody({ data: [note], total: 1 }));
  post('notes/:noteId/read', ({ params }) => stream(out => out.update({ told: params.noteId })));
  remove('notes/:noteId', () => {});

  // @ts-expect-error: one note is no list.
  get('notes', () => note);
  // @ts-expect-error: a promise is looked into.
  get('notes', { access: 'anyone' }, async () => [{ text: 1 }]);
  // @ts-expect-error: so is a whole body.
  get('notes', () => createCompleteResponseBody({ data: note }));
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
  // Resolves once the headers are there, while the body may still be coming. The caller has to
  // read the body and then call close.
  const open = async (work: Parameters<typeof stream>[0], headers = {}, cutAfter?: number) => {
    const app = fastify();
    app.get('/', (request, reply) => {
      request.cutAfter = cutAfter;
      const withAddresses = (_request: unknown, text: string) => text.replace('media://', 'http://here/');
      return stream(work).answer(
        { pace: createSimulatedDelays(), withAddresses, settled: async () => {} },
        request,
        reply,
      );
    });
    const url = await app.listen({ port: 0, host: '127.0.0.1' });
    return { answer: await fetch(url, { headers }), close: () => app.close() };
  };

  it('sends events, records and deltas, followed by an end marker', async () => {
    const { answer, close } = await open(
      out => {
        out.event('start', { n: 1 });
        out.update({ content: 'a', url: 'media://a' });
        out.update({ content: 'ab', url: 'media://a' });
      },
      { 'X-Stream-Format': 'delta' },
    );
    // The second update sends just the added "b": its url is unchanged and so left out.
    expect(await answer.text()).toBe(
      'event: start\ndata: {"n":1}\n\ndata: {"content":"a","url":"http://here/a"}\n\ndata: {"d":1,"a":{"content":"b"}}\n\ndata: [DONE]\n\n',
    );
    await close();
  });

  it('sends an error and ends the stream when the work fails', async () => {
    const { answer, close } = await open(() => {
      throw createErrorWithDialogCode(403, 'UK_AGE_VERIFICATION_REQUIRED', 'How old are you?');
    });
    expect(await answer.text()).toBe(
      'data: {"error":true,"message":"How old are you?","data":{"data":"UK_AGE_VERIFICATION_REQUIRED"}}\n\ndata: [ERROR]\n\n',
    );
    await close();
  });

  it('detects that a client has disconnected before the work began', async () => {
    const app = fastify();
    const leaving = new AbortController();
    const isGone = new Promise<boolean>(resolve => {
      app.get('/', async (request, reply) => {
        // Listens before aborting, so the close can't be missed, and waits for it, so the stream
        // starts on a connection already known to be gone.
        const left = new Promise(left => reply.raw.on('close', left));
        leaving.abort();
        await left;
        const server = {
          pace: createSimulatedDelays(),
          withAddresses: (_: unknown, text: string) => text,
          settled: async () => {},
        };
        return stream(out => resolve(out.gone)).answer(server, request, reply);
      });
    });
    const url = await app.listen({ port: 0, host: '127.0.0.1' });
    await expect(fetch(url, { signal: leaving.signal })).rejects.toThrow();
    // The work has to run even though nobody listens, as it is what resolves this promise.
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
          // Reached after all five frames, though the connection is cut after 2: a broken
          // connection must not end the loop.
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

it('sorts the newest records first, also if their timestamps are equal', () => {
  const rows = ['2026-01-02', '2026-01-01', '2026-01-02'].map((createdAt, i) => ({ _id: `${i}`, createdAt }));
  // Reversing gives 2, 1, 0; the stable sort then moves 1 to the end for its older date and leaves
  // 2 before 0.
  expect(sortNewestFirst(rows).map(({ _id }) => _id)).toEqual(['2', '0', '1']);
});
