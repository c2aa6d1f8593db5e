import { rgb } from '../../../assets/src/lib/colour';
import type { Pixels } from './pixels';
import type { Light } from './set';

interface Lit {
  width: number;
  height: number;
  light: Light;
  /** Pixels of a unit of the stage, as near as they are. */
  unit: number;
}

/**
 * Puts people into a place: they take the colours of its air, have an edge of its light on one side, and are darker on the other.
 * `people` are plain pixels with alpha.
 */
export function putInto(picture: Pixels, people: Buffer, { width, height, light: { air, rim }, unit }: Lit) {
  const [r, g, b] = rgb(air) as [number, number, number];
  const [rr, rg, rb] = rgb(rim?.colour ?? air) as [number, number, number];
  const way = rim ? (rim.side === 'left' ? -1 : 1) : 0;
  const [dx, dy] = [Math.round(way * Math.max(1, 5 * unit)), Math.round(-2.5 * unit)];
  const shaded = Math.round(-way * 13 * unit);
  const alphaAt = (x: number, y: number) =>
    x < 0 || x >= width || y < 0 || y >= height ? 255 : people[(y * width + x) * 4 + 3]!;
  for (let y = 0, i = 0; y < height; y++)
    for (let x = 0; x < width; x++, i++) {
      const alpha = people[i * 4 + 3]!;
      if (!alpha) continue;
      let red = (people[i * 4]! * r) >> 8;
      let green = (people[i * 4 + 1]! * g) >> 8;
      let blue = (people[i * 4 + 2]! * b) >> 8;
      if (way && alpha > 128) {
        // Light and smoke have no edge.
        const open = alpha - alphaAt(x + dx, y + dy);
        if (open > 24) {
          const part = (open * 200) >> 8;
          red += ((rr - red) * part) >> 8;
          green += ((rg - green) * part) >> 8;
          blue += ((rb - blue) * part) >> 8;
        } else if (alpha - alphaAt(x + shaded, y) > 128) {
          red = (red * 190) >> 8;
          green = (green * 186) >> 8;
          blue = (blue * 206) >> 8;
        }
      }
      put(picture, i, red, green, blue, alpha);
    }
}

/** Lays something over a picture as it is. */
export function putOver(picture: Pixels, drawing: Buffer) {
  for (let i = 0, at = 0; i < picture.length; i++, at += 4) {
    const alpha = drawing[at + 3]!;
    if (alpha) put(picture, i, drawing[at]!, drawing[at + 1]!, drawing[at + 2]!, alpha);
  }
}

/** Light that falls on all that is there: nothing gets darker by it. */
export function shineOver(picture: Pixels, drawing: Buffer) {
  for (let i = 0, at = 0; i < picture.length; i++, at += 4) {
    const alpha = drawing[at + 3]!;
    if (!alpha) continue;
    const below = picture[i]!;
    const lit = (shift: number, more: number) => {
      const own = (below >>> shift) & 255;
      return own + (((((255 - own) * more) >> 8) * alpha) >> 8);
    };
    picture[i] = lit(0, drawing[at]!) | (lit(8, drawing[at + 1]!) << 8) | (lit(16, drawing[at + 2]!) << 16);
  }
}

function put(picture: Pixels, i: number, red: number, green: number, blue: number, alpha: number) {
  const colour = red | (green << 8) | (blue << 16);
  if (alpha > 252) {
    picture[i] = colour;
    return;
  }
  const below = picture[i]!;
  const rest = 256 - alpha;
  picture[i] =
    (((Math.imul(colour & 0xff00ff, alpha) + Math.imul(below & 0xff00ff, rest)) >>> 8) & 0xff00ff) |
    (((Math.imul(colour & 0x00ff00, alpha) + Math.imul(below & 0x00ff00, rest)) >>> 8) & 0x00ff00);
}

const masks = new Map<string, Uint8Array>();

/** How much light is left at each place of a picture whose edges are dark. */
function maskFor(width: number, height: number, edges: number) {
  const key = `${width} ${height} ${edges}`;
  const found = masks.get(key);
  if (found) return found;
  const mask = new Uint8Array(width * height);
  for (let y = 0, i = 0; y < height; y++)
    for (let x = 0; x < width; x++, i++) {
      const [u, v] = [(x / width) * 2 - 1, (y / height) * 2 - 1];
      const part = Math.min(1, Math.max(0, (u * u + v * v * 0.8 - 0.35) / 1.45));
      mask[i] = 255 * (1 - edges * part);
    }
  masks.clear();
  masks.set(key, mask);
  return mask;
}

/** The picture as films have it, with dark edges; `flash` is how far all of it is lit for a moment. */
export function finished(picture: Pixels, width: number, height: number, edges: number, flash = 0) {
  const mask = maskFor(width, height, edges);
  const more = 1 + flash * 0.8;
  const out = Buffer.allocUnsafe(width * height * 3);
  for (let i = 0, at = 0; i < picture.length; i++, at += 3) {
    const pixel = picture[i]!;
    const part = (mask[i]! + 1) * more;
    out[at] = Math.min(255, ((pixel & 255) * part) >> 8);
    out[at + 1] = Math.min(255, (((pixel >> 8) & 255) * part) >> 8);
    out[at + 2] = Math.min(255, (((pixel >> 16) & 255) * part) >> 8);
  }
  return out;
}
