/*
 * Limits how often a user can do certain things, with one limiter per minute and one per hour for
 * each kind of action. They live in this module, so all callers share the counts.
 */
import { ApiError } from '../../kit/errors';
import { RateLimiter } from '../../kit/rateLimiter';

const MINUTE = 60_000;

const limits = (minute: number, hour: number) => ({
  minute: new RateLimiter(minute, MINUTE),
  hour: new RateLimiter(hour, 60 * MINUTE),
});
const allowed = {
  comment: limits(20, 200),
  gift: limits(10, 100),
  report: limits(10, 60),
  translation: limits(60, 600),
  enhancement: limits(10, 60),
  beginning: limits(60, 600),
};

export function requireRateLimit({ _id }: { _id: string }, what: keyof typeof allowed) {
  const { minute, hour } = allowed[what];
  // The minute is checked first, so an attempt refused here takes nothing from the hour.
  if (!minute.take(_id)) throw tooFast('You are doing this too often. Please try again in a minute.');
  if (!hour.take(_id)) throw tooFast('You have done this too often in the last hour. Please try again later.');
}

const tooFast = (message: string) => new ApiError(429, message, { data: 'TOO_FAST' });
