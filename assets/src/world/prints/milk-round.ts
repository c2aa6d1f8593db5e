import { named } from '../../lib/named';
import { box, circle, smooth, stroke } from '../../lib/path';
import { beam, group, lamp, path, place, svg } from '../../lib/svg';

const [NIGHT, HIDE, DEEP, MILK, LIT] = ['#1C0A2C', '#D98AA0', '#7A1F4A', '#FFF8EC', '#FFC94A'];
const fill = (d: string, colour: string) => path(d, { fill: colour });

/** The head that the street was built on: how high it is at a place. */
const crown = (x: number) => 470 + ((x - 500) / 500) ** 2 * 170;

/** A house of the row, 116 wide, standing on 0, with its window open. */
function house(i: number): string {
  const tall = 130 + ((i * 37) % 40);
  const dark = i % 2 ? '#1E0C30' : '#3A0C2A';
  return (
    fill(`M22 ${-tall - 30}V${-tall - 84}H44V${-tall - 10}Z`, dark) +
    fill(`M-62 50V${-tall}L0 ${-tall - 66}L62 ${-tall}V50Z`, dark) +
    fill(`M-26 ${-tall + 16}H26V${-tall + 78}H-26Z`, LIT) +
    fill('M-18 50V-42H18V50Z', '#8A2A5A')
  );
}

/** A word that somebody says in their sleep. */
const word = (marks: string) =>
  fill(circle(0, 0, 62, 43), MILK) +
  fill('M-26 24L-34 78L14 34Z', MILK) +
  path(marks, { fill: 'none', stroke: NIGHT, strokeWidth: 10, strokeLinecap: 'round' });

const shutEye = (x: number, side: number) =>
  place(
    fill(circle(0, 0, 118, 74), '#B8607F') +
      fill(
        stroke([
          [-124, -8, 4],
          [-60, 46, 20],
          [0, 60, 24],
          [60, 46, 20],
          [124, -8, 4],
        ]),
        NIGHT,
      ) +
      [-88, -32, 32, 88]
        .map(at =>
          fill(
            stroke([
              [at, 60 - (at / 124) ** 2 * 44, 15],
              [at * 1.24, 112 - (at / 124) ** 2 * 36, 3],
            ]),
            NIGHT,
          ),
        )
        .join(''),
    { x, y: 690, turn: side * 5 },
  );

const openEye = (x: number) =>
  fill(circle(x, 690, 118, 80), '#B8607F') +
  fill(circle(x, 700, 104, 66), MILK) +
  fill(circle(x, 704, 46), NIGHT) +
  fill(circle(x + 16, 688, 13), MILK);

const fields = () =>
  Array.from({ length: 24 }, (_, i) => {
    const [column, row] = [i % 6, Math.floor(i / 6)];
    const [x, y] = [column * 180 - 40 - (row % 2) * 70, 1180 + row * 128];
    return place(
      fill(box(0, 0, 180, 128), ['#2E5A5A', '#4A2A6A', '#3A6E5E', '#5E2E66', '#28485E'][(i * 3 + row) % 5]!) +
        path('M10 10H170M10 10V118', {
          fill: 'none',
          stroke: MILK,
          strokeWidth: 4,
          strokeDasharray: '14 13',
          opacity: 0.4,
        }),
      { x, y, turn: -2 },
    );
  }).join('');

/** A street at three in the morning, and who has been asleep under it since 1931. */
export const milkRound = () =>
  svg(
    1000,
    1667,
    fill('M0 0H1000V1667H0Z', lamp(['#8A2F78', '#4E1A5C', NIGHT], 500, 420, 760)),
    fill('M850 78A66 66 0 1 1 776 176A60 60 0 0 0 850 78Z', MILK),
    [56, 184, 312, 440, 568, 696, 824, 952]
      .map((x, i) => place(house(i), { x, y: crown(x), turn: (x - 500) * 0.04 }))
      .join(''),
    place(word('M-26 0H26'), { x: 150, y: 250 }),
    place(word('M-32 0H-4M14 0H32'), { x: 372, y: 150, scale: 1.1 }),
    place(word('M-26 0H26'), { x: 610, y: 176 }),
    // The ears are under numbers one and twenty-four.
    fill(`${circle(10, 800, 96, 130)}${circle(990, 800, 96, 130)}`, DEEP),
    fill(
      smooth([
        [-20, 700],
        [110, 540],
        [300, 482],
        [500, 468],
        [700, 482],
        [890, 540],
        [1020, 700],
        [980, 1040],
        [760, 1290],
        [500, 1350],
        [240, 1290],
        [20, 1040],
      ]),
      beam([HIDE, '#C87092', DEEP], 0, 470, 0, 1300),
    ),
    named('eye lid', shutEye(272, 1), { other: openEye(272) }),
    named('eye lid', shutEye(728, -1), { other: openEye(728) }),
    fill(circle(500, 822, 92, 70), '#EDA6B4') + fill(circle(474, 796, 34, 18), '#F9CCD0'),
    fill(`${circle(150, 880, 96, 62)}${circle(850, 880, 96, 62)}`, '#E0708C'),
    fill(
      stroke([
        [180, 586, 6],
        [270, 552, 26],
        [370, 572, 6],
      ]) +
        stroke([
          [820, 586, 6],
          [730, 552, 26],
          [630, 572, 6],
        ]),
      '#8E3A66',
    ),
    // What runs down the sinks of Tansy Row.
    fill(
      'M500 916C420 880 300 890 236 990C300 972 330 1010 380 1004C430 998 450 970 500 984C550 970 570 998 620 1004C670 1010 700 972 764 990C700 890 580 880 500 916Z',
      MILK,
    ),
    named('mouth', fill(circle(500, 1054, 76, 44), NIGHT)),
    // It has the lawns drawn up to its chin.
    fill('M-20 1170C240 1110 760 1110 1020 1170V1700H-20Z', '#2E5A5A'),
    group({ clip: 'M-20 1170C240 1110 760 1110 1020 1170V1700H-20Z' }, fields()),
    fill('M-20 1170C240 1110 760 1110 1020 1170V1276C760 1216 240 1216 -20 1276Z', MILK),
    [196, 804]
      .map(x => [-75, -25, 25, 75].map(dx => fill(box(x + dx - 23, 1122, 46, 112, 23), HIDE)).join(''))
      .join(''),
  );
