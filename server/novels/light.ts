/** What a place does to whoever stands in it. */
interface Light {
  /** Of red, green and blue. */
  gain: readonly number[];
  /** The colour of the edge that looks into the light. */
  key: readonly number[];
  /** Where it comes from: -1 left, 1 right. */
  side: number;
}

const brightnessOf = (r: number, g: number, b: number) => 0.3 * r + 0.59 * g + 0.11 * b;

/** A place is looked at as small as this: what lights a face is large. */
const LOOK = { width: 16, height: 28, sky: 18 };
/** How much of a face takes on the colour of the light, and what a room must have to show it as it is. */
const COLOURED = 0.38;
const LIT = 0.45;

function readLight(pixels: Uint8Array): Light {
  const sum = [0, 0, 0];
  let [weight, side] = [0, 0];
  for (let i = 0; i < pixels.length; i += 3) {
    const rgb = [pixels[i]! / 255, pixels[i + 1]! / 255, pixels[i + 2]! / 255] as const;
    const brightness = brightnessOf(...rgb);
    const [x, y] = [(i / 3) % LOOK.width, Math.floor(i / 3 / LOOK.width)];
    // Bright places light more than dark ones, and those above more than the ground.
    for (let c = 0; c < 3; c++) sum[c]! += rgb[c]! * (0.2 + brightness);
    weight += 0.2 + brightness;
    if (y < LOOK.sky) side += brightness ** 2 * (x - (LOOK.width - 1) / 2);
  }
  const mean = sum.map(value => Math.max(0.004, value / weight)) as [number, number, number];
  const brightness = brightnessOf(...mean);
  const power = Math.min(1.05, Math.max(0.66, (brightness / LIT) ** 0.4));
  return {
    gain: mean.map(value => power * (1 - COLOURED + COLOURED * Math.min(1.6, value / brightness))),
    key: mean.map(value => Math.min(1, 0.35 + (0.65 * value) / Math.max(...mean))),
    side: side < 0 ? -1 : 1,
  };
}

/** Lights a figure, as red, green, blue and how far it covers, pixel by pixel. */
function shine(figure: Uint8Array, width: number, height: number, { gain, key, side }: Light) {
  const lit = Buffer.from(figure);
  const reach = width * 0.008;
  const steps = [1, 2, 3].map(step => ({ x: side * Math.round(reach * step), y: Math.round(reach * 0.55 * step) }));
  for (let y = 0; y < height; y++) {
    const sinking = 1 - 0.28 * Math.max(0, (y / height - 0.55) / 0.45);
    for (let x = 0; x < width; x++) {
      const i = (y * width + x) * 4;
      if (!figure[i + 3]) continue;
      let open = 0;
      for (const step of steps) {
        const column = Math.min(width - 1, Math.max(0, x + step.x));
        open += 255 - figure[(Math.max(0, y - step.y) * width + column) * 4 + 3]!;
      }
      const rim = (0.8 * open) / (255 * steps.length);
      const turned = sinking * (1 + side * (x / width - 0.5) * 0.3);
      for (let c = 0; c < 3; c++) {
        const value = Math.min(255, figure[i + c]! * gain[c]! * turned);
        lit[i + c] = value + (255 - value) * rim * key[c]!;
      }
    }
  }
  return lit;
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
  const lit = shine(data, width, height, readLight(look));
  return sharp(lit, { raw: { width, height, channels: 4 } })
    .webp({ quality: 82, alphaQuality: 85 })
    .toBuffer();
}
