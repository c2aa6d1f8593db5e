/*
 * Tints a cut-out figure with the light of a background. The background is shrunk to a few pixels,
 * from which one factor per colour channel is computed; these multiply the figure's colours, and
 * the result is returned as WebP.
 */
import { computeCharacterTintFromBackground } from '@/helpers/media/sceneLight';

/** Only large areas of the background affect the light. */
const LIGHT_SAMPLE_SIZE = { width: 16, height: 28 };

export async function matchPersonToLightOfPlace(place: string | Buffer, figure: string | Buffer): Promise<Buffer> {
  const { default: sharp } = await import('sharp');
  const look = await sharp(place)
    .resize(LIGHT_SAMPLE_SIZE.width, LIGHT_SAMPLE_SIZE.height)
    .removeAlpha()
    .toColourspace('srgb')
    .raw()
    .toBuffer();
  const cutOut = sharp(figure).ensureAlpha().toColourspace('srgb').raw();
  const { data, info } = await cutOut.toBuffer({ resolveWithObject: true });
  const { width, height } = info;
  const light = computeCharacterTintFromBackground(look);
  // Steps over alpha, so the outline stays. The limit is needed because a byte would wrap: 300
  // would become 44.
  for (let i = 0; i < data.length; i += 4)
    for (let c = 0; c < 3; c++) data[i + c] = Math.min(255, data[i + c]! * light[c]!);
  return sharp(data, { raw: { width, height, channels: 4 } })
    .webp({ quality: 82, alphaQuality: 85 })
    .toBuffer();
}
