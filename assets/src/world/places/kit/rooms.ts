import type { ThingName } from '../../../../../server/drawing/things';
import { mix, shade } from '../../../lib/colour';
import { box, circle } from '../../../lib/path';
import { group } from '../../../lib/svg';
import { down, fill, HIGH, line, many, quad, rect, thing, times, WIDE } from './sheet';

type Spot = readonly [number, number];
export type Floor = 'boards' | 'tiles' | 'flags' | 'plain';

interface Shell {
  wall: string;
  floor: string;
  roof?: string;
  /** The wall at the end: its left, top, right and foot. */
  back?: [number, number, number, number];
  /** How high the eyes are. */
  eye?: number;
  laid?: Floor;
  /** The second colour of tiles, and the line between boards. */
  joint?: string;
  skirting?: string;
  beams?: string;
}

/** Nearer than this a wall has left the picture. */
const NEAR = 8;

/** A room, or a street: everything in it runs towards one point. `s` is how near something is: 1 at the far wall, 2 half-way. */
export function room({
  wall,
  floor,
  roof,
  back = [190, 170, 810, 1010],
  eye,
  laid = 'boards',
  joint,
  skirting,
  beams,
}: Shell) {
  const [l, t, r, b] = back;
  const vx = (l + r) / 2;
  const vy = eye ?? t + (b - t) * 0.52;
  const at = (x: number, y: number, s: number): Spot => [vx + (x - vx) * s, vy + (y - vy) * s];
  const patch = (x: number, top: number, low: number, near: number, far: number, colour: string) =>
    quad([at(x, top, near), at(x, top, far), at(x, low, far), at(x, low, near)], colour);
  const on = {
    /** A piece of the left or right wall. */
    left: (near: number, far: number, top: number, low: number, colour: string) =>
      patch(l, top, low, near, far, colour),
    right: (near: number, far: number, top: number, low: number, colour: string) =>
      patch(r, top, low, near, far, colour),
    ground: (x1: number, x2: number, near: number, far: number, colour: string) =>
      quad([at(x1, b, near), at(x2, b, near), at(x2, b, far), at(x1, b, far)], colour),
    roof: (x1: number, x2: number, near: number, far: number, colour: string) =>
      quad([at(x1, t, near), at(x2, t, near), at(x2, t, far), at(x1, t, far)], colour),
  };
  const seam = joint ?? shade(floor, 0.35);
  const rows = Array.from({ length: 12 }, (_, k) => 1 / (1 - k * 0.078));
  const step = (r - l) / 8;
  const paved = {
    plain: () => '',
    boards: () =>
      times(27, i =>
        line(`M${at(l + (i - 9) * step, b, 1).join(' ')}L${at(l + (i - 9) * step, b, NEAR).join(' ')}`, seam, 3),
      ),
    tiles: () =>
      rows
        .slice(0, -1)
        .map((near, k) =>
          times(22, i =>
            (i + k) % 2 ? '' : on.ground(l + (i - 7) * step, l + (i - 6) * step, near, rows[k + 1]!, seam),
          ),
        )
        .join(''),
    flags: () =>
      rows
        .slice(0, -1)
        .map((near, k) =>
          many(12, k + 3, ({ between }, i) => {
            const x = l + (i - 3.5 + (k % 2) * 0.5) * step * 1.6;
            return on.ground(
              x + 3,
              x + step * 1.6 - 3,
              near * 1.006,
              rows[k + 1]! * 0.994,
              mix(floor, seam, between(0, 0.55)),
            );
          }),
        )
        .join(''),
  }[laid];
  const base = skirting ?? shade(wall, 0.3);
  const ceiling = roof ?? shade(wall, 0.45);
  const drawing =
    rect(0, 0, WIDE, vy, down([shade(ceiling, 0.35), ceiling], 0, t)) +
    rect(0, vy, WIDE, HIGH - vy, down([shade(floor, 0.12), floor, shade(floor, 0.25)], b, HIGH)) +
    (laid === 'flags' ? rect(0, b, WIDE, HIGH - b, seam) : '') +
    paved() +
    (beams
      ? rows
          .slice(1, 9)
          .map((near, i) => (i % 2 ? '' : on.roof(l - 900, r + 900, near, near * 1.05, beams)))
          .join('')
      : '') +
    on.left(1, NEAR, t, b, shade(wall, 0.22)) +
    on.right(1, NEAR, t, b, shade(wall, 0.12)) +
    on.left(1, NEAR, b - 26, b, shade(base, 0.2)) +
    on.right(1, NEAR, b - 26, b, shade(base, 0.1)) +
    rect(l, t, r - l, b - t, wall) +
    rect(l, b - 26, r - l, 26, base);
  return { ...on, drawing, at, back: { l, t, r, b, vx, vy } };
}

interface Pane {
  frame?: string;
  /** What is seen through it, drawn anywhere on the sheet. */
  view?: string;
  shape?: 'flat' | 'arch' | 'round';
  /** How many panes across and down. */
  bars?: [number, number];
  sill?: boolean;
}

export const outline = (shape: Pane['shape'], x: number, y: number, w: number, h: number) =>
  shape === 'arch'
    ? `M${x} ${y + h}V${y + w / 2}C${x} ${y - w * 0.12} ${x + w} ${y - w * 0.12} ${x + w} ${y + w / 2}V${y + h}Z`
    : shape === 'round'
      ? circle(x + w / 2, y + h / 2, w / 2, h / 2)
      : box(x, y, w, h);

/** A window with the light that is outside. */
export function pane(
  x: number,
  y: number,
  w: number,
  h: number,
  glass: string,
  { frame = '#F2EAD8', view = '', shape = 'flat', bars = [2, 2], sill = true }: Pane = {},
) {
  const edge = Math.max(7, w * 0.045);
  const clip = outline(shape, x, y, w, h);
  const dark = shade(frame, 0.3);
  return (
    fill(outline(shape, x - edge, y - edge, w + edge * 2, h + edge * 2), dark) +
    fill(clip, glass) +
    (view && group({ clip }, view)) +
    group(
      { clip },
      times(bars[0] - 1, i => rect(x + (w * (i + 1)) / bars[0] - edge * 0.35, y - w, edge * 0.7, h + w * 2, frame)),
      times(bars[1] - 1, i => rect(x, y + (h * (i + 1)) / bars[1] - edge * 0.35, w, edge * 0.7, frame)),
    ) +
    line(clip, frame, edge * 0.8) +
    (sill && shape !== 'round'
      ? rect(x - edge * 2.4, y + h + edge * 0.3, w + edge * 4.8, edge * 1.9, frame) +
        rect(x - edge * 1.8, y + h + edge * 2.2, w + edge * 3.6, edge * 0.8, dark)
      : '')
  );
}

interface Leaf {
  kind?: 'panels' | 'planks' | 'glass' | 'plain';
  frame?: string;
  /** What is seen where it stands open. */
  open?: string;
  arch?: boolean;
  knob?: string;
}

/** A door with its foot at `foot`. */
export function door(
  x: number,
  foot: number,
  w: number,
  h: number,
  colour: string,
  { kind = 'panels', frame, open, arch, knob = '#E8C25A' }: Leaf = {},
) {
  const edge = w * 0.09;
  const shape = arch ? 'arch' : 'flat';
  const [dark, pale] = [shade(colour, 0.3), mix(colour, '#FFFFFF', 0.14)];
  const top = foot - h;
  const clip = outline(shape, x, top, w, h);
  const inner = {
    plain: '',
    planks:
      times(5, i => rect(x + (w * (i + 1)) / 6 - 2, top - 20, 4, h + 20, dark)) +
      rect(x, foot - h * 0.24, w, 12, dark) +
      rect(x, foot - h * 0.78, w, 12, dark),
    panels: [0.1, 0.56]
      .map(from =>
        [0.12, 0.56]
          .map(
            side =>
              rect(x + w * side, top + h * from, w * 0.32, h * 0.35, dark) +
              rect(x + w * side + 5, top + h * from + 5, w * 0.32 - 5, h * 0.35 - 5, pale),
          )
          .join(''),
      )
      .join(''),
    glass:
      rect(x + w * 0.14, top + h * 0.09, w * 0.72, h * 0.44, '#F6E2A8') +
      rect(x + w * 0.48, top + h * 0.09, w * 0.04, h * 0.44, colour) +
      rect(x + w * 0.14, top + h * 0.62, w * 0.72, h * 0.28, dark),
  }[kind];
  return (
    fill(outline(shape, x - edge, top - edge, w + edge * 2, h + edge), frame ?? shade(colour, 0.45)) +
    fill(clip, open ?? colour) +
    (open
      ? fill(
          `M${x} ${top + (arch ? w * 0.3 : 0)}L${x - w * 0.34} ${top - h * 0.03 + (arch ? w * 0.3 : 0)}V${foot + h * 0.07}L${x} ${foot}Z`,
          colour,
        )
      : group({ clip }, inner) + fill(circle(x + w * 0.87, foot - h * 0.45, w * 0.035), knob))
  );
}

/** What may stand on a shelf: plain shapes, or anything that is drawn. */
export type Stock = 'books' | 'jars' | 'boxes' | 'bottles' | ThingName;

const goods = (stock: Stock, x: number, foot: number, high: number, colours: string[], seed: number, w: number) =>
  many(
    Math.max(
      1,
      Math.round(
        w / (high * { books: 0.26, jars: 0.62, boxes: 0.95, bottles: 0.4 }[stock as 'books']! || w / (high * 1.05)),
      ),
    ),
    seed,
    ({ between, pick, next }, i) => {
      const colour = pick(colours);
      const dark = shade(colour, 0.3);
      const [part, tall] = [
        { books: 0.26, jars: 0.62, boxes: 0.95, bottles: 0.4 }[stock as 'books'] ?? 1.05,
        high * between(0.72, 0.98),
      ];
      const left = x + i * high * part;
      const wide = high * part * between(0.78, 0.94);
      if (left + wide > x + w + 2) return '';
      if (stock === 'books')
        return next() < 0.08
          ? ''
          : rect(left, foot - tall, wide, tall, colour) +
              rect(left, foot - tall * 0.82, wide, tall * 0.05, mix(colour, '#FFE9B0', 0.55)) +
              rect(left + wide * 0.82, foot - tall, wide * 0.18, tall, dark);
      if (stock === 'boxes')
        return (
          rect(left, foot - tall * 0.7, wide, tall * 0.7, colour) +
          rect(left - 2, foot - tall * 0.76, wide + 4, tall * 0.2, dark) +
          rect(left + wide * 0.3, foot - tall * 0.4, wide * 0.4, tall * 0.18, '#F6ECD2')
        );
      if (stock === 'jars')
        return (
          rect(left, foot - tall * 0.75, wide, tall * 0.75, mix(colour, '#E8F2F0', 0.35), 8) +
          rect(left + wide * 0.1, foot - tall * 0.5, wide * 0.8, tall * 0.48, colour, 6) +
          rect(left + wide * 0.08, foot - tall * 0.86, wide * 0.84, tall * 0.13, dark, 3)
        );
      if (stock === 'bottles')
        return (
          rect(left, foot - tall * 0.62, wide, tall * 0.62, colour, 7) +
          rect(left + wide * 0.33, foot - tall, wide * 0.34, tall * 0.45, dark, 3) +
          rect(left + wide * 0.1, foot - tall * 0.45, wide * 0.8, tall * 0.22, '#F6ECD2')
        );
      return thing(stock, left + high * part * 0.5, foot, high * between(0.6, 0.82), { flip: next() < 0.5, colour });
    },
  );

/** Shelves with what is on them, from the top row to the lowest. */
export function shelves(
  x: number,
  y: number,
  w: number,
  h: number,
  wood: string,
  rows: Stock[],
  colours = ['#A8423A', '#3E6A78', '#D8A24A', '#5A7A4A', '#7A4A6A'],
  seed = 1,
) {
  const step = h / rows.length;
  return (
    rect(x - 14, y - 14, w + 28, h + 28, shade(wood, 0.15)) +
    rect(x, y, w, h, shade(wood, 0.55)) +
    rows
      .map(
        (stock, i) =>
          goods(stock, x + 6, y + (i + 1) * step - 12, step * 0.8, colours, seed + i * 7, w - 12) +
          rect(x, y + (i + 1) * step - 12, w, 12, wood),
      )
      .join('')
  );
}

/** A flight of steps that leads up and away. */
export function flight(x: number, foot: number, w: number, h: number, count: number, colour: string, narrow = 0.6) {
  return times(count, k => {
    const i = count - 1 - k;
    const half = (t: number) => (w / 2) * (1 - (1 - narrow) * t);
    const [a, b] = [i / count, (i + 1) / count];
    const [low, top] = [foot - h * a ** 0.9, foot - h * b ** 0.9];
    const rise = low - top;
    return (
      rect(x - half(a), top + rise * 0.32, half(a) * 2, rise * 0.72, shade(colour, 0.34)) +
      quad(
        [
          [x - half(a), top + rise * 0.34],
          [x + half(a), top + rise * 0.34],
          [x + half(b), top],
          [x - half(b), top],
        ],
        colour,
      )
    );
  });
}

/** Stairs from the side, from their foot up to the right (or the left), with a banister. */
export function stairs(
  x: number,
  foot: number,
  w: number,
  h: number,
  count: number,
  colour: string,
  rail = shade(colour, 0.4),
) {
  const [dx, dy] = [w / count, h / count];
  const way = `M${x} ${foot}${times(count, () => `v${-dy}h${dx}`)}`;
  const banister = Math.abs(w) * 0.2 + 70;
  return (
    fill(`${way}V${foot}Z`, colour) +
    line(way, mix(colour, '#FFFFFF', 0.25), 7) +
    times(count, i => rect(x + dx * (i + 0.5) - 4, foot - dy * (i + 1) - banister, 8, banister, rail)) +
    line(`M${x + dx * 0.2} ${foot - dy * 0.5 - banister}L${x + w} ${foot - h - banister}`, rail, 17) +
    rect(x - 12, foot - banister - dy * 1.4, 26, banister + dy * 1.4, rail) +
    fill(circle(x + 1, foot - banister - dy * 1.4 - 14, 20), rail)
  );
}

export const pillar = (x: number, foot: number, top: number, w: number, colour: string) =>
  rect(x - w / 2, top, w, foot - top, colour) +
  rect(x - w / 2, top, w * 0.22, foot - top, mix(colour, '#FFFFFF', 0.22)) +
  rect(x + w * 0.24, top, w * 0.26, foot - top, shade(colour, 0.3)) +
  rect(x - w * 0.72, foot - w * 0.45, w * 1.44, w * 0.45, shade(colour, 0.14)) +
  rect(x - w * 0.72, top, w * 1.44, w * 0.36, mix(colour, '#FFFFFF', 0.1));

/** Cloth that hangs in folds; drawn back, it narrows to where it is tied. */
export function drape(x: number, y: number, w: number, h: number, colour: string, tied: -1 | 0 | 1 = 0) {
  const folds = Math.max(3, Math.round(w / 34));
  const at = (part: number, t: number) =>
    tied ? (tied < 0 ? x + w * part * (1 - 0.62 * t) : x + w - w * (1 - part) * (1 - 0.62 * t)) : x + w * part;
  return times(folds, i => {
    const [a, b] = [i / folds, (i + 1) / folds];
    const knee = y + h * 0.6;
    const d = tied
      ? `M${at(a, 0)} ${y}H${at(b, 0)}C${at(b, 0.1)} ${y + h * 0.3} ${at(b, 1)} ${y + h * 0.4} ${at(b, 1)} ${knee}L${at(b, 0.75)} ${y + h}H${at(a, 0.75)}L${at(a, 1)} ${knee}C${at(a, 1)} ${y + h * 0.4} ${at(a, 0.1)} ${y + h * 0.3} ${at(a, 0)} ${y}Z`
      : `M${at(a, 0)} ${y}H${at(b, 0)}V${y + h}Q${at((a + b) / 2, 0)} ${y + h + 12} ${at(a, 0)} ${y + h}Z`;
    return fill(d, i % 2 ? shade(colour, 0.26) : colour);
  });
}

/** A lamp on its wire, with its foot at x, y. */
export const hanging = (x: number, y: number, size: number, colour: string, light = '#FFF2C0') =>
  rect(x - 2, -10, 4, y - size * 0.6 + 10, '#1E1826') +
  fill(
    `M${x - size * 0.16} ${y - size * 0.62}H${x + size * 0.16}L${x + size * 0.62} ${y}H${x - size * 0.62}Z`,
    colour,
  ) +
  fill(circle(x, y + size * 0.02, size * 0.24, size * 0.2), light);
