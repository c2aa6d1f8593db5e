/*
 * Takes money out of the earnings balance in two ways: as a payout to an account, or converted
 * into credits. Both pass through `takeEarnings`, which checks the balance and books the debit. A
 * payout is stored as pending along with its debit, and `completePayout` decides on it after a
 * simulated delay. A rejection credits the amount back. `completePendingPayouts` sends whatever is
 * still pending through the same step.
 */
import { MIN_CONVERSION_AMOUNT, MIN_WITHDRAWAL } from '@/constants/money';
import { runAfterPromise, runEachAsServer } from '../../kit/background';
import { badRequest } from '../../kit/errors';
import { RateLimiter } from '../../kit/rateLimiter';
import type { SimulatedDelays } from '../../kit/simulatedDelays';
import type { Store } from '../collections';
import type { Documents } from '../documents/documents';
import { addBoughtCredit } from '../earning/boughtCredit';
import { notify } from '../notifications/notify';
import { changeBalance, credit, roundToMillionth } from '../users/ledger';
import { toPayoutAccount } from './accounts';
import type { StoredPayout, StoredPayoutAccount } from './types';
import { isOwnerlessXrpAddress } from './xrpAddresses';

interface Services {
  store: Store;
  documents: Documents;
}

const inDollars = (amount: number) => `$${amount.toFixed(2)}`;

const SIMULATED_PAYOUT_MS = 20_000;

/**
 * Returns the ledger row of the debit, so that a conversion can refer to its `_id`.
 */
function takeEarnings(
  store: Store,
  userId: string,
  amount: number,
  about: { purposeType: string; _payoutId?: string },
) {
  // Rounding removes the noise of sums: a balance of 0.1 + 0.7 is 0.7999999999999999, yet 0.8 can
  // be taken. The message rounds down to cents instead, so that 12.349 is shown as $12.34 and not
  // as more than there is.
  const left = roundToMillionth(Number(store.users.need(userId).earningsBalance ?? 0));
  // The negated comparison also rejects NaN.
  if (!(amount <= left)) throw badRequest(`You only have ${inDollars(Math.floor(left * 100) / 100)} available.`);
  const { purposeType, ...references } = about;
  return changeBalance(store, userId, { type: 'debit', balance: 'earnings', amount, purposeType, references });
}

interface Wish {
  amount: number;
  account: StoredPayoutAccount;
  /**
   * Stored with the payout, where the route looks for it to refuse a second use.
   */
  proof: string;
}

/** The amount is subtracted immediately, so that it can't be paid out twice. */
export function startPayout(
  services: Services & { pace: SimulatedDelays },
  userId: string,
  { amount, account, proof }: Wish,
) {
  const { store, pace } = services;
  // NaN gets past this comparison, but not past the next one, because NaN differs even from
  // itself.
  if (amount < MIN_WITHDRAWAL) throw badRequest(`The minimum payout is ${inDollars(MIN_WITHDRAWAL)}.`);
  if (Number(amount.toFixed(2)) !== amount) throw badRequest('The amount can have at most two decimal places.');
  if (account.accountType === 'wise') throw badRequest('Payouts to Wise are not available at the moment.');
  // The payout keeps its own copy of the account details. `verdictOn` reads that copy, so editing
  // or removing the account during the wait doesn't change the decision.
  const { _id, ...payoutAccountSnapshot } = toPayoutAccount(account);
  const payout = store.together(() => {
    // Added before the debit, because the ledger entry refers to the id of the payout.
    const added = store.payouts.add({
      _userId: userId,
      _payoutAccountId: _id,
      payoutAccountSnapshot,
      amount,
      proof,
      status: 'pending',
    });
    takeEarnings(store, userId, amount, { purposeType: 'payout', _payoutId: added._id });
    return added;
  });
  runAfterPromise(pace.wait(SIMULATED_PAYOUT_MS), () => {
    // The database may have been closed or the payout removed during the wait.
    if (store.database.isOpen && store.payouts.get(payout._id)) completePayout(services, payout._id);
  });
}

interface Verdict {
  isPaid: boolean;
  notes?: string;
}

/** Payouts succeed unless the wallet address has no owner. */
const verdictOn = ({ payoutAccountSnapshot: { crypto } = {} }: StoredPayout): Verdict =>
  isOwnerlessXrpAddress(crypto?.address ?? '')
    ? {
        isPaid: false,
        notes: 'Nobody owns this wallet address, so the money would be lost. The amount was returned to your earnings.',
      }
    : { isPaid: true };

/**
 * Without a `verdict` from the caller, `verdictOn` decides.
 */
export function completePayout(services: Services, id: string, verdict?: Verdict) {
  const { store } = services;
  store.together(() => {
    const payout = store.payouts.need(id);
    // The timer and `completePendingPayouts` can both reach the same payout. Only the first
    // changes it, so there is one refund and one notification.
    if (payout.status !== 'pending') return;
    const { _userId, amount } = payout;
    const { isPaid, notes } = verdict ?? verdictOn(payout);
    const status = isPaid ? 'approved' : 'rejected';
    store.payouts.change(id, { status, notes });
    // Reverses the debit made by `startPayout`: if 50 was taken, 50 goes back to the earnings,
    // with the same payout id as reference.
    if (!isPaid) credit(store, _userId, 'earnings', amount, 'payout-refund', { _payoutId: id });
    notify(services, store.users.need(_userId), {
      type: 'finance',
      category: `withdrawal-${status}`,
      says: isPaid ? 'paidOut' : 'notPaidOut',
      values: { amount: inDollars(amount) },
      body: notes,
      data: { link: '/creation/withdrawal-history' },
    });
  });
}

export function completePendingPayouts(services: Services) {
  runEachAsServer(services.store.payouts.ids({ status: 'pending' }), id => completePayout(services, id));
}

/**
 * Daily limit in dollars for the sample creator. These earnings aren't real, and users could otherwise transfer them to
 * themselves with gifts.
 */
const TRIED_IN_DAY = 20;
/**
 * `take` is given the amount, so the limit counts dollars and not conversions.
 */
const samplePayouts = new RateLimiter(TRIED_IN_DAY, 24 * 3600_000);

/** One dollar becomes 100 credits. */
export function convertEarningsOfUserToCredits(store: Store, userId: string, dollars: number) {
  const amount = roundToMillionth(dollars);
  if (amount < MIN_CONVERSION_AMOUNT) {
    throw badRequest(`The minimum amount is ${inDollars(MIN_CONVERSION_AMOUNT)}.`);
  }
  // Debited first, because the credit entry refers to the row of this debit. NaN passes the
  // minimum above and is refused here.
  const { _id: _earningsRowId } = takeEarnings(store, userId, amount, { purposeType: 'transfer' });
  if (!store.users.isOwn(userId)) return void addBoughtCredit(store, userId, amount, 'transfer', { _earningsRowId });
  if (!samplePayouts.take(userId, amount))
    throw badRequest(`The sample account can convert at most ${inDollars(TRIED_IN_DAY)} a day.`);
  credit(store, userId, 'paid', amount, 'transfer', { _earningsRowId });
}
