import { stride, swung } from '../../people/actor';
import type { Beat } from '../../script';
import { isBeast, isWinged, onWing, stepOf } from '../deeds/animals/bodies';
import { done, mix, type Point } from '../kit';
import type { Scene } from '../stage';
import type { Tie } from '../take';
import { type Being, tallOf, wideOf } from './being';
import type { Drawn } from './drawing';

/** What acts have in common: somebody goes where it is done, turns to whoever is meant, and reaches for it. */
export interface Acting {
  scene: Scene;
  beings: readonly Being[];
  beat: Beat;
  by: readonly Being[];
  to: readonly Being[];
  what?: Being;
  ties: readonly Tie[];
  /** From 0 to 1, and how long it has gone on. */
  part: number;
  seconds: number;
  /** Nothing was done before. */
  isFirst: boolean;
  /** Half of what is seen, across. */
  edge: number;
  /** Where everybody is as they were when it began. */
  drawn: () => Drawn;
  /** Draws what is nobody's, before all of them: smoke, sparks, sound; and the light of that. */
  adds: (drawing: string, glow?: string) => void;
}

const ARM = 105;
/** So much of an act's time somebody takes to get there. */
export const WAY = 0.36;

/** As far as they have got by then, with the steps that this takes. */
export function walks(acting: Acting, one: Being, x: number, till = 1, isFast = acting.beat.isFast === true) {
  const from = one.x;
  const way = x - from;
  if (Math.abs(way) < 14) return;
  const part = Math.min(1, acting.part / till);
  one.x = mix(from, x, part);
  if (part <= 0) return;
  if (Math.abs(way) > 40) one.flip = way < 0;
  one.stance = 'stand';
  one.on = undefined;
  if (part >= 1) return;
  const gone = Math.abs(way) * part;
  one.gone += gone;
  if (one.one.isPerson) {
    const step = gone / (isFast ? 330 : 230) / Math.max(0.5, one.one.high);
    const wide = isFast ? 44 : 27;
    one.pose = { ...one.pose, legs: stride(step, wide), arms: swung(step, wide), lean: isFast ? 12 : 3 };
  } else if (isWinged(one.one) && one.y < -20) Object.assign(one, { as: onWing(one.one, acting.seconds).as });
  else if (isBeast(one.one)) {
    const { as, turn = 0 } = stepOf(one.one, gone, isFast);
    one.as = as;
    one.turn = turn;
  }
}

/** Beside it, at the side where they are already. */
export function besideOf(one: Being, other: Being, isOpposite = false) {
  const room = other.one.isPerson ? 70 : 20;
  const side = one.x <= other.x !== isOpposite ? -1 : 1;
  const half = Math.min(wideOf(other) / 2, 420);
  return other.x + side * (half + room + (one.one.isPerson ? 50 * one.one.high : wideOf(one) / 2));
}

/** Goes there, if that is too far for a hand; then the rest of the time is left for what is done. */
export function comes(acting: Acting, one: Being, other: Being | undefined) {
  if (!other || other.id === one.id || other.heldBy === one.id) return acting.part;
  const target = carrierOf(acting, other);
  if (target.id === one.id || one.on?.at === target.id || one.stance !== 'stand') return acting.part;
  // Of two who play chess one sits at each side.
  const nth = acting.by.indexOf(one);
  const isOpposite = nth % 2 === 1 && acting.by[0]!.x <= target.x === one.x <= target.x;
  const x = besideOf(one, target, isOpposite);
  const isFar = isOpposite || Math.abs(target.x - one.x) > Math.abs(x - target.x) + ARM * 0.6;
  turnsTo(one, target);
  if (!isFar) return acting.part;
  walks(acting, one, x, WAY);
  if (acting.part >= WAY) turnsTo(one, target);
  return Math.max(0, (acting.part - WAY) / (1 - WAY));
}

/** What it lies on, or who has it. */
export function carrierOf({ beings }: Acting, one: Being): Being {
  const at = one.heldBy ?? one.on?.at;
  return at === undefined || at === one.id ? one : beings[at]!;
}

export function turnsTo(one: Being, other: Being) {
  if (one.id === other.id || Math.abs(one.x - other.x) < 8) return;
  one.flip = other.x < one.x;
}

/** Their eyes and their head are at it. */
export function looksAt(acting: Acting, one: Being, other: Being, part = done(acting.part, 0, 0.25)) {
  const { seen, footOf } = acting.drawn();
  turnsTo(one, carrierOf(acting, other));
  if (!one.one.isPerson) return;
  const [, from] = seen(one.id).head;
  const to = other.one.isPerson ? seen(other.id).head[1] : footOf(other.id)[1] - tallOf(other) * 0.5;
  const far = Math.max(140, Math.abs(other.x - one.x));
  const low = (Math.atan2(to - from, far) * 180) / Math.PI;
  one.pose = {
    ...one.pose,
    gaze: 0.85 * part,
    nod: Math.max(-20, Math.min(24, low * 0.55)) * part,
    eyes: [0.7 * part, Math.max(-1, Math.min(1, low / 40)) * part],
  };
}

/** The middle of it, or what one takes hold of. */
export function gripOf(acting: Acting, other: Being): Point {
  const { seen, footOf } = acting.drawn();
  if (other.heldBy !== undefined) return seen(other.heldBy).near;
  const [x, y] = footOf(other.id);
  if (!other.one.isPerson) return [x, y - Math.min(tallOf(other) * 0.6, 330)];
  const [hx, hy] = seen(other.id).head;
  return [hx, hy + 120 * other.one.high];
}

export function reaches(one: Being, at: Point, part: number, hands: 'both' | 'near' = 'near', apart = 24) {
  const way = one.flip ? -1 : 1;
  one.reach = [
    hands === 'both' ? { at: [at[0] - way * apart, at[1] + apart * 0.6], part } : one.reach[0],
    { at, part },
  ];
}

/** There and back while it goes on. */
export const sways = ({ seconds, part }: Acting, each = 1, ahead = 0) =>
  part <= 0 || part >= 1 ? 0 : Math.sin((seconds / each + ahead) * 6.283) * Math.min(1, part * 8, (1 - part) * 8);

/** Comes up, and is gone again in the end. */
export const passing = (part: number) => done(part, 0, 0.2) * (1 - done(part, 0.85, 1));

/** What an act does with those who are there. */
export type Play = (acting: Acting) => void;

export const isAlive = ({ one }: Being) => one.isPerson || isBeast(one);
export const aim = ({ to, what }: Acting) => to[0] ?? what;
