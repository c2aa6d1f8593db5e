/*
 * Covers its parent with a die and a text while a roll is still going on. `DieIcon` gets no die
 * here and so draws the d20.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { DieIcon } from './DieIcon';

export function RollingDicePlaceholder() {
  const { t } = useTranslation();
  return (
    <View style={styles.cover}>
      <DieIcon size={20} color={palette.whiteAlpha[60]} />
      <Text style={styles.text}>{t('diceRoll.rolling')}</Text>
    </View>
  );
}

/**
 * The background has to stay opaque, because the cards render their content underneath. The radius
 * of 12 matches theirs.
 */
const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    borderRadius: 12,
    backgroundColor: '#150E29',
  },
  text: { ...TEXT_SIZES[14], color: palette.whiteAlpha[70] },
});
