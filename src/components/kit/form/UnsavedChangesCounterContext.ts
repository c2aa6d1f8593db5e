import { createContext } from 'react';

/** Components call this function with 1 when they have unsaved changes, and with -1 when they no longer have any. */
export const UnsavedChangesCounterContext = createContext<(change: 1 | -1) => void>(() => {});
