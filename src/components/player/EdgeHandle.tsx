import Ionicons from '@expo/vector-icons/Ionicons';
import { StyleSheet, View } from 'react-native';
import { palette } from '@/constants/palette';
import { gradientStyle } from '@/helpers/look/gradientStyle';

interface Props {
  isLeft: boolean;
  /** Beside lines that somebody reads, it is paler. */
  isThin?: boolean;
  /** The part of the song that is over. */
  heard?: number;
}

/**
 * The tab of a drawer with the music in it. It grows out of the window's edge and says by its note what it is; no wider than the
 * margin of the pages, it touches none of their words. While a song waits there, it fills as the song goes on.
 */
export const EdgeHandle = ({ isLeft, isThin = false, heard = 0 }: Props) => (
  <View style={[styles.tab, isLeft ? styles.left : styles.right, isThin && styles.thin]}>
    {isThin && <View style={[styles.heard, { height: `${heard * 100}%` }]} />}
    <Ionicons
      aria-hidden
      name="musical-note"
      size={isThin ? 8 : 10}
      color={isThin ? palette.whiteAlpha[80] : palette.white}
    />
  </View>
);

const ROUND = 7;

const styles = StyleSheet.create({
  tab: {
    overflow: 'hidden',
    width: 12,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: palette.whiteAlpha[25],
    // Of one kind with the rim of the tabs below.
    ...gradientStyle('to bottom', '#6B4FA0', '#A2557F'),
  },
  left: { borderLeftWidth: 0, borderTopRightRadius: ROUND, borderBottomRightRadius: ROUND },
  right: { borderRightWidth: 0, borderTopLeftRadius: ROUND, borderBottomLeftRadius: ROUND },
  thin: {
    width: 9,
    borderColor: palette.whiteAlpha[15],
    ...gradientStyle('to bottom', palette.whiteAlpha[12], palette.whiteAlpha[12]),
  },
  heard: { position: 'absolute', right: 0, bottom: 0, left: 0, backgroundColor: palette.pinkAlpha[50] },
});
