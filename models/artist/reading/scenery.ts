/*
 * Reads setting details from prompt phrases: place, hour, weather, light and colour.
 * `findPlaceInPhrase` returns a place name and leaves storing it to the caller, with `isPlace`
 * filtering out place words that merely describe the next word. `readPlaceTimeAndWeather` instead
 * writes into the sketch, and sends a colour meant for a person through `change`. It consults
 * things, hour, weather and sheet already stored there, so the order in which phrases are read
 * affects the result.
 */
import type { Face } from '../../../art/heads/face';
import type { PlaceName } from '../../../art/places/scenes/places';
import { roomScenes } from '../../../art/places/scenes/rooms';
import type { DrawnThing as Drawn } from '../../../art/things/drawThing';
import { thingHeight, usualPositionOfThing } from '../../../art/things/thingProperties';
import { thingByWord } from '../nouns';
import type { PromptPhrase } from '../phrase';
import { splitIntoPhrases } from '../phrases';
import { isIgnorableWord, isStylePhrase } from '../unknownWords';
import * as words from '../words';
import type { Sketch } from './sketch';
import {
  BODY_FEATURE_PATTERN,
  isClothingWord,
  isKnownWord,
  isWholeBodyAction,
  lookUpSingularWord,
} from './wordMeanings';

export function findPlaceInPhrase({ tokens, opens, isLess }: PromptPhrase): PlaceName | undefined {
  if (isLess || opens.includes('after')) return undefined;
  if (tokens.includes('market')) return 'market';
  if (tokens.includes('attic') || tokens.includes('loft')) return 'attic';
  const named = tokens.flatMap((token, i) => (isPlace(tokens, i) ? (words.placeByWord.get(token) ?? []) : []));
  // The last specific place wins; 'livingroom' and 'wall' count only when nothing else was named.
  const place = named.findLast(one => !/^(?:livingroom|wall)$/.test(one)) ?? named.at(-1);
  // "Outside" turns any indoor place into the street, while "near" or "behind" does so only for
  // the `ENTERED` places: near a 'shop' gives 'street', near a 'castle' stays 'castle'.
  const isOutside = opens.includes('outside')
    ? isIndoors(place)
    : opens.some(word => BESIDE.has(word)) && ENTERED.has(place!);
  return isOutside ? 'street' : place;
}

/** In "digging on a beach", the beach is read as a part of the action. */
export const findPlacesOfAction = (said: string): PlaceName[] =>
  splitIntoPhrases(said, () => true)
    .filter(({ opens }) => opens.some(word => AROUND_ACTION.test(word)))
    .flatMap(phrase => findPlaceInPhrase(phrase) ?? [])
    .filter(place => place !== 'wall');
/**
 * Declared below its user, which works because the callback reads it only when called, after the
 * module has loaded.
 */
const AROUND_ACTION = /^(?:in|on|at|across|along|through|around|outside|over)$/;

export const isIndoors = (place?: PlaceName) =>
  place !== undefined && (Object.hasOwn(roomScenes, place) || /^(?:hall|throneroom|ballroom|stage)$/.test(place));
const BESIDE = new Set(['before', 'beside', 'near', 'behind']);
const ENTERED = new Set<PlaceName>([
  'room',
  'corridor',
  'cafe',
  'restaurant',
  'shop',
  'hospital',
  'prison',
  'classroom',
  'office',
  'gym',
  'station',
]);

/**
 * Decides whether the word at `i` names a setting or just qualifies its neighbour: in "beach ball"
 * the next word is on the list, so no beach results. Before clothing, only the `WORN_THERE` words
 * still count as places.
 */
const isPlace = (tokens: string[], i: number) => {
  const next = tokens[i + 1];
  if (/^(?:uniform|bus)$/.test(next ?? '')) return false;
  if (next && !WORN_THERE.test(tokens[i]!) && isClothingWord(next)) return false;
  if (tokens[i] === 'japanese' && tokens.slice(i + 1).some(one => lookUpSingularWord(words.personKindByWord, one)))
    return false;
  return (
    !next ||
    ![
      'child',
      'kid',
      'urchin',
      'ball',
      'bag',
      'cat',
      'dog',
      'mouse',
      'girl',
      'boy',
      'elf',
      'spirit',
      'knife',
      'gnome',
    ].includes(next)
  );
};
const WORN_THERE = /^(?:ballroom|beach|hospital|lab|laboratory|prison|kitchen|church|gym)$/;
export const BUILDING_OF_PLACE: Partial<Record<PlaceName, Drawn['name']>> = {
  castle: 'castle',
  village: 'cottage',
  city: 'skyscraper',
  temple: 'torii',
  mountains: 'mountain',
  forest: 'fir',
};
/**
 * Sea and lake share the wave. Places without an entry give undefined, so a lookup needs a
 * fallback.
 */
export const THING_REPRESENTING_PLACE: Partial<Record<PlaceName, Drawn['name']>> = {
  ...BUILDING_OF_PLACE,
  sea: 'wave',
  lake: 'wave',
  beach: 'palm',
  desert: 'cactus',
};

export function readPlaceTimeAndWeather(
  { tokens, opens }: PromptPhrase,
  isLess: boolean,
  sketch: Sketch,
  isAboutSomebody: boolean,
  change: (changes: Partial<Face>) => void,
) {
  // The first colour word in the phrase stands for the whole phrase.
  const tone = tokens.map(token => words.colourByWord.get(token)).find(Boolean);
  for (const token of tokens) {
    if (words.placeByWord.get(token) === 'storefront') sketch.wares = token.replace(/front$/, '');
    const weather = words.weatherByWord.get(token);
    if (weather) sketch.weather = isLess ? undefined : weather;
    // A negated phrase can only take away: it clears the weather or marks the scene bare, then
    // skips the remaining checks for that word.
    if (isLess) {
      if (/^flowers?$/.test(token)) sketch.isBare = true;
      continue;
    }
    const hour = tokens.includes('sunny') ? 'day' : words.hours.get(token);
    // "Dark" beside a body feature, garment, thing or person describes that, so it must not set
    // the hour.
    const isOfSomething =
      /^(?:dark|bright|gray)$/.test(token) &&
      tokens.some(
        one =>
          BODY_FEATURE_PATTERN.test(one) ||
          isClothingWord(one) ||
          lookUpSingularWord(thingByWord, one) ||
          lookUpSingularWord(words.personKindByWord, one),
      );
    // Weather words only suggest an hour, so they never replace one already set; other hour words
    // do.
    if (
      hour &&
      !isOfSomething &&
      !(sketch.hour && /^(?:fog|foggy|mist|misty|storm|stormy|rainy|cloudy|thunder)$/.test(token))
    )
      sketch.hour = hour;
    if (/^(?:wet|puddles?)$/.test(token)) sketch.isWet = true;
    if (token === 'lightning' && tokens.some(one => /^(?:one|single)$/.test(one))) sketch.isFarStorm = true;
    if (token === 'circle' && sketch.sheet) sketch.isRound = true;
    const isLightInside = /^lights?$/.test(token) && tokens.some(one => /^(?:warm|golden|cosy|cozy)$/.test(one));
    // Warm lights go to the first thing at least 1.3 tall; "glowing" goes to the last stored thing
    // named in this same phrase. Things must therefore be read before their lighting.
    const shining = isLightInside
      ? sketch.things.find(one => thingHeight(one.name) >= 1.3)
      : /^(?:glowing|lit|illuminated)$/.test(token)
        ? sketch.things.findLast(one => tokens.some(word => lookUpSingularWord(thingByWord, word) === one.name))
        : undefined;
    if (shining) {
      sketch.things = sketch.things.map(one => (one.name === shining.name ? { ...one, isLit: true } : one));
      if (sketch.weather === 'fireflies') sketch.weather = undefined;
    }
    if (token === 'dark' && tokens.some(one => /^(?:mostly|mainly|very|almost)$/.test(one))) sketch.isDim = true;
    if (token === 'faraway' && !tokens.some(one => words.placeByWord.has(one))) {
      const far = sketch.things.at(-1);
      // A loose thing 1.3 or taller, or one usually on water, is marked distant; a loose thing of
      // height 1 that is not on water gets size 0.45 instead.
      const how =
        far && (thingHeight(far.name) >= 1.3 || usualPositionOfThing(far.name) === 'water') && !far.on
          ? { isDistant: true }
          : { size: 0.45 };
      if (far) sketch.things[sketch.things.length - 1] = { ...far, ...how };
    }
    if (
      token === 'sepia' ||
      (token === 'vintage' && tokens.some(one => /^(?:photo|photograph|style|look|filter|film)$/.test(one)))
    )
      sketch.look = 'sepia';
  }
  // A colour beside one of these words belongs to it, and so must not tint the scene.
  const isTaken = tokens.some(
    token =>
      token === 'leaves' ||
      BODY_FEATURE_PATTERN.test(token) ||
      isClothingWord(token) ||
      lookUpSingularWord(thingByWord, token),
  );
  const isBackground = tokens.some(token => /^(?:background|backdrop)$/.test(token));
  // Runs before the colour checks, so the grey is just a default: `??=` keeps an earlier accent,
  // and a colour named in the same phrase can still overwrite it further down.
  if (isBackground && !isLess && tokens.some(token => /^(?:plain|simple|neutral|blank|empty|white)$/.test(token))) {
    sketch.place = 'studio';
    sketch.accent ??= '#B8BECC';
  }
  if (tokens.some(token => /^(?:smoke|steam|dust|fumes)$/.test(token))) return;
  if (
    !tone ||
    isTaken ||
    isLess ||
    tokens.some(token => isWholeBodyAction(token) || /^(?:ones|others|frame)$/.test(token))
  )
    return;
  if (tokens.some(token => /^(?:background|backdrop)$/.test(token))) {
    sketch.accent = tone;
    sketch.place = 'studio';
    return;
  }
  // The branches run from narrow to broad. A short "in red" about somebody colours the person. A
  // place word with "blue" sets the walls alone, whereas one with a colour outside that short list
  // falls through and sets both accent and walls, provided every word is known or ignorable and no
  // person or style is named.
  if (
    isAboutSomebody &&
    opens.includes('in') &&
    tokens.length <= 2 &&
    !tokens.some(token => words.placeByWord.has(token))
  )
    change({ colour: tone });
  else if (
    tokens.some(one => words.placeByWord.has(one)) &&
    tokens.some(one => /^(?:green|blue|white|golden|snowy)$/.test(one))
  )
    sketch.walls = tone;
  else if (
    !tokens.some(token => lookUpSingularWord(words.personKindByWord, token)) &&
    !isStylePhrase(tokens) &&
    tokens.every(token => isKnownWord(token) || isIgnorableWord(token))
  )
    Object.assign(sketch, { accent: tone, ...(tokens.some(one => words.placeByWord.has(one)) && { walls: tone }) });
}
