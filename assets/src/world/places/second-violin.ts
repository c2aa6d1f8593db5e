/*
 * Draws three scenes around a concert: an open score between two crossed bows, a frozen hall with
 * a violin by a radiator, and a packed house seen from the stage. The house and the music stand
 * are helpers that return strings, and the last view lays the stage floor, roses and curtains over
 * them. Repeated things such as seats, notes and icicles are placed by arithmetic on their index,
 * and remainders make them look irregular while repeating exactly.
 */
import { shade } from '../../lib/colour';
import { circle } from '../../lib/path';
import type { Places } from './kit';
import { drape } from './kit/furnishing';
import { ground } from './kit/land';
import { boards } from './kit/rooms';
import { area, fill, gloom, line, many, plate, rect, shaft, shine, thing, times, under, writing } from './kit/sheet';

const [INK, BROWN, AMBER, HONEY, CREAM, TEAL] = ['#1E0E0A', '#5E2E1A', '#C8742E', '#F2B45E', '#FFF2D6', '#2E5A5E'];

/**
 * x is the centre line, foot the floor level, and u scales every part. The desk goes down before
 * the two pages and the pages before their ruled lines, or the later layers would be hidden. The
 * pages stop 4u short of the centre on either side, which leaves a dark spine of 8u. At foot 1480
 * and u = 1.1 the desk top is at 941.
 */
const stand = (x: number, foot: number, u: number) =>
  rect(x - 6 * u, foot - 330 * u, 12 * u, 330 * u, INK) +
  line(`M${x - 70 * u} ${foot}L${x} ${foot - 70 * u}L${x + 70 * u} ${foot}`, INK, 10 * u) +
  area(
    `${x - 120 * u} ${foot - 330 * u},${x + 120 * u} ${foot - 330 * u},${x + 104 * u} ${foot - 490 * u},${x - 104 * u} ${foot - 490 * u}`,
    '#3A2018',
  ) +
  area(
    `${x - 100 * u} ${foot - 350 * u},${x - 4 * u} ${foot - 344 * u},${x - 4 * u} ${foot - 470 * u},${x - 88 * u} ${foot - 476 * u}`,
    CREAM,
  ) +
  area(
    `${x + 100 * u} ${foot - 350 * u},${x + 4 * u} ${foot - 344 * u},${x + 4 * u} ${foot - 470 * u},${x + 88 * u} ${foot - 476 * u}`,
    CREAM,
  ) +
  times(
    4,
    i =>
      rect(x - 86 * u, foot - (370 + i * 26) * u, 70 * u, 4 * u, BROWN) +
      rect(x + 16 * u, foot - (370 + i * 26) * u, 70 * u, 4 * u, BROWN),
  );
/** The house as it looks from the stage. */
const house = (seats: string, isFull: boolean) =>
  times(
    3,
    r =>
      fill(
        `M-40 ${250 + r * 190}Q500 ${350 + r * 190} 1040 ${250 + r * 190}V${340 + r * 190}Q500 ${440 + r * 190} -40 ${340 + r * 190}Z`,
        r % 2 ? HONEY : AMBER,
      ) +
      times(9, i => fill(circle(60 + i * 110, 300 + r * 190 + 88 * (1 - ((i - 4) / 4.4) ** 2), 15), CREAM)) +
      (isFull
        ? many(22, r + 5, ({ pick }, i) => {
            const x = 24 + i * 46;
            // Heads follow a parabola that sags in the middle, since a larger y is lower: on the
            // top tier x = 24 gives about 242 and x = 484 about 314. The 540 is the distance from
            // the centre to the tier's ends at -40 and 1040.
            const y = 222 + r * 190 + 92 * (1 - ((x - 500) / 540) ** 2);
            return (
              fill(circle(x, y, 15, 17), pick(['#E8C0A0', '#A87454', '#6E4634'])) +
              rect(x - 20, y + 14, 40, 40, pick([INK, TEAL, '#8A2E2E', '#3A2A4A']), 10)
            );
          })
        : ''),
  ) +
  times(5, r =>
    times(12, i => {
      const w = 78 + r * 16;
      // Subtracting 5.5 centres twelve seats on 500, with the gap between the sixth and seventh in
      // the middle. Width grows from 78 to 142 as r goes from 0 to 4, so the nearest row is 1704
      // wide and runs off both sides of the sheet.
      const x = 500 + (i - 5.5) * w;
      // A seat stays empty where i + r is a multiple of 7, which leaves one or two gaps in a row
      // even in a full house; for r = 0 they are seats 0 and 7. Rows are 56 apart but seats are at
      // least 90 high, so the painting order matters: a nearer row covers the lower part of the
      // one behind. The two colour remainders differ so that coats and faces do not repeat in
      // step.
      return (
        rect(x - w * 0.4, 830 + r * 56, w * 0.8, 90 + r * 10, shade(seats, r * 0.06), 18) +
        (isFull && (i + r) % 7
          ? rect(x - w * 0.27, 846 + r * 56, w * 0.54, 80, [INK, TEAL, '#3A2A4A', '#7A4A2A'][(i + r * 3) % 4]!, 16) +
            fill(circle(x, 836 + r * 56, w * 0.14, w * 0.17), ['#E8C0A0', '#A87454', '#6E4634'][(i * 2 + r) % 3]!)
          : '')
      );
    }),
  );

/**
 * The cold view passes plate five inks of its own; the last two match those in manner, while the
 * first three turn blue. Its odd rows of seats shift left by 42, half of the step of 84. The last
 * row ends at 564 and the floor is painted over it from 560, so no strip of wall shows between
 * them.
 */
export const secondViolin: Places = {
  manner: {
    screen: 'lines',
    size: 8,
    angle: 88,
    rough: 0.16,
    shadow: '#1A0A08',
    inks: [INK, '#7A3A1E', '#D88A3A', '#F8CC82', '#FFFAEA'],
    pull: 0.36,
    stray: 0.9,
  },
  views: {
    // There is one part. There is one violin. It is not to be attempted by friends.
    '': () => {
      // The bow is drawn upright and then turned about 500, 600. Turned 32 one way and 32 the
      // other, the two cross at that point, and colour tints just the block near the lower end.
      const bow = (turn: number, colour: string) =>
        `<g transform="rotate(${turn} 500 600)">${line('M500 -60Q530 560 500 1210', '#5E2E1A', 22) + rect(462, -40, 12, 1220, CREAM) + rect(448, 1130, 76, 80, colour, 10) + fill('M456 -40H512L500 -110Z', '#5E2E1A')}</g>`;
      // The score comes after the bows and hides their crossing, so their ends alone stick out
      // around it. Staves on the right page start at 600 instead of 330 and sit closer together,
      // which leaves room for the three lines of words. Both stools stand on one level although
      // their seats differ by 24: leg height is 1610 - y from a start of y + 30, so the feet end
      // at 1640 either way.
      return plate(
        [
          rect(0, 0, 1000, 1778, HONEY),
          times(13, i => rect(i * 84, 0, 9, 1000, '#E2A04A')),
          times(8, i =>
            fill(
              `M${i * 134 - 40} 0V${130 + (i % 2) * 40}Q${i * 134 + 30} ${200 + (i % 2) * 40} ${i * 134 + 94} ${130 + (i % 2) * 40}V0Z`,
              i % 2 ? '#B83A2E' : '#D84A38',
            ),
          ),
          rect(0, 1000, 1000, 780, AMBER) + boards(1000, '#A85A24', { count: 13, spread: 260 }),
          bow(32, TEAL) + bow(-32, '#C8404E'),
          rect(484, 960, 32, 480, INK) + line('M340 1500L500 1400L660 1500', INK, 22),
          area('130 940,870 940,830 990,170 990', INK),
          // A coffee ring on page three, and on page four another, which overlaps it.
          fill(
            'M150 250C270 210 420 220 500 260C580 220 730 210 850 250V940C730 900 580 910 500 950C420 910 270 900 150 940Z',
            CREAM,
          ) + line('M500 260V950', '#D8C09A', 9),
          [0, 1]
            .map(side =>
              times(
                3,
                r =>
                  times(5, k =>
                    line(
                      `M${190 + side * 350} ${(side ? 600 : 330) + r * (side ? 110 : 190) + k * 16}H${460 + side * 350}`,
                      '#8A6A54',
                      3,
                    ),
                  ) +
                  times(6, i => {
                    // The first note of a stave sits 26 in from the start of its lines, and six
                    // notes at 42 apart end before the lines do. Since 23 is half of 46,
                    // neighbouring notes jump 23 up or down: the top stave alternates offsets of 0
                    // and 23, the second 17 and 40. The side and r terms must match those of the
                    // lines above, or the notes leave their stave.
                    const [x, y] = [
                      216 + side * 350 + i * 42,
                      (side ? 620 : 352) + r * (side ? 110 : 190) + ((i * 23 + r * 17) % 46),
                    ];
                    return fill(circle(x, y, 12, 9), INK) + rect(x + 9, y - 58, 4, 58, INK);
                  }),
              ),
            )
            .join(''),
          ['NOT TO BE', 'ATTEMPTED', 'BY FRIENDS']
            .map((words, i) => writing(words, 676, 330 + i * 78, 37, '#B83A2E', 6))
            .join(''),
          line(circle(430, 700, 96), '#B8804A', 17, { opacity: 0.75 }) +
            line(circle(560, 760, 96), '#8A5A34', 17, { opacity: 0.75 }),
          // One of them is half an inch higher.
          [
            [120, 1330, TEAL],
            [880, 1306, '#C8404E'],
          ]
            .map(
              ([x, y, c]) =>
                rect((x as number) - 100, y as number, 200, 34, c as string, 10) +
                [-84, 62]
                  .map(dx => rect((x as number) + dx, (y as number) + 30, 22, 1610 - (y as number), INK))
                  .join(''),
            )
            .join(''),
          line('M250 1306V1330M236 1306h28M236 1330h28', CREAM, 5),
        ],
        { dark: [gloom('foot', 260, 0.35)], light: [shine(500, 560, 460, CREAM, 0.3)] },
      );
    },
    // The heating has failed. You hold the neck, and he holds the bow.
    cold: () =>
      plate(
        [
          rect(0, 0, 1000, 1778, '#16384E'),
          // Nine hundred seats, and nobody.
          times(6, r =>
            times(13, i => rect(i * 84 - 20 - (r % 2) * 42, 10 + r * 94, 66, 84, r % 2 ? '#1E4A62' : '#26566E', 20)),
          ),
          rect(0, 560, 1000, 1220, '#2E7A96') + boards(560, '#1E5A74', { count: 13, spread: 300 }),
          fill(circle(500, 800, 460, 200), '#9ADCE8'),
          under(480, 694, 330, 0.3) + under(690, 800, 120, 0.35),
          thing('radiator', 470, 690, 380, { colour: '#5E9CB4' }),
          times(9, i => {
            // The remainder gives uneven lengths that stay the same on every call: 60, 97, 64, 101
            // and so on, up to 109. Odd icicles come out longer than even ones, and they also take
            // the whiter colour below.
            const [x, long] = [262 + i * 52, 60 + ((i * 37) % 70)];
            return fill(`M${x - 15} 372H${x + 15}L${x} ${372 + long}Z`, i % 2 ? '#FFFFFF' : '#D8F6FC');
          }),
          thing('glove', 260, 326, 140, { colour: '#E8382E', turn: 64 }),
          thing('glove', 430, 326, 140, { colour: '#F2B45E', turn: 64 }),
          thing('violin', 700, 800, 560, { colour: '#E8702A', turn: -9 }),
          under(300, 866, 80, 0.3) + thing('cup', 290, 870, 110, { colour: '#E8382E' }),
          under(450, 916, 80, 0.3) + thing('cup', 440, 920, 110, { colour: CREAM }),
          area('120 1380,420 1330,520 1560,190 1620', CREAM) +
            times(5, i => line(`M${176 + i * 18} ${1410 + i * 40}L${420 + i * 18} ${1370 + i * 40}`, '#7AA8B8', 5)),
        ],
        {
          inks: ['#0E1A2E', '#1E5A78', '#6AB8CC', '#F8CC82', '#FFFAEA'],
          dark: [gloom('foot', 420, 0.5), gloom('top', 260, 0.45)],
          light: [shaft('40 0,330 0,960 800,60 800', '#E8FAFF', 0.6, 0.1)],
        },
      ),
    // The last concert. People have come to see the building one more time.
    last: () =>
      plate(
        [
          rect(0, 0, 1000, 1778, '#5E2A1E'),
          thing('chandelier', 500, 250, 230, { colour: HONEY }),
          house('#A8343A', true),
          ground(1130, ['#E8B06A', '#7A4226']),
          boards(1130, '#A86A3E', { count: 13, spread: 260 }),
          fill(circle(500, 1420, 420, 110), '#FFE2A8', { opacity: 0.6 }),
          stand(850, 1480, 1.1),
          many(9, 6, ({ between }) => thing('rose', between(60, 760), between(1180, 1330), 90)),
          drape(-30, -20, 130, 1400, '#A8242E'),
          drape(900, -20, 130, 1400, '#A8242E'),
        ],
        {
          dark: [gloom('top', 220, 0.35), gloom('foot', 360, 0.45)],
          light: [shaft('430 0,570 0,860 1500,140 1500', '#FFF6D8', 0.55, 0.2), shine(500, 190, 330, '#FFE2A0', 0.6)],
        },
      ),
  },
};
