import type { Character } from '@/types/character';
import type { ChatInfo } from '@/types/chat';
import { findSampleCharacter } from '../../world/sampleStories';
import { findFirstPronoun } from '../language/pronouns';

export const charactersOfChat = ({
  storylineSnapshot,
  storyCharacters = [],
}: Pick<ChatInfo, 'storylineSnapshot' | 'storyCharacters'>): Character[] => [
  ...(storylineSnapshot?.characterSnapshots ?? []),
  ...storyCharacters,
];

const TITLES = /^(the|mr|mrs|ms|miss|dr|lady|lord|sir|captain|master|mistress|old|young|little|brother|sister)\.?$/i;

function cachePerCharacter<Found>(find: (person: Character) => Found) {
  const known = new WeakMap<Character, { found: Found }>();
  return (person: Character): Found => {
    const before = known.get(person);
    if (before) return before.found;
    const found = find(person);
    known.set(person, { found });
    return found;
  };
}

const getNamesAndTitles = cachePerCharacter(({ name = '', descriptionSummary = '' }) => {
  const [, introduced] = /^(?:The |An? )?(\p{Lu}[\p{L}’'-]+(?: \p{Lu}[\p{L}’'-]+)+)/u.exec(descriptionSummary) ?? [];
  return [
    ...name.split(/\s+/).filter(word => word.length > 1 && !TITLES.test(word)),
    ...(introduced ? [introduced] : []),
  ];
});

/**
 * Whether a character is a letter. Japanese and Chinese characters don't count, because there are no spaces between
 * words.
 */
const isLetter = (char = '') => /\p{L}/u.test(char) && !/[\u3040-\u9fff]/.test(char);

/** Returns -1 if the text doesn't contain the name as a separate word. */
function findNamePosition(call: string, text: string) {
  let at = text.indexOf(call);
  while (at >= 0 && (isLetter(text[at - 1]) || isLetter(text[at + call.length]))) at = text.indexOf(call, at + 1);
  return at;
}

/** Splits a text into words; all other characters become separate pieces. Names are found by their first piece. */
const piecesOf = (text: string) => text.match(/(?:(?![\u3040-\u9fff])\p{L})+|[\s\S]/gu) ?? [];

/**
 * Creates an index of characters by the first piece of each name, because searching each sentence for hundreds of names
 * would be too slow. If two characters have the same name, the first one is returned.
 */
export function createCharacterNameIndex(cast: readonly Character[]) {
  const calls = cast.map(person => getNamesAndTitles(person).map(call => ({ call, piece: piecesOf(call)[0]! })));
  const byPiece = new Map<string, number[]>();
  for (const [i, own] of calls.entries())
    for (const { piece } of own) byPiece.set(piece, [...(byPiece.get(piece) ?? []), i]);
  const known = new Map<string, Character[]>();

  return (text: string): Character[] => {
    const pieces = new Set(piecesOf(text).filter(piece => byPiece.has(piece)));
    const key = [...pieces].sort().join(' ');
    const before = known.get(key);
    if (before) return before;
    const called = new Map<string, Character>();
    for (const i of [...new Set([...pieces].flatMap(piece => byPiece.get(piece)!))].sort((a, b) => a - b)) {
      const here = calls[i]!.flatMap(({ call, piece }) => (pieces.has(piece) ? call : [])).join('\n');
      if (!called.has(here)) called.set(here, cast[i]!);
    }
    const found = [...called.values()];
    known.set(key, found);
    return found;
  };
}

/** If the text doesn't mention the character, the position is beyond its end. */
export function findFirstMention(person: Character, text: string) {
  const calls = getNamesAndTitles(person);
  const [first] = calls
    .flatMap(call => {
      const at = findNamePosition(call, text);
      return at < 0 ? [] : { at, end: at + call.length };
    })
    .sort((a, b) => a.at - b.at || b.end - a.end);
  if (!first) return { at: Number.POSITIVE_INFINITY, length: 0 };
  let { end } = first;
  const goesOn = (call: string) => text.startsWith(` ${call}`, end) && !isLetter(text[end + 1 + call.length]);
  for (let next = calls.find(goesOn); next; next = calls.find(goesOn)) end += next.length + 1;
  return { at: first.at, length: end - first.at };
}

export const firstMentionedCharacter = (text: string, cast: readonly Character[]) =>
  cast
    .map(person => ({ person, at: findFirstMention(person, text).at }))
    .filter(({ at }) => at < Number.POSITIVE_INFINITY)
    .sort((a, b) => a.at - b.at)[0]?.person;

export const pronounOfCharacter = cachePerCharacter(
  ({ gender, descriptionSummary, description, promptDescription, voices = [] }) => {
    const said = gender ?? findFirstPronoun([descriptionSummary, description, promptDescription].join(' '));
    const known = (said ?? voices[0]?.gender ?? '').toLowerCase();
    return /^(she|f|w)/.test(known) ? 'she' : /^(he|m)/.test(known) ? 'he' : undefined;
  },
);

const getDescriptiveNouns = cachePerCharacter(
  ({ _id, descriptionSummary = '', description = '', promptDescription = '' }) => {
    const aliases = findSampleCharacter(_id)?.alias?.split('|') ?? [];
    const nouns = [descriptionSummary, description, promptDescription].flatMap(text => {
      const [, phrase = ''] = /^(?:\p{L}+ (?:is|was) )?(?:an?|the) ([\p{L}’' -]+)/iu.exec(text) ?? [];
      const [own = ''] = phrase.split(/ (?:who|that|which|of|with|in|at|on|from|for|to|and|is|was|has)\b/);
      return own.split(' ').at(-1) || [];
    });
    return [...aliases, ...nouns].map(calling => calling.split(' '));
  },
);

/** The last word in `said` is the noun. */
export const canDescriptionMeanCharacter = (person: Character, said: readonly string[]) =>
  getDescriptiveNouns(person).some(words => words.at(-1) === said.at(-1) && words.every(word => said.includes(word)));

export function createCharacterByDescriptionFinder(cast: readonly Character[]) {
  const byNoun = new Map<string | undefined, Set<Character>>();
  for (const person of cast)
    for (const words of getDescriptiveNouns(person))
      byNoun.set(words.at(-1), (byNoun.get(words.at(-1)) ?? new Set()).add(person));
  return (said: readonly string[]) =>
    [...(byNoun.get(said.at(-1)) ?? [])].filter(person => canDescriptionMeanCharacter(person, said));
}

/**
 * Maximum length of a description in characters. It is read for each picture of a comic; 100,000 characters took a
 * minute each time.
 */
const MAX_ABOUT = 5000;

export const appearanceOfCharacter = ({ name, descriptionSummary, description }: Character) =>
  [name, descriptionSummary, description].filter(Boolean).join('. ').slice(0, MAX_ABOUT);
