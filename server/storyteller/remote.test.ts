import { createServer, type IncomingMessage, type Server, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { remoteStoryteller } from './remote';
import { type StoryEvent, type Turn, withEvent } from './turn';

let server: Server;
let answer: (request: IncomingMessage, response: ServerResponse, body: { messages: { content: string }[] }) => void;

beforeAll(async () => {
  server = createServer(async (request, response) => {
    let text = '';
    for await (const part of request) text += part;
    answer(request, response, JSON.parse(text));
  });
  await new Promise<void>(resolve => server.listen(0, '127.0.0.1', resolve));
});
afterAll(() => server.close());

const turn = (change: Partial<Turn> = {}): Turn => ({
  chatId: 'chat',
  storylineId: 'story',
  storyline: {
    _id: 'story',
    title: 'The Well',
    plot: '{{user}} has fallen in.',
    characterSnapshots: [{ _id: 'c', name: 'Mo', description: 'A frog.' }],
  },
  settings: {},
  player: { _id: 'p', name: 'Robin' },
  messages: [{ _id: 'm', role: 'user', type: 'normal', choices: [{ _id: 'x', content: 'I call for help.' }] }],
  mode: 'normal',
  attempt: 0,
  functions: [],
  ...change,
});

async function tell(change?: Partial<Turn>) {
  const url = `http://127.0.0.1:${(server.address() as AddressInfo).port}/v1`;
  const events: StoryEvent[] = [];
  for await (const event of remoteStoryteller({ url, model: 'm1', key: 'hush' })(turn(change), {
    wait: async () => {},
  }))
    events.push(event);
  return events.reduce(withEvent as (choice: { _id: string }, event: StoryEvent) => { _id: string }, { _id: 'r' });
}

const stream = (response: ServerResponse, ...parts: object[]) => {
  response.writeHead(200, { 'Content-Type': 'text/event-stream' });
  for (const part of parts) response.write(`data: ${JSON.stringify(part)}\n\n`);
  response.end('data: [DONE]\n\n');
};
const delta = (delta: object, finish_reason: string | null = null) => ({ choices: [{ delta, finish_reason }] });

test('streams what the endpoint thinks and writes, and counts it', async () => {
  let asked: { url?: string; key?: string; system?: string } = {};
  answer = (request, response, { messages }) => {
    asked = { url: request.url, key: request.headers.authorization, system: messages[0]!.content };
    stream(
      response,
      delta({ reasoning_content: 'A frog.' }),
      delta({ content: 'Mo ' }),
      delta({ content: 'blinks.' }, 'stop'),
      { choices: [], usage: { prompt_tokens: 50, completion_tokens: 7 } },
    );
  };
  expect(await tell()).toMatchObject({
    reasoning: 'A frog.',
    content: 'Mo blinks.',
    finishReason: 'stop',
    llmUsages: [{ promptTokens: 50, completionTokens: 7 }],
  });
  expect(asked).toMatchObject({ url: '/v1/chat/completions', key: 'Bearer hush' });
  expect(asked.system).toContain('Robin has fallen in.');
});

test.each<[string, typeof answer, object]>([
  [
    'an error of the provider',
    (_, response) => response.writeHead(500).end('{"error":{"message":"Overloaded"}}'),
    { message: 'Overloaded', data: { llmError: true } },
  ],
  [
    'a refused key',
    (_, response) => response.writeHead(401).end('nope'),
    { message: 'nope', data: { llmError: true } },
  ],
  [
    'a full context',
    (_, response) =>
      response.writeHead(400).end('{"error":{"message":"This model\'s maximum context length is 8192 tokens."}}'),
    { data: { contextLimitExceeded: true } },
  ],
  [
    'a broken line',
    (_, response) => {
      response.writeHead(200);
      response.write('data: {"choices":[{"delta":{"content":"Mo"}}]}\n\n');
      setTimeout(() => response.destroy(), 20);
    },
    { data: { llmError: true } },
  ],
  [
    'an error in mid-stream',
    (_, response) => stream(response, delta({ content: 'Mo' }), { error: { message: 'Gone' } }),
    { message: 'Gone', data: { llmError: true } },
  ],
  ['an empty answer', (_, response) => stream(response, delta({}, 'stop')), { data: { llmError: true } }],
])('reports %s as the application reads it', async (_, misbehave, body) => {
  answer = misbehave;
  await expect(tell()).rejects.toMatchObject({ body });
});

test('lets a refused answer through, marked as one', async () => {
  answer = (_, response) => stream(response, delta({}, 'content_filter'));
  expect(await tell()).toMatchObject({
    finishReason: 'content_filter',
    llmUsages: [{ finishReason: 'content_filter' }],
  });
});

test('says what is too large before it asks, and leaves out the oldest messages', async () => {
  const long = (length: number) => ({
    _id: 'l',
    role: 'user' as const,
    choices: [{ _id: 'x', content: 'a'.repeat(length) }],
  });
  await expect(tell({ model: { _id: 'm', contextLimit: 100 } })).rejects.toMatchObject({
    body: { data: { systemPromptExceedsLimit: true } },
  });
  await expect(tell({ model: { _id: 'm', contextLimit: 2000 }, messages: [long(9000)] })).rejects.toMatchObject({
    body: { data: { contextLimitExceeded: true } },
  });
  let count = 0;
  answer = (_, response, { messages }) => {
    count = messages.length;
    stream(response, delta({ content: 'Yes.' }, 'stop'));
  };
  const reply = await tell({ model: { _id: 'm', contextLimit: 2500 }, messages: [long(9000), long(40)] });
  expect(count).toBe(2);
  expect(reply).toMatchObject({ llmUsages: [{ trimmedMessages: 1 }] });
});
