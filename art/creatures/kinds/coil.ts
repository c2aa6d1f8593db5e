/*
 * Draws a long-bodied animal curled round a given rectangle, as one layer for behind the wrapped
 * object and one for in front. The head size is derived from the body thickness, and the kind's
 * nose is scaled to match. Tall, narrow rectangles get a spiral of several turns with the head on
 * top; others get an arch behind and a neck and tail in front. Body pieces meet because they share
 * end joints, so a changed end must be changed in both pieces.
 */
import { type Joint, tubePath } from '../../bodies/limbs';
import type { BodyPartShape } from '../../bodies/skinOutline';
import type { Rectangle } from '../../lib/path';
import { hide } from '../hide';
import type { AnimalKind } from './animalKind';
import {
  createArrayOfLength,
  darkenColour,
  flatShape,
  interpolate,
  lightenColour,
  transformDrawing,
} from './drawingKit';
import {
  type AnimalHeadShape,
  createEarShapes,
  createSkullShapes,
  drawAnimalFace,
  drawFarEar,
  drawMuzzle,
  drawNearEar,
  isHangingEar,
  placeJointsOnHead,
} from './heads';
import { drawLeatherWing } from './wings';

/**
 * Paint behind first, then the wrapped object, then before; the body seems to go round the object
 * only in that order.
 */
export interface WrappedAnimalDrawing {
  behind: string;
  before: string;
}

/**
 * Follows the body with a thinner tube set lower. For radius 20 its centre is 14.4 lower and its
 * radius 8.4. Without a belly colour nothing is drawn.
 */
const bellyOf = (joints: readonly Joint[], colour: string | undefined) =>
  colour
    ? flatShape(tubePath(...joints.map(([x, y, r]) => [x + r * 0.1, y + r * 0.72, r * 0.42] as const)), colour)
    : '';

/**
 * Sets two spikes on each stretch between neighbouring joints, so three joints give four spikes.
 * The last joint only ends a stretch.
 */
const spikes = (joints: readonly Joint[], colour: string) =>
  hide({
    limbs: joints.slice(0, -1).flatMap(([x, y, r], i) => {
      const [nx, ny, nr] = joints[i + 1]!;
      return [0.2, 0.7].map((part): BodyPartShape => {
        const [px, py, pr] = [interpolate(x, nx, part), interpolate(y, ny, part), interpolate(r, nr, part)];
        // Falls back to 1 when two joints coincide, which avoids a division by zero.
        const long = Math.hypot(nx - x, ny - y) || 1;
        // Flips the sideways direction for stretches running left, so that spikes never point down
        // whichever way the body goes.
        const side = nx > x ? 1 : -1;
        const [ux, uy] = [((ny - y) / long) * side, (-(nx - x) / long) * side];
        return {
          joints: [
            [px + ux * pr * 0.8, py + uy * pr * 0.8, pr * 0.3],
            [px + ux * pr * 1.5 - side * pr * 0.3, py + uy * pr * 1.5, 1],
          ],
        };
      });
    }),
    fill: colour,
    soft: 2,
  });

export function drawCoiledAnimal(
  own: AnimalKind,
  coat: string,
  { x: left, y: top, width, height }: Rectangle,
  isAsleep: boolean,
): WrappedAnimalDrawing {
  // Having no ears and a set iris marks the reptile look, which brings horns, back spikes and, in
  // the low pose, wings.
  const isScaly = own.ears === 'none' && Boolean(own.iris);
  const [middle, foot] = [left + width / 2, top + height];
  // At width 100 a scaly animal climbs once the height passes 125, other animals only beyond 300.
  const isTall = height > width * (isScaly ? 1.25 : 3);
  const half = width / 2;
  const r = isTall ? Math.max(15, Math.min(30, half * 0.42)) : Math.min(46, Math.max(26, width * 0.13, height * 0.2));
  const crest = (joints: readonly Joint[]) => (isScaly ? spikes(joints, '#F2B84A') : '');
  const size = r * (isTall ? 1.3 : 1.5);
  // The kind's head size must not be zero. With r 26 in the low pose the head becomes 39, so a
  // kind with head 31 has its nose scaled by about 1.26.
  const grown = size / own.head;
  const nose: [number, number, number] = [own.nose[0] * grown, own.nose[1] * grown, own.nose[2] * grown];
  // Paints from far to near: far horn, far ear, skull, near horn, near ear, face. Hanging ears are
  // kept out of the skull's shapes and left to the ear functions.
  const headAt = (head: AnimalHeadShape, over: readonly BodyPartShape[]) => {
    const limbs = [
      ...createSkullShapes(head, nose),
      ...(isHangingEar(own.ears) ? [] : createEarShapes(head, own.ears)),
    ];
    const muzzle = drawMuzzle(head, nose, own.muzzle);
    const horn = (by: number) =>
      placeJointsOnHead(head, [
        [-0.3 + by, -0.7, 0.22],
        [-1.1 + by, -1.15, 0.16],
        [-1.9 + by, -1.1, 0.02],
      ]);
    return (
      (isScaly ? hide({ limbs: [{ joints: horn(0.4) }], fill: '#C8B888' }) : '') +
      drawFarEar(head, own.ears, coat) +
      hide({ limbs, fill: coat, marks: muzzle, over }) +
      (isScaly ? hide({ limbs: [{ joints: horn(0) }], fill: '#F2E2B0' }) : '') +
      drawNearEar(head, own.ears, coat, lightenColour(coat, 0.2), limbs) +
      drawAnimalFace(head, { ...own, nose, coat, isAsleep })
    );
  };
  if (isTall) {
    const turns = Math.max(2, Math.min(4, Math.round(height / width)));
    const step = (height * 0.8) / turns;
    const out = half + r * 0.5;
    const [front, back]: [Joint[][], Joint[][]] = [[], []];
    for (const i of createArrayOfLength(turns, at => at)) {
      // Turns are stacked from the bottom up, and only the first starts thin, as the tail tip.
      const low = foot - r * 1.1 - i * step;
      const thin = i ? r : r * 0.55;
      front.push([
        [middle - out, low - step * 0.06, thin],
        [middle - half * 0.4, low + r * 0.4, (thin + r) / 2],
        [middle + half * 0.5, low - step * 0.12, r],
        [middle + out, low - step * 0.42, r],
      ]);
      // With step 100, a front band ends 42 above its base, and the back band carries on from
      // there to 106, where the next front band starts. The last turn has none because it leads to
      // the head.
      if (i < turns - 1)
        back.push([
          [middle + out, low - step * 0.42, r],
          [middle, low - step * 0.8, r * 0.95],
          [middle - out, low - step * 1.06, r],
        ]);
    }
    const end = front.at(-1)!.at(-1)!;
    const head: AnimalHeadShape = { x: end[0] + r * 0.5, y: end[1] - r * 2.3, r: size, turn: isAsleep ? 22 : 6 };
    // Extends the last band into the neck, so it must run after end is read and before the bands
    // are drawn.
    front.at(-1)!.push([end[0] + r * 0.3, end[1] - r * 1.3, r * 0.9], [head.x, head.y, r * 0.8]);
    return {
      behind: hide({ limbs: back.map(joints => ({ joints })), fill: darkenColour(coat, 0.2), isFar: true }),
      before:
        crest(front.at(-1)!) +
        front.map(joints => hide({ limbs: [{ joints }], fill: coat, marks: bellyOf(joints, own.belly) })).join('') +
        headAt(head, [{ joints: front.at(-1)! }]),
    };
  }
  const out = half + r * 0.35;
  // The arch clears the object by following its height, but never drops below 3 body radii at the
  // top.
  const round: Joint[] = [
    [middle - out, foot - r * 1.5, r * 1.12],
    [middle - half * 0.72, foot - Math.max(r * 2.6, height * 0.74), r * 1.2],
    [middle, foot - Math.max(r * 3, height * 0.98), r * 1.16],
    [middle + half * 0.74, foot - Math.max(r * 2.6, height * 0.74), r * 1.24],
    [middle + out, foot - r * 1.5, r * 1.1],
  ];
  // Starts with the same joint that ends the arch, just as the neck starts with the arch's first
  // joint.
  const tail: Joint[] = [
    [middle + out, foot - r * 1.5, r * 1.1],
    [middle + half * 0.86, foot - r * 0.84, r * 0.84],
    [middle + half * 0.44, foot - r * 0.5, r * 0.56],
    [middle + half * 0.1, foot - r * 0.3, r * 0.3],
    [middle - half * 0.08, foot - r * 0.5, r * 0.06],
  ];
  const head: AnimalHeadShape = { x: middle - half * 0.34, y: foot - size * 1.12, r: size, turn: isAsleep ? 14 : 0 };
  const neck: Joint[] = [
    [middle - out, foot - r * 1.5, r * 1.12],
    [middle - half * 0.92, foot - r * 0.98, r * 0.96],
    [middle - half * 0.6, foot - r * 0.86, r * 0.84],
    [head.x - size * 0.2, head.y + size * 0.2, r * 0.72],
  ];
  const arm: Joint[] = [
    [middle - out, foot - r * 2, r * 0.8],
    [middle - half * 0.62, foot - r * 2.5, r * 0.42],
    [middle - half * 0.4, foot - r * 2.2, r * 0.36],
  ];
  // The far wing is darker and painted first. The scale is relative to 46, the largest body radius
  // in this pose.
  const wings = isScaly
    ? transformDrawing(
        drawLeatherWing(darkenColour(coat, 0.3)),
        middle + half * 0.34,
        foot - height * 0.7,
        (r / 46) * 1.3,
        34,
      ) + transformDrawing(drawLeatherWing(coat), middle - half * 0.2, foot - height * 0.76, (r / 46) * 1.36, 4)
    : '';
  return {
    behind: wings + crest(round) + hide({ limbs: [{ joints: round }], fill: coat }),
    before:
      hide({ limbs: [{ joints: tail }], fill: coat, marks: bellyOf(tail, own.belly) }) +
      hide({ limbs: [{ joints: arm }], fill: coat }) +
      crest(neck.slice(0, 3)) +
      hide({ limbs: [{ joints: neck }], fill: coat, marks: bellyOf(neck, own.belly) }) +
      headAt(head, [{ joints: neck }, { joints: tail }]),
  };
}
