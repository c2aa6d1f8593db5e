import { drawnAs } from '../../drawing/reading';
import { people, places } from '../../drawing/words';
import { table } from '../../kit/table';

/** Which words name somebody, a part of something, a land or a crowd. */

/** What nobody acts in: it belongs to the land and the weather, or is no thing at all. */
export const NATURE =
  /^(?:sky|air|ground|floor|water|sea|ocean|river|lake|pond|stream|waves?|tide|floods?|floodwater|avalanche|landslide|mudslide|rockslide|rockfall|lava|magma|earthquake|quake|earth|sand|snow|rain|storm|thunderstorm|blizzard|wind|fog|mist|smoke|steam|dust|clouds?|stars?|sun|sunset|sunrise|earthrise|sunlight|moonlight|night|day|dawn|dusk|morning|evening|midnight|noon|light|lights|dark|darkness|shadows?|background|foreground|distance|horizon|lightning|thunder|winter|summer|autumn|spring|leaves|space|camera|viewer|time|moment|world|weather|flames|fire|sparks|embers|petals|snowflakes|raindrops?|drops|wheat|grass|jungle|woods?|desert|mud|dirt|way|path|towpath|corner|bend|curve|ramp|slope|hillside|mountainside|trail|deck|smoke|ceiling|spells?|magic|curse|ash|ashes|explosion|surface|puddle|debris|shrapnel|splinter|shard|confetti|rubble|firefly|fireflie|flour|glitter|sugar|powder)s?$/;
export const BODY =
  /^(?:head|face|eyes?|hands?|arms?|fingers?|feet|foot|legs?|knees?|hair|mouth|lips|ears?|tail|wings?|back|shoulders?|neck|chest|heart|cheeks?|nose|tongue|beard|fur|horns?|claws?|paws?|teeth|fangs|jaws|voice|breath|lap|side|tears?|chin|forehead|eyebrows?|pockets?|sleeves?|ankles?|wrists?|elbows?|toes?|bell(?:y|ie)|thumbs?)$/;
export const WORN = /^(?:crown|tiara|hat|cap|hood|helmet|mask|tophat)$/;
/** One may be in it, or go through it. */
export const CANYON = /\b(?:canyon|chasm|gorge|ravine)$/;
/** What belongs to something larger. */
export const PARTS = table<Readonly<Record<string, RegExp>>>({
  lamp: /^(?:lighthouse|streetlamp|desklamp|lantern|paperlantern)$/,
  light: /^(?:lighthouse|streetlamp|desklamp|lantern|paperlantern|candle|torch|flashlight)$/,
  beam: /^(?:lighthouse|flashlight|ufo)$/,
  flame: /^(?:candle|campfire|torch|fireplace)$/,
  fire: /^(?:campfire|fireplace|candle|torch)$/,
  door: /^(?:(?!light)\w*house|cottage|castle|castletower|cabin|barn|church|car|taxi|van|bus|train|spaceship|ufo|wardrobe|fridge)$/,
  lid: /^(?:treasure|coffin|box|carton|cauldron)$/,
  chest: /^treasure$/,
  screen: /^(?:laptop|computer|television|phone)$/,
  window: /^(?:(?!light)\w*house|cottage|castle|castletower|car|train)$/,
  sails: /^(?:ship|longship|sailboat)$/,
  engine: /^(?:rocket|spaceship|airplane|car)$/,
  cage: /^cage$/,
  chimney: /^(?:train|\w*house|cottage|cabin|steamship|barn|castle)$/,
  funnel: /^(?:train|steamship)$/,
  smokestack: /^(?:train|steamship)$/,
});
/** What the stage itself is built as. */
export const STAGES =
  /^(?:bridge|viaduct|aqueduct|cliff|ledge|precipice|abyss|canyon|chasm|gorge|roof|rooftop|balcony|stairs|staircase|stairway)$/;
export const ANYBODY = /^(?:man|woman|boy|girl|guy|lady|kid|child|figure|person|hero|heroine|stranger|lad|youth)$/;
export const ANYTHING = /^(?:animal|creature|beast|monster|thing|machine|vehicle|ship|craft|bird|boat|car)$/;
export const COUNTS = table<Readonly<Record<string, number>>>({
  two: 2,
  three: 3,
  four: 4,
  five: 5,
  six: 6,
  seven: 6,
  eight: 6,
  nine: 6,
  ten: 6,
  some: 3,
  several: 4,
  many: 6,
  few: 3,
  hundreds: 7,
  thousands: 7,
  dozens: 7,
  countless: 7,
});
export const LARGE_GROUP = /^(?:crowd|army|swarm|horde|flock|herd|school|sea)\b/;
export const CROWD = /^(?:everybody|everyone|people|crowd|audience|guests|courtiers|villagers|crew|soldiers|guards)$/;
export const isPlural = (word: string) =>
  /(?:[^s]s|men|people|children|kids|wolves|mice|geese|police)$/.test(word) &&
  !/^(?:(?:sun|eye)?glasses|goggles|chess|binoculars|scissors|stairs|trousers|albatross|goddess|princess|lens|pants|fireworks|bus|octopus|cactus|walrus)$/.test(
    word,
  );
const ONE_OF = table<Readonly<Record<string, string>>>({
  people: 'person',
  children: 'child',
  wolves: 'wolf',
  mice: 'mouse',
  geese: 'goose',
  police: 'policeman',
  thieves: 'thief',
  elves: 'elf',
  dwarves: 'dwarf',
  knives: 'knife',
  leaves: 'leaf',
});
/** Somebody, something or somewhere. */
export const isKnown = (word: string) => drawnAs(word) !== undefined || people.has(word) || places.has(word);
export const singular = (word: string) =>
  word in ONE_OF
    ? ONE_OF[word]!
    : /.children$/.test(word)
      ? word.replace(/ren$/, '')
      : /men$/.test(word)
        ? word.replace(/men$/, 'man')
        : isPlural(word)
          ? ([word.replace(/s$/, ''), word.replace(/es$/, ''), word.replace(/ies$/, 'y'), word].find(isKnown) ??
            word.replace(/s$/, ''))
          : word;
