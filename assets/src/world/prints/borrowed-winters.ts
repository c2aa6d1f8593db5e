/*
 * Draws a crown of snowy firs standing in a lake, with its reflection and a small thief in front,
 * and exports the palette, the crown and the thief as well. Crown and thief are built once at
 * load; the poster function places them and computes the snow from the time. One unit of time is a
 * full loop, so 0 and 1 give the same flakes. The snow is painted before the water and the crown,
 * and so stays behind both.
 */
import { named } from '../../lib/named';
import { circle, polygon } from '../../lib/path';
import { group, path, place, svg } from '../../lib/svg';

export const [NIGHT, LAKE, ICE, SHADE, DEEP, RED, WHITE, GOLD] = [
  '#17408A',
  '#0E2C66',
  '#DDF0FF',
  '#8CC0EE',
  '#4A86CC',
  '#DC1630',
  '#FFFFFF',
  '#FFD25A',
];

/** A point of the crown: a fir below all the snow of a year. */
const fir = (high: number, wide: number) => {
  // Tier 0 is the top of the tree and tier 3 the foot. Both triangles of a tier share the apex and
  // the right corner, and the second, narrower one becomes the shaded side.
  const tiers = Array.from({ length: 4 }, (_, i) => {
    // With high 580 and wide 138, tier 0 runs from -580 to about -360 with a half width of 63, and
    // tier 3 from -232 to about -3 with 138. So the foot stands at 0, and wide is half of the full
    // width. Tier 1 begins at -464, above the lower edge of tier 0, which leaves no gap.
    const [top, low, half] = [-high + i * high * 0.2, -high * 0.62 + i * high * 0.205, wide * (0.46 + i * 0.18)];
    return {
      whole: polygon([
        [0, top],
        [half, low],
        [-half, low],
      ]),
      side: polygon([
        [0, top],
        [half, low],
        [half * 0.15, low],
      ]),
    };
  });
  // The lowest tier is painted first, so that each higher one overlaps the one below it.
  return (
    tiers
      .reverse()
      .map(({ whole, side }) => path(whole, { fill: ICE }) + path(side, { fill: SHADE }))
      .join('') + path(circle(0, -high - 8, 13), { fill: GOLD })
  );
};

/**
 * The upper edge is the same curve as the front edge of the opening painted first in the crown.
 * Change both together, or a gap shows between them.
 */
const BAND = 'M110 700C220 790 780 790 890 700L868 850C760 936 240 936 132 850Z';
/**
 * From back to front: the opening, the rear firs, the front firs, then the band over their feet.
 * The turn fans the firs outwards from the middle: x 150 gives about -14.6, 500 gives 0 and 850
 * gives 14.6.
 */
export const crown = group(
  {},
  path('M110 700C220 620 780 620 890 700C780 790 220 790 110 700Z', { fill: DEEP }),
  [
    [236, 690, 230, 70],
    [764, 690, 230, 70],
    [372, 670, 300, 84],
    [628, 670, 300, 84],
  ]
    .map(([x, y, high, wide]) => place(fir(high!, wide!), { x, y, turn: (x! - 500) / 24 }))
    .join(''),
  [
    [150, 724, 330, 92],
    [850, 724, 330, 92],
    [290, 764, 430, 112],
    [710, 764, 430, 112],
    [500, 780, 580, 138],
  ]
    .map(([x, y, high, wide]) => place(fir(high!, wide!), { x, y, turn: (x! - 500) / 24 }))
    .join(''),
  path(BAND, { fill: ICE }),
  path('M640 770C740 756 830 740 890 700L868 850C810 896 720 914 620 914Z', { fill: SHADE }),
  [
    [210, 816],
    [350, 842],
    [650, 842],
    [790, 816],
  ]
    .map(([x, y]) => path(`M${x} ${y! - 36}L${x! + 26} ${y}L${x} ${y! + 36}L${x! - 26} ${y}Z`, { fill: DEEP }))
    .join(''),
);

/** The best thief in three valleys, in a borrowed dress. */
export const thief = group(
  {},
  path(
    'M2 -100C9 -101 12 -93 10 -87L9 -84L24 -100L34 -118L38 -116L30 -96L14 -74L12 -56C22 -38 40 -16 62 0C30 6 -20 5 -34 0C-20 -14 -10 -36 -5 -55L-8 -70C-20 -62 -24 -54 -26 -44L-30 -45C-29 -60 -22 -72 -8 -80L-4 -86C-7 -94 -5 -100 2 -100Z',
    { fill: RED },
  ),
  path(
    'M2 -101C10 -102 13 -93 10 -87C6 -84 0 -84 -4 -87C-8 -94 -5 -101 2 -101ZM-5 -99C-10 -102 -10 -108 -5 -108C0 -108 2 -104 0 -100Z',
    { fill: '#2A0812' },
  ),
);

/** The crown as it looks to whoever is to steal it: as large as a forest, and as cold. */
export const borrowedWinters = (time = 0) => {
  // Flakes are spread by multiples of an uneven step, modulo 1000, instead of by chance, so each
  // keeps its place from one frame to the next.
  const flakes = Array.from({ length: 70 }, (_, i) => {
    // The speed is 1 or 2, and must stay a whole number for the snow to close its loop.
    const fall = 1 + (i % 2);
    // Flake 3 starts at 709.4 and falls at speed 2; at time 0.25 it is at 1209.4, which the
    // remainder below brings back to 209.4. A negative time could leave a negative remainder and
    // put flakes above the sheet.
    const y = ((i * 569.8) % 1000) + time * 1000 * fall;
    return circle(((i * 754.9) % 1000) + Math.sin((time + i / 7) * Math.PI * 2) * 12, y % 1000, 4 + (i % 4) * 2);
  });
  // The flip sends y to 1810 - y, so it mirrors about 905, close to the shore at 900. A thin
  // second coat of lake tints the reflection before the upright crown is painted. The water also
  // hides the flakes where they wrap at 1000.
  return svg(
    1000,
    1667,
    path('M0 0H1000V1667H0Z', { fill: NIGHT }),
    path(circle(500, 520, 430), { fill: '#2458AC' }),
    named('snow snowflake', path(flakes.join(''), { fill: WHITE, opacity: 0.9 })),
    path('M0 900H1000V1667H0Z', { fill: LAKE }),
    group({ opacity: 0.3, transform: 'translate(0 1810) scale(1 -1)' }, crown),
    path('M0 900H1000V1667H0Z', { fill: LAKE, opacity: 0.3 }),
    crown,
    named('thief woman girl', place(thief, { x: 488, y: 902, scale: 2.7 })),
  );
};
