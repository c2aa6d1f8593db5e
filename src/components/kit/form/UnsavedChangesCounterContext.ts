import { createContext } from 'react';

/**
 * Components call this function with 1 when they have unsaved changes, and with -1 when they no longer have any. A
 * panel with unsaved changes is only hidden when it is closed, so that the changes are still there when it opens again.
 */
export const UnsavedChangesCounterContext = createContext<(change: 1 | -1) => void>(() => {});
