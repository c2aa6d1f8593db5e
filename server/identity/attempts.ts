import { ApiError } from '../../kit/errors';
import { Expiring } from '../../kit/expiring';

const FREE_ATTEMPTS = 5;
const FIRST_WAIT_MS = 15_000;
const LONGEST_WAIT_MS = 15 * 60_000;
const FORGOTTEN_AFTER_MS = 60 * 60_000;

/**
 * Slows down whoever guesses passwords or codes: after five misses each further one costs a wait, twice as long every
 * time. An attempt counts from its beginning, so that many at once gain nothing.
 */
export function createAttempts(now = Date.now) {
  const misses = new Expiring<{ count: number; openAt: number }>(FORGOTTEN_AFTER_MS, now);

  const begin = (who: string) => {
    const { count, openAt } = misses.get(who) ?? { count: 0, openAt: 0 };
    const wait = openAt - now();
    if (wait > 0) throw tooMany(wait);
    const next = count + 1;
    const pause = next < FREE_ATTEMPTS ? 0 : Math.min(FIRST_WAIT_MS * 2 ** (next - FREE_ATTEMPTS), LONGEST_WAIT_MS);
    misses.put(who, { count: next, openAt: now() + pause });
  };

  return {
    /** Runs one attempt; one that answers with something is a success and wipes the slate. */
    async guard<T>(who: string, attempt: () => T | Promise<T>): Promise<T> {
      begin(who);
      const result = await attempt();
      if (result) misses.take(who);
      return result;
    },
  };
}

export type Attempts = ReturnType<typeof createAttempts>;

export function tooMany(wait: number) {
  const seconds = Math.ceil(wait / 1000);
  const time = seconds < 90 ? `${seconds} seconds` : `${Math.ceil(seconds / 60)} minutes`;
  return new ApiError(429, `Too many attempts. Please try again in ${time}.`, { data: 'TOO_MANY_ATTEMPTS' });
}
