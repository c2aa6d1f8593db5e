/*
 * Draws a pair of bare feet with a toe tag as a snowy hill, with a small train crossing the rise.
 * drawSnowLineCover reads the movement values in now, poses the feet, tag and train from them, and
 * stacks the layers into one SVG. The train's place comes from onRails, which turns a horizontal
 * position into a height and tilt on the slope. Sustained movement such as wiggle or swing scales
 * a sine of seconds, while crash, drop and drive are read as progress through an action. With no
 * movement values the result is the still picture.
 */
import { type MovementProgress, markMovablePart } from '../../lib/movableParts';
import { arc, busy, drawFlungPieces, progressOfMovementStage, transformAroundPoint } from '../../lib/movementEffects';
import { box, brushStrokePath, circle, parseBrushPath, parsePathPoints, smooth } from '../../lib/path';
import { group, path, place, wrapInSvg } from '../../lib/svg';

/**
 * Names pair with colours by position, so adding or moving an entry in one list must be matched in
 * the other.
 */
export const [NIGHT, SNOW, SHADE, SKIN, PINK, LINE, RED, GOLD, DARK] = [
  '#17345E',
  '#F8FBFF',
  '#C4D6EE',
  '#A9BCDC',
  '#C6CFE8',
  '#5E7CA8',
  '#C8202E',
  '#FFD25A',
  '#0C1C36',
];

export const coachDrawing = group(
  {},
  path(box(-74, -66, 148, 54, 8), { fill: RED }),
  path(box(-78, -76, 156, 14, 6), { fill: SNOW }),
  path([-60, -22, 16].map(x => box(x, -56, 30, 26, 4)).join(''), { fill: GOLD }),
  path([-45, -7, 31].map(x => `${circle(x, -42, 6)}M${x - 9} -30C${x - 9} -40 ${x + 9} -40 ${x + 9} -30Z`).join(''), {
    fill: DARK,
  }),
  path(`${circle(-46, -8, 10)}${circle(46, -8, 10)}`, { fill: DARK }),
);

/**
 * Like the coach, the engine stands with its wheels near y 0, so placing it at a rail point sets
 * it on the track. It faces left, the direction in which train moves it.
 */
export const engineDrawing = group(
  {},
  path(box(-66, -58, 130, 46, 16), { fill: DARK }),
  path('M20 -92H74V-12H20ZM-46 -60L-52 -96H-22L-28 -60Z', { fill: DARK }),
  path(box(34, -80, 26, 26, 4), { fill: GOLD }),
  path(box(14, -102, 66, 14, 6), { fill: SNOW }),
  path(`${circle(-40, -6, 15)}${circle(0, -6, 15)}${circle(44, -6, 15)}`, { fill: RED }),
);

/**
 * The top edge of this sheet is the slope that RAILS follows. Change one without the other and the
 * train floats above the snow or sinks into it.
 */
const SHEET = smooth(
  parsePathPoints(
    '-60 620 .3, 90 560, 230 440, 360 384, 500 372, 640 384, 770 440, 910 560, 1060 620 .3, 1060 1700 0, -60 1700 0',
  ),
);

/**
 * The origin is at the heel, which lets the callers tilt and lift a foot from its base. wiggle is
 * asked once per toe: toe 0 turns by half the value, and toes 1 to 4 shift by the full value
 * vertically and 0.3 of it sideways. A value of 40 therefore turns the big toe 20 degrees and
 * moves the others 40 up or down and 12 across.
 */
const foot = (twitch: number, wiggle: (toe: number) => number = () => 0) =>
  group(
    {},
    path(
      smooth(
        parsePathPoints(
          '0 16, -74 -10, -92 -96, -70 -190, -92 -290, -106 -380, -40 -424, 60 -420, 108 -360, 100 -250, 72 -150, 74 -40',
        ),
      ),
      {
        fill: SKIN,
      },
    ),
    place(path(circle(0, -46, 46, 56), { fill: SKIN }) + path(circle(0, -52, 27, 34), { fill: PINK }), {
      x: 70,
      y: -400,
      turn: twitch + wiggle(0) * 0.5,
    }),
    [
      [-2, -462, 29],
      [-50, -444, 26],
      [-88, -412, 24],
      [-116, -372, 21],
    ]
      .map(([x, y, r], i) => path(circle(x! + wiggle(i + 1) * 0.3, y! + wiggle(i + 1), r!, r! * 1.2), { fill: SKIN }))
      .join(''),
    path(circle(-8, -46, 54, 46), { fill: PINK }) +
      path(smooth(parsePathPoints('-84 -340, -20 -384, 70 -374, 84 -320, 40 -276, -50 -282')), { fill: PINK }),
    path('M84 -260C56 -220 44 -170 56 -120', { fill: 'none', stroke: LINE, strokeWidth: 7, strokeLinecap: 'round' }),
  );

const label = group(
  {},
  path('M-158 -2C-130 20 -84 20 -54 -4M-62 6L22 66', { fill: 'none', stroke: DARK, strokeWidth: 8 }),
  place(
    path('M-56 0L-30 -34H30L56 0V150H-56Z', { fill: GOLD }) +
      path(circle(0, -10, 10), { fill: NIGHT }) +
      path('M-26 34H28L-6 120', {
        fill: 'none',
        stroke: RED,
        strokeWidth: 18,
        strokeLinecap: 'round',
        strokeLinejoin: 'round',
      }),
    { x: 26, y: 92, turn: -7 },
  ),
);

/**
 * The feet mirror each other about x 500, the middle of the 1000 wide canvas. These points also
 * serve as the pivots for stepping.
 */
const FEET = [
  { x: 370, y: 1076, turn: -9, scale: 1.14 },
  { x: 630, y: 1076, turn: 9, scale: 1.14, flip: true },
];
const labelled = (twitch: number) => place(label, { x: 476 + twitch, y: 566, turn: 4 + twitch * 1.4 });

/**
 * Only the left foot takes the twitch, and the tag gets the same value so that it moves with its
 * toe.
 */
export const drawFeetWithToeTag = (twitch = 0) =>
  place(foot(twitch), FEET[0]) + place(foot(0), FEET[1]) + labelled(twitch);

export const firDrawing = path('M0 -120L34 -60H18L46 -14H8V0H-8V-14H-46L-18 -60H-34Z', { fill: '#2C5478' });

/**
 * The quill points left, so the feather enters from x 1100, beyond the right edge, with its point
 * towards the soles.
 */
const feather =
  path('M0 0C40 -60 160 -110 300 -90C260 -20 130 40 0 0Z', { fill: '#F2B0C4' }) +
  path('M-40 10C60 -20 160 -60 290 -88M100 -30L110 -84M170 -56L190 -98M120 -36L170 -6M190 -62L230 -42', {
    fill: 'none',
    stroke: '#C8587E',
    strokeWidth: 7,
    strokeLinecap: 'round',
  });

const RAILS = [
  [-500, 760, -8],
  [-60, 650, -26],
  [110, 560, -38],
  [300, 404, -24],
  [460, 374, -3],
  [634, 383, 8],
  [796, 446, 32],
  [930, 560, 40],
  [1080, 640, 22],
  [1500, 760, 8],
] as const;
/**
 * Finds the first rail point at or beyond x and interpolates height and tilt from the point before
 * it. For x 400 that is the stretch from 300 to 460: part is 0.625, giving y 385.25 and turn
 * -10.875. The lower bound of 1 keeps a previous point available, so an x left of -500 carries on
 * along the first stretch.
 */
function onRails(x: number) {
  const i = Math.max(
    1,
    Math.min(
      RAILS.length - 1,
      RAILS.findIndex(([next]) => next >= x),
    ),
  );
  const [[x0, y0, turn0], [x1, y1, turn1]] = [RAILS[i - 1]!, RAILS[i]!];
  const part = (x - x0) / (x1 - x0);
  return { x, y: y0 + (y1 - y0) * part, turn: turn0 + (turn1 - turn0) * part, scale: 1.12 };
}
/**
 * One full drive moves the train by exactly this distance, so after wrapping it ends where it
 * began.
 */
const ROUND = 1300;

function train({ drive = 0, away = 0, smoke = 0, seconds = 0 }: MovementProgress): string {
  const gone = ROUND * drive + 1100 * away ** 2;
  const at = (x: number) => {
    // A vehicle that passes -150 reappears at 1150. Both places are outside the canvas by more
    // than half a vehicle's width, which hides the jump. While away is above 0 there is no wrap,
    // so the train can leave for good.
    const now = x - gone;
    return onRails(now < -150 && !away ? now + ROUND : now);
  };
  const front = at(300);
  const steaming = Math.max(progressOfMovementStage(smoke, 0, 0.2), Math.min(1, 8 * arc(drive)), Math.min(1, 8 * away));
  // Nine puffs share one cycle of about 1.4 seconds, spaced a ninth apart. Each grows from radius
  // 16 to 78 and fades to nothing as part nears 1, so its return to the chimney isn't seen. The
  // offset of -84 and -120 suits the engine's tilt at rest.
  const puffs = Array.from({ length: 9 }, (_, i) => {
    const part = (seconds * 0.7 + i / 9) % 1;
    const [x, y] = [front.x - 84 + 330 * part, front.y - 120 - 210 * part - 20 * Math.sin(part * 8 + i)];
    return path(circle(x, y, 16 + 62 * part), { fill: '#DCE6F4', opacity: 0.85 * steaming * (1 - part) });
  });
  return (
    (steaming ? puffs.join('') : '') +
    place(engineDrawing, front) +
    [460, 634, 796].map(x => place(coachDrawing, at(x))).join('')
  );
}

export const drawSnowLineCover = (_ = 0, now: MovementProgress = {}) => {
  const { wiggle = 0, tickle = 0, run = 0, swing = 0, drop = 0, drive = 0, away = 0, seconds = 0 } = now;
  const lively = Math.max(wiggle, busy(tickle));
  // Each toe lags the one before by 0.9 radians, a tenth of a second at this speed, so the
  // movement ripples along the foot. When nothing is lively, undefined lets foot fall back to its
  // motionless default.
  const toes = lively ? (toe: number) => 40 * lively * Math.sin(seconds * 9 - toe * 0.9) : undefined;
  // A crash also makes the feet kick, starting at 0.5 and dying away between 0.9 and 1.
  const running = Math.max(
    busy(run),
    progressOfMovementStage(now.crash ?? 0, 0.5, 0.6) * (1 - progressOfMovementStage(now.crash ?? 0, 0.9, 1)),
  );
  const steps = FEET.map((at, i) => {
    // The half-turn offset between the feet, with the max below, lifts one foot while the other
    // stays down. Wiggling or tickling returns first and so takes precedence over running.
    const step = Math.sin(seconds * 7 + i * Math.PI);
    const bare = place(foot(0, toes), at);
    if (lively) return transformAroundPoint(bare, [at.x, at.y], { turn: 5 * lively * step });
    return running
      ? transformAroundPoint(bare, [at.x, at.y], {
          y: -90 * running * Math.max(0, step),
          turn: running * 8 * step,
          wide: 1 + 0.06 * step * running,
        })
      : bare;
  });
  // The tag is drawn apart from the feet so it can swing or fall alone, pivoting near its knot.
  // Squaring drop makes the fall gather speed: halfway through it is 235 down, at the end 940.
  const tag = transformAroundPoint(labelled(0), [420, 574], {
    turn: swing * 30 * Math.sin(seconds * 4) + 70 * drop,
    x: 60 * drop,
    y: 940 * drop ** 2,
  });
  // The train tips between 0.1 and 0.6 of the crash, and the large burst of snow starts at 0.45,
  // shortly before it comes to rest.
  const crash = progressOfMovementStage(now.crash ?? 0, 0.1, 0.6);
  const ploughs = arc(drive) > 0.1 || (away > 0 && away < 0.8);
  // Multiplying the index and taking remainders scatters the flakes without a random source, so
  // they stay put from frame to frame. Flake 1 lands at 754.9, 398.9 with radius 6.
  const flakes = Array.from({ length: 70 }, (_, i) => circle((i * 754.9) % 1000, (i * 398.9) % 700, 4 + (i % 4) * 2));
  // Later arguments cover earlier ones: the small drift comes after the train and hides whatever
  // passes behind it. The keys under keeps and does must match the fields read from now. The smoke
  // part has empty artwork because train draws the puffs.
  return wrapInSvg(
    1000,
    1667,
    path('M0 0H1000V1667H0Z', { fill: NIGHT }),
    markMovablePart('moon', path(circle(210, 180, 84), { fill: '#F4E6B8' })),
    markMovablePart('snow snowflake', path(flakes.join(''), { fill: SNOW })),
    [
      [40, 600, 1.1],
      [120, 560, 0.8],
      [900, 566, 0.9],
      [970, 610, 1.2],
    ]
      .map(([x, y, scale]) => place(firDrawing, { x, y, scale }))
      .join(''),
    path(SHEET, { fill: SNOW }),
    [
      '300 520 4, 240 640 22, 130 760 26, -20 850 10',
      '250 480 4, 160 570 16, 60 640 18, -40 680 8',
      '500 420 4, 496 520 22, 502 640 4',
      '700 520 4, 760 640 22, 870 760 26, 1020 850 10',
      '750 480 4, 840 570 16, 940 640 18, 1040 680 8',
    ]
      .map(fold => path(brushStrokePath(parseBrushPath(fold)), { fill: SHADE }))
      .join(''),
    markMovablePart(
      'train engine locomotive coach wagon carriage',
      transformAroundPoint(train(now), [560, 420], {
        x: -60 * crash,
        y: 330 * crash ** 2,
        turn: -24 * crash,
      }),
      {
        does: {
          crash: 'crash hit fall derail tip tumbl collid explod',
          away: 'away leav depart disappear off escap',
          drive: 'driv go mov rid start roll pass cross run com steam travel chug race speed climb continu',
        },
      },
    ),
    ploughs && drawFlungPieces([215, 450], (seconds * 1.3) % 1, { colours: [SNOW], far: 230, up: 190, count: 12 }),
    drawFlungPieces([430, 640], progressOfMovementStage(now.crash ?? 0, 0.45, 1), {
      colours: [SNOW, SHADE],
      far: 900,
      up: 460,
      count: 40,
      size: 26,
    }),
    markMovablePart('smoke steam chimney', '', { does: { smoke: 'com ris puff blow smok pour out' } }),
    path(smooth(parsePathPoints('150 520, 190 420, 260 390, 300 430, 330 470, 260 540')), { fill: SNOW }),
    path(smooth(parsePathPoints('-60 1180 .3, 240 1150, 560 1200, 820 1150, 1060 1190 .3, 1060 1700 0, -60 1700 0')), {
      fill: '#E2ECF8',
    }),
    path(circle(500, 1080, 330, 40), { fill: SHADE }),
    [
      [70, 1330, 1.9],
      [200, 1400, 2.3],
      [820, 1390, 2.2],
      [940, 1320, 1.8],
    ]
      .map(([x, y, scale]) => place(firDrawing, { x, y, scale }))
      .join(''),
    markMovablePart(
      'foot toe hero leg man corpse body person someone patient heel sole',
      steps.join('') +
        (tickle
          ? place(feather, { x: 1100 - 630 * busy(tickle), y: 860 + 90 * Math.sin(seconds * 9), turn: -30 })
          : ''),
      {
        keeps: { wiggle: 'wiggl wriggl twitch mov curl wav shak stretch trembl shiver' },
        does: { tickle: 'tickl', run: 'walk run danc kick jump stomp step march wak stand get aliv' },
      },
    ),
    markMovablePart('tag label ticket number', tag, {
      keeps: { swing: 'swing sway flutter mov dangl blow wav flap' },
      does: { drop: 'fall drop com rip tear los fly slip' },
    }),
  );
};
