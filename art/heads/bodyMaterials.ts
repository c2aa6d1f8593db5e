/*
 * Recolours a face as stone, mist, rust or bone, and wraps finished drawings in transparency or
 * stands them on a plinth. A recoloured face is a new object, so the given one stays unchanged; a
 * face without such a mark is returned as it is.
 */
import { fillAndOutlinePath } from '../bodies/limbs';
import { mix, shade } from '../lib/colour';
import type { Face } from './face';
import { BONE_COLOUR } from './people';

const RUST = '#A85A30';
/**
 * Skin and hair rust only on a machine; spreading a false value adds no keys.
 */
const rusted = (face: Face): Face => ({
  ...face,
  colour: mix(face.colour, RUST, 0.62),
  ...(face.machine && { skin: mix(face.skin, RUST, 0.5), hairColour: mix(face.hairColour, '#5A2E1C', 0.6) }),
});

/**
 * `otherIris` is cleared explicitly because the spread would keep the old colour; both eyes are
 * then drawn with `iris`.
 */
const hewn = (face: Face, stone: string): Face => ({
  ...face,
  skin: stone,
  hairColour: shade(stone, 0.16),
  colour: shade(stone, 0.08),
  trim: mix(stone, '#FFFFFF', 0.3),
  iris: mix(stone, '#FFFFFF', 0.5),
  otherIris: undefined,
  wingColour: mix(stone, '#FFFFFF', 0.2),
  cape: face.cape && shade(stone, 0.2),
  lipstick: shade(stone, 0.12),
  freckles: false,
  look: { ...face.look, blush: 0 },
});

const MIST = '#CFE2F6';
const spectral = (face: Face): Face => ({
  ...face,
  skin: mix(face.skin, MIST, 0.86),
  hairColour: mix(face.hairColour, MIST, 0.66),
  colour: mix(face.colour, MIST, 0.6),
  trim: mix(face.trim ?? MIST, MIST, 0.6),
  iris: '#EAF6FF',
  otherIris: undefined,
  cape: face.cape && mix(face.cape, MIST, 0.6),
  lipstick: undefined,
  isDead: true,
  look: { ...face.look, blush: 0 },
});

/**
 * The first match wins, so a face that is both hewn and spectral turns to stone.
 */
export const applyBodyMaterial = (face: Face): Face =>
  face.hewn
    ? hewn(face, face.hewn)
    : face.isSpectral
      ? spectral(face)
      : face.isRusty
        ? rusted(face)
        : face.isBones
          ? { ...face, skin: BONE_COLOUR }
          : face;

export const makeGhostTransparent = (face: Face, drawing: string) =>
  face.isSpectral ? `<g opacity="0.74">${drawing}</g>` : drawing;

export function placeOnPlinth(drawing: string, stone: string): string {
  const block = (y: number, half: number, high: number, tone: number) =>
    fillAndOutlinePath(`M${-half} ${y}H${half}V${y + high}H${-half}Z`, shade(stone, tone));
  // The blocks overlap so that no gap shows: the upper slab ends at -152 + 36 = -116, below the
  // shaft's top at -118.
  return `<g transform="translate(0 -150) scale(0.86)">${drawing}</g>${block(-118, 150, 104, 0.22)}${block(-152, 172, 36, 0.06)}${block(-22, 184, 28, 0.12)}`;
}
