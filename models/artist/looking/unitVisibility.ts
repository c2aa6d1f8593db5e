/*
 * Measures how much of each unit stays visible when others cover it or the picture's edges cut it
 * off. `UnitOutline.of` draws a unit once into a pixel grid, gives heads extra weight and keeps
 * the placement used for the drawing. Other positions and sizes are then answered by mapping
 * points back to that drawing. `measureVisibility` samples the picture through these outlines and
 * compares the weight it meets with each unit's full weight.
 */
import { findAnimalHeadArea } from '../../../art/things/dressing';
import type { PlacedUnit, SceneContext } from '../arranging/unit';
import { OutlineCanvas, VISIBLE_CANVAS_SHARE, VISIBLE_WIDTH_PX } from './outlineCanvas';

export interface PersonOrThingVisibility {
  /** Visible share of the person or thing, from 0 to 1; faces count most. */
  share: number;
  /** Share of the picture that the person or thing fills. */
  room: number;
}

/** Edges of a person or thing, in picture widths. */
export interface UnitBounds {
  left: number;
  right: number;
  top: number;
  low: number;
}

const HEAD_SHARE_OF_HEIGHT = 0.24;
const WEIGHT = 4;
const HEAD_SHARE_OF_LENGTH = 0.15;

/** Each pixel has a weight, which is 0 outside the outline. */
export class UnitOutline {
  /** Sum of all pixel weights, including pixels outside the picture. */
  private readonly all: number;

  constructor(
    private readonly glance: OutlineCanvas,
    private readonly from: PlacedUnit,
    private readonly own: Float32Array,
  ) {
    this.all = own.reduce((sum, one) => sum + one, 0);
  }

  static of(one: PlacedUnit, scene: { canvas: Pick<SceneContext['canvas'], 'depth'>; part?: number }): UnitOutline {
    const glance = new OutlineCanvas(scene.canvas.depth);
    const own = glance.united(one.unit.draw(one.x, one.foot, one.scale, { canvas: glance, part: scene.part }));
    const first = Math.floor(own.findIndex(value => value > 0) / glance.width);
    const last = Math.floor(own.findLastIndex(value => value > 0) / glance.width);
    // For an outline from row 100 to row 300, the head ends at 100 + 200 * 0.24 = row 148. An
    // empty outline gives -1 here, so the loop below changes nothing.
    const neck = Math.round(first + (last - first) * HEAD_SHARE_OF_HEIGHT);
    if (one.isPerson || one.unit.isTaken) {
      for (let i = 0; i < neck * glance.width; i++) if (own[i]) own[i] = WEIGHT;
    } else if (findAnimalHeadArea(one.unit.name)?.isSide) {
      const columns = [...own.keys()].filter(i => own[i]).map(i => i % glance.width);
      const [left, right] = [Math.min(...columns), Math.max(...columns)];
      const muzzle = (right - left) * HEAD_SHARE_OF_LENGTH;
      // The head is expected at the left end of far animals and at the right end of near ones.
      // With columns 100 to 300, a near animal gets weight 16 beyond column 270.
      const isHead = (column: number) => (one.isFar ? column < left + muzzle : column > right - muzzle);
      for (let i = 0; i < own.length; i++) if (own[i] && isHead(i % glance.width)) own[i] = 4 * WEIGHT;
    }
    return new UnitOutline(glance, one, own);
  }

  get bounds(): UnitBounds {
    const { width, depth } = this.glance;
    let [left, right, top, low] = [width, 0, Number.POSITIVE_INFINITY, 0];
    for (let i = 0; i < this.own.length; i++) {
      if (!this.own[i]) continue;
      const [column, row] = [i % width, Math.floor(i / width)];
      left = Math.min(left, column);
      right = Math.max(right, column + 1);
      top = Math.min(top, row);
      // Pixels are read row by row, so no comparison is needed for the lowest one.
      low = row + 1;
    }
    // Only `VISIBLE_CANVAS_SHARE` of the canvas is the picture, so positions are spread from the
    // shared centre; values below 0 or above 1 lie beyond the sides.
    const across = (column: number) => 0.5 + (column / width - 0.5) / VISIBLE_CANVAS_SHARE;
    const down = (row: number) => depth / 2 + (row / width - depth / 2) / VISIBLE_CANVAS_SHARE;
    return { left: across(left), right: across(right), top: down(top), low: down(low) };
  }

  weightAt({ scale }: PlacedUnit) {
    // Weight is a sum over an area, so twice the scale means four times the weight.
    return this.all * (scale / this.from.scale) ** 2;
  }

  at({ x, foot, scale }: PlacedUnit, u: number, v: number): number {
    // At twice the drawn scale, a point 0.2 beside `x` is looked up 0.1 beside the drawn position.
    const by = this.from.scale / scale;
    const i = this.glance.at(this.from.x + (u - x) * by, this.from.foot + (v - foot) * by);
    return i < 0 ? 0 : this.own[i]!;
  }
}

export const uniteBounds = (all: readonly UnitBounds[]): UnitBounds => ({
  left: Math.min(...all.map(({ left }) => left)),
  right: Math.max(...all.map(({ right }) => right)),
  top: Math.min(...all.map(({ top }) => top)),
  low: Math.max(...all.map(({ low }) => low)),
});

/** Later entries of the list cover earlier ones. */
export function measureVisibility(
  placed: readonly PlacedUnit[],
  outlines: readonly UnitOutline[],
  depth: number,
): PersonOrThingVisibility[] {
  const down = Math.round(VISIBLE_WIDTH_PX * depth);
  const weights = placed.map(() => 0);
  const pixels = placed.map(() => 0);
  for (let row = 0; row < down; row++)
    for (let column = 0; column < VISIBLE_WIDTH_PX; column++) {
      const [u, v] = [(column + 0.5) / VISIBLE_WIDTH_PX, (row + 0.5) / VISIBLE_WIDTH_PX];
      // The topmost unit with weight at this point takes the sample, and `break` keeps covered
      // units from counting it. `outlines` must be in the same order as `placed`.
      for (let i = placed.length - 1; i >= 0; i--) {
        const weight = outlines[i]!.at(placed[i]!, u, v);
        if (!weight) continue;
        weights[i]! += weight;
        pixels[i]!++;
        break;
      }
    }
  // The lower limit of 1 avoids a division by zero for an empty outline, whose share becomes 0.
  return placed.map((one, i) => ({
    share: Math.min(1, weights[i]! / Math.max(1, outlines[i]!.weightAt(one))),
    room: pixels[i]! / (VISIBLE_WIDTH_PX * down),
  }));
}
