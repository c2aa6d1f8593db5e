/*
 * Draws one figure with sharp, once, and returns a painter that blends copies of it side by side
 * into a layer for a given moment. The pixels stay in the closure, so painting is synchronous and
 * needs no sharp. Sizes are fixed by the first call, and the layers painted later have to fit
 * them.
 */
import sharp from 'sharp';
import type { Layer } from './lens';
import { type Moment, whole } from './moment';

/** A crowd before everybody else, seen from behind: dark heads, and arms that go up. */

const COUNT = 11;
/** How high they stand, by parts of the picture. */
const HIGH = 0.34;

const ONE = `<g fill="#161022"><circle cx="60" cy="96" r="27"/><path d="M12 240C12 160 30 132 60 132S108 160 108 240Z"/><path d="M24 168L4 60M96 168L116 60" stroke="#161022" stroke-width="19" stroke-linecap="round"/><circle cx="4" cy="52" r="12"/><circle cx="116" cy="52" r="12"/></g>`;

export async function onlookers(width: number, height: number) {
  const high = Math.round(height * HIGH);
  const wide = Math.round(high * 0.58);
  const { data: one } = await sharp(
    Buffer.from(
      `<svg xmlns="http://www.w3.org/2000/svg" viewBox="-10 36 140 204" width="${wide}" height="${high}">${ONE}</svg>`,
    ),
  )
    .resize(wide, high, { fit: 'fill' })
    .ensureAlpha()
    .raw()
    .toBuffer({ resolveWithObject: true });
  return ({ data, width: across, left, top }: Layer, moment: Moment) => {
    for (let i = 0; i < COUNT; i++) {
      const beat = Math.abs(Math.sin((moment.time * whole(1.1, moment) + i * 0.37) * Math.PI));
      const x = Math.round(left + (width * (i + 0.5)) / COUNT - wide / 2);
      const y = Math.round(top + height * (0.79 + 0.05 * (i % 2)) - height * 0.05 * beat);
      // At the top of a jump a figure starts at 0.74 of the height and is 0.34 high, so it still
      // reaches past the lower edge: no gap shows, and only that edge needs a check.
      for (let row = 0; row < high && y + row < top + height; row++)
        for (let column = 0; column < wide; column++) {
          const px = x + column;
          const alpha = one[(row * wide + column) * 4 + 3]! / 255;
          if (!alpha || px < left || px >= left + width) continue;
          for (let c = 0, at = ((y + row) * across + px) * 3; c < 3; c++, at++)
            data[at] = data[at]! * (1 - alpha) + one[(row * wide + column) * 4 + c]! * alpha;
        }
    }
  };
}
