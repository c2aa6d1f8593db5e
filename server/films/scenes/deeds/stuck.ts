import { eased, within } from '../../grips';
import type { Deed } from '../script';
import { face, isPerson, type Play, posed, right, topOf } from '../world';
import { near } from './grasp';

/** How somebody is caught in something, and fights against it. */

/** Parts that people are caught with, and have something on after that. */
const ABOVE = /^(?:head|nose|face|neck|beak|snout|horns?|antlers?)$/;

export const stuck: Partial<Record<Deed, Play>> = {
  jam(world, { by: [id], to: [trap] = [], pose }, part) {
    if (id === undefined || trap === undefined) return;
    const [role, other] = [world.roles[id]!, world.roles[trap]!];
    near(world, id, trap, within(part, 0, 0.25));
    const [body, thing] = [right(world, id), right(world, trap)];
    face(world, id, trap);
    const on = eased(within(part, 0.28, 0.42));
    if (on <= 0) return;
    const swing = Math.sin(world.time * 13);
    posed(world, id, 'up', 'fear', 1.2);
    body.turn += 5 * swing;
    // What is too large to be lifted stays where it is.
    if (!pose || other.high > role.high * 0.9) {
      body.x += 0.03 * swing;
      thing.turn += 2 * swing;
      return;
    }
    if (!ABOVE.test(pose)) {
      Object.assign(thing, { x: thing.x + (body.x + 0.08 * body.side - thing.x) * on, z: body.z + 1, turn: 6 * swing });
      return;
    }
    const isUpright = isPerson(role) || role.high > role.wide;
    const head = {
      x: body.x + body.side * (isUpright ? 0 : 0.36 * role.wide),
      y: (isUpright ? body.y + 0.8 * role.high : topOf(world, id) - 0.1 * role.high) - 0.3 * other.high,
    };
    Object.assign(thing, {
      x: thing.x + (head.x - thing.x) * on,
      y: thing.y + (head.y - thing.y) * on,
      z: body.z + 1,
      turn: 180 * on + 9 * swing,
      under: undefined,
    });
  },
};
