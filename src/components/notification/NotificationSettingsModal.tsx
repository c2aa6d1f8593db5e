/*
 * Puts the notification settings into a modal whose visibility the parent controls.
 */
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet } from 'react-native';
import { ReusableModal } from '@/components/kit/ReusableModal';
import { CONSTRAINED_WIDTH } from '@/constants/layout';
import { NotificationSettingsContent } from './NotificationSettingsContent';

interface Props {
  visible: boolean;
  onClose: () => void;
}

export function NotificationSettingsModal({ visible, onClose }: Props) {
  const { t } = useTranslation();
  // The modal shows the title, so the content's own title stays off. It opens at 90% height and
  // can reach 95%.
  return (
    <ReusableModal
      visible={visible}
      onClose={onClose}
      title={t('profile.notificationSettings')}
      initialHeightPercent={0.9}
      maxHeightPercent={0.95}
    >
      <ScrollView contentContainerStyle={styles.column}>
        <NotificationSettingsContent />
      </ScrollView>
    </ReusableModal>
  );
}

/**
 * Keeps the rows readable in a wide modal by limiting and centring the column.
 */
const styles = StyleSheet.create({ column: { width: '100%', maxWidth: CONSTRAINED_WIDTH, alignSelf: 'center' } });
