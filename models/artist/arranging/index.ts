import { isPersonLeavingPicture } from '../../../art/bodies/personMovement';
import { type LightCanvas, type PixelMask, toLinearColour } from '../../../art/lib/light';
import { roomScenes as rooms } from '../../../art/places/scenes/rooms';
import type { ScenePalette } from '../../../art/places/scenes/sceneSky';
import { paintContactShadow } from '../../../art/things/drawThing';
import { findAnimalHeadArea } from '../../../art/things/dressing';
import { moveCameraToPeople } from '../looking/moveCameraToPeople';
import { removeCoveredBystanders } from '../looking/removeCoveredBystanders';
import { uncoverFigures } from '../looking/uncoverFigures';
import { zoomToMainFigures } from '../looking/zoomToMainFigures';
import type { Sketch } from '../reading/sketch';
import { paintPortraitScene } from './portrait';
import { arrangeInRows, groundHeightOfScene } from './rows';
import { paintCastShadow, paintContactShadows, paintDust, paintExplosion } from './shadow';
import { isOpenWater, type PlacedUnit, type SceneContext } from './unit';

export function arrangeVisibleUnits(sketch: Sketch, scene: SceneContext): PlacedUnit[] {
  const placed = arrangeInRows(sketch, scene).map(one => (isOpenWater(scene.place) ? wade(one) : one));
  if (!scene.isComposed) return placed;
  const ground = groundHeightOfScene(scene);
  const near = zoomToMainFigures(placed, sketch, scene, ground);
  const seen = moveCameraToPeople(uncoverFigures(near.placed, scene, ground, near.outlines), sketch, scene);
  const shown = sketch.crowd ? removeCoveredBystanders(seen, scene) : seen;
  return Object.hasOwn(rooms, scene.place) ? shown : moveBackThings(shown, scene);
}

const [PERSON_UNDER_WATER, ANIMAL_UNDER_WATER] = [0.42, 0.25];

/** People and animals without a boat stand in the water, and things float. */
function wade(one: PlacedUnit): PlacedUnit {
  const { unit, isFree, isAfloat } = one;
  const isPerson = unit.name === 'person';
  if (isFree || isAfloat || unit.hasOwnWater || !/^(?:ground|table)$/.test(unit.where)) return one;
  if (!isPerson && !findAnimalHeadArea(unit.name)) return { ...one, isAfloat: true };
  const hidden = unit.high * (isPerson ? PERSON_UNDER_WATER : ANIMAL_UNDER_WATER);
  const draw: typeof unit.draw = (x, foot, scale, on) => {
    const { data } = on.canvas;
    const water = data.slice();
    const masks = unit.draw(x, foot + hidden * scale, scale, on);
    const below = on.canvas.shape(`<path d="M-2000 ${foot * 1000}H3000V3000H-2000Z"/>`);
    for (let i = 0; i < data.length; i++)
      data[i] = data[i]! + (water[i]! - data[i]!) * below[Math.floor(i / 3)]! * CLOUDINESS;
    return masks.map(mask => mask.map((value, i) => value * (1 - below[i]!)));
  };
  return { ...one, isAfloat: true, unit: { ...unit, high: unit.high - hidden, isWading: true, draw } };
}
const CLOUDINESS = 0.92;

const [HORIZON, FARTHEST] = [0.55, 0.7];

/** Buildings and vehicles that are drawn smaller than they are beside the people stand farther away. */
function moveBackThings(placed: PlacedUnit[], { canvas: { depth } }: SceneContext): PlacedUnit[] {
  const [person] = placed.filter(one => one.isPerson && !one.isFree);
  const horizon = HORIZON * depth;
  const isMoved = ({ isFar, isShadeless, unit }: PlacedUnit) =>
    isFar && !isShadeless && unit.where === 'ground' && unit.name !== 'person' && !findAnimalHeadArea(unit.name);
  return placed.map(one => {
    if (!person || !isMoved(one)) return one;
    const foot = horizon + ((person.foot - horizon) * one.scale) / person.scale;
    const whole = one.unit.high * one.scale + 0.03 * depth;
    return { ...one, foot: Math.min(one.foot, Math.max(foot, whole, FARTHEST * depth)) };
  });
}

/** Without `placed`, a portrait is drawn. */
export function paintArrangement(
  sketch: Sketch,
  scene: SceneContext,
  placed: readonly PlacedUnit[] | undefined,
): PixelMask {
  // People and animals walk in front of things, not through them.
  const rank = ({ isGoing, isFree, isFar, unit }: PlacedUnit) =>
    isGoing && !isFree && !isFar && (unit.name === 'person' || findAnimalHeadArea(unit.name)) ? 1 : 0;
  const ordered = placed?.toSorted((one, other) => rank(one) - rank(other));
  const masks = ordered?.flatMap(one => drawn(one, scene)) ?? paintPortraitScene(sketch, scene);
  const sum = new Float32Array(scene.canvas.width * scene.canvas.height);
  for (const mask of masks)
    mask.forEach((value, i) => {
      if (value > sum[i]!) sum[i] = value;
    });
  return sum;
}

function drawn(placed: PlacedUnit, scene: SceneContext): PixelMask[] {
  const { unit, x, foot: given, scale, isFree, isAfloat, isFar, isShadeless, transform, dust, blast } = placed;
  const { canvas, palette } = scene;
  const { bed = { x, wide: unit.wide * scale } } = placed;
  const isSunk = isAfloat && !isFree && unit.isDeep;
  const foot = isSunk ? Math.max(given, Math.min(given + unit.high * scale * 0.36, canvas.depth * 0.95)) : given;
  const water = isAfloat && !isFree ? canvas.data.slice() : undefined;
  if (!isFree && !isAfloat && !isFar && !isPersonLeavingPicture(unit.face?.stir?.now))
    paintContactShadow(canvas, bed.x, foot - 0.004, bed.wide * 0.56);
  canvas.transform = transform;
  const masks = unit.draw(x, foot, scale, { ...scene, ...placed });
  canvas.transform = undefined;
  if (!isFree && !isAfloat && !isShadeless && unit.where === 'ground' && scene.isShadowed)
    paintCastShadow(canvas, masks, foot, { lit: scene.lit, isBacklit: scene.isBacklit ?? false });
  if (!isFree && !isAfloat && (isFar ? unit.where === 'ground' && !isShadeless : unit.where !== 'sky'))
    paintContactShadows(canvas, masks, foot, unit.high * scale);
  if (water) sink(canvas, masks, foot, unit.isWading ? 0 : unit.high * scale * (unit.isDeep ? 3.4 : 1), palette, water);
  if (dust) paintDust(canvas, { ...bed, foot }, dust);
  if (blast)
    paintExplosion(
      canvas,
      { x, y: foot - unit.high * scale * 0.5, size: Math.max(unit.high, unit.wide) * scale },
      blast,
    );
  return masks;
}

function sink(
  canvas: LightCanvas,
  masks: PixelMask[],
  foot: number,
  high: number,
  palette: ScenePalette,
  water: LightCanvas['data'],
) {
  const line = foot - high * 0.1;
  for (const mask of masks) {
    const wet = canvas
      .mask((x, y) => (y > line + Math.sin(x * 60) * 0.003 ? 1 : 0))
      .map((value, i) => value * mask[i]!);
    wet.forEach((value, i) => {
      for (let k = i * 3; value && k < i * 3 + 3; k++)
        canvas.data[k] = canvas.data[k]! + (water[k]! - canvas.data[k]!) * value * 0.9;
    });
  }
  const all = canvas.united(masks);
  canvas.shine(
    canvas
      .mask((x, y) => Math.exp(-(((y - line - Math.sin(x * 60) * 0.003) / 0.005) ** 2)))
      .map((value, i) => value * all[i]!),
    toLinearColour(palette.key),
    0.6,
  );
}
