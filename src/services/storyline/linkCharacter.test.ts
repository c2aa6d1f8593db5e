/*
 * Runs the linking of characters against the real store and an opened storyline draft, with only
 * the network replaced.
 */
import { store } from '@/redux/store';
import { openDraft } from '../recordDrafts';
import { addExistingCharacterToStoryline, putCharacterIntoStorylineDraft } from './linkCharacter';

// The fake server answers with the id from the path, so "characters/mo" returns the character "mo"
// named "New".
jest.mock('@/helpers/net/api', () => ({
  api: { get: async (path: string) => ({ data: { _id: path.split('/')[1], name: 'New' } }) },
}));

it('replaces an older copy of a character in the story with the newest version', async () => {
  const { isBack } = openDraft('storyline/one', { characterSnapshots: [{ _id: 'mo', name: 'Old' }, { _id: 'bo' }] });
  await isBack;
  await addExistingCharacterToStoryline('mo', 'story-character');
  await addExistingCharacterToStoryline('mo', 'story-persona');
  const mo = { _id: 'mo', name: 'New', update: true };
  // The new copy takes the place of the old one, ahead of "bo". The persona list did not exist
  // before and is created with its first entry.
  expect(store.getState().edit.storyline).toEqual({ characterSnapshots: [mo, { _id: 'bo' }], personaSnapshots: [mo] });
  // A character that was removed while it was being edited must not return.
  putCharacterIntoStorylineDraft('storyline/one', 'story-character', { _id: 'gone' }, false);
  putCharacterIntoStorylineDraft('storyline/one', 'story-character', { _id: 'made' }, true);
  const cast = store.getState().edit.storyline.characterSnapshots;
  expect(cast?.map(({ _id }) => _id)).toEqual(['mo', 'bo', 'made']);
});
