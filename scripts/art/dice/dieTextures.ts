/*
 * Draws the surface of a die as five square pictures that share one layout: colour, normals,
 * roughness, metal and opacity. Two black and white masks, one for the engraving and one for the
 * edges between the sides, are rendered first, and all pictures except the colour are calculated
 * from them pixel by pixel. The layout comes from the mesh functions, so the drawings lie where
 * the texture coordinates of the model expect them. The results are sharp pipelines; the caller
 * chooses the file format.
 */
import sharp from 'sharp';
import { brandColours, mix, shade, tintColour } from '../../../art/lib/colour';
import { drawLettering } from '../../../art/lib/letters';
import { render } from '../../../art/lib/render';
import { group, path, radialGradientFill, wrapInSvg } from '../../../art/lib/svg';
import type { Die, DieSide, EngravedNumber } from './die';
import { getFlatPartOfSide, getTextureGridSize, getTexturePosition } from './mesh';
import { addVectors, interpolateVectors as blend, scale, type Vector3D } from './solid';

/**
 * Units in the drawings for one cell of the texture grid. The pixel size is set separately by the
 * width when rendering.
 */
const TEXTURE_CELL_SIZE = 200;
const GOLD = '#FFD9A0';

export interface DieTextures {
  colour: sharp.Sharp;
  /** Normal map, for grooves that are too fine for the model. */
  normal: sharp.Sharp;
  roughness: sharp.Sharp;
  metal: sharp.Sharp;
  opacity: sharp.Sharp;
}

export async function drawDieTextures(die: Die, width: number): Promise<DieTextures> {
  const size = { width, height: width };
  const grooves = await grey(createEngravingMask(die), width);
  const trim = await grey(createEdgeMask(die), width);
  // Blurs the grooves, because their slopes reflect the light.
  const depth = await sharp(grooves, { raw: { ...size, channels: 1 } })
    .blur(width / 900)
    .toColourspace('b-w')
    .raw()
    .toBuffer();
  // Calls the function once per pixel, row by row. It has to return exactly as many values as
  // there are channels, otherwise it writes into the next pixel.
  const pixels = (channels: 1 | 3, of: (at: number) => number[]) => {
    const data = Buffer.alloc(width * width * channels);
    for (let at = 0; at < width * width; at++) data.set(of(at), at * channels);
    return sharp(data, { raw: { ...size, channels } });
  };
  // The edge value replaces the body value where the trim is white, then the gold value replaces
  // both in the grooves. For metal, a plain side gives 60, an edge 200 and a groove 120, even
  // where it crosses an edge.
  const mixed = (body: number, edge: number, gold: number) =>
    pixels(1, at => {
      const base = body + ((edge - body) * trim[at]!) / 255;
      return [Math.round(base + ((gold - base) * grooves[at]!) / 255)];
    });
  const steep = 2 / 255;
  return {
    colour: (await render(colours(die), width)).removeAlpha(),
    normal: pixels(3, at => {
      // In the first and last column, a neighbour at - 1 or at + 1 would belong to another row, so
      // the x slope is 0 there. Above the first and below the last row, a missing depth counts as
      // 0.
      const x = at % width;
      const slope = (from: number, to: number) => ((depth[from] ?? 0) - (depth[to] ?? 0)) * steep;
      // White means deep. Where the right neighbour is deeper, the normal leans to the right;
      // where the lower one is deeper, it leans downwards, which is negative because y points up
      // in the normal map.
      const lean: Vector3D = [x && x < width - 1 ? -slope(at - 1, at + 1) : 0, slope(at - width, at + width), 1];
      const length = Math.hypot(...lean);
      // Maps -1 to 1 onto 0 to 255. A flat place, (0, 0, 1), becomes (128, 128, 255); a full step
      // in x, (2, 0, 1), becomes (242, 128, 185).
      return lean.map(value => Math.round(127.5 + (127.5 * value) / length));
    }),
    roughness: mixed(120, 110, 205),
    metal: mixed(60, 200, 120),
    opacity: mixed(246, 255, 255),
  };
}

/**
 * Gives one byte per pixel, so the same index fits the masks and the calculated pictures.
 */
const grey = async (drawing: string, width: number) =>
  (await render(drawing, width)).flatten({ background: '#000' }).toColourspace('b-w').raw().toBuffer();

const sheet = (die: Die, ...drawing: string[]) => {
  const width = getTextureGridSize(die) * TEXTURE_CELL_SIZE;
  return wrapInSvg(width, width, path(`M0 0H${width}V${width}H0Z`, { fill: '#000' }), ...drawing);
};

const round = (value: number) => Math.round(value * 100) / 100;

/** `drawnIn` moves the outline inwards by this share of the side's size. */
function outline(die: Die, side: DieSide, drawnIn = 0) {
  // The side has to be an object from die.sides, because indexOf compares by identity. A share of
  // 0 keeps the corners, 0.11 moves them 11 % of the way to the centre.
  const points = getFlatPartOfSide(die, die.sides.indexOf(side)).map(corner => {
    const [x, y] = getTexturePosition(die, side, blend(corner, side.centre, drawnIn));
    return `${round(x * TEXTURE_CELL_SIZE)} ${round(y * TEXTURE_CELL_SIZE)}`;
  });
  return `M${points.join('L')}Z`;
}

/**
 * Uses the same inset outline and the same marks as the colour drawing, so that the grooves lie
 * under the gold. A change to one has to be made in both.
 */
const createEngravingMask = (die: Die) =>
  sheet(
    die,
    ...die.sides.flatMap(side => [
      path(outline(die, side, 0.11), { fill: 'none', stroke: '#fff', strokeWidth: 1.7, strokeLinejoin: 'round' }),
      ...side.marks.map(mark => figure(die, side, mark, '#fff')),
    ]),
  );

/**
 * Everything is white at first, then the flat parts of the sides are painted black. What stays
 * white is the edges and the unused area.
 */
const createEdgeMask = (die: Die) =>
  sheet(
    die,
    path(`M0 0H9999V9999H0Z`, { fill: '#fff' }),
    ...die.sides.map(side => path(outline(die, side), { fill: '#000' })),
  );

function colours(die: Die) {
  const body = [
    tintColour(brandColours.violet, 0.04),
    mix(brandColours.violet, brandColours.night, 0.55),
    shade(brandColours.night, 0.1),
  ];
  return sheet(
    die,
    path('M0 0H9999V9999H0Z', { fill: tintColour(brandColours.iris, 0.1) }),
    ...die.sides.flatMap(side => {
      const [x, y] = getTexturePosition(die, side, side.centre).map(value => value * TEXTURE_CELL_SIZE) as [
        number,
        number,
      ];
      // The light centre is 12 units above the middle of the side, and the gradient reaches 92
      // units.
      return [
        path(outline(die, side), {
          fill: radialGradientFill(body, x, y - TEXTURE_CELL_SIZE * 0.06, TEXTURE_CELL_SIZE * 0.46),
        }),
        path(outline(die, side, 0.11), { fill: 'none', stroke: mix(GOLD, brandColours.rose, 0.4), strokeWidth: 2 }),
        ...side.marks.map(mark => figure(die, side, mark, GOLD)),
      ];
    }),
  );
}

function figure(die: Die, side: DieSide, { value, place, up, size }: EngravedNumber, paint: string) {
  const { drawing, width, height } = drawNumeral(value, die.sides.length, paint);
  const [x, y] = getTexturePosition(die, side, place);
  const [headX, headY] = getTexturePosition(die, side, addVectors(place, scale(up, size)));
  // 0 when the head points to the top of the picture, 90 when it points right: clockwise, as SVG
  // rotates.
  const angle = (Math.atan2(headX - x, y - headY) * 180) / Math.PI;
  // Scales 34 units, the height of plain digits, to the size of the mark: a size of 0.34 cells is
  // 68 units, so the zoom is 2. With the line below, the divisor is 39.5 and the digits become
  // smaller, about 1.72.
  const zoom = (Math.hypot(headX - x, headY - y) * TEXTURE_CELL_SIZE) / (17 + height / 2);
  // SVG applies these from right to left: the number is centred on the origin, scaled and rotated
  // there, and then moved to its place.
  const transform = [
    `translate(${round(x * TEXTURE_CELL_SIZE)} ${round(y * TEXTURE_CELL_SIZE)})`,
    `rotate(${round(angle)}) scale(${round(zoom)})`,
    `translate(${round(-width / 2)} ${-height / 2})`,
  ];
  return group({ transform: transform.join(' ') }, drawing);
}

/** The number gets a line below it if 6 and 9 could be confused. */
export function drawNumeral(value: number, sides: number, paint: string) {
  const { drawing, width } = drawLettering(String(value), paint, { weight: 6, gap: 8.5 });
  // With fewer than 9 sides there is no 9, so a 6 needs no line. Numbers such as 16 and 19 get
  // none either.
  if (sides < 9 || ![6, 9].includes(value)) return { drawing, width, height: 34 };
  const foot = path(`M1 43H${width - 1}`, { stroke: paint, strokeWidth: 5, strokeLinecap: 'round' });
  return { drawing: drawing + foot, width, height: 45 };
}
