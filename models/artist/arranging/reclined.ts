/*
 * Paints people lying on furniture, either in full view or partly hidden by a backrest. The hidden
 * case paints the same figure twice through different clips, with a gap where the furniture covers
 * the body.
 */
import type { PoseName } from '../../../art/bodies/body';
import { person } from '../../../art/bodies/person';
import { paintFullBody } from '../../../art/heads/portrait';
import type { LightCanvas, PixelMask } from '../../../art/lib/light';
import type { Lighting } from '../../../art/lib/lighting';
import type { DrawnThing as Drawn } from '../../../art/things/drawThing';
import type { SketchPerson } from '../reading/sketch';

export const THINGS_TO_LIE_ON = new Set<Drawn['name']>(['sofa', 'bench', 'hammock', 'bed']);

/**
 * Point on the furniture where the body rests, and the person's standing height, in picture
 * widths.
 */
interface Spot {
  x: number;
  y: number;
  tall: number;
}

/**
 * Shifts and shrinks the figure to fit the seat: with a height of 0.5 it moves 0.05 to the right,
 * its foot lies 0.125 below the spot, and it is drawn 0.42 tall.
 */
export const paintLyingPerson = (
  canvas: LightCanvas,
  face: SketchPerson,
  { x, y, tall }: Spot,
  lit: Lighting,
): PixelMask =>
  paintFullBody(
    canvas,
    { face, pose: 'lie' as PoseName, x: x + 0.1 * tall, foot: y + 0.25 * tall, tall: tall * 0.84 },
    lit,
  );

/**
 * In the figure's drawing units, of which 1000 make up the person's height.
 */
const HIP_HEIGHT = 455;

export function paintPersonLyingBehindBack(
  canvas: LightCanvas,
  face: SketchPerson,
  { x, y, tall }: Spot,
  ground: number,
  lit: Lighting,
): PixelMask[] {
  // Wraps the normal body drawing in a clip that keeps only a horizontal band. The name becomes
  // the clip's id, so the two bands need different names.
  const cutAt =
    (name: string, from: number, to: number): typeof person =>
    (own, stance) =>
      `<clipPath id="${name}"><path d="M-900 ${from}H900V${to}H-900Z"/></clipPath><g clip-path="url(#${name})">${person(own, stance)}</g>`;
  const part = (by: typeof person, foot: number) =>
    paintFullBody(canvas, { face, by, pose: 'loose' as PoseName, turn: 'behind', x, foot, tall }, lit);
  // The shins stand on the ground, while the upper body is lowered so that its cut edge at -415
  // meets the seat. The band from -415 to -260 belongs to neither part.
  return [
    part(cutAt('shins', -260, 200), ground),
    part(cutAt('seated', -1400, -HIP_HEIGHT + 40), y + (HIP_HEIGHT / 1000 - 0.05) * tall),
  ];
}
