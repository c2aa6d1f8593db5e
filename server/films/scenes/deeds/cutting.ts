import { eased, within } from '../../grips';
import type { Beat, Role } from '../script';
import { face, isPerson, posed, right, type World } from '../world';
import { letGo, near } from './grasp';

/** What is cut falls in two, where the blade is. */

/** When the blade goes through it, by parts of the deed, and how high above the ground that is. */
const [STROKE, HIGH] = [0.5, 0.98];
/** These take their time to come down. */
const LIGHT = /^(?:leaf|feather|petal|paper|letter|flower|rose|scarf|butterfly)$/;

/** Swords are for what falls or is thrown; what lies on something is cut there. */
export const isCutInAir = (
  { pose, tool, by, to = [] }: Pick<Beat, 'pose' | 'tool' | 'by' | 'to'>,
  roles: readonly Role[],
) => {
  const [goal] = to;
  return (
    pose === 'halves' &&
    tool === 'sword' &&
    by.length > 0 &&
    goal !== undefined &&
    roles[goal]!.high < 0.6 &&
    roles[goal]!.on === undefined
  );
};

export function halved(world: World, beat: Beat, goal: number, part: number) {
  const [thing, role] = [right(world, goal), world.roles[goal]!];
  const isInAir = isCutInAir(beat, world.roles);
  const [id] = beat.by;
  if (id !== undefined) {
    const body = right(world, id);
    if (!isInAir && part > 0) near(world, id, goal, within(part, 0, 0.35));
    else if (thing.held === id) letGo(world, goal);
    if (part > 0 && beat.tool) body.look = { ...body.look, holds: beat.tool };
    // On a table it takes no more than a hand.
    const isLaid = !isInAir && role.on !== undefined && role.high < 0.5;
    if (isLaid && part > 0.3) posed(world, id, part < 0.46 ? 'strike' : 'prepare', 'calm');
    else if (!isLaid && part > 0.15 && part < 0.75 && isPerson(world.roles[id]!))
      posed(world, id, part < 0.45 ? 'lift' : 'punch', 'anger');
    if (isInAir) {
      const left = (beat.from + STROKE * (beat.till - beat.from)) * world.total - world.time;
      const above = LIGHT.test(role.name) ? 0.35 * left : 2.4 * left * left;
      const down = within(part, STROKE, 0.85) ** 2;
      const size = role.high < 0.3 ? 1.6 : 1;
      const blade = HIGH - 0.5 * role.high * size;
      Object.assign(thing, {
        x: body.x + body.side * (0.37 + (LIGHT.test(role.name) ? 0.08 * Math.sin(3 * Math.max(0, left)) : 0)),
        y: left > 0 ? blade + above : blade * (1 - down),
        z: 1,
        // It comes from above the picture.
        seen: above < 1.1 || left <= 0 ? 1 : 0,
        wide: size,
        high: size,
        turn: left > 0 ? 40 * Math.sin(2 * left) : 0,
      });
    } else face(world, id, goal);
  }
  thing.isHalved = true;
  thing.broken = eased(within(part, STROKE, 0.9));
}
