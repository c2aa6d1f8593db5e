import { SITE } from '@/config/platform';
import { TERMS_VERSION } from '@/constants/account';
import type { RootState } from '@/redux/store';

/** Why somebody with an account is asked for their agreement; null when they are not. Versions are dates. */
export function newTermsFor({ auth: { user }, setting }: RootState) {
  if (!user || user.isAnonymous) return null;
  const version = user.termsAcceptance?.version;
  if (version) return version < TERMS_VERSION ? 'outdated' : null;
  return setting.agreedTerms ? null : 'missing';
}

/** Whether somebody with an account still has to agree to the terms: until then nothing else is put before them. */
export function areTermsPending(state: RootState) {
  const { user } = state.auth;
  if (!user || user.isAnonymous) return false;
  return !state.setting.agreedTerms || newTermsFor(state) !== null;
}

/** Their profile has come over from the partner platform, and they have not been told. */
export const isClaimPending = ({ auth: { user } }: RootState) => Boolean(user?.claimedFrom) && !user?.claimNoticeSeenAt;

/** Nobody has asked yet whether they have an account with the sister edition. It is the last of the three. */
export function isWelcomeDue(state: RootState) {
  const { user } = state.auth;
  if (!SITE.importFromSister || !user || user.isAnonymous || user.sisterWelcomeSeenAt) return false;
  return !areTermsPending(state) && !isClaimPending(state);
}

/** Whether somebody may be asked for push notifications without having asked for it: once a device, after all else. */
export function isPushPromptDue(state: RootState) {
  const { user } = state.auth;
  if (!user || user.isAnonymous || state.setting.pushPromptAnswered || state.app.authModalVisible) return false;
  return !areTermsPending(state) && !isClaimPending(state) && !state.app.nuvoWelcomeVisible;
}
