/** Whether a move of the browser's own buttons is held back. */
type Guard = () => boolean;

let guard: Guard | null = null;

// Whoever listens first at a window is told first: this stands before the router, which follows every move at once.
window.addEventListener('popstate', event => {
  if (guard?.()) event.stopImmediatePropagation();
});

/** Asks `newest` first whenever the browser's own buttons have changed the page. Answers the end of it. */
export function guardPageMoves(newest: Guard) {
  guard = newest;
  return () => {
    if (guard === newest) guard = null;
  };
}
