import type { Store } from '../collections';
import { payInvitedUserBonus } from '../earning/commissions';
import { credit } from './ledger';

/** In units of 100 credits. */
const WELCOME_CREDIT = { free: 9, paid: 5 };
/** In units of 100 credits. Guests get this credit, too. */
export const NEW_USER_FREE_CREDIT = 1;

export function giveWelcomeCredit(store: Store, _id: string) {
  credit(store, _id, 'free', WELCOME_CREDIT.free, 'register');
  credit(store, _id, 'paid', WELCOME_CREDIT.paid, 'register');
  payInvitedUserBonus(store, _id);
}
