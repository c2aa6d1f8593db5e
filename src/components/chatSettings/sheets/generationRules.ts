import { table } from '@/constants/table';
import type { ChatSettings } from '@/types/chatSettings';
import type { LlmModel } from '@/types/llm';

const TEMPERATURES: Partial<Record<string, number>> = table({ low: 0.8, medium: 1, high: 1.2, max: 1.5 });
const LENGTHS: Partial<Record<string, number>> = table({ short: 200, medium: 400, long: 800 });
/** Names of known limits; other limits are shown as a number. */
const LIMITS: Partial<Record<string, string>> = table({ high: '2k', max: '20k' });

export const formatTemperature = (temperature?: string) => (TEMPERATURES[temperature ?? ''] ?? 1).toFixed(1);

export const isReasoningEnabled = (model: LlmModel | null, settings: ChatSettings) =>
  Boolean(model?.reasoningModel && (!model.reasoningOptions?.toggleable || settings.reasoning));

/** Without a limit for reasoning, the reply has no limit either. */
export const hasUnlimitedReplyLength = (model: LlmModel | null, settings: ChatSettings) =>
  isReasoningEnabled(model, settings) && model?.reasoningOptions?.maxTokenAdjustable === false;

export function formatReplyTokenLimit(model: LlmModel | null, settings: ChatSettings): string {
  const byLength = String(LENGTHS[settings.responseLength ?? 'medium'] ?? LENGTHS.medium);
  if (model?.free) return byLength;
  if (hasUnlimitedReplyLength(model, settings)) return '20k';
  return LIMITS[settings.responseTokenLimit ?? 'capped'] ?? byLength;
}

/** Returns null if the limit exceeds what the model supports. */
export function parseTypedTokenLimit(text: string, max = 0): string | null {
  const digits = text.replace(/\D/g, '');
  return Number(digits) > max ? null : digits;
}
