/*
 * Draws the people, dog, lantern and hull of a rowing boat as separate SVG strings in one shared
 * set of boat coordinates. Nothing is combined here: a caller chooses the paint order and supplies
 * the movement values. Those are strengths, mostly multiplied by sines of the running seconds, so
 * a value of 0 leaves that figure still.
 */
import type { MovementProgress } from '../../lib/movableParts';
import { transformAroundPoint } from '../../lib/movementEffects';
import { box, brushStrokePath, circle } from '../../lib/path';
import { path, place, radialGradientFill, stop } from '../../lib/svg';

const [STONE, MIST, PALE, GOLD, RED] = ['#16202E', '#BFE6D8', '#F6FFF8', '#FFD25A', '#E0342E'];

/**
 * The base is at y 0 and the head is centred at -84. The pale face in drawFinnInBoat repeats that
 * circle and has to follow it.
 */
const sitter = (colour: string, cap = '') =>
  path('M-26 0C-32 -50 -22 -66 0 -66C22 -66 32 -50 26 0Z', { fill: colour }) +
  path(circle(0, -84, 18), { fill: colour }) +
  path(cap, { fill: colour });

/**
 * A stroke lasts about 1.75 seconds. Sweep uses the sine and lift the cosine, so the oar circles
 * instead of going back and forth, and the body leans against the sweep. Lift is scaled by row
 * twice: at row 0.5 it reaches 4, not 8.
 */
export const drawRower = ({ row = 0, nod = 0, hail = 0, seconds = 0 }: MovementProgress) => {
  const turn = seconds * 3.6;
  const [lean, dip] = [row * 9 * Math.sin(turn), row * Math.cos(turn)];
  // Rises from 200 -150 to 260 -280 at full hail, with a sideways wave of 14. It is in boat
  // coordinates, unlike the body, which is placed at 182 -20.
  const hand = [200 + 60 * hail + 14 * hail * Math.sin(seconds * 9), -150 - 130 * hail] as const;
  return (
    transformAroundPoint(
      place(
        path('M-44 0C-50 -90 -40 -150 -12 -186C-4 -204 26 -204 32 -180C48 -130 52 -60 46 0Z', { fill: STONE }) +
          transformAroundPoint(path(circle(-10, -166, 13, 17), { fill: MIST }), [-10, -166], {
            y: 12 * nod,
            x: -4 * nod,
          }),
        { x: 182, y: -20 },
      ) +
        (hail > 0.02
          ? path(
              brushStrokePath([
                [190, -130, 26],
                [222, -160 - 30 * hail, 22],
                [hand[0], hand[1], 15],
              ]),
              { fill: STONE },
            )
          : ''),
      [182, -20],
      { turn: -lean + 6 * nod },
    ) +
    transformAroundPoint(
      path('M118 -150L276 86', { stroke: STONE, strokeWidth: 11, strokeLinecap: 'round' }),
      [180, -60],
      {
        turn: 15 * row * Math.sin(turn),
        y: -16 * row * dip,
      },
    )
  );
};

/**
 * Every arm offset is multiplied by wave, so the arm grows out of the shoulder at 14 -54. At full
 * wave the hand swings between x 32 and 64.
 */
export const drawFinnInBoat = ({ wave = 0, hop = 0, seconds = 0 }: MovementProgress) =>
  transformAroundPoint(
    place(
      sitter(RED) +
        path(circle(0, -84, 18), { fill: PALE }) +
        (wave > 0.02
          ? path(
              `M14 -54L${14 + 30 * wave} ${-54 - 26 * wave}L${14 + (34 + 16 * Math.sin(seconds * 11)) * wave} ${-54 - 76 * wave}`,
              {
                fill: 'none',
                stroke: RED,
                strokeWidth: 13,
                strokeLinecap: 'round',
                strokeLinejoin: 'round',
              },
            ) + path(circle(14 + (34 + 16 * Math.sin(seconds * 11)) * wave, -54 - 82 * wave, 9 * wave), { fill: PALE })
          : ''),
      { x: -166, y: -30, scale: 0.8 },
    ),
    [-166, -30],
    { y: -60 * hop - 8 * wave * Math.abs(Math.sin(seconds * 6)) },
  );

/**
 * The absolute sine tips the dog one way only, up to 14 degrees, and back to level.
 */
export const drawDog = ({ bark = 0, seconds = 0 }: MovementProgress) =>
  place(
    transformAroundPoint(
      path('M-22 0C-24 -40 -10 -54 4 -54L2 -74L16 -66L40 -62L36 -48L20 -44L24 0Z', { fill: PALE }),
      [0, 0],
      {
        turn: -14 * bark * Math.abs(Math.sin(seconds * 10)),
      },
    ),
    { x: 92, y: -30, scale: 0.94 },
  );

/**
 * The index shifts the phase so the three don't bob together, and leaves the first without a hat.
 */
export const drawBoatPassengers = ({ greet = 0, seconds = 0 }: MovementProgress) =>
  [-96, -34, 28]
    .map((x, i) =>
      transformAroundPoint(place(sitter(PALE, i ? 'M-20 -98H20L16 -118H-16Z' : ''), { x, y: -30 }), [x, -30], {
        y: -14 * greet * Math.abs(Math.sin(seconds * 7 + i * 2)),
        turn: 7 * greet * Math.sin(seconds * 5 + i * 2),
      }),
    )
    .join('');

/**
 * The rim dips to about y -32 in the middle, slightly above the seats at -30, so painting the hull
 * after the passengers covers their bases.
 */
export const hullDrawing = path(
  'M-290 -56C-200 -24 170 -24 270 -60C262 10 220 44 160 44H-180C-240 44 -280 0 -290 -56Z',
  {
    fill: STONE,
  },
);

/**
 * Circle and gradient share one radius, 120 to 230, so the glow fades out exactly at its edge.
 * Swing turns the lamp about its hook while the pole stays put. Dark fades the glow gradually, but
 * the glass switches to grey past 0.5.
 */
export const drawLantern = (swing: number, { dark = 0, bright = 0 }: MovementProgress) =>
  path('M-262 -40V-200H-216', { fill: 'none', stroke: STONE, strokeWidth: 9 }) +
  place(
    path(circle(0, 40, 120 + 110 * bright), {
      fill: radialGradientFill([stop(0, GOLD, 0.9), stop(1, GOLD, 0)], 0, 40, 120 + 110 * bright),
      opacity: dark ? 1 - dark : undefined,
    }) +
      path(box(-18, 14, 36, 50, 8), { fill: dark > 0.5 ? '#5A5A4A' : GOLD }) +
      path('M-22 14H22L12 0H-12ZM-22 62H22V70H-22Z', { fill: STONE }),
    { x: -214, y: -196, turn: swing },
  );
