import { LRUCache } from 'lru-cache';
import { createCachedFunction } from '../../../kit/cachedFunction';
import { hypernymsOfNoun } from '../../language/hypernyms';
import { embeddingSimilarity, embedSentences, type SentenceEmbedding } from '../../language/sentenceEmbeddings';
import { findPhraseMeaning, isUnspecificWord } from '../reading';
import { findPhraseVector, reduceVectorDimensions } from './phraseVectors';

/**
 * Finds prewritten answers by meaning when no words match: "is it cold" for "how warm is it". This is the last resort;
 * each match has a certainty.
 */

/** A possible meaning, with several phrases that express it. */
interface Meant {
  wordings: readonly string[];
}

interface Found<Thing> {
  thing: Thing;
  /** From 0 to 1. One in eight matches above 0.5 is wrong. */
  surety: number;
}

export function findItemClosestInMeaning<Thing extends Meant>(
  typedText: string,
  things: readonly Thing[],
): Found<Thing> | undefined {
  const said = normalizeForComparison(typedText);
  const own = pointOf(said);
  if (!own) return undefined;
  const ranked = things
    .map(thing => {
      const near = thing.wordings.map(wording => nearTo(own, normalizeForComparison(wording))).sort((a, b) => b - a);
      const [first = 0, second = first - 0.1] = near;
      return { thing, first, second, score: (2 * first + second) / 3 };
    })
    .sort((a, b) => b.score - a.score)
    .slice(0, CANDIDATES_TO_COMPARE)
    .map(one => ({ ...one, shared: getShareOfCommonWords(said, one.thing.wordings) }))
    .map(one => ({ ...one, score: one.score + one.shared / 6 }))
    .sort((a, b) => b.score - a.score);
  const [best, next] = ranked;
  if (!best) return undefined;
  const ahead = best.score - (next?.score ?? best.score - 0.1);
  // Weights fitted on a thousand phrases that had been removed from the stories.
  const sum = -8.4 + 6.5 * best.first + 4 * best.second + 7.7 * ahead + 1.2 * best.shared;
  return { thing: best.thing, surety: 1 / (1 + Math.exp(-sum)) };
}

/** Normalizes a message like the prewritten phrases: "I give him my coat" becomes "give him my coat". */
export const normalizeForComparison = (text: string): string =>
  text
    .toLowerCase()
    .replaceAll('’', "'")
    .replace(/(?<![?!.,])[?!.,]+$/, '')
    .replace(/^i (?=\p{L})/u, '');

export const LIKELY_MATCH_MIN_SIMILARITY = 0.6;
export const SURE_MATCH_MIN_SIMILARITY = 0.75;

const CANDIDATES_TO_COMPARE = 6;

function getShareOfCommonWords(said: string, wordings: readonly string[]): number {
  const pool = new Set(wordings.flatMap(wording => [...findPhraseMeaning(wording).words]));
  const words = [...findPhraseMeaning(said).words];
  const weigh = (word: string) => (isUnspecificWord(word) ? 0.4 : 1);
  const all = words.reduce((sum, word) => sum + weigh(word), 0);
  const isKnown = (word: string) =>
    pool.has(word) || [...pool].some(other => kinOf(word).has(other) || kinOf(other).has(word));
  return all ? words.filter(isKnown).reduce((sum, word) => sum + weigh(word), 0) / all : 0;
}

const kinOf = createCachedFunction(20_000, word => new Set(hypernymsOfNoun(word, 2).slice(0, 6)));

const points = new LRUCache<string, SentenceEmbedding>({ max: 20_000 });
let missing: Set<string> | undefined;

const pointOf = (text: string): SentenceEmbedding | undefined => {
  const known = points.get(text) ?? findPhraseVector(text);
  if (known) points.set(text, known);
  else missing?.add(text);
  return known;
};

function nearTo(own: SentenceEmbedding, other: string): number {
  const point = pointOf(other);
  return point ? embeddingSimilarity(own, point) : 0;
}

/**
 * Comparisons are synchronous, but computing a text's vector isn't. So the vectors of `typed` are computed first, and
 * `work` is repeated if it needed others.
 */
export async function runWithPrecomputedTextVectors<Result>(
  work: () => Result,
  typed: readonly string[] = [],
): Promise<Result> {
  await learn(typed.map(normalizeForComparison).filter(text => !pointOf(text)));
  for (let tries = 0; ; tries++) {
    missing = new Set();
    const result = work();
    const texts = [...missing].slice(0, MAX_LEARNED);
    missing = undefined;
    if (!texts.length || tries >= MAX_TRIES) return result;
    await learn(texts);
  }
}

async function learn(texts: readonly string[]) {
  if (!texts.length) return;
  const learned = await embedSentences(texts);
  for (const [i, text] of texts.entries()) points.set(text, reduceVectorDimensions(learned[i]!));
}

/** Maximum number of repetitions, because each one may need further vectors. */
const MAX_TRIES = 4;
/** Maximum number of vectors that are computed at a time, so that long user stories take less than a second. */
const MAX_LEARNED = 200;
