/*
 * Builds a 1000 by 1667 cover in ink and paper colours, where a huge horse rises from streaked
 * ground behind a small red rider. drawLastHorseCover reads the progress values and paints from
 * back to front. The horse is drawn in place first, then surging bends the finished drawing, so
 * that mane, eye and mouth move with the body. Random details come from generators with fixed
 * seeds made anew in each call, which keeps them steady between frames.
 */
import { type MovementProgress, markMovablePart } from '../../lib/movableParts';
import {
  arc,
  drawFlungPieces,
  progressOfMovementStage,
  transformAroundPoint,
  warpPaths,
} from '../../lib/movementEffects';
import { type BrushPath, brushStrokePath, type Point, parsePathPoints, smooth } from '../../lib/path';
import { createDrawingRandom } from '../../lib/random';
import { path, place, wrapInSvg } from '../../lib/svg';
import { drawRider } from './last-horse-rider';

const [INK, PAPER] = ['#0F2430', '#F1E6CF'];
const cut = (d: string) => path(d, { fill: PAPER });
const print = (d: string) => path(d, { fill: INK });

const back = parsePathPoints('1130 1180, 1120 900, 1080 640, 980 420, 830 270, 670 210, 560 222');
const face = parsePathPoints('250 1130, 420 1080, 560 1000, 640 890, 660 770, 640 660, 600 560');

const head = parsePathPoints(
  '560 212, 470 262, 404 360, 342 480, 272 590, 236 660, 238 722 .6, 276 752, 322 742, 344 760, 386 752, 420 706, 500 668, 590 650, 668 600, 720 470, 700 330, 640 230',
);
/**
 * Both edges are listed from the bottom up, so face is reversed to make one outline that goes up
 * the back and down the front.
 */
const body: Point[] = [...back, ...face.toReversed()];

/**
 * Fills the space between two edges with count - 1 strokes, each a blend of the two: with count
 * 15, the seventh lies at t 7/15. Points are paired by index, so to needs at least as many as
 * from.
 */
function grain(from: Point[], to: Point[], count: number, width: number): string {
  const random = createDrawingRandom(5);
  let lines = '';
  for (let i = 1; i < count; i++) {
    const t = i / count;
    const start = Math.floor(random.between(0, 2));
    const spine = from.slice(start).map(([x, y], j): [number, number, number] => {
      const [u, v] = to[j + start]!;
      const end = j === 0 || j === from.length - start - 1;
      return [x + (u - x) * t, y + (v - y) * t, end ? 0 : width * (0.5 + t) * random.between(0.6, 1.1)];
    });
    lines += cut(brushStrokePath(spine));
  }
  return lines;
}

function mane(): string {
  const random = createDrawingRandom(11);
  let [dark, light] = ['', ''];
  for (let i = 0; i < 26; i++) {
    // t walks along back from 0.6 to 5.6; its whole part picks a segment and its fraction the
    // place on it. At 5.6 that is 60% of the way from 670 210 to 560 222, about 604 217.
    const t = (i / 25) * (back.length - 2) + 0.6;
    const [a, b] = [back[Math.floor(t)]!, back[Math.min(back.length - 1, Math.floor(t) + 1)]!];
    const [x, y] = [a[0] + (b[0] - a[0]) * (t % 1), a[1] + (b[1] - a[1]) * (t % 1)];
    const long = random.between(90, 190);
    const lock = (wide: number): BrushPath => [
      [x - 30, y + 40, wide * 0.6],
      [x + long * 0.2, y - 30, wide],
      [x + long * 0.7, y - 50 - (i % 3) * 12, wide * 0.6],
      [x + long * 1.15, y - 20 - (i % 4) * 20, 0],
    ];
    // Dark and light strands are collected apart so that the light ones lie over all the dark
    // ones, whose greater width leaves an edge.
    dark += print(brushStrokePath(lock(46)));
    light += cut(brushStrokePath(lock(20)));
  }
  return dark + light;
}

function sand(gone: number): string {
  const random = createDrawingRandom(3);
  let lines = '';
  for (let i = 0; i < 62; i++) {
    const y = 1150 + i * 8.6;
    // Wraps x into the range from -460 up to 1000. Streaks are at most 360 long, so one that
    // starts at -460 is still off the page and the jump is not seen. A draw of 800 with gone 300
    // gives 1560 % 1460 - 460, or -360.
    const x = ((random.between(-80, 900) + gone + 460) % 1460) - 460;
    const long = random.between(80, 360);
    lines += cut(
      brushStrokePath([
        [x, y, 0],
        [x + long / 2, y + random.between(-4, 4), random.between(2, 7)],
        [x + long, y, 0],
      ]),
    );
  }
  return lines;
}

/**
 * Squashes the open eye around its middle while shut is below 0.9, then swaps it for a single
 * curved line.
 */
const eye = ({ shut = 0 }: MovementProgress) =>
  shut < 0.9
    ? transformAroundPoint(
        cut(smooth(parsePathPoints('474 400 .3, 500 368, 544 366, 574 392 .3, 544 416, 504 420'))),
        [524, 396],
        {
          wide: 1,
          tall: 1 - shut,
        },
      ) +
      print(
        brushStrokePath([
          [462, 396, 0],
          [500, 356, 12],
          [548, 352, 12],
          [590, 392, 0],
        ]),
      )
    : cut(
        brushStrokePath([
          [470, 392, 0],
          [524, 410, 9],
          [582, 388, 0],
        ]),
      );

const mouth = cut(
  brushStrokePath([
    [300, 742, 0],
    [350, 716, 8],
    [410, 688, 0],
  ]),
);

const horse = (now: MovementProgress) =>
  [
    mane(),
    print(smooth(body)),
    grain(back, face, 15, 11),
    print(smooth(head)),
    cut(
      brushStrokePath([
        [690, 400, 0],
        [676, 520, 16],
        [600, 600, 12],
        [500, 622, 0],
      ]),
    ),
    cut(
      brushStrokePath([
        [650, 420, 0],
        [636, 510, 11],
        [570, 570, 8],
        [480, 594, 0],
      ]),
    ),
    cut(
      brushStrokePath([
        [500, 290, 0],
        [430, 396, 16],
        [360, 530, 12],
        [300, 620, 0],
      ]),
    ),
    cut(
      brushStrokePath([
        [540, 290, 0],
        [470, 420, 9],
        [400, 550, 7],
        [340, 640, 0],
      ]),
    ),
    cut(
      brushStrokePath([
        [252, 690, 0],
        [276, 672, 13],
        [292, 690, 0],
      ]),
    ),
    mouth,
    eye(now),
    print('M560 250L528 110L640 214Z'),
    cut('M570 222L548 146L606 208Z'),
    print('M640 250L668 110L720 262Z'),
  ].join('');

function surging(
  { crash = 0, race = 0, neigh = 0, blow = 0, rear = 0, seconds = 0 }: MovementProgress,
  drawing: string,
) {
  if (!(crash || race || neigh || blow || rear)) return drawing;
  const lean =
    -0.16 * arc(crash * 2.2) * (crash < 0.45 ? -1 : 0) +
    0.95 * progressOfMovementStage(crash, 0.3, 0.85) +
    0.05 * race * Math.sin(seconds * 6);

  return warpPaths(drawing, (x, y) => {
    // Zero at y 1150 and below, 1 at y 210, and at most 1.2. Lean, rear and the race ripple are
    // scaled by it, so the foot of the neck holds still while the head travels furthest.
    const high = Math.max(0, Math.min(1.2, (1150 - y) / 940));
    // Opens the mouth by pushing down what lies below the mouth line. That line rises 0.49 for
    // each unit of x, from 300 742 to about 410 688, and the x limits fade the push out at both
    // ends.
    const jaw =
      neigh *
      progressOfMovementStage(y - 742 + (x - 300) * 0.49, 0, 4) *
      progressOfMovementStage(x, 280, 330) *
      (1 - progressOfMovementStage(x, 400, 470));
    const ripple =
      race * 24 * Math.sin(seconds * 9 - x / 90 - y / 150) * high +
      blow * 26 * Math.sin(seconds * 7 - x / 70) * progressOfMovementStage(x, 690, 900);
    // With y pointing down, a negative turn tips the top to the left, so lean throws the head
    // forward and rear pulls it back.
    const turn = -(lean - 0.3 * rear) * high;
    const [dx, dy] = [x - 860, y + 62 * jaw + ripple - 1150];
    return [
      860 + dx * Math.cos(turn) - dy * Math.sin(turn) - 70 * race * high * (0.5 + 0.5 * Math.sin(seconds * 6)),
      1150 + dx * Math.sin(turn) + dy * Math.cos(turn) - 60 * rear * high,
    ];
  });
}

const foam = ({ crash = 0 }: MovementProgress) => {
  // Foam starts once crash passes 0.68, and part then runs from 0 to 1: a crash of 0.84 gives 0.5.
  const part = (crash - 0.68) / 0.32;
  if (part <= 0) return '';
  const high = arc(0.1 + part * 0.9);
  const tops = Array.from(
    { length: 13 },
    (_, i): Point => [
      -60 + i * 92,
      1120 - (280 + 210 * Math.abs(Math.sin(i * 1.9)) * Math.sin((Math.min(12, i + 2) / 12) * Math.PI)) * high,
    ],
  );
  return (
    print(smooth([[-60, 1120, 0], ...tops, [1060, 1120, 0]])) +
    cut(
      smooth([
        [-60, 1120, 0],
        ...tops.map(([x, y], i): Point => [x + 8, y + (22 + (i % 3) * 9) * high]),
        [1060, 1120, 0],
      ]),
    ) +
    drawFlungPieces([330, 980], part * 0.98, { count: 46, far: 620, up: 420, colours: [INK, PAPER, INK], size: 15 })
  );
};

export const drawLastHorseCover = (_time = 0, now: MovementProgress = {}) => {
  const { ride = 0, gone = 0, wave = 0, race = 0, fall = 0, seconds = 0 } = now;
  // The legs move while ride or gone is strictly between 0 and 1, so a finished ride comes to
  // rest; race keeps them moving for as long as it is above 0.
  const isRiding = (ride > 0 && ride < 1) || (gone > 0 && gone < 1) || race > 0;
  const stride = 0.5 - 0.5 * Math.cos(seconds * 17);
  const fast = Math.max(ride, race, gone);
  // At gone 1 the rider has moved 620 to the left, enough to clear the page. The lift of 18 is
  // greatest at stride 0, when the legs are stretched.
  const [x, y] = [
    286 - 60 * ride + 24 * (fast ? Math.sin(seconds * 3) : 0) - 620 * gone ** 1.6,
    1010 - (isRiding ? 18 * (1 - stride) : 0),
  ];
  // Later pieces cover earlier ones, so sand and foam pass in front of the horse but behind the
  // rider. The keys under does and keeps are the names read from now: 'gallop' stands under race
  // for the horse and under ride for the rider.
  return wrapInSvg(
    1000,
    1667,
    cut('M0 0H1000V1667H0Z'),
    Array.from({ length: 17 }, (_, i) =>
      print(
        brushStrokePath([
          [-40, 30 + i * 27, 0],
          [200 + (i % 4) * 60, 22 + i * 27, 9 - i * 0.4],
          [560 - i * 14, 34 + i * 27, 0],
        ]),
      ),
    ).join(''),
    print('M0 1000C160 990 300 1010 420 1000L1000 1120V1667H0Z'),
    markMovablePart('wave sea water ocean horse head mane eye mouth storm', surging(now, horse(now)), {
      does: {
        crash: 'break broke crash fall collaps roll com hit over swallow eat crush catch',
        rear: 'ris rear grow lift up',
        neigh: 'neigh scream roar open whinn bit',
      },
      keeps: {
        shut: 'blink wink clos',
        race: 'run gallop rac mov charg chas go ride',
        blow: 'blow wav sway flow flutter shak',
      },
    }),
    sand(fast ? seconds * 900 * Math.min(1, fast * 3) : 0),
    foam(now),
    markMovablePart(
      'rider horse man woman girl horseman mare person hero',
      transformAroundPoint(place(drawRider(isRiding ? stride : 0, wave), { x, y, scale: 1.2 }), [x, y], {
        turn: isRiding ? 4 * Math.sin(seconds * 17) : 0,
        y: 500 * fall,
        opacity: 1 - fall,
      }),
      {
        does: {
          gone: 'escap flee away leav surviv',
          fall: 'drown fall sink die',
          ride: 'gallop run rid rac hurr go mov charg speed trot jump',
        },
        keeps: { wave: 'wav greet' },
      },
    ),
  );
};
