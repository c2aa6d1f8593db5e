import { createServer, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import type { ChatCompletionMessage, ModelFunctionDefinition } from '../storyteller/remote/endpoint';

export interface TestModelResponse {
  think?: string;
  say?: string;
  /** Functions that the model calls, with their arguments. A string is sent as it is, so it can be invalid JSON. */
  call?: [name: string, args: object | string][];
  reason?: string;
  /** HTTP status with which the request is rejected; `body` is the response. */
  status?: number;
  body?: string | object;
  /** Number of chunks after which the connection is closed; 0 closes it before the first one. */
  breakAfter?: number;
  /** Number of chunks after which nothing more is sent, while the connection stays open. */
  silentAfter?: number;
  /** Error message that is sent in the middle of the stream. */
  complaint?: string;
  /** The text is repeated until the client disconnects. */
  isEndless?: boolean;
  /** Text that is sent every few milliseconds to keep the connection open; there is no other response. */
  alive?: string;
  /** The response is a single JSON object instead of a stream. */
  whole?: boolean;
}

export interface ChatCompletionRequest {
  model: string;
  messages: ChatCompletionMessage[];
  tools?: ModelFunctionDefinition[];
  [name: string]: unknown;
}

export async function startTestLanguageModel(
  respond: (question: ChatCompletionRequest) => TestModelResponse = () => ({ say: 'And so it goes on.' }),
) {
  const asked: ChatCompletionRequest[] = [];
  const keys: (string | undefined)[] = [];
  const moves: TestModelResponse[] = [];
  const server = createServer(async (request, response) => {
    let text = '';
    for await (const part of request) text += part;
    const question = JSON.parse(text) as ChatCompletionRequest;
    asked.push(question);
    keys.push(request.headers.authorization);
    if (request.url !== '/v1/chat/completions') return void response.writeHead(404).end('no such page');
    await answer(response, moves.shift() ?? respond(question));
  });
  await new Promise<void>(resolve => server.listen(0, '127.0.0.1', resolve));
  return {
    url: `http://127.0.0.1:${(server.address() as AddressInfo).port}/v1`,
    /** All requests that the server has received, oldest first. */
    asked,
    keys,
    /** Sets the responses to the next requests. After them, `respond` chooses the response again. */
    next: (...more: TestModelResponse[]) => void moves.push(...more),
    async close() {
      server.closeAllConnections();
      await new Promise(resolve => server.close(resolve));
    },
  };
}
export type TestModel = Awaited<ReturnType<typeof startTestLanguageModel>>;

async function answer(response: ServerResponse, move: TestModelResponse) {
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
