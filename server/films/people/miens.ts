import { type Feeling, type Mien as Look, looks } from '../../../art/heads/feelings';

/** What a face says. */
export interface Mien extends Look {
  /** Tears run, and do not only stand in the eyes. */
  isWeeping?: boolean;
  /** They put it out. */
  hasTongue?: boolean;
  /** The colour that comes into it, and how much of that. */
  flush?: readonly [colour: string, amount: number];
  /** How far the head hangs, in degrees. */
  hangs?: number;
}

const RED = '#E0202E';

export const miens = {
  calm: looks.calm,
  glad: looks.smile,
  grin: looks.grin,
  laugh: looks.laugh,
  cheer: { ...looks.laugh, lids: 'wide', brow: [4, 26] },
  smirk: looks.smirk,
  sly: { lids: 'slit', lips: 'smirk', brow: [-18, 0], gaze: [0.9, 0] },
  wicked: { lids: 'slit', lips: 'grin', brow: [-34, -6] },
  tongue: { lids: 'wink', lips: 'smile', brow: [0, 16], hasTongue: true },
  wink: looks.wink,
  tender: { lids: 'half', lips: 'smile', brow: [14, 8], blush: true, flush: [RED, 0.06] },
  love: { lids: 'wide', lips: 'smile', brow: [14, 20], blush: true, flush: [RED, 0.1] },
  blush: { lids: 'half', lips: 'small', brow: [20, 10], blush: true, gaze: [-0.8, 0.7], flush: [RED, 0.13], hangs: 7 },
  proud: { ...looks.proud, hangs: -8 },
  sing: looks.sing,
  kiss: { lids: 'shut', lips: 'small', brow: [10, 8], blush: true },
  shut: looks.asleep,
  asleep: { ...looks.asleep, hangs: 12 },
  tired: { ...looks.tired, hangs: 9 },
  yawn: { lids: 'shut', lips: 'round', brow: [16, 18], bags: true, hangs: -8 },
  bored: looks.bored,
  thinking: looks.thinking,
  puzzled: { lids: 'open', lips: 'wave', brow: [-16, 14], gaze: [0.4, -0.6] },
  worry: looks.worry,
  guilty: { lids: 'half', lips: 'wave', brow: [30, 8], gaze: [-0.8, 0.8], sweat: true, hangs: 10 },
  sorrow: { ...looks.sorrow, hangs: 10 },
  crying: { ...looks.sorrow, gaze: [0, 0.3], isWeeping: true, hangs: 5 },
  /** Tears of joy. */
  moved: { lids: 'half', lips: 'smile', brow: [34, 10], isWeeping: true, blush: true, flush: [RED, 0.08] },
  sobbing: { lids: 'shut', lips: 'wail', brow: [38, 6], isWeeping: true, flush: [RED, 0.1], hangs: 6 },
  surprise: looks.surprise,
  shocked: { lids: 'wide', lips: 'round', brow: [18, 46], flush: ['#F4F2FF', 0.2] },
  fear: looks.fear,
  scream: { lids: 'wide', lips: 'shout', brow: [38, 36], sweat: true, flush: ['#F4F2FF', 0.2] },
  pain: { lids: 'shut', lips: 'shout', brow: [-20, -16], sweat: true, flush: [RED, 0.1] },
  squeeze: { lids: 'shut', lips: 'wave', brow: [-20, -14] },
  disgust: { lids: 'slit', lips: 'frown', brow: [-24, -10], flush: ['#7AB83A', 0.2], hangs: -6 },
  angry: looks.anger,
  shout: looks.shout,
  furious: { lids: 'slit', lips: 'shout', brow: [-42, -26], flush: [RED, 0.2] },
  stern: { lids: 'slit', lips: 'line', brow: [-26, -16] },
} satisfies Record<string, Mien>;
export type MienName = keyof typeof miens;

/** Lips that speak, so many seconds after they began. */
export function speaking(seconds: number, isCross = false): Look['lips'] {
  const sounds = isCross
    ? (['shout', 'round', 'frown', 'shout', 'line', 'wail', 'round', 'shout'] as const)
    : (['grin', 'round', 'small', 'laugh', 'small', 'grin', 'line', 'round'] as const);
  // Between two sentences somebody takes a breath.
  return seconds % 1.9 > 1.6 ? 'line' : sounds[Math.floor(seconds * 8.5) % sounds.length]!;
}

/** Everybody blinks now and then, each in their own time. */
export const isBlinking = (seconds: number, ahead = 0) => seconds > 0.7 && (seconds + ahead * 0.37) % 2.3 < 0.13;

const LIKE: Record<Feeling, MienName> = {
  smile: 'glad',
  laugh: 'laugh',
  smirk: 'smirk',
  calm: 'calm',
  thinking: 'thinking',
  surprise: 'surprise',
  worry: 'worry',
  anger: 'angry',
  sorrow: 'sorrow',
  wink: 'wink',
  fear: 'fear',
  crying: 'crying',
  tired: 'tired',
  tiredsmile: 'tender',
  bored: 'bored',
  proud: 'proud',
  grin: 'grin',
  asleep: 'asleep',
  shout: 'shout',
  gum: 'glad',
  sing: 'sing',
};
export const mienLike = (feeling: Feeling) => LIKE[feeling];
/** Whoever was told to be sad or tired is, whatever they do; a smile would be out of place at times. */
export const usualMien = (mouth: string | undefined): MienName =>
  mouth && mouth in LIKE && !/^(?:smile|asleep|sing|wink)$/.test(mouth) ? LIKE[mouth as Feeling] : 'calm';
