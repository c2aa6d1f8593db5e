import type { SheetItem, SheetSkill, SheetStat } from '@/types/functions';
import { fields, flag, list, maybe, number, oneOf, type Reader, upTo } from '../kit/shape';

const word = upTo(200);
const prose = upTo(4000);
/** Typed values are text; those that were only read keep their type. */
const value: Reader<string | number | boolean> = (given, name) =>
  typeof given === 'boolean' || (typeof given === 'number' && Number.isFinite(given)) ? given : prose(given, name);
const modifier: Reader<string | number> = (given, name) =>
  typeof given === 'number' && Number.isFinite(given) ? given : word(given, name);

/** What people write into the sheet of a character. */
export const sheetShape = {
  stats: list(
    fields<SheetStat>({
      name: word,
      type: maybe(oneOf('number', 'text', 'boolean', 'enum')),
      enumValues: maybe(list(word)),
      base: maybe(value),
      modifier: maybe(modifier),
    }),
  ),
  inventory: list(
    fields<SheetItem>({ name: word, quantity: maybe(number), description: maybe(prose), equipped: maybe(flag) }),
  ),
  skills: list(fields<SheetSkill>({ name: word, cost: maybe(word), description: maybe(prose) })),
  custom: prose,
};
