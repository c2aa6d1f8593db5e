import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text } from 'react-native';
import { BodyContainer } from '@/components/kit/BodyContainer';
import { palette } from '@/constants/palette';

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

/** Explains how to delete an account; also reachable without signing in. */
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
  text: { color: palette.blueGray[100], fontSize: 16, lineHeight: 24 },
  title: { color: palette.white, fontFamily: 'Poppins-Bold', fontSize: 26, lineHeight: 34 },
  heading: { marginTop: 12, color: palette.white, fontFamily: 'Poppins-Medium', fontSize: 19 },
  point: { paddingLeft: 12 },
});
