/*
 * Draws a small tab with a musical note, flat on the side named by `isLeft` and rounded on the
 * other.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { StyleSheet, View } from 'react-native';
import { palette } from '@/constants/palette';

export const MusicHandleIcon = ({ isLeft }: { isLeft: boolean }) => (
  <View style={[styles.tab, isLeft ? styles.left : styles.right]}>
    <Ionicons aria-hidden name="musical-note" size={8} color={palette.white} />
  </View>
);

/**
 * Used as both width and radius, so the curves span the whole width and leave 12 of the 32 pixels
 * of height straight.
 */
const ROUND = 10;

const styles = StyleSheet.create({
  tab: {
    width: ROUND,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#8D6FC4',
  },
  left: { borderTopRightRadius: ROUND, borderBottomRightRadius: ROUND },
  right: { borderTopLeftRadius: ROUND, borderBottomLeftRadius: ROUND },
});
