import { isSame } from './same';

/**
 * For what travels whole although two tabs or devices may change it: `theirs`, as it is by now, with what was changed here
 * since `before`. Records are compared by their members, lists by their entries; an entry that has a name or an id is the
 * same one however it was changed, and what one side has changed is not thrown away by the other.
 */
export function withTouched<Value>(before: Value, theirs: Value, mine: Value): Value {
  if (isSame(before, mine)) return theirs;
  if (isSame(before, theirs)) return mine;
  if (Array.isArray(mine)) return listWithTouched(listOf(before), listOf(theirs), mine) as Value;
  if (!isRecord(mine) || !isRecord(theirs)) return mine;
  const old: Members = isRecord(before) ? before : {};
  const members = Object.keys(mine).map(key => [key, withTouched(old[key], theirs[key], mine[key])]);
  return { ...theirs, ...Object.fromEntries(members) };
}

/** Whether both sides have changed the same words, so that one of them would be lost. */
export function isDisputed(before: unknown, theirs: unknown, mine: unknown): boolean {
  if (isSame(before, mine) || isSame(before, theirs) || isSame(theirs, mine)) return false;
  if (Array.isArray(theirs) && Array.isArray(mine)) {
    const [old, other, own] = [listOf(before), theirs, mine].map(byName);
    if (!old || !other || !own) return true;
    return [...own].some(([name, entry]) => other.has(name) && isDisputed(old.get(name), other.get(name), entry));
  }
  if (!isRecord(mine) || !isRecord(theirs)) return true;
  const old: Members = isRecord(before) ? before : {};
  return Object.keys(mine).some(key => isDisputed(old[key], theirs[key], mine[key]));
}

const NAMES = ['_id', 'slug', 'toolId', '_characterId', '_musicId', 'name', 'title', 'type'];

/** The entries of a list by what they are known by; nothing where one has no such thing, or two have the same. */
function byName(list: readonly unknown[]): Map<unknown, unknown> | undefined {
  const named = new Map(
    list.map(entry => [isRecord(entry) ? NAMES.map(name => entry[name]).find(Boolean) : undefined, entry]),
  );
  return named.size === list.length && !named.has(undefined) ? named : undefined;
}

function listWithTouched(before: unknown[], theirs: unknown[], mine: unknown[]) {
  const [old, other, own] = [before, theirs, mine].map(byName);
  if (old && other && own) {
    const kept = [...own].filter(([name, entry]) => other.has(name) || !isSame(old.get(name), entry));
    const added = [...other].filter(([name, entry]) => !own.has(name) && !isSame(old.get(name), entry));
    return [
      ...kept.map(([name, entry]) => (other.has(name) ? withTouched(old.get(name), other.get(name), entry) : entry)),
      ...added.map(([, entry]) => entry),
    ];
  }
  const isIn = (list: unknown[], entry: unknown) => list.some(other => isSame(other, entry));
  const kept = theirs.filter(entry => isIn(mine, entry) || !isIn(before, entry));
  return [...kept, ...mine.filter(entry => !isIn(before, entry) && !isIn(theirs, entry))];
}

type Members = Record<string, unknown>;

const listOf = (value: unknown): unknown[] => (Array.isArray(value) ? value : []);
const isRecord = (value: unknown): value is Members =>
  value !== null && typeof value === 'object' && !Array.isArray(value);
