/*
 * Paints a moonlit harbour with a ship on the horizon and a gallows in front. Sky, stars, clouds,
 * moon, ridge and ship are placed relative to the sea line, then the water goes over their lower
 * edges. The gallows follows as a single silhouette, so that the water can't cover it.
 */
import { clamp, type LightCanvas, mixLinearColours, toLinearColour } from '../lib/light';
import {
  drawDot,
  paintClouds,
  paintRidge,
  paintSilhouette,
  paintStars,
  paintSunOrMoon,
  paintWater,
} from '../places/scenery';
import { placeSilhouette } from '../places/shapes';
import type { StorySetting } from './storySetting';

const lit = { key: '#FFE8C0', shadow: '#3A4A96', from: 'left', open: 0.95 } as const;

function harbour(c: LightCanvas, h: number, u: number) {
  const sea = h * 0.425;
  c.paint(null, (_, y) => {
    // Runs from 0 at the top to 1 at the sea line and stays there below it. The two gradients meet
    // at 0.6 in the same blue: 0.3 gives half of the first, 0.8 half of the second.
    const at = clamp(y / sea);
    return at < 0.6
      ? mixLinearColours(toLinearColour('#0A1446'), toLinearColour('#2450A8'), at / 0.6)
      : mixLinearColours(toLinearColour('#2450A8'), toLinearColour('#7AB0E8'), (at - 0.6) / 0.4);
  });
  paintStars(c, { to: sea, count: 300, seed: 14, strength: 1.4 });
  paintClouds(c, '#8AB8F0', { seed: 8, from: h * 0.2, to: sea, cover: 0.4, strength: 0.35 });
  paintSunOrMoon(c, 0.3, h * 0.27, 0.062 * u, '#FFF4D0', { craters: 0.2, glow: 0.6 });
  paintRidge(c, sea + 0.004, '#14265E', { height: 0.05 * u, seed: 9, sharp: 0 });
  paintSilhouette(c, placeSilhouette('ship', 0.27, sea + 0.006, 0.2 * u), '#0C1436', {
    rim: '#FFE8B0',
    from: [0.3, -1],
    width: 0.004,
  });
  drawDot(c, 0.27, sea - 0.026 * u, 0.006 * u, toLinearColour('#FFC860'), 2.4);
  paintWater(c, sea, '#122A6A', { ripple: 0.7, mirror: 0.8 });
  // The gallows is drawn directly in thousandths of the canvas, so its lengths are multiplied by
  // `s` one by one.
  const [x, y, s] = [792, (sea + 0.03 * u) * 1000, u];
  // The ground runs past the right and lower edges, to 1020 and 3000, so no gap shows there.
  let gallows = `<path d="M${x - 130 * s} ${y}H1020V3000H${x - 130 * s}Z"/>`;
  gallows += `<path d="M${x - 60 * s} ${y - 62 * s}H${x + 70 * s}v9H${x - 60 * s}ZM${x - 54 * s} ${y - 60 * s}h7V${y}h-7ZM${x + 56 * s} ${y - 250 * s}h11V${y}h-11ZM${x - 30 * s} ${y - 250 * s}H${x + 67 * s}v11H${x - 30 * s}ZM${x + 20 * s} ${y - 240 * s}l40 44l-7 6l-42 -46Z"/>`;
  gallows += `<path d="M${x - 60 * s} ${y - 100 * s}H${x + 50 * s}v6H${x - 60 * s}ZM${x - 58 * s} ${y - 98 * s}h5v40h-5ZM${x - 6 * s} ${y - 98 * s}h5v40h-5Z"/>`;
  // Nine steps descend to the left, 7 out and 7 down each time: the first is 62 above the ground,
  // the last 6.
  for (let i = 0; i < 9; i++)
    gallows += `<path d="M${x - (60 + i * 7) * s} ${y - (62 - i * 7) * s}h${-9 * s}v8h${9 * s}Z"/>`;
  paintSilhouette(c, gallows, '#0A0E28', { rim: '#FFE8B0', from: [-1, -0.6], width: 0.004 });
}

export const noSuchMondaySetting: StorySetting = {
  scene: harbour,
  lit,
};
