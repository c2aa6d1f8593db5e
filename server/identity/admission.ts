import type { FastifyRequest } from 'fastify';
import { placeOf } from '../../kit/address';
import type { Access } from '../../kit/area';
import { gate, signInRequired } from '../../kit/errors';
import { type Claims, type Identity, owesSecondFactor } from './identity';

const NOBODY = { user: null, signIn: null };

/**
 * Whose call it is, as its token says; strangers are known by where they call from. Guests of one place share its line:
 * anybody can be a thousand of them.
 */
export async function senderOf({ tokens }: Identity, request: FastifyRequest, access: Access) {
  const token = access === 'public' ? undefined : request.headers.authorization;
  const place = placeOf(request);
  const claims = token ? await tokens.read('identity', token) : null;
  const { sub: who = place, email, firebase = {} } = (claims ?? {}) as Partial<Claims>;
  const isMember = Boolean(email) || Object.keys(firebase.identities ?? {}).length > 0;
  return { who, line: isMember ? who : place };
}

/** Lets a call in and says whose it is, as far as they have proven it; refuses it where its access asks for more. */
export async function admit(identity: Identity, request: FastifyRequest, access: Access) {
  const caller = access === 'public' ? null : await identity.callerOf(request);
  if (!caller) {
    if (access === 'user' || access === 'unproven') throw signInRequired();
    return NOBODY;
  }
  const { user, signIn } = caller;
  if (access === 'unproven' || !owesSecondFactor(caller)) return { user, signIn };
  // What every visitor may see is not worth a proof: it shows behind the question for it.
  if (access === 'anyone') return NOBODY;
  throw gate(401, 'MFA_REQUIRED', 'Please confirm your sign-in with your second factor.');
}
