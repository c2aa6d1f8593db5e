import type { Message } from '@/types/message';
import { ApiError } from '../kit/errors';
import { type Turn, textOf } from './turn';
import { tokensIn } from './usage';

/** Room that a reply needs. */
const REPLY_TOKENS = 800;

export interface FittedContext {
  messages: Message[];
  trimmedMessages: number;
  tokens: number;
}

/** Leaves out the oldest messages until the rest fits the model, or says which part is too large. */
export function fitContext({ messages, model, settings }: Turn, system: string): FittedContext {
  const limit = Math.min(
    model?.contextLimit || Number.POSITIVE_INFINITY,
    settings.contextLimitOverride || Number.POSITIVE_INFINITY,
  );
  const setup = tokensIn(system) + REPLY_TOKENS;
  if (setup > limit)
    throw new ApiError(400, 'This storyline is too long for the chosen model.', {
      data: { systemPromptExceedsLimit: true },
    });
  let tokens = setup;
  let first = messages.length;
  while (first > 0 && tokens + tokensIn(textOf(messages[first - 1])) <= limit)
    tokens += tokensIn(textOf(messages[--first]));
  if (messages.length && first === messages.length)
    throw new ApiError(400, 'The story has outgrown the memory of the chosen model.', {
      data: { contextLimitExceeded: true },
    });
  return { messages: messages.slice(first), trimmedMessages: first, tokens: tokens - REPLY_TOKENS };
}
