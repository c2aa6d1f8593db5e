import { circle, type Point, type Spine, smooth, stroke } from '../../lib/path';
import { chance } from '../../lib/random';
import { group, lamp, path, place, svg } from '../../lib/svg';

const [SKY, HIDE, DEEP, MILK, LIT] = ['#2A0F2E', '#7A1F4A', '#3A0C2A', '#FFF8EC', '#FFC94A'];

/** The back that the street was built on: how high it is at a place. */
const back = (x: number) => 520 + ((x - 470) / 560) ** 2 * 210;

/** A house of the row, 116 wide, standing on 0, with its window open. */
function house(i: number): string {
  const tall = 150 + ((i * 37) % 40);
  return group(
    {},
    path(`M-58 40V${-tall}L0 ${-tall - 62}L58 ${-tall}V40Z`, { fill: i % 2 ? '#1A0A20' : '#240E2A' }),
    path(`M22 ${-tall - 30}V${-tall - 84}H44V${-tall - 10}Z`, { fill: '#1A0A20' }),
    path(`M-22 ${-tall + 22}H22V${-tall + 74}H-22Z`, { fill: LIT }),
    path(
      `M-22 ${-tall + 22}L-44 ${-tall + 32}V${-tall + 84}L-22 ${-tall + 74}ZM22 ${-tall + 22}L44 ${-tall + 32}V${-tall + 84}L22 ${-tall + 74}Z`,
      { fill: '#8A5A3A' },
    ),
    path('M-16 40V-46H18V40Z', { fill: '#5A1A3A' }),
    // Two pints, as every night.
    [30, 46].map(x => path(`M${x - 6} 2V-22L${x - 3} -30V-38H${x + 3}V-30L${x + 6} -22V2Z`, { fill: MILK })).join(''),
  );
}

/** A word that somebody says in their sleep. */
const word = (marks: string) =>
  path(`${circle(0, 0, 50, 35)}`, { fill: MILK }) +
  path('M-18 26L-30 62L8 32Z', { fill: MILK }) +
  path(marks, { fill: 'none', stroke: SKY, strokeWidth: 8, strokeLinecap: 'round' });

const hair = () => {
  const random = chance(15);
  let lines = '';
  for (let i = 0; i < 170; i++) {
    const x = random.between(-20, 1020);
    const y = back(x) + random.between(40, 900);
    const long = random.between(26, 74);
    lines += stroke([
      [x, y, 0],
      [x + long * 0.5, y + 9, 5],
      [x + long, y + 26 + (x - 470) * 0.04, 0],
    ]);
  }
  return path(lines, { fill: '#A83A62', opacity: 0.55 });
};

/** Paper in four colours: a street at three in the morning, and what it has been asleep on since 1931. */
export const milkRound = () => {
  const hide: Point[] = Array.from({ length: 14 }, (_, i) => [i * 90 - 90, back(i * 90 - 90)]);
  const lid: Spine = [
    [250, 800, 4],
    [330, 874, 26],
    [470, 906, 34],
    [610, 880, 27],
    [700, 800, 4],
  ];
  const lashes = [
    [300, 850, 34],
    [368, 894, 18],
    [440, 912, 6],
    [512, 910, -8],
    [582, 892, -20],
    [650, 848, -36],
  ];
  return svg(
    1000,
    1667,
    path('M0 0H1000V1667H0Z', { fill: lamp(['#6A1F5A', '#42143E', SKY], 520, 420, 800) }),
    path(circle(806, 236, 66), { fill: MILK }) + path(circle(780, 222, 58), { fill: '#521A4A' }),
    [60, 178, 296, 414, 532, 650, 768, 886]
      .map((x, i) => place(house(i), { x, y: back(x), turn: (x - 470) * 0.034, scale: 1.02 }))
      .join(''),
    place(word('M-20 0H18'), { x: 130, y: 340, scale: 0.9 }),
    place(word('M-24 -4H2M16 -4H24M-14 10H12'), { x: 352, y: 214, scale: 1.05 }),
    place(word('M-22 0H22'), { x: 590, y: 250, scale: 0.95 }),
    path(`${smooth(hide, { closed: false })}V1700H-100Z`, { fill: HIDE }),
    hair(),
    // It is nearly awake.
    path(
      smooth([
        [210, 780],
        [330, 700],
        [480, 676],
        [630, 704],
        [740, 782],
        [640, 900],
        [480, 950],
        [310, 900],
      ]),
      { fill: '#5A1438' },
    ),
    path(
      smooth([
        [262, 846],
        [370, 868],
        [480, 876],
        [590, 868],
        [690, 842],
        [610, 904],
        [480, 930],
        [340, 904],
      ]),
      { fill: LIT },
    ),
    path(
      smooth([
        [440, 872],
        [480, 876],
        [520, 872],
        [514, 912],
        [480, 926],
        [446, 912],
      ]),
      { fill: SKY },
    ),
    path(stroke(lid.map(([x, y, w]) => [x, y - 34, w * 1.2])), { fill: DEEP }),
    lashes
      .map(([x, y, turn]) =>
        place(path('M-8 0C-8 40 -4 66 0 84C4 66 8 40 8 0Z', { fill: DEEP }), { x, y: y! + 6, turn }),
      )
      .join(''),
    path('M0 1240C240 1170 420 1330 660 1240C800 1190 900 1210 1000 1180V1667H0Z', { fill: DEEP }),
    path(
      stroke([
        [60, 1270, 0],
        [300, 1250, 12],
        [540, 1310, 16],
        [760, 1250, 12],
        [960, 1220, 0],
      ]),
      { fill: MILK },
    ),
  );
};
