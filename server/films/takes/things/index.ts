import { isDrawn, type Thing, type ThingName } from '../../../../art/things/drawn';
import { tallOf } from '../../../../art/things/habits';
import { knowing } from '../../../../kit/knowing';
import { table } from '../../../../kit/table';
import { compounds } from '../../../../models/artist/nouns';
import { drawnAs } from '../../../../models/artist/reading';
import { isCreature } from '../../doers';
import { isProp, pieceOf, propFor } from '../../props';
import { flatFor, isFlatBeast } from './flats';
import { kinOf } from './kin';
import { KINDS, MEANT, NOTHING } from './meant';
import { isOwn, ownHigh } from './own';
import { COATS, qualified } from './qualities';

/**
 * A drawing for whatever a wish names: ours, one of those that only films have, a flat one from a package, or of what it is a kind
 * of, as a spaniel is a dog. Nothing, where none of them comes near: then one can say so.
 */
export function thingFor(name: string, qualities: readonly string[] = []): Found | undefined {
  const words = name
    .toLowerCase()
    .replace(/[_\s]+/g, ' ')
    .trim();
  // "A rocking chair" is one thing, though the chair may be said to rock.
  const joined = qualities.map(one => knownAs(`${one.toLowerCase()} ${words}`)).find(one => one !== undefined);
  const found = joined ?? drawingFor(words);
  if (!found) return undefined;
  // "White horse": whatever isn't needed to name it says how it looks.
  const said = words.endsWith(found.as) ? words.slice(0, -found.as.length).split(' ') : [];
  const { thing, high, least = 0, most = Infinity } = qualified(found.name, [...qualities, ...said]);
  const breed =
    thing.name === 'hound' &&
    BREEDS.find(([says]) => says.test(`${said.join(' ')} ${qualities.join(' ')} ${words}`))?.[1];
  if (breed) Object.assign(thing, { name: breed, ...(thing.colour === COATS.hound && { colour: undefined }) });
  const own = found.high * high * (YOUNG.test(words) ? 0.6 : 1);
  // A huge sword is still for a hand.
  const isHeld = own < 0.6 && !isBeastly(found.name) && !/flower|mushroom|egg|cake|gem|die|spider/.test(found.name);
  return { thing, high: Math.min(most, isHeld ? own : Math.max(least, own)), as: found.as };
}

const isBeastly = (name: string) => isCreature(name) || isFlatBeast(name);
/** Which dog somebody has. */
const BREEDS: readonly (readonly [RegExp, ThingName])[] = [
  [/\bcorgis?\b/i, 'corgi'],
  [/\b(?:dachshund|(?:sausage|wiener|weiner) dog|sausage|wiener)s?\b/i, 'dachshund'],
  [/\bbeagles?\b/i, 'beagle'],
];
const YOUNG = /\b(?:kitten|puppy|pup|cub|foal|calf|lamb|duckling|gosling|piglet|chick|owlet|hatchling)s?$/;

export interface Found {
  thing: Thing;
  /** In grown people. */
  high: number;
  /** By which word it is drawn: "dog" for a spaniel. */
  as: string;
}

interface Drawing {
  name: ThingName;
  high: number;
  as: string;
}

/** "Grocery bag" is a bag, and "pocket watch" a thing of its own. */
const drawingFor = knowing(4000, (words: string): Drawing | undefined => {
  if (NOTHING.has(words.slice(words.lastIndexOf(' ') + 1))) return undefined;
  const parts = words.split(' ');
  const said = [words, ...parts.slice(1).map((_, i) => parts.slice(i + 1).join(' '))];
  for (const one of said) {
    const found = knownAs(one);
    if (found) return found;
  }
  for (const one of said) {
    const kin = kinOf(one, word => knownAs(word) !== undefined || word in KINDS);
    const found = kin && (knownAs(kin) ?? knownAs(KINDS[kin]!));
    if (found) return { ...found, as: kin };
  }
  return undefined;
});

const oneWord = (words: string) =>
  compounds.reduce((text, [said, word]) => (said.test(text) ? text.replace(said, () => word) : text), words);

/** From one side, as all others are seen. */
const SIDEWAYS = table<Partial<Record<string, string>>>({ cat: 'tomcat', dog: 'hound' });

/** Only by its own name, or what is meant by that. */
const knownAs = knowing(4000, (given: string): Drawing | undefined => {
  const words = MEANT[given] ?? MEANT[given.replace(/s$/, '')] ?? given;
  const as = (name: string, high: number): Drawing => ({
    name: (SIDEWAYS[name] ?? name) as ThingName,
    high,
    as: given,
  });
  if (isOwn(words)) return as(words, ownHigh(words));
  if (isDrawn(words)) return as(words, tallOf(words));
  const piece = isProp(words) ? pieceOf(words, words) : undefined;
  if (piece) return as(words, piece.high);
  const prop = propFor(words);
  if (prop && !prop.isBackdrop) return as(prop.name, prop.high);
  // The package has the very thing, where ours is only something like it.
  const flat = flatFor(words) ?? flatFor(words.replace(/s$/, ''));
  const drawn = drawnAs(words) ?? drawnAs(oneWord(words).replaceAll(' ', ''));
  if (flat && drawn !== words) return as(flat.name, flat.high);
  return drawn && drawn !== 'person' ? as(drawn, isOwn(drawn) ? ownHigh(drawn) : tallOf(drawn)) : undefined;
});
