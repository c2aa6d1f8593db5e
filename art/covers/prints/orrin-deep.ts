/*
 * Draws two huge hands around the flame of a lamp, with smaller lanterns hanging about and a
 * keeper on the ledge below. time drives a loop that closes at whole numbers, while now carries
 * the separate movements and their seconds. snuff, out and kindle meet in one number, dead, which
 * sets glow, flame, smoke and final darkness together. The stages of grab move the hands and the
 * keeper in step.
 */
import { mix } from '../../lib/colour';
import { type MovementProgress, markMovablePart } from '../../lib/movableParts';
import { arc, progressOfMovementStage, transformAroundPoint } from '../../lib/movementEffects';
import { box, brushStrokePath, circle, parseBrushPath } from '../../lib/path';
import { group, path, place, radialGradientFill, wrapInSvg } from '../../lib/svg';

export const [NIGHT, STONE, DARK, BRASS, FLAME, WHITE] = [
  '#1D1548',
  '#2E2262',
  '#0C0824',
  '#B8702A',
  '#FFC040',
  '#FFF6D0',
];
const [X, Y] = [500, 560];
/**
 * Largest radius first: the rings are painted in this order, and a larger one painted later would
 * hide the smaller ones.
 */
export const LANTERN_LIGHT_STOPS = [
  [440, '#4A2A6E'],
  [350, '#8A3A62'],
  [260, '#D0603E'],
  [170, '#F2962E'],
] as const;

export const drawHouse = (isLit: boolean) =>
  path('M-4 -900V-96H4V-900Z', { fill: STONE }) +
  path('M-54 -60L0 -110L54 -60V20L0 64L-54 20Z', { fill: STONE }) +
  path(box(-15, -34, 30, 42, 15), { fill: isLit ? FLAME : DARK });

const PINCHES = {
  does: {
    snuff: 'put pinch snuff extinguish squeez dark kill chok crush cover',
    grab: 'grab catch pick tak snatch steal lift reach kidnap get hold',
    part: 'open away withdraw leav disappear retreat apart',
  },
  keeps: { pinch: 'mov clos wiggl snap twitch clap play danc touch warm rub trembl shak' },
};

/**
 * A positive close moves each hand inward by that much, so the gap narrows by twice the value: 44
 * puts the left at 44 and the right at 956. x and y move the pair together.
 */
export const drawFingers = (close: number, [x, y]: readonly [number, number] = [0, 0]) => {
  const nail = path('M-40 20C-44 -50 -24 -84 0 -84C24 -84 44 -50 40 20C20 44 -20 44 -40 20Z', { fill: '#5A4590' });
  const hand =
    path(
      brushStrokePath(parseBrushPath('-260 -160 330, -20 60 300, 170 240 262, 310 390 214, 388 480 150, 416 520 80')),
      { fill: DARK },
    ) +
    path(circle(410, 506, 50), { fill: DARK }) +
    place(nail, { x: 322, y: 452, turn: -42 });
  return (
    markMovablePart('hand finger claw giant monster', place(hand, { x: x + close, y }), PINCHES) +
    markMovablePart(
      'hand finger claw giant monster @left',
      place(hand, { x: x + 1000 - close, y, flip: true }),
      PINCHES,
    )
  );
};

/**
 * During kindle the pole rises 190 for every 50 of the hand, so it slides up through the grip. The
 * head tilts about the neck at [0, -134], and the eye is drawn only while looking.
 */
const keeper = ({ look = 0, greet = 0, kindle = 0, seconds = 0 }: MovementProgress) =>
  group(
    {},
    path('M-40 0C-44 -70 -34 -130 0 -136C34 -130 44 -70 40 0Z', { fill: '#C8302E' }),
    transformAroundPoint(
      path(circle(4, -156, 24), { fill: '#F2C29A' }) +
        path('M-32 -164C-26 -200 30 -200 36 -166Z', { fill: DARK }) +
        (look > 0 ? path(circle(20, -160, 3.5), { fill: DARK, opacity: look }) : ''),
      [0, -134],
      { turn: -34 * look, y: -5 * look },
    ),
    greet > 0.02 &&
      path(`M-20 -96L${-58 + 14 * Math.sin(seconds * 8)} ${-110 - 70 * greet}`, {
        stroke: '#C8302E',
        strokeWidth: 20,
        strokeLinecap: 'round',
      }),
    path(`M20 -90L66 ${-124 - 50 * arc(kindle)}`, { stroke: '#C8302E', strokeWidth: 20, strokeLinecap: 'round' }),
    transformAroundPoint(
      path('M66 20V-320C66 -350 100 -350 100 -322', {
        fill: 'none',
        stroke: BRASS,
        strokeWidth: 9,
        strokeLinecap: 'round',
      }),
      [66, -124],
      { y: -190 * arc(kindle), turn: 10 * arc(kindle) },
    ),
  );
export const lanternKeeperDrawing = keeper({});

/**
 * light fades a bright window in over the house's own, so a dark one brightens gradually and a lit
 * one gains only the halo.
 */
const lantern = ([x, y, scale, lit]: readonly number[], light: number, swing: number) =>
  place(
    (light > 0
      ? path(circle(0, -14, 170), {
          fill: radialGradientFill(['rgba(255,192,64,0.6)', 'rgba(255,192,64,0)'], 0, -14, 170),
          opacity: light,
        })
      : '') +
      drawHouse(Boolean(lit)) +
      (light > 0 ? path(box(-15, -34, 30, 42, 15), { fill: FLAME, opacity: light }) : ''),
    { x, y, scale, turn: swing },
  );

export const drawOrrinDeepCover = (time = 0, now: MovementProgress = {}) => {
  const { snuff = 0, grab = 0, part = 0, pinch = 0, out = 0, kindle = 0, grow = 0, flick = 0, light = 0 } = now;
  const { blue = 0, climb = 0, swing = 0, seconds = 0 } = now;
  const beat = Math.sin(time * Math.PI * 2);
  const flicker = Math.sin(time * Math.PI * 12) * 4 + (3 + 12 * flick) * Math.sin(seconds * 11);
  // Snuffing darkens only from 0.38, once the flame has been squeezed narrow from 0.2 on. A kindle
  // past 0.7 cancels both snuff and out, even if they are still 1.
  const dead =
    Math.max(progressOfMovementStage(snuff, 0.38, 0.5), out) * (1 - progressOfMovementStage(kindle, 0.45, 0.7));
  // Scales rings and flame alike: with beat at 0, grow 1 takes the 440 ring to 638, and dead 1
  // takes it to the minimum radius of 1.
  const strong = (1 - dead) * (1 + 0.45 * grow);
  // Lanterns light one after another. The last index is 9, which runs from 0.765 to 0.915, so the
  // row is finished before light reaches 1.
  const lit = (i: number) => progressOfMovementStage(light, i * 0.085, i * 0.085 + 0.15);
  // The mix stops at 0.75, so the rings keep some of their own colour and do not merge into one
  // blue.
  const tinted = (colour: string) => (blue > 0 ? mix(colour, '#3E9AF2', 0.75 * blue) : colour);
  // x serves as the phase, so the lanterns do not swing in unison.
  const hang = ([x]: readonly number[], light: number) => (light + 9 * swing) * Math.sin(seconds * 2 + x!);
  const [near, taken] = [progressOfMovementStage(grab, 0.05, 0.42), progressOfMovementStage(grab, 0.55, 1)];
  // near brings the hands 500 down and 120 right, which puts their middle at x 620, where the
  // keeper is placed. The lift uses the same -1500 * taken ** 1.6 as the keeper; change both
  // together or the keeper slips out of the grip.
  const at = [120 * near, 500 * near - 1500 * taken ** 1.6 - 260 * part] as const;
  const close =
    beat * 9 +
    62 * arc(progressOfMovementStage(snuff, 0, 0.85)) +
    44 * progressOfMovementStage(grab, 0.36, 0.5) +
    44 * pinch -
    420 * part -
    60 * arc(near);
  // The lower lanterns are clipped at y 1200 because their lines run 900 units up, before scaling,
  // and would cross the scene; the ledge then covers the cut. The flame scales about y 660, at the
  // bowl, so it shrinks down into it. A climb goes 86 sideways towards the post until 0.25 and
  // only then 420 up. The darkness lies over everything, and light 1 thins it from 0.62 to about
  // 0.12.
  return wrapInSvg(
    1000,
    1667,
    path('M0 0H1000V1667H0Z', { fill: NIGHT }),
    light > 0 && path('M0 0H1000V1667H0Z', { fill: '#7A4A8E', opacity: 0.6 * light }),
    LANTERN_LIGHT_STOPS.map(([r, colour]) =>
      path(circle(X, Y, Math.max(1, (r - beat * 14) * strong)), { fill: tinted(colour) }),
    ).join(''),
    [
      [240, 900, 0.8, 1],
      [90, 760, 1, 0],
      [900, 800, 1.05, 0],
      [760, 930, 0.8, 0],
      [60, 1010, 0.7, 1],
      [930, 1040, 0.7, 1],
    ]
      .map((one, i) => lantern(one, lit(i), hang(one, lit(i))))
      .join(''),
    path('M490 700H510V1200H490Z', { fill: DARK }),
    path('M400 664H600C590 740 550 770 500 770C450 770 410 740 400 664Z', { fill: BRASS }) +
      path(box(384, 648, 232, 26, 10), { fill: '#E8A04A' }),
    markMovablePart(
      'flame fire light lamp candle',
      transformAroundPoint(
        place(
          path('M0 -130C62 -50 78 10 54 60C32 104 -32 104 -54 60C-78 10 -44 -30 0 -130Z', { fill: tinted(FLAME) }) +
            path('M2 -50C34 -2 36 32 24 60C12 80 -12 80 -24 60C-36 30 -12 0 2 -50Z', { fill: WHITE }),
          { x: X, y: Y + 14, turn: seconds ? flicker : Math.sin(time * Math.PI * 12) * 4, scale: 1 - beat * 0.06 },
        ),
        [X, 660],
        { wide: strong * (1 - 0.4 * progressOfMovementStage(snuff, 0.2, 0.38)), tall: strong * (1 + 0.2 * flick) },
      ),
      {
        does: {
          blue: 'blue green purple cold colour color',
          out: 'out off dark extinguish die dim disappear blow',
          kindle: 'again back relight',
          grow: 'grow bright big flar blaz ris high shin explod spread',
        },
        keeps: { flick: 'flicker danc mov burn wav sway' },
      },
    ),
    dead > 0 &&
      [0, 1, 2]
        .map(i => {
          // Three puffs run a third of a cycle apart, each taking 2.5 seconds. Opacity reaches
          // zero at the top, so the jump back to the start does not show.
          const up = (seconds * 0.4 + i / 3) % 1;
          return path(circle(X + 26 * Math.sin(seconds * 2 + i * 2), 620 - 330 * up, 12 + 34 * up), {
            fill: '#8A7AB0',
            opacity: 0.5 * dead * (1 - up),
          });
        })
        .join(''),
    drawFingers(close, at),
    group(
      { clip: 'M0 1200H1000V1667H0Z' },
      [
        [150, 1420, 1.1, 1],
        [640, 1450, 1.2, 1],
        [380, 1540, 1.3, 0],
        [880, 1560, 1.4, 0],
      ]
        .map((one, i) => lantern(one, lit(i + 6), hang(one, lit(i + 6))))
        .join(''),
    ),
    path('M0 1190H1000V1232H0Z', { fill: DARK }),
    markMovablePart(
      'lamplighter woman man figure person girl boy child kid coat red hero lighter monk wanderer',
      transformAroundPoint(place(keeper(now), { x: 620, y: 1192, flip: true }), [620, 1192], {
        x: -20 * near - 86 * progressOfMovementStage(climb, 0, 0.25),
        y:
          -1500 * taken ** 1.6 -
          40 * progressOfMovementStage(grab, 0.42, 0.55) -
          420 * progressOfMovementStage(climb, 0.25, 1),
        turn: 12 * taken * Math.sin(seconds * 9) + 6 * arc(climb) * Math.sin(seconds * 8),
      }),
      {
        does: {
          kindle: 'light lit ignit kindl relight reach rais',
          climb: 'climb',
          look: 'look star watch gaz',
          greet: 'wav greet shout call help',
        },
      },
    ),
    markMovablePart('lantern house window city cave lamp everything', '', {
      does: { light: 'light lit on glow bright shin start illuminat', swing: 'swing sway mov danc rock shak fall' },
    }),
    dead > 0 && path('M0 0H1000V1667H0Z', { fill: '#05030F', opacity: 0.62 * dead * (1 - 0.8 * light) }),
  );
};
