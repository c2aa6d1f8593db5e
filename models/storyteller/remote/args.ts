/** What a model has written as the arguments of a call. Models are not careful: a number comes as text, one thing as a list. */
export type Args = Record<string, unknown>;

const isObject = (value: unknown): value is Args =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** The arguments, or nothing when they are not an object; some models write the object as a text within the text. */
export function toArgs(written: string): Args | undefined {
  if (!written.trim()) return {};
  try {
    const value: unknown = JSON.parse(written);
    return isObject(value) ? value : typeof value === 'string' ? toArgs(value) : undefined;
  } catch {
    return undefined;
  }
}

export const text = (value: unknown): string =>
  typeof value === 'string' ? value : typeof value === 'number' ? String(value) : '';

export function number(value: unknown): number | undefined {
  const parsed = typeof value === 'string' ? Number.parseFloat(value) : value;
  return typeof parsed === 'number' && Number.isFinite(parsed) ? Math.trunc(parsed) : undefined;
}

export const list = (value: unknown): unknown[] =>
  Array.isArray(value) ? value : value === undefined || value === null ? [] : [value];

export const texts = (value: unknown): string[] => list(value).map(text).filter(Boolean);
export const objects = (value: unknown): Args[] => list(value).filter(isObject);
