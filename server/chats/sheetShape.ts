import type { SheetItem, SheetSkill, SheetStat } from '@/types/functions';
import { fields, flag, list, maybe, number, oneOf, upTo } from '../kit/shape';

const word = upTo(200);
const prose = upTo(4000);

/** What people write into the sheet of a character. */
export const sheetShape = {
  stats: list(
    fields<SheetStat>({
      name: word,
      type: maybe(oneOf('number', 'text', 'boolean', 'enum')),
      enumValues: maybe(list(word)),
      base: maybe(prose),
      modifier: maybe(word),
    }),
  ),
  inventory: list(
    fields<SheetItem>({ name: word, quantity: maybe(number), description: maybe(prose), equipped: maybe(flag) }),
  ),
  skills: list(fields<SheetSkill>({ name: word, description: maybe(prose) })),
  custom: prose,
};
