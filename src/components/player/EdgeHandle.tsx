import Ionicons from '@expo/vector-icons/Ionicons';
import { StyleSheet, View } from 'react-native';
import { palette } from '@/constants/palette';

interface Props {
  isLeft: boolean;
  /** Beside lines that somebody reads, it keeps its distance from them. */
  isThin?: boolean;
  /** The part of the song that is over. */
  heard?: number;
}

/** The end of a drawer with the music in it: it grows out of the window's edge, and stays within the margin of any text. */
export const EdgeHandle = ({ isLeft, isThin = false, heard = 0 }: Props) => (
  <View style={[styles.handle, isThin && styles.thin, isLeft ? styles.left : styles.right]}>
    <View style={[styles.heard, { height: `${heard * 100}%` }]} />
    <Ionicons aria-hidden name="musical-note" size={isThin ? 9 : 12} color={palette.blue[100]} />
  </View>
);

const styles = StyleSheet.create({
  handle: {
    width: 14,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: palette.blueAlpha[40],
    // Of one kind with the bar of tabs.
    backgroundColor: palette.gray[775],
  },
  thin: { width: 10 },
  left: { borderLeftWidth: 0, borderTopRightRadius: 10, borderBottomRightRadius: 10 },
  right: { borderRightWidth: 0, borderTopLeftRadius: 10, borderBottomLeftRadius: 10 },
  heard: { position: 'absolute', right: 0, bottom: 0, left: 0, backgroundColor: palette.blueAlpha[40] },
});
