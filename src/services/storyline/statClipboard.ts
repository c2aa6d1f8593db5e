import type { StatDefinition, StatSchema } from '@/types/functions';

const isNumber = (value: unknown) => typeof value === 'number';

/** One stat as the stat editor takes it from the clipboard. */
const copyOf = ({
  name,
  type,
  enumValues,
  description,
  instruction,
  min,
  max,
  unit,
  defaultValue,
  bar,
  barColor,
}: StatDefinition) => ({
  name,
  type,
  ...(enumValues?.length && { enumValues }),
  ...(description && { description }),
  ...(instruction && { instruction }),
  ...(isNumber(min) && { min }),
  ...(isNumber(max) && { max }),
  ...(unit && { unit }),
  ...(defaultValue !== undefined && defaultValue !== null && { defaultValue, base: defaultValue }),
  ...(bar && { bar: true, ...(barColor && { barColor }) }),
});

/** A stat schema as text, to be pasted into another storyline. */
export const statClipboard = (schema: StatSchema) =>
  JSON.stringify({ velmoraStatSchema: 1, stats: schema.map(copyOf) });
