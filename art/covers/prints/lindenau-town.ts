/*
 * Draws a row of six timbered houses as one string, from left to right, each painted over the edge
 * of the one before. A house is first built standing still with its usual windows lit; dark paints
 * over these, lit then adds a glow to all windows including the attic, and dance bends the
 * finished drawing.
 */
import type { MovementProgress } from '../../lib/movableParts';
import { progressOfMovementStage, transformAroundPoint } from '../../lib/movementEffects';
import { box, circle } from '../../lib/path';
import { group, path } from '../../lib/svg';

const [NIGHT, IVORY, GOLD] = ['#0B1B22', '#EFE3C8', '#FFC24A'];

export const drawTown = ({ lit = 0, dark = 0, dance = 0, seconds = 0 }: MovementProgress) => {
  const houses = [
    [-40, 1250, 220, '#4A2E5E'],
    [170, 1170, 190, '#3A2450'],
    [350, 1280, 210, '#5A3468'],
    [550, 1190, 180, '#3A2450'],
    [720, 1260, 200, '#4A2E5E'],
    [900, 1160, 190, '#5A3468'],
  ] as const;
  return houses
    .map(([x, y, wide, wall], i) => {
      const middle = x + wide / 2;
      const beams = `M${x} ${y + 150}h${wide}M${x} ${y + 290}h${wide}M${middle} ${y + 150}V1667M${x + 6} ${y + 290}L${middle} ${y + 150}L${x + wide - 6} ${y + 290}`;
      const rooms = [0.12, 0.6].map((part, k) => ({ d: box(x + wide * part, y + 316, wide * 0.28, 70, 5), k }));
      // Leaves out a room where i + k divides by 3, so the row looks uneven: house 0 shows only
      // its right window, house 1 both.
      const usual = rooms.filter(({ k }) => (i + k) % 3).map(({ d }) => d);
      const attic = [0.12, 0.6].map(part => box(x + wide * part, y + 190, wide * 0.28, 60, 5));
      // The order (i * 5) % 6 runs 0, 5, 4, 3, 2, 1: the leftmost house changes first, then the
      // others from the right end back, and the last is done at 0.825.
      const on = progressOfMovementStage(lit, ((i * 5) % 6) / 8, ((i * 5) % 6) / 8 + 0.2);
      const off = progressOfMovementStage(dark, ((i * 5) % 6) / 8, ((i * 5) % 6) / 8 + 0.2);
      const beat = dance * Math.sin(seconds * 8 + i * 2);
      const drawing =
        path(`M${x} 1667V${y + 130}L${middle} ${y - 30}L${x + wide} ${y + 130}V1667Z`, { fill: wall }) +
        path(beams, { fill: 'none', stroke: '#8A5A8A', strokeWidth: 9 }) +
        path(`M${x - 16} ${y + 146}L${middle} ${y - 36}L${x + wide + 16} ${y + 146}`, {
          fill: 'none',
          stroke: '#1E1238',
          strokeWidth: 24,
        }) +
        path(circle(middle, y + 82, 27), { fill: on ? '#FFE9A8' : IVORY }) +
        path(`M${middle} ${y + 64}V${y + 82}H${middle + 13}`, { fill: 'none', stroke: NIGHT, strokeWidth: 5 }) +
        path(usual.join(''), { fill: GOLD }) +
        (off ? path(usual.join(''), { fill: '#241634', opacity: off }) : '') +
        (on
          ? group(
              { opacity: on },
              path([...rooms.map(({ d }) => d), ...attic].join(''), { fill: '#FFD86A', halo: GOLD, haloSize: 16 }),
            )
          : '');
      // The pivot on the bottom edge keeps the foot of the house in place while it stretches and
      // sways.
      return transformAroundPoint(drawing, [middle, 1667], {
        tall: 1 + 0.07 * beat,
        wide: 1 - 0.04 * beat,
        turn: 3 * dance * Math.sin(seconds * 4 + i),
      });
    })
    .join('');
};
