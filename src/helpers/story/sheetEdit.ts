/*
 * Converts a character sheet to text rows for editing and back, and checks the rows against the
 * story's stat definitions. characterSheetToDraft completes the sheet from the schema and links
 * each row to its definition. draftToCharacterSheet and findInvalidStat both go through keptRows,
 * so exactly the stats that would be saved are checked. formatStatWithModifier prepares a single
 * stat for display.
 */
import type { CharacterSheet, SheetStat, StatDefinition, StatSchema, StatType } from '@/types/functions';

/** All values are text. */
export interface StatRow {
  name: string;
  type?: StatType;
  enumValues?: string[];
  base: string;
  modifier: string;
  /** The story's definition of this stat; undefined for stats that the player has added. */
  definition?: StatDefinition;
}

export type CharacterSheetPart = keyof CharacterSheet;

export interface CharacterSheetDraft extends Required<Pick<CharacterSheet, 'skills' | 'inventory' | 'custom'>> {
  rows: StatRow[];
}

export const MAX_SHEET_NOTES_CHARACTERS = 4000;

const textOf = (value: unknown) => (value === undefined || value === null ? '' : String(value));
const isNamed = ({ name }: { name?: string }) => Boolean(name?.trim());
/**
 * Ignores case but not spaces around the name.
 */
const keyOf = ({ name }: { name?: string }) => (name ?? '').toLowerCase();

/**
 * Reads '12 HP' as 12 and 'strong' as null. Callers must compare with null, because 0 is a valid
 * number.
 */
export const parseLeadingNumber = (value: unknown): number | null => {
  const number = typeof value === 'number' ? value : Number.parseFloat(textOf(value));
  return Number.isFinite(number) ? number : null;
};

/**
 * Drops everything but digits, so '1,200' gives 1200 and an empty text gives 0. Nine digits at
 * most keep the number exact.
 */
export const parseItemCount = (text: string) => Number(text.replace(/\D/g, '').slice(0, 9));

export const emptySheets = (): Required<CharacterSheet> => ({ stats: [], inventory: [], skills: [], custom: '' });

export const createDefaultStat = ({ name, type = 'number', enumValues, defaultValue }: StatDefinition): SheetStat => ({
  name,
  base: textOf(defaultValue),
  modifier: '',
  type,
  enumValues,
});

/**
 * Stats of the schema come first and in its order, followed by those that only the sheet has. A
 * known stat keeps its value but takes type and options from the schema, so a changed definition
 * reaches old sheets. If the sheet repeats a defined name, the last one counts and the others are
 * dropped.
 */
export function sheetsFromSchema(schema: StatSchema, sheet?: CharacterSheet | null): Required<CharacterSheet> {
  const stats = sheet?.stats ?? [];
  const defined = schema.filter(isNamed).map(definition => {
    const first = createDefaultStat(definition);
    const known = stats.findLast(stat => keyOf(stat) === keyOf(definition));
    return known ? { ...known, type: first.type, enumValues: first.enumValues } : first;
  });
  const own = stats.filter(stat => !defined.some(one => keyOf(one) === keyOf(stat)));
  return { ...emptySheets(), ...sheet, stats: [...defined, ...own] };
}

export const sheetStatsToRows = (stats: readonly SheetStat[], schema: StatSchema) =>
  stats.map(
    (stat): StatRow => ({
      ...stat,
      base: textOf(stat.base),
      modifier: textOf(stat.modifier),
      definition: schema.findLast(definition => isNamed(definition) && keyOf(definition) === keyOf(stat)),
    }),
  );

export function characterSheetToDraft(sheet: CharacterSheet, schema: StatSchema): CharacterSheetDraft {
  return {
    rows: sheetStatsToRows(sheetsFromSchema(schema, sheet).stats, schema),
    skills: sheet.skills ?? [],
    inventory: sheet.inventory ?? [],
    custom: sheet.custom ?? '',
  };
}

/** Unnamed rows and empty stats of the story are left out. */
export function draftToCharacterSheet({
  rows,
  skills,
  inventory,
  custom,
}: CharacterSheetDraft): Required<CharacterSheet> {
  // Empty fields are left out instead of stored as ''. The text '0' is kept as a base, while an
  // item with a quantity of 0 or none is saved with 1.
  return {
    stats: keptRows(rows).map(
      ({ name, type, enumValues, base, modifier }): SheetStat => ({
        name: name.trim(),
        ...(type && { type }),
        ...(enumValues?.length && { enumValues }),
        ...(base.trim() && { base: base.trim() }),
        ...(modifier.trim() && { modifier: modifier.trim() }),
      }),
    ),
    skills: skills.filter(isNamed),
    inventory: inventory.filter(isNamed).map(item => ({ ...item, quantity: item.quantity || 1 })),
    custom,
  };
}

/**
 * A stat that the player added needs only a name. One of the story also needs a base or a
 * modifier; if it is dropped, sheetsFromSchema brings it back with its default value.
 */
const keptRows = (rows: readonly StatRow[]) =>
  rows.filter(({ name, base, modifier, definition }) => name.trim() && (!definition || base.trim() || modifier.trim()));

export interface StatProblem {
  text: 'statNotNumber' | 'statOutOfRange' | 'statInvalidOption' | 'statModNotNumber';
  values: Record<string, string | number>;
}

/**
 * Returns the first problem only, or null. Stats without a definition may hold anything, and an
 * empty base is accepted for every type.
 */
export function findInvalidStat(rows: readonly StatRow[]): StatProblem | null {
  for (const { name, definition, base, modifier } of keptRows(rows)) {
    if (!definition) continue;
    // Without a minimum the lower limit is 0, so '-1' is out of range unless the definition allows
    // it.
    const { type = 'number', min = 0, max, enumValues = [] } = definition;
    const value = base.trim();
    if (type === 'number' && value) {
      const number = parseLeadingNumber(value);
      if (number === null) return { text: 'statNotNumber', values: { name } };
      // With a maximum of 20, '25 HP' is read as 25 and reported with min 0 and max 20.
      if (number < min || (typeof max === 'number' && number > max))
        return { text: 'statOutOfRange', values: { name, min, max: max ?? '∞' } };
    }
    // Options match regardless of case.
    if (type === 'enum' && value && !enumValues.some(one => one.toLowerCase() === value.toLowerCase()))
      return { text: 'statInvalidOption', values: { name, options: enumValues.join(', ') } };
    if (type === 'number' && modifier.trim() && parseLeadingNumber(modifier) === null)
      return { text: 'statModNotNumber', values: { name } };
  }
  return null;
}

/**
 * Base '10' with modifier '2' gives '+2', change 1 and effective '12'. A modifier that is a word
 * is shown as it is, but leaves the effective value at the base. A missing base or a modifier of 0
 * is shown as a dash.
 */
export function formatStatWithModifier({ base, modifier }: SheetStat) {
  const by = parseLeadingNumber(modifier) ?? 0;
  const value = textOf(base) ? parseLeadingNumber(base) : null;
  const shown = textOf(base) || '—';
  const isWord = parseLeadingNumber(modifier) === null && Boolean(textOf(modifier));
  return {
    base: shown,
    modifier: by ? `${by > 0 ? '+' : ''}${by}` : isWord ? textOf(modifier) : '—',
    change: Math.sign(by),
    effective: value !== null && by ? String(value + by) : shown,
  };
}
