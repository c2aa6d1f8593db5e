/*
 * Puts characters into the cast of a storyline draft, either as story characters or as personas.
 * An existing character is first fetched from the server and then goes through the same function
 * as one that is handed over directly.
 */
import { api } from '@/helpers/net/api';
import type { StoryCharacterRole } from '@/helpers/story/editorRoutes';
import { type DraftKey, findTopmostOpenDraftKey } from '@/redux/editSlice';
import { store } from '@/redux/store';
import type { Character } from '@/types/character';
import { changeDraft, keepDraftOpenDuring } from '../recordDrafts';
import { runWithLoadingLayer } from '../runWithLoadingLayer';

const FIELD_BY_ROLE = {
  'story-character': 'characterSnapshots',
  'story-persona': 'personaSnapshots',
} as const satisfies Record<StoryCharacterRole, string>;

/** If the author has removed the character meanwhile, it is only added again with `isNew`. */
export function putCharacterIntoStorylineDraft(
  place: DraftKey<'storyline'>,
  part: StoryCharacterRole,
  character: Character,
  isNew: boolean,
) {
  const list = FIELD_BY_ROLE[part];
  // Both replaced and added entries carry this mark.
  const entry = { ...character, update: true };
  changeDraft(place, storyline => {
    const before = storyline[list] ?? [];
    const isThere = before.some(({ _id }) => _id === entry._id);
    if (!isThere && !isNew) return storyline;
    // A known id is replaced at its position, so the order of the cast stays. An unknown id goes
    // to the end.
    const after = isThere ? before.map(one => (one._id === entry._id ? entry : one)) : [...before, entry];
    return { ...storyline, [list]: after };
  });
}

export async function addExistingCharacterToStoryline(characterId: string, part: StoryCharacterRole) {
  // The draft is read before the request, because another editor may be open when the server responds.
  const place = findTopmostOpenDraftKey(store.getState().edit, 'storyline');
  // Without an open storyline draft nothing is requested, and the caller gets false.
  if (!place) return false;
  return keepDraftOpenDuring(place, () =>
    runWithLoadingLayer(async () => {
      const { data } = await api.get<Character>(`characters/${characterId}`);
      putCharacterIntoStorylineDraft(place, part, data, true);
    }),
  );
}
