/*
 * Reads a preposition and the noun phrases that can follow it, and returns one result with its
 * cost for each possible reading. Words of distance before the preposition are skipped, and pairs
 * such as "from behind" are read as a unit besides the reading as a single preposition.
 */
import { findPossibleWordClass, isOneOfWords, type PossibleParse, type SentenceParser } from './sentenceParser';
import type { NounPhrase } from './tree';

export function parsePrepositionalPhrasesAt(
  reader: SentenceParser,
  at: number,
): PossibleParse<{ how: string; noun?: NounPhrase }>[] {
  const { words } = reader;
  const word = words[at];
  // "High above the city" gives "above"; the skipped word adds 0.1 and isn't kept in `how`.
  if (word && NEARNESS.has(word.word) && findPossibleWordClass(words[at + 1], 'lead'))
    return parsePrepositionalPhrasesAt(reader, at + 1).map(one => ({ ...one, cost: one.cost + 0.1 }));
  if (!findPossibleWordClass(word, 'lead')) return [];
  const how = word!.word;
  // With "from", both words stay, as in "from behind", for 0.1. Otherwise only the second word
  // counts, so "up to the roof" gives "to" for 0.8.
  const next = words[at + 1];
  const isDouble =
    FIRST.has(how) &&
    findPossibleWordClass(next, 'lead') !== undefined &&
    !isOneOfWords(next, 'to', 'of', 'with', 'for', 'as');
  const found: PossibleParse<{ how: string; noun?: NounPhrase }>[] = [
    ...reader.nouns(at + 1).map(({ to, cost, it }) => ({ to, cost, it: { how, noun: it } })),
    ...(isDouble || (how === 'up' && isOneOfWords(next, 'to')) ? reader.nouns(at + 2) : []).map(({ to, cost, it }) => ({
      to,
      cost: cost + (how === 'from' ? 0.1 : 0.8),
      it: { how: how === 'from' ? `from ${next!.word}` : next!.word, noun: it },
    })),
  ];
  // "From above" is complete without a noun, so `noun` is missing and callers have to expect that.
  if (how === 'from' && next && PLACES.has(next.word))
    found.push({ to: at + 2, cost: 0.3, it: { how: `from ${next.word}` } });
  return found;
}

const FIRST = new Set('from out up down over back away off'.split(' '));
const NEARNESS = new Set('high right just far deep straight directly halfway half low close long shortly'.split(' '));
const PLACES = new Set(
  'above below behind inside outside far afar everywhere here there within nearby underneath'.split(' '),
);
