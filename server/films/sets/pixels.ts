/**
 * A picture that is made by hand, frame by frame: each pixel has alpha, blue, green and red, already multiplied with alpha. Signed,
 * since that is what is fast.
 */
export type Pixels = Int32Array;

/** `part` of the way from one colour to the other, up to 256. */
export const lerp = (a: number, b: number, part: number) =>
  (((Math.imul(a & 0xff00ff, 256 - part) + Math.imul(b & 0xff00ff, part)) >>> 8) & 0xff00ff) |
  ((Math.imul((a >>> 8) & 0xff00ff, 256 - part) + Math.imul((b >>> 8) & 0xff00ff, part)) & 0xff00ff00);

/** One colour on another. */
export const over = (upper: number, lower: number, alpha = upper >>> 24) =>
  alpha > 250 ? upper : upper + lerp(0, lower, 256 - alpha);

/** Plain pixels, as drawings are made into, in the form of all others. */
export function premultiplied(data: Buffer): Pixels {
  const pixels = new Int32Array(data.buffer, data.byteOffset, data.byteLength / 4);
  for (let i = 0; i < pixels.length; i++) {
    const pixel = pixels[i]!;
    const alpha = pixel >>> 24;
    if (alpha === 255) continue;
    if (alpha === 0) pixels[i] = 0;
    else {
      const rb = (Math.imul(pixel & 0xff00ff, alpha) >>> 8) & 0xff00ff;
      const g = (Math.imul(pixel & 0x00ff00, alpha) >>> 8) & 0x00ff00;
      pixels[i] = rb | g | (alpha << 24);
    }
  }
  return pixels;
}

/** One such picture on another, in place. */
export function layOn(picture: Pixels, upper: Pixels) {
  for (let i = 0; i < picture.length; i++) {
    const colour = upper[i]!;
    if (colour) picture[i] = over(colour, picture[i]!);
  }
}

/** Out of focus by so many pixels; nothing is seen through it. */
export function blurred(picture: Pixels, width: number, height: number, by: number): Pixels {
  const r = Math.max(1, Math.round(by * 1.22));
  let own = picture;
  for (let pass = 0; pass < 2; pass++)
    own = smeared(smeared(own, width, height, 1, width, r), height, width, width, 1, r);
  return own;
}

/** Each pixel is the middle of those beside it, along lines of `long` pixels that are `step` apart. */
function smeared(from: Pixels, long: number, lines: number, step: number, next: number, r: number): Pixels {
  const to = new Int32Array(from.length);
  const count = 2 * r + 1;
  const part = 65536 / count;
  for (let line = 0; line < lines; line++) {
    const start = line * next;
    const last = start + (long - 1) * step;
    let [red, green, blue] = [0, 0, 0];
    for (let i = -r; i <= r; i++) {
      const pixel = from[Math.min(last, start + Math.max(0, i) * step)]!;
      red += pixel & 255;
      green += (pixel >> 8) & 255;
      blue += (pixel >> 16) & 255;
    }
    for (let i = 0, at = start; i < long; i++, at += step) {
      to[at] = ((red * part) >> 16) | (((green * part) >> 16) << 8) | (((blue * part) >> 16) << 16) | -16777216;
      const more = from[Math.min(last, at + (r + 1) * step)]!;
      const less = from[Math.max(start, at - r * step)]!;
      red += (more & 255) - (less & 255);
      green += ((more >> 8) & 255) - ((less >> 8) & 255);
      blue += ((more >> 16) & 255) - ((less >> 16) & 255);
    }
  }
  return to;
}

/** The same picture in another size. */
export function enlarged(small: Pixels, wide: number, high: number, width: number, height: number): Pixels {
  const picture = new Int32Array(width * height);
  const [across, down] = [(wide - 1) / (width - 1), (high - 1) / (height - 1)];
  const row = new Int32Array(wide);
  for (let y = 0, i = 0; y < height; y++) {
    const at = y * down;
    const upper = Math.min(high - 1, at | 0) * wide;
    const lower = Math.min(high - 1, (at | 0) + 1) * wide;
    const part = ((at - (at | 0)) * 256) | 0;
    for (let x = 0; x < wide; x++) row[x] = lerp(small[upper + x]!, small[lower + x]!, part);
    for (let x = 0; x < width; x++, i++) {
      const own = x * across;
      const left = own | 0;
      picture[i] = lerp(row[left]!, row[Math.min(wide - 1, left + 1)]!, ((own - left) * 256) | 0);
    }
  }
  return picture;
}
