import type { SheetItem, SheetSkill, SheetStat } from '@/types/functions';
import { badRequest } from '../../kit/errors';
import { fields, flag, type InputReader, list, number, oneOf, optional, textUpTo, title } from '../../kit/shape';

const name = title(200);
const word = textUpTo(200);
const prose = textUpTo(4000);
/** Values that users have typed are text; unchanged ones keep their type. */
const value: InputReader<string | number | boolean> = (given, name) =>
  typeof given === 'boolean' || (typeof given === 'number' && Number.isFinite(given)) ? given : prose(given, name);
const modifier: InputReader<string | number> = (given, name) =>
  typeof given === 'number' && Number.isFinite(given) ? given : word(given, name);

const LONGEST_SHEET = 50_000;
const LONGEST_SHEETS = 200_000;

/**
 * Limits the size of a character sheet: the storyteller reads it for each reply, and it is sent with each update of a
 * reply.
 */
export function requireSheetSize<T extends object>(sheet: T): T {
  if (JSON.stringify(sheet).length > LONGEST_SHEET)
    throw badRequest('This sheet is too long. The limit is 50,000 characters.');
  return sheet;
}

export function requireTotalSheetSize<T extends object>(sheets: T): T {
  if (JSON.stringify(sheets).length > LONGEST_SHEETS)
    throw badRequest('The sheets of this story are too long. The limit is 200,000 characters in total.');
  return sheets;
}

export const characterSheetShape = {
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
