/*
 * Removes guests who have been away for 60 days and left nothing worth keeping. Both the account's
 * and its sign-ins' `updatedAt` count as signs of life, so one recent sign-in is enough to keep a
 * guest.
 */
import type { Store } from '../collections';
import { hasActivityWorthKeeping, removeUserInOneTransaction } from '../users/removeUser';
import { isGuestAccount } from './account';
import type { Account, DeviceSignIn } from './types';

const DAY_MS = 24 * 3600_000;
const INACTIVE_GUEST_LIFETIME_MS = 60 * DAY_MS;

function deleteGuestWithoutContent(store: Store, account: Account | undefined) {
  if (!account || !isGuestAccount(account)) return;
  const { _id: uid, _userId = uid } = account;
  const user = { _id: _userId, uid };
  if (hasActivityWorthKeeping(store, user)) return;
  removeUserInOneTransaction(store, user);
  store.accounts.remove(uid);
}

export function saveGuestActivity(store: Store, account: Account, { _id, updatedAt = '' }: DeviceSignIn) {
  // Writes at most about once a day for each sign-in, however often its tokens are refreshed. The
  // change is empty because only the time of the update matters.
  if (isGuestAccount(account) && Date.parse(updatedAt) < Date.now() - DAY_MS) store.signIns.change(_id, {});
}

export async function deleteInactiveGuests(store: Store) {
  if (!store.database.isOpen) return;
  const since = new Date(Date.now() - INACTIVE_GUEST_LIFETIME_MS).toISOString();
  const wasThere = ({ updatedAt = '' }: Account | DeviceSignIn) => updatedAt >= since;
  await store.oneByOne(store.accounts.ids({}), uid => {
    const account = store.accounts.get(uid);
    if (!account || !isGuestAccount(account) || account.email || wasThere(account)) return;
    if (!store.signIns.where({ uid }).some(wasThere)) deleteGuestWithoutContent(store, account);
  });
}
