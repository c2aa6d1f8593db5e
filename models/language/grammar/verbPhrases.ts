/*
 * Finds the ways in which a verb phrase can begin at a given word, each with a cost that is higher
 * if the reading is less likely. Words before the verb are read first; then the phrase grows step
 * by step, and at each step the helpers offer continuations such as an object, a place or a
 * dependent verb. Flags in `stage` record what a branch already has and so decide what may still
 * follow. Nested verbs, nouns and clauses come from the shared `reader`. At the end, missing parts
 * add to the cost, and a second verb may be joined on.
 */
import {
  costOfAttachingObjectToVerb,
  costOfAttachingParticleToVerb,
  costOfAttachingPrepositionToVerb,
  costOfMissingSentenceParts,
  isPhrasalVerb,
  isStateVerb,
  isTwoObjectVerb,
  PATH_PREPOSITION_PATTERN,
} from './attachmentCosts';
import { MODAL_VERBS } from './functionWords';
import { isAlive, isCompoundTerm, isTimePhrase } from './nounKinds';
import { categorizeNounPhrase } from './nounPhrases';
import { parsePrepositionalPhrasesAt } from './prepositionalPhrases';
import {
  best,
  extendParse,
  findPossibleWordClass,
  isOneOfWords,
  isProbablyNoun,
  type PartialParse,
  type PossibleParse,
  type SentenceParser,
} from './sentenceParser';
import type { SubordinateClause, VerbForm, VerbPhrase } from './tree';
import { KNOWLEDGE_VERBS, PERCEPTION_VERBS, PERMISSION_VERBS, START_AND_STOP_VERBS } from './verbLists';
import { objectUsageOfVerb } from './verbObjectUsage';
import { FILM_TERMS } from './videoWords';
import type { WordToken } from './words';

/**
 * Only verb readings in the given `form` count. `gap` is handed on to dependent and second verbs
 * and to the cost of missing parts, but not to subordinate clauses.
 */
export function parseVerbPhrasesAt(
  reader: SentenceParser,
  from: number,
  form: VerbForm,
  gap: boolean,
): PossibleParse<VerbPhrase>[] {
  const { words } = reader;
  let verbIndex = from;
  const how: string[] = [];
  let isNot = false;
  // Skips the word in "they both run", but not at the start of a sentence or after "and", where it
  // may be the subject.
  if (isOneOfWords(words[from], 'both', 'all', 'each') && !isEnd(words[from - 1])) verbIndex++;
  // At most three words can stand before the verb. A word that can be a verb ends the search, even
  // if it could be an adverb too.
  for (; verbIndex < from + 3 && !findPossibleWordClass(words[verbIndex], 'verb'); verbIndex++) {
    if (findPossibleWordClass(words[verbIndex], 'not')) isNot = true;
    else if (
      findPossibleWordClass(words[verbIndex], 'adverb') &&
      !findPossibleWordClass(words[verbIndex], 'lead') &&
      !isOneOfWords(words[verbIndex], 'there', 'here')
    )
      how.push(words[verbIndex]!.word);
    else break;
  }
  // A noun can be part of the verb, as in "arm wrestling" or "ice skating".
  const sport = `${words[verbIndex]?.word} ${words[verbIndex + 1]?.word}`;
  if (
    form === 'doing' &&
    findPossibleWordClass(words[verbIndex], 'noun') &&
    /ing$/.test(sport) &&
    isCompoundTerm(sport)
  )
    how.push(words[verbIndex++]!.word);
  const found = (words[verbIndex]?.readings ?? [])
    .filter(reading => reading.is === 'verb' && reading.form === form)
    .flatMap(({ base, cost }) => {
      // All readings share this `how` array, so later steps must copy it instead of pushing to it.
      // `to` is provisional until the phrase is complete.
      const deed = { from, to: verbIndex, verb: base, form, qualities: [], leads: [], how, isNot, asides: [] };
      // In "slowly walks", the one word before the verb adds 0.3. A film term such as "shot" adds
      // 3, because it rarely tells what happens in the scene.
      const first: Doing = {
        at: verbIndex + 1,
        cost: cost + 0.3 * (verbIndex - from) + (FILM_TERMS.has(words[verbIndex]!.word) ? 3 : 0),
        stage: 0,
        deed,
      };
      // A phrase can't end in its own comma: such a comma separates it from what comes next.
      return extendParse(first, step => doingOn(reader, step, gap), words.length)
        .filter(({ stage }) => !(stage & COMMA))
        .map(({ at, cost, deed: verbPhrase }) => ({
          to: at,
          cost: cost + costOfMissingSentenceParts(verbPhrase, gap),
          it: { ...verbPhrase, to: at },
        }));
    });
  const whole = best(found, keyOf, MAX_COUNT);
  // Second verbs are only tried on phrases that passed the first selection. The phrases without
  // one stay in the contest.
  return best([...whole, ...whole.flatMap(one => addSecondVerb(reader, one, gap))], keyOf, MAX_COUNT);
}

const MAX_COUNT = 16;
const keyOf = (verbPhrase: VerbPhrase) => (verbPhrase.what ? 1 : 0);

/**
 * A phrase that is still growing. Branches start from the same `deed`, so a step has to make a
 * changed copy and leave the old one as it is.
 */
interface Doing extends PartialParse {
  deed: VerbPhrase;
}

/**
 * Flags for the parts that a verb phrase already has. Each part may occur once, and no object can follow a place or a
 * time.
 */
const [PARTICLE, WHAT, SECOND, INNER, LATE, COMMA] = [1, 2, 4, 8, 16, 32];

/**
 * What the helpers below need for one step. `has` asks for a flag of the branch so far, and `add`
 * opens a new branch that ends before word `to`.
 */
interface Onward {
  reader: SentenceParser;
  at: number;
  deed: VerbPhrase;
  gap: boolean;
  has(one: number): boolean;
  add(to: number, more: number, has: number, changed: Partial<VerbPhrase>): void;
}

function doingOn(reader: SentenceParser, { at, cost, stage, deed: verbPhrase }: Doing, gap: boolean): Doing[] {
  const word = reader.words[at];
  if (!word) return [];
  const found: Doing[] = [];
  const onward: Onward = {
    reader,
    at,
    deed: verbPhrase,
    gap,
    has: one => (stage & one) > 0,
    // Clearing COMMA here means that the flag is only set directly after a comma. The other flags
    // stay for the rest of the branch.
    add: (to, more, has, changed) =>
      found.push({ at: to, cost: cost + more, stage: (stage & ~COMMA) | has, deed: { ...verbPhrase, ...changed } }),
  };
  // The "not" in "tries not to look" is left to `addDependentVerb`, because it negates the inner
  // verb and not this one.
  if (findPossibleWordClass(word, 'not') && !(stage & (WHAT | INNER)) && !isOneOfWords(reader.words[at + 1], 'to'))
    onward.add(at + 1, 0, 0, { isNot: true });
  addDependentVerb(onward);
  // After "can" or "must" only "not" or another verb can follow; objects and places belong to that
  // inner verb.
  if (MODAL_VERBS.has(verbPhrase.verb)) return found;
  addObjects(onward);
  addPlaces(onward);
  addAdverbsAndStates(onward);
  addSubordinateClauses(onward);
  // LATE outlasts the comma, so a noun after it can't become the object. A comma as the last word
  // is not taken.
  if (isOneOfWords(word, ',') && !(stage & COMMA) && reader.words[at + 1])
    found.push({ at: at + 1, cost: cost + 0.8, stage: stage | COMMA | LATE, deed: verbPhrase });
  return found;
}

/**
 * Adds the verb that depends on this one, at most once per phrase. Which forms are tried depends
 * on the verb and on whether it already has an object.
 */
function addDependentVerb({ reader, at, deed: verbPhrase, gap, has, add }: Onward) {
  const { verb } = verbPhrase;
  if (has(INNER)) return;
  // The inner phrase is made to start at `at`, so that it includes the "to" of "to dance".
  const inner = (form: VerbForm, more: number, from = at) => {
    for (const one of reader.deeds(from, form, gap))
      add(one.to, one.cost + more, INNER | LATE, { inner: { ...one.it, from: at } });
  };
  if (isOneOfWords(reader.words[at], 'to')) inner('do', has(WHAT) ? 0.7 : 0.3, at + 1);
  // "Is about to leave" becomes "be" with the particle "to" and the inner verb "leave". The word
  // "about" itself is not kept.
  if (
    verb === 'be' &&
    isOneOfWords(reader.words[at], 'about', 'going', 'ready', 'able') &&
    isOneOfWords(reader.words[at + 1], 'to')
  )
    for (const { to, cost, it } of reader.deeds(at + 2, 'do', gap))
      add(to, cost, INNER | LATE, { inner: it, particle: 'to' });
  if (findPossibleWordClass(reader.words[at], 'not') && isOneOfWords(reader.words[at + 1], 'to'))
    for (const { to, cost, it } of reader.deeds(at + 2, 'do', gap))
      add(to, cost + 0.2, INNER | LATE, { inner: { ...it, from: at, isNot: true } });
  if (has(WHAT)) {
    // "Her" may be a possessive, as in "sees her smile". If the next word is a likely noun,
    // reading it as a verb costs 2 instead of 0.1. A word without a noun reading counts as 9,
    // which is above the limit.
    const isHerPossessive =
      verbPhrase.what?.pronoun === 'her' && (findPossibleWordClass(reader.words[at], 'noun')?.cost ?? 9) < 2.5;
    if (
      !has(LATE) &&
      (PERCEPTION_VERBS.has(verb) || PERMISSION_VERBS.has(verb) || /^(?:notice|find|catch|show)$/.test(verb))
    )
      inner('do', verb === 'have' ? 3 : isHerPossessive ? 2 : 0.1);
  } else if (MODAL_VERBS.has(verb) || verb === 'do') inner('do', 0);
  else if (verb === 'be') {
    inner('doing', 0);
    inner('done', 0.3);
  } else if (verb === 'have') inner('done', 0.2);
  else if (verb === 'get') inner('done', 0.8);
  else if (START_AND_STOP_VERBS.has(verb)) inner('doing', 0.2);
  else if (verb === 'help' || (verb === 'let' && isOneOfWords(reader.words[at], 'go'))) inner('do', 0.2);
  else if (verb === 'want') inner('do', 1);
}

function addObjects({ reader, at, deed: verbPhrase, has, add }: Onward) {
  const { verb } = verbPhrase;
  const word = reader.words[at]!;
  if (has(LATE)) return;
  // If the object contains an action, as in "sees a man standing up", the particle is left to that
  // action.
  if (
    findPossibleWordClass(word, 'particle') &&
    !has(PARTICLE) &&
    verb !== 'be' &&
    verb !== 'do' &&
    !verbPhrase.what?.deeds.length
  ) {
    // A path word with more text after it probably begins a place, as in "walks down the road". If
    // the pair is no known phrasal verb either, the particle costs 0.7 + 1.4 = 2.1.
    const isLeft = isEnd(reader.words[at + 1]);
    add(
      at + 1,
      (isPhrasalVerb(`${verb} ${word.word}`) ? 0 : 0.7) +
        (isLeft || !PATH_PREPOSITION_PATTERN.test(word.word) ? 0 : 1.4),
      PARTICLE,
      {
        particle: word.word,
      },
    );
  }
  if (has(INNER)) return;
  if (!has(WHAT)) {
    // The particle must stand directly before the object, as in "puts down his crossword"; an
    // adverb may have come between them.
    const isAfterParticle = has(PARTICLE) && reader.words[at - 1]!.word === verbPhrase.particle;
    // A time phrase as object costs 1.5 more, because `addAdverbsAndStates` offers the same words
    // as a time for 0.8.
    for (const { to, cost, it } of reader.nouns(at))
      add(
        to,
        cost +
          0.1 +
          costOfAttachingObjectToVerb(verbPhrase, it) +
          (isTimePhrase(it) ? 1.5 : 0) +
          (isAfterParticle ? costOfAttachingParticleToVerb(verbPhrase, it.words.at(-1)) : 0),
        WHAT,
        { what: it },
      );
  } else if (!has(SECOND) && isTwoObjectVerb(verb) && verbPhrase.what && isAlive(categorizeNounPhrase(verbPhrase.what)))
    for (const { to, cost, it } of reader.nouns(at)) if (!it.pronoun) add(to, cost + 0.2, SECOND, { second: it });
}

/**
 * A preposition without a noun is kept as an adverb. After an inner verb, a place costs 0.15 more
 * here, which favours giving "in the rain" to "dance" in "starts to dance in the rain".
 */
function addPlaces({ reader, at, deed: verbPhrase, add }: Onward) {
  for (const { to, cost, it } of parsePrepositionalPhrasesAt(reader, at)) {
    const { how, noun } = it;
    if (noun)
      add(
        to,
        cost + costOfAttachingPrepositionToVerb(verbPhrase, how, noun.words.at(-1)) + (verbPhrase.inner ? 0.15 : 0),
        LATE,
        {
          leads: [...verbPhrase.leads, { how, noun }],
        },
      );
    else add(to, cost + 0.3, LATE, { how: [...verbPhrase.how, how] });
  }
}

function addAdverbsAndStates({ reader, at, deed: verbPhrase, has, add }: Onward) {
  const { words } = reader;
  const word = words[at]!;
  const adverb = findPossibleWordClass(word, 'adverb');
  const isLeft = isEnd(words[at + 1]);
  // Before an object, an adverb leaves room for one; after it, the adverb closes the phrase to
  // further objects. A word that can also be a preposition only counts as an adverb at the end.
  if (adverb && verbPhrase.verb !== 'do' && (isLeft || !findPossibleWordClass(word, 'lead')))
    add(at + 1, adverb.cost + 0.3, has(WHAT) ? LATE : 0, { how: [...verbPhrase.how, word.word] });
  // Without an end after it, "a little" may begin a noun phrase such as "a little dog".
  if (isOneOfWords(word, 'a') && isOneOfWords(words[at + 1], 'little', 'lot', 'bit') && isEnd(words[at + 2]))
    add(at + 2, 0.1, LATE, { how: [...verbPhrase.how, `a ${words[at + 1]!.word}`] });
  const adjective = findPossibleWordClass(word, 'adjective');
  if (adjective && !has(INNER) && !/^(?:left|right|back|straight|home)$/.test(word.word)) {
    // After "paints the door", the adjective "red" costs 2, since the verb has an object. Without
    // one, "be" adds nothing and other state verbs add 0.4.
    const more = isStateVerb(verbPhrase.verb) && !has(WHAT) ? (verbPhrase.verb === 'be' ? 0 : 0.4) : 2;
    add(at + 1, adjective.cost + more + (findPossibleWordClass(word, 'particle') ? 1 : 0), LATE, {
      qualities: [...verbPhrase.qualities, word.word],
    });
  }
  // Lets "and" join another adjective to an earlier one, or to a place after "be", as in "is on
  // the floor and asleep".
  const isOn = verbPhrase.qualities.length > 0 || (verbPhrase.verb === 'be' && verbPhrase.leads.length > 0);
  if (isOneOfWords(word, 'and', 'but') && isOn) {
    // In "tired and very hungry", "very" is stepped over and not stored.
    const next =
      findPossibleWordClass(words[at + 1], 'adverb') && findPossibleWordClass(words[at + 2], 'adjective')
        ? at + 2
        : at + 1;
    if (findPossibleWordClass(words[next], 'adjective'))
      add(next + 1, 0.4, LATE, { qualities: [...verbPhrase.qualities, words[next]!.word] });
  }
  if (findPossibleWordClass(word, 'speech') && verbPhrase.says === undefined)
    add(at + 1, objectUsageOfVerb(verbPhrase.verb)?.talks ? 0 : 1.5, LATE, { says: word.says });
  // A comma or colon before speech is free and sets no flag, unlike the general comma step, which
  // costs 0.8.
  if (isOneOfWords(word, ',', ':') && findPossibleWordClass(words[at + 1], 'speech')) add(at + 1, 0, 0, {});
  for (const { to, cost, it } of reader.nouns(at))
    if (isTimePhrase(it)) {
      const time = words.slice(at, to).map(({ word }) => word);
      add(to, cost + (has(COMMA) ? 1.6 : 0.8), LATE, { how: [...verbPhrase.how, time.join(' ')] });
    }
}

function addSubordinateClauses({ reader, at, deed: verbPhrase, has, add }: Onward) {
  const word = reader.words[at]!;
  // An aside rules out later objects and dependent verbs, but more asides can follow. An empty
  // `link` means that no word introduces it.
  const aside = (found: readonly PossibleParse<VerbPhrase>[], more: number, link: string) => {
    for (const { to, cost, it } of found) {
      const asides: readonly SubordinateClause[] = [...verbPhrase.asides, { link, deed: it }];
      add(to, cost + more, INNER | LATE, { asides });
    }
  };
  if (has(COMMA)) {
    // After a comma, a verb with "-ing" belongs to the subject: in "he watches riders come, holding a rifle", he holds
    // the rifle.
    aside(reader.deeds(at, 'doing'), verbPhrase.form === 'do' ? 0.6 : 0.2, '');
    // After a comma, a participle can follow. Words such as "put" are excluded, because they can also be the verb of a
    // new clause.
    aside(
      reader
        .deeds(at, 'done')
        .filter(({ it }) => !findPossibleWordClass(word, 'verb')?.form?.startsWith('do') || it.verb !== word.word),
      1.2,
      '',
    );
  } else if (!has(INNER) && !has(WHAT) && verbPhrase.verb !== 'be')
    aside(reader.deeds(at, 'doing'), has(LATE) ? 1.3 : 0.7, '');
  if (findPossibleWordClass(word, 'lead') && /^(?:by|without|after|before|from|for)$/.test(word.word))
    aside(reader.deeds(at + 1, 'doing'), 0.8, word.word);
  // The link can introduce a whole clause ("while she sleeps") or just a participle ("while
  // sleeping"), which costs twice as much.
  if (findPossibleWordClass(word, 'link')) {
    aside(reader.clauses(at + 1), 0.4, word.word);
    aside(reader.deeds(at + 1, 'doing'), 0.8, word.word);
    aside(reader.deeds(at + 1, 'done'), 0.8, word.word);
  }
  if (
    has(INNER) ||
    has(LATE) ||
    verbPhrase.verb === 'be' ||
    !((objectUsageOfVerb(verbPhrase.verb)?.withClause ?? 0) > 0.1)
  )
    return;
  const isThat = isOneOfWords(word, 'that');
  // "That" is stored even where the text leaves it out, so "thinks he is late" and "thinks that he
  // is late" get the same link.
  aside(reader.clauses(isThat ? at + 1 : at), isThat ? 0.2 : KNOWLEDGE_VERBS.has(verbPhrase.verb) ? 0.8 : 2.5, 'that');
}

const isEnd = (word: WordToken | undefined) =>
  !word ||
  Boolean(
    findPossibleWordClass(word, 'mark') ?? findPossibleWordClass(word, 'and') ?? findPossibleWordClass(word, 'link'),
  );

/**
 * Joins a further verb with the same subject as `next`. The parse then ends after that verb, while
 * `to` of the first phrase still marks its own end.
 */
function addSecondVerb(
  reader: SentenceParser,
  { to, cost, it }: PossibleParse<VerbPhrase>,
  gap: boolean,
): PossibleParse<VerbPhrase>[] {
  const { words } = reader;
  const comma = isOneOfWords(words[to], ',') ? to + 1 : to;
  let from = comma;
  while (isOneOfWords(words[from], 'and', 'then', 'but', 'or', 'nor') && from < to + 4) from++;
  // With neither a comma nor a linking word, nothing shows that a second verb begins here.
  if (from === to) return [];
  const isLinked = from > comma;
  // After a linked "does" form, a plain one is accepted too, as in "he sits and eat", but costs
  // 2.5 more.
  const forms: VerbForm[] = it.form === 'does' && isLinked ? ['does', 'do'] : [it.form];
  // Without "and", a second verb is less likely, because the next word may be a noun, as in "he swims, steam on the
  // water".
  const lack = isLinked
    ? it.asides.length
      ? 0.3
      : 0.2
    : 0.7 + (isProbablyNoun(words[from]) ? 1 : 0) + (it.form === 'do' ? 1.5 : 0);
  return forms.flatMap(form =>
    reader.deeds(from, form, gap).map(one => ({
      to: one.to,
      cost: cost + one.cost + lack + (form === it.form ? 0 : 2.5),
      it: { ...it, next: one.it },
    })),
  );
}
