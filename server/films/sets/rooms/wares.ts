/*
 * Builds the markup of things found in one kind of shop, from a baker's oven to a card table. Each
 * maker reads its colours from the mood and returns a still drawing, at times with light and glow.
 * Three of them also return alive, which lays moving parts over places fixed in the drawing: the
 * two share no variables, only equal numbers, so a change of place in one has to be made in the
 * other.
 */
import { tones } from './goods';
import { disc, fill, many, mixed, rect, shade, times } from './kit';
import { flames, haze, rings } from './light';
import type { Maker } from './lit';

/** What only one kind of shop has. It stands on 0, 0 unless it hangs. */

/** An oven for bread, of brick, with its fire. */
export const bakeOven: Maker = m => ({
  drawing:
    fill('M-230 0V-430Q-230 -640 0 -640Q230 -640 230 -430V0Z', '#B8684A') +
    fill('M90 0V-630Q230 -600 230 -430V0Z', '#9A5240') +
    many(20, 5, ({ between }, i) =>
      rect(-210 + (i % 5) * 86, -540 + Math.floor(i / 5) * 130, between(50, 74), 28, '#9A5240', 4),
    ) +
    fill('M-140 -150V-290Q-140 -400 0 -400Q140 -400 140 -290V-150Z', '#3A1E26') +
    rect(-170, -160, 340, 24, '#E0A87A', 4) +
    disc(-50, -178, 40, '#D89A4E', 24) +
    disc(46, -178, 40, '#C8843E', 24),
  light: rings(0, -260, 800, m.lamp, 0.9),
  glow: haze(0, -260, 300, '#FF8A3E', 0.5),
  // The flames are laid over the drawing, so both loaves are drawn again after them to stay in
  // front. Their places match those in the drawing, but their tones are darker and they are
  // slightly flatter.
  alive: seconds =>
    `<g transform="translate(0 -190) scale(1 0.8)">${flames(seconds, 210, 120)}</g>` +
    disc(-50, -178, 40, '#C8843E', 22) +
    disc(46, -178, 40, '#B87436', 22),
});

/**
 * The awning has eight strips of 55, from -220 to 220, with colour on the even ones. Their lower
 * ends shift by (i - 3.5) * 6, from -21 to 21, so the cloth spreads towards its hem. The fruit
 * lies in two rows of eleven, the second 24 higher.
 */
export const stall =
  (colour: string): Maker =>
  m => ({
    drawing:
      rect(-180, -480, 14, 480, m.wood) +
      rect(166, -480, 14, 480, m.wood) +
      rect(-200, -170, 400, 170, m.wood, 4) +
      times(4, i => rect(-190 + i * 96, -150, 88, 130, shade(m.wood, 0.16), 3)) +
      many(22, 5, ({ pick, between }, i) =>
        disc(
          -176 + (i % 11) * 35,
          -184 - Math.floor(i / 11) * 24,
          20,
          pick(['#E0503E', '#F0B43E', '#6EA84E', '#E88A3E']),
          between(17, 21),
        ),
      ) +
      times(8, i =>
        fill(
          `M${-220 + i * 55} -520H${-165 + i * 55}L${-172 + i * 55 + (i - 3.5) * 6} -410Q${-200 + i * 55 + (i - 3.5) * 6} -380 ${-227 + i * 55 + (i - 3.5) * 6} -410Z`,
          i % 2 ? '#FFF6E4' : colour,
        ),
      ),
  });

/**
 * Two chests of 240 with 10 between them, from -250 to 240. The glass and the stripe use the same
 * offset, so they move with their chest.
 */
export const freezers: Maker = m => ({
  drawing: times(
    2,
    i =>
      rect(-250 + i * 250, -170, 240, 170, m.pale, 8) +
      rect(-236 + i * 250, -158, 212, 62, '#BFE4F4', 6) +
      rect(-236 + i * 250, -84, 212, 10, m.accent),
  ),
  light: rings(0, -120, 360, '#E4F8FF', 0.6, 160),
});

/**
 * Four shelves, 116 apart from 0 upwards. The row goes into the second argument of many, so that
 * each shelf gets its own mix. A toy may be about 100 high: the highest here reaches 95, and the
 * board above begins at 103.
 */
export const toysInRows: Maker = m => ({
  drawing: times(
    4,
    row =>
      many(6, row + 4, ({ pick }, i) => {
        // The foot of a toy is on its shelf at y, and the six middles run from -190 to 190.
        const [x, y, tone] = [-190 + i * 76, -row * 116, pick([...tones(m), '#F0C85E', '#6EC0A0'])];
        // The choices are functions and the call at the end runs the chosen one, so the markup of
        // just one toy is built.
        return pick([
          () =>
            disc(x, y - 30, 30, tone) +
            disc(x, y - 68, 22, tone) +
            disc(x - 18, y - 84, 9, tone) +
            disc(x + 18, y - 84, 9, tone) +
            disc(x - 7, y - 70, 3, '#2A1E3A') +
            disc(x + 7, y - 70, 3, '#2A1E3A'),
          () =>
            disc(x, y - 30, 30, tone) +
            fill(`M${x} ${y - 60}A30 30 0 0 1 ${x} ${y}Q${x + 16} ${y - 30} ${x} ${y - 60}Z`, m.pale),
          () =>
            rect(x - 32, y - 34, 64, 24, tone, 6) +
            rect(x - 18, y - 54, 34, 24, tone, 6) +
            disc(x - 18, y - 9, 10, '#2A1E3A') +
            disc(x + 18, y - 9, 10, '#2A1E3A'),
          () => fill(`M${x - 20} ${y}L${x} ${y - 84}L${x + 20} ${y}Z`, tone) + disc(x, y - 82, 13, m.pale),
        ])();
      }) + rect(-240, -row * 116, 480, 13, mixed(m.wood, '#FFFFFF', 0.1), 3),
  ),
});

/** A row of machines in which clothes turn. */
export const washers: Maker = m => ({
  drawing: times(10, i => {
    // Ten machines of 200 each, from -1000 to 1000, with the middle of the drum at x + 100.
    const x = (i - 5) * 200;
    return (
      rect(x + 5, -290, 190, 290, m.pale, 10) +
      rect(x + 18, -276, 164, 32, mixed(m.trim, '#7A98B0', 0.5), 4) +
      disc(x + 160, -260, 9, m.accent) +
      disc(x + 100, -128, 76, '#A8BCCC') +
      disc(x + 100, -128, 60, '#2E4A6E')
    );
  }),
  // Only the eight inner drums are considered. Number 0 here lies at (0 - 4) * 200 + 100 = -700,
  // which is the drum of machine 1 in the drawing: (1 - 5) * 200 + 100.
  alive: seconds =>
    times(8, i => {
      const x = (i - 4) * 200 + 100;
      // Numbers 1, 4 and 7 stand idle, so five drums turn, at 210 degrees a second. The 70 degrees
      // per machine keep them out of step.
      return i % 3 === 1
        ? ''
        : `<g transform="translate(${x} -128) rotate(${((seconds * 210 + i * 70) % 360).toFixed(0)})">${fill('M-46 14Q-30 -36 10 -40Q30 -10 46 20Q10 52 -46 14Z', [m.accent, '#F0D88A', '#8AD0C0'][i % 3]!) + fill('M-30 20Q0 4 34 28Q0 50 -30 20Z', '#FFFFFF')}</g>`;
    }),
});

/**
 * The darker half of the back ends at 76, the same right edge as the back itself, so change both
 * together.
 */
export const barberChair: Maker = m => ({
  drawing:
    disc(0, -6, 66, '#9AA0B4', 12) +
    rect(-13, -120, 26, 114, '#C4CAD8') +
    rect(-92, -160, 184, 46, m.accent, 16) +
    rect(-76, -380, 152, 210, m.accent, 26) +
    rect(20, -380, 56, 210, shade(m.accent, 0.2), 26) +
    rect(-110, -236, 34, 90, '#C4CAD8', 10) +
    rect(76, -236, 34, 90, '#A4AABC', 10) +
    rect(-40, -426, 80, 40, shade(m.accent, 0.1), 12),
});

/** Red, white and blue that wind up a glass. */
export const rollers: Maker = m => ({
  drawing:
    rect(-34, -120, 68, 240, '#FFFFFF', 10) +
    rect(-42, -140, 84, 30, '#C8A04E', 8) +
    rect(-42, 110, 84, 30, '#C8A04E', 8),
  // Nothing clips the stripes to the glass, so each is left out while it would run past the lower
  // end.
  alive: seconds =>
    times(6, i => {
      // Six stripes, 36 apart, fill the cycle of 216 exactly, so it closes without a gap every 5.4
      // seconds. Their number must stay even, or two of one colour would meet where it closes.
      const y = -106 + ((i * 36 + seconds * 40) % 216);
      return y > 70 ? '' : fill(`M-34 ${y + 30}L34 ${y}V${y + 16}L-34 ${y + 46}Z`, i % 2 ? m.accent : '#3E5AB0');
    }),
});

/** Small drawers up to the ceiling. */
export const chests: Maker = m => ({
  drawing:
    rect(-170, -560, 340, 560, m.wood, 5) +
    times(42, i => {
      // Six columns and seven rows; the last drawer ends at 160 across and -10 down, inside the
      // case. Every fourth drawer is paler, and as six is no multiple of four, the pale ones do
      // not form columns.
      const [x, y] = [-158 + (i % 6) * 54, -548 + Math.floor(i / 6) * 78];
      return rect(x, y, 48, 70, shade(m.wood, i % 4 ? 0.16 : 0.08), 3) + disc(x + 24, y + 36, 6, '#E0B45A');
    }),
});

/** Green cloth, cards and chips. */
export const cardTable: Maker = m => ({
  drawing:
    fill('M-70 0L-34 -150H34L70 0Z', shade(m.wood, 0.3)) +
    disc(0, -186, 330, m.wood, 66) +
    disc(0, -194, 296, '#1E8A5E', 54) +
    times(
      5,
      i =>
        `<g transform="translate(${-150 + i * 74} ${-196 + (i % 2) * 14}) skewX(-18)">${rect(-17, -14, 34, 26, '#FFFFFF', 3) + disc(0, -1, 6, i % 2 ? '#D83E44' : '#2A2440')}</g>`,
    ) +
    [-210, 186]
      .map((x, i) => times(4, j => disc(x, -196 - j * 9, 19, j % 2 ? '#FFFFFF' : i ? m.accent : '#D83E44', 8)))
      .join(''),
});
