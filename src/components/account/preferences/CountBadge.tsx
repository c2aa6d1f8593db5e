/*
 * Draws a number in a rounded pill whose minimum width keeps single digits from shrinking it,
 * while longer numbers widen it; zero is drawn like any other count.
 */
import { StyleSheet, Text, View } from 'react-native';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';

export const CountBadge = ({ count }: { count: number }) => (
  <View style={styles.badge}>
    <Text style={styles.count}>{count}</Text>
  </View>
);

const styles = StyleSheet.create({
  badge: {
    minWidth: 26,
    alignItems: 'center',
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: 99,
    backgroundColor: palette.whiteAlpha[12],
  },
  count: { ...TEXT_SIZES[13], color: palette.white, fontFamily: 'Roboto-Medium' },
});
