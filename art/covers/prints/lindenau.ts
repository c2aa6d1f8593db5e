/*
 * Draws a portrait SVG cover: a large clock with a slice cut out around one o'clock, a boy sitting
 * on its rim, and a town in front of it. No state is kept between calls. Each call turns the
 * progress values in `now` into offsets, turns and opacities, and the picture is rebuilt from
 * them. Everything on the dial is placed through one hour-based coordinate helper, so the hole,
 * light, numerals and boy stay aligned. The finished groups go to `markMovablePart` with word
 * stems for the movements they react to, and their order in the final call decides what covers
 * what.
 */
import { type MovementProgress, markMovablePart } from '../../lib/movableParts';
import { arc, progressOfMovementStage, transformAroundPoint, warpPaths } from '../../lib/movementEffects';
import { box, circle, polygon } from '../../lib/path';
import { gradientFillBetween, group, path, place, radialGradientFill, stop, wrapInSvg } from '../../lib/svg';
import { drawTown } from './lindenau-town';

/**
 * Centre and radius of the dial in page units. Distances on the clock are fractions of R: the
 * brass rim reaches 1.1 and the numerals sit at 0.78.
 */
const [X, Y, R] = [488, 596, 366];
const [NIGHT, BRASS, IVORY, GOLD] = ['#0B1B22', '#B9843A', '#EFE3C8', '#FFC24A'];

/**
 * Turns a clock position into page coordinates, with `hour` from 0 to 12 and `far` as a fraction
 * of R. Six hours are half a turn, and the cosine is subtracted because y grows downwards. Hour 3
 * at distance 1 gives (854, 596), and hour 12 gives (488, 230).
 */
const at = (hour: number, far: number): [number, number] => [
  X + Math.sin((hour / 6) * Math.PI) * far * R,
  Y - Math.cos((hour / 6) * Math.PI) * far * R,
];

/**
 * Each letter holds its advance width and an outline centred on the origin. Only I, V and X exist,
 * and `numeral` throws on any other letter because the `!` checks nothing at run time.
 */
const strokes: Record<string, [number, string]> = {
  I: [26, 'M-7 -50H7V50H-7Z'],
  V: [62, 'M-34 -50H-14L6 34L22 -50H32L10 50H-8Z'],
  X: [62, 'M-34 -50H-14L34 50H14ZM22 -50H32L-22 50H-32Z'],
};
function numeral(text: string, hour: number): string {
  const wide = [...text].reduce((sum, letter) => sum + strokes[letter]![0], 0);
  let x = -wide / 2;
  const letters = [...text].map(letter => {
    const [own, d] = strokes[letter]!;
    x += own;
    return place(path(d, { fill: NIGHT }), { x: x - own / 2 });
  });
  const [px, py] = at(hour, 0.78);
  // Thirty degrees an hour keeps the foot of each numeral towards the centre, so VI stands upside
  // down.
  return place(letters.join(''), { x: px, y: py, scale: 0.86, turn: hour * 30 });
}

/**
 * Outlines a wedge between two hours. The outer edge is 13 points joined by short straight lines,
 * close enough together to look round. With `near` at 0 both inner points fall on the centre and
 * the shape is a pie slice; otherwise the inner edge is a straight chord.
 */
const slice = (from: number, to: number, far: number, near = 0) =>
  polygon([
    at(from, near),
    ...Array.from({ length: 13 }, (_, i) => at(from + ((to - from) * i) / 12, far)),
    at(to, near),
  ]);

/**
 * The missing slice spans 1.1 hours, or 33 degrees, centred on one o'clock. The hole, its walls,
 * the light, the skipped ticks, the mended piece and the boy's seat all depend on these two
 * values.
 */
const [FROM, TO] = [0.45, 1.55];

const SCARF = '#2FA86A';
const boy = ({ wave = 0, kick = 0, blow = 0, sleep = 0, seconds = 0 }: MovementProgress) => {
  const swing = (kick * Math.sin(seconds * 5) * 34 * Math.PI) / 180;
  // Rotates the lower leg about the knee at (62, 8). Points above y 12 stay put, so the thigh
  // holds still while the shin swings up to 34 degrees either way.
  const shin = (x: number, y: number): [number, number] =>
    y < 12 || !swing
      ? [x, y]
      : [
          62 + (x - 62) * Math.cos(swing) - (y - 8) * Math.sin(swing),
          8 + (x - 62) * Math.sin(swing) + (y - 8) * Math.cos(swing),
        ];
  // Waving also stirs the scarf, at up to 0.6 strength. Taking the larger value stops the two
  // movements from adding up.
  const wind = Math.max(blow, wave * 0.6);
  // Only points left of x -40 move, so the scarf stays attached at the neck. The `x / 20` phase
  // makes the two loose corners flutter slightly out of step.
  const tail = (x: number, y: number): [number, number] =>
    x > -40 ? [x, y] : [x - wind * 34, y - wind * (18 + 22 * Math.sin(seconds * 9 + x / 20))];
  const hand = [-40 + 22 * Math.sin(seconds * 11), -176 + 8 * Math.cos(seconds * 11)] as const;
  // The parts are in paint order, with the scarf last so that it covers the join of head and body.
  // The arm is skipped at tiny `wave` values because its points would then collapse together and
  // the round caps would leave a dot.
  return group(
    {},
    path('M-22 0C-34 -40 -34 -84 -4 -92C24 -92 34 -46 28 0Z', { fill: NIGHT }),
    warpPaths(
      path('M10 -14C50 -22 66 -10 70 10L74 74L54 74L48 18L8 14Z', { fill: NIGHT }) +
        path('M54 74L92 74L92 66Q76 58 70 58Z', { fill: NIGHT }),
      shin,
    ),
    wave > 0.02 &&
      path(
        `M-14 -74L${-14 - 34 * wave} ${-74 - 26 * wave}L${-14 + (hand[0] + 14) * wave} ${-74 + (hand[1] + 74) * wave}`,
        {
          fill: 'none',
          stroke: NIGHT,
          strokeWidth: 17,
          strokeLinecap: 'round',
          strokeLinejoin: 'round',
        },
      ),
    transformAroundPoint(
      path(circle(4, -118, 29), { fill: NIGHT }) +
        path('M-24 -122C-34 -156 -4 -164 10 -156C30 -158 40 -138 34 -124C16 -140 -8 -138 -24 -122Z', {
          fill: '#E8B04A',
        }),
      [4, -92],
      { turn: 34 * sleep + (sleep ? 3 * Math.sin(seconds * 2) : 0) },
    ),
    path('M-26 -96Q4 -80 30 -94L32 -80Q4 -64 -28 -80Z', { fill: SCARF }) +
      warpPaths(path('M-24 -86L-74 -60L-80 -78L-30 -98Z', { fill: SCARF }), tail),
  );
};

/**
 * Gives the boy's position and tilt for a slide of progress `far`. He first follows the rim from
 * hour 1.55 to 3.25, then drops to (820, 1216). The fall moves evenly in x but with the square of
 * `down` in y, which bends it into a curve. His tilt ends at 8 + 50 - 58 = 0, so he lands upright.
 */
function slid(far: number): { x: number; y: number; turn: number } {
  const [x, y] = at(TO, 0.99);
  if (!far) return { x: x - 26, y: y - 10, turn: 8 };
  const [along, fall] = [progressOfMovementStage(far, 0, 0.6) ** 1.5, Math.max(0, (far - 0.6) / 0.34)];
  // The distance grows from 0.99 to 1.15 R in the first fifth of `along`, lifting him clear of the
  // brass rim at 1.1 before he goes far round it.
  const [rx, ry] = at(TO + 1.7 * along, 0.99 + 0.16 * Math.min(1, along * 5));
  const down = Math.min(1, fall);
  return {
    x: rx - 26 + (820 - rx + 26) * down,
    y: ry - 10 + (1226 - ry) * down ** 2,
    turn: 8 + along * 50 - 58 * down,
  };
}

const seated = (now: MovementProgress) => {
  const { slide = 0, land = 0, enter = 0, fall = 0 } = now;
  // A falling clock throws the boy off as well, so the furthest of the three movements decides
  // where he is.
  const far = Math.max(slide, land, progressOfMovementStage(fall, 0.1, 0.9));
  const { x, y, turn } = slid(far);
  // He flattens around touchdown, which `slid` reaches at 0.94. After a finished slide `land` can
  // no longer move him, so it shows as a second, smaller squash.
  const squash = arc((far - 0.92) / 0.08) * 0.2 + (slide === 1 ? arc(land * 2) * 0.16 : 0);
  const [hx, hy] = at(1, 0.55);
  const own = place(boy(now), { x, y, scale: 1.02, flip: true, turn });
  // Entering carries him to the middle of the slice with a hop, shrinks him to 0.3 of his size and
  // fades him out over the last quarter.
  return transformAroundPoint(own, [x, y], {
    tall: (1 - squash) * (1 - 0.7 * enter),
    wide: (1 + squash) * (1 - 0.7 * enter),
    x: (hx - x) * enter,
    y: (hy - y) * enter - 110 * arc(enter * 1.4),
    opacity: 1 - progressOfMovementStage(enter, 0.75, 1),
  });
};

const hands = ({ back = 0, run = 0, tick = 0 }: MovementProgress) => {
  const hand = (hour: number, long: number, wide: number) =>
    place(
      path(
        `M${-wide} 60L${-wide * 0.6} ${-long * 0.7}L${-wide * 1.9} ${-long * 0.76}L0 ${-long}L${wide * 1.9} ${-long * 0.76}L${wide * 0.6} ${-long * 0.7}L${wide} 60Z`,
        { fill: NIGHT },
      ),
      { x: X, y: Y, turn: hour * 30 },
    );
  // One full `tick` is nine steps of a minute. Each step rests for 60 percent of its time and
  // moves during the remainder, which gives the jerk of a real clock.
  const step = tick * 9;
  // Measured in hours. The minute hand turns twelve times as far as the hour hand, so `run` at 1
  // gives four full turns against 120 degrees, and `back` subtracts the same amount.
  const gone = (run - back) * 4 + (Math.floor(step) + progressOfMovementStage(step % 1, 0.6, 1)) / 60;
  return (
    hand(8.1 + gone, 220, 13) +
    hand(10.2 + gone * 12, 330, 9) +
    path(circle(X, Y, 28), { fill: BRASS, stroke: NIGHT, strokeWidth: 8 })
  );
};

/**
 * Shared by the clock and the mended piece. Its gradient uses page coordinates, so the shading
 * meets without a seam once the piece is home.
 */
const dial = path(circle(X, Y, R), {
  fill: radialGradientFill(['#FFFAEA', IVORY, '#CDB88E'], X + 90, Y - 160, R * 1.5),
});

const mended = (whole: number) => {
  if (!whole) return '';
  // The piece starts out at 1.6 R along the one o'clock line and is home when `whole` reaches 0.8.
  // It is fully opaque from 0.2 on.
  const far = 1 - progressOfMovementStage(whole, 0, 0.8);
  const [x, y] = at(1, 1.6);
  const piece = group(
    { clip: slice(FROM, TO, 1.1) },
    path(circle(X, Y, R * 1.1), { fill: BRASS }),
    path(circle(X, Y, R * 1.03), { fill: '#4A2E14' }),
    dial,
    path(circle(X, Y, R * 0.6), { fill: 'none', stroke: NIGHT, strokeWidth: 4 }),
    numeral('I', 1),
  );
  return transformAroundPoint(piece, [X, Y], { x: (x - X) * far, y: (y - Y) * far, opacity: Math.min(1, whole * 5) });
};

/**
 * Five drips whose tops follow a sine, lowest in the middle, to echo the bottom of the rim. At
 * full melt the longest is 60 + 330 = 390 units.
 */
const melted = (melt: number) =>
  melt > 0
    ? [0.3, 1, 0.5, 0.8, 0.35]
        .map((long, i) =>
          path(
            box(X - 270 + i * 118, Y + R * (0.78 + 0.2 * Math.sin((i / 4) * Math.PI)), 46, 60 + 330 * long * melt, 23),
            { fill: BRASS },
          ),
        )
        .join('')
    : '';

export const drawLindenauCover = (_time = 0, now: MovementProgress = {}) => {
  const { ring = 0, fall = 0, shine = 0, whole = 0, melt = 0, seconds = 0 } = now;
  const light = gradientFillBetween(
    [stop(0, '#FFF3C4', 0.95), stop(0.4, GOLD, 0.6), stop(1, GOLD, 0)],
    ...at(1, 0.4),
    ...at(1, 2),
  );
  // One mark for each minute, a fifth of an hour apart. The five from 0.6 to 1.4 fall in the
  // missing slice and are left out.
  const ticks = Array.from({ length: 60 }, (_, i) => i / 5)
    .filter(hour => hour < FROM || hour > TO)
    .map(hour =>
      path(polygon([at(hour - 0.02, 0.96), at(hour + 0.02, 0.96), at(hour + 0.02, 0.915), at(hour - 0.02, 0.915)]), {
        fill: NIGHT,
      }),
    )
    .join('');
  const numerals = ['', '', 'II', 'III', 'IV', 'V', 'VI', 'VII', 'VIII', 'IX', 'X', 'XI', 'XII'];
  const hole = slice(FROM, TO, 1.1);
  // Listed from back to front. The filter matters because `shine &&` yields the number 0 at rest,
  // which `join` would otherwise print into the SVG.
  const clock = [
    path(circle(X + 16, Y + 40, R * 1.12), { fill: '#2A1238', blur: 22, opacity: 0.5 }),
    path(circle(X, Y, R * 1.1), {
      fill: gradientFillBetween(['#F2C878', BRASS, '#5E3A18'], X - R, Y - R, X + R, Y + R),
    }),
    path(circle(X, Y, R * 1.03), { fill: '#4A2E14' }),
    dial,
    path(circle(X, Y, R * 0.6), { fill: 'none', stroke: NIGHT, strokeWidth: 4 }),
    ticks,
    numerals.map((text, hour) => text && numeral(text, hour)).join(''),
    path(hole, { fill: radialGradientFill(['#FFFBE6', '#FFD970', '#F29A1E', '#A8480E'], ...at(1, 0.86), R * 0.9) }),
    path(polygon([at(FROM, 0), at(FROM, 1.1), at(FROM + 0.16, 1.1)]), { fill: '#7A4212' }),
    path(polygon([at(TO, 0), at(TO, 1.1), at(TO - 0.1, 1.1)]), { fill: '#FFE9A8' }),
    path(slice(FROM - 0.08, TO + 0.08, 2.3, 0.95), { fill: light, blur: 10, opacity: whole ? 1 - whole : undefined }),
    shine &&
      path(slice(FROM - 0.3 * shine, TO + 0.3 * shine, 2.6, 0), { fill: light, blur: 22, opacity: shine }) +
        path(hole, { fill: '#FFFDF0', opacity: 0.7 * shine }),
    mended(whole),
    hands(now),
  ]
    .filter(Boolean)
    .join('');
  const waves = [0, 1, 2]
    .map(i => {
      // Three rings a third of a cycle apart, each growing from 1.15 to 1.85 R. `arc` fades them
      // at both ends so that the jump back to the start is hidden.
      const part = (seconds * 0.9 + i / 3) % 1;
      return path(circle(X, Y, R * (1.15 + part * 0.7)), {
        fill: 'none',
        stroke: GOLD,
        strokeWidth: 14,
        opacity: ring * arc(part) * 0.8,
      });
    })
    .join('');
  // The clock is painted before the town, so it falls behind the houses. Its pivot is the top of
  // the dial, which makes melting stretch it downwards. The drop starts at `fall` 0.15 and grows
  // with the square: at 0.575 it is 1500 * 0.25 = 375 units.
  return wrapInSvg(
    1000,
    1667,
    path('M0 0H1000V1667H0Z', { fill: gradientFillBetween(['#5A3A8A', '#B0507A', '#E8885A'], 0, 0, 0, 1400) }),
    markMovablePart(
      'clock hand dial watch time hour hole slice piece',
      (ring ? waves : '') +
        transformAroundPoint(clock + melted(melt), [X, Y - R], {
          tall: 1 + 0.42 * melt,
          wide: 1 - 0.07 * melt,
          turn: 4 * ring * Math.sin(seconds * 30) + 40 * progressOfMovementStage(fall, 0.1, 1),
          y: 1500 * Math.max(0, (fall - 0.15) / 0.85) ** 2,
        }),
      {
        does: {
          back: 'backward reverse rewind revers anti counter',
          fall: 'fall drop crash',
          melt: 'melt drip liquid',
          whole: 'return clos heal complet fix mend repair fill',
          shine: 'shin glow bright light open',
          tick: 'tick',
          run: 'spin turn mov run go goes fast forward rac rotat whirl speed',
        },
        keeps: { ring: 'ring strik chim shak bong toll vibrat wobbl' },
      },
    ),
    markMovablePart('house town roof window light building lamp village city', drawTown(now), {
      does: { dark: 'out off dark sleep', lit: 'on lit light switch turn go goes com glow shin wak' },
      keeps: { dance: 'danc sway wobbl shak bounc jump mov trembl' },
    }),
    markMovablePart('boy child kid apprentice man scarf figure person hero', seated(now), {
      does: {
        sleep: 'sleep doz nod tir',
        enter: 'enter hid into insid crawl vanish disappear',
        slide: 'slid slip fall jump hop leap drop glid climb fly flies',
        land: 'land',
      },
      keeps: {
        kick: 'swing kick dangl leg',
        wave: 'wav greet hello',
        blow: 'blow flutter flap',
      },
    }),
  );
};
