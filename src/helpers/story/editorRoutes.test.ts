/*
 * Checks that the role and story packed into a draft ID are recovered when the editor route is
 * built from it.
 */
import { draftIdOfRoute, getEditorRoute } from './editorRoutes';

test('draft ID of a new story character leads back to the editor where it was started', () => {
  const id = draftIdOfRoute('new', 'story-persona', '6b2c');
  expect(getEditorRoute('character', id)).toEqual({
    pathname: '/characters/[_characterId]/edit',
    params: { _characterId: 'new', type: 'story-persona', _storylineId: '6b2c' },
  });
  // Only a new character with a role gets a composed ID; the others pass through unchanged.
  expect([draftIdOfRoute('6b2d', 'story-character', '6b2c'), draftIdOfRoute('new')]).toEqual(['6b2d', 'new']);
  expect(getEditorRoute('character', 'new')).toBe('/characters/new/edit');
});
