interface Asked {
  answer: Promise<unknown>;
  at: number;
}
const early = new Map<string, Asked>();
/** Whoever comes later wants to know how things are by then. */
const FRESH_MS = 15_000;

/** Asks for something that a screen will need, while the application is still getting ready. */
export function askEarly<T>(name: string, ask: () => Promise<T>): Promise<T> {
  const answer = ask();
  // Whoever takes the answer asks again themselves.
  answer.catch(() => {});
  early.set(name, { answer, at: Date.now() });
  return answer;
}

/** The answer that was asked for early, once; or the one to be had now. */
export function takeEarly<T>(name: string, ask: () => Promise<T>): Promise<T> {
  const asked = early.get(name);
  early.delete(name);
  if (!asked || Date.now() - asked.at > FRESH_MS) return ask();
  return (asked.answer as Promise<T>).catch(ask);
}
