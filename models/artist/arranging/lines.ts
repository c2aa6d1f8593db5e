/*
 * Places scene units by giving each a horizontal centre, a foot height and a scale, measured in
 * picture widths with y growing downwards. The main function first works out one common scale from
 * the width of the rows, the room above the ground and a series of caps. It then tries special
 * layouts from the most specific to the more general, and the first that fits returns. If none
 * does, the units are set from left to right in one or two rows. Overlap between neighbours is a
 * shared variable that the width helpers read, so widths change while it grows.
 */
import type { PlaceName } from '../../../art/places/scenes/places';
import { roomScenes as rooms } from '../../../art/places/scenes/rooms';
import { findAnimalHeadArea } from '../../../art/things/dressing';
import type { Sketch, SketchThing } from '../reading/sketch';
import { isOpenWater, isWaterPlace, type PlacedUnit, type SceneContext, type SceneUnit } from './unit';

/**
 * In these places units without people are capped at 0.34 of the picture height instead of 0.46,
 * so that the landscape stays dominant.
 */
const WIDE = new Set<PlaceName>([
  'desert',
  'wheatfield',
  'lavenderfield',
  'fishingvillage',
  'meadow',
  'sea',
  'beach',
  'coast',
  'lake',
  'shore',
  'mountains',
  'village',
  'snowfield',
  'savanna',
  'night',
  'forest',
  'hilltop',
]);

/** Horizontal position of people in places whose middle should stay visible, in picture widths. */
const ASIDE: Partial<Record<PlaceName, number>> = {
  overlook: 0.28,
  waterfall: 0.25,
  throneroom: 0.26,
  metropolis: 0.34,
};

/** For places with a visible far end: height of the ground there, and size of a person there, in picture heights. */
const ENDS: Partial<Record<PlaceName, readonly [foot: number, tall: number]>> = {
  corridor: [0.645, 0.23],
  tunnel: [0.665, 0.24],
  alley: [0.665, 0.21],
  street: [0.7, 0.22],
  lane: [0.74, 0.24],
  hall: [0.73, 0.26],
};

/** Places with houses, which show how large everything else is. */
export const ROOFED = new Set<PlaceName>([
  'city',
  'village',
  'burningvillage',
  'fishingvillage',
  'steamcity',
  'futurecity',
  'fallencity',
  'desertcity',
  'castle',
  'overlook',
  'metropolis',
  'harbour',
  'neonstreet',
  'lane',
  'street',
  'alley',
]);
/**
 * Units lower than this count as too small to be judged beside houses or inside rooms, and get a
 * lower size cap there.
 */
export const SMALL = 0.6;

/**
 * Places without a floor to stand on: units float freely here, and are neither overlapped nor
 * cropped at the feet.
 */
const DRIFTING = new Set<PlaceName>(['space', 'underwater', 'clouds']);

/**
 * How much higher the foot of the back rank lies than that of the front rank, as a share of the
 * common scale.
 */
const ROW_DISTANCE = 0.07;

interface Given {
  sketch: Sketch;
  scene: SceneContext;
  things: SketchThing[];
  /**
   * Must hold the same objects as the unit list, because people are recognised by identity and not
   * by name.
   */
  figures: SceneUnit[];
  /**
   * These are already placed elsewhere; here they only shift a single unit aside or prevent
   * cropping.
   */
  behind: SketchThing[];
  above: SketchThing[];
  ground: number;
  /**
   * Upper limit for the scale, so that things in front stay in proportion to what was placed
   * behind them.
   */
  largest: number;
  /**
   * When present, it rules out both the split into two rows and the overlapping of neighbours.
   */
  atStation?: SceneUnit;
}

/**
 * Neighbours are pushed together as long as the width would keep the tallest unit below this share
 * of the picture height.
 */
const MIN_TALLEST_HEIGHT = 0.5;
const MAX_COVERED = 0.34;
/**
 * Share of the two outer units' widths that may fall outside the picture when they flank a named
 * unit.
 */
const MAX_CUT_OFF_SHARE = 0.4;
const BOUGH = 0.66;
const MEETING = 0.16;

/**
 * Height of the table top above the foot of the table, in the unit's own measure, used to fix the
 * top at 0.74 of the picture height.
 */
const BOARD = 0.5;
/** What stands on something much higher, such as an owl on a tower, is shown near; the picture cuts off the foot. */
const MAX_SHARE_ON_TOP = 0.42;
const isLaid = ({ name, loose }: SceneUnit) => (name === 'table' || name === 'desk') && loose.length > 0;

/**
 * Takes the centre of the unit and converts it to the foot that placed units need. A unit 0.5 high
 * at scale 0.4 with its centre at 0.3 gets its foot at 0.3 + 0.1 = 0.4.
 */
const placeInAir = (unit: SceneUnit, x: number, y: number, scale: number): PlacedUnit => ({
  unit,
  x,
  foot: y + (unit.high * scale) / 2,
  scale,
  isFree: true,
});

/**
 * Centre x, centre y in picture heights, and share of the full size. The first spot is the
 * largest, the others look further away.
 */
const SPOTS = [
  [0.33, 0.44, 1],
  [0.76, 0.24, 0.62],
  [0.2, 0.16, 0.42],
  [0.68, 0.6, 0.5],
  [0.46, 0.1, 0.3],
] as const;
/**
 * Each unit is fitted to 0.56 of the width and 0.4 of the height, then reduced by its spot. The
 * list is reversed so that the largest comes last, after the smaller ones. A sixth unit gets the
 * same spot as the first.
 */
const inAir = (units: SceneUnit[], h: number): PlacedUnit[] =>
  units
    .map((unit, i) => {
      const [x, y, part] = SPOTS[i % SPOTS.length]!;
      const scale = Math.min(0.56 / unit.wide, (0.4 * h) / unit.high) * part;
      return placeInAir(unit, x, h * y, scale);
    })
    .toReversed();

/**
 * Centre x, rise of the foot above the front line in picture heights, and share of the common
 * size. Higher feet go with smaller shares, which gives depth.
 */
const RANKS = [
  [0.45, 0, 1],
  [0.75, -0.1, 0.72],
  [0.2, -0.125, 0.66],
  [0.56, -0.165, 0.52],
  [0.9, -0.18, 0.47],
  [0.06, -0.19, 0.44],
  [0.36, -0.205, 0.4],
  [0.7, -0.215, 0.36],
] as const;
const herd = (units: SceneUnit[], h: number, ground: number, largest: number): PlacedUnit[] => {
  const tallest = Math.max(...units.map(({ high }) => high));
  // The smallest of the fitting scales serves the whole herd, so that differences between adults
  // come from their rank and not from their own measures.
  const size = Math.min(...units.map(({ wide, high }) => Math.min(0.66 / wide, (0.46 * h) / high, largest)));
  return units
    .map((unit, i) => {
      const [x, up, part] = RANKS[i % RANKS.length]!;
      // Animals below 80 percent of the tallest count as young. They stand in front of the adults
      // at full common size, since the rank's reduction would make them look far away instead of
      // small.
      const isYoung = unit.high < tallest * 0.8;
      return {
        unit,
        x: isYoung ? [0.72, 0.24, 0.5][i % 3]! : x,
        foot: ground + h * (isYoung ? 0.06 : 0.03 + up),
        scale: size * (isYoung ? 1 : part),
      };
    })
    .toSorted((a, b) => a.foot - b.foot);
};

/**
 * Sets the tallest unit at the right edge and the others in a line to its left, by falling height.
 * Needs at least two units, because the first young one's width decides the size of the rest.
 */
const procession = (units: SceneUnit[], h: number, ground: number): PlacedUnit[] => {
  const [mother, ...young] = units.toSorted((a, b) => b.high - a.high) as [SceneUnit, ...SceneUnit[]];
  const size = Math.min((0.3 * h) / mother.high, 0.34 / mother.wide);
  const room = 0.94 - mother.wide * size;
  // With a mother 1 wide and 1 high and a picture height of 1, the size is 0.3 and the room 0.94 -
  // 0.3 = 0.64. Four young then get steps of 0.64 / 4.3, about 0.149, with the first centred near
  // 0.58.
  const step = room / (young.length + 0.3);
  // The first young one, the tallest, may be up to 1.36 steps wide, so neighbours can overlap a
  // little. The young never get a larger scale than the mother.
  const each = Math.min(size, (step * 1.36) / young[0]!.wide);
  return [
    { unit: mother, x: 0.97 - (mother.wide * size) / 2, foot: ground - 0.02 * h, scale: size, isFree: true },
    ...young.map((unit, i) => ({
      unit,
      x: room - (i + 0.42) * step,
      foot: ground + (i % 2 ? 0.022 : 0.004) * h,
      scale: each,
      isFree: true,
    })),
  ];
};

/**
 * Centre x, centre y in picture heights, and share of the size, spread so that the middle of the
 * picture stays free.
 */
const AROUND = [
  [0.2, 0.2, 1],
  [0.78, 0.13, 0.9],
  [0.47, 0.1, 0.7],
  [0.9, 0.3, 1.1],
  [0.1, 0.36, 0.8],
  [0.62, 0.2, 0.6],
  [0.33, 0.28, 0.6],
] as const;
/**
 * The longer side of each unit is brought to 0.17 of the picture width times the share of its
 * spot, whatever its own measures are. An eighth unit starts again at the first spot.
 */
export const arrangeAroundCentre = (units: SceneUnit[], h: number): PlacedUnit[] =>
  units.map((unit, i) => {
    const [x, y, part] = AROUND[i % AROUND.length]!;
    const scale = (0.17 / Math.max(unit.wide, unit.high)) * part;
    return placeInAir(unit, x, h * y, scale);
  });

/**
 * Puts the first unit large in the middle and up to four others around it. The first comes last in
 * the result, after those it may overlap, and is the one marked as a person. Further units are not
 * placed.
 */
function adrift([first, ...others]: SceneUnit[], h: number): PlacedUnit[] {
  const place = (unit: SceneUnit, x: number, y: number, wide: number, high: number): PlacedUnit => {
    const scale = Math.min(wide / unit.wide, (high * h) / unit.high);
    return { ...placeInAir(unit, x, h * y, scale), isPerson: unit === first };
  };
  const spots = [
    [0.7, 0.22, 0.5],
    [0.3, 0.78, 0.5],
    [0.74, 0.76, 0.36],
    [0.24, 0.2, 0.34],
  ] as const;
  return [
    ...others.slice(0, spots.length).map((unit, i) => place(unit, spots[i]![0], spots[i]![1], spots[i]![2], 0.26)),
    place(first!, 0.48, 0.5, 0.8, 0.5),
  ];
}

export function arrangeInOneOrTwoRows(
  units: SceneUnit[],
  { sketch, scene, things, figures, behind, above, ground, largest: max, atStation }: Given,
): PlacedUnit[] {
  const { canvas, place } = scene;
  const h = canvas.depth;
  const { people, pose } = sketch;
  const all: PlacedUnit[] = [];
  let largest = max;
  const middle = units.findIndex(({ name }) => name === sketch.between);
  // Moves the named unit to the middle of the caller's own array. The target index is worked out
  // before the inner splice shortens the list: with three units it is 1, with four also 1.
  if (middle >= 0) units.splice(Math.floor((units.length - 1) / 2), 0, ...units.splice(middle, 1));
  const isGroup = figures.filter(one => one.isUpright).length > 2;
  // Share of the narrower neighbour that is hidden. The helpers below read it at each call, so the
  // row widths shrink as the loop further down raises it.
  let covered = 0;
  const stands = (one?: SceneUnit) => one?.where === 'ground' || one?.where === 'table';
  // Distance to the next unit, negative where they overlap: pushers reach over the chair, and
  // people in a group stand shoulder to shoulder. With an overlap of 0.34 and widths of 0.4 and 1
  // the gap is 0.06 - 0.34 × 0.46, about -0.096.
  const gapAfter = (row: SceneUnit[], i: number) => {
    const [one, next] = [row[i], row[i + 1]];
    if ((next?.name === 'wheelchair' || (sketch.isPushed && next?.isTaken)) && one && figures.includes(one))
      return -0.13;
    if (isGroup && [one, next].every(one => one?.isUpright && figures.includes(one))) return -0.09;
    return covered && one && next && stands(one) && stands(next)
      ? 0.06 - covered * (0.06 + Math.min(one.wide, next.wide))
      : 0.06;
  };
  const widthOf = (row: SceneUnit[]) =>
    row.reduce((sum, unit, i) => sum + unit.wide + (i < row.length - 1 ? gapAfter(row, i) : 0), 0);
  const half = Math.floor(units.length / 2);
  const byHeight = units.toSorted((a, b) => b.high - a.high);
  // In a group of more than two upright people, low things on the ground get a front row of their
  // own, where the people cannot hide them.
  const low = isGroup ? units.filter(one => !figures.includes(one) && one.where === 'ground' && one.high < 0.62) : [];
  // The first row is the back one. Without low things, more than three units in a tall enough
  // picture are split by height: of five, the two tallest stand behind and three in front.
  // Anything that depends on the order from left to right prevents this split.
  const rows = low.length
    ? [units.filter(one => !low.includes(one)), low]
    : units.length > 3 &&
        !sketch.isInRow &&
        figures.length < 4 &&
        !sketch.between &&
        !things.some(({ side }) => side) &&
        h > 0.85 &&
        !atStation
      ? [byHeight.slice(0, half), byHeight.slice(half)]
      : [units];
  const tallest = Math.max(...units.map(unit => unit.high));
  // Height available above the ground, less when speech or lines of text need space at the top.
  // With a picture height of 1 and the ground at 0.87 it is 0.79, but only 0.57 with speech.
  const room = Math.min(
    h * 0.8,
    ground - h * (sketch.speech ? 0.3 : sketch.lines && !sketch.isTitledBelow ? 0.26 : 0.08),
  );
  // This replaces the given cap instead of lowering it, so it has to come before the other caps,
  // which all take the minimum.
  if (sketch.isRound && units.length)
    largest = (0.46 * Math.min(1, h)) / Math.max(...units.map(unit => Math.max(unit.high, unit.wide)));
  if (sketch.isPlace && people.length && units.length > 1) largest = Math.min(largest, (0.5 * h) / tallest);
  if (place === 'harbour' && !people.length && units.every(one => one.where === 'water'))
    largest = Math.min(largest, ...units.map(one => 0.56 / one.wide));
  if (ASIDE[place]) largest = Math.min(largest, (0.4 * h) / tallest);
  if (place === 'land' && units.length)
    largest = Math.min(largest, ((people.length ? 0.47 : scene.palette.land?.built ? 0.24 : 0.36) * h) / tallest);
  // Here the unit's width counts too, at 80 percent. Low things carrying nothing get half the cap:
  // in a meadow of height 1, a unit 0.4 high and 0.4 wide gets scale 0.17 / 0.4 = 0.425 at most.
  if ((sketch.isPlace || place === 'hilltop') && !people.length && units.length)
    largest = Math.min(
      largest,
      ((WIDE.has(place) ? 0.34 : 0.46) * (units.every(unit => unit.high < 0.5 && !unit.loose.length) ? 0.5 : 1) * h) /
        Math.max(...units.map(unit => Math.max(unit.high, unit.wide * 0.8))),
    );
  // The size of small things in the sky, or on tables in wide pictures, is judged against rooms,
  // that of other small things against houses.
  const isOutOfScale = ({ high, where }: SceneUnit) =>
    high < SMALL &&
    (where === 'sky' || (where === 'table' && h < 0.85) ? Object.hasOwn(rooms, place) : ROOFED.has(place));
  if (!people.length && units.every(isOutOfScale)) largest = Math.min(largest, (0.32 * h) / tallest);
  const isLong = () => (0.86 * tallest) / Math.max(...rows.map(widthOf)) < MIN_TALLEST_HEIGHT * h;
  // Raises the overlap in steps of 0.02 until the tallest unit can reach half the picture height
  // or the limit is met. Two standing units 0.9 wide and 1 high start with a width of 1.86; at
  // 0.16 the width is about 1.706, and 0.86 / 1.706 just exceeds 0.5.
  if (!sketch.sheet && !atStation && !DRIFTING.has(place))
    while (covered < (things.some(({ isTurned }) => isTurned) ? MEETING : MAX_COVERED) && isLong()) covered += 0.02;
  const [left, , right] = units;
  const isFlanked = sketch.between !== undefined && units.length === 3 && left!.wide > 0.5 && right!.wide > 0.5;
  // Left out of the width that sets the scale, so the middle unit becomes larger while the outer
  // ones are cut by the picture edges.
  const beyond = isFlanked ? MAX_CUT_OFF_SHARE * (left!.wide + right!.wide) : 0;
  const wide = Math.max(...rows.map(widthOf)) * (sketch.sheet && above.length ? 1.25 : 1) - beyond;
  const scale = Math.min(0.86 / wide, (units.length === 1 && !people.length ? room * 0.76 : room) / tallest, largest);
  const isCropped =
    Boolean(scene.isCropped) &&
    h > 0.5 &&
    !DRIFTING.has(place) &&
    !isOpenWater(place) &&
    !behind.some(one => findAnimalHeadArea(one.name) || one.isGiant) &&
    units.length > 0 &&
    units.length < 3 &&
    !ASIDE[place] &&
    place !== 'land' &&
    units.every(one => one.isUpright);
  const hasChild = people.length > 1 && people.some(({ build }) => build === 'child');
  const headroom = sketch.speech ? 0.34 : sketch.lines && !sketch.isTitledBelow ? 0.24 : 0.11;
  // Scale for a cropped view. Dividing by 0.66 makes the tallest unit about one and a half times
  // as high as the space below the headroom; a child in the company raises the share to 0.84, so
  // that the child's face stays in view.
  const near = Math.min(
    0.9 / wide,
    ((0.95 - headroom) * h) / (tallest * (sketch.isNear ? 0.46 : hasChild ? 0.84 : 0.66)),
  );
  // The crop applies only if the feet really leave the picture. At height 1 with headroom 0.11, a
  // unit 1 high and 1 wide gets 0.9 and ends at 1.01, so it is cut; at 1.1 wide it ends near 0.93
  // and keeps the normal scale.
  const isCut = isCropped && h * headroom + tallest * near > h * 0.99;
  const size = isCut ? near : scale;
  const [only] = units;
  if (sketch.isDistant && people.length && units.length === 1 && only) {
    const [foot, tall] = ENDS[place] ?? [0.72, 0.25];
    return [{ unit: only, x: 0.5, foot: foot * h, scale: (tall * h) / only.high, isPerson: true }];
  }
  const [sitter] = things;
  if (only && sketch.isNear && units.length === 1 && things.length === 1 && !people.length && !sketch.sheet) {
    // Factor by which the unit may exceed the picture height; zero means that this close view does
    // not apply. The foot is then set so that the top stays at 0.07 of the height and only the
    // lower part is lost.
    const beyond = sitter!.gait === 'face' ? 1.5 : /^(?:cat|dog|owl)$/.test(sitter!.name) && !sitter!.gait ? 1.34 : 0;
    const near = Math.min(1.2 / only.wide, (beyond * h) / only.high);
    if (beyond) return [{ unit: only, x: 0.5, foot: 0.07 * h + only.high * near, scale: near, isShadeless: true }];
  }
  if (units.length === 1 && only && !people.length && h > 0.85 && isLaid(only)) {
    // What rises above the table top is fitted into 0.56 of the height. The foot may end below the
    // picture, since the table top and its load matter more than the legs.
    const near = Math.min((only.loose.length > 1 ? 1 : 1.5) / only.wide, (0.56 * h) / (only.high - BOARD));
    return [{ unit: only, x: 0.5, foot: Math.max(ground, h * 0.74 + BOARD * near), scale: near }];
  }
  if (
    h < 0.85 &&
    units.length === 1 &&
    only?.above &&
    only.high > 0.8 &&
    !people.length &&
    only.above < MAX_SHARE_ON_TOP * only.high
  ) {
    // Sized by the part on top rather than by the whole, but with at least 0.3 of the total
    // height, so that a tiny thing on top does not blow everything up.
    const near = Math.min(0.8 / only.wide, (0.36 * h) / Math.max(only.above, 0.3 * only.high));
    return [{ unit: only, x: 0.5, foot: Math.max(ground, 0.1 * h + only.high * near), scale: near }];
  }
  if (
    ROOFED.has(place) &&
    units.length === 1 &&
    /^(?:sky|space)$/.test(only?.where ?? '') &&
    only &&
    !people.length &&
    !sketch.sheet
  ) {
    const scale = Math.min(0.66 / only.wide, ((h > 0.85 ? 0.3 : 0.46) * h) / only.high, largest);
    // The centre is at 0.24 of the height, or lower if a large unit would otherwise come too close
    // to the top edge.
    return [placeInAir(only, 0.5, Math.max(0.24 * h, (only.high * scale) / 2 + (h > 0.85 ? 0.04 : 0.1) * h), scale)];
  }
  if (
    ROOFED.has(place) &&
    units.length > 1 &&
    !people.length &&
    h > 0.85 &&
    !sketch.sheet &&
    things.some(({ isTurned }) => isTurned) &&
    units.every(one => one.where === 'sky')
  ) {
    const across = units.reduce((sum, one) => sum + one.wide, 0);
    const scale = Math.min(0.92 / across, (0.34 * h) / tallest);
    // Units touch without gaps, and the row as a whole is centred. The position moves on before
    // each placement, so half a width is subtracted to get the centre.
    let x = 0.5 - (across * scale) / 2;
    return units.map(one => {
      x += one.wide * scale;
      return placeInAir(one, x - (one.wide * scale) / 2, 0.25 * h, scale);
    });
  }
  if (
    units.length > 1 &&
    !people.length &&
    !things.some(({ isTurned }) => isTurned) &&
    units.every(one => one.where === 'sky' && one.name === only?.name)
  )
    return inAir(units, h);
  const heights = units.map(({ high }) => high);
  // One large animal with at least four others below 80 percent of its height. This has to be
  // tested before the herd, because such a group of one kind would match both.
  const isFamily =
    units.length > 4 &&
    !sketch.isInRow &&
    !people.length &&
    !sketch.sheet &&
    !isWaterPlace(place) &&
    !DRIFTING.has(place) &&
    units.every(one => findAnimalHeadArea(one.name) && one.where !== 'sky') &&
    heights.filter(high => high < Math.max(...heights) * 0.8).length === units.length - 1;
  if (isFamily) return procession(units, h, ground);
  const isHerd =
    units.length > 2 &&
    !sketch.isInRow &&
    !people.length &&
    !sketch.sheet &&
    h > 0.85 &&
    !DRIFTING.has(place) &&
    units.every(one => one.name === only?.name && one.where === 'ground' && findAnimalHeadArea(one.name));
  // Outside open land the herd gets the cap as it was passed in, without the reductions made
  // above.
  if (isHerd) return herd(units, h, ground, place === 'land' ? largest : max);
  const flyer = units.find(one => one.where === 'sky');
  const below = units.find(one => one.where === 'ground' && one.high < 1.2);
  if (units.length === 2 && flyer && below && !people.length && h > 0.85 && !sketch.sheet) {
    const scale = Math.min(0.72 / below.wide, (0.26 * h) / below.high);
    // A flyer much lower than the animal below it is held to 1.4 times that one's scale, so that
    // it stays visibly small. Otherwise the factor 9 leaves the decision to the picture's
    // measures.
    const up = Math.min(0.84 / flyer.wide, (0.44 * h) / flyer.high, scale * (flyer.high < below.high * 0.7 ? 1.4 : 9));
    return [{ unit: below, x: 0.5, foot: ground + 0.02 * h, scale }, placeInAir(flyer, 0.5, 0.36 * h, up)];
  }
  if (DRIFTING.has(place) && people.length && units.length > 1 && !sketch.sheet) return adrift(units, h);
  // Rank 0 stands in front, rank 1 behind. Outside groups, people come before their things; in
  // other cases the ranks alternate along the row, so that neighbours overlap at different depths.
  const rankOf = (unit: SceneUnit, at: number) =>
    !isGroup && figures.length > 0 && units.some(one => !figures.includes(one))
      ? Number(!figures.includes(unit))
      : at % 2;
  for (const [i, row] of rows.entries()) {
    // In a cropped view the foot follows from the headroom, which fixes the heads and lets the
    // feet fall below the edge. With two rows, the back one stands higher and the front one lower
    // than the ground line.
    const floor = isCut ? h * headroom + tallest * size : rows.length > 1 ? ground + (i ? 0.035 : -0.075) * h : ground;
    // A single unit moves to the left if exactly one thing stands behind it, since in the middle
    // it would cover that thing.
    const centre = ASIDE[place] ?? (behind.length === 1 && units.length === 1 && pose !== 'dive' ? 0.24 : 0.5);
    // Rows start no further left than 0.04, except when the outer units are meant to be cut off.
    let x = Math.max(isFlanked ? -1 : 0.04, centre - (widthOf(row) * size) / 2);
    for (const [at, unit] of row.entries()) {
      const middle = x + (unit.wide * size) / 2;
      x += (unit.wide + gapAfter(row, at)) * size;
      const isAfloat = unit.where === 'water' || (unit.where === 'under' && isWaterPlace(place));
      // Without people, things that belong on the ground or on a table rest on the sea floor
      // instead of floating.
      const isSunk = place === 'underwater' && (unit.where === 'ground' || unit.where === 'table') && !people.length;
      const isFree = (DRIFTING.has(place) && !isSunk) || (!isAfloat && ['sky', 'heaven', 'space'].includes(unit.where));
      const high =
        h *
        ((people.length ? 0.34 : sketch.sheet && above.length ? 0.6 : 0.46) +
          (rows.length > 1 ? (i ? 0.14 : -0.14) : 0));
      const isUp = unit.name === 'branch' && (unit.isTaken || unit.loose.length > 0);
      const quay = isUp
        ? h * BOUGH
        : place === 'harbour' && unit.where === 'water'
          ? h * (0.72 + (row.indexOf(unit) % 2) * 0.05)
          : floor;
      // A free unit hangs around its intended centre, but is lowered if its top would come closer
      // than 0.04 of the height to the upper edge, and never sinks below the floor.
      const foot = isFree
        ? Math.min(floor, Math.max(high + (unit.high * size) / 2, unit.high * size + 0.04 * h))
        : quay -
          ((isGroup && unit.isUpright) || (covered && stands(unit))
            ? rankOf(unit, at) * (place === 'windowsill' || sketch.isInRow ? 0 : ROW_DISTANCE) * size
            : 0);
      // A lone branch reaches in from the left: its left end lies at -0.05, just outside the
      // picture.
      const own = isUp && !unit.isTaken && row.length === 1 ? (unit.wide * size) / 2 - 0.05 : middle;
      all.push({ unit, x: own, foot, scale: size, isFree, isAfloat, isPerson: figures.includes(unit) });
    }
  }
  // Overlapping units are sorted by foot, so that those further back come first in the list and
  // nearer ones follow them.
  return isGroup || covered ? all.toSorted((a, b) => a.foot - b.foot) : all;
}
