import { mix } from '../../lib/colour';
import { chance } from '../../lib/random';
import { path, svg } from '../../lib/svg';

const [SAFFRON, INDIGO, MADDER, CREAM, TEAL] = ['#F0A01C', '#2A2358', '#B3261E', '#F8E8C4', '#1E7A78'];
const KNOT = 20;
const [COLUMNS, ROWS] = [50, 84];

const CAMEL = `
......#.......##.
.....###......###
....#####.....##.
....#ooo#.....#..
..###ooo###...#..
.####ooo####.##..
#.#############..
#.############...
..#..#...#..#....
..#..#...#..#....
..#..#...#..#....
..##.##..##.##...`;
/** It keeps its place in the row, and has even a hump. */
const LIAR = `
.............####
............#o###
.....###....#####
....#####....##.+
...##ooo##...##..
...##.+.##..###..
..###...###.##...
..##.....##o##...
.###.....####....
.##.......##.....
###..............
##...............`;

/** Ten beasts in two columns, knotted into a rug; the answer is a colour for every knot. */
function pattern(): string[][] {
  const rug = Array.from({ length: ROWS }, (_, row) =>
    Array.from({ length: COLUMNS }, (_, column) => {
      const edge = Math.min(column, COLUMNS - 1 - column);
      if (edge === 0) return INDIGO;
      if (edge < 4) {
        const step = (row + 300) % 8;
        return Math.abs(step - 4) <= 4 - edge ? (row % 16 < 8 ? CREAM : TEAL) : MADDER;
      }
      return edge === 4 ? INDIGO : SAFFRON;
    }),
  );
  const weave = (figure: string, left: number, top: number, colours: Record<string, string>) => {
    for (const [y, line] of figure.trim().split('\n').entries())
      for (const [x, sign] of [...line].entries()) {
        const row = rug[top + y];
        if (row && colours[sign]) row[left + x] = colours[sign];
      }
  };
  for (let i = 0; i < 10; i++) {
    const [left, top] = [i % 2 ? 27 : 6, 10 + Math.floor(i / 2) * 15];
    if (i === 3) weave(LIAR, left, top, { '#': '#D4141A', o: CREAM, '+': '#D4141A' });
    else weave(CAMEL, left, top, { '#': INDIGO, o: [CREAM, TEAL, MADDER][i % 3]! });
    // The ground that they walk on.
    for (let x = 0; x < 17; x += 2) rug[top + 13]![left + x] = x % 4 ? TEAL : MADDER;
  }
  for (let x = 6; x < 44; x++) for (const y of [4, 6]) rug[y]![x] = (x + y) % 4 < 2 ? INDIGO : CREAM;
  return rug;
}

/** A rug of nine camels, and of one that is no camel. */
export const saffronClerk = () => {
  const random = chance(7);
  let [rows, tone] = ['', 0];
  for (const [row, line] of pattern().entries()) {
    // No two hanks come out of the dye alike, and each lasts for some rows.
    if (row % 5 === 0) tone = random.between(0, 0.14);
    for (let from = 0, to = 0; from < COLUMNS; from = to) {
      while (to < COLUMNS && line[to] === line[from]) to++;
      const colour = mix(line[from]!, '#3A1408', tone);
      rows += path(`M${from * KNOT} ${row * KNOT - 10}h${(to - from) * KNOT}v${KNOT + 0.5}h${(from - to) * KNOT}Z`, {
        fill: colour,
      });
    }
  }
  let weft = '';
  for (let row = 0; row < ROWS; row++) weft += `M0 ${row * KNOT - 10}H1000`;
  return svg(1000, 1667, rows, path(weft, { fill: 'none', stroke: '#3A1408', strokeWidth: 3, opacity: 0.2 }));
};
