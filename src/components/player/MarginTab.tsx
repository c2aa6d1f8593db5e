import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { palette } from '@/constants/palette';

interface Props {
  isLeft: boolean;
  style: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The player's tab at one side of the window, in the margin that pages leave free. */
export const MarginTab = ({ isLeft, style, children }: Props) => (
  <View style={[styles.tab, isLeft ? styles.left : styles.right, style]}>{children}</View>
);

const styles = StyleSheet.create({
  tab: {
    alignItems: 'center',
    borderWidth: 1,
    borderColor: palette.whiteAlpha[20],
    backgroundColor: palette.navy[750],
  },
  left: { borderLeftWidth: 0, borderTopRightRadius: 9, borderBottomRightRadius: 9 },
  right: { borderRightWidth: 0, borderTopLeftRadius: 9, borderBottomLeftRadius: 9 },
});
