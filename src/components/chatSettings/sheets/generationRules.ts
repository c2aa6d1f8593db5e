import { table } from '@/constants/table';
import type { ChatSettings } from '@/types/chatSettings';
import type { LlmModel } from '@/types/llm';

const TEMPERATURES: Partial<Record<string, number>> = table({ low: 0.8, medium: 1, high: 1.2, max: 1.5 });
const LENGTHS: Partial<Record<string, number>> = table({ short: 200, medium: 400, long: 800 });
/** What a limit is called; without one, the length decides. */
const LIMITS: Partial<Record<string, string>> = table({ high: '2k', max: '20k' });

export const temperatureText = (temperature?: string) => (TEMPERATURES[temperature ?? ''] ?? 1).toFixed(1);

/** Whether the model thinks before it writes. */
export const isReasoning = (model: LlmModel | null, settings: ChatSettings) =>
  Boolean(model?.reasoningModel && (!model.reasoningOptions?.toggleable || settings.reasoning));

/** Whoever thinks without a limit writes without one. */
export const isUnlimited = (model: LlmModel | null, settings: ChatSettings) =>
  isReasoning(model, settings) && model?.reasoningOptions?.maxTokenAdjustable === false;

/** The most tokens that a reply of the chat's model may have, as people read it. */
export function replyLimit(model: LlmModel | null, settings: ChatSettings): string {
  const byLength = String(LENGTHS[settings.responseLength ?? 'medium'] ?? LENGTHS.medium);
  if (model?.free) return byLength;
  if (isUnlimited(model, settings)) return '20k';
  return LIMITS[settings.responseTokenLimit ?? 'capped'] ?? byLength;
}

/** The digits of a context limit while it is typed; null when the model cannot read that much. */
export function typedLimit(text: string, max = 0): string | null {
  const digits = text.replace(/\D/g, '');
  return Number(digits) > max ? null : digits;
}
