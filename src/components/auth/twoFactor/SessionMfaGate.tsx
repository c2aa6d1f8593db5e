import { StepUpMfaModal } from '@/components/kit/stepUp/StepUpMfaModal';
import { useAppSelector } from '@/redux/store';
import { completeSession, leaveSession } from '@/services/auth/sessionGate';

/** Asks for the second factor that a sign-in still owes, whenever the server refuses to go on without it. */
export function SessionMfaGate() {
  const isOwed = useAppSelector(state => state.app.demands.secondFactor);
  return <StepUpMfaModal visible={isOwed} onVerified={completeSession} onClose={leaveSession} />;
}
