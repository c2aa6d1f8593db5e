/*
 * Draws a small count bubble over the corner of its parent, positioned absolutely so that it takes
 * no layout space and lets touches through.
 */
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { MAX_BADGE_COUNT } from '@/constants/lists';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';

interface Props {
  count?: number;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** Hidden from screen readers, so the parent's label must include the number. */
export function NotificationBadge({ count, style, textStyle }: Props) {
  // A count of zero and a missing count both hide the bubble. Above the limit the text is capped:
  // if the limit were 99, then 99 would show as it is and 100 as "99+".
  if (!count) return null;
  return (
    <View aria-hidden style={[styles.bubble, style]} pointerEvents="none">
      <Text style={[styles.count, textStyle]}>{count > MAX_BADGE_COUNT ? `${MAX_BADGE_COUNT}+` : count}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  bubble: {
    position: 'absolute',
    top: -6,
    right: -8,
    minWidth: 18,
    height: 18,
    paddingHorizontal: 4,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 99,
    borderWidth: 1,
    borderColor: palette.white,
    backgroundColor: palette.red[600],
  },
  count: { ...TEXT_SIZES[10], color: palette.white, fontWeight: 'bold' },
});
