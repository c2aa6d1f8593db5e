/**
 * All dialogs are in one bundle that is loaded right after the first screen, so that errors can be shown without a
 * connection.
 */
export { AlertDialog } from './AlertDialog';
export { ConfirmationModal } from './ConfirmationModal';
export { GlobalSnackbar } from './GlobalSnackbar';
export { SelectionModal } from './SelectionModal';
export { ToastModal } from './ToastModal';
