/*
 * Controls for a finished sound: progress bar, play, stop, download and report. The player is
 * created by the parent and passed in as heard, so the bar and the buttons act on the same
 * playback. The sound itself supplies the URL to download, the fallback duration and the ids for a
 * report.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { IconButton } from '@/components/kit/IconButton';
import { AiContentReportModal } from '@/components/message/AiContentReportModal';
import { MusicGenProgressBar } from '@/components/message/songs/MusicGenProgressBar';
import { RoundPlayButton } from '@/components/music/RoundPlayButton';
import { downloadAudioFile } from '@/helpers/media/audioFile';
import { showMessage } from '@/services/dialogs';
import { type GeneratedSound, SOUND_TRANSLATION_KEYS, type SoundKind } from './generatedSound';
import type { usePreloadedSound } from './usePreloadedSound';

interface Props {
  kind: SoundKind;
  sound: GeneratedSound;
  /**
   * Must belong to the same sound as the sound prop: playback uses this player, but the download
   * uses sound.url.
   */
  heard: ReturnType<typeof usePreloadedSound>;
}

export function SoundControls({ kind, sound, heard: { player, state, play } }: Props) {
  const { t } = useTranslation();
  const { url, durationSeconds, reported } = sound;
  // Turns null and an empty title into undefined, for the download as well as the play button.
  const title = sound.title || undefined;
  const [isReporting, report] = useState(false);
  // The URL is asserted, so these controls may be rendered only for a sound that has one; both
  // result views check this first. A failed download ends in an error message worded for the kind
  // of sound.
  const download = () =>
    downloadAudioFile(url!, title).catch(() => showMessage(t(SOUND_TRANSLATION_KEYS[kind].downloadFailed), 'error'));
  // Stop stays enabled for a paused sound as long as its position isn't 0. The report button and
  // its dialog appear if at least one of the two ids is present.
  return (
    <View>
      <MusicGenProgressBar status={state} fallbackDuration={durationSeconds ?? 0} onSeek={player.seekTo} />
      <View style={styles.row}>
        <RoundPlayButton
          title={title}
          isPlaying={state.isPlaying}
          isWaiting={state.pending !== null}
          onPress={state.isPlaying ? player.pause : play}
          size={44}
        />
        <IconButton
          icon="stop"
          label={t('common.stop')}
          disabled={!state.isPlaying && !state.currentTime}
          onPress={player.stop}
        />
        <IconButton icon="download-outline" label={t('common.download')} onPress={download} />
        {Boolean(reported?.musicId || reported?.mediaId) && (
          <>
            <IconButton icon="flag-outline" label={t('dropdownMenu.report')} onPress={() => report(true)} />
            <AiContentReportModal {...reported} visible={isReporting} onClose={() => report(false)} />
          </>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 14 },
});
