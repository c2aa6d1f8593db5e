import { useSubEditorDraft } from './useSubEditorDraft';

export function useEditStoryline(id: string) {
  const edited = useSubEditorDraft('storyline', id);
  return { ...edited, storyline: edited.draft.record };
}
