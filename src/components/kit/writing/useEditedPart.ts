import { useRouter } from 'expo-router';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { type EditedKind, editorOf } from '@/helpers/story/editorPlaces';
import { blankRecord } from '@/helpers/story/prepareForEdit';
import { useEditedRecord } from './useEditedRecord';

/**
 * The storyline or character that a sub-screen of its editor works on, also when that was opened by a link or after a
 * reload. Whoever may not edit it is led to the editor, which says why.
 */
export function useEditedPart<Kind extends EditedKind>(kind: Kind, id: string) {
  const router = useRouter();
  const { i18n } = useTranslation();
  const edited = useEditedRecord(kind, id, blankRecord(kind, id, i18n.language));
  const { draft, isReady, isShared, refusal } = edited;
  // A new record of which nothing was kept has nothing that a part of it could be written for.
  const [isLost, setLost] = useState<boolean>();
  if (isReady && isLost === undefined) setLost(id.startsWith('new') && !isShared && !draft.isDirty);
  const mustLeave = Boolean(refusal) || isLost === true;
  useEffect(() => {
    if (mustLeave) router.replace(editorOf(kind, id));
  }, [mustLeave, kind, id, router]);
  return { ...edited, refusal: undefined, isReady: isReady && isLost === false && !mustLeave };
}
