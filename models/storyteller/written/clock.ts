import { escapeRegExp } from '@/helpers/text/escapeRegExp';
import type { StatDefinition, StatSchema } from '@/types/functions';
import { upperFirst } from '../../language/pronouns';
import { plainForm } from './persons';
import { printed } from './statements';

const whileThere = /\bwhen(?:ever)? (?:you|they)(?:’re|'re| are) (\p{Ll}+)/u;
const diving = /\b(?:under|dive|dives|diving|swim|swims|below)\b/gu;
const isPlaced = ({ description = '' }: StatDefinition) => whileThere.test(description);

/** "What is left in your suit when you are under", "Back to 10 on deck": it counts in one place, and begins anew in another. */
export function placed({ description = '', instruction = '' }: StatDefinition, told: string, now: number) {
  const written = `${description} ${instruction}`;
  const [, state = ''] = whileThere.exec(description) ?? [];
  const [, back = '', place = ''] = /\bBack to (\d+) (?:on|at|in|when) (?:the )?(\p{L}+)/iu.exec(written) ?? [];
  if (!state) return undefined;
  const last = (words: RegExp) => [...told.toLowerCase().matchAll(words)].at(-1)?.index ?? -1;
  const isThere =
    last(state === 'under' ? diving : new RegExp(`\\b${escapeRegExp(state)}\\b`, 'gu')) >
    (place ? last(new RegExp(`\\b(?:${escapeRegExp(place.toLowerCase())}|surface)\\b`, 'gu')) : -1);
  return isThere ? undefined : back ? Number(back) - now : 0;
}

/** "At 10 you have to lie down": what comes of it when a stat gets there. */
export function turnsOf({ description, instruction }: StatDefinition): { at: number; told: string }[] {
  const written = printed([description, instruction].filter(Boolean).join(' '));
  return [
    ...written.matchAll(/(?<=^|[.!?] )At (\d+)(?: or (?:more|less|fewer|above|below))?[:,]? ([^.!?]+[.!?]?)/g),
  ].map(([, at, told = '']) => ({
    at: Number(at),
    told: upperFirst(
      told.replace(
        /^(?:the player|\{\{user\}\}|they) (is|are|has|have|\p{Ll}+s)\b/iu,
        (_, verb: string) =>
          `you ${{ is: 'are', has: 'have' }[verb] ?? (verb === 'are' || verb === 'have' ? verb : plainForm(verb))}`,
      ),
    ).replace(/(?<![.!?])$/, '.'),
  }));
}

/** People lose these by what happens to them, and not by the hour. */
const ofBody = /\b(?:health|hp|hit points?|li(?:fe|ves)|wounds?|sanity|stamina)\b/i;

/** What is left of something when the story begins with all of it, and that says what happens when it is gone. */
export const isClock = (stat: StatDefinition) =>
  stat.type === 'number' &&
  !ofBody.test(stat.name) &&
  stat.max !== undefined &&
  Number(stat.defaultValue) === stat.max &&
  turnsOf(stat).some(({ at, told }) => at === (stat.min ?? 0) && !deadly.test(told));

/** What nobody lives through is an end by itself. */
export const deadly =
  /\b(?:dies?|dead|suffocates?|drowns?|freezes?|starves?|explodes?|killed|you lose|game over|over for you|arrested|caught|thrown (?:in|into|out)|fired|expelled|banished|executed)\b/i;

/** The stat that runs down to the end of the story, and how that begins. */
export function clockIn(schema: StatSchema): { name: string; at: number; told: string } | undefined {
  const stat = schema.find(isClock);
  const end = stat && turnsOf(stat).find(({ at }) => at === (stat.min ?? 0));
  return stat && end && { name: stat.name, ...end };
}

/** An evening is over after as many turns. */
const LONGEST = 13;

/** Time goes on whatever somebody does, and no slower than that. */
export const passing = ({ min = 0, max = 0 }: StatDefinition) => -Math.ceil((max - min) / LONGEST);

/** Nobody wants to be told with every word that time goes on, or air: only when a quarter of it is gone. */
export function isWorthTelling(stat: StatDefinition, now: number, by: number): boolean {
  if (!isClock(stat) && !isPlaced(stat)) return true;
  const { min = 0, max = 0 } = stat;
  const quarter = (value: number) => Math.ceil(((value - min) / (max - min || 1)) * 4);
  return quarter(now) !== quarter(now + by);
}
