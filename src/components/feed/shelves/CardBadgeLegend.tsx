/*
 * Explains the badges on cards by showing each icon next to its translated meaning, in a line that
 * wraps when it runs out of space.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { CardBadgeIcon } from '../CardBadges';

/**
 * Pairs of a badge kind and the translation key of its meaning, in display order. The kind also
 * serves as React key, so it must be unique. The const assertion keeps the literal types for the
 * icon and the translation.
 */
const MEANINGS = [
  ['featured', 'storylines.featured'],
  ['gameMaster', 'home.dmReady.note'],
  ['visualNovel', 'visualNovel.visualNovel'],
] as const;

export function CardBadgeLegend() {
  const { t } = useTranslation();
  const { isWideLayout } = useLayoutContext();
  return (
    <View style={[styles.legend, isWideLayout && styles.wide]}>
      {MEANINGS.map(([kind, text]) => (
        <View key={kind} style={styles.meaning}>
          <CardBadgeIcon kind={kind} />
          <Text style={[styles.text, isWideLayout && styles.wideText]}>{t(text)}</Text>
        </View>
      ))}
    </View>
  );
}

/**
 * The wide styles come second in the style arrays and override just what they name: the column gap
 * grows from 8 to 16, while the row gap stays 4.
 */
const styles = StyleSheet.create({
  legend: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: 8,
    rowGap: 4,
    paddingHorizontal: 16,
    paddingBottom: 12,
  },
  wide: { columnGap: 16, paddingTop: 2 },
  meaning: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  text: { ...TEXT_SIZES[12], color: palette.whiteAlpha[70], fontFamily: 'Roboto-Regular' },
  wideText: TEXT_SIZES[13],
});
