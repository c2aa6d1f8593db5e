import { between, eased, within } from '../../grips';
import { isBuilding } from '../buildings';
import type { Deed } from '../script';
import { face, isPerson, type Play, posed, right, topOf, type World } from '../world';
import { near } from './grasp';

/** How somebody is caught in something, and fights against it. */

/** Parts that people are caught with, and have something on after that. */
const ABOVE = /^(?:head|nose|face|neck|beak|snout|horns?|antlers?)$/;

const PASSAGE = /^(?:door|window|gateway|portal|cavemouth|chimneystack|housewall)$/;

/** As far as the shoulders, and back out again for another try: the head is on the other side by then. */
function squeezed(world: World, id: number, door: number, part: number) {
  const [body, { wide }, frame] = [right(world, id), world.roles[id]!, right(world, door)];
  const side = frame.x >= body.x ? 1 : -1;
  const [before, inside] = [frame.x - side * (0.5 * wide + 0.3), frame.x - side * 0.36 * wide];
  const there = eased(within(part, 0.04, 0.24));
  body.x = between(body.x, before, there);
  body.side = side;
  frame.open = within(part, 0.1, 0.22);
  if (part <= 0.24) return;
  // They push again and again, and don't get further than their shoulders.
  const push = Math.sin(2 * Math.PI * 3 * within(part, 0.4, 1));
  const depth = eased(within(part, 0.24, 0.4)) - 0.05 * (1 - push) * within(part, 0.4, 0.45);
  body.x = between(before, inside, depth);
  const strain = depth > 0.6 ? Math.sin(world.time * 17) : 0;
  // What doesn't fit bulges.
  Object.assign(body, { z: frame.z - 0.1, high: body.high * (1 + 0.05 * depth), wide: body.wide * (1 - 0.06 * depth) });
  body.x += 0.02 * strain;
  frame.turn += 2.4 * strain;
  if (depth > 0.6)
    world.effects.push({ kind: 'dust', x: frame.x, y: 0, size: 0.6, part: 0.2 + 0.6 * ((world.time * 1.7) % 1) });
}

/** These have walls around whoever is in them. */
const HOLLOW =
  /^(?:phonebox|car|taxi|van|wardrobe|fridge|carton|barrel|suitcase|mailbox|trashcan|cage|oven|chimneystack)$/;

/** With all that doesn't fit hanging out of it, whatever they do. */
function wedged(world: World, id: number, trap: number, part: number) {
  const [body, { high }, thing, other] = [right(world, id), world.roles[id]!, right(world, trap), world.roles[trap]!];
  const side = thing.x >= body.x ? 1 : -1;
  const there = eased(within(part, 0, 0.26));
  const strain = there > 0.95 ? Math.sin(world.time * 15) : 0;
  body.side = side;
  body.x = between(body.x, thing.x, there) + 0.02 * strain;
  // Whoever is higher than it looks out above.
  body.y += 0.3 * Math.min(high, other.high) * eased(within(part, 0.16, 0.26));
  body.wide *= 1 - 0.1 * there;
  Object.assign(thing, { z: body.z + 1, turn: 3 * strain, wide: thing.wide * (1 + 0.05 * Math.abs(strain)) });
}

export const stuck: Partial<Record<Deed, Play>> = {
  jam(world, { by: [id], to: [trap] = [], pose }, part) {
    if (id === undefined || trap === undefined) return;
    const [role, other] = [world.roles[id]!, world.roles[trap]!];
    if (PASSAGE.test(other.name)) {
      squeezed(world, id, trap, part);
      return;
    }
    if (!pose && (HOLLOW.test(other.name) || isBuilding(other.name)) && other.high > 0.25 * role.high) {
      wedged(world, id, trap, part);
      return;
    }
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
