import { fold, waysOf, wordsOf } from '../kit/words';

/** How much of a text is shown on either side of what was found, and how far apart the words in it may stand. */
const AROUND = 60;
const SPAN = 120;
/** One word stands so often in a text that is looked at for the best place. */
const MOST_PLACES = 50;

/** A text as people read it, without the marks that typeset it. */
const asRead = (text: string) =>
  text
    .replace(/\*+|`+|~~|^#+ |<[^<>]*>/gm, '')
    .replace(/\s+/g, ' ')
    .normalize('NFC');

/**
 * Finds words the way people remember them, in any order; texts that hold them as they were typed come first. Only where
 * there is nothing, words that differ by a slip count, too. What stands around the words is only looked for in what is
 * shown.
 */
export function findWords<T extends { content: string }>(entries: readonly T[], typed: string) {
  const words = wordsOf(asRead(typed));
  if (!words.length) return [];
  const phrase = fold(asRead(typed)).trim();
  const texts = entries.map(entry => {
    const text = asRead(entry.content);
    return { entry, text, folded: fold(text) };
  });
  const holding = (ways: readonly string[][]) =>
    texts
      .filter(({ folded }) => ways.every(some => some.some(way => folded.includes(way))))
      .sort((a, b) => Number(b.folded.includes(phrase)) - Number(a.folded.includes(phrase)))
      .map(({ entry, text, folded }) => ({ entry, excerpt: () => excerptOf(text, folded, ways) }));
  const exact = holding(words.map(word => [word]));
  return exact.length
    ? exact
    : holding(
        waysOf(
          words,
          texts.map(({ folded }) => folded),
        ),
      );
}

interface Place {
  from: number;
  end: number;
  /** Which of the words it is. */
  word: number;
}

/** What stands around the words where most of them are together; they are marked. */
function excerptOf(text: string, folded: string, ways: readonly string[][]): string {
  const places = ways.flatMap((some, word) => some.flatMap(way => placesOf(folded, way, word)));
  const count = (some: readonly Place[]) => new Set(some.map(({ word }) => word)).size;
  places.sort((a, b) => a.from - b.from || a.end - b.end);
  const groups = places.map(({ from }, i) => places.slice(i).filter(({ end }) => end <= from + SPAN));
  const best = groups.reduce((one, other) => (count(other) > count(one) ? other : one), [places[0]!]);
  const begin = Math.max(0, best[0]!.from - AROUND);
  let shown = begin ? '…' : '';
  let at = begin;
  for (const { from, end } of joined(best)) {
    shown += `${text.slice(at, from)}**${text.slice(from, end)}**`;
    at = end;
  }
  return `${shown}${text.slice(at, at + AROUND)}${at + AROUND < text.length ? '…' : ''}`;
}

function placesOf(folded: string, way: string, word: number): Place[] {
  const places: Place[] = [];
  for (let from = folded.indexOf(way); from >= 0 && places.length < MOST_PLACES; from = folded.indexOf(way, from + 1))
    places.push({ from, end: from + way.length, word });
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
