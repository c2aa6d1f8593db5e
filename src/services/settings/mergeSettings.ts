type Settings = Record<string, unknown>;

const isRecord = (value: unknown): value is Settings =>
  value !== null && typeof value === 'object' && !Array.isArray(value);

/**
 * Merges changes into settings: records recursively, lists as a whole. Null is a value that restores the default;
 * undefined changes nothing.
 */
export function mergeSettings<S extends object>(settings: S, changes: Partial<S>): S {
  const merged = { ...settings } as Settings;
  for (const [key, value] of Object.entries(changes)) {
    if (value === undefined) continue;
    merged[key] = isRecord(value) ? mergeSettings(isRecord(merged[key]) ? merged[key] : {}, value) : value;
  }
  return merged as S;
}

/** Removes settings that are null, so that the reader's defaults apply. */
export const removeNullSettings = <S extends object>(settings: S) =>
  Object.fromEntries(Object.entries(settings).filter(([, value]) => value !== null)) as S;
