/*
 * Draws the placeholder for a notification row, with its height taken from NotificationItem so
 * that both change together.
 */
import { StyleSheet, View } from 'react-native';
import { Skeleton } from '@/components/kit/Skeleton';
import { NOTIFICATION_HEIGHT } from './NotificationItem';

export const SkeletonNotificationCard = () => (
  <View style={styles.row}>
    <Skeleton variant="circle" width={50} />
    <View style={styles.words}>
      <Skeleton width="55%" height={13} />
      <Skeleton width="85%" height={12} />
    </View>
    <Skeleton width={54} height={54} borderRadius={8} />
  </View>
);

/**
 * The words fill what the circle and the square leave over, and the bars' percentages refer to
 * that remaining width.
 */
const styles = StyleSheet.create({
  row: { height: NOTIFICATION_HEIGHT, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16 },
  words: { flex: 1, gap: 8 },
});
