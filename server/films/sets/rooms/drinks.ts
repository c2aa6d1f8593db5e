/*
 * Draws a bar's bottles from one outline, whose neck, shoulders and label are shares of its
 * height, with `x` as the middle and `y` as the foot. On the shelves each foot stands on the upper
 * edge of a board. Boards are 122 apart and bottles are asked for between 76 and 104 high, so they
 * stay below the next board.
 */
import { tones } from './goods';
import { disc, fill, many, mixed, rect, shade, times } from './kit';
import { rings } from './light';
import type { Maker } from './lit';

/** What stands behind a bar, and on it. */

const bottle = (x: number, y: number, tone: string, high = 92) =>
  fill(
    `M${x - 14} ${y}V${y - high * 0.55}Q${x - 14} ${y - high * 0.68} ${x - 6} ${y - high * 0.74}V${y - high}H${x + 6}V${y - high * 0.74}Q${x + 14} ${y - high * 0.68} ${x + 14} ${y - high * 0.55}V${y}Z`,
    tone,
  ) + rect(x - 9, y - high * 0.46, 18, high * 0.2, '#F4E6C8', 2);

/** A mirror with bottles before it, in three rows, and light behind them. */
export const shelvesOfBar: Maker = m => ({
  drawing:
    rect(-330, -620, 660, 420, shade(m.wood, 0.4), 6) +
    rect(-306, -596, 612, 372, mixed(m.wall, '#FFFFFF', 0.16), 4) +
    times(
      3,
      row =>
        many(15, row + 3, ({ pick, between }, i) =>
          bottle(-284 + i * 41, -236 - row * 122, pick(tones(m)), between(76, 104)),
        ) + rect(-306, -236 - row * 122, 612, 11, m.wood),
    ) +
    rect(-346, -640, 692, 28, mixed(m.wood, '#FFFFFF', 0.1), 4) +
    rect(-330, -200, 660, 200, shade(m.wood, 0.3)),
  light: rings(0, -400, 620, m.lamp, 0.4 + 0.5 * m.lamps, 420),
});

/**
 * The fourth bottle has the colour of the first, as `i % 3` starts again. `tones` must give at
 * least three colours here.
 */
export const bottles: Maker = m => ({
  drawing:
    [-180, -150, 60, 190].map((x, i) => bottle(x, 0, tones(m)[i % 3]!, 84)).join('') +
    [-60, 120]
      .map(x => fill(`M${x - 16} -46H${x + 16}L${x + 11} 0H${x - 11}Z`, '#F0B44A') + disc(x, -46, 16, '#FFF6E2', 6))
      .join(''),
});
