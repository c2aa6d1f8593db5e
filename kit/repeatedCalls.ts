import type { SimulatedDelays } from './simulatedDelays';

/** The same call within this time counts as a double click, or as sent from two tabs. */
const MOMENT_MS = 3000;

/**
 * For how long a repeated call gets the result of the first call: `meanwhile` as long as the first one is running,
 * `moment` only for a few seconds, for calls that users may want to repeat.
 */
export type RepeatedCallWindow = 'meanwhile' | 'moment';

/** Failed calls can be repeated. `overOf` returns a promise for work that continues after the response was sent. */
export function createCallDeduplicator<Result>(
  joining: RepeatedCallWindow,
  pace: SimulatedDelays,
  overOf: (result: Result) => Promise<unknown> | undefined,
) {
  const begun = new Map<string, Promise<Result>>();
  return (prompt: string, work: () => Promise<Result>): Promise<Result> => {
    const known = begun.get(prompt);
    if (known) return known;
    const result = work();
    begun.set(prompt, result);
    const forget = () => {
      if (begun.get(prompt) === result) begun.delete(prompt);
    };
    const over = result.then(overOf);
    const end = joining === 'moment' ? Promise.all([result, pace.wait(MOMENT_MS)]) : over;
    end.then(forget, forget);
    over.catch(forget);
    return result;
  };
}
