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
  /** The proof that let it through, which lets no other through. */
  proof: string;
}
