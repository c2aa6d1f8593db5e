/*
 * Draws the full-width player bar at the bottom of the window: track details, playback controls
 * with a seek bar, and volume. Track, times and seeking come from usePlayback, while the play
 * state is read from the store. The volume part keeps its own copy of the level for display and
 * sends changes to MusicPlayerService.
 */
import { usePathname } from 'expo-router';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { IconButton } from '@/components/kit/IconButton';
import { PressableElement } from '@/components/kit/PressableElement';
import { SeekBar } from '@/components/kit/SeekBar';
import { Cover } from '@/components/music/Cover';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { formatPlaybackTime } from '@/helpers/text/format';
import { selectPlayer } from '@/redux/playerSlice';
import { useAppSelector } from '@/redux/store';
import { MusicPlayerService } from '@/services/music/musicPlayer';
import { unloadStoryMusicAwareStop } from '@/services/sound/storyMusic';
import { AddToPlaylistButton } from './AddToPlaylistSheet';
import { PlayButton, RepeatButton, ShuffleButton, SkipButton } from './controls';
import { TrackTitleAndArtist } from './TrackTitleAndArtist';
import { usePlayback } from './usePlayback';

interface Props {
  onPressInfo: () => void;
  /**
   * Used when the track's own imageUrl is null or undefined.
   */
  fallbackImageUrl?: string;
}

/**
 * Renders nothing without a track. Seeking is off while the duration is 0, and the close button
 * appears only when playback is paused, where it stops the music with the current path.
 */
export function DesktopPlayerBar({ onPressInfo, fallbackImageUrl }: Props) {
  const { t } = useTranslation();
  const path = usePathname();
  const isPlaying = useAppSelector(state => selectPlayer(state).isPlaying);
  const { track, currentTime, duration, progress, seek } = usePlayback();
  // Stands after the hooks, which must run in the same order on every render.
  if (!track) return null;
  return (
    <View role="region" aria-label={t('common.music')} style={styles.bar}>
      <View style={styles.side}>
        <View style={styles.about}>
          <PressableElement
            label={t('music.player.openPlaying')}
            onPress={onPressInfo}
            style={StyleSheet.absoluteFill}
          />
          <Cover pictures={[track.imageUrl ?? fallbackImageUrl]} size={44} />
          <TrackTitleAndArtist track={track} showsOrigin />
        </View>
        <AddToPlaylistButton trackId={track._id} />
      </View>
      <View style={styles.middle}>
        <View style={styles.controls}>
          <ShuffleButton size={20} />
          <SkipButton to="previous" size={20} />
          <PlayButton size={20} color={palette.navy[950]} style={styles.play} />
          <SkipButton to="next" size={20} />
          <RepeatButton size={20} />
        </View>
        <View style={styles.times}>
          <Text style={[styles.time, styles.elapsed]}>{formatPlaybackTime(currentTime)}</Text>
          <SeekBar
            label={t('music.player.position')}
            valueText={t('music.player.positionOf', {
              time: formatPlaybackTime(currentTime),
              duration: formatPlaybackTime(duration),
            })}
            progress={progress}
            onSeek={seek}
            disabled={duration === 0}
            colour={palette.blue[100]}
            style={styles.seek}
          />
          <Text style={styles.time}>{formatPlaybackTime(duration)}</Text>
        </View>
      </View>
      <View style={[styles.side, styles.end]}>
        <Volume />
        {!isPlaying && (
          <IconButton
            icon="close"
            label={t('common.close')}
            onPress={() => unloadStoryMusicAwareStop(path)}
            size={20}
          />
        )}
      </View>
    </View>
  );
}

/**
 * Volume slider with a mute button. During a drag the level goes straight to the player without
 * touching this component's state; the state, and with it the icon, follows when onSeek calls set.
 * A null level from onDrag is skipped.
 */
function Volume() {
  const { t } = useTranslation();
  // The getter is passed uncalled, so React runs it once on mount. After that the shown level
  // changes through set.
  const [volume, setShown] = useState(MusicPlayerService.getVolume);
  // Level to return to after muting. It starts at 1, so unmuting a player that was at 0 from the
  // start gives full volume.
  const [before, setBefore] = useState(1);
  // Keeps the player and the shown level equal; calling one without the other would let the icon
  // and slider drift from the sound.
  const set = (level: number) => {
    MusicPlayerService.setVolume(level);
    setShown(level);
  };
  // At 0.7 the first press stores 0.7 and sets 0; the second sees 0, leaves the stored level alone
  // and sets 0.7 again.
  function mute() {
    // Storing a 0 here would make the next press restore silence.
    if (volume > 0) setBefore(volume);
    set(volume > 0 ? 0 : before);
  }
  return (
    <>
      <IconButton
        icon={volume === 0 ? 'volume-mute' : volume < 0.5 ? 'volume-low' : 'volume-high'}
        label={t(volume === 0 ? 'hero.unmute' : 'hero.mute')}
        onPress={mute}
        size={20}
      />
      <SeekBar
        label={t('music.player.volume')}
        progress={volume}
        onSeek={set}
        onDrag={level => level !== null && MusicPlayerService.setVolume(level)}
        style={styles.volume}
      />
    </>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingHorizontal: 16,
    paddingVertical: 6,
    borderTopWidth: 1,
    borderTopColor: palette.whiteAlpha[12],
    backgroundColor: palette.navy[950],
  },
  side: { flex: 1, minWidth: 0, flexDirection: 'row', alignItems: 'center', gap: 8 },
  about: { flex: 1, minWidth: 0, flexDirection: 'row', alignItems: 'center', gap: 12 },
  end: { justifyContent: 'flex-end' },
  middle: { flex: 2, alignItems: 'center' },
  controls: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  play: { width: 34, height: 34, backgroundColor: palette.white },
  times: { width: '100%', maxWidth: 560, flexDirection: 'row', alignItems: 'center', gap: 10 },
  time: {
    ...TEXT_SIZES[12],
    width: 34,
    color: palette.whiteAlpha[70],
    fontFamily: 'Roboto-Regular',
    fontVariant: ['tabular-nums'],
  },
  elapsed: { textAlign: 'right' },
  seek: { flex: 1 },
  volume: { width: 90 },
});
