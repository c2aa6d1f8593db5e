/*
 * Draws a cut gemstone from flat polygons and places it in several SVG pictures: alone, four in a
 * column, and on a coin. The stone itself is a bare group without an SVG root, so that each
 * picture can move and scale it. A set of three colours determines all its facets.
 */
import { brandColours, mix, tintColour } from '../../art/lib/colour';
import type { Point } from '../../art/lib/path';
import { circle, polygon } from '../../art/lib/path';
import { group, path, place, wrapInSvg } from '../../art/lib/svg';

export type CrystalColours = { deep: string; body: string; bright: string };
export const manaCrystalColours: CrystalColours = { deep: '#2438B8', body: '#4A7DFF', bright: '#9FE3FF' };
export const arcaneCrystalColours: CrystalColours = { deep: '#6A1DCE', body: '#B44BF0', bright: '#FFB4EC' };

/** A cut gemstone, 64 x 64, lit from the upper left. */
export function crystal({ deep, body, bright }: CrystalColours): string {
  const [top, tip]: Point[] = [
    [32, 2],
    [32, 62],
  ];
  const [l, r, ll, lr]: Point[] = [
    [11.5, 20],
    [52.5, 20],
    [11.5, 43],
    [52.5, 43],
  ];
  // Corners of the flat front of the stone, inside the outline made by the points above.
  const [ml, mr, bl, br]: Point[] = [
    [25, 25],
    [41, 25],
    [25, 41],
    [41, 41],
  ];
  const facet = (colour: string, ...corners: Point[]) => path(polygon(corners), { fill: colour });
  // The first facet is the whole outline in the body colour. The others cover parts of it, so it
  // has to come first; it stays visible on the front, at the upper right and at the lower left.
  return group(
    {},
    facet(body, top!, r!, lr!, tip!, ll!, l!),
    facet(bright, top!, ml!, bl!, ll!, l!),
    facet(mix(bright, body, 0.55), top!, ml!, mr!),
    facet(deep, mr!, r!, lr!, tip!, br!),
    facet(mix(body, deep, 0.5), bl!, br!, tip!),
  );
}

export const drawSingleCrystal = (hue: CrystalColours) => wrapInSvg(64, 64, crystal(hue));

/**
 * Each stone is 64 high, so the offsets 0, 64, 128 and 192 fill the height of 256.
 */
export const drawHangingCrystals = () =>
  wrapInSvg(
    64,
    256,
    ...[manaCrystalColours, arcaneCrystalColours, manaCrystalColours, arcaneCrystalColours].map((hue, i) =>
      place(crystal(hue), { x: 0, y: 64 * i }),
    ),
  );

export function credit(hue: CrystalColours): string {
  const { deep, body, bright } = hue;
  // Coins are usually shown at text size, so the stone needs a strong contrast.
  const lit = { ...hue, deep: mix(deep, body, 0.6), body: mix(body, bright, 0.5), bright: tintColour(bright, 0.6) };
  // The offset keeps the scaled stone in the middle: 32 - 32 * 0.8 = 6.4, so it covers 6.4 to 57.6
  // on both axes.
  return wrapInSvg(
    64,
    64,
    path(circle(32, 32, 31), { fill: mix(body, bright, 0.5) }),
    path(circle(32, 32, 27), { fill: mix(deep, brandColours.night, 0.5) }),
    place(crystal(lit), {
      x: 32 - 32 * STONE_TO_COIN_RATIO,
      y: 32 - 32 * STONE_TO_COIN_RATIO,
      scale: STONE_TO_COIN_RATIO,
    }),
  );
}

/**
 * Read only when a coin is drawn. A call of credit while this module is still loading, above this
 * line, would throw.
 */
const STONE_TO_COIN_RATIO = 0.8;
