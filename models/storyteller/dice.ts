/*
 * Turns a typed message into a roll: the notation is parsed, the dice are thrown, and only the
 * fields that apply are put in the entry. The roller can be passed in, which makes results
 * repeatable.
 */
import { randomInt } from 'node:crypto';
import type { RollEntry } from '@/types/message';
import { badRequest } from '../../kit/errors';

const NOTATION =
  /^\s*(\d{1,2})?d(\d{1,4})\s*([+-]\s*\d{1,4})?(?:\s+(adv|dis)\w*)?(?:\s+dc\s*(\d{1,4}))?(?:\s+(.*))?$/is;

export type DieRoller = (faces: number) => number;
/**
 * The upper bound of `randomInt` is exclusive, hence the extra one.
 */
const byChance: DieRoller = faces => randomInt(1, faces + 1);

/** Rolls dice written in notation, such as "2d6+1" or "d20-1 dis dc 15 climb the wall". */
export function rollDiceNotation(text: string, throwDie = byChance): RollEntry {
  // Text that isn't notation is tried again behind "d20 ", so "open the door" becomes the reason
  // for a plain d20 roll.
  const [, count = '1', faces = '20', plus = '', rule, dc, reason] =
    NOTATION.exec(text) ?? NOTATION.exec(`d20 ${text}`) ?? [];
  const sides = Number(faces);
  const dice = Number(count);
  if (sides < 2 || dice < 1) throw badRequest('These dice do not exist.');
  // Advantage and disadvantage count for a single die only; "2d6 adv" is simply summed.
  const isDouble = Boolean(rule) && dice === 1;
  const rolls = Array.from({ length: isDouble ? 2 : dice }, () => throwDie(sides));
  const isHigh = rule?.toLowerCase() === 'adv';
  const value = isDouble ? (isHigh ? Math.max : Math.min)(...rolls) : rolls.reduce((sum, roll) => sum + roll, 0);
  const modifier = Number(plus.replace(/\s/g, '')) || 0;
  // For "d20-1 dis dc 15" with throws of 18 and 15, the lower 15 is kept and the total is 14,
  // which fails.
  const total = value + modifier;
  const isD20 = sides === 20 && dice === 1;
  return {
    roll: value,
    die: `d${sides}`,
    total,
    ...(rolls.length > 1 && { rolls }),
    ...(modifier && { modifier }),
    ...(isDouble && { [isHigh ? 'advantage' : 'disadvantage']: true }),
    ...(dc && { dc: Number(dc), success: total >= Number(dc) }),
    ...(isD20 && { nat20: value === 20, nat1: value === 1 }),
    ...(reason?.trim() && { reason: reason.trim() }),
  };
}
