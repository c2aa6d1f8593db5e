import { manners } from '../bodies/gestures';
import type { Face } from '../heads/face';
import { feelingOf } from '../heads/feelings';
import { atWaist } from '../heads/portrait';
import type { Canvas } from '../lib/light';
import { layOnto, pressed } from '../lib/pressing';
import { toned } from '../places/backings';
import { disc } from '../places/grounds';
import { paletteOf } from './palettes';

export const looksLeft = (name: string) => name.length % 3 === 0;

export const portraitSpot = (depth: number) => ({ x: 0.5, y: 0.46 * depth, size: 0.62 });

export const backdrop = (canvas: Canvas, story: string, face?: Face) =>
  layOnto(canvas, disc(430)(toned(paletteOf(story), face)));

export function sprite(face: Face) {
  const drawing = atWaist(face, { y: 0.57, size: 0.34, hand: manners[feelingOf(face)] ?? 'stroll' });
  return pressed(drawing, 720, 1280, {});
}
