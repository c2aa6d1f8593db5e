/** Works only in browsers; returns the function to unsubscribe. */
export function onBackOnline(onLine: () => void) {
  globalThis.addEventListener?.('online', onLine);
  return () => globalThis.removeEventListener?.('online', onLine);
}

/** False also where the platform doesn't report the connection. */
export const isOffline = () => globalThis.navigator?.onLine === false;
