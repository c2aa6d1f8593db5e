/*
 * Holds the staging of actions that two people do together: a table from action name to poses,
 * distance, touch points, tools, setting and faces. Nothing is computed here; `poseTwoPeople` is
 * called with a name from this table and two people. In each two-part field, index 0 is the first
 * person and index 1 the second. Similar actions are built by spreading a shared fragment and then
 * overriding some of its fields, so a change to a fragment reaches the entries that spread it and
 * don't replace that field.
 */
import type { Feeling } from '../../art/heads/expressions';
import type { PlaceName } from '../../art/places/scenes/places';
import type { ThingName } from '../../art/things/drawings';
import type { Posture } from './acts/postures';
import type { HandToolName } from './handTools';

/**
 * Names for the places a hand can reach; the table holds no coordinates. Some lie on the partner's
 * body, such as 'nape' or 'mouth', others are where hands meet between the two, such as 'palm' in
 * `shake`. A new name of the second kind also has to go into the `SHARED` pattern of
 * pairPose.test.ts, or the test demands that the partner's body is drawn at that point.
 */
export type TouchPoint =
  | 'palm'
  | 'high'
  | 'above'
  | 'crown'
  | 'shoulder'
  | 'chest'
  | 'throat'
  | 'arm'
  | 'waist'
  | 'back'
  | 'mouth'
  | 'cheek'
  | 'hair'
  | 'nape'
  | 'wrist'
  | 'hand'
  | 'forearm'
  | 'blade'
  | 'loin'
  | 'side'
  | 'arch'
  | 'hilt'
  | 'edge';

/**
 * Just `poses` and `apart` are required. An omitted field means that the action makes no demand
 * there, as with `shake`, which names neither a place nor feelings.
 */
export interface PairAction {
  /**
   * The first person's pose, then the second's. The order has to agree with the roles `read`
   * assigns: in `dub` the kneeling one is first ('knee') and the one with the sword second
   * ('reach'), so a queen knighting a man is read as he, she.
   */
  poses: readonly [Posture, Posture];
  /** Distance between the two people, in heights of a person. */
  apart: number;
  /**
   * Entries with both a table and an object keep `at` equal to the table's height, 0.34 in `play`
   * and 0.42 in `teach`, so change the two together. In `play` the table is narrower than the
   * distance between the people (0.5 against 0.78); in `teach`, the one entry with `isBefore`, it
   * is wider than that distance (0.96 against 0.46).
   */
  table?: readonly [wide: number, high: number, isBefore?: boolean];
  /** Height of the object between the two people, in heights of a person. */
  at?: number;
  /**
   * Size of the object placed by `at`; the entries that give one of the two give both.
   */
  size?: number;
  /** Default object, if the prompt names none. */
  usually?: ThingName;
  /** Height at which the second person is carried, in heights of a person. */
  up?: number;
  /**
   * Given where `apart` says little about the breadth of the scene, as when the second person lies
   * down: in `vanquish` the two are 0.1 apart, yet `wide` is 1.3.
   */
  wide?: number;
  /**
   * Independent of `isBehind`: `dub` sets this one alone, `arrest` just the other, and `lap` both.
   */
  isOver?: boolean;
  /** The second person stands behind the first and looks in the same direction. */
  isBehind?: boolean;
  areFond?: boolean;
  /**
   * The outer index is the person, the inner one the hand, far before near. An undefined slot asks
   * for no touch by that hand, so `slap` with [[undefined, 'mouth']] directs the first person's
   * near hand alone. In `dub` the leading [] keeps the second person's hands at index 1. In
   * `hold`, where both look the same way, the first one's near hand meets the second one's far
   * hand at 'side'.
   */
  hands?: readonly [readonly [far?: TouchPoint, near?: TouchPoint], (readonly [far?: TouchPoint, near?: TouchPoint])?];
  /** Tools in the near hands of both people, if the prompt names none. */
  tools?: readonly [HandToolName?, HandToolName?];
  /** Default seat, if the prompt names none. */
  couch?: ThingName;
  place?: PlaceName;
  /**
   * Comes from `bedside`. `vanquish` and `mourn` also have a second person in the pose 'lie', but
   * without this flag; they lower that person with an `up` of -0.27 instead.
   */
  isAbed?: boolean;
  areTurned?: boolean;
  /**
   * Together with the feelings, this is what sets `kiss` apart from `hug`: both spread `clasped`
   * and have an `apart` of 0.24.
   */
  areClose?: boolean;
  /**
   * Comes from `clasped`, so `hug`, `waltz` and `kiss` have it, while `dance`, where the partners
   * stand 0.56 apart, does not.
   */
  isClasped?: boolean;
  /**
   * Position of the second person if the first one carries them, relative to the carried person's height: for adults
   * (`grown`) and children (`small`). `hold` is the position of the near hand on a child.
   */
  carried?: Record<'grown' | 'small' | 'hold', readonly [aside: number, up: number]>;
  /** Both heads are at the same height, so an adult kneels down to a child. */
  isLevel?: boolean;
  /**
   * Faces of the first and the second person. 'asleep' is also given to people who are awake, such
   * as both partners in `kiss`, so it must not be taken as a sign that someone sleeps or lies
   * down.
   */
  feel?: readonly [Feeling, Feeling];
}

/**
 * For work on the hair of someone seated in front. `as const` is needed in these fragments:
 * without it `poses` would widen to an array of strings and the entries would fail the check
 * against `PairAction`. A spread is shallow and the later field wins, so `massage` replaces the
 * whole `hands` value and no 'hair' remains.
 */
const behind = {
  poses: ['ease', 'sit'],
  apart: 0.26,
  isBehind: true,
  hands: [['hair', 'hair']],
  feel: ['smile', 'smile'],
} as const;
/**
 * For work on the face or chest of a seated person. It has no `hands`, so the entries add their
 * own; `shave` and `listen` keep these feelings, while `drill` swaps 'calm' for 'fear'.
 */
const before = { poses: ['stoop', 'sit'], apart: 0.5, feel: ['thinking', 'calm'] } as const;
/**
 * The far hand steadies the patient's hand while the near one works on the forearm. `bandage` and
 * `inject` stay in the hospital; `ink` overrides the place with a living room. Feelings are left
 * to the entries.
 */
const onArm = {
  poses: ['stoop', 'proffer'],
  apart: 0.6,
  place: 'hospital',
  hands: [['hand', 'forearm']],
} as const;
/**
 * The second person lies in bed and the first stays beside it. `operate` changes just the first
 * pose but has to repeat 'lie', because an override replaces the whole pair.
 */
const bedside = { poses: ['tend', 'lie'], apart: 0.12, isAbed: true, wide: 1.16 } as const;

/**
 * A full height of distance leaves room for what is thrown. The entries that spread this differ in
 * their tool alone.
 */
const hurled = { poses: ['cast', 'recoil'], apart: 1, feel: ['anger', 'fear'] } as const;

/**
 * Has no `apart`, so it is not a complete `PairAction`: an entry that spreads it without adding a
 * distance is rejected by the type check. The near hands go to different points, 'blade' and
 * 'loin', and `isLevel` lets the same embrace work for an adult with a child.
 */
const clasped = {
  poses: ['hug', 'hug'],
  isClasped: true,
  isLevel: true,
  hands: [
    [undefined, 'blade'],
    [undefined, 'loin'],
  ],
} as const;

/** The person who acts comes first. */
export const pairActions = {
  burn: { ...hurled, tools: ['fire'] },
  strike: { ...hurled, tools: ['storm'] },
  enchant: { ...hurled, tools: ['magic'] },
  braid: { ...behind, place: 'livingroom' },
  comb: { ...behind, tools: ['comb'], place: 'livingroom' },
  trim: { ...behind, tools: ['scissors'], place: 'bathroom' },
  massage: { ...behind, hands: [['nape', 'nape']], place: 'livingroom', feel: ['smile', 'asleep'] },
  shave: { ...before, place: 'bathroom', hands: [['shoulder', 'mouth']], tools: ['razor'] },
  paintFace: { ...before, hands: [[undefined, 'mouth']], tools: ['brush'], feel: ['smile', 'calm'] },
  bandage: { ...onArm, tools: ['bandage'], feel: ['thinking', 'sorrow'] },
  inject: { ...onArm, tools: ['syringe'], feel: ['smile', 'worry'] },
  listen: { ...before, place: 'hospital', hands: [['shoulder', 'chest']], tools: ['stethoscope'] },
  ink: { ...onArm, place: 'livingroom', tools: ['needle'], feel: ['thinking', 'calm'] },
  drill: {
    ...before,
    place: 'dentistroom',
    hands: [['shoulder', 'mouth']],
    tools: ['needle'],
    feel: ['thinking', 'fear'],
  },
  spoon: {
    ...before,
    place: 'livingroom',
    hands: [[undefined, 'mouth']],
    tools: ['spoon'],
    feel: ['smile', 'surprise'],
  },
  measure: { poses: ['ease', 'stand'], apart: 0.42, hands: [['shoulder', 'shoulder']], tools: ['tape'] },
  arrest: {
    poses: ['ease', 'loose'],
    apart: 0.24,
    isBehind: true,
    hands: [['nape', 'wrist']],
    tools: ['cuffs'],
    feel: ['anger', 'sorrow'],
  },
  rob: {
    poses: ['sneak', 'loose'],
    apart: 0.5,
    isBehind: true,
    feel: ['smirk', 'smile'],
  },
  bite: {
    poses: ['stoop', 'loose'],
    apart: 0.25,
    isBehind: true,
    hands: [['waist', 'shoulder']],
    feel: ['grin', 'fear'],
  },
  crown: {
    poses: ['reach', 'kneel'],
    apart: 0.46,
    hands: [['crown', 'crown']],
    tools: ['crown'],
    feel: ['smile', 'proud'],
  },
  marry: {
    poses: ['ease', 'ease'],
    apart: 0.42,
    hands: [
      ['palm', 'palm'],
      ['palm', 'palm'],
    ],
    feel: ['smile', 'smile'],
  },
  greet: {
    poses: ['ease', 'ease'],
    apart: 0.46,
    hands: [
      [undefined, 'high'],
      [undefined, 'high'],
    ],
    feel: ['laugh', 'laugh'],
  },
  toast: {
    poses: ['ease', 'ease'],
    apart: 0.5,
    hands: [
      [undefined, 'palm'],
      [undefined, 'palm'],
    ],
    tools: ['wine', 'wine'],
    feel: ['laugh', 'smile'],
  },
  read: { poses: ['sit', 'sit'], apart: 0.4, couch: 'sofa', place: 'livingroom', feel: ['smile', 'smile'] },
  pillows: { poses: ['throw', 'throw'], apart: 0.62, tools: ['pillow', 'pillow'], feel: ['laugh', 'grin'] },
  duel: {
    poses: ['punch', 'punch'],
    apart: 0.92,
    hands: [
      [undefined, 'hilt'],
      [undefined, 'hilt'],
    ],
    tools: ['blade', 'blade'],
    feel: ['anger', 'shout'],
  },
  toss: { poses: ['throw', 'up'], apart: 0.9, at: 0.98, size: 0.15, usually: 'ball', feel: ['laugh', 'laugh'] },
  photograph: { poses: ['aim', 'akimbo'], apart: 0.78, tools: ['camera'], feel: ['thinking', 'smile'] },
  snowballs: {
    poses: ['throw', 'throw'],
    apart: 0.8,
    tools: ['snowball', 'snowball'],
    place: 'snowfield',
    feel: ['laugh', 'laugh'],
  },
  pelt: { poses: ['throw', 'recoil'], apart: 0.8, at: 0.92, size: 0.13, usually: 'ball', feel: ['grin', 'surprise'] },
  snowball: {
    poses: ['throw', 'recoil'],
    apart: 0.8,
    tools: ['snowball'],
    place: 'snowfield',
    feel: ['grin', 'surprise'],
  },
  support: {
    poses: ['walk', 'walk'],
    apart: 0.3,
    isBehind: true,
    isOver: true,
    hands: [[undefined, 'blade']],
    feel: ['smile', 'smile'],
  },
  lap: {
    poses: ['sit', 'sit'],
    apart: 0.17,
    up: 0.2,
    wide: 0.7,
    isBehind: true,
    isOver: true,
    place: 'livingroom',
    feel: ['smile', 'laugh'],
  },
  vanquish: {
    poses: ['akimbo', 'lie'],
    apart: 0.1,
    up: -0.27,
    wide: 1.3,
    isBehind: true,
    isOver: true,
    feel: ['calm', 'asleep'],
  },
  mourn: {
    poses: ['tend', 'lie'],
    apart: 0.26,
    up: -0.27,
    wide: 1.36,
    isBehind: true,
    isOver: true,
    feel: ['sorrow', 'asleep'],
  },
  serenade: { poses: ['ease', 'swear'], apart: 0.7, feel: ['sing', 'smile'] },
  haul: { poses: ['carry', 'carry'], apart: 1.05, at: 0.54, size: 0.62, feel: ['worry', 'worry'] },
  shelter: {
    poses: ['clasp', 'akimbo'],
    apart: 0.24,
    isBehind: true,
    isOver: true,
    hands: [[undefined, 'waist']],
    feel: ['fear', 'calm'],
  },
  interrogate: {
    poses: ['work', 'play'],
    apart: 0.74,
    table: [0.5, 0.4],
    feel: ['anger', 'worry'],
  },
  pour: {
    poses: ['ease', 'ease'],
    apart: 0.62,
    hands: [
      [undefined, 'above'],
      [undefined, 'palm'],
    ],
    tools: ['teapot', 'cup'],
    feel: ['smile', 'smile'],
  },
  watchOver: { ...bedside, place: 'livingroom', feel: ['smile', 'asleep'] },
  operate: { ...bedside, poses: ['show', 'lie'], place: 'hospital', tools: ['needle'], feel: ['thinking', 'asleep'] },
  shoulder: { poses: ['stand', 'ride'], apart: -0.05, up: 0.505, isBehind: true, feel: ['smile', 'laugh'] },
  piggyback: {
    poses: ['porter', 'cling'],
    apart: 0.24,
    isBehind: true,
    carried: { grown: [-0.22, 0.1], small: [-0.21, 0.33], hold: [-44, -560] },
    wide: 0.76,
    up: 0.1,
    feel: ['smile', 'smile'],
  },
  bear: {
    poses: ['bearer', 'borne'],
    apart: 0.24,
    isBehind: true,
    carried: { grown: [0.19, 0.2], small: [-0.08, 0.345], hold: [136, -600] },
    wide: 0.9,
    up: 0.1,
    feel: ['worry', 'asleep'],
  },
  hug: { ...clasped, apart: 0.24, feel: ['proud', 'proud'] },
  dance: {
    poses: ['dance', 'dance'],
    apart: 0.56,
    hands: [
      [undefined, 'arch'],
      [undefined, 'arch'],
    ],
    feel: ['smile', 'laugh'],
  },
  waltz: { ...clasped, apart: 0.26, feel: ['smile', 'smile'] },
  tug: {
    poses: ['pull', 'pull'],
    apart: 0.56,
    at: 0.6,
    size: 0.22,
    hands: [
      ['edge', 'edge'],
      ['edge', 'edge'],
    ],
    feel: ['anger', 'shout'],
  },
  reunite: { poses: ['run', 'run'], apart: 0.8, feel: ['laugh', 'laugh'] },
  fight: { poses: ['punch', 'guard'], apart: 0.56, feel: ['anger', 'shout'] },
  umbrella: { poses: ['ease', 'ease'], apart: 0.3, isBehind: true, areFond: true },
  huddle: { poses: ['ease', 'ease'], apart: 0.3, isBehind: true, isOver: true, hands: [[undefined, 'blade']] },
  kissHand: {
    poses: ['courtesy', 'offer'],
    apart: 0.5,
    areClose: true,
    hands: [
      [undefined, 'palm'],
      [undefined, 'palm'],
    ],
    feel: ['asleep', 'smile'],
  },
  shootout: { poses: ['point', 'point'], apart: 1.1, tools: ['gun', 'gun'], feel: ['anger', 'anger'] },
  threaten: { poses: ['point', 'up'], apart: 0.86, tools: ['gun'], feel: ['anger', 'fear'] },
  drench: { poses: ['reach', 'recoil'], apart: 0.78, tools: ['drench'], feel: ['anger', 'surprise'] },
  slap: {
    poses: ['reach', 'recoil'],
    apart: 0.5,
    hands: [[undefined, 'mouth']],
    feel: ['anger', 'surprise'],
  },
  shove: {
    poses: ['push', 'recoil'],
    apart: 0.5,
    hands: [['chest', 'chest']],
    feel: ['anger', 'surprise'],
  },
  choke: {
    poses: ['push', 'stand'],
    apart: 0.42,
    hands: [['throat', 'throat']],
    feel: ['anger', 'fear'],
  },
  stab: {
    poses: ['punch', 'recoil'],
    apart: 0.6,
    hands: [[undefined, 'chest']],
    tools: ['dagger'],
    feel: ['anger', 'fear'],
  },
  punch: { poses: ['punch', 'recoil'], apart: 0.38, feel: ['shout', 'surprise'] },
  wrestle: { poses: ['wrestle', 'wrestle'], apart: 0.58, table: [0.44, 0.345], feel: ['shout', 'anger'] },
  play: {
    poses: ['play', 'play'],
    apart: 0.78,
    table: [0.5, 0.34],
    at: 0.34,
    size: 0.3,
    usually: 'cards',
    feel: ['thinking', 'smile'],
  },
  teach: { poses: ['work', 'work'], apart: 0.46, table: [0.96, 0.42, true], at: 0.42, size: 0.17 },
  drape: { poses: ['drape', 'stand'], apart: 0.25 },
  feed: { poses: ['reach', 'stand'], apart: 0.42, hands: [[undefined, 'mouth']] },
  hold: {
    poses: ['stand', 'stand'],
    apart: 0.34,
    isBehind: true,
    areFond: true,
    feel: ['smile', 'smile'],
    hands: [[undefined, 'side'], ['side']],
  },
  give: {
    poses: ['offer', 'offer'],
    apart: 0.5,
    at: 0.66,
    size: 0.13,
    hands: [
      [undefined, 'palm'],
      [undefined, 'palm'],
    ],
  },
  shake: {
    poses: ['offer', 'offer'],
    apart: 0.5,
    hands: [
      [undefined, 'palm'],
      [undefined, 'palm'],
    ],
  },
  mend: { poses: ['work', 'loose'], apart: 0.4, hands: [['arm', 'arm']] },
  kneel: { poses: ['kneel', 'offer'], apart: 0.62 },
  kiss: { ...clasped, apart: 0.24, areClose: true, feel: ['asleep', 'asleep'] },
  scare: { poses: ['up', 'recoil'], apart: 0.62, feel: ['shout', 'fear'] },
  scold: { poses: ['point', 'ponder'], apart: 0.62, feel: ['shout', 'worry'] },
  talk: { poses: ['offer', 'ponder'], apart: 0.56, feel: ['smile', 'laugh'] },
  whisper: {
    poses: ['ease', 'loose'],
    apart: 0.24,
    isLevel: true,
    isBehind: true,
    isOver: true,
    areClose: true,
    hands: [[undefined, 'blade']],
    feel: ['smirk', 'surprise'],
  },
  dub: {
    poses: ['knee', 'reach'],
    apart: 0.66,
    isOver: true,
    tools: [undefined, 'accolade'],
    hands: [[], [undefined, 'palm']],
    feel: ['asleep', 'proud'],
  },
  poke: { poses: ['reach', 'recoil'], apart: 0.5, hands: [[undefined, 'chest']], feel: ['smirk', 'surprise'] },
  tickle: { poses: ['stoop', 'recoil'], apart: 0.44, hands: [['waist', 'waist']], feel: ['grin', 'laugh'] },
  drag: {
    poses: ['pull', 'recoil'],
    apart: 0.66,
    hands: [
      ['palm', 'palm'],
      [undefined, 'palm'],
    ],
    feel: ['anger', 'worry'],
  },
  straighten: {
    poses: ['ease', 'stand'],
    apart: 0.42,
    place: 'bedroom',
    hands: [['shoulder', 'throat']],
    feel: ['smile', 'smile'],
  },
  fasten: {
    poses: ['ease', 'loose'],
    apart: 0.26,
    isBehind: true,
    place: 'bedroom',
    hands: [['nape', 'nape']],
    feel: ['smile', 'smile'],
  },
  touchFace: { ...before, place: 'livingroom', hands: [['shoulder', 'mouth']], feel: ['smile', 'worry'] },
  tieShoe: { poses: ['lace', 'akimbo'], apart: 0.44, feel: ['thinking', 'smile'] },
  backToBack: { poses: ['walk', 'walk'], apart: 0.36, areTurned: true, feel: ['calm', 'calm'] },
  propose: { poses: ['kneel', 'ponder'], apart: 0.56, tools: ['ringbox'], feel: ['smile', 'surprise'] },
} satisfies Record<string, PairAction>;
/**
 * The union follows the keys of the table, so a new entry extends it without further work, and
 * pairPose.test.ts tries that entry too. This relies on `satisfies`: annotating the table as a
 * Record with string keys would turn this type into plain `string`.
 */
export type PairActionName = keyof typeof pairActions;
