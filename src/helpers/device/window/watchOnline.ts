/** Calls back whenever the line is there again, which only a browser tells. The function returned ends it. */
export function watchOnline(onLine: () => void) {
  globalThis.addEventListener?.('online', onLine);
  return () => globalThis.removeEventListener?.('online', onLine);
}

/** Whether there is no line, as far as anybody says so. */
export const isOffline = () => globalThis.navigator?.onLine === false;
