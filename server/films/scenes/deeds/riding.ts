import { between, eased, within } from '../../grips';
import type { Deed } from '../script';
import { goTo, type Play, posed, right } from '../world';

/** Up on a horse or a motorcycle, and down from it. */

export const riding: Partial<Record<Deed, Play>> = {
  mount(world, beat, part) {
    const [goal] = beat.to ?? [];
    if (goal === undefined) return;
    const beast = right(world, goal);
    for (const id of beat.by) {
      const body = right(world, id);
      goTo(world, id, beast.x - 0.25 * body.side, within(part, 0, 0.45), beat.isFast);
      const up = within(part, 0.45, 0.7);
      if (up <= 0) continue;
      body.z = 1;
      if (up < 1) {
        body.y = between(0, 0.4, eased(up));
        posed(world, id, 'work');
        continue;
      }
      Object.assign(body, { x: beast.x, y: 0, look: { mount: world.roles[goal]!.told, gait: 'stand' }, pace: 0 });
      beast.seen = 0;
    }
  },

  alight(world, beat, part) {
    const [goal] = beat.to ?? [];
    const [id] = beat.by;
    if (goal === undefined || id === undefined) return;
    const [body, beast] = [right(world, id), right(world, goal)];
    const down = within(part, 0.25, 0.55);
    if (down <= 0) {
      beast.seen = 0;
      return;
    }
    const { x, side } = body;
    Object.assign(beast, { x, y: 0, side, seen: 1, z: -0.2, held: undefined });
    Object.assign(body, {
      x: x + 0.75 * side * eased(down),
      y: between(0.45, 0, eased(down)),
      z: 1,
      look: { pose: down < 1 ? 'work' : 'stand' },
      pace: 0,
    });
    // Thrown off.
    if (beat.pose === 'lie') {
      posed(world, id, down < 0.8 ? 'recoil' : 'lie', down < 0.8 ? 'fear' : 'worry');
      if (down < 0.8) body.turn += 70 * down * side;
    }
  },
};
