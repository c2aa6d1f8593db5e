/*
 * Draws the views of one place as strings of SVG, in a space where the backdrops measure 1000
 * across by 1778 down and y grows downwards. A view is a function that stacks its shapes from back
 * to front, hands that list to plate with its shadows and lights, and returns the result, so no
 * picture is built until its view is called. The court view leans on shared pieces: the throne
 * room is put together once, and a coloured courtier is repainted as a dark onlooker. The views
 * from outside the palace are merged in at the end.
 */
import { mix, shade } from '../../lib/colour';
import { circle } from '../../lib/path';
import { group, place } from '../../lib/svg';
import { DEEP, FROST, ICE, icicles, NIGHT, outsideThePalace, SNOW } from './borrowed-winters-outside';
import type { Places } from './kit';
import { flight, shelves } from './kit/furnishing';
import { crescent, flakes, wood } from './kit/land';
import { down, fill, gloom, line, many, plate, rect, shine, thing, times } from './kit/sheet';
import { near } from './kit/town';

/**
 * The names are matched to the colours by position, so a colour put in the middle shifts those
 * after it. STONE and GLASS are also blended, 0.3 of the way, for the middle row of ice. The same
 * two values are typed out again further down, in the pillar at dusk and the pool at noon, and
 * those do not follow a change made here.
 */
const [STONE, FLOOR, GLASS] = ['#4A78B4', '#5E92C8', '#BFE6F2'];

/**
 * Here x is the middle and foot the bottom edge, and the rest is a fraction of size, subtracted
 * because y grows downwards. With 500, 700 and 330 the back runs from about 388 to 612 and its
 * middle point reaches 188.5. The second fill walks the right half of the outline again in a
 * shaded colour, so a point moved in one path must be moved in the other. The dark panel and the
 * bar of the seat come last because they lie on top of both.
 */
const throne = (x: number, foot: number, size: number, colour: string) =>
  fill(
    `M${x - size * 0.34} ${foot}V${foot - size * 0.9}L${x - size * 0.24} ${foot - size * 1.3}L${x - size * 0.12} ${foot - size}L${x} ${foot - size * 1.55}L${x + size * 0.12} ${foot - size}L${x + size * 0.24} ${foot - size * 1.3}L${x + size * 0.34} ${foot - size * 0.9}V${foot}Z`,
    colour,
  ) +
  fill(
    `M${x} ${foot - size * 1.55}L${x + size * 0.12} ${foot - size}L${x + size * 0.24} ${foot - size * 1.3}L${x + size * 0.34} ${foot - size * 0.9}V${foot}H${x}Z`,
    shade(colour, 0.2),
  ) +
  rect(x - size * 0.2, foot - size * 0.8, size * 0.4, size * 0.42, DEEP, 10) +
  rect(x - size * 0.34, foot - size * 0.4, size * 0.68, size * 0.12, shade(colour, 0.1));

/** The throne from the foot of its steps: all the ice of the hall has grown towards it. */
function seat() {
  // A fan of ice wedges, all hinged at 500, 660. The caller goes from the longest and darkest row
  // to the shortest and palest, so the near ice covers the far. Each row has its own seed beside
  // its own count. The count must be at least 2, since the angle divides by count - 1 and a single
  // spike would get NaN for its turn.
  const spikes = (count: number, long: number, colour: string, seed: number) =>
    many(count, seed, ({ between }, i) => {
      // Dividing by count - 1 puts a spike at both ends of the fan, at -80 and at 80 degrees. Nine
      // spikes stand 20 degrees apart, with the fifth at 0, which is straight up. Twelve stand
      // about 14.5 apart and have none upright: the middle pair leans about 7 degrees to either
      // side.
      const turn = -80 + (160 * i) / (count - 1);
      // Kept in a variable because the wedge and its shaded half must end in the same tip; asking
      // between twice could give two lengths. A row of 800 gives spikes of 576 to 800, and an
      // upright one of the full length ends at -140, beyond the top of the picture.
      const reach = long * between(0.72, 1);
      // The wedge is drawn pointing up from 0, 0. SVG applies the last transform first, so it
      // turns about its own base and is then carried to the hinge; the other way round it would
      // swing about the corner of the picture. The shaded half sits in the same group and
      // therefore leans with its spike.
      return `<g transform="translate(500 660) rotate(${turn})">${fill(`M-52 0L0 ${-reach}L52 0Z`, colour) + fill(`M0 0V${-reach}L52 0Z`, shade(colour, 0.2))}</g>`;
    });
  // The order hides the joins. The outermost spikes dip to about 711 at the base and the throne
  // stands at 700, and the floor, which starts at 690 and is laid after them, covers both edges.
  // It runs 1088 down to 1778. The two flights share their numbers except for 1900 against 560, so
  // the carpet falls on the same steps as the stone; change the others in both calls or the two
  // part company.
  return (
    rect(0, 0, 1000, 1000, down([NIGHT, '#24427E'], 0, 800)) +
    spikes(15, 800, '#2E5296', 3) +
    spikes(12, 620, mix(STONE, GLASS, 0.3), 8) +
    spikes(9, 430, GLASS, 5) +
    throne(500, 700, 330, '#24427E') +
    fill(circle(500, 476, 46, 62), '#D8304A') +
    rect(434, 560, 132, 30, '#D8304A', 12) +
    rect(0, 690, 1000, 1088, STONE) +
    flight(500, 1790, 1900, 1100, 9, FLOOR, 0.24) +
    // For those who come in there is a carpet; it has been red for as long as the winter.
    flight(500, 1790, 560, 1100, 9, '#D8304A', 0.24)
  );
}

/** Somebody of the court, with their chin at x, y. */
const courtier = (x: number, y: number, u: number, i: number) =>
  place(
    fill(
      'M-150 420C-150 150 -90 90 0 90C90 90 150 150 150 420Z',
      ['#3A64A8', '#6A5AA8', '#2E7A9A', '#8A5A9A', '#24427E', '#4A4A9A'][i]!,
    ) +
      times(9, k => fill(circle(-88 + k * 22, 84 + Math.abs(4 - k) * -5, 22, 32), k % 2 ? SNOW : FROST)) +
      fill(circle(0, -30, 70, 88), '#D2DCF2') +
      // Hair in rolls, the higher the nobler, and on top of it whatever is in fashion.
      [
        [0, -214, 46, 40],
        [0, -168, 64, 42],
        [0, -116, 80, 44],
      ]
        .map(([x, top, rx, ry], k) => fill(circle(x!, top!, rx!, ry!), k % 2 ? '#C2D6F0' : '#AEC6E8'))
        .join('') +
      line('M-50 -176Q0 -156 50 -176M-64 -126Q0 -102 64 -126', ICE, 6) +
      fill(
        'M-80 -20C-92 -100 -50 -124 0 -124C50 -124 92 -100 80 -20C66 -74 40 -92 0 -92C-40 -92 -66 -74 -80 -20Z',
        SNOW,
      ) +
      [
        fill('M-6 -246C-50 -290 -30 -320 -10 -330C0 -300 10 -280 6 -246Z', '#C8404E'),
        fill('M-44 -246H44L30 -226H-30ZM-4 -250V-320L36 -262H6Z', '#8A5A4A'),
        fill(`${circle(0, -262, 26, 18)}M20 -268L44 -262L20 -256Z`, '#E8A24A'),
      ][i % 3]! +
      [-1, 1]
        .map(side => times(3, k => fill(circle(side * 86, -50 + k * 40, 24, 18), k % 2 ? '#9AB8E0' : '#C2D6F0')))
        .join('') +
      [-24, 24]
        .map(
          dx =>
            fill(circle(dx, -34, 8), NIGHT) +
            line(`M${dx - 14} -58Q${dx} -${68 + (i % 2) * 8} ${dx + 14} -58`, NIGHT, 5),
        )
        .join('') +
      fill('M-18 18Q-8 8 0 14Q8 8 18 18Q0 34 -18 18Z', '#3A64C8') +
      fill(circle(30, -4, 5), NIGHT),
    { x, y, scale: u, flip: x > 500 },
  );

/**
 * The inks in manner, like ICE, FROST and SNOW in the views, come from the outside module, so a
 * colour changed there changes these rooms too. That module's views are spread in last, which
 * means a key it shares with one written here would win. In the noon view, odd rows of flagstones
 * are moved by 130, half of the 260 step, to stagger the joints. At dusk the twelve marks of the
 * clock are one stroke turned by 30 degrees at a time about 790, 620, the centre of its face.
 */
export const borrowedWinters: Places = {
  manner: { screen: 'grain', shadow: '#0A1440', inks: [NIGHT, DEEP, ICE, FROST, '#FFFFFF'], pull: 0.2 },
  views: {
    // The doors open like a held breath let go. Everybody turns to look, a little blue about the lips.
    '': () => {
      /** Those who stand between us and the light: no more than their wigs and their eyes. */
      const onlooker = (x: number, y: number, u: number, i: number, colour: string) =>
        courtier(x, y, u, i).replaceAll(/(fill|stroke)="#[0-9A-F]{6}"/gi, `$1="${colour}"`) +
        [-26, 26]
          .map(
            dx =>
              fill(circle(x + dx * u, y - 34 * u, 15 * u, 10 * u), SNOW) +
              fill(circle(x + (dx + (x < 500 ? 5 : -5)) * u, y - 33 * u, 6 * u), NIGHT),
          )
          .join('');
      // The table holds x, chin height, scale and row, far pairs first, so the big near heads
      // overlap the small ones and the colours darken towards us. There are eight people but six
      // robe colours, hence i % 6: the last two count as 0 and 1 again. The onlooker's eyes are
      // added after the repainting, or they would vanish into the silhouette. Their pupils move 5
      // units, times the scale, towards the middle: at 352 with scale 0.42 that is 2.1 to the
      // right.
      return plate(
        [
          seat(),
          icicles(-6, 18, 190, FROST),
          [
            [352, 850, 0.42, 0],
            [648, 850, 0.42, 0],
            [268, 990, 0.66, 1],
            [732, 990, 0.66, 1],
            [130, 1230, 1.06, 2],
            [870, 1230, 1.06, 2],
            [-6, 1640, 1.7, 3],
            [1006, 1640, 1.7, 3],
          ]
            .map(([x, y, u, row], i) =>
              onlooker(x!, y!, u!, i % 6, ['#3E6CB0', '#2E5296', '#1E3672', '#0E1A3E'][row!]!),
            )
            .join(''),
        ],
        {
          dark: [gloom('top', 200, 0.3), gloom('foot', 300, 0.35)],
          light: [shine(500, 470, 620, '#D8F4FF', 0.6)],
        },
      );
    },
    // It comes off as a cup comes off a shelf. There are four hundred winters in it.
    close: () => {
      // Pairs of x and y for the balls of snow on the crown. A ball is drawn 44 above its y, or 54
      // where y is over 400, so 150 becomes 106 and 420 becomes 366. The crown's path borrows only
      // the x of the second and fourth pairs and has its heights written out, so a new y here
      // moves the ball and leaves the point behind. As const fixes the length, which lets
      // tops[1][0] count as a number without a check.
      const tops = [
        [180, 420],
        [330, 250],
        [500, 150],
        [670, 250],
        [820, 420],
      ] as const;
      // The crown is painted whole and then its right half again from x = 500, with the same
      // points, to turn one side to the light. The winter inside is clipped to a smaller zigzag;
      // without the clip its sky, firs and flakes would spill over the frost. The jewelled band
      // follows because it covers the straight lower edge of that clip at 820. One drawing serves
      // for both hands, set at 170 and 830 with the right one flipped, and it comes last so that
      // the fingers close over the band.
      return plate(
        [
          rect(0, 0, 1000, 1778, down([NIGHT, DEEP, '#3A64A8'], 0, 1200)),
          times(7, i => rect(i * 160 - 30, 0, 66, 1778, '#2E4E90', 0, { opacity: 0.5 })),
          fill(
            `M190 860L120 380L250 560L${tops[1][0]} 210L420 540L500 110L580 540L${tops[3][0]} 210L750 560L880 380L810 860Z`,
            FROST,
          ),
          fill(`M500 110L580 540L${tops[3][0]} 210L750 560L880 380L810 860H500Z`, ICE),
          // In each of them it is snowing.
          tops.map(([x, y]) => fill(circle(x, y - 44 + (y > 400 ? -10 : 0), 24), SNOW)).join(''),
          group(
            { clip: 'M230 820L196 560L260 640L334 360L420 640L500 270L580 640L666 360L740 640L804 560L770 820Z' },
            rect(100, 200, 800, 700, '#24427E'),
            crescent(540, 420, 34, '#FFF2C8'),
            wood('fir', 800, 190, '#6FA6D8', { count: 9, from: 200, to: 800 }),
            [330, 640]
              .map(
                x =>
                  rect(x, 740, 70, 60, '#C8784E') +
                  fill(`M${x - 12} 744L${x + 35} 696L${x + 82} 744Z`, SNOW) +
                  rect(x + 24, 758, 22, 26, '#FFD88A'),
              )
              .join(''),
            fill('M180 830C300 770 420 810 520 780S740 780 820 810V900H180Z', SNOW),
            flakes(110, '#FFFFFF', { size: 13 }),
          ),
          rect(176, 820, 648, 90, SNOW, 12) +
            times(9, i => fill(`M${226 + i * 68} 836l18 28l-18 28l-18 -28Z`, i % 2 ? '#3A64A8' : '#C8404E')),
          // A thief's hands.
          [-1, 1]
            .map(side =>
              place(
                fill('M-150 1000C-170 700 -140 380 -90 220C-60 130 40 130 60 200C110 380 90 700 130 1000Z', '#7A3A4A') +
                  fill('M-110 300C-130 160 -100 60 -60 20C-30 -20 90 -30 96 20C104 90 90 180 70 300Z', '#E8B48E') +
                  times(4, i => rect(-20 + i * 4, -40 + i * 50, 150 - i * 12, 44, '#F2C8A4', 22)) +
                  rect(-120, 290, 200, 44, '#C8963A', 12),
                { x: 500 + side * 330, y: 880, flip: side > 0 },
              ),
            )
            .join(''),
        ],
        { dark: [gloom('foot', 360, 0.4)], light: [shine(500, 560, 480, '#D8F4FF', 0.35)] },
      );
    },
    // Behind the third pillar, with a sack that chimes. The guard is no further off than that.
    dusk: () =>
      plate(
        [
          rect(0, 0, 1000, 1778, down(['#5A5AA0', '#C88AA8', '#F2B8A0'], 0, 1100)),
          times(5, i =>
            fill(
              `M${i * 230 - 60} 1100V${260 + (i % 2) * 80}L${i * 230 + 50} ${40 + (i % 2) * 90}L${i * 230 + 160} ${260 + (i % 2) * 80}V1100Z`,
              i % 2 ? '#7A7AC0' : '#8A8ACC',
            ),
          ),
          rect(0, 1100, 1000, 680, '#6A6AB0') + times(4, i => rect(0, 1130 + i * i * 60, 1000, 7, '#5A5AA0')),
          // His nose, his spear, and one boot.
          line('M190 -20V1240', NIGHT, 22) + fill('M190 -60L230 90L190 150L150 90Z', FROST),
          fill('M-20 230C120 200 250 260 250 400L330 470L250 520V620C300 700 310 900 300 1100H-20Z', DEEP) +
            fill('M-20 200C130 160 270 230 262 390H-20Z', FROST) +
            rect(70, 410, 150, 22, NIGHT, 10),
          rect(60, 1090, 190, 150, NIGHT) + fill('M60 1200H250Q360 1210 360 1270H60Z', NIGHT),
          rect(360, -20, 250, 1420, ICE) +
            rect(360, -20, 70, 1420, FROST) +
            rect(540, -20, 70, 1420, '#4A78B4') +
            rect(320, 1340, 330, 90, FROST, 8) +
            rect(320, -20, 330, 110, FROST, 8),
          // Clock, spoons, small harp.
          place(thing('harp', 0, 0, 380), { x: 880, y: 700, turn: 14 }),
          [690, 738, 786]
            .map((x, i) =>
              place(
                rect(-9, -190, 18, 260, '#E8F0FA', 9) +
                  fill(circle(0, -210, 34, 48), '#E8F0FA') +
                  fill(circle(-8, -214, 15, 28), '#B8C8E2'),
                { x, y: 700, turn: -16 + i * 9 },
              ),
            )
            .join(''),
          fill(circle(790, 620, 110), '#C8963A') +
            fill(circle(790, 620, 92), SNOW) +
            times(12, i => `<g transform="rotate(${i * 30} 790 620)">${rect(787, 536, 6, 18, NIGHT)}</g>`) +
            line('M790 620V548M790 620H734', NIGHT, 11),
          fill(
            'M640 720C700 680 900 680 960 720C900 760 960 800 1000 900C1060 1120 1020 1340 960 1390H650C580 1340 560 1120 610 900C650 800 700 760 640 720Z',
            '#8A5A4A',
          ) +
            line('M650 764Q800 810 950 764', SNOW, 15) +
            fill('M690 900C640 1050 640 1200 680 1330', 'none', { stroke: '#6A4238', strokeWidth: 13 }) +
            fill('M900 880C960 1050 960 1200 920 1330', 'none', { stroke: '#6A4238', strokeWidth: 13 }),
        ],
        { dark: [gloom('foot', 320, 0.35)] },
      ),
    // He keeps what they left behind. He knows all their names.
    lamplight: () =>
      plate(
        [
          rect(0, 0, 1000, 1778, '#2E2644'),
          shelves(-40, -30, 1080, 1120, '#7A5A5E', ['boots', 'highheels', 'boots', 'shoe'], undefined, 5),
          times(4, r => times(6, i => rect(40 + i * 178, 234 + r * 280, 92, 28, '#F6E8C8', 3))),
          near.table(1200, '#4A3644'),
          thing('candle', 500, 1290, 520),
          // Smooth, as the shelves are grain enough.
          ...(['left', 'right', 'foot'] as const).map(side => gloom(side, 420, 0.6)),
        ],
        {
          dark: [gloom('top', 200, 0.4)],
          light: [shine(500, 800, 460, '#FFC070', 0.8)],
        },
      ),
    // The thaw bell has rung eleven weeks early. There is a primrose in the hall, and it is treason.
    noon: () =>
      plate(
        [
          rect(0, 0, 1000, 1778, down(['#F2C8A8', '#FFE8C0'], 0, 900)),
          times(6, i => rect(i * 190 - 40, 0, 84, 960, '#D8B8D2') + rect(i * 190 - 40, 0, 26, 960, '#F2DCEA')),
          icicles(-6, 14, 190, '#C8E2F4'),
          many(22, 4, ({ between }) =>
            fill(`M${between(0, 1000)} ${between(60, 800)}q16 30 0 42q-16 -12 0 -42Z`, '#FFFFFF'),
          ),
          rect(0, 940, 1000, 840, '#C8B2CE'),
          times(4, r =>
            times(5, i =>
              rect(i * 260 - 130 + (r % 2) * 130, 946 + r * 210, 250, 200, r % 2 ? '#BCA6C6' : '#D2BED8', 12),
            ),
          ),
          fill(circle(370, 1190, 250, 44), '#BFE6F2') + fill(circle(330, 1186, 120, 15), '#FFFFFF'),
          // It has come up between two flagstones, in its yellow hat.
          line('M370 1180C350 1060 400 960 372 820', '#5AA852', 26),
          thing('leaf', 330, 1190, 190, { colour: '#4A984A', turn: -54 }) +
            thing('leaf', 420, 1190, 190, { colour: '#5AA852', turn: 54 }),
          times(
            5,
            k =>
              `<g transform="translate(370 740) rotate(${k * 72}) scale(3)">${fill('M0 0C-30 -16 -28 -50 -10 -56L0 -46L10 -56C28 -50 30 -16 0 0Z', k % 2 ? '#FFE25A' : '#FFEE8A')}</g>`,
          ),
          fill(circle(370, 740, 44), '#F2A82A') +
            [-15, 15].map(x => fill(circle(370 + x, 734, 6), NIGHT)).join('') +
            line('M356 754Q370 766 384 754', NIGHT, 5),
          // Lady Ysolt's heel.
          fill(
            'M330 -20H1020V330C960 470 860 520 700 480C560 440 470 330 440 300C420 400 410 480 392 590H356C350 440 330 200 330 -20Z',
            DEEP,
          ) +
            fill(
              'M330 -20H470C480 120 460 230 440 300C420 400 410 480 392 590H356C350 440 330 200 330 -20Z',
              '#3A64A8',
            ) +
            fill('M1020 330C960 470 860 520 700 480C560 440 470 330 440 300C600 420 800 440 1020 250Z', NIGHT) +
            rect(350, 584, 48, 26, FROST, 6),
        ],
        { lift: 280, dark: [gloom('foot', 260, 0.25)], light: [shine(370, 760, 300, '#FFF2A0', 0.45)] },
      ),
    ...outsideThePalace,
  },
};
