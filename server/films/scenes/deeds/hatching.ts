import { between, eased, within } from '../../grips';
import { right, type World } from '../world';

/** How somebody comes out of an egg: it rocks, it has cracks, it bursts, and there they sit between the pieces. */

const [BURST, FREE] = [0.46, 0.6];

export function hatched(world: World, id: number, goal: number, part: number) {
  const [egg, shell] = [right(world, goal), world.roles[goal]!];
  const [body, role] = [right(world, id), world.roles[id]!];
  const knocks = part < BURST ? within(part, 0.06, BURST) : 0;
  egg.turn += 5 * knocks * Math.sin(world.time * 13);
  egg.cracks = knocks;
  egg.broken = within(part, BURST, FREE);
  // Nobody is larger than what they were in.
  const fitting = Math.min(1, (1.15 * shell.high) / role.high, (1.5 * shell.wide) / role.wide);
  const size = fitting * between(0.75, 1, eased(within(part, BURST, 0.72)));
  const leap = within(part, 0.66, 0.84);
  Object.assign(body, {
    x: egg.x,
    y: egg.y + 0.3 * role.high * size * Math.sin(Math.PI * leap),
    wide: size,
    high: size,
    z: egg.z + 0.5,
    seen: part >= BURST ? 1 : 0,
  });
}
