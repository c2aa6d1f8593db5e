import { MANA_MULTIPLIER } from '@/constants/money';
import type { SisterTransferStatus } from '@/types/wallet';
import type { Store } from '../collections';
import { area } from '../kit/area';
import { badRequest } from '../kit/errors';
import { count } from '../kit/shape';
import { credit } from '../users/ledger';
import { requireAccount } from '../users/requireAccount';
import type { User } from '../users/user';

/** Stands in for the sister edition: everybody with an account has so many units there. */
const UNITS = 250;

/** Paid credit that moves here from the sister edition, and never back. */
export const sisterTransfer = area(({ get, post }) => {
  get('sister-transfer', ({ user, store }) => statusOf(store, user));

  post('sister-transfer/in', { body: { amount: count } }, ({ body: { amount }, user, store }) => {
    requireAccount(user);
    const { sisterAvailable = 0 } = statusOf(store, user);
    if (amount > sisterAvailable) throw badRequest(`Only ${sisterAvailable} can be brought here.`);
    credit(store, user._id, 'paid', amount / MANA_MULTIPLIER, 'transfer');
    return { units: amount };
  });
});

/** How many units somebody has brought here, also to an account that they have given up. */
export const unitsMoved = (store: Store, { _id, sisterUnitsBefore = 0 }: User) =>
  store.transactions
    .where({ _userId: _id, purposeType: 'transfer', balanceType: 'paid' })
    // Earnings become credit under the same word.
    .filter(({ _earningsRowId }) => !_earningsRowId)
    .reduce((sum, { amount }) => sum + amount * MANA_MULTIPLIER, sisterUnitsBefore);

function statusOf(store: Store, user: User): SisterTransferStatus {
  const { isAnonymous, username } = user;
  return {
    eligible: !isAnonymous,
    canTransferIn: !isAnonymous,
    sisterAvailable: isAnonymous ? 0 : Math.max(0, Math.round(UNITS - unitsMoved(store, user))),
    sisterName: 'VELMORA NUVO',
    sisterUsername: username,
  };
}
