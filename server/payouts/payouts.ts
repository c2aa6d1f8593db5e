import { MIN_CONVERSION_AMOUNT, MIN_WITHDRAWAL } from '@/constants/money';
import { runAfter, runEachAsServer } from '../../kit/background';
import { badRequest } from '../../kit/errors';
import type { Pace } from '../../kit/pace';
import { RateLimiter } from '../../kit/rateLimiter';
import type { Store } from '../collections';
import type { Documents } from '../documents/documents';
import { creditBought } from '../earning/bought';
import { notify } from '../notifications/notify';
import { credit, exact, move } from '../users/ledger';
import { shownAccount } from './accounts';
import type { StoredPayout, StoredPayoutAccount } from './types';
import { isNobodys } from './xrp';

interface Services {
  store: Store;
  documents: Documents;
}

const inDollars = (amount: number) => `$${amount.toFixed(2)}`;

/** What a bank takes days for. */
const PAYING_MS = 20_000;

/** Takes dollars out of what somebody has earned, or refuses with how much there is. */
function takeEarnings(
  store: Store,
  userId: string,
  amount: number,
  about: { purposeType: string; _payoutId?: string },
) {
  const left = exact(Number(store.users.need(userId).earningsBalance ?? 0));
  // Written so that an amount that is no number is refused too.
  if (!(amount <= left)) throw badRequest(`You have ${inDollars(Math.floor(left * 100) / 100)} available.`);
  const { purposeType, ...references } = about;
  return move(store, userId, { type: 'debit', balance: 'earnings', amount, purposeType, references });
}

interface Wish {
  amount: number;
  account: StoredPayoutAccount;
  proof: string;
}

/** Sends earnings on their way. They are gone from the balance at once, so that nothing is paid out twice. */
export function beginPayout(services: Services & { pace: Pace }, userId: string, { amount, account, proof }: Wish) {
  const { store, pace } = services;
  if (amount < MIN_WITHDRAWAL) throw badRequest(`The least that can be paid out is ${inDollars(MIN_WITHDRAWAL)}.`);
  if (Number(amount.toFixed(2)) !== amount) throw badRequest('Payouts are made in whole cents.');
  if (account.accountType === 'wise') throw badRequest('Nothing can be sent to Wise at the moment.');
  const { _id, ...payoutAccountSnapshot } = shownAccount(account);
  const payout = store.together(() => {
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
  runAfter(pace.wait(PAYING_MS), () => {
    if (store.database.isOpen && store.payouts.get(payout._id)) decidePayout(services, payout._id);
  });
}

interface Verdict {
  isPaid: boolean;
  notes?: string;
}

/** Money can be sent to any wallet that belongs to somebody. */
const verdictOn = ({ payoutAccountSnapshot: { crypto } = {} }: StoredPayout): Verdict =>
  isNobodys(crypto?.address ?? '')
    ? { isPaid: false, notes: 'This address belongs to nobody: what is sent there is lost. Your earnings are back.' }
    : { isPaid: true };

/** Ends a payout, once. What was refused is somebody's earnings again. */
export function decidePayout(services: Services, id: string, verdict?: Verdict) {
  const { store } = services;
  store.together(() => {
    const payout = store.payouts.need(id);
    if (payout.status !== 'pending') return;
    const { _userId, amount } = payout;
    const { isPaid, notes } = verdict ?? verdictOn(payout);
    const status = isPaid ? 'approved' : 'rejected';
    store.payouts.change(id, { status, notes });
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

/** What was on its way when the server ended. */
export function settlePayouts(services: Services) {
  runEachAsServer(services.store.payouts.ids({ status: 'pending' }), id => decidePayout(services, id));
}

/**
 * In dollars. Nobody has paid for what a creator of the sample world has earned: others would earn it with their gifts, again
 * and again.
 */
const TRIED_IN_DAY = 20;
const samplePayouts = new RateLimiter(TRIED_IN_DAY, 24 * 3600_000);

/** Makes paid credit of earnings, a dollar for a base unit. */
export function convertEarnings(store: Store, userId: string, dollars: number) {
  const amount = exact(dollars);
  if (amount < MIN_CONVERSION_AMOUNT) {
    throw badRequest(`The least that can be converted is ${inDollars(MIN_CONVERSION_AMOUNT)}.`);
  }
  const { _id: _earningsRowId } = takeEarnings(store, userId, amount, { purposeType: 'transfer' });
  if (!store.users.isOwn(userId)) return void creditBought(store, userId, amount, 'transfer', { _earningsRowId });
  if (!samplePayouts.take(userId, amount))
    throw badRequest(`These are a sample’s earnings: up to ${inDollars(TRIED_IN_DAY)} become credit in a day.`);
  credit(store, userId, 'paid', amount, 'transfer', { _earningsRowId });
}
