import { SITE } from '@/config/platform';
import { TERMS_VERSION } from '@/constants/account';
import type { RootState } from '@/redux/store';

/** Null if the user doesn't have to accept the terms. */
export function getReasonToAcceptTerms({ auth: { user }, setting }: RootState) {
  if (!user || user.isAnonymous) return null;
  const version = user.termsAcceptance?.version;
  if (version) return version < TERMS_VERSION ? 'outdated' : null;
  return setting.agreedTerms ? null : 'missing';
}

export function areTermsPending(state: RootState) {
  const { user } = state.auth;
  if (!user || user.isAnonymous) return false;
  return !state.setting.agreedTerms || getReasonToAcceptTerms(state) !== null;
}

/** Whether the user still has to be informed that their profile was imported from the partner platform. */
export const isImportNoticePending = ({ auth: { user } }: RootState) =>
  Boolean(user?.claimedFrom) && !user?.claimNoticeSeenAt;

/** Whether to ask if the user has an account of the sister edition. The terms and the import notice are shown first. */
export function isSisterAccountQuestionDue(state: RootState) {
  const { user } = state.auth;
  if (!SITE.importFromSister || !user || user.isAnonymous || user.sisterWelcomeSeenAt) return false;
  return !areTermsPending(state) && !isImportNoticePending(state);
}

/** The user is asked once per device, after all other notices. */
export function isPushPromptDue(state: RootState) {
  const { user } = state.auth;
  if (!user || user.isAnonymous || state.setting.pushPromptAnswered || state.app.authModalVisible) return false;
  return !areTermsPending(state) && !isImportNoticePending(state) && !state.app.nuvoWelcomeVisible;
}
