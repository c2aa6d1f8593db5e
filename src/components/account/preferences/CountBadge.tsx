import { StyleSheet, Text, View } from 'react-native';
import { palette } from '@/constants/palette';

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
    borderRadius: 12,
    backgroundColor: palette.whiteAlpha[12],
  },
  count: { color: palette.white, fontFamily: 'Roboto-Medium', fontSize: 13 },
});
