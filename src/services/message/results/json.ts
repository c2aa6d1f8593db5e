/** Parses the arguments or the result of a tool call; returns undefined if the JSON is incomplete or invalid. */
export function parseJson(text: string | undefined): unknown {
  try {
    return text ? JSON.parse(text) : undefined;
  } catch {
    return undefined;
  }
}

export type Fields = Record<string, unknown>;

const isFields = (value: unknown): value is Fields => typeof value === 'object' && value !== null;

export const fieldsOf = (value: unknown): Fields => (isFields(value) && !Array.isArray(value) ? value : {});
export const parseFields = (text: string | undefined) => fieldsOf(parseJson(text));

/** The objects in a list; other values are dropped. */
export const recordsOf = (value: unknown) => (Array.isArray(value) ? value.filter(isFields) : []);
export const listOf = <T>(value: unknown) => (Array.isArray(value) ? (value as T[]) : []);
export const textOf = (value: unknown) => (typeof value === 'string' ? value : '');
export const numberIn = (value: unknown) => (typeof value === 'number' ? value : undefined);
