import { isServerThere } from '@/helpers/net/isServerThere';

const RETRY_MS = 3000;

interface Options<T> {
  onHere: (result: T) => void;
  /** Without a connection; only the first time, however often it is tried again. */
  onFailure?: (error: unknown) => void;
  /** The server answers and has no such file: it has a newer application by now. Nothing is asked for again. */
  onReplaced: (error: unknown) => void;
}

/** Asks for code or words that come late until they are here. Answers how to stop asking. */
export function loadUntilSuccess<T>(load: () => Promise<T>, { onHere, onFailure, onReplaced }: Options<T>) {
  let isAsking = true;
  let hasFailed = false;
  /** Once may be an accident. */
  let wasMissing = false;
  let retry: ReturnType<typeof setTimeout>;
  const fail = async (error: unknown) => {
    const isMissing = await isServerThere();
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
