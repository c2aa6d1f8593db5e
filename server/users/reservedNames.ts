/*
 * Keeps the names of a deleted user from others for `NAME_CHANGE_INTERVAL_MS`. Deletion stores the
 * name keys with the marks of their owners. A later check looks up the keys that could be confused
 * with a wanted name, and refuses it unless one of the caller's marks is among the owners.
 */
import { badRequest } from '../../kit/errors';
import { isWithinLastMs } from '../../kit/within';
import type { Store } from '../collections';
import { listConfusableNameKeys } from './confusableNames';
import { NAME_CHANGE_INTERVAL_MS } from './names';
import type { User } from './types';

const isResting = (since?: string | null) => isWithinLastMs(NAME_CHANGE_INTERVAL_MS, since);
const EXPIRED_NAMES_DELETED_AT_ONCE = 20;

export function reserveNamesOfDeletedUser(store: Store, user: User, owners: string[]) {
  if (user.isAnonymous) return;
  const former = isResting(user.usernameChangedAt) ? user.formerNameKey : undefined;
  store.together(() => {
    // One deletion looks at no more than 20 rows, so expired ones may remain. They reserve
    // nothing, because `isReservedForOthers` checks the age again.
    for (const { _id, createdAt } of store.leftNames.where({}, { limit: EXPIRED_NAMES_DELETED_AT_ONCE }))
      if (!isResting(createdAt)) store.leftNames.remove(_id);
    for (const nameKey of [user.nameKey, former]) if (nameKey) store.leftNames.add({ nameKey, owners });
  });
}

export const isReservedForOthers = (store: Store, name: string, marks: readonly string[] = []) =>
  store.leftNames
    .whereAny('nameKey', listConfusableNameKeys(name))
    .some(({ createdAt, owners }) => isResting(createdAt) && !owners.some(owner => marks.includes(owner)));

export function requireUnreservedName(store: Store, name: string, marks: readonly string[]) {
  if (isReservedForOthers(store, name, marks)) throw badRequest('This username is taken.');
}
