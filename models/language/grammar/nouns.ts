/*
 * Builds the ranked readings of a noun phrase that starts at a given word, each with its end and a
 * cost, where a lower cost is preferred. A core is extended step by step with prepositional
 * phrases, later adjectives, participles, relative clauses or a second description, and list
 * members are joined on afterwards. Extensions copy the noun instead of changing it, because
 * several competing readings grow from the same core. Nested phrases are asked from the reader at
 * or behind the end of what was read so far.
 */
import { coresAt } from './core';
import { leadsAt } from './leads';
import { as, best, type Found, grown, isWord, type Reader, type Step } from './reader';
import { standingOf } from './standing';
import type { Deed, Noun } from './tree';
import { isAlive, kindOf } from './what';

/** Finds complete noun phrases, including everything that belongs to them. */
export function nounsAt(reader: Reader, from: number): Found<Noun>[] {
  // Every step that `grown` keeps counts as a finished phrase, including the bare core, so short
  // and long readings compete by cost. `to` is rewritten because the core only knew its own end.
  const whole = best(
    best(coresAt(reader, from), keyOf).flatMap(({ to, cost, it }) =>
      grown({ at: to, cost, stage: 0, noun: it }, step => moreOn(reader, step), reader.words.length).map(
        ({ at, cost, noun }) => ({ to: at, cost, it: { ...noun, to: at } }),
      ),
    ),
    keyOf,
  );
  // The unjoined readings stay in the race, since "and" may also start a new clause. A joined noun
  // keeps the `to` of its first member; the end of the whole list is the `to` of the `Found`
  // around it.
  return best([...whole, ...whole.flatMap(one => joined(reader, one))], keyOf, MOST);
}

const MOST = 20;
/**
 * Readings with the same end and key replace each other, so the key keeps apart what later costs
 * depend on: 0 for a plain singular, 1 for a plural or list, 2 for a pronoun and 3 for a plural
 * pronoun.
 */
const keyOf = (noun: Noun) => (noun.and || noun.isMany ? 1 : 0) + (noun.pronoun ? 2 : 0);

/**
 * A name or a pronoun such as "she" or "somebody" means a person; "something", "it" and the like
 * fall through to the kind of the last word.
 */
export const kindOfNoun = (noun: Noun) =>
  noun.called || (noun.pronoun && !/thing$|^(?:it|that|this|those|these)$/.test(noun.pronoun))
    ? 'person'
    : kindOf(noun.words.at(-1) ?? '');

/** Cost of attaching an action to the wrong noun: in "A hat with a kitten crawling out of it", the kitten crawls. */
export function othersCost(noun: Noun): number {
  // Follows the last attachment down to the innermost noun, because that one stands directly
  // before the action. For the boat below, the path is "on a lake", then "with one person"; the
  // boat isn't alive and the person is, so the result is 3.
  let last = noun.leads.at(-1);
  // Example: "A boat on a lake with one person rowing".
  while (last?.noun.leads.length) last = last.noun.leads.at(-1);
  return last?.how === 'with' && !isAlive(kindOfNoun(noun)) && isAlive(kindOfNoun(last.noun)) ? 3 : 0;
}

/** Cost of unlikely subjects: things rarely think, and times hardly do anything. */
export function strangeness(by: Noun, verb: string): number {
  // "The night falls" costs 0 and "the night eats" costs 1.8. For other lifeless subjects the
  // share of things among the verb's subjects decides: below 0.2 costs 1.5, and a verb without an
  // entry counts as 1 and stays free.
  const kind = kindOfNoun(by);
  if (kind === 'time') return /^(?:come|pass|fall|begin|end|be|go)$/.test(verb) ? 0 : 1.8;
  return !isAlive(kind) && (standingOf(verb)?.byThings ?? 1) < 0.2 ? 1.5 : 0;
}

interface More extends Step {
  noun: Noun;
}

/** After a relative clause, the noun phrase is complete. */
const [FULL, DONE] = [3, 4];

/**
 * Returns every way to extend the phrase by one element at the next word. Each prepositional
 * phrase raises the stage by one, so four of them lead from 0 to `DONE`, where nothing more can
 * follow. Clauses and second descriptions jump there directly.
 */
function moreOn(reader: Reader, more: More): More[] {
  const { at, cost, stage, noun } = more;
  const word = reader.words[at];
  if (!word || stage > FULL) return [];
  const found: More[] = [];
  // "She" or "him" can't take adjectives or most prepositional phrases, but "somebody" and "those"
  // can, as in "those in the boat".
  const isAnybody = !noun.pronoun || /^(?:some|any|every|no)(?:one|body|thing)$|^no one$|^those$/.test(noun.pronoun);
  const isOfSomebody = isAlive(kindOfNoun(noun));
  // With "of", personal pronouns may go on too. A phrase without a noun, such as "from above",
  // costs 0.3 and moves the end forward without being stored in `leads`.
  if (isAnybody || word.word === 'of')
    for (const { to, cost: extra, it } of leadsAt(reader, at))
      found.push({
        at: to,
        cost: cost + extra + (it.noun ? bondCost(it.how, it.noun, isOfSomebody) : 0.3),
        stage: stage + 1,
        noun: it.noun ? { ...noun, leads: [...noun.leads, { how: it.how, noun: it.noun }] } : noun,
      });
  // Adjectives after the noun: "A cat asleep on the newspaper", "the chair opposite".
  const isAfter =
    AFTER.has(word.word) || (as(word, 'adjective') !== undefined && /^a(?!n?$)/.test(word.word) && !as(word, 'noun'));
  // Besides the listed words, adjectives that start with "a" qualify, such as "afraid", but not
  // "a" or "an", which open a new noun phrase. The stage stays the same, so prepositional phrases
  // can still follow.
  if (isAfter && isAnybody)
    found.push({ at: at + 1, cost: cost + 0.5, stage, noun: { ...noun, qualities: [...noun.qualities, word.word] } });
  // Example: "My novel 'The Salt Road'".
  if (as(word, 'speech') && !noun.pronoun) found.push({ at: at + 1, cost: cost + 0.6, stage, noun });
  // Example: "Everything else".
  if (noun.pronoun && isWord(word, 'else')) found.push({ at: at + 1, cost, stage, noun });
  // Example: "With his arms out".
  if (
    noun.possessive &&
    as(word, 'particle') &&
    isWord(reader.words[noun.from - 1], 'with') &&
    !as(reader.words[at + 1], 'noun')
  )
    found.push({ at: at + 1, cost: cost + 0.3, stage, noun: { ...noun, qualities: [...noun.qualities, word.word] } });
  // These last two groups end the phrase, because their steps have the stage `DONE`.
  return [...found, ...doneBy(reader, more, isAnybody), ...alsoNamed(reader, more)];
}

const AFTER = new Set(
  'far~away below above full late ready busy asleep awake alone alive ablaze still open empty high opposite inside outside nearby everywhere ahead away visible'.split(
    ' ',
  ),
);

/**
 * Participles and relative clauses after a noun: "Holding a lantern", "covered in moss", "who never came back", "she
 * passes".
 */
function doneBy(reader: Reader, { at, cost, noun }: More, isAnybody: boolean): More[] {
  // Tries three forms at the same place: a participle, a clause after a relative word, and a
  // clause without one. The gap tells the role of the noun in the deed: "by" if it acts, "what" if
  // it is acted on, "where" if it is the place.
  const { words } = reader;
  const word = words[at];
  const found: More[] = [];
  const add = (one: Found<Deed>, more: number, gap: Deed['gap'], from = at) =>
    found.push({
      at: one.to,
      // A clause between commas has to end with one.
      cost: cost + one.cost + more + (isWord(word, ',') && words[one.to] && !as(words[one.to], 'mark') ? 1.5 : 0),
      stage: DONE,
      noun: { ...noun, deeds: [...noun.deeds, { ...one.it, from, gap }] },
    });
  const isTime = kindOfNoun(noun) === 'time';
  // Pronouns without an attachment and times rarely carry a clause, so each adds 2.
  const lack = (isAnybody || noun.leads.length ? 0 : 2) + (isTime ? 2 : 0);
  // The comma is stepped over here but still costs 0.6, since what follows it may just as well
  // belong to the main sentence.
  const after = isWord(word, ',') ? at + 1 : at;
  const comma = after > at ? 0.6 : 0;
  // In "a girl holding a lantern" the girl acts, so everything that makes her an unlikely subject
  // is added, also a nearer living noun that fits better.
  for (const one of reader.deeds(after, 'doing'))
    add(
      one,
      0.6 + othersCost(noun) + lack + comma + (isAlive(kindOfNoun(noun)) ? 0 : 0.4) + strangeness(noun, one.it.verb),
      'by',
      after,
    );
  // A past participle with its own object is probably a main verb in the past, hence the 2, except
  // after naming or giving verbs, as in "a boy called Tom". Verbs that seldom take an object cost
  // 2 as well.
  for (const one of reader.deeds(after, 'done'))
    add(
      one,
      0.9 +
        (one.it.what && !NAMING.has(one.it.verb) ? 2 : 0) +
        ((standingOf(one.it.verb)?.withObject ?? 1) < 0.3 ? 2 : 0) +
        lack +
        comma,
      'what',
      after,
    );
  const joint = words[after];
  if (as(joint, 'who') || (isTime && isWord(joint, 'when'))) {
    // After "who" the noun is the subject. A plural noun with a singular verb, as in "the girls
    // who walks", costs 1.5 more.
    if (!isWord(joint, 'where', 'whose', 'when'))
      for (const form of ['does', 'do', 'did'] as const)
        for (const one of reader.deeds(after + 1, form))
          add(one, 0.3 + comma + (noun.isMany === (form === 'does') ? 1.5 : 0), 'by', after + 1);
    // A clause after "where" or "when" is complete in itself, so it is read without a gap; after
    // other words it must lack the object that the noun supplies. "Where" after something that is
    // neither a place nor a time costs 1.5 instead of 0.5.
    const isWhere = isWord(joint, 'where', 'when');
    const isPlace = isTime || kindOfNoun(noun) === 'place';
    for (const one of reader.clauses(after + 1, !isWhere))
      add(one, (isWhere && !isPlace ? 1.5 : 0.5) + comma, isWhere ? 'where' : 'what', after + 1);
  }
  // Reads clauses without a relative word, as in "the lamp she passes". They must begin like a
  // subject and can't follow a comma.
  if (after === at && isAnybody && (as(word, 'pronoun') || as(word, 'article') || as(word, 'possessive')))
    for (const one of reader.clauses(at, true)) add(one, 0.9, 'what');
  return found;
}

const NAMING = new Set('call name mark title label give show hand'.split(' '));

/** A second description of the same person: "Miss Pettigrew, the village librarian, finds …", "Brakk the half orc". */
function alsoNamed(reader: Reader, { at, cost, noun }: More): More[] {
  // Without a comma, only a named noun followed by "the" qualifies. With one, the description must
  // run up to another comma or the end of the sentence, and that closing comma is consumed, so
  // that the main verb comes next.
  const { words } = reader;
  const hasComma = isWord(words[at], ',');
  const from = hasComma ? at + 1 : at;
  const isLed = as(words[from], 'article') ?? as(words[from], 'possessive');
  if (
    !isLed ||
    noun.also ||
    !(noun.called || (noun.possessive && hasComma)) ||
    (!hasComma && !isWord(words[from], 'the'))
  )
    return [];
  // A name says little about its kind, so any group may describe it; "her brother, a baker" needs
  // the same group on both sides.
  return reader
    .nouns(from)
    .filter(
      ({ to, it }) =>
        !it.and &&
        !it.pronoun &&
        (noun.called || groupOf(it) === groupOf(noun)) &&
        (!hasComma || to === words.length || isWord(words[to], ',')),
    )
    .map(({ to, cost: more, it }) => ({
      at: hasComma && to < words.length ? to + 1 : to,
      cost: cost + more + 0.8,
      stage: DONE,
      noun: { ...noun, also: it },
    }));
}

/** "A cup of tea" belongs together; in "puts a key on the table", the table belongs to the verb. */
function bondCost(how: string, other: Noun, isOfSomebody: boolean): number {
  // The cheaper the preposition, the more firmly it holds to the noun. "A girl in a yellow coat"
  // costs 0.2, but "a box in a coat" costs 0.9, because clothes count only for living beings.
  if (how === 'of') return other.pronoun && !other.isMany ? 0.5 : 0;
  if (how === 'with') return 0.7;
  if (how === 'in') return isOfSomebody && WORN.has(other.words.at(-1) ?? '') ? 0.2 : 0.9;
  if (/^(?:on|under|behind|at|above|below|over|between|without|near|beside|inside|around)$/.test(how)) return 1.1;
  if (how === 'as') return 3;
  return how === 'for' || how === 'from' || how === 'like' ? 1.3 : 1.8;
}
/**
 * Colours are included for phrases such as "a woman in red".
 */
const WORN = new Set(
  `coat dress hat cap suit uniform cloak robe armour armor jacket shirt hood hoodie raincoat gown mask costume tailcoat overall apron turban boot shoe sneaker lace black white red
   yellow blue green pajama pajamas pyjama pyjamas scarf sweater jumper helmet glasses goggles kimono`.split(/\s+/),
);

/** Adds further nouns of a list: "And their dog". */
function joined(reader: Reader, { to, cost, it }: Found<Noun>): Found<Noun>[] {
  // Adds one member, which may itself be a list, so longer lists nest through `and`. After a plain
  // comma the rest must already contain an "and": "a cat, a dog and a bird" is a list, "a cat, a
  // dog" is not.
  const { words } = reader;
  const isComma = isWord(words[to], ',');
  if (it.and || (!isComma && !isWord(words[to], 'and', 'or', '&', 'nor'))) return [];
  const isLast = isComma && isWord(words[to + 1], 'and', 'or');
  const isAlike = (other: Noun) => groupOf(it) === groupOf(other);
  // "A girl and her dog" costs 0.5 on top of both nouns. "A girl and table" adds 1.1 for the
  // lacking article and 1.5 for the different group, which makes 3.1.
  return reader
    .nouns(isLast ? to + 2 : to + 1)
    .filter(other => !isComma || isLast || other.it.and)
    .map(other => ({
      to: other.to,
      cost:
        cost +
        other.cost +
        (isLast ? 1.8 : isComma ? 0.8 : 0.5) +
        (isLed(it) && !isLed(other.it) && !other.it.pronoun ? 1.1 : 0) +
        (isAlike(other.it) ? 0 : 1.5) +
        (it.deeds.length ? 0.8 : 0) +
        (isAmong(other.it) ? 1.5 : 0),
      it: { ...it, and: other.it },
    }));
}

/** "One of them" starts a new noun phrase. */
const isAmong = ({ count, leads }: Noun) => count === 1 && leads[0]?.noun.pronoun !== undefined;

const isLed = ({ article, possessive, whose, called }: Noun) => Boolean(article ?? possessive ?? whose ?? called);

/**
 * Coarser than the kinds: people and animals fall together, and whatever is neither alive nor a
 * place, time or part counts as a thing.
 */
const groupOf = (noun: Noun) => {
  const kind = kindOfNoun(noun);
  return isAlive(kind) ? 'alive' : kind === 'place' || kind === 'time' || kind === 'part' ? kind : 'thing';
};
