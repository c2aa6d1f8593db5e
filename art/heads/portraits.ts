/*
 * Composes a seated cast portrait from the per-name settings, the keepsakes and the face. The
 * settings choose the camera distance, lean, facing side and an optional foreground; the keepsakes
 * supply things to hold and a shift. The person is printed first and the foreground goes over it.
 * The face is drawn as passed in, so a caller who wants the sitting expression must apply it
 * beforehand.
 */
import { drawPersonToWaist, type PortraitPose } from '../bodies/personToWaist';
import { portraitCameraDistances, portraitMoods, portraitSettings } from '../bodies/portraitSettings';
import type { AccessoryName } from '../clothes/wear';
import { keepsakesByCastMember } from '../covers/keepsakes';
import { recolourThingForStory } from '../covers/palettes';
import { paintOntoCanvas, printOntoCanvas } from '../lib/flatPrint';
import type { LightCanvas } from '../lib/light';
import { chooseCastBackgroundColours } from '../places/portraitBackgroundColours';
import type { Face } from './face';
import type { FaceName } from './faces';

/**
 * Extra room above the head, as a share of the head size.
 */
const HATS: Partial<Record<AccessoryName, number>> = {
  tophat: 0.4,
  horns: 0.26,
  crown: 0.14,
  pointedHat: 0.34,
  cloud: 0.12,
};

export function withSittingExpression(name: FaceName, face: Face): Face {
  const [, mood] = portraitSettings[name];
  const { figure } = face;
  // Keeps a fifth of the body's own lean, so 10 becomes 2. The mood is spread after the face and
  // therefore wins over its values, but this figure wins over both.
  const upright = figure && { ...figure, body: { ...figure.body, lean: (figure.body.lean ?? 0) * 0.2 } };
  return { ...face, ...(mood && portraitMoods[mood]), figure: upright };
}

export function portraitArmPose(name: FaceName, { build }: Face): PortraitPose {
  const { grasps, atop } = keepsakesByCastMember[name] ?? {};
  // The parade attitude needs both a far shot or a child and hands without grasps.
  const isWhole = portraitSettings[name][0] === 'far' || build === 'child';
  return { grasps, atop, attitude: isWhole && !grasps ? 'parade' : undefined };
}

export function drawSeatedPerson(name: FaceName, face: Face) {
  const [shot, , , lean = 0, side] = portraitSettings[name];
  const { y: eyes, size: usual } = portraitCameraDistances[shot];
  const size = face.build === 'child' ? Math.max(0.6, usual) : usual;
  const [across, down] = keepsakesByCastMember[name]?.shift ?? [0, 0];
  const { grasps, atop, attitude } = portraitArmPose(name, face);
  const painted = (drawing: string) => recolourThingForStory(drawing, name, face.colour);
  const held = {
    grasps: grasps?.map(one => ({ ...one, drawing: painted(one.drawing) })),
    atop: atop && painted(atop),
    attitude,
  };
  // The tallest hat counts, not the sum: a top hat with a crown at size 0.5 lowers the head by 0.4
  // * 0.5 = 0.2. Wear without an entry adds nothing.
  const y = eyes + Math.max(0, ...(face.wear ?? []).map(one => HATS[one] ?? 0)) * size;
  const scale = (size * 1000) / 560;
  const isLeft = side === 'left';
  const drawing = drawPersonToWaist(face, held);
  // Transforms apply from right to left: the head's anchor moves to the origin, the body tilts
  // around a point 400 below it, and only then is it scaled, mirrored and placed. The sideways
  // shift changes sign with the side so that it follows the mirroring.
  return `<g transform="translate(${500 + (isLeft ? -across : across)} ${y * 1000 + down}) scale(${isLeft ? -scale : scale} ${scale}) rotate(${lean * 0.6} 0 400) translate(-520 -470)">${drawing}</g>`;
}

export function paintSeatedPerson(canvas: LightCanvas, name: FaceName, face: Face) {
  const [, , , , side, front] = portraitSettings[name];
  const mask = printOntoCanvas(canvas, drawSeatedPerson(name, face), {
    looksLeft: side === 'left',
  });
  // Painted after the mask is taken, so the returned mask covers the person alone. `SKIN` in the
  // foreground markup stands for the face's skin colour.
  if (front) paintOntoCanvas(canvas, front(chooseCastBackgroundColours(name)).replaceAll('SKIN', face.skin));
  return mask;
}
