import { table } from '../../../kit/table';
import { kindsOf } from '../../../models/language/ancestry';
import { basesOf, usesOf } from '../../../models/language/wordClasses';
import { ANCIENT } from './era';
import { homeOf } from './homes';
import type { Maker } from './kit';
import { lands } from './land';
import { nowhere } from './nowhere';
import { rooms } from './rooms';
import type { Weather, Where } from './set';

/** Who draws a place: by its name, by what it is, by what else is told, and in the end by who is there. */
export function makerFor(where: Where): Maker {
  const { place = '', told, company, weather } = where;
  // A dancer in the rain is on no stage.
  const isRainedOn = weather !== undefined && weather !== 'wind' && place === 'street';
  const names = isRainedOn || isSeenFromOutside(where) ? outdoors : all;
  const own = headOf(place);
  const found =
    (place.includes(' ') ? names.get(place.toLowerCase()) : undefined) ??
    (told ? undefined : mentioned(company, names)) ??
    (told || !ANY.test(place) || (place === 'street' && WHEELS.test(company.join(' ')))
      ? undefined
      : atHome(company, names)) ??
    namedIn(spelledOut(own, told), names) ??
    namedIn(own, names) ??
    namedIn(place, names) ??
    byKind(own, names) ??
    (told === place ? undefined : toldOf(told, names)) ??
    atHome(company, names) ??
    openly(where);
  const first = found.names.split('|')[0]!;
  const those = [place, told, ...company].join(', ');
  // Where there is a ship, one sees both from above the water.
  if (first === 'sea' && AFLOAT.test(company.join(' '))) return found;
  return all.get(MOVED.find(([from, who]) => from === first && who.test(those))?.[2] ?? '') ?? found;
}

/** No bus leaves from a living room. */
const WHEELS = /\b(?:bus|car|taxi|truck|van|tram|motorbike|motorcycle|ambulance|limousine)\b/i;

const AFLOAT =
  /\b(?:(?!airship|spaceship|starship)\w*ship|(?:\w+)?boat|raft|galleon|ferry|canoe|kayak|yacht|surf|surfboard|wave)s?\b/i;

/** The same word is another place for some of those who are there. */
const MOVED: readonly (readonly [from: string, who: RegExp, to: string])[] = [
  ['sea', /\b(?:\w*fish|sharks?|octopus(?:es)?|squids?|mermaids?|merm[ae]n|divers?|submarines?)\b/i, 'under water'],
  ['swimming pool', ANCIENT, 'marble pool'],
  ['ruins', ANCIENT, 'forum'],
  ['rooftop', /\b(?:samurais?|ronins?|ninjas?|geishas?|temple|shrine)\b/i, 'temple'],
  ['rooftop', /\b(?:turbans?|carpets?|genies?|sultans?|desert)\b/i, 'desert city roof'],
];

/** Where it rains and snows, somebody is out of doors. */
const OUTSIDE: Readonly<Partial<Record<Weather, string>>> = {
  rain: 'street',
  snow: 'snowfield',
  storm: 'cliff',
  fog: 'victorian street',
  wind: 'meadow',
};

/** Nobody knows where: plain colour and light, which always look good, or wherever such weather is. */
const openly = ({ weather }: Where) => all.get((weather && OUTSIDE[weather]) ?? '') ?? nowhere;

type Names = ReadonlyMap<string, Maker>;
const namesOf = (makers: readonly Maker[]): Names =>
  new Map(makers.flatMap(maker => maker.names.split('|').map(name => [name, maker] as const)));

/** What is drawn from outside, and from inside too: one is in a house, unless it is said to be seen. */
const outdoors = namesOf(lands);
const all = new Map([...outdoors, ...namesOf(rooms)]);
for (const name of [
  'porch',
  'doorway',
  'manor',
  'manor house',
  'estate',
  'country estate',
  'villa',
  'monastery',
  'trench',
  'basketball court',
])
  all.set(name, outdoors.get(name)!);

const isSeenFromOutside = ({ place = '', told }: Where) => BEFORE.test(place) || AFAR.test(told);
const BEFORE = /^(?:street |place )?(?:before|outside|in front of) /;
const AFAR =
  /\b(?:(?:house|castle|church|cottage|cabin|hut|tower|barn|palace|temple)s? (?:[\w-]+ ){0,2}?(?:on (?:an?|the) (?:[\w-]+ )?(?:hill|cliff|mountain|island|horizon|rock)|in the (?:distance|fog|mist|woods|forest)|from outside)|(?:haunted|burning|gingerbread|abandoned old) (?:house|castle|mansion|church|cottage|palace)\b(?! [a-z]+(?:room|hall|chamber|kitchen|stairs)| (?:hall|stairs|kitchen|corridor|room|attic|cellar)))/i;

/** "The edge of a cliff" is a cliff, and "a castle by the sea" is a castle. */
function headOf(place: string): string {
  const [first = '', ...rest] = place
    .toLowerCase()
    .replace(BEFORE, '')
    .split(/ (?:of|in|on|at|above|by|near|with|under|over|behind|from) /);
  return rest.length && PARTS.test(first) ? headOf(rest.join(' of ')) : first;
}
const PARTS =
  /\b(?:edge|top|middle|side|front|inside|outside|cent(?:re|er)|back|end|foot|bottom|heart|corner|depths?|part|rest|outskirts|kind|piece|row|field|mouth|entrance|gates?|steps|grounds)$/;

const WORD = /[\p{L}\d'’-]+/gu;
const wordsIn = (text: string) => text.toLowerCase().match(WORD) ?? [];

/** A house that is told of as "an old haunted house" is a haunted one. */
function spelledOut(place: string, told: string) {
  const words = wordsIn(told).slice(0, MOST_WORDS);
  const last = wordsIn(place).at(-1);
  const at = last ? words.indexOf(last) : -1;
  return at > 0 ? words.slice(Math.max(0, at - 2), at + 1).join(' ') : '';
}

/** The last place that is named, by as many of its words as are known: "castle wall" is no castle. */
function namedIn(text: string, names: Names): Maker | undefined {
  const words = wordsIn(text).slice(-MOST_WORDS);
  for (let end = words.length; end > 0; end--)
    for (let start = Math.max(0, end - 3); start < end; start++) {
      const before = words.slice(start, end - 1);
      for (const last of nounsOf(words[end - 1]!)) {
        const maker = names.get([...before, last].join(' '));
        if (maker) return maker;
      }
    }
  return undefined;
}
const MOST_WORDS = 60;
/** "Corners" are corner, and no corn. */
const nounsOf = (word: string) => basesOf(word).flatMap(([base, classes]) => (classes.includes('noun') ? base : []));

const atHome = (company: readonly string[], names: Names) =>
  company.map(name => names.get(homeOf(name) ?? '')).find(Boolean);
/** What is guessed if nothing else is known. */
const ANY = /^(?:street|living room|room|meadow)$/;

const isVehicle = (name: string) =>
  [name, name.split(' ').at(-1)!].some(one => kindsOf(one.toLowerCase(), 3).includes('vehicle'));

/** Nobody has said where it is, and a place was guessed; but a saloon bar or the water are named as something else. */
const mentioned = (company: readonly string[], names: Names) =>
  company
    .filter(
      name =>
        /^(?:water|waves?|waters)$/i.test(name) ||
        (name.includes(' ') && names.has(name.toLowerCase())) ||
        (byKind(name, names) && !isVehicle(name)),
    )
    .map(name => namedIn(name, names))
    .find(Boolean);

/**
 * In a whole wish a place is where something is, or what a sentence begins with: "at the moon" and "a trench coat" are none, and
 * neither is a picture on the wall.
 */
function toldOf(text: string, names: Names): Maker | undefined {
  for (const [, before = '', phrase = '', next = ''] of text.slice(0, MOST_TOLD).toLowerCase().matchAll(SPOT)) {
    const { noun = 0, verb = 0 } = next ? usesOf(next) : {};
    if (noun > verb && noun > 2) continue;
    const last = phrase.split(' ').at(-1)!;
    if (VAGUE.test(last) || (/^(?:at|under|above|to)/.test(before) && SEEN.test(last))) continue;
    const maker = namedIn(phrase, names);
    if (maker) return maker;
  }
  return undefined;
}
const MOST_TOLD = 2000;
const SPOT =
  /\b(in|on|at|across|through|into|along|inside|near|onto|beside|under|outside|down|up|over|above|past|towards?) (?:(?:an?|the|his|her|their|my|our|this|that|some) )?((?:[\w-]+ ){0,3}?[\w-]+)(?=[,.;:!?]|$| (?:and|at|in|on|with|while|as|under|by|near|to|when|where|during|until|then|behind|before)\b| ([\w-]+))/g;
const SEEN = /^(?:moon|stars?|sky|sun|clouds?|sea|fire)$/;
/** These may be anywhere. */
const VAGUE =
  /^(?:space|way|passage|land|ground|field|point|line|area|wall|home|house|tree|air|wind|structure|rocks?|sail|ring|stage|class|bed|bath|bar|court|hold|tube|vault|flat|lift|wings)$/;

/** A bakery is a shop, and a lagoon is water: only what is above other places, and above nothing else. */
const KINDS: Readonly<Record<string, string>> = table({
  shop: 'shop',
  'mercantile establishment': 'shop',
  restaurant: 'restaurant',
  school: 'school',
  hospital: 'hospital',
  factory: 'factory',
  laboratory: 'laboratory',
  'place of worship': 'church',
  theater: 'theatre',
  prison: 'prison',
  room: 'hall',
  dwelling: 'house',
  house: 'house',
  building: 'street',
  street: 'street',
  road: 'road',
  municipality: 'city',
  city: 'city',
  village: 'village',
  forest: 'forest',
  stream: 'river',
  lake: 'lake',
  'body of water': 'sea',
  mountain: 'mountain',
  hill: 'hill',
  island: 'island',
  shore: 'beach',
  planet: 'planet',
  star: 'space',
  ship: 'ship',
  farm: 'farm',
  garden: 'garden',
  bridge: 'bridge',
  fortification: 'castle',
  tower: 'tower',
  cave: 'cave',
  'geological formation': 'mountain',
  country: 'city',
});
function byKind(place: string, names: Names): Maker | undefined {
  const words = wordsIn(place);
  for (let start = 0; start < words.length; start++)
    for (const noun of nounsOf(words.slice(start).join(' ')))
      for (const kind of kindsOf(noun)) {
        const known = KINDS[kind];
        if (known) return names.get(known) ?? all.get(known);
      }
  return undefined;
}
