import type { FastifyRequest } from 'fastify';
import type { Access } from '../../kit/area';
import { gate, signInRequired } from '../../kit/errors';
import type { Store } from '../collections';
import { type Identity, owesSecondFactor } from './identity';

const NOBODY = { user: null, signIn: null };

/** The user whose token a request shows, or the network address that it comes from. */
export async function clientOf({ identity, store }: { identity: Identity; store: Store }, request: FastifyRequest) {
  const { authorization } = request.headers;
  const claims = authorization ? await identity.tokens.read('identity', authorization) : null;
  return store.accounts.get(claims?.sub)?._userId ?? request.ip;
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
