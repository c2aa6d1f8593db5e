import { makerFor } from './finding';
import { kitFor, type Maker, skylife } from './kit';
import { lands } from './land';
import { rooms } from './rooms';
import type { FilmSet, Where } from './set';

/** The place of a film. Whatever nobody has drawn goes by what it is, and without any place there are only colour and light. */
export function setFor(where: Where): FilmSet {
  const { names, hour, make } = makerFor(where);
  const found = { ...where, hour: where.hour ?? hour, place: where.place ?? names.split('|')[0] };
  const kit = kitFor(found);
  const set = make(found, kit);
  // No film stands still.
  return set.alive || set.isIndoors || set.ground === 'air' ? set : { ...set, alive: skylife(kit), aliveFar: 0.95 };
}

export { makerFor } from './finding';
export const makers: readonly Maker[] = [...lands, ...rooms];
