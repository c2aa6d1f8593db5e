import { table } from '../../kit/table';
import { kindsOf } from '../../language/ancestry';
import { basesOf } from '../../language/wordClasses';
import { kitFor, type Maker } from './kit';
import { lands } from './land';
import { nowhere } from './nowhere';
import { rooms } from './rooms';
import type { FilmSet, Where } from './set';

/** The place of a film. Whatever nobody has drawn goes by what it is, and without any place there are only colour and light. */
export function setFor(where: Where): FilmSet {
  const { names, hour, make } = makerFor(where);
  const found = { ...where, hour: where.hour ?? hour, place: where.place ?? names.split('|')[0] };
  return make(found, kitFor(found));
}

export const makers: readonly Maker[] = [...lands, ...rooms];

const named = new Map<string, Maker>();
for (const maker of makers) for (const name of maker.names.split('|')) named.set(name, maker);

export function makerFor(where: Where): Maker {
  const found = foundFor(where);
  const isBelow = found.names.startsWith('sea|') && where.company.some(one => DIVERS.test(one));
  return isBelow ? named.get('under water')! : found;
}
const DIVERS = /\b(?:\w*fish|sharks?|octopus(?:es)?|squids?|mermaids?|merm[ae]n|divers?|submarines?)\b/i;

function foundFor({ place = '', told, company }: Where): Maker {
  const own = headOf(place);
  return (
    namedIn(own) ??
    namedIn(place) ??
    byKind(own) ??
    namedIn(told) ??
    company.map(noun => named.get(HOMES[noun] ?? '')).find(Boolean) ??
    nowhere
  );
}

/** "The edge of a cliff" is a cliff, and "a castle by the sea" is a castle. */
function headOf(place: string): string {
  const [first = '', ...rest] = place
    .toLowerCase()
    .split(/ (?:of|in|on|at|above|by|near|with|under|over|behind|from) /);
  return rest.length && PARTS.test(first) ? headOf(rest.join(' of ')) : first;
}
const PARTS =
  /\b(?:edge|top|middle|side|front|inside|outside|cent(?:re|er)|back|end|foot|bottom|heart|corner|depths?|part|rest|outskirts|kind|piece|row|field|mouth|entrance|gates?|steps)$/;

const WORD = /[\p{L}\d'-]+/gu;

/** The last place that is named, by as many of its words as are known: "castle wall" is no castle. */
function namedIn(text: string): Maker | undefined {
  const words = text.toLowerCase().match(WORD)?.slice(-MOST_WORDS) ?? [];
  for (let end = words.length; end > 0; end--)
    for (let start = Math.max(0, end - 3); start < end; start++) {
      const before = words.slice(start, end - 1);
      for (const [last] of basesOf(words[end - 1]!)) {
        const maker = named.get([...before, last].join(' '));
        if (maker) return maker;
      }
    }
  return undefined;
}
const MOST_WORDS = 60;

/** A bakery is a shop, and a lagoon is water. */
const byKind = (place: string) => {
  const words = place.match(WORD) ?? [];
  for (let start = 0; start < words.length; start++)
    for (const [noun] of basesOf(words.slice(start).join(' ')))
      for (const kind of kindsOf(noun)) {
        const maker = named.get(kind);
        if (maker && !VAGUE.test(kind)) return maker;
      }
  return undefined;
};
/** Such words are above nearly everything. */
const VAGUE = /^(?:space|way|passage|land|ground|field|point|line|area)$/;

/** Where somebody is at home of whom nobody says where they are. */
const HOMES = table<Partial<Record<string, string>>>({
  pirate: 'deck',
  sailor: 'deck',
  captain: 'deck',
  astronaut: 'planet',
  alien: 'planet',
  cowboy: 'desert',
  camel: 'desert',
  knight: 'castle',
  dragon: 'castle',
  viking: 'coast',
  samurai: 'temple',
  monk: 'temple',
  farmer: 'farm',
  cow: 'farm',
  shepherd: 'meadow',
  sheep: 'meadow',
  deer: 'forest',
  fox: 'forest',
  bear: 'forest',
  wolf: 'forest',
  owl: 'forest',
  fairy: 'forest',
  elf: 'forest',
  penguin: 'ice',
  mermaid: 'under water',
  shark: 'under water',
  fish: 'under water',
  whale: 'sea',
  surfer: 'beach',
  lion: 'savannah',
  elephant: 'savannah',
  zebra: 'savannah',
  giraffe: 'savannah',
  monkey: 'jungle',
  tiger: 'jungle',
  zombie: 'graveyard',
  ghost: 'graveyard',
  vampire: 'castle',
  soldier: 'battlefield',
  car: 'road',
  lorry: 'road',
  truck: 'road',
  motorcycle: 'road',
  biker: 'road',
  train: 'railway',
  plane: 'clouds',
  pilot: 'clouds',
});
