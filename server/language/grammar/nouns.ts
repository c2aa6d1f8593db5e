import { numbers } from '../numbers';
import { as, best, type Found, grown, isWord, type Reader, type Step } from './reader';
import type { Deed, Noun } from './tree';
import { isAlive, isCompound, kindOf } from './what';

/** Everybody and everything that may be named from a word on. */
export function nounsAt(reader: Reader, from: number): Found<Noun>[] {
  const alone = best(
    grown(coreFrom(from), step => coreOn(reader, step), reader.words.length)
      .filter(({ stage }) => stage >= NAMED)
      .map(({ at, cost, noun }) => ({ to: at, cost: cost + lackOf(noun), it: { ...noun, to: at } })),
    keyOf,
  );
  const whole = best(
    alone
      .flatMap(({ to, cost, it }) =>
        grown({ at: to, cost, stage: 0, noun: it }, step => moreOn(reader, step), reader.words.length),
      )
      .map(({ at, cost, noun }) => ({ to: at, cost, it: { ...noun, to: at } })),
    keyOf,
  );
  return best([...whole, ...whole.flatMap(one => joined(reader, one))], keyOf, MOST);
}

const MOST = 20;
const keyOf = (noun: Noun) => (noun.and || noun.isMany ? 1 : 0) + (noun.pronoun ? 2 : 0);

interface Core extends Step {
  noun: Noun;
}

/** How far a name has come: what may follow an article, a number and so on. */
const [NOTHING, LED, COUNTED, DESCRIBED, NAMED, CALLED, CLOSED] = [0, 1, 2, 3, 10, 11, 12];

const empty = (from: number): Noun => ({
  from,
  to: from,
  qualities: [],
  words: [],
  isMany: false,
  leads: [],
  deeds: [],
});
const coreFrom = (from: number): Core => ({ at: from, cost: 0, stage: NOTHING, noun: empty(from) });

const SUPERLATIVE = /(?:est|most|first|second|third|last|next|other|same|former|latter)$/;

function coreOn({ words }: Reader, { at, cost, stage, noun }: Core): Core[] {
  const word = words[at];
  if (!word) return [];
  const found: Core[] = [];
  const add = (stage: number, more: number, changed: Partial<Noun>, to = at + 1) =>
    found.push({ at: to, cost: cost + more, stage, noun: { ...noun, ...changed } });
  const next = words[at + 1];
  if (stage === NOTHING) {
    const pronoun = as(word, 'pronoun');
    if (pronoun)
      add(CLOSED, /^(?:who|that|this)$/.test(word.word) ? 2 : 0, {
        pronoun: word.word,
        isMany: Boolean(pronoun.isMany),
      });
  }
  if (stage === NOTHING || (stage === LED && /^(?:all|both|half|such|what|most)$/.test(noun.article ?? ''))) {
    if (as(word, 'article'))
      add(LED, 0, { article: word.word, isMany: /^(?:these|those|all|both|several|many|few)$/.test(word.word) });
    if (as(word, 'possessive')) add(LED, 0, { possessive: word.word });
  }
  const number = as(word, 'number');
  if (number && (stage === NOTHING || stage === LED || stage === COUNTED)) {
    const count = countOf(word.word, noun.count);
    add(COUNTED, stage === LED && noun.article === 'a' && count === 1 ? 3 : 0, { count, isMany: count !== 1 });
    // "One of them"
    if (isWord(next, 'of') || stage === COUNTED || /^(?:one|\d+s?)$/.test(word.word) || !next)
      add(NAMED, 1, { count, isMany: count !== 1, words: [word.word] });
  }
  if (stage < NAMED) {
    const adjective = as(word, 'adjective');
    if (adjective) {
      add(DESCRIBED, adjective.cost, { qualities: [...noun.qualities, word.word] });
      if (stage === LED || stage === COUNTED || stage === DESCRIBED)
        if (noun.article === 'the' || noun.possessive)
          add(NAMED, SUPERLATIVE.test(word.word) ? 1 : 3, { words: [word.word] });
    }
    for (const verb of word.readings)
      if (verb.is === 'verb' && (verb.form === 'doing' || verb.form === 'done') && stage > NOTHING)
        add(DESCRIBED, verb.cost + 0.8, { qualities: [...noun.qualities, word.word] });
      else if (
        verb.is === 'verb' &&
        (verb.form === 'doing' || verb.form === 'done') &&
        verb.base !== 'be' &&
        verb.base !== 'have'
      )
        add(DESCRIBED, verb.cost + 1.8, { qualities: [...noun.qualities, word.word] });
    const adverb = as(word, 'adverb');
    if (
      adverb &&
      next &&
      (as(next, 'adjective') || as(next, 'verb')?.form === 'done' || as(next, 'adverb')) &&
      stage !== NOTHING
    )
      add(DESCRIBED, adverb.cost + 0.4, {});
    // "A long, dark corridor", "black and white tiles"
    if (stage === DESCRIBED && isWord(word, ',', 'and', 'but') && next && (as(next, 'adjective') || as(next, 'adverb')))
      add(DESCRIBED, 0.8, {});
  }
  if (stage <= NAMED)
    for (const one of word.readings)
      if (one.is === 'noun') {
        const before = noun.words.at(-1);
        const isOne = before !== undefined && isCompound(`${before} ${one.base}`);
        const joint = before === undefined ? 0 : isOne ? -0.5 : 1.3 + (noun.isMany && !noun.count ? 1.5 : 0);
        if (before !== undefined && noun.words.length > 3) continue;
        add(NAMED, one.cost + joint, { words: [...noun.words, one.base], isMany: Boolean(one.isMany) });
      }
  const name = as(word, 'name');
  if (name && (stage === NOTHING || stage === NAMED || stage === CALLED || (stage === DESCRIBED && !noun.article))) {
    const isTitle = stage === NAMED && isAlive(kindOf(noun.words.at(-1) ?? ''));
    add(CALLED, name.cost + (stage === NAMED && !isTitle ? 2 : 0), {
      called: noun.called ? `${noun.called} ${word.text}` : word.text,
    });
  }
  if (stage >= NAMED && isWord(word, "'s", "'", '’')) add(LED, 0, { ...empty(noun.from), whose: { ...noun, to: at } });
  // "The dragons nose"
  if (stage === NAMED && noun.isMany && !noun.count && next && as(word, 'noun'))
    found.push(
      ...coreOn({ words } as Reader, {
        at,
        cost: cost + 1.7,
        stage: LED,
        noun: { ...empty(noun.from), whose: { ...noun, isMany: false, to: at } },
      }).filter(({ stage }) => stage >= DESCRIBED),
    );
  return found;
}

function countOf(word: string, before?: number | 'many'): number | 'many' {
  if (/^\d+$/.test(word)) return Number(word) > 20 ? 'many' : Number(word);
  if (/^(?:hundred|thousand|million|dozen)s?$/.test(word))
    return word === 'dozen' && before !== 'many' ? 12 * (before ?? 1) : 'many';
  const at = numbers.indexOf(word);
  return at < 0 ? 'many' : at;
}

/** What is missing or doesn't fit: "a wolves". */
function lackOf({ article, possessive, whose, count, isMany, called, pronoun, words }: Noun): number {
  if (pronoun) return 0;
  if (called && !words.length) return article ? 1.5 : 0;
  if (/^(?:an?|this|that|every|each|another)$/.test(article ?? '') && isMany && !count) return 4;
  if (typeof count === 'number' && count > 1 && !isMany) return 3;
  return article || possessive || whose || count || isMany || called ? 0 : 0.8;
}

interface More extends Step {
  noun: Noun;
}

/** "In a yellow coat", "holding a lantern", "who never came back". */
function moreOn(reader: Reader, { at, cost, stage, noun }: More): More[] {
  const { words } = reader;
  const word = words[at];
  if (!word || stage > 3) return [];
  const found: More[] = [];
  const kind = noun.called ? 'person' : kindOf(noun.words.at(-1) ?? '');
  const lead = as(word, 'lead');
  if (lead && (!noun.pronoun || word.word === 'of'))
    for (const one of reader.nouns(at + 1))
      found.push({
        at: one.to,
        cost: cost + one.cost + bondCost(word.word, one.it, isAlive(kind)),
        stage: stage + 1,
        noun: { ...noun, leads: [...noun.leads, { how: word.word, noun: one.it }] },
      });
  const deed = (one: Found<Deed>, more: number, gap: Deed['gap'], from = at, gapLead?: string) =>
    found.push({
      at: one.to,
      cost: cost + one.cost + more,
      stage: 4,
      noun: { ...noun, deeds: [...noun.deeds, { ...one.it, from, gap, gapLead }] },
    });
  for (const one of reader.deeds(at, 'doing')) deed(one, 0.6 + (noun.pronoun ? 1 : 0), 'by');
  for (const one of reader.deeds(at, 'done')) deed(one, 0.9 + (one.it.what ? 2 : 0) + (noun.pronoun ? 2 : 0), 'what');
  const after = isWord(word, ',') ? at + 1 : at;
  if (as(words[after], 'who')) {
    const comma = after > at ? 0.5 : 0;
    if (!isWord(words[after], 'where', 'whose'))
      for (const form of ['does', 'do', 'did'] as const)
        for (const one of reader.deeds(after + 1, form))
          deed(one, 0.3 + comma + (noun.isMany === (form === 'does') ? 1.5 : 0), 'by', after + 1);
    for (const one of reader.clauses(after + 1, true))
      deed(one, 0.6 + comma, isWord(words[after], 'where') ? 'where' : 'what', after + 1);
  }
  // "Each lamp she passes"
  if (after === at && (as(word, 'pronoun') || as(word, 'article') || as(word, 'possessive')) && !noun.pronoun)
    for (const one of reader.clauses(at, true)) deed(one, 1.6, 'what');
  // "Miss Pettigrew, the village librarian, finds …"
  if (
    after > at &&
    (noun.called || noun.possessive) &&
    !noun.also &&
    (as(words[after], 'article') || as(words[after], 'possessive'))
  )
    for (const { to, cost: more, it } of reader.nouns(after))
      if (!it.and && !it.pronoun && (isWord(words[to], ',') || to === words.length))
        found.push({
          at: isWord(words[to], ',') ? to + 1 : to,
          cost: cost + more + 0.8,
          stage: 4,
          noun: { ...noun, also: it },
        });
  return found;
}

/** "A cup of tea" belongs together; "a key on the table" may be put there. */
function bondCost(how: string, other: Noun, isOfSomebody: boolean): number {
  if (how === 'of') return other.pronoun && !other.isMany ? 0.5 : 0;
  if (how === 'with') return 0.7;
  if (how === 'in') return isOfSomebody && WORN.has(other.words.at(-1) ?? '') ? 0.2 : 0.9;
  if (/^(?:on|under|behind|at|above|below|over|between|without|near|beside|inside|around)$/.test(how)) return 1.1;
  return how === 'for' || how === 'from' || how === 'like' ? 1.3 : 1.8;
}
const WORN = new Set(
  'coat dress hat cap suit uniform cloak robe armour armor jacket shirt hood hoodie raincoat gown mask costume tailcoat overalls apron turban boots shoes sneakers lace black white red yellow blue green pajamas pyjamas scarf sweater jumper helmet glasses goggles kimono'.split(
    ' ',
  ),
);

/** "And their dog" */
function joined(reader: Reader, { to, cost, it }: Found<Noun>): Found<Noun>[] {
  const { words } = reader;
  const word = words[to];
  if (!word || it.and) return [];
  const isComma = isWord(word, ',');
  const from = isComma && isWord(words[to + 1], 'and', 'or') ? to + 2 : to + 1;
  if (!isComma && !isWord(word, 'and', 'or', '&', 'nor')) return [];
  return reader
    .nouns(from)
    .filter(other => !(isComma && from === to + 1) || other.it.and)
    .map(other => ({
      to: other.to,
      cost:
        cost +
        other.cost +
        (isComma ? 0.8 : 0.4) +
        (isAlive(kindOfNoun(it)) === isAlive(kindOfNoun(other.it)) ? 0 : 0.8),
      it: { ...it, and: other.it },
    }));
}

export const kindOfNoun = (noun: Noun) =>
  noun.called || (noun.pronoun && !/thing$|^(?:it|that|this|those|these)$/.test(noun.pronoun))
    ? 'person'
    : kindOf(noun.words.at(-1) ?? '');
