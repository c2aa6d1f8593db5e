/*
 * Draws a hand as SVG from a set of outlines, one for each grip, with shading that follows the
 * light however the hand is turned. `drawHand` picks the outline, works out turn and mirroring,
 * and then paints palm, finger lines and thumb in that order. The size functions tie the hand to
 * the body's measurements, so that a caller can match a wrist to it.
 */
import type { BodyMeasurements } from '../heads/face';
import { clipToPath, skinShadeColour } from '../heads/visage/lines';
import { mix } from '../lib/colour';
import { ARM_LIGHT_DIRECTION } from './armForm';
import { fillAndOutlinePath, strokePath } from './limbs';
import type { HandGrip, Point } from './pose';

/** The fingers point to +x, the thumb to -y. */
interface HandDrawing {
  outline: string;
  parts: string;
  /**
   * An open path, closed in `drawHand`, and painted last so that it lies over the fingers.
   */
  thumb?: string;
}

/**
 * Shared start and end of the outlines, which makes the wrist the same for every grip. An outline
 * has to arrive at -2 20 before SIDE, because SIDE continues from there to the wrist and closes
 * the path.
 */
const [HEEL, SIDE] = ['M-36 -12.5C-24 -13 -12 -16 -2 -21', 'C-14 17 -24 14 -36 13Z'];

/**
 * `rest` has no entry of its own; `drawHand` turns it into `hanging` or `lying` before the lookup.
 */
const hands: Record<Exclude<HandGrip, 'rest'> | 'hanging' | 'lying', HandDrawing> = {
  hanging: {
    outline: `${HEEL}C6 -27 16 -33 26 -34C34 -34 37 -28 33 -24C28 -19 25 -16 23 -13C34 -17 46 -16 55 -11C62 -7 63 -1 58 1C66 4 67 11 61 13C64 18 61 24 54 23C51 30 44 32 37 29C24 26 10 23 -2 20${SIDE}`,
    parts: 'M57 1C48 -3 39 -4 29 -3M60 13C50 8 41 6 32 6M53 23C46 19 39 17 33 16',
  },
  lying: {
    outline: `${HEEL}C6 -31 15 -40 25 -44C33 -46 37 -39 32 -34C26 -28 23 -22 22 -16C34 -21 49 -22 61 -19C69 -17 69 -9 62 -8C74 -8 77 1 69 3C75 6 74 14 66 14C66 21 60 25 53 24C36 25 14 23 -2 20${SIDE}`,
    parts: 'M61 -8C50 -9 41 -8 31 -7M68 3C56 3 45 3 33 3M65 14C54 13 44 13 34 12',
  },
  hold: {
    outline: `${HEEL}C8 -30 19 -36 29 -37C37 -37 38 -30 33 -27C28 -23 26 -20 25 -17C34 -20 43 -19 46 -15C51 -10 50 -6 46 -5C53 -2 53 4 48 6C52 9 51 15 46 16C47 22 42 26 36 26C24 27 10 24 -2 20${SIDE}`,
    parts: 'M46 -5C38 -6 31 -6 24 -5M48 6C39 6 32 6 25 6M46 16C39 16 33 16 27 16',
  },
  open: {
    outline: `${HEEL}C2 -32 8 -45 16 -52C23 -57 31 -51 28 -43C24 -34 22 -26 23 -18C35 -24 48 -31 59 -36C68 -39 73 -31 67 -26C57 -19 47 -13 39 -8C51 -11 64 -11 74 -9C82 -7 82 2 74 4C79 8 76 16 69 15C58 14 49 12 40 10C48 15 56 20 61 26C66 32 60 39 52 35C38 30 18 25 -2 20${SIDE}`,
    parts: 'M73 4C62 3 53 2 43 1M7 -14C15 -8 18 0 15 9',
  },
  fist: {
    outline: `${HEEL}C10 -28 25 -30 33 -25C39 -22 40 -15 36 -13C43 -11 44 -3 39 -1C44 1 43 9 38 11C42 15 39 22 32 24C21 28 8 25 -2 20${SIDE}`,
    parts: 'M36 -13C30 -13 24 -13 17 -12M39 -1C31 -1 24 -1 17 0M38 11C31 12 25 12 18 11',
    thumb: 'M-8 -16C-1 -27 14 -31 27 -27C35 -24 34 -14 27 -13C16 -12 6 -10 -2 -6',
  },
  point: {
    outline: `${HEEL}C14 -29 36 -31 58 -29C66 -28 74 -27 81 -26C89 -24 89 -15 81 -14C66 -12 52 -11 40 -11C46 -9 47 -1 42 1C46 3 45 11 40 13C43 17 40 24 33 25C22 28 8 25 -2 20${SIDE}`,
    parts: 'M40 -11C33 -12 27 -12 20 -12M42 1C34 1 27 1 20 1M40 13C33 13 27 13 20 12',
    thumb: 'M-8 -12C0 -21 13 -22 25 -18C32 -15 31 -6 24 -6C15 -6 6 -4 -2 0',
  },
  chin: {
    outline: `${HEEL}C8 -31 19 -41 30 -46C38 -48 42 -41 37 -35C30 -28 27 -21 26 -13C37 -16 50 -17 62 -14C70 -12 70 -2 62 -1C54 0 47 1 41 1C45 4 44 11 39 12C42 17 39 24 32 25C21 28 8 25 -2 20${SIDE}`,
    parts: 'M41 1C33 1 26 1 19 2M39 12C32 13 26 13 20 12',
  },
};

export const handSize = ({ hand }: BodyMeasurements) => 0.92 * hand;
/**
 * Thin arms narrow the hand: an arm of 0.8 gives 0.93, and from about 0.93 upwards the result
 * stays 1.
 */
export const wristNarrowing = ({ arm }: BodyMeasurements) => Math.min(1, 0.5 + arm * 0.54);
/**
 * Half the width, as 12.5 is the distance of HEEL's first point from the middle line. A change to
 * one needs the other.
 */
export const wristWidth = (body: BodyMeasurements) => 12.5 * handSize(body) * wristNarrowing(body);

export function drawHand([x, y]: Point, turn: number, skin: string, size: number, grip: HandGrip, narrow = 1) {
  // True when the forearm points down within about 41 degrees of vertical.
  const isHanging = grip === 'rest' && Math.sin((turn * Math.PI) / 180) > 0.75;
  const { outline, parts, thumb } = hands[grip === 'rest' ? (isHanging ? 'hanging' : 'lying') : grip];
  if (isHanging) {
    // Gravity pulls the hand towards straight down: a turn of 60 becomes 90 - 30 * 0.4 = 78.
    turn = 90 + (turn - 90) * 0.4;
    narrow *= 0.8;
  }
  const [cos, sin] = [Math.cos((turn * Math.PI) / 180), Math.sin((turn * Math.PI) / 180)];
  // A hand that points left would have its thumb at the bottom after the rotation, so it is
  // mirrored across its length.
  const side = cos < -0.5 ? -1 : 1;
  const line = mix(skin, '#5A1E22', 0.5);
  // Rotates the light's direction back into the hand's own coordinates, because the group's
  // transform turns everything inside it. `side` undoes the mirroring in the same way; without it,
  // the shade would jump to the wrong edge on hands that point left.
  const towards = (far: number) =>
    `translate(${(far * (ARM_LIGHT_DIRECTION[0] * cos + ARM_LIGHT_DIRECTION[1] * sin)).toFixed(1)} ${(side * far * (ARM_LIGHT_DIRECTION[1] * cos - ARM_LIGHT_DIRECTION[0] * sin)).toFixed(1)})`;
  // The shade is a large rectangle with a shifted copy of the shape cut out by the even-odd rule.
  // Clipped to the shape, only a strip remains along the edge opposite to the shift.
  const form = (d: string, edge: number) =>
    `<path d="${d}" fill="none" transform="${towards(-5)}" data-form="dark"/>` +
    fillAndOutlinePath(d, skin, edge).replace('/>', ' data-form="lit"/>') +
    clipToPath(
      d,
      `<path d="M-60 -90H110V70H-60Z${d}" fill-rule="evenodd" transform="${towards(5.5)}" fill="${skinShadeColour(skin, 0.2)}" data-lit="${skin}"/>`,
    ) +
    strokePath(d, 1.8, line, 0.6);
  return `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${size} ${size * side * narrow})">${form(outline, 4)}${strokePath(parts, 2.6, line)}${thumb ? form(`${thumb}Z`, 3) : ''}</g>`;
}
