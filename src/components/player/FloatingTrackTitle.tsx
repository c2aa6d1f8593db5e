/*
 * Shows the current track's title in a small label beside the round music button, on the side that
 * faces into the window. It renders nothing when there is no title.
 */
import { StyleSheet, Text, View } from 'react-native';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { selectCurrentTrack } from '@/redux/playerSlice';
import { useAppSelector } from '@/redux/store';
import { FLOATING_MUSIC_BUTTON_SIZE } from './floatingPosition';

export function FloatingTrackTitle() {
  const title = useAppSelector(state => selectCurrentTrack(state)?.title);
  // x is 0 when the button rests at the right. With no saved place this is false, which fits the
  // button's default at the left.
  const isAtRight = useAppSelector(({ setting }) => setting.musicBallPosition?.x === 0);
  if (!title) return null;
  return (
    <View style={[styles.beside, isAtRight ? styles.before : styles.after]}>
      <Text numberOfLines={1} style={styles.title}>
        {title}
      </Text>
    </View>
  );
}

/**
 * Offsets count from the button's own box, so its size plus 12 leaves a gap of 12. The fixed width
 * of 200 is mostly empty for short titles, and ignoring touches keeps that space from blocking the
 * page.
 */
const styles = StyleSheet.create({
  beside: { position: 'absolute', top: 0, bottom: 0, width: 200, justifyContent: 'center', pointerEvents: 'none' },
  before: { right: FLOATING_MUSIC_BUTTON_SIZE + 12, alignItems: 'flex-end' },
  after: { left: FLOATING_MUSIC_BUTTON_SIZE + 12, alignItems: 'flex-start' },
  title: {
    ...TEXT_SIZES[13],
    paddingHorizontal: 10,
    paddingVertical: 6,
    borderRadius: 12,
    backgroundColor: palette.navy[950],
    color: palette.white,
    fontFamily: 'Poppins-Medium',
  },
});
