import type { SheetItem, SheetSkill, SheetStat } from '@/types/functions';
import { badRequest } from '../../kit/errors';
import { fields, flag, list, number, oneOf, optional, type Reader, title, upTo } from '../../kit/shape';

const name = title(200);
const word = upTo(200);
const prose = upTo(4000);
/** Values that users have typed are text; unchanged ones keep their type. */
const value: Reader<string | number | boolean> = (given, name) =>
  typeof given === 'boolean' || (typeof given === 'number' && Number.isFinite(given)) ? given : prose(given, name);
const modifier: Reader<string | number> = (given, name) =>
  typeof given === 'number' && Number.isFinite(given) ? given : word(given, name);

const LONGEST_SHEET = 50_000;
const LONGEST_SHEETS = 200_000;

/** Limits the size of a sheet: the storyteller reads it for each reply, and it is sent with each update of a reply. */
export function shortSheet<T extends object>(sheet: T): T {
  if (JSON.stringify(sheet).length > LONGEST_SHEET)
    throw badRequest('This sheet is too long: 50,000 characters are the most.');
  return sheet;
}

/** Limits the total size of all sheets of a playthrough. */
export function shortSheets<T extends object>(sheets: T): T {
  if (JSON.stringify(sheets).length > LONGEST_SHEETS)
    throw badRequest('The sheets of this story are full: 200,000 characters are the most for all of them.');
  return sheets;
}

/** The parts of a character sheet that users can edit. */
export const sheetShape = {
  stats: list(
    fields<SheetStat>({
      name,
      type: optional(oneOf('number', 'text', 'boolean', 'enum')),
      enumValues: optional(list(word)),
      base: optional(value),
      modifier: optional(modifier),
    }),
  ),
  inventory: list(
    fields<SheetItem>({ name, quantity: optional(number), description: optional(prose), equipped: optional(flag) }),
  ),
  skills: list(fields<SheetSkill>({ name, cost: optional(word), description: optional(prose) })),
  custom: prose,
};
