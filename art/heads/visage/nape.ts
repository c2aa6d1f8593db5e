/*
 * Draws a head from behind as one SVG group, from the neck up to the hair and its knots. The head
 * model gives outlines as rows of left, right and height; drawNape narrows them towards the neck
 * or lengthens them downwards, then closes them into paths. Style flags and the edge type choose
 * between no hair, stubble, curls and a combed mass. The pieces are joined in painting order, so a
 * later piece covers an earlier one.
 */
import { tubePath } from '../../bodies/limbs';
import { deepenColour, mix } from '../../lib/colour';
import type { Face } from '../face';
import { drawBoundHair } from './boundHair';
import { drawCurl } from './curls';
import { faceShapes, noseShapes } from './faceProportions';
import { drawEar } from './features';
import { findFaceLook } from './findFaceLook';
import { addHairTexture, computeHairVolume, type HairColours } from './hair';
import { type HairstyleShape, styles } from './hairstyles';
import {
  closed,
  createEvenSteps,
  createHeadModel,
  EYES as EYE_LEVEL_Y,
  HALF as HALF_HEAD_WIDTH,
  MIDDLE as HEAD_MIDDLE_X,
  type HeadModel,
  type HeadSurfacePoint,
  path,
} from './headModel';
import { drawHairCoil as ball } from './knots';
import { clipToPath, fill, shadowPath, skinShadeColour } from './lines';
import { drawCombedHair, drawStrandsInLongHair, frayHairEdge, strandLineColour } from './strands';

/**
 * The table holds functions, so a knot is drawn when the style names it, and a name that is not in
 * the table adds nothing. Bound hair comes after the knots and covers them where they meet.
 */
function knotted(head: HeadModel, style: HairstyleShape, tones: HairColours, trim: string): string {
  const { colour } = tones;
  const dark = strandLineColour(colour);
  // Places are in half head widths from the middle of the head at eye level, with negative y above
  // the eyes.
  const at = (x: number, y: number): HeadSurfacePoint => [
    HEAD_MIDDLE_X + HALF_HEAD_WIDTH * x,
    EYE_LEVEL_Y + HALF_HEAD_WIDTH * y,
  ];
  const drawings: Record<string, () => string> = {
    bun: () => ball(at(0, -1.04), 106, 'smooth', tones),
    topknot: () => ball(at(0, -1.4), 84, 'smooth', tones),
    buns: () => ball(at(-0.62, -1.08), 92, 'smooth', tones) + ball(at(0.62, -1.08), 92, 'smooth', tones),
    puffs: () => ball(at(-0.92, -0.94), 136, 'coils', tones) + ball(at(0.92, -0.94), 136, 'coils', tones),
    tail: () => {
      const [x, y] = at(0, -0.34);
      const way = [
        [x, y, 40],
        [x + 4, y + 130, 84],
        [x - 6, y + 330, 76],
        [x + 4, y + 500, 44],
        [x - 8, y + 610, 6],
      ] as const;
      // The streaks sit at fractions of the radius, so they draw together as the tail thins: at
      // radius 84 the left one is 33.6 from the middle, at radius 6 it is 2.4. The trim comes last
      // to cover the top of the tail.
      return (
        fill(tubePath(...way), colour) +
        fill(
          tubePath(...way.map(([a, b, r]) => [a - r * 0.4, b, r * 0.1] as const)) +
            tubePath(...way.map(([a, b, r]) => [a + r * 0.36, b, r * 0.12] as const)),
          dark,
        ) +
        fill(tubePath([x - 34, y, 17], [x + 34, y, 17]), trim)
      );
    },
    mohawk: () =>
      fill(
        `M${at(-0.16, 0.6).join(' ')}L${at(-0.3, -1.3).join(' ')}L${at(0, -1.9).join(' ')}L${at(0.3, -1.3).join(' ')}L${at(0.16, 0.6).join(' ')}Z`,
        colour,
      ),
  };
  const { near, far } = drawBoundHair(head, style, tones, trim);
  return (style.knots ?? []).map(knot => drawings[knot]?.() ?? '').join('') + near + far;
}

/**
 * Needs at least one row, because the first and last are read without a check.
 */
function curls(rows: ReturnType<HeadModel['outline']>, tones: { colour: string; dark: string }): string {
  const [top, foot] = [rows[0]!.row, rows.at(-1)!.row];
  const count = Math.round((foot - top) / 62);
  // Going from the foot upwards lets the upper curls overlap the lower ones.
  return createEvenSteps(foot, top + 24, count)
    .flatMap((y, i) => {
      const { left, right } = rows.reduce((best, one) => (Math.abs(one.row - y) < Math.abs(best.row - y) ? one : best));
      const across = Math.max(1, Math.round((right - left) / 68));
      return createEvenSteps(left, right, across).map((x, k) => {
        // A sine of the indices varies place and size without randomness, so the same rows give
        // the same drawing.
        const odd = Math.sin(i * 5.3 + k * 2.7);
        return drawCurl([x + odd * 12 + (i % 2) * 14, y + odd * 9], 44 + odd * 8, i * 3 + k, tones);
      });
    })
    .join('');
}

export function drawNape(face: Face, foot: number): string {
  const look = findFaceLook(face);
  // The values after the spreads win over the look, so the head stays straight with a flat nose
  // whatever the build contains.
  const head = createHeadModel({
    ...faceShapes[look.shape],
    ...look.build,
    brow: 0,
    nose: noseShapes.flat,
    turn: 0,
    nod: 0,
  });
  const style: HairstyleShape = styles[look.hair];
  const { skin, hairColour: colour, trim = '#D8342E' } = face;
  const tones = { colour, skin };
  const half = 106 * (look.neck ?? 1);
  const neck = `M${HEAD_MIDDLE_X - half} 640V${foot - 40}Q${HEAD_MIDDLE_X - half - 4} ${foot} ${HEAD_MIDDLE_X - half - 22} ${foot}H${HEAD_MIDDLE_X + half + 22}Q${HEAD_MIDDLE_X + half + 4} ${foot} ${HEAD_MIDDLE_X + half} ${foot - 40}V640Z`;
  // A hairline point within 8 degrees of -64 and lower than 0.4, such as [-60, 0.5], means that
  // hair hides the ears. One side decides for both.
  const isCovered = style.line.some(([angle, y]) => Math.abs(angle + 64) < 8 && y > 0.4);
  const ears = isCovered ? '' : drawEar(head, -1, skin) + drawEar(head, 1, skin);
  // Blends the half width of a row into that of the neck, from 0.1 to 0.82 half head widths below
  // eye level. Halfway down, part is 0.5 ** 1.6 or 0.33, so a half width of 200 and a neck of 106
  // give 169. Without the lower limit of 0, rows above would raise a negative number to a fraction
  // and give NaN.
  const narrowed = (rows: ReturnType<HeadModel['outline']>, neck: number) =>
    rows.map(({ left, right, row }) => {
      const part =
        Math.min(1, Math.max(0, (row - EYE_LEVEL_Y - HALF_HEAD_WIDTH * 0.1) / (HALF_HEAD_WIDTH * 0.72))) ** 1.6;
      const wide = ((right - left) / 2) * (1 - part) + neck * part;
      return { left: HEAD_MIDDLE_X - wide, right: HEAD_MIDDLE_X + wide, row };
    });
  const under = closed(narrowed(head.outline(head.own, 0.95), half));
  const isLong = style.fall > 0.7;
  const whole = head.outline(computeHairVolume(head, style), isLong ? style.fall : 0.74);
  const end = whole.at(-1)!;
  // A fall of 1.4 hangs one half head width below the outline. Up to 1 nothing is added, and the
  // extra rows taper at the height of the last one.
  const hang = style.fall > 1 ? HALF_HEAD_WIDTH * (style.fall - 0.4) : 0;
  const rows = isLong
    ? [
        ...whole,
        ...createEvenSteps(0.05, 1, 12).map(down => {
          const less = (end.right - end.left) * 0.17 * down ** 1.6;
          return { left: end.left + less, right: end.right - less, row: end.row + hang * down };
        }),
      ]
    : narrowed(whole, half * 1.04);
  // The right side runs down and the left side runs up, so that with the ends between them they
  // form one ring. This also makes left[0] the lowest point on the left.
  const [right, left] = [
    rows.map(({ right: x, row }): HeadSurfacePoint => [x, row]),
    rows.map(({ left: x, row }): HeadSurfacePoint => [x, row]).reverse(),
  ];
  const [low, tip] = [right.at(-1)!, left[0]!];
  const ends = isLong ? frayHairEdge(low, tip) : [[HEAD_MIDDLE_X, low[1] + 20] as HeadSurfacePoint];
  const edge = style.edge === 'waves' ? 'smooth' : style.edge;
  const mass = `${path(addHairTexture([...right, ...ends, ...left].reverse(), edge))}Z`;
  const dark = strandLineColour(colour);
  // Covers the left side far beyond the hair and relies on the clip to mass. Its foot lies 80
  // below the last row, because the points of frayHairEdge reach up to 58 below it.
  const shade = `M-400 -400H${HEAD_MIDDLE_X - HALF_HEAD_WIDTH * 0.6}C${HEAD_MIDDLE_X - HALF_HEAD_WIDTH * 0.8} ${EYE_LEVEL_Y} ${HEAD_MIDDLE_X - HALF_HEAD_WIDTH * 0.6} ${low[1]} ${HEAD_MIDDLE_X - HALF_HEAD_WIDTH * 0.5} ${low[1] + 80}H-400Z`;
  const hair = style.isBald
    ? ''
    : style.isStubble
      ? clipToPath(under, fill(`M0 0H1100V${EYE_LEVEL_Y + HALF_HEAD_WIDTH * 0.6}H0Z`, mix(colour, skin, 0.25)))
      : style.edge === 'curls'
        ? fill(closed(rows), dark) + curls(rows, { colour, dark })
        : fill(mass, colour) +
          clipToPath(
            mass,
            shadowPath(shade, deepenColour(colour, 0.2), colour) +
              (isLong
                ? drawStrandsInLongHair(rows, dark)
                : drawCombedHair(
                    head,
                    computeHairVolume(head, style),
                    { dark, turn: 0, style: { ...style, flow: 'down' } },
                    () => 0.7,
                  )),
          );
  // The shadow on the neck must come before the scalp, which would otherwise be darkened too. The
  // group moves the middle of the head to x = 490.
  return `<g transform="translate(${490 - HEAD_MIDDLE_X} 0)">${fill(neck, skin)}${clipToPath(neck, shadowPath(`M0 0H1100V${foot}H0Z`, skinShadeColour(skin, 0.2), skin, 0.8))}${fill(under, skin)}${ears}${hair}${knotted(head, style, tones, trim)}</g>`;
}
