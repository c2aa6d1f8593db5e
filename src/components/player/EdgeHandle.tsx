import Ionicons from '@expo/vector-icons/Ionicons';
import { StyleSheet, View } from 'react-native';
import { gradients, palette } from '@/constants/palette';
import { gradientStyle } from '@/helpers/look/gradientStyle';

interface Props {
  isLeft: boolean;
  /** Beside lines that somebody reads, it keeps its distance from them. */
  isThin?: boolean;
  /** The part of the song that is over. */
  heard?: number;
}

/**
 * The end of a drawer with the music in it: it grows out of the window's edge, and stays within the margin of any text. Where the
 * margin is too narrow for a sign, it is a bar that fills as the song goes on.
 */
export const EdgeHandle = ({ isLeft, isThin = false, heard = 0 }: Props) => (
  <View style={[isThin ? styles.thin : styles.handle, isLeft ? styles.left : styles.right]}>
    {isThin ? (
      <View style={[styles.heard, { height: `${heard * 100}%` }]} />
    ) : (
      <Ionicons aria-hidden name="musical-note" size={13} color={palette.navy[950]} />
    )}
  </View>
);

const styles = StyleSheet.create({
  handle: {
    width: 14,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    // Of one kind with the rim of the tabs below.
    ...gradientStyle('to bottom', ...gradients.blueToSalmon),
  },
  thin: { width: 5, height: 48, overflow: 'hidden', backgroundColor: palette.whiteAlpha[30] },
  left: { borderTopRightRadius: 8, borderBottomRightRadius: 8 },
  right: { borderTopLeftRadius: 8, borderBottomLeftRadius: 8 },
  heard: { position: 'absolute', right: 0, bottom: 0, left: 0, backgroundColor: palette.pink[250] },
});
