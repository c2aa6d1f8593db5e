import type { Deed } from '../script';
import { type Play, posed, right } from '../world';
import { HEADWEAR, isOwnPicture } from './grasp';

/** What somebody takes off, and puts on. */

export const wearing: Partial<Record<Deed, Play>> = {
  doff(world, beat, part) {
    const { what } = beat;
    const [id] = beat.by;
    if (what === undefined || id === undefined) return;
    const body = right(world, id);
    if (part < 0.55) {
      posed(world, id, part < 0.2 ? 'stand' : HEADWEAR[world.roles[what]!.name] === 'mask' ? 'eat' : 'muse', 'calm');
      return;
    }
    right(world, what).held = id;
    const isOwn = isOwnPicture(world, what);
    if (isOwn) right(world, what).open = 1;
    body.look = { ...body.look, pose: 'offer', ...(!isOwn && { wears: 'nothing', holds: world.roles[what]!.name }) };
  },

  don(world, beat, part) {
    const { what } = beat;
    const [id] = beat.by;
    if (what === undefined || id === undefined) return;
    const body = right(world, id);
    right(world, what).held = id;
    const isKneeling = body.look.pose === 'kneel';
    if (part < 0.5)
      body.look = {
        ...body.look,
        pose: isKneeling ? 'kneel' : part < 0.3 ? 'offer' : 'up',
        wears: 'nothing',
        holds: part < 0.3 ? world.roles[what]!.name : undefined,
      };
    else {
      const { wears: _, holds: __, ...look } = body.look;
      const wears = HEADWEAR[world.roles[what]!.name];
      body.look = {
        ...look,
        ...(world.roles[what]!.wornBy !== id && wears && { wears }),
        pose: isKneeling ? 'kneel' : part < 0.65 ? 'up' : 'stand',
        feel: 'proud',
      };
    }
  },
};
