/*
 * The POST route stores the current time on the user, and the status route derives `verified` from
 * whether that time exists. `required` is false for everyone.
 */
import { defineApiArea } from '../../kit/area';
import { oneOf } from '../../kit/shape';

/** No verification service is available, so every request succeeds. */
export const ageVerificationRoutes = defineApiArea(({ get, post }) => {
  post('age-verification/session', { body: { method: oneOf('selfie', 'document') } }, ({ user, store }) => {
    store.users.change(user._id, { ageVerifiedAt: new Date().toISOString() });
    return { alreadyVerified: true };
  });

  get('age-verification/status', ({ user }) => ({ verified: Boolean(user.ageVerifiedAt), required: false }));
});
