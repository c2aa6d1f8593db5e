import type { Grasp } from '../../bodies/grasp';
import type { Point } from '../../bodies/pose';
import type { PersonStance } from '../../bodies/stance';
import type { ThingName } from '../../things/drawings';
import type { GripMeasurements } from '../../things/grips';
import { createGrasp } from '../../things/holding';

export interface Keepsake extends Pick<PersonStance, 'grasps' | 'atop'> {
  /** Moves the thing to the right and down in the portrait, in thousandths of the portrait's width. */
  shift?: Point;
  topped?: ThingName;
}

export interface HoldingOptions {
  /** Position of the hand on the thing, as fractions of its width and height. */
  by?: Point;
  turn?: number;
  isMirrored?: boolean;
  /** Position of the second hand, measured from the neck. */
  and?: Point;
  isOpen?: boolean;
  isHung?: boolean;
  isFar?: boolean;
  isBehind?: boolean;
  called?: string;
  /** Centre of the drawing, measured from the neck, if no hand is on it. */
  middle?: Point;
}

const withHands = (
  grasp: Grasp,
  at: Point,
  { and, isOpen, isHung, isFar, isBehind, called }: HoldingOptions,
): Grasp => ({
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

/** `long` is in thousandths of a grown person's height; `at` is measured from the neck. */
export const createKeepsakeGrasp = (name: ThingName, long: number, at: Point, how: HoldingOptions = {}): Grasp => {
  const { by = [0.5, 0.5], turn = 0, isMirrored } = how;
  const row: GripMeasurements = isMirrored ? [long, by[0], by[1], turn, 1] : [long, by[0], by[1], turn];
  return withHands(createGrasp({ name }, false, { way: 'fist', row }), at, { called: name, ...how });
};

export const drawThingInHand = (name: ThingName, long: number, by: Point, how: HoldingOptions = {}) =>
  createKeepsakeGrasp(name, long, [0, 0], { by, ...how }).drawing;

export const createGraspForDrawing = (drawing: string, at: Point, how: HoldingOptions = {}): Grasp => {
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

export const near = (at: Point, isOpen = true) => createGraspForDrawing('', at, { isOpen });
export const createGraspOfEmptyFarHand = (at: Point, isOpen = true) =>
  createGraspForDrawing('', at, { isOpen, isFar: true });
