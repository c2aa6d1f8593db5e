const RETRY_MS = 3000;

interface Options<T> {
  onHere: (result: T) => void;
  /** Without a connection; only the first time, however often it is tried again. */
  onFailure?: (error: unknown) => void;
}

/** Asks for code or words that come late until they are here. Answers how to stop asking. */
export function untilHere<T>(load: () => Promise<T>, { onHere, onFailure }: Options<T>) {
  let isAsking = true;
  let retry: ReturnType<typeof setTimeout>;
  const ask = (tell?: (error: unknown) => void) =>
    load().then(
      result => isAsking && onHere(result),
      error => {
        if (!isAsking) return;
        tell?.(error);
        retry = setTimeout(ask, RETRY_MS);
      },
    );
  ask(onFailure);
  return () => {
    isAsking = false;
    clearTimeout(retry);
  };
}
