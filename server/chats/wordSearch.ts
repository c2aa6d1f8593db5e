import { createTypoMatcher, findWordsWithPositions, normalizeForSearch, parseSearchWords } from '../../kit/searchWords';

/**
 * Number of characters shown on each side of a match. `SPAN` is the maximum distance between the words of one match.
 */
const AROUND = 60;
const SPAN = 120;
/** Maximum number of positions of each word that are compared to find the best excerpt. */
const MAX_PLACES = 50;

/** Converts markup to plain text. */
const asRead = (text: string) =>
  text
    .replace(/\*+|`+|~~|^#+ |<[^<>]*>/gm, '')
    .replace(/\s+/g, ' ')
    .normalize('NFC');

/** Calls `look` for every text, oldest first, with data that identifies it. */
type Pass<T> = (look: (text: string, one: T) => void) => Promise<unknown>;

/**
 * Finds texts that contain all words in any order. Exact matches come first, then newest first; similar words count
 * only if there is no exact match. Texts are not kept in memory, because a long story has many, and excerpts are made
 * only for results that are shown.
 */
export async function findTextsByWords<T>(pass: Pass<T>, typed: string) {
  const words = parseSearchWords(asRead(typed));
  const phrase = normalizeForSearch(asRead(typed)).trim();
  const { slips, learn } = createTypoMatcher(words);
  async function holding(hasSlips = false) {
    const asTyped: T[] = [];
    const others: T[] = [];
    await pass((text, one) => {
      const folded = normalizeForSearch(asRead(text));
      if (hasSlips) learn(folded);
      if (placesOf(folded, words, slips).every(some => some.length))
        (folded.includes(phrase) ? asTyped : others).push(one);
    });
    return [...asTyped.reverse(), ...others.reverse()];
  }
  const exact = words.length ? await holding() : [];
  return {
    found: exact.length || !words.length ? exact : await holding(true),
    excerptOf(content: string) {
      const text = asRead(content);
      return excerptOf(text, placesOf(normalizeForSearch(text), words, slips).flat());
    },
  };
}

type Slips = ReturnType<typeof createTypoMatcher>['slips'];

interface Place {
  from: number;
  end: number;
  /** Index of the word in the search. */
  word: number;
}

/** The part of a text where most of the words are close together, with the words marked. */
function excerptOf(text: string, places: readonly Place[]): string {
  const best = closest(places.toSorted((a, b) => a.from - b.from || a.end - b.end));
  const begin = Math.max(0, best[0]!.from - AROUND);
  let shown = begin ? '…' : '';
  let at = begin;
  for (const { from, end } of joined(best)) {
    shown += `${text.slice(at, from)}**${text.slice(from, end)}**`;
    at = end;
  }
  return `${shown}${text.slice(at, at + AROUND)}${at + AROUND < text.length ? '…' : ''}`;
}

/** The longest run of neighbouring matches that are close together and contain most of the search words. */
function closest(places: readonly Place[]): Place[] {
  const near = new Map<number, number>();
  let [best, max, end] = [[0, 0], 0, 0];
  for (const [begin, { from, word }] of places.entries()) {
    for (; end < places.length && places[end]!.from <= from + SPAN; end++) {
      const next = places[end]!.word;
      near.set(next, (near.get(next) ?? 0) + 1);
    }
    if (near.size > max) [best, max] = [[begin, end], near.size];
    const left = near.get(word)! - 1;
    if (left) near.set(word, left);
    else near.delete(word);
  }
  return places.slice(...best);
}

/** Positions of the search words in a text, including similar words. */
function placesOf(folded: string, words: readonly string[], slips?: Slips): Place[][] {
  const places = words.map((typed, word) => {
    const found: Place[] = [];
    for (
      let from = folded.indexOf(typed);
      from >= 0 && found.length < MAX_PLACES;
      from = folded.indexOf(typed, from + 1)
    )
      found.push({ from, end: from + typed.length, word });
    return found;
  });
  if (!slips?.size) return places;
  for (const { 0: known, index } of findWordsWithPositions(folded))
    for (const word of slips.get(known) ?? [])
      if (places[word]!.length < MAX_PLACES) places[word]!.push({ from: index, end: index + known.length, word });
  return places;
}

/** Merges adjacent and overlapping matches into one mark. */
function joined(places: readonly Place[]): Place[] {
  const marks: Place[] = [];
  for (const place of places) {
    const last = marks.at(-1);
    if (last && place.from <= last.end + 1) last.end = Math.max(last.end, place.end);
    else marks.push({ ...place });
  }
  return marks;
}
