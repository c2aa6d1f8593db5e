import { i18n } from '@/config/i18n';
import type { WrittenKind } from '@/helpers/story/editorPlaces';
import { say } from '@/services/ask';

/** The editor closes behind a save. After the first one nobody knows yet where their work lies. */
export const tellSaved = (kind: WrittenKind, isFirst: boolean) =>
  say(
    isFirst
      ? i18n.t('creation.savedUnder', { place: `${i18n.t('common.creation')} › ${i18n.t(`creation.buttons.${kind}`)}` })
      : i18n.t('editCharacter.saved'),
  );
