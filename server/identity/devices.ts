import type { Store } from '../collections';
import { askedBy, asker } from '../kit/asker';
import type { Account } from './account';
import type { Attempts } from './attempts';
import { digest, isPassword } from './secrets';

const DEVICES_KEPT = 20;
const LONGEST_NAME = 300;

/**
 * Whose misses a wrong password or code counts among: a device that has signed in to the account before has its own count, all
 * others share one. So no stranger can lock the owner out.
 */
export function guesserOf(account: Account | undefined, named: string, deviceId?: string | null) {
  const device = deviceId && digest(deviceId);
  const who = `password ${account?._id ?? named.slice(0, LONGEST_NAME).trim().toLowerCase()}`;
  return device && account?.devices?.includes(device) ? `${who} ${device}` : who;
}

interface Guess {
  /** Whom the name belongs to, if anybody. */
  account: Account | undefined;
  named: string;
  password: string;
  deviceId?: string | null;
}

/** Whether somebody who signs in knows the password. Whoever has done so on this device before waits behind no stranger. */
export function knowsPassword(attempts: Attempts, { account, named, password, deviceId }: Guess) {
  const guesser = guesserOf(account, named, deviceId);
  const isStranger = guesser === guesserOf(account, named);
  return attempts.guard(guesser, () =>
    askedBy(isStranger ? asker() : guesser, () => isPassword(password, account?.passwordHash)),
  );
}

export function rememberDevice(store: Store, { _id }: Account, deviceId: string) {
  const device = digest(deviceId);
  store.accounts.change(_id, ({ devices = [] }) => ({
    devices: [...devices.filter(known => known !== device), device].slice(-DEVICES_KEPT),
  }));
}
