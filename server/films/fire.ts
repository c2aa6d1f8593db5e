import { noise } from '../../assets/src/world/light';
import type { Place } from './blasts';
import { glow, scattered } from './effects';
import type { Layer } from './lens';

/** So many tongues stand side by side on something that is as wide as it is high. */
const TONGUES = 6;
/** How far the fire reaches beyond what burns: above it, and to each side. */
const [ABOVE, BESIDE] = [0.5, 0.1];
/** From its edge to where it is hottest. */
const HEATS = [
  [214, 58, 24],
  [246, 112, 28],
  [255, 176, 52],
  [255, 232, 140],
];

/** Fire on a thing: tongues that rise, part and go out above it. `power` is how much of it burns. */
export function flames(layer: Layer, { x, y, width, height }: Place, power: number, time: number) {
  if (power <= 0 || width < 2 || height < 2) return;
  const { data, width: w, height: h } = layer;
  const size = Math.max(width, height);
  glow(layer, x + width / 2, y + height * 0.45, size * (0.6 + 0.5 * power), [255, 120, 40], 0.3 * power);
  const foot = y + height;
  const high = height * (1 + ABOVE) * (0.3 + 0.7 * power);
  const [from, till] = [x - width * BESIDE, x + width * (1 + BESIDE)];
  const each = Math.min(width, height) / TONGUES;
  // A fire of logs is one flame, broad below and pointed above; a house burns everywhere.
  const pointed = Math.max(0, Math.min(1, (height / width - 1.2) * 3));
  for (let row = Math.max(0, Math.floor(foot - high)); row < Math.min(h, foot); row++) {
    const up = (foot - row) / high;
    // Flames are long, and the higher they are the faster they rise.
    const rise = (foot - row) / each / 2.2 - time * 2.1;
    const thin = 0.37 - 0.17 * pointed + 0.7 * up ** (2.6 - 1.4 * pointed);
    for (let column = Math.max(0, Math.floor(from)); column < Math.min(w, till); column++) {
      const side = Math.abs((2 * (column - x)) / width - 1);
      const beside = 2.4 * Math.max(0, side - 0.9 + (0.35 + 0.75 * pointed) * up) ** 1.3;
      if (thin + beside > 0.9) continue;
      const across = (column - x) / each;
      const sway = 0.5 * noise(across * 0.6 + 31, rise * 0.7, 5) * up;
      const tongue = 0.68 * noise(across + sway, rise, 1) + 0.32 * noise(across * 2.3 - sway, rise * 2 - time, 2);
      // It burns along an uneven line, and hardly beside the thing itself.
      const low = Math.max(0, 1 - (up * 14) / (0.4 + noise(across * 1.7, 3, 9)));
      const heat = tongue - thin - 0.5 * low - beside;
      if (heat <= 0) continue;
      const at = Math.min(HEATS.length - 1.001, heat * 9);
      const [lower, upper] = [HEATS[Math.floor(at)]!, HEATS[Math.floor(at) + 1]!];
      const share = Math.min(0.94, heat * 14);
      for (let c = 0, to = (row * w + column) * 3; c < 3; c++, to++)
        data[to] = data[to]! + (lower[c]! + (upper[c]! - lower[c]!) * (at % 1) - data[to]!) * share;
    }
  }
  for (let i = 0; i < 26; i++) {
    const age = (scattered(i * 3.1) + time * (0.35 + 0.3 * scattered(i * 5.3))) % 1;
    const drift = width * (0.08 * Math.sin(age * 8 + i) + 0.2 * (scattered(i * 7.9) - 0.5) * age);
    const radius = size * (0.006 + 0.007 * scattered(i * 9.7)) * (1 - 0.5 * age);
    glow(
      layer,
      x + width * scattered(i * 1.7) + drift,
      foot - height * (0.4 + 1.2 * age),
      radius * 1.6,
      [255, 214 - 90 * age, 96],
      power * (1 - age ** 2),
    );
  }
}
