import { useAppSelector } from '@/redux/store';
import type { ModalName, ModalRequest } from '@/types/requests';

/** Returns null while the dialog is closed. */
export function useOpenModalRequest(name: ModalName): ModalRequest | null {
  return useAppSelector(({ app: { modal } }) => (modal && modal.name === name ? modal : null));
}
