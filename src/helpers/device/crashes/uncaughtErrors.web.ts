/** Asks `handle` about every error that no code caught. Errors of other sites' scripts come without their error. */
export function watchUncaughtErrors(handle: (error: unknown) => boolean) {
  window.addEventListener('error', ({ error }) => {
    if (error) handle(error);
  });
}
