/**
 * Merges stored preferences into the defaults. Missing values, and values of the wrong type (a list instead of a
 * record), are replaced by their default, because they would crash components.
 */
export function mergeStoredPreferences<T extends object>(defaults: T, stored: unknown): T {
  if (kindOf(stored) !== 'record') return defaults;
  const restored = { ...defaults } as Record<string, unknown>;
  for (const [key, value] of Object.entries(stored as object)) {
    const fallback = restored[key];
    if (hasTypeOfDefault(value, fallback))
      restored[key] = isRecordWithFixedFields(fallback) ? mergeStoredPreferences(fallback, value) : value;
  }
  return restored as T;
}

const kindOf = (value: unknown) =>
  Array.isArray(value) ? 'list' : value !== null && typeof value === 'object' ? 'record' : typeof value;

/** If the default is null, the type is unknown and any value is accepted. */
const hasTypeOfDefault = (value: unknown, fallback: unknown) =>
  fallback === null || fallback === undefined || kindOf(value) === kindOf(fallback);

/** An empty record is a map, whose entries are added by the user. */
const isRecordWithFixedFields = (value: unknown): value is object =>
  kindOf(value) === 'record' && Object.keys(value as object).length > 0;
