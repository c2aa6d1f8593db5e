/*
 * Draws three scenes of one place as SVG strings: a hall with a stage and rows of chairs, a
 * telephone switchboard among brooms and buckets, and a green at sundown. Each entry in views is a
 * function that builds its picture when called, handing plate a list of pieces that runs from the
 * background forward, then settings for shade and light. The entries share the palette constants
 * but no changing state, so they can be called in any order.
 */
import { circle } from '../../lib/path';
import type { Places } from './kit';
import { drape, hanging } from './kit/furnishing';
import { ground, hill, sky, stars } from './kit/land';
import { room } from './kit/rooms';
import { fill, gloom, line, plate, rect, shaft, shine, thing, times } from './kit/sheet';
import { bunting, terrace } from './kit/town';

/**
 * Names and colours pair up by position, so inserting a colour in one list without the other
 * shifts each later name to the wrong shade.
 */
const [INK, SUN, MUSTARD, GREEN, CREAM, PLUM] = ['#2A2030', '#F8C83A', '#C88A2A', '#4E7A52', '#FFF4D2', '#6A3A5A'];

/**
 * In the exchange, socket i sits in column i % 8 and row floor(i / 8): i = 13 gives column 5, row
 * 1, so x = 240 + 5 * 66 = 570 and y = 240 + 84 = 324. The cord ends are typed in by hand as
 * points on that same grid, so a change to the 66 or 84 spacing has to be carried into them. Each
 * cord's control points lie 260 below its ends, which makes it sag.
 */
export const upperMarl: Places = {
  manner: {
    screen: 'dots',
    size: 10,
    angle: 22,
    rough: 0.4,
    shadow: '#3A2238',
    inks: [INK, '#8A5A3A', '#E8A83A', '#FAD87A', '#FFFBE4'],
    pull: 0.18,
  },
  views: {
    // Choir practice. The loudspeaker over the stage gives a cough.
    '': () => {
      const hall = room({
        wall: '#F2D27A',
        floor: '#B87A42',
        back: [110, 60, 890, 900],
        beams: '#8A5A34',
        skirting: GREEN,
      });
      // The dark stage opening comes before the curtains, so they cover its edges. The
      // loudspeaker's bars repeat the casing's grey over a dark disc, which turns the disc into
      // slots.
      return plate(
        [
          hall.drawing,
          rect(220, 330, 560, 470, INK),
          drape(200, 300, 190, 520, GREEN, -1),
          drape(610, 300, 190, 520, GREEN, 1),
          times(7, i => fill(`M${200 + i * 86} 296h86v44q-43 46 -86 0Z`, i % 2 ? GREEN : '#3E6646')),
          rect(180, 800, 640, 100, '#8A5A34'),
          times(9, i => rect(190 + i * 72, 812, 5, 76, '#6A4226')),
          rect(180, 790, 640, 20, '#C88A52'),
          thing('piano', 300, 800, 170),
          rect(430, 130, 150, 110, '#8A8A7E', 12) +
            fill(circle(505, 186, 44), INK) +
            times(5, i => rect(466, 160 + i * 13, 78, 4, '#8A8A7E')),
          line('M400 150q-40 36 0 74M370 130q-64 56 0 114M610 150q40 36 0 74M640 130q64 56 0 114', PLUM, 7),
          bunting(110, 260, 890, 260, [PLUM, CREAM, GREEN, '#D8583E'], 30),
          times(19, i => {
            // Chairs stand seven to a row, so 19 of them fill rows of 7, 7 and 5. The four tables
            // below have three entries each: from i = 21 the row would be 3, and the ! would hide
            // the undefined from the compiler.
            const r = Math.floor(i / 7);
            // Nearer rows are spaced wider. For i = 9, row 1 and seat 2 give 130 + 2 * 124 = 378.
            const x = [170, 130, 60][r]! + (i % 7) * [110, 124, 146][r]!;
            const y = [1070, 1210, 1400][r]!;
            // Both the chair and the suitcase's sideways offset use this scale, so the luggage
            // keeps its place on the seat in every row.
            const u = [0.6, 0.8, 1.06][r]!;
            // Seat 17 is left empty: row 2, fourth place, x = 60 + 3 * 146 = 498, close to the
            // middle of the front row. Multiples of three get a flipped chair and no suitcase.
            return i === 17
              ? ''
              : thing('chair', x, y, 230 * u, { colour: ['#A85A3A', '#7A4A34'][i % 2]!, flip: i % 3 === 0 }) +
                  (i % 3
                    ? thing('suitcase', x + 52 * u, y + 16, 84 * u, {
                        colour: ['#6A3A5A', '#4E7A52', '#C8843E'][i % 3]!,
                      })
                    : '');
          }),
        ],
        { dark: [gloom('foot', 360, 0.4), gloom('top', 160, 0.25)], light: [shine(500, 560, 460, CREAM, 0.25)] },
      );
    },
    // Upper Marl has its own telephone exchange. It is in the broom cupboard.
    exchange: () =>
      plate(
        [
          rect(0, 0, 1000, 1778, '#8A6A4A'),
          times(12, i => rect(i * 88, 0, 6, 1200, '#6E5238')),
          rect(170, 160, 600, 720, '#5E3A2A', 10),
          rect(190, 180, 560, 680, '#3A2620', 6),
          times(
            40,
            i =>
              fill(circle(240 + (i % 8) * 66, 240 + Math.floor(i / 8) * 84, 17), MUSTARD) +
              fill(circle(240 + (i % 8) * 66, 240 + Math.floor(i / 8) * 84, 9), INK) +
              rect(222 + (i % 8) * 66, 264 + Math.floor(i / 8) * 84, 36, 11, CREAM),
          ),
          [
            [240, 240, 570, 408, '#D8483E'],
            [438, 324, 306, 576, GREEN],
            [636, 240, 372, 492, SUN],
            [504, 576, 702, 324, PLUM],
          ]
            .map(([a, b, c, d, colour]) =>
              line(
                `M${a} ${b}C${a} ${(b as number) + 260} ${c} ${(d as number) + 260} ${c} ${d}`,
                colour as string,
                11,
              ),
            )
            .join(''),
          fill(circle(504, 720, 26), '#FF6A4A'),
          rect(110, 880, 720, 50, '#A8744A'),
          rect(130, 930, 680, 200, '#7A4E34'),
          times(10, i => rect(170 + i * 64, 800, 17, 74, ['#D8483E', GREEN, SUN, PLUM][i % 4]!, 6)),
          thing('headphones', 300, 886, 130),
          thing('broom', 890, 1210, 860),
          thing('bucket', 880, 1390, 210, { colour: GREEN }),
          ground(1200, ['#A86E42', '#4A2C24']),
          thing('broom', 900, 1260, 860, { turn: 4 }),
          thing('bucket', 150, 1390, 230, { colour: GREEN }),
          thing('chair', 520, 1500, 430, { colour: '#8A4A34' }),
          hanging(560, 110, 90, GREEN),
        ],
        {
          dark: [gloom('foot', 420, 0.5), gloom('left', 200, 0.4), gloom('right', 240, 0.45), gloom('top', 140, 0.3)],
          light: [shine(560, 130, 620, '#FFE28A', 0.7)],
        },
      ),
    // At nine o'clock a furniture van comes up the hill, and stops.
    green: () =>
      plate(
        [
          sky(['#3A2A52', '#A85A6A', '#F8B85A'], 800),
          stars(40, 420, CREAM),
          hill(780, 120, '#5E5A5A', { seed: 6 }),
          thing('church', 190, 830, 330, { colour: '#D8C090' }),
          terrace(860, 130, [CREAM, '#E8B87A', '#D8987A'], { wide: 120, from: 330, to: 1040, seed: 9, part: 0.9 }),
          ground(850, ['#7A9A4A', '#2E4A34']),
          fill(
            'M1020 900C700 900 560 980 420 1120C280 1260 200 1480 60 1778H560C620 1480 700 1240 1020 1140Z',
            '#C8A878',
          ),
          thing('truck', 760, 1060, 270, { colour: PLUM }),
          thing('phonebox', 180, 1150, 330),
          thing('bench', 190, 1370, 150),
          thing('streetlamp', 470, 980, 430, { colour: INK }),
          times(7, i =>
            thing('suitcase', 640 + (i % 4) * 84, 1400 + Math.floor(i / 4) * 120, 90, {
              colour: ['#A85A3A', PLUM, GREEN, MUSTARD][i % 4]!,
            }),
          ),
          thing('potato', 520, 1620, 74),
          thing('duck', 330, 1490, 74),
        ],
        {
          lift: 300,
          dark: [gloom('foot', 400, 0.45), gloom('top', 240, 0.3)],
          light: [
            shine(470, 590, 240, '#FFE28A', 0.6),
            shaft('610 960,600 1000,60 1160,60 960', '#FFF0B0', 0.5, 0.2),
            shine(180, 950, 200, '#FFE28A', 0.4),
          ],
        },
      ),
  },
};
