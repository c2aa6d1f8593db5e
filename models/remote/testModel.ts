import { createServer, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import type { Said, Tool } from '../storyteller/remote/endpoint';

/** What a test has the model do next. */
export interface Move {
  think?: string;
  say?: string;
  /** Functions to call, each with its arguments; a text is sent as it is. */
  call?: [name: string, args: object | string][];
  reason?: string;
  /** Refuses the question with this status and `body`. */
  status?: number;
  body?: string | object;
  /** Loses the connection after so many pieces; 0 before the first. */
  breakAfter?: number;
  /** Says nothing more after so many pieces. */
  silentAfter?: number;
  /** In the middle of the stream the endpoint complains. */
  complaint?: string;
  /** Says or thinks the same again and again, until nobody listens. */
  isEndless?: boolean;
  /** Sends no words, only this, every few milliseconds. */
  alive?: string;
  /** Answers with one record instead of a stream. */
  whole?: boolean;
}

export interface Asked {
  model: string;
  messages: Said[];
  tools?: Tool[];
  [name: string]: unknown;
}

/** An endpoint of the chat-completions protocol for tests: it says what it is told to say, or behaves as badly. */
export async function startTestModel(respond: (question: Asked) => Move = () => ({ say: 'And so it goes on.' })) {
  const asked: Asked[] = [];
  const keys: (string | undefined)[] = [];
  const moves: Move[] = [];
  const server = createServer(async (request, response) => {
    let text = '';
    for await (const part of request) text += part;
    const question = JSON.parse(text) as Asked;
    asked.push(question);
    keys.push(request.headers.authorization);
    if (request.url !== '/v1/chat/completions') return void response.writeHead(404).end('no such page');
    await answer(response, moves.shift() ?? respond(question));
  });
  await new Promise<void>(resolve => server.listen(0, '127.0.0.1', resolve));
  return {
    url: `http://127.0.0.1:${(server.address() as AddressInfo).port}/v1`,
    /** Every question, oldest first. */
    asked,
    keys,
    /** What it does next, one question after another; after that it responds by itself. */
    next: (...more: Move[]) => void moves.push(...more),
    async close() {
      server.closeAllConnections();
      await new Promise(resolve => server.close(resolve));
    },
  };
}
export type TestModel = Awaited<ReturnType<typeof startTestModel>>;

async function answer(response: ServerResponse, move: Move) {
  const { status, body = '', breakAfter, silentAfter, whole } = move;
  if (status) return response.writeHead(status).end(typeof body === 'string' ? body : JSON.stringify(body));
  if (breakAfter === 0) return response.destroy();
  const usage = { prompt_tokens: 100, completion_tokens: 10, prompt_tokens_details: { cached_tokens: 40 } };
  const calls = (move.call ?? []).map(([name, args], index) => ({
    index,
    id: `theirs-${index}`,
    type: 'function',
    function: { name, arguments: typeof args === 'string' ? args : JSON.stringify(args) },
  }));
  const finish_reason = move.reason ?? (calls.length ? 'tool_calls' : 'stop');
  if (whole) {
    const message = { role: 'assistant', content: move.say ?? null, tool_calls: calls };
    response.writeHead(200, { 'Content-Type': 'application/json' });
    return response.end(JSON.stringify({ choices: [{ message, finish_reason }], usage }));
  }
  const pieces = (text = '') => text.match(/[\s\S]{1,12}/g) ?? [];
  const delta = (change: object) => ({ choices: [{ index: 0, delta: change, finish_reason: null }] });
  const frames: object[] = [
    ...pieces(move.think).map(reasoning_content => delta({ reasoning_content })),
    ...pieces(move.say).map(content => delta({ content })),
    ...calls.flatMap(({ index, function: { name, arguments: written }, ...call }) => [
      delta({ tool_calls: [{ index, ...call, function: { name, arguments: '' } }] }),
      ...pieces(written).map(part => delta({ tool_calls: [{ index, function: { arguments: part } }] })),
    ]),
    ...(move.complaint ? [{ error: { message: move.complaint } }] : []),
    { choices: [{ index: 0, delta: {}, finish_reason }] },
    { choices: [], usage },
  ];
  response.writeHead(200, { 'Content-Type': 'text/event-stream' });
  while (move.alive && !response.destroyed) {
    response.write(`${move.alive}\n\n`);
    await new Promise(resolve => setTimeout(resolve, 5));
  }
  while (move.isEndless && !response.destroyed) {
    response.write(`data: ${JSON.stringify(frames[0])}\n\n`);
    await new Promise(setImmediate);
  }
  for (const [i, frame] of frames.entries()) {
    if (i === silentAfter) return undefined;
    if (i === breakAfter) return void setTimeout(() => response.destroy(), 20);
    response.write(`data: ${JSON.stringify(frame)}\n\n`);
  }
  return response.end('data: [DONE]\n\n');
}
