/*
 * Tests the tag field against a fake search whose answers are released by hand. This lets a test
 * answer requests in a different order than they were sent, which is how an outdated result is
 * provoked.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import type { Tag } from '@/types/common';
import { addTagsUpToLimit, TagInput } from './TagInput';

/**
 * Maps each search term to the function that answers its request. Jest moves `jest.mock` above the
 * other code and lets its factory use outer variables only if their names start with `mock`.
 */
const mockFound: Record<string, (tags: Tag[]) => void> = {};
jest.mock('@/helpers/net/api', () => ({
  api: {
    get: (_path: string, { params }: { params: { searchTerm: string } }) =>
      new Promise(resolve => {
        mockFound[params.searchTerm] = data => resolve({ data: { data } });
      }),
  },
}));

const tag = (name: string): Tag => ({ _id: name, name });
/**
 * 28 tags leave room for exactly two more below the limit of 30.
 */
const many = Array.from({ length: 28 }, (_, i) => tag(`${i}`));

test('adds suggested tags up to the limit, without duplicates', () => {
  // `3` is already present and the second `a` repeats the first, so `a` and `b` take places 29 and
  // 30 and `c` no longer fits.
  const tags = addTagsUpToLimit(many, [tag('3'), tag('a'), tag('a'), tag('b'), tag('c')]);
  expect(tags.slice(27).map(({ name }) => name)).toEqual(['27', 'a', 'b']);
});

function Field() {
  const [tags, setTags] = useState<readonly Tag[]>([tag('Magic')]);
  return <TagInput label="Tags" tags={tags} onChange={setTags} placeholder="Add" onSuggest={() => {}} />;
}

test('suggests tags only for the current text, and none that are already selected', async () => {
  await render(<Field />);
  const type = async (term: string) => {
    fireEvent.changeText(screen.getByLabelText('Tags'), term);
    // The answer function exists only once the request was sent, so `answer` must not be called
    // before this wait is over.
    await waitFor(() => expect(mockFound[term]).toBeDefined());
  };
  const answer = (term: string, ...names: string[]) => act(async () => mockFound[term]!(names.map(tag)));
  await type('m');
  await type('myst');
  await answer('myst', 'Magic', 'Mystery');
  // The answer for `m` arrives after the one for `myst` and must not replace it.
  await answer('m', 'Mecha');
  expect(screen.queryByText('Mecha')).toBeNull();
  fireEvent.press(screen.getByText('Mystery'));
  expect(screen.getByLabelText('Remove Mystery')).toBeTruthy();

  await type('cy');
  await answer('cy', 'Cyberpunk', 'Cyclops');
  await waitFor(() => expect(screen.getByText('Cyclops')).toBeTruthy());
  // No tag is called `cy`, so Enter takes the first result, Cyberpunk.
  fireEvent(screen.getByLabelText('Tags'), 'submitEditing');
  expect(screen.getByLabelText('Remove Cyberpunk')).toBeTruthy();
});
