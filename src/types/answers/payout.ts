import type { PayoutAccount } from '../payout';

/** What the calls answer by which creators get at their earnings. */
export interface PayoutAnswers {
  'GET payout-account': { data: PayoutAccount[] };
  'GET payout-account/:accountId': PayoutAccount;
  'POST payout-account': PayoutAccount;
  'PUT payout-account': PayoutAccount;
  'DELETE payout-account/:accountId': null;
  /** Into which account the last payout went. */
  'GET payout/recent': { _payoutAccountId?: string };
  'POST payout': null;
  'POST earnings/convert-to-paid': null;
}
