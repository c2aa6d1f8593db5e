import type { Store } from '../collections';
import { hasDoneSomething, removeAtOnce } from '../users/removeUser';
import { isGuest } from './account';
import type { Account, SignIn } from './types';

const DAY_MS = 24 * 3600_000;
/** Whoever has only looked round, and was away for so long, begins anew when they come back. */
const AWAY_MS = 60 * DAY_MS;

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
