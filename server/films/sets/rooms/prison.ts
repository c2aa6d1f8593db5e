import { line, mixed, rect, shade, times } from './kit';
import { rings } from './light';
import type { Maker } from './lit';

/** How long somebody has been there, scratched into the wall; its middle is at 0, 0. */
export const tally: Maker = m => ({
  drawing: times(6, i => {
    const [x, y] = [-120 + (i % 3) * 86, -40 + Math.floor(i / 3) * 70];
    return line(
      `${times(4, k => `M${x + k * 14} ${y}v44`)}${i < 5 ? `M${x - 8} ${y + 36}l60 -28` : ''}`,
      mixed(m.wall, m.pale, 0.75),
      5,
    );
  }),
});

/** Bars from the floor to above a head, and light in the corridor behind them. It stands on 0, 0. */
export const cellDoor: Maker = m => ({
  drawing:
    rect(-200, -600, 400, 600, shade(m.trim, 0.2)) +
    rect(-176, -576, 352, 576, mixed('#FFD890', m.wall, 0.3)) +
    rect(-176, -90, 352, 90, mixed('#E0A860', m.wall, 0.3)) +
    times(8, i => rect(-170 + i * 47, -576, 15, 576, '#26304E') + rect(-170 + i * 47, -576, 4, 576, '#5E6E94')) +
    rect(-176, -330, 352, 18, '#26304E') +
    rect(84, -320, 60, 66, '#26304E', 5) +
    rect(108, -300, 10, 24, '#F0B44E', 4),
  light: rect(-176, -576, 352, 576, '#FFE4B0') + rings(0, -300, 560, '#FFD08A', 0.65),
});
