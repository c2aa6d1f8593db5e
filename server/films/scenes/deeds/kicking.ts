import { between, within } from '../../grips';
import type { Deed } from '../script';
import { face, isPerson, type Play, posed, right } from '../world';
import { flown, near } from './grasp';

/** A ball flies from a foot, turns, and comes down again in leaps. */

/** So far it gets by itself, in grown people. */
const FAR = 2.6;

export const kicking: Partial<Record<Deed, Play>> = {
  kick(world, { by, to = [], what }, part) {
    const [[id], [goal]] = [by, to];
    if (what === undefined || id === undefined) return;
    near(world, id, what, within(part, 0, 0.25), true);
    const [body, ball] = [right(world, id), right(world, what)];
    const { side } = body;
    if (part > 0.22 && part < 0.5) posed(world, id, part < 0.32 ? 'recoil' : 'run', 'grin');
    const [away, from] = [within(part, 0.32, 0.72), { x: ball.x, y: 0 }];
    if (away <= 0) return;
    const target = goal === undefined ? undefined : right(world, goal);
    const isKeeper = goal !== undefined && isPerson(world.roles[goal]!);
    const end = target
      ? { x: target.x, y: isKeeper ? 0.3 : target.y + 0.45 * world.roles[goal!]!.high }
      : { x: from.x + FAR * side, y: 0 };
    Object.assign(ball, flown(from, end, away, target ? 0.12 : 0.22), { turn: 500 * away * side, z: 1 });
    const back = within(part, 0.72, 1);
    if (!target) {
      Object.assign(ball, { x: end.x + 0.5 * side * back, y: 0.12 * Math.abs(Math.sin(back * 6)) * (1 - back) });
      if (away < 1) ball.y = flown(from, end, away, 0.22).y;
      return;
    }
    if (back <= 0) return;
    if (world.roles[goal!]!.name === 'soccergoal') {
      // It stays in the net.
      Object.assign(ball, { x: end.x + 0.2 * side * back, y: end.y * (1 - back) ** 2, z: target.z + 0.1 });
      posed(world, id, 'up', 'laugh', 1.2);
      return;
    }
    // Back from what it has hit, and down.
    Object.assign(ball, { x: between(end.x, end.x - 0.55 * side, back), y: end.y * (1 - back ** 2) });
    face(world, id, goal);
  },
};
