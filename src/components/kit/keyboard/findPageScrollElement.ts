import { hasNoFocusedElement } from './focusState';
import { findVisiblePage, isElementVisible } from './pageContentFocus';

export function findScrollableParent(element: Element | null) {
  let scroller = element;
  while (scroller && !/auto|scroll/.test(getComputedStyle(scroller).overflowY)) scroller = scroller.parentElement;
  return scroller;
}

export function findPageScrollElement(page: Element) {
  const { x, y, width, height } = page.getBoundingClientRect();
  const scroller = findScrollableParent(document.elementFromPoint(x + width / 2, y + height / 2));
  return page.contains(scroller) ? scroller : null;
}

const LINE = 40;
const FAR = 1e7;

const SCROLL_PIXELS_BY_KEY: Record<string, (height: number) => number> = {
  ArrowDown: () => LINE,
  ArrowUp: () => -LINE,
  PageDown: height => height * 0.875,
  PageUp: height => -height * 0.875,
  End: () => FAR,
  Home: () => -FAR,
};

let pressed: Element | null = null;
window.addEventListener('pointerdown', ({ target }) => (pressed = target as Element), true);

// Scroll keys act on the element that has the focus or was pressed last. On a new page there may be no such element, or
// it is on the page below, so this scrolls the visible page.
window.addEventListener('keydown', event => {
  const { key, shiftKey, ctrlKey, altKey, metaKey, repeat } = event;
  const way = SCROLL_PIXELS_BY_KEY[key === ' ' ? (shiftKey ? 'PageUp' : 'PageDown') : key];
  if (!way || event.defaultPrevented || ctrlKey || altKey || metaKey || !hasNoFocusedElement()) return;
  const last = findScrollableParent(pressed);
  if (last && isElementVisible(last)) return;
  const page = findVisiblePage();
  const scroller = page && findPageScrollElement(page);
  if (!scroller) return;
  event.preventDefault();
  scroller.scrollBy({ top: way(scroller.clientHeight), behavior: repeat ? 'instant' : 'smooth' });
});
