/*
 * Moves a worn thing between head and hand by rewriting the wearer's look as the deed goes on.
 * `doff` and `don` need both a person and a thing and do nothing without them; `don` passes on to
 * `crowned` when somebody else does it. The look is copied with changes, so whatever isn't named
 * in the copy stays as it was.
 */
import { within } from '../../grips';
import type { Deed } from '../script';
import { face, goTo, type Play, posed, right, type World } from '../world';
import { HEADWEAR, isOwnPicture } from './grasp';

/** What somebody takes off, and puts on. */

/** Somebody else puts it on their head, and they kneel for it. */
function crowned(world: World, giver: number, id: number, what: number, part: number) {
  const [body, other] = [right(world, id), right(world, giver)];
  const wears = HEADWEAR[world.roles[what]!.name] ?? 'crown';
  const isOn = part > 0.6;
  face(world, id, giver);
  posed(world, id, part < 0.12 ? 'stand' : 'knee', isOn ? 'proud' : 'calm');
  body.look = { ...body.look, wears: isOn ? wears : 'nothing' };
  const side = body.x > other.x ? 1 : -1;
  goTo(world, giver, body.x - side * 0.36, within(part, 0.08, 0.42));
  other.side = side;
  right(world, what).held = isOn ? id : giver;
  // The old `holds` is dropped first and put back only until the crown is on, so the giver's hands
  // are empty from 0.6 onwards.
  const { holds: _, ...bare } = other.look;
  other.look = isOn ? bare : { ...bare, holds: world.roles[what]!.name };
  posed(world, giver, part < 0.42 ? 'offer' : part < 0.75 ? 'reach' : 'stand', 'smile');
}

export const wearing: Partial<Record<Deed, Play>> = {
  doff(world, beat, part) {
    const { what } = beat;
    const [id] = beat.by;
    if (what === undefined || id === undefined) return;
    const body = right(world, id);
    if (part < 0.55) {
      posed(
        world,
        id,
        part < 0.2 ? 'stand' : /^(?:mask|spectacles)$/.test(world.roles[what]!.name) ? 'eat' : 'muse',
        'calm',
      );
      return;
    }
    right(world, what).held = id;
    const isOwn = isOwnPicture(world, what);
    // What is its own picture gets opened and leaves the look's headwear alone; anything else goes
    // from the head into the hand.
    if (isOwn) right(world, what).open = 1;
    body.look = { ...body.look, pose: 'offer', ...(!isOwn && { wears: 'nothing', holds: world.roles[what]!.name }) };
  },

  don(world, beat, part) {
    const { what } = beat;
    const [id] = beat.by;
    if (what === undefined || id === undefined) return;
    const body = right(world, id);
    const [giver] = beat.to ?? [];
    if (giver !== undefined) return crowned(world, giver, id, what, part);
    right(world, what).held = id;
    // Read before the look is replaced: whoever already kneels stays on their knees to the end,
    // and doesn't stand up at 0.65.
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
      // A thing whose role already names them as its wearer adds no headwear here, nor does one
      // that HEADWEAR doesn't list.
      body.look = {
        ...look,
        ...(world.roles[what]!.wornBy !== id && wears && { wears }),
        pose: isKneeling ? 'kneel' : part < 0.65 ? 'up' : 'stand',
        feel: 'proud',
      };
    }
  },
};
