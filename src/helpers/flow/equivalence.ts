/**
 * Compares values by content and collects changed fields, treating undefined, null and an empty
 * string as the same blank.
 */
const isBlank = (value: unknown) => value === undefined || value === null || value === '';

/** Deep comparison in which an empty field equals a missing one. */
export function isEquivalent(a: unknown, b: unknown): boolean {
  if (Object.is(a, b) || (isBlank(a) && isBlank(b))) return true;
  if (!isContainer(a) || !isContainer(b) || Array.isArray(a) !== Array.isArray(b)) return false;
  // Keys of both sides are merged, so a field that only `b` has also counts: `{ x: 1 }` equals `{
  // x: 1, y: '' }` but not `{ x: 1, y: 0 }`.
  return [...new Set([...Object.keys(a), ...Object.keys(b)])].every(key => isEquivalent(a[key], b[key]));
}

const isContainer = (value: unknown): value is Record<string, unknown> => typeof value === 'object' && value !== null;

/** Removed fields are null. */
export function findChangedFields<Value extends object>(before: Value, now: Value): Partial<Value> {
  const names = new Set([...Object.keys(before), ...Object.keys(now)]) as Set<keyof Value>;
  return Object.fromEntries(
    [...names].filter(name => !isEquivalent(before[name], now[name])).map(name => [name, now[name] ?? null]),
  ) as Partial<Value>;
}
