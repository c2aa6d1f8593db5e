import { useSubEditorDraft } from './useSubEditorDraft';

/** The draft of the storyline, for a sub-screen of its editor. */
export function useEditStoryline(id: string) {
  const edited = useSubEditorDraft('storyline', id);
  return { ...edited, storyline: edited.draft.record };
}
