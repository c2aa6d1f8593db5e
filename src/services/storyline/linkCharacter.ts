import { api } from '@/helpers/net/api';
import type { StoryPart } from '@/helpers/story/editorPlaces';
import { type DraftPlace, uppermost } from '@/redux/editSlice';
import { store } from '@/redux/store';
import type { Character } from '@/types/character';
import { changeDraft, workOnDraft } from '../recordDrafts';
import { whileLoading } from '../whileLoading';

/** As what a character joins the storyline that is being edited. */
const LISTS = {
  'story-character': 'characterSnapshots',
  'story-persona': 'personaSnapshots',
} as const satisfies Record<StoryPart, string>;

/**
 * Puts somebody into a storyline that is being edited, or their newest record in the place of an older one. Who has
 * been taken out of it meanwhile stays out, unless they are new.
 */
export function joinStory(place: DraftPlace<'storyline'>, part: StoryPart, character: Character, isNew: boolean) {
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

/** Has somebody who is there already join the storyline that is being edited. */
export async function linkCharacter(characterId: string, part: StoryPart) {
  // Another storyline may be opened above it before the server has answered.
  const place = uppermost(store.getState().edit, 'storyline');
  if (!place) return false;
  return workOnDraft(place, () =>
    whileLoading(async () => {
      const { data } = await api.get<Character>(`characters/${characterId}`);
      joinStory(place, part, data, true);
    }),
  );
}
