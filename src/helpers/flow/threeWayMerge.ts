/*
 * Compares both sides with their common base and descends through fields and entries until only
 * one side differs or the values can't be split further. Lists whose entries all have distinct
 * names are matched by name, other lists by position or by the range each side replaced.
 * `hasMergeConflict` takes a similar walk without merging, and the merge itself uses it to decide
 * whether lists without names can be combined.
 */
import { isEquivalent } from './equivalence';

/**
 * Merges two edited versions of a record: `mine` from this page and `theirs` from the server, which both started from
 * `before`. Objects merge by field, lists by entry. A change on one side wins over a deletion on the other.
 */
export function mergeThreeWay<Value>(before: Value, theirs: Value, mine: Value): Value {
  if (isEquivalent(before, mine)) return theirs;
  if (isEquivalent(before, theirs)) return mine;
  if (Array.isArray(mine)) return listWithTouched(listOf(before), listOf(theirs), mine) as Value;
  if (!isRecord(mine) || !isRecord(theirs)) return mine;
  const old: Members = isRecord(before) ? before : {};
  const members = Object.keys(mine).map(key => [key, mergeThreeWay(old[key], theirs[key], mine[key])]);
  // Fields that `mine` lacks keep the server's value, so leaving out a field doesn't delete it.
  return { ...theirs, ...Object.fromEntries(members) };
}

export function hasMergeConflict(before: unknown, theirs: unknown, mine: unknown): boolean {
  if (isEquivalent(before, mine) || isEquivalent(before, theirs) || isEquivalent(theirs, mine)) return false;
  if (Array.isArray(theirs) && Array.isArray(mine)) {
    const [old, other, own] = [listOf(before), theirs, mine].map(byName);
    if (!old || !other || !own) return hasConflictInListWithoutIds(listOf(before), theirs, mine);
    // An entry missing on one side is no conflict here: the merge keeps it if the other side
    // changed it.
    return [...own].some(([name, entry]) => other.has(name) && hasMergeConflict(old.get(name), other.get(name), entry));
  }
  if (!isRecord(mine) || !isRecord(theirs)) return true;
  const old: Members = isRecord(before) ? before : {};
  return Object.keys(mine).some(key => hasMergeConflict(old[key], theirs[key], mine[key]));
}

/**
 * The order is the priority: an entry with both `_id` and `name` is matched by `_id`, so it stays
 * the same entry when renamed.
 */
const NAMES = ['_id', 'slug', 'toolId', '_characterId', '_musicId', 'name', 'title', 'type'];

/** List entries by name or ID; undefined if an entry has neither or two entries share one. */
function byName(list: readonly unknown[]): Map<unknown, unknown> | undefined {
  const named = new Map(
    list.map(entry => [isRecord(entry) ? NAMES.map(name => entry[name]).find(Boolean) : undefined, entry]),
  );
  // Entries with the same key collapse in the map and make it smaller. A single entry without a
  // key doesn't, hence the separate check for `undefined`.
  return named.size === list.length && !named.has(undefined) ? named : undefined;
}

function listWithTouched(before: unknown[], theirs: unknown[], mine: unknown[]) {
  const [old, other, own] = [before, theirs, mine].map(byName);
  if (old && other && own) {
    // An entry of this page that the server lacks stays only if it is new or was changed here;
    // otherwise the server's deletion applies.
    const kept = [...own].filter(([name, entry]) => other.has(name) || !isEquivalent(old.get(name), entry));
    const added = [...other].filter(([name, entry]) => !own.has(name) && !isEquivalent(old.get(name), entry));
    return [
      ...kept.map(([name, entry]) => (other.has(name) ? mergeThreeWay(old.get(name), other.get(name), entry) : entry)),
      ...added.map(([, entry]) => entry),
    ];
  }
  // Overlapping changes can't be combined without names, so this page's whole list wins.
  if (hasConflictInListWithoutIds(before, theirs, mine)) return mine;
  if (hasSameLength(before, theirs, mine)) return mine.map((entry, i) => mergeThreeWay(before[i], theirs[i], entry));
  const [there, here] = [changeOf(before, theirs), changeOf(before, mine)];
  // An entry that both sides put in appears only once.
  const added = here.entries.filter(entry => !there.entries.some(other => isEquivalent(other, entry)));
  // At the same start, the pure insertion must come first. With base [a], [A] on the server and
  // [n, a] here, the result is [n, A]; the other way round, the last slice would bring the
  // replaced a back.
  const changes = [there, { ...here, entries: added }].sort((a, b) => a.from - b.from || a.to - b.to);
  const [first, last] = changes as [ReplacedListRange, ReplacedListRange];
  return [
    ...before.slice(0, first.from),
    ...first.entries,
    ...before.slice(first.to, last.from),
    ...last.entries,
    ...before.slice(last.to),
  ];
}

const hasSameLength = (...[one, ...others]: unknown[][]) => others.every(({ length }) => length === one?.length);

/**
 * A half-open range of the old list and what replaced it. Equal `from` and `to` mean an insertion,
 * empty `entries` a deletion.
 */
interface ReplacedListRange {
  from: number;
  to: number;
  entries: unknown[];
}

/**
 * Strips the common start and end; what remains is one range, even if it encloses unchanged
 * entries. From [a, b] to [b], the range is 0 to 1 with no entries.
 */
function changeOf(before: unknown[], now: unknown[]): ReplacedListRange {
  const shorter = Math.min(before.length, now.length);
  let from = 0;
  while (from < shorter && isEquivalent(before[from], now[from])) from++;
  let after = 0;
  // The limit keeps the end from overlapping the start: from [a] to [a, a], the only old entry is
  // already counted, so the range is 1 to 1.
  while (after < shorter - from && isEquivalent(before.at(-1 - after), now.at(-1 - after))) after++;
  return { from, to: before.length - after, entries: now.slice(from, now.length - after) };
}

function hasConflictInListWithoutIds(before: unknown[], theirs: unknown[], mine: unknown[]) {
  if (hasSameLength(before, theirs, mine))
    return mine.some((entry, i) => hasMergeConflict(before[i], theirs[i], entry));
  const [there, here] = [changeOf(before, theirs), changeOf(before, mine)];
  // Strict comparison lets ranges touch, so two insertions at the same place don't conflict.
  return there.from < here.to && here.from < there.to;
}

type Members = Record<string, unknown>;

const listOf = (value: unknown): unknown[] => (Array.isArray(value) ? value : []);
const isRecord = (value: unknown): value is Members =>
  value !== null && typeof value === 'object' && !Array.isArray(value);
