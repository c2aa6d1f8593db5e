/*
 * Creates character sheets from a stat schema and applies requested changes to them. Changes are
 * handled in a fixed order: stats, skills, items, then notes, with additions before removals, so
 * something added in a request can also be removed by it. Each step builds on the sheet left by
 * the previous one and records what really changed in `update`. The sheet passed in is not
 * modified, and `valueAfter` decides what a requested stat value means.
 */
import type { CharacterSheet, SheetItem, SheetSkill, SheetStat, StatDefinition, StatSchema } from '@/types/functions';
import type { SheetUpdate } from '@/types/message';

type Value = number | string | boolean;
type Named = string | { name: string };

export interface RequestedSheetChanges {
  /** For each stat, by name: its new value, or a relative change such as "+2" or "-3". */
  stats?: Record<string, unknown>;
  skillsAdded?: SheetSkill[];
  skillsRemoved?: Named[];
  itemsAdded?: SheetItem[];
  /**
   * A plain name removes everything held of that item, while an object can remove just a part
   * through its quantity.
   */
  itemsRemoved?: (string | SheetItem)[];
  custom?: string;
}

const MAX_NOTES = 4000;

const same = (a: string, b: string) => a.trim().toLowerCase() === b.trim().toLowerCase();
const nameOf = (one: Named) => (typeof one === 'string' ? one : one.name);

/**
 * A numeric stat whose default is missing or not a number starts at 0. Other types keep their
 * default, or start as an empty string.
 */
export const createInitialCharacterSheet = (schema: StatSchema): CharacterSheet => ({
  stats: schema.map(({ name, type = 'number', defaultValue }) => ({
    name,
    type,
    base: type === 'number' ? Number(defaultValue) || 0 : (defaultValue ?? ''),
  })),
});

/** `refused` explains which changes were not possible. */
export function applySheetChanges(sheet: CharacterSheet, requestedChanges: RequestedSheetChanges, schema: StatSchema) {
  const update: Omit<SheetUpdate, 'character'> = {};
  const refused: string[] = [];
  // This copy is shallow, so the lists in it still belong to `sheet`. Every change below must
  // replace a list, never push into it.
  const next: CharacterSheet = { ...sheet };

  for (const [name, wanted] of Object.entries(requestedChanges.stats ?? {})) {
    const stats: SheetStat[] = next.stats ?? [];
    const definition = schema.find(one => same(one.name, name));
    const known = stats.find(stat => same(stat.name, name));
    // An empty schema accepts any stat name, and a stat already on the sheet can change even if
    // the schema lacks it.
    if (!known && !definition && schema.length) {
      refused.push(`There is no stat "${name}". The stats are: ${schema.map(stat => stat.name).join(', ')}.`);
      continue;
    }
    const from = known?.base;
    const to = valueAfter(wanted, from, definition);
    if (to === undefined) refused.push(`"${name}" cannot become ${JSON.stringify(wanted)}.`);
    // A value equal to the old one is neither refused nor reported.
    if (to === undefined || to === from) continue;
    // The spelling on the sheet wins over the schema's, and the schema's over the request's, so
    // "STRENGTH" doesn't rename "Strength".
    const stat = { ...known, name: known?.name ?? definition?.name ?? name.trim(), base: to };
    next.stats = known ? stats.map(one => (one === known ? stat : one)) : [...stats, stat];
    update.stats = [...(update.stats ?? []), { name: stat.name, ...(from !== undefined && { from }), to, base: to }];
  }

  for (const skill of requestedChanges.skillsAdded ?? []) {
    // A skill that is already there is skipped without a refusal, as is the removal of an unknown
    // one below.
    if (next.skills?.some(({ name }) => same(name, skill.name))) continue;
    next.skills = [...(next.skills ?? []), skill];
    update.skillsAdded = [...(update.skillsAdded ?? []), skill];
  }
  for (const name of (requestedChanges.skillsRemoved ?? []).map(nameOf)) {
    const gone = next.skills?.find(skill => same(skill.name, name));
    if (!gone) continue;
    next.skills = next.skills!.filter(skill => skill !== gone);
    update.skillsRemoved = [...(update.skillsRemoved ?? []), { name: gone.name }];
  }

  for (const item of requestedChanges.itemsAdded ?? []) {
    const quantity = Math.max(1, item.quantity ?? 1);
    const held = next.inventory?.find(({ name }) => same(name, item.name));
    // Adding to a held item changes only its quantity, and a missing quantity counts as 1: one
    // rope plus 2 gives 3. The update reports the 2 added, not the total.
    next.inventory = held
      ? next.inventory!.map(one => (one === held ? { ...one, quantity: (one.quantity || 1) + quantity } : one))
      : [...(next.inventory ?? []), { ...item, quantity }];
    update.itemsAdded = [...(update.itemsAdded ?? []), { ...item, quantity }];
  }
  for (const item of requestedChanges.itemsRemoved ?? []) {
    const held = next.inventory?.find(({ name }) => same(name, nameOf(item)));
    if (!held) {
      refused.push(`Nobody can lose "${nameOf(item)}": it is not there.`);
      continue;
    }
    const had = held.quantity || 1;
    // With 5 held, removing 2 leaves 3, and removing 9 takes just the 5 and drops the item. A
    // quantity of 0 still removes 1.
    const quantity = Math.min(had, typeof item === 'string' ? had : Math.max(1, item.quantity ?? had));
    next.inventory = next.inventory!.flatMap(one =>
      one !== held ? one : quantity < had ? { ...one, quantity: had - quantity } : [],
    );
    update.itemsRemoved = [...(update.itemsRemoved ?? []), { name: held.name, quantity }];
  }

  // Notes that are too long are cut, not refused. An empty string clears them, while undefined
  // leaves them alone.
  const notes = requestedChanges.custom?.slice(0, MAX_NOTES);
  if (notes !== undefined && notes !== (sheet.custom ?? '')) {
    next.custom = notes;
    update.customUpdated = true;
  }
  return { sheet: next, update: Object.keys(update).length ? update : undefined, refused };
}

/**
 * Returns undefined if the value is impossible. `false`, 0 and an empty string can be valid
 * results, so callers must compare with undefined.
 */
function valueAfter(wanted: unknown, from: Value | undefined, definition?: StatDefinition): Value | undefined {
  const type = definition?.type ?? (typeof wanted === 'boolean' ? 'boolean' : undefined);
  if (type === 'boolean') return same(String(wanted), 'true') || (same(String(wanted), 'false') ? false : undefined);
  if (type === 'enum') return definition?.enumValues?.find(value => same(value, String(wanted)));
  if (typeof wanted !== 'string' && typeof wanted !== 'number') return undefined;
  if (type === 'text') return String(wanted);
  // A blank string must become NaN, since `Number('')` would turn it into 0.
  const number = typeof wanted === 'number' ? wanted : Number(wanted.trim().replace('−', '-') || Number.NaN);
  // Without a known type, text such as "tired" is kept as it is; a numeric stat refuses it.
  if (!Number.isFinite(number)) return type === 'number' ? undefined : String(wanted);
  // A defined stat can't go below 0 unless its definition sets `min`; an undefined one has no
  // limits.
  const { min = 0, max = Number.POSITIVE_INFINITY } = definition ?? { min: Number.NEGATIVE_INFINITY };
  // If a stat can't be negative, a negative number must be a relative change.
  const isChange = typeof wanted === 'string' ? /^\s*[+−-]/.test(wanted) : number < 0 && min >= 0;
  // From 5, "-3" gives 2, and "-8" gives -3, which is raised to a minimum of 0. A plain 7 replaces
  // the 5. A stat without a value yet counts from its default.
  const value = isChange ? (Number(from ?? definition?.defaultValue) || 0) + number : number;
  return Math.min(max, Math.max(min, value));
}
