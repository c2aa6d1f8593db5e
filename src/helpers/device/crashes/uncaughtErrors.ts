/**
 * Puts `handle` before the existing global handler, which still receives non-fatal errors and
 * those that `handle` declines.
 */
export function watchUncaughtErrors(handle: (error: unknown) => boolean) {
  const previous = ErrorUtils.getGlobalHandler();
  ErrorUtils.setGlobalHandler((error, isFatal) => {
    if (!isFatal || !handle(error)) previous(error, isFatal);
  });
}
