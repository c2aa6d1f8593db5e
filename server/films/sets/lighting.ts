import { rgb } from '../../../art/lib/colour';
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
  // By day everything is bright, and an edge of light would look cut out.
  const strength = 250 - ((r + g + b) / 3) * 0.5;
  const [dx, dy] = [Math.round(way * Math.max(1, 3.6 * unit)), Math.round(-1.8 * unit)];
  const alphaAt = (x: number, y: number) =>
    x < 0 || x >= width || y < 0 || y >= height ? 255 : people[(y * width + x) * 4 + 3]!;
  const massAt = massOf(people, width, height, Math.max(2, Math.round(5 * unit)));
  const away = -way * 17 * unit;
  for (let y = 0, i = 0; y < height; y++)
    for (let x = 0; x < width; x++, i++) {
      const alpha = people[i * 4 + 3]!;
      if (!alpha) continue;
      let red = (people[i * 4]! * r) >> 8;
      let green = (people[i * 4 + 1]! * g) >> 8;
      let blue = (people[i * 4 + 2]! * b) >> 8;
      // Light and smoke have no edge; the last pixels of somebody do.
      if (way && (alpha > 128 || (alpha > 16 && alphaAt(x - dx, y - dy) > 230))) {
        const open = Math.max(alpha, 128) - alphaAt(x + dx, y + dy);
        if (open > 24) {
          const part = (open * strength) >> 8;
          red += ((rr - red) * part) >> 8;
          green += ((rg - green) * part) >> 8;
          blue += ((rb - blue) * part) >> 8;
        } else {
          const dark = (118 - massAt(x + away, y)) * 6;
          if (dark > 0) {
            const part = Math.min(dark, 255);
            red -= (red * part * 66) >> 16;
            green -= (green * part * 70) >> 16;
            blue -= (blue * part * 50) >> 16;
          }
        }
      }
      put(picture, i, red, green, blue, alpha);
    }
}

/** How much of somebody is around a place: a shadow follows their shape, and not each of their hairs. */
function massOf(people: Buffer, width: number, height: number, step: number) {
  const [across, down] = [Math.ceil(width / step) + 1, Math.ceil(height / step) + 1];
  const own = new Uint8Array(across * down);
  for (let y = 0; y < down; y++)
    for (let x = 0; x < across; x++) {
      const at = (Math.min(height - 1, y * step) * width + Math.min(width - 1, x * step)) * 4 + 3;
      own[y * across + x] = people[at]!;
    }
  const soft = new Uint8Array(own.length);
  for (let y = 0; y < down; y++)
    for (let x = 0; x < across; x++) {
      let sum = 0;
      for (let v = -2; v <= 2; v++)
        for (let u = -1; u <= 1; u++)
          sum += own[Math.min(down - 1, Math.max(0, y + v)) * across + Math.min(across - 1, Math.max(0, x + u))]!;
      soft[y * across + x] = sum / 15;
    }
  return (x: number, y: number) => {
    if (x < 0 || x >= width - 1) return 255;
    const [u, v] = [x / step, y / step];
    const [left, top] = [u | 0, v | 0];
    const at = top * across + left;
    const below = Math.min(down - 1, top + 1) * across + left;
    const part = u - left;
    const upper = soft[at]! + (soft[at + 1]! - soft[at]!) * part;
    return upper + (soft[below]! + (soft[below + 1]! - soft[below]!) * part - upper) * (v - top);
  };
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

/** Of what a place says: darker, and its colours would be gone there. */
const EDGES = 0.4;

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
      mask[i] = 255 * (1 - EDGES * edges * part);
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
