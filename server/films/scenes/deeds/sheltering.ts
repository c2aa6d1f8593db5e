import { between, eased, within } from '../../grips';
import type { Deed } from '../script';
import { face, goTo, type Play, posed, right } from '../world';
import { letGo } from './grasp';

/** Two come close together under one umbrella. */

/** So far apart they stand below it, and so wide it is then, by how tall the taller of them is. */
const [APART, WIDE] = [0.42, 1.12];

export const sheltering: Partial<Record<Deed, Play>> = {
  shelter(world, { by, to = [], what }, part) {
    const [one, other] = [...by, ...to.filter(id => !by.includes(id))];
    if (one === undefined || other === undefined || what === undefined) return;
    const [host, guest] = [right(world, one), right(world, other)];
    const tall = Math.min(1.1, Math.max(world.roles[one]!.high, world.roles[other]!.high));
    const side = guest.x >= host.x ? 1 : -1;
    goTo(world, other, host.x + side * APART * tall, within(part, 0, 0.36), true);
    face(world, one, other);
    posed(world, one, 'offer', part > 0.5 ? 'smile' : 'calm');
    // They look round at the other only once they are dry.
    if (part > 0.36) {
      guest.side = part > 0.58 ? (-side as 1) : (side as 1);
      posed(world, other, 'stand', part > 0.58 ? 'smile' : 'calm');
    }
    letGo(world, what);
    const size = (WIDE * tall) / world.roles[what]!.wide;
    const lean = 0.1 * tall * eased(within(part, 0.3, 0.5));
    Object.assign(right(world, what), {
      x: host.x + side * (0.22 * tall + lean * 0.3),
      y: 0.3 * tall,
      z: between(host.z, guest.z, 0.5) - 0.1,
      wide: size,
      high: size,
      side: 1,
      seen: 1,
      turn: 0,
    });
  },
};
