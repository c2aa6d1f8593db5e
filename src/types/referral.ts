import type { MediaRef } from './common';

export interface ReferralStatus {
  /** The user's own code for inviting friends. */
  referralCode?: string;
  hasReferee: boolean;
  /** The user who invited the current user. */
  referee?: { username?: string; refereeCode?: string };
  canAddReferral: boolean;
  totalReferred?: number;
}

export interface Referral {
  _id: string;
  username?: string;
  cover?: Pick<MediaRef, 'url'> | null;
  joinedAt: string;
  isActive: boolean;
  /** The current user's share of this user's spending this month, in US dollars. */
  monthlyEarnings: number;
}
