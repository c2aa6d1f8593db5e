/** What the text of a call's arguments or result says; nothing while it is incomplete or broken. */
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

/** The records in a list, whatever else was sent in it. */
export const recordsOf = (value: unknown) => (Array.isArray(value) ? value.filter(isFields) : []);
export const listOf = <T>(value: unknown) => (Array.isArray(value) ? (value as T[]) : []);
export const textOf = (value: unknown) => (typeof value === 'string' ? value : '');
export const numberIn = (value: unknown) => (typeof value === 'number' ? value : undefined);
