import { randomBytes } from 'node:crypto';
import type { Store } from '../collections';
import type { Account } from './account';
import { rememberDevice } from './devices';
import type { Identity } from './identity';
import { digest } from './secrets';

const SESSION_DAYS = 90;
const CUSTOM_TOKEN_SECONDS = 5 * 60;

interface Services {
  store: Store;
  identity: Identity;
  /** The device that calls. */
  deviceId: string | null;
}

/** A lasting sign-in for one device, which brings the user back when the device has lost its own. */
export async function openSession(
  { store, identity }: Omit<Services, 'deviceId'>,
  account: Account,
  deviceId: string,
  secondFactorProven: boolean,
) {
  const sessionId = randomBytes(24).toString('base64url');
  const seconds = SESSION_DAYS * 24 * 3600;
  const expiresAt = new Date(Date.now() + seconds * 1000).toISOString();
  store.together(() => {
    for (const old of store.sessions.where({ uid: account._id })) {
      if (old.deviceId === deviceId || Date.parse(old.expiresAt) <= Date.now()) store.sessions.remove(old._id);
    }
    identity.addSession(account, { _id: digest(sessionId), deviceId, expiresAt, secondFactorProven });
  });
  return { sessionId, jwt: await identity.tokens.sign('session', { sub: account._id }, seconds), expiresAt };
}

/** What the application exchanges for a sign-in, made once its owner has proven who they are. */
export const customToken = ({ grant }: Identity, account: Account, secondFactorProven: boolean, resumed = false) =>
  grant('custom', account, { secondFactorProven, resumed }, CUSTOM_TOKEN_SECONDS);

/**
 * The answer to a proven sign-in: a token for the identity service and, for devices that give their id, a session. From then
 * on strangers who guess keep nobody out of this device.
 */
export async function loginResult(
  services: Services,
  account: Account,
  { deviceId, secondFactorProven = false }: { deviceId?: string; secondFactorProven?: boolean },
) {
  const device = deviceId ?? services.deviceId;
  if (device) rememberDevice(services.store, account, device);
  return {
    token: await customToken(services.identity, account, secondFactorProven),
    ...(deviceId && { session: await openSession(services, account, deviceId, secondFactorProven) }),
  };
}
