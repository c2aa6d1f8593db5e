/*
 * Draws facial hair in two layers, a mass on the jaw and whiskers on the lip, returned apart so
 * the caller can place each one. Lip shapes are fixed paths moved to the mouth, whereas larger
 * beards are built as an outline from the head's own widths, moved by the wind and then smoothed.
 */
import { clipToPath, fill } from '../../../heads/visage/lines';
import { deepenColour, mix, parseHexColour } from '../../../lib/colour';
import { type Point, smooth } from '../../../lib/path';
import { type FlatHeadForm, moveHairPointInWind } from './form';

/**
 * How far the beard reaches below the chin, in head units; above 1 it also gets an extra side
 * point.
 */
const HAIRY = { full: 0.22, long: 1.7, braided: 0.9, stubble: 0 } as const;

export function beardColour(hair: string, skin: string) {
  // Differences of 16, 32 and 32 add up to 80, under 110, so hair that close to the skin is
  // darkened to stand out.
  const isAlike = parseHexColour(hair).reduce((sum, one, i) => sum + Math.abs(one - parseHexColour(skin)[i]!), 0) < 110;
  return isAlike ? deepenColour(hair, 0.34) : hair;
}

export function drawBeard(form: FlatHeadForm, hair: string, skin: string): { mass: string; lip: string } {
  const { look, edge, chin, at, aside, on } = form;
  const colour = beardColour(hair, skin);
  const kind = look.beard;
  const none = { mass: '', lip: '' };
  if (!kind) return none;
  const [x, y] = on(aside * 1.1, chin * 0.71 + (look.mouth ?? 0));
  const [far, ripple] = look.blown ?? [0, 0];
  // A far of 0.5 with ripple 0 gives no rotation and a skew of -13. Both act about the lip, since
  // the translation comes first.
  const stirred = far ? ` rotate(${(24 * far * Math.sin(ripple)).toFixed(1)}) skewX(${(-26 * far).toFixed(1)})` : '';
  const whiskers = (d: string) =>
    `<g transform="translate(${x.toFixed(1)} ${(y - 34).toFixed(1)})${stirred}">${fill(d, colour)}</g>`;
  if (kind === 'moustache')
    return {
      ...none,
      lip: whiskers('M0 -22C30 -30 80 -6 96 22C60 26 24 20 0 10C-24 20 -60 26 -96 22C-80 -6 -30 -30 0 -22Z'),
    };
  if (kind === 'walrus')
    return {
      ...none,
      lip: whiskers('M0 -26C50 -40 116 0 122 74C80 76 40 66 0 46C-40 66 -80 76 -122 74C-116 0 -50 -40 0 -26Z'),
    };
  if (kind === 'handlebar')
    return {
      ...none,
      lip: whiskers(
        'M0 -20C30 -34 72 -4 104 -4C128 -4 134 -30 118 -44C158 -40 160 26 108 32C66 36 26 26 0 10C-26 26 -66 36 -108 32C-160 26 -158 -40 -118 -44C-134 -30 -128 -4 -104 -4C-72 -4 -30 -34 0 -20Z',
      ),
    };
  if (kind === 'goatee') {
    const [cx, cy] = at(aside * 0.6, chin);
    return {
      mass: fill(
        `M${cx - 70} ${cy - 62}C${cx - 30} ${cy - 40} ${cx + 30} ${cy - 40} ${cx + 70} ${cy - 62}C${cx + 66} ${cy + 10} ${cx + 30} ${cy + 44} ${cx} ${cy + 44}C${cx - 30} ${cy + 44} ${cx - 66} ${cy + 10} ${cx - 70} ${cy - 62}Z`,
        colour,
      ),
      lip: whiskers('M0 -14C24 -20 60 0 70 20C44 22 20 16 0 8C-20 16 -44 22 -70 20C-60 0 -24 -20 0 -14Z'),
    };
  }
  const long = HAIRY[kind];
  // Stubble stays on the skin, while other beards stand out a little from the jaw.
  const off = long ? 0.06 : 0;
  const right: Point[] = [
    [edge(0.02) + off * 0.3, 0.02, 0],
    [edge(0.4) + off, 0.4],
    [edge(0.8) + off * 1.4, 0.8],
    ...(long > 1
      ? ([
          [edge(0.8) * 0.96, chin + long * 0.45],
          [edge(0.8) * 0.56, chin + long * 0.84],
        ] as Point[])
      : ([[edge(chin * 0.94) + off * 1.6, chin + long * 0.3]] as Point[])),
    [0, chin + long, long > 1 ? 0.4 : 1],
  ];
  // Mirrors the right side from the bottom up, without the chin point in the middle, which would
  // otherwise be doubled.
  const left = right
    .slice(0, -1)
    .toReversed()
    .map(([px, py, round]): Point => [-px, py, round]);
  const top: Point[] = [
    [-edge(0.02) * 0.9, 0.02, 0],
    [-edge(0.3) * 0.78, 0.42],
    [aside - 0.26, 0.54],
    [aside * 1.3, 0.5],
    [aside + 0.26, 0.54],
    [edge(0.3) * 0.78, 0.42],
    [edge(0.02) * 0.9, 0.02, 0],
  ];
  // The wind is applied in head units, so it has to come before the points are turned into picture
  // coordinates.
  const shape = smooth(
    [...right, ...left, ...top]
      .map(one => moveHairPointInWind(form, one, chin * 0.8))
      .map(([px, py, round]): Point => [...at(px, py), round ?? 1]),
  );
  return {
    mass: kind === 'stubble' ? clipToPath(form.outline, fill(shape, mix(skin, hair, 0.2))) : fill(shape, colour),
    lip: '',
  };
}
