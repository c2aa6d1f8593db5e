/*
 * Types the responses for referrals and tracking; in the referral list, both the entries and the
 * page count can be missing.
 */
import type { Referral, ReferralStatus } from '../referral';

export interface ReferralAnswers {
  'GET users/referral/status': ReferralStatus;
  'GET users/referral/list': { referrals?: Referral[]; pagination?: { totalPages?: number } };
  'POST users/referral': null;
  'POST users/utm': { success: boolean; alreadyExists: boolean };
  'POST auth/track-referral': null;
  'POST auth/track-utm': null;
}
