/*
 * Draws two kinds of stone as SVG from the colours of a Hue, both in a square of 64. crystal
 * answers a bare group of nine facets, which loose wraps into a picture with a halo and a spark;
 * credit is a picture by itself, with three facets on a round coin. Of the four colours, glow
 * serves only the halo.
 */
import { ink, light, mix, shade } from './lib/colour';
import type { Point } from './lib/path';
import { circle, points, polygon, spark } from './lib/path';
import { beam, group, path, svg } from './lib/svg';

export type Hue = { deep: string; body: string; bright: string; glow: string };
export const manaHue: Hue = { deep: '#2438B8', body: '#4A7DFF', bright: '#9FE3FF', glow: '#4F8DFF' };
export const arcaneHue: Hue = { deep: '#6A1DCE', body: '#B44BF0', bright: '#FFB4EC', glow: '#C04BFF' };

/** A cut stone standing on its tip, in a square of 64; the light comes from the upper left. */
export function crystal({ deep, body, bright }: Hue): string {
  const top: Point = [32, 4];
  const [l, r]: [Point, Point] = [
    [13.5, 20.5],
    [50.5, 20.5],
  ];
  const [ll, lr]: [Point, Point] = [
    [13.5, 42],
    [50.5, 42],
  ];
  const tip: Point = [32, 60];
  const [ml, mr]: [Point, Point] = [
    [25, 24.5],
    [39.5, 24.5],
  ];
  const [bl, br]: [Point, Point] = [
    [25, 40],
    [39.5, 40],
  ];
  // The thin stroke in the facet's own colour covers the hairline seams between neighbours. In
  // here points means the corners and hides the imported function.
  const facet = (colour: string, ...points: Point[]) =>
    path(polygon(points), { fill: colour, stroke: colour, strokeWidth: 0.5, strokeLinejoin: 'round' });
  const outline = polygon([top, r, lr, tip, ll, l]);
  // The first stroke reaches 2 beyond the outline, so the tip at 60 ends at 62, still inside the
  // square. The facets then cover its inner half.
  return group(
    {},
    path(outline, { fill: body, stroke: mix(body, deep, 0.5), strokeWidth: 4, strokeLinejoin: 'round' }),
    facet(light(bright, 0.55), top, l, ml),
    facet(bright, top, ml, mr),
    facet(mix(bright, body, 0.6), top, mr, r),
    facet(mix(bright, body, 0.35), l, ml, bl, ll),
    facet(beamOf(bright, body), ml, mr, br, bl),
    facet(mix(body, deep, 0.55), mr, r, lr, br),
    facet(mix(body, deep, 0.25), ll, bl, tip),
    facet(mix(body, deep, 0.5), bl, br, tip),
    facet(shade(deep, 0.15), br, lr, tip),
    path(outline, {
      fill: 'none',
      stroke: beam([light(bright, 0.7), body, deep], 14, 6, 50, 58),
      strokeWidth: 1.6,
      strokeLinejoin: 'round',
    }),
  );
}
/**
 * A const below the function that uses it: crystal can be called only after this line has run.
 */
const beamOf = (bright: string, body: string) => beam([light(bright, 0.4), mix(bright, body, 0.8)], 26, 22, 38, 42);

/**
 * The spark stands outside the group, so it gets no halo.
 */
export const loose = (hue: Hue) =>
  svg(
    64,
    64,
    group({ halo: hue.glow, haloSize: 2.2 }, crystal(hue)),
    path(spark(20, 15, 7, 0.2, 0.7), { fill: '#fff' }),
  );

/** The coin of a balance: a stone of few facets, as most coins are shown no larger than a letter. */
export function credit({ deep, body, bright }: Hue): string {
  const facet = (colour: string, text: string) =>
    path(polygon(points(text)), { fill: colour, stroke: colour, strokeWidth: 0.6, strokeLinejoin: 'round' });
  // Radii of 31 and 26.5 leave a rim of 4.5. The three facets meet at 32, 27.
  return svg(
    64,
    64,
    path(circle(32, 32, 31), { fill: beam([light(bright, 0.55), body, deep], 10, 4, 54, 60) }),
    path(circle(32, 32, 26.5), { fill: beam([mix(body, deep, 0.55), mix(deep, ink.night, 0.35)], 16, 8, 48, 58) }),
    facet('#FFFFFF', '32 8, 47 23, 32 27, 17 23'),
    facet(light(bright, 0.35), '17 23, 32 27, 32 56, 17 39'),
    facet(mix(bright, body, 0.55), '47 23, 32 27, 32 56, 47 39'),
  );
}
