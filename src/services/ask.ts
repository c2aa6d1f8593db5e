import { setConfirmation, setModal, setSelection, showSnackbar } from '@/redux/appSlice';
import { store } from '@/redux/store';
import type { ConfirmationRequest, ModalRequest, SelectionRequest, Severity } from '@/types/requests';

/** Asks a question above everything; true when it was confirmed. */
export const askConfirmation = (request: Omit<ConfirmationRequest, 'onClose'>) =>
  new Promise<boolean>(resolve => {
    store.dispatch(
      setConfirmation({
        ...request,
        onClose(confirmed) {
          store.dispatch(setConfirmation(null));
          resolve(confirmed === true);
        },
      }),
    );
  });

/** Offers a few ways on; the key of the one that was picked, or nothing. */
export const askSelection = (request: Omit<SelectionRequest, 'onClose'>) =>
  new Promise<string | undefined>(resolve => {
    store.dispatch(
      setSelection({
        ...request,
        onClose(key) {
          store.dispatch(setSelection(null));
          resolve(key);
        },
      }),
    );
  });

/** Opens a named dialog that goes when it is closed. */
export const openModal = (request: Omit<ModalRequest, 'onClose'>) =>
  store.dispatch(setModal({ ...(request as ModalRequest), onClose: closeModal }));

export const closeModal = () => {
  store.dispatch(setModal(null));
};

export const say = (message: string, severity: Severity = 'success') =>
  store.dispatch(showSnackbar({ message, severity }));
