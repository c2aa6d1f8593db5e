import { between, eased, within } from '../../grips';
import { whole } from '../../moment';
import { AT_END } from '../depth';
import type { Deed } from '../script';
import { isPerson, onTheWay, type Play, posed, right, type World } from '../world';

/** Whoever comes at us: they grow, and in the end there is hardly anything else in the picture. */

/** How near they get: on foot, at a run, and where they are all at once. */
const [NEAR, NEARER, NEAREST] = [2, 3, 3.4];
/** So many times it is dark for a moment, and each time they are nearer. */
const TIMES = 3;
const DARK = 0.045;

/** The same way in the same time: far off that is hardly seen. */
const comingFrom = (from: number, to: number, part: number) => 1 / between(1 / from, 1 / to, part);

function stepping(world: World, id: number, isFast: boolean) {
  const body = right(world, id);
  if (!isPerson(world.roles[id]!) || body.look.mount) return onTheWay(world, id, isFast);
  const turn = world.time * whole(isFast ? 2.1 : 1.1, world) * 2 * Math.PI;
  posed(world, id, Math.sin(turn) > 0 ? 'onward' : 'onwards', body.look.feel);
  body.y += (isFast ? 0.035 : 0.014) * Math.abs(Math.sin(turn));
  body.turn += (isFast ? 2.2 : 1.1) * Math.sin(turn);
}

export const advancing: Partial<Record<Deed, Play>> = {
  advance(world, beat, part) {
    const isOver = part >= 1;
    for (const [i, id] of beat.by.entries()) {
      const body = right(world, id);
      const from = body.far ?? (beat.by.length > 1 ? 0.4 : AT_END + 0.02);
      // Those behind the first one don't hide the picture.
      const near = 1 / (1 + 0.35 * i);
      if (beat.pose === 'sudden') {
        // It is dark, and then they are there.
        const dark = within(part, 0.22, 0.3) - within(part, 0.44, 0.48);
        if (dark > 0) world.effects.push({ kind: 'dark', x: 0, y: 0, size: 1, part: 1.3 * dark });
        body.far = part < 0.36 ? from : NEAREST * near * (1 + 0.05 * within(part, 0.44, 0.7));
        if (part >= 0.36) {
          posed(world, id, 'stand', 'shout');
          body.turn += (part < 0.8 ? 1.6 : 0.5) * Math.sin(world.time * 47);
        }
        continue;
      }
      if (beat.pose === 'over') {
        // With a face that means well, and comes down to ours.
        body.far = between(1.9, 2.9, eased(within(part, 0, 0.75)));
        posed(world, id, 'offer', part < 0.45 ? 'calm' : 'smile');
        body.turn += 5 * eased(within(part, 0.1, 0.6));
        continue;
      }
      if (beat.pose === 'blinking') {
        const blinks = Array.from({ length: TIMES }, (_, k) => (k + 0.5) / (TIMES + 0.7));
        if (blinks.some(at => Math.abs(part - at) < DARK))
          world.effects.push({ kind: 'dark', x: 0, y: 0, size: 1, part: 1.25 });
        const times = blinks.filter(at => part > at).length;
        body.far = from * (NEARER / from) ** (times / TIMES) * near;
        continue;
      }
      const isFast = beat.isFast ?? false;
      // There for a moment before it ends.
      body.far = comingFrom(from, (isFast ? NEARER : NEAR) * near, within(part, 0, isFast ? 0.86 : 0.92));
      body.x = between(body.x, i % 2 ? 0.5 : i ? -0.5 : 0, part);
      if (!isOver) stepping(world, id, isFast);
    }
  },
};
