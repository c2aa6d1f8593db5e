import { StyleSheet, View } from 'react-native';
import { gradients, palette } from '@/constants/palette';
import { gradientStyle } from '@/helpers/look/gradientStyle';

interface Props {
  isLeft: boolean;
  /** Beside lines that somebody reads, it lies at the very edge. */
  isThin?: boolean;
  /** The part of the song that is over. */
  heard?: number;
}

/**
 * The end of a drawer with the music in it: a bar that stands free in the margin of the page, and touches neither its edge nor
 * its cards. While a song waits there, it fills as the song goes on.
 */
export const EdgeHandle = ({ isLeft, isThin = false, heard = 0 }: Props) => (
  <View style={isThin ? [styles.thin, isLeft ? styles.left : styles.right] : styles.handle}>
    {isThin && <View style={[styles.heard, { height: `${heard * 100}%` }]} />}
  </View>
);

const styles = StyleSheet.create({
  handle: {
    width: 4,
    height: 44,
    marginHorizontal: 5,
    borderRadius: 2,
    // Of one kind with the rim of the tabs below.
    ...gradientStyle('to bottom', ...gradients.blueToSalmon),
  },
  thin: { width: 5, height: 48, overflow: 'hidden', backgroundColor: palette.whiteAlpha[30] },
  left: { borderTopRightRadius: 8, borderBottomRightRadius: 8 },
  right: { borderTopLeftRadius: 8, borderBottomLeftRadius: 8 },
  heard: { position: 'absolute', right: 0, bottom: 0, left: 0, backgroundColor: palette.pink[250] },
});
