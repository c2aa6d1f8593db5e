import { createContext, use } from 'react';

export const ModalScrollLockContext = createContext<(isLocked: boolean) => void>(() => {});

/** Call the result with true when a drag inside the sheet starts, and with false when it ends. */
export const useModalScrollLock = () => use(ModalScrollLockContext);
