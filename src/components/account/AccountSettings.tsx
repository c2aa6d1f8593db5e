import { type Href, router } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { BodyContainer } from '@/components/kit/BodyContainer';
import { SettingRow } from '@/components/kit/form/SettingRow';
import { palette } from '@/constants/palette';
import { TwoFactorRow } from './TwoFactorRow';

/** How somebody signs in, and what protects that. */
export function AccountSettings() {
  const { t } = useTranslation();
  return (
    <BodyContainer>
      <ScrollView contentContainerStyle={styles.column}>
        <Text accessibilityRole="header" style={styles.heading}>
          {t('profile.general')}
        </Text>
        <View style={styles.section}>
          <TwoFactorRow />
          <SettingRow
            label={t('profile.defaultChatSettings')}
            onPress={() => router.push('/default-chat-settings' as Href)}
          />
        </View>
      </ScrollView>
    </BodyContainer>
  );
}

const styles = StyleSheet.create({
  column: { alignSelf: 'center', width: '100%', maxWidth: 600, gap: 10, padding: 16 },
  heading: { marginLeft: 4, color: palette.blueGray[200], fontSize: 14, fontWeight: 'bold' },
  section: {
    overflow: 'hidden',
    borderRadius: 18,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[12],
    backgroundColor: palette.whiteAlpha[6],
  },
});
