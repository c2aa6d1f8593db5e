/*
 * Adds the sheen of leather, velvet or silk on top of clothes already drawn, as strokes in a
 * lightened garment colour. One function lights a limb in two segments, the other the torso and,
 * for long garments, the skirt. Both get their brush from lightOn, so a fabric looks alike on
 * sleeve and body.
 */
import { pointBetween, strokePath } from '../bodies/limbs';
import type { Point } from '../bodies/pose';
import { mix } from '../lib/colour';
import type { FabricName } from './wear';

const LIGHTS: Record<FabricName, readonly [tone: number, width: number, part: number]> = {
  leather: [0.3, 7, 1],
  velvet: [0.12, 19, 1],
  silk: [0.36, 6, 1],
};
const lightOn = (fabric: FabricName, colour: string) => {
  const [tone, width, part] = LIGHTS[fabric];
  return (d: string, size = 1) => strokePath(d, width * size, mix(colour, '#FFF6EE', tone), part);
};

export function drawFabricOnLimb(
  fabric: FabricName,
  colour: string,
  from: Point,
  joint: Point,
  to: Point,
  wide: number,
): string {
  const shine = lightOn(fabric, colour);
  // Moves both ends of a line equally, so the shine stays parallel to the limb: wide 50 shifts it
  // 19 right and 5 up.
  const side = ([x, y]: Point): Point => [x + wide * 0.38, y - wide * 0.1];
  const line = (a: Point, b: Point) => `M${side(a).join(' ')}L${side(b).join(' ')}`;
  // The two strokes stop short of the joint, leaving a gap where leather gets its dark creases.
  return (
    shine(line(pointBetween(from, joint, 0.24), pointBetween(from, joint, 0.7))) +
    shine(line(pointBetween(joint, to, 0.2), pointBetween(joint, to, 0.58)), 0.8) +
    (fabric === 'leather'
      ? strokePath(
          `M${joint[0] - wide * 0.6} ${joint[1] - 8}q${wide * 0.6} 9 ${wide * 1.2} 0M${joint[0] - wide * 0.5} ${joint[1] + 6}q${wide * 0.5} 8 ${wide} 0`,
          3.4,
          mix(colour, '#0A0613', 0.6),
          0.8,
        )
      : '')
  );
}

export function drawFabricOnBody(
  fabric: FabricName,
  colour: string,
  {
    neck: [nx, ny],
    hip: [hx, hy],
    waist,
    foot,
    spread,
  }: { neck: Point; hip: Point; waist: number; foot?: number; spread: number },
): string {
  const shine = lightOn(fabric, colour);
  const breast = shine(
    `M${nx + waist * 1.02} ${ny + 62}C${nx + waist * 1.06} ${ny + 120} ${hx + waist * 0.66} ${hy - 150} ${hx + waist * 0.62} ${hy - 74}M${nx - waist * 0.9} ${ny + 66}q-8 40 2 84`,
  );
  // A missing foot, or 0, means no skirt part, so just the chest lights are returned.
  if (!foot) return breast;
  // The sign of part picks the side. With spread 80, 0.72 ends 57.6 right of the hip and -0.4 ends
  // 32 left, both 16 above the foot.
  const fold = (part: number, from: number, size: number) =>
    shine(
      `M${hx + waist * part * 0.8} ${hy + (foot - hy) * from}C${hx + waist * part} ${hy + (foot - hy) * 0.5} ${hx + spread * part * 0.9} ${foot - (foot - hy) * 0.3} ${hx + spread * part} ${foot - 16}`,
      size,
    );
  return breast + fold(0.72, 0.08, 1.1) + fold(0.2, 0.16, 0.8) + fold(-0.4, 0.12, 0.7);
}
