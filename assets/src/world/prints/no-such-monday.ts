/*
 * Draws a calendar leaf, 1000 by 1667, as one SVG string: large dates between pairs of rules, an
 * apple on a rope, and eleven moons. Numerals and apple are strings made once at load about their
 * own origins; noSuchMonday sets them on the page with place and joins them to the rope. Later
 * pieces paint over earlier ones, so the paper comes first and the worn specks last.
 */
import { named } from '../../lib/named';
import { circle, type Spine, smooth, stroke } from '../../lib/path';
import { chance } from '../../lib/random';
import { group, lamp, path, place, svg } from '../../lib/svg';

const [INK, RED] = ['#1E1A18', '#B8281C'];

/** Wooden figures of a printer, 300 high, standing on 0. */
const one = 'M-70 0V-18L-34 -26V-240L-76 -222V-242L20 -304H34V-26L70 -18V0Z';
const two =
  'M-96 0V-40C-40 -110 34 -150 34 -222C34 -262 18 -284 -8 -284C-30 -284 -42 -272 -44 -258C-20 -258 -10 -242 -12 -226C-14 -206 -32 -196 -52 -198C-78 -200 -90 -220 -86 -246C-80 -284 -44 -304 4 -304C66 -304 104 -272 104 -220C104 -156 44 -122 -20 -72H60C80 -72 84 -86 88 -106H106L98 0Z';
/**
 * The second outline is the triangular hole. The evenodd fill in fourteen keeps it open whichever
 * way either outline runs.
 */
const four = 'M-4 0V-18L24 -26V-74H-110V-96L50 -304H88V-96H120V-74H88V-26L116 -18V0ZM24 -96V-226L-76 -96Z';
const fourteen = group(
  {},
  place(path(one, { fill: INK }), { x: -96 }),
  place(path(four, { fill: INK, fillRule: 'evenodd' }), { x: 70 }),
);

/**
 * The x shared by rope, apple and knot, so a change here moves all three together.
 */
const ROPE = 716;

/** Hemp, drawn strand by strand. */
function rope(spine: Spine): string {
  let strands = '';
  for (let i = 0; i < spine.length - 1; i++) {
    const [[x1, y1, w], [x2, y2]] = [spine[i]!, spine[i + 1]!];
    // Two equal points give 0 here and NaN directions, but the loop below then runs no times.
    const far = Math.hypot(x2 - x1, y2 - y1);
    const [ux, uy] = [(x2 - x1) / far, (y2 - y1) / far];
    for (let at = 0; at < far; at += 17) {
      const [x, y] = [x1 + ux * at, y1 + uy * at];
      // (ux, uy) points along the rope and (-uy, ux) across it. On a vertical stretch of width 32,
      // a strand runs from 14.72 left and 7 up to 14.72 right and 7 down.
      strands += `M${x - uy * w * 0.46 - ux * 7} ${y + ux * w * 0.46 - uy * 7}L${x + uy * w * 0.46 + ux * 7} ${y - ux * w * 0.46 + uy * 7}`;
    }
  }
  return path(stroke(spine), { fill: RED }) + path(strands, { fill: 'none', stroke: '#F2E4C8', strokeWidth: 4.5 });
}

/** What she eats while they look for the date. */
const apple = group(
  {},
  path(
    'M0 -96C-60 -140 -176 -110 -180 10C-182 110 -110 196 -56 196C-30 196 -20 184 0 184C20 184 30 196 56 196C100 196 150 140 170 70C140 84 112 70 110 44C84 40 76 10 92 -10C78 -32 96 -62 122 -58C124 -74 130 -86 138 -94C100 -126 40 -122 0 -96Z',
    { fill: RED },
  ),
  path('M170 70C140 84 112 70 110 44C84 40 76 10 92 -10C78 -32 96 -62 122 -58C124 -74 130 -86 138 -94', {
    fill: 'none',
    stroke: '#F2E4C8',
    strokeWidth: 17,
    strokeLinejoin: 'round',
  }),
  path('M-140 -20C-140 -60 -116 -84 -90 -90M-144 20V36', {
    fill: 'none',
    stroke: '#F2E4C8',
    strokeWidth: 13,
    strokeLinecap: 'round',
  }),
  path('M0 -92C-8 -130 -4 -160 0 -190', { fill: 'none', stroke: INK, strokeWidth: 15, strokeLinecap: 'round' }),
  path('M6 -130C30 -190 90 -196 130 -176C110 -130 60 -112 6 -130Z', { fill: INK }),
);

/** A leaf of an almanac. After the second comes the fourteenth, and the rope has nobody to wait for. */
export const noSuchMonday = () => {
  const random = chance(23);
  let worn = '';
  for (let i = 0; i < 900; i++)
    worn += circle(random.between(0, 1000), random.between(0, 1667), random.next() ** 4 * 5 + 0.7);
  const rule = (y: number, wide: number) => path(`M60 ${y}H940V${y + wide}H60Z`, { fill: INK });
  return svg(
    1000,
    1667,
    path('M0 0H1000V1667H0Z', { fill: lamp(['#F6EAD0', '#EEDDB8', '#CDB482'], 500, 560, 1200) }),
    rule(60, 16) + rule(86, 5),
    place(path(two, { fill: INK }), { x: 250, y: 548, scale: 1.12 }),
    place(fourteen, { x: 284, y: 930, scale: 1.12 }),
    rope([
      [ROPE, -20, 32],
      [ROPE, 200, 32],
      [ROPE, 400, 32],
    ]),
    named('apple', place(apple, { x: ROPE, y: 660, scale: 1.1 })),
    // The knot.
    Array.from({ length: 4 }, (_, i) => {
      // Loops start at 392, 414, 436 and 458. Their points span 31, more than the step of 22, so
      // each overlaps the one before and together they hide the rope's end at 400.
      const y = 392 + i * 22;
      return path(
        smooth([
          [ROPE - 36, y - 8],
          [ROPE, y + 4],
          [ROPE + 36, y - 8],
          [ROPE + 38, y + 9],
          [ROPE, y + 23],
          [ROPE - 38, y + 9],
        ]),
        { fill: RED, stroke: '#F2E4C8', strokeWidth: 4 },
      );
    }).join(''),
    rule(1010, 5) + rule(1026, 16),
    // The nights that nobody had, with their moons.
    Array.from({ length: 11 }, (_, i) => {
      // Six moons stand above, five below. A shift of 0 at i = 5 gives a full disc; the outermost
      // shifts of 85 stay under 88, two radii, so a sliver is left.
      const [x, y, turn] = [(i < 6 ? 150 : 220) + (i % 6) * 140, i < 6 ? 1200 : 1380, (i - 5) * 17];
      return (
        path(circle(x, y, 48), { fill: INK }) +
        group({ clip: circle(x, y, 44) }, path(circle(x + turn, y, 44), { fill: '#EBD9B2' }))
      );
    }).join(''),
    rule(1540, 16) + rule(1566, 5),
    path(worn, { fill: '#F0E2C2', opacity: 0.75 }),
  );
};
