import { escapeRegExp } from '@/helpers/text/escapeRegExp';
import { findAnimalHeadArea } from '../../art/things/dressing';
import { toDrawablePrompt } from '../artist/judging';
import { read } from '../artist/reading';
import type { SketchPerson, SketchThing } from '../artist/reading/sketch';
import { isClothingWord } from '../artist/reading/wordMeanings';
import { simplifyWording } from '../artist/simplifyWording';
import { type NamedEntity, parseEnglishText } from '../language/grammar';
import { hypernymsOfNoun } from '../language/hypernyms';

interface Figure {
  noun: string;
  /** Description for the artist, such as "two boys". */
  told: string;
  people: readonly SketchPerson[];
  /** Names of the drawings; only one for a plural without a number. */
  animals: readonly string[];
}

const MAX_PEOPLE = 5;
const MAX_LENGTH = 600;
const PRONOUN = /^(?:s?he|him|her|his|they|them|their|i|me|my)$/i;
/** "The last one" belongs to a group that the prompt has already named. */
const PART_OF_GROUP = /\b(?:ones?|others?|another|each|both|rest|comrades?)\b/i;
/** In "a photo of his wife", "waits for her husband" and "moves his queen", the picture needs no second figure. */
const BEFORE_ABSENT_FIGURE =
  /\b(?:photos?|pictures?|paintings?|portraits?|drawings?|posters?|statues?|letters?|stor(?:y|ies)|songs?|(?:dream|think|remember|miss|wait|search|look|call|wish|mov)(?:e?s|ing)?) (?:(?:of|from|about|for|to) )?$/i;
/** People inside a vehicle, and groups of unknown size. */
const UNSEEN = /^(?:pilot|driver|captain|crew|passenger|team)$/;

const OWNERS = [
  { she: false, words: /\b(?:him|his)\b/i, noun: 'man' },
  { she: true, words: /\bher\b/i, noun: 'woman' },
];

export const readDrawablePart = (picture: string) =>
  read(toDrawablePrompt(picture, 'illustration'), undefined, undefined, true);
const isGroup = ({ kind, count, noun }: NamedEntity) => kind === 'person' && (count !== 1 || noun === 'couple');

const describe = ({ told, called, noun }: NamedEntity) =>
  told === called || PRONOUN.test(told)
    ? `a ${noun}`
    : told
        .replace(/,? \b(?:who|that|which|in|on|at|with|from|of|behind|beside|near|under|over)\b.*$/i, '')
        .replace(/^(?:the|his|her|their|its|my|our) (?=(?:two|three|four|five)\b)/i, '')
        .replace(/^(?:the|his|her|their|its|my|our) (?=.*[^s]$)/i, 'a ');

/** Returns the people and animals that the picture of a prompt should contain. */
function findFigures(prompt: string): Figure[] {
  const text = simplifyWording(prompt.slice(0, MAX_LENGTH));
  const { named, events } = parseEnglishText(text);
  const doers = new Set(events.flatMap(({ by }) => by));
  const acting = new Set([...doers, ...events.flatMap(({ what, to }) => [...what, ...to])]);
  const { people: actors, things: seen, crowd } = read(text, undefined, undefined, true);
  const figures = named.flatMap((one, at): Figure[] => {
    const { id, kind, noun, told, count } = one;
    // In "the blacksmith's son", the blacksmith is absent; in "a wizard's beard", the wizard isn't.
    const isOnlyOwner =
      !acting.has(id) &&
      !PRONOUN.test(told) &&
      named.some(({ of, kind, noun }) => of === id && kind !== 'part' && !isClothingWord(noun));
    const isKnown =
      (PRONOUN.test(told) && named.slice(0, at).some(isGroup)) ||
      // In "my cat looks at me", the user only watches.
      (/^(?:i|me)$/i.test(told) && !doers.has(id)) ||
      (noun === 'person' && count === 'many' && crowd !== undefined) ||
      // In "a girl and her robot friend, the robot waves", both mean the same robot.
      (/^the /i.test(told) && named.slice(0, at).some(other => other.name.split(' ').includes(noun)));
    const isAbsent = BEFORE_ABSENT_FIGURE.test(text.slice(0, Math.max(0, text.indexOf(told))));
    if (!/^(?:person|animal)$/.test(kind) || isOnlyOwner || isKnown || isAbsent || PART_OF_GROUP.test(told)) return [];
    const phrase = describe(one);
    const { people, things } = read(phrase);
    // A werewolf that howls is drawn as a wolf.
    const wild = people.flatMap(({ beast }) => seen.filter(({ name }) => name === beast));
    if (wild.length) return [{ noun, told: phrase, people: [], animals: wild.map(({ name }) => name) }];
    const names = people.length || kind === 'person' ? [] : things.map(({ name }) => name);
    // A penguin that drives a taxi is drawn as a person.
    const dressed = actors.filter(({ beast }) => beast !== undefined && names.includes(beast as SketchThing['name']));
    const animals = dressed.length ? [] : names.slice(0, count === 'many' ? 1 : undefined);
    // The artist doesn't know every kind of person, such as an owner.
    const isUnknown =
      !people.length && !things.length && /^an? /.test(phrase) && hypernymsOfNoun(noun).includes('person');
    const drawn = isUnknown ? read('a person').people : [...people, ...dressed];
    if (!drawn.length && !animals.length) return [];
    return [{ noun, told: isUnknown ? 'a person' : phrase, people: drawn, animals }];
  });
  // In "he repairs her car", only the car tells that there is a woman.
  const owners = OWNERS.flatMap(({ she, words, noun }) =>
    words.test(text) &&
    figures.every(({ people }) => people.length && people.every(one => !one.isGuessed && one.she !== she))
      ? { noun, told: `a ${noun}`, people: read(`a ${noun}`).people, animals: [] }
      : [],
  );
  return [...figures, ...owners, ...(crowd ? [{ noun: 'crowd', told: 'a crowd', people: [], animals: [] }] : [])];
}

/** Returns the figures that a picture lacks, how many people it has too many, and what two people do together. */
function compareFigures(figures: readonly Figure[], picture: string) {
  const { people, things, act, swarm, crowd, together } = readDrawablePart(picture);
  const animals = [...things, ...(act?.things ?? []), ...(swarm ? [swarm] : [])]
    .map(({ name }) => name)
    .filter(name => findAnimalHeadArea(name) || figures.some(one => one.animals.includes(name)));
  const count = Math.min(MAX_PEOPLE, figures.flatMap(one => one.people).length);
  const isTold = ({ noun }: Figure) => Number(picture.toLowerCase().includes(noun));
  /** The figures that are the least visible come first. */
  const findLost = (kind: 'people' | 'animals', missing: number, isSeen: (one: Figure) => boolean) => {
    let left = missing;
    return figures
      .filter(one => one[kind].length)
      .toReversed()
      .toSorted((one, other) => isTold(one) + Number(isSeen(one)) - isTold(other) - Number(isSeen(other)))
      .filter(one => {
        // A family is visible even if one of its members is missing.
        const isLost = left > 0 && left * 2 >= one[kind].length;
        left -= one[kind].length;
        return isLost;
      });
  };
  const lost = [
    ...findLost('people', count - people.length, ({ people: [look] }) =>
      people.some(({ she, build }) => she === look!.she && build === look!.build),
    ),
    ...findLost('animals', figures.flatMap(one => one.animals).length - animals.length, one =>
      animals.some(name => one.animals.includes(name)),
    ),
    ...figures.filter(({ noun }) => noun === 'crowd' && !crowd),
  ];
  return {
    absent: figures.filter(one => lost.includes(one) && !UNSEEN.test(one.noun)),
    extra: Math.max(0, people.length - count),
    together,
  };
}

/**
 * Adds the people and animals of a prompt that its picture lacks, because what they do can't be drawn. If they don't fit
 * into the picture, it shows only them and their things; `missing` then lists what they do.
 */
export function addAbsentFigures(text: string, still: { picture: string; missing: string[] }): typeof still {
  const figures = findFigures(text);
  const drawable = toDrawablePrompt(still.picture, 'illustration')
    .trim()
    .replace(/[.,;!?]$/, '');
  const { absent, together } = compareFigures(figures, drawable);
  if (!absent.length) return still;
  const { named, events } = parseEnglishText(text);
  const things = events.flatMap(({ what }) => what.flatMap(id => (named[id]?.kind === 'thing' ? named[id].told : [])));
  const place = named.find(({ kind }) => kind === 'place')?.told;
  const where = place && new RegExp(` (?:in|on|at|through|over|across) ${escapeRegExp(place)}`, 'i').exec(text)?.[0];
  const cast = [...new Set([...figures.map(({ told }) => told), ...things])].join(' and ');
  const missing = still.missing.filter(one => !/^the (?:wo)?man$/.test(one));
  const lost = absent.map(({ told }) => told).join(' and ');
  return (
    [
      // In "a knight fights a dragon and a princess", he would fight the princess.
      { picture: `${drawable} and ${lost}`, missing, isSeparate: true },
      { picture: `${drawable} while ${lost} is watching`, missing },
      { picture: `${cast}${where ?? ''}`, missing: [...new Set([...missing, ...events.map(({ told }) => told)])] },
    ].find(({ picture, isSeparate }) => {
      const now = compareFigures(figures, picture);
      return !now.absent.length && !now.extra && !(isSeparate && now.together !== together);
    }) ?? still
  );
}
