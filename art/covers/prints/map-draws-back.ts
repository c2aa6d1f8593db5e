/*
 * Draws an old sea chart on which an island shaped like a hand holds a quill, with a ship, a sea
 * monster and a compass rose around it. `reach` adds up the hand's movements into one offset,
 * which moves island, quill and thumb together and is passed to `voyage` so the ship can be
 * carried off. Progress windows tie the parts together: ink appears while the nib is travelling,
 * and the ship vanishes once the monster has closed in. Coast and other fixed shapes are built
 * once at load, and each call draws the rest from the given progress.
 */
import { type MovementProgress, markMovablePart } from '../../lib/movableParts';
import {
  arc,
  drawFlungPieces,
  pointOnPath,
  progressOfMovementStage,
  transformAroundPoint,
} from '../../lib/movementEffects';
import { circle, type Point, parseBrushPath, parsePathPoints, polygon, smooth, smoothBrushPath } from '../../lib/path';
import { createDrawingRandom } from '../../lib/random';
import { group, path, place, radialGradientFill, wrapInSvg } from '../../lib/svg';
import { monster, penPositionAt } from './map-monster';

const [INK, RED, LAND] = ['#2E1B12', '#C8241A', '#F3DFB0'];

/**
 * Outline of the hand. It begins and ends at x 1100, beyond the page width of 1000, so at rest the
 * closing edge and its wide outlines stay out of sight.
 */
const bays = parsePathPoints(
  '1100 150, 960 176, 840 214, 730 232, 640 262, 570 318, 520 396, 462 470, 400 540, 346 598, 330 640, 362 664, 400 664 .4, 384 700, 400 740, 446 744, 478 730 .4, 468 772, 490 812, 540 812, 572 790 .4, 572 834, 606 866, 656 852, 740 800, 820 730, 900 670, 1100 610',
);
/**
 * Roughens the smoothed outline by up to 6 units either way, leaving every fifth point untouched
 * so the shape holds. It runs once with a fixed seed, so the shoreline does not flicker between
 * frames.
 */
const coast = (() => {
  const random = createDrawingRandom(21);
  return smoothBrushPath(
    bays.map(([x, y]) => [x, y, 1]),
    5,
  ).map(([x, y], i): Point => (i % 5 ? [x + random.between(-6, 6), y + random.between(-6, 6)] : [x, y]));
})();

/**
 * Left open at the right, so no ink line separates the thumb from the rest of the hand.
 */
const thumb = smooth(
  parsePathPoints(
    '780 430, 660 452, 560 484, 460 500, 392 512, 360 544, 372 584, 420 598, 520 588, 620 576, 720 566, 800 570',
  ),
  { closed: false },
);

const line = (d: string, width = 5, colour = INK, opacity = 1) =>
  path(d, {
    fill: 'none',
    stroke: colour,
    strokeWidth: width,
    strokeLinecap: 'round',
    strokeLinejoin: 'round',
    opacity,
  });

/**
 * Water lines around the coast, made of ever narrower strokes on one path. They must go from wide
 * to narrow, since each pair covers the middle of the last. Ink is 4 units wider than its colour,
 * which leaves a 2 unit line on each side. The land is painted over the inner half afterwards.
 */
const echoes = () =>
  Array.from(
    { length: 5 },
    (_, i) =>
      path(smooth(coast), { fill: 'none', stroke: INK, strokeWidth: 118 - i * 22, opacity: 0.9 }) +
      path(smooth(coast), {
        fill: 'none',
        stroke: ['#5FA39A', '#72B0A4', '#86BDAE', '#9CCABA', '#B4D8C6'][i]!,
        strokeWidth: 114 - i * 22,
      }),
  ).join('');

/**
 * The filled shape has no stroke of its own. The open line on top leaves the foot undrawn, so
 * hills sit on the land without a base line.
 */
const hill = group(
  {},
  path('M-34 0C-26 -30 -12 -54 2 -58C16 -50 26 -24 38 0Z', { fill: LAND }),
  line('M-34 0C-26 -30 -12 -54 2 -58C16 -50 26 -24 38 0', 5),
  line('M6 -50C14 -34 18 -18 18 -4M14 -44C24 -28 28 -14 28 -4M22 -28L32 -8', 3.5),
);
const tree = line('M0 0V-16', 5) + path(circle(0, -28, 13, 16), { fill: '#7A9A5A', stroke: INK, strokeWidth: 4 });

function features(): string {
  // A fixed seed and a fixed order of draws keep the hills in place. One more draw before or
  // inside the loop would shift the ones that follow.
  const random = createDrawingRandom(8);
  // A 13 unit ink stroke under a 6 unit blue one leaves banks of 3.5 units.
  const river = (d: string) => line(d, 13) + line(d, 6, '#5FA39A');
  let drawing =
    river('M400 664C450 620 520 590 580 590') +
    river('M478 730C530 690 590 660 650 656') +
    river('M572 790C620 750 670 730 730 716');

  // Each row is y, first x and limit. Rows run from top to bottom so that nearer hills overlap
  // those behind. With steps of 72, the first row has five hills, from 660 to 948 before the
  // random shift.
  const rows: [number, number, number][] = [
    [300, 660, 1010],
    [356, 620, 1010],
    [414, 790, 1010],
    [474, 850, 1010],
  ];
  for (const [y, from, to] of rows)
    for (let x = from; x < to; x += 72)
      drawing += place(hill, {
        x: x + random.between(0, 14),
        y: y + random.between(-7, 7),
        scale: random.between(0.85, 1.1),
      });
  // Three rows of five, five and four trees. The rows after the first are shifted 18 units to
  // break up the grid.
  for (let i = 0; i < 14; i++)
    drawing += place(tree, { x: 810 + (i % 5) * 42 + (i > 4 ? 18 : 0), y: 566 + Math.floor(i / 5) * 44, scale: 1.05 });
  return drawing;
}

/**
 * The tip is at the origin, so placing the quill at a point puts its nib exactly there.
 */
const quill = group(
  {},
  path('M0 0L-9 -44L14 -88L30 -80L20 -34Z', { fill: INK }),
  path(
    'M10 -70C90 -280 190 -470 330 -640C340 -560 330 -500 300 -440L322 -450C300 -360 250 -270 180 -190L196 -192C140 -130 80 -90 34 -66Z',
    { fill: RED, stroke: INK, strokeWidth: 7, strokeLinejoin: 'round' },
  ),
  line('M14 -76C110 -260 200 -430 326 -630', 6),
  line('M120 -240l52 -10M160 -320l56 -14M206 -400l52 -16M250 -480l44 -20', 4),
);

const ship = group(
  {},
  path('M-74 -8H62L44 30C20 38 -26 38 -52 30Z', { fill: '#FFFDF2', stroke: INK, strokeWidth: 6 }),
  line('M-62 10H52', 5, RED),
  line('M-34 -8V-104M18 -8V-70', 6),
  path('M-70 -24C-52 -46 -52 -72 -66 -94H-12C2 -72 2 -46 -14 -24Z', { fill: '#FFFDF2', stroke: INK, strokeWidth: 6 }),
  path('M-34 -104l-32 -11l32 -11Z', { fill: RED, stroke: INK, strokeWidth: 4 }),
  line('M2 -24C12 -40 12 -54 8 -68', 6),
  [-40, -18, 4, 40].map(x => path(circle(x, -18, 6), { fill: INK }) + line(`M${x} -14v8`, 6)).join(''),
);

function rose(x: number, y: number, r: number): string {
  // One kite-shaped point of the star, with its waist 0.4 radians to either side at a fifth of the
  // radius.
  const ray = (turn: number, long: number, colour: string) => {
    const at = (angle: number, far: number): Point => [x + Math.cos(angle) * far, y + Math.sin(angle) * far];
    return path(polygon([at(turn, long), at(turn + 0.4, r * 0.2), [x, y], at(turn - 0.4, r * 0.2)]), {
      fill: colour,
      stroke: INK,
      strokeWidth: 4,
    });
  };
  // The diagonal points come first and are partly covered by the main ones. The angles are steps
  // of a quarter turn, and since y grows downwards the fourth main point faces up and gets the
  // red.
  return (
    line(circle(x, y, r * 0.7), 4) +
    [0, 1, 2, 3].map(i => ray(0.785 + i * 1.5708, r * 0.68, LAND)).join('') +
    [0, 1, 2, 3].map(i => ray(i * 1.5708, r, i === 3 ? RED : INK)).join('')
  );
}

/**
 * Thirty-two faint lines, 11.25 degrees apart. At 2200 units they are longer than the page
 * diagonal of about 1944, so no line ends in view.
 */
const rhumbs = () =>
  Array.from({ length: 32 }, (_, i) => {
    const turn = (i / 32) * Math.PI * 2 + 0.05;
    return line(`M150 1330L${150 + Math.cos(turn) * 2200} ${1330 + Math.sin(turn) * 2200}`, 2.5, INK, 0.35);
  }).join('');

/**
 * Page positions at rest of the quill tip, the ship and the monster. SHIP must equal the first
 * point of COURSE, because `voyage` measures the ship's offset from it.
 */
const [NIB, SHIP, LAIR] = [
  [248, 776],
  [214, 892],
  [600, 1130],
] as const;
/**
 * Returns the writing done so far together with the place of the last mark, so the nib can follow
 * the ink. The full note has three rows of 36 marks; at `done` 0.5 there are 54, one whole row and
 * half of the second.
 */
function note(done: number) {
  const marks = Array.from({ length: Math.round(108 * done) }, (_, i): Point => {
    const at = i % 36;
    // Marks are 12 units apart and rows 92. The second sine uses `i` rather than `at`, which gives
    // each row its own scrawl.
    return [440 + at * 12, 1010 + Math.floor(i / 36) * 92 + 16 * Math.sin(at * 1.9) + 9 * Math.sin(at * 0.7 + i)];
  });
  const lines = [0, 1, 2].map(row => marks.slice(row * 36, row * 36 + 36)).filter(one => one.length > 2);
  // Before the first mark the pen falls back to NIB, so the writing offset in `reach` is zero.
  return { drawing: lines.map(one => line(smooth(one, { closed: false }), 7)).join(''), pen: marks.at(-1) ?? NIB };
}
const COURSE = parseBrushPath('214 892 1, 206 960 1, 240 1060 1, 226 1150 1, 196 1215 1');

/**
 * Sums all movements of the hand into one offset from its place of rest. The parts are added, so
 * several can run at once.
 */
function reach({
  write = 0,
  draw = 0,
  scribble = 0,
  erase = 0,
  grab = 0,
  wave = 0,
  leave = 0,
  seconds = 0,
}: MovementProgress) {
  // The hand travels to the monster's place in the first 18 percent of `draw` and goes home in the
  // last 14. The stretch between, 0.18 to 0.86, must match the window in the cover function that
  // reveals the monster, or lines would appear away from the nib.
  const far = progressOfMovementStage(draw, 0, 0.18) * (1 - progressOfMovementStage(draw, 0.86, 1));
  const [penX, penY] = penPositionAt(progressOfMovementStage(draw, 0.18, 0.86));
  // The 0.12 to 0.88 window is repeated where the cover draws the note. Change both together to
  // keep ink and nib in step.
  const [noteX, noteY] = note(progressOfMovementStage(write, 0.12, 0.88)).pen;
  const writes = progressOfMovementStage(write, 0.02, 0.12) * (1 - progressOfMovementStage(write, 0.9, 1));
  const rub = arc(erase);
  // Grabbing dips the hand by 60 first and pulls away only from 0.4 on, after the ship has been
  // taken hold of.
  const taken = progressOfMovementStage(grab, 0.4, 1);
  // Leaving and grabbing both push the hand 900 units right. The larger one counts, so together
  // they do not double the distance.
  return {
    x:
      (LAIR[0] + penX - NIB[0]) * far +
      (noteX - NIB[0]) * writes +
      30 * scribble * Math.sin(seconds * 9) +
      rub * (-30 + 70 * Math.sin(seconds * 11)) +
      900 * Math.max(leave, taken ** 1.5),
    y:
      (LAIR[1] + penY - NIB[1]) * far +
      (noteY - NIB[1]) * writes +
      16 * scribble * Math.sin(seconds * 13) +
      rub * 80 +
      60 * progressOfMovementStage(grab, 0, 0.35) -
      160 * taken -
      110 * wave,
    turn: 5 * far + 11 * wave * Math.sin(seconds * 6) - 4 * taken,
  };
}

/**
 * Computes the ship's offset, tilt, size and opacity. It needs the finished offset from `reach`,
 * because a grabbed ship moves with the hand.
 */
function voyage(now: MovementProgress, hand: ReturnType<typeof reach>) {
  const { sail = 0, away = 0, sink = 0, grab = 0, erase = 0, eat = 0, seconds = 0 } = now;
  const [x, y] = pointOnPath(COURSE, sail);
  // The grip closes just around the moment the hand is at its lowest. At `grab` 0.4 the hand is 60
  // units down, and taking 60 off below cancels that, so the ship is picked up without a jump.
  const taken = progressOfMovementStage(grab, 0.38, 0.42);
  // The ship rocks only while something is happening to it, and the strongest cause sets how much.
  const isUnderway = Math.max(arc(sail), arc(away), eat, sink);
  const lost = progressOfMovementStage(eat, 0.62, 0.8);
  // Being eaten narrows it to nothing between 0.62 and 0.8 of `eat`. Erasing fades it in the
  // middle half of the movement, while the hand is rubbing.
  return {
    x: x - SHIP[0] + 1000 * away ** 1.6 + taken * hand.x,
    y:
      y -
      SHIP[1] +
      130 * arc(away * 0.7) +
      190 * progressOfMovementStage(sink, 0.2, 1) +
      taken * (hand.y - 60) -
      40 * lost,
    turn: 7 * isUnderway * Math.sin(seconds * 5) + 38 * progressOfMovementStage(sink, 0, 0.6) + 30 * lost,
    wide: 1 - lost,
    opacity: 1 - progressOfMovementStage(erase, 0.25, 0.75),
  };
}

export const drawMapDrawsBackCover = (_ = 0, now: MovementProgress = {}) => {
  const { draw = 0, live = 0, eat = 0, dive = 0, spin = 0, fire = 0, sink = 0, seconds = 0 } = now;
  const hand = reach(now);
  // Island and thumb go through this helper, and the quill repeats the same pivot and offset. All
  // three must agree or the quill slips out of the hand.
  const held = (drawing: string) => transformAroundPoint(drawing, [900, 500], hand);
  // How much of the monster is drawn. Coming alive or eating needs the whole of it at once, while
  // `draw` reveals it stroke by stroke.
  const isThere = Math.max(progressOfMovementStage(draw, 0.18, 0.86), live > 0 || eat > 0 ? 1 : 0);
  // While being drawn the monster is fully raised. Otherwise it rises with `live`, or twice as
  // fast with `eat`, reaching full height at `eat` 0.3, and `dive` lowers it again.
  const up = (draw > 0 ? 1 : progressOfMovementStage(Math.max(live, eat * 2), 0, 0.6)) * (1 - dive);
  const hunts = progressOfMovementStage(eat, 0.1, 0.6);
  // Smoke and cannonball belong to the ship's group and so follow its movement. A shot repeats
  // about every 0.9 seconds; halfway through, the ball is at (640, 920), since it flies evenly to
  // the right but falls with the square.
  const vessel = transformAroundPoint(
    place(ship, { x: SHIP[0], y: SHIP[1], scale: 1.5 }) +
      (fire > 0.02
        ? drawFlungPieces([330, 880], (seconds * 1.1) % 1, {
            count: 5,
            far: 60,
            up: 60,
            colours: ['#FFFDF2'],
            size: 22,
          }) +
          path(circle(330 + 620 * ((seconds * 1.1) % 1), 880 + 160 * ((seconds * 1.1) % 1) ** 2, 13), { fill: INK })
        : ''),
    SHIP,
    voyage(now, hand),
  );
  // Order decides what covers what. The thumb comes after the quill, so the quill seems to be held
  // between thumb and hand. While sinking, the clip is put around the already moved ship, which
  // keeps the waterline fixed at y 944 as the hull drops below it. The compass makes 900 degrees,
  // two and a half turns, in a full spin.
  return wrapInSvg(
    1000,
    1667,
    path('M0 0H1000V1667H0Z', { fill: radialGradientFill(['#D2E4CC', '#BCD8C2', '#8FB49A'], 420, 700, 1100) }),
    rhumbs(),
    (now.write ?? 0) > 0 && note(progressOfMovementStage(now.write ?? 0, 0.12, 0.88)).drawing,
    markMovablePart(
      'hand finger island coast thumb',
      held(echoes() + path(smooth(coast), { fill: LAND, stroke: INK, strokeWidth: 9 }) + features()),
      {
        does: {
          erase: 'eras rub wip delet cross',
          grab: 'flick throw push grab pick tak catch steal snatch lift',
          write: 'writ scribbl sign',
          wave: 'wav greet say shak',
          draw: 'draw paint sketch add creat invent',
          leave: 'leav away disappear withdraw retreat pull go',
        },
        keeps: { scribble: 'finish mov ink colo' },
      },
    ),
    markMovablePart(
      'line route path trail dot',
      path('M196 1330C150 1240 280 1160 240 1060C220 1010 200 990 206 960', {
        fill: 'none',
        stroke: RED,
        strokeWidth: 9,
        strokeDasharray: '26 20',
        strokeDashoffset: now.march ? -seconds * 70 : undefined,
        strokeLinecap: 'round',
      }),
      { keeps: { march: 'mov grow continu draw run lead go' } },
    ),
    markMovablePart('ship boat sailboat', sink > 0 ? group({ clip: 'M0 0H1000V944H0Z' }, vessel) : vessel, {
      does: {
        fire: 'fire shoot shot cannon',
        sink: 'sink sank drown wreck',
        away: 'away leav escap flee off past',
        sail: 'sail go mov travel follow float driv swim com arriv reach journey head steer',
      },
    }) +
      (sink > 0
        ? [0, 1, 2]
            .map(i =>
              line(
                `M${130 + i * 26} ${940 + i * 16}q16 -18 32 0t32 0t32 0`,
                6,
                INK,
                progressOfMovementStage(sink, 0, 0.3),
              ),
            )
            .join('')
        : ''),
    markMovablePart(
      'monster kraken serpent dragon creature beast octopus snake',
      transformAroundPoint(
        place(
          monster({
            up,
            drawn: isThere,
            alive: Math.max(live, progressOfMovementStage(eat, 0, 0.3)),
            bite: arc(progressOfMovementStage(eat, 0.4, 0.85)),
            seconds,
          }),
          {
            x: LAIR[0],
            y: LAIR[1],
          },
        ),
        [LAIR[0], LAIR[1] + 96],
        { x: -80 * hunts, y: -90 * hunts },
      ),
      {
        does: {
          eat: 'eat attack swallow bit devour sink grab destroy pull drag tak',
          dive: 'div sink vanish disappear away hid',
          live: 'aliv com live wak mov rise ris emerg appear surfac swim roar jump open look',
        },
      },
    ),
    markMovablePart(
      'quill feather pen',
      transformAroundPoint(place(quill, { x: NIB[0], y: NIB[1], turn: 4 }), [900, 500], hand),
      {
        does: { write: 'writ scribbl sign' },
        keeps: { scribble: 'draw mov ink wiggl' },
      },
    ),
    held(
      path(thumb, { fill: 'none', stroke: INK, strokeWidth: 34 }) +
        path(thumb, { fill: LAND, stroke: '#86BDAE', strokeWidth: 26 }) +
        path(thumb, { fill: LAND, stroke: INK, strokeWidth: 9 }) +
        line('M392 574C376 560 380 534 404 524C420 530 424 556 412 572Z', 5) +
        [500, 566, 630].map((x, i) => place(hill, { x, y: 560 - i * 14, scale: 0.8 })).join(''),
    ),
    markMovablePart(
      'compass rose star needle',
      transformAroundPoint(rose(196, 1330, 120), [196, 1330], { turn: 900 * spin ** 0.8 }),
      {
        does: { spin: 'spin turn rotat whirl mov go point' },
      },
    ),
    line('M26 26H974V1641H26Z', 8),
    line('M46 46H954V1621H46Z', 3),
  );
};
