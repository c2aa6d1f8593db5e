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

/** For whoever reads them with usual values: a choice that is null was not made. */
export const madeChoices = <S extends object>(settings: S) =>
  Object.fromEntries(Object.entries(settings).filter(([, value]) => value !== null)) as S;
