import type { Pace } from './pace';

/** In two tabs, or by a hasty finger, the same is asked for within so many milliseconds. */
const MOMENT_MS = 3000;

/** As long as it is being made; or only at the same moment, where people may want several of it. */
export type Joining = 'meanwhile' | 'moment';

/**
 * What somebody asks for twice is done once, and both have what comes of it. What has failed is asked for anew. `overOf` is
 * for what goes on after its answer.
 */
export function createOnce<Result>(
  joining: Joining,
  pace: Pace,
  overOf: (result: Result) => Promise<unknown> | undefined,
) {
  const begun = new Map<string, Promise<Result>>();
  return (wish: string, work: () => Promise<Result>): Promise<Result> => {
    const known = begun.get(wish);
    if (known) return known;
    const result = work();
    begun.set(wish, result);
    const forget = () => {
      if (begun.get(wish) === result) begun.delete(wish);
    };
    const over = result.then(overOf);
    const end = joining === 'moment' ? Promise.all([result, pace.wait(MOMENT_MS)]) : over;
    end.then(forget, forget);
    over.catch(forget);
    return result;
  };
}
