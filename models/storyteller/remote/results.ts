import type { MessageChoice, ToolCall } from '@/types/message';
import type { Kept } from '../turn';

/** What a function answers; unless said otherwise, readers see what the model asked and was told. */
export interface Result {
  answer: object;
  shown?: Partial<Pick<ToolCall, 'display'>> & { result?: object; arguments?: object };
  fields?: Partial<MessageChoice>;
  kept?: Kept;
}

/** What the model asked for cannot be done; it is told why, and the story goes on. */
export class Refusal extends Error {}
