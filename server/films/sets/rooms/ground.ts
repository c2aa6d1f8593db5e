/*
 * Draws what belongs to rooms under the earth: a fire, hides, flowing water, a round door and
 * roots. Each Maker puts its still parts into drawing and its shine into light and glow, while
 * alive builds the moving parts again from the seconds passed. Pieces marked isWide are drawn from
 * -2600 to 2600.
 */
import { disc, fill, line, many, mixed, rect, shade, times } from './kit';
import { flames, haze, rings } from './light';
import type { Maker } from './lit';

/** Fires, water and doors of those who live below the earth. They stand on 0, 0. */

export const campfire: Maker = m => ({
  drawing:
    times(7, i => disc(-96 + i * 32, 6, 19, shade(m.trim, 0.4), 14)) +
    line('M-70 -2L60 -26M-60 -28L70 -2', '#6E4436', 20),
  light: rings(0, -90, 760, '#FFB066', 1),
  glow: haze(0, -90, 330, '#FF7A2E', 0.6),
  alive: seconds => `<g transform="translate(0 -12)">${flames(seconds, 120, 170)}</g>`,
});

export const hides: Maker = m => ({
  drawing:
    fill('M-230 0Q-250 -80 -130 -96Q40 -130 190 -90Q250 -50 230 0Z', mixed(m.wood, m.pale, 0.4)) +
    fill('M-180 -60Q-60 -110 120 -92Q180 -70 190 -30Q0 -70 -180 -60Z', m.wood) +
    many(12, 4, ({ between }) => line(`M${between(-180, 180)} ${between(-70, -14)}l6 13`, shade(m.wood, 0.3), 5)),
});

/** It flows past behind everybody. */
export const water: Maker = m => ({
  isWide: true,
  drawing:
    rect(-2600, 0, 5200, 54, shade(m.accent, 0.5)) +
    rect(-2600, -8, 5200, 12, mixed(m.trim, '#FFFFFF', 0.2)) +
    rect(-2600, 50, 5200, 16, mixed(m.trim, '#FFFFFF', 0.12)),
  // The seed is the same at every call, and the streaks rely on it to keep their place, height and
  // length; only seconds may move them.
  alive: seconds =>
    many(26, 4, ({ between }) => {
      // The remainder brings a streak back to the start: one that began at 2500 is at 2680 after 2
      // seconds, which becomes 80 and then -1220. All of them run between -1300 and 1300.
      const x = ((between(0, 2600) + seconds * 90) % 2600) - 1300;
      return line(`M${x} ${between(10, 44)}h${between(30, 90)}`, mixed(m.accent, '#FFFFFF', 0.4), 5, { opacity: 0.55 });
    }),
});

/** As round as whoever lives there, with a garden behind it. */
export const roundDoor: Maker = m => ({
  drawing:
    disc(0, -230, 236, m.trim) +
    disc(0, -230, 200, m.accent) +
    times(6, i => rect(-150 + i * 50, -420, 5, 380, shade(m.accent, 0.2))) +
    disc(0, -230, 16, '#E8BE5E') +
    disc(0, -330, 54, m.trim) +
    disc(0, -330, 42, m.sun) +
    line('M0 -372V-288M-42 -330H42', m.trim, 7),
  light: disc(0, -330, 42, '#FFFFFF') + rings(0, -330, 420, m.sun, 0.6),
});

export const roots: Maker = m => ({
  isWide: true,
  drawing:
    rect(-2600, -1600, 5200, 1610, shade(m.wall, 0.36)) +
    many(24, 5, ({ between }, i) => {
      // Roots start at 0 while the earth reaches down to 10, so no gap shows at their upper ends.
      // The 24 of them go from -1400 to 1360.
      const x = -1400 + i * 120;
      return line(
        `M${x} 0Q${x + between(-50, 50)} ${between(40, 90)} ${x + between(-40, 40)} ${between(70, 190)}`,
        m.trim,
        between(8, 20),
      );
    }),
});
