interface Asked {
  answer: Promise<unknown>;
  at: number;
}
const early = new Map<string, Asked>();
/** Preloaded responses that are older than this are outdated, so the request is sent again. */
const FRESH_MS = 15_000;

/** Sends a request during startup, before the screen that needs it is shown. */
export function preloadRequest<T>(name: string, ask: () => Promise<T>): Promise<T> {
  const answer = ask();
  // Avoids an unhandled rejection; `takePreloadedOrRequest` repeats a failed request.
  answer.catch(() => {});
  early.set(name, { answer, at: Date.now() });
  return answer;
}

/** Returns the response of the preloaded request. Each response is used once; without one, the request is sent now. */
export function takePreloadedOrRequest<T>(name: string, ask: () => Promise<T>): Promise<T> {
  const asked = early.get(name);
  early.delete(name);
  if (!asked || Date.now() - asked.at > FRESH_MS) return ask();
  return (asked.answer as Promise<T>).catch(ask);
}
