import { PEOPLE } from './people';
import { THINGS } from './things';
import { TIMES } from './times';

/**
 * Pairs of lines that rhyme, by what they are about. "+" is for bright songs, "-" for dark ones, "~" for those that may make one
 * laugh, and the rest goes with all.
 */
export interface Topic {
  words: RegExp;
  lines: string;
}

const topics = [...PEOPLE, ...THINGS, ...TIMES];

/** What there is to sing about a text, in the order in which it speaks of it. */
export const topicsOf = (text: string): string[] =>
  topics
    .map(({ words, lines }) => ({ lines, at: text.search(words) }))
    .filter(({ at }) => at >= 0)
    .sort((a, b) => a.at - b.at)
    .map(({ lines }) => lines);
