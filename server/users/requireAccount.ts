import { ApiError } from '../kit/errors';
import type { User } from './user';

/** Guests are asked to sign up first. */
export function requireAccount({ isAnonymous }: User) {
  if (isAnonymous) throw new ApiError(403, 'This needs a full account.', { data: { signUpRequired: true } });
}
