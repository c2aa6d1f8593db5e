import type { Payout, PayoutAccount } from '@/types/payout';
import type { Row } from '../../kit/row';

export interface StoredPayoutAccount extends PayoutAccount, Row {
  _userId: string;
}

export interface StoredPayout extends Payout, Row {
  _id: string;
  _userId: string;
  _payoutAccountId: string;
  amount: number;
  /** Id of the confirmation that allowed this payout; it can't be used again. */
  proof: string;
}
