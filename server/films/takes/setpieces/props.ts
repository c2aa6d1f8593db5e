import { type Player, playerOf } from '../stage';
import { thingFor } from '../things';

const NOTHING = { told: '', noun: '', part: { told: '', noun: '', name: '', wide: 0.2, high: 0.2 } };

/** Whatever a picture needs though nobody has told of it: a cow on a farm. */
export const named = (noun: string, qualities: readonly string[] = []): Player | undefined => {
  const found = thingFor(noun, qualities);
  return found && playerOf({ ...NOTHING, ...found, noun, told: `a ${noun}`, name: found.thing.name });
};
