/*
 * Puts the terms dialog in its "update" mode for as long as the store yields a reason to accept,
 * and words the notice after that reason.
 */
import { useTranslation } from 'react-i18next';
import { useAppSelector } from '@/redux/store';
import { getReasonToAcceptTerms } from '@/services/auth/oneTimeNotices';
import { agreeToTerms, declineTerms } from '@/services/auth/terms';
import { Terms } from './Terms';

/**
 * Needs a key for each reason the selector can return.
 */
const NOTICES = { outdated: 'termsModal.updatedNotice', missing: 'termsModal.acceptNotice' };

export function TermsUpdateModal() {
  const { t } = useTranslation();
  const reason = useAppSelector(getReasonToAcceptTerms);
  return reason && <Terms mode="update" notice={t(NOTICES[reason])} onAgree={agreeToTerms} onDecline={declineTerms} />;
}
