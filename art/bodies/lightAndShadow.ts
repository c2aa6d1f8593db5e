/*
 * Turns an SVG drawing into two SVG strings: the colours with few outlines left, and a black and
 * white mask of the shading on them. Regular expressions first remove the dark underlayers that
 * the limb drawing code puts beneath its shapes. One pass over the tags then appends to both
 * strings, while a matrix stack follows the open groups so that sizes and shifts can be measured
 * in drawing units. Tag order matters, because later shapes cover earlier ones in both strings.
 */
import { mix, parseHexColour } from '../lib/colour';
import { darkLineColour, OUTLINE_COLOUR } from './limbs';
import {
  at,
  IDENTITY_MATRIX,
  multiplyMatrices,
  type PlaneVector,
  parsePathCoordinates,
  parseShapeCoordinates,
  parseTransform,
  readSvgAttribute,
  SVG_TAG_PATTERN,
  type SvgMatrix,
} from './svgTransforms';

interface Planes {
  flat: string;
  /** Mask of the shadows: white where light falls, black in full shadow. */
  dark: string;
}

const LIT = '#FFFFFF';
const DARK = '#000000';

/**
 * The root of the determinant is the mean scale: a matrix that scales by 2 and 8 gives 4. A
 * determinant of 0 falls back to 1.
 */
const sizeOf = ([a, b, c, d]: SvgMatrix) => Math.sqrt(Math.abs(a * d - b * c)) || 1;

/**
 * Applies the inverse of the matrix without its translation, since a light direction has length
 * and angle but no position. In a group scaled by 2, a shift of 10 becomes 5.
 */
function convertToGroupCoordinates([a, b, c, d]: SvgMatrix, [x, y]: PlaneVector): PlaneVector {
  const size = a * d - b * c || 1;
  return [(d * x - c * y) / size, (a * y - b * x) / size];
}

/**
 * Twice the shoelace area divided by the perimeter comes close to the width of a long strip. A 100
 * by 20 rectangle gives 4000 * 1.15 / 240, about 19. An outline without length gives 0.
 */
function thickness(all: readonly PlaneVector[]) {
  let [area, round] = [0, 0];
  for (const [i, [x, y]] of all.entries()) {
    const [a, b] = all[(i + 1) % all.length]!;
    area += x * b - a * y;
    round += Math.hypot(a - x, b - y);
  }
  return round ? (Math.abs(area) * 1.15) / round : 0;
}

const isPale = (colour: string) => Math.min(...parseHexColour(colour)) > 214;

/** White shapes get a grey outline, or they would be invisible in front of a bright sky. */
const removeOutline = (tag: string, fill: string) =>
  fill.startsWith('#') && isPale(fill)
    ? tag.replace(/ stroke="#\w{6}"/, ` stroke="${mix(fill, '#3A2A4A', 0.34)}"`)
    : tag.replace(/ stroke(?:-\w+)?="[^"]*"/g, '');

/**
 * Matches the output of drawPartsWithSharedOutline. The backreference demands the same paths in
 * both groups, and the outline may have any colour because recolourOutlines may have changed it.
 */
const GROWN =
  /<g fill="#\w{6}" stroke="#\w{6}" stroke-width="[\d.]+" stroke-linejoin="round">((?:<path d="[^"]*"\/>)+)<\/g><g fill="(#\w{6})">\1<\/g>/g;
/**
 * The lookahead leaves the coloured copy in place, so only the dark path beneath it is removed.
 */
const CLOTH = /<path d="([^"]*)" fill="#0A0613" stroke="#\w{6}"[^>]*\/>(?=<path d="\1")/g;
const PIPE = /<path d="([^"]*)" fill="none" stroke="#0A0613"[^>]*\/>(?=<path d="\1" fill="none" stroke=")/g;
/**
 * The vector points towards the light, and y grows downwards, so -0.4 means light from slightly
 * above.
 */
export const lightDirection = (looksLeft = false): PlaneVector => [looksLeft ? -1 : 1, -0.4];

const SMALL = 46;
const CAST = 9;

/** The drawing must be 1000 wide. */
export function splitIntoLightAndShadow(drawing: string, light: PlaneVector, high: number): Planes {
  const text = drawing
    .replaceAll(GROWN, (_, paths: string, fill: string) => `<part fill="${fill}">${paths}</part>`)
    .replaceAll(CLOTH, '')
    .replaceAll(PIPE, '');
  const long = Math.hypot(...light) || 1;
  const [lx, ly] = [light[0] / long, light[1] / long];
  let [flat, dark] = ['', ''];
  const stack: SvgMatrix[] = [IDENTITY_MATRIX];
  let [clip, names] = [0, 0];
  let part: { fill: string; paths: string } | undefined;

  const solid = (
    shapes: string,
    parts: PlaneVector[][],
    { edge = '', matrix = stack.at(-1)! }: { edge?: string; matrix?: SvgMatrix } = {},
  ) => {
    // Without parts this is -Infinity, which takes the small branch below.
    const thick = Math.max(...parts.map(thickness));
    const far = thick * sizeOf(matrix);
    const on = (way: number) => {
      // The shift uses the matrix of the open group and not that of the shape, because the new
      // group is placed outside the shape's own transform.
      const [x, y] = convertToGroupCoordinates(stack.at(-1)!, [lx * way, ly * way]);
      return `translate(${x.toFixed(1)} ${y.toFixed(1)})`;
    };
    const paint = (tone: string) => `fill="${tone}"${edge && ` stroke="${tone}" ${edge}`}`;
    if (far < SMALL) {
      dark += `<g ${paint(LIT)}>${shapes}</g>`;
      return;
    }
    // The first copy, moved away from the light, casts a shadow on what was drawn before; the
    // second darkens the shape itself.
    dark += `<g transform="${on(-Math.min(CAST, far * 0.3))}" ${paint(DARK)}>${shapes}</g><g ${paint(DARK)}>${shapes}</g>`;
    const spots = parts.flat().map(one => at(matrix, one));
    const [xs, ys] = [spots.map(([x]) => x), spots.map(([, y]) => y)];
    // A shape beyond the picture, or within 4 units of its edge, stays dark without the costlier
    // clip path.
    if (Math.max(...xs) < 4 || Math.min(...xs) > 996 || Math.max(...ys) < 4 || Math.min(...ys) > high - 4) return;
    const name = `p${names++}`;
    // The lit copy moves towards the light but is clipped to the unmoved shape, which leaves a
    // dark rim on the far side.
    dark += `<clipPath id="${name}">${shapes}</clipPath><g clip-path="url(#${name})"><g transform="${on(far * 0.3)}" ${paint(LIT)}>${shapes}</g></g>`;
  };

  for (const [whole, end, name, inner, closed] of text.matchAll(SVG_TAG_PATTERN)) {
    const tag = inner ?? '';
    if (name === 'clipPath') clip += end ? -1 : 1;
    if (clip || name === 'clipPath') {
      flat += whole;
      dark += whole;
      continue;
    }
    if (name === 'part') {
      if (!end) part = { fill: readSvgAttribute(tag, 'fill')!, paths: '' };
      else if (part) {
        flat += `<g fill="${part.fill}">${part.paths}</g>`;
        const paths = [...part.paths.matchAll(/ d="([^"]*)"/g)].map(([, d]) => parsePathCoordinates(d!));
        solid(part.paths, paths);
        part = undefined;
      }
      continue;
    }
    if (part) {
      part.paths += whole;
      continue;
    }
    if (name === 'g') {
      // A self-closing group has no end tag to pop its matrix, so it must not be pushed.
      if (end) stack.pop();
      else if (!closed) stack.push(multiplyMatrices(stack.at(-1)!, parseTransform(readSvgAttribute(tag, 'transform'))));
      flat += whole;
      // Group colours are removed so that shapes in the mask can't inherit them.
      dark += whole.replace(/ (?:fill|stroke)="#\w{6}"/g, '');
      continue;
    }
    const [fill, stroke, lit] = [
      readSvgAttribute(tag, 'fill'),
      readSvgAttribute(tag, 'stroke'),
      readSvgAttribute(tag, 'data-lit'),
    ];
    const shape = `<${name}${tag.replace(/ (?:fill|stroke|stroke-\w+|fill-opacity|data-\w+)="[^"]*"/g, '')}/>`;
    const form = readSvgAttribute(tag, 'data-form');
    if (form) {
      if (form === 'edge') continue;
      if (form === 'lit') flat += removeOutline(whole, fill ?? OUTLINE_COLOUR);
      dark += shape.replace('/>', ` fill="${form === 'lit' ? LIT : DARK}"/>`);
      continue;
    }
    if (!fill || fill === 'none' || !fill.startsWith('#')) {
      if (stroke === OUTLINE_COLOUR) {
        // Strong ink lines stay at opacity 0.42 and faint ones vanish: the paw's toes at 0.6
        // remain, the boot's upper line at 0.4 doesn't.
        if (Number(readSvgAttribute(tag, 'stroke-opacity') ?? 1) > 0.45)
          flat += whole
            .replace(/ stroke-opacity="[^"]*"/, '')
            .replace(`"${OUTLINE_COLOUR}"`, `"${OUTLINE_COLOUR}" stroke-opacity="0.42"`);
      } else flat += whole;
      continue;
    }
    if (lit) {
      flat += whole.replace(/ data-lit="[^"]*"/, '');
      dark += shape.replace('/>', ` fill="${DARK}" fill-opacity="0.4"/>`);
      continue;
    }
    // Both outline colours count, because recolourOutlines replaces the first with the second.
    const isEdged = stroke && stroke !== fill && (stroke === OUTLINE_COLOUR || stroke === darkLineColour(fill));
    const isCloth = stroke === fill;
    if (!isEdged && !isCloth) {
      flat += whole;
      // Large opaque shapes without an outline cover the shadows beneath them; small details leave
      // the mask as it was.
      if (!readSvgAttribute(tag, 'fill-opacity') && thickness(parseShapeCoordinates(tag)) * sizeOf(stack.at(-1)!) > 40)
        dark += shape.replace('/>', ` fill="${LIT}"/>`);
      continue;
    }
    flat += isCloth ? whole : removeOutline(whole, fill);
    solid(shape, [parseShapeCoordinates(tag)], {
      edge: isCloth ? `stroke-width="${readSvgAttribute(tag, 'stroke-width')}" stroke-linejoin="round"` : '',
      matrix: multiplyMatrices(stack.at(-1)!, parseTransform(readSvgAttribute(tag, 'transform'))),
    });
  }
  return { flat, dark };
}
