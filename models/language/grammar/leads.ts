/*
 * Reads a prepositional phrase at one position and returns each possible reading with its end, its
 * cost and the preposition, with or without a noun.
 */
import { as, type Found, isWord, type Reader } from './reader';
import type { Noun } from './tree';

/** Finds prepositional phrases: "Behind a tree", "from behind a tree", "from above". */
export function leadsAt(reader: Reader, at: number): Found<{ how: string; noun?: Noun }>[] {
  const { words } = reader;
  const word = words[at];
  // Example: "High above the city", "right next to him".
  if (word && NEARNESS.has(word.word) && as(words[at + 1], 'lead'))
    return leadsAt(reader, at + 1).map(one => ({ ...one, cost: one.cost + 0.1 }));
  if (!as(word, 'lead')) return [];
  const how = word!.word;
  const next = words[at + 1];
  // In "from behind a tree", the noun starts two words on and the preposition becomes "from
  // behind". After other first words only the second is kept, so "out over the sea" gives "over".
  const isDouble = FIRST.has(how) && as(next, 'lead') !== undefined && !isWord(next, 'to', 'of', 'with', 'for', 'as');
  const found: Found<{ how: string; noun?: Noun }>[] = [
    ...reader.nouns(at + 1).map(({ to, cost, it }) => ({ to, cost, it: { how, noun: it } })),
    ...(isDouble || (how === 'up' && isWord(next, 'to')) ? reader.nouns(at + 2) : []).map(({ to, cost, it }) => ({
      to,
      cost: cost + (how === 'from' ? 0.1 : 0.8),
      it: { how: how === 'from' ? `from ${next!.word}` : next!.word, noun: it },
    })),
  ];
  // Places such as "above" can stand without a noun, so the phrase ends right after them.
  if (how === 'from' && next && PLACES.has(next.word))
    found.push({ to: at + 2, cost: 0.3, it: { how: `from ${next.word}` } });
  return found;
}

const FIRST = new Set('from out up down over back away off'.split(' '));
const NEARNESS = new Set('high right just far deep straight directly halfway half low close long shortly'.split(' '));
const PLACES = new Set(
  'above below behind inside outside far afar everywhere here there within nearby underneath'.split(' '),
);
