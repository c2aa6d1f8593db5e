import { i18n } from '@/config/i18n';
import type { EditedKind } from '@/helpers/story/editorPlaces';
import { showMessage } from '@/services/ask';

/** The editor closes behind a save. After the first one nobody knows yet where their work lies. */
export const tellSaved = (kind: EditedKind, isFirst: boolean) =>
  showMessage(
    isFirst
      ? i18n.t('creation.savedUnder', { place: `${i18n.t('common.creation')} › ${i18n.t(`creation.buttons.${kind}`)}` })
      : i18n.t('editCharacter.saved'),
  );
