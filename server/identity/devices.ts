import type { Store } from '../collections';
import type { Account } from './account';
import { digest } from './secrets';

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

export function rememberDevice(store: Store, { _id }: Account, deviceId: string) {
  const device = digest(deviceId);
  store.accounts.change(_id, ({ devices = [] }) => ({
    devices: [...devices.filter(known => known !== device), device].slice(-DEVICES_KEPT),
  }));
}
