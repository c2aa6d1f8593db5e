import type { Grasp } from '../../bodies/grasp';
import type { Point } from '../../bodies/pose';
import type { Person } from '../../bodies/stance';
import type { ThingName } from '../../things/drawings';
import type { Row } from '../../things/grips';
import { graspOf } from '../../things/holding';

/** The thing that is somebody's own. */
export interface Keepsake extends Pick<Person, 'grasps' | 'atop'> {
  /** How far they are moved to the right in their portrait, in thousandths of its width, and down. */
  shift?: Point;
  /** What it is that they have on their head. */
  topped?: ThingName;
}

export interface How {
  /** Where the hand is on the thing, in parts of its width and height. */
  by?: Point;
  turn?: number;
  isMirrored?: boolean;
  /** Where the other hand is, from the neck. */
  and?: Point;
  isOpen?: boolean;
  isHung?: boolean;
  isFar?: boolean;
  isBehind?: boolean;
  called?: string;
  /** Where the middle of the drawing is, from the neck, if the hand is not on it. */
  middle?: Point;
}

const withHands = (grasp: Grasp, at: Point, { and, isOpen, isHung, isFar, isBehind, called }: How): Grasp => ({
  drawing: grasp.drawing,
  span: grasp.span,
  at,
  ...(called && { called }),
  ...(and && { other: [and[0] - at[0], and[1] - at[1]] as const }),
  ...(isOpen && { isOpen }),
  ...(isHung && { isHung }),
  ...(isFar && { isFar }),
  ...(isBehind && { isBehind }),
});

/** A thing in their hand, so long in thousandths of a grown person; the hand is at a point from the neck. */
export const thing = (name: ThingName, long: number, at: Point, how: How = {}): Grasp => {
  const { by = [0.5, 0.5], turn = 0, isMirrored } = how;
  const row: Row = isMirrored ? [long, by[0], by[1], turn, 1] : [long, by[0], by[1], turn];
  return withHands(graspOf({ name }, false, { way: 'fist', row }), at, { called: name, ...how });
};

/** A thing as it lies in a hand, which is so far across it and down. */
export const inHand = (name: ThingName, long: number, by: Point, how: How = {}) =>
  thing(name, long, [0, 0], { by, ...how }).drawing;

/** A drawing of its own, around 0, 0, where the hand is. */
export const own = (drawing: string, at: Point, how: How = {}): Grasp => {
  const { turn = 0, isMirrored, middle = at } = how;
  return withHands(
    {
      drawing: `<g transform="translate(${middle[0] - at[0]} ${middle[1] - at[1]}) rotate(${turn})${isMirrored ? ' scale(-1 1)' : ''}">${drawing}</g>`,
      at,
      span: { left: -60, right: 60, top: -60 },
    },
    at,
    how,
  );
};

/** A hand with nothing in it: closed, unless it is open. */
export const near = (at: Point, isOpen = true) => own('', at, { isOpen });
export const far = (at: Point, isOpen = true) => own('', at, { isOpen, isFar: true });
