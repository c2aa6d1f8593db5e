/*
 * Draws a many-armed creature around a given rectangle and returns it as two SVG strings. The
 * head, the eyes and two darker arms go into behind, and two arms in the full colour go into
 * before, so the caller can put its own drawing between them. Arm paths are written as fractions
 * of the rectangle, which arm turns into tapering joints with suckers. Both strings then pass
 * through risen, which cuts them off near the ground.
 */
import type { Joint } from '../../bodies/limbs';
import type { Rectangle } from '../../lib/path';
import { hide } from '../hide';
import type { WrappedAnimalDrawing } from './coil';
import { darkenColour, INK_COLOUR, inkedCircle, inkLine, lightenColour } from './drawingKit';

/**
 * Fractions of the rectangle: across from its left edge, up from its bottom edge. Values below 0
 * or above 1 are allowed and lead an arm outside the box. The first point is the root and must
 * exist.
 */
type Way = readonly (readonly [across: number, up: number])[];

export function drawTentaclesAround(
  colour: string,
  { x, y, width: w, height: h }: Rectangle,
  isFierce: boolean,
): WrappedAnimalDrawing {
  const foot = y + h;
  const thick = w * 0.075;
  const arm = (way: Way, tone: string, isFar = false) => {
    // Dividing by the length, not by the last index, keeps the tip from getting too thin: the
    // sixth of six joints has 1 - (5 / 6) * 0.84 = 0.3 of the root's radius.
    const joints = way.map(
      ([across, up], i): Joint => [x + w * across, foot - h * up, thick * (1 - (i / way.length) * 0.84)],
    );
    // Suckers start at the second joint, so the root stretch stays bare. The slice shifts the
    // index by one, which makes joints[i + 2] the next joint; dropping the last joint ensures that
    // it exists. Six joints give four stretches and twelve suckers.
    const suckers = joints
      .slice(1, -1)
      .flatMap(([ax, ay, r], i) => {
        const [bx, by] = joints[i + 2]!;
        // Two joints on the same spot would give a length of 0; the 1 avoids dividing by it.
        const long = Math.hypot(bx - ax, by - ay) || 1;
        // An arm rooted in the left half carries its suckers on the right when it rises, and the
        // other way round, so they face the middle.
        const side = way[0]![0] < 0.5 ? 1 : -1;
        return [0.1, 0.45, 0.8].map(part => {
          const [px, py] = [ax + (bx - ax) * part, ay + (by - ay) * part];
          return inkedCircle(
            px - ((by - ay) / long) * r * 0.5 * side,
            py + ((bx - ax) / long) * r * 0.5 * side,
            r * 0.3,
            lightenColour(tone, 0.5),
            false,
          );
        });
      })
      .join('');
    return hide({ limbs: [{ joints }], fill: tone, marks: suckers, isFar });
  };
  const [hx, hy, r] = [x + w * 0.02, foot - h * 0.56, w * 0.24];
  // Cuts away everything lower than 8% of the height above the foot, which hides the arm roots.
  // With y = 0 and h = 300 the cut is at 276. Both strings of a call define the same clip, so
  // either definition gives the same result.
  const risen = (drawing: string) =>
    `<clipPath id="risen"><path d="M-3000 -3000H3000V${foot - h * 0.08}H-3000Z"/></clipPath><g clip-path="url(#risen)">${drawing}</g>`;
  // turn slants the brow, which only a fierce creature has. It is 0.12 for the left eye and -0.12
  // for the right, so both brows drop towards the middle.
  const eye = (ex: number, turn: number) =>
    inkedCircle(ex, hy + r * 0.24, r * 0.22, '#FFE27A') +
    `<ellipse cx="${ex + r * 0.04}" cy="${hy + r * 0.26}" rx="${r * 0.06}" ry="${r * 0.15}" fill="${INK_COLOUR}"/>` +
    (isFierce
      ? inkLine(
          `M${ex - r * 0.26} ${hy + r * (0.02 - turn)}L${ex + r * 0.26} ${hy + r * (0.02 + turn)}`,
          INK_COLOUR,
          r * 0.12,
        )
      : '');
  return {
    behind: risen(
      arm(
        [
          [-0.26, 0],
          [-0.36, 0.36],
          [-0.22, 0.8],
          [0.12, 0.98],
          [0.3, 0.86],
          [0.26, 0.7],
        ],
        darkenColour(colour, 0.16),
      ) +
        arm(
          [
            [1.08, 0.03],
            [1.2, 0.34],
            [1.12, 0.74],
            [0.92, 0.94],
            [0.72, 0.84],
            [0.76, 0.68],
          ],
          darkenColour(colour, 0.16),
        ) +
        hide({
          limbs: [
            {
              joints: [
                [hx - r * 0.34, hy - r * 0.74, r * 0.8],
                [hx, hy + r * 0.3, r * 0.78],
                [hx + r * 0.1, foot - r * 0.7, r * 0.72],
              ],
            },
          ],
          fill: colour,
          marks: [
            [-0.9, -0.9, 0.13],
            [-0.4, -1.24, 0.17],
            [-0.7, -0.4, 0.1],
            [0, -0.9, 0.12],
          ]
            .map(([a, b, c]) => inkedCircle(hx + r * a!, hy + r * b!, r * c!, lightenColour(colour, 0.3), false))
            .join(''),
        }) +
        eye(hx - r * 0.34, 0.12) +
        eye(hx + r * 0.3, -0.12),
    ),
    before: risen(
      arm(
        [
          [0.24, 0.03],
          [0.2, 0.16],
          [0.26, 0.36],
          [0.42, 0.42],
          [0.5, 0.32],
          [0.44, 0.24],
        ],
        colour,
      ) +
        arm(
          [
            [0.84, 0.03],
            [0.92, 0.18],
            [0.86, 0.44],
            [0.68, 0.54],
            [0.56, 0.46],
            [0.62, 0.36],
          ],
          colour,
        ),
    ),
  };
}
