/*
 * Works out who sends a request and whether the access level of a call admits them. Access
 * 'public' skips the lookup of the caller, 'anyone' goes on without one, and 'user' and 'unproven'
 * refuse a request that has none.
 */
import type { FastifyRequest } from 'fastify';
import type { CallAccess } from '../../kit/area';
import { createErrorWithDialogCode, signInRequiredError } from '../../kit/errors';
import type { Store } from '../collections';
import { type IdentityService, needsSecondFactor } from './identity';

const NOBODY = { user: null, signIn: null };

export async function identifyRequestClient(
  { identity, store }: { identity: IdentityService; store: Store },
  request: FastifyRequest,
) {
  const { authorization } = request.headers;
  const claims = authorization ? await identity.tokens.read('identity', authorization) : null;
  // Falls back to the network address when no account is found, so there is a key for signed-out
  // clients too.
  return store.accounts.get(claims?.sub)?._userId ?? request.ip;
}

export async function authenticateRequest(identity: IdentityService, request: FastifyRequest, access: CallAccess) {
  const caller = access === 'public' ? null : await identity.callerOf(request);
  if (!caller) {
    if (access === 'user' || access === 'unproven') throw signInRequiredError();
    return NOBODY;
  }
  const { user, signIn } = caller;
  // Only 'unproven' lets through a caller who still owes the second factor.
  if (access === 'unproven' || !needsSecondFactor(caller)) return { user, signIn };
  // Public data is sent even before the second factor was entered, because the application shows it behind the dialog.
  if (access === 'anyone') return NOBODY;
  throw createErrorWithDialogCode(401, 'MFA_REQUIRED', 'Please confirm your sign-in with your second factor.');
}
