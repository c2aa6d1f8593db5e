import { named } from '../../lib/named';
import { circle, type Point, points, type Spine, smooth, stroke } from '../../lib/path';
import { chance } from '../../lib/random';
import { group, path, place, svg } from '../../lib/svg';

const [INK, PAPER, RED] = ['#0F2430', '#F1E6CF', '#E0401F'];
const cut = (d: string) => path(d, { fill: PAPER });
const print = (d: string, colour = INK) => path(d, { fill: colour });

/** The back of the wave, from the sea floor over the crest to the forehead, and its face, from the floor to the throat. */
const back = points('1130 1180, 1120 900, 1080 640, 980 420, 830 270, 670 210, 560 222');
const face = points('250 1130, 420 1080, 560 1000, 640 890, 660 770, 640 660, 600 560');

const head = points(
  '560 212, 470 262, 404 360, 342 480, 272 590, 236 660, 238 722 .6, 276 752, 322 742, 344 760, 386 752, 420 706, 500 668, 590 650, 668 600, 720 470, 700 330, 640 230',
);
const body: Point[] = [...back, ...face.toReversed()];

/** Lines that a gouge leaves between two outlines, from the one to the other. */
function grain(from: Point[], to: Point[], count: number, width: number): string {
  const random = chance(5);
  let lines = '';
  for (let i = 1; i < count; i++) {
    const t = i / count;
    const start = Math.floor(random.between(0, 2));
    const spine = from.slice(start).map(([x, y], j): [number, number, number] => {
      const [u, v] = to[j + start]!;
      const end = j === 0 || j === from.length - start - 1;
      return [x + (u - x) * t, y + (v - y) * t, end ? 0 : width * (0.5 + t) * random.between(0.6, 1.1)];
    });
    lines += cut(stroke(spine));
  }
  return lines;
}

/** The mane is the foam that the wind tears off the crest. */
function mane(): string {
  const random = chance(11);
  let [dark, light] = ['', ''];
  for (let i = 0; i < 26; i++) {
    const t = (i / 25) * (back.length - 2) + 0.6;
    const [a, b] = [back[Math.floor(t)]!, back[Math.min(back.length - 1, Math.floor(t) + 1)]!];
    const [x, y] = [a[0] + (b[0] - a[0]) * (t % 1), a[1] + (b[1] - a[1]) * (t % 1)];
    const long = random.between(90, 190);
    const lock = (wide: number): Spine => [
      [x - 30, y + 40, wide * 0.6],
      [x + long * 0.2, y - 30, wide],
      [x + long * 0.7, y - 50 - (i % 3) * 12, wide * 0.6],
      [x + long * 1.15, y - 20 - (i % 4) * 20, 0],
    ];
    dark += print(stroke(lock(46)));
    light += cut(stroke(lock(20)));
  }
  return dark + light;
}

const leg = (...way: Spine) => path(stroke(way), { fill: RED });
/** Stretched out, and gathered under her. */
const STRETCHED =
  leg([-70, -60, 26], [-120, -44, 15], [-168, -30, 11], [-186, -16, 9]) +
  leg([-60, -56, 24], [-96, -24, 14], [-140, -6, 9]) +
  leg([76, -64, 32], [118, -44, 16], [150, -12, 10], [176, -10, 8]) +
  leg([70, -56, 28], [96, -26, 15], [136, 4, 9]);
const GATHERED =
  leg([-70, -60, 26], [-84, -26, 15], [-46, -10, 11], [-26, -18, 9]) +
  leg([-60, -56, 24], [-44, -22, 14], [-8, -6, 9]) +
  leg([76, -64, 32], [66, -30, 16], [28, -12, 10], [6, -16, 8]) +
  leg([70, -56, 28], [84, -20, 15], [50, 4, 9]);
/** The mare at full stretch to the left, with her rider, some 260 long. */
const rider = (legs: string) =>
  group(
    {},
    print(
      'M-90 -88C-60 -104 40 -104 84 -96C110 -84 104 -50 80 -46C30 -40 -40 -40 -84 -50C-104 -60 -106 -80 -90 -88Z',
      RED,
    ),
    print('M-70 -60C-104 -100 -124 -130 -144 -146L-138 -166L-124 -152C-96 -146 -60 -116 -40 -92Z', RED),
    print('M-128 -158C-150 -152 -178 -124 -186 -112C-186 -102 -172 -98 -164 -104L-132 -122Z', RED),
    legs,
    leg([86, -88, 14], [130, -108, 20], [180, -96, 4]),
    leg([-4, -96, 26], [-18, -130, 30], [-44, -164, 22]),
    leg([-36, -158, 14], [-64, -134, 12], [-92, -126, 8]),
    leg([0, -96, 22], [-30, -70, 16], [-16, -40, 12]),
    print(circle(-56, -186, 17), RED),
  );

function sand(): string {
  const random = chance(3);
  let lines = '';
  for (let i = 0; i < 62; i++) {
    const y = 1150 + i * 8.6;
    const x = random.between(-80, 900);
    const long = random.between(80, 360);
    lines += cut(
      stroke([
        [x, y, 0],
        [x + long / 2, y + random.between(-4, 4), random.between(2, 7)],
        [x + long, y, 0],
      ]),
    );
  }
  return lines;
}

/** A woodcut in two colours: the sea has been out for forty-one minutes, and is coming home. */
export const lastHorse = () =>
  svg(
    1000,
    1667,
    print('M0 0H1000V1667H0Z', PAPER),
    // Weather, cut in long strokes.
    Array.from({ length: 17 }, (_, i) =>
      print(
        stroke([
          [-40, 30 + i * 27, 0],
          [200 + (i % 4) * 60, 22 + i * 27, 9 - i * 0.4],
          [560 - i * 14, 34 + i * 27, 0],
        ]),
      ),
    ).join(''),
    print('M0 1000C160 990 300 1010 420 1000L1000 1120V1667H0Z'),
    mane(),
    print(smooth(body)),
    grain(back, face, 15, 11),
    print(smooth(head)),
    // Cheek, nose and mouth.
    cut(
      stroke([
        [690, 400, 0],
        [676, 520, 16],
        [600, 600, 12],
        [500, 622, 0],
      ]),
    ),
    cut(
      stroke([
        [650, 420, 0],
        [636, 510, 11],
        [570, 570, 8],
        [480, 594, 0],
      ]),
    ),
    cut(
      stroke([
        [500, 290, 0],
        [430, 396, 16],
        [360, 530, 12],
        [300, 620, 0],
      ]),
    ),
    cut(
      stroke([
        [540, 290, 0],
        [470, 420, 9],
        [400, 550, 7],
        [340, 640, 0],
      ]),
    ),
    cut(
      stroke([
        [252, 690, 0],
        [276, 672, 13],
        [292, 690, 0],
      ]),
    ),
    cut(
      stroke([
        [300, 742, 0],
        [350, 716, 8],
        [410, 688, 0],
      ]),
    ),
    // She is blind.
    cut(smooth(points('474 400 .3, 500 368, 544 366, 574 392 .3, 544 416, 504 420'))),
    print(
      stroke([
        [462, 396, 0],
        [500, 356, 12],
        [548, 352, 12],
        [590, 392, 0],
      ]),
    ),
    // Ears.
    print('M560 250L528 110L640 214Z'),
    cut('M570 222L548 146L606 208Z'),
    print('M640 250L668 110L720 262Z'),
    sand(),
    named('rider horse @left', place(rider(STRETCHED), { x: 286, y: 1010, scale: 1.2 }), {
      other: place(rider(GATHERED), { x: 286, y: 1010, scale: 1.2 }),
    }),
  );
