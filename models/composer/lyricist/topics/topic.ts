import { parseTextTable } from '../words/paragraphs';

/**
 * Pairs of rhyming lines about a topic. "+" marks pairs for bright songs, "-" for sad ones and "~" for humorous ones;
 * pairs without a mark fit all songs.
 */
export interface LyricsTopic {
  words: RegExp;
  lines: string;
  /** Two rhyming lines, which the chorus sings between its repeated phrase. */
  chorus?: string;
  /** The topic is a specific situation, such as a car that won't start. */
  isTurn?: boolean;
  /** The topic is a person. Topics about what people do are more important. */
  isPerson?: boolean;
}

/** Each paragraph of the table begins with the words that select the topic. */
export const parseLyricsTopics = (text: string): LyricsTopic[] =>
  parseTextTable(text).map(({ head, lines, chorus }) => ({
    words: new RegExp(`\\b(?:${head})\\b`, 'iu'),
    lines,
    chorus,
  }));
