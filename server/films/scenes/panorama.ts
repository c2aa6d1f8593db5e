/** Pictures of one place side by side, as one that goes round: whoever walks on and on passes no mirror. */

/** So much of each picture lies over the next one, by parts of its width. */
const OVER = 0.42;
/** Both are seen there at once, by parts of the width: clouds go over into others, and trees have a seam. */
const [SKY, LAND] = [0.12, 0.012];
/** So many widths of one picture pass before the first of so many is seen again. */
export const roundOf = (count: number) => count * (1 - OVER);

export interface Panorama {
  /** Three bytes a pixel. */
  data: Uint8Array;
  width: number;
  /** The column at which the first picture begins. */
  from: number;
}

export function panoramaOf(pictures: readonly Uint8Array[], width: number, height: number): Panorama {
  const over = Math.round(width * OVER);
  const own = width - over;
  const whole = own * pictures.length;
  const data = new Uint8Array(whole * height * 3);
  for (const [i, picture] of pictures.entries()) {
    const next = pictures[(i + 1) % pictures.length]!;
    const seam = seamOf(picture, next, { width, height, over });
    for (let row = 0; row < height; row++) {
      const middle = seam[row]!;
      const most = (isAlike(picture, next, { row, width, over, at: middle }) ? SKY : LAND) * width;
      const soft = Math.max(1, Math.min(most, middle, over - middle));
      for (let column = over; column < width; column++) {
        const into = column - own;
        const share = into < 0 ? 0 : Math.min(1, Math.max(0, 0.5 + (into - middle) / (2 * soft)));
        const [from, other, to] = [
          (row * width + column) * 3,
          (row * width + into) * 3,
          (row * whole + i * own + column - over) * 3,
        ];
        for (let c = 0; c < 3; c++)
          data[to + c] = share ? picture[from + c]! * (1 - share) + next[other + c]! * share : picture[from + c]!;
      }
    }
  }
  return { data, width: whole, from: whole - over };
}

/** How much the end of one picture and the beginning of the next differ in one place. */
function apartAt(one: Uint8Array, other: Uint8Array, row: number, column: number, width: number, over: number) {
  const [a, b] = [(row * width + width - over + column) * 3, (row * width + column) * 3];
  return Math.abs(one[a]! - other[b]!) + Math.abs(one[a + 1]! - other[b + 1]!) + Math.abs(one[a + 2]! - other[b + 2]!);
}

/** Trees have edges, and clouds have none. */
const EDGED = 60;
/** Below that, by parts of the height, there are none. */
const CLOUDS = 0.42;
const isEdged = (picture: Uint8Array, row: number, column: number, width: number) => {
  const [a, b] = [(row * width + column) * 3, (row * width + Math.min(width - 1, column + 3)) * 3];
  return [0, 1, 2].reduce((sum, c) => sum + Math.abs(picture[a + c]! - picture[b + c]!), 0) > EDGED;
};

/** Only clouds differ there, and no trees. */
function isAlike(
  one: Uint8Array,
  other: Uint8Array,
  { row, width, over, at }: { row: number; width: number; over: number; at: number },
) {
  const reach = Math.round(SKY * width);
  const isHigh = row < CLOUDS * (one.length / width / 3);
  const isEdgy = (column: number) =>
    isEdged(one, row, width - over + column, width) || isEdged(other, row, column, width);
  for (let column = Math.max(0, at - reach); column < Math.min(over, at + reach); column += 2)
    if (isHigh ? isEdgy(column) : apartAt(one, other, row, column, width, over) > 130) return false;
  return true;
}

/** From above to below where the two are most alike: for each row, so far into the part that both have. */
function seamOf(
  one: Uint8Array,
  other: Uint8Array,
  { width, height, over }: { width: number; height: number; over: number },
): Int32Array {
  const costs = new Float32Array(over * height);
  const apartOf = new Float32Array(over);
  // Not along the edge of a tree either.
  const margin = Math.max(2, Math.round(width * 0.012));
  const reach = SKY * width;
  for (let row = 0; row < height; row++) {
    for (let column = 0; column < over; column++) apartOf[column] = apartAt(one, other, row, column, width, over);
    for (let column = 0; column < over; column++) {
      let apart = 0;
      for (let near = Math.max(0, column - margin); near <= Math.min(over - 1, column + margin); near++)
        if (apartOf[near]! > apart) apart = apartOf[near]!;
      // Nor where there is no room for one picture to go over into the other.
      if (row < CLOUDS * height) apart += 40 * Math.max(0, 1 - Math.min(column, over - column) / reach);
      const at = row * over + column;
      if (!row) costs[at] = apart;
      else {
        const above = at - over;
        const left = column ? costs[above - 1]! : Number.POSITIVE_INFINITY;
        const right = column < over - 1 ? costs[above + 1]! : Number.POSITIVE_INFINITY;
        costs[at] = apart + Math.min(costs[above]!, left + 2, right + 2);
      }
    }
  }
  const seam = new Int32Array(height);
  const lowest = (row: number, from: number, to: number) => {
    let best = from;
    for (let column = from; column <= to; column++)
      if (costs[row * over + column]! < costs[row * over + best]!) best = column;
    return best;
  };
  seam[height - 1] = lowest(height - 1, 0, over - 1);
  for (let row = height - 2; row >= 0; row--) {
    const last = seam[row + 1]!;
    seam[row] = lowest(row, Math.max(0, last - 1), Math.min(over - 1, last + 1));
  }
  return seam;
}
