import type { JsonSchema } from '@/types/functions';

/** Type of a property with its constraints, such as "string (a | b)" or "array [1-n]". */
export function formatSchemaType({ type = '', enum: values, minItems, maxItems }: JsonSchema): string {
  const allowed = values ? ` (${values.join(' | ')})` : '';
  const count = type === 'array' && (minItems || maxItems) ? ` [${minItems || 0}-${maxItems || 'n'}]` : '';
  return `${Array.isArray(type) ? type.join(' | ') : type}${allowed}${count}`;
}
