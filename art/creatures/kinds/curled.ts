/*
 * Draws an animal asleep and curled up on the ground line at y 150. nestOf turns the kind's
 * measurements into the size of the curled body and the place of the head, and the body, tail and
 * limb joints are then fractions of that width and height. The parts are stacked from back to
 * front, with the kind's own optional drawing functions called in between and given one shared
 * description of the pose.
 */
import { type Joint, tubePath } from '../../bodies/limbs';
import type { BodyPartShape } from '../../bodies/skinOutline';
import { mix } from '../../lib/colour';
import { hide } from '../hide';
import type { AnimalKind } from './animalKind';
import { tailColourFor } from './coatDetails';
import { flatShape } from './drawingKit';
import {
  type AnimalHeadShape,
  createEarShapes,
  createSkullShapes,
  drawAnimalFace,
  drawFarEar,
  drawMuzzle,
  drawNearEar,
  isHangingEar,
} from './heads';
import { drawNeckRuff } from './ruff';

function nestOf({ long, deep, head, nose }: AnimalKind) {
  const [wide, high] = [long * 0.46 + deep * 1.3, deep * 2.3];
  // How far the head reaches below its centre, so that subtracting it from 150 rests the chin on
  // the ground. The factors 0.34 and 0.94 are the sine and cosine of the 20 degree turn below; if
  // one changes, the others must follow.
  const chin = Math.max(head * 1.2, (0.35 * head + nose[0]) * 0.34 + (0.18 * head + nose[2]) * 0.94 + nose[1]);
  const skull: AnimalHeadShape = { x: -wide * 0.36, y: 150 - chin, r: head, turn: 20 };
  return { wide, high, head: skull };
}

export function drawCurledAnimal(own: AnimalKind, coat: string) {
  const { thick: t, tail = [], ears } = own;
  const { wide: w, high: h, head } = nestOf(own);
  const body: BodyPartShape[] = [
    {
      joints: [
        [-w * 0.66, 150 - h * 0.34, h * 0.33],
        [-w * 0.3, 150 - h * 0.5, h * 0.47],
        [w * 0.22, 150 - h * 0.55, h * 0.54],
        [w * 0.62, 150 - h * 0.42, h * 0.42],
      ],
    },
  ];
  // The tail is as thick as its largest joint after the first, scaled by 0.92, but at least 0.72
  // of the leg thickness, which also covers an empty tail.
  const bushy = Math.max(t * 0.72, ...tail.slice(1).map(([, , one]) => one * 0.92));
  const brush: Joint[] = [
    [w * 0.88, 150 - h * 0.3, bushy * 0.6],
    [w * 0.64, 150 - bushy * 0.9, bushy * 0.84],
    [w * 0.1, 150 - bushy * 0.8, bushy * 0.86],
    [-w * 0.3, 150 - bushy * 0.66, bushy * 0.66],
    [-w * 0.62, 150 - bushy * 0.36, bushy * 0.1],
  ];
  // True means the wrapped tail is drawn; a tail of two joints or fewer is left out.
  const hidden = tail.length > 2;
  const face = [...createSkullShapes(head, own.nose), ...(isHangingEar(ears) ? [] : createEarShapes(head, ears))];
  const at = {
    ...head,
    shoulder: [-w * 0.3, 150 - h * 0.5] as [number, number],
    hip: [w * 0.4, 150 - h * 0.52] as [number, number],
    deep: h * 0.5,
    coat,
    feet: [],
    isDown: true,
    isCurled: true,
    isAsleep: true,
    isYoung: own.isYoung,
  };
  const thigh: BodyPartShape[] = [
    {
      joints: [
        [w * 0.5, 150 - h * 0.38, h * 0.36],
        [w * 0.3, 150 - h * 0.2, h * 0.2],
        [w * 0.04, 150 - t, t],
      ],
    },
  ];
  const paws: BodyPartShape[] = [
    {
      joints: [
        [-w * 0.5, 150 - t, t],
        [-w * 0.1, 150 - t * 0.9, t * 0.9],
      ],
    },
  ];
  // The tail goes over thigh and paws, and the face over the tail, so the brush joints join the
  // face's over list only when the tail was drawn.
  return (
    (own.behind?.(at) ?? '') +
    hide({
      limbs: body,
      fill: coat,
      marks: own.marks?.({ ...at, hip: [-w * 0.5, 150 - h * 0.5], shoulder: [w * 0.5, 150 - h * 0.5] }),
    }) +
    (own.hair?.(at) ?? '') +
    hide({ limbs: thigh, fill: coat, over: body }) +
    hide({ limbs: paws, fill: own.socks ?? coat, over: body }) +
    (hidden
      ? hide({
          limbs: [{ joints: brush }],
          fill: tailColourFor(own, coat),
          over: body,
          marks: own.tip
            ? flatShape(tubePath(...brush.slice(3).map(([x, y, one]) => [x, y, one * 2.2] as const)), own.tip)
            : '',
        })
      : '') +
    drawFarEar(head, ears, coat) +
    hide({
      limbs: face,
      fill: coat,
      over: [...body, ...(hidden ? [{ joints: brush }] : [])],
      marks: drawMuzzle(head, own.nose, own.muzzle),
    }) +
    (own.ruff ? drawNeckRuff(own, at, own.ruff) : '') +
    drawNearEar(head, ears, coat, mix(coat, '#E89A94', 0.5), face) +
    drawAnimalFace(head, { ...own, coat, isAsleep: true }) +
    (own.front?.(at) ?? '')
  );
}
