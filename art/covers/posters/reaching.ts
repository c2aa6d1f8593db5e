/*
 * Finds where a hand must go to touch the head in a portrait. A point on the flat head is tilted,
 * enlarged about the neck and moved by the head's height offset, in that order, because the tilt
 * turns about a fixed point of the head before it is enlarged.
 */
import { rotateAround } from '../../bodies/limbs';
import type { Face } from '../../heads/face';
import { computeHeadHeightOffset, NECK_X as PORTRAIT_NECK_X, NECK_Y as PORTRAIT_NECK_Y } from './bust';
import { type HeadPoint, type HeadTouchPoints, mirrorHeadPoint } from './handGestures';
import { buildFlatHead } from './heads';
import { isProfileView } from './heads/profile';

export function computeHeadTouchPoints(face: Face, isFar: boolean, large: number): HeadTouchPoints {
  const { form } = buildFlatHead(face);
  const at = (x: number, y: number): HeadPoint => {
    const [across, down] = rotateAround([...form.on(x, y)], [490, 800], face.look?.tilt ?? 0);
    const spot: HeadPoint = [
      PORTRAIT_NECK_X + (across - PORTRAIT_NECK_X) * large,
      PORTRAIT_NECK_Y + (down - PORTRAIT_NECK_Y) * large + computeHeadHeightOffset(face),
    ];
    return isFar ? mirrorHeadPoint(spot) : spot;
  };
  if (isProfileView(form))
    return { chin: at(0.56, form.chin), mouth: at(0.78, form.chin * 0.6), temple: at(0.42, 0), crown: at(0.1, -1) };
  // Points for the far hand are taken on the opposite side of the head, since `at` mirrors them at
  // the end.
  const side = isFar ? -1 : 1;
  return {
    chin: at(form.aside, form.chin),
    mouth: at(form.aside * 1.1, form.chin * 0.71),
    temple: at(side * 0.9, 0),
    crown: at(side * 0.5, -1),
  };
}
