/*
 * Shows the notifications in a modal panel, with category tabs, a paged list and a button that
 * marks all as read. The useNotifications hook owns the selected tab, the list and the actions,
 * and this component only connects them to the controls. Closing is left to the parent: the
 * backdrop, the close button, the back handling and the hook's onLeave all call onClose, and the
 * parent then changes visible.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { LinearGradient } from 'expo-linear-gradient';
import { useTranslation } from 'react-i18next';
import { FlatList, Modal, StyleSheet, Text, View } from 'react-native';
import { IconButton } from '@/components/kit/IconButton';
import { LoadErrorMessage } from '@/components/kit/LoadErrorMessage';
import { ListFooter } from '@/components/kit/lists/ListFooter';
import { Backdrop } from '@/components/kit/modal/Backdrop';
import { useAndroidHardwareBack } from '@/components/kit/modal/useAndroidHardwareBack';
import { useConfirmation } from '@/components/kit/modal/useConfirmation';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { NOTIFICATION_PAGE_SIZE, SKELETON_DATA } from '@/constants/lists';
import { gradients, palette } from '@/constants/palette';
import { TEXT_SIZES, TEXT_STYLES } from '@/constants/textSizes';
import { MarkAllReadButton } from './MarkAllReadButton';
import { NotificationItem } from './NotificationItem';
import { NotificationTabs } from './NotificationTabs';
import { SkeletonNotificationCard } from './SkeletonNotificationCard';
import { useNotifications } from './useNotifications';

interface Props {
  visible: boolean;
  onClose: () => void;
  /**
   * Replaces the default corner position of 20 from the top and right.
   */
  anchorPosition?: { right: number; top: number };
}

export function NotificationDropdown({ visible, onClose, anchorPosition }: Props) {
  const { t } = useTranslation();
  const { windowWidth } = useLayoutContext();
  const { confirm, ConfirmDialog } = useConfirmation();
  // The component can stay mounted while hidden, so the hook is enabled only while the panel is
  // visible. The onLeave callback lets the hook close the panel.
  const { tab, setTab, list, open, markAll } = useNotifications({
    pageSize: NOTIFICATION_PAGE_SIZE,
    enabled: visible,
    alwaysSeen: true,
    onLeave: onClose,
  });

  useAndroidHardwareBack(visible, onClose);

  // Nothing is marked until the user confirms; a falsy answer ends here without a change.
  const ask = async () => {
    const question = { message: t('notification.markAllConfirmation'), confirmText: t('notification.markAllRead') };
    if (await confirm(question)) await markAll();
  };
  // The confirmation dialog is rendered inside the modal, because content outside it would lie
  // beneath it. The empty state is chosen in order: skeletons while loading, then the error with a
  // retry, and the "nothing here" message only when neither applies.
  return (
    <Modal transparent visible={visible} onRequestClose={onClose} accessibilityLabel={t('notification.title')}>
      <Backdrop style={styles.backdrop} onPress={onClose} />
      <LinearGradient
        colors={gradients.whiteToBlue}
        style={[styles.rim, { width: Math.min(0.8 * windowWidth, WIDEST) }, anchorPosition ?? styles.corner]}
      >
        <View style={styles.panel}>
          <View style={styles.header}>
            <Text accessibilityRole="header" style={styles.title}>
              {t('notification.title')}
            </Text>
            <MarkAllReadButton onPress={ask} />
            <IconButton icon="close" label={t('common.close')} onPress={onClose} />
          </View>
          <NotificationTabs wraps selected={tab} onSelect={setTab} />
          <FlatList
            data={list.items}
            keyExtractor={({ _id }, i) => _id ?? `notification-${i}`}
            renderItem={({ item }) => <NotificationItem isModal notification={item} onPress={open} />}
            ListEmptyComponent={
              list.loading ? (
                <View>
                  {SKELETON_DATA.slice(0, 5).map(({ _id }) => (
                    <SkeletonNotificationCard key={_id} />
                  ))}
                </View>
              ) : list.error ? (
                <LoadErrorMessage error={list.error} retry={list.retry} />
              ) : (
                <View style={styles.empty}>
                  <Ionicons aria-hidden name="notifications-off-outline" size={40} color={palette.whiteAlpha[30]} />
                  <Text role="status" style={styles.line}>
                    {t('notification.empty')}
                  </Text>
                </View>
              )
            }
            ListFooterComponent={<ListFooter list={list} />}
            onEndReached={list.loadMore}
            onEndReachedThreshold={0.15}
            style={styles.list}
          />
          <ConfirmDialog />
        </View>
      </LinearGradient>
    </Modal>
  );
}

/**
 * Upper limit of the panel's width, which is otherwise 80% of the window. A 600-wide window gives
 * 480, while a 1000-wide one gives 800 and is cut to 520. The minWidth of 400 in the styles wins
 * when 80% is less than that.
 */
const WIDEST = 520;

/**
 * The rim's gradient shows as a border through its padding of 1, so the panel's radius is smaller
 * by the same 1 to keep the curves parallel. The list stops growing at 380 and scrolls from there,
 * which keeps the header and tabs in view.
 */
const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: palette.blackAlpha[30] },
  corner: { right: 20, top: 20 },
  rim: {
    position: 'absolute',
    minWidth: 400,
    maxHeight: 560,
    padding: 1,
    borderRadius: 20,
    boxShadow: `0 16px 48px ${palette.blackAlpha[50]}`,
  },
  panel: { flexShrink: 1, overflow: 'hidden', borderRadius: 20 - 1, backgroundColor: palette.navy[750] },
  header: { flexDirection: 'row', alignItems: 'center', paddingLeft: 20, paddingRight: 8, paddingTop: 8 },
  title: { ...TEXT_STYLES.title, flexGrow: 1 },
  list: { maxHeight: 380, flexGrow: 0 },
  empty: { alignItems: 'center', gap: 12, paddingTop: 32, paddingBottom: 56 },
  line: { ...TEXT_SIZES[14], color: palette.blueGray[300], fontFamily: 'Poppins-Regular' },
});
