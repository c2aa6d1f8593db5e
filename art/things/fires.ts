/*
 * Paints fire and smoke onto a light canvas, shaped by the mask of an object already placed there.
 * Both functions take the mask's bounds, build strength masks from fractal noise, and paint these
 * in a fixed order: smoke, then a blurred glow, then the bright flames or jet. The seed selects
 * the noise, so the same inputs repeat the same picture.
 */
import {
  fractalNoise,
  type LightCanvas,
  type LinearColour,
  type PixelMask,
  smoothstep,
  toLinearColour,
} from '../lib/light';
import { findMaskBounds } from './bounds';

export function paintFire(canvas: LightCanvas, mask: PixelMask, seed = 3): PixelMask {
  const { width, height } = canvas;
  const { left, top, right, low } = findMaskBounds(canvas, mask);
  // Sizes below derive from this, so flames and smoke grow with the object. The minimum of 8
  // pixels avoids division by zero for a flat mask.
  const size = Math.max(8, Math.min(right - left, (low - top) * 1.4));
  const reach = size * 0.5;
  const above = new Float32Array(mask.length).fill(9);
  const edge = new Float32Array(mask.length);
  for (let x = Math.max(0, left); x <= right; x++) {
    for (let y = Math.max(1, top), deep = 0; y <= low; y++) {
      // Counts pixels down from the top of each unbroken run of the mask and restarts after a gap.
      deep = mask[y * width + x]! > 0.5 ? deep + 1 : 0;
      edge[y * width + x] = deep;
    }
    let since = 1e9;
    for (let y = Math.min(height - 1, low); y >= 0; y--) {
      const i = y * width + x;
      // Scanning upwards measures the distance to the object underneath. On the object the value
      // is -0.1 * size / reach = -0.2, so it reaches 1 at 0.6 * size above it. Pixels below the
      // object stay far away.
      if (mask[i]! > 0.5) since = -size * 0.1;
      else since++;
      above[i] = since / reach;
    }
  }
  const smooth = canvas.blur(above.map(one => Math.min(2, one)) as PixelMask, (size / width) * 0.035);
  const flames = new Float32Array(mask.length);
  const smoke = new Float32Array(mask.length);
  const scale = width / size;
  for (let y = 0; y < height; y++)
    for (let x = 0; x < width; x++) {
      const i = y * width + x;
      const up = smooth[i]!;
      if (up >= 1.98) continue;
      // This equals x / size and y / size, which ties the flame pattern to the object and not to
      // the canvas.
      const [u, v] = [(x / width) * scale, (y / width) * scale];
      const lick = fractalNoise(u * 7 + Math.sin(v * 9) * 0.25, v * 2.6, seed, 4);
      const heat = lick * 1.5 - Math.max(0, up) * 0.95 - 0.12;
      // Within the object, flames fade out by a depth of 0.06 * size, 6 pixels for a size of 100,
      // so they lick along upper edges and leave the rest visible.
      const inside = mask[i]! > 0.5 ? smoothstep(0.12, 0, edge[i]! / reach) : 1;
      flames[i] = smoothstep(0.12, 0.62, heat) * inside;
    }
  for (let y = 0; y < Math.min(height, top + reach); y++)
    for (let x = Math.max(0, left - Math.round(reach * 0.4)); x < Math.min(width, right + reach); x++) {
      const [u, v] = [(x / width) * scale, (y / width) * scale];
      // Zero lies slightly below the object's top and 1 lies 1.5 * size higher. The plume drifts
      // right and widens as this grows.
      const rise = (top + reach * 0.4 - y) / (size * 1.5);
      const middle = (left + right) / 2 + rise * size * 0.4;
      const across = Math.abs(x - middle) / (size * (0.4 + rise * 0.45));
      smoke[y * width + x] =
        smoothstep(0.4, 0.7, fractalNoise(u * 3.2, v * 3.2, seed + 9, 5)) *
        smoothstep(1, 0.3, across) *
        smoothstep(0, 0.3, rise) *
        smoothstep(1.5, 0.6, rise);
    }
  canvas.paint(smoke, toLinearColour('#2E2630'), 0.72);
  canvas.shine(canvas.blur(flames, (size / width) * 0.16), toLinearColour('#FF6A1E'), 0.9);
  canvas.paint(flames, (x, y): LinearColour => {
    const part = flames[canvas.pixelAt(x, y)]!;
    return [1.1 + part * 0.9, 0.12 + part ** 2 * 0.95, 0.01 + part ** 5 * 0.4];
  });
  return flames;
}

export function paintRocketLaunch(canvas: LightCanvas, mask: PixelMask, seed: number, ground?: number) {
  const { width } = canvas;
  const { left, right, top, low } = findMaskBounds(canvas, mask);
  const [x, y, wide, high] = [(left + right) / 2 / width, low / width, (right - left) / width, (low - top) / width];
  const jet = canvas.mask((a, b) => {
    const down = (b - y + high * 0.02) / (high * 0.5);
    // Without the lower bound the jet would also be painted upwards across the rocket.
    if (down < 0 || down > 1.2) return 0;
    const half = wide * (0.16 + down * 0.16);
    return (
      smoothstep(1, 0.2, Math.abs(a - x) / half) *
      smoothstep(1.1, 0.3, down + fractalNoise(a * 30, b * 12, seed, 3) * 0.4)
    );
  });
  const foot = ground ?? y + high * 0.36;
  const smoke = canvas.mask((a, b) => {
    const out = Math.abs(a - x);
    const rise = (foot - b) / (high * 0.3);
    // The cloud is highest under the rocket, about 0.85 before noise, and sinks towards 0.3 at the
    // sides.
    const top =
      0.55 * Math.exp(-((out / (wide * 2.4)) ** 2)) + 0.3 + (fractalNoise(a * 9, b * 9, seed + 2, 5) - 0.5) * 1.3;
    return smoothstep(top, top - 0.16, rise) * smoothstep(-1.4, -0.6, rise);
  });
  canvas.paint(smoke, (a, b): LinearColour => {
    // Samples the same noise as the cloud's outline, slightly lower down, so the difference shades
    // its billows. Scale, seed and octaves must match those above.
    const lit = 0.62 + (fractalNoise(a * 9, b * 9 + 0.06, seed + 2, 5) - fractalNoise(a * 9, b * 9, seed + 2, 5)) * 2.4;
    const fire = Math.exp(-(((a - x) / (wide * 0.9)) ** 2) - Math.abs(b - foot) * 9);
    return [lit * 0.92 + fire * 0.9, lit * 0.86 + fire * 0.34, lit * 0.86 + fire * 0.06];
  });
  canvas.shine(canvas.blur(jet, wide * 0.2), toLinearColour('#FF8A2E'), 1.3);
  canvas.paint(jet, toLinearColour('#FFE6A0', 1.7));
}
