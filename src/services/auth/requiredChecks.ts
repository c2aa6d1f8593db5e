/*
 * Connects demands for user checks from the network and identity helpers to dialogs whose
 * visibility goes through the Redux store. The human and age checks are objects whose ask function
 * becomes the handler, while a branch conflict goes straight to its resolver. The second factor
 * has only a visibility switch: the listener turns it on, and secondFactorSignIn turns it off.
 */
import { onMfaRequired } from '@/helpers/identity/mfaSignal';
import { setAgeVerificationHandler, setBranchConflictHandler, setHumanCheckHandler } from '@/helpers/net/userChecks';
import { type RequiredUserCheck, setRequiredChecks } from '@/redux/appSlice';
import { store } from '@/redux/store';
import { resolveBranchConflict } from '@/services/chat/branchConflict';
import { createRequiredUserCheck } from './userCheck';

/**
 * Binds the name of one check, so its owner only passes true or false.
 */
const show = (demand: RequiredUserCheck) => (isVisible: boolean) => {
  store.dispatch(setRequiredChecks({ [demand]: isVisible }));
};

export const humanCheck = createRequiredUserCheck({ show: show('humanCheck'), dismissal: 'human check dismissed' });
export const requiredAgeCheck = createRequiredUserCheck({
  show: show('ageCheck'),
  dismissal: 'age verification dismissed',
});
export const showSecondFactorDialog = show('secondFactor');

/** Call this before the first request; it returns a function that stops listening. */
export function listenForRequiredUserChecks() {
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
