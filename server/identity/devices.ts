import { ApiError } from '../../kit/errors';
import { runAsClient } from '../../kit/requestContext';
import type { Store } from '../collections';
import { getDeviceKey, type SignInAttempt, type SignInGuessLimiter } from './guesses';
import { hashRandomSecret, isCorrectPassword } from './secrets';
import type { Account } from './types';

const DEVICES_KEPT = 20;

/** Hashing is slow, so the requests of each device are queued. */
export const checkPasswordGuess = (
  guess: SignInGuessLimiter,
  { password, ...claim }: SignInAttempt & { password: string },
) =>
  guess('password', claim, () =>
    runAsClient(getDeviceKey(claim.deviceId), () => isCorrectPassword(password, claim.account?.passwordHash)),
  );

const WAYS_ON = {
  password: 'a new password that you set on this device lets you in at once',
  secondFactor: 'whoever guesses your codes knows your password, and with a new one you can go on at once',
};

/**
 * Wrong guesses by others also block new devices of the owner. The error then suggests resetting the password, which is
 * still possible.
 */
export async function suggestPasswordReset<T>(signIn: Promise<T>, at: keyof typeof WAYS_ON = 'password'): Promise<T> {
  try {
    return await signIn;
  } catch (error) {
    if (!(error instanceof ApiError) || error.status !== 429) throw error;
    const { message, ...rest } = error.body;
    throw new ApiError(429, `${message} Or press “Forgot password?”: ${WAYS_ON[at]}.`, rest);
  }
}

export function rememberDevice(store: Store, { _id }: Account, deviceId: string) {
  const device = hashRandomSecret(deviceId);
  store.accounts.change(_id, ({ devices = [] }) => ({
    devices: [...devices.filter(known => known !== device), device].slice(-DEVICES_KEPT),
  }));
}
