/*
 * Draws three still scenes in the manner of an old chart: a ship's deck with a map on the capstan,
 * a harbour town, and a beach. Each starts from `grain`, the opaque sheet of paper, and later lays
 * in the sea with `swell`, which hides everything below its top edge. Whatever stands in front of
 * the water is therefore listed after it. The views take no arguments and keep no state.
 */
import { circle } from '../../lib/path';
import type { Places } from './kit';
import { clouds, ground } from './kit/land';
import { boards } from './kit/rooms';
import { area, fill, gloom, line, many, plate, rect, thing, times } from './kit/sheet';
import { terrace } from './kit/town';

/**
 * PAPER is the sheet itself, and also the town's walls, window glass and washing, so changing it
 * keeps those parts blending into the page.
 */
const [INK, SEA, PAPER, EARTH, RED] = ['#3A2C22', '#9CC4B4', '#F0E2C0', '#C8A468', '#C8402E'];

/**
 * The full sheet is opaque, so this must come first in a view. The blotches are centred anywhere
 * on the page and may spill over its edge; at 0.35 opacity they darken where they overlap.
 */
const grain = () =>
  rect(0, 0, 1000, 1778, PAPER) +
  many(14, 8, ({ between }) =>
    fill(circle(between(0, 1000), between(0, 1778), between(60, 220), between(40, 160)), '#E2CDA0', { opacity: 0.35 }),
  );
/**
 * Fills from `y` to the foot of the page, so `y` must be below 1778. Rounding up carries the wave
 * rows to the bottom: from 690, 1088 / 46 gives 24 rows. Fourteen waves of 80 make 1120 units. Odd
 * rows start 40 further left, half a wave, so crests sit over troughs, and still end at 1040;
 * thirteen waves would stop them at 960, short of the edge.
 */
const swell = (y: number, step = 46) =>
  rect(0, y, 1000, 1778 - y, SEA) +
  times(Math.ceil((1778 - y) / step), r =>
    line(`M${-40 - (r % 2) * 40} ${y + 20 + r * step}${'q20 -17 40 0t40 0'.repeat(14)}`, '#5E8A80', 4, {
      opacity: 0.8,
    }),
  );
/**
 * Even turns give long red points, odd turns short ones at 0.6 of the length. Each is two halves
 * meeting on its axis, one coloured and one paper, which makes it look folded. The shoulders lie
 * at 45 degrees, on the neighbour's axis, so the points close up round the centre. The ring needs
 * two arcs, since one arc can't end where it starts. With r = 130 its radius is 96.2, between the
 * short tips at 78 and the long ones at 130.
 */
const rose = (x: number, y: number, r: number) =>
  times(
    8,
    i =>
      `<g transform="rotate(${i * 45} ${x} ${y})">${fill(`M${x} ${y - r * (i % 2 ? 0.6 : 1)}L${x + r * 0.13} ${y - r * 0.13}L${x} ${y}Z`, i % 2 ? EARTH : RED)}${fill(`M${x} ${y - r * (i % 2 ? 0.6 : 1)}L${x - r * 0.13} ${y - r * 0.13}L${x} ${y}Z`, PAPER)}</g>`,
  ) +
  line(
    `M${x - r * 0.74} ${y}a${r * 0.74} ${r * 0.74} 0 1 0 ${r * 1.48} 0a${r * 0.74} ${r * 0.74} 0 1 0 ${-r * 1.48} 0`,
    INK,
    4,
  );

/**
 * Positions are tied across shapes. In the town the quay is 130 deep from 846, so it ends at 976,
 * just where `swell` begins. On the beach the nine footprints shrink as they climb, from a radius
 * of 15 at y = 1640 to 7 at y = 1112.
 */
export const mapDrawsBack: Places = {
  manner: {
    screen: 'hatch',
    size: 8,
    angle: 50,
    rough: 0.7,
    shadow: '#4A3826',
    inks: [INK, '#7A6248', '#D2BC8C', PAPER],
    pull: 0.24,
    pen: '#33241C',
    stray: 2,
    paper: 0.07,
  },
  views: {
    // The chart lies on the capstan, and counts the crew.
    '': () =>
      plate(
        [
          grain(),
          clouds(4, 160, 420, '#FFF8E4', { size: 130 }),
          swell(690),
          fill('M620 690C660 620 720 640 760 590C800 640 880 640 920 690Z', EARTH),
          rect(0, 850, 1000, 40, '#8A5E3A'),
          times(13, i => rect(i * 84 - 8, 760, 16, 130, '#A87444')),
          rect(-10, 740, 1020, 30, '#7A4E30'),
          ground(890, ['#C8945A', '#8A5A36']),
          boards(890, '#6A4428', { count: 13, spread: 270 }),
          rect(150, -10, 66, 1000, '#8A5E3A'),
          fill('M216 60C430 130 460 430 230 600Z', '#F8F0DA'),
          fill('M150 40C60 140 20 380 -20 420V60Z', '#F8F0DA'),
          line('M216 60L1010 760M216 300L940 760', INK, 6),
          times(7, i => line(`M${420 + i * 82} ${240 + i * 74}L${420 + i * 82} ${426 + i * 47}`, INK, 4)),
          fill('M620 1290V1090C600 1040 880 1040 860 1090V1290Z', '#7A4E30'),
          fill(circle(740, 1070, 150, 44), '#A87444'),
          area('590 1050,890 1020,920 1110,580 1120', '#FFF6DC'),
          rose(670, 1072, 28),
          fill('M760 1070q30 -30 60 -6q26 20 -10 28q-40 6 -50 -22Z', EARTH),
          thing('barrel', 200, 1350, 280),
          thing('goat', 330, 1560, 190),
        ],
        { dark: [gloom('foot', 480, 0.45)] },
      ),
    // It is all drawn. The doors are ink, and do not open.
    town: () =>
      plate(
        [
          grain(),
          times(18, i => fill(`M500 -100L${i * 130 - 700} 900H${i * 130 - 650}Z`, '#E8D6AC', { opacity: 0.5 })),
          terrace(850, 260, [PAPER, '#F8ECCE', '#E8D6AC'], {
            roof: '#D8B078',
            door: INK,
            glass: PAPER,
            lit: '#FFFDF2',
            wide: 160,
            seed: 5,
            trim: INK,
          }),
          rect(430, 400, 110, 450, '#F8ECCE'),
          fill('M416 404L485 260L554 404Z', EARTH),
          line('M90 480Q260 560 430 470', INK, 4),
          times(4, i => thing(i % 2 ? 'shirt' : 'sock', 150 + i * 66, 620, 84, { colour: PAPER })),
          rect(0, 846, 1000, 130, EARTH),
          times(9, i => rect(i * 120, 846, 5, 130, INK)),
          swell(976),
          thing('rowboat', 760, 1190, 150, { colour: EARTH }),
          rose(190, 1310, 130),
          fill('M1000 1500C860 1440 760 1560 690 1500C640 1460 560 1500 540 1560L700 1778H1000Z', '#FFFDF2'),
          line('M1000 1500C860 1440 760 1560 690 1500C640 1460 560 1500 540 1560', INK, 6),
          thing('feather', 480, 1640, 300, { colour: RED, turn: -40 }),
        ],
        { dark: [gloom('foot', 380, 0.35), gloom('top', 180, 0.2)] },
      ),
    // A coast that has never been anywhere. The sky leans down, and is blank.
    beach: () =>
      plate(
        [
          grain(),
          fill('M-20 -20H1020V380C800 560 600 300 420 420C240 540 120 460 -20 560Z', '#FFFDF4'),
          line('M1020 380C800 560 600 300 420 420C240 540 120 460 -20 560', INK, 7),
          times(5, i =>
            line(
              `M1020 ${410 + i * 16}C800 ${590 + i * 16} 600 ${330 + i * 16} 420 ${450 + i * 16}C240 ${570 + i * 16} 120 ${490 + i * 16} -20 ${590 + i * 16}`,
              EARTH,
              3,
              { opacity: 0.7 },
            ),
          ),
          swell(760),
          thing('ship', 250, 850, 210, { colour: EARTH }),
          fill('M-20 1010C200 960 420 1100 640 1030C800 980 900 1010 1020 960V1800H-20Z', '#F2DCA4'),
          line('M-20 1010C200 960 420 1100 640 1030C800 980 900 1010 1020 960', INK, 6),
          thing('palm', 840, 1190, 620, { colour: '#7A9A5A' }),
          thing('palm', 950, 1290, 430, { colour: '#6A8A4E' }),
          times(9, i => fill(circle(330 + i * 36, 1640 - i * 66, 15 - i, 8 - i * 0.4), '#B8965A')),
          thing('inkpot', 210, 1420, 170),
          thing('bowl', 490, 1330, 84, { colour: SEA }),
          thing('shell', 700, 1500, 84, { colour: '#FFF6DC' }),
          line('M120 1560L290 1500M120 1500L290 1560', RED, 15),
        ],
        { lift: 230, dark: [gloom('foot', 380, 0.3)] },
      ),
  },
};
