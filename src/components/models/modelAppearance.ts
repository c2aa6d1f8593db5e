/*
 * Chooses the colors that tell models apart: a frame gradient by price class and a single color by
 * health status.
 */
import type { GradientColors } from '@/components/kit/look/GradientBorderBackground';
import { palette } from '@/constants/palette';
import { table } from '@/constants/table';
import type { LlmHealth, LlmModel } from '@/types/llm';

const FRAMES: Readonly<Record<'free' | 'premium' | 'standard', GradientColors>> = {
  free: [palette.green[575], palette.limeAlpha[20], palette.limeAlpha[20], palette.green[575]],
  premium: [palette.gold[350], palette.gold[400], palette.magentaAlpha[20], palette.gold[400], palette.gold[350]],
  standard: [palette.magentaAlpha[80], palette.magentaAlpha[20], palette.magentaAlpha[20], palette.magentaAlpha[80]],
};

/**
 * Free is tested before premium, so a model with both flags gets the free frame. Without a model
 * the standard frame applies.
 */
export const getModelFrameColours = (llm: Pick<LlmModel, 'free' | 'premium'> | null) =>
  FRAMES[llm?.free ? 'free' : llm?.premium ? 'premium' : 'standard'];

const HEALTH_COLORS: Readonly<Record<string, string>> = table({
  healthy: palette.green[575],
  degraded: palette.orange[375],
  down: palette.red[375],
});

/**
 * A missing status and one without an entry in the table both end up gray.
 */
export const getModelHealthColor = (status: LlmHealth['status'] | undefined) =>
  HEALTH_COLORS[status ?? ''] ?? palette.gray[400];
