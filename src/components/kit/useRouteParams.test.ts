/*
 * Checks the clean-up of route parameters without a router: the function under test is pure, so an
 * empty object can replace expo-router.
 */
import { normalizeRouteParams } from './useRouteParams';

jest.mock('expo-router', () => ({}));

test('normalizes repeated route parameters, and ignores invalid ones', () => {
  const asked = {
    searchTerm: ['a', 'b'],
    tags: ['one', 'two'],
    sortType: 'best',
    featured: 'zz',
    period: ['week', 'today'],
    own: 'x',
  };
  expect(normalizeRouteParams(asked)).toEqual({ searchTerm: 'b', tags: ['one', 'two'], period: 'today', own: 'x' });
});
