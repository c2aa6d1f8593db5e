/*
 * Renders the account deletion instructions as one scrolling column of translated text. A constant
 * table gives the order and the form of each line, and the component turns every row into a Text
 * element, so the wording and sequence change without touching the markup.
 */
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text } from 'react-native';
import { BodyContainer } from '@/components/kit/BodyContainer';
import { palette } from '@/constants/palette';
import { TEXT_SIZES, TEXT_STYLES } from '@/constants/textSizes';

/**
 * Each row pairs a form with a translation key. The form must be 'text' or the name of a style
 * below, because it is used to look that style up. The key also serves as the React key, so no
 * translation may appear twice.
 */
const PAGE = [
  ['title', 'profile.deleteAccount'],
  ['text', 'deleteMe.intro'],
  ['text', 'deleteMe.step1'],
  ['text', 'deleteMe.step2'],
  ['text', 'deleteMe.step3'],
  ['heading', 'profile.deleteWarningTitle'],
  ['text', 'profile.deleteWarningText'],
  ['point', 'profile.deleteWarning1'],
  ['point', 'profile.deleteWarning2'],
  ['point', 'profile.deleteWarning3'],
  ['text', 'deleteMe.retentionNote'],
  ['text', 'deleteMe.helpNote'],
] as const;

/**
 * Every row starts from the text style, and other forms add their own on top, so a point keeps the
 * text colour and size and gains only an indent and a bullet.
 */
export function DeleteMe() {
  const { t } = useTranslation();
  return (
    <BodyContainer avoidKeyboard={false}>
      <ScrollView contentContainerStyle={styles.page}>
        {PAGE.map(([form, key]) => (
          <Text
            key={key}
            accessibilityRole={form === 'title' || form === 'heading' ? 'header' : undefined}
            style={[styles.text, form !== 'text' && styles[form]]}
          >
            {form === 'point' ? `• ${t(key)}` : t(key)}
          </Text>
        ))}
      </ScrollView>
    </BodyContainer>
  );
}

const styles = StyleSheet.create({
  page: { width: '100%', maxWidth: 640, alignSelf: 'center', gap: 12, padding: 24, paddingBottom: 64 },
  text: { ...TEXT_SIZES[16], color: palette.blueGray[100] },
  title: { ...TEXT_SIZES[24], color: palette.white, fontFamily: 'Poppins-Bold' },
  heading: { ...TEXT_STYLES.title, marginTop: 12 },
  point: { paddingLeft: 12 },
});
