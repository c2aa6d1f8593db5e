import type { Amount } from './amount';
import type { PublicUser } from './common';
import type { Storyline } from './storyline';

export interface PayoutAccount {
  _id: string;
  /** Kind of account; missing means "crypto". */
  accountType?: 'crypto' | 'wise';
  accountName?: string;
  crypto?: { cryptoType?: string; address?: string; destinationTag?: string };
  wise?: { email?: string };
}

export type PayoutStatus = 'pending' | 'approved' | 'rejected';

export interface Payout {
  _id?: string;
  status: PayoutStatus;
  createdAt?: string;
  /** Reason for a refusal, or other remarks. */
  notes?: string;
  payoutAccountSnapshot?: Partial<PayoutAccount>;
}

/** Amounts are in US dollars. */
export interface Earning {
  type: 'referral' | 'storyline' | 'partner';
  downlineBreakdown?: { user?: Partial<Pick<PublicUser, 'username' | 'cover'>>; amount: Amount }[];
  storylineBreakdown?: { storyline?: Partial<Pick<Storyline, 'title' | 'cover'>>; amount: Amount }[];
}
