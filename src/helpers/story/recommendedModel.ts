import type { LlmModel } from '@/types/llm';
import type { Storyline } from '@/types/storyline';

/** The creator's recommended model for a story: a single model, or any model of a paid group. */
export type ModelRecommendation = Pick<Storyline, '_defaultLlmId' | 'defaultLlmGroup'>;

export const isRecommendedModel = (llm: LlmModel, { _defaultLlmId, defaultLlmGroup }: ModelRecommendation) =>
  (Boolean(_defaultLlmId) && String(_defaultLlmId) === String(llm._id)) ||
  (Boolean(defaultLlmGroup) && !llm.free && llm.modelGroup === defaultLlmGroup);
