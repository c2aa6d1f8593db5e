/*
 * Adds a line naming the language in which a storyline is told, if that isn't the reader's own.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text } from 'react-native';
import { SUPPORTED_LANGUAGES } from '@/constants/languages';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import type { Storyline } from '@/types/storyline';

interface Props {
  storyline: Pick<Storyline, 'languageCode'>;
  isInset?: boolean;
}

/**
 * Names the language in the reader's language where the engine has `Intl.DisplayNames`: `de` for
 * an `en` reader gives "German". Without it the name comes from the app's own table, and lastly
 * the bare code is shown.
 */
const formatLanguageName = (code: string, reader: string): string =>
  (typeof Intl.DisplayNames === 'function' && new Intl.DisplayNames([reader], { type: 'language' }).of(code)) ||
  (SUPPORTED_LANGUAGES[code] ?? code);

export function OriginalLanguageNote({ storyline: { languageCode }, isInset = false }: Props) {
  const { t, i18n } = useTranslation();
  // Codes are compared as whole strings.
  if (!languageCode || languageCode === i18n.language) return null;
  return (
    <Text style={[styles.note, isInset && styles.inset]}>
      {t('storylines.toldIn', { language: formatLanguageName(languageCode, i18n.language) })}
    </Text>
  );
}

const styles = StyleSheet.create({
  note: { ...TEXT_SIZES[14], color: palette.cyan[300], fontFamily: 'Roboto-Medium', marginBottom: 12 },
  inset: { marginHorizontal: 12 },
});
