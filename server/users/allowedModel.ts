/*
 * Passes if the model isn't premium or the user isn't anonymous; otherwise throws a 403 error with
 * `signUpRequired` in its data.
 */
import { ApiError } from '../../kit/errors';
import type { Store } from '../collections';
import type { User } from './types';

export function requireAllowedModel(store: Store, user: User, llmId: string) {
  if (!store.llms.need(llmId).premium || !user.isAnonymous) return;
  throw new ApiError(403, 'This model needs a full account.', { data: { signUpRequired: true } });
}
