import type { Point } from './body';
import { legsOf } from './cuts';
import { along, flat, INK, stroke } from './limbs';
import type { Frame } from './stature';

/** The pocket that a hand is in: its opening runs across the wrist, and the cloth lies over the hand. */
export function pocketAt({ face, low, hem, body: { arm } }: Frame, joint: Point, end: Point): string {
  const long = Math.hypot(end[0] - joint[0], end[1] - joint[1]) || 1;
  const [ux, uy] = [(end[0] - joint[0]) / long, (end[1] - joint[1]) / long];
  const [x, y] = along(joint, end, 0.86);
  const at = (on: number, out: number) =>
    `${(x + (ux * on - uy * out) * arm).toFixed(1)} ${(y + (uy * on + ux * out) * arm).toFixed(1)}`;
  const tone = face.wear?.includes('apron')
    ? (face.apron ?? '#FBF6EC')
    : hem || end[1] < low
      ? face.colour
      : legsOf(face);
  return (
    flat(
      `M${at(-3, -24)}L${at(5, 24)}C${at(30, 24)} ${at(50, 16)} ${at(52, 0)}C${at(50, -16)} ${at(28, -24)} ${at(-3, -24)}Z`,
      tone,
    ) + stroke(`M${at(-3, -22)}Q${at(5, 0)} ${at(5, 22)}`, 4, INK, 0.7)
  );
}
