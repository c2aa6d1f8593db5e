/*
 * Shows a warning card for a user without a bound email, with a button that leaves the binding to
 * the parent through `onBind`.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { PillButton } from '@/components/kit/PillButton';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';

export function GuestWarning({ onBind }: { onBind: () => void }) {
  const { t } = useTranslation();
  return (
    <View style={styles.card}>
      <View style={styles.words}>
        <Ionicons aria-hidden name="alert-circle" size={26} color={palette.goldenrod} />
        <View style={styles.text}>
          <Text style={styles.title}>{t('profile.anonymousWarningTitle')}</Text>
          <StyledText>{t('profile.anonymousWarningText')}</StyledText>
        </View>
      </View>
      <PillButton label={t('profile.bindEmail')} onPress={onBind} style={styles.bind} />
    </View>
  );
}

/**
 * The bases decide when the button wraps: 380 for the words, 220 for the button and a gap of 14
 * need 614 inside the card. With 714 there, 100 are left over, and the growth of 100 to 1 gives
 * the words about 99 of them. Once wrapped, each part is alone on its line and grows to the full
 * width.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 14,
    padding: 16,
    borderRadius: 20,
    borderWidth: 1,
    borderColor: palette.goldAmberAlpha[80],
    backgroundColor: palette.goldAmberAlpha[8],
  },
  words: { flexGrow: 100, flexShrink: 1, flexBasis: 380, flexDirection: 'row', gap: 12 },
  bind: { flexGrow: 1, flexBasis: 220 },
  text: { flex: 1, gap: 4 },
  title: { ...TEXT_SIZES[16], color: palette.white, fontFamily: 'Roboto-Medium' },
});
