import type { Posture } from '../../../drawing/acts/postures';
import { eased, within } from '../../grips';
import type { Deed } from '../script';
import { isPerson, onTheWay, type Play, posed, right } from '../world';

/** Two armies run at each other, and are in the middle of it: everybody has a foe. */

/** Where each pair meets, and in which row. */
const PAIRS = [
  [-0.42, 1],
  [0.5, 0.6],
  [0.04, -1],
  [-1.15, -0.6],
  [1.2, -1.2],
] as const;
/** So far from there they begin, and so near they come. */
const [FAR, NEAR] = [1.15, 0.27];
/** When they meet, and when the first of them falls. */
const [MET, FALL] = [0.34, 0.66];
const BLOWS: readonly Posture[] = ['guard', 'cleave', 'punch', 'recoil'];

/** Where somebody of that side stands before it begins. */
export const ranked = (nth: number, side: 1 | -1) => {
  const [x, z] = PAIRS[nth % PAIRS.length]!;
  return { x: x - side * FAR, z, side };
};

export const battling: Partial<Record<Deed, Play>> = {
  battle(world, { by, to = [] }, part) {
    for (const [ids, side] of [
      [by, 1],
      [to, -1],
    ] as const)
      for (const [nth, id] of ids.entries()) {
        const body = right(world, id);
        const [x, z] = PAIRS[nth % PAIRS.length]!;
        const run = within(part, 0, MET);
        const end = x - side * NEAR;
        Object.assign(body, { x: body.x + (end - body.x) * run, z, side });
        if (isPerson(world.roles[id]!)) body.look = { ...body.look, holds: 'sword' };
        if (run < 1) {
          onTheWay(world, id, true);
          continue;
        }
        const own = world.time * 1.7 + nth * 0.37 + (side < 0 ? 0.5 : 0);
        // One of the first two falls.
        const isLost = nth === 1 && side < 0;
        const down = isLost ? eased(within(part, FALL, FALL + 0.12)) : 0;
        if (down > 0) {
          posed(world, id, down < 0.5 ? 'recoil' : 'lie', down < 0.5 ? 'fear' : 'asleep');
          if (down >= 0.5) body.x += 0.25;
          continue;
        }
        posed(world, id, BLOWS[Math.floor(own * 2) % BLOWS.length]!, 'anger');
        body.x += 0.08 * side * Math.max(0, Math.sin(own * 2 * Math.PI));
        if (side > 0 && own % 1 < 0.3)
          world.effects.push({ kind: 'clash', x, y: 0.78, z: z + 0.2, size: 0.18, part: 0.5 });
      }
    if (part > 0.1 && part < 0.5)
      world.effects.push({ kind: 'dust', x: 0, y: 0, size: 1.2, part: within(part, 0.1, 0.5) });
  },
};
