/*
 * Puts dialog requests into the Redux store and hands the answer back as a promise or through a
 * callback. A request carries its own `onClose`, which whoever renders the dialog must call; for
 * questions, a store subscription settles the promise if the request leaves the state in another
 * way. Snackbar messages go through the same store, but give no answer.
 */
import { i18n } from '@/config/i18n';
import { hideSnackbar, setConfirmation, setModal, setSelection, showSnackbar } from '@/redux/appSlice';
import { store } from '@/redux/store';
import type { ConfirmationRequest, ModalRequest, SelectionRequest, Severity } from '@/types/requests';

export const askConfirmation = (request: Omit<ConfirmationRequest, 'onClose'>) =>
  new Promise<boolean>(resolve => {
    const question: ConfirmationRequest = {
      ...request,
      onClose(confirmed) {
        // Must come before the dispatch: clearing the state runs the `whenGone` listener at once,
        // and its `resolve(false)` would otherwise win over a true answer.
        resolve(confirmed === true);
        store.dispatch(setConfirmation(null));
      },
    };
    store.dispatch(setConfirmation(question));
    whenGone('confirmation', question, () => resolve(false));
  });

export const confirmDiscardChanges = (message = i18n.t('form.unsavedChanges')) =>
  askConfirmation({ message, confirmText: i18n.t('form.leave'), cancelText: i18n.t('form.stay') });

export const askSelection = (request: Omit<SelectionRequest, 'onClose'>) =>
  new Promise<string | undefined>(resolve => {
    const question: SelectionRequest = {
      ...request,
      onClose(key) {
        resolve(key);
        store.dispatch(setSelection(null));
      },
    };
    store.dispatch(setSelection(question));
    whenGone('selection', question, () => resolve(undefined));
  });

/**
 * Calls `then` when a dialog is closed or replaced by another one of its kind. Its promise must resolve in both cases.
 */
function whenGone(kind: 'confirmation' | 'selection', question: object, then: () => void) {
  const stop = store.subscribe(() => {
    // Compares by identity, so unrelated store changes are ignored, while a new request with the
    // same text still counts as a replacement.
    if (store.getState().app[kind] === question) return;
    stop();
    then();
  });
}

export const openModal = ({ onClose, ...request }: ModalRequest) =>
  store.dispatch(
    setModal({
      ...(request as ModalRequest),
      onClose(result) {
        // Closes first, so that a modal opened by the caller's `onClose` isn't cleared again.
        closeModal();
        onClose?.(result);
      },
    }),
  );

export const closeModal = () => {
  store.dispatch(setModal(null));
};

export const hideErrorMessage = () => {
  const { visible, severity } = store.getState().app.snackbar;
  if (visible && (severity === 'error' || severity === 'warning')) store.dispatch(hideSnackbar());
};

export const showMessage = (message: string, severity: Severity = 'success') =>
  store.dispatch(showSnackbar({ message, severity }));
