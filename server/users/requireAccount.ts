import type { Call } from '../kit/area';
import { ApiError } from '../kit/errors';
import type { User } from './user';

/** Guests are asked to sign up first. */
export function requireAccount({ isAnonymous }: User) {
  if (isAnonymous) throw new ApiError(403, 'This needs a full account.', { data: { signUpRequired: true } });
}

/** Nobody locks an account of the sample world, which is everybody's. */
export function requireOwnAccount({ store, user }: Pick<Call, 'store' | 'user'>) {
  if (store.users.isOwn(user._id)) throw new ApiError(403, 'This sample account is everybody’s, and stays open.');
}
