import { eased, within } from '../../grips';
import type { Deed } from '../script';
import { isPerson, onTheWay, type Play, posed, right } from '../world';
import { flown, hold } from './grasp';

/** Something comes flying that nobody is seen to throw, and whoever is after it gets it in the air. */

/** How far it flies, and how far they run for it, in grown people. */
const [FLIGHT, RUN] = [3, 1.3];
/** By then they have it, by parts of the deed. */
const CAUGHT = 0.62;

export const catching: Partial<Record<Deed, Play>> = {
  catch(world, { by, what }, part) {
    const [id] = by;
    if (id === undefined || what === undefined) return;
    const [role, body, thing] = [world.roles[id]!, right(world, id), right(world, what)];
    const tall = isPerson(role) ? 0.95 * role.high : 1.05 * role.high + 0.25;
    const side = 1;
    const start = body.x;
    const end = { x: start + (isPerson(role) ? 0.2 : RUN) * side, y: tall };
    const way = within(part, 0, CAUGHT);
    body.side = isPerson(role) ? -1 : side;
    if (!isPerson(role)) {
      const leap = Math.sin(within(part, 0.42, 0.82) * Math.PI);
      body.x = start + RUN * side * eased(way) + 0.5 * side * within(part, CAUGHT, 0.82);
      body.y += 0.42 * leap;
      if (part < 0.84) onTheWay(world, id, true);
      body.turn -= 20 * side * leap * (part < CAUGHT ? 1 : -0.4);
    } else posed(world, id, part < CAUGHT ? 'up' : 'hold', part < CAUGHT ? 'surprise' : 'laugh');
    if (part >= CAUGHT) return hold(world, id, what);
    Object.assign(thing, flown({ x: end.x - FLIGHT * side, y: 0.5 }, end, way, 0.3), {
      turn: 260 * way,
      z: 2,
      seen: 1,
    });
  },
};
