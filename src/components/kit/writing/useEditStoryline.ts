/*
 * Gives a sub-screen of the storyline editor its draft, with the record also available as
 * `storyline`.
 */
import { useEditorSubScreenDraft } from './useEditorSubScreenDraft';

export function useEditStoryline(id: string) {
  const edited = useEditorSubScreenDraft('storyline', id);
  return { ...edited, storyline: edited.draft.record };
}
