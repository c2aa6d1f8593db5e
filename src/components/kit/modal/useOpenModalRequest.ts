import { useAppSelector } from '@/redux/store';
import type { ModalName, ModalRequest } from '@/types/requests';

/** The request that opened the dialog with this name; null while it is closed. */
export function useOpenModalRequest(name: ModalName): ModalRequest | null {
  return useAppSelector(({ app: { modal } }) => (modal && modal.name === name ? modal : null));
}
