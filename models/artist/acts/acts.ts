import type { Feeling } from '../../../art/heads/expressions';
import type { PlaceName } from '../../../art/places/scenes/places';
import type { ThingName } from '../../../art/things/drawings';
import type { CutleryName } from '../cutlery';
import type { Posture } from './postures';
import type { ActionPropName } from './props';

/** Position of an action's object relative to the person, in thousandths of the person's height. */
export interface ActObjectPosition {
  isHeld?: boolean;
  /** Distance from the middle of the person to the near side of the object. */
  gap?: number;
  /** Position of the object's middle, if it stands in front of the person. */
  centre?: number;
  /** Height of the object's lower edge. */
  up?: number;
  /** Minimum and maximum height of the object. */
  high?: readonly [least: number, most: number];
  isTied?: boolean;
  isBehind?: boolean;
  /** Position of the hand on the object, as fractions of its width (from the near side) and height (from below). */
  hand?: readonly [across: number, up: number, both?: 'both'];
}

export interface ActDefinition {
  pose: Posture;
  prop?: ActionPropName;
  tool?: ThingName;
  bite?: CutleryName;
  to?: ActObjectPosition;
  /** Default object, if the prompt names none. */
  usually?: ThingName;
  place?: PlaceName;
  feel?: Feeling;
  /** Height of the person above the ground. */
  lift?: number;
  /** The action is recognizable even if the picture doesn't show the feet. */
  isUpright?: boolean;
  turn?: 'behind';
  isGreen?: boolean;
  /** The action always uses its default object, even if the prompt names another. */
  isAlways?: boolean;
  /** The words after the verb name the place, as in "watching the sunset". */
  isSeenThere?: boolean;
  /** The verb means another action if two people do it together. */
  isSolo?: boolean;
  /** The verb means another action if its object is a person. */
  isAlone?: boolean;
  /** Pose of the other people who take part in the action. */
  others?: Posture;
  isOverWater?: boolean;
  isInWater?: boolean;
  isWithin?: boolean;
}

const onTable: ActObjectPosition = { gap: 250, up: 345, high: [0.13, 0.26], hand: [0.24, 0.24, 'both'] };
const onCounter: ActObjectPosition = { gap: 260, up: 430, high: [0.16, 0.34], hand: [0.2, 0.5, 'both'] };
const low: ActObjectPosition = { gap: 330, high: [0.2, 0.7], hand: [0.3, 0.5, 'both'] };

/** Each action that a person can perform, with its pose and its object. */
export const actDefinitions = {
  feed: { pose: 'crouch', to: { gap: 400, high: [0.22, 0.62], hand: [-0.04, 0.7] } },
  feedTall: { pose: 'offer', to: { gap: 290, high: [0.7, 1.6], hand: [-0.02, 0.8] } },
  pet: { pose: 'crouch', to: { gap: 290, high: [0.3, 0.62], hand: [0.16, 0.92] }, feel: 'laugh' },
  petSeated: { pose: 'write', to: { gap: 330, high: [0.4, 0.7], hand: [0.1, 0.94] }, feel: 'smile' },
  leash: { pose: 'walk', to: { gap: 380, high: [0.3, 0.6], isTied: true } },
  kite: { pose: 'reach', to: { gap: 330, up: 1080, high: [0.36, 0.4], isTied: true }, usually: 'kite', feel: 'laugh' },
  fish: { pose: 'carry', prop: 'rod', place: 'shore' },
  paint: { pose: 'pour', prop: 'easel', to: { gap: 370, up: 450, high: [0.3, 0.32] }, place: 'studio' },
  photograph: { pose: 'aim', prop: 'camera', to: { gap: 420, high: [0.3, 1.5] }, isUpright: true },
  selfie: { pose: 'reach', prop: 'selfie', others: 'wave', feel: 'grin', isUpright: true },
  phone: { pose: 'phone', prop: 'phone', isUpright: true },
  sing: { pose: 'eat', to: { isHeld: true }, usually: 'microphone', feel: 'sing', isUpright: true },
  prepare: { pose: 'prepare', prop: 'counter', to: onCounter, place: 'kitchen', usually: 'bowl' },
  slice: {
    pose: 'prepare',
    prop: 'board',
    tool: 'knife',
    to: { gap: 270, up: 450, high: [0.11, 0.15] },
    place: 'kitchen',
    usually: 'carrot',
  },
  repair: { pose: 'prepare', prop: 'counter', to: onCounter, place: 'workshop' },
  mendLarge: { pose: 'tend', to: { gap: 330, high: [0.5, 1.2], hand: [0.12, 0.6, 'both'] } },
  pore: { pose: 'write', prop: 'table', to: onTable, usually: 'logbook', place: 'livingroom' },
  write: { pose: 'write', prop: 'table', tool: 'pen', to: onTable, usually: 'logbook', place: 'livingroom' },
  type: {
    pose: 'write',
    prop: 'table',
    to: { ...onTable, high: [0.22, 0.26], hand: [0.34, 0.1, 'both'] },
    usually: 'laptop',
    place: 'livingroom',
  },
  doze: {
    pose: 'slump',
    prop: 'table',
    to: { ...onTable, gap: 420, hand: undefined },
    usually: 'bookstack',
    place: 'livingroom',
    feel: 'asleep',
  },
  peruse: { pose: 'hold', to: { isHeld: true }, usually: 'logbook', feel: 'thinking', isUpright: true },
  soak: { pose: 'ease', feel: 'smile', isUpright: true },
  dine: {
    pose: 'dine',
    prop: 'table',
    bite: 'fork',
    to: { ...onTable, gap: 230, hand: undefined },
    usually: 'pasta',
    place: 'livingroom',
  },
  slurp: {
    pose: 'dine',
    prop: 'table',
    bite: 'chopsticks',
    to: { ...onTable, gap: 190, hand: undefined },
    usually: 'bowl',
    place: 'livingroom',
  },
  spoon: {
    pose: 'dine',
    prop: 'table',
    tool: 'spoon',
    to: { ...onTable, gap: 290, hand: undefined },
    usually: 'bowl',
    place: 'livingroom',
  },
  blow: {
    pose: 'write',
    prop: 'table',
    to: { ...onTable, high: [0.3, 0.34] },
    usually: 'cake',
    place: 'livingroom',
    feel: 'surprise',
  },
  kiss: { pose: 'eat', to: { isHeld: true }, feel: 'asleep', isUpright: true },
  fight: { pose: 'guard', tool: 'sword', to: { gap: 330, high: [0.5, 1.6] } },
  fiddle: { pose: 'fiddle', prop: 'fiddle', isUpright: true },
  mirror: { pose: 'ease', prop: 'lookingglass', place: 'bedroom' },
  fallOff: { pose: 'tumble', to: { gap: 340, high: [0.6, 1.2] }, lift: 60, feel: 'fear', place: 'meadow' },
  washFace: { pose: 'pray', prop: 'drops', place: 'lake', feel: 'asleep' },
  cling: { pose: 'up', prop: 'overhang', lift: 300, feel: 'fear', place: 'mountains' },
  inside: { pose: 'ease', to: { centre: 20, high: [0.66, 0.72] }, lift: -230, usually: 'barrel', isWithin: true },
  stickOut: {
    pose: 'up',
    to: { centre: 0, high: [0.46, 0.46] },
    lift: -260,
    usually: 'chimneystack',
    isWithin: true,
    place: 'rooftop',
    feel: 'worry',
  },
  underBed: { pose: 'lie', prop: 'bedabove', place: 'bedroom', feel: 'fear' },
  hide: { pose: 'rest', to: { centre: 40, high: [0.86, 0.86] }, usually: 'table' },
  peek: { pose: 'ease', to: { centre: 130, high: [0.92, 1.6], hand: [0.1, 0.5] }, usually: 'rock' },
  lurk: { pose: 'ease', prop: 'trunk', place: 'forest', feel: 'worry' },
  dangle: { pose: 'perch', prop: 'jetty', place: 'lake', isOverWater: true },
  ledge: { pose: 'perch', prop: 'brink', lift: 330, place: 'mountains' },
  unstone: { pose: 'heave', prop: 'swordstone', place: 'forest' },
  behind: { pose: 'ease', to: { centre: 60, high: [0.3, 0.62] }, usually: 'cauldron' },
  stir: { pose: 'dig', prop: 'ladle', to: { gap: 250, high: [0.46, 0.5] }, usually: 'cauldron', isAlways: true },
  chop: { pose: 'cleave', prop: 'block', place: 'forest' },
  brush: { pose: 'eat', to: { isHeld: true }, usually: 'toothbrush', isAlways: true, isUpright: true },
  comb: { pose: 'ease', prop: 'comb', isAlone: true, isUpright: true },
  inspect: { pose: 'eat', to: { isHeld: true }, usually: 'magnifier', isUpright: true },
  tell: { pose: 'explain', feel: 'laugh', isUpright: true },
  open: { pose: 'tend', to: { gap: 290, high: [0.28, 0.5], hand: [0.12, 0.86, 'both'] } },
  punch: { pose: 'punch', feel: 'shout' },
  shop: {
    pose: 'push',
    to: { gap: 250, high: [0.5, 0.56], hand: [0.04, 0.92, 'both'] },
    usually: 'shoppingcart',
    isAlways: true,
    place: 'shop',
  },
  spray: { pose: 'carry', prop: 'hose' },
  piano: { pose: 'write', prop: 'piano', place: 'musicroom' },
  board: { pose: 'reach', prop: 'chalk', place: 'classroom', isUpright: true },
  drink: { pose: 'eat', to: { isHeld: true }, usually: 'beer', isAlways: true, isUpright: true },
  nibble: { pose: 'eat', to: { isHeld: true }, isUpright: true },
  bubbles: {
    pose: 'eat',
    to: { gap: 260, up: 760, high: [0.4, 0.4] },
    usually: 'bubbles',
    feel: 'surprise',
    isUpright: true,
  },
  dig: { pose: 'dig', prop: 'shovel', to: { gap: 360, up: 30, high: [0.26, 0.3] } },
  sweep: { pose: 'dig', prop: 'broom' },
  push: { pose: 'push', to: { gap: 250, high: [0.5, 1.3], hand: [0.02, 0.7, 'both'] } },
  pram: { pose: 'push', prop: 'pram' },
  pull: { pose: 'walk', to: { gap: 420, high: [0.3, 0.8], isTied: true } },
  throw: { pose: 'throw', to: { gap: 330, up: 900, high: [0.16, 0.2] }, usually: 'ball', place: 'meadow' },
  kick: { pose: 'kick', to: { gap: 300, up: 40, high: [0.17, 0.18] }, usually: 'football', place: 'meadow' },
  score: {
    pose: 'kick',
    to: { gap: 300, up: 40, high: [0.17, 0.18] },
    usually: 'football',
    isAlways: true,
    place: 'meadow',
  },
  construct: { pose: 'bear', tool: 'hammer', to: { gap: 400, high: [0.9, 1.6] }, place: 'meadow' },
  milk: { pose: 'tend', prop: 'pail', to: { centre: 480, high: [1, 1.1], isBehind: true }, usually: 'cow' },
  strum: { pose: 'prepare', to: { gap: 160, high: [0.85, 0.95], hand: [0.3, 0.5, 'both'] } },
  drum: {
    pose: 'prepare',
    to: { gap: 150, high: [0.5, 0.5], hand: [0.4, 0.96, 'both'] },
    usually: 'drum',
    isAlways: true,
    place: 'stage',
  },
  embrace: { pose: 'hug', to: { centre: 190, high: [0.95, 1.5], isBehind: true }, feel: 'proud' },
  juggle: { pose: 'carry', to: { up: 700, high: [0.12, 0.14] }, usually: 'ball', feel: 'grin' },
  skip: { pose: 'skip', prop: 'rope', lift: 60, feel: 'laugh', place: 'meadow' },
  leap: { pose: 'leap', lift: 130, feel: 'laugh', place: 'meadow' },
  splash: { pose: 'leap', prop: 'puddle', lift: 70, feel: 'laugh', place: 'street' },
  climb: { pose: 'climb', prop: 'cliff', lift: 330, place: 'mountains' },
  climbTree: {
    pose: 'climb',
    to: { centre: 30, high: [1.8, 1.9], isBehind: true },
    usually: 'oak',
    lift: 300,
    place: 'meadow',
  },
  climbHouse: {
    pose: 'climb',
    to: { high: [2.3, 2.3], isBehind: true },
    usually: 'treehouse',
    isAlways: true,
    lift: 150,
    place: 'meadow',
  },
  lean: { pose: 'lounge', to: { centre: 0, high: [0.9, 1.5], isBehind: true }, feel: 'smile' },
  spy: { pose: 'spy', prop: 'spyglass', isUpright: true },
  scout: { pose: 'spy', prop: 'fieldglass', isUpright: true },
  shave: { pose: 'eat', prop: 'razor', isAlone: true, place: 'bathroom', isUpright: true },
  pourOut: { pose: 'pour', prop: 'glassware', place: 'room' },
  pourTea: { pose: 'pour', prop: 'teacup', place: 'livingroom' },
  cook: { pose: 'cook', prop: 'stove', place: 'kitchen' },
  knock: { pose: 'knock', prop: 'doorshut' },
  unlatch: { pose: 'offer', prop: 'doorajar' },
  stoop: { pose: 'crouch', to: { gap: 250, high: [0.11, 0.7], hand: [0.3, 0.94] }, feel: 'thinking' },
  pickChest: {
    pose: 'tend',
    to: { gap: 240, high: [0.4, 0.48], hand: [0.44, 0.5, 'both'] },
    usually: 'chest',
    feel: 'thinking',
  },
  pickLock: { pose: 'crouch', prop: 'keyhole', place: 'corridor', feel: 'thinking' },
  tow: { pose: 'pull', prop: 'towrope', feel: 'worry' },
  indicate: { pose: 'point', prop: 'mapboard', place: 'livingroom' },
  gunfire: { pose: 'point', to: { isHeld: true }, usually: 'gun', feel: 'anger', isUpright: true },
  plunge: { pose: 'headlong', prop: 'splash', lift: 620, place: 'lake', isOverWater: true },
  fall: { pose: 'tumble', to: { gap: 330, high: [1.6, 2.2] }, lift: 700, feel: 'fear', place: 'meadow' },
  drop: { pose: 'tumble', lift: 200, feel: 'fear', place: 'clouds' },
  leanBack: { pose: 'propped', place: 'wall', feel: 'smile' },
  leanTagged: { pose: 'propped', prop: 'graffiti', place: 'wall', feel: 'smile' },
  kneel: { pose: 'knee', isAlone: true },
  lace: { pose: 'lace', feel: 'thinking' },
  pray: { pose: 'pray', feel: 'asleep', isAlone: true },
  count: {
    pose: 'write',
    prop: 'table',
    to: onTable,
    usually: 'goldpile',
    isAlways: true,
    place: 'room',
    feel: 'grin',
  },
  gamble: { pose: 'write', prop: 'table', to: onTable, usually: 'cards', isAlways: true, isAlone: true, isSolo: true },
  tag: { pose: 'reach', prop: 'spraycan', place: 'wall', isUpright: true },
  wipe: { pose: 'prepare', prop: 'counter', to: onCounter, usually: 'beer', isAlways: true, place: 'room' },
  study: { pose: 'write', prop: 'table', to: onTable, usually: 'microscope', isAlways: true, place: 'laboratory' },
  feedSeated: { pose: 'write', prop: 'bench', to: { gap: 430, high: [0.15, 0.5], hand: [-0.04, 0.8] } },
  release: {
    pose: 'reach',
    to: { gap: 210, up: 730, high: [0.19, 0.3], hand: [0.3, 0.06] },
    usually: 'dove',
    feel: 'smile',
  },
  concoct: { pose: 'prepare', prop: 'counter', to: onCounter, place: 'hut', usually: 'potion' },
  bow: { pose: 'bow', isAlone: true },
  meditate: { pose: 'lotus', feel: 'asleep' },
  sleep: { pose: 'lie', prop: 'bed', place: 'bedroom', feel: 'asleep' },
  clamber: { pose: 'astride', prop: 'casement', place: 'wall' },
  straddle: { pose: 'astride', prop: 'lowwall', place: 'meadow' },
  morph: { pose: 'up', prop: 'whirl', feel: 'shout' },
  entomb: { pose: 'lie', prop: 'casket', place: 'dungeon', feel: 'asleep' },
  nap: { pose: 'lie', place: 'meadow', feel: 'asleep', isSeenThere: true },
  lie: { pose: 'lie', place: 'meadow', isSeenThere: true },
  swim: { pose: 'swim', prop: 'ripples', place: 'sea', isInWater: true },
  salvage: { pose: 'hug', prop: 'ripples', place: 'sea', isInWater: true, others: 'up' },
  salute: { pose: 'salute', isAlone: true, isUpright: true },
  wave: { pose: 'wave', isAlone: true, feel: 'laugh', isUpright: true },
  behold: { pose: 'ease', turn: 'behind', isSeenThere: true },
  watch: { pose: 'ponder', to: { gap: 300, high: [0.3, 1.5] } },
  chase: { pose: 'run', to: { gap: 400, high: [0.24, 0.6] }, feel: 'laugh', place: 'meadow' },
  pick: {
    pose: 'crouch',
    isGreen: true,
    to: { gap: 330, high: [0.28, 0.36], hand: [0.4, 0.8] },
    usually: 'daisy',
    place: 'meadow',
  },
  harvest: {
    isGreen: true,
    pose: 'reach',
    to: { gap: 60, high: [1.5, 1.6], isBehind: true },
    usually: 'appletree',
    isAlways: true,
    place: 'meadow',
  },
  plant: {
    pose: 'tend',
    isGreen: true,
    to: { ...low, high: [0.34, 0.7], hand: [0.42, 0.5, 'both'] },
    usually: 'sprout',
    place: 'meadow',
  },
  water: {
    pose: 'pour',
    isGreen: true,
    prop: 'can',
    to: { gap: 420, high: [0.3, 0.4] },
    usually: 'daisy',
    place: 'meadow',
  },
  build: { pose: 'tend', to: { gap: 300, high: [0.4, 0.8], hand: [0.16, 0.62, 'both'] } },
  shoot: { pose: 'shoot', prop: 'bow' },
  cast: { pose: 'reach', prop: 'magic', isUpright: true },
  hurlFire: { pose: 'cast', prop: 'flame', feel: 'anger' },
  smell: { pose: 'eat', to: { isHeld: true }, usually: 'rose', feel: 'asleep', isUpright: true },
  scrub: { pose: 'tend', to: { ...low, high: [0.3, 0.36] }, usually: 'bucket' },
  smoke: { pose: 'eat', to: { isHeld: true }, usually: 'cigarette', isAlways: true, isUpright: true },
  serve: { pose: 'prepare', prop: 'counter', to: onCounter, place: 'room', usually: 'beer' },
  sneak: { pose: 'sneak', feel: 'thinking' },
  haul: { pose: 'pull', to: { gap: 250, high: [0.5, 0.7], hand: [0.04, 0.9, 'both'] } },
  toast: { pose: 'reach', to: { isHeld: true }, usually: 'wine', feel: 'laugh', isUpright: true },
  ski: { pose: 'slide', prop: 'ski', place: 'snowfield' },
  skate: { pose: 'glide', place: 'icerink' },
  knit: { pose: 'lap', prop: 'knitting' },
  game: { pose: 'lap', prop: 'gamepad', place: 'livingroom', feel: 'grin' },
  picnic: {
    pose: 'rest',
    prop: 'blanket',
    to: { gap: 230, high: [0.2, 0.26] },
    usually: 'basket',
    place: 'meadow',
    feel: 'smile',
  },
  vacuum: { pose: 'push', prop: 'vacuum', place: 'livingroom' },
  mow: { pose: 'push', prop: 'mower', place: 'meadow' },
  rock: { pose: 'tend', prop: 'cradle', place: 'livingroom', feel: 'smile' },
  bathe: { pose: 'tend', prop: 'washtub', place: 'bathroom', feel: 'smile' },
  forge: {
    pose: 'forge',
    prop: 'anvil',
    tool: 'hammer',
    to: { gap: 170, up: 334, high: [0.04, 0.2] },
    place: 'workshop',
  },
  bakeIn: {
    pose: 'carry',
    prop: 'hearth',
    to: { gap: 380, up: 530, high: [0.1, 0.12] },
    usually: 'loaf',
    place: 'hut',
  },
  climbMast: { pose: 'climb', prop: 'mast', lift: 300, place: 'shipdeck' },
  climbLadder: { pose: 'climb', prop: 'ladder', lift: 300, place: 'meadow' },
  lookOut: { pose: 'ease', prop: 'sill', lift: 130, place: 'castle' },
  lookOutHome: { pose: 'ease', prop: 'homesill', lift: 130, place: 'wall' },
  hangUp: { pose: 'reach', prop: 'washline', place: 'meadow' },
  iron: { pose: 'prepare', prop: 'ironing', place: 'livingroom' },
  hang: { pose: 'up', prop: 'bough', lift: 130, place: 'meadow', feel: 'surprise' },
  warm: { pose: 'lotus', to: { gap: 330, high: [0.4, 0.5] }, usually: 'campfire', place: 'forest', feel: 'smile' },
  climbRope: { pose: 'climb', prop: 'cord', lift: 330, place: 'gym' },
  abseil: { pose: 'climb', prop: 'cord', lift: 330, place: 'wall' },
  hangRope: { pose: 'climb', prop: 'cord', lift: 330, feel: 'thinking' },
  blowKiss: { pose: 'eat', prop: 'hearts', feel: 'wink', isUpright: true },
  polishNails: { pose: 'lap', prop: 'polish', place: 'livingroom', feel: 'smile' },
  kindle: { pose: 'crouch', prop: 'match', to: { gap: 400, high: [0.3, 0.4] }, usually: 'campfire' },
  kindleSmall: { pose: 'prepare', prop: 'counter', to: onCounter, usually: 'candle', place: 'hut' },
  toss: { pose: 'bear', prop: 'pan', place: 'kitchen' },
  handstand: { pose: 'handstand', lift: 330, feel: 'laugh', place: 'meadow' },
  somersault: { pose: 'flip', lift: 330, feel: 'laugh', place: 'meadow' },
  pushUp: { pose: 'plank', prop: 'mat', lift: -222, place: 'gym' },
  craft: { pose: 'hold', to: { isHeld: true }, feel: 'thinking', isUpright: true },
  hammerIn: { pose: 'strike', prop: 'nail', place: 'wall', isUpright: true },
  train: { pose: 'lift', prop: 'barbell', place: 'gym', feel: 'worry' },
  bound: { pose: 'ease', prop: 'bonds', feel: 'worry', place: 'dungeon' },
  boundToTree: {
    pose: 'ease',
    prop: 'treebonds',
    to: { centre: 0, high: [1.8, 1.9], isBehind: true },
    usually: 'oak',
    feel: 'worry',
    place: 'meadow',
  },
  boundSeated: { pose: 'lap', prop: 'chairbonds', feel: 'worry', place: 'room' },
  bottled: { pose: 'ease', prop: 'jarglass', feel: 'worry', place: 'hut' },
  imprison: { pose: 'ease', prop: 'cagebars', feel: 'sorrow', place: 'dungeon' },
  wedge: { pose: 'ease', prop: 'doorpanes', feel: 'fear', place: 'street' },
  ensnare: { pose: 'up', prop: 'nets', feel: 'fear', place: 'forest' },
  ensnareInWeb: { pose: 'up', prop: 'spiderwebs', lift: 120, feel: 'fear', place: 'forest' },
  engulf: { pose: 'up', prop: 'drift', feel: 'fear', place: 'desert', isInWater: true },
  steer: {
    pose: 'prepare',
    to: { gap: 130, high: [0.82, 0.82], hand: [0.2, 0.76, 'both'] },
    usually: 'wheel',
    isAlways: true,
    place: 'shipdeck',
  },
  lunge: { pose: 'dive', to: { gap: 560, up: 420, high: [0.17, 0.3] }, lift: 260, feel: 'shout', place: 'meadow' },
  saveGoal: {
    pose: 'dive',
    to: { gap: 560, up: 440, high: [0.2, 0.2] },
    usually: 'football',
    isAlways: true,
    lift: 260,
    feel: 'shout',
    place: 'meadow',
  },
  whistle: { pose: 'eat', to: { gap: 460, high: [0.24, 1.2] }, feel: 'surprise', place: 'meadow' },
  scratch: { pose: 'muse', feel: 'thinking', isUpright: true },
  trip: {
    pose: 'trip',
    to: { centre: -200, high: [0.1, 0.3] },
    usually: 'rope',
    lift: 70,
    feel: 'fear',
    place: 'meadow',
  },
  slip: { pose: 'tumble', to: { gap: 220, high: [0.1, 0.16] }, lift: -60, feel: 'surprise', place: 'street' },
  topple: {
    pose: 'offer',
    prop: 'tableedge',
    to: { gap: 500, up: 190, high: [0.17, 0.28] },
    feel: 'grin',
    place: 'livingroom',
  },
  toppleShelf: {
    pose: 'offer',
    prop: 'bookshelfedge',
    to: { gap: 500, up: 190, high: [0.17, 0.28] },
    feel: 'grin',
    place: 'livingroom',
  },
  smash: { pose: 'up', to: { centre: 10, up: 1020, high: [0.24, 0.6], hand: [0.2, 0.2, 'both'] }, feel: 'shout' },
  letFall: { pose: 'recoil', to: { gap: 220, up: 170, high: [0.16, 0.3] }, feel: 'surprise' },
} satisfies Record<string, ActDefinition>;
export type ActName = keyof typeof actDefinitions;
