import type { JsonSchema } from '@/types/functions';

/** The type of a member with what it allows: "string (a | b)", "array [1-n]". */
export function typeText({ type = '', enum: values, minItems, maxItems }: JsonSchema): string {
  const allowed = values ? ` (${values.join(' | ')})` : '';
  const count = type === 'array' && (minItems || maxItems) ? ` [${minItems || 0}-${maxItems || 'n'}]` : '';
  return `${Array.isArray(type) ? type.join(' | ') : type}${allowed}${count}`;
}
