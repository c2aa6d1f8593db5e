import type { Shape } from '../../drawing/puppets';
import { table } from '../../kit/table';
import type { Region } from './script';
import type { Spot } from './stamp';

/** Arms of whoever is no person and is drawn with some: they can be raised and waved. */

interface Limb {
  /** Where it is on the drawing, and where its shoulder is, by parts of the whole. */
  at: Region;
  shoulder: readonly [across: number, down: number];
}

const LIMBS = table<Readonly<Record<string, Limb>>>({
  snowman: { at: [0.715, 0.34, 1, 0.55], shoulder: [0.715, 0.53] },
  scarecrow: { at: [0.69, 0.36, 1, 0.56], shoulder: [0.69, 0.46] },
  teddybear: { at: [0.74, 0.36, 1, 0.66], shoulder: [0.74, 0.52] },
});
export const limbOf = (name: string): Limb | undefined => LIMBS[name];

/** The whole of it turned around that point of the drawing. */
export function turnedAbout(spot: Spot, shape: Shape, [across, down]: readonly [number, number], turn: number): Spot {
  const side = spot.isMirrored ? -1 : 1;
  const rise = (shape.y - shape.height / 2) * spot.high;
  const middle = { x: spot.x, y: spot.y - rise };
  const point = {
    x: spot.x + side * (across * shape.width - shape.x) * spot.wide,
    y: spot.y - (shape.y - down * shape.height) * spot.high,
  };
  const angle = (turn * Math.PI) / 180;
  const [dx, dy] = [middle.x - point.x, middle.y - point.y];
  return {
    ...spot,
    x: point.x + dx * Math.cos(angle) - dy * Math.sin(angle),
    y: point.y + dx * Math.sin(angle) + dy * Math.cos(angle) + rise,
    turn: spot.turn + turn,
  };
}
