import type { Reading, Sort } from './sorts';
import type { Deed, Form, Noun } from './tree';
import type { Word } from './words';

/** One way to read some words from a place on, with where it ends and how far it is from plain English. */
export interface Found<T> {
  to: number;
  cost: number;
  it: T;
}

/** Reads one sentence: everything that may begin at a word is found once. */
export interface Reader {
  words: readonly Word[];
  nouns(at: number): readonly Found<Noun>[];
  /** With a gap, what is done to somebody lacks that: "the lamp that she passes". */
  deeds(at: number, form: Form, gap?: boolean): readonly Found<Deed>[];
  /** Somebody who does something. */
  clauses(at: number, gap?: boolean): readonly Found<Deed>[];
}

export const as = (word: Word | undefined, sort: Sort): Reading | undefined =>
  word?.readings.find(({ is }) => is === sort);

/** Whether it mostly is a thing, whatever else it may be. */
export const isNoun = (word: Word | undefined) => (as(word, 'noun')?.cost ?? 9) < 0.8;

export const isWord = (word: Word | undefined, ...words: string[]) => word !== undefined && words.includes(word.word);

export interface Step {
  at: number;
  cost: number;
  /** Steps that can go on in the same ways. */
  stage: number;
}

/** How many readings that end at the same word are followed, and how much worse than the best they may be. */
const BEAM = 6;
const MARGIN = 7;

/** Goes on from word to word in every way there is, and keeps the best that come to the same. */
export function grown<S extends Step>(start: S, next: (step: S) => readonly S[], end: number): S[] {
  const byPlace = new Map<number, S[]>([[start.at, [start]]]);
  const all: S[] = [];
  for (let at = start.at; at <= end; at++) {
    const steps = byPlace.get(at);
    if (!steps) continue;
    steps.sort((a, b) => a.cost - b.cost);
    const kept = steps.filter(({ cost }, i) => i < BEAM && cost < steps[0]!.cost + MARGIN);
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

/** What each further word may cost and still be worth it. */
const WORTH = 0.6;

/** The best reading for each end, and no more of them than may matter. */
export function best<T>(found: readonly Found<T>[], keyOf: (it: T) => string | number = () => 0, max = 14): Found<T>[] {
  const kept = new Map<string, Found<T>>();
  for (const one of found) {
    const key = `${one.to} ${keyOf(one.it)}`;
    const other = kept.get(key);
    if (!other || other.cost > one.cost) kept.set(key, one);
  }
  return [...kept.values()].sort((a, b) => a.cost - b.cost - WORTH * (a.to - b.to)).slice(0, max);
}
