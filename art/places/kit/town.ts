/*
 * Draws houses, streets, skylines, masonry, roofs, bunting and foregrounds as strings of SVG.
 * Variation comes from seeded generators, so the order in which random numbers are taken is part
 * of the result: an extra call changes what follows. Larger drawings are built from smaller ones,
 * a row of houses from single houses and these from rectangles and paths.
 */
import { mix, shade } from '../../lib/colour';
import { circle } from '../../lib/path';
import { createDrawingRandom } from '../../lib/random';
import { drawLine, drawManyRandomly, drawRepeatedly, fill, PLACE_WIDTH, rect } from './placeDrawing';

interface House {
  roof?: string;
  top?: 'gable' | 'hip' | 'flat' | 'steps' | 'dome';
  glass?: string;
  lit?: string;
  /**
   * Windows across first, then storeys.
   */
  rows?: [number, number];
  /**
   * With `null`, the place of the door gets a window.
   */
  door?: string | null;
  seed?: number;
  /**
   * Chance that a window is lit, from 0 to 1.
   */
  part?: number;
  trim?: string;
}

export function drawHouse(
  x: number,
  foot: number,
  w: number,
  h: number,
  wall: string,
  {
    roof = '#8A3A34',
    top = 'gable',
    glass = '#5A6E88',
    lit = '#FFD98A',
    rows = [2, 2],
    door = '#3E5A4A',
    seed = 1,
    part = 0.4,
    trim = mix(wall, '#FFFFFF', 0.4),
  }: House = {},
) {
  // The position is mixed into the seed, so that houses with the same seed still have different
  // windows lit.
  const { next } = createDrawingRandom(seed * 31 + Math.round(x));
  const eaves = foot - h;
  // Height of the roof as a share of the width: a gable on a house 100 wide rises 62 above the
  // eaves. Chimney and roof both depend on this point.
  const peak = eaves - w * { gable: 0.62, hip: 0.4, flat: 0.06, steps: 0.7, dome: 0.6 }[top];
  const [dark, pale] = [shade(roof, 0.3), mix(roof, '#FFFFFF', 0.12)];
  const tops = {
    gable:
      fill(`M${x - w * 0.07} ${eaves + 4}L${x + w / 2} ${peak}L${x + w * 1.07} ${eaves + 4}Z`, dark) +
      fill(`M${x + w * 0.05} ${eaves + 4}L${x + w / 2} ${peak + w * 0.09}L${x + w * 0.95} ${eaves + 4}Z`, wall),
    hip:
      fill(
        `M${x - w * 0.08} ${eaves + 4}L${x + w * 0.16} ${peak}H${x + w * 0.84}L${x + w * 1.08} ${eaves + 4}Z`,
        roof,
      ) + rect(x - w * 0.08, eaves - 4, w * 1.16, 10, dark),
    flat: rect(x - w * 0.04, peak, w * 1.08, w * 0.09, dark) + rect(x - w * 0.04, peak, w * 1.08, w * 0.03, pale),
    steps: drawRepeatedly(
      4,
      i =>
        rect(x + w * i * 0.125, eaves - w * (i + 1) * 0.16, w * (1 - i * 0.25), w * (i + 1) * 0.16 + 3, wall) +
        rect(x + w * i * 0.125 - 5, eaves - w * (i + 1) * 0.16 - 7, w * (1 - i * 0.25) + 10, 9, dark),
    ),
    dome: fill(
      `M${x + w * 0.04} ${eaves + 3}C${x - w * 0.08} ${eaves - w * 0.42} ${x + w * 0.34} ${eaves - w * 0.42} ${x + w / 2} ${peak}C${x + w * 0.66} ${eaves - w * 0.42} ${x + w * 1.08} ${eaves - w * 0.42} ${x + w * 0.96} ${eaves + 3}Z`,
      roof,
    ),
  };
  const [across, high] = rows;
  const [stepX, stepY] = [w / across, (h * 0.92) / high];
  // Both measures are limited by both steps, so that windows keep their proportions in narrow and
  // in low houses. With steps of 100 and 92 a pane is 46 wide and about 51.5 high.
  const [paneW, paneH] = [Math.min(stepX * 0.46, stepY * 0.5), Math.min(stepY * 0.56, stepX * 0.72)];
  // The middle column, or the one right of the middle if the number is even.
  const doorAt = Math.floor(across / 2);
  return (
    (top === 'gable' || top === 'hip'
      ? rect(x + w * 0.72, peak - w * 0.02, w * 0.11, w * 0.3, shade(wall, 0.35))
      : '') +
    tops[top] +
    rect(x, eaves, w, h, wall) +
    rect(x + w * 0.86, eaves, w * 0.14, h, shade(wall, 0.16)) +
    drawRepeatedly(across * high, i => {
      const [column, row] = [i % across, Math.floor(i / across)];
      const [px, py] = [x + stepX * (column + 0.5) - paneW / 2, eaves + h * 0.08 + stepY * (row + 0.42) - paneH / 2];
      // The door replaces a window of the lowest storey and takes no random number, so adding one
      // changes the lights to its right.
      if (row === high - 1 && column === doorAt && door)
        return (
          rect(px - 4, foot - stepY * 0.78, paneW + 8, stepY * 0.78, trim) +
          rect(px, foot - stepY * 0.74, paneW, stepY * 0.74, door) +
          fill(circle(px + paneW * 0.82, foot - stepY * 0.34, paneW * 0.06), '#F2D27A')
        );
      const isLit = next() < part;
      return (
        rect(px - 4, py - 4, paneW + 8, paneH + 8, trim) +
        rect(px, py, paneW, paneH, isLit ? lit : glass) +
        rect(px + paneW / 2 - 2, py, 4, paneH, trim) +
        rect(px, py + paneH * 0.45, paneW, 4, trim) +
        rect(px - 8, py + paneH + 4, paneW + 16, 6, shade(trim, 0.2))
      );
    })
  );
}

export function drawTerracedHouses(
  foot: number,
  high: number,
  walls: string[],
  { seed = 1, from = -30, to = 1030, wide = 190, ...look }: House & { from?: number; to?: number; wide?: number } = {},
) {
  const { between, pick } = createDrawingRandom(seed);
  let drawing = '';
  // Each house begins where the last one ended, and the last may reach beyond `to`. `wide` must be
  // positive, or the loop would not end.
  for (let x = from, i = 0; x < to; i++) {
    const w = wide * between(0.85, 1.2);
    // `look` comes last, so a given `top` replaces the random one. The random roof is still
    // picked, which keeps widths and heights the same in both cases.
    drawing += drawHouse(x, foot, w, high * between(0.82, 1.12), walls[i % walls.length]!, {
      top: pick(['gable', 'hip', 'gable']),
      seed: seed + i,
      ...look,
    });
    x += w;
  }
  return drawing;
}

export const drawSkyline = (
  y: number,
  high: number,
  colour: string,
  { count = 18, seed = 3, lit = '', spires = false } = {},
) =>
  drawManyRandomly(count, seed, ({ between, next }, i) => {
    // With 18 buildings a place is about 56 wide and a building 47 to 83, so most overlap their
    // neighbour and some leave a gap. Setting `spires` skips one random number per building and
    // thereby changes the rest of the skyline.
    const w = (PLACE_WIDTH / count) * between(0.85, 1.5);
    const [x, h] = [(i / count) * PLACE_WIDTH * 1.04 - 30, high * between(0.3, 1)];
    return (
      rect(x, y - h, w, h + 4, colour) +
      (spires || next() < 0.2
        ? fill(
            `M${x - 2} ${y - h + 1}L${x + w / 2} ${y - h - w * (spires ? 1.3 : 0.7)}L${x + w + 2} ${y - h + 1}Z`,
            colour,
          )
        : '') +
      (lit
        ? drawRepeatedly(Math.floor(h / 22), row =>
            drawRepeatedly(3, k =>
              next() < 0.34 ? rect(x + w * (0.16 + k * 0.26), y - h + 12 + row * 22, w * 0.13, 10, lit) : '',
            ),
          )
        : '')
    );
  });

interface Masonry {
  seam?: string;
  high?: number;
  wide?: number;
  seed?: number;
}

export function drawMasonry(
  x: number,
  y: number,
  w: number,
  h: number,
  colour: string,
  { seam = shade(colour, 0.3), high = 34, wide = 86, seed = 1 }: Masonry = {},
) {
  const { between, next } = createDrawingRandom(seed);
  let stones = '';
  // Odd rows begin half a stone further left, which gives the usual bond.
  for (let row = 0; row * high < h; row++)
    for (let at = x - (row % 2) * wide * 0.5; at < x + w; at += wide) {
      // Stones are cut at the ends of the wall and leave 2 units on both sides for the seam.
      const [left, right] = [Math.max(x, at + 2), Math.min(x + w, at + wide - 2)];
      // Slivers are dropped without taking a random number. Nearly half of the others are skipped
      // too, and there the plain wall colour shows.
      if (right - left < 4 || next() < 0.45) continue;
      stones += rect(
        left,
        y + row * high + 2,
        right - left,
        Math.min(high - 4, y + h - (y + row * high) - 2),
        mix(colour, next() < 0.5 ? seam : '#FFFFFF', between(0.04, 0.2)),
        3,
      );
    }
  return (
    rect(x, y, w, h, colour) +
    drawRepeatedly(Math.ceil(h / high), i => rect(x, y + i * high - 1, w, 2.5, seam)) +
    stones
  );
}

/**
 * Foregrounds for the lower part of a picture. They reach beyond the left and right edges and,
 * with the default `low`, down to the bottom edge or further, so that no background shows through.
 */
export const near = {
  rail: (y: number, colour: string, { gap = 96, thick = 20, low = 1778 } = {}) =>
    drawRepeatedly(Math.ceil(PLACE_WIDTH / gap) + 1, i =>
      rect(i * gap - thick * 0.3, y, thick * 0.6, low - y, colour),
    ) +
    rect(-10, y - thick, 1020, thick * 1.5, colour) +
    rect(-10, y - thick, 1020, thick * 0.35, mix(colour, '#FFFFFF', 0.25)),
  table: (y: number, colour: string) =>
    fill(`M-20 ${y + 60}L70 ${y}H930L1020 ${y + 60}V1778H-20Z`, mix(colour, '#FFFFFF', 0.08)) +
    fill(`M-20 ${y + 210}H1020V1778H-20Z`, shade(colour, 0.4)) +
    rect(-20, y + 196, 1040, 22, shade(colour, 0.15)),
  sill: (y: number, colour: string) =>
    rect(-10, y, 1020, 46, mix(colour, '#FFFFFF', 0.14)) +
    rect(-10, y + 46, 1020, 1778, shade(colour, 0.25)) +
    rect(-10, y + 46, 1020, 16, shade(colour, 0.45)),
  // The left end lies `slant` above `y` and the right end the same distance below.
  bank: (y: number, colour: string, slant = 60) =>
    fill(`M-20 ${y - slant}C260 ${y + slant * 0.4} 620 ${y - slant * 0.4} 1020 ${y + slant}V1800H-20Z`, colour),
};

export const drawRoofTiles = (
  y: number,
  rows: number,
  step: number,
  drop: number,
  [pale, dark]: readonly [string, string],
) =>
  drawRepeatedly(rows, r =>
    drawRepeatedly(15, i =>
      fill(
        `M${i * 74 - 30 + (r % 2) * 37} ${y + r * step}h74q0 ${drop} -37 ${drop}t-37 -${drop}Z`,
        (i + r) % 3 ? pale : dark,
      ),
    ),
  );

export const drawBunting = (x1: number, y1: number, x2: number, y2: number, colours: string[], size = 34) => {
  const count = Math.floor((x2 - x1) / (size * 1.5));
  // The added sine follows the cord: its control point lies 140 below the middle, which makes the
  // curve sag by 70, the same as the sine at `t` = 0.5.
  const at = (t: number) => [x1 + (x2 - x1) * t, y1 + (y2 - y1) * t + Math.sin(t * Math.PI) * 70] as const;
  return (
    drawLine(`M${x1} ${y1}Q${(x1 + x2) / 2} ${(y1 + y2) / 2 + 140} ${x2} ${y2}`, '#4A3A3A', 4) +
    drawRepeatedly(count, i => {
      const [x, y] = at((i + 0.5) / count);
      return fill(`M${x - size / 2} ${y}H${x + size / 2}L${x} ${y + size * 1.2}Z`, colours[i % colours.length]!);
    })
  );
};
