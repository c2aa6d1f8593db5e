/**
 * Calls `leave` when the page is hidden or closed. Browsers may close a hidden page without another event, so `isLast`
 * is always true.
 */
export function onLeaveApplication(leave: (isLast: boolean) => void) {
  document.addEventListener('visibilitychange', () => {
    if (document.visibilityState === 'hidden') leave(true);
  });
  window.addEventListener('pagehide', () => leave(true));
}
