/*
 * Turns single words of a text description into drawing choices: colours, hair, clothes, moods,
 * people, places, weather, poses and sizes. The tables are written value first, as space-separated
 * word lists, and are turned round into word-to-value maps once, when the module loads. The maps
 * are independent, so one word can be a key in several: `sleeping` gives the pose `doze`, the
 * feeling `asleep` and the animal gait `sleep`. Which map to ask first, and how to combine the
 * answers, is left to the caller. The person presets combine the rows here with the imported
 * costumed and fantasy ones and with generated animal folk.
 */
import type { PoseName } from '../../art/bodies/body';
import type { BodyBuild } from '../../art/bodies/pose';
import type { AccessoryName, GarmentName } from '../../art/clothes/wear';
import { animalHeadKinds } from '../../art/creatures/animalHeadKinds';
import { type AnimalHeadName, isStoutAnimalHead } from '../../art/creatures/animalHeads';
import type { AnimalGait } from '../../art/creatures/kinds/anatomy';
import type { Feeling } from '../../art/heads/expressions';
import { headdresses, headdressNames } from '../../art/heads/headdresses';
import type { BeardName } from '../../art/heads/visage/beard';
import type { PlaceName } from '../../art/places/scenes/places';
import type { TimeOfDayName, WeatherName } from '../../art/places/scenes/sceneSky';
import { costumedPersonPresets } from './costumedPeople';
import { fantasyRacePresets, type PersonAppearancePreset } from './fantasyRaces';

/** `{ a: 'x y' }` means that the words "x" and "y" have the value `a`. */
export function createValueByWordMap<T extends string>(table: Partial<Record<T, string>>): ReadonlyMap<string, T> {
  // `Object.entries` types its keys as plain strings, so the cast restores `T`. It also drops the
  // `undefined` that `Partial` permits: a value left out of a table is simply skipped, but one
  // written out as `undefined` would throw at `split`.
  const entries = Object.entries(table) as [T, string][];
  // Words are cut at single spaces and stored as written, so lookups are exact: lower case
  // matters, a hyphenated word such as `worn-out` is one key, and a double space would add an
  // empty key. If a word occurs twice in one table, the later row wins, because the `Map`
  // constructor overwrites earlier pairs.
  return new Map(entries.flatMap(([value, words]) => words.split(' ').map(word => [word, value] as const)));
}

/**
 * The hex strings do double duty: they are the colours returned here and, for some of them, the
 * keys of `hairColourByGeneralColour`. Changing one of those shades here without changing it there
 * breaks the link silently, since both sides are plain strings to the compiler.
 */
export const colourByWord = createValueByWordMap({
  '#D8342E': 'red scarlet crimson ruby',
  '#8A1F34': 'maroon burgundy wine',
  '#F2842E': 'orange copper amber',
  '#F2C23A': 'yellow golden gold saffron',
  '#4AA852': 'green emerald',
  '#7AA63A': 'olive lime moss',
  '#2FA8A0': 'teal turquoise cyan',
  '#A8DCF8': 'iceblue',
  '#3A7AE0': 'blue azure sapphire cobalt',
  '#24386E': 'navy indigo',
  '#7A4AD0': 'purple violet',
  '#B89AF0': 'lavender lilac',
  '#F07AB0': 'pink rose magenta',
  '#8A5A34': 'brown chestnut bronze',
  '#E8D2A8': 'beige cream ivory',
  '#F4F2F8': 'white snowy',
  '#A4AABA': 'silver grey gray steel',
  '#1C1822': 'black ebony jet',
});

/**
 * Second step for a general colour word that describes hair. `red` gives `#D8342E` in
 * `colourByWord`, and that key gives `#B8402A` here, the same shade that `ginger` has in
 * `hairColourByWord`. A colour without a row, such as the blue `#3A7AE0`, yields `undefined` at
 * run time although the type says string, so callers need a fallback.
 */
export const hairColourByGeneralColour: Record<string, string> = {
  '#D8342E': '#B8402A',
  '#F2842E': '#C8602E',
  '#F2C23A': '#E8C266',
  '#8A5A34': '#6A4028',
  '#F4F2F8': '#D6D4E0',
};
/**
 * Words that name a hair colour by themselves, with no detour through a general colour. `fair` is
 * also a key of `skinColourByWord`, where it gives `#F6DCC8` and not `#E8C266`, so the caller has
 * to know whether hair or skin is being described.
 */
export const hairColourByWord = createValueByWordMap({
  '#E8C266': 'blonde blond fair',
  '#B8402A': 'redhead redheaded ginger auburn',
  '#5A3422': 'brunette',
  '#C9C4D6': 'greying',
});

/**
 * These names link the two word maps below to `hairNumbersByStyle`: a word gives a style, and the
 * style gives the candidate numbers. A new style needs a row in the number table, which the
 * compiler enforces, and a word in one of the maps, which it doesn't.
 */
type HairStyle =
  | 'long'
  | 'short'
  | 'curly'
  | 'afro'
  | 'wavy'
  | 'bald'
  | 'bun'
  | 'tail'
  | 'spiky'
  | 'bob'
  | 'fringe'
  | 'mohawk'
  | 'twin'
  | 'knot'
  | 'ropes';
/**
 * Each style offers one or more numbers, so a caller must pick from the list: `curls` leads to
 * `curly` and then to 5, 22 or 20. No list is empty and no number stands under two styles. The
 * presets in `someone` skip this step and put a number straight into `hair`, for instance 25 for
 * the monk, which is also listed under `bald`.
 */
export const hairNumbersByStyle: Record<HairStyle, readonly number[]> = {
  long: [15, 21, 16, 32],
  short: [1, 3, 7, 8, 43],
  curly: [5, 22, 20],
  afro: [24],
  wavy: [35, 29],
  bald: [25, 28],
  bun: [38, 14],
  tail: [31, 42],
  spiky: [4, 6],
  bob: [19, 23, 17],
  fringe: [40, 41],
  mohawk: [27],
  twin: [54],
  knot: [36],
  ropes: [55],
};
/**
 * Styles whose words mostly name the hair itself. Together with `hairstyleByAdjective` this covers
 * the fifteen styles, each in just one of the two maps. Braids and plaits are absent because
 * `accessoryNameByWord` handles them as the accessory `braids`.
 */
export const hairstyleByNoun = createValueByWordMap<HairStyle>({
  curly: 'curls curly',
  afro: 'afro',
  bald: 'bald shaven shaved',
  bun: 'bun buns updo',
  tail: 'ponytail',
  bob: 'bob',
  fringe: 'fringe bangs',
  mohawk: 'mohawk',
  twin: 'pigtails twintails',
  knot: 'topknot manbun',
  ropes: 'dreadlocks',
});
/**
 * Kept apart from the nouns because these words often describe other things too: `long`, `short`,
 * `loose` or `wild` may belong to a coat or an animal. A match here says little about hair unless
 * the caller has checked what the word refers to.
 */
export const hairstyleByAdjective = createValueByWordMap<HairStyle>({
  long: 'long flowing loose',
  short: 'short cropped neat',
  wavy: 'wavy wild windswept',
  spiky: 'spiky messy tousled',
});

/**
 * Several keys also occur in `colourByWord` with another result, because a colour word means
 * something else on skin: `white` is `#F6DCC8` here but `#F4F2F8` there, and `olive` is a tan here
 * but a green there. Use this map just for words already known to describe skin.
 */
export const skinColourByWord = createValueByWordMap({
  '#5E3A28': 'black dark african ebony',
  '#8A5A3C': 'brown',
  '#C98F64': 'tan tanned olive bronze',
  '#F6DCC8': 'fair light white freckled',
  '#ECE4F0': 'pale ashen',
  '#8FB86A': 'green',
  '#7AA8D8': 'blue',
  '#D8503E': 'red',
  '#B8BECC': 'grey gray silver',
});

/**
 * Many words fold into the nearest garment that can be drawn, so `shirt` and `pyjamas` both give
 * `jumper`. The garment's own name is not matched unless it is listed as a word: `bare` and
 * `space` are results here but not keys. `trench` is also a key of `placeByWord`, so context must
 * decide between coat and ditch.
 */
export const garmentByWord = createValueByWordMap<GarmentName>({
  coat: 'coat overcoat raincoat',
  trench: 'trenchcoat trench duster',
  cloak: 'caped cloak cape mantle poncho',
  armour: 'armour armor chainmail breastplate',
  robe: 'robe robes bathrobe kimono toga',
  suit: 'suit tuxedo tie blazer',
  waistcoat: 'waistcoat gilet',
  jumper: 'jumper sweater pullover shirt tshirt jersey pyjamas pajamas',
  uniform: 'uniform parka',
  jacket: 'jacket leather cardigan',
  dress: 'dress skirt sundress blouse nightdress',
  gown: 'gown ballgown bodice corset nightgown',
  tunic: 'tunic jerkin doublet',
  rags: 'rags ragged tattered threadbare homeless',
  space: 'spacesuit',
  dungarees: 'dungarees overalls',
  bare: 'shirtless topless barechested bare-chested',
  tights: 'leotard bodysuit spandex wetsuit',
  hoodie: 'hoodie',
  fur: 'fur furs pelt',
});

/**
 * Keys hold no spaces, so a phrase has to be joined before lookup: `jesterhat` gives `bells`,
 * while `hat` alone gives `brimmed`. Names and words can cross over: the word `kerchief` gives
 * `headscarf`, and the accessory `kerchief` is reached through `neckerchief`. No word here leads
 * to `nurse` or `glassHelmet`; presets put those on directly.
 */
export const accessoryNameByWord = createValueByWordMap<AccessoryName>({
  tiara: 'tiara diadem coronet circlet',
  nemes: 'nemes',
  keffiyeh: 'keffiyeh',
  warbonnet: 'warbonnet headdress',
  bells: 'jesterhat',
  mitre: 'mitre miter',
  horncap: 'hornedhelmet',
  kabuto: 'kabuto',
  laurel: 'laurel laurels',
  leaves: 'leafcrown',
  fez: 'fez',
  sombrero: 'sombrero',
  ricehat: 'ricehat',
  bearskin: 'bearskin',
  mortarboard: 'mortarboard',
  beak: 'plaguemask',
  catears: 'catears',
  bunnyears: 'bunnyears',
  headband: 'headband',
  tricorn: 'tricorn tricorne bicorne',
  furhat: 'ushanka furhat papakha',
  star: 'starbadge',
  cross: 'rosary crucifix',
  stethoscope: 'stethoscope',
  sailor: 'sailorcollar',
  ruff: 'ruff',
  sash: 'sash',
  shawl: 'shawl',
  medals: 'medals',
  tutu: 'tutu',
  kilt: 'kilt',
  kerchief: 'neckerchief',
  studs: 'studs studded spikes spiked',
  hood: 'hood hooded',
  headscarf: 'hijab headscarf kerchief babushka',
  turban: 'turban headwrap',
  horns: 'horns horned antlers',
  goggles: 'goggles',
  crown: 'crown crowned',
  cap: 'cap',
  brimmed: 'hat cowboyhat',
  beanie: 'beanie beret nightcap',
  cook: 'toque',
  tophat: 'tophat',
  apron: 'apron',
  braids: 'braided braid braids plait plaits',
  pointedHat: 'pointedhat',
  ears: 'ears eared pointed',
  halo: 'halo',
  scarf: 'scarf',
  headphones: 'headphones headset',
  flower: 'hairflower',
  mask: 'mask masked',
  helmet: 'helmet helm hardhat',
  visor: 'visor greathelm',
  galea: 'galea',
  feather: 'feathered',
  collar: 'highcollar',
  eyepatch: 'eyepatch eyepatches',
  scar: 'scar scarred',
  bandage: 'bandage bandaged bandages wounded injured',
  wings: 'wing wings winged',
  veil: 'veil veiled',
  tattoo: 'tattoo tattoos tattooed',
});

/**
 * Collects the accessories that count as hats, from a fixed list plus the headdresses flagged
 * `isHat`. A headdress gets in through its own flag, but any other new hat must be added to the
 * string by hand. The cast means a misspelt name there compiles and just never matches. Names
 * found in both sources do no harm in a set.
 */
export const hatNames = new Set<AccessoryName>([
  ...('hood headscarf crown laurel leaves tiara cap brimmed beanie tophat pointedHat tricorn helmet cook nurse visor galea turban'.split(
    ' ',
  ) as AccessoryName[]),
  ...headdressNames.filter(name => headdresses[name].isHat),
]);

/**
 * No type argument is given, so the mood names are inferred from the table and are not checked
 * against a declared type; a renamed mood has to be kept in step with its users by hand. Many
 * words recur in `feelingByWord`, often with a different answer: `cheerful` is `smile` here and
 * `grin` there.
 */
export const moodByWord = createValueByWordMap({
  smile: 'smile smiling happy cheerful kind friendly warm gentle',
  laugh: 'laugh laughing joyful delighted grinning grin',
  smirk: 'smirk smirking sly mischievous confident cocky cunning',
  calm: 'calm serene peaceful relaxed',
  thinking: 'thinking thoughtful pensive curious dreaming',
  surprise: 'surprise surprised astonished shocked amazed',
  worry: 'worry worried afraid scared frightened anxious nervous',
  anger: 'anger angry furious fierce stern grim serious scowling',
  sorrow: 'sorrow sad crying weeping tears melancholy lonely',
  wink: 'wink winking playful',
});

/**
 * A finer scale than `moodByWord`, checked against `Feeling`. It separates states that the moods
 * merge: `afraid` is `fear` here but `worry` there. Neither map contains the other, since `grim`
 * and `gentle` are known just to the moods and `tired` and `bored` just to the feelings, so a
 * caller that wants the widest coverage has to ask both. `cross` means angry here, while `cross`
 * as an accessory comes from `rosary`.
 */
export const feelingByWord = createValueByWordMap<Feeling>({
  tired: 'tired exhausted weary sleepy sleepless drowsy worn-out',
  fear: 'afraid scared frightened terrified horrified panicking panicked fearful screaming',
  worry: 'nervous worried anxious embarrassed awkward unsure guilty shy bashful timid',
  crying: 'crying weeping tears sobbing tearful',
  bored: 'bored unimpressed sulking sulky annoyed',
  proud: 'proud proudly content satisfied pleased',
  grin: 'grinning grin excited excitedly enthusiastic cheerful cheering drunk tipsy',
  smirk: 'arrogant smug haughty greedy devious sneaky cheating evil creepy scary sinister menacing wicked',
  anger: 'grumpy cross mad angry furious serious stern jealous envious bitter resentful hateful',
  surprise: 'surprised astonished shocked amazed startled stunned',
  laugh: 'laughing laughs giggling laugh',
  gum: 'gumming',
  asleep: 'sleeping asleep napping unconscious eyesshut',
  sing: 'singing sings yawning yawns',
  shout: 'shouting yelling roaring arguing quarrelling quarreling',
  thinking: 'thinking thoughtful pensive curious confused puzzled',
});

/**
 * Gives beard names, whereas presets carry a number in `beard`, such as 1 for the wizard, so the
 * two can't be swapped for one another. `beard` and `bearded` also count as signs of a person in
 * `anybodyWords`.
 */
export const beardByWord = createValueByWordMap<BeardName>({
  full: 'beard bearded whiskers',
  moustache: 'moustache mustache moustached',
  handlebar: 'handlebar',
  goatee: 'goatee',
  stubble: 'stubble unshaven stubbly',
});

/**
 * A plain yes-or-no test for age, separate from the body shape chosen by `bodyBuildByWord`. The
 * two lists overlap without being equal: `ancient` and `wrinkled` are here but give no build,
 * while `stooped` gives the build `old` but is not an age word here.
 */
export const oldAgeWords = new Set(
  'old elderly ancient aged grandmother grandfather grandma grandpa wrinkled'.split(' '),
);

/**
 * Each row pairs a list of words with the preset they share. An empty preset is still useful:
 * `person` is then recognised, with nothing prescribed about looks, which differs from an unknown
 * word giving `undefined`. Likewise a missing `she` leaves the matter open, while `she: false`
 * settles it. All words of a row end up with the same object, so copy a preset before changing it,
 * or `mage` would change along with `wizard`.
 */
const someone: [string, PersonAppearancePreset][] = [
  [
    'woman women lady ladies wife stepmother stepsister godmother mother mum mom aunt niece girlfriend queenly female maiden sister lass actress',
    { she: true, hair: 15 },
  ],
  [
    'man men gentleman husband stepfather stepbrother godfather father dad uncle nephew boyfriend lord male guy brother lad',
    { she: false },
  ],
  ['girl daughter granddaughter', { she: true, dress: 'jumper', hair: 21, build: 'child' }],
  ['boy son grandson schoolboy', { she: false, dress: 'hoodie', build: 'child' }],
  ['person people someone somebody human adult teen', {}],
  ['passenger emigrant refugee nomad goalkeeper guest visitor prisoner sculptor beekeeper', { dress: 'jumper' }],
  ['beggar tramp orphan castaway urchin vagabond hobo', { dress: 'rags', colour: '#7A6A54', trim: '#A08A68' }],
  ['widow', { she: true, dress: 'gown', colour: '#1C1822', trim: '#5A5466' }],
  ['widower', { she: false, dress: 'suit', colour: '#1C1822', trim: '#5A5466' }],
  ['villager peasant shepherd pilgrim scribe servant', { dress: 'tunic', colour: '#7A6448', trim: '#D8C8A4' }],
  ['shepherdess', { she: true, dress: 'gown', colour: '#6A8AA8', trim: '#F2E6D0' }],
  ['hermit', { dress: 'robe', colour: '#6A5A48', trim: '#A89878' }],
  ['villain', { dress: 'trench', colour: '#2A2430', trim: '#8A2436' }],
  [
    'squire page herald mate partner sidekick accomplice companion scavenger adventurer traveller traveler stranger friend grandchild grandkid grandchildren child kid youth children couple twin toddler teenager bully',
    {},
  ],
  ['grandmother grandma', { she: true, glasses: 1, dress: 'jumper' }],
  ['grandfather grandpa', { she: false, glasses: 1, beard: 2, dress: 'jumper' }],
  ['knight paladin', { isHe: true, dress: 'armour', colour: '#5A6478', trim: '#B8C2D4' }],
  ['warrior mercenary swordsman swordswoman', { dress: 'armour', colour: '#5A6478', trim: '#B8C2D4' }],
  ['barbarian', { dress: 'bare', colour: '#6A4A30', trim: '#C89A4A' }],
  [
    'mermaid siren',
    {
      she: true,
      hair: 15,
      hairColour: '#2FA8A0',
      dress: 'bare',
      colour: '#2E8A7E',
      trim: '#F2C765',
      wear: ['flower'],
      fin: '#2FA8A0',
    },
  ],
  ['merman triton', { she: false, dress: 'bare', colour: '#2E8A7E', trim: '#F2C765', fin: '#2FA8A0' }],
  ['hero', { she: false, dress: 'armour', colour: '#3A5A9E', trim: '#F2C23A' }],
  ['heroine', { she: true, dress: 'armour' }],
  [
    'necromancer cultist executioner undertaker gravedigger',
    { dress: 'robe', colour: '#23202E', trim: '#5AD8A0', wear: ['hood'] },
  ],
  ['centaur', { she: false, hair: 15, hairColour: '#7A4E30', dress: 'jumper', colour: '#9A6A42', isCentaur: true }],
  [
    'minotaur',
    {
      she: false,
      beast: 'bull',
      build: 'strong',
      size: 1.2,
      skin: '#6A4430',
      hairColour: '#3A2418',
      dress: 'bare',
      colour: '#7A2A1E',
      trim: '#D8B45A',
      mouth: 'anger',
    },
  ],
  ['faun satyr', { she: false, beard: 2, dress: 'fur', colour: '#6A4A30', wear: ['horns', 'ears'] }],
  ['lich', { isBones: true, isClad: true, dress: 'robe', colour: '#23202E', trim: '#5AD8A0', wear: ['crown'] }],
  ['death reaper grimreaper', { isBones: true, isClad: true, dress: 'cloak', colour: '#1C1822', wear: ['hood'] }],
  [
    'musketeer swashbuckler',
    { she: false, dress: 'cloak', colour: '#2A4A9E', trim: '#F2C23A', beard: 2, wear: ['brimmed'] },
  ],
  [
    'bartender barkeeper innkeeper shopkeeper landlord',
    { dress: 'suit', colour: '#3A3040', trim: '#E8E4EC', wear: ['apron'] },
  ],
  ['burglar robber smuggler', { dress: 'hoodie', colour: '#23222C', wear: ['mask', 'beanie'] }],
  ['sculptress seamstress landlady', { she: true, dress: 'dress' }],
  ['heiress governess countess duchess baroness', { she: true, dress: 'gown', colour: '#3A5A6A', trim: '#E8D2A8' }],
  ['amazon valkyrie', { she: true, dress: 'armour', hair: 15, colour: '#8A5A34', trim: '#F2C765' }],
  [
    'witch sorceress enchantress',
    { she: true, dress: 'robe', colour: '#2E1F4E', trim: '#8A5AD0', wear: ['pointedHat'] },
  ],
  [
    'wizard mage sorcerer warlock druid',
    {
      she: false,
      dress: 'robe',
      beard: 1,
      hairColour: '#D8D6E2',
      colour: '#2A3A7E',
      trim: '#D9B45A',
      wear: ['pointedHat'],
    },
  ],
  ['shaman', { hairColour: '#1C1418', dress: 'fur', colour: '#7A4A2A', trim: '#D8C0A0', wear: ['braids'] }],
  [
    'lumberjack woodcutter',
    { she: false, dress: 'dungarees', colour: '#3A4A6A', trim: '#C8342E', beard: 2, wear: ['beanie'] },
  ],
  ['king emperor', { she: false, dress: 'fur', colour: '#7A1F34', trim: '#F2E6D0', wear: ['crown'] }],
  ['prince', { she: false, dress: 'cloak', colour: '#2F5AA8', trim: '#F2C765', wear: ['crown'] }],
  ['queen empress', { she: true, dress: 'gown', colour: '#5A2A7E', trim: '#F2C765', wear: ['crown'] }],
  ['sailor fisherman seaman', { dress: 'jumper', colour: '#23304E', trim: '#F4F2F8', beard: 2, wear: ['beanie'] }],
  ['pirate captain', { dress: 'coat', colour: '#23304E', trim: '#C83A2E', beard: 2, wear: ['tricorn'] }],
  ['soldier guard sniper sergeant', { dress: 'uniform', colour: '#2E4A3A', trim: '#D9B45A', wear: ['cap'] }],
  ['scientist professor librarian scholar', { glasses: 3, dress: 'coat', colour: '#E8ECF4', trim: '#5A8AB0' }],
  ['detective investigator', { isHe: true, dress: 'trench', colour: '#8A7050', trim: '#2A2430', wear: ['brimmed'] }],
  ['spy', { dress: 'trench', colour: '#8A7050', trim: '#2A2430', wear: ['brimmed'] }],
  ['bride', { she: true, dress: 'gown', colour: '#FBF8F4', trim: '#F2E2D0', wear: ['veil', 'flower'] }],
  ['groom waiter', { she: false, dress: 'suit', colour: '#23222C', trim: '#E8E4EC' }],
  ['nurse', { she: true, dress: 'dress', colour: '#F4F8FA', trim: '#5A9AC0', wear: ['nurse'] }],
  ['surgeon dentist', { dress: 'robe', colour: '#8AC8D0', trim: '#FFFFFF', wear: ['nurse'] }],
  ['firefighter fireman', { dress: 'uniform', colour: '#3A3440', trim: '#F2C23A', wear: ['helmet'] }],
  ['builder miner engineer', { dress: 'dungarees', colour: '#3A5A8A', trim: '#E0782E', wear: ['helmet'] }],
  ['mechanic plumber', { dress: 'dungarees', colour: '#3A5A8A', trim: '#D8DCE4', wear: ['cap'] }],
  ['farmer gardener', { dress: 'dungarees', colour: '#4A6A9A', trim: '#C8503E', wear: ['brimmed'] }],
  [
    'santa',
    { she: false, beard: 1, hairColour: '#F4F2F6', dress: 'fur', colour: '#C8242E', trim: '#FFFFFF', wear: ['cap'] },
  ],
  [
    'genie djinn',
    {
      she: false,
      skin: '#7AB8E0',
      hair: 25,
      beard: 2,
      hairColour: '#1C1418',
      dress: 'bare',
      colour: '#7A4AD0',
      trim: '#F2C23A',
      wisp: '#8AC4EC',
      earrings: 2,
    },
  ],
  [
    'alien extraterrestrial',
    { skin: '#8AD88A', hair: 25, hairColour: '#8AD88A', eyes: 9, dress: 'space', colour: '#9AA8C8', trim: '#8A5AD8' },
  ],
  [
    'fortuneteller oracle seer prophetess clairvoyant medium',
    {
      she: true,
      hair: 24,
      hairColour: '#1C1418',
      dress: 'robe',
      colour: '#6A2A6E',
      trim: '#F2C23A',
      wear: ['scarf'],
      earrings: 2,
    },
  ],
  [
    'cyborg',
    { skin: '#C8CEDA', iris: '#FF4A3A', dress: 'armour', colour: '#5A6478', trim: '#5AF0FF', wear: ['headphones'] },
  ],
  ['athlete footballer runner cyclist surfer skater swimmer', { dress: 'jumper', colour: '#E0503A', trim: '#FFFFFF' }],
  ['goddess', { she: true, hair: 15, dress: 'gown', colour: '#F4F0FA', trim: '#F2C765', wear: ['crown'], earrings: 2 }],
  ['god zeus poseidon odin', { she: false, beard: 1, hair: 15, dress: 'robe', colour: '#F4F0FA', trim: '#F2C765' }],
  [
    'nymph dryad',
    {
      she: true,
      hair: 15,
      hairColour: '#4A7A3A',
      dress: 'dress',
      colour: '#5AA05A',
      trim: '#E8D27A',
      wear: ['flower', 'ears'],
    },
  ],
  ['skeleton', { isBones: true }],
  [
    'robot android automaton',
    { machine: true, skin: '#8A9AB0', hairColour: '#4A566A', trim: '#5AF0FF', dress: 'armour', colour: '#9AA8BC' },
  ],
  ['thief rogue', { dress: 'cloak', colour: '#1F222E', trim: '#8A2436', wear: ['hood'] }],
  ['ninja assassin bandit', { dress: 'cloak', colour: '#1F222E', trim: '#8A2436', wear: ['hood', 'mask'] }],
  ['diver scubadiver', { dress: 'space', colour: '#2E6A8A', trim: '#F2C23A', wear: ['glassHelmet'] }],
  ['astronaut cosmonaut', { dress: 'space', colour: '#E2E8F0', trim: '#F2842E', wear: ['glassHelmet'] }],
  ['pilot', { dress: 'uniform', colour: '#E2E8F0', trim: '#F2842E', wear: ['cap'] }],
  ['ranger hunter huntress archer scout', { dress: 'cloak', colour: '#3A5A3A', trim: '#8A6A3A', wear: ['hood'] }],
  ['monk friar', { she: false, hair: 25, dress: 'robe', colour: '#7A4A2A', trim: '#E8C27A' }],
  [
    'master sensei mentor rabbi imam priestess cleric healer apothecary prophet herbalist saint',
    { dress: 'robe', colour: '#7A4A2A', trim: '#E8C27A' },
  ],
  ['singer dancer diva', { she: true, dress: 'gown', colour: '#A81F3E', trim: '#F2C765', earrings: 2 }],
  ['musician', { dress: 'suit', colour: '#2A2A4A', trim: '#F07AB0' }],
  ['dj gamer streamer hacker', { dress: 'hoodie', colour: '#2A2A4A', trim: '#F07AB0', wear: ['headphones'] }],
  [
    'comrade ally enemy foe opponent rival crewmate student teacher barista carpenter hairdresser barber butcher tailor potter reporter judge mayor secretary cashier postman mailman janitor cleaner drummer rapper magician juggler nanny wrestler coach neighbour neighbor cousin model tourist customer patient client suspect victim witness recruit rookie cadet inmate convict headmaster headmistress principal playwright author composer astronomer mason grocer midwife hostess bouncer pickpocket cobbler jeweler jeweller immigrant referee vet trapper farmhand bridesmaid triplets preteen',
    { dress: 'jumper' },
  ],
  ['chef cook baker', { dress: 'jumper', colour: '#7A9AB8', trim: '#F4F0E8', wear: ['cook', 'apron'] }],
  ['family families lovers parents siblings artist', {}],
  ['gangster mobster mafioso', { dress: 'suit', colour: '#23222C', trim: '#A83A4A', wear: ['brimmed'] }],
  [
    'hipster programmer rockstar emo jock trucker rebel influencer celebrity billionaire roommate colleague explorer hiker camper skier backpacker nerd jogger driver buddy bestie fan employee worker assistant apprentice classmate',
    { dress: 'hoodie' },
  ],
  [
    'businessman businesswoman lawyer banker ceo accountant bodyguard actor poet butler porter concierge doorman boss agent',
    { dress: 'suit', colour: '#2A2E3E', trim: '#A83A4A' },
  ],
  [
    'advisor adviser counsellor counselor courtier chancellor merchant bard minstrel heir noble',
    { dress: 'suit', colour: '#5A2A4A', trim: '#D9B45A' },
  ],
  [
    'diplomat official politician executive administrator capitalist negotiator',
    { dress: 'suit', colour: '#23304E', trim: '#A83A4A', wear: ['sash'] },
  ],
  ['sovereign monarch ruler', { dress: 'fur', colour: '#7A1F34', trim: '#F2E6D0', wear: ['crown'] }],
  ['serviceman', { dress: 'uniform', colour: '#2E4A3A', trim: '#D9B45A', wear: ['cap'] }],
  ['workman labourer laborer craftsman', { dress: 'dungarees', colour: '#3A4A6A', trim: '#C8A45A', wear: ['cap'] }],
  ['clergyman', { she: false, dress: 'robe', colour: '#1C1822', trim: '#F4F2F8', wear: ['cross'] }],
  ['performer entertainer', { dress: 'waistcoat', colour: '#8A2A4E', trim: '#F2C23A' }],
  ['nobleman baron count duke', { she: false, dress: 'suit', colour: '#5A2A4A', trim: '#D9B45A' }],
];
/**
 * Builds one preset per entry of `animalHeadKinds`, so a new head kind gets its folk word without
 * an edit here: a key `bull` would give the word `bullfolk`. The coat colour serves for both skin
 * and hair, so that head and body match. Stout heads also get the `dwarf` build at size 1.2; for
 * the others the condition is `false`, and spreading `false` adds nothing. The casts are needed
 * because `Object.entries` widens the keys to strings.
 */
const folk = Object.entries(animalHeadKinds).map(([beast, { coat }]): [string, PersonAppearancePreset] => [
  `${beast}folk`,
  {
    beast: beast as AnimalHeadName,
    skin: coat,
    hairColour: coat,
    lashes: false,
    ...(isStoutAnimalHead(beast as AnimalHeadName) && { build: 'dwarf', size: 1.2 }),
  },
]);
/**
 * The order of the four sources is the order of precedence, lowest first: for a word in two of
 * them the later preset replaces the earlier one entirely, with no merging of fields. Moving
 * `someone` to the end would let its general rows override the costumed, fantasy and folk ones.
 * The rows are pairs of words and preset, not an object keyed by value, hence the separate
 * flattening here.
 */
export const personKindByWord: ReadonlyMap<string, PersonAppearancePreset> = new Map(
  [...someone, ...costumedPersonPresets, ...fantasyRacePresets, ...folk].flatMap(([words, kind]) =>
    words.split(' ').map(word => [word, kind] as const),
  ),
);

/**
 * Counts run from 2 to 10, and a word without an entry, `one` included, gives `undefined`. Vague
 * words get a small fixed number: `crowd` and `many` are 3, and `dozen` stops at 10. Bare plurals
 * count as 2, so `three women` holds two matches, 3 and 2, and the caller must let the real
 * numeral win.
 */
export const numbers: ReadonlyMap<string, number> = new Map(
  (
    [
      [
        2,
        'two couple both pair twins twin duel children kids women men ladies girls boys people lovers parents siblings',
      ],
      [3, 'three several group many family families crowd row'],
      [4, 'four'],
      [5, 'five'],
      [6, 'six'],
      [7, 'seven'],
      [8, 'eight'],
      [9, 'nine'],
      [10, 'ten dozen'],
    ] as const
  ).flatMap(([count, words]) => words.split(' ').map(word => [word, count] as const)),
);

/**
 * Words that suggest a person is meant without saying which kind. None of them has a row in
 * `someone`, so a match tells the caller to draw somebody but supplies no clothes or colours.
 */
const anybodyWords = new Set('portrait character face figure selfie avatar hair haired eyed beard bearded'.split(' '));

/**
 * Exceptions to the suffix test in `isOccupationName`: things, nationalities and first names that
 * end like a trade. `tractor` ends in `tor` after three letters and `german` ends in `man`, so
 * both would otherwise pass. The pattern is anchored at both ends and in lower case, so it blocks
 * just the exact word; a plural or a capitalised form is not covered by it.
 */
const NO_TRADE =
  /^(?:tractor|alligator|refrigerator|calculator|generator|elevator|escalator|radiator|reactor|projector|monitor|motor|equator|ventilator|accelerator|condor|meteor|skateboarder|typewriter|victorian|roman|norman|german|ottoman|human|italian|egyptian|brazilian|indian|persian|russian|christian|norwegian|australian|canadian|artist|venetian|parisian|asian|hawaiian|arabian|siberian|bavarian|mongolian|ukrainian|scandinavian|georgian|edwardian|caribbean|median|meridian|viktor|victor|hector|nestor|damian|adrian|julian|vivian|lillian|sebastian|brian|florian|killian|fabian|herman)$/;
/**
 * Guesses a trade from the end of the word, so trades without a preset are still recognised.
 * `\w{3}` demands three characters before the short endings: `doctor` passes as `doc` plus `tor`,
 * while `actor` has just two and fails. The test is tied to the end, so `firefighters` fails. Pass
 * one lower-case word at a time: in `red tractor` the exception list, which needs the whole
 * string, no longer applies. The optional space in `dog ?walker` is for that one joined phrase.
 */
export const isOccupationName = (word: string) =>
  !NO_TRADE.test(word) &&
  /(?:\w{3}tor|\w{3}ist|\w{3}ian|woman|man|smith|keeper|maker|rider|driver|writer|painter|player|fighter|hunter|boarder|climber|gardener|surfer|grapher|mancer|herder|catcher|cutter|sweeper|vendor|officer|dog ?walker|leader|swimmer|trainer|tamer|dealer|seller|teller|warden)$/.test(
    word,
  );

/**
 * `artist` needs its own check because `NO_TRADE` lists it, which makes `isOccupationName` return
 * false for it. This test doesn't consult `personKindByWord`: `king` and `pirate` give false here
 * although both have presets, so a caller has to check that map as well to catch those.
 */
export const isPersonWord = (word: string) => anybodyWords.has(word) || word === 'artist' || isOccupationName(word);

/**
 * Place names and words are separate vocabularies, and some pairs cross over. The word `shore`
 * gives `sea`, while the place `shore` comes from `lakeside`; `ruins` gives `brokenhall`, while
 * the place `ruins` comes from `graveyard`; `room` gives `livingroom`, while the place `room`
 * comes from `tavern`. Don't look up a place name as if it were a word. Joined keys such as
 * `castlebridge` need their phrase merged beforehand, and both `cafe` and `café` are listed
 * because accents are not folded.
 */
export const placeByWord = createValueByWordMap<PlaceName>({
  castle: 'castle fortress palace citadel kingdom battlements',
  city: 'city town skyline downtown metropolis urban paris london tokyo berlin york chicago vienna rome venice madrid barcelona lisbon prague moscow athens newyork sanfrancisco notredame amsterdam istanbul dublin munich milan florence havana',
  street: 'street sidewalk crosswalk pavement kerb curb gutter',
  alley: 'alley alleyway backstreet backalley',
  farmyard: 'farmyard barnyard',
  forest: 'forest woods wood trees grove woodland',
  jungle: 'jungle rainforest',
  mountains:
    'landscape scenery panorama vista mountain mountains peak peaks alps cliff valley highlands summit hills hill',
  sea: 'fjord fjords seas oceans sea ocean island coast shore wave waves bay coastal seaside',
  harbour: 'harbour harbor marina quay pier jetty docks seaport',
  rooftop: 'rooftop balcony terrace',
  forestpath: 'path footpath trail',
  sunkentown: 'sunkentown',
  workshop: 'workshop garage forge smithy atelier factory toolshed',
  dentistroom: 'dentistroom',
  windowsill: 'windowsill',
  icerink: 'icerink',
  beach: 'beach lagoon',
  waterfall: 'waterfall',
  lake: 'canal lake river pond stream',
  desert: 'egypt giza cairo desert dune dunes sand sahara oasis wasteland',
  canyon: 'canyon gorge ravine canyonbed',
  trench: 'trench trenches',
  savanna: 'savanna savannah safari africa serengeti',
  shore: 'lakeside riverside riverbank',
  snowfield: 'snowfield iceberg arctic antarctic antarctica tundra glacier northpole',
  road: 'crossroads crossroad road highway motorway racetrack street-race',
  clouds: 'sky skies heaven clouds',
  space: 'space galaxy nebula orbit cosmos universe planets',
  mars: 'mars martian',
  aurora: 'aurora',
  moonscape: 'lunar moonscape',
  wall: 'wall brickwall',
  station: 'station platform',
  shipdeck: 'shipdeck',
  shipbow: 'shipbow',
  mossbed: 'mossbed',
  shopfront: 'shopfront',
  market: 'spices market bazaar marketplace souk',
  wheatfield: 'wheatfield',
  lavenderfield: 'lavenderfield',
  fishingvillage: 'fishingvillage',
  elevator: 'elevator',
  barnroom: 'barnroom',
  bakery: 'bakery',
  cafefront: 'cafefront',
  den: 'gamingroom controlroom',
  tableabove: 'tableabove',
  gasstation: 'gasstation',
  fairground: 'festival fairground funfair carnival circusground',
  shop: 'shop store supermarket grocery pharmacy',
  room: 'saloon tavern inn bar pub',
  tabletop: 'tabletop countertop',
  kitchen: 'kitchen oven stove',
  bedroom: 'bedroom dormitory nursery',
  livingroom: 'room interior nook livingroom apartment parlour parlor',
  staircase: 'grandstaircase',
  hut: 'hutroom',
  tentroom: 'tentroom circus',
  lane: 'lane',
  underfoot: 'underfoot',
  skyislands: 'skyislands',
  coastroad: 'coastroad',
  terrace: 'cityterrace',
  labyrinth: 'labyrinth maze',
  castlebridge: 'castlebridge',
  lobby: 'lobby foyer',
  airport: 'airport airporthall',
  tombhall: 'tombhall',
  clockworks: 'clockworks',
  greatwall: 'greatwall',
  alienworld: 'alienworld',
  lanternstreet: 'lanternstreet',
  dwarfgate: 'dwarfgate',
  steamcity: 'steamcity',
  innfront: 'innfront',
  neonstreet: 'neonstreet cyberpunk',
  christmasmarket: 'christmasmarket',
  eruption: 'eruption',
  canaltown: 'canaltown',
  trainhall: 'trainhall',
  halt: 'trainhalt',
  riverbridge: 'riverbridge',
  storefront:
    'bookfront flowerfront cakefront toyfront potionfront dressfront clockfront thingfront coffeefront dinerfront breadfront hotelfront',
  fallencity: 'fallencity',
  desertcity: 'desertcity',
  futurecity: 'futurecity',
  elvencity: 'elvencity',
  sunkencity: 'sunkencity',
  cloudcity: 'cloudcity',
  burningvillage: 'burningvillage',
  dungeon: 'dungeon catacombs crypt',
  clifftop: 'clifftop',
  balcony: 'castlebalcony',
  chamber: 'castlechamber',
  stadium: 'stadium',
  arena: 'arena colosseum coliseum amphitheatre amphitheater',
  bridgedeck: 'bridgedeck',
  hilltop: 'hilltop',
  bamboo: 'bamboogrove',
  bathroom: 'bathroom shower',
  poolhall: 'poolhall natatorium',
  classroom: 'blackboard chalkboard classroom school university lecture',
  corridor: 'corridor hallway hotel motel',
  office: 'office cubicle',
  hospital: 'hospital clinic ward infirmary',
  laboratory: 'laboratory lab',
  prison: 'prison jail cell',
  cafe: 'cafe café diner bistro',
  restaurant: 'restaurant trattoria',
  gym: 'gym gymnasium',
  musicroom: 'musicroom',
  attic: 'attic loft',
  warehouse: 'warehouse hangar depot',
  starship: 'spacestation shipinside',
  frontier: 'frontier',
  basement: 'basement cellar',
  tunnel: 'tunnel sewer underpass',
  brokenhall: 'ruins ruin',
  library: 'library bookshelves archive bookshop bookstore study',
  temple: 'temple shrine pagoda japan japanese monastery dojo kyoto',
  village: 'village hamlet houses countryside',
  cave: 'cave cavern mine underground',
  meadow: 'meadow orchard vineyard heath steppe field fields grass spring park picnic prairie farm lawn backyard',
  underwater: 'underwater reef coral seabed abyss',
  disco: 'disco discotheque nightclub dancefloor',
  stage: 'stage theatre theater concert opera spotlight curtain',
  hall: 'churchroom throne hall court museum gallery',
  ballroom: 'ballroom',
  throneroom: 'throneroom',
  courtyard: 'courtyard bailey',
  overlook: 'overlook',
  garden: 'garden gardens rosegarden yard',
  surf: 'surfline',
  inferno: 'hell inferno underworld lava magma',
  moor: 'moor moorland swamp bog marsh fen',
  ruins: 'graveyard churchyard cemetery tomb battlefield',
  studio: 'studio backdrop gradient',
});

/**
 * Covers more than the clock: seasons, fire and bad weather also choose a time of day, because
 * they set the light. Many of these words occur in `weatherByWord` too and are meant to act twice:
 * `stormy` gives `grey` here and `rain` there, and `autumn` gives `dusk` here and `leaves` there.
 */
export const hours = createValueByWordMap<TimeOfDayName>({
  day: 'day noon daylight sunny midday afternoon bright summer',
  dawn: 'dawn morning sunrise daybreak',
  dusk: 'dusk sunset evening twilight sundown autumn fall fire burning',
  night: 'night midnight moon moons moonlit moonlight dark nocturnal starry stars neon',
  grey: 'storm stormy overcast cloudy gloomy gray thunder rainy fog foggy mist misty bleak noir',
});

/**
 * Independent of `hours`, so a word can set the weather and leave the time open: `snowy` gives
 * `snow` here and has no entry there. Some keys reach further maps as well: `gutter` brings rain
 * here and a `street` in `placeByWord`.
 */
export const weatherByWord = createValueByWordMap<WeatherName>({
  rain: 'rain rainy raining storm stormy drizzle gutter',
  snow: 'snowstorm snowfall snow snowy snowing winter blizzard frost icy ice frozen',
  embers: 'embers fire sparks burning flames battle ash volcano',
  petals: 'petals blossom blossoms sakura',
  leaves: 'leaves autumn fall',
  fireflies: 'fireflies magic magical enchanted fairy glowing',
  dust: 'dust dusty',
  fog: 'fog foggy mist misty haze',
});

/**
 * A setting to infer from the trade when the text names no place. It overlaps with
 * `homePlaceByRole`, sometimes with another answer: `king` gives `hall` here and `castle` there,
 * `blacksmith` gives `workshop` here and `village` there. The order in which a caller asks the two
 * maps therefore changes the scene.
 */
export const workplaceByOccupation = createValueByWordMap<PlaceName>({
  bakery: 'baker',
  kitchen: 'chef cook',
  classroom: 'teacher',
  hospital: 'doctor nurse surgeon',
  library: 'librarian',
  laboratory: 'scientist',
  cafe: 'barista waiter waitress',
  office: 'secretary',
  harbour: 'fisherman',
  sea: 'sailor pirate',
  space: 'astronaut cosmonaut',
  hall: 'king queen',
  stage: 'ballerina singer magician',
  gym: 'boxer gymnast',
  den: 'hacker gamer streamer programmer',
  workshop: 'blacksmith carpenter watchmaker clockmaker toymaker shoemaker cobbler mechanic locksmith potter sculptor',
  dentistroom: 'dentist',
  market: 'merchant vendor trader',
  prison: 'prisoner',
  shop: 'cashier',
});

/**
 * The counterpart of `workplaceByOccupation` for roles tied to a kind of world and not to a
 * workroom, such as `elf` in the `forest` or `samurai` at the `temple`. Plurals are not listed, so
 * a caller has to reduce `knights` to `knight` first.
 */
export const homePlaceByRole = createValueByWordMap<PlaceName>({
  castle: 'knight king queen prince princess paladin squire jester vampire dragonslayer gargoyle',
  forest: 'elf orc goblin troll ogre ranger druid witch wizard archer huntress hunter dwarf fairy barbarian warrior',
  village: 'viking peasant blacksmith bard minstrel monk nun priest cleric',
  temple: 'samurai ninja ronin geisha shogun',
  harbour: 'pirate sailor fisherman',
  desert: 'cowboy cowgirl gunslinger',
  meadow: 'farmer shepherd shepherdess gardener',
});

/**
 * The factors are object keys and so come back as strings: `tiny` gives `'0.4'`, which must be
 * converted to a number before doing sums, since `+` would join text. A word without an entry
 * gives `undefined`, not 1. Take care when adding a whole number such as `'2'`: JavaScript lists
 * integer-like keys ahead of the others, which would alter which row wins for a repeated word.
 */
export const sizeFactorByWord = createValueByWordMap<string>({
  '0.6': 'baby little small young mini',
  '0.4': 'tiny miniature',
  '2.6': 'colossal',
  '1.6': 'giant huge enormous gigantic massive',
});

/**
 * Poses for people. Inflected forms are written out because nothing here strips endings, so
 * `lifting` matches and `lifts` doesn't. Activities without a pose of their own borrow the closest
 * one: `surfing` uses `guard` and `fishing` uses `sit`. Some keys are also nouns elsewhere:
 * `waves` gives the greeting pose `wave` here but the `sea` in `placeByWord`.
 */
export const poseByVerb = createValueByWordMap<PoseName>({
  ride: 'riding rides ride driving cycling biking galloping',
  run: 'running runs run chasing racing jogging fleeing sprinting playing skipping skips runners joggers',
  walk: 'walking walks walk tiptoe tiptoes tiptoeing sneaking sneaks creeping creeps crossing crosses waddling waddles strolling hiking wandering marching skating',
  sit: 'sitting sits sit seated resting fishing camping',
  eat: 'eating eats drinking drinks sipping licking',
  dance: 'ropeskipping hurdling dancing dances dance jumping jumps leaping cheering ballet',
  guard: 'fighting fights fight battling duelling dueling boxing attacking surfing skateboarding',
  dive: 'lunging',
  point: 'pointing points',
  lift: 'lifting raising',
  reach: 'pushing feeding feeds offering throwing throws',
  hold: 'weighing selling serving writing knitting stirring stirs mixing brewing roasting',
  kneel: 'crouching crouched squatting kneeling kneels proposing proposes',
  up: 'celebrating celebrates',
  wave: 'waving waves greeting saluting',
  lean: 'leaning leans',
  ponder: 'pondering',
  folded: 'armscrossed',
  vow: 'fistshaking',
  akimbo: 'handsonhips',
  doze: 'sleeping asleep sleeps napping snoring',
  lotus: 'yoga meditating meditates',
  stand: 'fullbody',
});

/**
 * The animal counterpart of `poseByVerb`, with fewer results, so more verbs share one: flying,
 * swimming and fighting all become `run`. The same verb can part ways between the two maps:
 * `resting` makes a person `sit` and an animal `lie`, and `eating` gives `eat` for a person but
 * `graze` here. Decide which kind of figure is meant before choosing the map.
 */
export const animalGaitByWord = createValueByWordMap<AnimalGait>({
  run: 'fighting fights hurdling running runs run jumping jumps leaping leaps hopping hops bounding scurrying scurries dashing dashes sprinting sprints galloping gallops flying flies fly hunting chasing chases racing races soaring gliding circling playing floating hovering levitating swimming swims swim diving',
  walk: 'walking walks walk strolling strolls wandering wanders prowling prowls stalking trotting trots marching sneaking sneaks creeping creeps',
  sleep: 'sleepy sleeping sleeps sleep asleep napping dreaming curled',
  lie: 'lying lies resting relaxing laying',
  sit: 'sitting sits seated sit',
  howl: 'howling howls roaring roars barking barks',
  rear: 'rearing rears',
  graze: 'graze drinking drinks grazing grazes eating eats sniffing smelling licking munching nibbling',
});

/**
 * Sets the body shape, independently of `sizeFactorByWord`: `little` matches in both, giving the
 * build `child` and the factor `'0.6'`, so applying both shrinks the figure on two counts. Family
 * words recur in the presets as well: `grandmother` gets `old` here and her glasses and jumper
 * from `someone`. No word here gives `dwarf`, the build that the stout animal folk receive from
 * their preset.
 */
export const bodyBuildByWord = createValueByWordMap<BodyBuild>({
  child:
    'grandchild grandkid grandkids grandchildren child children kid kids boy boys toddler schoolboy grandson granddaughter little',
  old: 'old elderly grandmother grandfather grandma grandpa hunchbacked hunchback hunched stooped',
  stout: 'fat chubby stout plump round obese',
  thin: 'thin skinny lanky gaunt scrawny bony emaciated',
  slim: 'slender slim',
  strong: 'muscular strong burly broad',
});
