/*
 * Draws a chase on a canal under a large speed sign, and exports the palette, the fill helper and
 * the single figures too. Constable, boat and duck are built at load around their own ground or
 * water line at 0, and the poster gives them place and size; the sign already has the coordinates
 * of the sheet. Waves and figures alternate, and each wave fills everything down to the bottom, so
 * a later one covers the hull behind it. Tapered strips in the sign's colours come last, over the
 * water.
 */
import { named } from '../../lib/named';
import { circle, type Spine, smooth, stroke } from '../../lib/path';
import { group, path, place, svg } from '../../lib/svg';

/**
 * DEEP is the colour of the figures, the hull and the nearest wave alike. These are exported, so a
 * change also reaches whatever imports them.
 */
export const [SUN, RED, DEEP, WATER, WHITE] = ['#FFC21A', '#E4281C', '#0E2A3A', '#1B8A94', '#FFF8E6'];

/**
 * Shorthand for a path with a plain fill and no stroke; thick lines such as arms are outlined by
 * stroke first and then filled as shapes.
 */
export const fill = (d: string, colour: string) => path(d, { fill: colour });
/**
 * Each point of a spine is x, y and thickness. The constable's legs go from 26 at the hip through
 * 20 to 14 at the ankle, so they narrow downwards. The colour is fixed, which gives the driver in
 * red a dark arm too.
 */
const limb = (spine: Spine) => fill(stroke(spine), DEEP);

/** The constable, who need not hurry: about 200 high, with her feet at 0, 0. */
export const constable = group(
  {},
  limb([
    [0, -96, 26],
    [-16, -50, 20],
    [-34, -4, 14],
  ]),
  limb([
    [2, -96, 26],
    [22, -50, 20],
    [30, -4, 14],
  ]),
  fill('M-42 2h28v-9h-20ZM22 2h30q-2 -10 -22 -12Z', DEEP),
  fill('M-20 -160Q0 -172 20 -160L24 -84H-22Z', DEEP),
  limb([
    [14, -150, 16],
    [40, -124, 13],
    [64, -142, 10],
  ]),
  fill('M54 -152h32v-16h-32Z', WHITE),
  fill(circle(3, -182, 15), DEEP),
  fill('M-18 -188C-16 -232 22 -232 24 -188L34 -184H-26Z', DEEP),
  fill(circle(5, -204, 4), SUN),
);

/** Somebody at a tiller, in a rain hat. */
const driver = group(
  {},
  fill('M-30 0C-34 -70 -22 -92 0 -92C24 -92 34 -66 30 0Z', RED),
  limb([
    [-10, -76, 18],
    [-46, -56, 15],
    [-70, -46, 11],
  ]),
  fill(circle(2, -106, 19), WHITE),
  fill('M-30 -110C-20 -146 22 -146 32 -110Q0 -122 -30 -110Z', RED),
);

/** The boat, 900 long, on the water at 0. */
export const boat = group(
  {},
  fill('M0 -74C60 -60 120 -58 180 -58H790C850 -60 890 -76 920 -96L896 0H40C16 0 4 -40 0 -74Z', DEEP),
  fill(
    'M10 -52C70 -40 120 -38 180 -38H800C850 -40 880 -50 908 -64L904 -48C870 -34 840 -26 800 -26H180C110 -26 60 -28 16 -36Z',
    RED,
  ),
  fill('M230 -58V-132H720L748 -58Z', DEEP),
  fill('M216 -142H736V-128H216Z', RED),
  [280, 370, 460, 550, 640].map(x => fill(circle(x, -94, 20), SUN)).join(''),
  fill('M300 -142v-58h28v58ZM292 -206h44v12h-44Z', DEEP),
  // What was taken from the bank, with a bow on it.
  place(
    group(
      {},
      fill('M-52 0C-70 -50 -40 -78 -12 -84L-22 -108H22L12 -84C40 -78 70 -50 52 0Z', WHITE),
      fill(
        'M-16 -90h32v12h-32ZM0 -86C-30 -112 -52 -100 -44 -84C-40 -72 -20 -76 0 -84C20 -76 40 -72 44 -84C52 -100 30 -112 0 -86Z',
        RED,
      ),
    ),
    { x: 664, y: -142, scale: 1.05 },
  ),
  place(driver, { x: 130, y: -56 }),
);

/**
 * The belly lies about at 0, so the y given to place is where it floats. Head and body are one
 * outline; the eye and the beak must follow it, or the white would cover them. It faces right, in
 * the same direction as the boat.
 */
export const duck = group(
  {},
  fill(
    'M-44 -10C-50 -28 -40 -32 -30 -26C-8 -34 10 -30 18 -22C16 -44 20 -60 38 -60C54 -60 56 -46 52 -38L72 -32L50 -28C48 4 -30 6 -44 -10Z',
    WHITE,
  ),
  fill(circle(40, -47, 4), DEEP),
  fill('M52 -42L76 -36L52 -28Z', RED),
);

/**
 * Points lie 90 apart, from -120 to 1140 before the shift, and alternate 9 above and 9 below y.
 * The curve must stay open, since the text added after it leads down to 1700, below the sheet, and
 * closes the shape there. The shift has to stay between -140 and 120: at 60 the points run from
 * -60 to 1200 and still cover the width of 1000, but beyond those limits one side would show a
 * bare edge.
 */
const wave = (y: number, shift: number, colour: string) =>
  fill(
    `${smooth(
      Array.from({ length: 15 }, (_, i): [number, number] => [i * 90 - 120 + shift, y + (i % 2 ? 9 : -9)]),
      { closed: false },
    )}L1200 1700L-200 1700Z`,
    colour,
  );

/** How fast a boat may go here. */
export const sign = group(
  {},
  fill('M484 700h32v260h-32Z', DEEP),
  fill(circle(500, 474, 276), DEEP),
  fill(circle(500, 466, 270), WHITE),
  path(circle(500, 466, 232), { fill: 'none', stroke: RED, strokeWidth: 62 }),
  fill('M520 300H584V512H628V572H584V640H512V572H372V512ZM512 404L440 512H512Z', DEEP),
);

/** A poster of a chase: the speed that it goes at, and who keeps up with it. */
export const fourMiles = () =>
  svg(
    1000,
    1667,
    fill('M0 0H1000V1667H0Z', SUN),
    fill('M0 930C200 880 360 900 520 880C700 858 860 890 1000 862V1100H0Z', '#F59A12'),
    sign,
    named('constable policewoman officer', place(constable, { x: 886, y: 930, scale: 1.2 })),
    fill('M0 928H1000V962H0Z', WHITE),
    wave(1040, 0, WATER),
    named('boat ship barge', place(boat, { x: 24, y: 1066, scale: 0.8 })),
    wave(1064, 45, '#15727E'),
    named('duck bird', place(duck, { x: 880, y: 1102, scale: 1.05 })),
    wave(1110, 10, '#105A68'),
    wave(1240, 60, '#0D4858'),
    wave(1400, 20, '#0B3848'),
    wave(1560, 50, DEEP),
    // The sign once more, in pieces.
    [
      [1196, 150, RED],
      [1252, 250, WHITE],
      [1316, 190, RED],
      [1384, 210, WHITE],
      [1450, 120, RED],
      [1520, 70, WHITE],
    ]
      .map(([y, half, colour]) =>
        path(
          stroke([
            [500 - Number(half), Number(y), 0],
            [500, Number(y) + 5, 17],
            [500 + Number(half), Number(y), 0],
          ]),
          { fill: `${colour}`, opacity: 0.75 },
        ),
      )
      .join(''),
  );
