/** A page that is hidden may never be shown again, so each time could be the last. */
export function watchLeaving(leave: (isLast: boolean) => void) {
  document.addEventListener('visibilitychange', () => {
    if (document.visibilityState === 'hidden') leave(true);
  });
  window.addEventListener('pagehide', () => leave(true));
}
