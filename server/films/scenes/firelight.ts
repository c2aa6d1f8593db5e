import { table } from '../../kit/table';
import { isAlive } from '../doers';
import type { Layer } from '../lens';
import type { Script } from './script';
import { handOf, type World } from './world';

/** By night a flame that is there lights what is near it, and draws the eye; all else is dark. */

interface Flame {
  x: number;
  y: number;
  /** As far as it lights, in grown people, and how bright it is. */
  reach: number;
  part: number;
}

const REACH = table<Readonly<Record<string, number>>>({
  candle: 0.85,
  lantern: 1.5,
  paperlantern: 1.5,
  torch: 1.6,
  jackolantern: 1.2,
  campfire: 2.2,
  fireplace: 2.4,
});
/** Where the flame is, by parts of its height. */
const UP = table<Readonly<Record<string, number>>>({ candle: 1, torch: 0.9 });
/** On a cake there are as many as make a room bright. */
const FEAST = /^(?:cake|menorah|chandelier|christmastree)$/;

export const isByFire = (roles: Script['roles']) =>
  roles.some(({ name, isHidden }) => REACH[name] !== undefined && !isHidden) &&
  !roles.some(({ name }) => FEAST.test(name));

export function flamesIn(script: Script, world: World): Flame[] {
  if (!/\b(?:night|midnight|dark|darkness)\b/.test(script.setting) || !isByFire(script.roles)) return [];
  return world.bodies.flatMap(({ x, y, look, seen, held, flames }, id): Flame[] => {
    const { name, high, scale = 1 } = script.roles[id]!;
    const reach = REACH[name];
    if (reach === undefined || seen < 0.5) return [];
    // Those of a hearth are no part of its drawing.
    const part = look.less?.includes('flame') && !flames ? 0.08 : 1;
    const at = held === undefined ? { x, y: y + (UP[name] ?? 0.5) * high } : handOf(world, held, true);
    return [{ ...at, reach: reach * Math.max(0.8, scale), part }];
  });
}

/** What is left without it: somebody who is there has to be found. */
const [LEFT, LEAST, OUTSIDE] = [0.34, 0.2, 0.66];
const [COLD, WARM] = [
  [0.86, 0.94, 1.2],
  [1.1, 1, 0.84],
] as const;

export function firelit(
  { data, width, height }: Layer,
  script: Script,
  flames: readonly (Flame & { across: number; down: number; wide: number })[],
  time: number,
) {
  const isSomebody = script.roles.some(({ name }) => isAlive(name));
  const left = !script.isIndoors ? OUTSIDE : isSomebody ? LEFT : LEAST;
  const lights = flames.map(({ across, down, wide, part }, i) => ({
    across,
    down,
    part,
    // No flame is quite still.
    size: (wide * (1 + 0.03 * Math.sin(time * 9 + i) + 0.02 * Math.sin(time * 23 + 2 * i))) ** 2,
  }));
  for (let row = 0, at = 0; row < height; row++)
    for (let column = 0; column < width; column++) {
      let dark = 1;
      for (const { across, down, part, size } of lights)
        dark *= 1 - part / (1 + (((column - across) ** 2 + (row - down) ** 2) / size) ** 1.3);
      for (let c = 0; c < 3; c++, at++)
        data[at] = Math.min(255, data[at]! * (left * COLD[c]! * dark + WARM[c]! * (1 - dark)));
    }
}
