/**
 * What speaks and asks, fetched together right after the first screen: when there is no connection, it must be here to
 * say so.
 */
export { AlertDialog } from './AlertDialog';
export { ConfirmationModal } from './ConfirmationModal';
export { GlobalSnackbar } from './GlobalSnackbar';
export { SelectionModal } from './SelectionModal';
export { ToastModal } from './ToastModal';
