/*
 * Finds which people a sentence mentions and where: characters of a cast, strangers built from the
 * wording, and the user. A tracker belongs to one cast and takes a reply sentence by sentence.
 * Each call looks for names, then titles with a surname, then phrases such as "an old man", and
 * finally pronouns; a later pass can't start a mention inside an earlier one. Strangers, the
 * people behind "she" and "he", and a budget of characters persist between calls. Callers use
 * `remember` to move the pronouns on to other people.
 */
import type { Character } from '@/types/character';
import { addIndefiniteArticle, findFirstPronoun, genderImpliedByWords } from '../language/pronouns';
import { isAnimal, isLivingBeing, isNoun, isVerb } from '../storyteller/reading';
import {
  createCharacterByDescriptionFinder,
  createCharacterNameIndex,
  findFirstMention,
  pronounOfCharacter,
} from './cast';

/** Without `person`, the mention means the user. */
export interface PersonMention {
  /**
   * Offsets count from the start of the string given to `mentionsIn`; `end` is exclusive.
   */
  at: number;
  end: number;
  person?: Character;
  /** The mention is only a possessive, as in "his coat" or "Finn’s coat". */
  isOwner: boolean;
}

const NEW = /^(?:an?|another|one|two|three|eine?|una?)$/i;
const KNOWN = /^(?:the|this|that|his|her|your|their|my|both|d(?:er|ie|as|en|em)|el|la)$/i;
const STOPS =
  /^(?:of|in|on|at|to|with|from|by|for|and|or|but|who|that|which|is|are|was|were|has|had|you|he|she|it|they|i|hundred|thousand|dozen|very|so|too|quite|rather)$/i;
/** Matches nouns that don't name a single human being, such as "dragon" or "crowd". */
const CREATURE = /^(?:person|monster|dragon|god|alien|dinosaur|unicorn|corpse|crowd|octopus)$/;
const TRADE =
  /^\p{L}{2,}(?:man|woman|keeper|master|seller|monger|smith)$|^(?:passenger|traveller|lad|lass|youth|teenager|sailor|courtier)$/u;
const ONE_OF_MANY = new Map([
  ['men', 'man'],
  ['women', 'woman'],
  ['children', 'child'],
]);

/**
 * "Fishermen" becomes "fisherman" and "boys" becomes "boy"; a double s stays, so "princess" is
 * unchanged.
 */
const singular = (noun: string) => ONE_OF_MANY.get(noun) ?? noun.replace(/men$/, 'man').replace(/(?<!s)s$/, '');
const isPerson = (noun: string) => (isLivingBeing(noun) && !isAnimal(noun) && !CREATURE.test(noun)) || TRADE.test(noun);

function findAppearance(rest: string) {
  const [match = '', words = ''] =
    /^ (?:in|with|wearing) ((?:an? |his |her |two )?(?:[\p{L}-]+ ){0,2}[\p{L}-]+)/iu.exec(rest) ?? [];
  const said = words.split(' ');
  // In " with a red beard who laughed" the pattern takes " with a red beard who". "Who" is a stop
  // word, so it is cut off again together with the space before it.
  const end = said.findIndex((word, i) => i > 0 && (STOPS.test(word) || (isVerb(word) && !isNoun(word))));
  return end < 0 ? match : match.slice(0, match.length - said.slice(end).join(' ').length).trimEnd();
}

const TITLED = /(?<!\p{L})(Mrs?|Miss|Ms|Madame|Aunt|Uncle|Dr|Captain|Sergeant|Colonel|Professor) \p{Lu}[\p{L}’-]*/gu;

export const toSingularWords = (phrase: string) => phrase.toLowerCase().split(/\s+/).map(singular);

const MANY = /^(?:two|three) /i;
const stranger = (id: string, name: string, description: string): Character => {
  const called = genderImpliedByWords(toSingularWords(description));
  return { _id: `stranger-${id}`, name, description, ...(called && { gender: called === 'she' ? 'female' : 'male' }) };
};

/**
 * The id uses only the last noun, so "the man" later leads back to "an old man". "Two boys" keeps
 * its number in the description, because `isMany` looks for it there.
 */
function createStranger(phrase: string, looks = '') {
  const plain = phrase.replace(/^\p{L}+ /u, '').toLowerCase();
  const description = (MANY.test(phrase) ? phrase.toLowerCase() : addIndefiniteArticle(plain)) + looks;
  return stranger(toSingularWords(phrase).at(-1)!, `The ${plain}`, description);
}

/**
 * The first match wins, so the women's titles must precede /^Mr/, which also matches "Mrs". The
 * last pattern accepts everything, so the lookup in `titled` can't fail.
 */
const TITLES: readonly (readonly [RegExp, string])[] = [
  [/^M(?:rs|iss|s|adame)|^Aunt/, 'a woman'],
  [/^Mr|^Uncle/, 'a man'],
  [/^Dr|^Professor/, 'a doctor'],
  [/^Captain/, 'a captain'],
  [/./, 'a soldier'],
];
const titled = (name: string) => stranger(name, name, TITLES.find(([title]) => title.test(name))![1]);

export const findPersonInDescription = (text: string) => createMentionedPeopleTracker([]).mentionsIn(text)[0]?.person;

const isMany = (person: Character) => isUnnamedStranger(person) && MANY.test(person.description ?? '');

export const isUnnamedStranger = ({ _id }: Character) => _id.startsWith('stranger-');

const PLAYER = /^(?:you|your|I|my|du|dein|tú|tu|あなた)$/i;
const FOREIGN_PRONOUNS = new Map([
  ['sie', 'she'],
  ['ella', 'she'],
  ['er', 'he'],
  ['él', 'he'],
] as const);

const MAX_SENTENCE_CHARACTERS = 600;
const MAX_LETTERS = 40_000;

export function createMentionedPeopleTracker(cast: readonly Character[]) {
  const strangers = new Map<string, Character>();
  const maybeNamed = createCharacterNameIndex(cast);
  const calledSo = createCharacterByDescriptionFinder(cast);
  const calledBy = {
    she: cast.filter(one => pronounOfCharacter(one) === 'she'),
    he: cast.filter(one => pronounOfCharacter(one) === 'he'),
  };
  // Changed only by `remember`; people found in a sentence don't get here by themselves.
  const characterByPronoun: { she?: Character; he?: Character } = {};
  let left = MAX_LETTERS;

  function described(phrase: string, rest: string, isKnown: boolean): Character {
    // A phrase with "the" or "his" may mean a cast member, but only if exactly one fits; otherwise
    // it becomes a stranger. "A" or "another" introduces somebody new, so the cast isn't searched.
    const own = isKnown ? calledSo(toSingularWords(phrase)) : [];
    if (own.length === 1) return own[0]!;
    return met(createStranger(phrase, findAppearance(rest)));
  }

  /** Returns the existing object of a person who was mentioned before, so that callers can compare people. */
  function met(person: Character) {
    const known = strangers.get(person._id);
    if (!known) strangers.set(person._id, person);
    return known ?? person;
  }

  // Prefers somebody whose pronoun is known to match, then somebody whose pronoun is unknown.
  // Groups such as "two boys" are left out of the second step.
  const among = (people: readonly Character[], called: 'she' | 'he') =>
    people.find(person => pronounOfCharacter(person) === called) ??
    people.find(person => !pronounOfCharacter(person) && !isMany(person));

  // People earlier in the sentence win over remembered ones. The cast is the last resort, and only
  // if one character has this pronoun or the first cast member does; otherwise the pronoun stays
  // unresolved.
  function findPersonForPronoun(called: 'she' | 'he', before: readonly Character[]) {
    const fitting = calledBy[called];
    return (
      among(before, called) ??
      characterByPronoun[called] ??
      (fitting.length === 1 || fitting[0] === cast[0] ? fitting[0] : undefined)
    );
  }

  return {
    mentionsIn(match: string): PersonMention[] {
      const text = match.slice(0, Math.min(MAX_SENTENCE_CHARACTERS, Math.max(0, left)));
      // The budget covers the tracker's whole lifetime. Once it is used up, `text` is empty and no
      // mentions are found.
      left -= text.length;
      const found: PersonMention[] = [];
      const isFree = (at: number) => !found.some(one => at >= one.at && at < one.end);
      const add = (at: number, end: number, person: Character) => {
        // "Finn’s coat" is possessive, but in "Finn’s a sailor" or "Finn’s running" the ending
        // stands for "is".
        const isOwner =
          /^[’'](?:s\b)?/.test(text.slice(end)) && !/^[’']s (?:an?|the|not|\p{L}+ing)\b/u.test(text.slice(end));
        if (isFree(at)) found.push({ at, end, person, isOwner });
      };
      // Longer names come first: if two characters have the same surname, the one whose full name is in the text is
      // meant.
      const named = maybeNamed(text)
        .map(person => ({ person, ...findFirstMention(person, text) }))
        .sort((a, b) => b.length - a.length);
      // The index compares only the first piece of a name: "Jean" in the text also proposes
      // "Jean-Luc". The length is 0 if the name itself isn't there.
      for (const { person, at, length } of named) if (length) add(at, at + length, person);
      for (const { 0: called, index } of text.matchAll(TITLED)) {
        const end = index + called.length;
        // Checks the whole range, not just its start: if "Tull" was already found as a cast
        // member, "Mrs Tull" must not add a stranger.
        if (!found.some(one => one.at < end && index < one.end)) add(index, end, met(titled(called)));
      }
      const words = [...text.matchAll(/[\p{L}-]+|[^\p{L}\s]/gu)];
      for (const [i, { 0: word, index }] of words.entries()) {
        if (!NEW.test(word) && !KNOWN.test(word)) continue;
        // Looks at up to four pieces after the article. Punctuation counts as a piece and ends the
        // phrase, as do stop words and another article.
        for (const { 0: next, index: at } of words.slice(i + 1, i + 5)) {
          const end = at + next.length;
          const noun = singular(next.toLowerCase());
          if (STOPS.test(next) || NEW.test(next) || KNOWN.test(next) || !/\p{L}/u.test(next) || !isFree(at)) break;
          const phrase = text.slice(index, end);
          // Lets a cast member be called by a noun that `isPerson` rejects, such as "the dragon".
          const isOwnNoun = KNOWN.test(word) && calledSo(toSingularWords(phrase)).length === 1;
          if (!isOwnNoun && !isPerson(noun)) continue;
          if (isFree(index)) add(index, end, described(phrase, text.slice(end), KNOWN.test(word)));
          break;
        }
      }
      // Pronouns come last because they can refer to people found by the passes above.
      for (const { 0: word, index } of text.matchAll(
        /(?<!\p{L})(?:she|hers?|he|him|his|you|your|I|my|du|dein|tú|tu|sie|er|ella|él)(?!\p{L})|あなた/giu,
      )) {
        const called = findFirstPronoun(word) ?? FOREIGN_PRONOUNS.get(word as 'sie');
        const before = found.flatMap(one => (one.at < index && one.person ? one.person : []));
        const person = called && findPersonForPronoun(called, before);
        const end = index + word.length;
        // "Her" is possessive only before a lower-case word: "her coat", but not "saw her."
        const isOwner = /^(?:his|your|my)$/i.test(word) || (/^her$/i.test(word) && /^ \p{Ll}/u.test(text.slice(end)));
        // "She" or "he" without a candidate is dropped, while "you" and "I" are kept without a
        // person.
        if ((person || PLAYER.test(word)) && isFree(index)) found.push({ at: index, end, person, isOwner });
      }
      return found.sort((a, b) => a.at - b.at);
    },

    /** Sets the people to whom the next "she" and "he" refer. */
    remember(people: readonly Character[]) {
      // If nobody in `people` fits a pronoun, its previous person stays.
      for (const called of ['she', 'he'] as const)
        characterByPronoun[called] = among(people, called) ?? characterByPronoun[called];
    },
  };
}

export type MentionedPeopleTracker = ReturnType<typeof createMentionedPeopleTracker>;
