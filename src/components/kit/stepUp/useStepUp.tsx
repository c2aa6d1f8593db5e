/*
 * Lets an action wait for a step-up proof by turning two dialogs into promises. The service asks
 * through askSecondFactor or askPassword, which open a dialog and return a promise; the functions
 * that settle it wait in the question ref until the dialog is answered or closed.
 */
import { useEffect, useRef, useState } from 'react';
import { isReauthCancelled, reauthenticateWithProvider } from '@/helpers/identity/reauth';
import { store } from '@/redux/store';
import { createStepUpAuthentication, StepUpCancelled } from '@/services/auth/stepUp';
import { ReauthPasswordModal } from './ReauthPasswordModal';
import { StepUpMfaModal } from './StepUpMfaModal';

interface Question {
  answer: (proof: string) => void;
  cancel: (reason: StepUpCancelled) => void;
}

const CLOSED = { visible: false, busy: false, error: null as string | null };

/** Render `stepUpModal` once on the screen, and run only one action at a time. */
export function useStepUp() {
  const [asksFactor, setAsksFactor] = useState(false);
  const [password, setPassword] = useState(CLOSED);
  const question = useRef<Question | null>(null);

  const ask = () =>
    new Promise<string>((answer, cancel) => {
      // The ref holds one question: a second one would replace it and leave the first promise
      // unsettled.
      question.current = { answer, cancel };
    });
  const settle = (proof: string | null) => {
    const { current } = question;
    // Cleared first, so a later close or unmount finds nothing to settle.
    question.current = null;
    if (proof === null) current?.cancel(new StepUpCancelled());
    else current?.answer(proof);
  };

  // When the screen is closed, the action is cancelled.
  useEffect(() => () => settle(null), []);

  // Created once, so withStepUp keeps its identity; the callbacks written here use just setters,
  // the ref and the store, which don't go stale.
  const [withStepUp] = useState(() =>
    createStepUpAuthentication({
      askSecondFactor() {
        setAsksFactor(true);
        return ask();
      },
      askPassword(error) {
        setPassword({ visible: true, busy: false, error });
        return ask();
      },
      closePassword: () => setPassword(CLOSED),
      linkedProviderIds: () => (store.getState().auth.user?.providers ?? []).map(({ providerId }) => providerId),
      reauthenticate: reauthenticateWithProvider,
      isReauthCancelled,
    }),
  );

  const endFactor = (proof: string | null) => {
    setAsksFactor(false);
    settle(proof);
  };
  const stepUpModal = (
    <>
      <StepUpMfaModal visible={asksFactor} onVerified={endFactor} onClose={() => endFactor(null)} />
      <ReauthPasswordModal
        {...password}
        onSubmit={typed => {
          // The dialog stays open, so that a wrong password can be reported in it.
          setPassword({ ...password, busy: true });
          settle(typed);
        }}
        onClose={() => {
          setPassword(CLOSED);
          settle(null);
        }}
      />
    </>
  );
  return { withStepUp, stepUpModal };
}
