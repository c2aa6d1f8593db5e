import type { Layer } from '../lens';

/** A wave that runs up a beach over whatever lies there, and back into the sea: `part` of that is over. */
export function tide({ data, width, height }: Layer, shore: number, reach: number, part: number) {
  const tone = [0, 0, 0];
  const sampled = Math.max(0, Math.min(height - 1, Math.round(shore - 0.25 * reach))) * width;
  for (let x = 0; x < width; x++) for (let c = 0; c < 3; c++) tone[c]! += data[(sampled + x) * 3 + c]! / width;
  const far = Math.sin(Math.min(1, part) * Math.PI) ** 0.8;
  if (far < 0.02) return;
  for (let x = 0; x < width; x++) {
    // Its edge is never straight, nor the same for long.
    const own = 0.07 * Math.sin((x / width) * 13 + part * 5) + 0.04 * Math.sin((x / width) * 31 - part * 9);
    const edge = shore + reach * far * (1 + own);
    const foam = 0.035 * height * (1 + 0.5 * Math.sin((x / width) * 47 + part * 14));
    for (let y = Math.max(0, Math.round(shore - 0.1 * reach)); y < Math.min(height, edge); y++) {
      const white = Math.max(0, 1 - (edge - y) / foam, 0.32 * Math.sin(y * 0.35 + 3 * Math.sin(x * 0.03)) - 0.12);
      const seen = Math.min(1, (y - shore + 0.1 * reach) / (0.12 * reach)) * 0.9;
      for (let c = 0, i = (y * width + x) * 3; c < 3; c++, i++)
        data[i] = data[i]! + (tone[c]! + (250 - tone[c]!) * white - data[i]!) * seen;
    }
  }
}
