/*
 * Draws the legs, their shoes and the cloth that hangs over them, with the hips at about y = 0 and
 * y growing downwards. legIn draws one leg of a Stride by its index, thigh and shin between the
 * joints and a shoe at the ankle. hemOf takes the knees and feet of the same Stride to find where
 * a skirt or coat ends, so the cloth follows the step.
 */
import type { Face } from '../../../art/heads/people';
import { light, mix, shade } from '../../../art/lib/colour';
import { place } from '../../../art/lib/svg';
import { fill, line } from '../kit';
import type { Frame } from './frames';
import { garmentOf, legsOf, shoesOf } from './garments';
import { type Bend, between, type Spot, taper } from './limbs';

/** Legs in trousers, stockings or skin, with what is on their feet: the far one first. */
export interface Stride {
  hips: readonly Spot[];
  knees: readonly Spot[];
  feet: readonly Spot[];
  /**
   * Only the second angle of each, that of the shin, is read here; it turns the feet.
   */
  bent: readonly [Bend, Bend];
  /** Where the ground is, below the hip. */
  ground: number;
  isAloft?: boolean;
}

export function legIn(face: Face, { wide }: Frame, { hips, knees, feet, bent, ground, isAloft }: Stride, i: number) {
  const isHer = Boolean(face.lashes);
  const isBare = face.dress === 'dress' || isSkirted(face);
  // Only 45 percent of the width of the frame counts: a wide of 1.2 gives 1.09. Bare legs take
  // 0.84 whoever they belong to, so the two slimming factors never multiply.
  const thick = (0.55 + 0.45 * wide) * (isBare ? 0.84 : isHer ? 0.94 : 1) * (face.dress === 'space' ? 1.25 : 1);
  const cloth = isSkirted(face) ? face.skin : legsOf(face);
  const tone = i ? cloth : shade(cloth, 0.2);
  const boots = shoesOf(face);
  const turn = bent[i]![1];
  // Somebody who stands with both shins slightly apart, such as -6 and 6, has the near foot
  // pointing left. Steeper shins belong to a step, and then both feet keep pointing right.
  const isFlipped = !isAloft && i === 1 && turn < -2 && turn > -12 && bent[0]![1] > 2 && bent[0]![1] < 12;
  // An ankle at rest is SOLE above the ground, and 7 more are allowed before the foot counts as
  // lifted. With the ground at 100, that is any y below 81.
  const isOff = isAloft || feet[i]!.y < ground - SOLE - 7;
  const ankle = isBare ? 6.4 : 9;
  // A foot on the ground stays flat. In the air, a boot turns fully with the shin, because its
  // shaft has to lie along it, and a shoe by three quarters, but only beyond 14 degrees: a shin at
  // 40 gives -40 or -30.
  const foot = place(shoe(face, i ? boots : shade(boots, 0.2)), {
    ...feet[i]!,
    turn: isBooted(face) && isOff ? -turn : Math.abs(turn) > 14 && isOff ? -turn * 0.75 : 0,
    flip: isFlipped,
  });
  // Both parts have the same radius at the knee, so their outlines meet there.
  const leg =
    fill(taper(hips[i]!, knees[i]!, 17 * thick, 12 * thick), tone) +
    fill(taper(knees[i]!, feet[i]!, 12 * thick, ankle * thick), tone);
  // Boots reach up over what is worn in them.
  return isBooted(face) ? leg + foot : foot + leg;
}
/**
 * Footwear that is named decides alone; the dress is asked only when there is none.
 */
const isBooted = ({ dress, footwear, isBarefoot }: Face) =>
  !isBarefoot &&
  (footwear?.kind === 'boot' ||
    footwear?.kind === 'wellington' ||
    (!footwear && /^(?:armour|tights|space|fur|tunic|uniform)$/.test(dress)));
/**
 * From the ankle down to the ground. The paths in shoe end at y = 12 and have to change with it.
 */
export const SOLE = 12;

/** What they stand in: it stands on 0, 12 and points to the right. */
function shoe(face: Face, tone: string) {
  const { dress, footwear } = face;
  if (face.isBarefoot) return fill('M-7 -10H6Q9 2 19 7Q23 12 19 12H-8Z', tone);
  if (footwear?.kind === 'heel' || (dress === 'gown' && !footwear))
    return fill('M-6 -10H5Q11 4 20 9L21 12H10L-3 3L-5 12H-8Z', tone);
  return isBooted(face)
    ? fill('M-11 -40H11L11 -8Q22 -4 24 12H-11Z', tone) + fill('M-11 9H24V12H-11Z', shade(tone, 0.3))
    : fill('M-8 -9H8Q20 -3 23 12H-10Z', tone) + fill('M-10 9.6H23V12H-10Z', shade(tone, 0.35));
}

const isSkirted = ({ wear }: Face) => wear?.includes('skirt') ?? false;
const skirtTone = ({ colour }: Face) => mix(colour, '#25232D', 0.55);

/** What hangs from the waist, over legs that may be anywhere: behind the legs, and before them. */
export function hemOf(
  face: Face,
  frame: Frame,
  { knees, feet }: Stride,
  waist: number,
  sway: number,
  isLitBefore: boolean,
) {
  const { hem } = garmentOf(face);
  if (!hem) return { behind: '', before: '' };
  const { long, isOpen, wide: spread = 1 } = hem;
  const { wide } = frame;
  // A long of 0 is the hip, 0.5 the knee and 1 the foot: 0.25 ends halfway down the thigh, 0.75
  // halfway down the shin.
  const at = [0, 1].map(i =>
    long <= 0.5 ? between({ x: i ? -12 : 12, y: 0 }, knees[i]!, long * 2) : between(knees[i]!, feet[i]!, long * 2 - 1),
  );
  // The larger y is the lower one, so a raised leg does not lift the hem.
  const low = Math.max(...at.map(({ y }) => y));
  const out = (17 + 16 * long) * spread * wide;
  const left = Math.min(...at.map(({ x }) => x)) - out + sway;
  const right = Math.max(...at.map(({ x }) => x)) + out + sway;
  const middle = (left + right) / 2;
  const { trim } = face;
  const tone = isSkirted(face) ? skirtTone(face) : face.colour;
  const w = waist + 1;
  const top = -30;
  const hip = w + 5 + 3 * long;
  // This runs down the left side and r climbs the right one. r has no start of its own, so it must
  // follow an edge that ends at right, low.
  const l = `M${-w} ${top}C${-hip} -8 ${left * 0.5 - hip * 0.55} ${low * 0.3} ${left} ${low}`;
  const r = `C${right * 0.5 + hip * 0.55} ${low * 0.3} ${hip} -8 ${w} ${top}`;
  const isTorn = face.dress === 'rags' || face.isTorn;
  // Six points in the middle of six equal parts, in turn 7 below and 9 above the hem.
  const edge = isTorn
    ? `${Array.from(
        { length: 6 },
        (_, i) => `L${left + ((right - left) * (i + 0.5)) / 6} ${low + (i % 2 ? -9 : 7)}`,
      ).join('')}L${right} ${low}`
    : `Q${middle} ${low + 9} ${right} ${low}`;
  if (isOpen) {
    // Each front panel ends this far from the middle, 14 for a long of 1, so the legs and the
    // darker back show between them.
    const gap = 5 + 9 * long;
    return {
      behind: fill(`${l}${edge}${r}Z`, shade(tone, 0.4)),
      before:
        fill(
          `${l}Q${(left + middle) / 2} ${low + 6} ${middle - gap} ${low + 3}L-1 ${top}Z`,
          isLitBefore ? shade(tone, 0.13) : tone,
        ) +
        fill(
          `M${middle + gap} ${low + 3}Q${(right + middle) / 2} ${low + 6} ${right} ${low}${r}L1 ${top}Z`,
          isLitBefore ? tone : shade(tone, 0.13),
        ),
    };
  }
  // The shadow lies away from the light, and this sign mirrors one path for both sides.
  const side = isLitBefore ? -1 : 1;
  const far = isLitBefore ? left : right;
  const dark = `M${side * w} ${top}C${side * hip} -8 ${far * 0.5 + side * hip * 0.55} ${low * 0.3} ${far} ${low}L${middle + side * out * 0.3} ${low + 5}Q${middle * 0.6 + side * 7} ${low * 0.4} ${side * w * 0.4} ${top}Z`;
  return {
    behind: '',
    before:
      fill(`${l}${edge}${r}Z`, tone) +
      (isTorn ? '' : fill(dark, shade(tone, 0.14))) +
      (long > 0.7
        ? line(
            `M${w * 0.24} -8Q${middle + out * 0.3} ${low * 0.5} ${middle + out * 0.5} ${low - 2}`,
            shade(tone, 0.18),
            1.6,
          )
        : '') +
      (trim && !isTorn && long > 0.8
        ? line(`M${left + 2} ${low - 5}Q${middle} ${low + 4} ${right - 2} ${low - 5}`, mix(trim, tone, 0.2), 5)
        : long <= 0.6 && !isTorn
          ? line(`M${left + 2} ${low - 3}Q${middle} ${low + 5} ${right - 2} ${low - 3}`, light(tone, 0.1), 1.4)
          : ''),
  };
}
