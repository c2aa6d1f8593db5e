import type { MediaRef } from './common';

/** How somebody stands to those they have brought, and to whoever brought them. */
export interface ReferralStatus {
  /** Their own, for friends. */
  referralCode?: string;
  hasReferee: boolean;
  /** Whose code they came with. */
  referee?: { username?: string; refereeCode?: string };
  /** They may still name somebody. */
  canAddReferral: boolean;
  totalReferred?: number;
}

/** Somebody who came with the reader's code. */
export interface Referral {
  _id: string;
  username?: string;
  cover?: Pick<MediaRef, 'url'> | null;
  joinedAt: string;
  isActive: boolean;
  /** Dollars that their spending has brought this month. */
  monthlyEarnings: number;
}
