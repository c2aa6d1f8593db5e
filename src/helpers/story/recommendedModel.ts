/*
 * Tells whether a story recommends a model, by its exact ID or by its group; free models never
 * match by group.
 */
import type { LlmModel } from '@/types/llm';
import type { Storyline } from '@/types/storyline';

export type ModelRecommendation = Pick<Storyline, '_defaultLlmId' | 'defaultLlmGroup'>;

export const isRecommendedModel = (llm: LlmModel, { _defaultLlmId, defaultLlmGroup }: ModelRecommendation) =>
  (Boolean(_defaultLlmId) && String(_defaultLlmId) === String(llm._id)) ||
  (Boolean(defaultLlmGroup) && !llm.free && llm.modelGroup === defaultLlmGroup);
