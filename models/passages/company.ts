import type { Character } from '@/types/character';
import { genderOfWords, pronounIn, withArticle } from '../language/pronouns';
import { isAnimal, isBeing, isNoun, isVerb } from '../storyteller/reading';
import { createCallings, createRegister, genderOf, namedAt } from './cast';

/** Somebody whom a text speaks of, and where; without a person it is the player. */
export interface Mention {
  at: number;
  end: number;
  person?: Character;
  /** "His coat", "Finn’s coat": the coat is spoken of. */
  isOwner: boolean;
}

const NEW = /^(?:an?|another|one|two|three|eine?|una?)$/i;
const KNOWN = /^(?:the|this|that|his|her|your|their|my|both|d(?:er|ie|as|en|em)|el|la)$/i;
const STOPS =
  /^(?:of|in|on|at|to|with|from|by|for|and|or|but|who|that|which|is|are|was|were|has|had|you|he|she|it|they|i|hundred|thousand|dozen|very|so|too|quite|rather)$/i;
/** Beings that are no people, or nobody in particular. */
const CREATURE = /^(?:person|monster|dragon|god|alien|dinosaur|unicorn|corpse|crowd|octopus)$/;
const TRADE =
  /^\p{L}{2,}(?:man|woman|keeper|master|seller|monger|smith)$|^(?:passenger|traveller|lad|lass|youth|teenager|sailor|courtier)$/u;
const ONE_OF_MANY = new Map([
  ['men', 'man'],
  ['women', 'woman'],
  ['children', 'child'],
]);

const singular = (noun: string) => ONE_OF_MANY.get(noun) ?? noun.replace(/men$/, 'man').replace(/(?<!s)s$/, '');
const isPerson = (noun: string) => (isBeing(noun) && !isAnimal(noun) && !CREATURE.test(noun)) || TRADE.test(noun);

/** What somebody is seen in, as far as the words go on about it: "in pyjamas", "with a red beard". */
function looksIn(rest: string) {
  const [whole = '', words = ''] =
    /^ (?:in|with|wearing) ((?:an? |his |her |two )?(?:[\p{L}-]+ ){0,2}[\p{L}-]+)/iu.exec(rest) ?? [];
  const said = words.split(' ');
  const end = said.findIndex((word, i) => i > 0 && (STOPS.test(word) || (isVerb(word) && !isNoun(word))));
  return end < 0 ? whole : whole.slice(0, whole.length - said.slice(end).join(' ').length).trimEnd();
}

/** "Old Mrs Tull", whom nobody has introduced. */
const TITLED = /(?<!\p{L})(Mrs?|Miss|Ms|Madame|Aunt|Uncle|Dr|Captain|Sergeant|Colonel|Professor) \p{Lu}[\p{L}’-]*/gu;

export const wordsOf = (phrase: string) => phrase.toLowerCase().split(/\s+/).map(singular);

const MANY = /^(?:two|three) /i;
const stranger = (id: string, name: string, description: string): Character => {
  const called = genderOfWords(wordsOf(description));
  return { _id: `stranger-${id}`, name, description, ...(called && { gender: called === 'she' ? 'female' : 'male' }) };
};

/** Somebody who isn't of the story's cast, as they are described: "an old man" who is seen "in pyjamas". */
function strangerOf(phrase: string, looks = '') {
  const plain = phrase.replace(/^\p{L}+ /u, '').toLowerCase();
  const description = (MANY.test(phrase) ? phrase.toLowerCase() : withArticle(plain)) + looks;
  return stranger(wordsOf(phrase).at(-1)!, `The ${plain}`, description);
}

const TITLES: readonly (readonly [RegExp, string])[] = [
  [/^M(?:rs|iss|s|adame)|^Aunt/, 'a woman'],
  [/^Mr|^Uncle/, 'a man'],
  [/^Dr|^Professor/, 'a doctor'],
  [/^Captain/, 'a captain'],
  [/./, 'a soldier'],
];
const titled = (name: string) => stranger(name, name, TITLES.find(([title]) => title.test(name))![1]);

/** Whom a description is of: "an old man in pyjamas". */
export const describedIn = (text: string) => createCompany([]).mentionsIn(text)[0]?.person;

const isMany = (person: Character) => isStranger(person) && MANY.test(person.description ?? '');

export const isStranger = ({ _id }: Character) => _id.startsWith('stranger-');

const PLAYER = /^(?:you|your|I|my|du|dein|tú|tu|あなた)$/i;
/** "She" and "he" in the other languages that stories are told in. */
const ABROAD = new Map([
  ['sie', 'she'],
  ['ella', 'she'],
  ['er', 'he'],
  ['él', 'he'],
] as const);

/** Of a sentence, and of everything: no reply is worth more than a moment of looking for people in it. */
const LONGEST_SENTENCE = 600;
const MAX_LETTERS = 40_000;

/** Who has been spoken of in a reply so far: the people of the story, and strangers. */
export function createCompany(cast: readonly Character[]) {
  const strangers = new Map<string, Character>();
  const maybeNamed = createRegister(cast);
  const calledSo = createCallings(cast);
  const calledBy = { she: cast.filter(one => genderOf(one) === 'she'), he: cast.filter(one => genderOf(one) === 'he') };
  /** Whoever may be called so, of those that were spoken of last. */
  const last: { she?: Character; he?: Character } = {};
  let left = MAX_LETTERS;

  function described(phrase: string, rest: string, isKnown: boolean): Character {
    const own = isKnown ? calledSo(wordsOf(phrase)) : [];
    if (own.length === 1) return own[0]!;
    return met(strangerOf(phrase, looksIn(rest)));
  }

  /** Somebody as they were met first. */
  function met(person: Character) {
    const known = strangers.get(person._id);
    if (!known) strangers.set(person._id, person);
    return known ?? person;
  }

  const among = (people: readonly Character[], called: 'she' | 'he') =>
    people.find(person => genderOf(person) === called) ?? people.find(person => !genderOf(person) && !isMany(person));

  /** Whoever "she" is: the last who may be called so, else whom the story is about. */
  function meant(called: 'she' | 'he', before: readonly Character[]) {
    const fitting = calledBy[called];
    return (
      among(before, called) ?? last[called] ?? (fitting.length === 1 || fitting[0] === cast[0] ? fitting[0] : undefined)
    );
  }

  return {
    /** Everybody whom a sentence speaks of, in the order of its words. */
    mentionsIn(whole: string): Mention[] {
      const text = whole.slice(0, Math.min(LONGEST_SENTENCE, Math.max(0, left)));
      left -= text.length;
      const found: Mention[] = [];
      const isFree = (at: number) => !found.some(one => at >= one.at && at < one.end);
      const add = (at: number, end: number, person: Character) => {
        const isOwner =
          /^[’'](?:s\b)?/.test(text.slice(end)) && !/^[’']s (?:an?|the|not|\p{L}+ing)\b/u.test(text.slice(end));
        if (isFree(at)) found.push({ at, end, person, isOwner });
      };
      // Of two with one surname it is the one whose whole name stands there.
      const named = maybeNamed(text)
        .map(person => ({ person, ...namedAt(person, text) }))
        .sort((a, b) => b.length - a.length);
      for (const { person, at, length } of named) if (length) add(at, at + length, person);
      for (const { 0: called, index } of text.matchAll(TITLED)) {
        const end = index + called.length;
        if (!found.some(one => one.at < end && index < one.end)) add(index, end, met(titled(called)));
      }
      const words = [...text.matchAll(/[\p{L}-]+|[^\p{L}\s]/gu)];
      for (const [i, { 0: word, index }] of words.entries()) {
        if (!NEW.test(word) && !KNOWN.test(word)) continue;
        for (const { 0: next, index: at } of words.slice(i + 1, i + 5)) {
          const end = at + next.length;
          const noun = singular(next.toLowerCase());
          if (STOPS.test(next) || NEW.test(next) || KNOWN.test(next) || !/\p{L}/u.test(next) || !isFree(at)) break;
          const phrase = text.slice(index, end);
          const isOwnNoun = KNOWN.test(word) && calledSo(wordsOf(phrase)).length === 1;
          if (!isOwnNoun && !isPerson(noun)) continue;
          if (isFree(index)) add(index, end, described(phrase, text.slice(end), KNOWN.test(word)));
          break;
        }
      }
      for (const { 0: word, index } of text.matchAll(
        /(?<!\p{L})(?:she|hers?|he|him|his|you|your|I|my|du|dein|tú|tu|sie|er|ella|él)(?!\p{L})|あなた/giu,
      )) {
        const called = pronounIn(word) ?? ABROAD.get(word as 'sie');
        const before = found.flatMap(one => (one.at < index && one.person ? one.person : []));
        const person = called && meant(called, before);
        const end = index + word.length;
        const isOwner = /^(?:his|your|my)$/i.test(word) || (/^her$/i.test(word) && /^ \p{Ll}/u.test(text.slice(end)));
        if ((person || PLAYER.test(word)) && isFree(index)) found.push({ at: index, end, person, isOwner });
      }
      return found.sort((a, b) => a.at - b.at);
    },

    /** From now on "she" and "he" are these, if they may be called so. */
    remember(people: readonly Character[]) {
      for (const called of ['she', 'he'] as const) last[called] = among(people, called) ?? last[called];
    },
  };
}

export type Company = ReturnType<typeof createCompany>;
