import { between, eased, within } from '../../grips';
import type { Deed } from '../script';
import { EDGE, goTo, isPerson, type Play, posed, right } from '../world';

/** By their hands from where the ground ends, and up again. */

/** So far below it their feet are, by parts of their height. */
const BELOW = 0.95;

export const hanging: Partial<Record<Deed, Play>> = {
  dangle(world, beat, part) {
    for (const [i, id] of beat.by.entries()) {
      const body = right(world, id);
      Object.assign(body, {
        x: EDGE + 0.1 + 0.4 * i,
        y: -BELOW * world.roles[id]!.high,
        z: 2,
        side: -1,
        under: -9,
      });
      body.turn += 5 * Math.sin(world.time * 2.2);
      // One hand slips, and the other has to bear them.
      const isSlipping = beat.pose === 'one' && part > 0.3;
      if (isSlipping) body.turn += 13 * Math.exp(-4 * (part - 0.3)) * Math.sin(16 * (part - 0.3)) - 5;
      posed(world, id, isSlipping ? 'five' : 'up', 'fear', part < 1 ? 0.8 : 0);
    }
  },

  rescue(world, beat, part) {
    const [other] = beat.to ?? [];
    const [id] = beat.by;
    if (other === undefined) return;
    if (id !== undefined && isPerson(world.roles[id]!)) {
      goTo(world, id, EDGE - 0.55, within(part, 0, 0.3), true);
      right(world, id).side = 1;
      posed(world, id, part < 0.3 ? 'stand' : part < 0.9 ? 'pull' : 'stand', undefined, part < 0.9 ? 1 : 0);
    }
    const up = eased(within(part, 0.35, 0.85));
    const weak = right(world, other);
    Object.assign(weak, {
      y: between(weak.y, 0, Math.min(1, up * 1.3)),
      x: between(weak.x, EDGE - 0.15, within(up, 0.6, 1)),
    });
    if (up >= 1) posed(world, other, 'rest', 'smile');
  },
};
