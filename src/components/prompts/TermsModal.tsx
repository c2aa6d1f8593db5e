import { useAppSelector } from '@/redux/store';
import { newTermsFor } from '@/services/auth/oneTimeNotices';
import { agreeToTerms } from '@/services/auth/terms';
import { Terms } from './Terms';

/** Nobody uses the application on this device before they have agreed to its terms. */
export function TermsModal() {
  // Somebody with an account is asked in its name, which answers for the device too.
  const isDue = useAppSelector(state => !state.setting.agreedTerms && !newTermsFor(state));
  return isDue && <Terms onAgree={agreeToTerms} />;
}
