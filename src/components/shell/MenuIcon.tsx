/*
 * Draws three lines that are 18 wide while closed and 12, 9 and 12 when `open`, which leaves room
 * at the right for a chevron pointing left.
 */
import { StyleSheet, View } from 'react-native';
import { palette } from '@/constants/palette';

export function MenuIcon({ open }: { open: boolean }) {
  return (
    <View style={styles.icon}>
      {[open ? 12 : 18, open ? 9 : 18, open ? 12 : 18].map((width, i) => (
        <View key={i} style={[styles.line, { width }]} />
      ))}
      {open && <View style={styles.arrow} />}
    </View>
  );
}

/**
 * Three lines of 2 in a height of 14 leave two gaps of 4. The arrow's centre is at 3.5 + 3.5 = 7,
 * level with the middle line.
 */
const styles = StyleSheet.create({
  icon: { width: 18, height: 14, justifyContent: 'space-between' },
  line: { height: 2, borderRadius: 4, backgroundColor: palette.white },
  arrow: {
    position: 'absolute',
    right: 0,
    top: 3.5,
    width: 7,
    height: 7,
    borderLeftWidth: 2,
    borderBottomWidth: 2,
    borderColor: palette.white,
    transform: [{ rotate: '45deg' }],
  },
});
