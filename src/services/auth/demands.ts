import { onMfaRequired } from '@/helpers/identity/mfaSignal';
import { setAgeVerificationHandler, setBranchHandler, setHumanCheckHandler } from '@/helpers/net/gates';
import { type Demand, setDemand } from '@/redux/appSlice';
import { store } from '@/redux/store';
import { askForBranch } from '@/services/chat/otherBranch';
import { createCheckpoint } from './checkpoint';

const show = (demand: Demand) => (isVisible: boolean) => {
  store.dispatch(setDemand({ [demand]: isVisible }));
};

export const humanCheck = createCheckpoint({ show: show('humanCheck'), dismissal: 'human check dismissed' });
export const ageCheck = createCheckpoint({ show: show('ageCheck'), dismissal: 'age verification dismissed' });
export const showSessionGate = show('secondFactor');

/**
 * Opens the dialogs for checks that the server requires. It must listen before the first request; the dialogs are
 * loaded when needed. Returns a function that stops listening.
 */
export function answerDemands() {
  setHumanCheckHandler(humanCheck.ask);
  setAgeVerificationHandler(ageCheck.ask);
  setBranchHandler(askForBranch);
  const stop = onMfaRequired(() => showSessionGate(true));
  return () => {
    setHumanCheckHandler(null);
    setAgeVerificationHandler(null);
    setBranchHandler(null);
    stop();
  };
}
