/**
 * Lays stored preferences over the defaults. Members the store did not know yet keep their default, and so do stored
 * values of another kind (a list where a record belongs), because one of those would bring down every reader at once.
 */
export function restoreOver<T extends object>(defaults: T, stored: unknown): T {
  if (kindOf(stored) !== 'record') return defaults;
  const restored = { ...defaults } as Record<string, unknown>;
  for (const [key, value] of Object.entries(stored as object)) {
    const fallback = restored[key];
    if (fits(value, fallback)) restored[key] = isGroup(fallback) ? restoreOver(fallback, value) : value;
  }
  return restored as T;
}

const kindOf = (value: unknown) =>
  Array.isArray(value) ? 'list' : value !== null && typeof value === 'object' ? 'record' : typeof value;

/** A default of null (or none) says nothing about the kind. */
const fits = (value: unknown, fallback: unknown) =>
  fallback === null || fallback === undefined || kindOf(value) === kindOf(fallback);

/** A record with members of its own; an empty one is a map whose entries are the user's. */
const isGroup = (value: unknown): value is object =>
  kindOf(value) === 'record' && Object.keys(value as object).length > 0;
