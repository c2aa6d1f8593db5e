import { createContext, use } from 'react';

export const ModalScrollLockContext = createContext<(isLocked: boolean) => void>(() => {});

/**
 * For what follows the finger inside a sheet: called with true when its drag begins and with false when it ends, is
 * taken over or the component goes, it keeps the sheet from scrolling meanwhile.
 */
export const useModalScrollLock = () => use(ModalScrollLockContext);
