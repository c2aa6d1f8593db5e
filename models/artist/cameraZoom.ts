/*
 * Works out which area of a cover holds the chosen movable parts and crops the cover towards it.
 * The target is found first from the drawings, and the crop can then be made for any progress.
 * Both steps count in the 1000 by 1667 units of the cover's view box.
 */
import { findMovableParts } from '../../art/lib/movableParts';
import { measurePicturePart } from './measurePicturePart';

export interface CameraZoom {
  parts: readonly number[];
  does: readonly string[];
  /** Progress of the zoom, from 0 to 1. */
  far: number;
}

interface Region {
  x: number;
  y: number;
  scale: number;
}

/** Maximum zoom, at which the picture is still recognizable, and minimum zoom that viewers notice. */
const [MAX_COUNT, LEAST] = [2.1, 1.2];
/**
 * The view is this many times as wide as the parts: a box 200 wide gives 1000 / (200 * 2.7) =
 * 1.85.
 */
const VISIBLE_AREA_SIZE = 2.7;
const [WIDTH, HEIGHT] = [1000, 1667];
const SEEN = 0.8;

export function findZoomRegion(drawings: readonly string[], parts: readonly number[]): Region | undefined {
  const boxes = drawings
    .flatMap(drawing => findMovableParts(drawing).filter((_, i) => parts.includes(i)))
    .map(part => measurePicturePart(part.drawing))
    .filter(({ width }) => width > 0);
  // Without a measurable part, the minimum below would be Infinity.
  if (!boxes.length) return undefined;
  const [x, y] = [Math.min(...boxes.map(one => one.x)), Math.min(...boxes.map(one => one.y))];
  const width = Math.max(...boxes.map(one => one.x + one.width)) - x;
  const height = Math.max(...boxes.map(one => one.y + one.height)) - y;
  const scale = Math.min(MAX_COUNT, WIDTH / (Math.max(width, height * 0.75) * VISIBLE_AREA_SIZE));
  // A box wider than about 308 would need less than the least zoom, so there is none.
  return scale < LEAST ? undefined : { x: x + width / 2, y: y + height / 2, scale };
}

export function zoomIntoCover(cover: string, region: Region, far: number) {
  const scale = 1 + (region.scale - 1) * far;
  const [wide, tall] = [WIDTH / scale, HEIGHT / scale];
  const within = (value: number, max: number) => Math.min(max, Math.max(0, value));
  // The view is held inside the picture, so parts near an edge end up off centre.
  const x = within(region.x - wide / 2, WIDTH - wide);
  // With 0.8, the parts' centre sits 40% down the view instead of halfway.
  const y = within(region.y - (tall * SEEN) / 2, HEIGHT - tall);
  // A cover whose view box is written differently comes back unchanged.
  return cover.replace(`viewBox="0 0 ${WIDTH} ${HEIGHT}"`, () => `viewBox="${x} ${y} ${wide} ${tall}"`);
}
