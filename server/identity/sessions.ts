import { randomBytes, randomUUID } from 'node:crypto';
import type { Store } from '../collections';
import { rememberDevice } from './devices';
import type { AuthenticatedCaller, IdentityService } from './identity';
import { RESUMED_SESSION_METHOD } from './identityConfirmation';
import { hashRandomSecret } from './secrets';
import type { Account } from './types';

const SESSION_DAYS = 90;
const CUSTOM_TOKEN_SECONDS = 5 * 60;

interface Services {
  store: Store;
  identity: IdentityService;
  deviceId: string | null;
}

/** Creates a long-lived session for a device, with which it can sign in again if its own tokens are lost. */
export async function openDeviceSession(
  { store, identity }: Omit<Services, 'deviceId'>,
  account: Account,
  deviceId: string,
  { _id: _signInId, secondFactorProven }: { _id?: string; secondFactorProven: boolean },
) {
  const sessionId = randomBytes(24).toString('base64url');
  const seconds = SESSION_DAYS * 24 * 3600;
  const expiresAt = new Date(Date.now() + seconds * 1000).toISOString();
  store.together(() => {
    for (const old of store.sessions.where({ uid: account._id })) {
      if (old.deviceId === deviceId || Date.parse(old.expiresAt) <= Date.now()) store.sessions.remove(old._id);
    }
    identity.addSession(account, {
      _id: hashRandomSecret(sessionId),
      deviceId,
      expiresAt,
      secondFactorProven,
      _signInId,
    });
  });
  return { sessionId, jwt: await identity.tokens.sign('session', { sub: account._id }, seconds), expiresAt };
}

interface Proven {
  secondFactorProven: boolean;
  /** The session linked to this sign-in; they end together. */
  session?: string;
  resumed?: boolean;
}

/** A token that the application exchanges for a sign-in, created after the user has proven their identity. */
export const createCustomToken = ({ grant, run }: IdentityService, account: Account, proven: Proven) =>
  grant('custom', account, { jti: randomUUID(), run, ...proven }, CUSTOM_TOKEN_SECONDS);

/**
 * Exchanging the token again (for example after a lost response) returns the same sign-in, or null if that has ended.
 */
export async function exchangeCustomToken(
  { store, identity }: Omit<Services, 'deviceId'>,
  token: string,
): Promise<AuthenticatedCaller | null> {
  const found = await identity.granted('custom', token);
  if (!found) return null;
  const { account, claims } = found;
  if (claims.run !== identity.run) return null;
  if (claims.session && !store.sessions.get(claims.session as string)) return null;
  const before = identity.exchanged.get(claims.jti!);
  if (before) {
    const signIn = store.signIns.get(before);
    return signIn ? { account, signIn } : null;
  }
  const caller = identity.signIn(account, claims.resumed ? RESUMED_SESSION_METHOD : 'custom', {
    secondFactorProven: claims.secondFactorProven === true,
    _sessionId: claims.session as string | undefined,
  });
  identity.exchanged.set(claims.jti!, caller.signIn._id);
  return caller;
}

export async function createLoginResult(
  services: Services,
  account: Account,
  { deviceId, secondFactorProven = false }: { deviceId?: string; secondFactorProven?: boolean },
) {
  const device = deviceId ?? services.deviceId;
  if (device) rememberDevice(services.store, account, device);
  const session = deviceId ? await openDeviceSession(services, account, deviceId, { secondFactorProven }) : undefined;
  const proven = { secondFactorProven, ...(session && { session: hashRandomSecret(session.sessionId) }) };
  return { token: await createCustomToken(services.identity, account, proven), ...(session && { session }) };
}
