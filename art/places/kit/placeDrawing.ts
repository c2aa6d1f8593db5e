/*
 * Builds the SVG text for pictures on a canvas of 1000 by 1778 units. The helpers return strings,
 * which callers join in painting order, so that later parts cover earlier ones. Things from the
 * shared stock are measured, scaled to a wanted height and stood on a ground line, with their dark
 * outlines removed or recoloured. A finished picture has three layers that share one
 * transformation, so that shadows and lights stay in line with the drawing.
 */
import { drawLettering } from '../../lib/letters';
import { markMovablePart } from '../../lib/movableParts';
import { box, polygon } from '../../lib/path';
import { createDrawingRandom, type DrawingRandom } from '../../lib/random';
import { gradientFillBetween, path, place, radialGradientFill, type SvgAttributes, stop } from '../../lib/svg';
import type { ThingName } from '../../things/drawings';
import { type DrawnThing, drawThing, measureThing } from '../../things/drawThing';

/** Phones, tablets and desktops all show the part between y = 260 and 590. */
export const [PLACE_WIDTH, PLACE_HEIGHT] = [1000, 1778];

export const fill = (d: string, colour: string, look: SvgAttributes = {}) => path(d, { fill: colour, ...look });
export const rect = (x: number, y: number, w: number, h: number, colour: string, round = 0, look?: SvgAttributes) =>
  fill(box(x, y, w, h, round), colour, look);
export const drawLine = (d: string, colour: string, width = 6, look: SvgAttributes = {}) =>
  path(d, {
    fill: 'none',
    stroke: colour,
    strokeWidth: width,
    strokeLinecap: 'round',
    strokeLinejoin: 'round',
    ...look,
  });
/** `text` contains the corners of a polygon, written as "x y, x y". */
export const fillArea = (text: string, colour: string, look?: SvgAttributes) =>
  fill(`M${text.replaceAll(',', 'L')}Z`, colour, look);
export const fillPolygon = (corners: readonly (readonly [number, number])[], colour: string) =>
  fill(polygon(corners.map(([x, y]) => [x, y])), colour);

/**
 * `x` is the centre of the text and `y` the middle of its height. The lettering's width is in its
 * own units and must be scaled before it is halved: at a height of 68 the scale is 2, and
 * lettering 100 wide starts at `x` - 100.
 */
export function writing(text: string, x: number, y: number, high: number, colour: string, weight = 5.6) {
  const { drawing, width } = drawLettering(text, colour, { weight });
  const scale = high / 34;
  return place(drawing, { x: x - (width / 2) * scale, y: y - high / 2, scale });
}

export const verticalGradient = (colours: string[], from = 0, to = PLACE_HEIGHT) =>
  gradientFillBetween(colours, 0, from, 0, to);

export const drawRepeatedly = (count: number, draw: (i: number) => string) =>
  Array.from({ length: count }, (_, i) => draw(i)).join('');
/**
 * One generator serves the whole series, so a callback that takes more numbers also changes the
 * later drawings.
 */
export function drawManyRandomly(count: number, seed: number, draw: (random: DrawingRandom, i: number) => string) {
  const random = createDrawingRandom(seed);
  return drawRepeatedly(count, i => draw(random, i));
}

export interface ThingPlacementOptions {
  colour?: string;
  flip?: boolean;
  turn?: number;
  as?: Pick<DrawnThing, 'gait' | 'phase' | 'less'>;
  edge?: string;
}

/**
 * The patterns remove outline attributes, then groups painted wholly in the outline colour, then a
 * dark line lying directly under another line with the same path. A group match ends at the first
 * closing tag, so such a group must not contain another. `replaceAll` throws if a pattern lacks
 * the `g` flag.
 */
const EDGES = [
  / stroke="#0A0613" stroke-width="[\d.]+" stroke-linejoin="round"(?: stroke-linecap="round")?/g,
  /<g fill="#0A0613" stroke="#0A0613"[^>]*>.*?<\/g>/gs,
  /<path d="([^"]*)" fill="none" stroke="#0A0613"[^>]*\/>(?=<path d="\1" fill="none" stroke=")/g,
];

const CALLED: Partial<Record<ThingName, string>> = {
  boots: 'boot shoe',
  highheels: 'shoe heel highheel',
  rockinghorse: 'horse rockinghorse toy',
  alarmclock: 'clock alarm alarmclock',
  paperboat: 'boat paperboat ship paper',
  paperlantern: 'lantern lamp',
  streetlamp: 'lamp streetlamp lantern',
  desklamp: 'lamp desklamp',
  wateringcan: 'can wateringcan',
  teddybear: 'teddy bear teddybear toy',
  grandfatherclock: 'clock grandfatherclock pendulum',
  football: 'ball football',
  hound: 'dog hound puppy',
  tomcat: 'cat tomcat kitten',
  cup: 'cup mug tea coffee',
  bucket: 'bucket pail',
  feather: 'feather quill',
  chessking: 'king chessking figure',
  trafficlight: 'trafficlight light',
};

export const drawPlacedThing = (name: ThingName, x: number, foot: number, high: number, put?: ThingPlacementOptions) =>
  markMovablePart(CALLED[name] ?? name, drawStandingThing(name, x, foot, high, put));

export function drawStandingThing(
  name: ThingName,
  x: number,
  foot: number,
  high: number,
  { colour, flip, turn = 0, edge, as }: ThingPlacementOptions = {},
) {
  // Only the name is measured, so colour and pose do not change the scale.
  const size = measureThing({ name });
  const scale = high / size.height;
  // Comments go first, because the last outline pattern needs its two paths to be direct
  // neighbours.
  const whole = drawThing({ name, colour, ...as }).replaceAll(/<!--.*?-->/g, '');
  const drawing = edge
    ? whole.replaceAll('#0A0613', edge)
    : EDGES.reduce((bare, one) => bare.replaceAll(one, ''), whole).replaceAll('#0A0613', '#2A2233');
  // Moves the bottom centre of the measured box to the origin, so that the thing grows upwards
  // from its foot when scaled.
  const at = `translate(${-size.x - size.width / 2} ${-size.y - size.height})`;
  return place(`<g transform="${at}">${drawing}</g>`, { x, y: foot, scale, turn, flip });
}

/**
 * Drawing of a place, with its shadows (`dark`) and lights (`light`), which are printed as patterns of dots or lines.
 */
export interface PlaceDrawingLayers {
  drawing: string;
  /**
   * Printing uses only the opacity of this layer; the shadow colour comes from the print style.
   */
  dark: string;
  light: string;
  inks?: string[];
}

/** `lift` removes part of the sky, so that distant things are visible on phones. */
export const createPlaceDrawing = (
  drawing: string[],
  { dark = [], light = [], inks, lift = 0 }: { dark?: string[]; light?: string[]; inks?: string[]; lift?: number } = {},
): PlaceDrawingLayers => {
  // A `lift` of 178 gives a scale of 1778 / 1600 = 1.11. The bottom edge and the vertical centre
  // line stay where they are, while the top 178 units and about 50 units on either side leave the
  // picture.
  const scale = PLACE_HEIGHT / (PLACE_HEIGHT - lift);
  const seen = (parts: string[]) =>
    `<g transform="translate(${(PLACE_WIDTH / 2) * (1 - scale)} ${-lift * scale}) scale(${scale})">${parts.join('')}</g>`;
  return { inks, drawing: seen(drawing), dark: seen(dark), light: seen(light) };
};

export const drawShine = (x: number, y: number, r: number, colour: string, strength = 0.7) =>
  fill(
    box(x - r, y - r, r * 2, r * 2),
    radialGradientFill([stop(0, colour, strength), stop(0.35, colour, strength * 0.45), stop(1, colour, 0)], x, y, r),
  );

export const drawLightShaft = (corners: string, colour: string, from = 0.5, to = 0, blur = 8) => {
  // Splitting at the commas leaves a space before later corners, hence the `trim`; without it the
  // first field would be empty and `x` would be read as `y`.
  const ys = corners.split(',').map(corner => Number(corner.trim().split(/\s+/)[1]));
  return fillArea(
    corners,
    gradientFillBetween([stop(0, colour, from), stop(1, colour, to)], 0, Math.min(...ys), 0, Math.max(...ys)),
    {
      blur,
    },
  );
};

/**
 * The rectangle covers the whole canvas, but beyond `reach` the gradient keeps its last stop,
 * which is clear. With `foot` and a reach of 400 the shadow fades from y = 1778 up to 1378.
 */
export const drawEdgeShadow = (side: 'top' | 'foot' | 'left' | 'right', reach: number, strength = 0.7) => {
  const [x1, y1, x2, y2] = {
    top: [0, 0, 0, reach],
    foot: [0, PLACE_HEIGHT, 0, PLACE_HEIGHT - reach],
    left: [0, 0, reach, 0],
    right: [PLACE_WIDTH, 0, PLACE_WIDTH - reach, 0],
  }[side] as [number, number, number, number];
  return rect(
    0,
    0,
    PLACE_WIDTH,
    PLACE_HEIGHT,
    gradientFillBetween([stop(0, '#000000', strength), stop(1, '#000000', 0)], x1, y1, x2, y2),
  );
};

export const drawGroundShadow = (x: number, y: number, half: number, strength = 0.35) =>
  `<ellipse cx="${x}" cy="${y}" rx="${half}" ry="${half * 0.14}" fill="#0A0613" fill-opacity="${strength}"/>`;
