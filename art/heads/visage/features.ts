/*
 * Holds the measurements a face is drawn from and turns an ear into two filled shapes on a head
 * model. Ear points are written as a distance from the root and a height, given depth, turned with
 * the head, and then smoothed. Rim and inner fold go through the same steps, so they stay aligned
 * at any turn.
 */
import { type Point, smooth } from '../../lib/path';
import type { FacialExpression } from '../expressions';
import type { HeadModel, HeadSurfacePoint } from './headModel';
import { fill, skinShadowColour } from './lines';

export interface EyeProportions {
  size: number;
  tall: number;
  apart: number;
  tilt: number;
  lid: number;
  lashes?: boolean;
  iris?: string;
}
export interface BrowProportions {
  thick: number;
  arch: number;
  long: number;
  high: number;
}
export interface LipProportions {
  full: number;
  wide: number;
}

export interface FaceFeatures {
  skin: string;
  hair: string;
  eyes: EyeProportions;
  brows: BrowProportions;
  lips: LipProportions;
  wings: number;
  tip: number;
  age: number;
  mien: FacialExpression;
  paint?: string;
  shadow?: string;
  mouth: number;
}

export function drawEar(head: HeadModel, side: 1 | -1, skin: string, { age = 0, isPointed = false } = {}): string {
  // Age 0.9 gives 1.306, so an old ear is almost a third larger. Only offsets from the root are
  // scaled, which keeps the ear attached to the head.
  const large = 1 + age * 0.34;
  const { wide } = head.own(0.1);
  // The root sits just inside the head's width, and each step in `back` goes outwards and to the
  // rear at once, so the ear spreads or narrows as the head turns.
  const at = (back: number, y: number): HeadSurfacePoint =>
    head.seen(side * (wide * 0.97 + back * 0.62 * large), head.low(0.1) + y * large, -0.12 - back * 0.8 * large);
  const shape = (places: readonly Point[]) => smooth(places.map(([x, y, round]): Point => [...at(x, y), round]));
  const rim = shape([
    [0, -0.2],
    ...(isPointed
      ? ([
          [0.2, -0.34],
          [0.46, -0.52],
          [0.78, -0.72, 0],
          [0.62, -0.42],
          [0.4, -0.14],
        ] as Point[])
      : ([
          [0.1, -0.28],
          [0.22, -0.24],
          [0.27, -0.1],
        ] as Point[])),
    [0.23, 0.04],
    [0.13, 0.14],
    [0.1, 0.26],
    [0.01, 0.27],
    [-0.04, 0.1],
  ]);
  // The ear on the left of the picture takes the shadow colour.
  return (
    fill(rim, side < 0 ? skinShadowColour(skin) : skin) +
    fill(
      shape(
        isPointed
          ? [
              [0.05, -0.14],
              [0.3, -0.32],
              [0.6, -0.54, 0],
              [0.42, -0.24],
              [0.18, 0.02],
              [0.06, 0.08],
            ]
          : [
              [0.04, -0.16, 0.4],
              [0.14, -0.2],
              [0.2, -0.1],
              [0.17, 0.01, 0.4],
              [0.13, -0.1],
              [0.08, -0.08],
              [0.1, 0.03],
              [0.05, 0.09],
              [0, 0],
            ],
      ),
      skinShadowColour(skin, 1.8),
    )
  );
}
