import { i18n } from '@/config/i18n';
import { hideSnackbar, setConfirmation, setModal, setSelection, showSnackbar } from '@/redux/appSlice';
import { store } from '@/redux/store';
import type { ConfirmationRequest, ModalRequest, SelectionRequest, Severity } from '@/types/requests';

/** Asks a question above everything; true when it was confirmed. */
export const askConfirmation = (request: Omit<ConfirmationRequest, 'onClose'>) =>
  new Promise<boolean>(resolve => {
    const question: ConfirmationRequest = {
      ...request,
      onClose(confirmed) {
        resolve(confirmed === true);
        store.dispatch(setConfirmation(null));
      },
    };
    store.dispatch(setConfirmation(question));
    whenGone('confirmation', question, () => resolve(false));
  });

/** Before somebody leaves what they have typed and not saved; true when they give it up. */
export const askToLeave = (message = i18n.t('form.unsavedChanges')) =>
  askConfirmation({ message, confirmText: i18n.t('form.leave'), cancelText: i18n.t('form.stay') });

/** Offers a few ways on; the key of the one that was picked, or nothing. */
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

/** The store holds one question of a kind. Nobody is left waiting for one that another has replaced. */
function whenGone(kind: 'confirmation' | 'selection', question: object, then: () => void) {
  const stop = store.subscribe(() => {
    if (store.getState().app[kind] === question) return;
    stop();
    then();
  });
}

/** Opens a named dialog, which goes when it is closed. */
export const openModal = ({ onClose, ...request }: ModalRequest) =>
  store.dispatch(
    setModal({
      ...(request as ModalRequest),
      onClose(result) {
        closeModal();
        onClose?.(result);
      },
    }),
  );

export const closeModal = () => {
  store.dispatch(setModal(null));
};

/** Takes back what was wrong with an attempt: it says nothing about the next one. */
export const forgetProblem = () => {
  const { visible, severity } = store.getState().app.snackbar;
  if (visible && (severity === 'error' || severity === 'warning')) store.dispatch(hideSnackbar());
};

export const showMessage = (message: string, severity: Severity = 'success') =>
  store.dispatch(showSnackbar({ message, severity }));
