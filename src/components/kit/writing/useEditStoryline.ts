import { useRouter } from 'expo-router';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { blankStoryline } from '@/helpers/story/prepareForEdit';
import { useEditedRecord } from './useEditedRecord';

/**
 * The storyline that a sub-screen of its editor works on, also when that was opened by a link or after a reload.
 * Whoever may not edit it is led to the editor, which says why.
 */
export function useEditStoryline(id: string) {
  const router = useRouter();
  const { i18n } = useTranslation();
  const edited = useEditedRecord('storyline', id, blankStoryline(i18n.language));
  const { draft, isReady, isShared, refusal } = edited;
  // A new storyline of which nothing was kept has nothing that a part of it could be written for.
  const isLost = isReady && id === 'new' && !isShared && !draft.isDirty;
  const mustLeave = Boolean(refusal) || isLost;
  useEffect(() => {
    if (mustLeave) router.replace(`/storylines/${id}/edit`);
  }, [mustLeave, id, router]);
  return { ...edited, isReady: isReady && !mustLeave, storyline: draft.record };
}
