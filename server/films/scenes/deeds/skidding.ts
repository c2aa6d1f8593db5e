import { between, eased, within } from '../../grips';
import type { Deed } from '../script';
import { onTheWay, type Play, right } from '../world';

/** Round a bend on smoking tyres: in from the back on one side, about, and out near by on the same side. */

const [FAR, BEND] = [2.5, 0.75];

export const skidding: Partial<Record<Deed, Play>> = {
  skid(world, { by, till }, part) {
    for (const [i, id] of by.entries()) {
      const [role, body] = [world.roles[id]!, right(world, id)];
      const own = within(part, 0.1 * i, 1);
      const [come, turn, go] = [within(own, 0, 0.34), within(own, 0.3, 0.68), within(own, 0.64, 1)];
      const middle = body.x;
      // Seen from in front for a moment, when it is narrow.
      const facing = Math.cos(Math.PI * eased(turn));
      const size = between(0.72, 1.12, eased(own));
      const x = middle + between(-FAR, BEND, come) + 0.55 * Math.sin(Math.PI * turn) - (FAR + BEND) * 0.8 * go ** 1.3;
      Object.assign(body, {
        x,
        // Farther up on the road at first.
        z: between(-2, 1, eased(own)),
        side: facing >= 0 ? 1 : -1,
        wide: size * Math.max(0.52, Math.abs(facing)),
        high: size,
        turn: -7 * Math.sin(Math.PI * turn) * (facing >= 0 ? 1 : -1),
      });
      if (part < 1 || till >= 1) onTheWay(world, id, true);
      if (own < 0.2 || own >= 1) continue;
      for (const k of [0, 1, 2, 3, 4]) {
        const age = within(own, 0.24 + 0.09 * k, 0.62 + 0.09 * k);
        if (age <= 0 || age >= 1) continue;
        const at = middle + BEND + 0.4 * Math.sin(Math.PI * (0.15 + 0.2 * k)) - 0.5 * role.wide * 0.5;
        world.effects.push({ kind: 'cloud', x: at, y: 0.06, size: 0.4, part: age, hue: [226, 226, 232] });
      }
    }
  },
};
