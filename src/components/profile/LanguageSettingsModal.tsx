/*
 * Turns a record of language names into a searchable sheet with one choice for each entry.
 */
import { useTranslation } from 'react-i18next';
import { Flag } from '@/components/kit/Flag';
import { ChoiceSheet } from '@/components/kit/form/ChoiceSheet';
import { LANGUAGE_FLAGS } from '@/constants/languages';
import { hasFlagEmoji } from '@/helpers/look/hasFlags';

interface Props {
  visible: boolean;
  onClose: () => void;
  /** Names by language code, in the order of the list. */
  languages: Readonly<Record<string, string>>;
  /**
   * Has to be a key of `languages`, because it is matched with the option keys.
   */
  currentLanguage: string;
  onSelectLanguage: (code: string) => void;
  title?: string;
}

export function LanguageSettingsModal({
  visible,
  onClose,
  languages,
  currentLanguage,
  onSelectLanguage,
  title,
}: Props) {
  const { t } = useTranslation();
  // The sheet is unmounted while hidden, so each opening mounts a new one.
  if (!visible) return null;
  // A language gets a flag only if the device can draw flag emoji and the table has one for its
  // code.
  return (
    <ChoiceSheet
      title={title ?? t('profile.languageSettings')}
      options={Object.entries(languages).map(([key, label]) => ({
        key,
        label,
        icon: hasFlagEmoji() && LANGUAGE_FLAGS[key] && <Flag language={key} size={22} />,
      }))}
      selected={currentLanguage}
      onSelect={onSelectLanguage}
      onClose={onClose}
      searchable
    />
  );
}
