/*
 * Draws hair as layers around a head model: a mass behind the head, a cap over the skull, and
 * separate locks for long styles. A style's thicknesses become a cross-section larger than the
 * head, the model turns that into an outline, and the outline is roughened and joined to the
 * visible part of the hairline. The layers use the same volume function, so they meet at the same
 * edges. Nothing is kept between calls, and the caller decides the stacking of the returned
 * strings.
 */
import type { Joint } from '../../bodies/limbs';
import { deepenColour, mix } from '../../lib/colour';
import { smoothBrushPath } from '../../lib/path';
import { drawCurl } from './curls';
import type { HairstyleShape, HairTexture } from './hairstyles';
import {
  createEvenSteps,
  EYES as EYE_LEVEL_Y,
  HALF as HALF_HEAD_WIDTH,
  type HeadCrossSection,
  type HeadModel,
  type HeadSurfacePoint,
  path,
} from './headModel';
import { clipToPath, fill, shadowPath } from './lines';
import {
  drawCombedHair,
  drawHairEnds,
  drawHairLocks,
  drawHairLockWithSplitEnd,
  drawStrandsInLongHair,
  frayHairEdge,
  strandLineColour,
} from './strands';

/**
 * Wraps the head's own cross-section in a layer of hair. The result has the same form as `own`, so
 * the model can outline it or find points on it just as it does for skin.
 */
export const computeHairVolume = (
  { own }: HeadModel,
  { crown, sides, behind, flare, fall }: HairstyleShape,
): HeadCrossSection => {
  const temple = own(0);
  // Short hair narrows towards the nape: at height 0.5 its width and back are multiplied by 0.75.
  // Hair with a fall of 0.7 or more keeps its full width.
  const taper = fall < 0.7 ? 0.5 : 0;
  return y => {
    const here = own(y);
    // Below the eyes the hair hangs from the temples instead of following the jaw inwards, and it
    // widens only where the cheeks are wider than the temples.
    const { wide, front, back } = y < 0.05 ? here : { ...temple, wide: Math.max(temple.wide, here.wide) };
    const down = Math.max(0, y);
    const top = Math.min(1, Math.max(0, -y / 0.9));
    // Falls from 1 at height -0.35 to 0 at the crown, -1.25, so that the added thickness closes
    // over the top; height there comes from `up`.
    const near = Math.sqrt(Math.max(0, 1 - Math.max(0, (-0.35 - y) / 0.9) ** 2));
    const narrow = 1 - taper * down;
    return {
      wide: (wide + (sides + crown * 0.3 * top + flare * down) * near) * narrow,
      front: front + (0.02 + crown * 0.4 * top) * near,
      back: (back - (behind + crown * 0.3 * top + flare * down) * near) * narrow,
      up: crown * top ** 0.7,
      form: 'hair',
    };
  };
};

const TEXTURES = {
  waves: [120, 13],
  curls: [104, 34],
  coils: [38, 11],
  spikes: [104, 66],
  tufts: [128, 20],
} as const satisfies Partial<Record<HairTexture, HeadSurfacePoint>>;

/**
 * Pushes points to the left of the direction of travel. A list that runs up the left side of the
 * picture and down the right therefore gets its bumps on the outside. Smooth hair gets a plain
 * copy.
 */
export function addHairTexture(spots: readonly HeadSurfacePoint[], edge: HairTexture): HeadSurfacePoint[] {
  if (edge === 'smooth') return [...spots];
  const [long, high] = TEXTURES[edge];
  const even = evenly(spots, 5);
  const total = even.length * 5;
  // Stretches the wave so that a whole number fits: a length of 1000 with waves of 120 gives 8
  // waves of 125, without a broken one at the end.
  const wave = total / Math.max(1, Math.round(total / long));
  return even.map(([x, y], i) => {
    const [a, b] = [even[Math.max(0, i - 2)]!, even[Math.min(even.length - 1, i + 2)]!];
    const [dx, dy] = [b[0] - a[0], b[1] - a[1]];
    const far = Math.hypot(dx, dy) || 1;
    const way = i * 5 + wave * 0.3 * Math.sin((i * 5) / wave / 0.9);
    const part = (((way % wave) + wave) % wave) / wave;
    // Varies the height from wave to wave between 0.42 and 1.37, but by wave number, so a redraw
    // gives the same bumps.
    const odd = 0.42 + 0.95 * Math.abs(Math.sin(Math.floor(way / wave) * 2.4 + 0.6));
    // Waves swing to both sides and grow stronger further down; spikes and tufts rise over 72% of
    // their length and drop over the rest; other textures are half circles.
    const out =
      edge === 'waves'
        ? Math.sin(part * Math.PI * 2) * high * Math.min(1.3, Math.max(0.1, (y - EYE_LEVEL_Y + 150) / 260))
        : edge === 'spikes' || edge === 'tufts'
          ? (part < 0.72 ? part / 0.72 : (1 - part) / 0.28) ** 1.5 * high * odd
          : Math.sqrt(Math.max(0, 1 - (part * 2 - 1) ** 2)) * high * odd;
    return [x + (dy / far) * out, y - (dx / far) * out] as const;
  });
}

/**
 * Walks the line in equal steps and carries the remainder over corners. With step 5, a first
 * segment of 12 gives points at 5 and 10, and the next one starts 3 into the second segment. The
 * last spot is usually not included, and `spots` must not be empty.
 */
function evenly(spots: readonly HeadSurfacePoint[], step: number): HeadSurfacePoint[] {
  const out: HeadSurfacePoint[] = [spots[0]!];
  let left = step;
  for (let i = 1; i < spots.length; i++) {
    const [a, b] = [spots[i - 1]!, spots[i]!];
    const far = Math.hypot(b[0] - a[0], b[1] - a[1]);
    let at = left;
    for (; at <= far; at += step) out.push([a[0] + ((b[0] - a[0]) * at) / far, a[1] + ((b[1] - a[1]) * at) / far]);
    left = at - far;
  }
  return out;
}

/**
 * Cuts the hairline to the angles that face the viewer; at turn 30 these are -118 to 58. The line
 * must span -180 to 180, because copies shifted by a full circle are joined to it for windows that
 * cross the back of the head.
 */
export function computeVisibleHairline(line: readonly HeadSurfacePoint[], turn: number): HeadSurfacePoint[] {
  const [from, to] = [-88 - turn, 88 - turn];
  const whole = smoothBrushPath(
    line.map(([a, y]) => [a, y, 0]),
    7,
  ).map(([a, y]): HeadSurfacePoint => [a, y]);
  const around = [
    ...whole.map(([a, y]): HeadSurfacePoint => [a - 360, y]),
    ...whole,
    ...whole.map(([a, y]): HeadSurfacePoint => [a + 360, y]),
  ];
  // Interpolates the height exactly at the window's edge, so the ends glide as the head turns
  // instead of jumping from point to point.
  const cut = (edge: number) => {
    const i = around.findIndex(([a], k) => k > 0 && a >= edge && around[k - 1]![0] < edge);
    const [a, b] = [around[i - 1]!, around[i]!];
    return [edge, a[1] + ((b[1] - a[1]) * (edge - a[0])) / (b[0] - a[0])] as const;
  };
  const first = around.findIndex(([a]) => a >= from);
  const last = around.findLastIndex(([a]) => a <= to);
  return [cut(from), ...around.slice(first, last + 1), cut(to)];
}

export interface HairColours {
  colour: string;
  skin: string;
}

/**
 * Returns how far to lower the hairline at an angle, in drawing units; a negative result raises
 * it. Stubble and coils keep the plain line.
 */
function fringed(
  seam: readonly HeadSurfacePoint[],
  { ragged, knots, isStubble, edge, fall }: HairstyleShape,
): (angle: number) => number {
  if (isStubble || edge === 'coils') return () => 0;
  const long = HALF_HEAD_WIDTH * (ragged ? ragged * 1.5 : knots ? 0.012 : 0.04);
  const inner = seam.filter(([angle]) => Math.abs(angle) < 58);
  // The highest point of the hairline near the face counts as the parting, and locks of 21 degrees
  // are counted outwards from it on both sides.
  const parting = inner.reduce((best, one) => (one[1] < best[1] ? one : best), inner[0] ?? [0, 0])[0];
  return angle => {
    // Beside the face, short hair stays even, while longer hair ends in scallops 13 degrees wide.
    if (Math.abs(angle) > 62)
      return fall < 0.7 ? 0 : HALF_HEAD_WIDTH * 0.07 * (1 - Math.abs(((Math.abs(angle) / 13) % 1) * 2 - 1) ** 1.5) - 6;
    if (Math.abs(angle) > 60) return 0;
    const away = Math.abs(angle - parting) / 21;
    const lock = Math.floor(away);
    return long * ((away - lock) ** 1.5 * (lock % 2 ? 0.7 : 1.1) - 0.2);
  };
}

/**
 * Builds the closed shape of the cap: up the left of the hair's outline, over the crown, down the
 * right, and back along the hairline. It also returns the volume and the seam, so strands can
 * follow the same surface.
 */
function capOf(head: HeadModel, style: HairstyleShape, turn: number) {
  const round = computeHairVolume(head, style);
  // The hairline lies between skin and hair surface, at 35% of the thickness near the forehead and
  // 90% lower down. Heights are capped at 1.3 because the head ends just below that.
  const inner: HeadCrossSection = y => {
    const [a, b] = [head.own(Math.min(1.3, y)), round(y)];
    const part = y > 0.1 ? 0.9 : 0.35;
    return {
      wide: a.wide + (b.wide - a.wide) * part,
      front: a.front + (b.front - a.front) * part,
      back: a.back + (b.back - a.back) * part,
      up: (b.up ?? 0) * 0.2,
    };
  };
  const seam = computeVisibleHairline(style.line, turn);
  const lock = fringed(seam, style);
  const edge = seam.map(([angle, y]): HeadSurfacePoint => {
    // The tiny lift is not zero on purpose: any lift makes the model leave out the ridge of the
    // nose, which would otherwise bend the hairline.
    const [x, down] = head.around(inner, angle, y, 0.001);
    return [x, down + lock(angle)];
  });
  const lowest = Math.max(...seam.map(([, y]) => y), 0.3);
  const outline = head.outline(round, Math.max(lowest, 0.4));
  const [left, right] = [edge[0]![1], edge.at(-1)![1]];
  const over = [
    ...outline.filter(({ row }) => row < right).map(({ right: x, row }): HeadSurfacePoint => [x, row]),
  ].reverse();
  const under = outline.filter(({ row }) => row < left).map(({ left: x, row }): HeadSurfacePoint => [x, row]);
  const outer = addHairTexture([...over, ...under].reverse(), style.edge);
  return { round, seam, all: `${path([...outer, ...edge.toReversed()])}Z` };
}

export function front(head: HeadModel, style: HairstyleShape, { colour, skin }: HairColours, turn: number): string {
  if (style.isBald) return '';
  const { round, seam, all } = capOf(head, style, turn);
  const dark = strandLineColour(colour);
  if (style.isStubble) return fill(all, mix(colour, skin, 0.25));
  const endOf = (angle: number) =>
    seam.reduce((best, one) => (Math.abs(one[0] - angle) < Math.abs(best[0] - angle) ? one : best))[1];
  const bulk = drawCombedHair(head, round, { dark, turn, style }, endOf);
  // The shade starts 58 degrees left of the viewer's centre at any turn and bends further left
  // near the crown. It extends far past the head, as the clip trims it.
  const turned = createEvenSteps(-1.2, Math.max(0.5, endOf(-88 - turn)), 14).map(y =>
    head.around(round, -58 - turn - 16 * Math.max(0, -0.5 - y), y, -0.02),
  );
  const shade = `${path([...turned, [-200, turned.at(-1)![1]], [-200, turned[0]![1]]])}Z`;
  return (
    fill(all, colour) +
    clipToPath(all, shadowPath(shade, deepenColour(colour, 0.2), colour) + bulk) +
    drawHairEnds(head, round, { colour, dark, turn, style }, endOf) +
    drawHairLocks(head, round, style.strands ?? [], { colour, dark, turn, isCurly: style.edge === 'curls' })
  );
}

export function back(head: HeadModel, style: HairstyleShape, { colour }: HairColours, turn: number): string {
  const whole = head.outline(computeHairVolume(head, style), style.fall);
  // A bald head keeps only the rows below 370, which leaves a rim of hair at the sides and back.
  const outline = style.isBald ? whole.filter(({ row }) => row > 370) : whole;
  const dark = deepenColour(colour, 0.26);
  const right = outline.map(({ right: x, row }): HeadSurfacePoint => [x, row]);
  const left = outline.map(({ left: x, row }): HeadSurfacePoint => [x, row]).reverse();
  const flying = drawHairLocks(head, computeHairVolume(head, style), style.flying ?? [], {
    colour: deepenColour(colour, 0.12),
    dark,
    turn,
    isCurly: style.edge === 'curls',
  });
  if (style.fall < 0.7 || style.edge === 'coils')
    return shadowPath(`${path(addHairTexture([...right, ...left].reverse(), style.edge))}Z`, dark, colour) + flying;
  // The frayed ends go between the two lowest corners, so the right side must run downwards and
  // the left side upwards before the whole list is reversed.
  const all = `${path(addHairTexture([...right, ...frayHairEdge(right.at(-1)!, left[0]!), ...left].reverse(), style.edge))}Z`;
  return (
    flying + shadowPath(all, dark, colour) + clipToPath(all, drawStrandsInLongHair(outline, strandLineColour(dark)))
  );
}

/**
 * Draws the two long locks at the sides, left as `near` and right as `far`, for styles with a fall
 * of at least 1.5. They are separate strings so that the caller can layer them differently.
 */
export function drawHairLocksOnHead(
  head: HeadModel,
  style: HairstyleShape,
  { colour }: HairColours,
): { near: string; far: string } {
  if (style.fall < 1.5) return { near: '', far: '' };
  const round = computeHairVolume(head, style);
  const rows = head.outline(round, 1.8);
  const edge = (row: number) =>
    rows.reduce((best, one) => (Math.abs(one.row - row) < Math.abs(best.row - row) ? one : best));
  const at = (y: number) => EYE_LEVEL_Y + HALF_HEAD_WIDTH * y;
  const foot = at(style.fall * 1.8);
  const wave = style.edge === 'smooth' ? 5 : style.edge === 'waves' ? 24 : 28;
  const dark = strandLineColour(colour);
  const turned = (side: 1 | -1) => head.around(round, side * 62, 0.2)[0];
  const way = (side: 1 | -1, long: number): Joint[] => {
    const end = at(1.1) + (foot - at(1.1)) * long;
    const high = !style.strands ? at(-0.14) : side > 0 ? at(0.2) : at(-0.72);
    const inner = turned(side);
    return createEvenSteps(0, 1, 11).map((down): Joint => {
      // The left lock starts at the inner position and swings out to the hair's edge within the
      // first 30% of its length.
      const root = side < 0 ? Math.max(0, 1 - down * 3.4) ** 1.5 : 0;
      const y = high + (end - high) * down;
      const { left, right } = edge(Math.min(y, at(1.2)));
      const outer = side < 0 ? left : right;
      const wide = side < 0 ? Math.max(40, Math.min(96, (inner - outer) / 2 + 8)) : 44;
      // Widens from 8% at the root to full width at about 0.31, then tapers from 0.35 to 14% at
      // the tip.
      const half = wide * Math.min(1, 0.08 + down * 3) * (1 - Math.max(0, (down - 0.35) / 0.65) ** 1.7 * 0.86);
      const sway = wave * Math.sin(down * 9) * Math.min(1, Math.max(0, down * 3 - 0.6));
      const x = outer - side * (half - 2) - side * Math.max(0, down - 0.4) * 50 + sway;
      return [x + (inner - x) * root, y, half];
    });
  };
  if (style.edge === 'curls') {
    // Curls are drawn from the tip upwards, so higher ones overlap lower ones, and they alternate
    // 16 units to either side. The first two joints and the thin ones are skipped.
    const chain = (joints: Joint[], tone: string) =>
      joints
        .filter(([, , r], i) => i > 1 && r > 26)
        .toReversed()
        .map(([x, y, r], i) => drawCurl([x + (i % 2 ? 16 : -16), y], Math.min(54, r * 0.8), i, { colour: tone, dark }))
        .join('');
    return { near: chain(way(-1, 0.8), colour), far: chain(way(1, 0.7), deepenColour(colour, 0.1)) };
  }
  return {
    near: drawHairLockWithSplitEnd(way(-1, 1), colour, dark),
    far: drawHairLockWithSplitEnd(way(1, 0.86), deepenColour(colour, 0.1), dark),
  };
}
