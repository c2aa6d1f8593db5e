/*
 * Lets the user choose the main language of a voice from a searchable list, and switches the
 * interface to match. The other languages of the voice are kept behind the new main one.
 */
import { useTranslation } from 'react-i18next';
import { ChoiceField } from '@/components/kit/form/ChoiceField';
import { SUPPORTED_VOICE_LANGUAGES, VOICE_LANG_TO_I18N } from '@/constants/languages';
import { changeInterfaceLanguage } from '@/services/language';

interface Props {
  /** The first language is the main one. */
  codes: readonly string[];
  /**
   * Receives the complete new list with the main language first, not just the chosen code.
   */
  onChange: (codes: string[]) => void;
  disabled: boolean;
}

/**
 * Built once when the module loads, as the names come from a constant table and not from
 * translations.
 */
const OPTIONS = Object.entries(SUPPORTED_VOICE_LANGUAGES).map(([key, label]) => ({ key, label }));

/** Changing the voice's main language also changes the language of the interface. */
export function LanguageField({ codes: [first = '', ...others], onChange, disabled }: Props) {
  const { t } = useTranslation();
  function choose(code: string) {
    // Replaces the old main language and removes a second copy of the new one. With ['en', 'de',
    // 'fr'], choosing 'fr' gives ['fr', 'de'].
    onChange([code, ...others.filter(other => other !== code)]);
    // Codes without an entry in the table are used as they are. The switch is not awaited, so the
    // form is updated at once.
    void changeInterfaceLanguage(VOICE_LANG_TO_I18N[code] ?? code);
  }
  // With no language, or one missing from the table, the field shows its own label instead of an
  // empty value.
  return (
    <ChoiceField
      label={t('voiceEdit.language')}
      description={t('voiceEdit.languageTooltip')}
      required
      searchable
      value={SUPPORTED_VOICE_LANGUAGES[first] ?? t('voiceEdit.language')}
      options={OPTIONS}
      selected={first}
      onSelect={choose}
      disabled={disabled}
    />
  );
}
