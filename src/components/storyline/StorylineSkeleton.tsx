/*
 * Fills the cast slot of the shared detail skeleton with placeholder tiles while a storyline
 * loads. The tiles get their size from `getCastGridLayout`, which on wide layouts depends on the
 * measured width of the block.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DetailSkeleton } from '@/components/detail/page/DetailSkeleton';
import { Skeleton } from '@/components/kit/Skeleton';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { getCastGridLayout } from '@/services/storyline/cast';

export const StorylineSkeleton = (props: { preview?: boolean; onBackPress: () => void }) => (
  <DetailSkeleton {...props} cast={<CastSkeleton />} />
);

function CastSkeleton() {
  const { isWideLayout, isTabletLayout } = useLayoutContext();
  const [blockWidth, setBlockWidth] = useState(0);
  // The width is 0 on the first render; `onLayout` then stores the real one and causes a second
  // render with the right columns. Narrow layouts keep passing 0 and draw four tiles, and the
  // block's hidden overflow cuts off what doesn't fit.
  const grid = getCastGridLayout(isWideLayout ? blockWidth : 0, isTabletLayout);
  const tiles = Array.from({ length: isWideLayout ? grid.columns : 4 }, (_, i) => (
    <Skeleton key={i} width={grid.width} height={grid.height} borderRadius={12} />
  ));
  return (
    <View onLayout={({ nativeEvent }) => setBlockWidth(nativeEvent.layout.width)} style={styles.block}>
      {isWideLayout && <Skeleton width={90} height={20} style={styles.title} />}
      <View style={styles.row}>{tiles}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { marginBottom: 14, paddingHorizontal: 12, overflow: 'hidden' },
  title: { marginBottom: 12 },
  row: { flexDirection: 'row', gap: 10 },
});
