/*
 * Draws one arm as SVG text, from the shoulder to a cuff or a bare wrist. Widths taken from the
 * clothes and the body become profiles, `computeArmOutline` turns these into outlines and shadow
 * shapes, and small helpers wrap the shapes in paths. The result comes in two layers: the upper
 * one holds the whole arm, and the fore one repaints the forearm over it, so a bent forearm covers
 * the upper arm. Paint order therefore matters throughout, with fills before shadows and shadows
 * before folds, patterns and cuff.
 */
import { findClothesCut } from '../clothes/cuts';
import { drawFabricOnLimb } from '../clothes/fabric';
import { type ColouredPattern, drawPatternOnSleeve } from '../clothes/pattern';
import { drawLimbPlates, steelColour } from '../clothes/plateArmour';
import { clipToPath } from '../heads/visage/lines';
import { deepenColour, shade } from '../lib/colour';
import { computeArmOutline, type Profile } from './armForm';
import { handSize, wristWidth } from './hands';
import { findLimbBendSide } from './limbOutline';
import { createPointsRelativeToBone, darkLineColour, drawBandAroundLimb, fillPath, pointBetween } from './limbs';
import type { PersonMeasurements } from './personMeasurements';
import type { Point } from './pose';

/**
 * These are half-widths, measured from the bone to one edge: a wrist of 20 gives an arm 40 wide at
 * its end.
 */
type Thick = readonly [shoulder: number, elbow: number, wrist: number];

/**
 * The last row must equal the first row of `LOWER`, or the outline gets a step at the elbow.
 * `SLEEVE` and `FOREARM` are paired in the same way.
 */
const UPPER = ([u, m]: Thick): Profile => [
  [0, u * 0.52, u * 0.52],
  [0.22, u * 0.94, u * 0.84],
  [0.56, u * 0.8, u * 0.96],
  [1, m * 0.86, m * 0.84],
];
const LOWER = ([, m, l]: Thick): Profile => [
  [0, m * 0.86, m * 0.84],
  [0.26, m * 0.9, m * 1.08],
  [0.7, m * 0.3 + l * 0.62, m * 0.36 + l * 0.6],
  [1, l, l],
];
const SLEEVE = ([u, m]: Thick): Profile => [
  [0, u * 0.52, u * 0.52],
  [0.26, u * 0.96, u * 0.92],
  [0.62, u * 0.4 + m * 0.56, u * 0.5 + m * 0.5],
  [1, m * 1.02, m * 0.98],
];
const FOREARM = ([, m, l]: Thick): Profile => [
  [0, m * 1.02, m * 0.98],
  [0.24, m * 1, m * 1.06],
  [0.72, m * 0.36 + l * 0.66, m * 0.34 + l * 0.66],
  [1, l * 1.02, l * 1.02],
];
/**
 * Lets cloth sag on the side of the bone that faces down. The sag grows with how level the bone is
 * and is nothing up to a level of 0.3. A horizontal bone with `wide` 40 gains 0.7 * 40 * 0.5 = 14
 * at its middle. The sine brings the gain to zero at both ends, so neighbouring profiles still
 * meet.
 */
const fallen = (form: Profile, from: Point, to: Point, side: 1 | -1, wide: number): Profile => {
  const level = (to[0] - from[0]) / (Math.hypot(to[0] - from[0], to[1] - from[1]) || 1);
  const isOuter = level * side > 0;
  return form.map(([part, outer, inner]) => {
    const more = Math.max(0, Math.abs(level) - 0.3) * wide * Math.sin(part * Math.PI) * 0.5;
    return isOuter ? [part, outer + more, inner] : [part, outer, inner + more];
  });
};

interface Sleeve {
  from: Point;
  joint: Point;
  end: Point;
  slope: readonly [Point, Point];
  weave?: ColouredPattern;
  isTucked?: boolean;
}

/**
 * Index 1 is the arm that gets the lit shading, unless the person is seen from behind. The index
 * also sets the preferred side of the elbow.
 */
export function drawArmWithSleeve(
  frame: PersonMeasurements,
  i: 0 | 1,
  { from, joint, end, slope, weave, isTucked }: Sleeve,
) {
  const { face, girth, body, pose } = frame;
  const { colour, trim = '#D9C8F2', skin, dress } = face;
  const cut = findClothesCut(face);
  const isPlated = dress === 'armour' && Boolean(face.isLively) && !face.machine;
  const steel = steelColour(colour);
  const isBare = cut.arms === 'skin';
  const [above, middle, below] = cut.sleeve.map(one => one * body.arm) as [number, number, number];
  // The wrist can't become narrower than the body's own wrist allows; a sleeve needs slightly more
  // room than skin.
  const thick: Thick = [above, middle, Math.max(below, wristWidth(body) * (isBare ? 0.96 : 1.1))];
  const length = Math.hypot(end[0] - joint[0], end[1] - joint[1]) || 1;
  // Share of the forearm left free for the hand; wide sleeves end earlier. With girth and hand
  // size 1, length 150 and a wrist of 36, 0.14 + 12 / 150 = 0.22 is capped at 30 / 150 = 0.2.
  const free = Math.min(0.14 + (Math.max(0, thick[2] - 30 * girth) * 2) / length, (30 * handSize(body)) / length);
  const wrist = pointBetween(joint, end, 1 - free);
  const tone = isBare ? skin : cut.arms === 'trim' ? trim : colour;
  const { turned = 0 } = cut;
  // Dividing by `free` cancels the changing distance from wrist to end, so the cuff reaches
  // equally far past the wrist for a given forearm length.
  const cuff =
    cut.cuff === 'none' || isTucked
      ? ''
      : drawBandAroundLimb(
          pointBetween(joint, wrist, 0.99 - turned * 0.34),
          pointBetween(wrist, end, (0.88 * 0.14) / free),
          thick[2] * (2.06 + turned * 1.1),
          cut.cuff === 'dark' ? shade(colour, 0.14) : trim,
        );
  const side = findLimbBendSide(from, joint, end, i ? -1 : 1);
  const [upper, lower] = isBare
    ? [UPPER(thick), LOWER(thick)]
    : [fallen(SLEEVE(thick), from, joint, side, thick[1]), fallen(FOREARM(thick), joint, wrist, side, thick[1])];
  // With a cuff, the arm runs on a little past the wrist, so that the cuff, painted last, overlaps
  // its end.
  const form = computeArmOutline({
    from,
    joint,
    to: cuff ? pointBetween(wrist, end, 0.3) : wrist,
    side,
    upper,
    lower,
    isLit: i === 1 && !pose.isBack,
    isNear: i === 1,
    isBehind: pose.isBack,
    slope,
  });
  // Share of the upper arm covered by the short sleeve. At girth 1, an upper arm of 100 gives 0.5,
  // and one of 140 gives 0.357, raised to 0.36.
  const short = Math.min(0.8, Math.max(0.36, (50 * girth) / (Math.hypot(joint[0] - from[0], joint[1] - from[1]) || 1)));
  const isCloth = !isBare && !isPlated;
  // `crook` exists just for a bent arm whose inner edges cross. Then the forearm shadow is clipped
  // to the forearm, so it can't darken the upper arm behind it, and cloth gets folds.
  return {
    upper:
      fromShoulder(from, i, body.arm, form.outline, tone) +
      cast(form.cast) +
      formed(form.outline, tone) +
      clipToPath(form.outline, dark(form.shades[0])) +
      (dress === 'dress' ? shortOn(frame, i, { from, joint, slope }, short) : ''),
    fore:
      formed(form.fore, tone) +
      clipToPath(form.crook ? form.fore : form.outline, dark(form.shades[1])) +
      (isCloth && form.crook ? clipToPath(form.outline, foldsAt(form.crook, joint, wrist, thick[1], tone)) : '') +
      (isPlated ? drawLimbPlates(from, joint, wrist, thick, steel) : '') +
      (weave && isCloth && cut.arms !== 'trim' ? drawPatternOnSleeve(weave, from, joint, wrist, thick[0]) : '') +
      (face.fabric && isCloth ? drawFabricOnLimb(face.fabric, tone, from, joint, wrist, thick[0]) : '') +
      cuff,
  };
}

/**
 * Draws a straight sleeve half as long again as the upper arm and cuts it at the hem. Since `part`
 * is at most 0.8, the cut comes before the elbow and the lower profile stays hidden.
 */
function shortOn(
  { body, girth, face: { colour }, pose }: PersonMeasurements,
  i: 0 | 1,
  { from, joint, slope }: Pick<Sleeve, 'from' | 'joint' | 'slope'>,
  part: number,
) {
  const wide = 32 * Math.max(girth, body.arm);
  const form = computeArmOutline({
    from,
    joint,
    to: pointBetween(from, joint, 1.5),
    side: i ? -1 : 1,
    upper: SLEEVE([wide, wide * 1.1, wide]),
    lower: FOREARM([wide, wide, wide]),
    isLit: i === 1 && !pose.isBack,
    isNear: i === 1,
    slope,
  });
  const { at, long } = createPointsRelativeToBone(from, joint);
  const hem = long * part;
  const above = `M${at(hem, -wide * 1.2)}Q${at(hem + wide * 0.3, 0)} ${at(hem, wide * 1.2)}L${at(hem, 400)}L${at(-400, 400)}L${at(-400, -400)}L${at(hem, -400)}Z`;
  return clipToPath(above, formed(form.outline, colour) + clipToPath(form.outline, dark(form.shades[0])));
}

/**
 * Draws a sleeve that ends partway down the forearm. `beyond` is a plain path for the area past
 * its hem, without any colour, for the caller to use.
 */
export function drawBareForearm(
  { body }: PersonMeasurements,
  i: 0 | 1,
  { from, joint, end, slope }: Pick<Sleeve, 'from' | 'joint' | 'end' | 'slope'>,
  cloth: string,
) {
  const [above, below] = [42 * body.arm, 46 * body.arm];
  const side = findLimbBendSide(from, joint, end, i ? -1 : 1);
  const long = Math.hypot(end[0] - joint[0], end[1] - joint[1]) || 1;
  // Leaves about 56 units, scaled by hand size, past the hem: a forearm of 70 gives 0.2. The
  // limits keep the hem between a tenth and half of the way down.
  const part = Math.min(0.5, Math.max(0.1, 1 - (56 * handSize(body)) / long));
  const to = pointBetween(joint, end, part);
  const { at } = createPointsRelativeToBone(joint, end, to);
  const form = computeArmOutline({
    from,
    joint,
    to,
    side,
    upper: fallen(SLEEVE([above * 0.8, above, below]), from, joint, side, above),
    lower: fallen(FOREARM([above, above, below]), joint, to, side, below * 1.4),
    isLit: i === 1,
    slope,
  });
  return {
    drawing:
      cast(form.cast) +
      formed(form.outline, cloth) +
      clipToPath(form.outline, dark(form.shades[0])) +
      formed(form.fore, cloth) +
      clipToPath(form.crook ? form.fore : form.outline, dark(form.shades[1])),
    beyond: `M${at(0, -400)}L${at(0, -below)}Q${at(-12, 0)} ${at(0, below)}L${at(0, 400)}L${at(600, 400)}L${at(600, -400)}Z`,
  };
}

/**
 * Draws two tapering folds that start at the crook: one towards the elbow, the other further along
 * the forearm. Each starts slightly behind the crook, and the caller's clip trims what sticks out
 * of the arm.
 */
function foldsAt([x, y]: Point, joint: Point, wrist: Point, wide: number, tone: string) {
  const fold = ([tx, ty]: Point, part: number, thick: number) => {
    const [dx, dy] = [(tx - x) * part, (ty - y) * part];
    const long = Math.hypot(dx, dy) || 1;
    const [ox, oy] = [(-dy / long) * thick, (dx / long) * thick];
    const at = (on: number, out: number) =>
      `${(x + dx * on + ox * out).toFixed(1)} ${(y + dy * on + oy * out).toFixed(1)}`;
    return `M${at(-0.1, 1)}Q${at(0.5, 0.9)} ${at(1, 0)}Q${at(0.5, -0.3)} ${at(-0.1, -1)}Z`;
  };
  const far = Math.hypot(wrist[0] - joint[0], wrist[1] - joint[1]) || 1;
  const on = (way: number, out: number): Point => [
    joint[0] + ((wrist[0] - joint[0]) / far) * wide * way + (joint[0] - x) * out,
    joint[1] + ((wrist[1] - joint[1]) / far) * wide * way + (joint[1] - y) * out,
  ];
  return fillPath(fold(joint, 0.86, wide * 0.15) + fold(on(0.9, 0.3), 0.8, wide * 0.12), deepenColour(tone, 0.24), 0.9);
}

const cast = (d: string) => `<path d="${d}" fill="none" data-form="dark"/>`;
const formed = (d: string, tone: string) => `<path d="${d}" fill="${tone}" data-form="lit"/>`;
const dark = (d: string) => `<path d="${d}" fill="#0A0613" fill-opacity="0.22" data-form="dark"/>`;

/**
 * Strokes the arm's edge everywhere except in a circle near the shoulder, so no line separates arm
 * and body there. The even-odd rule turns the circle into a hole in the huge rectangle. With size
 * 1 and index 1, a shoulder at 100, 50 gives a hole of radius 30 around 88, 36. The arm's fill is
 * painted later and hides the inner half of the stroke.
 */
function fromShoulder([x, y]: Point, i: 0 | 1, size: number, outline: string, tone: string) {
  const [cx, cy, r] = [x + (i ? -12 : 12) * size, y - 14 * size, 30 * size];
  return clipToPath(
    `M-3000 -3000H3000V3000H-3000ZM${cx - r} ${cy}a${r} ${r} 0 1 0 ${r * 2} 0a${r} ${r} 0 1 0 ${-r * 2} 0Z`,
    `<path d="${outline}" fill="none" stroke="${darkLineColour(tone)}" stroke-width="6" stroke-linejoin="round" data-form="edge"/>`,
    'evenodd',
  );
}
