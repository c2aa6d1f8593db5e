import { i18n } from '@/config/i18n';
import { draftIdOf, STORY_PARTS } from '@/helpers/story/editorPlaces';
import type { DraftPlace } from '@/redux/editSlice';
import { showMessage } from '@/services/ask';
import { leftUnsaved, workOnDraft } from '@/services/recordDrafts';
import { joinStory } from '@/services/storyline/linkCharacter';
import type { Character } from '@/types/character';
import { findMade } from './madeRecords';

/**
 * Adds characters to a story whose save was interrupted when the application was closed, if the server has them. For
 * the others, the author is told where their drafts are.
 */
export const findLostCast = (place: DraftPlace<'storyline'>, storylineId: string) =>
  workOnDraft(place, async () => {
    for (const part of STORY_PARTS) {
      const left = await leftUnsaved(`character/${draftIdOf('new', part, storylineId)}`);
      if (!left) continue;
      const made = await findMade('character', left.sent);
      if (made) {
        joinStory(place, part, made, true);
        await left.forget();
      } else {
        const { name } = left.changes as Partial<Character>;
        if (name?.trim()) showMessage(i18n.t('storylineEdit.characterWaits', { name: name.trim() }));
      }
    }
  });
