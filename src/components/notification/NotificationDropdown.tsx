import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { Modal, Pressable, StyleSheet, Text, View } from 'react-native';
import { IconButton } from '@/components/kit/IconButton';
import { palette } from '@/constants/palette';

interface Props {
  visible: boolean;
  onClose: () => void;
  anchorPosition?: { right: number; top: number };
}

/** The notifications panel of wide windows. */
export function NotificationDropdown({ visible, onClose, anchorPosition }: Props) {
  const { t } = useTranslation();
  return (
    <Modal transparent visible={visible} onRequestClose={onClose} accessibilityLabel={t('notification.title')}>
      <Pressable accessible={false} tabIndex={-1} style={styles.backdrop} onPress={onClose} />
      <View style={[styles.panel, anchorPosition ?? styles.corner]}>
        <View style={styles.header}>
          <Text accessibilityRole="header" style={styles.title}>
            {t('notification.title')}
          </Text>
          <IconButton icon="close" label={t('common.close')} onPress={onClose} size={20} />
        </View>
        <View style={styles.body}>
          <Ionicons name="notifications-outline" size={40} color={palette.whiteAlpha[30]} />
          <Text style={styles.line}>{t('common.featureComingSoon')}</Text>
        </View>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: palette.blackAlpha[30] },
  corner: { left: 0, top: 0 },
  panel: {
    position: 'absolute',
    minWidth: 400,
    maxWidth: 640,
    maxHeight: 560,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: palette.blueAlpha[30],
    backgroundColor: palette.navy[750],
    boxShadow: `0 16px 48px ${palette.blackAlpha[50]}`,
  },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingLeft: 20, padding: 8 },
  title: { color: palette.white, fontFamily: 'Poppins-Medium', fontSize: 17 },
  body: { alignItems: 'center', gap: 12, paddingTop: 32, paddingBottom: 56 },
  line: { color: palette.blueGray[300], fontFamily: 'Poppins-Regular', fontSize: 14 },
});
