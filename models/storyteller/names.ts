/*
 * Works out what the narration calls a character, and finds characters again in told or typed
 * text. narrationNameOf picks the short form, and the counting of mentions, the passage check and
 * the list of a story's names build on it. Typed messages are matched through lower-case name
 * parts and aliases instead. Two more functions rewrite typed text, so that short forms and names
 * given by the player turn into words the story knows.
 */
import { escapeRegExp } from '@/helpers/text/escapeRegExp';
import { findSampleStory } from '../../world/sampleStories';
import type { SampleCharacter } from '../../world/story';
import { findFirstPronoun, genderImpliedByWords } from '../language/pronouns';
import { countMatchingKeywords, findPhraseMeaning, isNoun, isVerb, type ParsedMessage } from './reading';
import type { Turn } from './turn';

/**
 * One leading title is cut off, with or without a full stop: "Dr. Ada Bell" leaves "Ada Bell".
 */
const titles =
  /^(?:Lord|Lady|Captain|Dr|Old|Inspector|Countess|Chancellor|Colonel|Sergeant|Chief|Brother|Bibi|Aunt|Sir|Professor)\.? /;

/**
 * The first case that fits decides. `called` wins over everything, "The Old Miller" gives "the Old
 * Miller", and "Captain Ada Rask" loses its title and then all but the first word, which leaves
 * "Ada". An empty name gives an empty string.
 */
export function narrationNameOf({ called, name }: Pick<SampleCharacter, 'called' | 'name'>): string {
  if (called) return called;
  // After "Mrs" or "the" the whole name is needed.
  if (/^(?:Mrs?|Ms|Miss|Master|Elder|Don|Doña|Frau|Herr|Madame)\.? /.test(name)) return name;
  if (/^Some(?:body|one|thing) /.test(name)) return name.toLowerCase();
  if (/^The /.test(name)) return `the ${name.slice(4)}`;
  return name.replace(titles, '').split(' ')[0]!;
}

/**
 * These words are too common to point to one character, so "Old Tom" has only the part "tom".
 */
const noNames = new Set(
  'the old little lady lord captain mrs miss master elder chief brother mild iron don'.split(' '),
);

/** Limits for very long texts: the number of characters, and the number of occurrences of each name. */
const [MAX_LETTERS, MAX_TIMES] = [8000, 20];

/**
 * The sort is stable, so on equal counts the earlier person wins. If nobody is mentioned, the
 * first person is still returned; only an empty list gives undefined.
 */
export function findMostMentionedPerson<One extends { name?: string }>(
  people: readonly One[],
  text: string,
): One | undefined {
  const read = text.slice(0, MAX_LETTERS);
  const timesOf = (name: string) => {
    let times = 0;
    // An empty name has to start at -1, because indexOf finds an empty string everywhere and the
    // search would never move on.
    for (let at = name ? read.indexOf(name) : -1; at >= 0 && times < MAX_TIMES; times++)
      at = read.indexOf(name, at + name.length);
    return times;
  };
  const mentionCounts = people.map(one => ({ one, times: timesOf(narrationNameOf({ name: one.name ?? '' })) }));
  return mentionCounts.sort((a, b) => b.times - a.times)[0]?.one;
}

/** The parts are in lower case. */
export const getCharacterNameParts = ({ name }: Pick<SampleCharacter, 'name'>): string[] =>
  name
    .toLowerCase()
    .split(' ')
    .filter(part => part.length > 2 && !noNames.has(part));

/**
 * Aliases are alternatives separated by "|". Unlike the name parts, they keep their case and are
 * not filtered by length.
 */
export const getNamePartsAndAliases = (role: Pick<SampleCharacter, 'name' | 'alias'>): string[] => [
  ...getCharacterNameParts(role),
  ...(role.alias?.split('|') ?? []),
];

/** Returns undefined if the description doesn't show the gender. */
export function guessCharacterGender({
  about,
  does,
  summary,
  name,
  alias = '',
}: Pick<SampleCharacter, 'about' | 'does' | 'summary' | 'name' | 'alias'>): 'him' | 'her' | undefined {
  // The name is consulted only when the descriptions contain no pronoun to go by.
  const pronoun =
    findFirstPronoun([about, summary, ...does].join(' ')) ?? guessGenderByName(`${name} ${alias}`.toLowerCase());
  return pronoun && (pronoun === 'he' ? 'him' : 'her');
}

/**
 * Expects lower case. Splitting at everything that is no letter lets "mrs." match as "mrs", and an
 * outcome of "they" counts as not knowing.
 */
function guessGenderByName(name: string): 'he' | 'she' | undefined {
  const words = name.split(/[^\p{L}]+/u);
  if (words.some(word => /^(?:mrs|miss|madame|aunt|countess|duchess)$/.test(word))) return 'she';
  if (words.some(word => /^(?:mr|sir|mister|baron|duke|bishop)$/.test(word))) return 'he';
  const gender = genderImpliedByWords(words);
  return gender === 'they' ? undefined : gender;
}

/**
 * Finds the spelling with capitals for a lower-case name part, or undefined for other words. If
 * two roles share a part, the spelling of the later one stays.
 */
export const createCharacterNameSpellingLookup = (roles: readonly Pick<SampleCharacter, 'name'>[]) => {
  const written = new Map<string, string>();
  for (const { name } of roles)
    for (const part of name.split(' '))
      if (getCharacterNameParts({ name }).includes(part.toLowerCase())) written.set(part.toLowerCase(), part);
  return (word: string) => written.get(word);
};

/** Common words aren't short forms of names: "far" is not Farida. */
const isWord = (word: string) =>
  isNoun(word) ||
  isVerb(word) ||
  !findPhraseMeaning(word).isTelling ||
  /^(?:far|one|two|three|four|five|six|nine|ten)$/.test(word);

/** A short form such as "Viv" is completed only if it fits a single character. */
export function completeShortNames(typedText: string, roles: readonly Pick<SampleCharacter, 'name'>[]): string {
  // The set keeps a surname shared by two characters from counting as two candidates, which would
  // make its short form ambiguous.
  const names = [...new Set(roles.flatMap(({ name }) => name.split(' ')))].filter(name =>
    /^\p{Lu}\p{Ll}{3,}$/u.test(name),
  );
  return typedText.replace(/(?<![\p{L}'’])\p{L}{3,6}(?![\p{L}'’])/gu, (short, at: number) => {
    const [before, after] = [
      typedText.slice(Math.max(0, at - 3), at),
      typedText.slice(at + short.length, at + short.length + 8),
    ];
    // At the start of a sentence a capital letter proves nothing, so there the word must also be
    // used to call somebody, as in "Viv, come here".
    const isFirst = /(?:^|[.!?"“,;] ?)$/.test(before);
    const isCalled = isFirst && (/^ *(?:[,.!?]|$)/.test(after) || calling.test(after));
    if (!isCalled && (isFirst || !/^\p{Lu}/u.test(short))) return short;
    // A second match leaves the word as typed: "Mar" stays if there are both a Maria and a Martin.
    const [found, other] = names.filter(name => name.toLowerCase().startsWith(short.toLowerCase()));
    return !found || other || isWord(short.toLowerCase()) ? short : found;
  });
}

/** Replaces names that the player has given: after "I call the mare Biscuit", "Biscuit, go!" is said to the mare. */
export const replaceNamesGivenByPlayer = (typedText: string, earlier: readonly string[]): string =>
  earlier
    .flatMap(text => [...text.matchAll(/\b(?:call|calling|name|naming) the (\p{L}+) (\p{Lu}\p{L}+)/gu)])
    .reduce(
      (text, [, noun, name]) =>
        text
          .replace(
            new RegExp(`(?<=^|["“.!?,] ?|\\b(?:hello|hi|hey|on) )${escapeRegExp(name!)}\\b(?!['’])`, 'giu'),
            () => noun!,
          )
          .replace(new RegExp(`\\b${escapeRegExp(name!)}\\b`, 'gu'), () => `the ${noun}`),
      typedText,
    );

/**
 * Words that show, right after a name without a comma, that somebody is spoken to: "Viv will you
 * stay". The leading space belongs to the pattern because the text after the name begins with it.
 */
const calling = /^ (?:are|do|did|can|what|who|where|why|how|you|will|would|have|please)\b/;

/**
 * One name part is enough. The parts are in lower case, so they match only lower-case entries of
 * `words`.
 */
export const isCharacterInMessage = (
  role: SampleCharacter,
  { words, text }: Pick<ParsedMessage, 'words' | 'text'>,
): boolean =>
  getCharacterNameParts(role).some(part => words.has(part)) || countMatchingKeywords(role.alias, words, text) > 0;

/**
 * Put into a larger pattern as a string, so the group must stay non-capturing and keep its
 * brackets around the alternatives.
 */
const address = '(?:Dr|Mrs?|Ms|Miss|Captain|Lady|Lord|Professor|Inspector|Sergeant|Colonel|Chief|Chancellor)';

/**
 * Three ways to be present: the narration name in its exact case, a title with the last word of
 * the name ("Inspector Bell"), or an alias after an article in any case ("The baker").
 */
export const isCharacterInPassage = (role: SampleCharacter, passage: string): boolean =>
  passage.includes(narrationNameOf(role)) ||
  new RegExp(`\\b${address} ${escapeRegExp(role.name.split(' ').at(-1)!)}\\b`).test(passage) ||
  Boolean(
    role.alias?.split('|').some(alias => new RegExp(`\\b(?:the|an?) ${escapeRegExp(alias)}\\b`, 'i').test(passage)),
  );

/**
 * A sample story's own cast comes before the snapshots. Snapshots without a name become empty
 * strings and are filtered out.
 */
export const listCharacterNamesOfStory = ({
  storylineId,
  storyline,
}: Pick<Turn, 'storylineId' | 'storyline'>): string[] =>
  (findSampleStory(storylineId)?.cast ?? (storyline.characterSnapshots ?? []).map(({ name = '' }) => ({ name })))
    .map(narrationNameOf)
    .filter(Boolean);

/**
 * Fits a name into the text that precedes it: after "your ", "the miller" becomes "miller", and
 * after "He left. " it becomes "The miller".
 */
export function adjustNameCapitalAndArticle(value: string, before: string): string {
  if (
    /^the /i.test(value) &&
    /\b(?:an?|the|his|her|your|my|its|small|little|old|other|second) $/.test(before.slice(-12))
  )
    return value.slice(4);
  // Only the last characters matter: the start of the text, a new line, an opening quote or the
  // end of a sentence calls for a capital. The value must not be empty there.
  return /(?:^|[\n“]|[.!?…][”*]* )$/.test(before.slice(-4)) ? value[0]!.toUpperCase() + value.slice(1) : value;
}
