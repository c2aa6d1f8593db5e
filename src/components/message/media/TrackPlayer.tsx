/*
 * Shows the controls of a narration: a play button, a seek bar and the time. The audio itself is
 * run by a track object outside React, which `useNarrationTrack` creates once, feeds with chunks
 * and disposes of on unmount. Its state comes back through a subscription, and the button and bar
 * call the track directly.
 */
import { useEffect, useRef, useState, useSyncExternalStore } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { IconButton } from '@/components/kit/IconButton';
import { SeekBar } from '@/components/kit/SeekBar';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { formatPlaybackTime } from '@/helpers/text/format';
import {
  createNarrationTrack,
  type NarrationPosition,
  type NarrationTrack,
} from '@/services/message/media/narrationTrack';
import type { NarrationPassage } from '@/types/message';

interface Props {
  chunks: readonly NarrationPassage[];
  /** More audio is still being generated. */
  streaming: boolean;
  /** The user has requested playback outside this player, so it starts automatically. */
  wanted: boolean;
  onWantedBegun: () => void;
  onPlaybackStateChange: (report: NarrationPosition) => void;
}

export function TrackPlayer({ chunks, streaming, wanted, onWantedBegun, onPlaybackStateChange }: Props) {
  const { t } = useTranslation();
  const { track, state } = useNarrationTrack({ chunks, streaming, onPlaybackStateChange });
  // Until a duration is known, `totalMs` is 0: progress then stays at 0, and `boundaries` drops
  // its non-finite results. Passages of 2000 and 3000 ms in a total of 5000 give one mark at 0.4,
  // as the end of the last passage gets none.
  const { isPlaying, isEnded, isLoaded, elapsedMs, totalMs } = state;
  // Runs after the effects of `useNarrationTrack`, which is called earlier, so the track already
  // has its chunks.
  useEffect(() => {
    if (!wanted) return;
    // `toggle` would pause a track that is already playing. The state is read from the track
    // itself, so that `isPlaying` need not be a dependency, which would run this effect again at
    // each change.
    if (!track.getState().isPlaying) track.toggle();
    onWantedBegun();
  }, [wanted, track, onWantedBegun]);
  const isWaiting = streaming && isPlaying && !isLoaded;
  // The order matters: an ended track offers a replay whatever else holds, and waiting has to be
  // tested before playing, since it includes it.
  const icon = isEnded ? 'refresh' : isWaiting ? 'hourglass-outline' : isPlaying ? 'pause' : 'play';
  return (
    <View style={styles.row}>
      <IconButton
        icon={icon}
        label={t(isPlaying ? 'common.pause' : 'common.play')}
        onPress={track.toggle}
        size={20}
        disabled={!chunks.length}
      />
      <SeekBar
        label={t('chatInput.narration')}
        colour={palette.pink[250]}
        progress={totalMs ? Math.min(1, elapsedMs / totalMs) : 0}
        marks={boundaries(chunks, totalMs)}
        onSeek={track.seek}
        style={styles.bar}
      />
      <Text style={styles.time}>
        {formatPlaybackTime(elapsedMs / 1000)} / {formatPlaybackTime(totalMs / 1000)}
      </Text>
    </View>
  );
}

function useNarrationTrack({
  chunks,
  streaming,
  onPlaybackStateChange,
}: Pick<Props, 'chunks' | 'streaming' | 'onPlaybackStateChange'>) {
  // The track outlives many renders but keeps its first `onReport`. Going through this ref lets it
  // reach the callback of the latest render.
  const report = useRef(onPlaybackStateChange);
  useEffect(() => {
    report.current = onPlaybackStateChange;
  });
  const [track] = useState<NarrationTrack>(() => createNarrationTrack({ onReport: news => report.current(news) }));
  useEffect(() => track.setChunks(chunks, streaming), [track, chunks, streaming]);
  // Returns `dispose` as the cleanup without calling it here.
  useEffect(() => track.dispose, [track]);
  return { track, state: useSyncExternalStore(track.subscribe, track.getState, track.getState) };
}

/** Ends of the passages, as shares of the total duration. */
const boundaries = (chunks: readonly NarrationPassage[], totalMs: number) =>
  chunks
    .slice(1)
    .map((_, i) => chunks.slice(0, i + 1).reduce((end, { durationMs = 0 }) => end + durationMs, 0) / totalMs)
    .filter(Number.isFinite);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginTop: 12,
    paddingLeft: 4,
    paddingRight: 14,
    borderRadius: 99,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[10],
    backgroundColor: palette.whiteAlpha[6],
  },
  bar: { flex: 1 },
  time: { ...TEXT_SIZES[12], color: palette.whiteAlpha[70], fontVariant: ['tabular-nums'] },
});
