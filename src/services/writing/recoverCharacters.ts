import { i18n } from '@/config/i18n';
import { draftIdOfRoute, STORY_CHARACTER_ROLES } from '@/helpers/story/editorRoutes';
import type { DraftKey } from '@/redux/editSlice';
import { showMessage } from '@/services/dialogs';
import { keepDraftOpenDuring, loadUnsavedChanges } from '@/services/recordDrafts';
import { putCharacterIntoStorylineDraft } from '@/services/storyline/linkCharacter';
import type { Character } from '@/types/character';
import { findCreatedRecord } from './findCreatedRecord';

/**
 * If the application was closed while a story was being saved, this adds the characters that the server has already
 * saved. For the others, a message says where their drafts are.
 */
export const recoverCharactersOfInterruptedSave = (place: DraftKey<'storyline'>, storylineId: string) =>
  keepDraftOpenDuring(place, async () => {
    for (const part of STORY_CHARACTER_ROLES) {
      const left = await loadUnsavedChanges(`character/${draftIdOfRoute('new', part, storylineId)}`);
      if (!left) continue;
      const made = await findCreatedRecord('character', left.sent);
      if (made) {
        putCharacterIntoStorylineDraft(place, part, made, true);
        await left.forget();
      } else {
        const { name } = left.changes as Partial<Character>;
        if (name?.trim()) showMessage(i18n.t('storylineEdit.characterWaits', { name: name.trim() }));
      }
    }
  });
