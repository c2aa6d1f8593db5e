import { skullOf } from '../../../art/things/dressing';
import type { Placed, Scene } from '../arranging/unit';
import { FRAME, FRAMED, Glance } from './glance';

/** Somebody or something in a picture, by how much of the frame it takes and how much of it is to be seen there. */
export interface Seen {
  /** From 0 to 1, faces counting most. */
  share: number;
  /** How much of the picture it fills. */
  room: number;
}

/** In widths of the picture. */
export interface Bounds {
  left: number;
  right: number;
  top: number;
  low: number;
}

/** Whoever has a head is known by it. */
const HEAD = 0.24;
const WEIGHT = 4;
/** The head of an animal seen from the side, in parts of its length. */
const MUZZLE = 0.15;

/** Where a unit is in the picture, wherever it is put: one weight for each pixel, 0 where it isn't. */
export class Outline {
  /** The weight of all of it, also beyond the edges, where it stood when it was drawn. */
  private readonly all: number;

  constructor(
    private readonly glance: Glance,
    private readonly from: Placed,
    private readonly own: Float32Array,
  ) {
    this.all = own.reduce((sum, one) => sum + one, 0);
  }

  static of(one: Placed, scene: Scene): Outline {
    const glance = new Glance(scene.canvas.depth);
    const own = glance.united(one.unit.draw(one.x, one.foot, one.scale, { canvas: glance }));
    const first = Math.floor(own.findIndex(value => value > 0) / glance.width);
    const last = Math.floor(own.findLastIndex(value => value > 0) / glance.width);
    const neck = Math.round(first + (last - first) * HEAD);
    if (one.isPerson || one.unit.isTaken) {
      for (let i = 0; i < neck * glance.width; i++) if (own[i]) own[i] = WEIGHT;
    } else if (skullOf(one.unit.name)?.isSide) {
      // Large animals behind somebody look to the left, at them; the others to the right.
      const columns = [...own.keys()].filter(i => own[i]).map(i => i % glance.width);
      const [left, right] = [Math.min(...columns), Math.max(...columns)];
      const muzzle = (right - left) * MUZZLE;
      const isHead = (column: number) => (one.isFar ? column < left + muzzle : column > right - muzzle);
      for (let i = 0; i < own.length; i++) if (own[i] && isHead(i % glance.width)) own[i] = 4 * WEIGHT;
    }
    return new Outline(glance, one, own);
  }

  /** Where it was in the picture when it was drawn. */
  get bounds(): Bounds {
    const { width, depth } = this.glance;
    let [left, right, top, low] = [width, 0, Number.POSITIVE_INFINITY, 0];
    for (let i = 0; i < this.own.length; i++) {
      if (!this.own[i]) continue;
      const [column, row] = [i % width, Math.floor(i / width)];
      left = Math.min(left, column);
      right = Math.max(right, column + 1);
      top = Math.min(top, row);
      low = row + 1;
    }
    const across = (column: number) => 0.5 + (column / width - 0.5) / FRAMED;
    const down = (row: number) => depth / 2 + (row / width - depth / 2) / FRAMED;
    return { left: across(left), right: across(right), top: down(top), low: down(low) };
  }

  /** How much all of it weighs where it stands now. */
  weightAt({ scale }: Placed) {
    return this.all * (scale / this.from.scale) ** 2;
  }

  /** What it weighs at a place of the picture. */
  at({ x, foot, scale }: Placed, u: number, v: number): number {
    const by = this.from.scale / scale;
    const i = this.glance.at(this.from.x + (u - x) * by, this.from.foot + (v - foot) * by);
    return i < 0 ? 0 : this.own[i]!;
  }
}

/** What is seen of each, the later ones standing before the earlier ones. */
export function seenOf(placed: readonly Placed[], outlines: readonly Outline[], depth: number): Seen[] {
  const down = Math.round(FRAME * depth);
  const weights = placed.map(() => 0);
  const pixels = placed.map(() => 0);
  for (let row = 0; row < down; row++)
    for (let column = 0; column < FRAME; column++) {
      const [u, v] = [(column + 0.5) / FRAME, (row + 0.5) / FRAME];
      for (let i = placed.length - 1; i >= 0; i--) {
        const weight = outlines[i]!.at(placed[i]!, u, v);
        if (!weight) continue;
        weights[i]! += weight;
        pixels[i]!++;
        break;
      }
    }
  return placed.map((one, i) => ({
    share: Math.min(1, weights[i]! / Math.max(1, outlines[i]!.weightAt(one))),
    room: pixels[i]! / (FRAME * down),
  }));
}
