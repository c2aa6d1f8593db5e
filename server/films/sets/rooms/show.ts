/*
 * Builds SVG markup for stage and club pieces from the colours of a mood. Some makers are plain
 * constants, others are functions that first take a side, a size or a count. What stands still
 * goes into `drawing`, what shines into `light` and `glow`, and what moves is worked out anew by
 * `alive` from the seconds, with nothing remembered between calls. Moving parts that use `many`
 * give it a fixed seed, and run smoothly only if that seed yields the same numbers each time.
 */
import { disc, fill, line, many, mixed, rect, shade, times } from './kit';
import { haze, rings } from './light';
import type { Maker } from './lit';

/** What stages, cinemas and clubs have. */

/** Red cloth, drawn to the side where it hangs. */
export const curtain =
  (side: 1 | -1): Maker =>
  m => ({
    isWide: true,
    drawing: `<g transform="scale(${side} 1)">${
      fill('M-60 0Q-90 -260 -20 -620Q-40 -1200 -60 -2300H1900V0Z', m.accent) +
      times(9, i =>
        fill(
          `M${i * 130 - 10} 0Q${i * 130 - 26} -300 ${i * 130 + 14} -640L${i * 130} -2300H${i * 130 + 50}L${i * 130 + 60} -640Q${i * 130 + 34} -300 ${i * 130 + 54} 0Z`,
          shade(m.accent, 0.3),
        ),
      ) +
      rect(-76, -30, 1976, 30, '#E0AE4E') +
      fill('M-30 -400Q60 -360 190 -420L200 -380Q60 -310 -34 -366Z', '#E0AE4E')
    }</g>`,
  });

/** A white wall with a film on it; its foot is at 0, 0. */
export const projection =
  (wide: number, high: number): Maker =>
  m => ({
    drawing:
      rect(-wide / 2 - 16, -high - 16, wide + 32, high + 32, '#12102A') +
      rect(-wide / 2, -high, wide, high, '#DCEAFF') +
      fill(
        `M${-wide / 2} 0V${-high * 0.3}L${-wide * 0.26} ${-high * 0.62}L${-wide * 0.04} ${-high * 0.24}L${wide * 0.2} ${-high * 0.7}L${wide / 2} ${-high * 0.26}V0Z`,
        '#8AA8E0',
      ) +
      disc(wide * 0.3, -high * 0.76, high * 0.1, '#FFFFFF'),
    light: rect(-wide / 2, -high, wide, high, '#FFFFFF') + rings(0, -high * 0.5, wide * 1.1, m.lamp, 0.7, wide * 0.8),
    glow: haze(0, -high / 2, wide * 0.8, m.lamp, 0.35),
  });

export const seatsBefore =
  (count: number): Maker =>
  m => ({
    drawing: times(count, i => {
      // Steps of 125 leave 19 between seats that are 106 wide. With 16 seats `x` runs from -1000
      // to 875, so the row ends at 981 and is nearly centred.
      const x = (i - count / 2) * 125;
      return rect(x, -130, 106, 180, shade(m.accent, 0.2), 30) + rect(x + 10, -122, 86, 60, m.accent, 24);
    }),
  });

/** Lamps that turn and throw their light from above. */
export const beams: Maker = m => ({
  isWide: true,
  drawing:
    rect(-2600, -30, 5200, 20, '#2A2648') +
    times(14, i => line(`M${-1300 + i * 200} -30l100 20l100 -20`, '#2A2648', 8)) +
    times(7, i => rect(-930 + i * 300, -14, 60, 62, '#1C1838', 10)),
  light:
    times(5, i =>
      fill(`M${-620 + i * 300} 40h40L${-500 + i * 300 + (i - 2) * 90} 900h-280Z`, i % 2 ? m.accent : m.lamp, {
        opacity: 0.75,
      }),
    ) + rings(0, 560, 900, m.lamp, 0.6, 520),
  // Each cone swings about its own lamp, 18 degrees to either side, there and back in about 5.7
  // seconds; `i * 1.3` keeps the five out of step. They hang from -600 to 600, under the middle
  // five of the seven lamps. Screen blending only lightens, so cones that cross grow brighter.
  alive: seconds =>
    `<g style="mix-blend-mode:screen">${times(5, i => `<g transform="translate(${-600 + i * 300} 40) rotate(${(18 * Math.sin(seconds * 1.1 + i * 1.3)).toFixed(1)})">${fill('M-14 0H14L130 1000H-130Z', i % 2 ? m.accent : m.lamp, { opacity: 0.2 }) + disc(0, 0, 17, '#FFFFFF')}</g>`)}</g>`,
});

/** Columns of light that rise and fall with the music. */
export const equaliser: Maker = m => ({
  drawing: '',
  light: rings(0, -300, 1100, m.accent, 0.5),
  alive: seconds =>
    many(25, 4, ({ between }, i) => {
      // Between 90 and 420 high. The last factor lowers the columns towards both ends: for `i` 12
      // it is 1, for 0 or 24 it is 0.4, which leaves at most 222.
      const high = 90 + 330 * Math.abs(Math.sin(seconds * between(2, 4) + i)) * (1 - Math.abs(i - 12) / 20);
      return rect(-1000 + i * 80, -high, 52, high, mixed(m.accent, '#5E3AE0', i / 25), 6, { opacity: 0.55 });
    }),
});

export const decks: Maker = m => ({
  drawing: [-1, 1]
    .map(
      side =>
        rect(side * 170 - 80, -330, 160, 330, '#1E1A38', 8) +
        disc(side * 170, -230, 56, '#3A3462') +
        disc(side * 170, -230, 24, m.accent) +
        disc(side * 170, -100, 66, '#3A3462') +
        disc(side * 170, -100, 28, '#12102A'),
    )
    .join(''),
});

export const drums: Maker = m => ({
  drawing:
    line('M-150 0V-270M160 0V-290', '#B8B0C8', 7) +
    disc(-150, -272, 74, '#E8B84E', 13) +
    disc(160, -292, 74, '#E8B84E', 13) +
    rect(-120, -220, 96, 70, m.accent, 8) +
    rect(24, -220, 96, 70, shade(m.accent, 0.14), 8) +
    disc(-72, -220, 48, m.pale, 11) +
    disc(72, -220, 48, m.pale, 11) +
    disc(0, -88, 88, m.accent) +
    disc(0, -88, 72, m.pale) +
    disc(0, -88, 24, shade(m.pale, 0.2)),
});

/**
 * 0, 0 is the middle of the ball and not a foot, so it has to be placed high up.
 */
export const mirrorBall: Maker = m => ({
  isWide: true,
  drawing: line('M0 -1500V-60', '#C8C4E0', 5) + disc(0, 0, 74, '#B8BCE0'),
  light: rings(0, 0, 620, m.lamp, 0.6),
  glow: haze(0, 0, 260, '#FFFFFF', 0.3),
  alive: seconds =>
    times(30, i => {
      // Six tiles to a row, 1.05 apart, make about one full circle. Where the sine is not positive
      // a tile is behind the ball and is left out.
      const turn = seconds * 0.7 + i * 1.05;
      const x = 66 * Math.cos(turn);
      return Math.sin(turn) > 0
        ? rect(x - 7, -54 + Math.floor(i / 6) * 22, 13, 17, i % 3 ? '#FFFFFF' : m.accent, 2)
        : '';
    }) +
    many(34, 9, ({ between }, i) => {
      // Spots drift 60 a second and come in again at the left: one that starts at 1200 is after 5
      // seconds at 2800 % 2600 - 1300 = -1100.
      const x = ((between(-1300, 1300) + seconds * 60 + 1300) % 2600) - 1300;
      return disc(x, between(-60, 640), 17, i % 2 ? m.accent : '#FFFFFF', 12, { opacity: 0.34 });
    }),
});

/**
 * Each rope ends 4 below the tip of its sack and at the same `x`, so that no gap shows. Both take
 * their height from `i % 3` and must change together.
 */
export const ropesAndSacks: Maker = m => ({
  drawing: times(
    6,
    i =>
      line(`M${i * 44 - 120} -1500V${-150 - (i % 3) * 90}`, '#C8A87A', 6) +
      fill(`M${i * 44 - 142} ${-70 - (i % 3) * 90}q-6 -70 22 -84q28 14 22 84Z`, mixed(m.wood, m.pale, 0.3)),
  ),
});

/** A table with a mirror among bulbs. */
export const vanity: Maker = m => ({
  drawing:
    rect(-150, -190, 300, 22, m.wood, 4) +
    rect(-136, -168, 18, 168, shade(m.wood, 0.3)) +
    rect(118, -168, 18, 168, shade(m.wood, 0.3)) +
    rect(-130, -470, 260, 268, m.wood, 10) +
    rect(-100, -440, 200, 210, '#A8B4DC', 4) +
    fill('M-70 -230L40 -440H80L-30 -230Z', '#FFFFFF', { opacity: 0.3 }) +
    times(6, i => disc(-115 + i * 46, -455, 10, '#FFF2C8')) +
    times(5, i => disc(-115, -410 + i * 44, 10, '#FFF2C8') + disc(115, -410 + i * 44, 10, '#FFF2C8')),
  light: rings(0, -350, 620, '#FFDCA4', 0.95),
  glow: haze(0, -350, 250, '#FFD08A', 0.4),
});
