/*
 * Stands in for its children until they are revealed, showing a warning and a button instead. The
 * state belongs to the caller: the button only calls onReveal, and the children appear once
 * isRevealed comes back as true.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { ActionPill } from '@/components/kit/ActionPill';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';

interface Props {
  isRevealed: boolean;
  onReveal: () => void;
  children: ReactNode;
}

export function SpoilerOverlay({ isRevealed, onReveal, children }: Props) {
  const { t } = useTranslation();
  // The children replace the cover rather than lie beneath it. While covered they are not mounted,
  // so a screen reader can't reach the hidden text.
  if (isRevealed) return children;
  return (
    <View style={styles.cover}>
      <Ionicons name="eye-off-outline" size={32} color={palette.whiteAlpha[70]} />
      <Text style={styles.title}>{t('storylines.spoilerAlert')}</Text>
      <Text style={styles.text}>{t('storylines.spoilerDescription')}</Text>
      <ActionPill
        label={t('storylines.revealContent')}
        icon={['ion', 'eye-outline']}
        onPress={onReveal}
        style={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  cover: { minHeight: 180, alignItems: 'center', justifyContent: 'center', gap: 8, padding: 20 },
  title: { ...TEXT_SIZES[15], color: palette.orange[450], fontFamily: 'Poppins-Medium' },
  text: { ...TEXT_SIZES[13], maxWidth: 380, color: palette.whiteAlpha[80], textAlign: 'center' },
  button: { marginTop: 6 },
});
