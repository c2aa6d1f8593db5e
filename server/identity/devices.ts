import type { Store } from '../collections';
import { askedBy, asker } from '../kit/asker';
import type { Account } from './account';
import { type Claim, type Guesses, guesserOf } from './guesses';
import { digest, isPassword } from './secrets';

const DEVICES_KEPT = 20;

/** Whether somebody who signs in knows the password. Whoever has done so on this device before waits behind no stranger. */
export function knowsPassword(guess: Guesses, { password, ...claim }: Claim & { password: string }) {
  const { who, device, isKnown } = guesserOf(claim);
  return guess('sign in', claim, () =>
    askedBy(isKnown ? `${who} ${device}` : asker(), () => isPassword(password, claim.account?.passwordHash)),
  );
}

export function rememberDevice(store: Store, { _id }: Account, deviceId: string) {
  const device = digest(deviceId);
  store.accounts.change(_id, ({ devices = [] }) => ({
    devices: [...devices.filter(known => known !== device), device].slice(-DEVICES_KEPT),
  }));
}
