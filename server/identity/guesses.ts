import { LRUCache } from 'lru-cache';
import { ApiError } from '../../kit/errors';
import { RateLimiter } from '../../kit/rateLimiter';
import { clientId } from '../../kit/requestContext';
import { hashRandomSecret } from './secrets';
import type { Account } from './types';

const HOUR_MS = 3600_000;
const FREE_GUESSES = 5;
const FIRST_WAIT_MS = 15_000;
const LONGEST_WAIT_MS = 15 * 60_000;

export interface SignInAttempt {
  account: Account | undefined;
  named: string;
  deviceId?: string | null;
}

/** Callers without a device id are identified by their network address. */
export const getDeviceKey = (deviceId: string | null | undefined) => hashRandomSecret(deviceId || clientId());

export const isKnownDevice = (account: Account | undefined, deviceId: string | null | undefined) =>
  account?.devices?.includes(getDeviceKey(deviceId)) === true;

/**
 * Limits guessing of passwords and codes. After five wrong guesses for an account, each further one blocks the device,
 * for twice as long each time. All devices unknown to the account share another limit, so that inventing device ids
 * doesn't help. Known devices are never blocked by the guesses of others.
 */
export function createSignInGuessLimiter(now = Date.now) {
  const wrong = new LRUCache<string, { count: number; openAt: number }>({ max: 100_000 });
  const ofUnknownDevices = {
    password: new RateLimiter(30, HOUR_MS, now),
    // This limit is lower, because the password is already known at this point and only six digits remain.
    'second factor': new RateLimiter(20, 24 * HOUR_MS, now),
    code: new RateLimiter(60, 24 * HOUR_MS, now),
  };

  /** A guess is counted when it starts, so that many parallel guesses don't help. */
  function begin(guesser: string) {
    const { count, openAt } = wrong.get(guesser) ?? { count: 0, openAt: 0 };
    const wait = openAt - now();
    if (wait > 0) throw tooMany(wait);
    const next = openAt < now() - HOUR_MS ? 1 : count + 1;
    const pause = next < FREE_GUESSES ? 0 : Math.min(FIRST_WAIT_MS * 2 ** (next - FREE_GUESSES), LONGEST_WAIT_MS);
    wrong.set(guesser, { count: next, openAt: now() + pause });
  }

  /** A truthy result means that the guess was correct; it isn't counted then. */
  return async <T>(
    what: keyof typeof ofUnknownDevices,
    { account, named, deviceId }: SignInAttempt,
    guess: () => T | Promise<T>,
  ): Promise<T> => {
    // Changing the password resets the counter.
    const target = account ? `${account._id} ${account.era ?? 0}` : hashRandomSecret(named.trim().toLowerCase());
    const guesser = `${what} ${target} ${getDeviceKey(deviceId)}`;
    const limit = isKnownDevice(account, deviceId) ? undefined : ofUnknownDevices[what];
    begin(guesser);
    if (limit && !limit.take(target)) throw tooMany(HOUR_MS);
    const result = await guess();
    if (result) {
      wrong.delete(guesser);
      limit?.giveBack(target);
    }
    return result;
  };
}

export type SignInGuessLimiter = ReturnType<typeof createSignInGuessLimiter>;

function tooMany(wait: number) {
  const seconds = Math.ceil(wait / 1000);
  const time = seconds < 90 ? `${seconds} seconds` : `${Math.ceil(seconds / 60)} minutes`;
  return new ApiError(429, `Too many attempts. Please try again in ${time}.`, { data: 'TOO_MANY_ATTEMPTS' });
}
