/*
 * Merges two edited versions of character sheets against their common earlier state. Characters
 * are paired by ID, rows by name, and the last argument wins where both sides changed the same
 * thing.
 */
import type { CharacterStates, LiveSheet } from '@/types/snapshots';

interface Named {
  name?: string;
}

/**
 * Compares by JSON text, so a different key order counts as a change.
 */
const same = (a: unknown, b: unknown) => JSON.stringify(a) === JSON.stringify(b);
const find = <Row extends Named>(rows: readonly Row[], { name = '' }: Named) =>
  rows.find(row => (row.name ?? '').trim().toLowerCase() === name.trim().toLowerCase());

/** Rows that were changed in `mine` win, all others come from `theirs`. */
export function mergeSheetRows<Row extends Named>(
  before: readonly Row[] = [],
  theirs: readonly Row[] = [],
  mine: readonly Row[] = [],
): Row[] {
  if (same(before, theirs)) return [...mine];
  // A row unchanged in mine takes their version, or goes if they removed it. With HP 10 before, 8
  // in theirs and 10 in mine, the result is 8.
  const kept = mine.flatMap(row => (same(find(before, row), row) ? (find(theirs, row) ?? []) : row));
  // A row that was in before but is missing in mine was removed there, so it must not return.
  const added = theirs.filter(row => !find(before, row) && !find(mine, row));
  return [...kept, ...added];
}

const merged = <Value>(before: Value, theirs: Value, mine: Value) => (same(before, mine) ? theirs : mine);

export function mergeCharacterSheets(before: LiveSheet = {}, theirs: LiveSheet = {}, mine: LiveSheet = {}): LiveSheet {
  const sheet: LiveSheet = { ...theirs, ...mine };
  for (const part of ['stats', 'skills', 'inventory'] as const) {
    if (!theirs[part] && !mine[part]) continue;
    Object.assign(sheet, { [part]: mergeSheetRows<Named>(before[part], theirs[part], mine[part]) });
  }
  for (const part of ['custom', 'activeAppearance'] as const) {
    const value = merged<unknown>(before[part], theirs[part], mine[part]);
    // Deletes the key that the spread may have copied, so a cleared value does not come back.
    if (value === undefined) delete sheet[part];
    else Object.assign(sheet, { [part]: value });
  }
  return sheet;
}

/**
 * A character missing in mine counts as unchanged there.
 */
export const mergeCharacterStates = (before: CharacterStates, theirs: CharacterStates, mine: CharacterStates) =>
  Object.fromEntries(
    Object.keys({ ...theirs, ...mine }).map(id => [
      id,
      mergeCharacterSheets(before[id], theirs[id], mine[id] ?? before[id]),
    ]),
  );
