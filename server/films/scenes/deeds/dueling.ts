import { eased, within } from '../../grips';
import { whole } from '../../moment';
import { face, goTo, isPerson, posed, right, type World, widthOf } from '../world';

/** Whoever fights a beast that breathes fire: it blazes at them, and then it is their turn. */

export const FIERY = /^(?:dragon|hydra)$/;
/** How often a second it begins anew, and which part of that the fire takes. */
const [OFTEN, FIRE] = [0.4, 0.46];

export function dueled(world: World, foe: number, beast: number, part: number, tool?: string) {
  const [body, role] = [right(world, foe), world.roles[foe]!];
  const [own, { wide, high }] = [right(world, beast), world.roles[beast]!];
  const side = own.x > body.x ? 1 : -1;
  // Before its chest, where they are seen.
  const gap = 0.42 * wide + 0.5 * widthOf(role) + 0.2;
  goTo(world, foe, own.x - side * gap, within(part, 0, 0.16), true);
  body.z = own.z + 1;
  face(world, foe, beast);
  face(world, beast, foe);
  if (tool && isPerson(role)) body.look = { ...body.look, holds: tool };
  if (part < 0.16) return;
  const turn = part >= 1 ? 0.98 : (world.time * whole(OFTEN, world) + 0.1) % 1;
  const size = Math.min(1, role.high);
  if (turn < FIRE) {
    own.look = { ...own.look, gait: 'stand' };
    const mouth = { x: own.x - side * 0.44 * wide, y: own.y + 0.72 * high, z: own.z + 2 };
    const to = { x: body.x + side * 0.1, y: body.y + 0.5 * size, z: body.z + 1 };
    const power = Math.min(within(turn, 0, 0.08), 1 - within(turn, FIRE - 0.08, FIRE));
    if (power > 0) world.effects.push({ kind: 'fire', ...mouth, to, size: 0.42, part: power });
    posed(world, foe, 'recoil', 'anger');
    if (!isPerson(role)) body.turn += 7 * side * Math.sin(world.time * 20);
    return;
  }
  const blow = within(turn, FIRE, 1);
  const out = Math.sin(Math.PI * within(blow, 0.2, 0.9));
  body.x += side * 0.34 * eased(out);
  posed(world, foe, blow < 0.3 ? (tool ? 'throw' : 'guard') : blow < 0.8 ? 'punch' : 'guard', 'anger');
  const hurt = within(blow, 0.4, 0.55) * (1 - within(blow, 0.7, 1));
  own.look = { ...own.look, gait: hurt > 0.1 ? 'run' : 'stand' };
  own.x += side * 0.16 * hurt;
  own.turn += side * 7 * hurt;
  if (blow > 0.4 && blow < 0.62)
    world.effects.push({
      kind: 'clash',
      x: body.x + side * 0.5 * size,
      y: body.y + 0.74 * size,
      z: body.z + 1,
      size: 0.26,
      part: 0.5,
    });
}
