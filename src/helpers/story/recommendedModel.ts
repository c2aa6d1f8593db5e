import type { LlmModel } from '@/types/llm';
import type { Storyline } from '@/types/storyline';

/** The model that a creator recommends for a story: one, or any of a group that is paid for. */
export type ModelAdvice = Pick<Storyline, '_defaultLlmId' | 'defaultLlmGroup'>;

export const isRecommendedModel = (llm: LlmModel, { _defaultLlmId, defaultLlmGroup }: ModelAdvice) =>
  (Boolean(_defaultLlmId) && String(_defaultLlmId) === String(llm._id)) ||
  (Boolean(defaultLlmGroup) && !llm.free && llm.modelGroup === defaultLlmGroup);
