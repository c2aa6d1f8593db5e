/*
 * Composes two finished pictures around the figure: a small one of her hugging a creature, and a
 * large one with a glow, a floating island and a companion. Both pass her through the tome drawing
 * before placing her on the canvas.
 */
import { circle } from '../../../art/lib/path';
import { hours } from '../../../art/lib/scene';
import { path, place, radialGradientFill, stop, wrapInSvg } from '../../../art/lib/svg';
import { pobbin } from '../pobbin';
import { drawFloatingIsland } from '../props';
import { drawLumari } from '.';
import { HANDS_ON_HIPS_POSE, HOLDING_POBBIN_POSE } from './moods';
import { drawLumariInsideTome } from './tome';

/**
 * The spread pose supplies the creature and both arms, so those must not be set again after it.
 */
export const drawLumariHuggingPobbin = () =>
  wrapInSvg(
    420,
    570,
    place(
      drawLumariInsideTome(
        drawLumari({
          face: { eyes: 'glad', brows: 'soft', mouth: 'smile', blush: 1.3 },
          tilt: 9,
          sink: 4,
          ...HOLDING_POBBIN_POSE,
          signs: ['heart'],
        }),
      ),
      { x: 210, y: 178, scale: 0.84 },
    ),
  );

/**
 * Later items cover earlier ones, so the glow comes first. It fades to opacity 0 at its radius of
 * 440, which avoids a visible rim.
 */
export const hero = () =>
  wrapInSvg(
    900,
    1000,
    path(circle(450, 520, 440), {
      fill: radialGradientFill(
        [stop(0, '#8B45EE', 0.7), stop(0.6, '#5A1FB0', 0.25), stop(1, '#5A1FB0', 0)],
        450,
        520,
        440,
      ),
    }),
    place(
      drawLumariInsideTome(
        drawLumari({
          face: { eyes: 'open', brows: 'high', mouth: 'grin' },
          tilt: -6,
          lean: 2,
          near: HANDS_ON_HIPS_POSE.near,
          far: { elbow: [152, 296], wrist: [196, 214], hand: 'open', turn: 40, flip: true },
        }),
      ),
      { x: 400, y: 316, scale: 1.46 },
    ),
    place(drawFloatingIsland(hours.dusk), { x: 764, y: 468, scale: 1.5 }),
    place(pobbin({ facing: -24 }), { x: 634, y: 856, scale: 1.3 }),
  );
