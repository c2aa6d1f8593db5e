/*
 * Answers yes or no to questions about a member of the company: whether it is a thing, can be
 * ridden, is worn, is large. Small builders make the tests, from what a noun descends from, from
 * lists of words, or from several tests of which one is enough; others read the member's kind,
 * size, life or number directly. The tests are gathered in one table, and the names of the sorts
 * are taken from its keys. Sorts overlap freely, so a yes to one says nothing against another.
 */
import { knowing } from '../../../kit/knowing';
import { table } from '../../../kit/table';
import { kindsOf } from '../../../models/language/ancestry';
import { canOpen } from '../takes/opening';
import type { Member } from './cast';
import { isIndoors } from './places';

/** What somebody or something is, as far as it changes what is done to them: whoever opens a book does it otherwise than a door. */

const kinds = knowing(2000, noun => new Set(kindsOf(noun)));
/**
 * Goes by the noun's ancestry, so words that nobody listed are found too. One of the given kinds
 * is enough. Only the noun is looked up here, not the member's name.
 */
const isKind =
  (...all: string[]) =>
  ({ named }: Member) =>
    all.some(one => kinds(named.noun).has(one));
/**
 * Tries the noun as well as the name, and either may fit. The patterns must stay without the g
 * flag: with it, test() remembers where it stopped, and the same word could get another answer the
 * next time. They have no i flag, so capitals don't match.
 */
const isNamed =
  (words: RegExp) =>
  ({ named, name }: Member) =>
    words.test(named.noun) || words.test(name);
/**
 * Asks the tests in turn and stops at the first yes. It is mostly used where ancestry alone would
 * miss words: those are then listed by name beside it.
 */
const either =
  (...tests: ((one: Member) => boolean)[]) =>
  (one: Member) =>
    tests.some(test => test(one));

/** So large is what fits into a hand, in grown people. */
const HAND = 0.55;
/** They cover a window, a floor or a lap, and nobody. */
const HANGING = /^(?:curtain|drape|blind|rug|carpet|napkin|serviette|tablecloth|lid)s?$/;
/**
 * Too wide by itself, as a covering can also lie on a floor: the sort "worn" takes out the HANGING
 * words before it asks this.
 */
const WORN = isKind('clothing', 'headdress', 'footwear', 'jewelry', 'garment', 'covering');
/**
 * Something of the kind "thing" that is alive doesn't count here; it answers to "alive" instead.
 * Both "small" and "large" build on this.
 */
const isThing = (one: Member) => !one.isAlive && one.named.kind === 'thing';

/**
 * One member can be of many sorts: a dragon is a mount, winged, a flyer and a dragon at once.
 * Whoever needs a narrower answer has to combine them, as riddenBy does when it asks for a mount
 * that is no seat.
 */
export const SORTS = table({
  any: () => true,
  // The kind alone decides for people and animals; whether they are alive isn't asked.
  person: ({ named }: Member) => named.kind === 'person',
  animal: ({ named }: Member) => named.kind === 'animal',
  // Parts are left out even if they are alive: a living hand is somebody's, and belongs to "body".
  alive: ({ isAlive, named }: Member) => isAlive && named.kind !== 'part',
  thing: isThing,
  // The ids point into the cast, so somebody without any has no figure there.
  drawn: ({ ids }: Member) => ids.length > 0,
  // Together with "large" this splits the things at HAND: a height of 0.54 is small, 0.55 is
  // already large. People, animals and living things are neither.
  small: (one: Member) => isThing(one) && one.high < HAND,
  large: (one: Member) => isThing(one) && one.high >= HAND,
  place: ({ named }: Member) => named.kind === 'place',
  /** One is inside there. */
  room: ({ named }: Member) => named.kind === 'place' && isIndoors(named.name),
  // Wider than "body", which also wants the part to be alive: the part of a lifeless thing is only
  // found here.
  part: ({ named }: Member) => named.kind === 'part',
  /** A shoulder, an ear: somebody's. */
  body: ({ named, isAlive }: Member) => named.kind === 'part' && isAlive,
  eyes: isNamed(/^(?:eye|eyes|lid|lids|eyelids)$/),
  hand: isNamed(/^(?:hand|hands|finger|fingers|palm|palms|fist|fists|fingertip|fingertips|paw|paws|arm|arms)$/),
  head: isNamed(/^(?:head|face|nose|cheek|hair|forehead|brow|chin|ear|mouth|lips)$/),
  // By kind only. The waves and storms under "wall" are found by their words instead, whatever
  // kind they have.
  weather: ({ named }: Member) => named.kind === 'weather',
  water: isNamed(/^(?:water|sea|ocean|lake|river|pond|pool|stream|waves?|puddles?|fjord|harbou?r)$/),
  light: either(
    isNamed(
      /^(?:lights?|lamps?|lanterns?|candles?|match(?:es)?|torch|streetlamp|neon|headlights?|spotlight|bulb|lampion|flame)$/,
    ),
    isKind('lamp', 'lighter'),
  ),
  fire: isNamed(/^(?:fire|campfire|flames?|fireplace|bonfire|stove|hearth)$/),
  openable: either(
    ({ name }: Member) => canOpen(name),
    isNamed(/^(?:door|doors|gate|gates|lid|book|letter|map|umbrella|passport|paper|chest|locker)$/),
  ),
  door: isNamed(/^(?:door|doors|gate|gates|wardrobe|locker|hatch|shutter)$/),
  window: isNamed(/^(?:window|windowpane|windowsill|porthole|glass)$/),
  glass: isNamed(/^(?:mirror|reflection)$/),
  vehicle: either(
    isKind('vehicle', 'craft'),
    isNamed(
      /^(?:carriage|train|ship|boat|bike|sled|sledge|bus|tram|car|taxi|van|truck|lorry|plane|airplane|helicopter|spaceship|motorbike|tractor)$/,
    ),
  ),
  mount: isNamed(
    /^(?:horse|pony|donkey|camel|dragon|unicorn|elephant|griffin|bike|bicycle|motorbike|motorcycle|scooter|broom|skateboard|surfboard|carpet|steed|mustang|foal)$/,
  ),
  boat: either(isKind('boat', 'ship'), isNamed(/ship$|boat$|^(?:canoe|galleon|longship)$/)),
  seat: either(isKind('seat'), isNamed(/^(?:bed|sofa|bench|throne|chair|stool|rock|log|wall|step|steps|porch)$/)),
  surface: isNamed(/^(?:table|desk|bar|counter|shelf|barrel|altar|windowsill|floor|ground|map|grave|tray)$/),
  food: isKind('food', 'nutriment', 'foodstuff', 'fruit', 'baked goods'),
  drink: either(isKind('beverage', 'liquid'), isNamed(/^(?:tea|coffee|soup|milk|wine|beer|potion|sauce|honey)$/)),
  vessel: either(isKind('vessel', 'container', 'drinking vessel'), isNamed(/^(?:cup|mug|glass|goblet|thermos|sip)$/)),
  music: either(isKind('musical instrument'), isNamed(/^(?:organ|drums?|horn)$/)),
  paper: either(
    isKind('document', 'writing', 'book', 'publication', 'correspondence', 'paper'),
    isNamed(/^(?:note|letter|map|book|diary|photograph|photo|telegram)$/),
  ),
  game: either(isKind('game', 'card game'), isNamed(/^(?:chess|cards|checkers|poker|monopoly|bingo|uno|dominoes)$/)),
  ball: isNamed(/ball$/),
  blade: isNamed(/^(?:sword|swords|knife|dagger|blade|katana|axe|cutlass|machete)$/),
  weapon: isKind('weapon'),
  worn: either(
    (one: Member) => !HANGING.test(one.named.noun) && WORN(one),
    isNamed(
      /^(?:hat|nightcap|gloves?|gauntlets?|belt|bracelet|headphones|mask|badge|ring|crown|helmet|glasses|spectacles|goggles|coat|shirt|hoodie|cloak|earring|armou?r|chainmail|cape|robe|gown|dress|uniform|tuxedo)$/,
    ),
  ),
  hat: isNamed(/^(?:hat|cap|helmet|crown|mask|tophat|hood|nightcap|tiara)$/),
  phone: isNamed(/^(?:phone|telephone|alarmclock|bell|radio)$/),
  built: isKind('building', 'structure', 'bridge'),
  plant: either(
    ({ named }: Member) => isKind('plant')({ named } as Member),
    isNamed(/^(?:flowers?|tree|grass|field)$/),
  ),
  spell: isNamed(/^(?:spell|magic|curse)$/),
  // A living part counts as well, unless the member's name is "person": a paw whose member is
  // named "fox" is a beast's, a person's hand isn't.
  beast: ({ named, name, isAlive }: Member) =>
    named.kind === 'animal' || (named.kind === 'part' && isAlive && name !== 'person'),
  winged: isNamed(
    /^(?:dragon|griffin|pegasus|phoenix|eagle|bird|owl|swan|goose|raven|crow|butterfly|dragonfly|bee|bat|broom|broomstick|carpet|flyingcarpet|wyvern)$/,
  ),
  rider: isNamed(/^(?:rider|cavalry|horseman|horsewoman|knight errant)$/),
  cyclist: isNamed(/^(?:cyclist|bicyclist)$/),
  biker: isNamed(/^(?:biker|motorcyclist)$/),
  // Three figures make a crowd, two don't, unless the count is "many": then it is one however few
  // are in the cast.
  crowd: ({ ids, named }: Member) => ids.length > 2 || named.count === 'many',
  player: isNamed(/^(?:player|footballer|striker|goalkeeper|team)$/),
  umbrella: isNamed(/^(?:umbrella|parasol)$/),
  plank: isNamed(/^(?:plank|planks|board|boards)$/),
  archer: isNamed(/^(?:archer|bowman|elf|huntress|ranger)$/),
  hair: isNamed(/^(?:hair|mane|beard|fur)$/),
  /** What grows on people, and is cut. */
  locks: isNamed(/^(?:hair|beard|braids?|ponytail|pigtails?|plaits?|fringe|bangs|curls?|locks?|moustache|mustache)$/),
  sun: isNamed(/^sun$/),
  moon: isNamed(/^moon$/),
  crack: isNamed(/^(?:cracks?|rift|fissure)$/),
  tear: isNamed(/^(?:tears?|blood)$/),
  /** Weather that comes over everybody. */
  wall: isNamed(/^(?:waves?|sandstorm|avalanche|tsunami|flood|tide|blizzard)$/),
  baby: isNamed(/^(?:baby|infant|newborn|toddler)$/),
  flyer: isNamed(
    /^(?:butterfly|bird|bee|eagle|owl|dove|goose|swan|crow|raven|stork|dragon|griffin|phoenix|seagull|firefly|dragonfly|pigeon|bat|sparrow)$/,
  ),
  /** Nobody steers these: they go where the air takes them. */
  loose: isNamed(/^(?:balloons?|lanterns?|paperlantern|kite|bubbles?|hotairballoon|airballoons?)$/),
  swimmer: isNamed(/^(?:whale|orca|dolphin|shark|fish|goldfish|salmon|narwhal|mermaid|seal|swordfish|carp|koi)$/),
  hero: isNamed(/^(?:sun|moon|star|cloud|raindrop|snowflake|rainbow)$/),
  book: isNamed(/book$|^(?:tome|diary|novel|atlas|pages?|map|letter|painting|drawing)$/),
  edge: isNamed(/^(?:bridge|cliff|pier|dock|edge|roof|rooftop|quay|ramp|overpass)$/),
  musician: isNamed(
    /^(?:violinist|fiddler|pianist|guitarist|cellist|drummer|trumpeter|flutist|flautist|harpist|saxophonist|accordionist|musician|busker|organist|band|orchestra)$/,
  ),
  bell: isNamed(/bell$/),
  // Looks at the name inside "named", not at the noun or at the member's own name as the word
  // lists do.
  unknown: ({ named }: Member) => named.name === 'something',
  kite: isNamed(/^kite$/),
  dragon: isNamed(/^(?:dragon|wyvern)$/),
  kraken: isNamed(/^(?:kraken|octopus|squid|octopuskraken)$/),
  whistle: isNamed(/^(?:whistle|horn|trumpet)$/),
  reflection: isNamed(/^(?:reflection|shadow)$/),
  /** Whoever looks on. */
  us: isNamed(/^(?:we|us|you|camera|viewer|lens|reader)$/),
  // Unlike "large", this asks nothing but the height, so people and animals can be huge too.
  // Exactly 1.6 isn't enough.
  huge: ({ high }: Member) => high > 1.6,
});
/**
 * Taken from the table, so a new entry there is a new sort here without a second list to keep in
 * step.
 */
export type Sort = keyof typeof SORTS;
/**
 * Tells whether a word is the name of a sort, not whether a member is of that sort. After a yes,
 * TypeScript lets the word be used as a key of SORTS.
 */
export const isSort = (name: string): name is Sort => name in SORTS;
