import { mix, shade } from '../lib/colour';
import type { Point } from './body';
import { cuts, legsOf } from './cuts';
import { gathered } from './drape';
import { shaftOf, shoeOf } from './footwear';
import { along, angle, bent, foot, grown, INK, stroke } from './limbs';
import { limbPlates, steelOf } from './plate';
import { peg } from './prostheses';
import { type Frame, sizesOf } from './stature';

/** A leg in its trousers and its shoe; under a gown that hangs to the ground one sees the foot only. */
export function legOf(
  { face, build, pose, at, hip, hips, girth, hem }: Frame,
  i: 0 | 1,
  { isHanging, isPlated }: { isHanging: boolean; isPlated: boolean },
): string {
  const { colour, trim = '#D9C8F2', skin, dress } = face;
  const cut = cuts[dress];
  const isArmoured = dress === 'armour';
  const steel = steelOf(colour);
  const legs = legsOf(face);
  const { isChild, isShe } = sizesOf(face, build);
  const hasSkirt = cut.legs === 'skin' && !face.isBones;
  const shoe = face.footwear
    ? shoeOf(face.footwear)
    : face.beast && !cut.legs
      ? foot('paw', skin)
      : face.isBarefoot || cut.shoe === 'bare'
        ? foot('bare', skin)
        : cut.shoe === 'slipper'
          ? foot('slipper', shade(colour, 0.35))
          : cut.shoe === 'trainer'
            ? foot('trainer', mix(trim, '#E8E2DA', 0.5))
            : foot('boot', isPlated ? steel : isArmoured || dress === 'space' ? shade(colour, 0.25) : '#54382A');
  const [knee, end] = pose.legs[i].map(at) as [Point, Point];
  const size = isChild ? 0.76 : isShe ? 0.84 : 0.96;
  const ankle: Point = [end[0], end[1] - (hasSkirt ? 26 : 38) * size];
  const thick = (
    hasSkirt ? [34, 26, 15] : isArmoured || dress === 'space' ? [38, 33, 30] : [build === 'stout' ? 46 : 38, 36, 33]
  ).map(one => one * girth) as [number, number, number];
  if (face.isPegged && i)
    return (
      grown([bent(hips[i]!, along(hips[i]!, knee, 0.8), along(hips[i]!, knee, 1.08), thick)], legs) +
      peg(knee, end, girth)
    );
  // Whoever stands at ease has one foot turned out.
  const isOut = !i && end[1] > -4 && end[0] < hip[0] - 44 && Math.abs(knee[0] - hip[0]) < 60;
  return (
    `<g transform="translate(${end[0]} ${end[1]}) scale(${isOut ? -size * 0.86 : size} ${size})">${shoe}</g>` +
    (isHanging && (hem ?? 0) > 0.9 ? '' : grown([bent(hips[i]!, knee, ankle, thick)], hasSkirt ? skin : legs)) +
    shaftOf(face, knee, ankle, thick[2]) +
    (isPlated ? limbPlates(hips[i]!, knee, ankle, thick, steel) : '') +
    (face.isLively && !hasSkirt && !isPlated && !face.machine
      ? gathered(knee, thick[1], legs, angle(hips[i]!, knee) - 90) +
        gathered(along(knee, ankle, 0.84), thick[2] * 1.04, legs, angle(knee, ankle) - 90, 3)
      : '') +
    (hasSkirt || isPlated
      ? ''
      : stroke(`M${knee[0] - 12 * girth} ${knee[1] + 6}q${12 * girth} ${9 * girth} ${25 * girth} 1`, 3, INK, 0.35))
  );
}
