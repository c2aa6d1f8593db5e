/*
 * Draws pictures for rewards and payouts as SVG text: a flame, a medal, a gift box and a purse
 * with coins. Each function stacks shapes in the coordinates of its own canvas, and later shapes
 * are painted over earlier ones, so the order of the arguments decides what hides what. Gradients
 * are placed in the same coordinates, so a shape that moves needs its gradient moved with it.
 */
import { brandColours } from '../../art/lib/colour';
import { box, circle, parsePathPoints, polygon, smooth, sparkPath } from '../../art/lib/path';
import { gradientFillBetween, group, path, radialGradientFill, stop, wrapInSvg } from '../../art/lib/svg';

/**
 * The outline serves as the body of the flame, as the area of its glow and as the clip, so a
 * change here reaches all three.
 */
const tongue = smooth(
  parsePathPoints('35 3 .3, 38 14, 50 25, 56 40, 50 54, 32 61, 14 54, 8 40, 13 28 .2, 20 33 .3, 23 18'),
);
/**
 * The bright core lies between y = 26 and y = 59, inside the lower part of `tongue`.
 */
const heart = smooth(parsePathPoints('34 26 .4, 37 35, 44 42, 43 53, 32 59, 21 53, 20 44, 26 38'));

/**
 * The middle layer fades out 26 units from (26, 50), so the tip of the flame above y = 24 keeps
 * its own colours.
 */
export const drawGradientFlame = () =>
  wrapInSvg(
    64,
    64,
    path(tongue, {
      fill: gradientFillBetween(['#FFE27A', '#FF9A3D', '#F2386B', '#B3219B'], 34, 2, 30, 62),
      halo: '#FF6A3D',
      haloSize: 1.6,
    }),
    path(tongue, {
      fill: radialGradientFill([stop(0, '#FFF3B0', 0.75), stop(1, '#FFF3B0', 0)], 26, 50, 26),
      clip: tongue,
    }),
    path(heart, { fill: gradientFillBetween(['#FFFFFF', '#FFEFA8', '#FFC14D'], 32, 26, 32, 60) }),
  );

/**
 * The two ribbons mirror each other around x = 32: a point at 13 has its partner at 64 - 13 = 51.
 * They reach down to y = 32 while the disc starts at 42 - 20 = 22, so the disc has to come later
 * to hide their ends.
 */
export const drawMedal = () =>
  wrapInSvg(
    64,
    64,
    path(polygon(parsePathPoints('13 2, 27 2, 36 26, 24 32')), {
      fill: gradientFillBetween(['#B98DF5', '#6A35CF'], 14, 2, 30, 30),
    }),
    path(polygon(parsePathPoints('51 2, 37 2, 28 26, 40 32')), {
      fill: gradientFillBetween(['#FF9DC0', '#C02BA2'], 50, 2, 34, 30),
    }),
    path(circle(32, 42, 20), {
      fill: gradientFillBetween(['#FFFFFF', '#C9CEE8', '#8C90BE', '#E6E8F8'], 18, 24, 46, 62),
    }),
    path(circle(32, 42, 15), { fill: gradientFillBetween(['#9EA3CC', '#DCE0F4'], 22, 28, 44, 58) }),
    path(sparkPath(32, 42, 12.5, 0.34, 0.95), {
      fill: gradientFillBetween(['#FFFFFF', '#F1E8FF'], 26, 32, 38, 54),
      stroke: '#7E83B5',
      strokeWidth: 0.8,
    }),
  );

export function drawGiftBox(): string {
  // The lid is 128 wide and the chest 112, so the lid stands out by 8 on both sides. It also
  // reaches 6 units below the top of the chest, which leaves no gap.
  const lid = box(16, 74, 128, 30, 9);
  const chest = box(24, 98, 112, 58, 11);
  const bow = smooth(parsePathPoints('80 74 0, 60 40, 34 38, 38 66, 62 74'));
  // Mirrors `bow` around x = 80, so x values of matching points add up to 160. Change both
  // together.
  const other = smooth(parsePathPoints('80 74 0, 100 40, 126 38, 122 66, 98 74'));
  // The dark strip at y = 104 begins where the lid ends and acts as its shadow. The round knot
  // follows the bows because it covers the point (80, 74), where they meet.
  return wrapInSvg(
    160,
    168,
    path(circle(80, 92, 78), {
      fill: radialGradientFill([stop(0, '#C26BF5', 0.55), stop(1, '#C26BF5', 0)], 80, 92, 78),
    }),
    path(chest, { fill: gradientFillBetween(['#9A62F2', '#5A2AC0', '#3C1B92'], 30, 98, 120, 160) }),
    path(lid, { fill: gradientFillBetween(['#D6B9FF', '#9A62F2', '#6B37D0'], 16, 74, 140, 106) }),
    path(box(68, 74, 24, 82), { fill: gradientFillBetween(['#FFC3D0', '#F56FA5', '#B82B9C'], 68, 74, 92, 156) }),
    path(box(24, 104, 112, 9), { fill: '#2A1166', opacity: 0.3 }),
    ...[bow, other].map(d =>
      path(d, { fill: gradientFillBetween(['#FFD3DA', '#FF86AE', '#C02BA2'], 50, 38, 100, 80) }),
    ),
    path(circle(80, 72, 11, 9), { fill: gradientFillBetween(['#FFE3E8', '#F56FA5'], 74, 62, 86, 82) }),
    ...[
      [30, 24, 9],
      [132, 22, 7],
      [80, 16, 12],
    ].map(([x, y, size]) =>
      path(sparkPath(x!, y!, size!, 0.2, 0.7), { fill: '#fff', halo: brandColours.rose, haloSize: 2 }),
    ),
  );
}

/**
 * The coin is drawn around the origin and only then moved, so `turn` rotates it about its own
 * centre. The inner ring and the star follow `r`, but the line widths do not, so a much larger
 * coin looks thinner.
 */
const dollar = (x: number, y: number, r: number, turn = 0) =>
  group(
    { transform: `translate(${x} ${y}) rotate(${turn})` },
    path(circle(0, 0, r), {
      fill: gradientFillBetween(['#FFF6C9', '#F7BD55', '#B5692E'], -r, -r, r, r),
      stroke: '#8A4A26',
      strokeWidth: 1.4,
    }),
    path(circle(0, 0, r * 0.74), { fill: 'none', stroke: '#FFF3C9', strokeWidth: 1.6, opacity: 0.8 }),
    path(sparkPath(0, 0, r * 0.55, 0.32, 0.85), { fill: '#FFFFFF' }),
  );

export function drawWithdrawalSuccess(): string {
  // The outline below repeats these numbers in a second box; the two must stay equal.
  const purse = box(22, 62, 116, 80, 17);
  // The coins come before the flap and the purse, which cover their lower edges, so they seem to
  // rise out of it. The first coin, for example, ends at 48 + 19 = 67, below the top of the purse
  // at 62. The dark edge of the green badge sets it off from the purse, and the tick runs from
  // (33, 125) over (41, 133) to (56, 117).
  return wrapInSvg(
    160,
    160,
    path(circle(80, 84, 78), {
      fill: radialGradientFill([stop(0, '#A45BF5', 0.55), stop(1, '#A45BF5', 0)], 80, 84, 78),
    }),
    dollar(54, 48, 19, -14),
    dollar(104, 44, 20, 12),
    dollar(79, 32, 22),
    path(smooth(parsePathPoints('26 72 .2, 32 56, 118 46 .3, 130 54, 132 76 .2')), {
      fill: gradientFillBetween(['#7A4AD8', '#43219E'], 26, 46, 130, 76),
    }),
    path(purse, { fill: gradientFillBetween(['#B689F8', '#7A42DC', '#4A22AE'], 22, 62, 130, 142) }),
    path(box(22, 62, 116, 80, 17), {
      fill: 'none',
      stroke: gradientFillBetween(['#E9D8FF', '#7A42DC', '#FF9DC0'], 22, 62, 138, 142),
      strokeWidth: 2.4,
    }),
    path(box(100, 88, 42, 28, 12), { fill: gradientFillBetween(['#FFC3D0', '#E0559A'], 100, 88, 140, 116) }),
    path(circle(114, 102, 5.5), { fill: '#FFFFFF' }),
    path(circle(44, 124, 24), {
      fill: gradientFillBetween(['#8FF0B4', '#2FB56F'], 26, 104, 60, 146),
      stroke: '#1B1134',
      strokeWidth: 4,
    }),
    path('M33 125l8 8 15 -16', {
      fill: 'none',
      stroke: '#FFFFFF',
      strokeWidth: 6,
      strokeLinecap: 'round',
      strokeLinejoin: 'round',
    }),
    ...[
      [22, 40, 8],
      [140, 30, 10],
      [146, 140, 6],
    ].map(([x, y, size]) =>
      path(sparkPath(x!, y!, size!, 0.2, 0.7), { fill: '#fff', halo: brandColours.rose, haloSize: 2 }),
    ),
  );
}
