/*
 * Draws a horse and its rider in flat red around the origin, leaving position and scale to the
 * caller. Since the overlapping shapes share one colour, their joins disappear into a single
 * silhouette. The gathered value blends the legs between two poses, while wave lifts the outer two
 * points of the raised arm.
 */
import { type BrushPath, brushStrokePath, circle, parseBrushPath } from '../../lib/path';
import { group, path } from '../../lib/svg';

const RED = '#E0401F';
const print = (d: string) => path(d, { fill: RED });

/**
 * Each pair holds one leg stretched and gathered. Both paths need the same number of points in the
 * same order, as they are blended value by value: at gathered 0.5 an x of -120 paired with -84
 * becomes -102.
 */
const LEGS: [BrushPath, BrushPath][] = [
  [
    parseBrushPath('-70 -60 26, -120 -44 15, -168 -30 11, -186 -16 9'),
    parseBrushPath('-70 -60 26, -84 -26 15, -46 -10 11, -26 -18 9'),
  ],
  [parseBrushPath('-60 -56 24, -96 -24 14, -140 -6 9'), parseBrushPath('-60 -56 24, -44 -22 14, -8 -6 9')],
  [
    parseBrushPath('76 -64 32, 118 -44 16, 150 -12 10, 176 -10 8'),
    parseBrushPath('76 -64 32, 66 -30 16, 28 -12 10, 6 -16 8'),
  ],
  [parseBrushPath('70 -56 28, 96 -26 15, 136 4 9'), parseBrushPath('70 -56 28, 84 -20 15, 50 4 9')],
];
const limb = (...way: BrushPath) => path(brushStrokePath(way), { fill: RED });
const legs = (gathered: number) =>
  LEGS.map(([from, to]) =>
    limb(...from.map((point, i) => point.map((value, k) => value + (to[i]![k]! - value) * gathered) as BrushPath[0])),
  ).join('');

export const drawRider = (gathered = 0, wave = 0) =>
  group(
    {},
    print('M-90 -88C-60 -104 40 -104 84 -96C110 -84 104 -50 80 -46C30 -40 -40 -40 -84 -50C-104 -60 -106 -80 -90 -88Z'),
    print('M-70 -60C-104 -100 -124 -130 -144 -146L-138 -166L-124 -152C-96 -146 -60 -116 -40 -92Z'),
    print('M-128 -158C-150 -152 -178 -124 -186 -112C-186 -102 -172 -98 -164 -104L-132 -122Z'),
    legs(gathered),
    limb([86, -88, 14], [130, -108, 20], [180, -96, 4]),
    limb([-4, -96, 26], [-18, -130, 30], [-44, -164, 22]),
    limb([-36, -158, 14], [-64, -134 - 50 * wave, 12], [-92 + 14 * wave, -126 - 110 * wave, 8]),
    limb([0, -96, 22], [-30, -70, 16], [-16, -40, 12]),
    print(circle(-56, -186, 17)),
  );
