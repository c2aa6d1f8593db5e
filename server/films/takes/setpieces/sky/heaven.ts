import { mix as blend } from '../../../../../art/lib/colour';
import { beam } from '../../../../../art/lib/svg';
import { paletteOf } from '../../../sets/palette';
import { disc, rect, shine, starlight } from '../../kit';
import type { Scene } from '../../stage';

/** The sky over pictures that are drawn whole, as the film has it. */

export const skyFor = ({ where }: Scene) => paletteOf(where ?? { told: '', company: [], seed: 3, hour: 'day' });

export function heaven(scene: Scene, low: number, hasSun = true) {
  const { sky, glow, hour, side } = skyFor(scene);
  const x = side === 'left' ? -420 : 420;
  return (
    rect(-1600, -1600, 3200, 3200, beam([...sky], 0, -900, 0, low)) +
    (hour === 'night' ? starlight(90, low, { time: scene.time, top: -900 }) : '') +
    shine(x, low - 150, 620, glow, 0.7) +
    (hasSun ? disc(x, low - 190, 74, hour === 'night' ? '#FFF4D0' : '#FFFDF0') : '')
  );
}

/** Clouds have the colour of their sky, the more the farther they are, and hide what is behind them. */
export const cloudIn = (scene: Scene, far: number) => {
  const { sky, glow, hour } = skyFor(scene);
  return blend(hour === 'night' ? '#A9B2DE' : blend('#FFFFFF', glow, 0.16), sky[1], far);
};
