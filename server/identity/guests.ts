import type { Store } from '../collections';
import { createAllowance } from '../kit/allowance';
import { Expiring } from '../kit/expiring';

/** As many guests begin at one place at once as fit into a school, then one a second. */
const MOST = 1000;
const HOUR = 3600_000;
const LOOKED_AT = 50;

/**
 * Guests need no address. Where somebody begins as one after the other, those make room whom nobody has ever been, so that
 * others at the same place can begin, too.
 */
export function createGuests(store: Store) {
  const mayBegin = createAllowance(MOST, MOST * 1000);
  const begun = new Expiring<string[]>(HOUR);

  const isUnused = (uid: string) => {
    const account = store.accounts.get(uid);
    return account !== undefined && !account._userId;
  };
  const makeRoom = (uids: string[]) => {
    for (let looked = 0; looked < LOOKED_AT; looked++) {
      // Who has been there stays, and need not be looked at again.
      const uid = uids.shift();
      if (!uid || !isUnused(uid)) continue;
      store.signIns.removeWhere({ uid });
      return store.accounts.remove(uid);
    }
    return false;
  };

  return {
    mayBegin: (place: string) => mayBegin(place) || makeRoom(begun.get(place) ?? []),
    add: (place: string, uid: string) => begun.put(place, [...(begun.get(place) ?? []), uid].slice(-MOST)),
  };
}
