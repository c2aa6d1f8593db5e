/**
 * Handles taps on elements that may move or disappear during the touch. The browser's own click would go to the element
 * that is under the finger at the end, and long presses would cause no click.
 */
export const touchTapProps = (onTap: () => void) => ({
  onTouchEnd(event: { cancelable: boolean; preventDefault: () => void }) {
    // Touch events that can't be cancelled belong to a scroll, which is not a tap.
    if (!event.cancelable) return;
    event.preventDefault();
    onTap();
  },
});
