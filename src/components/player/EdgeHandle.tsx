import { StyleSheet, View } from 'react-native';
import { gradients, palette } from '@/constants/palette';
import { gradientStyle } from '@/helpers/look/gradientStyle';

interface Props {
  /** Beside lines that somebody reads, it is paler. */
  isThin?: boolean;
  /** The part of the song that is over. */
  heard?: number;
}

/**
 * The end of a drawer with the music in it: a bar that stands free in the margin of the page, and touches neither its edge nor
 * its cards. While a song waits there, it fills as the song goes on.
 */
export const EdgeHandle = ({ isThin = false, heard = 0 }: Props) => (
  <View style={[styles.handle, isThin && styles.thin]}>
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
  thin: { overflow: 'hidden', ...gradientStyle('to bottom', palette.whiteAlpha[25], palette.whiteAlpha[25]) },
  heard: { position: 'absolute', right: 0, bottom: 0, left: 0, backgroundColor: palette.pink[250] },
});
