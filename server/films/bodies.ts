/*
 * Turns places given as shares of the picture into bodies measured in its heights, and applies
 * moves to them. Widths and x are multiplied by `edge`, so that lengths across and down can be
 * compared. `moved` and `taken` both add the move themselves, so they need bodies as they stood
 * before it.
 */
import type { Ready } from './cutouts';
import type { Body, Handled, Spot } from './grips';
import type { Move } from './moment';

/** Where somebody is, in heights of the picture, whose sides are as `edge` to 1. */
export const bodyOf = (
  { name, left, top, width: wide, height: high, surface = 0, foot, stature }: Ready,
  edge: number,
): Body => ({
  name,
  ...(stature && { stature: { x: stature.x * edge, y: foot, tall: stature.tall * edge, build: stature.build } }),
  surface: top + surface * high,
  left: left * edge,
  top,
  wide: wide * edge,
  high,
});

/** A thing in the hand of whoever goes somewhere: it stays where it was beside them, and becomes as small. */
export function taken(own: Handled, thing: Body, doer: Body, { x, y, high, seen }: Move): Handled {
  // Everything shrinks towards the doer's feet: with `high` at 0.5, what was 0.2 to their right is
  // 0.1 to their right, before x is added.
  const feet = { x: doer.left + doer.wide / 2, y: doer.top + doer.high };
  const beside = (at: Spot): Spot => ({
    x: feet.x + x + (at.x - feet.x) * high,
    y: feet.y + y + (at.y - feet.y) * high,
  });
  const [middle, foot] = [thing.left + thing.wide / 2, thing.top + thing.high];
  // The thing's x and y count from the middle of its foot, so they become a place for `beside` and
  // are counted from there again below.
  const there = beside({ x: middle + own.thing.x, y: foot + own.thing.y });
  const { stream } = own;
  return {
    ...own,
    thing: {
      ...own.thing,
      x: there.x - middle,
      y: there.y - foot,
      wide: own.thing.wide * high,
      high: own.thing.high * high,
      seen: own.thing.seen * seen,
    },
    ...(stream && { stream: { ...stream, ...beside(stream), power: stream.power * seen } }),
  };
}

/**
 * The middle and the foot stay put while the size changes: 0.4 wide at a `wide` of -0.5 becomes
 * 0.2, and `left` goes 0.1 to the right.
 */
export const moved = ({ name, left, top, wide, high, surface, stature }: Body, move: Move): Body => ({
  name,
  ...(stature && {
    stature: { ...stature, x: stature.x + move.x, y: stature.y + move.y, tall: stature.tall * move.high },
  }),
  surface: surface + move.y,
  left: left + move.x + (wide * (1 - Math.abs(move.wide))) / 2,
  top: top + move.y + high * (1 - move.high),
  wide: wide * Math.abs(move.wide),
  high: high * move.high,
});

/**
 * This stays a share of the picture's width, unlike the x of a body.
 */
export const middleOf = ({ left, width }: Ready) => left + width / 2;
