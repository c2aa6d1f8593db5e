import { between, eased, within } from '../../grips';
import type { Deed } from '../script';
import { handOf, onTheWay, type Play, posed, right } from '../world';
import { letGo } from './grasp';

/** A bird of prey comes down in a bow, and goes up again with what it has caught. */

export const swooping: Partial<Record<Deed, Play>> = {
  swoop(world, { by, what, way }, part) {
    const [id] = by;
    if (id === undefined || what === undefined) return;
    const [bird, prey] = [right(world, id), right(world, what)];
    const [{ high }, caught] = [world.roles[id]!, world.roles[what]!];
    const box = caught.inside;
    const holder = prey.held ?? (box === undefined ? undefined : right(world, box).held);
    const base = box === undefined ? prey : right(world, box);
    // Out of a hand, or off whatever it lies on.
    const goal =
      holder === undefined || holder === id ? { x: base.x, y: base.y + 0.5 * caught.high } : handOf(world, holder);
    const isCaught = part > 0.5;
    const [down, up] = [eased(within(part, 0.08, 0.5)), within(part, 0.5, 1)];
    const side = 1;
    Object.assign(bird, {
      x: isCaught ? goal.x + 1.3 * side * up : between(goal.x - 1.5 * side, goal.x, down),
      y: isCaught ? goal.y + 0.8 * up ** 1.2 : between(goal.y + 0.75, goal.y, down ** 1.4),
      side,
      z: 2,
      under: undefined,
    });
    onTheWay(world, id, true);
    bird.turn += isCaught ? -14 * side * Math.sin(up * Math.PI) : 26 * side * Math.sin(down * Math.PI);
    if (way === 'water') {
      const hit = within(part, 0.46, 0.8);
      if (hit > 0 && hit < 1) world.effects.push({ kind: 'foam', x: goal.x, y: 0, size: 0.8, part: hit });
    }
    if (!isCaught) return;
    if (holder !== undefined && part < 0.9)
      posed(world, holder, right(world, holder).isSeated ? 'sit' : 'recoil', 'surprise');
    letGo(world, what);
    prey.seen = 1;
    // In its claws.
    Object.assign(prey, {
      x: bird.x,
      y: bird.y - 0.6 * caught.high + 0.05 * high,
      z: 1.9,
      under: undefined,
      turn: 14 * Math.sin(world.time * 17),
    });
  },
};
