import { pathOfRef } from '../media/addresses';
import type { Files } from '../media/files';
import type { Moment } from './moments';

const WIDTH = 800;
const HEIGHT = 1200;
const GUTTER = 16;

/** Where the panels of a page stand, by how many there are: x, y, width, height in parts of the page. */
const LAYOUTS: Readonly<Record<number, readonly (readonly [number, number, number, number])[]>> = {
  1: [[0, 0, 1, 1]],
  2: [
    [0, 0, 1, 0.55],
    [0, 0.55, 1, 0.45],
  ],
  3: [
    [0, 0, 1, 0.42],
    [0, 0.42, 0.5, 0.58],
    [0.5, 0.42, 0.5, 0.58],
  ],
};
export const PANELS = 3;

/** The same panels from the foot of the page up. */
const upsideDown = (panels: (typeof LAYOUTS)[number]) =>
  panels.map(([x, y, w, h]) => [x, 1 - y - h, w, h] as const).sort(([ax, ay], [bx, by]) => ay - by || ax - bx);

/**
 * Inks some moments of a reply as one page: the story's places and faces in black and white, with what is said. Every
 * other `take` looks from the other side, in panels that are cut otherwise.
 */
export async function drawMangaPage(files: Files, moments: readonly Moment[], take = 0): Promise<Buffer> {
  const { default: sharp } = await import('sharp');
  const fileOf = (url?: string) => {
    const path = url && pathOfRef(url);
    return path ? files.locate(path)?.file : undefined;
  };
  const isOther = take % 2 === 1;
  const inked = (file: string, width: number, height: number) =>
    sharp(file).resize(width, height, { fit: 'cover', position: 'top' }).flop(isOther).greyscale().linear(1.5, -45);

  const layout = LAYOUTS[Math.min(moments.length, PANELS)]!;
  const panels = (isOther ? upsideDown(layout) : layout).map(async ([x, y, w, h], i) => {
    const { text, background, figure } = moments[i]!;
    const width = Math.round(w * WIDTH) - GUTTER;
    const height = Math.round(h * HEIGHT) - GUTTER;
    const place = fileOf(background?.url);
    const face = fileOf(figure?.url);
    const ground = place
      ? inked(place, width, height)
      : sharp({ create: { width, height, channels: 3, background: '#dddddd' } });
    const layers = [
      ...(face ? [{ input: await inked(face, Math.min(width, Math.round(height * 0.6)), height).toBuffer() }] : []),
      { input: Buffer.from(bubble(text, width, height)) },
    ];
    const input = await sharp(await ground.png().toBuffer())
      .composite(layers)
      .png()
      .toBuffer();
    return { input, left: Math.round(x * WIDTH) + GUTTER / 2, top: Math.round(y * HEIGHT) + GUTTER / 2 };
  });
  const page = { create: { width: WIDTH, height: HEIGHT, channels: 3 as const, background: '#ffffff' } };
  return sharp(page)
    .composite(await Promise.all(panels))
    .webp({ quality: 82 })
    .toBuffer();
}

const LETTER = 11.5;
const LINE = 27;
const ENTITIES: Readonly<Record<string, string>> = { '&': '&amp;', '<': '&lt;', '>': '&gt;' };

/** What is said, else the first words of what is told, in a bubble or a box at the foot of the panel. */
function bubble(text: string, width: number, height: number) {
  const spoken = [...text.matchAll(/[“"„«「]([^”"“»」]+)/g)].map(([, said = '']) => said.replace(/,$/, '.')).join(' ');
  const words = (spoken || text).replace(/[*_#]/g, '').split(/\s+/);
  const room = Math.floor((width - 70) / LETTER);
  const lines = [''];
  for (const word of words) {
    const longer = `${lines.at(-1)} ${word}`.trim();
    if (longer.length > room) lines.push(word);
    else lines[lines.length - 1] = longer;
  }
  const shown = lines.slice(0, 4);
  if (lines.length > shown.length) shown[shown.length - 1] += ' …';
  const boxHeight = shown.length * LINE + 26;
  const top = height - boxHeight - 16;
  const write = (line: string, i: number) =>
    `<text x="${width / 2}" y="${top + 34 + i * LINE}" text-anchor="middle">${line.replace(/[&<>]/g, mark => ENTITIES[mark]!)}</text>`;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">
    <rect x="2" y="2" width="${width - 4}" height="${height - 4}" fill="none" stroke="#111" stroke-width="5"/>
    <rect x="18" y="${top}" width="${width - 36}" height="${boxHeight}" rx="${spoken ? 28 : 3}" fill="#fff" stroke="#111" stroke-width="3"/>
    <g font-family="Comic Neue, DejaVu Sans, sans-serif" font-size="20" fill="#111">${shown.map(write).join('')}</g>
  </svg>`;
}
