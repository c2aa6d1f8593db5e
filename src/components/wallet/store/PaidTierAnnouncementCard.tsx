import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { VelmoraNuvoPlusModal } from '@/components/chatSettings/main/VelmoraNuvoPlusModal';
import { PressableElement } from '@/components/kit/PressableElement';
import { SITE_NAME } from '@/config/platform';
import { palette } from '@/constants/palette';

/** Announces the paid tier of an edition. */
export function PaidTierAnnouncementCard() {
  const { t } = useTranslation();
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <PressableElement onPress={() => setOpen(true)} style={styles.card}>
        <View style={styles.words}>
          <Text style={styles.title}>{SITE_NAME}+</Text>
          <Text style={styles.badge}>{t('creation.comingSoon')}</Text>
          <Text style={styles.text}>{t('velmoraNuvoPlus.description')}</Text>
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
  title: { color: palette.white, fontFamily: 'Poppins-Bold', fontSize: 18 },
  badge: { color: palette.gold[400], fontSize: 13 },
  text: { color: palette.whiteAlpha[80], fontSize: 14, lineHeight: 20 },
});
