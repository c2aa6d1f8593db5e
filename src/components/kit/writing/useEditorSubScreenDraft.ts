import { useRouter } from 'expo-router';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { type EditableRecordKind, getEditorRoute } from '@/helpers/story/editorRoutes';
import { createEmptyStorylineOrCharacter } from '@/helpers/story/prepareForEdit';
import { useRecordForEditing } from './useRecordForEditing';

/** Users who can't edit the record are sent to the editor, which shows the reason. */
export function useEditorSubScreenDraft<Kind extends EditableRecordKind>(kind: Kind, id: string) {
  const router = useRouter();
  const { i18n } = useTranslation();
  const edited = useRecordForEditing(kind, id, createEmptyStorylineOrCharacter(kind, id, i18n.language));
  const { draft, isReady, isShared, refusal } = edited;
  // A new record whose draft was lost can't be edited in a sub-screen.
  const [isLost, setLost] = useState<boolean>();
  if (isReady && isLost === undefined) setLost(id.startsWith('new') && !isShared && !draft.isDirty);
  const mustLeave = Boolean(refusal) || isLost === true;
  useEffect(() => {
    if (mustLeave) router.replace(getEditorRoute(kind, id));
  }, [mustLeave, kind, id, router]);
  return { ...edited, refusal: undefined, isReady: isReady && isLost === false && !mustLeave };
}
