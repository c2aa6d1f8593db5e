/*
 * Checks that a draft ID made for a new story character can be turned back into the route of its
 * editor.
 */
import { draftIdOf, editorOf } from './editorPlaces';

test('a new character of a story leads back to the editor that they were begun in', () => {
  const id = draftIdOf('new', 'story-persona', '6b2c');
  expect(editorOf('character', id)).toEqual({
    pathname: '/characters/[_characterId]/edit',
    params: { _characterId: 'new', type: 'story-persona', _storylineId: '6b2c' },
  });
  // An existing ID ignores role and story, and "new" without a role stays as it is.
  expect([draftIdOf('6b2d', 'story-character', '6b2c'), draftIdOf('new')]).toEqual(['6b2d', 'new']);
  expect(editorOf('character', 'new')).toBe('/characters/new/edit');
});
