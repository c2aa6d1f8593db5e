import type { Stance } from '../../../art/covers/posters/stances';
import type { Face } from '../../../art/heads/people';
import { table } from '../../../kit/table';
import { figure, HANG, type Posture, shouldersOf } from './figure';
import { frameOf } from './frames';
import type { Gesture } from './hand';
import type { Bend, Spot } from './limbs';
import { isBlinking, type Mien, type MienName, miens } from './miens';
import { armTo } from './reach';

/** Somebody from near by: the same person as from afar, with hands that do what faces say. */

export interface Bearing extends Pick<Stance, 'arms' | 'acts' | 'pose' | 'shoulders' | 'holds'> {
  face?: MienName;
  miming?: Partial<Mien>;
  gaze?: number;
  eyes?: readonly [number, number];
  wept?: number;
  /** Of the head, in degrees to its left side. */
  tilt?: number;
  /** How far what their hands do has come up, from 0 to 1. */
  up?: number;
  /** How long one has seen them: they blink, and breathe. */
  seconds?: number;
  wind?: number;
  isLitBehind?: boolean;
}

/** Their eyes are at 500, 462, and a face is some 560 high. */
export function half(face: Face, { up = 1, seconds = 0, tilt = 0, ...bearing }: Bearing) {
  const { gaze, eyes, wept = seconds, miming, face: name = 'calm', shoulders = [0, 0], holds, wind = 0.06 } = bearing;
  const blink = isBlinking(seconds, name.length) && { lids: 'shut' as const };
  const mien: Partial<Mien> = { ...miens[name], ...blink, ...miming };
  const frame = frameOf(face);
  const joints = shouldersOf(frame);
  const [far, near] = [0, 1].map(i => ofHand(bearing, i));
  const arms = [far, near].map((one, i): Bend => {
    if (!one) return HANG[i]!;
    if ('bend' in one) return one.bend;
    const rest: Spot = { x: i ? -46 : 44, y: 24 };
    const spot = { x: one.x * frame.wide ** 0.5, y: one.y * frame.trunk };
    return armTo({ x: rest.x + (spot.x - rest.x) * up, y: rest.y + (spot.y - rest.y) * up }, joints[i]!, 0);
  }) as [Bend, Bend];
  const posture: Posture = {
    arms,
    gestures: [far?.gesture, near?.gesture],
    holds: holds ? [undefined, { drawing: `<g transform="scale(.58)">${holds}</g>`, turn: 0 }] : undefined,
    face: name,
    miming: mien,
    gaze: gaze === undefined ? undefined : Math.sign(gaze || 1) * Math.abs(gaze),
    eyes,
    wept,
    nod: tilt,
    wind,
    wave: seconds * 0.8,
    isLitBehind: bearing.isLitBehind,
  };
  const breath = 0.5 * Math.sin(seconds * 2.1);
  return framed(figure(face, posture), frame.size * frame.head, breath + shoulders[1] * 0.03);
}

/** The same from behind. */
export const halfBehind = (face: Face) => {
  const { size, head } = frameOf(face);
  return framed(figure(face, { isBehind: true }), size * head);
};

/** So large that faces of all sizes are as high as each other. */
const LARGE = 12;
function framed({ drawing, head }: ReturnType<typeof figure>, size: number, low = 0) {
  const scale = LARGE / size;
  return `<g transform="translate(500 462) scale(${scale.toFixed(3)}) translate(${(-head.x).toFixed(2)} ${(-head.y + low).toFixed(2)})">${drawing}</g>`;
}

type Hand = (Spot | { bend: Bend }) & { gesture?: Gesture };
const at = (x: number, y: number, gesture: Gesture = 'flat'): Hand => ({ x, y, gesture });

/** Where the hand of the near arm goes, from their hip; that of the far one goes to the same place on its own side. */
const ACTS = table<Partial<Record<string, Hand>>>({
  chin: at(4, -119, 'fist'),
  mouth: at(7, -129),
  cheek: at(-17, -130),
  temple: at(-22, -150, 'point'),
  brow: at(-6, -158),
  hair: at(-18, -174),
  ear: at(-24, -142),
  heart: at(4, -84),
  belly: at(-2, -44),
  lapel: at(-9, -94, 'grip'),
  fist: at(-47, -126, 'fist'),
  palm: at(-52, -68, 'open'),
  stop: at(-50, -128, 'open'),
  warn: at(-40, -128, 'point'),
  two: at(-42, -120, 'open'),
  thumb: at(-34, -100, 'fist'),
  rest: at(-15, -121, 'fist'),
  hold: at(14, -62, 'grip'),
  bite: at(9, -122, 'fist'),
  psst: at(8, -129, 'point'),
});
const ARMS = table<Partial<Record<string, readonly [Bend, Bend]>>>({
  hip: [
    [50, -44],
    [-50, 44],
  ],
  back: [
    [14, -34],
    [-14, 34],
  ],
  bent: [
    [18, -40],
    [-18, 40],
  ],
});
const POSES = table<Partial<Record<string, readonly [Hand, Hand]>>>({
  folded: [at(-24, -72, 'grip'), at(24, -68, 'flat')],
  laced: [at(3, -34, 'grip'), at(-3, -34, 'grip')],
  joined: [at(5, -84), at(-1, -84)],
});

function ofHand({ acts, arms, pose, holds }: Bearing, i: number): Hand | undefined {
  if (holds && i === 1) return at(-8, -76, 'grip');
  const act = acts?.[i];
  const own = act && ACTS[act];
  if (own) return i || 'bend' in own ? own : { ...own, x: -own.x + (Math.abs(own.x) < 12 ? 8 : 4) };
  const posed = pose && POSES[pose]?.[i];
  if (posed) return posed;
  const bend = arms && ARMS[arms[i] ?? '']?.[i];
  return bend ? { bend } : undefined;
}
