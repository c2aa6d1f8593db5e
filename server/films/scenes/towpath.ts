import { CARRIER } from './relating';
import type { Beat, Role } from './script';
import type { Done } from './settling';
import type { Body } from './world';

/** People walk there beside a boat that is on a canal. */
export const TOWPATH = 'towpath';

/** Whoever walks there is on the bank, and the boat keeps up with them. */
export function besideBoat(boat: number, doings: readonly Done[], roles: readonly Role[]) {
  for (const doing of doings) {
    const walkers = doing.told?.includes(TOWPATH) ? doing.by.filter(id => roles[id]!.name === 'person') : [];
    for (const id of walkers) roles[id]!.isAshore = true;
    if (walkers.length && doing.deed === 'go') Object.assign(doing, { by: [...walkers, boat], way: undefined });
  }
}

/** They go on all the time, whatever else is done: that is where they are by then. */
export function goingAlong(beats: Beat[], roles: readonly Role[]): Beat[] {
  const isAlong = ({ deed, by }: Beat) => deed === 'go' && by.some(id => roles[id]!.isAshore);
  const along = beats.find(isAlong);
  return along ? [{ ...along, from: 0, till: 1 }, ...beats.filter(beat => !isAlong(beat))] : beats;
}

/** They are seen behind the stern, where whoever steers is. */
export function putAshore(roles: readonly Role[], bodies: readonly Body[]) {
  const boat = roles.findIndex(({ name }) => CARRIER.test(name));
  for (const [id, { isAshore }] of roles.entries())
    if (isAshore) Object.assign(bodies[id]!, { x: bodies[boat]!.x - 0.5 * roles[boat]!.wide - 0.3, y: 0.27, z: -0.3 });
}
