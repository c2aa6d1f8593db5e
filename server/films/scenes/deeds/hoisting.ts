import { isAlive } from '../../doers';
import { between, eased, within } from '../../grips';
import type { Deed } from '../script';
import { EDGE, goTo, handOf, isPerson, isRailed, type Play, posed, right, type World } from '../world';
import { splash } from './falling';
import { flown, hold } from './grasp';

/** What comes up on a rope, or out of the ground. */

/** A rope from a hand to what hangs on it. */
export const roped = (world: World, id: number, to: { x: number; y: number }, part = 1) => {
  const hand = handOf(world, id);
  world.effects.push({ kind: 'rope', x: hand.x, y: hand.y - 0.08, to, size: 1, part });
};

/** Where the water or the earth ends out of which it comes, and how far away that is. */
function surfaceAt(world: World, id: number, isWater: boolean) {
  const { ground } = world;
  const { x, side } = right(world, id);
  if (!isWater) return { x: x + 0.62 * side, y: 0 };
  if (ground === 'bank') return { x: EDGE + 0.75, y: -world.drop };
  // Behind the rail of a ship there is the sea.
  if (isRailed(ground)) return { x: x + 0.7 * side, y: 0.2 };
  return { x: x + (world.roles[id]!.mount ? 1.05 : 0.75) * side, y: 0 };
}

export const hoisting: Partial<Record<Deed, Play>> = {
  hoist(world, beat, part) {
    const { what, by } = beat;
    const [id] = by;
    if (what === undefined || id === undefined) return;
    const isWater = beat.way === 'water';
    const [role, body, thing] = [world.roles[what]!, right(world, id), right(world, what)];
    // What is small and swims there is reached from the edge.
    const isByHand = isWater && role.high < 0.3 && !isAlive(role.name) && !body.look.mount;
    if (world.ground === 'bank') {
      const edge = isByHand ? EDGE + 0.15 : EDGE - 0.3;
      goTo(world, id, Math.min(Math.max(body.x, edge - 0.15), edge), within(part, 0, 0.2));
      if (part > 0.2) body.side = 1;
    }
    const level = isByHand
      ? { ...surfaceAt(world, id, true), x: body.x + 0.42 * body.side }
      : surfaceAt(world, id, isWater);
    const [up, over] = [eased(within(part, 0.3, 0.68)), within(part, 0.7, 0.9)];
    const isHeld = role.high < 0.5;
    const ends = isHeld ? handOf(world, id) : { x: body.x + (0.3 + role.wide / 2) * body.side, y: 0 };
    const isSomebody = isPerson(role);
    // Whoever is in the water still holds their head above it.
    const deep = isSomebody ? 0.66 : 1.1;
    const above = level.y + (isWater ? 0.12 : 0);
    const now = over
      ? flown({ x: level.x, y: above }, ends, over, 0.12)
      : { x: level.x, y: between(level.y - role.high * deep, above, up) };
    Object.assign(thing, now, { z: 2, seen: up > 0 || isSomebody ? 1 : 0, under: over ? undefined : level.y });
    if (isSomebody) posed(world, what, over < 1 ? 'up' : 'rest', over < 1 ? 'fear' : 'smile');
    if (isWater) {
      splash(world, level.x, level.y, 0.35 + 0.4 * role.high, within(part, 0.28, 0.72));
      if (part > 0.2 && over < 1 && !isByHand)
        roped(world, id, { x: now.x, y: up ? now.y + role.high * 0.9 : level.y }, within(part, 0.16, 0.22));
    } else if (part > 0.25 && part < 0.8)
      world.effects.push({ kind: 'dust', x: level.x, y: 0, size: 0.5, part: within(part, 0.25, 0.8) });
    if (part < 0.2) return;
    if (part < 0.7) posed(world, id, isByHand ? 'tend' : isWater ? 'pull' : 'work', undefined, isByHand ? 0 : 1.1);
    else posed(world, id, 'offer', 'proud');
    // Water bears what is too large for a hand.
    if (over > 0.5 && !isHeld && world.ground === 'water')
      Object.assign(thing, { under: 0, y: Math.min(thing.y, -0.3 * role.high) });
    if (over >= 1 && isHeld) hold(world, id, what);
  },
};
