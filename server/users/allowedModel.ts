import { ApiError } from '../../kit/errors';
import type { Store } from '../collections';
import type { User } from './types';

/** Refuses a model that is not there, and to a guest one that is paid with bought credit only. */
export function requireModel(store: Store, user: User, llmId: string) {
  if (!store.llms.need(llmId).premium || !user.isAnonymous) return;
  throw new ApiError(403, 'This model needs a full account.', { data: { signUpRequired: true } });
}
