/*
 * Types the payout responses; the list of accounts is wrapped in `data`, while a single account is
 * returned directly.
 */
import type { PayoutAccount } from '../payout';

export interface PayoutAnswers {
  'GET payout-account': { data: PayoutAccount[] };
  'GET payout-account/:accountId': PayoutAccount;
  'POST payout-account': PayoutAccount;
  'PUT payout-account': PayoutAccount;
  'DELETE payout-account/:accountId': null;
  'GET payout/recent': { _payoutAccountId?: string };
  'POST payout': null;
  'POST earnings/convert-to-paid': null;
}
