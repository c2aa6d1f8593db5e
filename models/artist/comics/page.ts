/*
 * Draws a comic page as a WebP image from a list of shots. For each shot a panel polygon is
 * computed, and `composePanel` settles heads and text before `drawPanel` paints the picture. The
 * pictures are cut to their polygons and laid on the page, while frames and lettering are gathered
 * in one SVG that goes on top.
 */
import sharp from 'sharp';
import { letter } from './balloons';
import { computePanelCorners } from './layout';
import { renderLettering } from './lettering';
import { PAGE_SIZE_PX } from './pageSize';
import { drawPanel } from './panel';
import { composePanel, largestUprightRectangle } from './panelComposition';
import type { ComicShot } from './shot';

const INK = '#0A0613';

/** Another `turn` changes the layout. */
export async function drawComicPage(shots: readonly ComicShot[], turn = 0): Promise<Buffer> {
  const { width, height } = PAGE_SIZE_PX;
  // Corners come in units of the page width on both axes, so `y` is multiplied by `width` too: 1.5
  // becomes 1500, the bottom edge.
  const panels = computePanelCorners(shots.length, height / width, turn).map(corners =>
    corners.map(([x, y]) => [x * width, y * width] as const),
  );
  let words = '';
  const pictures = await Promise.all(
    panels.map(async (corners, i) => {
      const [xs, ys] = [corners.map(([x]) => x), corners.map(([, y]) => y)];
      const [left, top] = [Math.floor(Math.min(...xs)), Math.floor(Math.min(...ys))];
      const [w, h] = [Math.ceil(Math.max(...xs)) - left, Math.ceil(Math.max(...ys)) - top];
      const seed = i + 1 + turn * 7;
      const panel = { x: left, y: top, width: w, height: h };
      const { shot, heads, arranged } = composePanel(shots[i]!, panel, largestUprightRectangle(corners));
      // This must stay before the first `await` of the callback. Up to there the callbacks run one
      // after another, so the texts join in panel order and not in the order in which pictures
      // finish.
      words += letter(shot, arranged, heads, panel, seed);
      const shape = corners.map(([x, y]) => `${x - left} ${y - top}`).join('L');
      const mask = Buffer.from(
        `<svg xmlns="http://www.w3.org/2000/svg" width="${w}" height="${h}"><path d="M${shape}Z"/></svg>`,
      );
      // `dest-in` keeps the picture only where the mask is painted, so the corners outside the
      // polygon become transparent.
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
    .composite([...pictures, { input: renderLettering(svg, text) }])
    .webp({ quality: 84 })
    .toBuffer();
}
