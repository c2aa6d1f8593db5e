/**
 * Divides a comic page into slanted panels and returns the four corners of each, row by row and
 * from left to right. A layout is chosen by the number of panels and by `turn`; its rows are laid
 * out edge to edge, and then the edges between neighbours move inwards to open the gaps. Lengths
 * are in page widths, so x runs from 0 to 1 and y from 0 to `depth`.
 */
export type Point = readonly [x: number, y: number];

/** `fall` is the slope of the gap below the row, `cells` are the widths of its panels. */
interface Row {
  /**
   * Share of the height between the margins; the shares of a layout add up to 1.
   */
  high: number;
  fall?: number;
  cells?: readonly number[];
  /**
   * Shifts the upper end of an inner side to the right and the lower end to the left by this much,
   * so 0.05 makes them 0.1 apart.
   */
  lean?: number;
}

const LAYOUTS: Readonly<Record<number, readonly (readonly Row[])[]>> = {
  1: [[{ high: 1 }]],
  2: [
    [{ high: 0.56, fall: 0.05 }, { high: 0.44 }],
    [{ high: 0.44, fall: -0.05 }, { high: 0.56 }],
  ],
  3: [
    [
      { high: 0.36, fall: 0.04 },
      { high: 0.64, cells: [0.5, 0.5], lean: 0.05 },
    ],
    [{ high: 0.3, fall: -0.03 }, { high: 0.36, fall: 0.04 }, { high: 0.34 }],
    [{ high: 0.6, cells: [0.5, 0.5], lean: -0.05, fall: -0.03 }, { high: 0.4 }],
  ],
  4: [
    [{ high: 0.32, fall: 0.03 }, { high: 0.36, cells: [0.54, 0.46], lean: 0.05, fall: -0.03 }, { high: 0.32 }],
    [{ high: 0.34, cells: [0.46, 0.54], lean: -0.04, fall: 0.02 }, { high: 0.3, fall: -0.03 }, { high: 0.36 }],
  ],
};
export const MAX_PANELS = 4;

const MARGIN = 0.022;
const GUTTER = 0.016;

/** Corners are in page widths, clockwise from the upper left one. */
export function computePanelCorners(count: number, depth: number, turn: number): Point[][] {
  // More than four panels get the layout for four, so fewer come back than were asked for. There
  // is no layout for a count of 0.
  const layouts = LAYOUTS[Math.min(count, MAX_PANELS)]!;
  const rows = layouts[turn % layouts.length]!;
  const [left, right, top, bottom] = [MARGIN, 1 - MARGIN, MARGIN, depth - MARGIN];
  const panels: Point[][] = [];
  let [above, y] = [0, top];
  rows.forEach(({ high, fall = 0, cells = [1], lean = 0 }, i) => {
    const isLast = i === rows.length - 1;
    // The last row ends at the margin whatever its share. For two panels, turn 0 and depth 1.5,
    // the first row ends at 0.022 + 0.56 * 1.456, about 0.837, in the middle of the page.
    const next = isLast ? bottom : y + high * (bottom - top);
    const below = isLast ? 0 : fall;
    const upper = (x: number) => y + above * (x - 0.5) * 2;
    const lower = (x: number) => next + below * (x - 0.5) * 2;
    let x = left;
    cells.forEach((share, k) => {
      const isEnd = k === cells.length - 1;
      const end = isEnd ? right : x + share * (right - left);
      const [from, to] = [k ? lean : 0, isEnd ? 0 : lean];
      // The distances follow the edges: upper, right, lower, left. Two neighbours each give half a
      // gutter, and edges at the margin stay where they are.
      panels.push(
        moveEdgesInwards(
          [
            [x + from, upper(x + from)],
            [end + to, upper(end + to)],
            [end - to, lower(end - to)],
            [x - from, lower(x - from)],
          ],
          [i ? GUTTER / 2 : 0, isEnd ? 0 : GUTTER / 2, isLast ? 0 : GUTTER / 2, k ? GUTTER / 2 : 0],
        ),
      );
      x = end;
    });
    y = next;
    // The next row takes over this slope for its upper edge, which keeps the gap parallel.
    above = below;
  });
  return panels;
}

function moveEdgesInwards(corners: readonly Point[], by: readonly number[]): Point[] {
  const edges = corners.map(([ax, ay], i) => {
    const [bx, by2] = corners[(i + 1) % corners.length]!;
    const [dx, dy] = [bx - ax, by2 - ay];
    const length = Math.hypot(dx, dy);
    // This normal points inwards only if the corners run clockwise with y pointing down.
    const [nx, ny] = [(-dy / length) * by[i]!, (dx / length) * by[i]!];
    return { x: ax + nx, y: ay + ny, dx, dy };
  });
  return edges.map((edge, i): Point => {
    const last = edges[(i + edges.length - 1) % edges.length]!;
    // Each new corner is where two moved edges cross, so neighbouring edges must not be parallel.
    const cross = last.dx * edge.dy - last.dy * edge.dx;
    const t = ((edge.x - last.x) * edge.dy - (edge.y - last.y) * edge.dx) / cross;
    return [last.x + last.dx * t, last.y + last.dy * t];
  });
}
