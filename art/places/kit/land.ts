/*
 * Draws outdoor scenery as SVG strings: sky, ground, mountains, trees, water and weather. Most of
 * it scatters shapes with random numbers taken from a seed, so a caller varies a drawing by its
 * seed, count and ranges. Nothing is kept between calls, and callers decide the depth by the order
 * in which they join the strings. Moving leaves get their motion from a number passed in, not from
 * a clock.
 */
import { mix, shade } from '../../lib/colour';
import { circle, type Point, smooth, sparkPath } from '../../lib/path';
import { createDrawingRandom } from '../../lib/random';
import {
  drawLine,
  drawManyRandomly,
  drawRepeatedly,
  fill,
  PLACE_HEIGHT,
  PLACE_WIDTH,
  rect,
  verticalGradient,
} from './placeDrawing';

/**
 * The rectangle covers the whole picture, but the gradient ends at horizon, so a higher horizon
 * squeezes the colours together.
 */
export const drawSky = (colours: string[], horizon = 1000) =>
  rect(0, 0, PLACE_WIDTH, PLACE_HEIGHT, verticalGradient(colours, 0, horizon));
export const drawGround = (y: number, colours: string[]) =>
  rect(0, y, PLACE_WIDTH, PLACE_HEIGHT - y, verticalGradient(colours, y, PLACE_HEIGHT));

export const drawStars = (count: number, to = 700, colour = '#FFFFFF', seed = 4) =>
  drawManyRandomly(count, seed, ({ between, next }) => {
    // The fifth power keeps most stars small: 0.5 gives a size of 1.7, 0.9 gives 5.6. Only values
    // above about 0.87 pass 5 and become sparks.
    const [x, y, size] = [between(0, PLACE_WIDTH), between(0, to), 1.5 + next() ** 5 * 7];
    return fill(size > 5 ? sparkPath(x, y, size * 2.2, 0.14) : circle(x, y, size), colour, {
      opacity: 0.5 + next() * 0.5,
    });
  });

export const drawSunOrMoonDisc = (x: number, y: number, r: number, colour: string) => fill(circle(x, y, r), colour);
/**
 * The first arc takes the long way round the left and the bottom, the second cuts out the upper
 * right. Its ends are 1.49 r apart, so its radius has to stay above about 0.75 r to reach both.
 */
export const drawCrescentMoon = (x: number, y: number, r: number, colour: string) =>
  fill(`M${x} ${y - r}A${r} ${r} 0 1 0 ${x + r} ${y + r * 0.1}A${r * 0.82} ${r * 0.82} 0 0 1 ${x} ${y - r}Z`, colour);

export const drawClouds = (
  count: number,
  from: number,
  to: number,
  colour: string,
  { seed = 2, size = 120, opacity = 1 } = {},
) =>
  drawManyRandomly(count, seed, ({ between }) => {
    const [x, y, r] = [between(-60, PLACE_WIDTH + 60), between(from, to), size * between(0.5, 1)];
    // Puffs and the flat base go into one path, so that opacity applies once and overlaps do not
    // show.
    const puffs =
      circle(x, y - r * 0.3, r * 0.48) +
      circle(x + r * 0.6, y - r * 0.14, r * 0.32) +
      circle(x - r * 0.62, y - r * 0.1, r * 0.28);
    return fill(
      `${puffs}M${x - r * 1.2} ${y + r * 0.16}a${r * 0.16} ${r * 0.16} 0 0 1 0 ${-r * 0.32}H${x + r * 1.2}a${r * 0.16} ${r * 0.16} 0 0 1 0 ${r * 0.32}Z`,
      colour,
      { opacity },
    );
  });

export const drawHorizontalBands = (
  from: number,
  to: number,
  count: number,
  colour: string,
  { seed = 3, opacity = 0.5 } = {},
) =>
  drawManyRandomly(count, seed, ({ between }, i) => {
    // Heights are evenly spaced and stop short of to: 4 bands from 600 to 800 lie at 600, 650, 700
    // and 750.
    const [x, y, w, h] = [between(-300, 500), from + ((to - from) * i) / count, between(500, 1000), between(14, 46)];
    return rect(x, y, w, h, colour, h / 2, { opacity: opacity * between(0.5, 1) });
  });

export function drawPeaks(y: number, rise: number, colour: string, { seed = 1, count = 5, snow = '', lit = '' } = {}) {
  const { between } = createDrawingRandom(seed);
  // Each peak gets its own slot, so they stay in order from left to right. With 5 peaks a slot is
  // 220 wide, and the first top lies between -17 and 137.
  const tops = Array.from(
    { length: count },
    (_, i) => [((i + between(0.15, 0.85)) / count) * 1100 - 50, y - rise * between(0.5, 1), between(0.9, 1.5)] as const,
  );
  const half = (PLACE_WIDTH / count) * 0.95;
  // The slopes run on to y + 40, and the rectangle painted last starts at y. It hides their feet
  // and the darker flanks there, so the mountains grow out of one plain area. Without lit, the
  // right flank gets a darker shade of colour.
  return (
    tops
      .map(([x, top, wide]) => {
        const w = half * wide;
        const [ridge, deep] = [w * 0.16, y - top];
        return (
          fill(
            `M${x - w} ${y + 40}L${x - w * 0.4} ${top + deep * 0.42}L${x} ${top}L${x + w * 0.36} ${top + deep * 0.36}L${x + w} ${y + 40}Z`,
            colour,
          ) +
          fill(
            `M${x} ${top}L${x + w * 0.36} ${top + deep * 0.36}L${x + w} ${y + 40}H${x + ridge}L${x - ridge * 0.4} ${top + deep * 0.55}L${x + ridge * 0.7} ${top + deep * 0.3}Z`,
            lit || shade(colour, 0.22),
          ) +
          (snow
            ? fill(
                `M${x} ${top}L${x + w * 0.22} ${top + deep * 0.22}L${x + w * 0.1} ${top + deep * 0.3}L${x + w * 0.02} ${top + deep * 0.2}L${x - w * 0.1} ${top + deep * 0.31}L${x - w * 0.17} ${top + deep * 0.2}Z`,
                snow,
              )
            : '')
        );
      })
      .join('') + rect(0, y, PLACE_WIDTH, PLACE_HEIGHT - y, colour)
  );
}

export function drawHill(y: number, rise: number, colour: string, { seed = 1, to = shade(colour, 0.25) } = {}) {
  const { between } = createDrawingRandom(seed);
  // Ridge points run from x = -60 to 1040 and lie at most rise above y. The two closing corners
  // are 60 below the picture, which keeps the lower edge out of sight.
  const ridge = Array.from({ length: 6 }, (_, i): Point => [i * 220 - 60, y - between(0, rise)]);
  return fill(
    smooth([...ridge, [1100, PLACE_HEIGHT + 60, 0], [-100, PLACE_HEIGHT + 60, 0]]),
    verticalGradient([colour, to], y - rise, PLACE_HEIGHT),
  );
}

/**
 * All kinds take the foot of the trunk and the full height, so that drawTreeRow can call any of
 * them alike. It passes a random source too, which poplar and fir ignore.
 */
const trees = {
  round: (x: number, y: number, h: number, colour: string, random: () => number) =>
    fill(
      `M${x - h * 0.04} ${y}L${x - h * 0.02} ${y - h * 0.6}H${x + h * 0.02}L${x + h * 0.04} ${y}Z`,
      shade(colour, 0.6),
    ) +
    fill(
      circle(x, y - h * 0.62, h * 0.27, h * 0.3) +
        circle(x - h * 0.18, y - h * 0.48, h * 0.18) +
        circle(x + h * 0.19, y - h * 0.5, h * 0.2),
      colour,
    ) +
    fill(circle(x - h * 0.07, y - h * 0.7, h * (0.13 + random() * 0.04)), mix(colour, '#FFF2B0', 0.22)),
  poplar: (x: number, y: number, h: number, colour: string) =>
    fill(
      `M${x} ${y - h}C${x + h * 0.14} ${y - h * 0.7} ${x + h * 0.13} ${y - h * 0.2} ${x} ${y}C${x - h * 0.13} ${y - h * 0.2} ${x - h * 0.14} ${y - h * 0.7} ${x} ${y - h}Z`,
      colour,
    ) +
    fill(
      `M${x} ${y - h}C${x + h * 0.14} ${y - h * 0.7} ${x + h * 0.13} ${y - h * 0.2} ${x} ${y}Z`,
      shade(colour, 0.25),
    ),
  fir: (x: number, y: number, h: number, colour: string) =>
    rect(x - h * 0.025, y - h * 0.12, h * 0.05, h * 0.12, shade(colour, 0.6)) +
    drawRepeatedly(4, k => {
      // Tiers go from the top down, each wider and painted over the one before. A tier starts
      // above the lower edge of the previous one (0.8 h against 0.62 h), so no gap opens; the last
      // ends at 0.08 h and leaves some trunk visible.
      const [top, low, half] = [y - h + k * h * 0.2, y - h * 0.62 + k * h * 0.18, h * (0.13 + k * 0.045)];
      return (
        fill(`M${x} ${top}L${x + half} ${low}H${x - half}Z`, colour) +
        fill(`M${x} ${top}L${x + half} ${low}H${x + half * 0.1}Z`, shade(colour, 0.25))
      );
    }),
  bare: (x: number, y: number, h: number, colour: string, random: () => number) => {
    // Grows one bough and then two shorter ones from its tip. turn is in radians, and 0 points
    // straight up.
    const grow = (x0: number, y0: number, long: number, turn: number, width: number): string => {
      const [x1, y1] = [x0 + Math.sin(turn) * long, y0 - Math.cos(turn) * long];
      const bough = drawLine(
        `M${x0} ${y0}Q${x0 + Math.sin(turn - 0.15) * long * 0.6} ${y0 - Math.cos(turn - 0.15) * long * 0.6} ${x1} ${y1}`,
        colour,
        width,
      );
      // This ends the recursion. Boughs start at 0.34 h and keep 62 to 78% of their length at each
      // fork, so they fall below 0.07 h after 4 to 7 forks. A factor near 1 would multiply the
      // number of boughs, and 1 or more would never end.
      return long < h * 0.07
        ? bough
        : bough +
            grow(x1, y1, long * (0.62 + random() * 0.16), turn - 0.28 - random() * 0.4, width * 0.62) +
            grow(x1, y1, long * (0.62 + random() * 0.16), turn + 0.25 + random() * 0.4, width * 0.62);
    };
    return grow(x, y, h * 0.34, (random() - 0.5) * 0.2, h * 0.06);
  },
} as const;

/**
 * Each tree stays in the middle 60% of its own slot, so trees are irregular but leave no large
 * holes. By default a slot is 1080 / 9 = 120 wide, and the first tree stands between -16 and 56.
 */
export const drawTreeRow = (
  kind: keyof typeof trees,
  y: number,
  high: number,
  colour: string,
  { count = 9, seed = 1, from = -40, to = 1040 } = {},
) =>
  drawManyRandomly(count, seed, ({ between, next }, i) =>
    trees[kind](
      from + ((to - from) * (i + between(0.2, 0.8))) / count,
      y + between(0, high * 0.08),
      high * between(0.7, 1.1),
      i % 3 ? colour : mix(colour, '#FFFFFF', 0.07),
      next,
    ),
  );

export const drawGrassBlades = (
  y: number,
  high: number,
  colour: string,
  { count = 60, seed = 1, from = -20, to = 1020, lean = 0.3 } = {},
) =>
  drawManyRandomly(count, seed, ({ between }) => {
    const [x, h] = [between(from, to), high * between(0.4, 1)];
    // The bend is a share of the blade's own height, so short blades do not lean more steeply than
    // tall ones.
    const bend = h * between(-lean, lean);
    return fill(
      `M${x - h * 0.035 - 3} ${y}Q${x} ${y - h * 0.6} ${x + bend} ${y - h}Q${x + h * 0.05} ${y - h * 0.5} ${x + h * 0.035 + 3} ${y}Z`,
      colour,
    );
  });

export const drawBough = (
  x: number,
  y: number,
  long: number,
  colour: string,
  { flip = false, seed = 1, leaf = 1, wood = shade(colour, 0.5) } = {},
) => {
  const side = flip ? -1 : 1;
  // A point on the drooping bough, from 0 at its start to 1 at its tip. With long = 300 the tip
  // hangs about 73 lower. The wood below uses the middle point only as a curve's control point, so
  // it runs a little above these points, and the leaves hang around and under it.
  const way = (t: number): [number, number] => [
    x + side * long * t,
    y + long * 0.3 * Math.sin(t * 2.2) * (0.6 + t * 0.4),
  ];
  const leaves = drawManyRandomly(Math.round(long / 9), seed, ({ between }) => {
    const t = between(0.08, 1);
    const [px, py] = way(t);
    const size = between(20, 42) * leaf;
    return `<g transform="translate(${px + between(-34, 34) * leaf} ${py + between(-20, 56) * leaf}) rotate(${between(30, 150)}) scale(${size / 10})">${fill('M-10 0C-4 -6 4 -6 10 0C4 6 -4 6 -10 0Z', between(0, 1) < 0.35 ? shade(colour, 0.25) : colour)}</g>`;
  });
  return drawLine(`M${way(0).join(' ')}Q${way(0.5).join(' ')} ${way(1).join(' ')}`, wood, 15) + leaves;
};

export const drawSea = (
  y: number,
  colours: string[],
  glint: string,
  { x = 500, spread = 420, count = 26, seed = 6, to = PLACE_HEIGHT, opacity = 0.6 } = {},
) =>
  rect(0, y, PLACE_WIDTH, to - y, verticalGradient(colours, y, to)) +
  drawManyRandomly(count, seed, ({ between }, i) => {
    // The power crowds the glints near the horizon. Halfway through, t is 0.38 instead of 0.5.
    // Glints get longer, thicker and more widely spread as t grows, which makes them seem nearer.
    const t = (i / count) ** 1.4;
    const [long, high] = [between(50, 150) * (0.6 + t * 1.6), 4 + t * 13];
    const at = x + between(-1, 1) * spread * (0.35 + t * 0.65);
    return fill(
      `M${at - long} ${y + 10 + t * (to - y)}q${long} ${-high} ${long * 2} 0q${-long} ${high} ${-long * 2} 0Z`,
      glint,
      { opacity },
    );
  });

export const drawWaves = (from: number, count: number, step: number, colour: string, deep: string, crest = '') =>
  drawRepeatedly(count, i => {
    // Lower rows have longer waves, and odd rows are shifted by half a wave so that crests do not
    // line up. Each repeat draws a crest and, by the mirrored t, a trough. Rows are filled down
    // past the picture's lower edge, so each covers the one behind it.
    const [y, w] = [from + i * step, 120 + i * 26];
    const way = `M${-w - (i % 2) * w * 0.5} ${y}${`q${w / 4} ${-w * 0.2} ${w / 2} 0t${w / 2} 0`.repeat(11)}`;
    return (
      fill(`${way}V${PLACE_HEIGHT + 20}H-400Z`, mix(colour, deep, i / Math.max(1, count - 1))) +
      (crest ? drawLine(way, crest, 5, { opacity: 0.6 }) : '')
    );
  });

export const drawRain = (
  count: number,
  colour: string,
  { seed = 8, slant = 0.18, opacity = 0.45, to = PLACE_HEIGHT } = {},
) =>
  drawManyRandomly(count, seed, ({ between }) => {
    // Drops fall to the left, 18 units for a length of 100 at the default slant. The range
    // therefore reaches farther beyond the right edge, which would otherwise stay emptier.
    const [x, y, long] = [between(-60, PLACE_WIDTH + 120), between(-60, to), between(40, 130)];
    return drawLine(`M${x} ${y}l${-long * slant} ${long}`, colour, between(1.5, 4), { opacity });
  });

export const drawSnowflakes = (
  count: number,
  colour: string,
  { seed = 9, size = 11, to = PLACE_HEIGHT, opacity = 0.9 } = {},
) =>
  drawManyRandomly(count, seed, ({ between, next }) =>
    fill(circle(between(0, PLACE_WIDTH), between(0, to), 2 + next() ** 4 * size), colour, { opacity }),
  );
/**
 * Moves y down by a distance and lets it come in again at the top. From 0 to 1000, a leaf at 900
 * that sinks 300 lands at 200. by must not be negative, since a negative remainder would lie above
 * from.
 */
const sunk = (y: number, from: number, to: number, by: number) => (by ? from + ((y - from + by) % (to - from)) : y);
/**
 * fall drives sinking, swaying and turning together; at 0 the leaves lie still. Leaves sink at
 * five speeds, 150 to 286 per unit of fall, so they do not move as one sheet. The random numbers
 * depend on seed alone, so keep it the same from one moment to the next.
 */
export const drawLeaves = (
  count: number,
  colours: string[],
  { seed = 5, size = 1.6, from = 0, to = PLACE_HEIGHT, fall = 0 } = {},
) =>
  drawManyRandomly(
    count,
    seed,
    ({ between, pick }, i) =>
      `<g transform="translate(${between(0, PLACE_WIDTH) + (fall && 60 * Math.sin(fall * 1.6 + i))} ${sunk(between(from, to), from, to, fall * (150 + (i % 5) * 34))}) rotate(${between(0, 360) + fall * 70}) scale(${size * between(0.5, 1.3)})">${fill('M-10 0C-4 -7 4 -7 10 0C4 7 -4 7 -10 0Z', pick(colours))}</g>`,
  );
