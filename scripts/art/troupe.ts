/*
 * Composes the picture of a character group: three finished portraits are cut into rounded, tilted
 * cards and laid on a drawn background. It reads the portraits from the media folder, so they must
 * have been drawn before make runs. Everything is built at twice the final size and reduced to 720
 * wide at the end, which smooths the edges.
 */
import { join } from 'node:path';
import sharp from 'sharp';
import { render } from '../../art/lib/render';
import { drawCreateButtonBackground } from './backdrops';

const FACES = join(__dirname, '..', '..', 'world', 'media', 'faces');
const SCALE = 2;

/**
 * Positions are the centres of the cards in the final picture, before SCALE. The last card lies on
 * top.
 */
const troupe: [face: string, x: number, y: number, turn: number, width: number][] = [
  ['borrowed-winters/caelan', 414, 130, -11, 112],
  ['used-dragon/brisket', 588, 130, 11, 112],
  ['villain-probation/dottie', 501, 120, 0, 138],
];

async function card(face: string, turn: number, width: number) {
  const [w, h, round] = [width, width * 1.32, 14].map(length => Math.round(length * SCALE)) as [number, number, number];
  // The inset of 3 is half the stroke of 6, so the border fits the card without being clipped.
  const frame = (paint: string) =>
    Buffer.from(
      `<svg width="${w}" height="${h}"><rect x="3" y="3" width="${w - 6}" height="${h - 6}" rx="${round}" ${paint}/></svg>`,
    );
  const portrait = await sharp(join(FACES, `${face}.webp`))
    .resize({ width: w })
    .toBuffer();
  // Measured from the resized buffer, since metadata describes the input of a pipeline. A portrait
  // 373 high cut to 296 loses round(77 * 0.35) = 27 rows at the top and 50 at the bottom. One
  // lower than h could not be cut.
  const { height = h } = await sharp(portrait).metadata();
  const cut = sharp(portrait).extract({ left: 0, top: Math.round((height - h) * 0.35), width: w, height: h });
  const framed = await cut
    .ensureAlpha()
    .composite([
      { input: frame('fill="#fff"'), blend: 'dest-in' },
      { input: frame('fill="none" stroke="#FFD3EC" stroke-width="6"') },
    ])
    .png()
    .toBuffer();
  // Turned in a pipeline of its own, because sharp rotates before it composites and the frame
  // would otherwise stay upright.
  return sharp(framed).rotate(turn, { background: '#0000' }).png().toBuffer();
}

export const characterGroupPictures = [
  {
    file: 'CharacterCreation.png',
    make: async () => {
      const cards = await Promise.all(
        troupe.map(async ([face, x, y, turn, width]) => {
          const input = await card(face, turn, width);
          const { width: w = 0, height: h = 0 } = await sharp(input).metadata();
          // Turning enlarges the picture, so the offset comes from its measured size. The middle
          // card is 276 by 364 and centred on 1002, 240, which gives left 864 and top 58.
          return { input, left: Math.round(x * SCALE - w / 2), top: Math.round(y * SCALE - h / 2) };
        }),
      );
      const ground = await (await render(drawCreateButtonBackground('character'), 720 * SCALE)).png().toBuffer();
      const whole = await sharp(ground).composite(cards).png().toBuffer();
      // Written out first for the same reason: within one pipeline sharp would resize the ground
      // before laying the cards on it.
      return sharp(whole).resize(720).png({ quality: 88, effort: 10, dither: 1 }).toBuffer();
    },
  },
];
