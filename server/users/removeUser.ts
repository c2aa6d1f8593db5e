import type { Call } from '../../kit/area';
import type { Collection } from '../../kit/collection';
import type { Row } from '../../kit/row';
import { hasUserPlayed, readBranches, removeBranchMessagesInSteps, removeMessages } from '../chats/records';
import type { Store } from '../collections';
import { removeComment } from '../comments/removing';
import { unfollow } from '../feeds/likesAndFollows';
import { removeCommentFromBanners } from '../notifications/notify';
import type { User } from './types';

type Owned = Row & { _userId?: string; uid?: string };

/**
 * Deleted last: comments and follows need extra steps to update public counts, and the account identifies the user
 * until the end.
 */
const LAST = ['accounts', 'comments', 'follows'];

/** Sample data is reset instead of deleted, because every visitor can use a sample creator's account. */
export async function removeUser(services: Pick<Call, 'store' | 'documents'>, { _id, uid }: User) {
  const { store } = services;
  // Messages are deleted first, because that can take long. If the server stops in between, the user can delete the
  // account again.
  for await (const branch of readBranches(store, { _userId: _id })) {
    await removeBranchMessagesInSteps(store, branch);
    store.branches.remove(branch._id);
  }
  for (const records of store.everything as Collection<Owned>[]) {
    if (!records.indexes.includes('_userId') || LAST.includes(records.name)) continue;
    const mine: string[] = [];
    for await (const row of records.gently({ _userId: _id })) if (!records.isOwn(row._id)) mine.push(row._id);
    await store.oneByOne(mine, id => records.remove(id));
  }
  await store.oneByOne(saidBy(store, _id), id => {
    // Deleting a comment may have deleted another one.
    const left = store.comments.get(id);
    if (left) removeComment(store, left);
    removeCommentFromBanners(services, id);
  });
  await store.oneByOne(followedBy(store, _id), _targetUserId => {
    if (store.users.get(_targetUserId)) unfollow(store, _id, _targetUserId);
  });
  removeUserInOneTransaction(store, { _id, uid });
}

const saidBy = ({ comments }: Store, _id: string) => [
  ...comments.ids({ _userId: _id }),
  ...comments.ids({ _senderId: _id }),
];
const followedBy = ({ follows }: Store, _userId: string) =>
  follows.where({ _userId }).flatMap(({ _id, _targetUserId }) => (follows.isOwn(_id) ? [] : _targetUserId));

/** Like `removeUser`, but in one transaction. Only for accounts with few records. */
export function removeUserInOneTransaction(store: Store, { _id, uid }: Pick<User, '_id' | 'uid'>) {
  const isOfWorld = store.users.isOwn(_id);
  store.together(() => {
    for (const branchId of store.branches.ids({ _userId: _id })) removeMessages(store, { _id: branchId });
    for (const id of saidBy(store, _id)) {
      // Deleting a comment may have deleted another one.
      const left = store.comments.get(id);
      if (left) removeComment(store, left);
    }
    for (const _targetUserId of followedBy(store, _id)) {
      if (store.users.get(_targetUserId)) unfollow(store, _id, _targetUserId);
    }
    if (!isOfWorld) store.follows.removeWhere({ _targetUserId: _id });
    for (const records of store.everything as Collection<Owned>[]) {
      for (const which of [{ _userId: _id }, { uid }]) {
        const isTheirs = records.indexes.includes(Object.keys(which)[0]!);
        if (isTheirs) for (const id of records.ids(which)) records.remove(id);
      }
      if (isOfWorld) records.restore({ _userId: _id });
    }
    if (isOfWorld) store.users.restore({ _id });
    store.seen.remove(_id);
  });
  for (const id of isOfWorld ? [uid] : [_id, uid]) store.database.gone.set(id, true);
}

const GUEST_COLLECTIONS = [
  'accounts',
  'branches',
  'chats',
  'notifications',
  'passes',
  'players',
  'transactions',
  'visits',
];
const MAX_GUEST_PLAYTHROUGHS = 20;

export const hasActivityWorthKeeping = (store: Store, { _id: _userId }: Pick<User, '_id'>) =>
  (store.everything as Collection<Owned>[]).some(
    records =>
      records.indexes.includes('_userId') &&
      !GUEST_COLLECTIONS.includes(records.name) &&
      records.count({ _userId }) > 0,
  ) ||
  store.users.get(_userId)?.usernameChangedAt !== undefined ||
  store.branches.count({ _userId }) > MAX_GUEST_PLAYTHROUGHS ||
  hasUserPlayed(store, _userId);
