/*
 * Shows a note that explains the two kinds of credit, one line each with its coin, until the user
 * closes it. Whether it is shown, and what closing does, is up to the shared hook; this component
 * keeps no state of its own.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useCreditTypesExplanation } from '@/components/kit/credit/useCreditTypesExplanation';
import { IconButton } from '@/components/kit/IconButton';
import { Picture } from '@/components/kit/Picture';
import { StyledText } from '@/components/kit/StyledText';
import { CREDIT_CURRENCY_ICONS } from '@/constants/creditIcons';
import { palette } from '@/constants/palette';

export function CreditKindsNotice() {
  const { t } = useTranslation();
  const { isShown, dismiss } = useCreditTypesExplanation();
  // Comes after both hooks, because React needs the same hooks to run on each render.
  if (!isShown) return null;
  return (
    <View style={styles.note}>
      <StyledText size="title" style={styles.title}>
        {t('earnHub.noteTitle')}
      </StyledText>
      <Line credit="free" text={t('earnHub.noteMana')} />
      <Line credit="paid" text={t('earnHub.noteArcane')} />
      <StyledText size="note">{t('earnHub.noteFooter')}</StyledText>
      <IconButton icon="close" size={20} label={t('common.close')} onPress={dismiss} style={styles.close} />
    </View>
  );
}

/**
 * The credit kind chooses only the picture; the caller has to pass the text that matches it.
 */
const Line = ({ credit, text }: { credit: 'free' | 'paid'; text: string }) => (
  <View style={styles.line}>
    <Picture source={CREDIT_CURRENCY_ICONS[credit]} style={styles.coin} />
    <StyledText style={styles.text}>{text}</StyledText>
  </View>
);

/**
 * The close button is positioned absolutely and takes no space in the column, so the title keeps a
 * right margin of 36 to avoid running under it. In a line, flex makes long text wrap beside the
 * coin instead of pushing past the edge.
 */
const styles = StyleSheet.create({
  note: {
    gap: 8,
    padding: 16,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[12],
    backgroundColor: palette.darkNavyAlpha[80],
  },
  title: { marginRight: 36 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  coin: { width: 22, height: 22 },
  text: { flex: 1 },
  close: { position: 'absolute', top: 4, right: 4 },
});
