import { goOnIn, isSeen } from './enterContent';
import { isFocusFree, STOPS } from './freeFocus';
import { scrollerOf } from './pageScroller';

/** What has the focus, and the way down to it: each parent, and which of its children leads on. */
let last: Element | null = null;
let way: { parent: Element; place: number }[] = [];
/** The same for what had the focus before a dialog: what the dialog was about may be gone together with it. */
let wayToDialog: typeof way = [];
let isByKeys = false;

function remember({ target }: FocusEvent) {
  last = target as Element;
  if (!last.closest('[aria-modal="true"]')) wayToDialog = [];
  else if (!wayToDialog.length) wayToDialog = way;
  way = [];
  // A dialog as a whole stands beside the page: what follows it there is no way on.
  if (last.matches('[aria-modal="true"]')) return;
  for (let child = last; child.parentElement && child !== document.body; child = child.parentElement) {
    way.push({ parent: child.parentElement, place: [...child.parentElement.children].indexOf(child) });
    // Nobody is led out of a dialog, a page, or the place in which they write: its field comes back.
    if (child.parentElement.matches('[aria-modal="true"], main, [data-onward]')) break;
  }
}

/** A button that is pressed may go, as a form does that was sent: one goes on with what has taken its place, or follows. */
export function goOn() {
  if (!isFocusFree()) return;
  let isNearest = true;
  for (const { parent, place } of [...way, ...wayToDialog]) {
    if (!parent.isConnected) continue;
    // More than the place of one thing is new: the page's field leads on, not what happens to stand above it.
    if (parent.querySelector('[data-onward]')) break;
    const ahead = [...parent.children].slice(isNearest ? place : place + 1);
    isNearest = false;
    const stops = ahead.flatMap(child => [...(child.matches(STOPS) ? [child] : []), ...child.querySelectorAll(STOPS)]);
    const next = stops.find(isSeen);
    if (!next) continue;
    // Where the whole page is another one, it says itself where people begin.
    if (next === [...(next.closest('main')?.querySelectorAll(STOPS) ?? [])].find(isSeen)) break;
    return (next as HTMLElement).focus();
  }
  goOnIn();
}

/** Players and tabs lie over the edges of a page: what the keyboard has come to below them moves to the middle. */
function uncover({ target }: FocusEvent) {
  const element = target as HTMLElement;
  const { x, y, width, height } = element.getBoundingClientRect();
  const above = isByKeys && document.elementFromPoint(x + width / 2, y + height / 2);
  if (!above || element.contains(above) || above.contains(element)) return;
  const list = scrollerOf(element.parentElement);
  if (list && !list.contains(above)) element.scrollIntoView({ block: 'center', inline: 'nearest' });
}

if (typeof window !== 'undefined') {
  window.addEventListener('focusin', remember);
  window.addEventListener('focusin', event => requestAnimationFrame(() => uncover(event)));
  window.addEventListener('keydown', () => (isByKeys = true), true);
  window.addEventListener('pointerdown', () => (isByKeys = false), true);
  new MutationObserver(() => {
    if (!last || last.isConnected) return;
    last = null;
    // Whatever opens in its place may take the focus for itself.
    if (isByKeys) requestAnimationFrame(goOn);
  }).observe(document, { childList: true, subtree: true });
}
