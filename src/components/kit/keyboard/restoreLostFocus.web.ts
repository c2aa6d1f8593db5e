import { findScrollableParent } from './findPageScrollElement';
import { FOCUSABLE_ELEMENTS_SELECTOR, hasNoFocusedElement } from './focusState';
import { focusMainTextField, isElementVisible } from './pageContentFocus';

/** The focused element, and its path in the document: each parent with the child's index. */
let last: Element | null = null;
let way: { parent: Element; place: number }[] = [];
/** The path of the element that was focused before a dialog opened. The dialog may have deleted it. */
let wayToDialog: typeof way = [];
let isByKeys = false;

function remember({ target }: FocusEvent) {
  last = target as Element;
  if (!last.closest('[aria-modal="true"]')) wayToDialog = [];
  else if (!wayToDialog.length) wayToDialog = way;
  way = [];
  // If the dialog itself had the focus, the elements that follow it in the document don't belong to it.
  if (last.matches('[aria-modal="true"]')) return;
  for (let child = last; child.parentElement && child !== document.body; child = child.parentElement) {
    way.push({ parent: child.parentElement, place: [...child.parentElement.children].indexOf(child) });
    // The focus must not leave a dialog, the page or the area of the main text field.
    if (child.parentElement.matches('[aria-modal="true"], main, [data-onward]')) break;
  }
}

/** When the focused element was removed, focuses the element that took its place, or the next one. */
export function restoreLostFocus() {
  if (!hasNoFocusedElement()) return;
  let isNearest = true;
  for (const { parent, place } of [...way, ...wayToDialog]) {
    if (!parent.isConnected) continue;
    // If the removed part contained the main text field, that field gets the focus.
    if (parent.querySelector('[data-onward]')) break;
    const ahead = [...parent.children].slice(isNearest ? place : place + 1);
    isNearest = false;
    const stops = ahead.flatMap(child => [
      ...(child.matches(FOCUSABLE_ELEMENTS_SELECTOR) ? [child] : []),
      ...child.querySelectorAll(FOCUSABLE_ELEMENTS_SELECTOR),
    ]);
    const next = stops.find(isElementVisible);
    if (!next) continue;
    // If the next element is the first one of its page, the whole page is new. `focusMainTextField` then selects the
    // element.
    if (
      next === [...(next.closest('main')?.querySelectorAll(FOCUSABLE_ELEMENTS_SELECTOR) ?? [])].find(isElementVisible)
    )
      break;
    return (next as HTMLElement).focus();
  }
  focusMainTextField();
}

function scrollCoveredElementIntoView({ target }: FocusEvent) {
  const element = target as HTMLElement;
  const { x, y, width, height } = element.getBoundingClientRect();
  const above = isByKeys && document.elementFromPoint(x + width / 2, y + height / 2);
  if (!above || element.contains(above) || above.contains(element)) return;
  const list = findScrollableParent(element.parentElement);
  if (list && !list.contains(above)) element.scrollIntoView({ block: 'center', inline: 'nearest' });
}

if (typeof window !== 'undefined') {
  window.addEventListener('focusin', remember);
  window.addEventListener('focusin', event => requestAnimationFrame(() => scrollCoveredElementIntoView(event)));
  window.addEventListener('keydown', () => (isByKeys = true), true);
  window.addEventListener('pointerdown', () => (isByKeys = false), true);
  new MutationObserver(() => {
    if (!last || last.isConnected) return;
    last = null;
    // Wait a frame, because a new element may take the focus itself.
    if (isByKeys) requestAnimationFrame(restoreLostFocus);
  }).observe(document, { childList: true, subtree: true });
}
