/*
 * Splits a sentence into the cheapest sequence of clauses, noun phrases, places, quotes and
 * qualities. It is a shortest-path search over word positions: each parser offers steps from the
 * current position to a later one, and the costs add up. The best path is then read backwards from
 * the end. All parsers share one store of results per sentence, because they call each other at
 * the same positions many times.
 */
import { parseClausesAt } from './clauses';
import { parseNounPhrasesAt } from './nounPhrases';
import { parsePrepositionalPhrasesAt } from './prepositionalPhrases';
import { findPossibleWordClass, isOneOfWords, type PossibleParse, type SentenceParser } from './sentenceParser';
import type { NounPhrase, PrepositionalPhrase, VerbPhrase } from './tree';
import { parseVerbPhrasesAt } from './verbPhrases';
import { CAMERA_MOVEMENT_VERBS, FILM_TERMS, REQUEST_VERBS } from './videoWords';
import type { WordToken } from './words';

type Piece =
  | { deed: VerbPhrase }
  | { noun: NounPhrase }
  | { lead: PrepositionalPhrase }
  | { said: string }
  | { qualities: string[] };

/**
 * `paths[n]` holds the cheapest way to cover the first n words, and `before` is where its last
 * step began. Steps lead forward only, so a path is final when the loop reaches it.
 */
export function splitSentenceIntoPieces(words: readonly WordToken[]): Piece[] {
  const reader = createParser(words);
  const paths: ({ cost: number; before: number; piece?: Piece } | undefined)[] = [{ cost: 0, before: -1 }];
  for (let at = 0; at < words.length; at++) {
    const path = paths[at];
    if (!path) continue;
    // On equal cost the earlier offer stays, so the order of the calls below matters. A step
    // without a piece covers words but leaves no result.
    const add = (to: number, cost: number, piece?: Piece) => {
      const total = path.cost + cost;
      if ((paths[to]?.cost ?? Number.POSITIVE_INFINITY) > total) paths[to] = { cost: total, before: at, piece };
    };
    const word = words[at]!;
    // Skips the beginning of requests such as "can you show them?".
    if (!at && findPossibleWordClass(word, 'verb') && isOneOfWords(words[1], 'you')) add(2, 0.2);
    const isJoint = word.readings.every(({ is }) => is === 'mark') || findPossibleWordClass(word, 'and');
    // Any word can be skipped, so the end is always reachable, which the walk back relies on.
    // Punctuation and "and" cost little, but 7 for other words makes skipping a last resort.
    add(at + 1, isJoint ? 0.2 : 7);
    for (const one of reader.clauses(at)) add(one.to, one.cost + PIECE, { deed: one.it });
    for (const one of reader.nouns(at)) add(one.to, one.cost + PIECE + (one.it.pronoun ? 3 : 1.7), { noun: one.it });
    for (const [form, cost] of FRAGMENT_VERB_FORMS)
      for (const one of reader.deeds(at, form)) {
        // A bare verb is probably a command if it opens the sentence as a request, names a camera
        // movement, or follows "you" or "please". It then costs 0.6 instead of 4.4 at the start or
        // 6 later.
        const isAsked =
          form === 'do' &&
          ((!at && REQUEST_VERBS.has(word.word)) ||
            CAMERA_MOVEMENT_VERBS.has(word.word) ||
            isOneOfWords(words[at - 1], 'you', 'please'));
        add(
          one.to,
          one.cost +
            PIECE +
            (isAsked ? 0.6 : form === 'do' && at ? 6 : cost) +
            (form === 'done' && one.it.what ? 2.5 : 0),
          {
            deed: one.it,
          },
        );
      }
    for (const { to, cost, it } of parsePrepositionalPhrasesAt(reader, at))
      add(to, cost + PIECE + 1.5, it.noun ? { lead: { how: it.how, noun: it.noun } } : { qualities: [it.how] });
    // The clause starts after the linking word, but the step starts at it, so the word is covered
    // too.
    if (findPossibleWordClass(word, 'link'))
      for (const one of reader.clauses(at + 1)) add(one.to, one.cost + PIECE + 1, { deed: one.it });
    const to = findAdjectivesEnd(words, at);
    if (to > at) add(to, PIECE + 1.5, { qualities: words.slice(at, to).map(({ word }) => word) });
    if (word.says !== undefined) add(at + 1, 1, { said: word.says });
  }
  const pieces: Piece[] = [];
  // Steps are visited from last to first, so each piece goes to the front.
  for (let at = words.length; at > 0; at = paths[at]!.before) {
    const piece = paths[at]!.piece;
    if (piece) pieces.unshift(piece);
  }
  return pieces;
}

/**
 * Charged for every piece, so one long piece beats several short ones of similar cost.
 */
const PIECE = 1;
const FRAGMENT_VERB_FORMS = [
  ['does', 2],
  ['do', 4.4],
  ['doing', 1.8],
  ['done', 2.8],
  ['did', 3.4],
] as const;

/**
 * Returns `from` if nothing fits. A comma list counts only if it ends the sentence: "red, wet,
 * cold" is taken whole, but in "red, wet stones" only "red" is, because the rest may belong to the
 * noun.
 */
function findAdjectivesEnd(words: readonly WordToken[], from: number): number {
  let to = from;
  while (findPossibleWordClass(words[to], 'adverb')) to++;
  while (findPossibleWordClass(words[to], 'adjective') && !FILM_TERMS.has(words[to]!.word)) to++;
  let end = to;
  while (
    findPossibleWordClass(words[end - 1], 'adjective') &&
    isOneOfWords(words[end], ',') &&
    findPossibleWordClass(words[end + 1], 'adjective')
  )
    end += 2;
  if (end > to && end === words.length) return end;
  return to > from && isOneOfWords(words[to], 'and') && findPossibleWordClass(words[to + 1], 'adjective') ? to + 2 : to;
}

function createParser(words: readonly WordToken[]): SentenceParser {
  const kept = new Map<string, readonly PossibleParse<unknown>[]>();
  // Positions are part of the keys, so a store is valid for one sentence only.
  const once = <T>(key: string, find: () => PossibleParse<T>[]): readonly PossibleParse<T>[] => {
    const known = kept.get(key) as readonly PossibleParse<T>[] | undefined;
    if (known) return known;
    // This temporary entry prevents endless recursion while the result is computed.
    kept.set(key, []);
    const found = find();
    kept.set(key, found);
    return found;
  };
  const reader: SentenceParser = {
    words,
    // A position past the end gives no results, so callers can ask for `at + 1` without a check.
    nouns: at => (at < words.length ? once(`n${at}`, () => parseNounPhrasesAt(reader, at)) : []),
    deeds: (at, form, gap = false) =>
      at < words.length ? once(`${form}${at}${gap}`, () => parseVerbPhrasesAt(reader, at, form, gap)) : [],
    clauses: (at, gap = false) =>
      at < words.length ? once(`c${at}${gap}`, () => parseClausesAt(reader, at, gap)) : [],
  };
  return reader;
}
