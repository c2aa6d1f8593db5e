const brightnessOf = (r: number, g: number, b: number) => 0.3 * r + 0.59 * g + 0.11 * b;

/** A place is looked at as small as this: what lights a face is large. */
const LOOK = { width: 16, height: 28 };
/** How much of a face takes on the colour of the light, and what a room must have to show it as it is. */
const COLOURED = 0.26;
const LIT = 0.45;

/** What is left of red, green and blue in a place. */
function readLight(pixels: Uint8Array): number[] {
  const sum = [0, 0, 0];
  let weight = 0;
  for (let i = 0; i < pixels.length; i += 3) {
    const rgb = [pixels[i]! / 255, pixels[i + 1]! / 255, pixels[i + 2]! / 255] as const;
    // Bright places light more than dark ones.
    const part = 0.2 + brightnessOf(...rgb);
    for (let c = 0; c < 3; c++) sum[c]! += rgb[c]! * part;
    weight += part;
  }
  const mean = sum.map(value => Math.max(0.004, value / weight)) as [number, number, number];
  const brightness = brightnessOf(...mean);
  const power = Math.min(1.05, Math.max(0.74, (brightness / LIT) ** 0.4));
  return mean.map(value => power * (1 - COLOURED + COLOURED * Math.min(1.6, value / brightness)));
}

/**
 * Puts somebody into the light of a place: cut out elsewhere, they would stand before it like a sticker. Both are picture
 * files; the answer is one as well.
 */
export async function inLightOf(place: string | Buffer, figure: string | Buffer): Promise<Buffer> {
  const { default: sharp } = await import('sharp');
  const look = await sharp(place).resize(LOOK.width, LOOK.height).removeAlpha().toColourspace('srgb').raw().toBuffer();
  const cutOut = sharp(figure).ensureAlpha().toColourspace('srgb').raw();
  const { data, info } = await cutOut.toBuffer({ resolveWithObject: true });
  const { width, height } = info;
  const light = readLight(look);
  for (let i = 0; i < data.length; i += 4)
    for (let c = 0; c < 3; c++) data[i + c] = Math.min(255, data[i + c]! * light[c]!);
  return sharp(data, { raw: { width, height, channels: 4 } })
    .webp({ quality: 82, alphaQuality: 85 })
    .toBuffer();
}
