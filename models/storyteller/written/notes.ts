import { wordsOf } from '../reading';
import { isLike, topicsOf } from './telling';

/** Something that an author has noted down of their world. */
export interface Note {
  text: string;
  /** What it is about, the first thing first. */
  topics: readonly string[];
  /** It is found by whoever looks closely, and told by nobody. */
  isHidden?: boolean;
  /** It stays as it is, to be seen again. */
  isLasting?: boolean;
}

export const noteOf = (text: string, names: readonly string[], isHidden = false): Note => ({
  text,
  topics: topicsOf(text, names),
  isHidden,
});

interface Wanted {
  /** What something is done to, or asked about. */
  about: string;
  isTold: (text: string) => boolean;
  /** Whether it is looked at closely, and not for the first time. */
  isSearched?: boolean;
  /** How much of what is asked has to stand there, from 0 to 1. */
  least?: number;
  /** What an answer has to have in it, where there is a choice: a place, for whoever asks where. */
  fits?: RegExp;
}

const LONG = 9;

/** What the notes have to say about something, where they have not said it yet. */
export function noteOn(notes: readonly Note[], { about, isTold, isSearched = false, least = 0.5, fits }: Wanted) {
  const words = [...wordsOf(about)].filter(word => topicsOf(word).length > 0);
  if (!words.length) return undefined;
  const isFit = ({ text }: Note) => Number(fits?.test(text) ?? false);
  const [best] = notes
    .filter(note => (isSearched || !note.isHidden) && !isTold(note.text))
    .map(note => {
      const places = words.map(word => note.topics.findIndex(topic => isLike(word, topic))).filter(place => place >= 0);
      return { note, hits: places.length, first: Math.min(...places) };
    })
    // A long sentence has one word of everything in it.
    .filter(({ note, hits }) => hits >= words.length * least && hits > (note.topics.length > LONG ? 1 : 0))
    // Whoever asks where something is wants to hear of just that.
    .filter(({ note, first }) => !fits || (first < 2 && isFit(note) > 0))
    .sort((a, b) => b.hits - a.hits || a.first - b.first);
  return best?.note.text;
}
