import { parseTextTable } from '../words/paragraphs';

/**
 * Rhyming pairs of lines for a topic. "+" marks bright songs, "-" dark ones and "~" humorous ones; pairs without a mark
 * fit all.
 */
export interface Topic {
  words: RegExp;
  lines: string;
  /** Two rhyming lines between the repeated phrases of a chorus. */
  chorus?: string;
  /** A specific situation rather than a general topic. */
  isTurn?: boolean;
  /** A person, which matters less than their actions. */
  isPerson?: boolean;
}

/** Each paragraph begins with the words that select it. */
export const topicsIn = (text: string): Topic[] =>
  parseTextTable(text).map(({ head, lines, chorus }) => ({
    words: new RegExp(`\\b(?:${head})\\b`, 'iu'),
    lines,
    chorus,
  }));
