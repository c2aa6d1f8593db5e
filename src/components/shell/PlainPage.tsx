import { useSegments } from 'expo-router';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { palette } from '@/constants/palette';
import { goBack } from './goBack';
import { SCREENS } from './screens';

/** The page of a route that has no screen yet: what it will be, and the way back. */
export function PlainPage() {
  const { t } = useTranslation();
  const segments = useSegments();
  const [path] = useState(() => segments.join('/'));
  const screen = SCREENS.find(({ name }) => name.replace(/\/index$/, '') === path);
  return (
    <View style={styles.page}>
      <Text accessibilityRole="header" style={styles.title}>
        {t(screen?.title ?? 'title.home', screen?.titleOptions)}
      </Text>
      <Text style={styles.line}>{t('common.featureComingSoon')}</Text>
      <Pressable accessibilityRole="button" onPress={() => goBack()} style={styles.button}>
        <Text style={styles.buttonText}>{t('common.back')}</Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 24 },
  title: { color: palette.white, fontSize: 24, textAlign: 'center' },
  line: { color: palette.blueGray[300], fontSize: 15, textAlign: 'center' },
  button: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 24 },
  buttonText: { color: palette.blue[100], fontSize: 15 },
});
