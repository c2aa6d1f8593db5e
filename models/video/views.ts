import { clamp } from '../../art/lib/light';
import type { MainArea } from '../artist/looking/mainArea';
import { clampedEaseInOut } from './easing';
import type { CameraMovement } from './videoEffects';

/** Visible part of a picture: `zoom` is its share of the width, and `x` and `y` are the position of its centre. */
export interface VisiblePictureArea {
  zoom: number;
  x: number;
  y: number;
}

/** Last view of each camera movement, if the video begins with the whole picture. */
const ENDS: Record<CameraMovement, VisiblePictureArea> = {
  still: { zoom: 1, x: 0, y: 0 },
  drift: { zoom: 0.88, x: 0, y: 0 },
  in: { zoom: 0.68, x: 0, y: 0 },
  out: { zoom: 1.26, x: 0, y: 0 },
  left: { zoom: 0.78, x: -0.11, y: 0 },
  right: { zoom: 0.78, x: 0.11, y: 0 },
  up: { zoom: 0.78, x: 0, y: -0.11 },
  down: { zoom: 0.78, x: 0, y: 0.11 },
};
/**
 * First and last view of each camera movement in pictures that were drawn for the video, where the camera can move
 * farther.
 */
const WAYS: Record<CameraMovement, readonly [VisiblePictureArea, VisiblePictureArea]> = {
  still: [ENDS.still, ENDS.still],
  drift: [ENDS.still, { zoom: 0.93, x: 0, y: 0 }],
  in: [ENDS.still, { zoom: 0.76, x: 0, y: 0 }],
  out: [{ zoom: 0.56, x: 0, y: 0 }, ENDS.still],
  left: [
    { zoom: 0.74, x: 0.13, y: 0 },
    { zoom: 0.74, x: -0.13, y: 0 },
  ],
  right: [
    { zoom: 0.74, x: -0.13, y: 0 },
    { zoom: 0.74, x: 0.13, y: 0 },
  ],
  up: [
    { zoom: 0.76, x: 0, y: 0.12 },
    { zoom: 0.76, x: 0, y: -0.12 },
  ],
  down: [
    { zoom: 0.76, x: 0, y: -0.12 },
    { zoom: 0.76, x: 0, y: 0.12 },
  ],
};
/** Margin around a picture, which is filled with its mirror image. It becomes visible if the camera moves back. */
export const MIRRORED_MARGIN = 0.16;

interface Aim {
  camera: CameraMovement;
  isShaky: boolean;
  beginsWhole: boolean;
}

/** Free margin around the main figures, as a share of the picture. */
const MARGIN = 0.05;
/** If the figures fill the picture, the camera moves nevertheless, but keeps their heads visible. */
const MAX_MOVING_ZOOM = 0.82;
/** Smallest visible share of the picture before the camera moves, if the figures are small. */
const CLOSEST = 0.64;

/** Returns the nearest view that shows the main figures. */
function includeFigures(view: VisiblePictureArea, isAimed: boolean, { left, right, top, low }: MainArea) {
  const { zoom } = view;
  const room = Math.max(0, (1 - zoom) / 2);
  const aim = (value: number, middle: number, size: number) => {
    // All is visible if the centre of the view is at most this far from the centre of the figures.
    const free = Math.max(0, (zoom - size) / 2 - MARGIN);
    return clamp(isAimed ? middle : clamp(value, middle - free, middle + free), -room, room);
  };
  // If the figures don't fit, their upper part is more important.
  const beyond = Math.max(0, low - top + MARGIN - zoom);
  const middle = (top + low) / 2 - 0.5 - beyond / 2;
  return {
    zoom,
    x: aim(view.x, (left + right) / 2 - 0.5, right - left),
    y: aim(Math.min(view.y, middle), middle, low - top),
  };
}

export function computeVisibleArea(
  { camera, isShaky, beginsWhole }: Aim,
  way: number,
  time: number,
  main: MainArea,
): VisiblePictureArea {
  const needed = Math.min(1, Math.max(main.right - main.left, main.low - main.top) + 2 * MARGIN);
  const isKnown = main.right > main.left;
  const whole = isKnown && !beginsWhole ? Math.max(CLOSEST, Math.min(1, needed * 1.1)) : 1;
  const isAimed = camera === 'in' || camera === 'drift' || camera === 'still' || camera === 'out';
  const [start, end] = (beginsWhole ? [ENDS.still, ENDS[camera]] : WAYS[camera]).map(view => {
    const own = camera === 'out' ? view.zoom : view.zoom * whole;
    const least = camera === 'drift' ? needed : Math.min(needed, MAX_MOVING_ZOOM * whole);
    const zoom = own < whole ? Math.max(own, least) : own;
    return camera === 'up' || camera === 'down' ? { ...view, zoom } : includeFigures({ ...view, zoom }, isAimed, main);
  }) as [VisiblePictureArea, VisiblePictureArea];
  const part = clampedEaseInOut(way);
  const hand = isShaky ? (beginsWhole ? part : 1) : 0;
  return {
    // Leaves a margin, because a camera that is held by hand shakes.
    zoom: (start.zoom + (end.zoom - start.zoom) * part) * (1 - 0.08 * hand),
    x: start.x + (end.x - start.x) * part + hand * 0.02 * (Math.sin(time * 5.1) + Math.sin(time * 13) / 2),
    y: start.y + (end.y - start.y) * part + hand * 0.014 * (Math.cos(time * 6.3) + Math.sin(time * 17 + 1) / 2),
  };
}
