/*
 * Draws a lighthouse built of stacked log books above a stormy sea, with a rowing boat in front.
 * For each storey the movement amounts become a shift and a turn, and index 9, one above the top
 * book, serves the lantern and its beam, so the light stays on the tower however it bends. The
 * cover function then layers sky, beam, rain, tower, waves and boat. Rain comes from a fixed seed
 * and looks the same on each redraw. Seconds at 0 stands for the still picture and switches off
 * the drift of rain, sea and boat.
 */
import { type MovementProgress, markMovablePart } from '../../lib/movableParts';
import { arc, easeWithOvershoot, progressOfMovementStage, transformAroundPoint } from '../../lib/movementEffects';
import { box, brushStrokePath, circle, parsePathPoints, smooth } from '../../lib/path';
import { createDrawingRandom } from '../../lib/random';
import { group, path, place, wrapInSvg } from '../../lib/svg';

const [NIGHT, SEA, BEAM, CREAM, RUST] = ['#10263A', '#0A1826', '#FFD23E', '#F3E6C6', '#C4492A'];
/**
 * Eight bindings for nine storeys, because the gap has no book of its own; log must therefore get
 * an index from 0 to 7.
 */
const BINDINGS = [RUST, '#2F6B73', '#8A2E3A', '#D8A03A', '#3E5A8A', '#7A4A2A', '#2F6B73', RUST];

/**
 * The origin is the middle of the book's underside. The cover is 71 high in a storey of 74, which
 * leaves a thin seam between books. The spine carries one to four strokes by index: book 3 has
 * four, book 4 starts again at one.
 */
function log(i: number, wide: number): string {
  const colour = BINDINGS[i]!;
  const [left, high] = [-wide / 2, 74];
  return group(
    {},
    path(box(left, -high, wide, high - 3, 7), { fill: colour }),
    path(`M${left + wide - 34} ${-high + 9}h34v${high - 21}h-34Z`, { fill: CREAM }),
    path([0, 1, 2, 3].map(k => `M${left + wide - 32} ${-high + 19 + k * 12}h32`).join(''), {
      fill: 'none',
      stroke: '#B8A478',
      strokeWidth: 3,
    }),
    path(
      `M${left + 26} ${-high}h10v${high - 3}h-10ZM${left + 46} ${-high}h4v${high - 3}h-4ZM${left + wide - 74} ${-high}h10v${high - 3}h-10Z`,
      { fill: CREAM, opacity: 0.8 },
    ),
    path(box(-44, -high + 17, 88, high - 37, 4), { fill: CREAM }),
    path(Array.from({ length: (i % 4) + 1 }, (_, k) => `M${-24 + k * 15} ${-high + 26}v${high - 55}`).join(''), {
      fill: 'none',
      stroke: NIGHT,
      strokeWidth: 6,
    }),
  );
}

const lantern = group(
  {},
  path('M-104 0H104V-18H-104Z', { fill: CREAM }),
  path('M-96 -18V-54M-64 -18V-54M-32 -18V-54M32 -18V-54M64 -18V-54M96 -18V-54M-100 -54H100', {
    fill: 'none',
    stroke: CREAM,
    strokeWidth: 6,
  }),
  path('M-58 -18V-132H58V-18Z', { fill: BEAM }),
  path('M-58 -132V-18M-20 -132V-18M20 -132V-18M58 -132V-18', { fill: 'none', stroke: NIGHT, strokeWidth: 6 }),
  path('M-76 -130C-60 -186 -24 -200 0 -204C24 -200 60 -186 76 -130Z', { fill: RUST }),
  path(circle(0, -212, 11), { fill: CREAM }),
);

/**
 * Baseline of the lowest book, index of the empty storey and height of one storey. The gap
 * therefore stands on 1046 - 5 * 74 = 676.
 */
const [FOOT, GAP, STEP] = [1046, 5, 74];
/**
 * The tower's axis and the height at which the beam pivots, which falls inside the lantern glass.
 */
const [X, LAMP] = [560, 306];

function storey(i: number, { slide = 0, topple = 0, sway = 0, fill = 0, seconds = 0 }: MovementProgress) {
  // The power makes the tower bend like a rod: at full sway the lowest book moves by up to 7 and
  // the lantern by about 176. The phase lag per storey sends the bend upwards as a wave. Pulling
  // out a book adds a short wobble near the end of the slide.
  const lean =
    (i + 1) ** 1.4 * (sway * 7 * Math.sin(seconds * 5 - i * 0.25) + 5 * arc(progressOfMovementStage(slide, 0.55, 1)));
  // The collapse starts at the top: the lantern goes at 0.24, the lowest book not before 0.51.
  const fallen = progressOfMovementStage(topple, 0.24 + (9 - i) * 0.03, 0.75 + (9 - i) * 0.03);
  const out = i === 3 ? slide : 0;
  // Storeys above the pulled book drop by one STEP to close its place. They wait until 0.5, when
  // the book has finished its first move of 430 to the left, so they don't fall through it.
  const sunk = i > 3 ? STEP * easeWithOvershoot(progressOfMovementStage(slide, 0.5, 0.72)) : 0;
  // Sideways travel is linear in fallen while the drop is squared, which gives falling books a
  // thrown curve. The pulled book likewise goes 520 left in all and then speeds up downwards. The
  // book for the gap comes in from 620 to the right and reaches 0 at fill 0.75.
  return {
    x:
      lean +
      (i + 1) ** 1.5 * 5 * progressOfMovementStage(topple, 0, 0.4) +
      fallen * (150 + i * 46) -
      430 * progressOfMovementStage(out, 0.08, 0.5) -
      90 * progressOfMovementStage(out, 0.5, 0.9) +
      (i === GAP && fill > 0 ? 620 * (1 - progressOfMovementStage(fill, 0.1, 0.75)) : 0),
    y: sunk + fallen ** 2 * (300 + i * STEP) + 900 * progressOfMovementStage(out, 0.42, 1) ** 2,
    turn: lean * 0.07 + fallen * (50 + i * 9) - 120 * progressOfMovementStage(out, 0.4, 1),
  };
}

function boat({ row = 0, wild = 0, greet = 0, sink = 0, seconds = 0 }: MovementProgress) {
  // The oars rest at both ends of the trip and move only while row is between 0 and 1.
  const stroke = row > 0 && row < 1 ? Math.sin(seconds * 5) : 0;
  const rough = 5 + 14 * Math.max(wild, arc(row));
  // Rowing carries the boat right and up and shrinks it to three quarters, which reads as
  // distance. Greeting holds back most of the sinking: at sink 1 and greet 1 the drop is 72.8
  // instead of 260, so the waving figure stays higher.
  return transformAroundPoint(
    place(
      path('M-90 -14C-40 0 50 0 96 -20C84 26 -70 28 -90 -14Z', { fill: RUST }) +
        transformAroundPoint(
          path('M-22 -8C-26 -50 -14 -62 2 -62C20 -62 28 -46 24 -8Z', { fill: CREAM }) +
            path(circle(2, -78, 17), { fill: CREAM }) +
            (greet > 0.02
              ? path(`M14 -52L${40 + 20 * Math.sin(seconds * 9)} ${-70 - 50 * greet}`, {
                  stroke: CREAM,
                  strokeWidth: 9,
                  strokeLinecap: 'round',
                })
              : ''),
          [2, -10],
          { turn: -16 * stroke },
        ) +
        path(`M10 -40L${-70 + 40 * stroke} ${22 - 26 * Math.max(0, -stroke)}M14 -40L${90 + 40 * stroke} 14`, {
          stroke: CREAM,
          strokeWidth: 7,
          strokeLinecap: 'round',
        }),
      { x: 210, y: 1240, scale: 1.1 },
    ),
    [210, 1250],
    {
      x: 130 * row - 26 * arc(row) * Math.sin(seconds * 5),
      y: seconds ? rough * Math.sin(seconds * 2.6) - 34 * row + 260 * sink * (1 - 0.72 * greet) : 0,
      turn: (seconds ? rough * Math.sin(seconds * 2.1) : 0) + 60 * sink,
      wide: 1 - 0.25 * row,
    },
  );
}

export const drawNinthLogCover = (_ = 0, now: MovementProgress = {}) => {
  const { sweep = 0, shine = 0, dim = 0, flash = 0, wild = 0, strike = 0, fill = 0, seconds = 0 } = now;
  const random = createDrawingRandom(19);
  // The three draws per streak must keep their order, since the seeded sequence would otherwise
  // give different rain. Each streak tapers to nothing at both ends and leans left by 0.34 of its
  // length.
  const rain = Array.from({ length: 90 }, () => {
    const [x, y, long] = [random.between(-40, 1060), random.between(-60, 1500), random.between(40, 130)];
    return brushStrokePath([
      [x, y, 0],
      [x - long * 0.2, y + long * 0.6, 3.6],
      [x - long * 0.34, y + long, 0],
    ]);
  });
  const books = Array.from({ length: 9 }, (_, i) => {
    const [wide, y] = [430 - i * 25, FOOT - i * STEP];
    // The default part is worked out per call for this storey, and the pivot is the storey's
    // middle, so a book turns about itself and not about the tower's foot.
    const moved = (drawing: string, part = storey(i, now)) => transformAroundPoint(drawing, [X, y - STEP / 2], part);
    // The dashed outline gets fill 0, so it holds its place in the tower while the arriving book
    // slides towards it. That book uses index 3, the same binding as the one that slides out.
    if (i === GAP)
      return (
        moved(
          place(
            path(`M${-wide / 2 + 8} -71H${wide / 2 - 8}V-6H${-wide / 2 + 8}Z`, { fill: SEA }) +
              path(`M${-wide / 2 + 8} -71H${wide / 2 - 8}V-6H${-wide / 2 + 8}Z`, {
                fill: 'none',
                stroke: BEAM,
                strokeWidth: 6,
                strokeDasharray: '18 13',
              }),
            { x: X, y },
          ),
          storey(i, { ...now, fill: 0 }),
        ) + (fill > 0 ? moved(place(log(3, wide), { x: X, y })) : '')
      );
    // Books above the gap move down one index, so storey 8 uses binding 7. The small x offsets
    // make the pile look stacked by hand.
    return moved(place(log(i > GAP ? i - 1 : i, wide), { x: X + [0, 8, -6, 5, -4, 0, 3, -6, 2][i]!, y }));
  });
  // Crests repeat every 200 units and the drift wraps at 200, so the jump back can't be seen. The
  // outline reaches x 1500, which still covers the page at the largest shift.
  const surf = (y: number, colour: string, lift: number, speed: number) =>
    place(
      path(
        `${smooth(
          Array.from({ length: 17 }, (_, i) => [i * 100 - 100, y + (i % 2 ? lift : -lift) * (1 + 2.4 * wild)]),
          { closed: false },
        )}V1700H-100Z`,
        { fill: colour },
      ),
      { x: -((seconds * speed) % 200), y: seconds ? 12 * wild * Math.sin(seconds * 2 + speed) : 0 },
    );
  const top = storey(9, now);
  // The factors multiply, so any one at 0 puts the lamp out. A full flash dims it to 0.05 at its
  // lowest, and a collapse kills it between 0.5 and 0.7.
  const lit =
    (1 - dim) *
    (1 - 0.95 * flash * Math.sin(seconds * 3.4) ** 2) *
    (1 - progressOfMovementStage(now.topple ?? 0, 0.5, 0.7));
  // Both remainders wrap after the same time (510 / 476 = 1500 / 1400), and the path has the
  // streaks' own slant of 0.34. A second copy placed at +510, -1500 arrives exactly where the
  // first began, so the rain has no seam.
  const [fallX, fallY] = [-((seconds * 476) % 510), (seconds * 1400) % 1500];
  // The beam's width follows a cosine through two full turns per sweep and goes negative, which
  // swaps its long and short sides as if it came round. The boat lies between the second and third
  // wave bands, so the nearer ones cover it as it sinks. The lightning bolt shows only in the
  // positive half of its sine, while the sky glow pulses in both.
  return wrapInSvg(
    1000,
    1667,
    path('M0 0H1000V1667H0Z', { fill: NIGHT }),
    path('M0 0H1000V330C700 420 300 300 0 410Z', { fill: '#16334C' }),
    strike > 0 &&
      path('M0 0H1000V1667H0Z', { fill: '#BFE0F2', opacity: 0.5 * strike * Math.abs(Math.sin(seconds * 13)) }) +
        path('M770 -20L650 190L730 200L590 420L840 160L750 150L850 -20Z', {
          fill: '#FFFFFF',
          opacity: Math.sin(seconds * 13) > 0 ? strike : 0,
        }),
    markMovablePart(
      `light beam ray @${X},${LAMP}`,
      transformAroundPoint(
        path('M560 306L-1300 -342V1068Z', { fill: BEAM }) +
          path('M560 306L2060 78V558Z', { fill: BEAM, opacity: 0.55 }),
        [X, LAMP],
        { ...top, wide: Math.cos(sweep * 4 * Math.PI), tall: 1 + 0.5 * shine, opacity: lit },
      ),
      {
        does: {
          flash: 'flash blink flicker on',
          dim: 'out off dark dim extinguish die',
          sweep: 'spin spun rotat sweep turn circl mov swing search go pass slid wander',
          shine: 'bright shin glow grow',
        },
      },
    ),
    markMovablePart(
      'rain storm weather',
      seconds
        ? place(path(rain.join(''), { fill: '#7FA6B8', opacity: 0.5 + 0.4 * wild }), { x: fallX, y: fallY }) +
            place(path(rain.join(''), { fill: '#7FA6B8', opacity: 0.5 + 0.4 * wild }), {
              x: fallX + 510,
              y: fallY - 1500,
            })
        : path(rain.join(''), { fill: '#7FA6B8', opacity: 0.5 }),
      { does: { wild: 'rag grow com worse strong fall pour rain blow whip start' } },
    ),
    path(
      smooth(
        parsePathPoints('210 1180, 300 1080, 420 1036, 560 1030, 720 1040, 830 1090, 930 1190, 900 1300, 240 1300'),
      ),
      {
        fill: '#05101A',
      },
    ),
    markMovablePart(
      'lighthouse tower hero stack pile building thing',
      books.join('') +
        transformAroundPoint(
          place(lantern, { x: X, y: FOOT - 9 * STEP + 2, scale: 0.94 }) +
            (lit < 1 ? path('M505 252H615V362H505Z', { fill: NIGHT, opacity: 0.75 * (1 - lit) }) : ''),
          [X, LAMP],
          top,
        ),
      {
        does: {
          topple: 'collaps fall fell crumbl tumbl topple crash break destroy',
          flash: 'flash blink flicker on',
          dim: 'out off dark',
          sweep: 'spin spun rotat turn sweep search',
          shine: 'shin glow light bright',
        },
        keeps: { sway: 'wobbl sway shak rock totter trembl lean mov danc' },
      },
    ),
    markMovablePart('book log logbook volume', '', {
      does: {
        fill: 'return back com insert put fit appear miss in complet',
        topple: 'collaps tumbl crumbl crash',
        slide: 'slid slip pull fall fell drop out fly push disappear vanish leav tak mov',
      },
      keeps: { sway: 'wobbl sway shak rock trembl' },
    }),
    markMovablePart('gap hole space', '', { does: { fill: 'fill clos' } }),
    markMovablePart('lightning thunder bolt thunderbolt', '', {
      keeps: { strike: 'strik flash hit light com rumbl crack' },
    }),
    surf(1180, '#1D4A5E', 13, 60),
    surf(1250, '#153A4E', 17, 40),
    markMovablePart('boat ship rower rowing person man woman sailor someone somebody dinghy rowboat', boat(now), {
      does: {
        sink: 'sink sank drown capsiz overturn',
        row: 'row fight struggl com paddl go mov reach arriv land sail head approach travel get battl near try',
        greet: 'wav shout call signal cry help',
      },
    }),
    markMovablePart('wave sea water ocean', '', {
      does: {
        sink: 'swallow sink drown tak overturn capsiz',
        wild: 'crash ris rag grow roll hit mov high big splash get break beat',
      },
    }),
    surf(1340, '#0F2C3E', 15, 100),
    surf(1460, SEA, 13, 140),
  );
};
