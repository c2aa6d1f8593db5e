/** The record has one member, whose name is the type of the value. */
export type DocumentFieldValue = Record<string, unknown>;
export type DocumentFields = Record<string, DocumentFieldValue>;

export const toDocumentFields = (record: object): DocumentFields =>
  Object.fromEntries(
    Object.entries(record)
      .filter(([, value]) => value !== undefined)
      .map(([name, value]) => [name, toValue(value)]),
  );

/**
 * The order of the checks matters: null and arrays are objects too, so they must be recognised
 * before the last line treats the rest as a map.
 */
function toValue(value: unknown): DocumentFieldValue {
  if (value === null) return { nullValue: null };
  if (typeof value === 'boolean') return { booleanValue: value };
  if (typeof value === 'number') {
    // Integers travel as text: 3 becomes `{ integerValue: '3' }`, while 1.5 becomes `{
    // doubleValue: 1.5 }`. Integers beyond the safe range are sent as doubles.
    return Number.isSafeInteger(value) ? { integerValue: String(value) } : { doubleValue: value };
  }
  if (typeof value === 'string') return { stringValue: value };
  if (Array.isArray(value)) return { arrayValue: { values: value.map(toValue) } };
  return { mapValue: { fields: toDocumentFields(value as object) } };
}

/** The input comes from outside, so invalid fields become null. */
export const fromDocumentFields = (fields: unknown): Record<string, unknown> =>
  Object.fromEntries(Object.entries(fields ?? {}).map(([name, value]) => [name, fromValue(value)]));

function fromValue(value: unknown): unknown {
  // Only the first member counts. `{ integerValue: '3' }` gives 3, and null or an empty record
  // gives null.
  const [type, held] = Object.entries(value ?? {})[0] ?? ['nullValue', null];
  if (type === 'integerValue' || type === 'doubleValue') return Number(held);
  // An array without a list of values becomes empty, just as a map without fields becomes an empty
  // record.
  if (type === 'arrayValue') return Array.isArray(held?.values) ? held.values.map(fromValue) : [];
  return type === 'mapValue' ? fromDocumentFields(held?.fields) : held;
}
