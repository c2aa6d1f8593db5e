import { createMemoryHistory } from 'expo-router/build/react-navigation/native/createMemoryHistory';
import type { NavigationBlocker } from './browserNavigation';

// In expo-router 56.2, the browser's Back and Forward buttons corrupt the router's history, and the next navigation
// remounts all screens. The copy in `build/fork` doesn't have this bug.
require('expo-router/build/fork/createMemoryHistory').createMemoryHistory = createMemoryHistory;

interface Entries extends EventTarget {
  currentEntry: { index: number } | null;
  entries: () => { sameDocument: boolean }[];
}

const navigationBlockers: NavigationBlocker[] = [];
let isReturning = false;

/** Number of pages of the last navigation, negative for Back; -1 if the browser doesn't report it. */
let step = -1;
let isOwn = false;
const entries = (window as { navigation?: Entries }).navigation;
entries?.addEventListener('navigate', event => {
  isOwn = (event as Event & { userInitiated: boolean }).userInitiated;
});
entries?.addEventListener('currententrychange', event => {
  const { from } = event as Event & { from: { index: number } };
  step = (entries.currentEntry?.index ?? 0) - from.index;
});

// This listener must run before the router's own one, which follows every navigation at once.
const onMove = (event: Event) => {
  if (isReturning) {
    isReturning = false;
    event.stopImmediatePropagation();
    return;
  }
  const way = step || -1;
  const move = { isOwn, isBack: way < 0, goOn: () => window.history.go(way) };
  // Must be set before the blocking functions are called, because they may open a dialog while the old address is not
  // yet restored.
  isReturning = true;
  const isHeld = navigationBlockers.findLast(hold => hold(move)) !== undefined;
  isReturning = isHeld;
  const isOnFloor = step === -1 && window.history.state?.isFloor;
  if (!isHeld && !isOnFloor) return;
  event.stopImmediatePropagation();
  if (!isHeld) return window.history.back();
  window.history.go(-way);
};
window.addEventListener('popstate', onMove, { capture: true });

/**
 * Adds a second history entry for the first page, so that `blockBrowserNavigation` can handle Back there; otherwise
 * Back would leave the application. The extra entry is skipped when nothing blocks the navigation. Browsers ignore
 * entries that are added without a user action.
 */
export function addHistoryEntryBelowPage() {
  const index = entries?.currentEntry?.index;
  if (!entries || index === undefined || isReturning || !navigator.userActivation.isActive) return;
  if (entries.entries()[index - 1]?.sameDocument) return;
  const { state } = window.history;
  window.history.replaceState({ ...state, isFloor: true }, '');
  window.history.pushState({ ...state, isFloor: false }, '');
}

/** The browser has already changed the address, so the old address is restored and the router isn't notified. */
export function blockBrowserNavigation(hold: NavigationBlocker) {
  navigationBlockers.push(hold);
  return () => {
    navigationBlockers.splice(navigationBlockers.indexOf(hold), 1);
  };
}
