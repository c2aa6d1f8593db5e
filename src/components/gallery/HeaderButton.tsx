/*
 * Draws round icon buttons for a title bar and the row that holds them. The icon is hidden from
 * screen readers, which get the label instead.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Press } from '@/components/kit/Press';
import { palette } from '@/constants/palette';

/**
 * Leaving isOn out marks a plain action, which reports no selected state; false reports a switch
 * that is off, and true also tints the background.
 */
interface Props {
  icon: keyof typeof Ionicons.glyphMap;
  label: string;
  onPress: () => void;
  /** It has switched something on. */
  isOn?: boolean;
}

/** What can be done with the whole of a gallery, at the end of its title. */
export const HeaderButton = ({ icon, label, onPress, isOn }: Props) => (
  <Press
    label={label}
    onPress={onPress}
    accessibilityState={isOn === undefined ? undefined : { selected: isOn }}
    style={[styles.button, isOn && styles.on]}
  >
    <Ionicons aria-hidden name={icon} size={22} color={palette.white} />
  </Press>
);

export const HeaderButtons = ({ children }: { children: ReactNode }) => <View style={styles.row}>{children}</View>;

/**
 * A radius of 22 is half the 44 side, which makes the button a circle.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 2, paddingRight: 6 },
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center', borderRadius: 22 },
  on: { backgroundColor: palette.blueAlpha[20] },
});
