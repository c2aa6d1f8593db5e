/*
 * Writes stat definitions or a filled character sheet as JSON text for the clipboard. Both formats
 * carry the same marker and a stats list, which parseCopiedStats requires when text is pasted.
 * Empty fields are left out to keep the text short.
 */
import type { CharacterSheet, SheetStat, StatDefinition, StatSchema } from '@/types/functions';

const isNumber = (value: unknown) => typeof value === 'number';

/**
 * The default is written twice, so 100 appears as defaultValue and as base. Limits are tested by
 * type because a plain truth test would lose a min or max of 0.
 */
const createClipboardStat = ({
  name,
  type,
  enumValues,
  description,
  instruction,
  min,
  max,
  unit,
  defaultValue,
  bar,
  barColor,
}: StatDefinition) => ({
  name,
  type,
  ...(enumValues?.length && { enumValues }),
  ...(description && { description }),
  ...(instruction && { instruction }),
  ...(isNumber(min) && { min }),
  ...(isNumber(max) && { max }),
  ...(unit && { unit }),
  ...(defaultValue !== undefined && defaultValue !== null && { defaultValue, base: defaultValue }),
  ...(bar && { bar: true, ...(barColor && { barColor }) }),
});

export const formatStatsForClipboard = (schema: StatSchema) =>
  JSON.stringify({ velmoraStatSchema: 1, stats: schema.map(createClipboardStat) });

/**
 * Longest texts in characters; formatSheetForClipboard cuts longer ones.
 */
const LONGEST = { name: 60, description: 500, notes: 4000 };
const TYPES = ['number', 'text', 'boolean', 'enum'];

const named = <Entry extends { name?: string }>(entries: readonly Entry[] = []) => entries.filter(({ name }) => name);
/**
 * Builds a new object, so other fields of an item or skill are not copied.
 */
const told = ({ name, description }: { name: string; description?: string }) => ({
  name: name.slice(0, LONGEST.name),
  ...(description && { description: description.slice(0, LONGEST.description) }),
});
/**
 * A base of 0 is kept; only undefined, null and '' leave it out.
 */
const valued = ({ name, type, base, modifier }: SheetStat) => ({
  name: String(name).slice(0, LONGEST.name),
  ...(type && TYPES.includes(type) && { type }),
  ...(base !== undefined && base !== null && base !== '' && { base }),
  ...(isNumber(modifier) && modifier !== 0 && { modifier }),
});

/**
 * Returns null if the sheet has nothing to copy. Entries without a name do not count.
 */
export function formatSheetForClipboard(sheet: CharacterSheet): string | null {
  const stats = named(sheet.stats).map(valued);
  const inventory = named(sheet.inventory).map(({ quantity = 0, equipped, ...item }) => {
    const { name, ...rest } = told(item);
    return { name, ...(quantity > 0 && { quantity }), ...rest, ...(equipped === true && { equipped }) };
  });
  const skills = named(sheet.skills).map(told);
  // Notes of blanks only are dropped, but other notes keep their surrounding spaces.
  const custom = sheet.custom?.trim() ? sheet.custom.slice(0, LONGEST.notes) : undefined;
  if (!stats.length && !inventory.length && !skills.length && !custom) return null;
  return JSON.stringify({
    velmoraStatSchema: 1,
    stats,
    ...(inventory.length && { inventory }),
    ...(skills.length && { skills }),
    ...(custom && { custom }),
  });
}
