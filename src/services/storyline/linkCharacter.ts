import { api } from '@/helpers/net/api';
import type { StoryCharacterRole } from '@/helpers/story/editorRoutes';
import { type DraftKey, topDraftKey } from '@/redux/editSlice';
import { store } from '@/redux/store';
import type { Character } from '@/types/character';
import { changeDraft, keepDraftOpenDuring } from '../recordDrafts';
import { runWithLoadingLayer } from '../runWithLoadingLayer';

/** Name of the storyline's field that contains the characters with this role. */
const LISTS = {
  'story-character': 'characterSnapshots',
  'story-persona': 'personaSnapshots',
} as const satisfies Record<StoryCharacterRole, string>;

/**
 * Adds a character to the storyline that is being edited, or updates it. If the author has removed the character
 * meanwhile, it isn't added again. With `isNew`, it is always added.
 */
export function putCharacterIntoStorylineDraft(
  place: DraftKey<'storyline'>,
  part: StoryCharacterRole,
  character: Character,
  isNew: boolean,
) {
  const list = LISTS[part];
  const entry = { ...character, update: true };
  changeDraft(place, storyline => {
    const before = storyline[list] ?? [];
    const isThere = before.some(({ _id }) => _id === entry._id);
    if (!isThere && !isNew) return storyline;
    const after = isThere ? before.map(one => (one._id === entry._id ? entry : one)) : [...before, entry];
    return { ...storyline, [list]: after };
  });
}

/** Adds an existing character to the storyline that is being edited. */
export async function addExistingCharacterToStoryline(characterId: string, part: StoryCharacterRole) {
  // The draft is read before the request, because another editor may be open when the server responds.
  const place = topDraftKey(store.getState().edit, 'storyline');
  if (!place) return false;
  return keepDraftOpenDuring(place, () =>
    runWithLoadingLayer(async () => {
      const { data } = await api.get<Character>(`characters/${characterId}`);
      putCharacterIntoStorylineDraft(place, part, data, true);
    }),
  );
}
