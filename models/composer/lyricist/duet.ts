import type { Pen } from './answering';
import type { Clause } from './clauses';
import { factOf } from './facts';
import type { Section } from './form';
import { stanzasOf } from './stanzas';
import type { Song } from './types';
import { saidByThemselves } from './voice';

const isOne = ({ who }: Clause) => who === 'he' || who === 'she';

/** Whether "he" and "she" each have actions of their own. */
export const areTwo = (clauses: readonly Clause[]) =>
  clauses.some(({ who }) => who === 'he') && clauses.some(({ who }) => who === 'she');

/** In a duet, each singer has a verse about their own actions. */
export function inTurns(song: Song, prompt: string, pen: Pen): (Section & { lines: string[] })[] {
  const clauses = song.facts.map(({ clause }) => clause);
  if (!/\bduets?\b/i.test(prompt) || !areTwo(clauses)) return [];
  const order = [...new Set(clauses.filter(isOne).map(({ who }) => who))];
  return order.map((by, which) => {
    const theirs = clauses
      .filter(({ who }) => who === by)
      .map(clause => ({ who: 'I', does: saidByThemselves(clause) }));
    const facts = theirs.map(clause => factOf(clause, { isSungTo: false }));
    return {
      kind: 'verse',
      which,
      about: '',
      by,
      lines: stanzasOf({ ...song, hero: undefined, things: [], facts }, pen).flat(),
    };
  });
}

/** Removes clauses about people who don't sing. */
export const withoutTurns = (song: Song): Song => ({
  ...song,
  facts: song.facts.filter(({ clause }) => !isOne(clause)),
});
