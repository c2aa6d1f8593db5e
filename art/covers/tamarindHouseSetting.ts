/*
 * Builds a river city scene from back to front: sky, clouds, lit buildings, haze, then water, so
 * later layers cover earlier ones.
 */
import { paintCity, paintClouds, paintFog, paintSky, paintWater } from '../places/scenery';
import type { StorySetting } from './storySetting';

/**
 * Shared by the city's base and the waterline, which must meet; the sky call has its own 0.5.
 */
const RIVER_Y = 0.5;

export const tamarindHouseSetting: StorySetting = {
  scene: (c, h, u) => {
    paintSky(c, ['#0A1A2E', '#1A4A5E', '#3A8A8A', '#E0B884'], h * 0.5);
    paintClouds(c, '#7AC0B8', { seed: 17, to: h * 0.45, cover: 0.5, strength: 0.45, flat: 3 });
    paintCity(c, h * RIVER_Y, '#123040', { height: 0.2 * u, seed: 19, count: 18, windows: '#FFC070', lit: 0.12 });
    paintFog(c, h * 0.36, h * 0.14, '#6AA8A0', { strength: 0.5 });
    paintWater(c, h * RIVER_Y, '#1A4A50', { ripple: 1.3 });
  },
  lit: { key: '#FFD09A', shadow: '#2A5A7A', from: 'left', open: 0.85 },
};
