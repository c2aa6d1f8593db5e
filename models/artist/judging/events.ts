/*
 * Recognizes events such as a wedding or a fight in a prompt and decides whether a planned picture
 * shows them. `SIGNS` serves both steps: its patterns let an event be found in front of another
 * noun, and its checks say what must be in the sketch. Events without an entry there are found by
 * their hypernyms and judged by how many people are there and what they do.
 */
import { findAnimalHeadArea } from '../../../art/things/dressing';
import { thingsThatCanMove } from '../../../art/things/thingProperties';
import { hypernymsOfNoun } from '../../language/hypernyms';
import { findWordMeanings } from '../../language/meanings';
import type { Sketch } from '../reading/sketch';
import { findDrawingForNoun, lookUpSingularWord } from '../reading/wordMeanings';
import { accessoryNameByWord, garmentByWord, placeByWord } from '../words';
import type { PromptPart } from './promptParts';

const SHOWN = /^(?:movies?|films?|shows?|westerns?|games?|pictures?|works?)$/;
const KINDS = /^(?:social event|social gathering|group action)$/;
/**
 * What can be worn, drawn or used as a place is excluded first, even if its hypernyms would make
 * it an event.
 */
const isEvent = (word: string) =>
  !SHOWN.test(word) &&
  !lookUpSingularWord(accessoryNameByWord, word) &&
  !lookUpSingularWord(garmentByWord, word) &&
  findDrawingForNoun(word) === undefined &&
  !placeByWord.has(word) &&
  hypernymsOfNoun(word, 2).some(kind => KINDS.test(kind));

export function findEventName({ text, head, lead }: PromptPart): string | undefined {
  // In "late for a meeting", the meeting itself should not be in the picture.
  if (/^(?:for|of|before|after|about|from|like|as)$/.test(lead)) return undefined;
  const words = text.toLowerCase().split(' ');
  if (isEvent(head)) return head;
  // In "wedding guests", the head isn't an event, but "wedding" is found before it. If the words
  // from there on have a meaning of their own, or the head is a place, no event is reported.
  const at = words.findLastIndex(word => word !== head && SIGNS.some(([names]) => names.test(word)));
  return at < 0 || placeByWord.has(head) || findWordMeanings(words.slice(at).join(' ')).length ? undefined : words[at];
}

/**
 * The first matching entry decides. A race needs a seat, two running people or two things on the
 * move; an animal counts as such a thing only if its gait is "run".
 */
const SIGNS: [RegExp, (sketch: Sketch) => boolean][] = [
  [
    /^(?:weddings?|marriage|nuptials)$/,
    ({ people, things }) =>
      people.some(({ wear }) => wear?.includes('veil')) ||
      things.some(({ name }) => /^(?:altar|weddingcake)$/.test(name)),
  ],
  [
    /^(?:funerals?|burial|wake)$/,
    ({ things, act }) =>
      [...things, ...(act?.things ?? [])].some(
        ({ name, isBurning }) => name === 'coffin' || (name === 'longship' && isBurning),
      ),
  ],
  [
    /^(?:fights?|battles?|duels?|combat|brawls?|wars?|skirmish)$/,
    ({ together, act, people, crowd }) =>
      together !== undefined ||
      /^(?:fight|punch|kick)$/.test(act?.name ?? '') ||
      (people.length > 0 && crowd !== undefined),
  ],
  [
    /^(?:races?|chases?)$/,
    ({ people, things, seat }) =>
      people.filter(({ pose }) => pose === 'run').length > 1 ||
      seat !== undefined ||
      things.filter(({ gait, name }) => gait === 'run' || (thingsThatCanMove.has(name) && !findAnimalHeadArea(name)))
        .length > 1,
  ],
];

export function isEventVisible(event: string, sketch: Sketch, place: string, isSubject: boolean): boolean {
  const { people, crowd, act, together } = sketch;
  const own = SIGNS.find(([names]) => names.test(event));
  // An event with its own signs is judged by these alone: a crowd doesn't make a wedding visible
  // without a veil, an altar or a cake.
  if (own) return own[1](sketch);
  // A crowd alone is enough only for an event that is the subject. Otherwise there must be people,
  // and either a crowd, an action, something done together or at least three of them, unless the
  // place itself suggests an event.
  return (
    (isSubject && crowd !== undefined) ||
    (people.length > 0 && (crowd !== undefined || people.length > 2 || act !== undefined || together !== undefined)) ||
    /^(?:fairground|market|stage|ballroom|christmasmarket)$/.test(place)
  );
}
