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

/**
 * Opens the dialogs for checks that the server requires. It must listen before the first request; the dialogs are
 * loaded when needed. Returns a function that stops listening.
 */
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
