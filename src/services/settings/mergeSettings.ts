type Settings = Record<string, unknown>;

const isRecord = (value: unknown): value is Settings =>
  value !== null && typeof value === 'object' && !Array.isArray(value);

/**
 * Lays changes over settings: records key by key at every depth, lists whole. Null is a value, which puts a choice back
 * to its default; a key without any value changes nothing.
 */
export function mergeSettings<S extends object>(settings: S, changes: Partial<S>): S {
  const merged = { ...settings } as Settings;
  for (const [key, value] of Object.entries(changes)) {
    if (value === undefined) continue;
    merged[key] = isRecord(value) ? mergeSettings(isRecord(merged[key]) ? merged[key] : {}, value) : value;
  }
  return merged as S;
}

/** Whether two values say the same, wherever they were made. */
export function isSameSetting(one: unknown, other: unknown): boolean {
  if (Object.is(one, other)) return true;
  if (Array.isArray(one) && Array.isArray(other)) {
    return one.length === other.length && one.every((value, i) => isSameSetting(value, other[i]));
  }
  if (!isRecord(one) || !isRecord(other)) return false;
  return [...new Set([...Object.keys(one), ...Object.keys(other)])].every(key => isSameSetting(one[key], other[key]));
}
