import type { UserProfile } from '@/types/user';
import type { Store } from '../collections';
import { signInMethods } from '../identity/account';
import type { User } from './user';

/** The whole profile as its owner reads it: what is stored, how they sign in, and what they can spend right now. */
export function profileOf(store: Store, user: User): UserProfile {
  const account = store.accounts.need(user.uid);
  const { welcomedAt: _, ...stored } = user;
  const available = (balance: unknown, reserved: unknown) => Number(balance ?? 0) - Number(reserved ?? 0);
  return {
    reservedFreeBalance: 0,
    reservedPaidBalance: 0,
    ...stored,
    email: account.email,
    providers: signInMethods(account),
    availableFreeBalance: available(user.freeBalance, user.reservedFreeBalance),
    availablePaidBalance: available(user.paidBalance, user.reservedPaidBalance),
    availableEarningsBalance: Number(user.earningsBalance ?? 0),
  };
}
