import { api } from '@/helpers/net/api';
import { changeRecord } from '@/redux/editSlice';
import { store } from '@/redux/store';
import type { Character } from '@/types/character';
import { whileLoading } from '../whileLoading';

/** As what a character joins the storyline that is being edited. */
const LISTS = { 'story-character': 'characterSnapshots', 'story-persona': 'personaSnapshots' } as const;
type StoryPart = keyof typeof LISTS;

export const isStoryPart = (value: unknown): value is StoryPart => Object.hasOwn(LISTS, String(value));

/** Puts somebody into the storyline that is being edited, or their newest record in the place of an older one. */
export const linkCharacter = (characterId: string, part: StoryPart) =>
  whileLoading(async () => {
    const { data } = await api.get<Character>(`characters/${characterId}`);
    const entry = { ...data, update: true };
    const list = LISTS[part];
    const before = store.getState().edit.storyline[list] ?? [];
    const isThere = before.some(({ _id }) => _id === entry._id);
    const after = isThere ? before.map(one => (one._id === entry._id ? entry : one)) : [...before, entry];
    store.dispatch(changeRecord({ kind: 'storyline', changes: { [list]: after } }));
  });
