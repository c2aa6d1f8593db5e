import { isSame } from './same';

/**
 * For what travels whole although two tabs or devices may change it: `theirs`, as it is by now, with what was changed here
 * since `before`. Records are compared by their members, lists by their entries.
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

function listWithTouched(before: unknown[], theirs: unknown[], mine: unknown[]) {
  const isIn = (list: unknown[], entry: unknown) => list.some(other => isSame(other, entry));
  const kept = theirs.filter(entry => isIn(mine, entry) || !isIn(before, entry));
  return [...kept, ...mine.filter(entry => !isIn(before, entry) && !isIn(theirs, entry))];
}

type Members = Record<string, unknown>;

const listOf = (value: unknown): unknown[] => (Array.isArray(value) ? value : []);
const isRecord = (value: unknown): value is Members =>
  value !== null && typeof value === 'object' && !Array.isArray(value);
