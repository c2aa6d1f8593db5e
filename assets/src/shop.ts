import type { Hue } from './crystals';
import { arcaneHue, crystal } from './crystals';
import { light, mix, shade } from './lib/colour';
import { box, circle, points, smooth, spark, stroke } from './lib/path';
import { chance } from './lib/random';
import { beam, group, lamp, linear, path, place, stop, svg } from './lib/svg';

const rose: Hue = { deep: '#A81E86', body: '#F06BB8', bright: '#FFD3E4', glow: '#FF86C8' };
const iris: Hue = { deep: '#4A2BC0', body: '#8F6BFF', bright: '#D9CCFF', glow: '#8F6BFF' };

type Stone = [x: number, y: number, size: number, turn?: number, hue?: Hue];
const heap = (stones: Stone[]) =>
  stones
    .map(([x, y, size, turn = 0, hue = arcaneHue]) =>
      place(group({ transform: 'translate(-32 -32)' }, crystal(hue)), { x, y, scale: size, turn }),
    )
    .join('');
const floor = (width: number) =>
  path(circle(160, 286, width, width * 0.13), {
    fill: lamp([stop(0, '#08041A', 0.6), stop(1, '#08041A', 0)], 160, 286, width),
  });
const glow = (reach: number) =>
  path(circle(160, 170, reach), {
    fill: lamp([stop(0, '#C04BFF', 0.5), stop(0.5, '#8F3BFF', 0.2), stop(1, '#8F3BFF', 0)], 160, 170, reach),
  });
const twinkle = (...places: [number, number, number][]) =>
  places
    .map(([x, y, size]) => path(spark(x, y, size, 0.2, 0.7), { fill: '#FFFFFF', halo: '#FFB4EC', haloSize: 4 }))
    .join('');

/** The packs of the shop, from a chip of crystal to a dragon's hoard, on a square of 320. */
export const packs = {
  chip: () => svg(320, 320, floor(70), glow(100), heap([[160, 212, 2.1, 14]]), twinkle([208, 140, 15])),
  shard: () => svg(320, 320, floor(80), glow(130), heap([[160, 176, 3.4, 6]]), twinkle([222, 98, 18], [100, 210, 10])),
  trio: () =>
    svg(
      320,
      320,
      floor(116),
      glow(145),
      heap([
        [98, 206, 2.4, -16, iris],
        [222, 206, 2.4, 16, rose],
        [160, 174, 3.3],
      ]),
      twinkle([226, 110, 17], [84, 132, 11]),
    ),
  cluster: () =>
    svg(
      320,
      320,
      floor(130),
      glow(160),
      heap([
        [76, 200, 2.2, -32, iris],
        [244, 198, 2.3, 30, rose],
        [118, 160, 2.9, -14],
        [206, 158, 2.9, 14, iris],
        [160, 176, 3.5, 0],
        [112, 238, 1.7, -20, rose],
        [212, 240, 1.7, 18],
      ]),
      twinkle([238, 96, 18], [84, 112, 13], [160, 62, 11]),
    ),
  crate: () => {
    const plank = (y: number) =>
      path(box(52, y, 216, 30, 5), {
        fill: beam(['#B98050', '#8A5230', '#5E3420'], 52, y, 240, y + 40),
        stroke: '#3A1E1A',
        strokeWidth: 2,
      });
    return svg(
      320,
      320,
      floor(140),
      glow(165),
      heap([
        [92, 148, 2.2, -20, iris],
        [228, 148, 2.2, 18, rose],
        [128, 120, 2.5, -8],
        [196, 118, 2.5, 10, iris],
        [160, 130, 2.9, 2],
      ]),
      plank(180),
      plank(213),
      plank(246),
      ...[44, 252].map(x =>
        path(box(x, 172, 24, 112, 5), {
          fill: beam(['#D39A62', '#8A5230'], x, 172, x + 24, 284),
          stroke: '#3A1E1A',
          strokeWidth: 2,
        }),
      ),
      path(spark(160, 228, 30, 0.3, 0.85), { fill: '#FFE3B0', halo: '#FFC070', haloSize: 5 }),
      twinkle([232, 78, 17], [90, 92, 12]),
    );
  },
  hoard: () => {
    const { between, pick } = chance(17);
    const coins = Array.from({ length: 60 }, () => {
      const across = between(-1, 1);
      const y = 282 - (1 - across * across) * between(4, 64);
      const x = 160 + across * 142;
      return path(circle(x, y, 13, 8), {
        fill: beam(['#FFF3C0', '#F5B94E', '#B5692E'], x - 10, y - 7, x + 10, y + 7),
        stroke: '#8A4A26',
        strokeWidth: 1,
      });
    }).join('');
    const back = Array.from(
      { length: 9 },
      (_, i): Stone => [
        52 + i * 27,
        176 - Math.sin((i / 8) * Math.PI) * 58,
        between(1.9, 2.6),
        between(-24, 24),
        pick([arcaneHue, iris, rose]),
      ],
    );
    return svg(
      320,
      320,
      floor(156),
      glow(172),
      heap(back),
      heap([
        [96, 204, 2.1, -18, rose],
        [226, 204, 2.1, 18, iris],
        [160, 178, 3.4],
      ]),
      coins,
      heap([
        [74, 262, 1.2, -50, iris],
        [248, 262, 1.3, 48, rose],
        [150, 270, 1.1, 70],
      ]),
      crownOf(214, 216),
      twinkle([248, 78, 20], [70, 96, 15], [160, 34, 13], [118, 246, 10]),
    );
  },
};

const crownOf = (x: number, y: number) =>
  group(
    { transform: `translate(${x} ${y}) rotate(16)` },
    path(smooth(points('-32 20 .1, -36 -16 0, -17 2 0, 0 -26 0, 17 2 0, 36 -16 0, 32 20 .1, 0 26')), {
      fill: beam(['#FFF6C9', '#F5B94E', '#A85A2B'], -30, -20, 30, 26),
      stroke: '#7A4222',
      strokeWidth: 1.6,
    }),
    ...[
      [-36, -18],
      [0, -28],
      [36, -18],
    ].map(([cx, cy]) => path(circle(cx!, cy!, 4.6), { fill: '#FF86C8' })),
  );

/** The wall behind the shelves: dark panels with a paper of faint sparks. */
export function wall(): string {
  const { between } = chance(5);
  const marks = Array.from({ length: 70 }, (_, i) =>
    spark((i % 7) * 128 + (Math.floor(i / 7) % 2) * 64 + 20, Math.floor(i / 7) * 100 + 40, between(6, 10), 0.2, 0.7),
  ).join('');
  const boards = Array.from({ length: 8 }, (_, i) => box(i * 112, 0, 2.5, 1000)).join('');
  return svg(
    880,
    1000,
    path(box(0, 0, 880, 1000), { fill: linear(['#33206E', '#291859', '#1F1146'], 90) }),
    path(marks, { fill: '#9B6BF0', opacity: 0.2 }),
    path(boards, { fill: '#140A33', opacity: 0.55 }),
    path(box(0, 0, 880, 1000), { fill: lamp([stop(0, '#FFB98A', 0.3), stop(1, '#FFB98A', 0)], 440, 60, 620) }),
  );
}

/** The board under a shelf, with a lit edge. */
export function plank(): string {
  const grain = [9, 17, 26]
    .map((y, i) =>
      stroke([
        [20, y, 0.5],
        [300 + i * 60, y + 3, 2.2],
        [640, y - 2, 1.4],
        [860, y + 1, 0.5],
      ]),
    )
    .join('');
  return svg(
    880,
    64,
    path(box(0, 40, 880, 24), { fill: linear(['rgba(8,4,26,0.6)', 'rgba(8,4,26,0)']) }),
    path(box(0, 2, 880, 34, 5), {
      fill: beam([light('#8A5A8C', 0.12), '#6B3F78', shade('#5A3168', 0.2)], 0, 2, 0, 36),
    }),
    path(grain, { fill: '#2E1640', opacity: 0.45 }),
    path(box(0, 2, 880, 4, 2), {
      fill: beam([mix('#FFC9A8', '#8A5A8C', 0.4), '#FFD9BC', mix('#FFC9A8', '#8A5A8C', 0.4)], 0, 0, 880, 0),
    }),
    path(box(0, 33, 880, 6, 2), { fill: '#2B1440' }),
  );
}
