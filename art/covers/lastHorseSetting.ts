/*
 * Paints a wall of sea standing behind a church and a row of houses at sunset. The scene is
 * layered from back to front: sky, clouds, sun, sea wall, buildings, then flat water. Positions on
 * the canvas are fractions of its width, while the drawings use thousandths, hence the factors of
 * 1000.
 */
import { clamp, fractalNoise, type LightCanvas, mixLinearColours, smoothstep, toLinearColour } from '../lib/light';
import { drawDot, paintClouds, paintSilhouette, paintSky, paintSunOrMoon, paintWater } from '../places/scenery';
import type { StorySetting } from './storySetting';

const lit = { key: '#FFD8A0', shadow: '#4A4A8A', from: 'left', open: 0.9 } as const;

const HORIZON_Y = 0.4;

function standingSea(c: LightCanvas, h: number, u: number) {
  // Y grows downwards, so subtracting lifts the crest: about 0.3 `u` above the horizon, varied by
  // a sine and noise.
  const top = (x: number) =>
    h * HORIZON_Y - (0.3 + 0.05 * Math.sin(x * 5 + 1) + 0.05 * fractalNoise(x * 6, 3, 8, 4)) * u;
  // The second smoothstep has its edges reversed and fades the wall out just below the horizon.
  const wall = c.mask((x, y) => smoothstep(0, 0.006, y - top(x)) * smoothstep(0.004, 0, y - h * HORIZON_Y));
  const [deep, thin] = [toLinearColour('#0C4A56'), toLinearColour('#5AD0B0')];
  c.paint(wall, (x, y) => {
    const high = clamp((h * HORIZON_Y - y) / (0.36 * u));
    return mixLinearColours(deep, thin, high ** 1.6 * 0.8 + 0.35 * fractalNoise(x * 14, y * 3, 5, 4));
  });
  c.shine(
    c.mask((x, y) => smoothstep(0.016 * u, 0, Math.abs(y - top(x))) * (0.4 + fractalNoise(x * 30, y * 30, 2, 3))),
    toLinearColour('#F4FFF6'),
    1.3,
  );
}

export const lastHorseSetting: StorySetting = {
  scene: (c, h, u) => {
    paintSky(c, ['#2A2A62', '#8A4A86', '#F29A78', '#FFE0A8'], h * HORIZON_Y);
    paintClouds(c, '#FFC0A0', { seed: 23, to: h * 0.3, cover: 0.5, strength: 0.5, flat: 3.4 });
    paintSunOrMoon(c, 0.2, h * HORIZON_Y - 0.4 * u, 0.07 * u, '#FFF0C0', { glow: 0.9 });
    standingSea(c, h, u);
    const church = `<g transform="translate(330 ${h * HORIZON_Y * 1000 + 6}) scale(${u})"><path d="M-60 0V-130L50 -196L160 -130V0ZM-130 0V-250L-92 -400L-54 -250V0Z"/><path d="M-96 -396h8v-44h-8ZM-108 -428h32v8h-32Z"/></g>`;
    paintSilhouette(c, church, '#1E2238', { rim: '#FFD8A0', from: [-1, -0.5] });
    // The window sits in the tower, which spans -130 to -54 in the drawing: its middle, -92,
    // becomes 0.092 `u` left of 0.33.
    drawDot(c, 0.33 - 0.092 * u, h * HORIZON_Y - 0.215 * u, 0.016 * u, toLinearColour('#FFC860'), 2.6);
    drawDot(c, 0.33 - 0.092 * u, h * HORIZON_Y - 0.215 * u, 0.07 * u, toLinearColour('#FFB050'), 0.6);
    for (const x of [0.02, 0.1, 0.62, 0.71, 0.8, 0.89, 0.97])
      paintSilhouette(
        c,
        `<path transform="translate(${x * 1000} ${h * HORIZON_Y * 1000 + 5}) scale(${u})" d="M-34 0V-46L0 -78L34 -46V0Z"/>`,
        '#2A2A48',
        { rim: '#FFD8A0', from: [-1, -0.5], strength: 0.7 },
      );
    // The water starts 4 thousandths below the horizon and the buildings end 5 or 6 below it, so
    // painting it last hides their feet.
    paintWater(c, h * HORIZON_Y + 0.004, '#8A6A6A', { ripple: 0.35, mirror: 0.7 });
  },
  lit,
};
