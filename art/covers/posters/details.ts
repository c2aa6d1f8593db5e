/*
 * Draws the small parts laid over a portrait's garments, such as creases, buttons, belts and
 * flaps, as SVG strings. drawGarmentDetails looks each garment up in the details table and joins
 * the results in the order given, so a later garment's parts are painted over those of an earlier
 * one. The table's functions combine a few shared helpers with the wearer's colours and
 * measurements, and creaseColour also serves the arms drawn elsewhere.
 */
import { clipToPath, drawDot, strokedPath } from '../../heads/visage/lines';
import { deepenColour, mix, parseHexColour } from '../../lib/colour';
import { type BustMeasurements, drawLitShape, mirrorPath, PORTRAIT_HEM_Y } from './clothDrawing';
import type { PortraitGarmentName } from './cloths';

/**
 * A garment without an entry in the table adds an empty string, so it needs no placeholder there.
 */
export const drawGarmentDetails = (cloths: readonly PortraitGarmentName[], worn: BustMeasurements) =>
  cloths.map(one => details[one]?.(worn) ?? '').join('');

/**
 * A crease darker than a nearly black cloth would vanish, so such a cloth gets a lighter one.
 * '#303840' has 64 as its brightest channel, below 72, and is mixed with white; '#503840' reaches
 * 80 and is deepened.
 */
export const creaseColour = (colour: string) =>
  Math.max(...parseHexColour(colour)) < 72 ? mix(colour, '#FFFFFF', 0.17) : deepenColour(colour, 0.22);

const pair = (d: string, colour: string, width = 11) =>
  strokedPath(d, colour, width) + strokedPath(mirrorPath(d), colour, width);
/**
 * Buttons that would start at or below the hem are dropped. From 1520 the candidates are 1520,
 * 1680, 1840 and 2000.
 */
const buttons = (colour: string, from: number, x = 560) =>
  [0, 160, 320, 480]
    .flatMap(down => (from + down < PORTRAIT_HEM_Y ? drawDot(x, from + down, 24, colour) : []))
    .join('');
/**
 * Runs from -300 to 1300, past both sides of the 1000 wide drawing, so its ends stay out of sight.
 * Both edges sag alike, by 25.5 in the middle (three quarters of 34), which keeps the height even.
 */
const band = (colour: string, y: number, high: number) =>
  drawLitShape(
    `M-300 ${y}C200 ${y + 34} 800 ${y + 34} 1300 ${y}V${y + high}C800 ${y + high + 34} 200 ${y + high + 34} -300 ${y + high}Z`,
    colour,
  );
/**
 * The smaller shape in the belt's own colour makes the buckle look like an open frame. At y 1740
 * the sagging band covers 1765.5 to 1849.5 in the middle and the buckle 1752 to 1862, so it juts
 * out above and below.
 */
const belt = (colour: string, buckle: string, y = 1740) =>
  band(colour, y, 84) +
  drawLitShape(`M440 ${y + 12}H560V${y + 122}H440Z`, buckle) +
  drawLitShape(`M468 ${y + 40}H532V${y + 94}H468Z`, colour);
/**
 * With half 300 the flap runs from 584 to 704 and its tip hangs at 644.
 */
const flap = (half: number, colour: string) => {
  const [from, to] = [500 + half * 0.28, 500 + half * 0.68];
  return pair(`M${from} 1320H${to}V1364L${(from + to) / 2} 1394L${from} 1364Z`, colour);
};
const folds = (colour: string) => pair('M360 1830C366 1900 352 1950 346 2010M452 1840V2010', creaseColour(colour));

const details: Partial<Record<PortraitGarmentName, (worn: BustMeasurements) => string>> = {
  uniform: ({ colour, trim, half }) => flap(half, creaseColour(colour)) + belt(deepenColour(colour, 0.34), trim),
  suit: ({ colour, half }) =>
    strokedPath(`M500 1520C510 1700 512 1860 520 ${PORTRAIT_HEM_Y}`, creaseColour(colour), 11) +
    drawDot(548, 1600, 22, creaseColour(colour)) +
    drawDot(554, 1770, 22, creaseColour(colour)) +
    drawLitShape(
      `M${500 + half * 0.42} 1262L${500 + half * 0.5} 1206L${500 + half * 0.58} 1248L${500 + half * 0.66} 1210L${500 + half * 0.72} 1262Z`,
      '#FBF8F2',
    ) +
    strokedPath(`M${500 + half * 0.4} 1266H${500 + half * 0.74}`, creaseColour(colour), 11),
  upturned: ({ colour, trim }) =>
    strokedPath(`M500 1420V${PORTRAIT_HEM_Y}`, creaseColour(colour), 11) +
    buttons(trim, 1520) +
    pair('M690 1700L760 1860', creaseColour(colour), 14),
  fur: ({ colour, trim }) =>
    strokedPath(`M500 1200V${PORTRAIT_HEM_Y}`, trim, 13) + buttons(trim, 1330) + belt(deepenColour(colour, 0.3), trim),
  roll: ({ colour }) => pair(`M560 1040V${PORTRAIT_HEM_Y}M640 1050V${PORTRAIT_HEM_Y}`, creaseColour(colour)),
  plain: ({ colour }) => pair('M640 1900C600 1930 570 1940 540 1940', creaseColour(colour)),
  // The order matters: the band covers the lower end of the slanting strip, and the two hanging
  // ends are painted after the band they start from.
  crossed: ({ colour, trim }) =>
    drawLitShape(`M630 1830V${PORTRAIT_HEM_Y}H730Z`, colour) +
    strokedPath('M655 1430L800 1730', trim, 74) +
    band(mix(trim, colour, 0.2), 1740, 120) +
    strokedPath('M500 1740L476 1880M520 1740L552 1866', trim, 40) +
    folds(colour),
  scoop: ({ colour, trim }) => band(trim, 1720, 56) + folds(colour),
  peter: ({ colour, trim }) =>
    strokedPath(`M500 990V${PORTRAIT_HEM_Y}`, creaseColour(colour), 11) + buttons(trim, 1140, 540),
  hoodie: ({ colour }) =>
    strokedPath(`M330 ${PORTRAIT_HEM_Y}L390 1660H610L670 ${PORTRAIT_HEM_Y}`, creaseColour(colour), 13),
  apron: () => strokedPath('M400 1710H600V1840C600 1890 400 1890 400 1840Z', '#C9C2D2', 11),
  bib: ({ colour }) => strokedPath('M420 1330H580V1450L500 1500L420 1450Z', creaseColour(colour), 11),
  waistcoat: ({ colour, trim, half }) =>
    strokedPath(`M500 1400V${PORTRAIT_HEM_Y}`, creaseColour(colour), 11) +
    buttons(trim, 1500, 536) +
    pair(`M${500 + half * 0.36} 1700L${500 + half * 0.66} 1680`, creaseColour(colour), 13),
  gown: ({ colour, trim }) => band(trim, 1720, 56) + folds(colour),
  standing: ({ colour, trim }) =>
    strokedPath('M500 1360V1730', creaseColour(colour), 11) + band(trim, 1720, 56) + folds(colour),
  ruff: ({ colour, trim }) =>
    strokedPath(`M500 1030V${PORTRAIT_HEM_Y}`, creaseColour(colour), 11) + buttons(trim, 1130, 540),
  plates: ({ colour, trim }) =>
    strokedPath('M500 1010V1800', creaseColour(colour), 11) + belt(deepenColour(colour, 0.3), trim),
  // The belt is far wider than the body, so it is clipped to the gap between the cloak's edges.
  cloak: ({ colour, trim }) =>
    clipToPath(
      'M500 1030C410 1260 346 1700 362 2010H638C654 1700 590 1260 500 1030Z',
      belt(deepenColour(colour, 0.6), trim),
    ),
  leaves: ({ colour, trim }) => belt(deepenColour(colour, 0.3), trim),
};
