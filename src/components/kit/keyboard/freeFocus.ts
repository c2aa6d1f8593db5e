/** What the keyboard can come to. What rests takes no focus. */
export const STOPS =
  'a[href]:not([tabindex="-1"]), button:not(:disabled), input:not(:disabled), select, textarea, [tabindex="0"]:not([aria-disabled="true"])';

/** Whether the focus is nowhere in particular: whoever has something to offer may take it. */
export function isFocusFree() {
  const now = document.activeElement;
  return !now || now === document.body || now.tagName === 'MAIN' || !now.checkVisibility() || !!now.closest('[inert]');
}
