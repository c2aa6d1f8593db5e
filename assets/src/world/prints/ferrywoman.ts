/*
 * Draws a bridge whose arch and reflection make one round shape, with people and a tram on top and
 * a ferry below. Small functions build the figures around their own feet or bench, and the poster
 * places them on the bridge at 322 or on the water line. Time enters through sines of one full
 * turn, so 0 and 1 look alike; it moves the glints, the boat and its lantern. The whole scene is
 * shifted down by 44, and the sky, painted outside that shift, fills the strip left at the top.
 */
import { named } from '../../lib/named';
import { box, circle, points, smooth } from '../../lib/path';
import { group, lamp, path, place, stop, svg } from '../../lib/svg';

/**
 * Names and colours match by position, so the two lists must keep the same order.
 */
const [DUSK, STONE, NIGHT, RIVER, MIST, PALE, GOLD, RED] = [
  '#F0803C',
  '#16202E',
  '#0B2A36',
  '#12505A',
  '#BFE6D8',
  '#F6FFF8',
  '#FFD25A',
  '#E0342E',
];
/**
 * The water line before the shift of 44, so 894 on the sheet. Arch, banks, river, glints and boat
 * start from it, but the bends of the arch and the depth of its reflection are fixed numbers:
 * changing this alone would distort the round shape.
 */
const WATER = 850;
/**
 * Serves both as the bright opening and as the clip for the far hills, so the hills cannot spill
 * over the stone.
 */
const ARCH = `M90 ${WATER}C90 560 270 410 500 410C730 410 910 560 910 ${WATER}Z`;

/** Somebody on their way, 120 high. */
const walker = (colour: string, { hat = '', stride = 18 } = {}) =>
  path(`M-14 -52L${-stride} 0h12L2 -36L${stride - 8} 0h12L14 -52Z`, { fill: colour }) +
  path('M-17 -44C-20 -84 -14 -94 0 -94C14 -94 20 -84 17 -44Z', { fill: colour }) +
  path(circle(1, -108, 13), { fill: colour }) +
  path(hat, { fill: colour });
/**
 * Drawn in the coordinates of the walker, feet at 0, and in the same colour, so that canopy,
 * handle and person merge into one silhouette.
 */
const UMBRELLA =
  'M-56 -116C-50 -168 60 -168 66 -116Q46 -126 26 -116Q5 -126 -16 -116Q-36 -126 -56 -116ZM2 -160h6v90h-6Z';
/**
 * The crown reaches down to -112 and the brim begins at -116; the overlap keeps a seam from
 * showing.
 */
const HAT = 'M-22 -116H24V-110H-22ZM-12 -134H14V-112H-12Z';

/**
 * The wheels reach 12 below 0, so on the bridge at 322 they run down into the lighter rail, which
 * is painted earlier.
 */
const tram = group(
  {},
  path(box(-190, -150, 380, 140, 18), { fill: STONE }),
  [-164, -86, -8, 70].map(x => path(box(x, -130, 66, 62, 6), { fill: GOLD })).join(''),
  path(`${circle(-110, -8, 20)}${circle(110, -8, 20)}`, { fill: STONE }),
  path('M0 -150L-40 -206M0 -150L40 -206', { stroke: STONE, strokeWidth: 7 }),
);

/** Whoever sits in the boat, 100 high from the bench. */
const sitter = (colour: string, cap = '') =>
  path('M-26 0C-32 -50 -22 -66 0 -66C22 -66 32 -50 26 0Z', { fill: colour }) +
  path(circle(0, -84, 18), { fill: colour }) +
  path(cap, { fill: colour });

/**
 * The swing turns the lantern alone, about the point where it hangs from its post. Passengers come
 * before the hull, whose upper edge dips to about -32 in the middle, so it hides the flat ends of
 * the figures seated at -30. The lantern comes last and throws its glow over the wood.
 */
const boat = (swing: number) =>
  group(
    {},
    place(sitter(PALE), { x: -96, y: -30 }),
    place(sitter(PALE, 'M-20 -98H20L16 -118H-16Z'), { x: -34, y: -30 }),
    place(sitter(PALE, 'M-20 -98H20L16 -118H-16Z'), { x: 28, y: -30 }),
    place(path('M-22 0C-24 -40 -10 -54 4 -54L2 -74L16 -66L40 -62L36 -48L20 -44L24 0Z', { fill: PALE }), {
      x: 92,
      y: -30,
      scale: 0.94,
    }),
    place(sitter(RED) + path(circle(0, -84, 18), { fill: PALE }), { x: -166, y: -30, scale: 0.8 }),
    // Morwenna, who stands, and her oar.
    place(
      path('M-44 0C-50 -90 -40 -150 -12 -186C-4 -204 26 -204 32 -180C48 -130 52 -60 46 0Z', { fill: STONE }) +
        path(circle(-10, -166, 13, 17), { fill: MIST }),
      { x: 182, y: -20 },
    ),
    path('M118 -150L276 86', { stroke: STONE, strokeWidth: 11, strokeLinecap: 'round' }),
    path('M-290 -56C-200 -24 170 -24 270 -60C262 10 220 44 160 44H-180C-240 44 -280 0 -290 -56Z', { fill: STONE }),
    // The lantern at the bow.
    path('M-262 -40V-200H-216', { fill: 'none', stroke: STONE, strokeWidth: 9 }),
    place(
      path(circle(0, 40, 120), { fill: lamp([stop(0, GOLD, 0.9), stop(1, GOLD, 0)], 0, 40, 120) }) +
        path(box(-18, 14, 36, 50, 8), { fill: GOLD }) +
        path('M-22 14H22L12 0H-12ZM-22 62H22V70H-22Z', { fill: STONE }),
      { x: -214, y: -196, turn: swing },
    ),
  );

/** Everybody crosses the river: some over the bridge, and some below it. */
export const ferrywoman = (time = 0) => {
  const turn = time * Math.PI * 2;
  // At most 1.6 each way. The boat also rises and sinks by 5 on the same sine, while the lantern
  // runs ahead by 1 radian and so seems to hang loose.
  const rock = Math.sin(turn) * 1.6;
  const glints = Array.from({ length: 12 }, (_, i) => {
    const y = WATER + 40 + i * 44;
    // Half the width of a glint, following a quarter of an ellipse: 330 for the first, about 286
    // for i 6 and 132 for i 11. The floor of 0.04 matters if the count grows beyond the divisor
    // 12, where the root of a negative number would give NaN.
    const wide = 330 * Math.sqrt(Math.max(0.04, 1 - (i / 12) ** 2));
    // A shift in phase of 1.3 per line makes neighbours drift differently, by up to 22, so the
    // water does not slide as one block.
    const drift = Math.sin(turn + i * 1.3) * 22;
    // Opacity falls from 0.75 to 0.2 at the last line. With more than 15 lines it would drop below
    // 0.
    return path(box(500 - wide + drift, y, wide * 2, 15, 7), { fill: MIST, opacity: 0.75 - i * 0.05 });
  });
  return svg(
    1000,
    1667,
    path('M0 0H1000V1667H0Z', { fill: DUSK }),
    place(
      [
        path(circle(770, 150, 84), { fill: '#FFD9A0' }),
        path('M0 330H1000V1000H0Z', { fill: STONE }),
        path('M0 322H1000V346H0Z', { fill: '#34485A' }),
        path(ARCH, { fill: MIST }),
        group(
          { clip: ARCH },
          path(smooth(points('60 760, 240 700, 420 740, 600 690, 800 730, 960 700, 960 900 0, 60 900 0')), {
            fill: '#8FCABE',
          }),
        ),
        Array.from({ length: 13 }, (_, i) => {
          // Runs from the left bank to the right. The added half keeps the first and last joints
          // about 7 degrees above the water, and joint 6 falls exactly on the top.
          const angle = Math.PI * (1 - (i + 0.5) / 13);
          // The sine is subtracted because y grows downwards. Joint 6 runs from 500, 398 to 500,
          // 350, so it starts 12 above the top of the arch at 410 and is 48 long.
          return path(
            `M${500 + Math.cos(angle) * 422} ${WATER - Math.sin(angle) * 452}L${500 + Math.cos(angle) * 470} ${WATER - Math.sin(angle) * 500}`,
            { stroke: '#34485A', strokeWidth: 9 },
          );
        }).join(''),
        path(`M0 ${WATER}H1000V1667H0Z`, { fill: RIVER }),
        path(`M0 ${WATER}H90V1667H0ZM910 ${WATER}H1000V1667H910Z`, { fill: NIGHT }),
        // With its reflection the arch is a whole moon.
        path(`M90 ${WATER}C90 1140 270 1270 500 1270C730 1270 910 1140 910 ${WATER}Z`, { fill: '#2A7E80' }),
        glints.join(''),
        named('tram train', place(tram, { x: 690, y: 322 })),
        named('woman person walker umbrella', place(walker(STONE, { hat: UMBRELLA }), { x: 110, y: 322 })),
        named('man person walker hat', place(walker(STONE, { hat: HAT, stride: 24 }), { x: 236, y: 322 })),
        named(
          'mother child person walker',
          place(walker(STONE), { x: 350, y: 322, scale: 0.94 }) + place(walker(STONE), { x: 396, y: 322, scale: 0.64 }),
        ),
        named(
          'boat ferry @left',
          place(boat(Math.sin(turn + 1) * 7), { x: 524, y: WATER + 8 + Math.sin(turn) * 5, scale: 1.16, turn: rock }),
        ),
      ].join(''),
      { y: 44 },
    ),
  );
};
