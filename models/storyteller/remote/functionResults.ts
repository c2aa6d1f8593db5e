import type { MessageChoice, ToolCall } from '@/types/message';
import type { StoredStoryChanges } from '../turn';

/** The result of a function. Readers see the model's arguments and answer, unless `shown` replaces them. */
export interface ModelFunctionResult {
  answer: object;
  shown?: Partial<Pick<ToolCall, 'display'>> & { result?: object; arguments?: object };
  fields?: Partial<MessageChoice>;
  storyChanges?: StoredStoryChanges;
}

/** The request can't be executed. The model gets the reason, and the story continues. */
export class ModelFunctionRefusedError extends Error {}
