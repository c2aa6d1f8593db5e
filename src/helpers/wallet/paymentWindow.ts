import type { CheckoutReturn } from './checkout';

export interface WatchedWindow {
  onReturn: (back: CheckoutReturn) => void;
  onClose: () => void;
}

/** A phone shows the gateway's page within the application: there is no window to open. */
export const paymentWindow = {
  open: (_text: string) => {},
  /** False where the page itself leaves for the gateway. */
  lead: (_address: string) => true,
  focus: () => {},
  close: () => {},
  /** After the way back from a gateway: whoever opened this window may read its address and close it. */
  handOver: async () => {},
  watch: (_returnUrl: string, _watched: WatchedWindow) => {},
};
