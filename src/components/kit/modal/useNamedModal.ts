import { useAppSelector } from '@/redux/store';
import type { ModalName, ModalRequest } from '@/types/requests';

/** The request for the dialog of this name while it is the one that is open, else null. */
export function useNamedModal(name: ModalName): ModalRequest | null {
  return useAppSelector(({ app: { modal } }) => (modal && modal.name === name ? modal : null));
}
