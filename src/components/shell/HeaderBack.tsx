/*
 * Shows a round back button with a translated label, and passes the optional fallback route on to
 * goBack when pressed.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import type { Href } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Press } from '@/components/kit/Press';
import { palette } from '@/constants/palette';
import { goBack } from '@/services/goBack';

/** The back button of every stack screen. */
export function HeaderBack({ fallback }: { fallback?: Href }) {
  const { t } = useTranslation();
  return (
    <Press label={t('common.back')} onPress={() => goBack(fallback)} style={styles.button}>
      <Ionicons name="chevron-back" size={26} color={palette.white} />
    </Press>
  );
}

/**
 * The radius is half of the 44 pixel side, which makes a circle, and the press area is larger than
 * the 26 pixel icon.
 */
const styles = StyleSheet.create({
  button: { width: 44, height: 44, borderRadius: 22, alignItems: 'center', justifyContent: 'center' },
});
