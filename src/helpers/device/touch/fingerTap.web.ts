/**
 * For what may move or go while a finger is on it: the browser would press whatever lies under the finger by then, and
 * forgets a long press.
 */
export const fingerTap = (onTap: () => void) => ({
  onTouchEnd(event: { cancelable: boolean; preventDefault: () => void }) {
    // Without it the page has been scrolled, and nothing is pressed.
    if (!event.cancelable) return;
    event.preventDefault();
    onTap();
  },
});
