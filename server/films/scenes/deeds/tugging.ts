import { eased, within } from '../../grips';
import type { Deed } from '../script';
import { face, goTo, type Play, posed, right } from '../world';

/** Two who both want the same thing pull at it, until one of them has it or it gives way. */

/** From its middle to whoever has hold of it, how high that is, and how far it gets to either side. */
const [APART, HIGH, PULL] = [0.36, 0.52, 0.09];

export const tugging: Partial<Record<Deed, Play>> = {
  tug(world, { by, to = [], what }, part) {
    const [one, other] = [...by, ...to];
    if (one === undefined || other === undefined || what === undefined) return;
    const middle = (right(world, one).x + right(world, other).x) / 2;
    const sway = PULL * Math.sin(world.time * 4.2);
    const isThere = part > 0.14;
    for (const id of [one, other]) {
      const side = right(world, id).x < middle ? 1 : -1;
      goTo(world, id, middle - side * APART, within(part, 0, 0.14), true);
      face(world, id, id === one ? other : one);
      if (!isThere) continue;
      right(world, id).x += sway;
      right(world, id).turn -= side * (7 + 60 * sway * side);
      posed(world, id, 'hug', 'anger');
    }
    const { high } = world.roles[what]!;
    const up = eased(within(part, 0.02, 0.14));
    Object.assign(right(world, what), { x: middle + (isThere ? sway : 0), y: up * HIGH - (high / 2) * up, z: 2 });
  },
};
