/**
 * Handles taps on elements that may move or disappear during the touch. The browser's own click would go to the element
 * that is under the finger at the end, and long presses would cause no click.
 */
export const createTouchTapProps = (onTap: () => void) => ({
  onTouchEnd(event: { cancelable: boolean; preventDefault: () => void }) {
    // The browser is scrolling if a touch event can't be cancelled, so this is not a tap.
    if (!event.cancelable) return;
    event.preventDefault();
    onTap();
  },
});
