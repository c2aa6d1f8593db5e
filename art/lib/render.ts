/*
 * Rasterises an SVG string with sharp at a wanted width and encodes it as WebP, JPEG or, for any
 * other extension, PNG.
 */
import sharp from 'sharp';

export async function render(drawing: string, width: number) {
  // The first `width` in the text must be the drawing's own. A drawing 600 wide, wanted at 1200,
  // gets density 144 and stays sharp.
  const natural = Number(/width="([\d.]+)"/.exec(drawing)?.[1]);
  return sharp(Buffer.from(drawing), { density: (72 * width) / natural, limitInputPixels: false }).resize({ width });
}

/** The extension of `name` selects the format; `quality` is at most 100. */
export async function renderDrawingAsImageFile(
  drawing: string,
  width: number,
  name: string,
  quality?: number,
): Promise<Buffer> {
  const image = await render(drawing, width);
  if (name.endsWith('.webp')) return image.webp({ quality: quality ?? 84, alphaQuality: 90, effort: 6 }).toBuffer();
  if (name.endsWith('.jpg')) return image.jpeg({ quality: quality ?? 84, mozjpeg: true }).toBuffer();
  return image.png(quality ? { quality, effort: 10, dither: 1 } : { compressionLevel: 9, effort: 10 }).toBuffer();
}
