/*
 * Paints a crown of ice under a night sky with an aurora, its foot at the water, and a figure in
 * red before it. Both functions take their place from `middle` and `floor`, so they fit together
 * only when given the same `h` and `u`. The crown has to be painted first, because its sky has no
 * mask and would cover the figure.
 */
import { type Canvas, fbm, light, mix, smoothstep } from '../lib/light';
import { dot, silhouette, water } from '../places/scenery';

/** Its points: where they stand, how high, and how wide, in thousandths; those behind come first. */
const shards = [
  [-318, 300, 90],
  [318, 300, 90],
  [-232, 450, 108],
  [232, 450, 108],
  [-120, 390, 104],
  [120, 390, 104],
  [0, 600, 134],
] as const;

/** In a wide picture it stands where no words are. */
const middle = (u: number) => (u < 1 ? 0.7 : 0.5);
/**
 * Changes at the same `u` as `middle`, so that place and height switch together.
 */
const floor = (h: number, u: number) => h * (u < 1 ? 0.83 : 0.6);

/** The crown as it looks to whoever is to steal it: as large as a palace, and lit from within. */
export function iceCrown(c: Canvas, h: number, u: number) {
  const [x, size] = [middle(u), u * 1.06];
  // The band's lowest point is about 73 below this line, in thousandths of `size`, so lifting the
  // crown by 0.072 sets it right on the floor.
  const y = floor(h, u) - 0.072 * size;
  const [top, low] = [light('#050B26'), light('#1C4A96')];
  c.paint(null, (a, v) => {
    const aurora = smoothstep(-0.3, 1, Math.sin((a + fbm(a * 2, v * 1.3, 3, 3)) * 8)) * smoothstep(y, 0.1, v) * 0.26;
    const [r, g, b] = mix(top, low, smoothstep(0, y, v));
    return [r + aurora * 0.04, g + aurora * 0.5, b + aurora * 0.4];
  });
  dot(c, x, y - 0.25 * size, 0.36 * size, light('#5AB0FF'), 0.55);
  const at = (dx: number, dy: number) => `${x * 1000 + dx * size} ${y * 1000 + dy * size}`;
  for (const [dx, high, wide] of shards) {
    // Tips lean outwards by 12%: a shard at 318 has its tip at about 356. The glint further down
    // repeats the 1.12 to land on the same point.
    const tip = at(dx * 1.12, -high);
    const facet = (from: number, to: number, tone: string, strength: number) =>
      c.paint(
        c.shape(
          `<path d="M${tip}L${at(dx + from * wide, -150)}L${at(dx + from * wide * 0.8, 20)}L${at(dx + to * wide * 0.8, 20)}L${at(dx + to * wide, -150)}Z"/>`,
        ),
        (a, b) =>
          light(
            tone,
            strength * (0.6 + 0.8 * fbm(a * 9 + from, b * 5, 4, 4) ** 2) * (0.5 + smoothstep(y, y - 0.5 * size, b)),
          ),
      );
    // Neighbouring facets share an edge, -0.2 and then 0.45, so no gap shows between them.
    facet(-1, -0.2, '#E4F6FF', 1.15);
    facet(-0.2, 0.45, '#7FC4F2', 0.9);
    facet(0.45, 1, '#2F6CC0', 0.8);
    dot(c, x + (dx * 1.12 * size) / 1000, y - (high * size) / 1000, 0.008 * size, light('#FFFFFF'), 1.6);
  }
  const band = `<path d="M${at(-410, -120)}Q${at(0, 0)} ${at(410, -120)}L${at(392, 16)}Q${at(0, 130)} ${at(-392, 16)}Z"/>`;
  silhouette(c, band, '#4A8CD4', { rim: '#FFFFFF', from: [0, -1], width: 0.008 * u, strength: 1.3 });
  for (const [dx, dy] of [
    [-300, -24],
    [-160, 10],
    [160, 10],
    [300, -24],
  ] as const)
    silhouette(
      c,
      `<path d="M${at(dx, dy - 38)}L${at(dx + 27, dy)}L${at(dx, dy + 38)}L${at(dx - 27, dy)}Z"/>`,
      '#E8FAFF',
      { rim: '#FFFFFF' },
    );
  water(c, floor(h, u), '#0E2C66', { ripple: 0.18, mirror: 0.75 });
}

const FIGURE =
  'M2 -100C9 -101 12 -93 10 -87L9 -84L24 -100L34 -118L38 -116L30 -96L14 -74L12 -56C22 -38 40 -16 62 0C30 6 -20 5 -34 0C-20 -14 -10 -36 -5 -55L-8 -70C-20 -62 -24 -54 -26 -44L-30 -45C-29 -60 -22 -72 -8 -80L-4 -86C-7 -94 -5 -100 2 -100Z';
const HAIR =
  'M2 -101C10 -102 13 -93 10 -87C6 -84 0 -84 -4 -87C-8 -94 -5 -101 2 -101ZM-5 -99C-10 -102 -10 -108 -5 -108C0 -108 2 -104 0 -100Z';

/** The best thief in three valleys, in a borrowed dress. */
export function thief(c: Canvas, h: number, u: number) {
  // Figure and hair go through the same transform, or the hair would slip off the head.
  const at = (d: string) =>
    `<path transform="translate(${middle(u) * 1000 - 10 * u} ${floor(h, u) * 1000 + 26 * u}) scale(${u * 2.7})" d="${d}"/>`;
  silhouette(c, at(FIGURE), '#D80E2E', { rim: '#FFD8E0', from: [0, -1], width: 0.005 * u, strength: 1.2 });
  silhouette(c, at(HAIR), '#2A0812');
}
