import { createMemoryHistory } from 'expo-router/build/react-navigation/native/createMemoryHistory';
import type { PageHold } from './pageMoves';

// In expo-router 56.2, the list of the pages behind and ahead loses count when somebody uses the browser's buttons, and the next
// step builds all screens anew. The same package has a copy without this fault.
require('expo-router/build/fork/createMemoryHistory').createMemoryHistory = createMemoryHistory;

interface Entries extends EventTarget {
  currentEntry: { index: number } | null;
  entries: () => { sameDocument: boolean }[];
}

/** The newest last: it is asked first. */
const holds: PageHold[] = [];
let isReturning = false;

/** How many pages the last move went, and whether a person made it: one back, by nobody knows whom, where it is not told. */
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

// Told before the router, which follows every move at once.
const onMove = (event: Event) => {
  if (isReturning) {
    isReturning = false;
    event.stopImmediatePropagation();
    return;
  }
  const way = step || -1;
  const move = { isOwn, isBack: way < 0, goOn: () => window.history.go(way) };
  // Whoever holds the page may ask at once, in a window that is opened before the address is put back.
  isReturning = true;
  const isHeld = holds.findLast(hold => hold(move)) !== undefined;
  isReturning = isHeld;
  const isOnFloor = step === -1 && window.history.state?.isFloor;
  if (!isHeld && !isOnFloor) return;
  event.stopImmediatePropagation();
  if (!isHeld) return window.history.back();
  window.history.go(-way);
};
window.addEventListener('popstate', onMove, { capture: true });

/**
 * Back from the page by which somebody came in leads out of the application, and nobody would be asked. What is opened on it
 * gets a floor: the same page once more below it, which is passed over once nothing lies on top. Browsers pass over what a
 * page adds without a press.
 */
export function layFloor() {
  const index = entries?.currentEntry?.index;
  if (!entries || index === undefined || isReturning || !navigator.userActivation.isActive) return;
  if (entries.entries()[index - 1]?.sameDocument) return;
  const { state } = window.history;
  window.history.replaceState({ ...state, isFloor: true }, '');
  window.history.pushState({ ...state, isFloor: false }, '');
}

/**
 * Asks before the browser's own buttons lead away. They have changed the address by then: it is put back, and the router
 * hears of neither. Answers the end of it.
 */
export function holdPage(hold: PageHold) {
  holds.push(hold);
  return () => {
    holds.splice(holds.indexOf(hold), 1);
  };
}
