import { meaningfulWordsOf } from '../reading';
import { isSameOrRelatedWord, mainWordsOf } from './statementKinds';

/** One sentence from the author's notes. */
export interface AuthorNote {
  text: string;
  /** Its subjects, the main one first. */
  topics: readonly string[];
  /** Found only by a close search; no character tells it. */
  isHidden?: boolean;
  /** Can be seen again later. */
  isLasting?: boolean;
}

export const createAuthorNote = (text: string, names: readonly string[], isHidden = false): AuthorNote => ({
  text,
  topics: mainWordsOf(text, names),
  isHidden,
});

interface Wanted {
  /** The object of the action or question. */
  about: string;
  isTold: (text: string) => boolean;
  /** Whether the player searches closely or again. */
  isSearched?: boolean;
  /** Minimum share of the question that the note must contain, from 0 to 1. */
  least?: number;
  /** A pattern for the answer, such as a place for "where". */
  fits?: RegExp;
}

const LONG = 9;

/** Returns the best note that hasn't been told yet. */
export function findUntoldNote(
  notes: readonly AuthorNote[],
  { about, isTold, isSearched = false, least = 0.5, fits }: Wanted,
) {
  const words = [...meaningfulWordsOf(about)].filter(word => mainWordsOf(word).length > 0);
  if (!words.length) return undefined;
  const isFit = ({ text }: AuthorNote) => Number(fits?.test(text) ?? false);
  const [best] = notes
    .filter(note => (isSearched || !note.isHidden) && !isTold(note.text))
    .map(note => {
      const places = words
        .map(word => note.topics.findIndex(topic => isSameOrRelatedWord(word, topic)))
        .filter(place => place >= 0);
      return { note, hits: places.length, first: Math.min(...places) };
    })
    // Long notes need more than one matching word.
    .filter(({ note, hits }) => hits >= words.length * least && hits > (note.topics.length > LONG ? 1 : 0))
    // For "where" the thing has to be the note's main subject.
    .filter(({ note, first }) => !fits || (first < 2 && isFit(note) > 0))
    .sort((a, b) => b.hits - a.hits || a.first - b.first);
  return best?.note.text;
}
