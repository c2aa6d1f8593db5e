/*
 * Finds a substitute for a model: the lowest `order` among fit models of the same group, equally
 * free or paid, with another id.
 */
import type { LlmModel } from '@/types/llm';

/**
 * Missing health data counts as fit.
 */
const isFit = ({ health }: LlmModel) => health?.status !== 'down' && health?.status !== 'degraded';

/**
 * `filter` returns a new array, so sorting it leaves the catalogue's order untouched.
 */
export const findSameModelFromOtherProvider = (current: LlmModel, models: readonly LlmModel[]): LlmModel | null =>
  models
    .filter(
      model =>
        model.modelGroup === current.modelGroup &&
        Boolean(model.free) === Boolean(current.free) &&
        String(model._id) !== String(current._id) &&
        isFit(model),
    )
    .sort((a, b) => (a.order ?? 0) - (b.order ?? 0))[0] ?? null;
