import { useEditedPart } from './useEditedPart';

/** The storyline that a sub-screen of its editor works on. */
export function useEditStoryline(id: string) {
  const edited = useEditedPart('storyline', id);
  return { ...edited, storyline: edited.draft.record };
}
