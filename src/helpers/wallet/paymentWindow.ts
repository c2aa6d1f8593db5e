import type { CheckoutReturnParams } from './checkout';

export interface PaymentWindowCallbacks {
  onReturn: (back: CheckoutReturnParams) => void;
  onClose: () => void;
}

/** Phones show the payment page inside the application, so they need no window. */
export const paymentWindow = {
  open: (_text: string) => {},
  /**
   * Opens the payment provider's page. Returns false if this replaces the current page, because no window could be
   * opened.
   */
  lead: (_address: string) => true,
  focus: () => {},
  close: () => {},
  /**
   * Called after the redirect from the payment provider: lets the window that opened this one read the URL and close
   * it.
   */
  handOver: async () => {},
  watch: (_returnUrl: string, _watched: PaymentWindowCallbacks) => {},
};
