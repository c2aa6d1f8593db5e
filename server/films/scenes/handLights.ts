/*
 * Draws the glow of a sparkler, glowstick or lightsword at the palm of whoever holds one, and
 * nothing for whatever else they hold. Places are reckoned in grown people and turned into those
 * of the picture by acrossAt and downAt, while unit scales the sizes. A sparkler gets a halo,
 * flying sparks and a white core, and the others a row of glows.
 */
import { table } from '../../kit/table';
import { glow, scattered } from '../effects';
import type { Layer } from '../lens';
import { palmOf, type World } from './world';

/** What glows in somebody's hand besides flames: how long it is, in grown people, and its colour. */
const LIGHTS = table<Readonly<Record<string, readonly [long: number, hue: readonly [number, number, number]]>>>({
  sparkler: [0.3, [255, 196, 96]],
  glowstick: [0.16, [110, 255, 130]],
  lightsword: [0.52, [90, 170, 255]],
});

/** Sparks fly from a sparkler on all sides, and go out a little further. */
const SPARKS = 64;

export function handLight(
  layer: Layer,
  world: World,
  id: number,
  {
    unit,
    acrossAt,
    downAt,
  }: { unit: number; acrossAt: (x: number) => number; downAt: (y: number, z?: number) => number },
) {
  const body = world.bodies[id]!;
  const light = LIGHTS[body.look.holds ?? ''];
  if (!light) return;
  const [long, hue] = light;
  const hand = palmOf(world, id);
  const [x, y] = [acrossAt(hand.x + 0.12 * long * body.side), downAt(hand.y + long, body.z)];
  if (body.look.holds !== 'sparkler') {
    // Four glows that overlap make a rod; the last, at the full length, is its tip.
    for (const part of [0.25, 0.5, 0.75, 1])
      glow(layer, acrossAt(hand.x), downAt(hand.y + part * long, body.z), 0.34 * unit, hue, 0.2);
    return;
  }
  glow(layer, x, y, 0.62 * unit, hue, 0.34);
  for (let i = 0; i < SPARKS; i++) {
    const turn = 2 * Math.PI * scattered(i * 3.1 + id);
    // Nothing is kept between frames: the age follows from the time, and the remainder by 1 starts
    // a spark anew once it has gone out.
    const age = (scattered(i * 7.7) + world.time * (2.2 + scattered(i * 5.3))) % 1;
    const far = unit * 0.32 * (0.3 + 0.7 * scattered(i * 2.3)) * age;
    const size = unit * 0.017 * (1.2 - age);
    glow(
      layer,
      x + Math.cos(turn) * far,
      y + Math.sin(turn) * far + 0.05 * unit * age * age,
      size,
      [255, 240, 190],
      1 - age ** 3,
    );
  }
  glow(layer, x, y, 0.07 * unit, [255, 255, 244], 1);
}
