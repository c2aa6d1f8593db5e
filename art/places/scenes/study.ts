/*
 * Builds the SVG markup for a book-lined room as one string, joined from back to front. The
 * shelves on the two slanting side walls and the rows on the back wall draw from one seeded stream
 * of random numbers, so a given seed repeats the same books. Coordinates run from 0 to 1000 across
 * and 0 to h down, while the returned lamp position is a fraction of that width.
 */
import { INK_COLOUR, repeatDrawing } from '../../creatures/kinds/drawingKit';
import { furniture } from '../../creatures/kinds/household';
import { dice } from '../../lib/light';
import { carriedThings } from '../../things/carried';
import type { RoomDrawingFunction } from './walls';
import { drawRoomShell, flatShape, put, roomOutlinedShape } from './walls';

const BACKS = ['#8E3A32', '#35557F', '#46705A', '#B98A45', '#64466F', '#7E5136', '#A8694A', '#4A5A6A'];
const ROWS = 6;

export const library: RoomDrawingFunction = ({ seed, p }, { h, k }) => {
  const random = dice(seed + 5);
  const [l, t, r, b] = [160, h * 0.14, 840, h * 0.64];
  const low = h + 10;
  // With h at 1000, t is 140 and b is 640, so a row is (640 - 140 - 20) / 6 = 80 high and its
  // books stand about 46 to 67 tall.
  const high = (b - t - 20) / ROWS;
  const row = (y: number) => {
    let books = '';
    for (let x = l + 14; x < r - 20; ) {
      const [wide, tall] = [9 + random() * 13, high * (0.58 + random() * 0.26)];
      const tone = BACKS[Math.floor(random() * BACKS.length)]!;
      // About one step in fourteen leaves a gap. x still moves on, but the random call for the
      // coloured band is skipped.
      if (random() > 0.07)
        books +=
          flatShape(`M${x} ${y}v${-tall}h${wide}v${tall}Z`, tone) +
          (random() > 0.6 ? flatShape(`M${x} ${y - tall * 0.8}h${wide}v${tall * 0.07}h${-wide}Z`, '#EBCB86') : '');
      x += wide + 1.6;
    }
    return `${books}${roomOutlinedShape(`M${l + 6} ${y}H${r - 6}v${high * 0.09}H${l + 6}Z`, '#7E4E2E', 2)}`;
  };
  const frames = [l, l + 226, l + 453, r - 12].map(x => roomOutlinedShape(`M${x} ${t + 6}h12V${b}h-12Z`, '#6E4226', 2));
  const side = (edge: number, out: number) => {
    // Maps a place on a slanting wall to a point. Part 0 is the near edge at out and part 1 the
    // back corner at edge; level runs from top to bottom. For the left wall with h at 1000,
    // at(0.5, 0) gives "75 65".
    const at = (part: number, level: number) => {
      const [top, bottom] = [-10 + (t + 10) * part, low + (b - low) * part];
      return `${out + (edge - out) * part} ${top + (bottom - top) * level}`;
    };
    return repeatDrawing(ROWS, i =>
      repeatDrawing(19, n => {
        const [from, to] = [n / 19, (n + 0.9) / 19];
        const [up, down] = [(i + 0.2 + random() * 0.24) / ROWS, (i + 0.93) / ROWS];
        return flatShape(
          `M${at(from, up)}L${at(to, up)}L${at(to, down)}L${at(from, down)}Z`,
          BACKS[Math.floor(random() * BACKS.length)]!,
        );
      }),
    );
  };
  const shade = (x: number) =>
    flatShape(`M${x < 500 ? '-10 -10' : '1010 -10'}L${x} ${t}V${b}L${x < 500 ? -10 : 1010} ${low}Z`, '#1E0E1A66');
  // The side walls take their random numbers before the rows do, so swapping these terms changes
  // the books. The uprights follow the rows because they must cover the books that cross them.
  return {
    drawing:
      drawRoomShell(h / 1000, { wall: '#5A3420', floor: '#8A5836', ceiling: '#6A4430', boards: true }) +
      side(l, -10) +
      side(r, 1010) +
      shade(l) +
      shade(r) +
      repeatDrawing(ROWS, i => row(t + 8 + (i + 1) * high - high * 0.09)) +
      frames.join('') +
      `<path d="M690 ${b + 26}L640 ${t + 40}M742 ${b + 26}L684 ${t + 40}" stroke="${INK_COLOUR}" stroke-width="13"/><path d="M690 ${b + 26}L640 ${t + 40}M742 ${b + 26}L684 ${t + 40}" stroke="#B9834E" stroke-width="8"/>` +
      repeatDrawing(
        8,
        i =>
          `<path d="M${686 - i * 5.6} ${b - i * (b - t - 60) * 0.125}h${50 - i}" stroke="#B9834E" stroke-width="7"/>`,
      ) +
      `<ellipse cx="480" cy="${h * 0.78}" rx="300" ry="${h * 0.062}" fill="#8E3440" stroke="${INK_COLOUR}" stroke-width="3"/><ellipse cx="480" cy="${h * 0.78}" rx="250" ry="${h * 0.048}" fill="none" stroke="#E2BC74" stroke-width="6"/>` +
      (p.isCleared ? '' : put(furniture.armchair('#4E7260'), 236, h * 0.73, 0.72 * k)) +
      `<g transform="translate(480 ${h * 0.2}) scale(${0.34 * k})">${carriedThings.lantern}</g><path d="M480 -10V${h * 0.2 - 96 * k}" stroke="${INK_COLOUR}" stroke-width="4"/>`,
    lamp: { x: 0.48, y: (h * 0.3) / 1000 },
    glow: '#FFCB86',
    isLamplit: true,
  };
};
