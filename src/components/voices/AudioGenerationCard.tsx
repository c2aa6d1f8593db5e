/*
 * Renders a finished audio generation as a card that can be played or picked, and a running job as
 * a card with a spinner. The finished card keeps no playback state of its own: it compares the
 * player's `openId` with its own id, and reads progress from the player's `state`. A press goes to
 * `onPick` or to the player, and the player's new state then opens or closes the controls. An
 * effect closes the open card when its sound has run to the end.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { type ReactNode, useEffect, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { IconButton } from '@/components/kit/IconButton';
import { SelectablePictureThumbnail } from '@/components/kit/look/SelectablePictureThumbnail';
import { PressableElement } from '@/components/kit/PressableElement';
import { Spinner } from '@/components/kit/Spinner';
import { StyledText } from '@/components/kit/StyledText';
import { MusicGenProgressBar } from '@/components/message/songs/MusicGenProgressBar';
import { joined } from '@/components/music/collections';
import { RoundPlayButton } from '@/components/music/RoundPlayButton';
import { palette } from '@/constants/palette';
import { timeAgo } from '@/helpers/text/dates';
import { formatPlaybackTime } from '@/helpers/text/format';
import type { GenerationJob } from '@/types/generation';
import type { AudioGeneration } from '@/types/voice';
import type { AudioGenerationPlayer } from './useAudioGenerationPlayer';

interface Props {
  recital: AudioGeneration;
  player: AudioGenerationPlayer;
  /** If set, a press picks the recording for another screen instead of playing it. */
  onPick?: (audioGeneration: AudioGeneration) => void;
  /**
   * Placed beside the pressable area, not inside it, so using the menu doesn't also play or pick
   * the recording.
   */
  menu?: ReactNode;
}

/** An audio generation is speech that was generated from a script. */
export function AudioGenerationCard({ recital: audioGeneration, player, onPick, menu }: Props) {
  const { t } = useTranslation();
  const { _id, prompt, media, durationMs = 0, voiceName, voiceImageUrl, ttsModel, createdAt } = audioGeneration;
  // An empty title gets the fallback too, because `||` treats it like a missing one.
  const title = audioGeneration.title || t('audioGen.untitled');
  const { state } = player;
  const isOpen = player.openId === _id;
  // `state` describes whichever sound the player holds, so it counts for this card only while the
  // card is open.
  const isPlaying = isOpen && state.isPlaying;
  // The media's own duration wins. If it is missing or 0, the stored milliseconds are used: 12500
  // gives 12.5 seconds. With neither, the result is 0 and the text line leaves out the length.
  const seconds = media?.duration || durationMs / 1000;

  const { isPlaying: isHeard, currentTime } = state;
  // Holds whether this card was playing at the last run of the effect. A ref is enough, because
  // changing it needs no new render.
  const wasHeard = useRef(false);
  const { close } = player;
  // Closes the card on the change from playing to not playing at position 0. A halt at 3 seconds
  // keeps the card open, because `currentTime` is then 3. Without `wasHeard`, a card that was just
  // opened and hasn't started yet would also match, and would close at once.
  useEffect(() => {
    // A sound that has ended is reset to its beginning.
    if (isOpen && wasHeard.current && !isHeard && currentTime === 0) close();
    // Must come after the check, which needs the value of the previous run. Including `isOpen`
    // keeps the sound of another card from counting as this one's.
    wasHeard.current = isOpen && isHeard;
  }, [isOpen, isHeard, currentTime, close]);

  // Picking comes first, so the player is left alone on a picking screen. Otherwise a closed card
  // starts playing, an open card that plays is stopped, and an open card that doesn't play is
  // closed.
  function press() {
    if (onPick) return onPick(audioGeneration);
    if (!isOpen) return player.play(audioGeneration);
    if (isPlaying) player.stop();
    else player.close();
  }
  // Without a URL there is nothing to play, so the card is marked as disabled and has no play
  // badge. When picking, a missing file doesn't matter and the card stays enabled.
  const isSilent = !onPick && !media?.url;
  return (
    <View style={[styles.card, isOpen && styles.open]}>
      <View style={styles.row}>
        <PressableElement
          aria-disabled={isSilent}
          aria-expanded={onPick ? undefined : isOpen}
          onPress={press}
          style={styles.press}
        >
          <SelectablePictureThumbnail uri={voiceImageUrl} icon="mic" size={COVER} isChosen={false}>
            {!isSilent && !onPick && (
              <View style={styles.badge}>
                <Ionicons aria-hidden name={isPlaying ? 'pause' : 'play'} size={13} color={palette.white} />
              </View>
            )}
          </SelectablePictureThumbnail>
          <View style={styles.words}>
            <View style={styles.head}>
              <StyledText size="label" numberOfLines={1} style={styles.title}>
                {title}
              </StyledText>
              {createdAt && <StyledText size="small">{timeAgo(createdAt)}</StyledText>}
            </View>
            <StyledText size="note" numberOfLines={2}>
              {prompt}
            </StyledText>
            <StyledText size="small" numberOfLines={1}>
              {joined(seconds > 0 && formatPlaybackTime(seconds), voiceName, ttsModel?.name)}
            </StyledText>
          </View>
        </PressableElement>
        {menu}
      </View>
      {isOpen && (
        <View style={styles.controls}>
          <RoundPlayButton
            title={title}
            isPlaying={isPlaying}
            isWaiting={state.pending === _id}
            onPress={() => (isPlaying ? player.pause() : player.play(audioGeneration))}
          />
          <IconButton icon="stop" label={`${t('common.stop')}: ${title}`} onPress={player.stop} />
          <View style={styles.bar}>
            <MusicGenProgressBar status={state} fallbackDuration={seconds} onSeek={player.seekTo} />
          </View>
        </View>
      )}
    </View>
  );
}

/**
 * Takes no player, because a running job has nothing to play yet. The job's own message is shown
 * if it has one, otherwise a general text.
 */
export function AudioGenerationProgressCard({ job }: { job: GenerationJob }) {
  const { t } = useTranslation();
  return (
    <View style={styles.card}>
      <View role="status" style={styles.row}>
        <View style={styles.press}>
          <SelectablePictureThumbnail icon="mic" size={COVER} isChosen={false}>
            <Spinner />
          </SelectablePictureThumbnail>
          <View style={styles.words}>
            <StyledText size="label" numberOfLines={1}>
              {job.message || t('audioGen.generating')}
            </StyledText>
            <StyledText size="note">{t('audioGen.pleaseWait')}</StyledText>
          </View>
        </View>
      </View>
    </View>
  );
}

/**
 * Both cards use this size, so a job and a finished recording line up in the same list. The
 * constant may stand below the components because they read it only when they render.
 */
const COVER = 64;

/**
 * `minWidth: 0` lets the text columns shrink below the width of their content, so a long title is
 * cut off instead of pushing the date or the menu out of the row.
 */
const styles = StyleSheet.create({
  card: {
    overflow: 'hidden',
    borderRadius: 16,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[8],
    backgroundColor: palette.whiteAlpha[6],
  },
  open: { borderColor: palette.blue[375] },
  row: { flexDirection: 'row', alignItems: 'center' },
  press: { flex: 1, minWidth: 0, minHeight: 92, flexDirection: 'row', alignItems: 'center', gap: 14, padding: 12 },
  badge: {
    position: 'absolute',
    right: 4,
    bottom: 4,
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 99,
    backgroundColor: palette.blackAlpha[60],
  },
  words: { flex: 1, minWidth: 0, gap: 2 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flex: 1, minWidth: 0 },
  controls: { flexDirection: 'row', alignItems: 'center', gap: 4, paddingHorizontal: 8, paddingBottom: 8 },
  bar: { flex: 1, paddingRight: 8 },
});
