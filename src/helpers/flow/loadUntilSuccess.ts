import { isServerReachable } from '@/helpers/net/isServerReachable';

const RETRY_MS = 3000;

interface Options<T> {
  onHere: (result: T) => void;
  /** Called only for the first network error, not for failed retries. */
  onFailure?: (error: unknown) => void;
  /**
   * Called when the file no longer exists on the server, because a newer version of the application was deployed.
   * Loading then stops.
   */
  onReplaced: (error: unknown) => void;
}

export function loadUntilSuccess<T>(load: () => Promise<T>, { onHere, onFailure, onReplaced }: Options<T>) {
  let isAsking = true;
  let hasFailed = false;
  /** The first missing file may be a temporary error. Retries stop only if the file is missing again. */
  let wasMissing = false;
  let retry: ReturnType<typeof setTimeout>;
  const fail = async (error: unknown) => {
    const isMissing = await isServerReachable();
    if (!isAsking) return;
    if (isMissing && wasMissing) return onReplaced(error);
    wasMissing = isMissing;
    if (!isMissing && !hasFailed) {
      hasFailed = true;
      onFailure?.(error);
    }
    retry = setTimeout(ask, isMissing ? 0 : RETRY_MS);
  };
  const ask = () => load().then(result => isAsking && onHere(result), fail);
  ask();
  return () => {
    isAsking = false;
    clearTimeout(retry);
  };
}
