import type { VideoPictureLayer } from './lens';

/** Position in a picture; both values are shares of its size, from 0 to 1. */
export interface PointInPicture {
  x: number;
  y: number;
}

const FIELDS = 40;

/** The focal point is the average position of everything that differs from its surroundings. */
export function findFocalPoint({ data, width, height }: VideoPictureLayer): PointInPicture {
  const at = (column: number, row: number) => {
    const [x, y] = [Math.floor(((column + 0.5) / FIELDS) * width), Math.floor(((row + 0.5) / FIELDS) * height)];
    const i = (y * width + x) * 3;
    return [data[i]!, data[i + 1]!, data[i + 2]!];
  };
  let [sum, x, y] = [0, 0, 0];
  for (let row = 1; row < FIELDS - 1; row++) {
    for (let column = 1; column < FIELDS - 1; column++) {
      const here = at(column, row);
      const around = [at(Math.max(column - 2, 0), row), at(Math.min(FIELDS - 1, column + 2), row)];
      const apart = Math.min(
        ...around.map(other => here.reduce((all, value, c) => all + Math.abs(value - other[c]!), 0)),
      );
      // Areas near the edges of the picture, and areas with little contrast, have a lower weight.
      const weight = apart ** 2 * Math.sin((column / FIELDS) * Math.PI) * Math.sin((row / FIELDS) * Math.PI);
      sum += weight;
      x += weight * column;
      y += weight * row;
    }
  }
  return sum ? { x: x / sum / FIELDS, y: y / sum / FIELDS } : { x: 0.5, y: 0.5 };
}
