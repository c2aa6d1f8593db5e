import { clampedEaseInOut } from './easing';
import type { PointInPicture } from './focalPoint';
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

/** Minimum visible share of the picture if people use their hands; a face alone needs less. */
const WORKED = 0.66;

export function computeVisibleArea(
  { camera, isShaky, beginsWhole }: Aim,
  way: number,
  time: number,
  face: PointInPicture,
  work?: PointInPicture,
): VisiblePictureArea {
  const isAtWork = camera === 'in' && work;
  const spot = isAtWork || face;
  const [start, last] = beginsWhole ? [ENDS.still, ENDS[camera]] : WAYS[camera];
  const end = isAtWork ? { ...last, zoom: Math.max(last.zoom, WORKED) } : last;
  const part = clampedEaseInOut(way);
  const zoom = start.zoom + (end.zoom - start.zoom) * part;
  const room = Math.max(0, (1 - zoom) / 2);
  const within = (value: number) => Math.min(room, Math.max(-room, value));
  const isAimed = camera === 'in' || camera === 'drift' || (camera === 'out' && !beginsWhole);
  const aim = (at: number) => (isAimed ? within(at - 0.5) : 0);
  // If the camera moves to the side, it must not be so low that heads are cut off.
  const level = camera === 'left' || camera === 'right' ? within(Math.min(0, spot.y - 0.5)) : aim(spot.y);
  const hand = isShaky ? (beginsWhole ? part : 1) : 0;
  return {
    // Leaves a margin, because a camera that is held by hand shakes.
    zoom: zoom * (1 - 0.08 * hand),
    x:
      start.x + (end.x - start.x) * part + aim(spot.x) + hand * 0.02 * (Math.sin(time * 5.1) + Math.sin(time * 13) / 2),
    y: start.y + (end.y - start.y) * part + level + hand * 0.014 * (Math.cos(time * 6.3) + Math.sin(time * 17 + 1) / 2),
  };
}
