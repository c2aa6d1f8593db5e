/*
 * Tests `openEventSource` against a mocked `streamingFetch`. The tests build replies with
 * `answer`, and `listen` collects the delivered events up to the first error event. That is a
 * reliable end, because a stream its caller doesn't close finishes with an error.
 */
import { type EventSourceEvent, openEventSource } from './eventSource';

const mockFetch = jest.fn();
// The wrapper reads `mockFetch` only when it is called, because jest hoists this mock above the
// constant's initialization.
jest.mock('./streamingFetch', () => ({ streamingFetch: (...request: unknown[]) => mockFetch(...request) }));

const answer = (type: string, status: number, pieces: Uint8Array[], text = '') => ({
  ok: status < 300,
  status,
  headers: { get: () => type },
  // `done` is evaluated before `shift`, so the last piece still arrives with `done` false and the
  // next read reports the end.
  text: async () => text,
  body: { getReader: () => ({ read: async () => ({ done: !pieces.length, value: pieces.shift() }) }) },
});

const request = { url: '/api/x', method: 'POST', headers: {} };

const listen = () =>
  new Promise<EventSourceEvent[]>(resolve => {
    const events: EventSourceEvent[] = [];
    openEventSource(request, event => {
      events.push(event);
      if (event.type === 'error') resolve(events);
    });
  });

/**
 * Mixes CRLF, CR and LF line ends. The comment and the ping without data deliver nothing, and the
 * unfinished last block is dropped.
 */
const text =
  ': hello\r\n\r\nevent: start\rdata:{"a":1}\r\r' +
  'data: two\ndata:  lines\n\nevent: ping\n\nid: 7\ndata: Zoë 🐉\r\n\r\ndata: cut off';

it.each([1, 2, 3, 7, 1000])('parses server-sent events received in chunks of %i bytes', async size => {
  const bytes = new TextEncoder().encode(text);
  // Chunks of one byte split the four-byte emoji and the CRLF pairs, so decoder and parser must
  // both keep state between reads.
  const pieces = Array.from({ length: Math.ceil(bytes.length / size) }, (_, i) =>
    bytes.slice(i * size, (i + 1) * size),
  );
  mockFetch.mockResolvedValue(answer('text/event-stream; charset=utf-8', 200, pieces));
  expect(await listen()).toEqual([
    { type: 'open' },
    { type: 'start', data: '{"a":1}' },
    { type: 'message', data: 'two\n lines' },
    { type: 'message', data: 'Zoë 🐉' },
    { type: 'error', message: 'There is no connection. Please try again.' },
  ]);
});

it.each([
  [
    'a refused request',
    answer('application/json', 403, [], '{"data":"NO"}'),
    { status: 403, message: '{"data":"NO"}' },
  ],
  ['an HTML page instead of a stream', answer('text/html', 200, [], '<html>'), { status: 200, message: '<html>' }],
])('reports %s as an error with the status and text of the response', async (_name, reply, expected) => {
  mockFetch.mockResolvedValue(reply);
  expect(await listen()).toEqual([{ type: 'error', ...expected }]);
});

it('delivers no events after it was closed', async () => {
  mockFetch.mockResolvedValue(answer('text/event-stream', 200, [new TextEncoder().encode('data: 1\n\n')]));
  const onEvent = jest.fn();
  openEventSource(request, onEvent)();
  // Gives a stray event time to arrive before the check.
  await new Promise(resolve => setTimeout(resolve, 10));
  expect(onEvent).not.toHaveBeenCalled();
  expect(mockFetch.mock.lastCall[1].signal.aborted).toBe(true);
});
