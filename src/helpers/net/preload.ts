interface Asked {
  answer: Promise<unknown>;
  at: number;
}
const early = new Map<string, Asked>();
const MAX_RESPONSE_AGE_MS = 15_000;

export function preloadRequest<T>(name: string, ask: () => Promise<T>): Promise<T> {
  const answer = ask();
  // Avoids an unhandled rejection; `takePreloadedOrRequest` repeats a failed request.
  answer.catch(() => {});
  early.set(name, { answer, at: Date.now() });
  return answer;
}

/** Each response is used once; without one, the request is sent now. */
export function takePreloadedOrRequest<T>(name: string, ask: () => Promise<T>): Promise<T> {
  const asked = early.get(name);
  early.delete(name);
  if (!asked || Date.now() - asked.at > MAX_RESPONSE_AGE_MS) return ask();
  return (asked.answer as Promise<T>).catch(ask);
}
