/** -1: left, 1: right. */
export type HorizontalSide = 1 | -1;

/** Position of a character in a scene, as shares of the scene's size. */
interface Stand {
  aside: number;
  width: number;
  top: number;
  bottom: number;
}

/**
 * Exponent for the difference between neighbouring pixels: strong edges count more, because they belong to faces, text
 * or small objects, not to a wall or the sky.
 */
const WEIGHT = 1.5;
const HEAD = { width: 0.52, height: 0.46 };
/**
 * The character stands on the left only if this share of the hidden details, or less, would be there. Most scenes are
 * drawn with free space on the right.
 */
const BALANCE = 0.48;

/** `pixels` is a small copy of the scene in RGBA. */
export function findLeastDetailedSide(pixels: ArrayLike<number>, columns: number, stand: Stand): HorizontalSide {
  const rows = pixels.length / 4 / columns;
  const between = (a: number, b: number) =>
    Math.hypot(pixels[a]! - pixels[b]!, pixels[a + 1]! - pixels[b + 1]!, pixels[a + 2]! - pixels[b + 2]!);
  function hidden(middle: number, width: number, top: number, bottom: number) {
    const left = Math.round((middle - width / 2) * columns);
    const right = Math.round((middle + width / 2) * columns);
    let sum = 0;
    for (let row = Math.round(top * rows); row < Math.min(rows - 1, Math.round(bottom * rows)); row++)
      for (let column = Math.max(0, left); column < Math.min(columns - 1, right); column++) {
        const here = 4 * (row * columns + column);
        sum += (between(here, here + 4) + between(here, here + 4 * columns)) ** WEIGHT;
      }
    return sum;
  }
  const { aside, width, top, bottom } = stand;
  const chin = top + HEAD.height * (bottom - top);
  const [left, right] = [0.5 - aside, 0.5 + aside].map(
    x => hidden(x, HEAD.width * width, top, chin) + hidden(x, width, chin, bottom),
  ) as [number, number];
  return left < BALANCE * (left + right) ? -1 : 1;
}
