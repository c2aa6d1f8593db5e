/*
 * Draws dark shapes for the foreground, each a maker that returns only a drawing, without light,
 * glow or movement. Some take their colour from the shared helper for darkened wood, which depends
 * on the hour; others darken the wall, trim or accent themselves. Shapes run on below 0, and the
 * tall ones start at -2300, so that their ends can lie outside the picture.
 */
import { disc, fill, line, many, mixed, rect, times } from './kit';
import type { Maker, Mood } from './lit';

/** What is between us and everybody: dark, at the edges of the picture. It stands on 0, 0. */

const dark = (m: Mood) => mixed(m.wood, '#0B0720', m.hour === 'day' ? 0.74 : 0.86);

/**
 * Five leaves turn about one foot at 0, 0, and odd and even ones differ in tint so that they stay
 * apart where they overlap.
 */
export const leaves: Maker = m => ({
  drawing: [-58, -30, -4, 24, 50]
    .map(
      (turn, i) =>
        `<g transform="rotate(${turn})">${fill('M0 0Q-56 -190 0 -400Q56 -190 0 0Z', mixed(dark(m), '#1E5A50', i % 2 ? 0.25 : 0.4))}</g>`,
    )
    .join(''),
});

/**
 * The strip in the colour of the lamp is on the right, towards the middle when this stands at the
 * left.
 */
export const frame: Maker = m => ({
  drawing: rect(-60, -2300, 120, 3000, dark(m)) + rect(52, -2300, 10, 3000, mixed(dark(m), m.lamp, 0.3)),
});

/**
 * The lighter line runs just inside the rim.
 */
export const chairBack: Maker = m => ({
  drawing:
    fill('M-120 300V-60Q-120 -130 0 -130Q120 -130 120 -60V300Z', dark(m)) +
    line('M-112 -60Q-108 -124 0 -124Q108 -124 112 -60', mixed(dark(m), m.lamp, 0.28), 6),
});

/**
 * Forty posts, 120 apart, reach from -2400 to 2296; the rail overlaps their tops by 10.
 */
export const railing: Maker = m => ({
  drawing:
    times(40, i => rect(-2400 + i * 120, 40, 16, 400, dark(m))) +
    rect(-2400, 24, 4800, 26, dark(m)) +
    rect(-2400, 22, 4800, 5, mixed(dark(m), m.lamp, 0.3)),
});

/** The heads of those who watch. */
export const heads =
  (step = 150, high = 90): Maker =>
  m => ({
    drawing: many(Math.ceil(4400 / step), 6, ({ between }, i) => {
      // With a step of 150 there are 30 heads, and shoulders 184 wide mostly close the gaps
      // between them. A larger high lifts the heads: 90 puts them around y 60.
      const [x, y] = [-2200 + i * step + between(-20, 20), 150 - high + between(-14, 14)];
      return (
        disc(x, y, 44, dark(m), 54) +
        fill(
          `M${x - 92} 460V${y + 92}Q${x - 84} ${y + 46} ${x} ${y + 44}Q${x + 84} ${y + 46} ${x + 92} ${y + 92}V460Z`,
          dark(m),
        )
      );
    }),
  });

/** Bottles and glasses on the edge of a bar. */
export const bottles: Maker = m => ({
  drawing: [0, 74, 140]
    .map((x, i) =>
      fill(
        `M${x - 28} 340V${30 + i * 40}Q${x - 28} ${-10 + i * 40} ${x - 11} ${-26 + i * 40}V${-100 + i * 40}H${x + 11}V${-26 + i * 40}Q${x + 28} ${-10 + i * 40} ${x + 28} ${30 + i * 40}V340Z`,
        mixed(dark(m), m.accent, 0.14 + i * 0.05),
      ),
    )
    .join(''),
});

/**
 * The peak is left of the middle, and the slope falls away to the right.
 */
export const rocks: Maker = m => ({
  drawing: fill('M-260 500L-220 60L-130 -40L-60 70L40 130L120 500Z', mixed(m.wall, '#0B0720', 0.8)),
});

/**
 * Only the right edge waves; the left one is straight.
 */
export const cloth: Maker = m => ({
  drawing:
    fill('M-190 700V-2300H90Q30 -1200 70 -600Q96 -200 40 100Q20 400 60 700Z', mixed(m.accent, '#0B0720', 0.66)) +
    line('M-60 -2300Q-70 -800 -50 700M20 -2300Q-10 -900 10 700', mixed(m.accent, '#0B0720', 0.8), 22),
});

/**
 * The highlight comes last, so it runs over the collar too.
 */
export const pipe: Maker = m => ({
  drawing:
    rect(-50, -2300, 74, 3000, mixed(m.trim, '#0B0720', 0.8)) +
    rect(-70, -300, 114, 40, mixed(m.trim, '#0B0720', 0.7), 8) +
    rect(-36, -2300, 8, 3000, mixed(m.trim, m.lamp, 0.16)),
});

/**
 * The base comes last and covers the foot of the lit strip.
 */
export const pillar: Maker = m => ({
  drawing:
    rect(-96, -2300, 192, 2900, mixed(m.wall, '#0B0720', 0.8)) +
    rect(64, -2300, 14, 2900, mixed(m.wall, m.lamp, 0.14)) +
    rect(-130, 180, 260, 400, mixed(m.wall, '#0B0720', 0.86), 10),
});
