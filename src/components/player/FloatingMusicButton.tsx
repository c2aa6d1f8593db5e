/*
 * Draws the round player button: the track's cover inside a progress ring, a play or pause badge
 * at the lower right and, while paused, a close badge at the upper left. The caller decides what
 * pressing the cover and closing do, while play and pause go directly to MusicPlayerService.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { PressableElement } from '@/components/kit/PressableElement';
import { Cover } from '@/components/music/Cover';
import { palette } from '@/constants/palette';
import { selectPlayer } from '@/redux/playerSlice';
import { useAppSelector } from '@/redux/store';
import { MusicPlayerService } from '@/services/music/musicPlayer';
import { FLOATING_MUSIC_BUTTON_SIZE } from './floatingPosition';
import { RoundProgressButton } from './RoundProgressButton';
import { usePlayback } from './usePlayback';

interface Props {
  /** What a press on the cover does, for screen readers. */
  label: string;
  /**
   * Depends on the caller: it may open a page or unfold the bar, which is why the label comes
   * along with it.
   */
  onPress: () => void;
  /**
   * Reachable only while nothing plays, since the close badge is absent during playback.
   */
  onClose: () => void;
}

export function FloatingMusicButton({ label, onPress, onClose }: Props) {
  const { t } = useTranslation();
  const { track, progress } = usePlayback();
  // Decides three things together: the label and icon of the toggle, and whether the close badge
  // exists.
  const isPlaying = useAppSelector(state => selectPlayer(state).isPlaying);
  // The badges come after the cover button, so they lie above it where they overlap and take the
  // press there. toggle is handed over without its object, so it must not depend on "this".
  return (
    <View style={styles.ball}>
      <RoundProgressButton label={label} progress={progress} onPress={onPress}>
        <Cover pictures={[track?.imageUrl]} size={46} isRound />
      </RoundProgressButton>
      <PressableElement
        label={t(isPlaying ? 'common.pause' : 'common.play')}
        onPress={MusicPlayerService.toggle}
        style={[styles.reach, styles.lowerRight]}
      >
        <View style={[styles.badge, styles.play]}>
          <Ionicons aria-hidden name={isPlaying ? 'pause' : 'play'} size={12} color={palette.navy[950]} />
        </View>
      </PressableElement>
      {!isPlaying && (
        <PressableElement label={t('common.close')} onPress={onClose} style={[styles.reach, styles.upperLeft]}>
          <View style={[styles.badge, styles.close]}>
            <Ionicons aria-hidden name="close" size={13} color={palette.white} />
          </View>
        </PressableElement>
      )}
    </View>
  );
}

/**
 * The touch areas are 34 wide, larger than the badges centred in them. For the play badge of 22
 * that leaves 6 on each side, so an offset of -9 puts it 3 beyond the corner; the close badge of
 * 20 ends 2 beyond. Changing a size shifts the badge unless the offset follows.
 */
const styles = StyleSheet.create({
  ball: { width: FLOATING_MUSIC_BUTTON_SIZE, height: FLOATING_MUSIC_BUTTON_SIZE },
  reach: { position: 'absolute', width: 34, height: 34, alignItems: 'center', justifyContent: 'center' },
  lowerRight: { right: -9, bottom: -9 },
  upperLeft: { left: -9, top: -9 },
  badge: { alignItems: 'center', justifyContent: 'center', borderRadius: 12 },
  play: { width: 22, height: 22, backgroundColor: palette.white },
  close: {
    width: 20,
    height: 20,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[40],
    backgroundColor: palette.navy[950],
  },
});
