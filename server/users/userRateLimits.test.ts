/*
 * Ten reports of one user pass and the eleventh is refused, while another user can still report.
 */
import { requireRateLimit } from './userRateLimits';

it('limits the reports of each user per minute without affecting other users', () => {
  const report = (_id: string) => () => requireRateLimit({ _id }, 'report');
  for (let n = 0; n < 10; n++) report('ada')();
  expect(report('ada')).toThrow('in a minute');
  expect(report('bo')).not.toThrow();
});
