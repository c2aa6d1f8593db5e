/*
 * Draws furniture and fittings for rooms as SVG strings: filled shelves, stairs, pillars, curtains
 * and a pint glass. What is painted later covers what came before, so the order in which the
 * strings are joined is part of each drawing. Sizes follow from the given box or height; shades
 * and highlights are mixed from the given colours, apart from a few fixed tints. Shelves vary
 * their goods through a seed.
 */
import { mix, shade } from '../../lib/colour';
import { circle } from '../../lib/path';
import type { ThingName } from '../../things/drawings';
import { drawLine, drawManyRandomly, drawPlacedThing, drawRepeatedly, fill, fillPolygon, rect } from './placeDrawing';

type Stock = 'books' | 'jars' | 'boxes' | 'bottles' | ThingName;

/**
 * Slot width as a share of the goods' height. Things that are not listed get 1.05, a little wider
 * than they may be tall.
 */
const WIDTHS_IN_SHELF_HEIGHTS: Partial<Record<Stock, number>> = { books: 0.26, jars: 0.62, boxes: 0.95, bottles: 0.4 };

const goods = (stock: Stock, x: number, foot: number, high: number, colours: string[], seed: number, w: number) => {
  const part = WIDTHS_IN_SHELF_HEIGHTS[stock] ?? 1.05;
  // Rounding may add a slot that does not quite fit. Jars 100 high on a width of 300 take 62 each,
  // 300 / 62 = 4.84, so 5 slots; the fifth starts at 248.
  return drawManyRandomly(Math.max(1, Math.round(w / (high * part))), seed, ({ between, pick, next }, i) => {
    const colour = pick(colours);
    const dark = shade(colour, 0.3);
    const tall = high * between(0.72, 0.98);
    const left = x + i * high * part;
    const wide = high * part * between(0.78, 0.94);
    // Drops an item that sticks out by more than 2 units. In the example above the fifth jar is
    // kept up to a width of 54.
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
    // Other things are placed by their middle, so half a slot is added to the left edge.
    return drawPlacedThing(stock, left + high * part * 0.5, foot, high * between(0.6, 0.82), {
      flip: next() < 0.5,
      colour,
    });
  });
};

export function drawShelves(
  x: number,
  y: number,
  w: number,
  h: number,
  wood: string,
  rows: Stock[],
  colours = ['#A8423A', '#3E6A78', '#D8A24A', '#5A7A4A', '#7A4A6A'],
  seed = 1,
) {
  // Each row ends in a board 12 thick, and its goods stand on the board's upper edge. With h = 400
  // and 4 rows, a step is 100: goods up to 80, board 12, so at least 8 stay free above them. The
  // seed grows by 7 per row, so that rows with the same stock are drawn from different seeds.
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

export function drawFrontalStairs(
  x: number,
  foot: number,
  w: number,
  h: number,
  count: number,
  colour: string,
  narrow = 0.6,
) {
  return drawRepeatedly(count, k => {
    // Counts from the farthest step to the nearest, so that nearer steps are painted over farther
    // ones.
    const i = count - 1 - k;
    const half = (t: number) => (w / 2) * (1 - (1 - narrow) * t);
    const [a, b] = [i / count, (i + 1) / count];
    // The exponent below 1 makes far steps lower, as if seen from a distance. With 10 steps and h
    // = 100 the first rises 12.6 and the last 9.
    const [low, top] = [foot - h * a ** 0.9, foot - h * b ** 0.9];
    const rise = low - top;
    return (
      rect(x - half(a), top + rise * 0.32, half(a) * 2, rise * 0.72, shade(colour, 0.34)) +
      fillPolygon(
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

export function drawStairs(
  x: number,
  foot: number,
  w: number,
  h: number,
  count: number,
  colour: string,
  rail = shade(colour, 0.4),
) {
  // A negative w gives a negative dx, so the stairs climb to the left. The banister's height
  // therefore needs Math.abs(w).
  const [dx, dy] = [w / count, h / count];
  const way = `M${x} ${foot}${drawRepeatedly(count, () => `v${-dy}h${dx}`)}`;
  const banister = Math.abs(w) * 0.2 + 70;
  return (
    fill(`${way}V${foot}Z`, colour) +
    drawLine(way, mix(colour, '#FFFFFF', 0.25), 7) +
    drawRepeatedly(count, i => rect(x + dx * (i + 0.5) - 4, foot - dy * (i + 1) - banister, 8, banister, rail)) +
    drawLine(`M${x + dx * 0.2} ${foot - dy * 0.5 - banister}L${x + w} ${foot - h - banister}`, rail, 17) +
    rect(x - 12, foot - banister - dy * 1.4, 26, banister + dy * 1.4, rail) +
    fill(circle(x + 1, foot - banister - dy * 1.4 - 14, 20), rail)
  );
}

/**
 * Base and capital come last because they are wider (1.44 w) and must cover the ends of the shaft
 * with its light and dark strips.
 */
export const drawPillar = (x: number, foot: number, top: number, w: number, colour: string) =>
  rect(x - w / 2, top, w, foot - top, colour) +
  rect(x - w / 2, top, w * 0.22, foot - top, mix(colour, '#FFFFFF', 0.22)) +
  rect(x + w * 0.24, top, w * 0.26, foot - top, shade(colour, 0.3)) +
  rect(x - w * 0.72, foot - w * 0.45, w * 1.44, w * 0.45, shade(colour, 0.14)) +
  rect(x - w * 0.72, top, w * 1.44, w * 0.36, mix(colour, '#FFFFFF', 0.1));

export function drawCurtain(x: number, y: number, w: number, h: number, colour: string, tied: -1 | 0 | 1 = 0) {
  const folds = Math.max(3, Math.round(w / 34));
  // The x of a fold's edge: part runs across the curtain, t says how far it is gathered towards
  // the tied side. At t = 1 it keeps 38% of its distance from that side: with x = 0, w = 100 and
  // tied = -1, the free edge moves from 100 to 38.
  const at = (part: number, t: number) =>
    tied ? (tied < 0 ? x + w * part * (1 - 0.62 * t) : x + w - w * (1 - part) * (1 - 0.62 * t)) : x + w * part;
  return drawRepeatedly(folds, i => {
    const [a, b] = [i / folds, (i + 1) / folds];
    // A tied curtain is narrowest here, at 60% of its height, and opens again below, where t goes
    // back to 0.75.
    const knee = y + h * 0.6;
    const d = tied
      ? `M${at(a, 0)} ${y}H${at(b, 0)}C${at(b, 0.1)} ${y + h * 0.3} ${at(b, 1)} ${y + h * 0.4} ${at(b, 1)} ${knee}L${at(b, 0.75)} ${y + h}H${at(a, 0.75)}L${at(a, 1)} ${knee}C${at(a, 1)} ${y + h * 0.4} ${at(a, 0.1)} ${y + h * 0.3} ${at(a, 0)} ${y}Z`
      : `M${at(a, 0)} ${y}H${at(b, 0)}V${y + h}Q${at((a + b) / 2, 0)} ${y + h + 12} ${at(a, 0)} ${y + h}Z`;
    return fill(d, i % 2 ? shade(colour, 0.26) : colour);
  });
}

/**
 * The shadow strip stops at half height, because above that the outline curves inwards and the
 * strip would stick out.
 */
export const drawPintGlass = (x: number, foot: number, high: number) =>
  fill(
    `M${x - high * 0.2} ${foot}V${foot - high * 0.5}C${x - high * 0.2} ${foot - high * 0.7} ${x - high * 0.1} ${foot - high * 0.7} ${x - high * 0.1} ${foot - high * 0.92}H${x + high * 0.1}C${x + high * 0.1} ${foot - high * 0.7} ${x + high * 0.2} ${foot - high * 0.7} ${x + high * 0.2} ${foot - high * 0.5}V${foot}Z`,
    '#FDFAF2',
  ) +
  rect(x + high * 0.08, foot - high * 0.5, high * 0.12, high * 0.5, '#D8D2E2') +
  rect(x - high * 0.13, foot - high, high * 0.26, high * 0.1, '#D8485A', high * 0.03);
