/*
 * Holds what is known about things by name: size, usual position, typical places, and the points
 * where something can stand, hang, sit or be put in. Most of it is tables, and small functions add
 * a fallback for names that a table does not list. The tables depend on each other: a height also
 * decides whether a thing belongs on the ground or on a table, and that position decides its place
 * when no home is given. Points and surfaces are in the units of the thing's own drawing, while
 * heights are relative to a grown person.
 */
import type { PoseName } from '../bodies/body';
import type { BodyBuild } from '../bodies/pose';
import { animalDrawings } from '../creatures/kinds/animalDrawings';
import { apes } from '../creatures/kinds/apes';
import { birds } from '../creatures/kinds/birds';
import { buildings } from '../creatures/kinds/buildings';
import { glassCaseInteriors as cases } from '../creatures/kinds/glassCases';
import { furniture } from '../creatures/kinds/household';
import { insectsAndOtherAnimals } from '../creatures/kinds/insectsAndOtherAnimals';
import { clothingItems, type otherThings } from '../creatures/kinds/otherThings';
import { natureDrawings, trees } from '../creatures/kinds/plants';
import { seaAnimals } from '../creatures/kinds/seaAnimals';
import { aircraft, boats, landVehicles } from '../creatures/kinds/vehicles';
import type { Rectangle } from '../lib/path';
import type { PlaceName } from '../places/scenes/places';
import type { ThingName } from './drawings';

/**
 * Several thing names in one string, separated by single spaces.
 */
type Names = string;
/**
 * Turns rows of a value and its names into a map from name to value. A name in two rows keeps the
 * value of the later one. The cast hides spelling mistakes from the compiler, so a wrong name
 * simply is not found.
 */
const listed = <T>(rows: [T, Names][]) =>
  new Map(rows.flatMap(([value, names]) => names.split(' ').map(name => [name as ThingName, value] as const)));

/**
 * Factors beside the heights of things, where 1 is a grown person. The Record type makes the
 * compiler demand a value for each build.
 */
export const personHeightByBuild: Record<BodyBuild, number> = {
  slim: 1.02,
  thin: 1.04,
  strong: 1.05,
  stout: 0.96,
  old: 0.94,
  hulk: 1,
  dwarf: 0.76,
  small: 0.74,
  imp: 0.74,
  child: 0.7,
};

/** Heights relative to a grown person. Things that are not listed fit into a hand. */
const heights = listed<number>([
  [0.13, 'skateboard'],
  [0.3, 'flyingcarpet dartboard balance bagpipes candelabra tire beartrap'],
  [0.5, 'altar safe cradle dollhouse engine weathervane'],
  [0.62, 'doghouse pram speaker sundial'],
  [0.36, 'goldpot'],
  [1.22, 'opencoffin'],
  [1, 'armourstand'],
  [0.72, 'chimneystack'],
  [1.8, 'coatrack'],
  [1.5, 'flytrap'],
  [1.2, 'glasscoffin'],
  [0.16, 'marshmallow'],
  [0.9, 'pirateflag'],
  [0.62, 'rockinghorse weddingcake'],
  [1.9, 'stonebridge'],
  [1, 'magicmirror'],
  [0.95, 'haystack runestone sarcophagus stainedglass'],
  [1.4, 'guillotine totem gallows'],
  [2.6, 'obelisk'],
  [0.05, 'mouse bee ant ladybird'],
  [0.08, 'hamster chick'],
  [0.12, 'dove fish'],
  [0.05, 'comb'],
  [0.1, 'blanket frisbee breadtray spider snail butterfly dragonfly'],
  [0.2, 'scorpion sparrow robin bluebird frog crab starfish shell seahorse hummingbird hedgehog bat'],
  [
    0.3,
    'axolotl tawny fishbowl squirrel rabbit cat tomcat raven parrot duck mallard chicken turtle snake owl toucan seagull jellyfish lobster meerkat',
  ],
  [0.36, 'sled'],
  [0.42, 'ashheap chest lockedchest treasure'],
  [0.36, 'tallgrass stump'],
  [0.5, 'wheelbarrow stonewall cart skullpile'],
  [0.28, 'sack'],
  [0.7, 'blast'],
  [0.42, 'dog'],
  [0.2, 'lizard'],
  [0.28, 'baby'],
  [0.24, 'wanted firewood sign horseshoe wateringcan chessboard alarmclock suitcase backpack basket'],
  [
    0.36,
    'television otter beaver capybara crocodile rooster goose turkey eagle raccoon koala teddybear cage cauldron corgi dachshund',
  ],
  [
    0.5,
    'goldpile anvil radiator window spiderweb sloth trashcan barrel fox hound beagle penguin swan peacock octopus goat pig sheep monkey seal campfire desklamp drum ferret phoenix flag',
  ],
  [
    0.6,
    'dentistchair rockingchair wolf fawn heron stork flamingo lioness leopard snowleopard panther table desk bench chair armchair sofa bed bathtub rug fence scooter toilet rock accordion gramophone',
  ],
  [
    0.72,
    'wheelchair bush rosebush oven cello hockeystick lion tiger panda bicycle motorcycle donkey piano fireplace telescope tombstone guitar electricguitar harp dolphin robot canoe rowboat',
  ],
  [
    1,
    'easel machine vendingmachine marketstand griffin cerberus grandfatherclock mailbox fridge washer coffin scarecrow mummy skeleton deer moose bear polarbear gorilla cow bull zebra horse unicorn pegasus ostrich snowman car convertible sportscar taxi policecar door mirror bookshelf wardrobe wheel well torii shark',
  ],
  [
    1.3,
    'goalnet bonethrone busstop monster trafficlight curtain swing slide hammock cannon kangaroo ladder throne surfboard phonebox camel rhino hippo tent carriage van ambulance tractor tank igloo bonsaitree statue portal streetlamp helicopter ufo biplane',
  ],
  [
    1.7,
    'narrowboat brickwall graffitiwall spiralstairs carousel palm armytent archbridge ropebridge digger gateway pool stairs trex saguaro elephant giraffe truck firetruck bus tram train dragon hydra christmastree appletree blossomtree mech fountain sailboat airballoon rocket spaceship submarine whale octopuskraken fir oak autumntree baretree willow',
  ],
  [
    2.3,
    'sphinx columngate colosseum ziggurat skyisland burrow dome store dinosaur modernhouse greenhouse viaduct house cottage cabin barn ship longship steamship airship airplane island windmill church',
  ],
  [
    3,
    'castletower stonespire liberty onionchurch pagoda twintowers marbletomb needletower tornado stonehenge cargoship clocktower cathedral mosque factory wizardtower isle orbitalstation treehouse rollercoaster parthenon mansion castle temple lighthouse skyscraper pyramid irontower bridge ferriswheel volcano mountain',
  ],
]);
/**
 * Always gives a number, so it cannot tell a listed 0.2, such as scorpion, from the fallback.
 */
export const thingHeight = (name: ThingName) => heights.get(name) ?? 0.2;
/**
 * Tells a listed height from the fallback of thingHeight.
 */
export const hasKnownHeight = (name: ThingName) => heights.has(name);

type Where = 'ground' | 'sky' | 'water' | 'under' | 'table' | 'heaven' | 'space';
/**
 * Only the exceptions are listed; usualPositionOfThing works out ground or table for the rest. A
 * baby and a fishbowl are listed because their heights would otherwise put them on the ground.
 */
const wheres = listed<Where>([
  [
    'sky',
    'flyingcarpet paperlantern skyisland bubbles parachute airplane biplane helicopter airballoon airship ufo kite butterfly bee dragonfly hummingbird bat balloon balloons fireworks notes wing',
  ],
  ['heaven', 'comet lightning sun moon star rainbow cloud snowflake'],
  ['space', 'orbitalstation planet earth satellite spaceship rocket'],
  [
    'water',
    'cargoship isle island ship longship sailboat rowboat paperboat narrowboat steamship canoe swan duck mallard lotus',
  ],
  ['table', 'fishbowl baby'],
  ['under', 'fish shark whale dolphin octopus jellyfish seahorse axolotl submarine'],
]);
/**
 * Having wings does not change the usual position: a dragon or an eagle is still placed on the
 * ground, because only wheres can put it in the sky.
 */
export const wingedAnimals = new Set<ThingName>(
  'dragon griffin pegasus phoenix eagle raven parrot sparrow robin bluebird dove seagull goose mallard swan stork heron owl bat hummingbird toucan'.split(
    ' ',
  ) as ThingName[],
);

/**
 * An explicit position wins, then a listed height means the ground, and the rest goes on a table.
 * Giving a thing a height therefore also moves it from the table to the ground, unless it has a
 * row in wheres.
 */
export const usualPositionOfThing = (name: ThingName): Where =>
  wheres.get(name) ?? (heights.has(name) ? 'ground' : 'table');

/**
 * The limit is inclusive, so an octopus with exactly 0.5 counts, while a jellyfish with 0.3 does
 * not.
 */
export const isLargeUnderwaterThing = (name: ThingName) =>
  usualPositionOfThing(name) === 'under' && thingHeight(name) >= 0.5;

/**
 * A thing with several places needs them in one row, as forest and meadow show, because a second
 * row with the same name would replace the first.
 */
const homes = listed<PlaceName[]>([
  [['savanna'], 'lion lioness elephant giraffe zebra rhino hippo leopard ostrich'],
  [['desert'], 'camel pyramid sphinx saguaro snake'],
  [['snowfield'], 'sled snowleopard penguin polarbear igloo snowman seal'],
  [['jungle'], 'tiger gorilla monkey parrot toucan panther panda crocodile dinosaur koala frog trex'],
  [
    ['forest', 'meadow'],
    'branch wolf bear deer moose fawn fox squirrel owl hedgehog raccoon mushroom campfire tent treehouse cabin',
  ],
  [
    ['road'],
    'digger car convertible sportscar taxi policecar truck firetruck bus van ambulance tram motorcycle scooter bicycle carriage skateboard tank',
  ],
  [['meadow'], 'train'],
  [['workshop'], 'anvil horseshoe machine'],
  [['hall'], 'bonethrone'],
  [['jungle'], 'ziggurat'],
  [['corridor'], 'stairs'],
  [['library'], 'desk'],
  [['tabletop'], 'chessboard'],
  [['icerink'], 'hockeystick'],
  [['beach'], 'sandcastle lighthouse surfboard crab starfish shell palm seagull turtle'],
  [['livingroom'], 'television radiator sofa armchair fireplace rug chair bookshelf mirror piano'],
  [['bedroom'], 'bed wardrobe dollhouse'],
  [['bathroom'], 'bathtub toilet'],
  [['studio'], 'table door window heart robot lightning notes wing eyeball accordion drum harp'],
  [['mountains'], 'dragon hydra griffin castle eagle phoenix'],
  [['fairground'], 'carousel rollercoaster ferriswheel'],
  [['sea'], 'cargoship ship longship steamship'],
  [['cave'], 'treasure'],
  [['city'], 'phonebox streetlamp trafficlight skyscraper'],
  [['clouds'], 'sun rainbow cloud balloon balloons'],
  [['night'], 'moon star fireworks bat broom'],
]);
/**
 * True only for a listed home, although typicalPlacesOfThing gives a place for any name.
 */
export const hasTypicalPlace = (name: ThingName) => homes.has(name);
/**
 * Falls back from the listed homes to the usual position. A cello has no home but has a height, so
 * it is on the ground and gets the meadow; a kite is in the sky and gets the clouds.
 */
export const typicalPlacesOfThing = (name: ThingName): PlaceName[] => {
  const home = homes.get(name);
  // This is the list held in the map itself, so callers must not change it.
  if (home) return home;
  const where = usualPositionOfThing(name);
  if (where === 'table') return ['tabletop'];
  if (where === 'ground') return ['meadow'];
  // Table and ground have returned by now, so the five keys here cover the remaining positions,
  // and the compiler reports a new one that is left out.
  return [({ sky: 'clouds', heaven: 'clouds', space: 'space', water: 'lake', under: 'underwater' } as const)[where]];
};

/** Height of the surface on which other things can stand, in drawing units. */
const tops: Partial<Record<ThingName, number>> = {
  skyisland: -30,
  castletower: -182,
  stump: -62,
  moon: 50,
  letter: 96,
  chart: 96,
  newspaper: 96,
  wanted: 96,
  cart: -80,
  stonewall: -74,
  mushroom: -128,
  store: -128,
  goldpile: 20,
  pumpkin: -84,
  jackolantern: -84,
  pool: 40,
  oak: -20,
  appletree: -20,
  autumntree: -20,
  blossomtree: -20,
  baretree: 0,
  chessboard: 20,
  house: -140,
  cottage: -124,
  cabin: -122,
  barn: -130,
  anvil: -50,
  radiator: -88,
  dentistchair: 20,
  lavender: -100,
  cake: -56,
  viaduct: -90,
  cloud: -60,
  candle: -60,
  sofa: 24,
  armchair: 26,
  bed: 30,
  table: -30,
  desk: -30,
  chair: 12,
  bench: 40,
  rug: 92,
  blanket: 10,
  box: -60,
  carton: -58,
  rock: -76,
  bookshelf: -168,
  piano: -20,
  fence: -34,
  treasure: -100,
  suitcase: -84,
  toilet: 18,
  ship: 4,
  sailboat: 60,
  steamship: -62,
  wheelchair: 14,
  spiderweb: 120,
  island: 108,
  bridge: 58,
  stonebridge: -88,
  throne: 24,
  bonethrone: 30,
  rockingchair: 6,
  skullpile: 20,
  branch: 46,
  barrel: -138,
  bookstack: -46,
  hammock: 30,
  pillow: 44,
  nest: 0,
  sled: 22,
  swing: 56,
  plate: 26,
  stairs: -50,
  logbook: -86,
  sunflower: -70,
  daisy: -70,
  rose: -110,
  tulip: -120,
  poppy: -120,
  lotus: 20,
  leaf: 10,
};

/**
 * Several separate points on one thing, where tops gives only one height. Negative x is left of
 * the middle of the drawing and negative y is above it.
 */
export const perchPointsByThing: Partial<Record<ThingName, readonly (readonly [x: number, y: number])[]>> = {
  scarecrow: [
    [-120, -36],
    [120, -36],
    [0, -150],
  ],
  palm: [
    [44, -74],
    [90, -56],
    [0, -50],
  ],
  baretree: [
    [84, -62],
    [-84, -104],
    [126, -72],
    [-118, -94],
    [16, -122],
    [-104, 0],
    [52, -22],
    [-52, -70],
  ],
};

/**
 * Exact points for things with a roof or beam, in the units of their drawing. Trees use the shares
 * in BOUGHS instead.
 */
const hooks: Partial<Record<ThingName, readonly (readonly [x: number, y: number])[]>> = {
  treehouse: [
    [-166, 18],
    [-206, -100],
    [92, 18],
    [214, -112],
  ],
  house: [
    [-160, 0],
    [160, 0],
    [-50, 30],
    [50, 30],
  ],
  cabin: [
    [-176, 10],
    [176, 10],
    [-6, 20],
    [110, 14],
  ],
  cottage: [
    [-166, 24],
    [166, 24],
    [0, 20],
    [90, 20],
  ],
  temple: [
    [-190, 100],
    [190, 100],
    [-150, 10],
    [150, 10],
  ],
  torii: [
    [-110, -26],
    [110, -26],
    [-46, -26],
    [46, -26],
  ],
};
/**
 * Shares of the width and height of a tree's rectangle, so the same four points suit trees of
 * different sizes.
 */
const BOUGHS = [
  [0.2, 0.5],
  [0.8, 0.5],
  [0.34, 0.6],
  [0.68, 0.58],
] as const;
/**
 * These trees have no points of their own in hooks and hang things from BOUGHS.
 */
const BOUGHED = new Set<ThingName>([
  'oak',
  'appletree',
  'autumntree',
  'blossomtree',
  'baretree',
  'willow',
  'christmastree',
]);
/**
 * Ask this before findHangingPoint, which returns a point for any name, even one that cannot hold
 * anything.
 */
export const canHangThings = (name: ThingName) => hooks[name] !== undefined || BOUGHED.has(name);
/**
 * Gives the place for the hanging thing with number i, which must be a whole number from 0.
 * Numbers beyond the last point start again from the first, so the fifth thing shares a point with
 * the first where there are four.
 */
export const findHangingPoint = (
  name: ThingName,
  i: number,
  { x, y, width, height }: Rectangle,
): readonly [number, number] => {
  const own = hooks[name];
  const [across, down] = BOUGHS[i % BOUGHS.length]!;
  // Own points are returned unchanged and ignore the rectangle. For an oak with x -100, y -150,
  // width 200 and height 300, number 0 gives -100 + 40 = -60 and -150 + 150 = 0.
  return own ? own[i % own.length]! : [x + width * across, y + height * down];
};

/**
 * Goes round four corners in the order upper right, lower left, lower right, upper left, and then
 * starts again. For a rectangle at 0, 0 of 100 by 200, number 2 gives 96, 204, which is slightly
 * below the lower edge.
 */
export const findCornerPoint = (i: number, { x, y, width, height }: Rectangle): readonly [number, number] => {
  const [across, down] = (
    [
      [0.96, 0.08],
      [0.04, 0.98],
      [0.96, 1.02],
      [0.04, 0],
    ] as const
  )[i % 4]!;
  return [x + width * across, y + height * down];
};

/**
 * Place for a rider in the drawing of the thing that carries it. The vertical part of at also
 * serves as the surface height in topSurfaceHeightOfThing, so moving a seat can move other things
 * too.
 */
interface Seat {
  at: [number, number];
  tall: number;
  pose?: PoseName;
  within?: boolean;
  grip?: readonly [number, number];
}

/**
 * Vehicles and boats with an inside set within, and the ones with handlebars or a stick give a
 * grip. Entries without a pose leave that choice to the code that reads them.
 */
export const seatPositionByThing: Partial<Record<ThingName, Seat>> = {
  ladder: { at: [0, 60], tall: 300, pose: 'hold' },
  horse: { at: [-10, -30], tall: 270 },
  unicorn: { at: [-10, -30], tall: 270 },
  pegasus: { at: [-10, -30], tall: 270 },
  zebra: { at: [-10, -20], tall: 270 },
  donkey: { at: [-10, -4], tall: 260 },
  camel: { at: [0, -52], tall: 210 },
  deer: { at: [-10, -16], tall: 250 },
  moose: { at: [-10, -30], tall: 250 },
  elephant: { at: [0, -64], tall: 190 },
  giraffe: { at: [-6, -10], tall: 130 },
  dragon: { at: [26, -12], tall: 210 },
  griffin: { at: [-20, -10], tall: 240 },
  dinosaur: { at: [0, -10], tall: 190 },
  lion: { at: [-10, 0], tall: 250 },
  tiger: { at: [-10, 0], tall: 250 },
  wolf: { at: [-10, 0], tall: 260 },
  bear: { at: [-10, -30], tall: 230 },
  polarbear: { at: [-10, -30], tall: 230 },
  bull: { at: [-10, -16], tall: 260 },
  cow: { at: [-10, -16], tall: 260 },
  pig: { at: [-10, 10], tall: 250 },
  ostrich: { at: [-10, -20], tall: 230 },
  bee: { at: [0, -58], tall: 190 },
  butterfly: { at: [0, 10], tall: 170 },
  dragonfly: { at: [0, -14], tall: 150 },
  ladybird: { at: [-10, -96], tall: 200 },
  snail: { at: [-20, -50], tall: 200 },
  dolphin: { at: [-20, -60], tall: 230 },
  whale: { at: [-20, -66], tall: 150 },
  shark: { at: [-40, -50], tall: 230 },
  turtle: { at: [-10, 0], tall: 240 },
  bicycle: { at: [-52, -76], tall: 390, grip: [88, -98] },
  motorcycle: { at: [-70, -32], tall: 360, grip: [46, -86] },
  scooter: { at: [-90, 0], tall: 330, grip: [62, -102] },
  surfboard: { at: [0, -20], tall: 440, pose: 'guard' },
  skateboard: { at: [0, 62], tall: 520, pose: 'guard' },
  snowboard: { at: [0, -20], tall: 480, pose: 'guard' },
  broom: { at: [0, -34], tall: 330, grip: [104, -8], pose: 'sit' },
  sled: { at: [-40, 20], tall: 330, pose: 'rest' },
  flyingcarpet: { at: [-10, -34], tall: 330, pose: 'lotus' },
  car: { at: [10, -50], tall: 230, pose: 'sit', within: true },
  convertible: { at: [-24, 6], tall: 250, pose: 'sit', within: true },
  sportscar: { at: [0, 60], tall: 230, pose: 'sit', within: true },
  taxi: { at: [44, 66], tall: 290, pose: 'sit', within: true },
  policecar: { at: [44, 66], tall: 290, pose: 'sit', within: true },
  rowboat: { at: [-20, 20], tall: 300, pose: 'sit', within: true },
  canoe: { at: [-20, 10], tall: 300, pose: 'sit', within: true },
  sailboat: { at: [-90, 70], tall: 180, pose: 'sit', within: true },
  tractor: { at: [-62, 34], tall: 270, pose: 'sit', within: true },
  airballoon: { at: [0, 154], tall: 80, pose: 'ease', within: true },
  biplane: { at: [0, -10], tall: 180, pose: 'sit', within: true },
};

/**
 * The height in tops wins over the seat: a sled gives 22, not the 20 of its seat, while a horse
 * has only a seat and gives -30. Zero is a valid height, as for a nest, so callers must test for
 * undefined and not for a falsy value.
 */
export const topSurfaceHeightOfThing = (name: ThingName): number | undefined =>
  tops[name] ?? seatPositionByThing[name]?.at[1];

/**
 * The names come from one string through a cast, so the compiler does not check their spelling
 * here, unlike in the sets written as arrays.
 */
export const handheldThings = new Set<ThingName>(
  'rifle cane trident spear scythe rake fishingrod cello hockeystick guitar electricguitar violin accordion saxophone trumpet flute harmonica umbrella staff sword katana cutlass pickaxe warclub broom axe bowandarrow shield roundshield flag balloons teddybear surfboard'.split(
    ' ',
  ) as ThingName[],
);

/**
 * A name may also be in handheldThings, as teddybear is, so the result for it depends on which set
 * is asked first.
 */
export const thingsHeldWithBothHands = new Set<ThingName>(
  'mugtray tray firewood sign net fireflyjar cake jar bowl pizza bread breadtray box carton gift basket plate pie vase rosevase tulipvase sunflowervase baby cat dog rabbit chicken duck goose fishbowl crystalball fruitbowl pancakes teddybear breakfast globe pumpkin jackolantern bookstack cauldron treasure backpack ball football basketball sprout cactus fish lobster turtle toast sandwich burger salad clock television laptop hedgehog fox pig goat sheep fawn penguin owl hamster'.split(
    ' ',
  ) as ThingName[],
);

/**
 * Overlaps with handheldThings, but neither contains the other: sword is in both, while dagger and
 * hammer are only here.
 */
export const carriedUprightThings = new Set<ThingName>([
  'sword',
  'katana',
  'lightsword',
  'cutlass',
  'pickaxe',
  'warclub',
  'dagger',
  'cross',
  'trident',
  'knife',
  'axe',
  'staff',
  'hammer',
  'magicwand',
  'shovel',
  'broom',
  'paintbrush',
]);

/**
 * Also independent of the other sets: umbrella, balloons and flag are in handheldThings too, and
 * sign is in thingsHeldWithBothHands.
 */
export const thingsHeldAloft = new Set<ThingName>([
  'manikin',
  'umbrella',
  'balloon',
  'sparkler',
  'glowstick',
  'balloons',
  'flag',
  'kite',
  'torch',
  'parachute',
  'sign',
]);

/**
 * The values are vertical positions in drawing units and not sizes, which is why most are
 * negative: the -58 of a carton equals its height in tops, and a barrel has -136 here and -138
 * there. Glass cases take the floor of their own drawing, and a name written after them would
 * override that.
 */
export const containerRimWidths: Partial<Record<ThingName, number>> = {
  cage: 96,
  ...Object.fromEntries(Object.entries(cases).map(([name, { floor }]) => [name, floor])),
  egg: 10,
  cup: -74,
  bowl: -46,
  bucket: -66,
  basket: -8,
  barrel: -136,
  chimneystack: -126,
  bathtub: 8,
  cauldron: -52,
  nest: 0,
  box: -70,
  carton: -58,
  gift: -62,
  backpack: -100,
  trashcan: -118,
  tophat: -128,
  boots: -136,
  sprout: -6,
  car: -80,
  convertible: -10,
  sportscar: -50,
  taxi: -106,
  policecar: -106,
  bus: -118,
  airballoon: 118,
};

/**
 * Each name here also has an entry in containerRimWidths, and a new one should get both. Cars, the
 * cage and the backpack have a rim position but are not in this set.
 */
export const openContainers = new Set<ThingName>(
  'egg cup bowl bucket basket barrel chimneystack cauldron nest box carton gift trashcan tophat boots bathtub'.split(
    ' ',
  ) as ThingName[],
);

/**
 * Things that often belong to a building or a larger object, yet can also be named by themselves.
 */
export const thingsThatArePartsOfOthers = new Set<ThingName>(['door', 'window', 'stairs', 'fence', 'flag']);

/**
 * Built from the keys of the drawing tables, so a new animal, boat or vehicle is included without
 * a change here. The short list adds single names, and the set removes those that occur twice.
 */
export const thingsThatCanMove = new Set<string>([
  ...[animalDrawings, apes, birds, insectsAndOtherAnimals, seaAnimals, landVehicles, boats, aircraft].flatMap(
    Object.keys,
  ),
  ...['cat', 'dog', 'car', 'fish', 'balloon', 'ghost', 'robot'],
]);

/**
 * Also follows the drawing tables, which means that a new plant, building or piece of clothing is
 * excluded from being shown alone. Campfire and snowman are taken out again, so they can still
 * qualify.
 */
const SCENERY = new Set<string>(
  [clothingItems, furniture, natureDrawings, trees, buildings]
    .flatMap(Object.keys)
    .filter(name => !['campfire', 'snowman'].includes(name)),
);
/**
 * The satisfies check catches misspelt names, while the set keeps plain strings and can be asked
 * about any name.
 */
const USUAL = new Set<string>([
  'hand',
  'glass',
  'plate',
  'jar',
  'bell',
  'padlock',
  'feather',
  'bone',
  'monster',
  'bottle',
  'clock',
  'phone',
] satisfies (keyof typeof otherThings | ThingName)[]);

/**
 * Scenery and the usual things are refused even when new. Otherwise a new thing qualifies at any
 * size, and one that is not new only below 0.95: a height of 0.9 passes, 0.95 does not, and an
 * unlisted thing passes with its fallback of 0.2.
 */
export const isThingWorthShowingAlone = (name: ThingName, isNew: boolean) =>
  !SCENERY.has(name) && !USUAL.has(name) && (isNew || thingHeight(name) < 0.95);
