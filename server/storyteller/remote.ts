import { ApiError } from '../kit/errors';
import { fitContext } from './context';
import { promptMessages, systemPrompt } from './prompt';
import type { Storyteller } from './turn';
import { usageOf } from './usage';

export interface RemoteSettings {
  url: string;
  model?: string;
  key?: string;
}

interface Part {
  choices?: {
    delta?: { content?: string | null; reasoning_content?: string; reasoning?: string };
    finish_reason?: string | null;
  }[];
  usage?: { prompt_tokens?: number; completion_tokens?: number; prompt_tokens_details?: { cached_tokens?: number } };
  error?: { message?: string } | string;
}

/** Silence that counts as a failure; the application gives up after a minute. */
const IDLE_MS = 50_000;
const temperatures = { low: 0.6, medium: 0.9, high: 1.1, max: 1.3 };

const modelFailed = (message: string) => new ApiError(502, message.slice(0, 300), { data: { llmError: true } });

/** Lets any endpoint that speaks the common chat-completions protocol write the prose. */
export function remoteStoryteller({ url, model, key }: RemoteSettings): Storyteller {
  const address = `${url.replace(/\/+$/, '').replace(/\/chat\/completions$/, '')}/chat/completions`;
  return async function* (turn, { signal }) {
    const system = systemPrompt(turn);
    const { messages, trimmedMessages } = fitContext(turn, system);
    const { settings } = turn;
    const idle = new AbortController();
    let timer = setTimeout(() => idle.abort(), IDLE_MS);
    const alive = () => {
      clearTimeout(timer);
      timer = setTimeout(() => idle.abort(), IDLE_MS);
    };
    let told = '';
    let thought = '';
    let reason = 'stop';
    let counted: Part['usage'];
    try {
      const response = await fetch(address, {
        method: 'POST',
        headers: { 'Content-Type': 'application/json', ...(key && { Authorization: `Bearer ${key}` }) },
        body: JSON.stringify({
          model: model ?? turn.model?.model ?? 'default',
          stream: true,
          stream_options: { include_usage: true },
          temperature: temperatures[settings.temperature ?? 'medium'],
          messages: [{ role: 'system', content: system }, ...promptMessages(messages, turn)],
          ...(settings.reasoningEffort && { reasoning_effort: settings.reasoningEffort }),
        }),
        signal: AbortSignal.any([idle.signal, ...(signal ? [signal] : [])]),
      });
      if (!response.ok || !response.body) throw refused(response.status, await response.text());
      for await (const part of parts(response.body, alive)) {
        if (part.error)
          throw modelFailed(typeof part.error === 'string' ? part.error : (part.error.message ?? 'The model failed.'));
        counted = part.usage ?? counted;
        const [choice] = part.choices ?? [];
        const thinking = choice?.delta?.reasoning_content ?? choice?.delta?.reasoning;
        if (thinking) {
          thought += thinking;
          yield { type: 'reasoning', text: thinking };
        }
        if (choice?.delta?.content) {
          told += choice.delta.content;
          yield { type: 'content', text: choice.delta.content };
        }
        reason = choice?.finish_reason ?? reason;
      }
    } catch (error) {
      if (signal?.aborted) return;
      if (error instanceof ApiError) throw error;
      throw modelFailed(idle.signal.aborted ? 'The model has stopped answering.' : 'The model could not be reached.');
    } finally {
      clearTimeout(timer);
    }
    if (!told && reason !== 'content_filter') throw modelFailed('The model answered with nothing.');
    const usage = usageOf(
      turn,
      told,
      thought,
      counted && {
        input: counted.prompt_tokens ?? 0,
        output: counted.completion_tokens ?? 0,
        cached: counted.prompt_tokens_details?.cached_tokens,
      },
    );
    yield { type: 'usage', usage: { ...usage, trimmedMessages, finishReason: reason } };
    yield { type: 'finish', reason };
  };
}

function refused(status: number, text: string): ApiError {
  let message = text;
  try {
    const body = JSON.parse(text) as { error?: { message?: string; code?: string } | string; message?: string };
    const error = typeof body.error === 'string' ? { message: body.error } : body.error;
    message = error?.message ?? body.message ?? text;
    if (error && 'code' in error && error.code === 'context_length_exceeded') message = `context length: ${message}`;
  } catch {
    // A proxy may answer in plain text.
  }
  if (status === 413 || /context (length|window|size)|maximum context|too many tokens/i.test(message))
    return new ApiError(400, 'The story has outgrown the memory of the chosen model.', {
      data: { contextLimitExceeded: true },
    });
  return modelFailed(message.trim() || `The model answered with status ${status}.`);
}

/** The records of an event stream. */
async function* parts(body: ReadableStream<Uint8Array>, alive: () => void): AsyncGenerator<Part> {
  const decoder = new TextDecoder();
  let rest = '';
  for await (const bytes of body as unknown as AsyncIterable<Uint8Array>) {
    alive();
    const lines = (rest + decoder.decode(bytes, { stream: true })).split(/\r?\n/);
    rest = lines.pop() ?? '';
    for (const line of lines) {
      const data = /^data:\s?(.*)$/.exec(line)?.[1]?.trim();
      if (data === '[DONE]') return;
      if (data) yield JSON.parse(data) as Part;
    }
  }
}
