/*
 * Draws the nose from filled shapes placed on the surface of the head model. The turn decides
 * which of them appear: a body and contour for a head turned aside, shading until it is nearly in
 * profile, and one or two nostrils.
 */
import { type Joint, tubePath } from '../../bodies/limbs';
import type { FaceFeatures } from './features';
import { createEvenSteps, type HeadModel, type HeadSurfacePoint, patch, path } from './headModel';
import { fill, skinShadeColour, skinShadowColour } from './lines';

export function drawNose(head: HeadModel, { skin, wings: w, tip }: FaceFeatures, turn: number): string {
  const middle = (from: number, to: number) => createEvenSteps(from, to, 14).map(y => head.around(head.own, 0, y));
  const under = tip + 0.1;
  const isAside = Math.abs(turn) > 14;
  const away = turn < 0 ? -1 : 1;
  // Mirrors x for a negative turn, so the shapes below are written once for both directions.
  const on = (x: number, y: number) => head.on(away * x, y);
  const dark = skinShadowColour(skin, 1.5);
  const body = isAside
    ? fill(`${path([...middle(-0.12, under), on(-w * 0.9, tip + 0.06), on(-0.1, -0.1)])}Z`, skin)
    : '';
  // Follows the middle line of the face, shifted by 7 so that the shaded plane ends beside the
  // ridge.
  const crest = (y: number): HeadSurfacePoint => {
    const [x, down] = head.around(head.own, 0, y);
    return [x - 7 * (isAside ? away : 1), down];
  };
  const plane = `${path([
    on(-0.14, -0.24),
    ...createEvenSteps(-0.2, tip - 0.07, 9).map(crest),
    on(-w * 0.42, tip - 0.01),
    on(-w * 0.74, tip - 0.07),
    on(-w * 1.0, tip - 0.03),
    on(-w * 0.92, tip - 0.14),
    on(-0.14, 0.12),
    on(-0.12, -0.06),
  ])}Z`;
  const floor = patch(head, away as 1 | -1, [
    [-w * 1.04, tip + 0.04, 0.4],
    [-w * 0.6, tip + 0.045],
    [0, tip + 0.06],
    [w * 0.6, tip + 0.05],
    [w * 0.96, tip + 0.045, 0.3],
    [w * 0.5, under + 0.015],
    [0, under + 0.035],
    [-w * 0.6, under + 0.015],
  ]);
  const hole = (side: number) =>
    fill(
      tubePath(
        [...on(side * w * 0.28, under - 0.012), 2.6],
        [...on(side * w * 0.54, under - 0.022), 6 + w * 8],
        [...on(side * w * 0.78, under - 0.018), 2],
      ),
      skinShadeColour(skin, 0.7),
    );
  // Seven steps give eight heights, which must match the eight radii in the list.
  const contour =
    isAside && Math.abs(turn) < 74
      ? fill(
          tubePath(
            ...createEvenSteps(Math.abs(turn) > 36 ? -0.08 : 0.04, under, 7).map(
              (y, i): Joint => [...head.around(head.own, 0, y), [0.7, 1.8, 2.6, 3, 3.2, 3.4, 3.2, 1.6][i]!],
            ),
          ),
          skinShadeColour(skin, 0.7),
        )
      : '';
  // At a turn of 50, for example, body, shading, contour and one nostril are drawn. The second
  // nostril disappears from 34, the shading above 64 and the contour from 74.
  return (
    body +
    (Math.abs(turn) > 64 ? '' : fill(plane + floor, dark)) +
    contour +
    hole(-1) +
    (Math.abs(turn) < 34 ? hole(1) : '')
  );
}
