/*
 * Holds the form behind a stat editor: stat definitions become rows of text, are checked, and
 * become definitions again. statToRow and rowsToStatSchema are the two directions, and
 * findStatRowProblem should see a row before it is converted back, since the conversion silently
 * leaves out numbers it cannot read. parseCopiedStats turns pasted text into definitions that
 * statToRow accepts. A missing minimum means 0 throughout.
 */
import { createRandomSeed } from '@/helpers/flow/seed';
import { countTokens } from '@/helpers/text/tokens';
import type { StatDefinition, StatSchema, StatType } from '@/types/functions';

/**
 * Lengths are in characters unless the name says tokens. parseCopiedStats cuts pasted stats to the
 * character limits and the numbers of rows and values, while findStatRowProblem reports too many
 * tokens or values.
 */
export const STAT_LIMITS = {
  rows: 30,
  name: 30,
  description: 400,
  descriptionTokens: 50,
  instruction: 4000,
  instructionTokens: 500,
  values: 20,
  value: 50,
  defaultValue: 100,
  unit: 20,
} as const;

export const STAT_TYPES = ['number', 'text', 'boolean', 'enum'] as const satisfies readonly StatType[];
export const STAT_BAR_COLORS = [
  '#4ade80',
  '#f87171',
  '#f472b6',
  '#A46BEF',
  '#2dd4bf',
  '#fbbf24',
  '#EE64D2',
  '#fb923c',
  '#E7E5EB',
] as const;
/**
 * Taken by position, so reordering the colours changes the default.
 */
export const DEFAULT_STAT_BAR_COLOR = STAT_BAR_COLORS[3];
/**
 * In lower case, as names are lowered before the comparison.
 */
const RESERVED = ['character', 'roll_index'];

/**
 * Accepts six digits after the # only; the short form '#abc' fails.
 */
export const isHexColor = (text: string | undefined) => /^#[0-9a-f]{6}$/i.test(text ?? '');

/** All values are text. */
export interface StatRow {
  /** React key, unchanged while the editor is open. */
  key: string;
  name: string;
  type: StatType;
  description: string;
  instruction: string;
  /**
   * Holds at least one entry in new and converted rows, an empty text if there are no values.
   */
  enumValues: string[];
  defaultValue: string;
  /**
   * '0' in a new row, as a missing minimum means 0.
   */
  min: string;
  max: string;
  unit: string;
  bar: boolean;
  /**
   * May be empty; rowsToStatSchema then uses the default colour if the bar is on.
   */
  barColor: string;
}

/**
 * Each call makes a new key, so two rows never share one by being copied from a constant.
 */
export const createEmptyStatRow = (): StatRow => ({
  key: createRandomSeed(),
  name: '',
  type: 'number',
  description: '',
  instruction: '',
  enumValues: [''],
  defaultValue: '',
  min: '0',
  max: '',
  unit: '',
  bar: false,
  barColor: '',
});

const typed = (value: unknown) => (typeof value === 'number' ? String(value) : '');

/**
 * The empty row comes first in the result and supplies the key and the defaults. Bounds, unit and
 * bar are taken over for numbers only, so other types keep the empty values. A missing minimum is
 * shown as '0'.
 */
export function statToRow(stat: StatDefinition): StatRow {
  const { type = 'number', enumValues = [], min, max, unit = '', bar = false, barColor, defaultValue } = stat;
  const instruction = stat.instruction ?? '';
  // Only texts can be edited here; default values of other types are shown as empty.
  const start = typeof defaultValue === 'string' ? defaultValue : '';
  const isNumber = type === 'number';
  return {
    ...createEmptyStatRow(),
    name: stat.name ?? '',
    type,
    description: stat.description ?? '',
    instruction,
    enumValues: enumValues.length ? [...enumValues] : [''],
    defaultValue: start,
    ...(isNumber && {
      min: typed(min) || '0',
      max: typed(max),
      unit,
      bar,
      barColor: bar ? (barColor ?? DEFAULT_STAT_BAR_COLOR) : '',
    }),
  };
}

/**
 * The default minimum of '0' does not count as a setting, because Number turns it into 0.
 */
export const hasOptionalStatSettings = ({ type, instruction, defaultValue, min, max, unit, bar }: StatRow) =>
  Boolean(
    instruction.trim() || defaultValue || (type === 'number' && (Number(min) || max.trim() || unit.trim() || bar)),
  );

/**
 * The whole text must be a number: '-5', '2.5' and '.5' pass, while '1-2', '1e3' and an empty text
 * give undefined.
 */
const numberIn = (text: string) => (/^-?(\d+(\.\d*)?|\.\d+)$/.test(text.trim()) ? Number(text) : undefined);
const valuesIn = ({ enumValues }: StatRow) => enumValues.map(value => value.trim()).filter(Boolean);

/**
 * Drops unnamed rows and every setting that does not belong to the row's type, so leftovers of
 * another type are not saved.
 */
export const rowsToStatSchema = (rows: readonly StatRow[]): StatSchema =>
  rows
    .filter(({ name }) => name.trim())
    .map(row => {
      const { type, bar, barColor } = row;
      const [min, max] = [numberIn(row.min), numberIn(row.max)];
      const [instruction, unit, defaultValue] = [row.instruction.trim(), row.unit.trim(), row.defaultValue.trim()];
      // A minimum of 0 is falsy and left out, whereas the maximum is compared with undefined so
      // that 0 is kept. The row min '-5', max '0' gives min -5 and max 0.
      return {
        name: row.name.trim(),
        type,
        description: row.description.trim(),
        ...(instruction && { instruction }),
        ...(type === 'number' && {
          ...(min && { min }),
          ...(max !== undefined && { max }),
          ...(unit && { unit }),
        }),
        ...(type === 'enum' && { enumValues: valuesIn(row) }),
        ...(defaultValue && { defaultValue }),
        ...(type === 'number' && bar && { bar, barColor: barColor || DEFAULT_STAT_BAR_COLOR }),
      };
    });

/** Returns a translation key below `statSchema`. */
export function findStatRowProblem(row: StatRow, before: readonly StatRow[]) {
  // Checks run in a fixed order and the first failure is returned, or null if there is none. Only
  // the rows in before are searched for the same name, so a caller that passes the preceding rows
  // gets the later duplicate reported.
  const name = row.name.trim();
  // An unnamed row is not saved, so it is a problem only if text in it would be lost.
  if (!name) return hasContentBesidesName(row) ? ({ key: 'errNeedName' } as const) : null;
  const same = (one: string, other: string) => one.trim().toLowerCase() === other.trim().toLowerCase();
  if (!/^[A-Za-z0-9 ]+$/.test(name)) return { key: 'errNameChars' } as const;
  if (RESERVED.includes(name.toLowerCase())) return { key: 'errNameReserved' } as const;
  if (before.some(other => same(other.name, name))) return { key: 'errNameDupe' } as const;
  const values = valuesIn(row);
  const start = row.defaultValue.trim();
  if (row.type === 'enum') {
    if (!values.length) return { key: 'errEnumValues' } as const;
    if (values.length > STAT_LIMITS.values) return { key: 'errEnumTooMany' } as const;
    // The default has to be one of the values, regardless of case and outer spaces.
    if (start && !values.some(value => same(value, start))) return { key: 'errDefaultEnum' } as const;
  }
  if (row.type === 'number') {
    const [min, max, value] = [numberIn(row.min), numberIn(row.max), numberIn(start)];
    if (row.bar && row.barColor && !isHexColor(row.barColor)) return { key: 'errBarColor' } as const;
    // Separates an empty field, which is allowed, from text that is not a number.
    if ((row.min.trim() && min === undefined) || (row.max.trim() && max === undefined))
      return { key: 'errMinMaxNumeric' } as const;
    if (min !== undefined && max !== undefined && min > max) return { key: 'errMinAboveMax' } as const;
    if (start && value === undefined) return { key: 'errDefaultNumeric' } as const;
    // With an empty minimum, '-1' fails because the limit is 0; with a minimum of '-5' it passes.
    // Both limits are inclusive.
    if (value !== undefined && (value < (min ?? 0) || value > (max ?? Number.POSITIVE_INFINITY)))
      return { key: 'errDefaultRange' } as const;
  }
  const { descriptionTokens, instructionTokens } = STAT_LIMITS;
  // The limit is returned with the key so that a message can state it.
  if (countTokens(row.description.trim()) > descriptionTokens)
    return { key: 'errDescriptionTokens', max: descriptionTokens } as const;
  if (countTokens(row.instruction.trim()) > instructionTokens)
    return { key: 'errInstructionTokens', max: instructionTokens } as const;
  return null;
}

/**
 * Leaves out the minimum, which is '0' even in an untouched row and would make every row look
 * filled.
 */
const hasContentBesidesName = ({ description, instruction, defaultValue, enumValues }: StatRow) =>
  [description, instruction, defaultValue, ...enumValues].some(text => text.trim());

/**
 * Resets what depends on the type, such as default value, options and bounds, but keeps key, name
 * and texts. Choosing the current type again returns the same row, so nothing is lost.
 */
export const changeStatType = (row: StatRow, type: StatType): StatRow => {
  const { enumValues, defaultValue, min, max, unit, bar, barColor } = createEmptyStatRow();
  return type === row.type ? row : { ...row, type, enumValues, defaultValue, min, max, unit, bar, barColor };
};

/**
 * Anything but text becomes '', so pasted values of a wrong type cannot break the string
 * operations below.
 */
const textIn = (value: unknown, longest: number) => (typeof value === 'string' ? value.slice(0, longest) : '');

/**
 * Reads text from the clipboard, which may be anything: without valid JSON, the marker and a list
 * of stats, the result is an empty list. Single fields of a wrong type are emptied or left out
 * instead of rejecting the stat. Texts are only cut to length here, so names, ranges and colours
 * still need findStatRowProblem.
 */
export function parseCopiedStats(text: string): StatDefinition[] {
  let copied: { velmoraStatSchema?: unknown; stats?: unknown } | null = null;
  try {
    copied = JSON.parse(text);
  } catch {
    return [];
  }
  if (!copied?.velmoraStatSchema || !Array.isArray(copied.stats)) return [];
  // Also rules out null, whose typeof is 'object' as well.
  const isNamed = (stat: unknown): stat is Record<string, unknown> =>
    typeof stat === 'object' && stat !== null && textIn((stat as StatDefinition).name, 1000).trim() !== '';
  // Filters before cutting, so unusable entries do not take up any of the 30 places.
  return copied.stats
    .filter(isNamed)
    .slice(0, STAT_LIMITS.rows)
    .map(stat => {
      const type = STAT_TYPES.find(type => type === stat.type);
      // JSON can hold a number such as 1e999, which parses to Infinity.
      const finite = (value: unknown) => (typeof value === 'number' && Number.isFinite(value) ? value : undefined);
      // Numbers and booleans become text, 100 for example '100', because statToRow shows only
      // texts as default values. Null, lists and objects are left out.
      const isPlain = ['string', 'number', 'boolean'].includes(typeof stat.defaultValue);
      // Seven characters are enough for a # and six digits.
      const colour = textIn(stat.barColor, 7);
      return {
        name: textIn(stat.name, 1000).trim().slice(0, STAT_LIMITS.name),
        type: type ?? 'number',
        description: textIn(stat.description, STAT_LIMITS.description),
        instruction: textIn(stat.instruction, STAT_LIMITS.instruction),
        ...(type === 'number' && {
          min: finite(stat.min),
          max: finite(stat.max),
          unit: textIn(stat.unit, STAT_LIMITS.unit),
          ...(Boolean(stat.bar) && { bar: true, ...(colour && { barColor: colour }) }),
        }),
        ...(type === 'enum' &&
          Array.isArray(stat.enumValues) && {
            enumValues: stat.enumValues
              .filter(value => typeof value === 'string')
              .slice(0, STAT_LIMITS.values)
              .map(value => value.slice(0, STAT_LIMITS.value)),
          }),
        ...(isPlain && { defaultValue: String(stat.defaultValue).trim().slice(0, STAT_LIMITS.defaultValue) }),
      };
    });
}

/**
 * Without a default value the key is absent, not undefined, as for Gold.
 */
const figure = (name: string, description: string, defaultValue?: string, more: Partial<StatDefinition> = {}) => ({
  name,
  type: 'number' as const,
  description,
  ...(defaultValue !== undefined && { defaultValue }),
  ...more,
});

/**
 * These have to come through the editor and the clipboard unchanged, which the tests check.
 * Default values are therefore texts, a minimum of 0 is not written out, and each bar names its
 * colour.
 */
export const EXAMPLE_STATS: StatSchema = [
  {
    name: 'Class',
    type: 'enum',
    description: 'Character class: determines skill pool and strengths',
    enumValues: ['Warrior', 'Mage', 'Rogue', 'Ranger', 'Healer', 'Bard'],
  },
  {
    name: 'Condition',
    type: 'text',
    description:
      'Active conditions and state, dead or alive included, such as Poisoned, Stunned or Dead. Healthy when healthy and alive.',
    defaultValue: 'Healthy',
  },
  figure('HP', 'Hit points', '100', { bar: true, barColor: '#4ade80' }),
  figure('MP', 'Zuzu points', '50', { bar: true, barColor: '#A46BEF' }),
  figure('STR', 'Strength: melee attacks, carrying, breaking', '10'),
  figure('DEX', 'Dexterity: ranged attacks, dodge, stealth', '10'),
  figure('CON', 'Constitution: health, endurance, poison resistance', '10'),
  figure('INT', 'Intelligence: magic power, knowledge, crafting', '10'),
  figure('WIS', 'Wisdom: perception, willpower, healing', '10'),
  figure('CHA', 'Charisma: persuasion, deception, intimidation', '10'),
  figure('Level', 'Character level', '1'),
  figure('XP', 'Experience points', '0'),
  figure('Gold', 'Currency'),
];
