import { table } from '@/constants/table';
import type { StatDefinition, StatSchema } from '@/types/functions';
import type { StatChange } from '@/types/message';

export const STAT_GAIN_COLOR = '#4ade80';
export const STAT_LOSS_COLOR = '#f87171';
const LEVEL = 'rgba(255,255,255,0.5)';
export const MAGIC_STAT_COLOR = '#EF6BD4';

interface StatLine {
  text: string;
  /** "base": a value was set or removed. "modifier": a bonus or penalty on the value has changed. */
  kind: 'base' | 'modifier';
  color: string;
}

interface Context {
  /** Name of the character that a heading already shows, so that it is not repeated in each line. */
  character?: string | null;
  schema?: StatSchema | null;
  /** Shows the previous modifier if the stat has no base value. */
  showsEarlierModifier?: boolean;
}

/** The changes of a sheet as text: "Speed: 30 → 25 ft". */
export function formatStatChanges(
  changes: readonly StatChange[],
  { character, schema, showsEarlierModifier }: Context,
) {
  return changes.flatMap((change): StatLine[] => {
    const unit = definitionOf(schema, change.name)?.unit;
    const line = formatStatChange(change, unit, showsEarlierModifier);
    if (!line) return [];
    const isOther = change.character && change.character !== character;
    return [isOther ? { ...line, text: `${change.character} ${line.text}` } : line];
  });
}

export function formatStatChange(change: StatChange, unit?: string, showsEarlierModifier = false): StatLine | null {
  const { name, base, prevBase, modifier, prevModifier, baseValue, removed } = change;
  if (removed) return { kind: 'base', text: `− ${name}`, color: MAGIC_STAT_COLOR };
  if (typeof baseValue === 'number' && typeof modifier === 'number') {
    const before = baseValue + numberOr(prevModifier, 0);
    const after = baseValue + modifier;
    const color = after === before ? LEVEL : after > before ? STAT_GAIN_COLOR : STAT_LOSS_COLOR;
    return { kind: 'modifier', text: `${name}: ${movement(before, after, unit)}`, color };
  }
  if (modifier != null) {
    const color = typeof modifier !== 'number' ? LEVEL : modifier < 0 ? STAT_LOSS_COLOR : STAT_GAIN_COLOR;
    let text = `${name}: ${modifier}`;
    if (showsEarlierModifier && prevModifier) text = `${name}: ${movement(prevModifier, modifier, unit)}`;
    else if (typeof modifier === 'number') text = `${name} ${modifier > 0 ? '+' : ''}${measured(modifier, unit)}`;
    return { kind: 'modifier', text, color };
  }
  if (base == null) return null;
  const text = prevBase == null ? measured(base, unit) : movement(prevBase, base, unit);
  return { kind: 'base', text: `${name}: ${text}`, color: MAGIC_STAT_COLOR };
}

export interface StatBar {
  name: string;
  current: number;
  prev: number;
  max: number;
  color: string;
  /** Unit after the value, such as "%" or " ft". Words begin with a space. */
  unit: string;
}

/**
 * The progress bars of the changed stats. A modifier replaces the bar of its base value, because it has more
 * information.
 */
export function createStatBars(changes: readonly StatChange[], schema?: StatSchema | null): StatBar[] {
  const bars = new Map<string, StatBar>();
  for (const change of changes) {
    const { name, base, prevBase, modifier, prevModifier, baseValue, removed } = change;
    const key = name?.toLowerCase();
    const color = key && !removed && barColor(schema, name);
    if (!color) continue;
    const isModified = typeof baseValue === 'number' && typeof modifier === 'number';
    if (!isModified && typeof base !== 'number') continue;
    const value = isModified ? baseValue : (base as number);
    const max = getMaxOfStatBar(definitionOf(schema, name), value, isModified);
    if (max <= 0 || (!isModified && bars.has(key))) continue;
    const current = isModified ? baseValue + modifier : value;
    const before = isModified ? baseValue + numberOr(prevModifier, 0) : numberOr(prevBase, value);
    const unit = definitionOf(schema, name)?.unit ?? '';
    bars.set(key, {
      name,
      current,
      max,
      prev: Math.min(max, Math.max(0, before)),
      color: typeof color === 'string' ? color : color(current / max),
      unit: formatUnitSuffix(unit),
    });
  }
  return [...bars.values()];
}

/**
 * The maximum of a progress bar: the story's maximum for this stat. If there is none, it is the value itself for
 * modified stats, and the default start value for reduced ones.
 */
export function getMaxOfStatBar(definition: StatDefinition | undefined, value: number, isModified: boolean) {
  const start = isModified ? value : Number(definition?.defaultValue) || 0;
  return Math.max(value, definition?.max ?? start);
}

export function getStatChangeColor(color: string, isLoss: boolean) {
  const hex = /^#([0-9a-f]{6})$/i.exec(color)?.[1];
  if (!hex) return color.replace(/(?<![\d.])[\d.]+(?=\s*\)$)/, isLoss ? '0.3' : '1');
  const channels = [0, 2, 4].map(at => Number.parseInt(hex.slice(at, at + 2), 16));
  return isLoss
    ? `rgba(${channels.join(',')},0.3)`
    : `rgb(${channels.map(channel => Math.round(channel + (255 - channel) * 0.55)).join(',')})`;
}

/** Used for stories without stat definitions; the keys are common names of stats. */
export const COMMON_STAT_COLORS: Readonly<Record<string, string | ((fill: number) => string)>> = table({
  hp: fill => (fill > 0.5 ? STAT_GAIN_COLOR : fill > 0.25 ? '#fbbf24' : STAT_LOSS_COLOR),
  mp: MAGIC_STAT_COLOR,
  mana: MAGIC_STAT_COLOR,
  sp: MAGIC_STAT_COLOR,
  sta: '#fbbf24',
  stamina: '#fbbf24',
  energy: '#EE64D2',
  ep: '#EE64D2',
  ap: 'rgba(255,255,255,0.9)',
  action: 'rgba(255,255,255,0.9)',
});

function barColor(schema: StatSchema | null | undefined, name: string) {
  if (!Array.isArray(schema) || !schema.length) {
    const key = name.toLowerCase();
    return Object.hasOwn(COMMON_STAT_COLORS, key) ? COMMON_STAT_COLORS[key] : undefined;
  }
  const definition = definitionOf(schema, name);
  return definition?.bar ? definition.barColor || MAGIC_STAT_COLOR : undefined;
}

const definitionOf = (schema: StatSchema | null | undefined, name?: string): StatDefinition | undefined =>
  Array.isArray(schema) ? schema.find(stat => stat.name && stat.name.toLowerCase() === name?.toLowerCase()) : undefined;

type Value = number | string | boolean;

const numberOr = (value: unknown, fallback: number) => (typeof value === 'number' ? value : fallback);
const isWord = (unit: string) => /^[a-z]/i.test(unit);
export const formatUnitSuffix = (unit = '') => (isWord(unit) ? ` ${unit}` : unit);
const measured = (value: Value, unit = '') =>
  typeof value === 'number' && unit ? `${value}${isWord(unit) ? ' ' : ''}${unit}` : String(value);

/** A change of a value. A unit that is a word appears once, a symbol after each number: "30 → 25 ft", "40% → 55%". */
function movement(from: Value, to: Value, unit = '') {
  if (typeof from !== 'number' || typeof to !== 'number') return `${from} → ${to}`;
  return isWord(unit) ? `${from} → ${measured(to, unit)}` : `${from}${unit} → ${to}${unit}`;
}
