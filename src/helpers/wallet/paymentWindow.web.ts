import { parseCheckoutReturn } from './checkout';
import type { paymentWindow as onPhones, WatchedWindow } from './paymentWindow';

const LOOK_MS = 250;
let page: Window | null = null;

/** Null while the gateway's page is open, whose address is nobody else's business. */
function addressOf(shown: Window) {
  try {
    return shown.location.href;
  } catch {
    return null;
  }
}

/** The window in which the gateway's page is open. */
export const paymentWindow: typeof onPhones = {
  /** A browser opens one only for a press that has just happened: before the gateway has been asked for its page. */
  open(text) {
    page = window.open('', 'payment', 'popup,width=480,height=760');
    if (page) page.document.body.textContent = text;
  },
  lead(address) {
    if (page && !page.closed) page.location.replace(address);
    else window.location.assign(address);
    return page !== null;
  },
  focus: () => page?.focus(),
  close() {
    page?.close();
    page = null;
  },
  watch(returnUrl, { onReturn, onClose }: WatchedWindow) {
    const timer = setInterval(() => {
      const back = page && !page.closed && parseCheckoutReturn(addressOf(page), returnUrl);
      if (page && !page.closed && !back) return;
      clearInterval(timer);
      paymentWindow.close();
      if (back) onReturn(back);
      else onClose();
    }, LOOK_MS);
    return () => clearInterval(timer);
  },
};
