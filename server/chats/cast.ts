import type { Character } from '@/types/character';
import { pronounIn } from '../language/pronouns';
import { roleOf } from '../world/tales';
import type { Play } from './records';

/** The people of a story, and whoever has come into it since. */
export const castOf = ({ storylineSnapshot, storyCharacters = [] }: Play): Character[] => [
  ...(storylineSnapshot?.characterSnapshots ?? []),
  ...storyCharacters,
];

const TITLES = /^(the|mr|mrs|ms|miss|dr|lady|lord|sir|captain|master|mistress|old|young|little|brother|sister)\.?$/i;

/** What somebody is called in a story: by any of their names, or as "the Winter King" when they are introduced so. */
export function callsOf({ name = '', descriptionSummary = '' }: Character) {
  const [, introduced] = /^(?:The |An? )?(\p{Lu}[\p{L}’'-]+(?: \p{Lu}[\p{L}’'-]+)+)/u.exec(descriptionSummary) ?? [];
  return [
    ...name.split(/\s+/).filter(word => word.length > 1 && !TITLES.test(word)),
    ...(introduced ? [introduced] : []),
  ];
}

/** Some languages write no blanks between their words. */
const isLetter = (char = '') => /\p{L}/u.test(char) && !/[\u3040-\u9fff]/.test(char);

/** Where a name stands as words of its own; -1 for nowhere. */
function placeOf(call: string, text: string) {
  let at = text.indexOf(call);
  while (at >= 0 && (isLetter(text[at - 1]) || isLetter(text[at + call.length]))) at = text.indexOf(call, at + 1);
  return at;
}

/** Where somebody is named first, and how long that name is there; nowhere is beyond the end. */
export function namedAt(person: Character, text: string) {
  const calls = callsOf(person);
  const [first] = calls
    .flatMap(call => {
      const at = placeOf(call, text);
      return at < 0 ? [] : { at, end: at + call.length };
    })
    .sort((a, b) => a.at - b.at || b.end - a.end);
  if (!first) return { at: Number.POSITIVE_INFINITY, length: 0 };
  let { end } = first;
  for (let next = calls.find(call => text.startsWith(` ${call}`, end)); next; ) {
    end += next.length + 1;
    next = calls.find(call => text.startsWith(` ${call}`, end));
  }
  return { at: first.at, length: end - first.at };
}

/** Whoever of the cast is named first. */
export const namedIn = (text: string, cast: readonly Character[]) =>
  cast
    .map(person => ({ person, at: namedAt(person, text).at }))
    .filter(({ at }) => at < Number.POSITIVE_INFINITY)
    .sort((a, b) => a.at - b.at)[0]?.person;

/** Whether others call somebody "she" or "he": as their own page does, else by the voice that they have. */
export function genderOf({ gender, descriptionSummary, description, promptDescription, voices = [] }: Character) {
  const said = gender ?? pronounIn([descriptionSummary, description, promptDescription].join(' '));
  const known = (said ?? voices[0]?.gender ?? '').toLowerCase();
  return /^(she|f|w)/.test(known) ? 'she' : /^(he|m)/.test(known) ? 'he' : undefined;
}

/**
 * Whether "the robot" or "an old man" may be said of somebody: by what the story lets people call them, or by how their page
 * begins. The last word is the noun.
 */
export function isCalledSo({ _id, ...person }: Character, said: readonly string[]) {
  const aliases = roleOf(_id)?.alias?.split('|') ?? [];
  if (
    aliases.some(
      alias => alias.split(' ').at(-1) === said.at(-1) && alias.split(' ').every(word => said.includes(word)),
    )
  )
    return true;
  const { descriptionSummary = '', description = '', promptDescription = '' } = person;
  return [descriptionSummary, description, promptDescription].some(text => {
    const [, phrase = ''] = /^(?:\p{L}+ (?:is|was) )?(?:an?|the) ([\p{L}’' -]+)/iu.exec(text) ?? [];
    return (
      phrase
        .split(/ (?:who|that|which|of|with|in|at|on|from|for|to|and|is|was|has)\b/)[0]!
        .split(' ')
        .at(-1) === said.at(-1)
    );
  });
}

/** What is known of somebody's looks, for whoever draws them without a picture. */
export const aboutOf = ({ name, descriptionSummary, description }: Character) =>
  [name, descriptionSummary, description].filter(Boolean).join('. ');
