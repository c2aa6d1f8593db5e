/*
 * Finds out from an author's own sentences whether a stat is a countdown, what happens when it
 * runs out and how it falls. The parsed effects decide which stats count, and the ending lookup
 * takes its number and narration from the same effects. The helpers for pace and mention work on
 * the stat's range.
 */
import type { StatDefinition, StatSchema } from '@/types/functions';
import { upperFirst } from '../../language/pronouns';
import { toTypographicQuotes } from './statements';
import { secondPersonOf } from './verbForms';

/**
 * "At 3 or less: the train leaves" becomes 3 with "The train leaves."; the words "or less" are
 * dropped, so callers compare with the bare number.
 */
export function findStatEffects({ description, instruction }: StatDefinition): { at: number; narration: string }[] {
  const written = toTypographicQuotes([description, instruction].filter(Boolean).join(' '));
  return [
    ...written.matchAll(/(?<=^|[.!?] )At (\d+)(?: or (?:more|less|fewer|above|below))?[:,]? ([^.!?]+[.!?]?)/g),
  ].map(([, at, narration = '']) => ({
    at: Number(at),
    narration: upperFirst(
      narration.replace(
        /^(?:the player|\{\{user\}\}|they) (is|are|has|have|\p{Ll}+s)\b/iu,
        (_, verb: string) => `you ${secondPersonOf(verb)}`,
      ),
    ).replace(/(?<![.!?])$/, '.'),
  }));
}

/**
 * A stat with such a name is no countdown, even if it starts full.
 */
const statsChangedByEvents = /\b(?:health|hp|hit points?|li(?:fe|ves)|wounds?|sanity|stamina)\b/i;

/** Whether the stat is a countdown: it starts at its maximum, and something happens at its minimum. */
export const isCountdownStat = (stat: StatDefinition) =>
  stat.type === 'number' &&
  !statsChangedByEvents.test(stat.name) &&
  stat.max !== undefined &&
  Number(stat.defaultValue) === stat.max &&
  findStatEffects(stat).some(
    ({ at, narration }) => at === (stat.min ?? 0) && !deadlyConsequencePattern.test(narration),
  );

export const deadlyConsequencePattern =
  /\b(?:dies?|dead|suffocates?|drowns?|freezes?|starves?|explodes?|killed|you lose|game over|over for you|arrested|caught|thrown (?:in|into|out)|fired|expelled|banished|executed)\b/i;

export function findStoryEndingCountdown(
  schema: StatSchema,
): { name: string; at: number; narration: string } | undefined {
  const stat = schema.find(isCountdownStat);
  const end = stat && findStatEffects(stat).find(({ at }) => at === (stat.min ?? 0));
  return stat && end && { name: stat.name, ...end };
}

const MAX_COUNTDOWN_TURNS = 13;

/**
 * Rounding up keeps within the turn limit: a range of 100 falls by 8 and is used up in the 13th
 * turn, a range of 10 falls by 1.
 */
export const countdownChangePerTurn = ({ min = 0, max = 0 }: StatDefinition) =>
  -Math.ceil((max - min) / MAX_COUNTDOWN_TURNS);

/** Countdowns are mentioned only when another quarter is used up. */
export function isCountdownWorthMentioning(stat: StatDefinition, now: number, by: number): boolean {
  if (!isCountdownStat(stat)) return true;
  const { min = 0, max = 0 } = stat;
  // From 0 to 100, a fall from 84 to 76 stays in quarter 4, and 76 to 68 reaches quarter 3. The
  // divisor 1 covers an empty range.
  const quarter = (value: number) => Math.ceil(((value - min) / (max - min || 1)) * 4);
  return quarter(now) !== quarter(now + by);
}
