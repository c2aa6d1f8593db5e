/*
 * Shows a pressable card that announces a paid tier as coming soon and opens a modal with more
 * about it. The open flag is the only state: a press on the card sets it, and the modal's own
 * close callback clears it. Nothing is bought or requested from this card itself.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { VelmoraNuvoPlusModal } from '@/components/chatSettings/main/VelmoraNuvoPlusModal';
import { PressableElement } from '@/components/kit/PressableElement';
import { StyledText } from '@/components/kit/StyledText';
import { SITE_NAME } from '@/config/platform';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';

export function PaidTierAnnouncementCard() {
  const { t } = useTranslation();
  // The modal stays mounted and receives this flag as `visible`, so closing it doesn't unmount it.
  // It is a sibling of the pressable card, not a child, so a press inside the modal isn't also a
  // press on the card.
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <PressableElement onPress={() => setOpen(true)} style={styles.card}>
        <View style={styles.words}>
          <Text style={styles.title}>{SITE_NAME}+</Text>
          <Text style={styles.badge}>{t('creation.comingSoon')}</Text>
          <StyledText>{t('velmoraNuvoPlus.description')}</StyledText>
        </View>
        <Ionicons aria-hidden name="chevron-forward" size={20} color={palette.gold[400]} />
      </PressableElement>
      <VelmoraNuvoPlusModal visible={isOpen} onClose={() => setOpen(false)} />
    </>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderRadius: 20,
    borderWidth: 1,
    borderColor: palette.gold[400],
    backgroundColor: palette.darkNavyAlpha[80],
  },
  words: { flex: 1, gap: 4 },
  title: { ...TEXT_SIZES[18], color: palette.white, fontFamily: 'Poppins-Bold' },
  badge: { ...TEXT_SIZES[13], color: palette.gold[400] },
});
