/** Whether the focus is nowhere in particular: whoever has something to offer may take it. */
export function isFocusFree() {
  const now = document.activeElement;
  return !now || now === document.body || now.tagName === 'MAIN' || !now.checkVisibility() || !!now.closest('[inert]');
}
