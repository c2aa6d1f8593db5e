import type { Call } from '../../kit/area';
import type { Collection } from '../../kit/collection';
import { ApiError, forbidden } from '../../kit/errors';
import { requireOwner } from '../../kit/lists';
import type { Row } from '../../kit/row';
import { isSample } from '../identity/account';
import type { User } from './types';

/** Guests are asked to sign up first. */
export function requireAccount({ isAnonymous }: User) {
  if (isAnonymous) throw new ApiError(403, 'This needs a full account.', { data: { signUpRequired: true } });
}

/** Nobody locks a sample account, which is everybody's. */
export function requireOwnAccount({ store, user }: Pick<Call, 'store' | 'user'>) {
  if (isSample(store.accounts.need(user.uid)) || store.users.isOwn(user._id))
    throw new ApiError(403, 'This sample account is everybody’s, and stays open.');
}

/** Whoever borrows such an account decides nothing about other people and their words, nor what all see of its owner. */
export function requireOwnSay({ store, user }: Pick<Call, 'store' | 'user'>) {
  if (store.users.isOwn(user._id))
    throw new ApiError(403, 'This sample account is everybody’s, and has no say in this.');
}

/** Somebody's own work, to be changed or taken away. Anybody can be an author of the sample world for a while. */
export function requireOwnWork<T extends Row & { _userId?: string | null }>(
  works: Pick<Collection<T>, 'need' | 'isOwn'>,
  id: string,
  user: { _id: string },
): T {
  const work = works.need(id);
  requireOwner(work as Row & { _userId?: string }, user);
  if (works.isOwn(id)) throw forbidden('This belongs to the sample world, and stays as it is for everybody.');
  return work;
}
