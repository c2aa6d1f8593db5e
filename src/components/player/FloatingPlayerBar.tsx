/*
 * Draws the player as a card with a thin seek bar on top, the track below it and a row of
 * controls. A press area covering the whole card lies under everything else, and the parts above
 * it are set up to let touches through where they have nothing to press. Opening, folding and
 * closing are left to the caller.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { IconButton } from '@/components/kit/IconButton';
import { PressableElement } from '@/components/kit/PressableElement';
import { SeekBar } from '@/components/kit/SeekBar';
import { Cover } from '@/components/music/Cover';
import { palette } from '@/constants/palette';
import { PlayButton, RepeatButton, SkipButton } from './controls';
import { TrackTitleAndArtist } from './TrackTitleAndArtist';
import { usePlayback } from './usePlayback';

interface Props {
  /**
   * Runs on a press anywhere on the card that no control or seek bar takes.
   */
  onOpen: () => void;
  /**
   * Called by the minimize button; the card holds no folded state of its own.
   */
  onFold: () => void;
  onClose: () => void;
}

/**
 * Needs a track and draws nothing without one. The seek bar has no knob and is disabled while the
 * duration is 0, when there is no length to seek in.
 */
export function FloatingPlayerBar({ onOpen, onFold, onClose }: Props) {
  const { t } = useTranslation();
  const { track, progress, duration, seek } = usePlayback();
  if (!track) return null;
  // Order matters: the press area must be the first child. Placed later, it would cover the seek
  // bar and the buttons and take their presses.
  return (
    <View style={styles.card}>
      <PressableElement label={t('music.player.openPlaying')} onPress={onOpen} style={StyleSheet.absoluteFill} />
      <SeekBar
        label={t('music.player.position')}
        progress={progress}
        onSeek={seek}
        disabled={duration === 0}
        colour={palette.blue[100]}
        knobSize={0}
        style={styles.progress}
      />
      <View style={styles.about}>
        <Cover pictures={[track.imageUrl]} size={40} />
        <TrackTitleAndArtist track={track} />
      </View>
      <View style={styles.controls}>
        <IconButton icon="remove" label={t('music.player.minimize')} onPress={onFold} size={20} />
        <SkipButton to="previous" />
        <PlayButton size={26} />
        <SkipButton to="next" />
        <RepeatButton />
        <IconButton icon="close" label={t('common.close')} onPress={onClose} size={20} />
      </View>
    </View>
  );
}

/**
 * The track row ignores touches entirely, so a press on the cover or title opens the player. The
 * controls use box-none: the buttons work, and the gaps between them still fall through to the
 * press area.
 */
const styles = StyleSheet.create({
  card: {
    width: 380,
    overflow: 'hidden',
    borderRadius: 16,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[12],
    backgroundColor: palette.navy[950],
    boxShadow: `0 8px 32px ${palette.blackAlpha[60]}`,
  },
  progress: { height: 12, justifyContent: 'flex-start' },
  about: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 12, pointerEvents: 'none' },
  controls: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: 6,
    paddingBottom: 2,
    pointerEvents: 'box-none',
  },
});
