import { dice } from '../../assets/src/world/light';
import { type Mood, moods } from '../../assets/src/world/moods';
import type { Face, Wear } from '../../assets/src/world/people';
import type { ShapeName } from '../../assets/src/world/shapes';
import { pronounIn } from '../language/pronouns';
import type { HourName, PlaceName, WeatherName } from './places';
import type { ThingName } from './things';
import * as words from './words';

export interface Thing {
  name: ThingName;
  colour?: string;
}

/** What a picture shows, as far as anybody has said. */
export interface Sketch {
  people: Face[];
  things: Thing[];
  outlines: ShapeName[];
  place?: PlaceName;
  hour?: HourName;
  weather?: WeatherName;
  /** The colour that everything is seen in. */
  accent?: string;
  look?: 'grey' | 'sepia';
}

export const blank = (): Sketch => ({ people: [], things: [], outlines: [] });

const LONGEST = 3000;
/** These begin a new part of what is described; what stands within one belongs together. */
const BREAKS = new Set('a an the and with wearing in on at his her their by under beside near holding but'.split(' '));
const MORE = new Set('add another second also put bring include beside'.split(' '));
const LESS = new Set('no without remove removing minus'.split(' '));
const NOBODY = new Set('people person persons anybody anyone characters humans'.split(' '));

const NATURAL_HAIR = ['#1C1418', '#3A2018', '#6A4028', '#B8602E', '#E2C27A', '#5A3422'];
const NATURAL_SKIN = ['#F6DCC8', '#EEC3A0', '#DDAA80', '#C98F64', '#8A5A3C', '#5E3A28'];
const CLOTH = ['#3A5A7A', '#7A3A4A', '#4A6A4A', '#5A3A7A', '#B8703A', '#2F4A5A'];

export const hashOf = (text: string) =>
  [...text].reduce((sum, letter) => (Math.imul(sum, 31) + letter.codePointAt(0)!) >>> 0, 7);

interface Phrase {
  tokens: string[];
  opens: string;
  isLess: boolean;
}

/** Singular forms of what the tables know in the singular. */
const plain = (word: string) => word.replace(/^(\w{3,})(?:'s|’s)$/, '$1');

function phrasesOf(text: string): Phrase[] {
  const phrases: Phrase[] = [];
  let current: Phrase = { tokens: [], opens: '', isLess: false };
  const next = (opens: string, isLess = false) => {
    if (current.tokens.length) phrases.push(current);
    current = {
      tokens: [],
      opens: current.tokens.length ? opens : current.opens || opens,
      isLess: isLess || (!current.tokens.length && current.isLess),
    };
  };
  for (const [token] of text
    .slice(0, LONGEST)
    .toLowerCase()
    .replace(/\b(?:pointed|pointy|witch's|witch’s|wizard's|wizard’s) hat\b/g, 'pointedhat')
    .matchAll(/[\p{L}'’]+|[,.;:!?]/gu)) {
    const word = plain(token);
    if (/^[,.;:!?]$/.test(word)) next('');
    else if (LESS.has(word)) next(word, true);
    else if (BREAKS.has(word)) next(word);
    else current.tokens.push(word);
  }
  next('');
  return phrases;
}

const lookUp = <T>(table: ReadonlyMap<string, T>, word: string) => table.get(word) ?? table.get(word.replace(/s$/, ''));

/** Who a phrase is about. A pirate ship is no pirate, and a pirate woman is both. */
const kindIn = (tokens: string[]) => {
  const isThing = (token = '') =>
    [words.outlines, words.things, words.places, words.wears].some(table => lookUp<string>(table, token));
  const kinds = tokens.flatMap((token, i) => (isThing(tokens[i + 1]) ? [] : (lookUp(words.people, token) ?? [])));
  return kinds.length ? (Object.assign({}, ...kinds) as (typeof kinds)[number]) : undefined;
};

/**
 * Draws up what a text describes, on top of what was there: whoever says only that the hair should be red keeps
 * everything else.
 */
export function read(text: string, before: Sketch = blank(), seed = hashOf(text)): Sketch {
  const sketch: Sketch = {
    ...before,
    people: [...before.people],
    things: [...before.things],
    outlines: [...before.outlines],
  };
  const random = dice(seed);
  const pick = <T>(list: readonly T[]) => list[Math.floor(random() * list.length)]!;
  const isGrey = /\bblack (?:and|&) white\b|\bmonochrome\b|\bgr[ae]yscale\b/i.test(text);
  if (isGrey) sketch.look = 'grey';
  const phrases = phrasesOf(isGrey ? text.replace(/\bblack (?:and|&) white\b/gi, ',') : text);
  const all = new Set(phrases.flatMap(({ tokens }) => tokens));
  const breaks = new Set(phrases.map(({ opens }) => opens));
  const isMore = [...MORE].some(word => all.has(word) || breaks.has(word));
  const isRevision = before.people.length > 0 && !isMore;
  const pronoun = pronounIn(text);
  const isNameless = !phrases.some(({ tokens }) => kindIn(tokens));
  // The first place that is named is where it happens: a village in the mountains is a village.
  sketch.place =
    phrases.flatMap(({ tokens, isLess }) =>
      isLess ? [] : tokens.flatMap(token => words.places.get(token) ?? []),
    )[0] ?? sketch.place;
  let who = before.people.length - 1;
  if (isRevision) who = 0;

  const change = (news: Partial<Face>) => {
    if (sketch.people[who]) sketch.people[who] = { ...sketch.people[who]!, ...news };
  };

  for (const { tokens, opens, isLess } of phrases) {
    const isSomebody = isNameless && !sketch.people.length && tokens.some(words.isSomebody);
    const kind = kindIn(tokens) ?? (isSomebody ? {} : undefined);
    if (isLess && (kind || tokens.some(token => NOBODY.has(token)))) {
      sketch.people = [];
      who = -1;
      continue;
    }
    if (kind) {
      const { she, ...worn } = kind;
      if (isRevision && Object.keys(worn).length) change(worn);
      else if (!isRevision) {
        const count = Math.max(1, ...tokens.map(token => words.numbers.get(token) ?? 1));
        for (let i = 0; i < count && sketch.people.length < 3; i++) {
          const isShe = she ?? (pronoun ? pronoun === 'she' : random() < 0.5);
          sketch.people.push({ ...anybody(pick, isShe), ...worn, ...(isShe && { beard: undefined }) });
          who = sketch.people.length - 1;
        }
      }
    }
    readPerson(tokens, isLess, sketch.people[who], change, pick);
    readScene(tokens, opens, isLess, sketch, Boolean(sketch.people[who]), change);
  }
  return sketch;
}

type Pick = <T>(list: readonly T[]) => T;

export function anybody(pick: Pick, isShe: boolean): Face {
  return {
    hair: isShe ? pick([13, 15, 16, 19, 21, 23, 31, 32, 35, 38, 42]) : pick([1, 3, 4, 7, 8, 9, 12, 20, 39, 43]),
    hairColour: pick(NATURAL_HAIR),
    skin: pick(NATURAL_SKIN),
    eyes: pick([4, 6, 8, 10, 12, 14, 20]),
    brows: pick([2, 3, 5, 7, 9]),
    mouth: pick(['happy01', 'happy02', 'happy04', 'happy10', 'happy14']),
    dress: pick(['jumper', 'coat', 'hoodie', 'suit'] as const),
    colour: pick(CLOTH),
    trim: pick(['#E8D2A8', '#D9A45A', '#C8CCE0', '#B8503E']),
  };
}

/** Hair, skin, clothes and mood of whoever the phrase is about. */
function readPerson(
  tokens: string[],
  isLess: boolean,
  person: Face | undefined,
  change: (news: Partial<Face>) => void,
  pick: Pick,
) {
  if (!person) return;
  const has = (...wanted: string[]) => tokens.some(token => wanted.includes(token));
  const isHairy = has('hair', 'haired', 'locks', 'hairstyle') || tokens.some(token => words.hairAlone.has(token));
  const isSkin = has('skin', 'skinned', 'complexion');
  const isPerson = tokens.some(token => lookUp(words.people, token));
  const worn: Wear[] = [...(person.wear ?? [])];
  for (const [i, token] of tokens.entries()) {
    const colour = words.colours.get(token);
    const after = tokens.slice(i + 1, i + 4);
    if (
      colour &&
      (after.some(next => /^hair|^locks|^curls|^braid|^beard|^ponytail/.test(next)) || (isHairy && !isSkin))
    )
      change({ hairColour: words.hairColours[colour] ?? colour });
    if (isSkin || (isPerson && ['black', 'asian', 'african', 'pale', 'tanned', 'dark'].includes(token))) {
      const skin = words.skins.get(token);
      if (skin) change({ skin });
    }
    const hairColour = words.hairWords.get(token);
    if (hairColour) change({ hairColour });
    const style = words.hairAlone.get(token) ?? (isHairy ? words.hairBeside.get(token) : undefined);
    if (style) change({ hair: pick(words.hairStyles[style]) });
    const mood = words.moodWords.get(token);
    if (mood) change(moods[mood as Mood]);
    if (words.oldWords.has(token)) change({ hairColour: '#D4D2DC', glasses: person.glasses ?? 1 });
    if (/^(beard|bearded|moustache|mustache)$/.test(token))
      change({ beard: isLess ? undefined : pick([1, 2] as const) });
    if (/^(glasses|spectacles|bespectacled)$/.test(token))
      change({ glasses: isLess ? undefined : pick([1, 3, 4] as const) });
    if (token === 'sunglasses') change({ glasses: isLess ? undefined : 2 });
    if (/^freckle/.test(token)) change({ freckles: !isLess });
    if (/^earring/.test(token)) change({ earrings: isLess ? undefined : 1 });
    const dress = lookUp(words.dresses, token);
    if (dress && !isLess) {
      const tone = tokens
        .slice(0, i)
        .map(one => words.colours.get(one))
        .findLast(Boolean);
      change({ dress, ...(tone && { colour: tone }) });
    }
    const wear = lookUp(words.wears, token);
    if (wear) {
      const others = worn.filter(one => one !== wear);
      const tone = tokens
        .slice(0, i)
        .map(one => words.colours.get(one))
        .findLast(Boolean);
      change({ wear: isLess ? others : [...others, wear], ...(tone && !isLess && { trim: tone }) });
    }
  }
}

/** Where and when it is, and what else there is to see. */
function readScene(
  tokens: string[],
  opens: string,
  isLess: boolean,
  sketch: Sketch,
  isAboutSomebody: boolean,
  change: (news: Partial<Face>) => void,
) {
  const isBody = tokens.some(
    token =>
      /^(hair|haired|skin|skinned|eyes|eyed|beard)$/.test(token) ||
      lookUp(words.dresses, token) ||
      lookUp(words.wears, token),
  );
  const tone = tokens.map(token => words.colours.get(token)).find(Boolean);
  let isTaken = isBody;
  for (const token of tokens) {
    const thing = lookUp(words.things, token);
    if (thing) {
      sketch.things = sketch.things.filter(({ name }) => name !== thing);
      if (!isLess) sketch.things.push({ name: thing, colour: tone });
      isTaken = true;
    }
    const outline = lookUp(words.outlines, token);
    if (outline) {
      sketch.outlines = sketch.outlines.filter(name => name !== outline);
      if (!isLess) sketch.outlines.push(outline);
    }
    const weather = words.weathers.get(token);
    if (weather) sketch.weather = isLess ? undefined : weather;
    if (isLess) continue;
    sketch.hour = words.hours.get(token) ?? sketch.hour;
    if (token === 'sepia' || token === 'vintage') sketch.look = 'sepia';
  }
  if (!tone || isTaken || isLess) return;
  if (isAboutSomebody && opens === 'in' && tokens.length <= 2) change({ colour: tone });
  else if (!tokens.some(token => lookUp(words.people, token))) sketch.accent = tone;
}
