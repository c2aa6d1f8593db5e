import { normalizeRouteParams } from './useRouteParams';

jest.mock('expo-router', () => ({}));

test('an address that says things twice, or things that do not exist, is read as far as it makes sense', () => {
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
