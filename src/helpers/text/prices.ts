import type { GenerationModel, QualityOption } from '@/types/media';
import { roundTo, toCredits } from './decimal';

/** The quality that a picture is priced at: the asked one, else the model's default, else its first. */
export function getModelQualityOption(
  model: GenerationModel | null | undefined,
  quality?: string | null,
): QualityOption | null {
  const { enabled, options = [], default: fallback } = model?.qualityConfig ?? {};
  if (!enabled) return null;
  const key = quality || fallback || model?.quality;
  return options.find(option => option.key === key) ?? options[0] ?? null;
}

/** The price of one picture in credits as they are shown. */
export function getModelPrice(
  model: GenerationModel | null | undefined,
  { inputImageCount = 0, quality }: { inputImageCount?: number; quality?: string | null } = {},
) {
  if (!model) return 0;
  const option = getModelQualityOption(model, quality);
  const perInput = option?.costPerInputImage ?? model.costPerInputImage ?? 0;
  const cost = ((option ?? model).costPerImage ?? 0) + perInput * Math.max(0, inputImageCount);
  return roundTo(toCredits(cost * (1 + (model.markupPercent ?? 0) / 100)), 2);
}
