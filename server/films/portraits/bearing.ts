import type { Moved } from '../../../assets/src/world/posters/moved';
import { eased, within } from '../easing';

/** What somebody in a portrait does, as ways from how they sat there to something else, and perhaps back again. */

export interface Course {
  /** As they are when they have got there, after so many seconds of doing it. */
  to: (seconds: number) => Moved;
  /** How far they have got, from 0 to 1, at a part of the time that it takes. */
  way: (part: number) => number;
  /** What stays so when they are back. */
  leaves?: Moved;
}

/** They stay as they are then. */
export const held = (to: Moved | Course['to'], until = 0.4): Course => ({
  to: typeof to === 'function' ? to : () => to,
  way: part => eased(within(part, 0, until)),
});

/** They come back to how they were. */
export const passing = (to: Moved | Course['to'], [up, down] = [0.25, 0.75]): Course => ({
  to: typeof to === 'function' ? to : () => to,
  way: part => eased(within(part, 0, up)) * (1 - eased(within(part, down, 1))),
});

/** There and back in so many seconds, over and over. */
export const wave = (seconds: number, period: number) => Math.sin((seconds / period) * 2 * Math.PI);

const NUMBERS = ['tilt', 'turn', 'lean', 'across', 'up', 'sway'] as const;
const mix = (from: number, to: number, part: number) => from + (to - from) * part;

/** Parts of the way in which a hand leaves what it did before. */
const LEFT = 0.35;
/** And between which one face becomes another. */
const FACING = [0.3, 0.7] as const;

/** Somebody on their way from one bearing to another. */
export function between(from: Moved, to: Moved, part: number): Moved {
  if (part <= 0) return from;
  const now: Moved = { ...from };
  for (const name of NUMBERS) {
    const next = to[name];
    if (next !== undefined) now[name] = mix(from[name] ?? 0, next, part);
  }
  if (to.near !== undefined) now.near = mix(from.near ?? 1, to.near, part);
  if (to.gaze) {
    const [x, y] = from.gaze ?? [0, 0];
    now.gaze = [mix(x, to.gaze[0], part), mix(y, to.gaze[1], part)];
  }
  for (const name of ['thing', 'atop'] as const) {
    const [own, next] = [from[name] ?? {}, to[name]];
    if (!next) continue;
    now[name] = {
      x: mix(own.x ?? 0, next.x ?? 0, part),
      y: mix(own.y ?? 0, next.y ?? 0, part),
      turn: mix(own.turn ?? 0, next.turn ?? 0, part),
      size: mix(own.size ?? 1, next.size ?? 1, part),
      opacity: mix(own.opacity ?? 1, next.opacity ?? 1, part),
      narrow: mix(own.narrow ?? 1, next.narrow ?? 1, part),
      tall: mix(own.tall ?? 1, next.tall ?? 1, part),
      glow: mix(own.glow ?? 0, next.glow ?? 0, part),
      atMouth: mix(own.atMouth ?? 0, next.atMouth ?? 0, part),
    };
  }
  if (to.act || to.reach !== undefined) {
    const isThere = part > LEFT;
    now.act = isThere ? to.act : from.act;
    now.reach = isThere ? ((part - LEFT) / (1 - LEFT)) * (to.reach ?? 1) : (from.reach ?? 1) * (1 - part / LEFT);
  }
  if ((to.feel || to.mien) && part > FACING[0]) {
    if (to.feel) now.feel = to.feel;
    if (to.mien) now.mien = to.mien;
    const turned = (part - FACING[0]) / (FACING[1] - FACING[0]);
    if (turned < 1) now.was = { feel: from.feel, mien: from.mien, part: turned };
  }
  return now;
}
