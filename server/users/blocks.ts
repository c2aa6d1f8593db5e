import { badRequest, forbidden } from '../../kit/errors';
import type { Store } from '../collections';

interface Reader {
  store: Store;
  user: { _id: string } | null;
}

/** Something that somebody has made or said; who said what is unsigned, only the server knows. */
interface Work {
  _userId?: string | null;
}

/**
 * Nobody is shown the work, the words and the names of people whom they have blocked: every list asks this. What somebody
 * says without their name stays, whenever they do, or blocking people would tell whose it is.
 */
export function isNotBlocked({ store, user }: Reader) {
  const blocked = new Set(
    user ? store.blocks.where({ _userId: user._id }).map(({ _targetUserId }) => _targetUserId) : [],
  );
  return ({ _userId }: Work) => !blocked.has(_userId ?? '');
}

/**
 * The same for everybody who looks at the pages of these people: what others have put there whom they have blocked, they
 * could neither see nor take away.
 */
export function mayInteract(store: Store, owners: readonly (string | null | undefined)[]) {
  const tests = [...new Set(owners)].flatMap(_id => (_id ? isNotBlocked({ store, user: { _id } }) : []));
  return (work: Work) => tests.every(isShown => isShown(work));
}

export const hasBlocked = (store: Store, { _id: _userId }: { _id: string }, _targetUserId: string) =>
  store.blocks.one({ _userId, _targetUserId }) !== undefined;

/** Where one of them has blocked the other, neither hears of what the other does. */
export const isBlockedEitherWay = (store: Store, one: string, other: string) =>
  hasBlocked(store, { _id: one }, other) || hasBlocked(store, { _id: other }, one);

export const isUnwelcome = () => forbidden('This person does not want to hear from you.');

/** Nobody can block whom they don't know. Whoever takes away what came without a name hears no more of that from its sender. */
export function hush(store: Store, { _id: _userId }: { _id: string }, _targetUserId: string) {
  if (!store.hushed.where({ _userId }).some(one => one._targetUserId === _targetUserId))
    store.hushed.add({ _userId, _targetUserId });
}

/** Whether somebody has to sign what they say to this person. */
export const mustSign = (store: Store, _userId: string, by: string) =>
  store.hushed.where({ _userId }).some(({ _targetUserId }) => _targetUserId === by);

/** Whoever was blocked by one of these people leaves them alone, and so does whoever has blocked them: they couldn't answer. */
export function leaveAlone(store: Store, by: string, people: (string | null | undefined)[]) {
  for (const _id of people) {
    if (!_id) continue;
    if (hasBlocked(store, { _id }, by)) throw isUnwelcome();
    if (hasBlocked(store, { _id: by }, _id)) throw badRequest('You have blocked this person. Unblock them first.');
  }
}
