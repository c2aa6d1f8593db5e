import { lightColorOfPicture } from '@/helpers/media/sceneLight';

/** The background is reduced to this size, because only its large areas affect the light. */
const LOOK = { width: 16, height: 28 };

/** Adapts a cut-out person to the light of a place. Both are picture files, and so is the result. */
export async function matchPersonToLightOfPlace(place: string | Buffer, figure: string | Buffer): Promise<Buffer> {
  const { default: sharp } = await import('sharp');
  const look = await sharp(place).resize(LOOK.width, LOOK.height).removeAlpha().toColourspace('srgb').raw().toBuffer();
  const cutOut = sharp(figure).ensureAlpha().toColourspace('srgb').raw();
  const { data, info } = await cutOut.toBuffer({ resolveWithObject: true });
  const { width, height } = info;
  const light = lightColorOfPicture(look);
  for (let i = 0; i < data.length; i += 4)
    for (let c = 0; c < 3; c++) data[i + c] = Math.min(255, data[i + c]! * light[c]!);
  return sharp(data, { raw: { width, height, channels: 4 } })
    .webp({ quality: 82, alphaQuality: 85 })
    .toBuffer();
}
