/*
 * Paints a night view from back to front: sky, two ridges, glowing dots, a wall topped with tiles,
 * a floor and a lamp. Positions are shares of the picture's width, so `h` is its height in that
 * unit, while path texts count in thousandths and multiply by 1000. `lit` plays no part in the
 * painting and is handed on beside the scene.
 */
import { fractalNoise, type LightCanvas, noise, toLinearColour } from '../lib/light';
import {
  drawDot,
  paintClouds,
  paintRidge,
  paintSilhouette,
  paintSky,
  paintStars,
  paintSunOrMoon,
} from '../places/scenery';
import type { StorySetting } from './storySetting';

const lit = { key: '#FFD094', shadow: '#3A4A9A', from: 'left', open: 0.9 } as const;

const WALL_TOP_Y = 0.36;
const FLOOR = 0.53;

function camp(c: LightCanvas, h: number, u: number) {
  for (let i = 0; i < 190; i++) {
    // Both values depend on `i` alone, so nothing is drawn by chance; a noise value of 0.5 lands
    // on x = 0.5, and the stretch by 1.4 lets dots pass the sides.
    const [x, down] = [noise(i * 1.7, 3.1, 5), noise(i * 2.3, 9.4, 8)];
    const size = (0.0022 + (i % 3) * 0.0008) * u;
    drawDot(c, x * 1.4 - 0.2, h * (WALL_TOP_Y - 0.015 - down * 0.1), size, toLinearColour('#FF9A3A'), 2);
  }
}

export const schoolOfLosingSetting: StorySetting = {
  scene: (c, h, u) => {
    paintSky(c, ['#0C1238', '#243A7E', '#6A6AB0'], h * WALL_TOP_Y);
    paintStars(c, { to: h * 0.25, count: 260 });
    paintSunOrMoon(c, 0.28, h * 0.2, 0.075 * u, '#FFF4D8', { craters: 0.25, glow: 0.8 });
    paintClouds(c, '#8A90E0', { seed: 41, to: h * 0.3, cover: 0.35, strength: 0.35, flat: 3 });
    paintRidge(c, h * 0.33, '#2E3E7A', { height: 0.24 * u, seed: 12, scale: 2, mist: '#5A64A8' });
    paintRidge(c, h * 0.38, '#18224E', { height: 0.14 * u, seed: 27, scale: 1.5, sharp: 0.4 });
    camp(c, h, u);
    c.paint(c.shape(`<path d="M-20 ${h * WALL_TOP_Y * 1000}H1020V3000H-20Z"/>`), (x, y) => {
      const [r, g, b] = toLinearColour('#B88A78');
      const tone =
        0.3 + 0.65 * Math.exp(-Math.hypot(x - 0.12, y - h * 0.45) * 2.2) + 0.16 * fractalNoise(x * 9, y * 9, 4, 4);
      return [r * tone, g * tone, b * tone];
    });
    // Tiles are 50 wide and start at -50, so the row runs past both sides. Each rises 12 above the
    // wall's top and hides that straight edge.
    let tiles = '';
    for (let i = -1; i < 22; i++)
      tiles += `<path d="M${i * 50} ${h * WALL_TOP_Y * 1000 + 22}a25 20 0 0 0 50 0v-34h-50Z"/>`;
    paintSilhouette(c, tiles, '#8A3A34', { rim: '#FFD8A8', from: [-0.5, -1], strength: 0.8, width: 0.005 });
    c.paint(c.shape(`<path d="M-20 ${h * FLOOR * 1000}H1020V3000H-20Z"/>`), (x, y) => {
      const [r, g, b] = toLinearColour('#D8A060');
      // The divisor grows with depth, so the seams fan out from x = 0.5: they are 0.4 / 11 = 0.036
      // apart at the back and 0.82 / 11 = 0.075 apart 0.3 further down. `Math.abs` is needed
      // because `%` keeps the minus sign left of the middle.
      const board = Math.abs((((x - 0.5) / (0.4 + (y - h * FLOOR) * 1.4)) * 11) % 1) < 0.05 ? 0.55 : 1;
      const tone = board * (0.2 + 0.75 * Math.exp(-Math.hypot(x - 0.3, (y - h * 0.56) * 1.3) * 1.8));
      return [r * tone, g * tone, b * tone];
    });
    paintSilhouette(c, `<path d="M70 ${h * WALL_TOP_Y * 1000 + 30}h6v${60 * u}h-6Z"/>`, '#1A1020');
    // The centre lies 0.025 * u below the pole's end, so a dot of radius 0.026 * u just touches
    // it. The second, wider and weaker dot must share this centre to read as its glow.
    drawDot(c, 0.073, h * WALL_TOP_Y + 0.03 + 0.085 * u, 0.026 * u, toLinearColour('#FFD080'), 2.4);
    drawDot(c, 0.073, h * WALL_TOP_Y + 0.03 + 0.085 * u, 0.16 * u, toLinearColour('#FFA850'), 0.5);
  },
  lit,
};
