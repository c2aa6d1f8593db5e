/*
 * A round dot that changes colour when active. `isLong` has an effect only together with
 * `isActive`: the dot then grows from 6 to 18 pixels, and on the web the change is animated.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { palette } from '@/constants/palette';
import { webStyle } from '@/helpers/look/webStyle';

export const PaginationDot = memo(function PaginationDot({
  isActive,
  isLong,
}: {
  isActive: boolean;
  isLong?: boolean;
}) {
  return <View style={[styles.dot, isActive && styles.active, isActive && isLong && styles.long]} />;
});

const styles = StyleSheet.create({
  dot: {
    width: 6,
    height: 6,
    borderRadius: 99,
    backgroundColor: palette.whiteAlpha[20],
    ...webStyle({ transition: 'width 200ms, background-color 200ms' }),
  },
  active: { backgroundColor: palette.blue[100] },
  long: { width: 18 },
});
