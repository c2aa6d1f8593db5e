import type { Store } from '../collections';
import { forbidden } from '../kit/errors';

interface Reader {
  store: Store;
  user: { _id: string } | null;
}

/** Something that somebody has made or said; without their name, only the server knows who it was. */
interface Work {
  _userId?: string | null;
  _senderId?: string;
  createdAt?: string;
}

/**
 * Nobody is shown the work, the words and the names of people whom they have blocked: every list asks this. What
 * somebody had said without their name before that stays, or blocking people would tell whose it was.
 */
export function isWelcome({ store, user }: Reader) {
  const blocks = user ? store.blocks.where({ _userId: user._id }) : [];
  const since = new Map(blocks.map(({ _targetUserId, createdAt = '' }) => [_targetUserId, createdAt]));
  return ({ _userId, _senderId = '', createdAt = '' }: Work) =>
    !since.has(_userId ?? '') && !(createdAt >= (since.get(_senderId) ?? '\uffff'));
}

export const hasBlocked = (store: Store, { _id: _userId }: { _id: string }, _targetUserId: string) =>
  store.blocks.one({ _userId, _targetUserId }) !== undefined;

/** Whoever was blocked by one of these people leaves them alone. */
export function leaveAlone(store: Store, by: string, people: (string | null | undefined)[]) {
  if (people.some(_id => _id && hasBlocked(store, { _id }, by)))
    throw forbidden('This person does not want to hear from you.');
}
