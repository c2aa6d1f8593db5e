import { paragraphsIn } from '../words/paragraphs';

/**
 * Pairs of lines that rhyme, by what they are about. "+" is for bright songs, "-" for dark ones, "~" for those that may make one
 * laugh, and the rest goes with all.
 */
export interface Topic {
  words: RegExp;
  lines: string;
  /** Two lines that rhyme, and stand between the calls of a chorus. */
  chorus?: string;
  /** Whether it is as people ask for it, and no wider. */
  isTurn?: boolean;
  /** Whom it is about says less than what they do. */
  isPerson?: boolean;
}

/** Each paragraph begins with the words that ask for it. */
export const topicsIn = (text: string): Topic[] =>
  paragraphsIn(text).map(({ head, lines, chorus }) => ({
    words: new RegExp(`\\b(?:${head})\\b`, 'iu'),
    lines,
    chorus,
  }));
