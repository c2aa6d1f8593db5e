import { requireRateLimit } from './userRateLimits';

it('lets each person do so much in a minute, whatever others do', () => {
  const report = (_id: string) => () => requireRateLimit({ _id }, 'report');
  for (let n = 0; n < 10; n++) report('ada')();
  expect(report('ada')).toThrow('in a minute');
  expect(report('bo')).not.toThrow();
});
