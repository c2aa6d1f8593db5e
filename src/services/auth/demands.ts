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
 * Listens for what the server may demand of the very first request already; the dialogs are fetched when they are
 * needed. Answers the function that ends the listening.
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
