import { learnSlips, normalize, wordsIn, wordsOf } from '../../kit/words';

/** How much of a text is shown on either side of what was found, and how far apart the words in it may stand. */
const AROUND = 60;
const SPAN = 120;
/** Each word is looked at so often in a text for the best place. */
const MAX_PLACES = 50;

/** A text as people read it, without the marks that typeset it. */
const asRead = (text: string) =>
  text
    .replace(/\*+|`+|~~|^#+ |<[^<>]*>/gm, '')
    .replace(/\s+/g, ' ')
    .normalize('NFC');

/** Goes through all texts, oldest first, with whatever is known of each. */
type Pass<T> = (look: (text: string, one: T) => void) => Promise<unknown>;

/**
 * Finds words the way people remember them, in any order; texts that hold them as they were typed come first, and the newest
 * of each. Only where there is nothing, words that differ by a slip count, too. A long story has many texts, and most hold a
 * usual word: none is kept, and what stands around the words is only looked for in what is shown.
 */
export async function findWords<T>(pass: Pass<T>, typed: string) {
  const words = wordsOf(asRead(typed));
  const phrase = normalize(asRead(typed)).trim();
  const { slips, learn } = learnSlips(words);
  async function holding(hasSlips = false) {
    const asTyped: T[] = [];
    const others: T[] = [];
    await pass((text, one) => {
      const folded = normalize(asRead(text));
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
      return excerptOf(text, placesOf(normalize(text), words, slips).flat());
    },
  };
}

type Slips = ReturnType<typeof learnSlips>['slips'];

interface Place {
  from: number;
  end: number;
  /** Which of the words it is. */
  word: number;
}

/** What stands around the words where most of them are together; they are marked. */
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

/** Those of the places, in their order, that hold most of the words near each other. */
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

/** Where each of the words stands in a text, as it was typed or with a slip. */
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
  for (const { 0: known, index } of wordsIn(folded))
    for (const word of slips.get(known) ?? [])
      if (places[word]!.length < MAX_PLACES) places[word]!.push({ from: index, end: index + known.length, word });
  return places;
}

/** Words that stand side by side or in each other are marked as one. */
function joined(places: readonly Place[]): Place[] {
  const marks: Place[] = [];
  for (const place of places) {
    const last = marks.at(-1);
    if (last && place.from <= last.end + 1) last.end = Math.max(last.end, place.end);
    else marks.push({ ...place });
  }
  return marks;
}
