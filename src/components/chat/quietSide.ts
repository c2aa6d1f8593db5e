/** 1 for the right. */
export type Side = 1 | -1;

/** Where in a scene somebody stands: how far from its middle, how wide, and from where to where, in parts of the scene. */
interface Stand {
  aside: number;
  width: number;
  top: number;
  bottom: number;
}

/** Lines close together are letters, faces and small things: what a scene is about. A wall or a sky has few. */
const WEIGHT = 1.5;
/** A head is so much narrower than its shoulders, and takes this part of the height. */
const HEAD = { width: 0.52, height: 0.46 };
/** Most scenes are drawn with room on the right: somebody who would hide nearly as much on the left stands there. */
const BALANCE = 0.48;

/** On which side somebody hides less of a scene; `pixels` is a small copy of it, each with red, green, blue and how solid it is. */
export function quietSide(pixels: ArrayLike<number>, columns: number, stand: Stand): Side {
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
