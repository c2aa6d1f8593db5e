/*
 * Asks a chat completions endpoint and yields its streamed answer as typed chunks. `ask` guards
 * the stream with timers and a length budget, and sends the question through
 * `sendWithoutRejectedFields`, which repeats a refused request with a smaller context or fewer
 * fields. What a model has rejected is remembered per model for as long as the client exists, so
 * later questions start from a form that worked. `pieces` translates one record of the stream into
 * chunks. Connection and parsing errors are logged and rethrown as errors for players, unless the
 * caller has aborted the request.
 */
import type { JsonSchema } from '@/types/functions';
import { ApiError } from '../../../kit/errors';
import {
  createAuthorizationHeader,
  createServiceErrorLogger,
  type LogLineWriter,
  normalizeServiceUrl,
  type RemoteModelServiceSettings,
  readLimitedResponse,
} from '../../remote/service';
import { createContextLimitError } from '../promptBuilder';
import { estimateTokens } from '../usage';
import { events, STREAM_END_MARKER } from './serverSentEvents';

/** Without `model`, the model chosen in the chat is requested. */
export interface ModelEndpointSettings extends RemoteModelServiceSettings {
  /** Maximum context of the model in tokens, if it is smaller than the chat assumes. */
  context?: number;
  /** Maximum time without data, in milliseconds. */
  timeoutMs?: number;
}

export interface ChatCompletionMessage {
  role: 'system' | 'user' | 'assistant' | 'tool';
  content: string;
  tool_calls?: { id: string; type: 'function'; function: { name: string; arguments: string } }[];
  /**
   * Links a message with the role `tool` to the `id` of the call that it answers.
   */
  tool_call_id?: string;
}

export interface ModelFunctionDefinition {
  type: 'function';
  function: { name: string; description?: string; parameters?: JsonSchema };
}

/**
 * Optional fields that are undefined, or that the endpoint has rejected, are not sent.
 */
interface Question {
  messages: ChatCompletionMessage[];
  tools?: ModelFunctionDefinition[];
  temperature?: number;
  max_tokens?: number;
  reasoning_effort?: string;
}

export interface TokenCounts {
  input: number;
  output: number;
  cached: number;
  /** Number of thinking tokens in the output. */
  thoughts: number;
}

/**
 * `end` need not be the last chunk: with `include_usage` the token counts usually arrive in a
 * closing record after the one with the finish reason.
 */
export type ModelAnswerChunk =
  | { type: 'text' | 'thought'; text: string }
  /** Arrives in parts: first the name, then the arguments. */
  | { type: 'call'; index: number; id?: string; name?: string; arguments?: string }
  | { type: 'count'; count: TokenCounts }
  | { type: 'end'; reason: string };

interface Delta {
  content?: string | null;
  /**
   * Services use one of these two names for thinking; `pieces` takes the first that is set.
   */
  reasoning_content?: string | null;
  reasoning?: string | null;
  tool_calls?: { index?: number; id?: string; function?: { name?: string; arguments?: string | object } }[] | null;
}

/**
 * Streaming services fill `delta`; `message` covers those that send the whole answer in one
 * record.
 */
interface Frame {
  choices?: { delta?: Delta; message?: Delta; finish_reason?: string | null }[];
  usage?: {
    prompt_tokens?: number;
    completion_tokens?: number;
    prompt_tokens_details?: { cached_tokens?: number } | null;
    completion_tokens_details?: { reasoning_tokens?: number } | null;
  } | null;
  error?: { message?: string } | string;
}

/** Maximum time without data. A model on a local computer may need long before its first word. */
const TIMEOUT_MS = 50_000;
/**
 * Applies until the first sign of life, unless `timeoutMs` is set, which then replaces it.
 */
const FIRST_PATIENCE_MS = 150_000;
/**
 * Data without text, such as empty records, keeps the connection open for at most this many
 * timeouts: 12 × 50 s are ten minutes after the last text.
 */
const TIMEOUT_FACTOR_WITHOUT_TEXT = 12;
/**
 * Limits the whole answer to this many timeouts, however steadily text arrives: 120 × 50 s are 100
 * minutes.
 */
const WHOLE = 120;

/** Optional fields, in the order in which they are omitted when an endpoint rejects a request without a reason. */
const optional = ['tools', 'stream_options', 'reasoning_effort', 'max_tokens', 'temperature'] as const;
type Optional = (typeof optional)[number];

const MAX_CHARACTERS_PER_TOKEN = 8;
/**
 * Stands in when the question has no `max_tokens`. Together with the factor above, an answer may
 * then have 320,000 characters.
 */
const MAX_TOKENS = 40_000;
/** A record may contain the whole answer. */
const MAX_CHARACTERS_PER_RECORD = 4_000_000;

const LARGEST_REFUSAL = 1024 * 1024;

/**
 * Number of repeats after the first request, so at most six requests are sent for one question.
 */
const MAX_ATTEMPTS = 5;

/** Messages for players. The endpoint's own messages are only logged. */
const failures = {
  unreachable: 'The storyteller’s model cannot be reached just now.',
  silent: 'The storyteller’s model has stopped answering.',
  refused: 'The storyteller’s model does not take any questions from this server.',
  busy: 'The storyteller’s model is busy at the moment. Try again in a moment.',
  broken: 'The storyteller’s model has failed.',
  empty: 'The storyteller’s model has answered with nothing.',
};
export const createModelError = (why: keyof typeof failures) =>
  new ApiError(502, failures[why], { data: { llmError: true } });

/**
 * Passed to `write`, which must build a question that keeps to these limits. `room` is infinite
 * until a limit is configured or learned.
 */
export interface KnownModelLimits {
  /** Maximum context in tokens. */
  room: number;
  hasTools: boolean;
}
type Write = (known: KnownModelLimits) => Question;

/** Request fields that the endpoint rejects are omitted from later requests. */
export function createModelEndpointClient(
  { url, model: fixed, key, context, timeoutMs }: ModelEndpointSettings,
  log: LogLineWriter,
) {
  const address = `${normalizeServiceUrl(url, '/chat/completions')}/chat/completions`;
  // Updated only after a request has succeeded, so a series of failed attempts leaves no trace.
  const learned = new Map<string, { room: number; unknown: Set<Optional> }>();

  const note = createServiceErrorLogger('The storyteller’s model', { url, key }, log);

  async function sendWithoutRejectedFields(model: string, write: Write, signal: AbortSignal): Promise<Response> {
    const known = learned.get(model) ?? { room: context ?? Number.POSITIVE_INFINITY, unknown: new Set() };
    // Works on a copy, since an omitted field counts as rejected only once a request without it
    // has succeeded.
    const unknown = new Set(known.unknown);
    let { room } = known;
    for (let tries = 0; ; tries++) {
      // The question is written anew for each attempt, because `room` or `hasTools` may have
      // changed since the last one.
      const question = write({ room, hasTools: !unknown.has('tools') });
      const all = { model, ...question, stream: true, stream_options: { include_usage: true } };
      // Undefined values must go as well, because `findRejectedField` takes each key of the body
      // as a field that was sent.
      const body = Object.fromEntries(
        Object.entries(all).filter(([name, value]) => value !== undefined && !unknown.has(name as Optional)),
      );
      const response = await fetch(address, {
        method: 'POST',
        headers: { 'Content-Type': 'application/json', ...createAuthorizationHeader(key) },
        body: JSON.stringify(body),
        signal,
      });
      if (response.ok && response.body) {
        learned.set(model, { room, unknown });
        return response;
      }
      const { status } = response;
      const said = (await readLimitedResponse(response, LARGEST_REFUSAL)).toString();
      note(`answered with status ${status}`, said);
      if (isTooLong(said, status)) {
        if (tries === MAX_ATTEMPTS) throw createContextLimitError();
        // Takes the limit named in the refusal, but at most 70% of what was just tried, so that
        // each repeat is shorter. If the endpoint names 8192 and the body had about 12,000 tokens,
        // `room` becomes 8192, as 0.7 × 12,000 is 8400. If 8192 is still too long, at most 5734
        // follow.
        room = Math.min(
          findContextLimit(said) ?? Number.POSITIVE_INFINITY,
          0.7 * Math.min(room, estimateTokens(JSON.stringify(body))),
        );
        continue;
      }
      const refused = tries < MAX_ATTEMPTS ? findRejectedField(said, status, body) : undefined;
      if (!refused)
        throw createModelError(status === 429 ? 'busy' : [401, 402, 403].includes(status) ? 'refused' : 'broken');
      // The field is then absent from the next body, so it cannot be found again and the loop
      // moves on.
      unknown.add(refused);
    }
  }

  return {
    async *ask(chosen: string | undefined, write: Write, signal?: AbortSignal): AsyncGenerator<ModelAnswerChunk> {
      // Separate from the caller's `signal`, so that the error handling below can tell a timeout
      // from an abort by the caller.
      const silence = new AbortController();
      const usual = timeoutMs ?? TIMEOUT_MS;
      const begun = Date.now();
      let lastWord = begun;
      let timer = setTimeout(() => silence.abort(), timeoutMs ?? FIRST_PATIENCE_MS);
      // Restarts the timer for the usual silence, but not past `end`, the earlier of the limit
      // since the last text and the limit for the whole answer. If `end` has passed, the delay is
      // negative and the timer fires at once.
      const alive = () => {
        const end = Math.min(lastWord + TIMEOUT_FACTOR_WITHOUT_TEXT * usual, begun + WHOLE * usual);
        clearTimeout(timer);
        timer = setTimeout(() => silence.abort(), Math.min(usual, end - Date.now()));
      };
      let response: Response | undefined;
      let room = MAX_TOKENS * MAX_CHARACTERS_PER_TOKEN;
      // Takes the length budget from the question that is sent: 500 `max_tokens` allow 4000
      // characters. The budget holds even if the endpoint rejects `max_tokens` and the field is
      // omitted.
      const measured: Write = known => {
        const question = write(known);
        room = (question.max_tokens ?? MAX_TOKENS) * MAX_CHARACTERS_PER_TOKEN;
        return question;
      };
      try {
        response = await sendWithoutRejectedFields(
          fixed ?? chosen ?? 'default',
          measured,
          AbortSignal.any([silence.signal, ...(signal ? [signal] : [])]),
        );
        let hasEnded = false;
        for await (const data of events(response, alive, MAX_CHARACTERS_PER_RECORD)) {
          if (data === STREAM_END_MARKER) hasEnded = true;
          else
            for (const chunk of pieces(JSON.parse(data) as Frame)) {
              // Either the end marker or a finish reason counts as a proper end, as services may
              // leave out one of them.
              hasEnded ||= chunk.type === 'end';
              const length = lengthOf(chunk);
              if (length) lastWord = Date.now();
              room -= length;
              yield chunk;
              // The chunk that exceeds the budget is still delivered. Leaving the loop by `return`
              // also closes the event stream.
              if (room < 0) {
                note('does not stop', 'its answer was ended');
                yield { type: 'end', reason: 'length' };
                return;
              }
            }
        }
        // A connection that closes early looks like a normal end of the loop; without this check a
        // torn answer would pass as complete.
        if (!hasEnded) throw new Error('The answer has no end.');
      } catch (error) {
        // An abort by the caller is passed on unchanged and is not logged as a failure of the
        // model.
        if (error instanceof ApiError || signal?.aborted) throw error;
        note('broke off', silence.signal.aborted ? 'silence' : ((error as Error).cause ?? error));
        // The timeout is tested first because it can strike before or after the response arrives.
        // Otherwise an existing response means that the answer broke off, and none means that no
        // connection came about.
        throw createModelError(silence.signal.aborted ? 'silent' : response ? 'broken' : 'unreachable');
      } finally {
        // Also runs when the consumer stops reading early, so no timer is left behind.
        clearTimeout(timer);
      }
    },
  };
}
export type ModelEndpointClient = ReturnType<typeof createModelEndpointClient>;

/**
 * Thoughts and function arguments count towards the budget like text; counts and ends have no
 * length.
 */
const lengthOf = (chunk: ModelAnswerChunk) =>
  chunk.type === 'call' ? (chunk.arguments?.length ?? 0) : 'text' in chunk ? chunk.text.length : 0;

function* pieces({ choices = [], usage, error }: Frame): Generator<ModelAnswerChunk> {
  // An error may arrive within a stream that began with a successful status.
  if (error) throw new Error(typeof error === 'string' ? error : (error.message ?? 'no reason given'));
  const [choice] = choices;
  const said = choice?.delta ?? choice?.message;
  const thought = said?.reasoning_content ?? said?.reasoning;
  if (thought) yield { type: 'thought', text: thought };
  if (said?.content) yield { type: 'text', text: said.content };
  // Without an `index`, the position in the list tells parallel calls apart.
  for (const [place, { index = place, id, function: calledFunction }] of (said?.tool_calls ?? []).entries()) {
    const written = calledFunction?.arguments;
    yield {
      type: 'call',
      index,
      id,
      name: calledFunction?.name,
      arguments: typeof written === 'object' ? JSON.stringify(written) : written,
    };
  }
  if (usage) {
    const { prompt_tokens: input = 0, completion_tokens: output = 0 } = usage;
    const cached = usage.prompt_tokens_details?.cached_tokens ?? 0;
    const thoughts = usage.completion_tokens_details?.reasoning_tokens ?? 0;
    yield { type: 'count', count: { input, output, cached, thoughts } };
  }
  if (choice?.finish_reason) yield { type: 'end', reason: choice.finish_reason };
}

/**
 * Returns the field to omit from the next request, or undefined if omitting one would not help, as
 * with a wrong key or too many requests. A field named in the message comes first: `Unsupported
 * parameter: max_tokens` returns `max_tokens`. A refusal without a reason returns the first field
 * sent in the order of `optional`, but a server error or a message about the model, access or
 * quota returns none.
 */
function findRejectedField(said: string, status: number, body: Record<string, unknown>): Optional | undefined {
  if (status < 400 || [401, 402, 403, 429].includes(status)) return undefined;
  const sent = optional.filter(name => name in body);
  const isNamed = (name: Optional) =>
    said.includes(name) || (name === 'tools' && /\btools?\b|function.?call/i.test(said));
  const isAbout = /model|auth|quota|credit/i.test(said) || status >= 500;
  return sent.find(isNamed) ?? (isAbout ? undefined : sent[0]);
}

const isTooLong = (said: string, status: number) =>
  status === 413 ||
  /context.{0,20}(?:length|window|size)|maximum context|too many tokens|prompt is too long/i.test(said);

/**
 * Finds 8192 in 'maximum context length is 8192 tokens'. Numbers with fewer than three digits do
 * not count.
 */
const findContextLimit = (said: string) => {
  const tokens = /(?:maximum|max|limit|window|size)\D{0,60}?(\d{3,7})/i.exec(said)?.[1];
  return tokens ? Number(tokens) : undefined;
};
