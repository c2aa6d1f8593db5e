/**
 * The arguments of a function call. Models make mistakes: they may send a string instead of a number, or a single item
 * instead of a list.
 */
export type ModelFunctionArguments = Record<string, unknown>;

const isObject = (value: unknown): value is ModelFunctionArguments =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Parses the arguments; undefined if they are no object. Some models encode the object as JSON twice. */
export function parseFunctionArguments(written: string): ModelFunctionArguments | undefined {
  if (!written.trim()) return {};
  try {
    const value: unknown = JSON.parse(written);
    return isObject(value) ? value : typeof value === 'string' ? parseFunctionArguments(value) : undefined;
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

export const toTextList = (value: unknown): string[] => list(value).map(text).filter(Boolean);
export const toObjectList = (value: unknown): ModelFunctionArguments[] => list(value).filter(isObject);
