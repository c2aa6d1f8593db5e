import type { Posture } from '../../people/figure';
import type { MienName } from '../../people/miens';
import { isBeast } from '../deeds/animals/bodies';
import { type Point, place } from '../kit';
import { mounted } from '../mounts';
import type { Player, Put, Scene, Seen } from '../stage';
import type { Hull } from './hull';
import type { Voyage } from './voyage';
import type { Tone } from './water';

/** How everybody is at a moment of a voyage, and how that is drawn. */
export interface Body {
  id: number;
  one: Player;
  /** Their feet; of whoever sits or flies, their hip. */
  x: number;
  y: number;
  turn: number;
  flip: boolean;
  scale: number;
  stance: 'sit' | 'stand' | 'kneel' | 'air' | 'swim' | 'gone';
  /** In the boat or on the pier, in the water, or on the shore behind. */
  at: 'aboard' | 'water' | 'ashore' | 'far' | 'behind' | 'outside';
  face?: MienName;
  pose: Posture;
  hands?: Put['hands'];
  holds?: Put['holds'];
  /** They have got there, and go no farther. */
  isStill?: boolean;
  /** They do something just now, and don't only look on. */
  isBusy: boolean;
}

export interface Deck {
  scene: Scene;
  voyage: Voyage;
  hull: Hull;
  half: number;
  tone: Tone;
  /** In seconds. */
  now: number;
  bodies: Map<number, Body>;
  /** Drawn before those who are in the boat, and over the water before her. */
  before: string;
  over: string;
  /** How the boat lies: turned, sunk, burning, under way. */
  tilt: number;
  sunk: number;
  shift: number;
  flames: number;
  pace: number;
  /** The ship farther out, and what has become of her. */
  offing: { x: number; y: number; scale: number; tilt: number; sunk: number; flames: number };
  /** What else one wants to see just now. */
  points: Point[];
  /** Where the river ends and falls. */
  brink?: number;
  isDark: number;
  /** Up to there is road, and then water. */
  edge?: number;
  /** Nothing is below her. */
  isFalling?: boolean;
}

const NOWHERE = { near: [0, 0], far: [0, 0], head: [0, 0] } as const;
const SIT: Posture['legs'] = [
  [84, 50, 1, 0.5],
  [78, 46, 1, 0.5],
];
const KNEEL: Posture['legs'] = [
  [84, 2],
  [6, -84],
];

export const alive = ({ one }: Body) => one.isPerson || isBeast(one);

/** Where somebody's face is, without drawing them. */
export function headOf({ one, x, y, stance, scale }: Body): Point {
  const tall = one.tall * scale;
  if (!one.isPerson) return [x + one.wide * scale * 0.3, y - tall * 0.8];
  const up = { sit: 0.46, air: 0.4, stand: 0.88, kneel: 0.66, swim: 0.88, gone: 0 }[stance];
  return [x, y - tall * up];
}

export function drawn(deck: Deck, body: Body): Seen {
  const { one, x, y, turn, flip, scale, stance, face, pose, hands, holds } = body;
  const { now } = deck;
  // Whoever rides does so wherever they are.
  if (one.mount && stance === 'stand')
    return {
      ...NOWHERE,
      drawing: place(
        mounted(one, { flip }, now * 2.2, true, { face, ...(body.pose.gaze && { gaze: body.pose.gaze }) }),
        { x, y, scale },
      ),
    };
  if (!one.isPerson) {
    const isOnFoot = stance === 'stand' && body.isBusy && !body.isStill;
    const gait = stance === 'air' || stance === 'swim' || isOnFoot ? ('run' as const) : one.thing?.gait;
    return one.act({
      x,
      y,
      turn,
      flip,
      scale,
      isAloft: true,
      as: isBeast(one) ? { gait, phase: (now * 1.1) % 1 } : {},
    });
  }
  const breath = 1.4 * Math.sin(now * 2.2 + body.id);
  const own: Posture = {
    wind: 0.22,
    wave: now,
    nod: breath,
    face,
    ...(stance === 'sit' && { isAloft: true, legs: SIT }),
    ...(stance === 'air' && { isAloft: true }),
    ...(stance === 'kneel' && { legs: KNEEL }),
    ...pose,
  };
  return one.act({ x, y, turn, flip, scale, isAloft: true, hands, holds, pose: own });
}

/** Somebody who looks on turns to it. */
export function watches(body: Body, [x, y]: Point, face: MienName | undefined, part = 1) {
  if (body.stance === 'gone' || !alive(body)) return;
  const [hx, hy] = headOf(body);
  if (Math.abs(x - hx) > 40) body.flip = x < hx;
  const low = (Math.atan2(y - hy, Math.max(120, Math.abs(x - hx))) * 180) / Math.PI;
  body.pose = {
    ...body.pose,
    gaze: 0.8 * part,
    nod: Math.max(-20, Math.min(26, low * 0.5)) * part,
    eyes: [0.7 * part, Math.max(-1, Math.min(1, low / 40)) * part],
  };
  if (face && part > 0.3) body.face = face;
}

/** Where the lighthouse stands, and how large. */
export const towerOf = ({ half, voyage }: Pick<Deck, 'half' | 'voyage'>) => ({
  x: voyage.craft === 'none' ? -560 : half + 210,
  size: 0.62,
});
