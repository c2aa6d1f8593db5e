export const FOCUSABLE_ELEMENTS_SELECTOR =
  'a[href]:not([tabindex="-1"]), button:not(:disabled), input:not(:disabled), select, textarea, [tabindex="0"]:not([aria-disabled="true"])';

/** Whether no specific element has the focus, so that it can be set without disturbing the user. */
export function hasNoFocusedElement() {
  const now = document.activeElement;
  return !now || now === document.body || now.tagName === 'MAIN' || !now.checkVisibility() || !!now.closest('[inert]');
}
