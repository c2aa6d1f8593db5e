/*
 * Finds a dark tone for each large cover and face and writes them to tones.json, keyed by path
 * within the media folder. It reads finished pictures, so it has to run after they are drawn.
 */
import { readdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import sharp from 'sharp';
import { darkDominantColour } from '../../../art/lib/colour';

/** The area of a cover that fades into the background of its text, as shares of the cover's height. */
const FADE = { top: 0.55, height: 0.35 };

async function toneOf(file: string) {
  const picture = sharp(file);
  const { width, height } = await picture.metadata();
  // Takes the band from 55 to 90 per cent of the height, rows 715 to 1170 of a picture 1300 high,
  // and squeezes it into 12 by 8 pixels, which leaves 96 colours to judge.
  const { data, info } = await picture
    .extract({ left: 0, width, top: Math.round(FADE.top * height), height: Math.round(FADE.height * height) })
    .resize(12, 8, { fit: 'fill' })
    .removeAlpha()
    .raw()
    .toBuffer({ resolveWithObject: true });
  // Pixel i starts at byte i * channels; its first three bytes become the six hex digits.
  const colours = Array.from(
    { length: info.width * info.height },
    (_, i) => `#${data.subarray(i * info.channels, i * info.channels + 3).toString('hex')}`,
  );
  return darkDominantColour(colours);
}

export async function writeCoverColours(world: string) {
  const media = join(world, 'media');
  const files = ['covers', 'faces'].flatMap(folder =>
    readdirSync(join(media, folder), { recursive: true, encoding: 'utf8' })
      .filter(file => file.endsWith('.webp') && !/-small|^(?:creators|readers)\b/.test(file))
      .map(file => `${folder}/${file}`),
  );
  // Sorting keeps the keys in a steady order, and Promise.all keeps that order however the reads
  // finish.
  const tones = await Promise.all(files.sort().map(async file => [file, await toneOf(join(media, file))]));
  writeFileSync(join(world, 'tones.json'), `${JSON.stringify(Object.fromEntries(tones), null, 2)}\n`);
}
