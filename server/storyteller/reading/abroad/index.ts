import type { Moment } from '../../../world/story';
import type { Slot } from '../slots';
import * as de from './de';
import * as es from './es';
import * as ja from './ja';
import { spelled } from './signs';

/** Languages whose messages are understood by the words that give them away, and by the order of their sentences. */
const languages = new Map(
  Object.entries({ de, es, ja }).map(([code, { signs, slotsOf }]) => [
    code,
    { slotsOf, signs: signs.map(([moment, words]) => [moment, spelled(words)] as const) },
  ]),
);

/** What a message does, and what an answer may take up of it. Undefined for English, and for languages unknown here. */
export function readAbroad(
  language: string,
  typed: string,
): { moment: Moment; slots: Partial<Record<Slot, string>> } | undefined {
  const known = languages.get(language);
  if (!known) return undefined;
  const moment = known.signs.find(([, words]) => words.test(typed.toLowerCase()))?.[0] ?? 'speech';
  return { moment, slots: known.slotsOf(typed) };
}
