/*
 * Draws the outline of a chat card while the real one is awaited: a thumbnail, some text lines and
 * a narrow strip, with a spinner over them. The sizes come from the same layout constants for
 * desktop and mobile, chosen by `isDesktop`, and `at` is handed on to the gradient of the
 * thumbnail.
 */
import { StyleSheet, View } from 'react-native';
import { createPlaceholderGradient } from '@/components/kit/look/createPlaceholderGradient';
import { Skeleton } from '@/components/kit/Skeleton';
import { Spinner } from '@/components/kit/Spinner';
import { ACTIVITY_CARD_CONSTANTS as SIZE } from '@/constants/layout';

export const SkeletonActivityCard = ({ at, isDesktop }: { at: number; isDesktop: boolean }) => (
  <View style={[styles.card, { height: isDesktop ? SIZE.CARD_HEIGHT_DESKTOP : SIZE.CARD_HEIGHT }]}>
    <Skeleton
      width={isDesktop ? SIZE.THUMB_WIDTH_DESKTOP : SIZE.THUMB_WIDTH}
      height="100%"
      borderRadius={16}
      style={createPlaceholderGradient(at)}
    />
    <View style={styles.texts}>
      <Skeleton width="100%" height={20} />
      <Skeleton width="30%" height={20} borderRadius={99} />
      <View style={styles.lines}>
        <Skeleton width="100%" height={12} />
        <Skeleton width="100%" height={12} />
        <Skeleton width="100%" height={12} />
      </View>
      <Skeleton width="45%" height={11} />
    </View>
    <Skeleton width={30} height="100%" borderRadius={99} />
    <View style={styles.sign}>
      <Spinner size="large" />
    </View>
  </View>
);

/**
 * The card has a fixed height, which the skeletons with a height of 100% need to resolve against.
 * `sign` is taken out of the row, so the spinner is centred on the whole card and shifts nothing.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: 10 },
  texts: { flex: 1, justifyContent: 'space-between', paddingVertical: 10 },
  lines: { gap: 6 },
  sign: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
