/*
 * Draws a warning card that can be pressed; the offers screen places it in its header and opens
 * the partner's disclaimer from it.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { GlyphIcon } from '@/components/kit/Glyph';
import { PressableElement } from '@/components/kit/PressableElement';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';
import type { OfferWall } from './offerWallPartners';

export function PartnerDisclaimerButton({ wall, onPress }: { wall: OfferWall; onPress: () => void }) {
  // The texts belong to the wall: `offers` reads `offers.warningTitle` and `offers.warningBody`,
  // so a new wall needs both translations under its own name.
  const { t } = useTranslation();
  return (
    <PressableElement onPress={onPress} style={styles.card}>
      <GlyphIcon glyph={['community', 'alert-outline']} size={24} color={palette.orange[375]} />
      <View style={styles.words}>
        <StyledText size="label">{t(`${wall}.warningTitle`)}</StyledText>
        <StyledText size="note">{t(`${wall}.warningBody`)}</StyledText>
      </View>
    </PressableElement>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: 12,
    padding: 14,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: palette.goldAmberAlpha[20],
    backgroundColor: palette.navy[650],
  },
  words: { flex: 1, gap: 4 },
});
