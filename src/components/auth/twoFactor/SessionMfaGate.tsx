/*
 * Opens the step-up dialog whenever the store says that a second factor is owed; verifying
 * completes the pending sign-in and closing cancels it.
 */
import { StepUpMfaModal } from '@/components/kit/stepUp/StepUpMfaModal';
import { useAppSelector } from '@/redux/store';
import { cancelSecondFactorSignIn, completeSecondFactorSignIn } from '@/services/auth/secondFactorSignIn';

export function SessionMfaGate() {
  const isOwed = useAppSelector(state => state.app.demands.secondFactor);
  return <StepUpMfaModal visible={isOwed} onVerified={completeSecondFactorSignIn} onClose={cancelSecondFactorSignIn} />;
}
