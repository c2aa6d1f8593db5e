/*
 * Paints three rows of breaking waves from far to near, so that a later row covers what lies below
 * its crest. For each row the crest line is worked out once per pixel column, and both the water
 * and the foam are then shaped by their depth below that line.
 */
import { mix } from '../../lib/colour';
import { fractalNoise, type LinearColour, noise, smoothstep, toLinearColour } from '../../lib/light';
import type { PlacePaintingContext } from './sceneSky';

export function paintBreakingWaves({ c, h, u, p, seed }: PlacePaintingContext) {
  for (const [i, [y, high, long]] of (
    [
      [0.63, 0.05, 3.1],
      [0.7, 0.085, 2.1],
      [0.79, 0.12, 1.5],
    ] as const
  ).entries()) {
    const [sea, deep] = [
      toLinearColour(mix('#3E8AA0', p.near, 0.42 - i * 0.1)),
      toLinearColour(mix('#0E3A52', p.near, 0.3)),
    ];
    // sharp peaks at 1 where way is whole and falls to 0 halfway between, which gives pointed
    // crests. The height noise changes only at those halfway points, where sharp is 0, so the line
    // doesn't jump.
    const crest = (x: number) => {
      const way = x * long + seed * 0.37 + i * 0.41 + (fractalNoise(x * 2, i, seed, 2) - 0.5) * 0.5;
      const sharp = 1 - Math.abs(Math.sin(way * Math.PI)) ** 0.7;
      return h * y + 0.03 - high * u * (sharp * (0.7 + 0.6 * noise(Math.floor(way + 0.5) * 3.1, i, seed)));
    };
    // The one extra entry keeps x = 1 in range.
    const line = Float32Array.from({ length: c.width + 1 }, (_, column) => crest(column / c.width));
    const below = (x: number, v: number) => v - line[Math.min(c.width, Math.floor(x * c.width))]!;
    c.paint(
      c.mask((x, v) => smoothstep(-0.002, 0.002, below(x, v))),
      (x, v): LinearColour => {
        const down = Math.min(1, Math.max(0, below(x, v) / (high * u * 1.6)));
        const streak = fractalNoise(x * 9 + down * 3, v * 46, seed + i, 3);
        return [0, 1, 2].map(
          k => sea[k]! + (deep[k]! - sea[k]!) * (down * 0.9 + (streak - 0.5) * 0.7),
        ) as unknown as LinearColour;
      },
    );
    c.paint(
      c.mask((x, v) => {
        const down = below(x, v) / (high * u);
        if (down < -0.08 || down > 0.9) return 0;
        const foam = fractalNoise(x * 26 + down * 4, v * 30, seed + i * 3, 4);
        return (
          smoothstep(0.34 + Math.max(0, down) * 0.5, 0.56 + Math.max(0, down) * 0.5, foam) *
          smoothstep(-0.08, 0.02, down)
        );
      }),
      toLinearColour(mix('#F2FAFF', p.near, p.hasStars ? 0.4 : 0.08)),
      0.92,
    );
  }
}
