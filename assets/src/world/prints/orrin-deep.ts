import { named } from '../../lib/named';
import { box, circle, stroke, way } from '../../lib/path';
import { group, path, place, svg } from '../../lib/svg';

export const [NIGHT, STONE, DARK, BRASS, FLAME, WHITE] = [
  '#1D1548',
  '#2E2262',
  '#0C0824',
  '#B8702A',
  '#FFC040',
  '#FFF6D0',
];
const [X, Y] = [500, 560];
/** How far a flame lights the dark, from the outside to the inside. */
export const LIGHT = [
  [440, '#4A2A6E'],
  [350, '#8A3A62'],
  [260, '#D0603E'],
  [170, '#F2962E'],
] as const;

/** A house that hangs from the rock, its lamp out or not. */
export const house = (isLit: boolean) =>
  path('M-4 -900V-96H4V-900Z', { fill: STONE }) +
  path('M-54 -60L0 -110L54 -60V20L0 64L-54 20Z', { fill: STONE }) +
  path(box(-15, -34, 30, 42, 15), { fill: isLit ? FLAME : DARK });

/** Finger and thumb of whatever is down there, and up there as well. */
export const fingers = (close: number) => {
  const nail = path('M-40 20C-44 -50 -24 -84 0 -84C24 -84 44 -50 40 20C20 44 -20 44 -40 20Z', { fill: '#5A4590' });
  const hand =
    path(stroke(way('-260 -160 330, -20 60 300, 170 240 262, 310 390 214, 388 480 150, 416 520 80')), { fill: DARK }) +
    path(circle(410, 506, 50), { fill: DARK }) +
    place(nail, { x: 322, y: 452, turn: -42 });
  return (
    named('hand finger claw', place(hand, { x: close })) +
    named('hand finger claw @left', place(hand, { x: 1000 - close, flip: true }))
  );
};

/** Whoever has to light it again: a coat, a can, and a hook that is taller. */
export const lighter = group(
  {},
  path('M-40 0C-44 -70 -34 -130 0 -136C34 -130 44 -70 40 0Z', { fill: '#C8302E' }),
  path(circle(4, -156, 24), { fill: '#F2C29A' }),
  path('M-32 -164C-26 -200 30 -200 36 -166Z', { fill: DARK }),
  path('M20 -90L66 -124', { stroke: '#C8302E', strokeWidth: 20, strokeLinecap: 'round' }),
  path('M66 20V-320C66 -350 100 -350 100 -322', {
    fill: 'none',
    stroke: BRASS,
    strokeWidth: 9,
    strokeLinecap: 'round',
  }),
);

/** The dark puts a lamp out as one does a candle. */
export const orrinDeep = (time = 0) => {
  const beat = Math.sin(time * Math.PI * 2);
  const flicker = Math.sin(time * Math.PI * 12) * 4;
  return svg(
    1000,
    1667,
    path('M0 0H1000V1667H0Z', { fill: NIGHT }),
    LIGHT.map(([r, colour]) => path(circle(X, Y, r - beat * 14), { fill: colour })).join(''),
    [
      [90, 760, 1, 0],
      [240, 900, 0.8, 1],
      [900, 800, 1.05, 0],
      [760, 930, 0.8, 0],
      [60, 1010, 0.7, 1],
      [930, 1040, 0.7, 1],
    ]
      .map(([x, y, scale, lit]) => place(house(Boolean(lit)), { x, y, scale }))
      .join(''),
    // The lamp, on its post.
    path('M490 700H510V1200H490Z', { fill: DARK }),
    path('M400 664H600C590 740 550 770 500 770C450 770 410 740 400 664Z', { fill: BRASS }) +
      path(box(384, 648, 232, 26, 10), { fill: '#E8A04A' }),
    named(
      'flame fire light lamp candle',
      place(
        path('M0 -130C62 -50 78 10 54 60C32 104 -32 104 -54 60C-78 10 -44 -30 0 -130Z', { fill: FLAME }) +
          path('M2 -50C34 -2 36 32 24 60C12 80 -12 80 -24 60C-36 30 -12 0 2 -50Z', { fill: WHITE }),
        { x: X, y: Y + 14, turn: flicker, scale: 1 - beat * 0.06 },
      ),
    ),
    fingers(beat * 9),
    // A stair on chains, and nothing below it but more of the city.
    group(
      { clip: 'M0 1200H1000V1667H0Z' },
      [
        [150, 1420, 1.1, 1],
        [380, 1540, 1.3, 0],
        [640, 1450, 1.2, 1],
        [880, 1560, 1.4, 0],
      ]
        .map(([x, y, scale, lit]) => place(house(Boolean(lit)), { x, y, scale }))
        .join(''),
    ),
    path('M0 1190H1000V1232H0Z', { fill: DARK }),
    named('lamplighter woman man figure', place(lighter, { x: 620, y: 1192, flip: true })),
  );
};
