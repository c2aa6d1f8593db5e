import { named } from '../../lib/named';
import { box, circle, type Point, polygon } from '../../lib/path';
import { group, path, place, svg } from '../../lib/svg';

const [FIRE, ROAD, CREAM, GOLD, KRAFT, HUM] = ['#F04A26', '#1C1822', '#FFF1D6', '#FFC53A', '#D79A55', '#2FD0D8'];
const fill = (d: string, colour: string) => path(d, { fill: colour });
const line = (d: string, width: number, colour: string, dashes?: string) =>
  path(d, { fill: 'none', stroke: colour, strokeWidth: width, strokeDasharray: dashes, strokeLinejoin: 'round' });

/** The way to the bridge, which is a nine: its foot has gone already. */
const ROUND = circle(500, 478, 278);
const FOOT = 'M392 1150C640 1030 778 800 778 478';

const burst = (x: number, y: number, size: number, points: number, waist: number, turn = 0) =>
  polygon(
    Array.from({ length: points * 2 }, (_, i): Point => {
      const angle = ((i + turn) / points) * Math.PI;
      const reach = size * (i % 2 ? waist : i % 4 ? 0.82 : 1);
      return [x + Math.cos(angle) * reach, y + Math.sin(angle) * reach];
    }),
  );

/** A car from above, 190 long, on its way up. */
const car = (colour: string) =>
  group(
    {},
    fill(box(-58, -66, 18, 44, 6) + box(40, -66, 18, 44, 6) + box(-58, 34, 18, 44, 6) + box(40, 34, 18, 44, 6), ROAD),
    fill(box(-50, -98, 100, 196, 34), colour),
    fill('M-38 -36C-20 -52 20 -52 38 -36L30 -4H-30ZM-32 66C-16 76 16 76 32 66L28 44H-28Z', ROAD),
    fill(box(-30, 0, 60, 40, 8), CREAM),
    fill(circle(-32, -86, 10) + circle(32, -86, 10), GOLD),
  );

const parcel = group(
  {},
  fill('M-112 -84H112V112H-112Z', KRAFT),
  fill('M-112 -84L-84 -116H84L112 -84Z', '#EBB877'),
  fill('M112 -84V112H56V-84Z', '#BE8040'),
  fill('M-22 -116H22V-20H-22Z', CREAM),
  line('M-62 60Q-42 36 -22 60T18 60T58 60', 11, ROAD),
  fill(circle(-56, 12, 11) + circle(50, 12, 11), ROAD),
);

/** The city, as whoever delivers in it has it in mind. */
const blocks = fill(
  Array.from({ length: 90 }, (_, i) => {
    const [column, row] = [i % 9, Math.floor(i / 9)];
    const [x, y] = [column * 170 - 460, row * 214 - 60 + (column % 3) * 46];
    return (column + row * 2) % 5 === 0
      ? box(x, y, 146, 82, 12) + box(x, y + 104, 146, 86, 12)
      : box(x, y, 146, 190, 12);
  }).join(''),
  '#DE3A1E',
);

/** Nine minutes, a box that hums, and a road that is going up behind whoever drives there. */
export const kestrelBridge = () =>
  svg(
    1000,
    1667,
    fill('M0 0H1000V1667H0Z', FIRE),
    place(blocks, { turn: -14 }),
    line(ROUND + FOOT, 186, ROAD),
    line(ROUND, 152, CREAM) + line(ROUND, 138, ROAD),
    line(FOOT, 152, CREAM) + line(FOOT, 138, ROAD),
    line('M626 725A278 278 0 1 1 778 478C778 800 640 1030 392 1150', 9, CREAM, '46 34'),
    // What is left of the foot.
    fill(burst(372, 1164, 250, 11, 0.52), GOLD),
    fill(burst(366, 1170, 168, 9, 0.5, 0.4), CREAM),
    ...[
      [196, 1010, 60, 20],
      [560, 1270, 74, -30],
      [168, 1296, 50, 50],
      [384, 1400, 62, 12],
      [620, 1150, 40, 64],
    ].map(([x, y, size, turn]) =>
      place(
        fill(
          polygon([
            [-size!, -size! * 0.6],
            [size! * 0.9, -size! * 0.5],
            [size!, size! * 0.5],
            [-size! * 0.7, size! * 0.7],
          ]),
          ROAD,
        ),
        {
          x,
          y,
          turn,
        },
      ),
    ),
    named('car', place(car('#FFFFFF'), { x: 728, y: 776, turn: 17, scale: 0.66 })),
    named('car taxi', place(car(GOLD), { x: 766, y: 392, turn: -18, scale: 0.9 })),
    [150, 178, 206].map(r => line(circle(500, 478, r), 7, HUM, `${r * 0.5} ${r * 0.55}`)).join(''),
    named('parcel box package', place(parcel, { x: 500, y: 484, turn: -7, scale: 0.92 })),
  );
