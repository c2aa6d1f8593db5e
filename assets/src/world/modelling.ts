import { Canvas, type Light, type Mask, smoothstep } from './light';

/** Where a drawing's lines are: those are drawn in ink. */
const INKY = [0.0035, 0.008] as const;
/** How bright a line is at most, as light. */
const LINE = 0.016;

interface Piece {
  left: number;
  top: number;
  canvas: Canvas;
}

/** The part of a picture that something takes up, with room around it. */
function around({ width, height }: Canvas, mask: Mask, margin: number): Piece | undefined {
  let [left, right, top, low] = [width, -1, height, -1];
  for (let y = 0, i = 0; y < height; y++)
    for (let x = 0; x < width; x++, i++) {
      if (mask[i]! < 0.01) continue;
      if (x < left) left = x;
      if (x > right) right = x;
      if (y < top) top = y;
      low = y;
    }
  if (right < 0) return;
  left = Math.max(0, left - margin);
  top = Math.max(0, top - margin);
  const [wide, high] = [Math.min(width, right + margin + 1) - left, Math.min(height, low + margin + 1) - top];
  return { left, top, canvas: new Canvas(wide, high) };
}

interface Manner {
  /** Where the light comes from, and what colour the shadows have. */
  side: readonly [number, number];
  shadow: Light;
  /** How far the roundness of a part goes, and how thick the line is around all of it, in widths. */
  reach: number;
  line: number;
}

/**
 * Gives a flat drawing its volume: every part is round towards the light and dark away from it, and its lines take the
 * colour of what they run around. `colour` is changed in place.
 */
export function modelled(
  canvas: Canvas,
  { colour, mask }: { colour: Float32Array; mask: Mask },
  { side: [dx, dy], shadow, reach, line }: Manner,
) {
  const far = Math.max(2, Math.round(reach * canvas.width));
  const piece = around(canvas, mask, far * 2);
  if (!piece) return;
  const { left, top, canvas: own } = piece;
  const { width, height } = own;
  const count = width * height;
  const [body, flesh] = [new Float32Array(count), new Float32Array(count)];
  const tones = [0, 1, 2].map(() => new Float32Array(count));
  for (let i = 0; i < count; i++) {
    const column = i % width;
    const j = ((i - column) / width + top) * canvas.width + left + column;
    const seen = mask[j]!;
    if (!seen) continue;
    const bright = colour[j * 3]! * 0.25 + colour[j * 3 + 1]! * 0.65 + colour[j * 3 + 2]! * 0.1;
    const isFlesh = smoothstep(INKY[0], INKY[1], bright) * seen;
    body[i] = seen;
    flesh[i] = isFlesh;
    for (let c = 0; c < 3; c++) tones[c]![i] = colour[j * 3 + c]! * isFlesh;
  }
  const part = canvas.width / width;
  const soft = (values: Mask, by: number) => own.blur(values, reach * by * part);
  const [whole, parts] = [soft(body, 3), soft(flesh, 1)];
  const long = Math.hypot(dx, dy) || 1;
  const step = (by: number) => [Math.round((dx / long) * far * by), Math.round((dy / long) * far * by)] as const;
  const value = (values: Mask, x: number, y: number) =>
    values[(y < 0 ? 0 : y >= height ? height - 1 : y) * width + (x < 0 ? 0 : x >= width ? width - 1 : x)]!;
  const [small, large] = [step(0.8), step(2.4)];
  // What was drawn without an edge gets one.
  const thick = line * canvas.width;
  const ring = Array.from({ length: 8 }, (_, i) => {
    const turn = (i * Math.PI) / 4;
    return [Math.cos(turn) * thick, Math.sin(turn) * thick] as const;
  });
  const inner = (x: number, y: number) => {
    let least = 1;
    for (const [ox, oy] of ring) {
      const [a, b] = [x + ox, y + oy];
      if (a < 0 || b < 0 || a >= width - 1 || b >= height - 1) continue;
      const [ix, iy] = [Math.floor(a), Math.floor(b)];
      const [fx, fy] = [a - ix, b - iy];
      const i = iy * width + ix;
      const value =
        (body[i]! * (1 - fx) + body[i + 1]! * fx) * (1 - fy) +
        (body[i + width]! * (1 - fx) + body[i + width + 1]! * fx) * fy;
      if (value < least) least = value;
    }
    return least;
  };
  const tone: Light = [0, 0, 0];
  /** What a line runs through: its colour goes to `tone`, and the answer is how much of it there is. */
  const beside = (x: number, y: number) => {
    let sum = 0;
    tone.fill(0);
    for (const by of [1.5, 3])
      for (const [ox, oy] of ring) {
        const [a, b] = [Math.round(x + ox * by), Math.round(y + oy * by)];
        if (a < 0 || b < 0 || a >= width || b >= height) continue;
        const i = b * width + a;
        sum += flesh[i]!;
        for (let c = 0; c < 3; c++) tone[c]! += tones[c]![i]!;
      }
    if (sum) for (let c = 0; c < 3; c++) tone[c]! /= sum;
    return sum;
  };
  const strongest = Math.max(...shadow, 0.01);
  const cool = shadow.map(one => 1 - (0.3 * one) / strongest);
  for (let y = 0, i = 0; y < height; y++)
    for (let x = 0; x < width; x++, i++) {
      if (!body[i]) continue;
      const j = ((y + top) * canvas.width + left + x) * 3;
      // What falls away from the light is dark.
      const turned =
        (value(parts, x - small[0], y - small[1]) - value(parts, x + small[0], y + small[1])) * 0.55 +
        (value(whole, x - large[0], y - large[1]) - value(whole, x + large[0], y + large[1])) * 0.75;
      const dark = smoothstep(0.06, 0.34, -turned) * 0.43;
      const lit = smoothstep(0.08, 0.6, turned) * 0.34;
      const isLine = Math.max(1 - flesh[i]! / body[i]!, whole[i]! > 0.9995 ? 0 : 1 - inner(x, y));
      for (let c = 0; c < 3; c++) colour[j + c] = colour[j + c]! * (1 - dark * cool[c]!) * (1 + lit);
      if (isLine < 0.02 || beside(x, y) < 1) continue;
      const bright = tone[0] * 0.25 + tone[1] * 0.65 + tone[2] * 0.1;
      const k = Math.min(0.3, LINE / Math.max(0.001, bright));
      for (let c = 0; c < 3; c++) colour[j + c] = colour[j + c]! * (1 - isLine) + tone[c]! * k * isLine;
    }
}
