/*
 * Drives the music player from a test card and reports what happens. Queue, track and modes come
 * from the Redux store, while position and duration come from the player's status subscription.
 * The controls call the player directly and do not set what the card shows; the display follows
 * when the store or the status changes, which also makes changes from the lock screen visible.
 * Failures of the wrapped controls and playback errors both end up in the test report under
 * "music".
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Picture } from '@/components/kit/Picture';
import { PressableElement } from '@/components/kit/PressableElement';
import { SeekBar } from '@/components/kit/SeekBar';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';
import { selectCurrentTrack, selectPlayer } from '@/redux/playerSlice';
import { useAppSelector } from '@/redux/store';
import { MusicPlayerService as player } from '@/services/music/musicPlayer';
import { DevButton, DevRow } from '../DevPage';
import type { TestReport } from '../testReport';
import { SAMPLE_TRACKS, type SampleTrack } from './sampleTracks';

const SKIP_SECONDS = 15;

/**
 * Undefined, NaN and infinite values give "0:00", which covers a duration not known yet; 125.7
 * seconds give "2:05". The assertions are needed because Number.isFinite does not narrow the type.
 */
const clock = (seconds: number | undefined) =>
  Number.isFinite(seconds)
    ? `${Math.floor(seconds! / 60)}:${String(Math.floor(seconds! % 60)).padStart(2, '0')}`
    : '0:00';

export function MusicPlayerCard({ report: { log, addResult } }: { report: TestReport }) {
  const { queue, isPlaying, repeatMode, shuffle } = useAppSelector(selectPlayer);
  const track = useAppSelector(selectCurrentTrack);
  // Undefined when the current track is not one of the samples; the take details and the prompt
  // are then hidden and no row is highlighted.
  const sample = SAMPLE_TRACKS.find(({ _id }) => _id === track?._id);
  // The function itself is passed, so React calls it once for the first value and not on each
  // render.
  const [status, setStatus] = useState(player.getStatus);
  // Whatever subscribeStatus returns becomes the clean-up of the effect, so it has to be the
  // function that unsubscribes.
  useEffect(() => player.subscribeStatus(setStatus), []);
  // An effect event sees the log and addResult of the latest render, which lets the subscription
  // below keep its empty dependency list.
  const tellError = useEffectEvent((message: string) => {
    log(`Playback error: unknown — ${message}`);
    addResult('music', false, `PlaybackError: ${message} (use Retry)`);
  });
  useEffect(() => player.subscribeErrors(tellError), []);
  const isLoaded = queue.length > 0;
  // The status wins when it has a duration; a zero or NaN there falls back to the track's own
  // value, and without a track to 0.
  const duration = status.duration || track?.duration || 0;

  // Builds a press handler instead of running the action, so it can be called while rendering.
  // Awaiting covers plain and asynchronous actions alike. A failure of "Next" is logged as "Next
  // failed: …" and recorded as a failed "music" result, and does not escape from the handler.
  const attempt = (label: string, action: () => unknown) => async () => {
    try {
      await action();
    } catch (error) {
      const { message } = error as Error;
      console.error(`[Music ${label} Error]`, error);
      log(`${label} failed: ${message}`);
      addResult('music', false, `${label}: ${message}`);
    }
  };
  // The first press loads the whole sample list, starting at the given index; once a queue exists,
  // a press only jumps within it. The index counts from 0, the log from 1.
  const playAt = (index: number) =>
    attempt('Play track', async () => {
      if (isLoaded) {
        log(`Skip to #${index + 1}: ${SAMPLE_TRACKS[index]!.title}`);
        return player.playAt(index);
      }
      log(`Loading queue: ${SAMPLE_TRACKS.length} tracks, starting at #${index + 1}`);
      // Awaited so that the repeat mode is set and success recorded only after the queue has been
      // accepted; a rejection goes to attempt instead.
      await player.playQueue(SAMPLE_TRACKS, index);
      player.setRepeat('all');
      const message = `${SAMPLE_TRACKS.length} tracks queued — verify lock screen / Control Center stays in sync`;
      addResult('music', true, message);
    });
  // Asks the player for its position at the moment of the press, because the status of the last
  // render may be older. The end is the upper limit: at 170 of 180 seconds, +15 seeks to min(185,
  // 180) = 180.
  const skip = (seconds: number) => () => player.seekTo(Math.min(player.getPosition() + seconds, duration));
  const state = isLoaded ? (isPlaying ? 'playing' : 'paused') : 'tap a track to start';
  return (
    <View style={styles.card}>
      <View style={styles.line}>
        <Picture source={track?.imageUrl ?? SAMPLE_TRACKS[0]!.imageUrl} transition={150} style={styles.cover} />
        <View style={styles.fill}>
          <StyledText size="title">{track?.title ?? 'Nothing playing'}</StyledText>
          <StyledText size="note">{track ? `${track.artistName} · ${state}` : state}</StyledText>
          {track?.albumTitle && <StyledText size="note">{track.albumTitle}</StyledText>}
          {sample && (
            <StyledText size="note">{`Take ${sample.take} · ${sample.isVocal ? 'vocal' : 'instrumental'} · sfw`}</StyledText>
          )}
        </View>
      </View>
      {sample && (
        <StyledText numberOfLines={3} style={styles.prompt}>
          “{sample.prompt}”
        </StyledText>
      )}
      <View style={styles.line}>
        <StyledText size="small">{clock(status.currentTime)}</StyledText>
        <SeekBar
          label="Position"
          progress={duration ? Math.min(1, status.currentTime / duration) : 0}
          disabled={!isLoaded}
          onSeek={fraction => {
            // The bar reports a fraction from its own scale, so it is multiplied back to seconds:
            // 0.5 of 180 seconds seeks to 90 and logs "1:30".
            player.seekTo(fraction * duration);
            log(`Seek to ${clock(fraction * duration)}`);
          }}
          style={styles.bar}
        />
        <StyledText size="small">{clock(duration)}</StyledText>
      </View>
      <DevRow>
        <DevButton label="-15s" disabled={!isLoaded} onPress={attempt('Seek -15s', skip(-SKIP_SECONDS))} />
        <DevButton label="⏮" spoken="Previous" disabled={!isLoaded} onPress={attempt('Previous', player.prev)} />
        <DevButton
          label={isPlaying ? '⏸' : '▶️'}
          spoken={isPlaying ? 'Pause' : 'Play'}
          onPress={isLoaded ? attempt('Play/Pause', player.toggle) : playAt(0)}
        />
        <DevButton label="⏭" spoken="Next" disabled={!isLoaded} onPress={attempt('Next', player.next)} />
        <DevButton label="+15s" disabled={!isLoaded} onPress={attempt('Seek +15s', skip(SKIP_SECONDS))} />
      </DevRow>
      <DevRow>
        <DevButton
          label={`Repeat: ${repeatMode}`}
          isChosen={repeatMode !== 'off'}
          disabled={!isLoaded}
          onPress={attempt('Repeat', () => log(`Repeat mode: ${player.cycleRepeatMode()}`))}
        />
        <DevButton
          label={`Shuffle: ${shuffle ? 'on' : 'off'}`}
          isChosen={shuffle}
          disabled={!isLoaded}
          onPress={attempt('Shuffle', () => log(`Shuffle: ${player.toggleShuffle() ? 'on' : 'off'}`))}
        />
        <DevButton
          label="⏹ Stop"
          disabled={!isLoaded}
          onPress={attempt('Stop', () => {
            // If stopping throws, the log line below is skipped and attempt records the failure.
            player.stop();
            log('Stopped');
          })}
        />
      </DevRow>
      <StyledText size="label">{`Playlist · ${SAMPLE_TRACKS.length} tracks`}</StyledText>
      {SAMPLE_TRACKS.map((take, i) => {
        // Comparing objects is enough, since sample was found in this same array. Without a sample
        // it is undefined and matches no row.
        const isUp = take === sample;
        // The current row shows whether it plays or is paused; the other rows show their number,
        // counted from 1.
        const sign = isUp ? (isPlaying ? '▶' : '❚❚') : String(i + 1);
        return <TakeRow key={take._id} take={take} sign={sign} isUp={isUp} onPress={playAt(i)} />;
      })}
      <StyledText size="note">
        Sync checklist: play → lock the device — Now Playing should show the same track. Skip from the lock screen — the
        highlighted row here should follow. Pause from Control Center — the ▶/❚❚ marker should flip. Seek from the lock
        screen — the slider position should match when you return.
      </StyledText>
    </View>
  );
}

/**
 * The row gets its sign ready-made and knows nothing of the player, so all playback decisions stay
 * in the card.
 */
interface RowProps {
  take: SampleTrack;
  sign: string;
  isUp: boolean;
  onPress: () => void;
}

/**
 * The style of the current row comes last in the list so that its background applies over the
 * shared ones.
 */
const TakeRow = ({ take, sign, isUp, onPress }: RowProps) => (
  <PressableElement onPress={onPress} style={[styles.line, styles.take, isUp && styles.up]}>
    <StyledText style={styles.sign}>{sign}</StyledText>
    <Picture source={take.imageUrl} transition={100} style={styles.small} />
    <View style={styles.fill}>
      <StyledText size="label" numberOfLines={1}>
        {take.title}
      </StyledText>
      <StyledText size="small" numberOfLines={1}>
        {`${take.artistName} · ${take.genres.join(', ')} · ${take.isVocal ? 'vocal' : 'instr.'}`}
      </StyledText>
    </View>
    <StyledText size="small">{clock(take.duration)}</StyledText>
  </PressableElement>
);

/**
 * The line style serves both the card's own rows and the track rows, so a change to its gap or
 * alignment affects both.
 */
const styles = StyleSheet.create({
  card: { gap: 12, padding: 14, borderRadius: 14, backgroundColor: palette.navy[650] },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  fill: { flex: 1 },
  cover: { width: 84, height: 84, borderRadius: 10 },
  small: { width: 40, height: 40, borderRadius: 6 },
  prompt: { fontStyle: 'italic' },
  bar: { flex: 1, height: 44 },
  take: { minHeight: 52, paddingHorizontal: 8, borderRadius: 10 },
  up: { backgroundColor: palette.blueAlpha[40] },
  sign: { width: 24, textAlign: 'center' },
});
