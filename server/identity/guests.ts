import { createAllowance } from '../../kit/allowance';
import { Expiring } from '../../kit/expiring';
import type { Store } from '../collections';
import { hasDoneSomething, removeAtOnce } from '../users/removeUser';
import { isGuest } from './account';
import type { Account, SignIn } from './types';

/** As many guests begin at one place at once as fit into a school, then one a second. */
const MOST = 1000;
const HOUR = 3600_000;
/** Whoever has begun just now may still be looking round. */
const LEFT_ALONE_MS = 10 * 60_000;
/** Whoever has only looked round, and was away for so long, begins anew when they come back. */
const AWAY_MS = 60 * 24 * HOUR;
const DAY_MS = 24 * HOUR;

/** For each who begins: more than come, so that they grow fewer. */
const LOOKED_AT = 4;

/**
 * Guests need no address, and always get in. Where somebody begins as one after the other, those make room who came in that
 * rush and have done nothing since: what others have there is left alone.
 */
export function createGuests(store: Store) {
  const isRoom = createAllowance(MOST, MOST * 1000);
  const begun = new Expiring<{ uid: string; at: number }[]>(HOUR);

  function makeRoom(waiting: { uid: string; at: number }[]) {
    for (let looked = 0; looked < LOOKED_AT; looked++) {
      if (!waiting[0] || Date.now() - waiting[0].at < LEFT_ALONE_MS) return;
      // Whoever has done something stays, and need not be looked at again.
      const { uid } = waiting.shift()!;
      forgetVisitor(store, store.accounts.get(uid));
    }
  }

  /** Notes that a guest begins at a place. */
  return (place: string, uid: string) => {
    // Whoever came while there was room keeps it.
    if (isRoom(place)) return;
    const all = begun.get(place) ?? [];
    all.push({ uid, at: Date.now() });
    begun.put(place, all);
    makeRoom(all);
  };
}

/** Removes a guest with all that they have, unless they would miss any of it. */
function forgetVisitor(store: Store, account: Account | undefined) {
  if (!account || !isGuest(account)) return;
  const { _id: uid, _userId = uid } = account;
  const user = { _id: _userId, uid };
  if (hasDoneSomething(store, user)) return;
  removeAtOnce(store, user);
  store.accounts.remove(uid);
}

/** Notes once a day that a guest is still there. Everybody else stays anyway. */
export function noteGuest(store: Store, account: Account, { _id, updatedAt = '' }: SignIn) {
  if (isGuest(account) && Date.parse(updatedAt) < Date.now() - DAY_MS) store.signIns.change(_id, {});
}

/** Forgets guests who have come once and never again. */
export async function forgetVisitors(store: Store) {
  if (!store.database.isOpen) return;
  const since = new Date(Date.now() - AWAY_MS).toISOString();
  const wasThere = ({ updatedAt = '' }: Account | SignIn) => updatedAt >= since;
  await store.oneByOne(store.accounts.ids({}), uid => {
    const account = store.accounts.get(uid);
    if (!account || !isGuest(account) || account.email || wasThere(account)) return;
    if (!store.signIns.where({ uid }).some(wasThere)) forgetVisitor(store, account);
  });
}
