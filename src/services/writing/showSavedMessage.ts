/*
 * Chooses the message after a save: a first save names a place joined from two translated labels,
 * later saves only get a confirmation.
 */
import { i18n } from '@/config/i18n';
import type { EditableRecordKind } from '@/helpers/story/editorRoutes';
import { showMessage } from '@/services/dialogs';

export const showSavedMessage = (kind: EditableRecordKind, isFirst: boolean) =>
  showMessage(
    isFirst
      ? i18n.t('creation.savedUnder', { place: `${i18n.t('common.creation')} › ${i18n.t(`creation.buttons.${kind}`)}` })
      : i18n.t('editCharacter.saved'),
  );
