/*
 * Draws one leg with its shoe, from the hip down to the ground. `drawLeg` chooses shoe, colours
 * and thickness from the clothes, lets `planted` settle the foot, and only then derives the ankle,
 * because the foot may have been lifted. Thickness passes through the profile functions, which
 * shape the outline of each piece. A peg leg leaves this path early.
 */
import { findClothesCut, trouserColour } from '../clothes/cuts';
import { drawBootShaft, drawShoe } from '../clothes/footwear';
import { drawLimbPlates, steelColour } from '../clothes/plateArmour';
import { mix, shade } from '../lib/colour';
import { drawLimbOutline, findLimbBendSide, type LimbProfile } from './limbOutline';
import { drawFoot, drawPartsWithSharedOutline, pointBetween } from './limbs';
import { measureBodyScaleAndGirth, type PersonMeasurements } from './personMeasurements';
import type { Point } from './pose';
import { drawPegLeg } from './prostheses';

type Thick = readonly [hip: number, knee: number, ankle: number];

/**
 * Each row holds a position along the limb, from 0 at its start to 1 at its end, and the widths on
 * its two sides. THIGH and CALF shape bare legs, LEG and SHIN covered ones.
 */
const THIGH = ([h, k]: Thick): LimbProfile => [
  [0, h * 0.92, h * 0.92],
  [0.3, h, h * 0.98],
  [0.8, k * 1.02, k * 1.04],
  [1, k * 0.96, k * 0.94],
];
/**
 * The two sides differ most at 0.34, where the calf bulges.
 */
const CALF = ([, k, a]: Thick): LimbProfile => [
  [0, k * 0.96, k * 0.94],
  [0.12, k * 0.94, k * 0.98],
  [0.34, k * 0.84, k * 1.18],
  [0.74, a * 1.08, a * 1.24],
  [1, a, a],
];
const LEG = ([h, k]: Thick): LimbProfile => [
  [0, h * 0.84, h * 0.84],
  [0.26, h * 0.96, h * 1],
  [1, k * 1.04, k * 1.04],
];
const SHIN = ([, k, a]: Thick): LimbProfile => [
  [0, k * 1.04, k * 1.04],
  [0.16, k * 0.98, k * 1.02],
  [0.5, (k + a) * 0.48, (k + a) * 0.52],
  [1, a, a * 1.06],
];

const SHAFT = ([, k, a]: Thick): LimbProfile => [
  [0, k * 0.98, k * 1.06],
  [0.5, k * 0.5 + a * 0.5, k * 0.62 + a * 0.5],
  [1, a * 0.94, a * 0.94],
];
const TURNED = ([, k]: Thick): LimbProfile => [
  [0, k * 1.1, k * 1.16],
  [1, k * 1.14, k * 1.18],
];

/**
 * Tilts the foot when the shin leans too far for a flat sole; crossed legs keep it as it is.
 */
function planted(knee: Point, [x, y]: Point, size: number, isCrossed: boolean): { end: Point; turn: number } {
  if (isCrossed) return { end: [x, y], turn: 0 };
  // Degrees from upright, positive when the knee is to the right of the foot. The least height of
  // 1 keeps the angle below 90 even if the knee is lower than the foot.
  const lean = (Math.atan2(knee[0] - x, Math.max(1, y - knee[1])) * 180) / Math.PI;
  const isDown = y > -30;
  // A foot on the ground stays flat up to a lean of 50 degrees, a raised one only up to 12. With
  // the knee 100 to the right and 60 above a grounded foot, the lean is 59 and the turn 9 * 1.7 =
  // 15.4.
  const turn = Math.max(0, Math.abs(lean) - (isDown ? 50 : 12)) * Math.sign(lean) * (isDown ? 1.7 : 0.8);
  // The turn lowers the toes, so the foot rises to keep them out of the ground: at size 0.96, a
  // turn of 15.4 gives 16.8, and y becomes -14.8.
  const toes = Math.sin((turn * Math.PI) / 180) * 66 * size;
  return { end: [x, Math.min(y, 2 - toes)], turn };
}

export function drawLeg(
  { face, build, pose, at, hip, hips, girth, hem, tall, body }: PersonMeasurements,
  i: 0 | 1,
  { isHanging, isPlated }: { isHanging: boolean; isPlated: boolean },
): string {
  const { colour, trim = '#D9C8F2', skin, dress } = face;
  const cut = findClothesCut(face);
  const isArmoured = dress === 'armour';
  const steel = steelColour(colour);
  const legs = trouserColour(face);
  const { isChild, isShe } = measureBodyScaleAndGirth(face, build);
  const hasSkirt = cut.legs === 'skin' && !face.isBones;
  const isBooted = cut.legs === 'tights' || isArmoured || dress === 'space';
  const leather = isPlated ? steel : isArmoured || dress === 'space' ? shade(colour, 0.25) : '#2E2733';
  // The first match wins, so explicit footwear beats paws and bare feet.
  const shoe = face.footwear
    ? drawShoe(face.footwear)
    : face.beast && !cut.legs
      ? drawFoot('paw', skin)
      : face.isBarefoot || cut.shoe === 'bare'
        ? drawFoot('bare', skin)
        : cut.shoe === 'slipper'
          ? drawFoot('slipper', shade(colour, 0.35))
          : cut.shoe === 'trainer'
            ? drawFoot('trainer', mix(trim, '#F4F4F6', 0.85))
            : drawFoot(isBooted ? 'boot' : 'shoe', leather);
  const [knee, placed] = pose.legs[i].map(at) as [Point, Point];
  const size = isChild ? 0.76 : isShe ? 0.84 : 0.96;
  // A hip this close to the ground means that the legs are crossed, and the feet then stay
  // untilted.
  const { end, turn } = planted(knee, placed, size, hip[1] > -150 * tall);
  // The leg stops short of the foot by a fixed length towards the knee, less for bare legs. The
  // fallback of 1 prevents a division by zero when knee and foot coincide.
  const ankle: Point = pointBetween(
    end,
    knee,
    ((hasSkirt ? 26 : 40) * size) / (Math.hypot(knee[0] - end[0], knee[1] - end[1]) || 1),
  );
  const isThick = isArmoured || dress === 'space';
  const thick = (
    hasSkirt ? [38, 26, 14] : isThick ? [40, 33, 29] : (cut.leg ?? [build === 'stout' ? 48 : 44, 31, 24])
  ).map(one => one * body.leg) as [number, number, number];
  // Only the near leg can be a peg. The covered part runs 6% past the knee, so that no gap opens
  // above the peg.
  if (face.isPegged && i)
    return (
      drawPartsWithSharedOutline(
        [drawLimbOutline(hips[i]!, pointBetween(hips[i]!, knee, 1.06), -1, LEG(thick))],
        legs,
      ) + drawPegLeg(knee, end, girth)
    );
  // The far foot turns to the left when it stands well out to that side under a nearly upright
  // thigh; its shoe is then mirrored and 14% shorter.
  const isOut = !i && end[1] > -4 && end[0] < hip[0] - 44 && Math.abs(knee[0] - hip[0]) < 60;
  const side = findLimbBendSide(hips[i]!, knee, ankle, -1);
  const [upper, lower] = hasSkirt ? [THIGH(thick), CALF(thick)] : [LEG(thick), SHIN(thick)];
  // Under a long hem, the leg itself is left out, but shoe and plates are still drawn.
  const isHidden = isHanging && (hem ?? 0) > 0.9;
  // The boot reaches up to 0.36 of the way from knee to ankle, and its lighter cuff, from 0.3 to
  // 0.46, covers that upper edge.
  const shaft =
    cut.legs === 'tights' && cut.shoe === 'boot' && !face.isBarefoot
      ? drawPartsWithSharedOutline(
          [drawLimbOutline(pointBetween(knee, ankle, 0.36), ankle, side, SHAFT(thick))],
          leather,
        ) +
        drawPartsWithSharedOutline(
          [drawLimbOutline(pointBetween(knee, ankle, 0.3), pointBetween(knee, ankle, 0.46), side, TURNED(thick), true)],
          mix(leather, '#FFE0B8', 0.16),
        )
      : '';
  // The shoe comes first so that the leg overlaps its top, and the plates come last, over
  // everything.
  return (
    `<g transform="translate(${end[0]} ${end[1]}) rotate(${turn}) scale(${isOut ? -size * 0.86 : size} ${size})">${shoe}</g>` +
    (isHidden
      ? ''
      : drawPartsWithSharedOutline(
          [drawLimbOutline(hips[i]!, knee, side, upper), drawLimbOutline(knee, ankle, side, lower, !hasSkirt)],
          hasSkirt ? skin : legs,
        ) +
        shaft +
        drawBootShaft(face, knee, ankle, thick[2])) +
    (isPlated ? drawLimbPlates(hips[i]!, knee, ankle, thick, steel) : '')
  );
}
