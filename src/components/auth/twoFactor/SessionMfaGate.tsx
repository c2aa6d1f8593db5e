import { StepUpMfaModal } from '@/components/kit/stepUp/StepUpMfaModal';
import { useAppSelector } from '@/redux/store';
import { completeSession, leaveSession } from '@/services/auth/sessionGate';

/** Asks for the second factor whenever the server refuses a request because the session lacks it. */
export function SessionMfaGate() {
  const isOwed = useAppSelector(state => state.app.demands.secondFactor);
  return <StepUpMfaModal visible={isOwed} onVerified={completeSession} onClose={leaveSession} />;
}
