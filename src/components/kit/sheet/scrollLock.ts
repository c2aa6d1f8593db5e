import { createContext, use } from 'react';

export const ModalScrollLockContext = createContext<(isLocked: boolean) => void>(() => {});

/**
 * Stops the scrolling of a sheet while an element inside it is dragged. Call the result with true when the drag starts
 * and with false when it ends.
 */
export const useModalScrollLock = () => use(ModalScrollLockContext);
