import { scattered } from '../effects';
import { unlit } from '../lamps';
import type { Layer } from '../lens';

/** So many districts lose their light one after the other. */
const DISTRICTS = 11;
/** What is left of the light in the sky above a city without any. */
const LEFT = 0.62;

/** Windows and signs are bright and have a colour; the moon has hardly one, and the sky is only blue. */
const isLamp = (data: Uint8Array, at: number) => {
  const [r, g, b] = [data[at]!, data[at + 1]!, data[at + 2]!];
  return Math.max(r, g) > 120 && Math.max(r, g, b) - Math.min(r, g, b) > 44;
};

/** The lights of a whole city go out, before anybody is drawn into it. */
export function blackout({ data, width, height }: Layer, part: number) {
  const gone = Array.from({ length: DISTRICTS }, (_, i) => part > 0.08 + 0.84 * scattered(i * 5.3));
  const left = 1 - (1 - LEFT) * part;
  for (let row = 0, at = 0; row < height; row++)
    for (let column = 0; column < width; column++, at += 3) {
      const isOut = gone[Math.floor((column / width) * DISTRICTS)] && isLamp(data, at);
      for (let c = 0; c < 3; c++) data[at + c] = (isOut ? unlit(data[at + c]!, c) : data[at + c]!) * left;
    }
}

/** So many lamps of a long room, the last one nearest to us. */
const ROW = 5;

/** One after another, and the darkness comes nearer with each: the end of a corridor is in the middle of the picture. */
export function darkening({ data, width, height }: Layer, part: number) {
  const gone = Array.from({ length: ROW }, (_, i) => Math.min(1, Math.max(0, (part * (ROW + 0.4) - i - 0.4) * 5)));
  for (let row = 0, at = 0; row < height; row++)
    for (let column = 0; column < width; column++, at += 3) {
      const far = Math.max(Math.abs(column / width - 0.5), Math.abs(row / height - 0.46)) * 2;
      const own = Math.min(ROW - 1, far ** 0.8 * ROW);
      const [i, next] = [Math.floor(own), Math.min(ROW - 1, Math.ceil(own))];
      // Light falls a little beyond what it is there for.
      const dark = gone[i]! + (gone[next]! - gone[i]!) * (own - i);
      for (let c = 0; dark && c < 3; c++) data[at + c] = data[at + c]! * (1 - (c === 2 ? 0.55 : 0.72) * dark);
    }
}
