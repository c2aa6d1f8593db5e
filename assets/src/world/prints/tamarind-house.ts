/*
 * Lays out a blueprint of a block of flats that wades through a river on jointed legs. The pen
 * styles at the top are shared by all parts: light shapes stand on blue paper, and lines inside
 * them are drawn in the paper's own blue. Legs come before the house, which hides their hips, and
 * the water comes after both, so that it runs across the ankles. The red marks and notes go on
 * top.
 */
import { lettering } from '../../lib/letters';
import { named } from '../../lib/named';
import { circle } from '../../lib/path';
import { group, lamp, path, place, svg } from '../../lib/svg';

const [PAPER, LINE, RED] = ['#1C56A8', '#EAF4FF', '#FF5A3C'];
/**
 * The common pen. Others spread it and add to it; a property written after the spread wins, one
 * written before it would lose.
 */
const drawn = { stroke: LINE, strokeWidth: 8, strokeLinejoin: 'round', strokeLinecap: 'round' };
const solid = { fill: '#2A6AC0', ...drawn };
/** What it is all about stands out from its plan. */
const built = { ...drawn, fill: LINE };
/**
 * For details on top of a light shape, as if the paper showed through; `thin` is for lines on the
 * bare paper.
 */
const inked = { fill: 'none', stroke: PAPER, strokeWidth: 6, strokeLinecap: 'round' };
/**
 * Also draws the two lower waves. Nine repeats of 168 make 1512, enough to pass both edges of the
 * sheet even at a scale of 0.9.
 */
const thin = { fill: 'none', stroke: LINE, strokeWidth: 4, strokeLinecap: 'round' };
/**
 * Counts from 0, so the grid needs one more than the number of gaps: steps(21) times 50 gives the
 * lines from 0 to 1000.
 */
const steps = (count: number) => Array.from({ length: count }, (_, i) => i);

/** A leg as somebody designs it who has only ever drawn a folding chair. */
function leg(hip: readonly number[], knee: readonly number[], foot: readonly number[]) {
  // A bar of the leg, not the gradient that other prints import under this name. It is drawn flat
  // along the x axis, narrowing to 0.8 of its width, and then turned into place about its first
  // joint.
  const beam = ([ax, ay]: readonly number[], [bx, by]: readonly number[], wide: number) => {
    const far = Math.hypot(bx! - ax!, by! - ay!);
    // place() takes degrees. From the knee at 690 830 to the foot at 640 1090 the bar is about 265
    // long and turned by 101.
    const turn = (Math.atan2(by! - ay!, bx! - ax!) * 180) / Math.PI;
    return place(
      path(`M0 ${-wide}L${far} ${-wide * 0.8}V${wide * 0.8}L0 ${wide}Z`, built) +
        path(
          `M${far * 0.16} 0H${far * 0.84}M${far * 0.3} ${-wide * 0.5}V${wide * 0.5}M${far * 0.7} ${-wide * 0.5}V${wide * 0.5}`,
          inked,
        ),
      { x: ax, y: ay, turn },
    );
  };
  // The parameters are typed as plain lists, so a joint with fewer than two numbers would still
  // compile; each has to be given as x and y.
  const [kx, ky] = knee as [number, number];
  const [fx, fy] = foot as [number, number];
  // The knee goes on last, because its disc hides where the two bars meet. Its six rivets are
  // 1.047 apart, a sixth of a turn, on a ring of 36 between the hole at 17 and the rim at 54. The
  // foot stays level, however the shin leans.
  return (
    beam(hip, knee, 44) +
    beam(knee, foot, 36) +
    path(
      `M${fx - 64} ${fy + 44}Q${fx - 60} ${fy - 14} ${fx} ${fy - 20}L${fx + 120} ${fy + 10}Q${fx + 140} ${fy + 44} ${fx + 130} ${fy + 44}Z`,
      built,
    ) +
    path(circle(kx, ky, 54), solid) +
    path(circle(kx, ky, 17), { ...solid, fill: PAPER }) +
    steps(6)
      .map(i => path(circle(kx + Math.cos(i * 1.047) * 36, ky + Math.sin(i * 1.047) * 36, 4), { fill: LINE }))
      .join('')
  );
}

/** Who is awake at four in the morning. */
const awake = new Set([2, 7, 9, 12, 18, 21, 23, 28, 33]);
/**
 * The middle of its ground floor is at 0 0, so it tilts about the point where it rests on the
 * legs.
 */
const house = group(
  {},
  path('M-216 -700H216V0H-216Z', built),
  path('M-236 -700H236V-732H-236Z', built),
  path('M-176 -732V-806H-66V-732ZM66 -732V-806H176V-732Z', built),
  path('M-176 -770H-66M66 -770H176M0 -732V-850M-34 -826H34M-22 -800H22', thin),
  ...steps(36).map(i => {
    // Four windows to a floor, nine floors, counted from the top left. Number 7 is the last one on
    // the second floor from the top, at 110, -598.
    const [x, y] = [-184 + (i % 4) * 98, -672 + Math.floor(i / 4) * 74];
    // A lit window is filled and has no bar; its stroke is set after the spread, to replace the
    // light one. The others are outlines with a bar down the middle.
    return awake.has(i)
      ? path(`M${x} ${y}h72v46h-72Z`, { fill: '#FFD84A', ...drawn, stroke: PAPER, strokeWidth: 6 })
      : path(`M${x} ${y}h72v46h-72ZM${x + 36} ${y}v46`, inked);
  }),
  // The washing comes too.
  path('M216 -560Q300 -500 372 -548', thin),
  path('M250 -530l30 10l-8 64l-34 -8ZM300 -516l38 -2l2 50l-36 2Z', { ...solid, fill: PAPER, strokeWidth: 5 }),
  path('M372 -548V-610', thin),
);

const note = (text: string, x: number, y: number, scale: number, paint: string, turn = 0) =>
  place(lettering(text, paint, { weight: 6 }).drawing, { x, y, scale, turn });

/** The plans of a block of flats, on which somebody has drawn knees. */
export const tamarindHouse = () =>
  svg(
    1000,
    1667,
    path('M0 0H1000V1667H0Z', { fill: lamp(['#2E72CE', PAPER, '#0E2E6A'], 480, 520, 1250) }),
    path(
      steps(21)
        .map(i => `M${i * 50} 0V1667`)
        .join('') +
        steps(34)
          .map(i => `M0 ${i * 50}H1000`)
          .join(''),
      { stroke: '#9AC4FF', strokeOpacity: 0.22, strokeWidth: 2 },
    ),
    group(
      { transform: 'translate(60 104) scale(0.9)' },
      named(
        'house building tower',
        leg([548, 660], [690, 830], [640, 1090]) +
          leg([400, 670], [290, 810], [330, 990]) +
          place(house, { x: 470, y: 700, turn: -5, scale: 0.8 }),
      ),
      // How high it will stand, and how high the river does.
      path('M116 96V1130M92 96H140M92 1130H140M116 96l-14 34M116 96l14 34M116 1130l-14 -34M116 1130l14 -34', thin),
      path(`M-168 1090${'q42 -40 84 0t84 0'.repeat(9)}`, { ...drawn, fill: 'none', strokeWidth: 10 }),
      path(`M-208 1150${'q42 -40 84 0t84 0'.repeat(9)}M-168 1210${'q42 -40 84 0t84 0'.repeat(9)}`, thin),
      path('M330 1046l-8 26M372 1040l2 30M290 1040l-14 22', { ...drawn, strokeWidth: 7 }),
      // Drawn over it later, in red, by somebody who was told not to mention it.
      path('M706 736C800 730 842 800 822 870C796 944 640 950 596 876C560 800 620 730 730 742', {
        fill: 'none',
        stroke: RED,
        strokeWidth: 15,
        strokeLinecap: 'round',
      }),
      path('M812 690Q800 716 776 738M776 738l4 -34M776 738l34 -4', {
        fill: 'none',
        stroke: RED,
        strokeWidth: 13,
        strokeLinecap: 'round',
        strokeLinejoin: 'round',
      }),
      note('KNEES!', 700, 606, 1.6, RED, -7),
      note('FIG. 9', 760, 70, 1.3, LINE),
    ),
  );
