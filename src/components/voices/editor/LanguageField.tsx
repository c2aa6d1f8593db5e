import { useTranslation } from 'react-i18next';
import { ChoiceField } from '@/components/kit/form/ChoiceField';
import { SUPPORTED_VOICE_LANGUAGES, VOICE_LANG_TO_I18N } from '@/constants/languages';
import { chooseLanguage } from '@/services/language';

interface Props {
  /** A voice may speak others besides the first. */
  codes: readonly string[];
  onChange: (codes: string[]) => void;
  disabled: boolean;
}

const OPTIONS = Object.entries(SUPPORTED_VOICE_LANGUAGES).map(([key, label]) => ({ key, label }));

/** What a voice speaks. Whoever makes one in a language reads it, too: the interface follows. */
export function LanguageField({ codes: [first = '', ...others], onChange, disabled }: Props) {
  const { t } = useTranslation();
  function choose(code: string) {
    onChange([code, ...others.filter(other => other !== code)]);
    void chooseLanguage(VOICE_LANG_TO_I18N[code] ?? code);
  }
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
