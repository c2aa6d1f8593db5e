import { between, eased, within } from '../../grips';
import type { Beat } from '../script';
import { face, goTo, handOf, isPerson, posed, right, type World } from '../world';
import { BRITTLE, flown, hold, letGo, near } from './grasp';
import { drinkOf, tumbling } from './handling';

/** Whoever trips loses what they carry: it flies on, over whoever is there, and lies on the floor in the end. */
export function tripped(world: World, { what, to = [], told = '' }: Beat, id: number, part: number) {
  if (what === undefined) return;
  const body = right(world, id);
  const goal = to.find(one => isPerson(world.roles[one]!));
  if (goal === undefined) goTo(world, id, body.x + 0.5 * body.side, within(part, 0, 0.3));
  else near(world, id, goal, within(part, 0, 0.3));
  if (part < 0.3) {
    hold(world, id, what);
    return;
  }
  const from = handOf(world, id);
  const { side, x } = body;
  const victim = goal === undefined ? undefined : right(world, goal);
  const hit = victim
    ? { x: victim.x - 0.12 * side, y: victim.y + 0.7 * world.roles[goal!]!.high }
    : { x: x + 1.1 * side, y: 0 };
  for (const [i, one] of [what, ...to.filter(one => one !== goal)].entries()) {
    letGo(world, one);
    const thing = right(world, one);
    const down = victim ? within(part, 0.52, 0.66) ** 2 : 0;
    const flight = flown(from, hit, within(part, 0.3, 0.52), 0.3);
    const end = { x: hit.x + (0.22 * i - (victim ? 0.3 : 0)) * side, y: 0 };
    const size = Math.min(1, 0.45 / world.roles[one]!.high);
    Object.assign(thing, {
      x: between(flight.x, end.x, victim ? down : within(part, 0.4, 0.52)),
      y: between(flight.y, 0, down),
      z: 1,
      seen: 1,
      wide: size,
      high: size,
      turn: tumbling(world.roles[one]!) * side * within(part, 0.3, 0.6),
    });
    if (BRITTLE.test(world.roles[one]!.name)) thing.broken = eased(within(part, 0.6, 0.72));
  }
  if (/\b(?:spill|pour|splash|tip)/.test(told) && part < 0.9)
    world.effects.push({
      kind: 'drops',
      ...flown(from, hit, within(part, 0.3, 0.5), 0.3),
      to: { x: hit.x, y: Math.max(0, hit.y - 0.4) },
      size: 0.3,
      part: within(part, 0.36, 0.86),
      hue: drinkOf(world.roles[what]!.told),
    });
  if (goal !== undefined && part > 0.48) {
    face(world, goal, id);
    posed(world, goal, part < 0.8 ? 'recoil' : 'akimbo', part < 0.8 ? 'surprise' : 'anger');
  }
  // Before the carpet, and not below it.
  body.z = 1;
  const down = eased(within(part, 0.3, 0.56));
  if (down < 0.8) {
    posed(world, id, 'reach', 'fear');
    body.turn += side * 66 * down;
  } else posed(world, id, 'lie', 'worry');
}
