import { hasLeft } from '../../../art/bodies/stirring';
import { mix } from '../../../art/lib/colour';
import { type Canvas, light, type Mask } from '../../../art/lib/light';
import type { Palette } from '../../../art/places/scenes/heaven';
import { shade } from '../../../art/things/drawn';
import { closer } from '../looking/closer';
import { nearer } from '../looking/nearer';
import { settled } from '../looking/settled';
import type { Sketch } from '../reading/sketch';
import { inPortrait } from './portrait';
import { groundOf, inRows } from './rows';
import { throwShadow, touchGround } from './shadow';
import type { Placed, Scene } from './unit';

export function inSight(sketch: Sketch, scene: Scene): Placed[] {
  const placed = inRows(sketch, scene);
  if (!scene.isComposed) return placed;
  const ground = groundOf(scene);
  const near = nearer(placed, sketch, scene, ground);
  return closer(settled(near.placed, scene, ground, near.outlines), sketch, scene);
}

/** Draws everybody and everything in front of the place, or a portrait if nobody has a position. */
export function arrange(sketch: Sketch, scene: Scene, placed: readonly Placed[] | undefined): Mask {
  const masks = placed?.flatMap(one => drawn(one, scene)) ?? inPortrait(sketch, scene);
  const sum = new Float32Array(scene.canvas.width * scene.canvas.height);
  for (const mask of masks)
    mask.forEach((value, i) => {
      if (value > sum[i]!) sum[i] = value;
    });
  return sum;
}

function drawn({ unit, x, foot: given, scale, isFree, isAfloat, isFar, isShadeless }: Placed, scene: Scene): Mask[] {
  const { canvas, palette } = scene;
  const isSunk = isAfloat && !isFree && unit.isDeep;
  const foot = isSunk ? Math.max(given, Math.min(given + unit.high * scale * 0.36, canvas.depth * 0.95)) : given;
  const water = isSunk ? canvas.data.slice() : undefined;
  if (!isFree && !isAfloat && !isFar && !hasLeft(unit.face?.stir?.now))
    shade(canvas, x, foot - 0.004, unit.wide * scale * 0.56);
  const masks = unit.draw(x, foot, scale, scene);
  if (!isFree && !isAfloat && !isShadeless && unit.where === 'ground' && scene.isShadowed)
    throwShadow(canvas, masks, foot, { lit: scene.lit, isBacklit: scene.isBacklit ?? false });
  if (!isFree && !isAfloat && !isFar && unit.where !== 'sky') touchGround(canvas, masks, foot, unit.high * scale);
  if (isAfloat && !isFree) sink(canvas, masks, foot, unit.high * scale * (unit.isDeep ? 3.4 : 1), palette, water);
  return masks;
}

function sink(canvas: Canvas, masks: Mask[], foot: number, high: number, palette: Palette, water?: Canvas['data']) {
  const line = foot - high * 0.1;
  const tone = light(mix(palette.middle, '#12607E', 0.6));
  for (const mask of masks) {
    const wet = canvas
      .mask((x, y) => (y > line + Math.sin(x * 60) * 0.003 ? 1 : 0))
      .map((value, i) => value * mask[i]!);
    if (water)
      wet.forEach((value, i) => {
        for (let k = i * 3; value && k < i * 3 + 3; k++)
          canvas.data[k] = canvas.data[k]! + (water[k]! - canvas.data[k]!) * value * 0.9;
      });
    else canvas.paint(wet, tone, 0.8);
  }
  const all = canvas.united(masks);
  canvas.shine(
    canvas
      .mask((x, y) => Math.exp(-(((y - line - Math.sin(x * 60) * 0.003) / 0.005) ** 2)))
      .map((value, i) => value * all[i]!),
    light(palette.key),
    0.6,
  );
}
