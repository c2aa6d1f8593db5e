/*
 * Fits a drawn thing to a place on a person's body. Each function chooses a target size and a
 * point of the thing that should touch the body, and `put` moves that point to the origin, so the
 * caller has to place the result at the matching body point. Functions that return a grasp also
 * say where it belongs and that it lies behind the person.
 */
import type { Grasp } from '../../art/bodies/grasp';
import { reduceOutlineWidth } from '../../art/bodies/limbs';
import { findBirdHeadArea } from '../../art/creatures/kinds/birds';
import type { ThingName } from '../../art/things/drawings';
import { type DrawnThing, drawThing, measureThing } from '../../art/things/drawThing';
import { findGripOfThing } from '../../art/things/grips';
import { createGrasp } from '../../art/things/holding';
import { thingHeight } from '../../art/things/thingProperties';

const BAGS = new Set<ThingName>(['handbag', 'basket', 'camera', 'binoculars']);
export const isBag = (name: ThingName) => BAGS.has(name);

const PACKS = new Set<ThingName>(['backpack', 'sack']);
export const isBackpack = (name: ThingName) => PACKS.has(name);

const PENDANTS = new Set<ThingName>(['necklace', 'medal']);
export const isPendant = (name: ThingName) => PENDANTS.has(name);

/**
 * `across` and `down` are fractions of the measured box: [0.5, 1] is the middle of the bottom
 * edge. The transforms work from right to left, so the thing is shifted first, then scaled and
 * then turned about that point. A `side` of -1 mirrors it.
 */
function put(thing: DrawnThing, scale: number, [across, down]: readonly [number, number], turn = 0, side = 1) {
  const { x, y, width, height } = measureThing(thing);
  // Outlines get thinner as things are enlarged, within limits: a scale of 0.35 keeps the full
  // width, 1 gives 0.7, and anything from 1.75 up gives 0.4.
  return `<g transform="rotate(${turn}) scale(${scale * side} ${scale}) translate(${-x - width * across} ${-y - height * down})">${reduceOutlineWidth(drawThing(thing), Math.min(1, Math.max(0.4, 0.7 / scale)))}</g>`;
}

/**
 * A size in the prompt counts only between 0.7 and 1.6, so a giant or tiny thing still fits the
 * body.
 */
const grown = ({ size = 1 }: DrawnThing) => Math.min(1.6, Math.max(0.7, size));

export function onBack(thing: DrawnThing): string {
  const { width, height } = measureThing(thing);
  const long = Math.max(width, height);
  if (isBackpack(thing.name)) return put(thing, (400 * grown(thing)) / long, [0.62, 0.4], 20);
  const { row } = findGripOfThing(thing.name);
  // The longest of three lengths wins, so a thing of height 0.2 (0.2 * 900 = 180) still gets at
  // least 300 before its own size is applied.
  const scale = (Math.max(row[0], thingHeight(thing.name) * 900, 300) * grown(thing)) / long;
  // Things clearly wider than high are turned upright, or they would stick out on both sides.
  return put(thing, scale, [0.5, 0.5], width > height * 1.4 ? -90 : 0);
}

export function drawThingAtHip(thing: DrawnThing): string {
  const { width, height } = measureThing(thing);
  return put(thing, (210 * grown(thing)) / Math.max(width, height), [0.5, 0.04]);
}

export function carryOverShoulder(thing: DrawnThing): Grasp {
  const { width, height } = measureThing(thing);
  const scale = (400 * grown(thing)) / Math.max(width, height);
  return {
    drawing: put(thing, scale, [0.5, 0.08], 42),
    at: [58, 54],
    span: { left: -330, right: 60, top: -20 },
    isBehind: true,
  };
}

export function holdBehindBack(thing: DrawnThing): Grasp {
  const grasp = createGrasp(thing, true);
  // The turn wraps the finished grasp, so it keeps the scale from `createGrasp`; only its place
  // and layer are replaced.
  return { ...grasp, drawing: `<g transform="rotate(-38)">${grasp.drawing}</g>`, at: [-92, 268], isBehind: true };
}

export function drawThingOnShoulder(thing: DrawnThing): string {
  // Measured by name alone, so that the thing's size and gait don't change the box; `grown` brings
  // the size in afterwards.
  const { x, y, width, height } = measureThing({ name: thing.name });
  if (!findBirdHeadArea(thing.name)) {
    const scale = (190 * grown(thing)) / Math.max(width, height);
    // Up to 80 units wide, the thing is centred. Beyond that, its right edge stays 40 from the
    // origin: at 160 wide the anchor is 0.75, and the extra width goes to the left.
    return put(thing, scale, [0.5 + Math.max(0, 0.5 - 40 / (width * scale)), 1]);
  }
  const scale = (212 * grown(thing)) / Math.max(height, width * 0.9);
  // Birds are set down on the fixed point (14, 146) of their drawing, because the middle of the
  // box shifts with tail and wings. The fractions cancel the box out again in `put`.
  return put({ ...thing, gait: undefined }, scale, [(14 - x) / width, (146 - y) / height], 0, -1);
}

export function drawThingOnHead(thing: DrawnThing): string {
  const { width, height } = measureThing(thing);
  return put(thing, (thingHeight(thing.name) < 0.16 ? 96 : 210) / Math.max(width, height), [0.5, 1]);
}

export const drawPendant = (thing: DrawnThing) => put(thing, 118 / measureThing(thing).width, [0.5, 0]);

export function drawThingInTeeth(thing: DrawnThing): string {
  const { width, height } = measureThing(thing);
  // Two limits hold at once: 190 for the long side and 64 for the short one. A box of 400 by 100
  // gets 0.475 from the first, a square of 100 gets 0.64 from the second.
  const scale = Math.min(190 / Math.max(width, height), 64 / Math.min(width, height));
  // A candle is held near its foot and tilted; other things are held by the middle, and tall ones
  // are turned to lie almost level.
  return thing.name === 'candle'
    ? put(thing, scale, [0.5, 0.96], 58)
    : put(thing, scale, [0.5, 0.5], height > width ? 78 : 0);
}

export function drawThingInLap(thing: DrawnThing): string {
  const { width, height } = measureThing(thing);
  // Height weighs 1.2 times as much as width, so a square thing becomes 233 units high and not
  // 280.
  return put(thing, 280 / Math.max(width, height * 1.2), [0.5, 1], 0, -1);
}
