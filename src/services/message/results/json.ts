/**
 * Reads JSON and values of unknown shape without throwing: broken or empty text becomes undefined,
 * and a value of the wrong type becomes an empty default or undefined, so callers can read fields
 * straight away.
 */
export function parseJson(text: string | undefined): unknown {
  try {
    return text ? JSON.parse(text) : undefined;
  } catch {
    return undefined;
  }
}

export type JsonObject = Record<string, unknown>;

/**
 * Arrays pass this check too, which is why `toJsonObject` excludes them separately.
 */
const isFields = (value: unknown): value is JsonObject => typeof value === 'object' && value !== null;

export const toJsonObject = (value: unknown): JsonObject => (isFields(value) && !Array.isArray(value) ? value : {});
export const parseJsonObject = (text: string | undefined) => toJsonObject(parseJson(text));

export const toJsonObjects = (value: unknown) => (Array.isArray(value) ? value.filter(isFields) : []);
/**
 * Checks just the array itself; the element type is the caller's claim.
 */
export const toArrayOrEmpty = <T>(value: unknown) => (Array.isArray(value) ? (value as T[]) : []);
export const toStringOrEmpty = (value: unknown) => (typeof value === 'string' ? value : '');
export const toNumberOrUndefined = (value: unknown) => (typeof value === 'number' ? value : undefined);
