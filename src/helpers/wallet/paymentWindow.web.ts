import { parseCheckoutReturn } from './checkout';
import type { paymentWindow as onPhones, WatchedWindow } from './paymentWindow';

const LOOK_MS = 250;
/** The other window is there no more, or does not wait for this one, if it has not closed it by then. */
const HAND_OVER_MS = 1500;
const BACK = 'back from the payment';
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
    try {
      if (page) page.document.body.textContent = text;
    } catch {
      // An earlier payment is still open in it.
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
  watch(returnUrl, { onReturn, onClose }: WatchedWindow) {
    const look = () => {
      const back = page && !page.closed && parseCheckoutReturn(addressOf(page), returnUrl);
      if (page && !page.closed && !back) return;
      stop();
      paymentWindow.close();
      if (back) onReturn(back);
      else onClose();
    };
    // Browsers let the clock of a page behind others run slowly: the window says itself that it is back.
    const hear = ({ data, origin }: MessageEvent) => data === BACK && origin === window.location.origin && look();
    const timer = setInterval(look, LOOK_MS);
    window.addEventListener('message', hear);
    const stop = () => {
      clearInterval(timer);
      window.removeEventListener('message', hear);
    };
  },
};
