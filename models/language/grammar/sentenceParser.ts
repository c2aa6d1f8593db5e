import type { GrammarWordClass, PossibleWordClass } from './grammarWordClasses';
import type { NounPhrase, VerbForm, VerbPhrase } from './tree';
import type { WordToken } from './words';

/** One way to read the words from a position: the result, its end, and its cost. Unusual English costs more. */
export interface PossibleParse<T> {
  to: number;
  cost: number;
  it: T;
}

export interface SentenceParser {
  words: readonly WordToken[];
  nouns(at: number): readonly PossibleParse<NounPhrase>[];
  /**
   * Finds verb phrases. With `gap`, the object is missing, because it stands before the verb, as in "the lamp that she
   * passes".
   */
  deeds(at: number, form: VerbForm, gap?: boolean): readonly PossibleParse<VerbPhrase>[];
  clauses(at: number, gap?: boolean): readonly PossibleParse<VerbPhrase>[];
}

export const findPossibleWordClass = (
  word: WordToken | undefined,
  sort: GrammarWordClass,
): PossibleWordClass | undefined => word?.readings.find(({ is }) => is === sort);

export const isProbablyNoun = (word: WordToken | undefined) => (findPossibleWordClass(word, 'noun')?.cost ?? 9) < 0.8;

export const isOneOfWords = (word: WordToken | undefined, ...words: string[]) =>
  word !== undefined && words.includes(word.word);

export interface PartialParse {
  at: number;
  cost: number;
  /** Type of the last part that was read. Steps with the same stage can be continued in the same ways. */
  stage: number;
}

const MAX_RESULTS_PER_END = 6;
const MARGIN = 7;

/** Of equivalent results, only the most likely one is kept (beam search). */
export function extendParse<S extends PartialParse>(start: S, next: (step: S) => readonly S[], end: number): S[] {
  const byPlace = new Map<number, S[]>([[start.at, [start]]]);
  const all: S[] = [];
  for (let at = start.at; at <= end; at++) {
    const steps = byPlace.get(at);
    if (!steps) continue;
    steps.sort((a, b) => a.cost - b.cost);
    const kept = steps.filter(({ cost }, i) => i < MAX_RESULTS_PER_END && cost < steps[0]!.cost + MARGIN);
    all.push(...kept);
    for (const step of kept)
      for (const one of next(step)) {
        const there = byPlace.get(one.at) ?? [];
        const same = there.findIndex(({ stage }) => stage === one.stage);
        if (same < 0) there.push(one);
        else if (there[same]!.cost > one.cost) there[same] = one;
        byPlace.set(one.at, there);
      }
    byPlace.delete(at);
  }
  return all;
}

const MAX_COST_PER_EXTRA_WORD = 0.6;

/** Returns the most likely parses for each end position. */
export function best<T>(
  found: readonly PossibleParse<T>[],
  keyOf: (it: T) => string | number = () => 0,
  max = 14,
): PossibleParse<T>[] {
  const kept = new Map<string, PossibleParse<T>>();
  for (const one of found) {
    const key = `${one.to} ${keyOf(one.it)}`;
    const other = kept.get(key);
    if (!other || other.cost > one.cost) kept.set(key, one);
  }
  return [...kept.values()].sort((a, b) => a.cost - b.cost - MAX_COST_PER_EXTRA_WORD * (a.to - b.to)).slice(0, max);
}
