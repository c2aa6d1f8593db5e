/*
 * Guards that throw an ApiError when a user may not go on, and otherwise return nothing or the
 * checked work. Guests get a 403 whose data asks for sign-up, while shared sample accounts and
 * sample works are refused for everybody.
 */
import type { Call } from '../../kit/area';
import type { Collection } from '../../kit/collection';
import { ApiError, forbidden } from '../../kit/errors';
import { requireOwner } from '../../kit/lists';
import type { Row } from '../../kit/row';
import { isSampleAccount } from '../identity/account';
import type { User } from './types';

const SAMPLE_ACCOUNT = 'This is a shared sample account, so you can’t do this with it.';

export function requireAccount({ isAnonymous }: User) {
  if (isAnonymous) throw new ApiError(403, 'This needs a full account.', { data: { signUpRequired: true } });
}

/** Sample accounts are shared, so their sign-in methods can't be changed. */
export function requireUnsharedAccount({ store, user }: Pick<Call, 'store' | 'user'>) {
  if (isSampleAccount(store.accounts.need(user.uid)) || store.users.isOwn(user._id))
    throw new ApiError(403, SAMPLE_ACCOUNT);
}

/**
 * Looks at the user record alone and reads no account, unlike `requireUnsharedAccount`.
 */
export function requireUnsharedAccountToModerate({ store, user }: Pick<Call, 'store' | 'user'>) {
  if (store.users.isOwn(user._id)) throw new ApiError(403, SAMPLE_ACCOUNT);
}

/** Sample works are excluded, because every visitor can use their author's account. */
export function requireOwnEditableWork<T extends Row & { _userId?: string | null }>(
  works: Pick<Collection<T>, 'need' | 'isOwn'>,
  id: string,
  user: { _id: string },
): T {
  const work = works.need(id);
  // Ownership comes first, so the message about the sample world reaches only somebody who passed
  // as the owner of the work.
  requireOwner(work as Row & { _userId?: string }, user);
  if (works.isOwn(id)) throw forbidden('This belongs to the sample world, and stays as it is for everybody.');
  return work;
}
