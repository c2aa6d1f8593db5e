import { clausesAt } from './clauses';
import { deedsAt } from './deeds';
import { nounsAt } from './nouns';
import { as, type Found, type Reader } from './reader';
import type { Deed, Lead, Noun } from './tree';
import type { Word } from './words';

/** What a sentence is made of: mostly one that is whole, and often pieces. */
export type Piece = { deed: Deed } | { noun: Noun } | { lead: Lead } | { said: string } | { qualities: string[] };

/** The best way to read a sentence, whatever it is. */
export function piecesOf(words: readonly Word[]): Piece[] {
  const reader = readerOf(words);
  const paths: ({ cost: number; before: number; piece?: Piece } | undefined)[] = [{ cost: 0, before: -1 }];
  for (let at = 0; at < words.length; at++) {
    const path = paths[at];
    if (!path) continue;
    const add = (to: number, cost: number, piece?: Piece) => {
      const total = path.cost + cost;
      if ((paths[to]?.cost ?? Number.POSITIVE_INFINITY) > total) paths[to] = { cost: total, before: at, piece };
    };
    const word = words[at]!;
    const isJoint = word.readings.every(({ is }) => is === 'mark') || as(word, 'and');
    add(at + 1, isJoint ? 0.2 : 7);
    for (const one of reader.clauses(at)) add(one.to, one.cost + PIECE, { deed: one.it });
    for (const one of reader.nouns(at)) add(one.to, one.cost + PIECE + (one.it.pronoun ? 3 : 1.7), { noun: one.it });
    for (const [form, cost] of [
      ['does', 2],
      ['do', 2.6],
      ['doing', 1.8],
      ['done', 2.2],
      ['did', 3],
    ] as const)
      for (const one of reader.deeds(at, form)) add(one.to, one.cost + PIECE + cost, { deed: one.it });
    if (as(word, 'lead'))
      for (const one of reader.nouns(at + 1))
        add(one.to, one.cost + PIECE + 1.5, { lead: { how: word.word, noun: one.it } });
    if (as(word, 'link')) for (const one of reader.clauses(at + 1)) add(one.to, one.cost + PIECE + 1, { deed: one.it });
    const quality = as(word, 'adjective') ?? as(word, 'adverb');
    if (quality) add(at + 1, quality.cost + PIECE + 1.5, { qualities: [word.word] });
    if (word.says !== undefined) add(at + 1, 1, { said: word.says });
  }
  const pieces: Piece[] = [];
  for (let at = words.length; at > 0; at = paths[at]!.before) {
    const piece = paths[at]!.piece;
    if (piece) pieces.unshift(piece);
  }
  return pieces;
}

const PIECE = 1;

/** Finds what may begin at a word once, and keeps that. */
function readerOf(words: readonly Word[]): Reader {
  const kept = new Map<string, readonly Found<unknown>[]>();
  const once = <T>(key: string, find: () => Found<T>[]): readonly Found<T>[] => {
    const known = kept.get(key) as readonly Found<T>[] | undefined;
    if (known) return known;
    // Whoever asks again while this is looked for goes in circles.
    kept.set(key, []);
    const found = find();
    kept.set(key, found);
    return found;
  };
  const reader: Reader = {
    words,
    nouns: at => (at < words.length ? once(`n${at}`, () => nounsAt(reader, at)) : []),
    deeds: (at, form, gap = false) =>
      at < words.length ? once(`${form}${at}${gap}`, () => deedsAt(reader, at, form, gap)) : [],
    clauses: (at, gap = false) => (at < words.length ? once(`c${at}${gap}`, () => clausesAt(reader, at, gap)) : []),
  };
  return reader;
}
