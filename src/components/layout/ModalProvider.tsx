/*
 * Keeps the set of open dialogs, so that other components can ask which ones are open.
 * `useModalRegistration` adds an id while its dialog is open and removes it afterwards, and each
 * change gives the context new answers.
 */
import { createContext, type ReactNode, use, useCallback, useEffect, useMemo, useState } from 'react';

type ModalId = string | number;

interface ModalRegistry {
  registerModal: (id: ModalId) => void;
  unregisterModal: (id: ModalId) => void;
  isAnyModalOpen: () => boolean;
  isModalOpen: (id: ModalId) => boolean;
  getModalCount: () => number;
  /** Returns the open dialogs in the order in which they were opened. */
  getOpenModals: () => ModalId[];
}

const questions = (open: ReadonlySet<ModalId>) => ({
  isAnyModalOpen: () => open.size > 0,
  isModalOpen: (id: ModalId) => open.has(id),
  getModalCount: () => open.size,
  getOpenModals: () => [...open],
});

/**
 * Without a provider, registering does nothing and no dialog counts as open.
 */
const ModalContext = createContext<ModalRegistry>({
  registerModal: () => {},
  unregisterModal: () => {},
  ...questions(new Set()),
});

export default ModalContext;

export function ModalProvider({ children }: { children: ReactNode }) {
  const [open, setOpen] = useState<ReadonlySet<ModalId>>(new Set());
  // Both functions stay the same when the set changes. Otherwise each registration would run the
  // effect in `useModalRegistration` again, without end. Adding a known id keeps its place in the
  // order.
  const registerModal = useCallback((id: ModalId) => setOpen(ids => new Set(ids).add(id)), []);
  const unregisterModal = useCallback(
    (id: ModalId) => setOpen(ids => new Set([...ids].filter(other => other !== id))),
    [],
  );
  // Creates new functions whenever a dialog opens or closes, so that components that use them render again.
  const registry = useMemo(
    () => ({ registerModal, unregisterModal, ...questions(open) }),
    [registerModal, unregisterModal, open],
  );
  return <ModalContext value={registry}>{children}</ModalContext>;
}

export const useModalContext = () => use(ModalContext);

/**
 * The id is removed on closing, on unmounting and before a change of id. Ids must be unique: the
 * set holds each once, so the first of two owners to close would remove it for both.
 */
export function useModalRegistration(id: ModalId, isOpen = true) {
  const { registerModal, unregisterModal } = useModalContext();
  useEffect(() => {
    if (!isOpen) return;
    registerModal(id);
    return () => unregisterModal(id);
  }, [id, isOpen, registerModal, unregisterModal]);
}
