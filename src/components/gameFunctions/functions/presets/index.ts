/*
 * Gathers the ready-made setups under one key each, so that callers can pick one or walk through
 * all.
 */
import { datingPreset } from './dating';
import { fullDiceRulesPreset, lightDiceRulesPreset } from './fifthEdition';
import type { FunctionPreset } from './functionPreset';
import { survivalPreset } from './survival';

/**
 * `satisfies` checks each value but keeps the exact keys in the type, which a `Record` annotation
 * would widen to any string.
 */
export const presets = {
  presetDndLite: lightDiceRulesPreset,
  presetDnd: fullDiceRulesPreset,
  presetDating: datingPreset,
  presetSurvival: survivalPreset,
} satisfies Record<string, FunctionPreset>;
