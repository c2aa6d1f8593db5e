/*
 * Checks the setters of the edit slice: changes by path, and updater functions. No editor is
 * opened, so the cases see the record fields alone, without a draft to keep in step.
 */
import edit, { setCharacterByPath, setStoryline, setStorylineByPath } from './editSlice';

const start = edit(undefined, setStoryline({ title: 'A', firstMessages: ['one', 'two'] }));
const storylineAfter = (path: string, value?: unknown) =>
  edit(start, setStorylineByPath({ path, value })).storyline as unknown;

// `toEqual` treats an undefined property as missing. The null row thus accepts a `title` that is
// removed or undefined, but not one that is stored as null.
test.each([
  ['title', 'B', { title: 'B', firstMessages: ['one', 'two'] }],
  ['title', null, { firstMessages: ['one', 'two'] }],
  ['firstMessages.1', 'three', { title: 'A', firstMessages: ['one', 'three'] }],
  ['firstMessages.0', undefined, { title: 'A', firstMessages: [undefined, 'two'] }],
  ['cover.url', 'x', { title: 'A', firstMessages: ['one', 'two'], cover: { url: 'x' } }],
])('setting the storyline field %s to %j changes only that field', (path, value, expected) => {
  expect(storylineAfter(path, value)).toEqual(expected);
});

test.each([
  ['title', 'A'],
  ['cover.url', null],
])('setting the storyline field %s to %j keeps the same state object if nothing changes', (path, value) => {
  // `toBe` compares references: a change without effect must not wake subscribers, and clearing
  // `cover.url` must not create an empty `cover`.
  expect(edit(start, setStorylineByPath({ path, value }))).toBe(start);
});

test('missing parents in a path are created: arrays for indexes, objects for names', () => {
  const { character } = edit(start, setCharacterByPath({ path: 'media.0.asset.hasChanged', value: true }));
  expect(character).toEqual({ media: [{ asset: { hasChanged: true } }] });
});

test('updater function receives the stored storyline itself and returns the new one', () => {
  let kept: unknown;
  const next = edit(
    start,
    setStoryline(storyline => {
      kept = storyline;
      return { ...storyline, title: 'B' };
    }),
  );
  expect(next.storyline).toEqual({ title: 'B', firstMessages: ['one', 'two'] });
  // An Immer proxy would fail this check, even with equal contents.
  expect(kept).toBe(start.storyline);
});
