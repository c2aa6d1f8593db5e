/*
 * Searches texts for all typed words and makes excerpts with the matches in bold. findTextsByWords
 * goes through the texts once for exact matches and a second time, with similar words, only if the
 * first pass found none. The similar words learned in that second pass stay in `slips`, which
 * excerptOf uses afterwards, so excerpts should be made after the search has finished. Positions
 * are found in the folded text but cut from the readable one, so folding must not shift any
 * character.
 */
import { createTypoMatcher, findWordsWithPositions, normalizeForSearch, parseSearchWords } from '../../kit/searchWords';

/** In characters. `SPAN` is the maximum distance between the words of one match. */
const EXCERPT_CONTEXT_CHARACTERS = 60;
const SPAN = 120;
/**
 * Bounds the work for a word that a long text repeats very often.
 */
const MAX_POSITIONS_PER_WORD = 50;

/**
 * Headings are removed before white space is collapsed, because `^` needs the line breaks to find
 * them.
 */
const convertMarkupToText = (text: string) =>
  text
    .replace(/\*+|`+|~~|^#+ |<[^<>]*>/gm, '')
    .replace(/\s+/g, ' ')
    .normalize('NFC');

/** Calls `look` for every text, oldest first, with data that identifies it. */
type Pass<T> = (look: (text: string, one: T) => void) => Promise<unknown>;

/** Exact matches come first, then the newest texts; similar words count only if there is no exact match. */
export async function findTextsByWords<T>(pass: Pass<T>, typed: string) {
  const words = parseSearchWords(convertMarkupToText(typed));
  const phrase = normalizeForSearch(convertMarkupToText(typed)).trim();
  const { slips, learn } = createTypoMatcher(words);
  async function holding(hasSlips = false) {
    const asTyped: T[] = [];
    const others: T[] = [];
    await pass((text, one) => {
      const folded = normalizeForSearch(convertMarkupToText(text));
      // Learning comes first, so that the similar words of this very text already count in the
      // check below.
      if (hasSlips) learn(folded);
      if (findWordPositions(folded, words, slips).every(some => some.length))
        (folded.includes(phrase) ? asTyped : others).push(one);
    });
    // The texts arrive oldest first, so each group is reversed to put the newest at the top.
    return [...asTyped.reverse(), ...others.reverse()];
  }
  // Without this check, an empty search would match every text, since `every` is true for an empty
  // list.
  const exact = words.length ? await holding() : [];
  return {
    found: exact.length || !words.length ? exact : await holding(true),
    excerptOf(content: string) {
      const text = convertMarkupToText(content);
      return excerptOf(text, findWordPositions(normalizeForSearch(text), words, slips).flat());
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

function excerptOf(text: string, places: readonly Place[]): string {
  // The search for the densest part and the merging both rely on places sorted by their start. At
  // least one place is needed, as `best[0]` is read without a check.
  const best = findDensestMatches(places.toSorted((a, b) => a.from - b.from || a.end - b.end));
  // A first match at 250 starts the excerpt at 190 with an ellipsis; one at 40 starts it at 0
  // without.
  const begin = Math.max(0, best[0]!.from - EXCERPT_CONTEXT_CHARACTERS);
  let shown = begin ? '…' : '';
  let at = begin;
  for (const { from, end } of mergeAdjacentMatches(best)) {
    shown += `${text.slice(at, from)}**${text.slice(from, end)}**`;
    at = end;
  }
  return `${shown}${text.slice(at, at + EXCERPT_CONTEXT_CHARACTERS)}${at + EXCERPT_CONTEXT_CHARACTERS < text.length ? '…' : ''}`;
}

/**
 * Moves a window over the sorted places and keeps the one with the most different words; on a tie,
 * the earliest wins. With word 0 at 0, word 1 at 100 and word 0 again at 300, the window from 0
 * reaches 120 and holds both words, so the first two places are returned.
 */
function findDensestMatches(places: readonly Place[]): Place[] {
  const near = new Map<number, number>();
  let [best, max, end] = [[0, 0], 0, 0];
  for (const [begin, { from, word }] of places.entries()) {
    // `end` never moves back, because the starts only grow. Each place is therefore added once and
    // removed once.
    for (; end < places.length && places[end]!.from <= from + SPAN; end++) {
      const next = places[end]!.word;
      near.set(next, (near.get(next) ?? 0) + 1);
    }
    if (near.size > max) [best, max] = [[begin, end], near.size];
    // A word is deleted when its count reaches 0, because `near.size` has to be the number of
    // different words in the window.
    const left = near.get(word)! - 1;
    if (left) near.set(word, left);
    else near.delete(word);
  }
  return places.slice(...best);
}

function findWordPositions(folded: string, words: readonly string[], slips?: Slips): Place[][] {
  const places = words.map((typed, word) => {
    const found: Place[] = [];
    // Continuing at `from + 1` also finds overlapping matches: `aa` in `aaa` is found at 0 and 1.
    for (
      let from = folded.indexOf(typed);
      from >= 0 && found.length < MAX_POSITIONS_PER_WORD;
      from = folded.indexOf(typed, from + 1)
    )
      found.push({ from, end: from + typed.length, word });
    return found;
  });
  if (!slips?.size) return places;
  // Similar words share the limit with the exact matches already found for the same word.
  for (const { 0: known, index } of findWordsWithPositions(folded))
    for (const word of slips.get(known) ?? [])
      if (places[word]!.length < MAX_POSITIONS_PER_WORD)
        places[word]!.push({ from: index, end: index + known.length, word });
  return places;
}

function mergeAdjacentMatches(places: readonly Place[]): Place[] {
  const marks: Place[] = [];
  for (const place of places) {
    const last = marks.at(-1);
    // The `+ 1` bridges a single character such as a space: 0–6 and 7–13 become 0–13, marked as
    // one piece. Places are copied into `marks`, because `end` is changed here.
    if (last && place.from <= last.end + 1) last.end = Math.max(last.end, place.end);
    else marks.push({ ...place });
  }
  return marks;
}
