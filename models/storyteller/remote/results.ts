import type { MessageChoice, ToolCall } from '@/types/message';
import type { Kept } from '../turn';

/** The result of a function. Readers see the model's arguments and answer, unless `shown` replaces them. */
export interface Result {
  answer: object;
  shown?: Partial<Pick<ToolCall, 'display'>> & { result?: object; arguments?: object };
  fields?: Partial<MessageChoice>;
  kept?: Kept;
}

/** The request can't be executed. The model gets the reason, and the story continues. */
export class Refusal extends Error {}
