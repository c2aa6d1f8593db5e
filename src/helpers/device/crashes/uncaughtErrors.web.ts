/** For errors in scripts of other origins, browsers hide the error object. */
export function watchUncaughtErrors(handle: (error: unknown) => boolean) {
  window.addEventListener('error', ({ error }) => {
    if (error) handle(error);
  });
}
