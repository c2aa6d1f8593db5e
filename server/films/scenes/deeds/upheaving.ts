/*
 * Works out, for one moment of a deed, what a disaster looks like and what it does to the bodies.
 * The plays push effects whose size and progress follow from `part`, and two of them also tilt,
 * burn or fade bodies. `engulf` measures from where the fleeing stand right now, so their own
 * moves have to be made before it runs.
 */
import { isAlive } from '../../doers';
import { between, eased, within } from '../../grips';
import type { Deed } from '../script';
import { matterOf } from '../upheavals';
import { FLIGHT, isPerson, type Play, posed, right } from '../world';

/** What the land does to those who are there. */

/** So far behind whoever flees is what comes down after them: first, and in the end. */
const [AFAR, CLOSE] = [1.25, 0.62];

export const upheaving: Partial<Record<Deed, Play>> = {
  engulf(world, { to = [], pose }, part) {
    const fleeing = to.filter(id => isAlive(world.roles[id]!.name) && right(world, id).x > FLIGHT.from - 2);
    // Nobody is buried who only sees it.
    const isWatched = world.roles.some(({ isHidden }, id) => !isHidden && !to.includes(id));
    const [last] = fleeing.toSorted((a, b) => right(world, b).x - right(world, a).x);
    // With somebody fleeing, the front stays to the right of the last of them, 1.25 away at first
    // and 0.62 in the end, so it gains on them without reaching them. Otherwise it sweeps in from
    // the right, slowly at first, and stops at 0.8 if somebody visible looks on, or goes on to
    // -1.3.
    const front =
      last === undefined
        ? between(Math.min(FLIGHT.to, world.half) + 0.3, isWatched ? 0.8 : -1.3, part ** 1.3)
        : right(world, last).x + between(AFAR, CLOSE, eased(part));
    world.effects.push({ kind: 'slide', x: front, y: 0, size: 1, part: Math.max(0.01, part), matter: pose });
    // Whatever stands in its way is gone below it.
    for (const id of to)
      if (!fleeing.includes(id)) {
        // Grows as the front passes leftwards over a body. Lava begins to count 0.9 ahead of the
        // front, so things burn before it touches them; anything else starts to hide a body 0.15
        // behind the front.
        const [body, near] = [right(world, id), within(right(world, id).x - front, pose === 'lava' ? -0.9 : 0.15, 0.7)];
        if (pose === 'lava') body.flames = Math.max(body.flames, near);
        else body.seen *= 1 - near;
      }
  },

  quake(world, { to = [], till }, part) {
    if (part >= 1 && till < 1) return;
    // The root makes it swell fast and stay strong: a tenth of the way in, the sine is 0.31 but
    // the strength already 0.56.
    const strength = Math.sin(Math.PI * within(part, 0, 1)) ** 0.5;
    world.effects.push({ kind: 'quake', x: 0, y: 0, size: strength, part: 1 });
    for (const id of to) right(world, id).turn += 2.5 * strength * Math.sin(world.time * 23 + id);
    for (const [id, role] of world.roles.entries())
      if (isPerson(role) && part > 0.1 && part < 0.95) posed(world, id, 'recoil', 'fear');
  },

  split(world, { to = [], pose }, part) {
    const [near = world.roles.findIndex(isPerson)] = to;
    const x = near < 0 ? 0 : right(world, near).x;
    const own = eased(within(part, 0.12, 0.85));
    world.effects.push({ kind: 'crack', x, y: 0, size: pose === 'open' ? 1 : 0.3, part: own });
    if (part < 0.9) world.effects.push({ kind: 'quake', x: 0, y: 0, size: 0.7 * within(part, 0.08, 0.2), part: 1 });
    if (part > 0.1) world.effects.push({ kind: 'dust', x, y: 0, size: 1.5, part: within(part, 0.1, 0.8) });
  },

  alter(world, { pose, tool }, part) {
    const own = eased(within(part, 0.05, 0.9));
    world.effects.push({ kind: 'altered', x: 0, y: 0, size: pose === 'water' ? 1 : 0, part: own, matter: tool });
    // It is seen before whoever has done it, too.
    if (matterOf(tool)?.[2] === 'glitter') world.effects.push({ kind: 'glints', x: 0, y: 0, size: 1, part: own });
  },
};
