import { useEditedPart } from './useEditedPart';

/** The draft of the storyline, for a sub-screen of its editor. */
export function useEditStoryline(id: string) {
  const edited = useEditedPart('storyline', id);
  return { ...edited, storyline: edited.draft.record };
}
