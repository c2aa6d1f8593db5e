/**
 * For elements that may move or disappear during a touch: the browser would click the element that is under the finger
 * at the end, and ignores long presses.
 */
export const touchTapProps = (onTap: () => void) => ({
  onTouchEnd(event: { cancelable: boolean; preventDefault: () => void }) {
    // Touch events that can't be cancelled belong to a scroll, which is not a tap.
    if (!event.cancelable) return;
    event.preventDefault();
    onTap();
  },
});
