import { badRequest, forbidden } from '../../kit/errors';
import type { Store } from '../collections';

interface Reader {
  store: Store;
  user: { _id: string } | null;
}

/** A work or comment. Anonymous comments have no user id here. */
interface Work {
  _userId?: string | null;
}

/**
 * Returns a test that hides works, comments and names of users whom the reader has blocked. Use it in every list.
 * Anonymous comments stay visible, because hiding them would reveal their authors.
 */
export function createBlockedUserFilter({ store, user }: Reader) {
  const blocked = new Set(
    user ? store.blocks.where({ _userId: user._id }).map(({ _targetUserId }) => _targetUserId) : [],
  );
  return ({ _userId }: Work) => !blocked.has(_userId ?? '');
}

/**
 * Returns a test that hides works and comments by users whom any of these owners has blocked. It applies to all
 * visitors of the owners' pages: otherwise, others would see comments that the owner can neither see nor delete.
 */
export function createFilterOfUsersBlockedByOwners(store: Store, owners: readonly (string | null | undefined)[]) {
  const tests = [...new Set(owners)].flatMap(_id => (_id ? createBlockedUserFilter({ store, user: { _id } }) : []));
  return (work: Work) => tests.every(isShown => isShown(work));
}

export const hasBlocked = (store: Store, { _id: _userId }: { _id: string }, _targetUserId: string) =>
  store.blocks.one({ _userId, _targetUserId }) !== undefined;

export const isBlockedEitherWay = (store: Store, one: string, other: string) =>
  hasBlocked(store, { _id: one }, other) || hasBlocked(store, { _id: other }, one);

export const blockedByUserError = () => forbidden('You can’t contact this user.');

/**
 * Anonymous senders can't be blocked. After a user has deleted such a comment, its author can't send that user anything
 * anonymously.
 */
export function blockAnonymousMessages(store: Store, { _id: _userId }: { _id: string }, _targetUserId: string) {
  if (!store.hushed.where({ _userId }).some(one => one._targetUserId === _targetUserId))
    store.hushed.add({ _userId, _targetUserId });
}

export const isAnonymityBlocked = (store: Store, _userId: string, by: string) =>
  store.hushed.where({ _userId }).some(({ _targetUserId }) => _targetUserId === by);

export function requireNoBlocks(store: Store, by: string, people: (string | null | undefined)[]) {
  for (const _id of people) {
    if (!_id) continue;
    if (hasBlocked(store, { _id }, by)) throw blockedByUserError();
    if (hasBlocked(store, { _id: by }, _id)) throw badRequest('You have blocked this user. Unblock them first.');
  }
}
