/**
 * Reads the geometry of SVG markup without a DOM. Transform lists become one matrix of six
 * numbers, and shapes become a few points that roughly show their extent. Attributes are cut out
 * of the tag text, and paths are walked with a current position so that relative commands come out
 * absolute. Rectangles are turned into path data and take the same route.
 */
export type SvgMatrix = readonly [a: number, b: number, c: number, d: number, x: number, y: number];
export type PlaneVector = readonly [x: number, y: number];

export const IDENTITY_MATRIX: SvgMatrix = [1, 0, 0, 1, 0, 0];
/**
 * Copes with numbers that run together: 1-2.5.5 reads as 1, -2.5 and .5.
 */
const NUMBERS = /-?(?:\d*\.)?\d+(?:e-?\d+)?/gi;

export const at = ([a, b, c, d, x, y]: SvgMatrix, [px, py]: PlaneVector): PlaneVector => [
  a * px + c * py + x,
  b * px + d * py + y,
];
/**
 * The product applies the second matrix first, which is why the second one's offset is sent
 * through the first.
 */
export const multiplyMatrices = (one: SvgMatrix, [e, f, g, h, x, y]: SvgMatrix): SvgMatrix => {
  const [a, b, c, d] = one;
  return [a * e + c * f, b * e + d * f, a * g + c * h, b * g + d * h, ...at(one, [x, y])];
};

/**
 * Functions are multiplied in written order, so the last one acts on a point first. Names not
 * handled here leave the matrix as it is, and no transform gives the identity.
 */
export function parseTransform(transform = ''): SvgMatrix {
  let all = IDENTITY_MATRIX;
  for (const [, name, text] of transform.matchAll(/(\w+)\(([^)]*)\)/g)) {
    const [x = 0, y, z] = (text!.match(NUMBERS) ?? []).map(Number);
    // A missing second number means 0 for a move but the same factor again for a scale.
    if (name === 'translate') all = multiplyMatrices(all, [1, 0, 0, 1, x, y ?? 0]);
    if (name === 'scale') all = multiplyMatrices(all, [x, 0, 0, y ?? x, 0, 0]);
    if (name === 'skewX') all = multiplyMatrices(all, [1, 0, Math.tan((x * Math.PI) / 180), 1, 0, 0]);
    if (name === 'rotate') {
      const [cos, sin] = [Math.cos((x * Math.PI) / 180), Math.sin((x * Math.PI) / 180)];
      const [cx, cy] = [y ?? 0, z ?? 0];
      // The offset keeps the centre fixed: for 90 degrees around 10 0 it is 10 -10, and the point
      // 10 0 turns to 0 10 and moves back to 10 0.
      all = multiplyMatrices(all, [cos, sin, -sin, cos, cx - cos * cx + sin * cy, cy - sin * cx - cos * cy]);
    }
  }
  return all;
}

/**
 * Numbers used by one round of a command; letters not listed, such as Z, are skipped.
 */
const COUNT: Record<string, number> = { M: 2, L: 2, T: 2, H: 1, V: 1, C: 6, S: 4, Q: 4, A: 7 };

export function parsePathCoordinates(d: string): PlaneVector[] {
  const found: PlaneVector[] = [];
  let [x, y] = [0, 0];
  for (const [, letter, text] of d.matchAll(/([a-zA-Z])([^a-zA-Z]*)/g)) {
    const kind = letter!.toUpperCase();
    const isNear = letter !== kind;
    const count = COUNT[kind];
    if (!count) continue;
    const all = (text!.match(NUMBERS) ?? []).map(Number);
    // One letter may be followed by several rounds, and an incomplete last round is ignored.
    for (let i = 0; i + count <= all.length; i += count) {
      const [fx, fy] = [x, y];
      if (kind === 'H') x = all[i]! + (isNear ? fx : 0);
      else if (kind === 'V') y = all[i]! + (isNear ? fy : 0);
      else {
        // A control point may lie far off the curve, so the middle between it and the start is
        // recorded: from 0 0 with control 100 0 that is 50 0.
        if (count === 6 || count === 4)
          for (let k = 0; k + 2 < count; k += 2)
            found.push([(fx + all[i + k]! + (isNear ? fx : 0)) / 2, (fy + all[i + k + 1]! + (isNear ? fy : 0)) / 2]);
        x = all[i + count - 2]! + (isNear ? fx : 0);
        y = all[i + count - 1]! + (isNear ? fy : 0);
      }
      found.push([x, y]);
    }
  }
  return found;
}

/**
 * Path data is tried first, then a width marks a rectangle; anything else is read as a circle or
 * ellipse and gives eight points, 45 degrees apart.
 */
export function parseShapeCoordinates(tag: string): PlaneVector[] {
  const d = readSvgAttribute(tag, 'd');
  if (d) return parsePathCoordinates(d);
  const number = (name: string, other = 0) => Number(readSvgAttribute(tag, name) ?? other);
  if (readSvgAttribute(tag, 'width')) {
    const [x, y, wide, high] = [number('x'), number('y'), number('width'), number('height')];
    return parsePathCoordinates(`M${x} ${y}h${wide}v${high}h${-wide}`);
  }
  const [x, y, r] = [number('cx'), number('cy'), number('r')];
  const [rx, ry] = [number('rx', r), number('ry', r)];
  return Array.from({ length: 8 }, (_, i) => [
    x + rx * Math.cos((i * Math.PI) / 4),
    y + ry * Math.sin((i * Math.PI) / 4),
  ]);
}

/**
 * Gives undefined for a missing attribute, so callers can set a default with `??`.
 */
export function readSvgAttribute(tag: string, name: string) {
  const key = `${name}="`;
  let from = tag.indexOf(key);
  // Skips attributes whose names only end with this name.
  while (from > 0 && !/\s/.test(tag[from - 1]!)) from = tag.indexOf(key, from + 1);
  return from < 0 ? undefined : tag.slice(from + key.length, tag.indexOf('"', from + key.length));
}

/**
 * Captures the closing slash, name, attributes and self-closing slash. The global flag makes
 * `exec` and `test` keep a position between calls; `matchAll` works on a copy.
 */
export const SVG_TAG_PATTERN = /<(\/?)(\w+)([^>]*?)(\/?)>/g;
