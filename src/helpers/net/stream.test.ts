/*
 * Tests the life of a stream request without a network: `setUp` passes in a fake `open` whose
 * connections the tests feed by hand, and fake timers stand in for the idle timeout. Everything
 * the handlers receive goes into one `log`, so its order and length show what was delivered and
 * that a stream ends once. A test starts the handle, sends events through `latest` or `data`, and
 * compares the log.
 */
import type { StreamOptions } from './apiTypes';
import type { EventSourceEvent, EventSourceRequest } from './eventSource';
import { createStreamRequestFunction } from './stream';
import type { RequiredUserCheckHandlers } from './userChecks';

beforeEach(() => {
  jest.useFakeTimers();
  for (const level of ['error', 'warn'] as const) jest.spyOn(console, level).mockImplementation(() => {});
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

/**
 * Advancing by 0 ms fires no later timer but lets pending promise callbacks run, such as the
 * restart after a dialog.
 */
const flush = () => jest.advanceTimersByTimeAsync(0);

function setUp(options?: StreamOptions, onFrame?: (frame: unknown) => void) {
  const log: unknown[] = [];
  const connections: { request: EventSourceRequest; send: (event: EventSourceEvent) => void; open: boolean }[] = [];
  const gates: RequiredUserCheckHandlers = { human: null, age: null };
  const stream = createStreamRequestFunction({
    gates,
    addressOf: path => `/api/${path}`,
    prepare: async () => ({ 'X-Device-Id': 'device' }),
    open: (request, send) => {
      const connection = { request, send, open: true };
      connections.push(connection);
      // Closing only clears the flag. `send` keeps working, so tests can deliver late events on a
      // closed connection.
      return () => {
        connection.open = false;
      };
    },
  });
  const handle = stream(
    'chats/1/stream',
    {
      // Logs before calling the hook, so a frame whose handler throws is still recorded.
      onFrame(frame, text) {
        log.push([frame, text]);
        onFrame?.(frame);
      },
      onEvent: (name, data) => log.push([name, data]),
      onEnd: end => log.push(end),
    },
    options,
  );
  const latest = () => connections[connections.length - 1]!;
  const data = (value: unknown) =>
    latest().send({ type: 'message', data: typeof value === 'string' ? value : JSON.stringify(value) });
  // Registers a dialog. `pass` and `refuse` do nothing until the stream has asked, when they are
  // replaced by the functions that settle the new promise; read them from the returned object at
  // that point.
  const mount = (name: keyof RequiredUserCheckHandlers) => {
    const answer = { pass: () => {}, refuse: () => {}, asked: 0 };
    gates[name] = () => {
      answer.asked++;
      return new Promise<void>((resolve, reject) => Object.assign(answer, { pass: resolve, refuse: reject }));
    };
    return answer;
  };
  return { handle, log, connections, latest, data, mount };
}

it('appends the text of plain frames and passes on named events', async () => {
  const { handle, log, latest, data } = setUp({ body: { text: 'Hi' } });
  await handle.start();
  expect(latest().request).toEqual({
    url: '/api/chats/1/stream',
    method: 'POST',
    headers: { 'Content-Type': 'application/json', 'X-Device-Id': 'device' },
    body: '{"text":"Hi"}',
  });
  data({ content: 'Once ' });
  // The ping only keeps the stream alive, and the unknown name is ignored, so neither is in the
  // expected log.
  latest().send({ type: 'ping' });
  latest().send({ type: 'unheard of', data: '1' });
  latest().send({ type: 'usage', data: '{"cost":2}' });
  data({ content: 'upon' });
  data('[DONE]');
  // Arrives after the end marker and must change neither the log nor the final text.
  data({ content: ' a time' });
  expect(log).toEqual([
    [{ content: 'Once ' }, 'Once '],
    ['usage', { cost: 2 }],
    [{ content: 'upon' }, 'Once upon'],
    { how: 'done', text: 'Once upon' },
  ]);
  expect([handle.isActive(), latest().open]).toEqual([false, false]);
});

it('merges delta frames into new objects without changing frames already delivered', async () => {
  const { handle, log, latest, data } = setUp({ streamFormat: 'delta' });
  await handle.start();
  expect(latest().request.headers['X-Stream-Format']).toBe('delta');
  data({ d: 1, a: { content: 'First' } });
  data({ content: 'Full', toolCalls: [1], cost: 3 });
  // `a` appends to strings, so "Full" becomes "Full stop", while the number 3 is replaced by "x".
  // `s` sets values and wins over `a` for the key `both`.
  data({ d: 1, a: { content: ' stop', cost: 'x', both: 'a' }, s: { toolCalls: [2, 3], both: 's' } });
  // With `d` other than 1 this isn't a delta. It replaces the whole frame, and without a `content`
  // of its own the text is empty again.
  data({ d: 2, a: { content: 'no delta' } });
  data('[DONE]');
  // The log holds references to the delivered frames, so a merge that changed an earlier object
  // would show up here.
  expect(log).toEqual([
    [{ content: 'First' }, 'First'],
    [{ content: 'Full', toolCalls: [1], cost: 3 }, 'Full'],
    [{ content: 'Full stop', toolCalls: [2, 3], cost: 'x', both: 's' }, 'Full stop'],
    [{ d: 2, a: { content: 'no delta' } }, ''],
    { how: 'done', text: '' },
  ]);
});

const failed = (error: object) => ({ how: 'failed', error });

// Each row ends the stream in a different way and gives the single entry expected in the log.
it.each<[string, (stream: ReturnType<typeof setUp>) => unknown, object]>([
  ['an error marker', ({ data }) => data('[ERROR]'), failed({})],
  ['its caller', ({ handle }) => handle.stop(), { how: 'stopped' }],
  [
    'a frame with an error',
    ({ data }) => data({ error: true, message: 'Busy' }),
    failed({ error: true, message: 'Busy' }),
  ],
  [
    'an error event from the server',
    ({ latest }) => latest().send({ type: 'error', data: '{"message":"Busy"}' }),
    failed({ message: 'Busy' }),
  ],
  [
    'a lost connection',
    ({ latest }) => latest().send({ type: 'error', message: 'Network Error' }),
    failed({ type: 'error', message: 'Network Error' }),
  ],
  [
    '60 seconds without an event',
    () => jest.advanceTimersByTime(60_000),
    failed(expect.objectContaining({ code: 'ERR_NETWORK' })),
  ],
  ['a frame that is cut off', ({ data }) => data('{"cont'), failed(expect.any(SyntaxError))],
])('ends only once when ended by %s', async (_name, finish, told) => {
  const stream = setUp();
  await stream.handle.start();
  // Two waits of 59 seconds stay below the limit only because the ping, and then the open event,
  // restart the 60 seconds. In the timeout row, exactly 60 more seconds then end the stream.
  jest.advanceTimersByTime(59_000);
  stream.latest().send({ type: 'ping' });
  jest.advanceTimersByTime(59_000);
  stream.latest().send({ type: 'open' });
  expect(stream.log).toEqual([]);
  finish(stream);
  // Neither another stop nor a leftover timer may report a second end.
  stream.handle.stop();
  jest.advanceTimersByTime(120_000);
  expect(stream.log).toEqual([told]);
  expect(stream.latest().open).toBe(false);
});

it('ends with an error when its frame handler throws', async () => {
  const fault = new Error('Not that');
  const { handle, log, data } = setUp({}, () => {
    throw fault;
  });
  await handle.start();
  data({ content: 'On' });
  data({ content: 'and on' });
  expect([log, handle.isActive()]).toEqual([[[{ content: 'On' }, 'On'], failed(fault)], false]);
});

it('ignores a connection that was stopped or replaced', async () => {
  const { handle, log, connections, data } = setUp();
  // Not awaited, so the stop arrives while the headers are still being prepared and no connection
  // may be opened.
  void handle.start();
  handle.stop();
  await flush();
  expect([connections.length, log]).toEqual([0, [{ how: 'stopped' }]]);

  await handle.start();
  data({ content: 'old' });
  await handle.start();
  // The replaced connection belongs to an earlier run, so its end marker must not end the new one.
  connections[0]!.send({ type: 'message', data: '[DONE]' });
  data({ content: 'new' });
  expect(connections.map(one => one.open)).toEqual([false, true]);
  // The first entry is the stop from above. The text restarts with the second connection: "new",
  // not "oldnew".
  expect(log.slice(1)).toEqual([
    [{ content: 'old' }, 'old'],
    [{ content: 'new' }, 'new'],
  ]);
});

/**
 * Has no status, so it reaches `onEnd` unchanged instead of being parsed as a server response.
 */
const humanCheck = { type: 'error', message: '{"data":"TURNSTILE_CHALLENGE_REQUIRED"}' };
const ageFrame = { error: true, data: { data: 'UK_AGE_VERIFICATION_REQUIRED' } };

it('waits for a human check without a timeout, then restarts; fails if a second check is required', async () => {
  const { handle, log, connections, latest, mount } = setUp();
  const gate = mount('human');
  await handle.start();
  latest().send(humanCheck);
  // Ten minutes pass without a failure, because the idle timer is off while the dialog is open.
  await jest.advanceTimersByTimeAsync(600_000);
  expect([handle.isActive(), latest().open, log]).toEqual([true, false, []]);
  gate.pass();
  await flush();
  expect(connections.length).toBe(2);
  // The human check was already used by this stream, so the dialog isn't asked again and the error
  // is reported.
  latest().send(humanCheck);
  expect([gate.asked, log]).toEqual([1, [failed(humanCheck)]]);
});

it('fails when the user refuses the age check, and does not restart after it was stopped', async () => {
  // Uses the delta format to show that an age frame is recognized before any merging.
  const refused = setUp({ streamFormat: 'delta' });
  const gate = refused.mount('age');
  await refused.handle.start();
  refused.data(ageFrame);
  gate.refuse();
  await flush();
  expect(refused.log).toEqual([failed(ageFrame)]);

  const stopped = setUp();
  const late = stopped.mount('age');
  await stopped.handle.start();
  stopped.data(ageFrame);
  stopped.handle.stop();
  // The user confirms after the stop. The dialog's run is no longer current, so no second
  // connection opens.
  late.pass();
  await flush();
  expect([stopped.connections.length, stopped.log]).toEqual([1, [{ how: 'stopped' }]]);
});

it('fails if an age check is required but has no handler', async () => {
  const { handle, log, data } = setUp();
  await handle.start();
  data(ageFrame);
  expect(log).toEqual([failed(ageFrame)]);
});
