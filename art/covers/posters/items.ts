/*
 * Places the thing a portrait shows, moves it, and draws the hand that holds it.
 * createPortraitItem records the item's centre and half sizes, which the other functions use to
 * aim it at mouth, crown or eyes and to find the grip. computeItemShift turns a general movement
 * into one for this portrait, and the hand relies on that result.
 */
import type { Grasp } from '../../bodies/grasp';
import { type Joint, rotateAround } from '../../bodies/limbs';
import type { Point } from '../../bodies/pose';
import type { ItemShift } from '../../heads/personMovementTypes';
import { isThingName } from '../../things/drawings';
import { findGripOfThing } from '../../things/grips';
import { drawForearm, HAND_SCALE, type SleeveColours } from './handGestures';
import { drawHand } from './hands';
import type { PortraitAnchorPoints } from './portraitAdditions';
import type { PortraitLayout } from './portraitLayout';
import { type Item, shiftDrawing } from './portraitMovement';

const FISTS = new Set<string>(['fist', 'lamp', 'bag', 'roof']);
const HUNG = new Set<string>(['lamp', 'bag']);

export function createPortraitItem({ thing }: PortraitLayout, grasp: Grasp | undefined): Item | undefined {
  if (!thing || !grasp) return undefined;
  const [x, y, size, turn = 0] = thing;
  // Without a foot the item counts as symmetrical about its origin: a top of -100 gives a foot of
  // 100.
  const { left, right, top, foot = -top } = grasp.span;
  const [dx, dy] = rotateAround([((left + right) / 2) * size, ((top + foot) / 2) * size], [0, 0], turn);
  // The centre is rotated along with the drawing, but the half sizes stay in the item's own
  // unrotated axes.
  return {
    called: grasp.called,
    drawing: `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${size})">${grasp.drawing}</g>`,
    at: [x + dx, y + dy],
    half: [((right - left) / 2) * size, ((foot - top) / 2) * size],
    turn,
  };
}

const BESIDE = 400;
/**
 * Brings an angle into the range from -180 up to but not including 180, so an item turns back the
 * short way: 270 becomes -90.
 */
const upright = (turn: number) => ((((turn + 180) % 360) + 360) % 360) - 180;

const mix = (from: number, to: number, part: number) => from + (to - from) * part;
const AT_MOUTH = 0.72;
const [OVER, ON] = [0.2, 0.16];

/**
 * Each weight moves the item that share of the way to its target, and the shares add up, so two
 * full weights overshoot. The result still contains the weights, so applying this twice would move
 * the item again.
 */
export function computeItemShift(
  { at, half, turn: own = 0 }: Item,
  shift: ItemShift,
  side: 1 | -1,
  looks: 1 | -1,
  { mouth, crown, eyes }: PortraitAnchorPoints,
): ItemShift {
  const { x = 0, y = 0, turn = 0, size = 1, atMouth = 0, atCrown = 0, atEyes = 0, across = 0, aloft = 0 } = shift;
  const small = size * mix(1, AT_MOUTH, atMouth);
  // Puts the item's upper edge slightly over the lips. With a half height of 100 and full weight,
  // the size is 0.72, the centre lies 57.6 below the mouth and the top 14.4 above it.
  const lips: Point = [mouth[0] + half[0] * small * 0.16 * side, mouth[1] + half[1] * small * (1 - OVER)];
  const head: Point = [crown[0], crown[1] - half[1] * size * (1 - ON)];
  return {
    ...shift,
    x:
      side * x +
      looks * across +
      (lips[0] - at[0]) * atMouth +
      (head[0] - at[0]) * atCrown +
      (eyes[0] - at[0]) * atEyes +
      (500 + side * BESIDE - at[0]) * aloft,
    y:
      y +
      (lips[1] - at[1]) * atMouth +
      (head[1] - at[1]) * atCrown +
      (eyes[1] - at[1]) * atEyes +
      (eyes[1] + half[1] * 0.2 - at[1]) * aloft,
    turn: side * turn - upright(own) * aloft,
    size: small,
  };
}

/**
 * Opacity becomes all or nothing: 0 hides the item, and 0.4 shows it fully.
 */
export const shiftPortraitItem = (item: Item, shift: ItemShift | undefined) =>
  shiftDrawing(item.drawing, shift && { ...shift, opacity: shift.opacity === 0 ? 0 : 1 }, [...item.at]);

const GRIP = 70;

export function drawHandHoldingItem(
  { at, half, called, turn: own = 0 }: Item,
  shift: ItemShift,
  { stuff, size, side }: Arm,
) {
  const { x = 0, y = 0, turn = 0, size: large = 1, held = 0, aloft = 0 } = shift;
  if (held <= 0) return undefined;
  const way = called && called !== 'cup' && isThingName(called) ? findGripOfThing(called).way : undefined;
  const isHung = way !== undefined && HUNG.has(way);
  // An item without a known grip gets a fist when it is slim: half sizes of 30 and 100 qualify,
  // since 30 is under 62.
  const isFist = way ? FISTS.has(way) : half[0] < half[1] * 0.62;
  const isWide = !isFist && half[0] * large > GRIP * size;
  const isSpun = Math.abs(turn + upright(own) * aloft) > 120;
  // Distance from the item's centre to the grip, along its height. Hung items are held near the
  // top, others below the middle, and one turned beyond 120 degrees at its centre.
  const low = isSpun ? 0 : half[1] * large * (isHung ? -0.92 : isWide ? 0.86 : 0.56);
  // computeItemShift subtracted the item's own angle for aloft, so adding it back leaves the lean
  // from the movement alone. The grip point then swings round the centre with the item, and a held
  // of 0.5 keeps the hand 450 lower.
  const lean = ((turn + upright(own) * aloft) * Math.PI) / 180;
  const [gx, gy] = [at[0] + x - Math.sin(lean) * low, at[1] + y + Math.cos(lean) * low + (1 - held) * 900];
  const placed = { at: [44, isWide ? 210 : 150], turn: isWide ? -10 : -24, isTurned: true, size: HAND_SCALE } as const;
  const joints: Joint[] = [
    [250, 1150, 108],
    [160, 640, 98],
    [52, placed.at[1] + 26, 72],
  ];
  const arm = drawForearm(stuff, false, ...joints);
  const drawn = (drawing: string) =>
    `<g transform="translate(${gx.toFixed(1)} ${gy.toFixed(1)}) scale(${side * size} ${size})">${drawing}</g>`;
  // The caller draws the item between the two layers, so a wide item rests between parts of an
  // open hand, and a hung one hides the arm but not the fist.
  return isWide
    ? {
        below: drawn(drawHand('open', placed, stuff.skin) + arm),
        above: drawn(drawHand('open', placed, stuff.skin, true)),
      }
    : isHung
      ? { below: drawn(arm), above: drawn(drawHand('fist', placed, stuff.skin)) }
      : { below: '', above: drawn(drawHand('fist', placed, stuff.skin) + arm) };
}

interface Arm {
  stuff: SleeveColours;
  size: number;
  side: 1 | -1;
}

export function drawBiteMarks({ at, half }: Item, { x = 0, y = 0, size = 1, bites = 0 }: ItemShift, side: 1 | -1) {
  const r = Math.min(half[0], half[1] * 1.2) * size * 0.42;
  // The last bite grows with the fraction: 2.4 gives three marks, the third at 0.4 of its radius.
  // Marks go in rows of three, starting on the edge opposite side, with every second one slightly
  // higher.
  return Array.from({ length: Math.ceil(bites) }, (_, i) => {
    const grown = Math.min(1, bites - i);
    return {
      x: at[0] + x - side * half[0] * size * (0.72 - 0.5 * (i % 3)),
      y: at[1] + y - half[1] * size * (0.62 - 0.3 * Math.floor(i / 3) - 0.1 * (i % 2)),
      r: r * grown,
    };
  });
}
