import type { PortraitAddition } from '../../../art/covers/posters/portraitAdditions';
import type { ItemShift, PersonMovement, ThingBroughtIntoPicture } from '../../../art/heads/personMovementTypes';
import { easeInOut, progressWithin } from '../easing';

export interface PoseMovement {
  /** Returns the target pose. It can change with the time since the start of the movement, for example for waving. */
  to: (seconds: number) => PersonMovement;
  /** Returns how near the person is to the target pose, from 0 to 1; `part` is the elapsed share of the movement. */
  way: (part: number) => number;
  /** Changes that remain after the movement, such as a hat that was taken off. */
  leaves?: PersonMovement;
  /** Returns things and effects that appear around the person. */
  around?: (seconds: number, way: number, part: number) => readonly PortraitAddition[];
  /** The movement continues while the next ones happen. */
  isLasting?: boolean;
  /**
   * Pose before the movement, for portraits that are drawn for the video. To take off a hat, for example, the person
   * must wear one.
   */
  begins?: PersonMovement;
  /** Start and end of this step, as shares of the whole movement. */
  span?: readonly [from: number, till: number];
  next?: PoseMovement;
}

/** One step of a movement, with its start, end and target pose. With `hurries`, it begins slowly and ends suddenly. */
type Leg = readonly [from: number, till: number, to: PersonMovement | PoseMovement['to'], hurries?: boolean];

/** Each step begins with the pose in which the previous one ended. */
export function joinMovements([from, till, to, hurries]: Leg, ...others: readonly Leg[]): PoseMovement {
  const [next, ...rest] = others;
  return {
    to: typeof to === 'function' ? to : () => to,
    way: hurries ? part => part ** 2 : easeInOut,
    span: [from, till],
    ...(next && { next: joinMovements(next, ...rest) }),
  };
}
export const listMovementSteps = (course: PoseMovement): readonly PoseMovement[] => [
  course,
  ...(course.next ? listMovementSteps(course.next) : []),
];

export const moveAndHold = (to: PersonMovement | PoseMovement['to'], until = 0.4): PoseMovement => ({
  to: typeof to === 'function' ? to : () => to,
  way: part => easeInOut(progressWithin(part, 0, until)),
});

export const moveAndReturn = (to: PersonMovement | PoseMovement['to'], [up, down] = [0.25, 0.75]): PoseMovement => ({
  to: typeof to === 'function' ? to : () => to,
  way: part => easeInOut(progressWithin(part, 0, up)) * (1 - easeInOut(progressWithin(part, down, 1))),
});

export const PUSH_GLASSES_UP: PoseMovement = joinMovements(
  [0, 0.4, { act: 'rim', slid: 34, gaze: [0, 0.3] }],
  [0.46, 0.6, { slid: -6, tilt: -3, gaze: [0, 0] }],
  [0.68, 0.95, { slid: 0, tilt: 0, reach: 0 }],
);

/** Value of a regular movement, from -1 to 1; `period` is the duration of one repetition in seconds. */
export const oscillate = (seconds: number, period: number) => Math.sin((seconds / period) * 2 * Math.PI);

const NUMBERS = ['tilt', 'turn', 'lean', 'across', 'up', 'sway', 'slid', 'sunk', 'shed'] as const;
export const interpolateNumbers = (from: number, to: number, part: number) => from + (to - from) * part;

const GESTURE_CHANGE_PROGRESS = 0.35;
/** The facial expression changes between these two moments of the movement. */
const FACING = [0.3, 0.7] as const;

export const REST_POSITION: Required<ItemShift> = {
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
const names = Object.keys(REST_POSITION) as (keyof ItemShift)[];

/** Values that are missing in `to` return to their original, but a bitten thing stays bitten. */
const along = (from: ItemShift, to: ItemShift, part: number): ItemShift =>
  Object.fromEntries(
    names.flatMap(name => {
      const now =
        name === 'bites'
          ? (from.bites ?? 0)
          : name === 'split'
            ? Math.max(from.split ?? 0, (to.split ?? 0) * part)
            : interpolateNumbers(from[name] ?? REST_POSITION[name], to[name] ?? REST_POSITION[name], part);
      return now === REST_POSITION[name] ? [] : [[name, now]];
    }),
  );

const POSITION_BELOW_PICTURE: ItemShift = { y: 1000 };

function broughtAlong(
  from: ThingBroughtIntoPicture | undefined,
  to: ThingBroughtIntoPicture,
  part: number,
): ThingBroughtIntoPicture {
  const isSame = from?.thing.name === to.thing.name;
  return { ...to, shift: along(isSame ? from.shift : POSITION_BELOW_PICTURE, to.shift, part) };
}

/** `part` is the progress from 0 to 1. */
export function interpolatePoses(from: PersonMovement, to: PersonMovement, part: number): PersonMovement {
  if (part <= 0) return from;
  const now: PersonMovement = { ...from };
  for (const name of NUMBERS) {
    const next = to[name];
    if (next !== undefined) now[name] = interpolateNumbers(from[name] ?? 0, next, part);
  }
  if (to.near !== undefined) now.near = interpolateNumbers(from.near ?? 1, to.near, part);
  if (to.tinted) now.tinted = [to.tinted[0], interpolateNumbers(from.tinted?.[1] ?? 0, to.tinted[1], part)];
  if (to.opacity !== undefined) now.opacity = interpolateNumbers(from.opacity ?? 1, to.opacity, part);
  if (to.stride) now.stride = part < 1 ? to.stride : undefined;
  if (to.blown) now.blown = [interpolateNumbers(from.blown?.[0] ?? 0, to.blown[0], part), to.blown[1]];
  if (to.gaze) {
    const [x, y] = from.gaze ?? [0, 0];
    now.gaze = [interpolateNumbers(x, to.gaze[0], part), interpolateNumbers(y, to.gaze[1], part)];
  }
  for (const name of ['thing', 'atop', 'shade'] as const)
    if (to[name]) now[name] = along(from[name] ?? {}, to[name], part);
  if (to.brought) now.brought = broughtAlong(from.brought, to.brought, part);
  if (to.act || to.reach !== undefined) {
    const isThere = part > GESTURE_CHANGE_PROGRESS;
    now.act = isThere ? to.act : from.act;
    now.isBoth = isThere ? to.isBoth : from.isBoth;
    now.reach = isThere
      ? ((part - GESTURE_CHANGE_PROGRESS) / (1 - GESTURE_CHANGE_PROGRESS)) * (to.reach ?? 1)
      : (from.reach ?? 1) * (1 - part / GESTURE_CHANGE_PROGRESS);
  }
  const { open, ...mien } = to.mien ?? {};
  // The eyelids can move without a change of the facial expression.
  if (open !== undefined) now.mien = { ...now.mien, open: interpolateNumbers(from.mien?.open ?? 1, open, part) };
  const isOther = to.feel || Object.keys(mien).length > 0;
  if (isOther && part > FACING[0]) {
    if (to.feel) now.feel = to.feel;
    now.mien = { ...(to.feel ? {} : from.mien), ...mien, ...(now.mien?.open !== undefined && { open: now.mien.open }) };
    const turned = (part - FACING[0]) / (FACING[1] - FACING[0]);
    if (turned < 1) now.was = { feel: from.feel, mien: { ...from.mien, open: now.mien.open }, part: turned };
  }
  return now;
}

export function keepLastingPoseChanges(
  now: PersonMovement,
  { thing, atop, brought, ...leaves }: PersonMovement,
): PersonMovement {
  return {
    ...now,
    ...leaves,
    ...(thing && { thing: { ...now.thing, ...thing } }),
    ...(atop && { atop: { ...now.atop, ...atop } }),
    ...(brought && now.brought && { brought: { ...now.brought, shift: { ...now.brought.shift, ...brought.shift } } }),
  };
}
