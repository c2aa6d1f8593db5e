import edit, { setCharacterByPath, setStoryline, setStorylineByPath } from './editSlice';

const start = edit(undefined, setStoryline({ title: 'A', firstMessages: ['one', 'two'] }));
const storylineAfter = (path: string, value?: unknown) =>
  edit(start, setStorylineByPath({ path, value })).storyline as unknown;

test.each([
  ['title', 'B', { title: 'B', firstMessages: ['one', 'two'] }],
  ['title', null, { firstMessages: ['one', 'two'] }],
  ['firstMessages.1', 'three', { title: 'A', firstMessages: ['one', 'three'] }],
  ['firstMessages.0', undefined, { title: 'A', firstMessages: [undefined, 'two'] }],
  ['cover.url', 'x', { title: 'A', firstMessages: ['one', 'two'], cover: { url: 'x' } }],
])('writing %s = %j', (path, value, expected) => {
  expect(storylineAfter(path, value)).toEqual(expected);
});

test.each([
  ['title', 'A'],
  ['cover.url', null],
])('writing %s = %j changes nothing, for nobody', (path, value) => {
  expect(edit(start, setStorylineByPath({ path, value }))).toBe(start);
});

test('missing containers are made as the path reads: lists for indexes, records for names', () => {
  const { character } = edit(start, setCharacterByPath({ path: 'media.0.asset.hasChanged', value: true }));
  expect(character).toEqual({ media: [{ asset: { hasChanged: true } }] });
});

test('a function makes the next record from the stored one, which it may keep', () => {
  let kept: unknown;
  const next = edit(
    start,
    setStoryline(storyline => {
      kept = storyline;
      return { ...storyline, title: 'B' };
    }),
  );
  expect(next.storyline).toEqual({ title: 'B', firstMessages: ['one', 'two'] });
  expect(kept).toBe(start.storyline);
});
