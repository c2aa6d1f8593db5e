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

/** The colour in the middle of all that is there. */
export function usualOf(picture: Pixels): number {
  const sums = [0, 0, 0];
  let count = 0;
  for (let i = 0; i < picture.length; i += 37, count++)
    for (let c = 0; c < 3; c++) sums[c]! += (picture[i]! >>> (8 * c)) & 255;
  const [red, green, blue] = sums.map(sum => Math.round(sum / Math.max(1, count))) as [number, number, number];
  return red | (green << 8) | (blue << 16) | -16777216;
}

/** All colours come nearer to one, by `part` of 256. */
export function flatten(picture: Pixels, colour: number, part: number) {
  for (let i = 0; i < picture.length; i++) picture[i] = lerp(picture[i]!, colour, part);
}
