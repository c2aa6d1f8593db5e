/*
 * Checks the text for a schema's type, enum values and item limits, where zero limits count as no
 * limits.
 */
import { formatSchemaType } from './formatSchemaType';

it.each([
  [{ type: 'string', enum: ['a', 'b'] }, 'string (a | b)'],
  [{ type: 'array', minItems: 1 }, 'array [1-n]'],
  [{ type: 'array', maxItems: 5 }, 'array [0-5]'],
  [{ type: 'array', minItems: 0, maxItems: 0 }, 'array'],
  [{}, ''],
])('formats the schema type %j as "%s"', (schema, text) => {
  expect(formatSchemaType(schema)).toBe(text);
});
