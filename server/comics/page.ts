/*
 * Draws the shots of a comic page as one WebP picture. The layout gives each shot a leaning panel,
 * whose picture is drawn as an upright box around its corners and then masked to their shape.
 * Frames and words are gathered as SVG for the whole page and laid over the pictures last, so no
 * panel can cover the words of another.
 */
import sharp from 'sharp';
import { letter } from './balloons';
import { type Point, panelsOf } from './layout';
import { inked } from './lettering';
import { drawPanel, headsOf, type Shot } from './panel';
import { PAGE } from './paper';

const INK = '#0A0613';

/** The largest upright place within a leaning panel. */
function roomIn(corners: readonly Point[]) {
  // Corners run clockwise from the top left: (0,0), (100,10), (90,100), (5,95) leave x 5, y 10,
  // width 85 and height 85.
  const [[ax, ay], [bx, by], [cx, cy], [dx, dy]] = corners as [Point, Point, Point, Point];
  const [x, y] = [Math.max(ax, dx), Math.max(ay, by)];
  return { x, y, width: Math.min(bx, cx) - x, height: Math.min(cy, dy) - y };
}

/** Some shots as one page of a comic. Every other `turn` cuts the page otherwise. */
export async function drawPage(shots: readonly Shot[], turn = 0): Promise<Buffer> {
  const { width, height } = PAGE;
  const panels = panelsOf(shots.length, height / width, turn).map(corners =>
    corners.map(([x, y]) => [x * width, y * width] as const),
  );
  let words = '';
  const pictures = await Promise.all(
    panels.map(async (corners, i) => {
      const shot = shots[i]!;
      const [xs, ys] = [corners.map(([x]) => x), corners.map(([, y]) => y)];
      const [left, top] = [Math.floor(Math.min(...xs)), Math.floor(Math.min(...ys))];
      const [w, h] = [Math.ceil(Math.max(...xs)) - left, Math.ceil(Math.max(...ys)) - top];
      const seed = i + 1 + turn * 7;
      const heads = headsOf(shot, w, h);
      // No await may come before this line: that is what adds the words in the order of the
      // panels. The heads are measured with the same w and h as in drawPanel, so balloons and
      // faces agree.
      words += letter(shot, heads, { x: left, y: top, width: w, height: h }, roomIn(corners), seed);
      const shape = corners.map(([x, y]) => `${x - left} ${y - top}`).join('L');
      const mask = Buffer.from(
        `<svg xmlns="http://www.w3.org/2000/svg" width="${w}" height="${h}"><path d="M${shape}Z"/></svg>`,
      );
      // 'dest-in' keeps the picture only where the mask is filled, so the corners of one box do
      // not hide its neighbours.
      const input = await sharp(await drawPanel(shot, w, h, seed))
        .composite([{ input: mask, blend: 'dest-in' }])
        .png({ compressionLevel: 1 })
        .toBuffer();
      return { input, left, top };
    }),
  );
  const frames = panels
    .map(
      corners =>
        `<path d="M${corners.map(point => point.join(' ')).join('L')}Z" fill="none" stroke="${INK}" stroke-width="7" stroke-linejoin="round"/>`,
    )
    .join('');
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">${frames}${words}</svg>`;
  const text = shots.flatMap(({ caption = '', speech }) => [caption, ...speech.map(one => one.text)]).join('');
  return sharp({ create: { width, height, channels: 3, background: '#FDFBF6' } })
    .composite([...pictures, { input: inked(svg, text) }])
    .webp({ quality: 84 })
    .toBuffer();
}
