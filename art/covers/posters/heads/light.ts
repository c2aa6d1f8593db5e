/*
 * Paints the skin of a flat head together with its shadow, one painter for each kind of light.
 * Every painter fills the head outline and clips its second layer to it, so shading can't spill
 * over the edge. Some shift a skin-coloured copy to leave a rim of shadow, others lay a shadow
 * shape over the skin. The satisfies clause makes the compiler demand a painter for each light a
 * drawing style can name.
 */
import { clipToPath, fill, skinShadowColour } from '../../../heads/visage/lines';
import type { FaceDrawingStyle } from '../../../heads/visage/look';
import { type Point, smooth } from '../../../lib/path';
import type { FlatHeadForm } from './form';

/**
 * Follows the turn of the head and the chin: a chin of 1 puts the nose at 0.41, or at 0.51 with
 * half glasses, which push it down by 0.1.
 */
export const nosePosition = ({ aside, chin, look, on }: FlatHeadForm) =>
  on(aside * 1.5, 0.28 + chin * 0.13 + (look.glasses === 'half' ? 0.1 : 0));

/**
 * The shadow remains on the side the copy moves away from. A shift of 44 and -16 moves the skin
 * right and up, leaving shadow along the left and lower edges.
 */
const rim = ({ outline }: FlatHeadForm, skin: string, tone: string, dx: number, dy: number) =>
  fill(outline, tone) + clipToPath(outline, `<g transform="translate(${dx} ${dy})">${fill(outline, skin)}</g>`);

/**
 * Points may lie far outside the head, such as -200 or 1200, because the clip cuts them off.
 */
const plane = ({ outline }: FlatHeadForm, skin: string, tone: string, places: readonly Point[]) =>
  fill(outline, skin) + clipToPath(outline, fill(smooth([...places]), tone));

export const faceShadowsByLighting = {
  rim: (form, skin) => rim(form, skin, skinShadowColour(skin, 1.3), 44, -16),
  soft: (form, skin) => rim(form, skin, skinShadowColour(skin, 1.2), 16, -34),
  below: (form, skin) => rim(form, skin, skinShadowColour(skin, 1.6), 22, 74),
  // The shadow's border runs down past brow, nose and mouth. It is built from the same aside value
  // that places the nose, so it moves with the features when the head turns.
  half: (form, skin) => {
    const { aside, chin, on } = form;
    const [nx, ny] = nosePosition(form);
    const [mx, my] = on(aside * 1.1, chin * 0.71);
    const [bx, by] = on(aside * 1.2, -0.16);
    return plane(form, skin, skinShadowColour(skin, 1.35), [
      [-200, 0, 0],
      [...on(aside * 0.7 - 0.1, -1.5), 0],
      [bx - 26, by - 40, 0.6],
      [bx - 16, by + 14, 0.6],
      [nx + 22, ny - 20, 0.3],
      [nx + 2, ny + 10, 0.2],
      [nx - 10, ny + 22, 0.4],
      [mx + 4, my - 12, 0.4],
      [mx - 8, my + 22, 0.5],
      [mx + 12, my + 60, 0.5],
      [...on(aside * 0.5, chin + 0.2), 0],
      [-200, 1200, 0],
    ]);
  },
  cheek: (form, skin) => {
    const { chin, on } = form;
    return plane(form, skin, skinShadowColour(skin, 1.4), [
      [-200, 0, 0],
      [...on(-0.66, -1.4), 0],
      [...on(-0.8, -0.56), 0.4],
      [...on(-0.94, -0.06), 0.4],
      [...on(-0.8, 0.34), 0.3],
      [...on(-0.44, chin * 0.5), 0],
      [...on(-0.52, chin * 0.72), 0.5],
      [...on(-0.16, chin * 0.96), 0.3],
      [...on(0.3, chin + 0.12), 0],
      [-200, 1200, 0],
    ]);
  },
  brim: (form, skin) => {
    const { chin, on } = form;
    return plane(form, skin, skinShadowColour(skin, 1.5), [
      [-200, -200, 0],
      [1200, -200, 0],
      [...on(1.2, 0.02), 0],
      [...on(0.3, 0.2), 0.8],
      [...on(-0.5, 0.26), 0.5],
      [...on(-0.84, 0.5), 0.5],
      [...on(-0.6, chin), 0.4],
      [-200, 1200, 0],
    ]);
  },
} satisfies Record<FaceDrawingStyle['light'], (form: FlatHeadForm, skin: string) => string>;
