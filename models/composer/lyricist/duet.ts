/*
 * Gives "he" and "she" a verse each if the prompt asks for a duet and the facts mention both. The
 * clauses of each singer are turned into the first person, classified again and written as
 * stanzas. A separate function takes these clauses out of the song, so that the remaining facts
 * can be used without them.
 */
import type { SubjectAndAction } from './clauses';
import { classifyClause } from './facts';
import { toFirstPersonAction } from './narrativeVoice';
import type { FactResponseWriter } from './responseLines';
import type { SongPart } from './songStructure';
import { writeStanzasForFacts } from './stanzas';
import type { SongContents } from './types';

const isOne = ({ who }: SubjectAndAction) => who === 'he' || who === 'she';

export const hasTwoSingers = (clauses: readonly SubjectAndAction[]) =>
  clauses.some(({ who }) => who === 'he') && clauses.some(({ who }) => who === 'she');

export function writeDuetVerses(
  song: SongContents,
  prompt: string,
  pen: FactResponseWriter,
): (SongPart & { lines: string[] })[] {
  const clauses = song.facts.map(({ clause }) => clause);
  if (!/\bduets?\b/i.test(prompt) || !hasTwoSingers(clauses)) return [];
  // A Set keeps the order of insertion, so whoever is mentioned first sings first: she, he, she
  // gives "she" verse 0 and "he" verse 1.
  const order = [...new Set(clauses.filter(isOne).map(({ who }) => who))];
  return order.map((by, which) => {
    const theirs = clauses
      .filter(({ who }) => who === by)
      .map(clause => ({ who: 'I', does: toFirstPersonAction(clause) }));
    const facts = theirs.map(clause => classifyClause(clause, { isSungTo: false }));
    return {
      kind: 'verse',
      which,
      about: '',
      by,
      lines: writeStanzasForFacts({ ...song, hero: undefined, things: [], facts }, pen).flat(),
    };
  });
}

/**
 * Returns a copy; the song that is passed in keeps its facts.
 */
export const removeNonSingerClauses = (song: SongContents): SongContents => ({
  ...song,
  facts: song.facts.filter(({ clause }) => !isOne(clause)),
});
