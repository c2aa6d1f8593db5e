import { createContext } from 'react';

/**
 * Counts the unsaved changes inside a panel, by calls with 1 or -1. A panel with unsaved changes is only hidden when it
 * is closed, so that they are still there when it opens again.
 */
export const UnsavedChangesCounterContext = createContext<(change: 1 | -1) => void>(() => {});
