/*
 * Checks that lists lose the items a user has hidden by ID, tag or category, and that a stored
 * gender filter is reduced to the genders that really narrow a list.
 */
import { getEffectiveGenders } from '@/helpers/flow/audience';
import { removeHiddenItems } from './hiddenContent';

/**
 * The third item has an object as its ID and neither category nor tags, so it shows that IDs are
 * compared as strings and that absent fields match nothing.
 */
const items = [
  { _id: '1', category: 'mecha', tagSnapshots: [{ name: 'Dark' }] },
  { _id: '2', category: 'romance' },
  { _id: { toString: () => '3' } as unknown as string },
];
const nothing = { storylines: [], tags: [], categories: [] };

it.each([
  [{ storylines: ['3'] }, '12'],
  [{ tags: ['Dark'] }, '23'],
  [{ categories: ['romance'] }, '13'],
  [{ tags: ['Light'] }, '123'],
])('removes items hidden by %j', (hidden, left) => {
  expect(
    removeHiddenItems(items, { ...nothing, ...hidden })
      .map(({ _id }) => String(_id))
      .join(''),
  ).toBe(left);
});

// `toBe` compares identity, so an equal copy of the list would fail here.
it('returns the same list if nothing is hidden', () => {
  expect(removeHiddenItems(items, nothing)).toBe(items);
});

it.each([
  [
    ['all', 'male'],
    ['male', 'all'],
  ],
  [['female', 'all', 'male'], []],
  [['all'], []],
  [['others', 'female', 'female'], ['female']],
  [null, []],
])('reduces the gender filter %j to %j', (filter, genders) => {
  expect(getEffectiveGenders(filter)).toEqual(genders);
});
