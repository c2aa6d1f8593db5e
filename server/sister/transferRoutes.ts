/*
 * Lets a user move credits from the sister edition into the paid balance, up to 250 units in
 * total. statusOf works out what is left from the units already transferred; the post call checks
 * the amount against it, saves the new total and then credits the ledger. Requests and saved
 * totals are in units, while the ledger holds units divided by MANA_MULTIPLIER.
 */
import { MANA_MULTIPLIER } from '@/constants/money';
import type { SisterTransferStatus } from '@/types/wallet';
import { type Call, defineApiArea } from '../../kit/area';
import { badRequest } from '../../kit/errors';
import { count } from '../../kit/shape';
import { credit } from '../users/ledger';
import { findReceivedRewards, saveReceivedRewards } from '../users/oneTimeRewards';
import { requireAccount } from '../users/requireAccount';

const CREDITS_IN_SISTER_EDITION = 250;

type Owner = Pick<Call, 'store' | 'user' | 'identity'>;

export const sisterTransferRoutes = defineApiArea(({ get, post }) => {
  get('sister-transfer', call => statusOf(call));

  post('sister-transfer/in', { body: { amount: count } }, ({ body: { amount }, ...call }) => {
    const { store, user } = call;
    requireAccount(user);
    const { sisterAvailable = 0 } = statusOf(call);
    if (amount > sisterAvailable) throw badRequest(`You can transfer at most ${sisterAvailable} credits.`);
    // Has to run before credit. With 100 transferred and 50 coming it saves 150; after credit the
    // ledger would already give 150, and 200 would be saved.
    saveTransferredCredits(call, getTransferredCredits(call) + amount);
    credit(store, user._id, 'paid', amount / MANA_MULTIPLIER, 'transfer');
    return { units: amount };
  });
});

function getTransferredCredits({ store, user, identity }: Owner) {
  const own = store.transactions
    .where({ _userId: user._id, purposeType: 'transfer', balanceType: 'paid' })
    // Converted earnings have the same reason in the ledger as transfers from the sister edition, so they are excluded.
    .filter(({ _earningsRowId }) => !_earningsRowId)
    .reduce((sum, { amount }) => sum + amount * MANA_MULTIPLIER, 0);
  const given = findReceivedRewards(store, identity.safe.mark, store.accounts.need(user.uid));
  // The same transfer can stand in both places, so the larger total counts, not the sum. With an
  // empty ledger and 100 saved, 150 of the 250 are left.
  return Math.max(own, given?.sisterUnits ?? 0);
}

/** Also called before an account is deleted, because older transfers were not saved separately. */
export const saveTransferredCredits = (
  { store, user, identity }: Owner,
  units = getTransferredCredits({ store, user, identity }),
) => saveReceivedRewards(store, identity.safe.mark, store.accounts.need(user.uid), { sisterUnits: units });

/**
 * Guests get 0 without a look at earlier transfers, which would need an account row.
 */
function statusOf(call: Owner): SisterTransferStatus {
  const { isAnonymous, username } = call.user;
  return {
    eligible: !isAnonymous,
    canTransferIn: !isAnonymous,
    sisterAvailable: !isAnonymous
      ? Math.max(0, Math.round(CREDITS_IN_SISTER_EDITION - getTransferredCredits(call)))
      : 0,
    sisterName: 'VELMORA NUVO',
    sisterUsername: username,
  };
}
