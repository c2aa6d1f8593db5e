import type { Amount } from './amount';
import type { PublicUser } from './common';
import type { Storyline } from './storyline';

/** Where a creator has their earnings sent. */
export interface PayoutAccount {
  _id: string;
  /** "crypto" where it is missing. */
  accountType?: 'crypto' | 'wise';
  /** What its owner calls it. */
  accountName?: string;
  crypto?: { cryptoType?: string; address?: string; destinationTag?: string };
  wise?: { email?: string };
}

export type PayoutStatus = 'pending' | 'approved' | 'rejected';

/** Earnings on their way out. */
export interface Payout {
  _id?: string;
  status: PayoutStatus;
  createdAt?: string;
  /** Why it was refused, or what else there is to say. */
  notes?: string;
  /** The account as it was then. */
  payoutAccountSnapshot?: Partial<PayoutAccount>;
}

/** What a commission was made of, in dollars. */
export interface Earning {
  type: 'referral' | 'storyline' | 'partner';
  downlineBreakdown?: { user?: Partial<Pick<PublicUser, 'username' | 'cover'>>; amount: Amount }[];
  storylineBreakdown?: { storyline?: Partial<Pick<Storyline, 'title' | 'cover'>>; amount: Amount }[];
}
