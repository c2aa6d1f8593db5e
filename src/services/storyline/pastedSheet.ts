/*
 * Merges a character sheet copied as JSON into an existing one. The text is parsed and checked as
 * a whole first, then each list is reduced to rows with new names, and these are rebuilt field by
 * field with limited lengths. Clipboard content can have any shape, so values stay `unknown` until
 * a check has narrowed them. The given sheet is not changed: the result holds a new one and tells
 * how much was added.
 */
import type { CharacterSheet, SheetItem, SheetSkill, SheetStat, StatType } from '@/types/functions';

const LONGEST = { name: 60, value: 50, description: 500, notes: 4000 };
const MAX_VALUES = 20;
/**
 * Typed as unknown so that `includes` accepts an unchecked value, while `satisfies` still checks
 * the names.
 */
const TYPES: readonly unknown[] = ['number', 'text', 'boolean', 'enum'] satisfies StatType[];

type Unknown = Record<string, unknown>;
const isText = (value: unknown): value is string => typeof value === 'string' && value.trim() !== '';
const isRecord = (value: unknown): value is Unknown => typeof value === 'object' && value !== null;
const listOf = (value: unknown) => (Array.isArray(value) ? value : []);
const textOf = (value: unknown, longest: number) => (typeof value === 'string' ? value.slice(0, longest) : '');
const keyOf = (name: unknown) => (typeof name === 'string' ? name.trim().toLowerCase() : '');

function parseCopiedSheet(text: string): Unknown | null {
  let found: unknown;
  try {
    found = JSON.parse(text);
  } catch {
    return null;
  }
  // The marker and a list of stats are both required, even if that list is empty.
  if (!isRecord(found) || !found.velmoraStatSchema || !Array.isArray(found.stats)) return null;
  // Without stats, items or skills, only notes that aren't blank make the sheet worth pasting.
  const holds = found.stats.length || listOf(found.inventory).length || listOf(found.skills).length;
  return holds || isText(found.custom) ? found : null;
}

/**
 * Drops rows that aren't objects, have no name or are named like an existing row. " Rope" is
 * dropped if the sheet has "rope".
 */
const listMissingRows = (rows: readonly { name?: unknown }[] = [], given: unknown) =>
  listOf(given).filter(
    (one): one is Unknown & { name: string } =>
      isRecord(one) && isText(one.name) && !rows.some(({ name }) => keyOf(name) === keyOf(one.name)),
  );

const nameOf = ({ name }: { name: string }) => name.trim().slice(0, LONGEST.name);

function statOf(one: Unknown & { name: string }): SheetStat {
  const { base, modifier, type, enumValues } = one;
  // Blank values are removed before the limit is applied, so they don't use up any of the 20
  // places.
  const values = listOf(enumValues)
    .filter(isText)
    .map(value => value.slice(0, LONGEST.value))
    .slice(0, MAX_VALUES);
  // Optional fields are left out unless they are valid, so a modifier of 0 or an unknown type
  // leaves no key behind.
  return {
    name: nameOf(one),
    base: typeof base === 'number' || isText(base) ? base : '',
    ...(typeof modifier === 'number' && modifier !== 0 && { modifier }),
    ...(TYPES.includes(type) && { type: type as StatType }),
    ...(type === 'enum' && Array.isArray(enumValues) && { enumValues: values }),
  };
}

const itemOf = (one: Unknown & { name: string }): SheetItem => ({
  name: nameOf(one),
  quantity: typeof one.quantity === 'number' && one.quantity > 0 ? one.quantity : 1,
  description: textOf(one.description, LONGEST.description),
  equipped: one.equipped === true,
});

const skillOf = (one: Unknown & { name: string }): SheetSkill => ({
  name: nameOf(one),
  description: textOf(one.description, LONGEST.description),
});

/**
 * The numbers count the added rows, not the rows of the whole sheet.
 */
export interface PastedSheetResult {
  sheet: CharacterSheet;
  stats: number;
  items: number;
  skills: number;
  notes: boolean;
}

/** Existing rows are not replaced. Returns null if the text is not a copied sheet. */
export function pasteIntoCharacterSheet(sheet: CharacterSheet, text: string): PastedSheetResult | null {
  const found = parseCopiedSheet(text);
  if (!found) return null;
  const stats = listMissingRows(sheet.stats, found.stats).map(statOf);
  const items = listMissingRows(sheet.inventory, found.inventory).map(itemOf);
  const skills = listMissingRows(sheet.skills, found.skills).map(skillOf);
  // Pasted notes only fill notes that are missing or blank.
  const custom = isText(found.custom) && !isText(sheet.custom) ? found.custom.slice(0, LONGEST.notes) : undefined;
  // Spreading 0 or undefined adds nothing, so a list without new rows stays as it was, and a
  // missing one stays missing.
  return {
    sheet: {
      ...sheet,
      ...(stats.length && { stats: [...(sheet.stats ?? []), ...stats] }),
      ...(items.length && { inventory: [...(sheet.inventory ?? []), ...items] }),
      ...(skills.length && { skills: [...(sheet.skills ?? []), ...skills] }),
      ...(custom && { custom }),
    },
    stats: stats.length,
    items: items.length,
    skills: skills.length,
    notes: custom !== undefined,
  };
}
