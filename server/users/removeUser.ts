import type { Call } from '../../kit/area';
import type { Collection } from '../../kit/collection';
import type { Row } from '../../kit/row';
import { branchesOf, hasPlayed, removeMessages, removeMessagesGently } from '../chats/records';
import type { Store } from '../collections';
import { removeComment } from '../comments/removing';
import { unfollow } from '../feeds/deeds';
import { hushBanners } from '../notifications/notify';
import type { User } from './types';

type Owned = Row & { _userId?: string; uid?: string };

/** What others see of somebody's doings is taken back with it, and who they are goes at the end. */
const LAST = ['accounts', 'comments', 'follows'];

/**
 * Removes an account with everything that names it as its owner. What came with the server stays, as it came: anybody can be
 * a creator of the sample world for a while, and their stories are everybody's.
 */
export async function removeUser(services: Pick<Call, 'store' | 'documents'>, { _id, uid }: User) {
  const { store } = services;
  // Years of stories take long. They go first: should the server end meanwhile, the account can still be removed.
  for await (const branch of branchesOf(store, { _userId: _id })) {
    await removeMessagesGently(store, branch);
    store.branches.remove(branch._id);
  }
  for (const records of store.everything as Collection<Owned>[]) {
    if (!records.indexes.includes('_userId') || LAST.includes(records.name)) continue;
    const mine: string[] = [];
    for await (const row of records.gently({ _userId: _id })) if (!records.isOwn(row._id)) mine.push(row._id);
    await store.oneByOne(mine, id => records.remove(id));
  }
  await store.oneByOne(saidBy(store, _id), id => {
    // One may have gone with another.
    const left = store.comments.get(id);
    if (left) removeComment(store, left);
    hushBanners(services, id);
  });
  await store.oneByOne(followedBy(store, _id), _targetUserId => {
    if (store.users.get(_targetUserId)) unfollow(store, _id, _targetUserId);
  });
  removeAtOnce(store, { _id, uid });
}

const saidBy = ({ comments }: Store, _id: string) => [
  ...comments.ids({ _userId: _id }),
  ...comments.ids({ _senderId: _id }),
];
const followedBy = ({ follows }: Store, _userId: string) =>
  follows.where({ _userId }).flatMap(({ _id, _targetUserId }) => (follows.isOwn(_id) ? [] : _targetUserId));

/** The same in one step, for whoever has little. */
export function removeAtOnce(store: Store, { _id, uid }: Pick<User, '_id' | 'uid'>) {
  const isOfWorld = store.users.isOwn(_id);
  store.together(() => {
    for (const branchId of store.branches.ids({ _userId: _id })) removeMessages(store, { _id: branchId });
    for (const id of saidBy(store, _id)) {
      // One may have gone with another.
      const left = store.comments.get(id);
      if (left) removeComment(store, left);
    }
    // Whoever they followed has one reader less, and nobody follows or blocks somebody who is gone.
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

/** What there is of everybody who has only looked round. */
const OF_VISITORS = ['accounts', 'branches', 'chats', 'notifications', 'passes', 'players', 'transactions', 'visits'];
/** Stories that they begin. */
const MAX_OF_VISITORS = 20;

/** Whether somebody has said, made, marked or kept anything that they would miss. */
export const hasDoneSomething = (store: Store, { _id: _userId }: Pick<User, '_id'>) =>
  (store.everything as Collection<Owned>[]).some(
    records =>
      records.indexes.includes('_userId') && !OF_VISITORS.includes(records.name) && records.count({ _userId }) > 0,
  ) ||
  store.users.get(_userId)?.usernameChangedAt !== undefined ||
  store.branches.count({ _userId }) > MAX_OF_VISITORS ||
  hasPlayed(store, _userId);
