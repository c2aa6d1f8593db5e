/*
 * Sets the clock by hand: ten units refill in 1000 ms, so three are back at 300. Eleven are
 * refused even when the quota is full again.
 */
import { RateLimiter } from './rateLimiter';

it('limits each key separately, and refills its quota over time', () => {
  let now = 0;
  const limiter = new RateLimiter(10, 1000, () => now);
  expect([limiter.take('ada', 10), limiter.take('ada'), limiter.take('bo')]).toEqual([true, false, true]);
  now = 300;
  expect([limiter.has('ada', 4), limiter.take('ada', 3), limiter.take('ada')]).toEqual([false, true, false]);
  limiter.giveBack('ada', 2);
  expect([limiter.take('ada', 2), limiter.take('ada')]).toEqual([true, false]);
  now = 5000;
  expect([limiter.take('ada', 11), limiter.take('ada', 10)]).toEqual([false, true]);
});
