import Ionicons from '@expo/vector-icons/Ionicons';
import { StyleSheet, View } from 'react-native';
import { palette } from '@/constants/palette';

/** The tab of a drawer with the music in it. It stands in the margin of the pages, and leaves air between it and their words. */
export const EdgeHandle = ({ isLeft }: { isLeft: boolean }) => (
  <View style={[styles.tab, isLeft ? styles.left : styles.right]}>
    <Ionicons aria-hidden name="musical-note" size={8} color={palette.white} />
  </View>
);

/** Round all the way, as something whole: with a frame and corners it looked like a button that the window cuts off. */
const ROUND = 10;

const styles = StyleSheet.create({
  tab: {
    width: ROUND,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    // Of one kind with the rim of the tabs below.
    backgroundColor: '#8D6FC4',
  },
  left: { borderTopRightRadius: ROUND, borderBottomRightRadius: ROUND },
  right: { borderTopLeftRadius: ROUND, borderBottomLeftRadius: ROUND },
});
