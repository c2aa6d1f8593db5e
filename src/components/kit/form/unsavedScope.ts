import { createContext } from 'react';

/**
 * Told by how much the number of unsaved works within has changed. A panel that can be closed without leaving the screen
 * then only hides, and whoever opens it again finds what they typed.
 */
export const UnsavedScope = createContext<(change: 1 | -1) => void>(() => {});
