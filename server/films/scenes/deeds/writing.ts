/*
 * Uncovers a text from 0.08 to 0.9 of the deed and moves the writers along with it, both from the
 * same progress, so that hand and last letter stay together.
 */
import { within } from '../../grips';
import type { Deed } from '../script';
import { isPerson, type Play, posed, right } from '../world';
import { writingFor } from '../writings';

/** Letter after letter, wherever their hand is. */
export const writing: Partial<Record<Deed, Play>> = {
  write(world, { by, to = [] }, part) {
    const [text] = to;
    if (text === undefined) return;
    const { wide, told } = world.roles[text]!;
    const isLow = writingFor(told)?.isFlat;
    const done = within(part, 0.08, 0.9);
    const own = right(world, text);
    own.written = done;
    for (const id of by) {
      const body = right(world, id);
      // With a text 1 wide, they go from 0.77 left of its middle to 0.09 right of it.
      body.x = own.x + (done - 0.5) * wide * 0.86 - 0.34;
      body.side = 1;
      if (part > 0 && part < 0.94 && isPerson(world.roles[id]!)) posed(world, id, isLow ? 'work' : 'reach', 'smile', 1);
    }
  },
};
