/*
 * Draws one finished track with its length, its playlist and report buttons and, once loaded, a
 * seek bar. The player can hold the song under two keys, that of the track or that of the preview
 * heard during generation. The row treats both as its own, which is what carries playback over.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { IconButton } from '@/components/kit/IconButton';
import { AddToPlaylistButton } from '@/components/player/AddToPlaylistSheet';
import { palette } from '@/constants/palette';
import { TEXT_STYLES } from '@/constants/textSizes';
import { formatPlaybackTime } from '@/helpers/text/format';
import {
  createSongPreviewKey,
  createSongTrackKey,
  type SongPlayer,
  type SongPlayerState,
} from '@/services/message/media/songPlayer';
import type { MusicScene } from '@/types/message';
import { MusicGenProgressBar } from './MusicGenProgressBar';
import { PlayableSongRow } from './PlayableSongRow';

interface Props {
  scene: MusicScene;
  track: NonNullable<MusicScene['tracks']>[number];
  index: number;
  player: SongPlayer;
  state: SongPlayerState;
  onReport: (reported: { musicId?: string; mediaId?: string }) => void;
}

/** A finished track. If its preview is playing when the song is completed, playback continues with the track. */
export function SongTrack({ scene, track, index, player, state, onReport }: Props) {
  const { t } = useTranslation();
  const { _id: sceneId, previewUrl, previewUrlAlt } = scene;
  const { audioUrl, durationSeconds } = track;
  // An empty first id also falls through to the second. The playlist button needs a musicId, but
  // reporting works with either id.
  const musicId = track._musicId || track.musicId;
  const mediaId = track._mediaId || track.mediaId;
  const key = createSongTrackKey(sceneId, index);
  // A scene has just two preview URLs, so tracks from index 2 on have no take.
  const take = index < 2 ? createSongPreviewKey(sceneId, index) : null;
  const isTake = take !== null && state.loaded === take;
  const isLoaded = isTake || state.loaded === key;
  const isPlaying = isLoaded && state.isPlaying;
  // A paused preview resumes under its own key: index 0 uses previewUrl and index 1 previewUrlAlt,
  // with the audio of the track if that URL is missing.
  function press() {
    if (isPlaying) player.pause();
    else if (isTake) void player.play(take, (index ? previewUrlAlt : previewUrl) || audioUrl);
    else void player.play(key, audioUrl);
  }
  // Without audioUrl no handler is passed, so the row has no play button. seekTo is handed over
  // detached from the player, so it must not depend on "this".
  return (
    <>
      <PlayableSongRow
        title={track.songTitle || scene.songTitle || t('music.untitledTrack')}
        label={t('chatMusic.playTrack')}
        isPlaying={isPlaying}
        isPending={state.pending === key}
        onPress={audioUrl ? press : undefined}
      >
        {Boolean(durationSeconds) && <Text style={styles.time}>{formatPlaybackTime(durationSeconds)}</Text>}
        {musicId && <AddToPlaylistButton trackId={musicId} size={18} />}
        {Boolean(musicId || mediaId) && (
          <IconButton
            icon="flag-outline"
            label={t('dropdownMenu.report')}
            onPress={() => onReport({ musicId, mediaId })}
            size={16}
            color={palette.whiteAlpha[60]}
          />
        )}
      </PlayableSongRow>
      {isLoaded && (
        <View style={styles.bar}>
          <MusicGenProgressBar status={state} fallbackDuration={durationSeconds ?? 0} onSeek={player.seekTo} />
        </View>
      )}
    </>
  );
}

/**
 * The left padding of the bar aligns it with the title of the row above: 6 of row padding + 16 of
 * icon + 8 of gap = 30.
 */
const styles = StyleSheet.create({
  time: { ...TEXT_STYLES.small, fontVariant: ['tabular-nums'] },
  bar: { paddingLeft: 30, paddingRight: 8 },
});
