/*
 * Renders the listed pictures and animations into the parent of the source folder. A picture's
 * `draw` gives SVG, which Resvg rasterises at the picture's width, and sharp then encodes the
 * result by file ending; animations hand over finished bytes from `make`. Pictures are done one
 * after another, so a failure stops the run with the earlier files already written.
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { Resvg } from '@resvg/resvg-js';
import sharp from 'sharp';
import { animations } from './animations';
import type { Picture } from './picture';
import { pictures } from './pictures';
import { writeSheet } from './sheet';

const assets = join(__dirname, '..');

/** Draws every picture, or those whose file name holds one of the given words. */
export async function drawAll({ sheet = false, only = [] as string[] } = {}) {
  const wanted = (file: string) => !only.length || only.some(word => file.includes(word));
  for (const picture of pictures.filter(({ file }) => wanted(file))) {
    const bytes = await render(picture);
    write(picture.file, bytes);
    console.log(`${picture.file}  ${(bytes.length / 1024).toFixed(1)} kB`);
  }
  for (const { file, make } of animations.filter(animation => wanted(animation.file))) write(file, make());
  // The sheet takes the full list, even when `only` has narrowed what was drawn.
  if (sheet) console.log(await writeSheet(pictures, assets));
}

function write(file: string, bytes: Buffer) {
  const path = join(assets, file);
  mkdirSync(dirname(path), { recursive: true });
  writeFileSync(path, bytes);
}

async function render({ file, width, draw, quality }: Picture): Promise<Buffer> {
  const options = { fitTo: { mode: 'width' as const, value: width }, font: { loadSystemFonts: false } };
  const raw = new Resvg(draw(), options).render().asPng();
  if (file.endsWith('.webp'))
    return sharp(raw)
      .webp({ quality: quality ?? 84, alphaQuality: 90, effort: 6 })
      .toBuffer();
  if (file.endsWith('.jpg'))
    return sharp(raw)
      .jpeg({ quality: quality ?? 84, mozjpeg: true })
      .toBuffer();
  // Other endings come out as PNG: lossless, unless a quality asks for a reduced palette.
  return sharp(raw)
    .png(quality ? { palette: true, quality, effort: 10, dither: 1 } : { compressionLevel: 9, effort: 10 })
    .toBuffer();
}
