const isBlank = (value: unknown) => value === undefined || value === null || value === '';

/** Whether two values say the same. A member that is empty says as much as one that is not there. */
export function isEquivalent(a: unknown, b: unknown): boolean {
  if (Object.is(a, b) || (isBlank(a) && isBlank(b))) return true;
  if (!isContainer(a) || !isContainer(b) || Array.isArray(a) !== Array.isArray(b)) return false;
  return [...new Set([...Object.keys(a), ...Object.keys(b)])].every(key => isEquivalent(a[key], b[key]));
}

const isContainer = (value: unknown): value is Record<string, unknown> => typeof value === 'object' && value !== null;

/** The members of `now` that say something else than those of `before`; one that has gone is null. */
export function changesSince<Value extends object>(before: Value, now: Value): Partial<Value> {
  const names = new Set([...Object.keys(before), ...Object.keys(now)]) as Set<keyof Value>;
  return Object.fromEntries(
    [...names].filter(name => !isEquivalent(before[name], now[name])).map(name => [name, now[name] ?? null]),
  ) as Partial<Value>;
}
