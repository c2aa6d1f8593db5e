import type { Around } from '../../../art/covers/posters/around';
import type { Brought, Moved, Shift } from '../../../art/heads/moving';
import { eased, within } from '../easing';

/** What somebody in a portrait does, as ways from how they sat there to something else, and perhaps back again. */

export interface Course {
  /** As they are when they have got there, after so many seconds of doing it. */
  to: (seconds: number) => Moved;
  /** How far they have got, from 0 to 1, at a part of the time that it takes. */
  way: (part: number) => number;
  /** What stays so when they are back. */
  leaves?: Moved;
  /** What is to be seen around them since then, and how far they have got. */
  around?: (seconds: number, way: number, part: number) => readonly Around[];
  /** It goes on while the next things happen. */
  isLasting?: boolean;
  /** How it has to be before, where somebody is only drawn for it: whoever takes off a hat has one. */
  begins?: Moved;
  /** The part of its time that it takes, if there is more to it, and what that is. */
  span?: readonly [from: number, till: number];
  next?: Course;
}

/** So much of the time, and how somebody is then; `hurries` leaves slowly and arrives at once. */
type Leg = readonly [from: number, till: number, to: Moved | Course['to'], hurries?: boolean];

/** One bearing after the other, each from where the one before has led. */
export function inTurn([from, till, to, hurries]: Leg, ...others: readonly Leg[]): Course {
  const [next, ...rest] = others;
  return {
    to: typeof to === 'function' ? to : () => to,
    way: hurries ? part => part ** 2 : eased,
    span: [from, till],
    ...(next && { next: inTurn(next, ...rest) }),
  };
}
/** All of these. */
export const legsOf = (course: Course): readonly Course[] => [course, ...(course.next ? legsOf(course.next) : [])];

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

/** Spectacles that have slipped are where they belong again. */
export const adjusted: Course = inTurn(
  [0, 0.4, { act: 'rim', slid: 34, gaze: [0, 0.3] }],
  [0.46, 0.6, { slid: -6, tilt: -3, gaze: [0, 0] }],
  [0.68, 0.95, { slid: 0, tilt: 0, reach: 0 }],
);

/** There and back in so many seconds, over and over. */
export const wave = (seconds: number, period: number) => Math.sin((seconds / period) * 2 * Math.PI);

const NUMBERS = ['tilt', 'turn', 'lean', 'across', 'up', 'sway', 'slid', 'sunk', 'shed'] as const;
export const mix = (from: number, to: number, part: number) => from + (to - from) * part;

/** Parts of the way in which a hand leaves what it did before. */
const LEFT = 0.35;
/** And between which one face becomes another. */
const FACING = [0.3, 0.7] as const;

/** Where it has always been, as it has always been. */
export const REST: Required<Shift> = {
  x: 0,
  y: 0,
  turn: 0,
  size: 1,
  opacity: 1,
  narrow: 1,
  tall: 1,
  glow: 0,
  atMouth: 0,
  atCrown: 0,
  atEyes: 0,
  aloft: 0,
  held: 0,
  bites: 0,
  split: 0,
  apart: 0,
  across: 0,
};
const names = Object.keys(REST) as (keyof Shift)[];

/** Whatever isn't named goes back to its place; what is eaten stays eaten. */
const along = (from: Shift, to: Shift, part: number): Shift =>
  Object.fromEntries(
    names.flatMap(name => {
      const now =
        name === 'bites'
          ? (from.bites ?? 0)
          : name === 'split'
            ? Math.max(from.split ?? 0, (to.split ?? 0) * part)
            : mix(from[name] ?? REST[name], to[name] ?? REST[name], part);
      return now === REST[name] ? [] : [[name, now]];
    }),
  );

/** From there things come that nobody had before them. */
const BELOW: Shift = { y: 1000 };

function broughtAlong(from: Brought | undefined, to: Brought, part: number): Brought {
  const isSame = from?.thing.name === to.thing.name;
  return { ...to, shift: along(isSame ? from.shift : BELOW, to.shift, part) };
}

/** Somebody on their way from one bearing to another. */
export function between(from: Moved, to: Moved, part: number): Moved {
  if (part <= 0) return from;
  const now: Moved = { ...from };
  for (const name of NUMBERS) {
    const next = to[name];
    if (next !== undefined) now[name] = mix(from[name] ?? 0, next, part);
  }
  if (to.near !== undefined) now.near = mix(from.near ?? 1, to.near, part);
  if (to.tinted) now.tinted = [to.tinted[0], mix(from.tinted?.[1] ?? 0, to.tinted[1], part)];
  if (to.opacity !== undefined) now.opacity = mix(from.opacity ?? 1, to.opacity, part);
  if (to.stride) now.stride = part < 1 ? to.stride : undefined;
  if (to.blown) now.blown = [mix(from.blown?.[0] ?? 0, to.blown[0], part), to.blown[1]];
  if (to.gaze) {
    const [x, y] = from.gaze ?? [0, 0];
    now.gaze = [mix(x, to.gaze[0], part), mix(y, to.gaze[1], part)];
  }
  for (const name of ['thing', 'atop', 'shade'] as const)
    if (to[name]) now[name] = along(from[name] ?? {}, to[name], part);
  if (to.brought) now.brought = broughtAlong(from.brought, to.brought, part);
  if (to.act || to.reach !== undefined) {
    const isThere = part > LEFT;
    now.act = isThere ? to.act : from.act;
    now.isBoth = isThere ? to.isBoth : from.isBoth;
    now.reach = isThere ? ((part - LEFT) / (1 - LEFT)) * (to.reach ?? 1) : (from.reach ?? 1) * (1 - part / LEFT);
  }
  const { open, ...mien } = to.mien ?? {};
  // Lids move by themselves: nobody gets another face for that.
  if (open !== undefined) now.mien = { ...now.mien, open: mix(from.mien?.open ?? 1, open, part) };
  const isOther = to.feel || Object.keys(mien).length > 0;
  if (isOther && part > FACING[0]) {
    if (to.feel) now.feel = to.feel;
    now.mien = { ...(to.feel ? {} : from.mien), ...mien, ...(now.mien?.open !== undefined && { open: now.mien.open }) };
    const turned = (part - FACING[0]) / (FACING[1] - FACING[0]);
    if (turned < 1) now.was = { feel: from.feel, mien: { ...from.mien, open: now.mien.open }, part: turned };
  }
  return now;
}

/** With what is left of something that is over. */
export function after(now: Moved, { thing, atop, brought, ...leaves }: Moved): Moved {
  return {
    ...now,
    ...leaves,
    ...(thing && { thing: { ...now.thing, ...thing } }),
    ...(atop && { atop: { ...now.atop, ...atop } }),
    ...(brought && now.brought && { brought: { ...now.brought, shift: { ...now.brought.shift, ...brought.shift } } }),
  };
}
