/*
 * Draws hair as SVG strings in separate parts: a mass behind the head, the front piece around the
 * face, plaits and knots. Points start in face units and the form turns them into drawing
 * coordinates; outlines and tails are bent by the wind first. Outlines are then either smoothed
 * or, for curly hair, rebuilt from round arcs. Those arcs bulge to one side of the direction of
 * travel, so curled outlines have to run clockwise on screen. The caller decides how the parts are
 * stacked.
 */
import { clipToPath, drawDot, fill, strokedPath } from '../../../heads/visage/lines';
import { strandLineColour } from '../../../heads/visage/strands';
import { deepenColour, mix } from '../../../lib/colour';
import { type Point, parsePathPoints, smooth, smoothBrushPath } from '../../../lib/path';
import { type FlatHeadForm, moveHairPointInWind } from './form';
import type { FlatHaircut, FlatHairKnotName } from './haircuts';

export interface FlatHairColours {
  colour: string;
  skin: string;
  trim: string;
}

/**
 * Wind comes before the form's conversion because it reckons in face units. Points without a
 * rounding value get 1.
 */
const on = (form: FlatHeadForm, all: readonly Point[]) =>
  all.map(one => moveHairPointInWind(form, one)).map(([x, y, round]): Point => [...form.on(x, y), round ?? 1]);

function curls(all: readonly Point[], size: number): string {
  const way = smoothBrushPath(
    all.map(([x, y]) => [x, y, 0]),
    9,
  );
  const far = (i: number) => (i ? Math.hypot(way[i]![0] - way[i - 1]![0], way[i]![1] - way[i - 1]![1]) : 0);
  const long = way.reduce((sum, _, i) => sum + far(i), 0);
  // The step is fitted so that a whole number of arcs covers the path: 1000 units at size 96 give
  // round(10.4) = 10 arcs of 100.
  const step = long / Math.round(long / size);
  const spots: string[] = [];
  let gone = 0;
  for (const [i, [x, y]] of way.entries()) {
    gone += far(i);
    // The tolerance of 0.01 lets the final spot be reached although the summed distances carry
    // rounding errors.
    if (gone >= spots.length * step - 0.01) spots.push(`${x.toFixed(1)} ${y.toFixed(1)}`);
  }
  // An arc needs a radius of at least half the distance between its ends. A step of 100 gives 56,
  // nearly a half circle, or 80 for sizes over 150, which makes shallower waves.
  const r = (step * (size > 150 ? 0.8 : 0.56)).toFixed(1);
  return `M${spots[0]}${spots
    .slice(1)
    .map(spot => `A${r} ${r} 0 0 1 ${spot}`)
    .join('')}`;
}

const curled = (all: readonly Point[], size: number) => `${curls([...all, all[0]!], size)}Z`;

export const outlineHair = (all: readonly Point[], curl?: number) => (curl ? curled(all, curl) : smooth([...all]));

function outerOf({ high, wide, low, outer }: FlatHaircut): Point[] {
  if (outer) return parsePathPoints(outer);
  // Short cuts end close to the head and medium ones flare: wide 0.05 at low 0.06 gives 1.01, wide
  // 0.14 at low 0.94 gives 1.112. Beyond 1.5 the ends are at 0.98 whatever the width.
  const ends = low > 1.5 ? 0.98 : 1 + wide * (low > 0.5 ? 0.8 : 0.2);
  return [
    [-ends, low, low > 0.5 ? 0.4 : 0],
    [-1.02 - wide, -0.2],
    [-0.98 - wide, -0.62],
    [-0.76 - wide * 0.7, -1 - high * 0.7],
    [-0.4, -1.2 - high],
    [0, -1.25 - high],
    [0.4, -1.2 - high],
    [0.76 + wide * 0.7, -1 - high * 0.7],
    [0.98 + wide, -0.62],
    [1.02 + wide, -0.2],
    [ends, low, low > 0.5 ? 0.4 : 0],
  ];
}

export function drawHairInFrontOfHead(
  form: FlatHeadForm,
  cut: FlatHaircut,
  { colour, skin }: FlatHairColours,
  isPlain = false,
): string {
  if (cut.isBald) return '';
  const [outer, inner] = [on(form, outerOf(cut)), on(form, parsePathPoints(cut.line))];
  // The outer edge runs left to right over the crown and the hairline runs back, so together they
  // close. Curls larger than 110 shape the outer edge alone and leave the hairline smooth; the
  // slice drops the second path's M so that it continues the first.
  const shape =
    cut.curl && cut.curl > 110
      ? `${curls(outer, cut.curl)}L${smooth(inner, { closed: false }).slice(1)}Z`
      : outlineHair([...outer, ...inner], cut.curl);
  const combed = (cut.combed ?? []).map(one => smooth(on(form, parsePathPoints(one)), { closed: false })).join('');
  const tone = cut.isShorn ? mix(colour, skin, 0.22) : colour;
  // This copy in the plain tone is moved right and up, then clipped to the unmoved shape, so the
  // darker fill shows along left and lower edges.
  const lit = `<g transform="translate(34 -20)">${fill(shape, tone)}</g>`;
  return (
    (isPlain || cut.isShorn ? fill(shape, tone) : fill(shape, deepenColour(tone, 0.2)) + clipToPath(shape, lit)) +
    (combed && strokedPath(combed, strandLineColour(colour), 9))
  );
}

export function behind(form: FlatHeadForm, cut: FlatHaircut, { colour }: FlatHairColours): string {
  // A bald cut with some width gets two dots on each side; with width 0 it gets nothing, unless it
  // has falls.
  if (cut.isBald && cut.wide) return tufts(form, colour);
  if (!cut.falls) return '';
  const [low, spread] = cut.falls;
  const edge = 1 + cut.wide;
  const shape: Point[] = [
    [-edge * 0.8, -0.6],
    [-edge - spread * 0.3, 0.3],
    [-edge - spread, low, 0.3],
    [edge + spread, low, 0.3],
    [edge + spread * 0.3, 0.3],
    [edge * 0.8, -0.6],
  ];
  // The points are listed anticlockwise; reversing them makes the curls bulge outwards.
  return fill(outlineHair(on(form, shape.toReversed()), cut.curl), deepenColour(colour, 0.22));
}

const tufts = (form: FlatHeadForm, colour: string) =>
  [-1, 1]
    .map(side => drawDot(...form.on(side * 1.06, -0.2), 62, colour) + drawDot(...form.on(side * 1.1, 0.16), 54, colour))
    .join('');

export function drawLongHairAndPlaits(form: FlatHeadForm, cut: FlatHaircut, { colour, trim }: FlatHairColours): string {
  const plait = (side: number) => {
    const [x, y] = form.on(side * 0.98, 0.4);
    // Only the sideways part of the wind is used, so the joints keep their vertical spacing of 74.
    // From the second joint on, the half width shrinks from 46 to 26.
    const joints = [0, 1, 2, 3, 4, 5, 6].map(i => {
      const [blown] = moveHairPointInWind(form, [0, i * 0.28], 0);
      return [x + side * Math.sin(i * 0.45) * 30 + blown * 240, y + i * 74, i ? 50 - i * 4 : 26] as const;
    });
    const edges = (way: 1 | -1) => joints.map(([jx, jy, r]) => `${jx + way * r} ${jy}`);
    const bulges = (spots: string[]) =>
      spots
        .slice(1)
        .map(spot => `A46 46 0 0 1 ${spot}`)
        .join('');
    // One edge goes down and the other comes back up, so the same arc flag bulges outwards on
    // both.
    const [right, left] = [edges(1), edges(-1).reverse()];
    const [ex, ey] = joints.at(-1)!;
    const wound = joints.map(([jx, jy, r], i) => `${jx + (i % 2 ? 1 : -1) * r * 0.8} ${jy}`).join('L');
    return (
      fill(
        `M${ex - 14} ${ey}L${ex - 36} ${ey + 96}Q${ex} ${ey + 124} ${ex + 36} ${ey + 96}L${ex + 14} ${ey}Z`,
        colour,
      ) +
      fill(`M${right[0]}${bulges(right)}L${left[0]}${bulges(left)}Z`, colour) +
      strokedPath(`M${wound}`, strandLineColour(colour), 10) +
      strokedPath(`M${ex - 20} ${ey}H${ex + 20}M${x - 20} ${y + 6}H${x + 20}`, trim, 24)
    );
  };
  const has = (knot: FlatHairKnotName) => cut.knots?.includes(knot);
  return (has('plait') ? plait(-1) : '') + (has('plaits') ? plait(-1) + plait(1) : '');
}

export function drawHairKnots(form: FlatHeadForm, cut: FlatHaircut, { colour, trim }: FlatHairColours): string {
  const ball = (x: number, y: number, r: number) => drawDot(...form.on(x, y), r, colour);
  const puff = (x: number, y: number, r: number) => {
    const [cx, cy] = form.on(x, y);
    // Twelve points describe the circle clockwise. At radius 140 it is about 880 long, which at
    // size 74 makes 12 curls.
    return fill(
      curled(
        Array.from(
          { length: 12 },
          (_, i): Point => [cx + r * Math.cos((i * Math.PI) / 6), cy + r * Math.sin((i * Math.PI) / 6)],
        ),
        74,
      ),
      colour,
    );
  };
  const tail = (side: number) =>
    fill(
      smooth(
        on(
          form,
          parsePathPoints(
            '0.4 -1.1, 0.9 -1.4, 1.3 -1.1, 1.42 -0.3, 1.4 0.5, 1.22 1.2 0.1, 1.12 0.4, 0.96 -0.3, 0.7 -0.7',
          ).map(([x, y, round]): Point => [side * x, y, round]),
        ),
      ),
      colour,
    ) + drawDot(...form.on(side * 0.7, -1.06), 28, trim);
  // The plait entries are empty because drawLongHairAndPlaits draws those; the record type still
  // demands an entry for each knot name.
  const drawn: Record<FlatHairKnotName, () => string> = {
    bun: () => ball(-0.34, -1.42, 112),
    topknot: () =>
      ball(0, -1.56, 80) + strokedPath(`M${form.on(-0.2, -1.3).join(' ')}L${form.on(0.2, -1.3).join(' ')}`, trim, 28),
    buns: () => ball(-0.74, -1.18, 96) + ball(0.74, -1.18, 96),
    puffs: () => puff(-1, -1, 140) + puff(1, -1, 140),
    tail: () => tail(-1),
    tails: () => tail(-1) + tail(1),
    plait: () => '',
    plaits: () => '',
    mohawk: () =>
      fill(
        smooth(
          on(
            form,
            parsePathPoints(
              '-0.4 -1 0, -0.62 -1.5 0, -0.3 -1.36 0, -0.26 -1.78 0, 0 -1.44 0, 0.16 -1.82 0, 0.3 -1.4 0, 0.62 -1.6 0, 0.4 -1 0',
            ),
          ),
        ),
        colour,
      ),
  };
  return (cut.knots ?? []).map(one => drawn[one]()).join('');
}
