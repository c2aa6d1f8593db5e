/*
 * Paints head-and-shoulder scenes of up to three people and returns the painted masks. Large or
 * sky things are painted first, then the people from last to first, then up to three remaining
 * things, so that later ones lie over earlier ones. Size and middle are computed once for the
 * group and also decide where the things in front go.
 */
import { drawPlacedPortrait } from '../../../art/covers/posters/figure';
import { printOntoCanvas } from '../../../art/lib/flatPrint';
import { dice, type PixelMask } from '../../../art/lib/light';
import { measureThing, paintThing } from '../../../art/things/drawThing';
import type { Sketch, SketchPerson, SketchThing } from '../reading/sketch';
import { createThingUnit } from './things';
import { isHighInSky, relativeThingHeight, type SceneContext } from './unit';

/**
 * Someone right of 0.55 looks left, so that people at the sides turn towards the middle.
 */
function seated(
  one: SketchPerson,
  [x, y, size]: readonly [number, number, number],
  { canvas }: SceneContext,
): PixelMask {
  const looksLeft = x > 0.55;
  const at = [x * 1000, y * 1000, size * 1000] as const;
  return printOntoCanvas(canvas, drawPlacedPortrait({ face: one, name: one.sitter, at, looksLeft }), { looksLeft });
}

/** Size of a single face in a wide picture, which must not cut off hair or hats. */
const WIDE_FACE = 0.86;

/**
 * Enlarging a thing does not push it into the background, but making it smaller can keep it in
 * front: height 2 with size 0.5 counts as 1.
 */
export const isThingDrawnBehindPerson = (one: SketchThing) =>
  relativeThingHeight(one) * Math.min(1, one.size ?? 1) >= 1.2 && one.name !== 'monster';

export function paintPortraitScene(
  { people: all, things, isDressed, isNear }: Sketch,
  scene: SceneContext,
): PixelMask[] {
  const people = all.slice(0, 3);
  const { canvas, lit, isClose, isTelling, seed } = scene;
  const h = canvas.depth;
  const isWide = h < 0.85;
  const masks: PixelMask[] = [];
  const behind = things.filter(one => isThingDrawnBehindPerson(one) || isHighInSky(one));
  for (const [i, one] of behind.entries()) {
    const unit = createThingUnit(one, scene, 0.6);
    // For things high in the sky this is the final height and is divided by the unit's own height
    // when drawing; for others it is already a scale.
    const size = isHighInSky(one) ? 0.2 : Math.min(0.5, (0.46 * h) / unit.high, 0.56 / unit.wide);
    masks.push(
      ...unit.draw(
        i % 2 ? 0.82 : 0.2,
        h * (isHighInSky(one) || unit.where === 'sky' ? 0.24 : 0.66),
        isHighInSky(one) ? size / unit.high : size,
        scene,
      ),
    );
  }
  const crowd = people.length;
  const isAlone = crowd === 1 && !things.length;
  // Needs at least one person, as the number of people selects the entry. Wide pictures shrink it
  // further: a close pair at height 0.6 gets 0.42 × 0.72, about 0.30.
  const size =
    (isTelling ? [0.46, 0.4, 0.33] : isClose || isNear || isAlone ? [0.58, 0.42, 0.34] : [0.44, 0.36, 0.3])[
      crowd - 1
    ]! *
    (isWide ? Math.min(1, h * (isClose ? 1.2 : crowd === 1 ? WIDE_FACE : 1.05)) : 1) *
    (isDressed ? 0.86 : 1);
  const isHigh = people.some(({ wear }) => wear?.includes('pointedHat'));
  const middle =
    (isTelling ? 0.5 : isClose || isNear || isAlone ? 0.47 : isWide ? 0.5 : 0.6) * h +
    (isWide ? (crowd === 1 && !isClose ? 0.04 * h : 0) : 0.02) +
    (isHigh && isClose ? 0.1 * h : 0) -
    (isDressed && !isHigh ? 0.05 * h : 0);
  const spots = [[0.5], [0.3, 0.71], [0.5, 0.17, 0.84]][crowd - 1] ?? [];
  // Counting down leaves the first person on top. The others sit slightly lower and are 6 percent
  // smaller.
  for (const i of [...people.keys()].reverse()) {
    const x = crowd > 1 ? spots[i]! : isTelling ? [0.36, 0.64][seed % 2]! : !isClose && isWide ? 0.42 : 0.5;
    masks.push(seated(people[i]!, [x, middle + (i === 2 ? 0.1 : i * 0.05), size * (i ? 0.94 : 1)], scene));
  }
  const random = dice(seed);
  for (const [i, one] of things
    .filter(one => !behind.includes(one))
    .slice(0, 3)
    .entries()) {
    const box = measureThing(one);
    const big = 0.3 * Math.min(1, h * 0.95) * (0.98 + random() * 0.04);
    // The floor of 240 keeps small things small: with a target of 0.3, a thing measuring 100 is
    // scaled by 300 / 240 = 1.25 and not by 3.
    const scale = (big * 1000) / Math.max(box.height, box.width * 0.9, 240);
    // With two people, a thing goes to the side of the person it belongs to, as long as fewer than
    // two things have been placed.
    const isShared = crowd === 2 && behind.length + i < 2;
    // Uses the same parity of the seed as the person's position, so the thing lands on the
    // opposite side: 0.36 goes with 0.76, and 0.64 with 0.24.
    const free = isTelling && crowd === 1 ? [0.76, 0.24][seed % 2]! : 0.7;
    const x = isShared ? [0.2, 0.8][one.of ?? 0]! : [free, 1 - free, 0.5][i]!;
    const y = Math.min(h - 0.14, middle + size * 1.25);
    masks.push(
      paintThing(
        canvas,
        one,
        { x: x * 1000 - (box.x + box.width / 2) * scale, y: y * 1000 - (box.y + box.height / 2) * scale, scale },
        lit,
      ),
    );
  }
  return masks;
}
