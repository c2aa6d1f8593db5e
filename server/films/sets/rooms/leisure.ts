/*
 * Draws the large scenery of pools, aquariums, bowling alleys, waiting halls, paper-walled rooms
 * and darkrooms as SVG text, with lanterns and steam to go with it. The Makers return still, lit
 * and moving layers, and the moving ones are worked out afresh from seconds. Wide pieces reach
 * from -TURN to TURN, but much inside them is counted out in plain numbers, so a new TURN means
 * going through those counts and steps too. Shapes are painted in the order they are joined.
 */
import { disc, fill, line, many, mixed, rect, shade, times } from './kit';
import { haze, rings } from './light';
import type { Maker } from './lit';
import { TURN } from './shell';

/** Water, glass and paper of places where nobody works. It stands on 0, 0 unless it hangs. */

/** Water behind everybody, as wide as the room, and its light on the wall. */
export const pool =
  (lanes = 3): Maker =>
  m => ({
    isWide: true,
    drawing:
      rect(-TURN, -8, 2 * TURN, 110, '#1E9ED0') +
      rect(-TURN, -8, 2 * TURN, 26, mixed('#1E9ED0', '#FFFFFF', 0.3)) +
      rect(-TURN, -20, 2 * TURN, 16, '#FFFFFF') +
      times(lanes, i =>
        line(`M${-TURN} ${20 + i * 28}H${TURN}`, i % 2 ? '#FFFFFF' : m.accent, 7, { strokeDasharray: '26 22' }),
      ) +
      rect(-TURN, 100, 2 * TURN, 16, '#FFFFFF'),
    light: rect(-TURN, -420, 2 * TURN, 420, '#C8FFFF', 0, { opacity: 0.4, blur: 60 }),
    // Two sets of waves: short ones between 4 and 92, on the water itself, and faint ones on the
    // wall above it. Adding i to the sine keeps neighbours out of step. In the second set, t
    // mirrors the curve before it, so a crest is followed by a trough.
    alive: seconds =>
      many(40, 7, ({ between }, i) =>
        line(
          `M${between(-1500, 1400)} ${between(4, 92)}q${between(20, 50)} ${5 * Math.sin(seconds * 2 + i)} ${between(50, 110)} 0`,
          '#E4FFFF',
          4,
          { opacity: 0.65 },
        ),
      ) +
      many(16, 5, ({ between }, i) =>
        line(
          `M${-900 + i * 116} ${-120 - between(0, 260)}q30 ${16 * Math.sin(seconds * 1.4 + i)} 60 0t60 0`,
          '#FFFFFF',
          7,
          { opacity: 0.22 },
        ),
      ),
  });

/**
 * The fish is drawn facing right, and a way of -1 mirrors it. At size 1.5 the eye, 22 ahead of the
 * middle, then lands 33 to the left of x.
 */
const fish = (x: number, y: number, size: number, tone: string, way: number) =>
  `<g transform="translate(${x.toFixed(0)} ${y.toFixed(0)}) scale(${way * size} ${size})">${fill('M-40 0Q0 -34 40 0Q0 34 -40 0ZM-34 0L-66 -24V24Z', tone) + disc(22, -5, 4, '#12203E')}</g>`;

/** A wall of water with all that lives in it. */
export const reef: Maker = m => ({
  isWide: true,
  drawing:
    rect(-TURN, -760, 2 * TURN, 760, '#1E8EC4') +
    rect(-TURN, -760, 2 * TURN, 260, '#3EBCE0') +
    fill(
      `M${-TURN} 0V-90${times(20, i => `Q${-1950 + i * 200} ${i % 3 ? -170 : -110} ${-1800 + i * 200} -90`)}V0Z`,
      '#1A5A94',
    ) +
    many(34, 5, ({ between, pick }, i) => {
      // Plants stand 118 apart, from -1980 to 1914. Every third one, beginning with the first, is
      // a rounded clump; the others are branching weed as tall as high.
      const [x, tone, high] = [-1980 + i * 118, pick([m.accent, '#F0588A', '#8E6AE0', '#2EC0A0']), between(70, 190)];
      return i % 3
        ? line(
            `M${x} 0Q${x - 20} ${-high * 0.5} ${x + 10} ${-high}M${x + 6} ${-high * 0.4}q40 -20 44 -70M${x} ${-high * 0.3}q-40 -10 -50 -60`,
            tone,
            17,
          )
        : disc(x, -20, high * 0.5, tone, high * 0.4);
    }) +
    times(11, i => rect(-TURN + i * 400 - 9, -760, 18, 760, shade(m.wall, 0.4))) +
    rect(-TURN, -780, 2 * TURN, 30, shade(m.wall, 0.4)) +
    rect(-TURN, -6, 2 * TURN, 20, shade(m.wall, 0.4)),
  light:
    rect(-TURN, -760, 2 * TURN, 760, '#FFFFFF') +
    rect(-TURN, 0, 2 * TURN, 360, '#6EE0F0', 0, { opacity: 0.55, blur: 40 }),
  glow: times(8, i => fill(`M${-1700 + i * 430} -760h110l130 760h-200Z`, '#BFF8FF', { opacity: 0.13 })),
  alive: seconds =>
    many(17, 3, ({ between, pick }, i) => {
      // Odd fish swim right and even ones left; the same sign turns the drawing, so none swims
      // backwards.
      const way = i % 2 ? 1 : -1;
      // Wraps the way into -1200 to 1200. The second remainder is needed because % keeps the sign
      // in JavaScript: a start of 100, swimming left at 50 for 10 seconds, gives -400, then 2000,
      // and so 800. Without it the fish would be at -1600, outside the range.
      const x = ((((between(0, 2400) + way * seconds * between(40, 110)) % 2400) + 2400) % 2400) - 1200;
      return fish(
        x,
        -between(170, 690) + 14 * Math.sin(seconds * 1.5 + i),
        between(0.5, 1.5),
        pick([m.accent, '#FFE08A', '#F07AA8', '#BFE8FF']),
        way,
      );
    }),
});

/** Lanes that lead away from us to ten pins each. */
export const lanes: Maker = m => ({
  isWide: true,
  drawing:
    rect(-TURN, -250, 2 * TURN, 250, shade(m.wall, 0.4)) +
    rect(-TURN, -300, 2 * TURN, 60, m.trim) +
    times(10, i => {
      const x = -1800 + i * 400;
      return (
        rect(x - 130, -230, 260, 230, '#1E1440') +
        times(4, row =>
          times(4 - row, k => {
            // Rows hold 4, 3, 2 and 1 pins, ten in all, and (3 - row) / 2 centres each on the
            // lane. The first row stands at -69, -23, 23 and 69 from x, the last at 0. Each row is
            // 12 higher and is painted over the one before.
            const [px, py] = [x + (k - (3 - row) / 2) * 46, -30 - row * 12];
            return (
              fill(
                `M${px - 12} ${py}Q${px - 18} ${py - 40} ${px - 6} ${py - 62}Q${px - 12} ${py - 90} ${px} ${py - 92}Q${px + 12} ${py - 90} ${px + 6} ${py - 62}Q${px + 18} ${py - 40} ${px + 12} ${py}Z`,
                '#FFFFFF',
              ) + rect(px - 7, py - 66, 14, 6, '#E83A44')
            );
          }),
        )
      );
    }),
  light:
    rect(-TURN, -230, 2 * TURN, 230, '#FFFFFF', 0, { opacity: 0.9 }) +
    times(10, i => rings(-1800 + i * 400, -60, 300, '#FFF0D0', 0.7, 200)),
});

/** Words that nobody has to read, on when and where one flies. */
export const boards: Maker = () => ({
  drawing:
    rect(-330, 0, 660, 190, '#12203E', 8) +
    times(
      5,
      i =>
        rect(-306, 18 + i * 34, 90, 18, '#FFC84A', 2) +
        rect(-196, 18 + i * 34, [210, 160, 240, 180, 200][i]!, 18, '#F4F0E0', 2) +
        rect(180, 18 + i * 34, 110, 18, i === 2 ? '#FF5A4A' : '#6EE0A8', 2),
    ),
  light: rect(-330, 0, 660, 190, '#FFFFFF'),
});

export const rowOfSeats: Maker = m => ({
  drawing:
    rect(-250, -110, 500, 14, '#5E7090') +
    rect(-190, -100, 16, 100, '#5E7090') +
    rect(174, -100, 16, 100, '#5E7090') +
    times(
      4,
      i =>
        rect(-244 + i * 124, -270, 112, 146, m.accent, 16) +
        rect(-244 + i * 124, -144, 112, 34, mixed(m.accent, '#FFFFFF', 0.25), 10),
    ),
});

/** Walls of paper, with the garden as a shadow on them. */
export const screensOfPaper: Maker = m => ({
  isWide: true,
  drawing:
    rect(-TURN, -620, 2 * TURN, 620, m.pale) +
    many(8, 6, ({ between }, i) => {
      // Trunks and leaves are painted before the wooden bars, so the frame runs across them and
      // they look as if they were behind the paper.
      const x = -1800 + i * 500;
      return (
        line(
          `M${x} -40Q${x + 60} -300 ${x + 20} -560M${x + 30} -260q90 -40 130 -130M${x + 40} -380q-80 -30 -110 -100`,
          mixed(m.pale, m.accent, 0.35),
          13,
        ) +
        times(9, () => disc(x + between(-130, 190), -between(260, 560), between(15, 30), mixed(m.pale, m.accent, 0.45)))
      );
    }) +
    times(41, i => rect(-TURN + i * 100 - 3, -620, i % 4 ? 6 : 16, 620, m.wood)) +
    times(5, i => rect(-TURN, -620 + i * 130, 2 * TURN, 6, m.wood)) +
    rect(-TURN, -650, 2 * TURN, 34, m.wood) +
    rect(-TURN, -14, 2 * TURN, 20, m.wood),
  light:
    rect(-TURN, -620, 2 * TURN, 620, mixed(m.sun, '#FFFFFF', 0.4), 0, { opacity: m.hour === 'night' ? 0.5 : 0.95 }) +
    rect(-TURN, 0, 2 * TURN, 260, m.sun, 0, { opacity: 0.4, blur: 40 }),
});

/**
 * The nine long lines are 300 apart at the back and 900 apart in front, and the gaps between the
 * cross lines grow from 64 to 180. Together they make the floor recede.
 */
export const tatami: Maker = m => ({
  isWide: true,
  drawing:
    [-104, -40, 60, 240].map(y => line(`M-1700 ${y}H1700`, shade(m.floor, 0.4), 8)).join('') +
    times(9, i => line(`M${(i - 4) * 300} -128L${(i - 4) * 900} 700`, shade(m.floor, 0.4), 8)),
});

/**
 * The six ribs use half widths that keep them within the oval of 74 by 84. The minus sign is part
 * of the path text, so these numbers have to stay positive.
 */
export const paperLantern: Maker = m => ({
  drawing:
    line('M0 -1500V-84', m.wood, 4) +
    disc(0, 0, 74, '#FFF0C4', 84) +
    times(6, i =>
      line(
        `M-${[40, 62, 73, 73, 62, 40][i]} ${-60 + i * 24}Q0 ${-50 + i * 24} ${[40, 62, 73, 73, 62, 40][i]} ${-60 + i * 24}`,
        '#E8C07A',
        3,
      ),
    ) +
    rect(-30, -90, 60, 12, m.wood, 3) +
    rect(-30, 78, 60, 12, m.wood, 3),
  light: rings(0, 0, 560, '#FFD08A', 0.9),
  glow: haze(0, 0, 220, '#FFC46A', 0.45),
});

export const steam: Maker = () => ({
  isWide: true,
  drawing: '',
  alive: seconds =>
    many(8, 4, ({ between }, i) => {
      // One rise takes 12.5 seconds and goes from 60 to -640. The strength follows half a sine
      // wave, 0 at both ends and 0.3 midway at -290, so the jump back to the bottom is not seen.
      const part = (seconds * 0.08 + between(0, 1)) % 1;
      return haze(
        -800 + i * 220 + 40 * Math.sin(seconds * 0.4 + i),
        60 - part * 700,
        between(200, 330),
        '#FFFFFF',
        0.3 * Math.sin(part * Math.PI),
      );
    }),
});

/** Photographs that dry. */
export const strings: Maker = m => ({
  drawing:
    line('M-1000 -10Q-500 34 0 -10Q500 34 1000 -10', m.pale, 4) +
    times(12, i => {
      const x = -910 + i * 166;
      // Follows the sag of the line, which has a low point of 12 in each half. The absolute value
      // is needed because the sine is negative on the left: the fourth photograph, at -412, gives
      // about 11.5 and is hung at 12.
      const y = 12 * Math.abs(Math.sin((x / 1000) * Math.PI));
      // Moving comes before turning, so each photograph tilts about its peg, by -3, 0 or 3 degrees
      // in turn. Odd ones show a head and shoulders, even ones a jagged skyline.
      return `<g transform="translate(${x} ${y.toFixed(0)}) rotate(${(i % 3) * 3 - 3})">${rect(-52, 0, 104, 136, m.pale, 2) + rect(-42, 10, 84, 92, shade(m.wall, 0.4)) + (i % 2 ? disc(0, 50, 18, m.pale, 22) + fill('M-32 102Q-28 76 0 74Q28 76 32 102Z', m.pale) : fill('M-42 102V60L-10 34L14 66L42 44V102Z', m.pale)) + rect(-5, -12, 10, 24, m.wood, 2)}</g>`;
    }),
});

/**
 * Takes nothing from the room, so its red stays the same with any paint and at any hour.
 */
export const safeLight: Maker = () => ({
  drawing: rect(-44, -30, 88, 60, '#3A1420', 8) + rect(-34, -20, 68, 40, '#FF5A4A', 5),
  light: rings(0, 0, 900, '#FF6A5A', 1),
  glow: haze(0, 0, 330, '#FF2E2E', 0.5),
});

export const redLantern: Maker = m => ({
  drawing:
    line('M0 -1500V-50', '#1E1440', 4) +
    rect(-20, -58, 40, 12, '#2E1E3A', 3) +
    disc(0, 0, 54, '#F0443A', 48) +
    disc(0, 0, 30, '#FF7A4E', 48) +
    rect(-20, 44, 40, 12, '#2E1E3A', 3) +
    line('M0 56V92', '#FFC84A', 6),
  light: rings(0, 0, 420, m.lamp, 0.8),
  glow: haze(0, 0, 170, '#FF5A3E', 0.5),
});
