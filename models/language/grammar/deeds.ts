/*
 * Builds verb phrases from a start word by adding one part at a time: helping verbs, particles,
 * objects, places, adverbs, speech and clauses. Every step offers several longer phrases with
 * their costs, and a set of bits records which parts are present and thus what may still follow.
 * Nested verbs, nouns and clauses are fetched through the reader, which leads back into this code
 * for verbs. The cheapest results are kept and then extended by further verbs that share the
 * subject.
 */
import { leadsAt } from './leads';
import { ALONG, alongCost, isGiving, isPhrase, isSeeming, lackOf, leadCost, whatCost } from './needs';
import { kindOfNoun } from './nouns';
import { as, best, type Found, grown, isNoun, isWord, type Reader, type Step } from './reader';
import { helping } from './smallWords';
import { standingOf } from './standing';
import type { Aside, Deed, Form } from './tree';
import { KNOWING, LETTING, SEEING, STARTING } from './verbWords';
import { VIDEOED } from './videoWords';
import { isAlive, isCompound, isWhen } from './what';
import type { Word } from './words';

/** Finds all verb phrases that start at a word with a verb in this form. */
export function deedsAt(reader: Reader, from: number, form: Form, gap: boolean): Found<Deed>[] {
  const { words } = reader;
  // Example: "Slowly opens", "not quite touching".
  let start = from;
  // Words found before the verb. They are shared by all its readings, so later steps must build a
  // new array instead of pushing to this one.
  const how: string[] = [];
  let isNot = false;
  // Example: "They both run away".
  if (isWord(words[from], 'both', 'all', 'each') && !isEnd(words[from - 1])) start++;
  // Skips up to three words in front of the verb and stops as soon as a word can be a verb. A word
  // that is neither negation nor a plain adverb ends the search, and if it has no verb reading,
  // nothing is found.
  for (; start < from + 3 && !as(words[start], 'verb'); start++) {
    if (as(words[start], 'not')) isNot = true;
    else if (as(words[start], 'adverb') && !as(words[start], 'lead') && !isWord(words[start], 'there', 'here'))
      how.push(words[start]!.word);
    else break;
  }
  // Example: "Arm wrestling", "ice skating".
  const sport = `${words[start]?.word} ${words[start + 1]?.word}`;
  // The noun of a compound such as "ice skating" is stored like an adverb, so the verb stays
  // "skate" and "ice" isn't taken for its object. This applies to the "-ing" form only.
  if (form === 'doing' && as(words[start], 'noun') && /ing$/.test(sport) && isCompound(sport))
    how.push(words[start++]!.word);
  const found = (words[start]?.readings ?? [])
    .filter(reading => reading.is === 'verb' && reading.form === form)
    .flatMap(({ base, cost }) => {
      // `from` includes the words before the verb. `to` is provisional and is replaced when the
      // phrase is complete.
      const deed = { from, to: start, verb: base, form, qualities: [], leads: [], how, isNot, asides: [] };
      // Each word before the verb costs 0.3, so "not quite touching" starts with 0.6 on top of the
      // verb's own cost.
      const first: Doing = {
        at: start + 1,
        cost: cost + 0.3 * (start - from) + (VIDEOED.has(words[start]!.word) ? 3 : 0),
        stage: 0,
        deed,
      };
      // A phrase can't end in a comma, so steps that have just read one serve only as a bridge to
      // the next part. What the verb still lacks is charged here, because only a finished phrase
      // shows it.
      return grown(first, step => doingOn(reader, step, gap), words.length)
        .filter(({ stage }) => !(stage & COMMA))
        .map(({ at, cost, deed }) => ({ to: at, cost: cost + lackOf(deed, gap), it: { ...deed, to: at } }));
    });
  // The list is cut before second verbs are added, since each remaining phrase starts another
  // search. It is cut again afterwards because the additions compete with the phrases they came
  // from.
  const whole = best(found, keyOf, MOST);
  return best([...whole, ...whole.flatMap(one => nextDone(reader, one, gap))], keyOf, MOST);
}

const MOST = 16;
/**
 * Keeps phrases with an object apart from those without one.
 */
const keyOf = (deed: Deed) => (deed.what ? 1 : 0);

/**
 * Here `stage` is a set of bits, not an order as in noun phrases.
 */
interface Doing extends Step {
  deed: Deed;
}

/** Parts that a verb phrase already has. Each may occur once, and no object follows a place or a time. */
const [PARTICLE, WHAT, SECOND, INNER, LATE, COMMA] = [1, 2, 4, 8, 16, 32];

/**
 * What the helpers below get for one step. They return nothing and report each longer phrase
 * through `add`, whose `changed` fields replace the old ones, so lists have to be passed in full.
 */
interface Onward {
  reader: Reader;
  at: number;
  deed: Deed;
  gap: boolean;
  has(one: number): boolean;
  add(to: number, more: number, has: number, changed: Partial<Deed>): void;
}

/**
 * Offers each part that can start at this word. The helpers run independently, so one word may be
 * tried as particle, preposition and adverb in the same step.
 */
function doingOn(reader: Reader, { at, cost, stage, deed }: Doing, gap: boolean): Doing[] {
  const word = reader.words[at];
  if (!word) return [];
  const found: Doing[] = [];
  const onward: Onward = {
    reader,
    at,
    deed,
    gap,
    has: one => (stage & one) > 0,
    // Bits add up along a phrase, except for the comma: whatever follows it clears its bit, which
    // permits another comma later.
    add: (to, more, has, changed) =>
      found.push({ at: to, cost: cost + more, stage: (stage & ~COMMA) | has, deed: { ...deed, ...changed } }),
  };
  // Reads the negation in "is not" or "does not", before any object. "Not to" is left to helpOn,
  // where it negates the inner verb instead.
  if (as(word, 'not') && !(stage & (WHAT | INNER)) && !isWord(reader.words[at + 1], 'to'))
    onward.add(at + 1, 0, 0, { isNot: true });
  helpOn(onward);
  // Helping verbs take no objects or places of their own. In "can open the door", "the door"
  // belongs to "open".
  if (helping.has(deed.verb)) return found;
  whatOn(onward);
  whereOn(onward);
  howOn(onward);
  besides(onward);
  // A comma needs a word after it and can't follow another comma. It also sets LATE, so that no
  // object is read after it.
  if (isWord(word, ',') && !(stage & COMMA) && reader.words[at + 1])
    found.push({ at: at + 1, cost: cost + 0.8, stage: stage | COMMA | LATE, deed });
  return found;
}

/** Verbs followed by another verb: "Is crying", "starts to dance", "lets her go". */
function helpOn({ reader, at, deed, gap, has, add }: Onward) {
  const { verb } = deed;
  // A verb phrase holds one inner verb at most. Longer chains arise because the inner phrase is
  // parsed in the same way.
  if (has(INNER)) return;
  // Attaches a verb phrase as the inner one. Its `from` is moved back to `at`, so that it covers a
  // "to" in front. Setting LATE makes later objects go to the inner verb.
  const inner = (form: Form, more: number, from = at) => {
    for (const one of reader.deeds(from, form, gap))
      add(one.to, one.cost + more, INNER | LATE, { inner: { ...one.it, from: at } });
  };
  // "To" costs more after an object, where it often states a purpose, as in "takes a key to open
  // the door".
  if (isWord(reader.words[at], 'to')) inner('do', has(WHAT) ? 0.7 : 0.3, at + 1);
  // Example: "Is about to leave".
  if (
    verb === 'be' &&
    isWord(reader.words[at], 'about', 'going', 'ready', 'able') &&
    isWord(reader.words[at + 1], 'to')
  )
    for (const { to, cost, it } of reader.deeds(at + 2, 'do', gap))
      add(to, cost, INNER | LATE, { inner: it, particle: 'to' });
  // Example: "Tries not to laugh".
  if (as(reader.words[at], 'not') && isWord(reader.words[at + 1], 'to'))
    for (const { to, cost, it } of reader.deeds(at + 2, 'do', gap))
      add(to, cost + 0.2, INNER | LATE, { inner: { ...it, from: at, isNot: true } });
  if (has(WHAT)) {
    // Example: "She sees her crush".
    const isHers = deed.what?.pronoun === 'her' && (as(reader.words[at], 'noun')?.cost ?? 9) < 2.5;
    // The inner verb must follow the object directly, as in "sees his sister leave". For "her"
    // plus a likely noun the cost is 2 instead of 0.1, which favours "her crush" as the object.
    if (!has(LATE) && (SEEING.has(verb) || LETTING.has(verb) || /^(?:notice|find|catch|show)$/.test(verb)))
      inner('do', verb === 'have' ? 3 : isHers ? 2 : 0.1);
  } else if (helping.has(verb) || verb === 'do') inner('do', 0);
  else if (verb === 'be') {
    // The "-ing" form continues an action and the participle makes a passive, as in "is burned by
    // a monk".
    inner('doing', 0);
    inner('done', 0.3);
  } else if (verb === 'have') inner('done', 0.2);
  else if (verb === 'get') inner('done', 0.8);
  else if (STARTING.has(verb)) inner('doing', 0.2);
  // Example: "Helps carry it", "lets go".
  else if (verb === 'help' || (verb === 'let' && isWord(reader.words[at], 'go'))) inner('do', 0.2);
  else if (verb === 'want') inner('do', 1);
}

/** Adds objects: "Puts down his crossword", "gives her a letter". */
function whatOn({ reader, at, deed, has, add }: Onward) {
  const { verb } = deed;
  const word = reader.words[at]!;
  // After a place, time, state or inner verb, neither a particle nor an object can follow.
  if (has(LATE)) return;
  if (as(word, 'particle') && !has(PARTICLE) && verb !== 'be' && verb !== 'do' && !deed.what?.deeds.length) {
    const isLeft = isEnd(reader.words[at + 1]);
    // A known phrase such as "wind up" is meant to be free, and other pairs cost 0.7. A particle
    // that matches ALONG costs 1.4 more if words follow, 2.1 in total, because it then probably
    // begins a place, as in "runs down the stairs".
    add(at + 1, (isPhrase(`${verb} ${word.word}`) ? 0 : 0.7) + (isLeft || !ALONG.test(word.word) ? 0 : 1.4), PARTICLE, {
      particle: word.word,
    });
  }
  if (has(INNER)) return;
  // The first noun phrase becomes `what`. For a giving verb with someone alive there, another one
  // becomes `second`: in "gives his daughter a pearl", the daughter is in `what` and the pearl in
  // `second`. A pronoun is not accepted as the second.
  if (!has(WHAT)) {
    const isAfterParticle = has(PARTICLE) && reader.words[at - 1]!.word === deed.particle;
    for (const { to, cost, it } of reader.nouns(at))
      add(
        to,
        cost +
          0.1 +
          whatCost(deed, it) +
          (isWhen(it) ? 1.5 : 0) +
          (isAfterParticle ? alongCost(deed, it.words.at(-1)) : 0),
        WHAT,
        { what: it },
      );
  } else if (!has(SECOND) && isGiving(verb) && deed.what && isAlive(kindOfNoun(deed.what)))
    for (const { to, cost, it } of reader.nouns(at)) if (!it.pronoun) add(to, cost + 0.2, SECOND, { second: it });
}

/** Adds prepositional phrases: "On the table", "behind her". */
function whereOn({ reader, at, deed, add }: Onward) {
  for (const { to, cost, it } of leadsAt(reader, at)) {
    // With a noun this is a place. Without one, as in "goes inside", the word is kept as an
    // adverb. If there is an inner verb, the place costs 0.15 more here, so that the inner verb
    // gets it in "starts to run down the hill".
    const { how, noun } = it;
    if (noun)
      add(to, cost + leadCost(deed, how, noun.words.at(-1)) + (deed.inner ? 0.15 : 0), LATE, {
        leads: [...deed.leads, { how, noun }],
      });
    else add(to, cost + 0.3, LATE, { how: [...deed.how, how] });
  }
}

/** Adds adverbs, states, times and quoted speech: "Slowly", "looks worried", "pushes it open", "every night". */
function howOn({ reader, at, deed, has, add }: Onward) {
  const { words } = reader;
  const word = words[at]!;
  const adverb = as(word, 'adverb');
  const isLeft = isEnd(words[at + 1]);
  // A word that can also be a preposition is an adverb only at the end of a part: "looks around",
  // but not "around the house". Before an object the adverb sets no bit, so the object can still
  // follow.
  if (adverb && deed.verb !== 'do' && (isLeft || !as(word, 'lead')))
    add(at + 1, adverb.cost + 0.3, has(WHAT) ? LATE : 0, { how: [...deed.how, word.word] });
  // Example: "Slips back a little".
  if (isWord(word, 'a') && isWord(words[at + 1], 'little', 'lot', 'bit') && isEnd(words[at + 2]))
    add(at + 2, 0.1, LATE, { how: [...deed.how, `a ${words[at + 1]!.word}`] });
  const adjective = as(word, 'adjective');
  if (adjective && !has(INNER) && !/^(?:left|right|back|straight|home)$/.test(word.word)) {
    // States are free after "be", cost 0.4 after verbs such as "look" and 2 elsewhere. "Open" in
    // "pushes it open" can also be a particle, which adds 1 and makes 3.
    const more = isSeeming(deed.verb) && !has(WHAT) ? (deed.verb === 'be' ? 0 : 0.4) : 2;
    add(at + 1, adjective.cost + more + (as(word, 'particle') ? 1 : 0), LATE, {
      qualities: [...deed.qualities, word.word],
    });
  }
  const isOn = deed.qualities.length > 0 || (deed.verb === 'be' && deed.leads.length > 0);
  if (isWord(word, 'and', 'but') && isOn) {
    // An adverb between "and" and the adjective is skipped and not stored: "tired and very hungry"
    // yields "tired" and "hungry".
    const next = as(words[at + 1], 'adverb') && as(words[at + 2], 'adjective') ? at + 2 : at + 1;
    if (as(words[next], 'adjective')) add(next + 1, 0.4, LATE, { qualities: [...deed.qualities, words[next]!.word] });
  }
  if (as(word, 'speech') && deed.says === undefined)
    add(at + 1, standingOf(deed.verb)?.talks ? 0 : 1.5, LATE, { says: word.says });
  // Steps over the mark before a quotation at no cost and without setting a bit, so the speech is
  // read next as if the mark were absent.
  if (isWord(word, ',', ':') && as(words[at + 1], 'speech')) add(at + 1, 0, 0, {});
  for (const { to, cost, it } of reader.nouns(at))
    if (isWhen(it)) {
      // A time is stored as its plain words, so "every night" ends up beside the adverbs. After a
      // comma it costs twice as much.
      const time = words.slice(at, to).map(({ word }) => word);
      add(to, cost + (has(COMMA) ? 1.6 : 0.8), LATE, { how: [...deed.how, time.join(' ')] });
    }
}

/** Adds subordinate clauses: "While she sings", ", holding a lantern", "realises that it is too late". */
function besides({ reader, at, deed, has, add }: Onward) {
  const word = reader.words[at]!;
  // Attaches each clause found with its linking word, or with an empty link for a bare participle.
  // Objects can't follow it, but after a comma another clause can.
  const aside = (found: readonly Found<Deed>[], more: number, link: string) => {
    for (const { to, cost, it } of found) {
      const asides: readonly Aside[] = [...deed.asides, { link, deed: it }];
      add(to, cost + more, INNER | LATE, { asides });
    }
  };
  if (has(COMMA)) {
    // After a comma, the "-ing" form belongs to the subject: in "watches riders come, holding a rifle", the watcher
    // holds it.
    aside(reader.deeds(at, 'doing'), deed.form === 'do' ? 0.6 : 0.2, '');
    // A quotation is never a passive form.
    aside(
      reader.deeds(at, 'done').filter(({ it }) => !as(word, 'verb')?.form?.startsWith('do') || it.verb !== word.word),
      1.2,
      '',
    );
  } else if (!has(INNER) && !has(WHAT) && deed.verb !== 'be')
    aside(reader.deeds(at, 'doing'), has(LATE) ? 1.3 : 0.7, '');
  // Covers "leaves without looking", where the preposition is followed by an action and not by a
  // noun.
  if (as(word, 'lead') && /^(?:by|without|after|before|from|for)$/.test(word.word))
    aside(reader.deeds(at + 1, 'doing'), 0.8, word.word);
  // A full clause with its own subject is cheaper than a shortened one such as "while singing".
  if (as(word, 'link')) {
    aside(reader.clauses(at + 1), 0.4, word.word);
    aside(reader.deeds(at + 1, 'doing'), 0.8, word.word);
    aside(reader.deeds(at + 1, 'done'), 0.8, word.word);
  }
  // The rest reads a clause as what someone knows or says. It needs a verb that takes such clauses
  // often enough, and nothing but an object may stand between them.
  if (has(INNER) || has(LATE) || deed.verb === 'be' || !((standingOf(deed.verb)?.withClause ?? 0) > 0.1)) return;
  const isThat = isWord(word, 'that');
  // "That" may be left out. The cost is then 0.8 for verbs of knowing and 2.5 for others, and the
  // link is stored as "that" in either case.
  aside(reader.clauses(isThat ? at + 1 : at), isThat ? 0.2 : KNOWING.has(deed.verb) ? 0.8 : 2.5, 'that');
}

/**
 * True at the end of the text or before a mark, "and" or a linking word, where a phrase can't take
 * a direct continuation.
 */
const isEnd = (word: Word | undefined) => !word || Boolean(as(word, 'mark') ?? as(word, 'and') ?? as(word, 'link'));

/** Adds a second verb with the same subject: "And sits down". */
function nextDone(reader: Reader, { to, cost, it }: Found<Deed>, gap: boolean): Found<Deed>[] {
  const { words } = reader;
  // Steps over an optional comma and then linking words such as "and then". If neither is there,
  // no second verb is read.
  const comma = isWord(words[to], ',') ? to + 1 : to;
  let from = comma;
  while (isWord(words[from], 'and', 'then', 'but', 'or', 'nor') && from < to + 4) from++;
  if (from === to) return [];
  const isLinked = from > comma;
  // After a linking word, "lifts the lid and look inside" is accepted too, but the change of form
  // costs 2.5 more.
  const forms: Form[] = it.form === 'does' && isLinked ? ['does', 'do'] : [it.form];
  // Without "and", the next part may be a noun: "He swims, steam on the water".
  const lack = isLinked
    ? it.asides.length
      ? 0.3
      : 0.2
    : 0.7 + (isNoun(words[from]) ? 1 : 0) + (it.form === 'do' ? 1.5 : 0);
  // The following phrase is parsed with its own `next`, so three verbs form a chain. The first
  // phrase keeps its own `to`, while the result ends after the last verb.
  return forms.flatMap(form =>
    reader.deeds(from, form, gap).map(one => ({
      to: one.to,
      cost: cost + one.cost + lack + (form === it.form ? 0 : 2.5),
      it: { ...it, next: one.it },
    })),
  );
}
