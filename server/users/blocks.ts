import type { Store } from '../collections';
import { badRequest, forbidden } from '../kit/errors';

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
export function isWelcome({ store, user }: Reader) {
  const blocked = new Set(
    user ? store.blocks.where({ _userId: user._id }).map(({ _targetUserId }) => _targetUserId) : [],
  );
  return ({ _userId }: Work) => !blocked.has(_userId ?? '');
}

export const hasBlocked = (store: Store, { _id: _userId }: { _id: string }, _targetUserId: string) =>
  store.blocks.one({ _userId, _targetUserId }) !== undefined;

/** Where one of them has blocked the other, neither hears of what the other does. */
export const isApart = (store: Store, one: string, other: string) =>
  hasBlocked(store, { _id: one }, other) || hasBlocked(store, { _id: other }, one);

export const isUnwelcome = () => forbidden('This person does not want to hear from you.');

/** Whoever was blocked by one of these people leaves them alone, and so does whoever has blocked them: they couldn't answer. */
export function leaveAlone(store: Store, by: string, people: (string | null | undefined)[]) {
  for (const _id of people) {
    if (!_id) continue;
    if (hasBlocked(store, { _id }, by)) throw isUnwelcome();
    if (hasBlocked(store, { _id: by }, _id)) throw badRequest('You have blocked this person. Unblock them first.');
  }
}
