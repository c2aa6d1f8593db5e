import { onMfaRequired } from '@/helpers/identity/mfaSignal';
import { setAgeVerificationHandler, setBranchConflictHandler, setHumanCheckHandler } from '@/helpers/net/userChecks';
import { type RequiredCheck, setRequiredChecks } from '@/redux/appSlice';
import { store } from '@/redux/store';
import { resolveBranchConflict } from '@/services/chat/branchConflict';
import { createRequiredCheck } from './userCheck';

const show = (demand: RequiredCheck) => (isVisible: boolean) => {
  store.dispatch(setRequiredChecks({ [demand]: isVisible }));
};

export const humanCheck = createRequiredCheck({ show: show('humanCheck'), dismissal: 'human check dismissed' });
export const requiredAgeCheck = createRequiredCheck({
  show: show('ageCheck'),
  dismissal: 'age verification dismissed',
});
export const showSecondFactorDialog = show('secondFactor');

/** Call this before the first request; it returns a function that stops listening. */
export function listenForRequiredChecks() {
  setHumanCheckHandler(humanCheck.ask);
  setAgeVerificationHandler(requiredAgeCheck.ask);
  setBranchConflictHandler(resolveBranchConflict);
  const stop = onMfaRequired(() => showSecondFactorDialog(true));
  return () => {
    setHumanCheckHandler(null);
    setAgeVerificationHandler(null);
    setBranchConflictHandler(null);
    stop();
  };
}
