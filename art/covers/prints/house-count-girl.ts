/*
 * Draws the small figure of the house cover and works out where it stands for the current movement
 * progress. The figure is drawn with its origin between the feet, so one point is enough to place
 * and scale it. Its base position comes from a row of stops, offsets for hiding and leaving are
 * added, and a last transform hops, turns or shrinks it.
 */
import type { MovementProgress } from '../../lib/movableParts';
import { arc, progressOfMovementStage, transformAroundPoint } from '../../lib/movementEffects';
import { circle } from '../../lib/path';
import { group, path, place } from '../../lib/svg';

const [HOUSE, BONE, RED] = ['#1E1424', '#F4EBD8', '#D4202A'];

const child = ({ hello = 0, run = 0, seconds = 0 }: MovementProgress) => {
  // Each leg uses only the negative half of the swing, with opposite signs, so one foot lifts
  // while the other stays at 0. When run is exactly 0 or 1 both feet stay down.
  const step = run > 0 && run < 1 ? 16 * Math.sin(seconds * 22) : 0;
  const sway = 14 * Math.sin(seconds * 10);
  return group(
    {},
    path(
      `M-30 ${Math.min(0, step)}V-60H-12V${Math.min(0, step)}ZM12 ${Math.min(0, -step)}V-60H30V${Math.min(0, -step)}Z`,
      { fill: BONE },
    ),
    hello > 0.02 &&
      path(`M20 -150L${20 + 56 * hello + sway} ${-150 - 80 * hello}`, {
        stroke: BONE,
        strokeWidth: 17,
        strokeLinecap: 'round',
      }),
    path('M-56 -50L-26 -170H26L56 -50Z', { fill: RED }),
    path(circle(0, -204, 42), { fill: BONE }),
    path('M-46 -190C-54 -262 54 -262 46 -190C40 -226 10 -232 -8 -230C-30 -226 -40 -214 -46 -190Z', { fill: HOUSE }),
    path(`${circle(-14, -200, 5)}${circle(14, -200, 5)}`, { fill: HOUSE }),
  );
};

const SQUARES = [
  [742, 340, 0.8],
  [500, 1262, 0.62],
  [500, 1372, 0.76],
  [500, 1520, 0.92],
  [500, 1700, 1.15],
] as const;

export function drawGirlAtHouse(now: MovementProgress) {
  const { hide = 0, peek = 0, leave = 0, play = 0, hop = 0, down = 0, eat = 0 } = now;
  const eaten = progressOfMovementStage(eat, 0.3, 0.7);
  if (eaten === 1) return '';
  const [edge, air, street] = [
    progressOfMovementStage(leave, 0, 0.3),
    progressOfMovementStage(leave, 0.3, 0.5),
    Math.max(0, (leave - 0.5) * 2),
  ];
  // Counts stops: play covers all four gaps, down only the first. With play at 0.6 this is 2.4, so
  // the figure travels from index 2 to index 3. At 4 the indexes are capped and part must be
  // forced to 1, because 4 % 1 is 0 and would put the figure back at index 3.
  const to = Math.max(play, down * 0.25) * 4;
  const [a, b] = [SQUARES[Math.min(3, Math.floor(to))]!, SQUARES[Math.min(4, Math.floor(to) + 1)]!];
  const part = to >= 4 ? 1 : to % 1;
  const over = progressOfMovementStage(part, 0.1, 0.9);
  const high = (to < 1 ? 260 : 120) * arc(over);
  const x = a[0] + (b[0] - a[0]) * over - 86 * hide + 74 * peek * hide + 150 * edge + 90 * air + 560 * street;
  const y = a[1] + (b[1] - a[1]) * over - high - 66 * hide + 50 * peek * hide + 140 * edge + 690 * air ** 2;
  return transformAroundPoint(
    place(child({ ...now, run: Math.max(leave, hide) }), { x, y, scale: a[2] + (b[2] - a[2]) * over }),
    [x, y],
    {
      x: (500 - x) * eaten,
      y: -90 * hop - 14 * Math.abs(Math.sin(Math.max(hide, leave) * 12)) + (1130 - y) * eaten - 300 * arc(eaten),
      wide: 1 - 0.4 * eaten,
      turn: 9 * peek * hide + 200 * eaten,
    },
  );
}
