/*
 * Turns a face into SVG markup for a person, either to the waist or at full height, and can hand
 * that markup to the lit painter. Both routes place a fixed-size drawing with a translate and a
 * scale, and mirror it with a negative horizontal scale. Placements come in picture widths and are
 * multiplied by 1000 for the drawing. The full-body route also writes the face's position back
 * into the face's movement state.
 */
import type { BodyPoseOptions, PoseName } from '../bodies/body';
import type { Grasp, HandPositions } from '../bodies/grasp';
import { locateEyes } from '../bodies/measurePersonInPose';
import { person } from '../bodies/person';
import { drawPersonToWaist } from '../bodies/personToWaist';
import type { Point } from '../bodies/pose';
import type { PersonStance } from '../bodies/stance';
import type { LightCanvas } from '../lib/light';
import { type Lighting, paintLitDrawing } from '../lib/lighting';
import type { Face } from './face';

interface Place {
  x?: number;
  y?: number;
  size?: number;
  flip?: boolean;
  hand?: PoseName;
}

/** `x` is the middle of the head, `size` its width. */
export function drawPersonToWaistAt(face: Face, { x = 0.5, y = 0.3, size = 0.42, flip = false, hand }: Place) {
  // The drawing's point (500, 470) must land on the requested spot. With the defaults the scale is
  // 420 / 560 = 0.75, so dx is 500 - 375 = 125; flipped, the drawing runs leftwards from 875 and
  // its middle still lands on 500.
  const scale = (size * 1000) / 560;
  const [dx, dy] = [x * 1000 - (flip ? -1 : 1) * 500 * scale, y * 1000 - 470 * scale];
  return `<g transform="translate(${dx} ${dy}) scale(${flip ? -scale : scale} ${scale})">${drawPersonToWaist(flip ? mirrorPerson(face) : face, { hand })}</g>`;
}

/**
 * The fallbacks must match those of the drawing function, because the light is positioned from
 * them and not from the markup.
 */
export const paintPersonToWaist = (canvas: LightCanvas, face: Face, at: Place, lit: Lighting) =>
  paintLitDrawing(
    canvas,
    drawPersonToWaistAt(face, at),
    { x: at.x ?? 0.5, y: at.y ?? 0.3, size: at.size ?? 0.42 },
    lit,
  );

export interface FullBodyPlacement extends BodyPoseOptions {
  face: Face;
  x: number;
  /** Position of the feet, in picture widths. */
  foot: number;
  /** Height of an adult, in picture widths. */
  tall: number;
  flip?: boolean;
  held?: string;
  grasps?: readonly Grasp[];
  touch?: HandPositions;
  eyed?: Point;
  arms?: PersonStance['arms'];
  perched?: string;
  atop?: string;
  pendant?: string;
  bitten?: string;
  slung?: string;
  isPacked?: boolean;
  bag?: string;
  lap?: string;
  isPair?: boolean;
  by?: typeof person;
}

export function paintFullBody(
  canvas: LightCanvas,
  {
    face,
    x,
    foot,
    tall,
    flip = false,
    held,
    grasps,
    touch,
    perched,
    pendant,
    slung,
    isPair,
    by = person,
    ...stance
  }: FullBodyPlacement,
  lit: Lighting,
) {
  if (face.stir) {
    const [[hx, hy], wide] = locateEyes(face, { ...stance, held, grasps, touch });
    // Eye positions are relative to the feet in thousandths of a height, so multiplying by `tall`
    // gives thousandths of the picture width. With x 0.5, tall 0.8 and hx 20, the face is at 516,
    // or at 484 when flipped.
    const at = [(x + ((flip ? -1 : 1) * hx * tall) / 1000) * 1000, foot * 1000 + hy * tall] as const;
    face.stir.face = { at, wide: wide * tall, isLeft: flip };
  }
  const drawing = `<g transform="translate(${x * 1000} ${foot * 1000}) scale(${flip ? -tall : tall} ${tall})">${by(flip ? mirrorPerson(face) : face, { ...stance, held, grasps, touch, perched, pendant, slung, isPair })}</g>`;
  return paintLitDrawing(canvas, drawing, { x, y: foot - tall * 0.45, size: tall * 0.9, edge: tall * 0.17 }, lit);
}

/**
 * Swapping the side beforehand cancels the mirroring of the whole drawing, so the mark ends up on
 * the side the face names. A copy is made because the face belongs to the caller.
 */
const mirrorPerson = (face: Face): Face =>
  face.markSide ? { ...face, markSide: face.markSide === 'left' ? 'right' : 'left' } : face;
