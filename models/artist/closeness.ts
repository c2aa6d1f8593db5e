import { partsIn } from '../../art/lib/named';
import { boxOf } from './boxes';

/** Whoever is small in a picture is gone closer to when they do something. */
export interface Near {
  parts: readonly number[];
  /** What they do: all of it has to be seen. */
  does: readonly string[];
  /** From 0 to 1. */
  far: number;
}

interface Region {
  x: number;
  y: number;
  scale: number;
}

/** Nobody comes so near that the picture is no longer known; and not for less than anybody would notice. */
const [MOST, LEAST] = [2.1, 1.2];
/** So many times as much as somebody takes is seen around them. */
const AROUND = 2.7;
const [WIDTH, HEIGHT] = [1000, 1667];
/** Of a cover that is too high for its film the upper part is seen. */
const SEEN = 0.8;

/** Where all of these parts are, on their way, and how near one can come to that. */
export function regionIn(drawings: readonly string[], parts: readonly number[]): Region | undefined {
  const boxes = drawings
    .flatMap(drawing => partsIn(drawing).filter((_, i) => parts.includes(i)))
    .map(part => boxOf(part.drawing))
    .filter(({ width }) => width > 0);
  if (!boxes.length) return undefined;
  const [x, y] = [Math.min(...boxes.map(one => one.x)), Math.min(...boxes.map(one => one.y))];
  const width = Math.max(...boxes.map(one => one.x + one.width)) - x;
  const height = Math.max(...boxes.map(one => one.y + one.height)) - y;
  const scale = Math.min(MOST, WIDTH / (Math.max(width, height * 0.75) * AROUND));
  return scale < LEAST ? undefined : { x: x + width / 2, y: y + height / 2, scale };
}

/** The cover as it is seen from so near. */
export function nearer(cover: string, region: Region, far: number) {
  const scale = 1 + (region.scale - 1) * far;
  const [wide, tall] = [WIDTH / scale, HEIGHT / scale];
  const within = (value: number, max: number) => Math.min(max, Math.max(0, value));
  const x = within(region.x - wide / 2, WIDTH - wide);
  const y = within(region.y - (tall * SEEN) / 2, HEIGHT - tall);
  return cover.replace(`viewBox="0 0 ${WIDTH} ${HEIGHT}"`, () => `viewBox="${x} ${y} ${wide} ${tall}"`);
}
