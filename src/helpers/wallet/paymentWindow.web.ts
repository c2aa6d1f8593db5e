import { parseCheckoutReturn } from './checkout';
import type { paymentWindow as onPhones, PaymentWindowCallbacks } from './paymentWindow';

const LOOK_MS = 250;
/**
 * Normally, the window that started the payment closes this one within this time. If not, this page continues by
 * itself.
 */
const HAND_OVER_MS = 1500;
const BACK = 'back from the payment';
let page: Window | null = null;

/** Null while the payment provider's page is open, because browsers hide the URLs of other sites. */
function addressOf(shown: Window) {
  try {
    return shown.location.href;
  } catch {
    return null;
  }
}

export const paymentWindow: typeof onPhones = {
  /**
   * Call directly in a click handler, before requesting the payment page: browsers block windows that are opened later.
   */
  open(text) {
    page = window.open('', 'payment', 'popup,width=480,height=760');
    try {
      if (page) page.document.body.textContent = text;
    } catch {
      // The payment window may still show another website, whose text can't be changed.
    }
  },
  lead(address) {
    if (!page) window.location.assign(address);
    else if (!page.closed) page.location.replace(address);
    return page !== null;
  },
  focus: () => page?.focus(),
  close() {
    page?.close();
    page = null;
  },
  async handOver() {
    if (!window.opener) return;
    window.opener.postMessage(BACK, window.location.origin);
    await new Promise(resolve => setTimeout(resolve, HAND_OVER_MS));
  },
  watch(returnUrl, { onReturn, onClose }: PaymentWindowCallbacks) {
    const look = () => {
      const back = page && !page.closed && parseCheckoutReturn(addressOf(page), returnUrl);
      if (page && !page.closed && !back) return;
      stop();
      paymentWindow.close();
      if (back) onReturn(back);
      else onClose();
    };
    // Browsers slow down timers in background pages, so the payment window sends a message when it is back.
    const hear = ({ data, origin }: MessageEvent) => data === BACK && origin === window.location.origin && look();
    const timer = setInterval(look, LOOK_MS);
    window.addEventListener('message', hear);
    const stop = () => {
      clearInterval(timer);
      window.removeEventListener('message', hear);
    };
  },
};
