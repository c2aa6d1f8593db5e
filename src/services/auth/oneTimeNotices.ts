import { SITE } from '@/config/platform';
import { TERMS_VERSION } from '@/constants/account';
import type { RootState } from '@/redux/store';

/** Whether somebody with an account still has to agree to the terms: until then nothing else is put before them. */
export function areTermsPending({ auth: { user }, setting }: RootState) {
  if (!user || user.isAnonymous) return false;
  return !setting.agreedTerms || (user.termsAcceptance?.version ?? '') < TERMS_VERSION;
}

/** Their profile has come over from the partner platform, and they have not been told. */
export const isClaimPending = ({ auth: { user } }: RootState) => Boolean(user?.claimedFrom) && !user?.claimNoticeSeenAt;

/** Nobody has asked yet whether they have an account with the sister edition. It is the last of the three. */
export function isWelcomeDue(state: RootState) {
  const { user } = state.auth;
  if (!SITE.importFromSister || !user || user.isAnonymous || user.sisterWelcomeSeenAt) return false;
  return !areTermsPending(state) && !isClaimPending(state);
}
