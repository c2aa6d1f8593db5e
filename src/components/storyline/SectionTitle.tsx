/*
 * Draws a heading row with a gradient bar, the title and an optional count badge. The badge is
 * left out only when count is undefined, so a count of 0 still shows.
 */
import { StyleSheet, Text, View } from 'react-native';
import { gradients, palette } from '@/constants/palette';
import { gradientStyle } from '@/helpers/look/gradientStyle';

/** Names a part of the page, behind a short line of light. */
export const SectionTitle = ({ title, count }: { title: string; count?: number }) => (
  <View style={styles.row}>
    <View style={styles.bar} />
    <Text accessibilityRole="header" aria-level={2} style={styles.title}>
      {title}
    </Text>
    {count !== undefined && <Text style={styles.count}>{count}</Text>}
  </View>
);

/**
 * The count is a Text with its own background, and iOS needs the hidden overflow to clip that to
 * the rounded corners.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, marginBottom: 10, paddingHorizontal: 12 },
  bar: { width: 3, height: 18, borderRadius: 2, ...gradientStyle('to bottom', ...gradients.blueToSalmon) },
  title: { color: palette.white, fontFamily: 'Poppins-Medium', fontSize: 16 },
  count: {
    overflow: 'hidden',
    paddingHorizontal: 8,
    paddingVertical: 1,
    borderRadius: 10,
    backgroundColor: palette.whiteAlpha[12],
    color: palette.whiteAlpha[80],
    fontFamily: 'Roboto-Medium',
    fontSize: 12,
  },
});
