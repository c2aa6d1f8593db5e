/*
 * Wraps finished drawings so that they shift around a point or swing like a door, and lists verbs
 * for clocks.
 */
import { shiftDrawing } from '../../covers/posters/portraitMovement';
import type { ItemShift } from '../../heads/personMovementTypes';

/** The renderer fails on clipped and transparent parts far outside the picture. */
const limitMovement = (way: number | undefined, most: number) => way && Math.max(-most, Math.min(most, way));

export const shiftAroundPoint = (x: number, y: number, shift: ItemShift, ...drawing: string[]) =>
  shiftDrawing(drawing.join(''), { ...shift, x: limitMovement(shift.x, 1150), y: limitMovement(shift.y, 2000) }, [
    x,
    y,
  ]) ?? '';

export { arc, progressOfMovementStage as span } from '../../lib/movementEffects';

/**
 * The hinge (x, y) is moved to the origin first, so it stays in place while the door narrows. At
 * far = 1 and the default most, a fifth of the width is left.
 */
export const swingDoor = (x: number, y: number, far: number, drawing: string, most = 0.8) =>
  far > 0
    ? `<g transform="translate(${x} ${y}) skewY(${far * 9}) scale(${1 - most * far} ${1 + 0.04 * far}) translate(${-x} ${-y})">${drawing}</g>`
    : drawing;

export const CLOCK_MOVEMENT_VERBS = 'spin turn run rac whirl go tick mov pass fly flies advanc jump';
