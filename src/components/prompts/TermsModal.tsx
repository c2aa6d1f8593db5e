import { useAppSelector } from '@/redux/store';
import { getReasonToAcceptTerms } from '@/services/auth/oneTimeNotices';
import { agreeToTerms } from '@/services/auth/terms';
import { Terms } from './Terms';

export function TermsModal() {
  // Signed-in users accept the terms for their account, which also counts for the device.
  const isDue = useAppSelector(state => !state.setting.agreedTerms && !getReasonToAcceptTerms(state));
  return isDue && <Terms onAgree={agreeToTerms} />;
}
