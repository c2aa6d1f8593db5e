/*
 * Describes the figure's moods as plain data: which face, how the head and body tilt, where the
 * arms go and which symbols float nearby. Nothing here paints the figure itself; `drawLumari`
 * reads an entry and decides the order of the layers. Things she holds are the exception, since
 * their markup is made right here when the module loads. Two poses are shared between moods and
 * are also used by the larger scenes, so a change to them shows up in several pictures. The
 * imports from the index and the arms are types alone and vanish at run time.
 */
import { place } from '../../../art/lib/svg';
import { pobbin } from '../pobbin';
import type { LumariMood } from '.';
import type { LumariArmPose } from './arms';
import { heart } from './moodSymbols';
import { drawFeatherPen, drawMagnifyingGlass } from './things';

/**
 * Neither arm has a `hand`, and that is what makes `drawLumari` paint them before the gown. The
 * wrists, 40 to either side of the middle, then disappear behind the gown while the elbows at 142
 * stick out. Adding a hand here would bring the arms in front and show the cuffs. Several moods
 * take `near` alone and give the other arm a gesture of its own.
 */
export const HANDS_ON_HIPS_POSE: { near: LumariArmPose; far: LumariArmPose } = {
  near: { elbow: [-142, 312], wrist: [-40, 346] },
  far: { elbow: [142, 310], wrist: [40, 346] },
};

/**
 * The creature is placed in the figure's coordinates and painted after the head; the forearms are
 * then painted again, which puts the hands in front of it. The turns of 78 and -78 point the
 * fingers inwards from both sides. Without them the hands would follow the forearms, which for the
 * near arm would mean about 117 degrees. The pose leaves out face, tilt and sink, so users spread
 * it into a mood and add those themselves.
 */
export const HOLDING_POBBIN_POSE: Pick<LumariMood, 'held' | 'near' | 'far'> = {
  held: place(pobbin({ facing: -8, ears: 0 }), { x: 2, y: 262, scale: 1.85 }),
  near: { elbow: [-136, 312], wrist: [-78, 342], hand: 'flat', turn: 78, flip: true },
  far: { elbow: [138, 310], wrist: [84, 340], hand: 'flat', turn: -78 },
};

/**
 * The keys are plain strings to the type checker, so a misspelled mood name is not refused.
 * Positive `tilt` and `lean` turn clockwise, and positive `sink` lowers the head. A mood's own
 * `held` stays fixed in the figure's coordinates, as with the heart in `love`, whereas `held` on
 * an arm turns with that hand, as with the pen in `determined`. Where `turn` is missing, the hand
 * follows the forearm: about -23 degrees for the near arm in `joy`. In `embarrassment` the raised
 * arm has no hand because it passes behind the head.
 */
export const lumariMoods: { [name: string]: LumariMood } = {
  admiration: {
    face: { eyes: 'stars', brows: 'high', mouth: 'grin', blush: 1.2 },
    tilt: 6,
    near: { elbow: [-128, 312], wrist: [-30, 220], hand: 'fist', turn: 22 },
    far: { elbow: [128, 310], wrist: [34, 216], hand: 'fist', turn: -22, flip: true },
    signs: ['sparkles'],
  },
  amusement: {
    face: { eyes: 'glad', brows: 'high', mouth: 'laugh' },
    tilt: 9,
    lean: 4,
    near: HANDS_ON_HIPS_POSE.near,
    far: { elbow: [142, 310], wrist: [34, 322], hand: 'flat' },
    signs: ['notes'],
  },
  anger: {
    face: { eyes: 'narrow', brows: 'cross', mouth: 'scream', blush: 1.3 },
    sink: 6,
    near: { elbow: [-148, 308], wrist: [-94, 334], hand: 'fist', turn: 74 },
    far: { elbow: [148, 306], wrist: [94, 334], hand: 'fist', turn: -74, flip: true },
    signs: ['anger'],
  },
  caring: {
    face: { eyes: 'calm', brows: 'soft', mouth: 'smile', blush: 1.2 },
    tilt: 9,
    ...HOLDING_POBBIN_POSE,
    signs: ['heart'],
  },
  confusion: {
    face: { eyes: 'aside', brows: 'level', farBrow: 'high', mouth: 'crooked' },
    tilt: -8,
    near: HANDS_ON_HIPS_POSE.near,
    far: { elbow: [130, 314], wrist: [74, 178], hand: 'pointing', turn: -22, flip: true },
    signs: ['question'],
  },
  curiosity: {
    face: { eyes: 'open', brows: 'high', mouth: 'small' },
    tilt: -5,
    lean: 4,
    near: HANDS_ON_HIPS_POSE.near,
    held: drawMagnifyingGlass(46, 0),
    far: { elbow: [152, 282], wrist: [112, 152], hand: 'fist', turn: -24, flip: true },
  },
  determined: {
    face: { eyes: 'open', brows: 'cross', mouth: 'smirk' },
    tilt: -4,
    near: HANDS_ON_HIPS_POSE.near,
    far: { elbow: [156, 290], wrist: [190, 180], hand: 'fist', turn: 6, flip: true, held: drawFeatherPen() },
    isWriting: true,
    signs: ['flames'],
  },
  disappointment: {
    face: { eyes: 'half', brows: 'worried', mouth: 'frown', blush: 0.8 },
    tilt: 10,
    sink: 14,
    near: { elbow: [-126, 356], wrist: [0, 378], hand: 'flat', turn: 92, flip: true },
    far: { elbow: [138, 318], wrist: [92, 152], hand: 'fist', turn: -18, flip: true },
    signs: ['sigh'],
  },
  disgust: {
    face: { eyes: 'tight', brows: 'cross', mouth: 'bleh', blush: 1.4, isSick: true },
    tilt: -9,
    near: HANDS_ON_HIPS_POSE.near,
    far: { elbow: [140, 306], wrist: [178, 206], hand: 'open', turn: 10, flip: true },
  },
  embarrassment: {
    face: { eyes: 'glad', brows: 'worried', mouth: 'grin', blush: 1.6 },
    tilt: 7,
    near: HANDS_ON_HIPS_POSE.near,
    far: { elbow: [196, 150], wrist: [100, 40] },
    signs: ['sweat'],
  },
  excitement: {
    face: { eyes: 'stars', brows: 'high', mouth: 'laugh', blush: 1.2 },
    near: { elbow: [-150, 290], wrist: [-176, 180], hand: 'fist' },
    far: { elbow: [150, 288], wrist: [176, 178], hand: 'fist', flip: true },
    signs: ['glitter'],
  },
  fear: {
    face: { eyes: 'wide', brows: 'worried', mouth: 'scream', blush: 0.01 },
    sink: 12,
    near: { elbow: [-126, 314], wrist: [-80, 168], hand: 'flat', turn: 8 },
    far: { elbow: [126, 312], wrist: [86, 166], hand: 'flat', turn: -8, flip: true },
    signs: ['sweats'],
  },
  flustered: {
    face: { eyes: 'tight', brows: 'worried', mouth: 'wobble', blush: 1.9 },
    sink: 4,
    near: { elbow: [-136, 316], wrist: [-116, 236], hand: 'open', turn: -4 },
    far: { elbow: [136, 314], wrist: [120, 234], hand: 'open', turn: 4, flip: true },
    signs: ['steam'],
  },
  gratitude: {
    face: { eyes: 'calm', brows: 'soft', mouth: 'smile', blush: 1.1 },
    tilt: 3,
    sink: 10,
    near: { elbow: [-132, 318], wrist: [-13, 268], hand: 'flat', turn: 4 },
    far: { elbow: [132, 316], wrist: [13, 268], hand: 'flat', turn: -4, flip: true },
    signs: ['sparkles'],
  },
  joy: {
    face: { eyes: 'glad', brows: 'high', mouth: 'laugh' },
    tilt: -5,
    near: { elbow: [-154, 284], wrist: [-196, 186], hand: 'open' },
    far: { elbow: [154, 282], wrist: [196, 184], hand: 'open', flip: true },
    signs: ['sparkles'],
  },
  love: {
    face: { eyes: 'glad', brows: 'soft', mouth: 'smile', blush: 1.4 },
    tilt: 8,
    held: heart(4, 262, 88),
    near: { elbow: [-140, 316], wrist: [-84, 312], hand: 'flat', turn: 44 },
    far: { elbow: [142, 314], wrist: [92, 310], hand: 'flat', turn: -44, flip: true },
    signs: ['hearts'],
  },
  neutral: {
    face: { eyes: 'open', brows: 'soft', mouth: 'smile' },
    tilt: -7,
    lean: 3,
    near: HANDS_ON_HIPS_POSE.near,
    far: { elbow: [146, 308], wrist: [184, 214], hand: 'open', turn: 12, flip: true },
  },
  pride: {
    face: { eyes: 'calm', brows: 'high', mouth: 'smirk' },
    tilt: -9,
    near: HANDS_ON_HIPS_POSE.near,
    far: { elbow: [138, 314], wrist: [44, 266], hand: 'flat', turn: -62 },
    signs: ['sparkles'],
  },
  sadness: {
    face: { eyes: 'calm', brows: 'worried', mouth: 'wobble', blush: 1.1, isWeeping: true },
    tilt: 8,
    sink: 14,
    near: { elbow: [-134, 312], wrist: [-66, 346], hand: 'flat', turn: 88, flip: true },
    far: { elbow: [134, 310], wrist: [66, 342], hand: 'flat', turn: -88 },
  },
  surprise: {
    face: { eyes: 'wide', brows: 'high', mouth: 'oh' },
    near: { elbow: [-146, 296], wrist: [-172, 200], hand: 'open', turn: -14 },
    far: { elbow: [146, 294], wrist: [172, 198], hand: 'open', turn: 14, flip: true },
    signs: ['exclamation'],
  },
};
