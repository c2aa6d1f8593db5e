import { useTranslation } from 'react-i18next';
import { StyleSheet, Text } from 'react-native';
import { SUPPORTED_LANGUAGES } from '@/constants/languages';
import { palette } from '@/constants/palette';
import type { Storyline } from '@/types/storyline';

/** Title and summary may be translated; whoever starts the story meets it in its own language. */
export function ToldIn({ storyline: { languageCode } }: { storyline: Pick<Storyline, 'languageCode'> }) {
  const { t, i18n } = useTranslation();
  if (!languageCode || languageCode === i18n.language) return null;
  return (
    <Text style={styles.note}>
      {t('storylines.toldIn', { language: SUPPORTED_LANGUAGES[languageCode] ?? languageCode })}
    </Text>
  );
}

const styles = StyleSheet.create({
  note: { color: palette.cyan[300], fontFamily: 'Roboto-Medium', fontSize: 14, lineHeight: 20, marginBottom: 12 },
});
