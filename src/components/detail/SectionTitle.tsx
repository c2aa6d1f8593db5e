/*
 * Draws a section heading: a small gradient bar, the title in gradient text and, if given, a count
 * in a rounded badge. Screen readers get the title as a level 2 header.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { LinearGradientText } from '@/components/kit/look/LinearGradientText';
import { gradients, palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { gradientStyle } from '@/helpers/look/gradientStyle';

interface Props {
  title: string;
  /**
   * Zero is a valid count and gets a badge; leave it out to have none.
   */
  count?: number;
  style?: StyleProp<ViewStyle>;
}

/**
 * The count is compared with undefined because a plain truthiness test would turn 0 into a bare
 * number inside a View, which React Native refuses to render outside Text.
 */
export const SectionTitle = ({ title, count, style }: Props) => (
  <View style={[styles.row, style]}>
    <View style={styles.bar} />
    <LinearGradientText
      accessibilityRole="header"
      aria-level={2}
      text={title}
      fontSize={16}
      fontWeight="600"
      fontFamily="Poppins-Medium"
      colors={gradients.whiteToPink}
      segments={20}
      style={styles.title}
    />
    {count !== undefined && <Text style={styles.count}>{count}</Text>}
  </View>
);

/**
 * Both the row and the title may shrink, so a long title gives way to its neighbours instead of
 * pushing the count out.
 */
const styles = StyleSheet.create({
  row: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  bar: { width: 3, height: 18, borderRadius: 99, ...gradientStyle('to bottom', ...gradients.blueToSalmon) },
  title: { flexShrink: 1 },
  count: {
    ...TEXT_SIZES[12],
    overflow: 'hidden',
    paddingHorizontal: 8,
    paddingVertical: 1,
    borderRadius: 8,
    backgroundColor: palette.whiteAlpha[12],
    color: palette.whiteAlpha[80],
    fontFamily: 'Roboto-Medium',
  },
});
