import { api } from '@/helpers/net/api';
import type { StoryPart } from '@/helpers/story/editorPlaces';
import { uppermost } from '@/redux/editSlice';
import { store } from '@/redux/store';
import type { Character } from '@/types/character';
import { changeDraft, workOnDraft } from '../recordDrafts';
import { whileLoading } from '../whileLoading';

/** As what a character joins the storyline that is being edited. */
const LISTS = {
  'story-character': 'characterSnapshots',
  'story-persona': 'personaSnapshots',
} as const satisfies Record<StoryPart, string>;

/** Puts somebody into the storyline that is being edited, or their newest record in the place of an older one. */
export async function linkCharacter(characterId: string, part: StoryPart) {
  // Another storyline may be opened above it before the server has answered.
  const place = uppermost(store.getState().edit, 'storyline');
  if (!place) return false;
  const list = LISTS[part];
  return workOnDraft(place, () =>
    whileLoading(async () => {
      const { data } = await api.get<Character>(`characters/${characterId}`);
      const entry = { ...data, update: true };
      changeDraft(place, storyline => {
        const before = storyline[list] ?? [];
        const isThere = before.some(({ _id }) => _id === entry._id);
        const after = isThere ? before.map(one => (one._id === entry._id ? entry : one)) : [...before, entry];
        return { ...storyline, [list]: after };
      });
    }),
  );
}
