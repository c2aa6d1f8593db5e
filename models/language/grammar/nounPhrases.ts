/*
 * Parses complete noun phrases from a position in the sentence and returns several possible
 * readings with their costs. A core phrase is first extended step by step with prepositional
 * phrases, adjectives, clauses or a second description, and then joined with further nouns into a
 * list. Costs add up along the way, so an unlikely attachment stays possible but loses to a better
 * one. The parser calls back into the shared sentence reader for nested nouns, verbs and clauses,
 * which makes the grammar recursive. Helpers judge whether a noun suits an action or its
 * neighbours in a list.
 */
import { parseCoreNounPhrasesAt } from './coreNounPhrases';
import { categorizeNounWord, isAlive } from './nounKinds';
import { parsePrepositionalPhrasesAt } from './prepositionalPhrases';
import {
  best,
  extendParse,
  findPossibleWordClass,
  isOneOfWords,
  type PartialParse,
  type PossibleParse,
  type SentenceParser,
} from './sentenceParser';
import type { NounPhrase, VerbPhrase } from './tree';
import { objectUsageOfVerb } from './verbObjectUsage';

/**
 * Parses are pruned after each stage, which keeps the number of combinations small. The end stored
 * in the noun is updated, because an extension moves it.
 */
export function parseNounPhrasesAt(reader: SentenceParser, from: number): PossibleParse<NounPhrase>[] {
  const whole = best(
    best(parseCoreNounPhrasesAt(reader, from), keyOf).flatMap(({ to, cost, it }) =>
      extendParse({ at: to, cost, stage: 0, noun: it }, step => moreOn(reader, step), reader.words.length).map(
        ({ at, cost, noun }) => ({ to: at, cost, it: { ...noun, to: at } }),
      ),
    ),
    keyOf,
  );
  return best([...whole, ...whole.flatMap(one => addFurtherListNouns(reader, one))], keyOf, MAX_COUNT);
}

const MAX_COUNT = 20;
/**
 * Gives 0 for a singular noun, adds 1 for a plural or a list and 2 for a pronoun, so that readings
 * which behave differently in a sentence can be told apart.
 */
const keyOf = (noun: NounPhrase) => (noun.and || noun.isMany ? 1 : 0) + (noun.pronoun ? 2 : 0);

/**
 * Names and personal pronouns mean people; "something" or "it" doesn't show that.
 */
export const categorizeNounPhrase = (noun: NounPhrase) =>
  noun.called || (noun.pronoun && !/thing$|^(?:it|that|this|those|these)$/.test(noun.pronoun))
    ? 'person'
    : categorizeNounWord(noun.words.at(-1) ?? '');

/** In "a hat with a kitten crawling out of it", the kitten crawls, not the hat. */
export function costOfActionAttachedToWrongNoun(noun: NounPhrase): number {
  // Follows the last prepositional phrase down to the innermost one, since that noun stands
  // directly before the action.
  let last = noun.leads.at(-1);
  while (last?.noun.leads.length) last = last.noun.leads.at(-1);
  return last?.how === 'with' && !isAlive(categorizeNounPhrase(noun)) && isAlive(categorizeNounPhrase(last.noun))
    ? 3
    : 0;
}

/**
 * Time can pass or begin but hardly do anything else. For a verb without usage data, 1 is assumed,
 * so a lifeless subject costs nothing extra.
 */
export function costOfUnlikelySubject(by: NounPhrase, verb: string): number {
  const kind = categorizeNounPhrase(by);
  if (kind === 'time') return /^(?:come|pass|fall|begin|end|be|go)$/.test(verb) ? 0 : 1.8;
  return !isAlive(kind) && (objectUsageOfVerb(verb)?.byThings ?? 1) < 0.2 ? 1.5 : 0;
}

interface More extends PartialParse {
  noun: NounPhrase;
}

/** Stages of a noun phrase. After a relative clause it is complete, so nothing can follow. */
const [FULL, DONE] = [3, 4];

function moreOn(reader: SentenceParser, more: More): More[] {
  const { at, cost, stage, noun } = more;
  const word = reader.words[at];
  // Each prepositional phrase raises the stage by 1, so at most four can follow; a clause or
  // second description ends the phrase at once.
  if (!word || stage > FULL) return [];
  const found: More[] = [];
  // Personal pronouns take no description: in "he in the garden", the place doesn't belong to
  // "he". Only "of" is allowed after every pronoun, as in "some of them".
  const isAnybody = !noun.pronoun || /^(?:some|any|every|no)(?:one|body|thing)$|^no one$|^those$/.test(noun.pronoun);
  const isOfSomebody = isAlive(categorizeNounPhrase(noun));
  if (isAnybody || word.word === 'of')
    for (const { to, cost: extra, it } of parsePrepositionalPhrasesAt(reader, at))
      found.push({
        at: to,
        cost: cost + extra + (it.noun ? getPrepositionAfterNounCost(it.how, it.noun, isOfSomebody) : 0.3),
        stage: stage + 1,
        noun: it.noun ? { ...noun, leads: [...noun.leads, { how: it.how, noun: it.noun }] } : noun,
      });
  // Many adjectives that follow their noun begin with "a", such as "afloat". The pattern leaves
  // out the articles "a" and "an".
  const isAdjectiveAfterNoun =
    AFTER.has(word.word) ||
    (findPossibleWordClass(word, 'adjective') !== undefined &&
      /^a(?!n?$)/.test(word.word) &&
      !findPossibleWordClass(word, 'noun'));
  if (isAdjectiveAfterNoun && isAnybody)
    found.push({ at: at + 1, cost: cost + 0.5, stage, noun: { ...noun, qualities: [...noun.qualities, word.word] } });
  // A quoted title can follow the noun, as in "my novel 'The Salt Road'".
  if (findPossibleWordClass(word, 'speech') && !noun.pronoun) found.push({ at: at + 1, cost: cost + 0.6, stage, noun });
  // The word "else" is consumed without being stored.
  if (noun.pronoun && isOneOfWords(word, 'else')) found.push({ at: at + 1, cost, stage, noun });
  // A direction can follow the noun, as in "with his arms out".
  if (
    noun.possessive &&
    findPossibleWordClass(word, 'particle') &&
    isOneOfWords(reader.words[noun.from - 1], 'with') &&
    !findPossibleWordClass(reader.words[at + 1], 'noun')
  )
    found.push({ at: at + 1, cost: cost + 0.3, stage, noun: { ...noun, qualities: [...noun.qualities, word.word] } });
  return [...found, ...readActionsAfterNoun(reader, more, isAnybody), ...readSecondDescription(reader, more)];
}

const AFTER = new Set(
  'far~away below above full late ready busy asleep awake alone alive ablaze still open empty high opposite inside outside nearby everywhere ahead away visible'.split(
    ' ',
  ),
);

/**
 * Attaches a clause to the noun. The gap tells which role the noun plays in it: "by" for the one
 * who acts, "what" for the object and "where" for the place or time.
 */
function readActionsAfterNoun(reader: SentenceParser, { at, cost, noun }: More, isAnybody: boolean): More[] {
  const { words } = reader;
  const word = words[at];
  const found: More[] = [];
  const add = (one: PossibleParse<VerbPhrase>, more: number, gap: VerbPhrase['gap'], from = at) =>
    found.push({
      at: one.to,
      // A clause that begins with a comma must also end with one; otherwise it is an unlikely reading.
      cost:
        cost +
        one.cost +
        more +
        (isOneOfWords(word, ',') && words[one.to] && !findPossibleWordClass(words[one.to], 'mark') ? 1.5 : 0),
      stage: DONE,
      noun: { ...noun, deeds: [...noun.deeds, { ...one.it, from, gap }] },
    });
  const isTime = categorizeNounPhrase(noun) === 'time';
  // A personal pronoun without a prepositional phrase rarely takes such a clause, and neither does
  // a time.
  const lack = (isAnybody || noun.leads.length ? 0 : 2) + (isTime ? 2 : 0);
  const after = isOneOfWords(word, ',') ? at + 1 : at;
  const comma = after > at ? 0.6 : 0;
  // In "a bench with a dragon sleeping", the bench as sleeper costs at least 0.6 + 3 + 0.4 = 4,
  // while the dragon alone costs 0.6.
  for (const one of reader.deeds(after, 'doing'))
    add(
      one,
      0.6 +
        costOfActionAttachedToWrongNoun(noun) +
        lack +
        comma +
        (isAlive(categorizeNounPhrase(noun)) ? 0 : 0.4) +
        costOfUnlikelySubject(noun, one.it.verb),
      'by',
      after,
    );
  // The noun undergoes the action, as in "a letter written by hand". A further object is therefore
  // unlikely except after verbs such as "call", and so are verbs that rarely take an object.
  for (const one of reader.deeds(after, 'done'))
    add(
      one,
      0.9 +
        (one.it.what && !NAMING.has(one.it.verb) ? 2 : 0) +
        ((objectUsageOfVerb(one.it.verb)?.withObject ?? 1) < 0.3 ? 2 : 0) +
        lack +
        comma,
      'what',
      after,
    );
  const joint = words[after];
  if (findPossibleWordClass(joint, 'who') || (isTime && isOneOfWords(joint, 'when'))) {
    // The words "where", "whose" and "when" can't be the subject of the clause, so only the
    // reading with a separate subject remains for them.
    if (!isOneOfWords(joint, 'where', 'whose', 'when'))
      for (const form of ['does', 'do', 'did'] as const)
        for (const one of reader.deeds(after + 1, form))
          add(one, 0.3 + comma + (noun.isMany === (form === 'does') ? 1.5 : 0), 'by', after + 1);
    const isWhere = isOneOfWords(joint, 'where', 'when');
    const isPlace = isTime || categorizeNounPhrase(noun) === 'place';
    // Here the clause has its own subject: "the car that he drives" or "the town where he lives".
    // After a noun that is neither place nor time, "where" costs more.
    for (const one of reader.clauses(after + 1, !isWhere))
      add(one, (isWhere && !isPlace ? 1.5 : 0.5) + comma, isWhere ? 'where' : 'what', after + 1);
  }
  // The joining word can be missing, as in "the song she sings". The clause must then begin like a
  // noun phrase and follow without a comma.
  if (
    after === at &&
    isAnybody &&
    (findPossibleWordClass(word, 'pronoun') ||
      findPossibleWordClass(word, 'article') ||
      findPossibleWordClass(word, 'possessive'))
  )
    for (const one of reader.clauses(at, true)) add(one, 0.9, 'what');
  return found;
}

const NAMING = new Set('call name mark title label give show hand'.split(' '));

/**
 * Reads a second name for the same person or thing: "Anna, a baker," or "Anna the baker". Without
 * a comma, only "the" can begin it.
 */
function readSecondDescription(reader: SentenceParser, { at, cost, noun }: More): More[] {
  const { words } = reader;
  const hasComma = isOneOfWords(words[at], ',');
  const from = hasComma ? at + 1 : at;
  const isLed = findPossibleWordClass(words[from], 'article') ?? findPossibleWordClass(words[from], 'possessive');
  if (
    !isLed ||
    noun.also ||
    !(noun.called || (noun.possessive && hasComma)) ||
    (!hasComma && !isOneOfWords(words[from], 'the'))
  )
    return [];
  // After a comma, the description must end with another comma or with the sentence; otherwise the
  // comma more likely separates a list. The closing comma is consumed too.
  return reader
    .nouns(from)
    .filter(
      ({ to, it }) =>
        !it.and &&
        !it.pronoun &&
        (noun.called || groupOf(it) === groupOf(noun)) &&
        (!hasComma || to === words.length || isOneOfWords(words[to], ',')),
    )
    .map(({ to, cost: more, it }) => ({
      at: hasComma && to < words.length ? to + 1 : to,
      cost: cost + more + 0.8,
      stage: DONE,
      noun: { ...noun, also: it },
    }));
}

/**
 * The cheaper the preposition, the more readily it belongs to the noun rather than to the verb.
 * "In" is cheap for clothes on a living being, so "a man in a hat" costs 0.2 but "a man in a
 * garden" 0.9. Double forms such as "from behind" get the default of 1.8.
 */
function getPrepositionAfterNounCost(how: string, other: NounPhrase, isOfSomebody: boolean): number {
  if (how === 'of') return other.pronoun && !other.isMany ? 0.5 : 0;
  if (how === 'with') return 0.7;
  if (how === 'in') return isOfSomebody && WORN.has(other.words.at(-1) ?? '') ? 0.2 : 0.9;
  if (/^(?:on|under|behind|at|above|below|over|between|without|near|beside|inside|around)$/.test(how)) return 1.1;
  if (how === 'as') return 3;
  return how === 'for' || how === 'from' || how === 'like' ? 1.3 : 1.8;
}
/**
 * Colours are included because "a woman in red" describes her clothes.
 */
const WORN = new Set(
  `coat dress hat cap suit uniform cloak robe armour armor jacket shirt hood hoodie raincoat gown mask costume tailcoat overall apron turban boot shoe sneaker lace black white red
   yellow blue green pajama pajamas pyjama pyjamas scarf sweater jumper helmet glasses goggles kimono`.split(/\s+/),
);

function addFurtherListNouns(
  reader: SentenceParser,
  { to, cost, it }: PossibleParse<NounPhrase>,
): PossibleParse<NounPhrase>[] {
  const { words } = reader;
  const isComma = isOneOfWords(words[to], ',');
  // A list grows only at its end: each `and` holds the rest of the list, so a noun that already
  // has one is complete.
  if (it.and || (!isComma && !isOneOfWords(words[to], 'and', 'or', '&', 'nor'))) return [];
  const isLast = isComma && isOneOfWords(words[to + 1], 'and', 'or');
  const isAlike = (other: NounPhrase) => groupOf(it) === groupOf(other);
  // A bare comma is accepted only if the rest is itself a list. In "a cat, a dog and a bird", the
  // rest adds 0.5 for "and", then the comma adds 0.8, so the joining costs 1.3. "A cat, a dog"
  // alone isn't read as a list.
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
        // In "finds a dragon in a basket and it sneezes", the pronoun begins a new clause.
        (isOneOfWords(words[to + 1], 'it', 'he', 'she', 'they') ? 2 : 0) +
        (isOneOfGroup(other.it) ? 1.5 : 0),
      it: { ...it, and: other.it },
    }));
}

/**
 * Recognizes phrases such as "one of them", which more likely begin a new clause than continue a
 * list.
 */
const isOneOfGroup = ({ count, leads }: NounPhrase) => count === 1 && leads[0]?.noun.pronoun !== undefined;

const isLed = ({ article, possessive, whose, called }: NounPhrase) => Boolean(article ?? possessive ?? whose ?? called);

/**
 * People and animals share a group, so "a man and his dog" is a natural list. Weather and ideas
 * are grouped with things.
 */
const groupOf = (noun: NounPhrase) => {
  const kind = categorizeNounPhrase(noun);
  return isAlive(kind) ? 'alive' : kind === 'place' || kind === 'time' || kind === 'part' ? kind : 'thing';
};
